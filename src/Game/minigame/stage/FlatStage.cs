namespace Kelu.Game;

/// <summary>
/// Builds what the scenes of flat games have in common. All is painted, measured in design units from the middle of the screen,
/// and lies on the layer of the common 2D camera. The play takes place at depth 0; what has a greater depth lies behind it.
/// </summary>
public sealed class FlatStage
{
    /// <summary>From there a model's unit is so many design units wide.</summary>
    const float Distance = 100, UnitSize = 24.3f;

    readonly MiniGameStage _stage;

    /// <param name="ground">Covers the whole window; see <see cref="Ground"/>.</param>
    public FlatStage(Sprite ground)
        : this(pitch: 0) => Backdrop = Ui.Backdrop(Root, ground);

    /// <summary>A flat game in front of a solid place, whose models go below <see cref="Place"/>.</summary>
    /// <param name="pitch">How many degrees down that is seen.</param>
    public FlatStage(float pitch)
    {
        _stage = new(GAMECTRL_CENTER_DEF._NO_KITCHEN, lookAt: default, pitch, Distance);
        Place = Root.AddChild("Place");
        Root.Layer = Ui.Layer;
    }

    /// <summary>Shows the painted ground, if there is one.</summary>
    public SpriteRenderer? Backdrop { get; }

    /// <summary>What is seen behind all that is flat; see <see cref="Under"/>.</summary>
    public SceneObject Place { get; }

    /// <summary>The root of the game's world.</summary>
    public SceneObject Root => _stage.Root;

    /// <summary>The root of what belongs to no world: score, gauges and captions.</summary>
    public SceneObject Root2D => _stage.Root2D;

    /// <summary>
    /// A painted ground as large as a backdrop. 852 × 640 units in its middle are always to be seen, 1136 in most windows.
    /// </summary>
    public static Sprite Ground(string name, Action<Painter> paint) =>
        Painter.Sprite(name, Backdrops.Width, Backdrops.Height, paint, pixelsPerUnit: 1);

    /// <summary>The point of a solid place's ground, y = 0, that is seen at a place of the screen.</summary>
    /// <param name="pitch">As that of the stage.</param>
    public static Vector3 Under(float x, float y, float pitch) => new Vector3(-x, 0, -y / Maths.Sin(pitch)) / UnitSize;

    /// <summary>Adds the game's main component, on an object of its own in the middle of the screen.</summary>
    public T Add<T>(T game) where T : Component, new() => Ui.Group(Root, typeof(T).Name).Add(game);
}
