namespace Kelu.Engine;

/// <summary>Carries out the scene changes that <see cref="Scenes"/> is asked for.</summary>
internal sealed class SceneLoader : WorldService
{
    public override int Order => int.MinValue;

    public string Current { get; private set; } = "";

    public SceneLoad? Waiting { get; set; }

    public void Open(string name)
    {
        var world = World.Current;
        foreach (var root in world.Stage.Roots.ToArray())
            if (!root.KeptAcrossScenes && root.Parent is null) root.DestroyAtOnce();
        Current = name;

        List<SceneObject> built;
        using (var workshop = world.Stage.OpenWorkshop())
        {
            world.Settings.Catalogue.FindScene(name)!();
            built = workshop.Roots;
        }
        SceneObject.WakeTogether(built);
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
            Waiting = null;
            Open(load.Name);
            load.Progress = 1;
        }
    }
}
