namespace Kelu.Art;

/// <summary>
/// What every page of the gallery starts with: the game's two kinds of camera and a caption. Where the game's own cameras are
/// running, the page leaves to them what they show.
/// </summary>
public static class GalleryPage
{
    /// <summary>The layer of the flat camera: 640 units high, origin in the middle, +x on the right.</summary>
    public const int FlatLayer = 13;

    /// <summary>
    /// A camera like the game's: on the +z side of its target, looking down by <paramref name="pitch"/> degrees.
    /// </summary>
    public static Camera Camera3D(Vector3 target, float pitch = 30, float distance = 120)
    {
        var rig = new SceneObject("Camera rig").At(target).Turned(-pitch, 0, 0);
        int othersLayers = Camera.All.Aggregate(1 << FlatLayer, static (mask, other) => mask | other.LayerMask);
        return rig.AddChild("Camera", new(0, 0, distance)).Turned(0, 180, 0)
            .Add(new Camera { Near = 20, Far = 1200, LayerMask = ~othersLayers, Background = Palette.TileTop });
    }

    /// <summary>
    /// The flat camera, drawn over the 3D one, or over <paramref name="background"/> on a page without one.
    /// Returns the parent for all that is flat.
    /// </summary>
    public static SceneObject Flat(string caption, Color? background = null)
    {
        if (Camera.Showing(FlatLayer) == null)
        {
            new SceneObject("Flat camera").At(0, 0, -1000).Add(new Camera
            {
                Orthographic = true,
                Depth = 1,
                LayerMask = 1 << FlatLayer,
                Clear = background == null ? ClearMode.Depth : ClearMode.Color,
                Background = background ?? Color.Clear,
            });
        }
        var page = new SceneObject("Page") { Layer = FlatLayer };
        Ui.Label(page, caption, TextStyles.Caption with { Size = 26 }, y: 288, width: 820);
        return page;
    }

    /// <summary>An endless counter top at y = 0 under a 3D camera, with a caption. Returns the parent for the exhibits.</summary>
    public static SceneObject Counter(string caption, float pitch = 35, float distance = 150)
    {
        Camera3D(new Vector3(0, 2, 0), pitch, distance);
        Flat(caption);
        var counter = new SceneObject("Counter");
        counter.Part("Top", Materials.Clay, () => Shape.Ground(400, 400, cells: 20).Paint(Palette.Counter))
            .WithoutShadow();
        return counter;
    }

    /// <summary>The place of an exhibit in a row around x = 0, counted from the player's left.</summary>
    public static Vector3 InRow(int index, int count, float spacing, float z) => new(((count - 1) / 2f - index) * spacing, 0, z);
}
