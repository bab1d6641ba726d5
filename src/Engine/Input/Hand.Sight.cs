namespace Kelu.Engine;

// The hand finds things as a player does: by where they are seen on the screen.
public sealed partial class Hand
{
    /// <summary>The place at which a point of a layer is seen.</summary>
    public static Vector2 PlaceOf(Vector3 point, int layer = 0) =>
        (Camera.Showing(layer) ?? throw new InvalidOperationException($"No camera shows layer {layer}.")).WorldToScreen(point).XY;

    /// <summary>The place of the middle of what an object shows, or of its own place if it shows nothing.</summary>
    public static Vector2 PlaceOf(SceneObject target)
    {
        var shown = target.GetAllInTree<Renderer>()
            .FindAll(renderer => renderer is { IsRunning: true, LeadsAway: false } && renderer.Bounds.Size != Vector3.Zero);
        if (shown.Count == 0) return PlaceOf(target.Position, target.Layer);
        var bounds = shown.Select(renderer => renderer.Bounds).Aggregate((all, one) => all.Union(one));
        return PlaceOf(bounds.Center, shown[0].Object.Layer);
    }

    /// <summary>Whether the object is active, has a size and lies within the screen.</summary>
    public static bool CanSee(SceneObject? target) =>
        target != null
        && target.ActiveInTree
        && target.Scale is { X: not 0, Y: not 0 }
        && target.Tree().Exists(part => part.ActiveInTree && Camera.Showing(part.Layer) != null)
        && Screen.Area.Contains(PlaceOf(target));

    /// <summary>Waits until an object of this name or path is on the screen and has come to rest.</summary>
    public SceneObject WaitToSee(string path, float seconds = 30)
    {
        const float Rest = 1;
        var before = new Vector2(float.NaN);
        WaitUntil(IsAtRest, seconds, $"{path} to be seen");
        return Scenes.Find(path)!;

        bool IsAtRest()
        {
            var now = Scenes.Find(path) is { } found && CanSee(found) ? PlaceOf(found) : new(float.NaN);
            bool rests = Vector2.Distance(now, before) <= Rest;
            before = now;
            return rests;
        }
    }

    public void Tap(SceneObject target) =>
        Tap(CanSee(target) ? PlaceOf(target) : throw new InvalidOperationException($"{target} is not on the screen."));

    /// <summary>Waits to see an object of this name or path, and taps it.</summary>
    public void Tap(string path) => Tap(WaitToSee(path));

    /// <summary>Taps an object again and again, as a player does who gets no answer, until something is so.</summary>
    public void TapUntil(string path, Func<bool> done, float seconds = 30)
    {
        const float Patience = 0.5f;
        for (float waited = 0; !done(); waited += Patience)
        {
            if (waited > seconds) throw new TimeoutException($"Tapping {path} in scene {Scenes.Current} led nowhere.");
            if (Scenes.Find(path) is { } found && CanSee(found)) Tap(found);
            TryWaitUntil(done, Patience);
        }
    }
}
