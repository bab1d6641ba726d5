namespace Kelu.Game;

/// <summary>
/// Builds what the scenes of flat games have in common. All is painted, measured in design units from the middle of the screen,
/// and lies on the layer of the common 2D camera. The play takes place at depth 0; what has a greater depth lies behind it.
/// </summary>
public sealed class FlatStage
{
    readonly MiniGameStage _stage = new(GAMECTRL_CENTER_DEF._NO_KITCHEN, lookAt: default, pitch: 0, distance: 100);

    /// <param name="ground">Covers the whole window; see <see cref="Ground"/>.</param>
    public FlatStage(Sprite ground)
    {
        Root.Layer = Ui.Layer;
        Backdrop = Ui.Backdrop(Root, ground);
    }

    /// <summary>Shows the ground.</summary>
    public SpriteRenderer Backdrop { get; }

    /// <summary>The root of the game's world.</summary>
    public SceneObject Root => _stage.Root;

    /// <summary>The root of what belongs to no world: score, gauges and captions.</summary>
    public SceneObject Root2D => _stage.Root2D;

    /// <summary>
    /// A painted ground as large as a backdrop. 852 × 640 units in its middle are always to be seen, 1136 in most windows.
    /// </summary>
    public static Sprite Ground(string name, Action<Painter> paint) =>
        Painter.Sprite(name, Backdrops.Width, Backdrops.Height, paint, pixelsPerUnit: 1);

    /// <summary>Adds the game's main component, on an object of its own in the middle of the screen.</summary>
    public T Add<T>(T game) where T : Component, new() => Ui.Group(Root, typeof(T).Name).Add(game);
}
