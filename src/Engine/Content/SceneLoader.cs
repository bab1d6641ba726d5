/*
 * Keeps the names of the open scenes and the roots of each added one, and swaps scenes on request.
 * A background load sits in Waiting, where BeginFrame first marks it ready and in a later frame,
 * unless it is held, passes it through Finish to Open. Direct calls to Open, Close and Unload act
 * at once.
 */
namespace Kelu.Engine;

/// <summary>Carries out the scene changes that <see cref="Scenes"/> is asked for.</summary>
internal sealed class SceneLoader : WorldService
{
    readonly Dictionary<string, List<SceneObject>> _addedRoots = [];

    public override int Order => int.MinValue;

    public List<string> OpenScenes { get; } = [];

    public SceneLoad? Waiting { get; set; }

    public void Open(string name, bool additive)
    {
        var world = World.Current;
        if (!additive) Close();
        OpenScenes.Add(name);

        List<SceneObject> built;
        using (var workshop = world.Stage.OpenWorkshop())
        {
            world.Settings.Catalogue.FindScene(name)!();
            built = workshop.Roots;
        }
        if (additive) _addedRoots[name] = built;
        SceneObject.WakeTogether(built);
    }

    public void Close()
    {
        DestroyUnkept([.. World.Current.Stage.Roots]);
        OpenScenes.Clear();
        _addedRoots.Clear();
    }

    public void Unload(string name)
    {
        if (!_addedRoots.Remove(name, out var roots)) return;
        OpenScenes.Remove(name);
        DestroyUnkept(roots);
    }

    protected internal override void BeginFrame()
    {
        if (Waiting is not { } load) return;
        if (load.Progress < SceneLoad.ReadyProgress)
        {
            load.Progress = SceneLoad.ReadyProgress;
        }
        else if (!load.Held)
        {
            // Cleared before the scene opens, so that a load requested while it is being built or
            // woken stays in Waiting.
            Waiting = null;
            Finish(load);
        }
    }

    void Finish(SceneLoad load)
    {
        try
        {
            Open(load.Name, load.Additive);
        }
        catch (Exception failure) when (load.MayFail)
        {
            Log.Exception(failure, load.Name);
            load.HasFailed = true;
        }
        // A load that failed with MayFail set also ends at 1, so IsDone alone does not mean that
        // the scene opened.
        load.Progress = 1;
    }

    static void DestroyUnkept(List<SceneObject> roots)
    {
        // An added root that has since been given a parent stays with that parent.
        foreach (var root in roots)
            if (!root.KeptAcrossScenes && root.Parent is null) root.DestroyAtOnce();
    }
}
