/*
 * Shows the two container buttons at the bottom of the flat layer and tells which one was touched.
 * Both are switched on and off together, and IsOn keeps the last state set. A single reset mark is
 * shared by them: MarkReset moves it to the button in question or hides it.
 */
namespace Kelu.MiniGames.MG615;

/// <summary>A button that brings the cone, and one for the cup. Pressed again, they bring it empty.</summary>
sealed class ContainerButtons : Component
{
    const float Size = 118, PictureSize = 88;

    static readonly Vector2 CORN_BUTTON = new(-280, -206), CUP_BUTTON = new(280, -206), ResetMark = new(46, 44);

    task_SpriteButton _cone = null!, _cup = null!;
    SceneObject _reset = null!;

    public bool IsOn { get; private set; }

    /// <summary>The one that has just been clicked.</summary>
    public MG615_USE_TYPE Pressed =>
        _cone.IsButtonTouch() ? MG615_USE_TYPE.CORN : _cup.IsButtonTouch() ? MG615_USE_TYPE.CUP : MG615_USE_TYPE.NONE;

    public static ContainerButtons Build(SceneObject flat)
    {
        var root = Ui.Group(flat, "Containers");
        return root.Add(new ContainerButtons
        {
            _cone = Make(root, MG615_USE_TYPE.CORN, CORN_BUTTON),
            _cup = Make(root, MG615_USE_TYPE.CUP, CUP_BUTTON),
            _reset = Ui.Image(root, Symbols.Sticker(Symbol.Retry, 46), name: "Reset").Object.Hidden(),
        });
    }

    /// <summary>
    /// Whatever is not CORN gives the cup's button, NONE included, so callers rule out NONE first.
    /// </summary>
    public SceneObject Of(MG615_USE_TYPE use) => (use == MG615_USE_TYPE.CORN ? _cone : _cup).Object;

    public void SetTouch(bool on)
    {
        IsOn = on;
        _cone.SetButtonTouchOn(on);
        _cup.SetButtonTouchOn(on);
    }

    /// <summary>Shows on which button a press empties the container.</summary>
    public void MarkReset(MG615_USE_TYPE use)
    {
        _reset.Active = use != MG615_USE_TYPE.NONE;
        // The position is set only while the mark is shown, since Of would answer NONE with the
        // cup. The mark sits 46 to the side of the button's middle and 44 above it, near a corner
        // of the 118 wide tile.
        if (_reset.Active) _reset.LocalPosition = Of(use).LocalPosition + new Vector3(ResetMark, -2);
    }

    static task_SpriteButton Make(SceneObject parent, MG615_USE_TYPE use, Vector2 place)
    {
        var button = Buttons.Tile(parent, $"{use}", Size, Size, place.X, place.Y, Slabs.Secondary, corner: 46).Shown();
        Ui.Image(button.Content, IceArt.Picture(use, PictureSize, PictureSize));
        return button;
    }
}
