namespace Kelu.MiniGames.MG366;

/// <summary>A strip of a sheet. Cut off, it is no longer a neat slab but a few soft threads.</summary>
sealed class Strip : Component
{
    public SceneObject Threads = null!;

    public void Loosen()
    {
        // The collider would otherwise fit what is shown.
        var box = Object.Get<BoxCollider>()!;
        (box.Size, box.Center) = (box.Size, box.Center);
        Object.Get<MeshRenderer>()!.Enabled = false;
        Threads.Active = true;
    }
}
