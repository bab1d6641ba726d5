namespace Kelu.Game;

/// <summary>
/// Builds working buttons in the kit's look. Their faces read rightly on every layer, their touch areas are the size of
/// their faces, and <c>Hand.Tap</c> finds them by their names. A new button is hidden and deaf until its owner calls
/// <see cref="task_SpriteButton.SetButtonAnimIn"/> and <see cref="task_SpriteButton.SetButtonTouchOn"/>; see <see cref="Ready"/>.
/// </summary>
public static class Buttons
{
    const string FaceName = "Face";

    /// <summary>A pill with a caption and perhaps a picture of the set.</summary>
    public static task_SpriteButton Pill(
        SceneObject? parent, string name, Words caption, float x = 0, float y = 0, float width = 188, float height = 54,
        SlabColors? colors = null, string? picture = null)
    {
        var root = Ui.Group(parent, name, x, y);
        var look = Ui.Button(root, FaceName, null, 0, 0, width, height, colors, picture);
        var plain = look.Label!;
        var text = Texts.On(look.Content, caption, colors ?? Slabs.Primary, plain.Size, plain.Object.LocalPosition.X, 0,
            plain.Box.X, plain.Box.Y);
        plain.Object.DestroyAtOnce();
        look.Label = null;
        return Equip(root, look, text);
    }

    /// <summary>A round button, called after its symbol unless it is given a name.</summary>
    public static task_SpriteButton Round(
        SceneObject? parent, Symbol symbol, float x = 0, float y = 0, float diameter = 64, SlabColors? colors = null,
        string? name = null)
    {
        var root = Ui.Group(parent, name ?? $"{symbol}", x, y);
        var look = Ui.RoundButton(root, symbol, 0, 0, diameter, colors);
        look.Object.Name = FaceName;
        return Equip(root, look);
    }

    /// <summary>Closes a board, also with the back key.</summary>
    public static task_SpriteButton Close(SceneObject? parent = null, float x = 0, float y = 0, float diameter = 64) =>
        Round(parent, Symbol.Close, x, y, diameter, Slabs.Over, task_SpriteButton.CloseButtonName);

    /// <summary>An empty slab; put pictures and texts into its <see cref="task_SpriteButton.Content"/>.</summary>
    public static task_SpriteButton Tile(
        SceneObject? parent, string name, float width, float height, float x = 0, float y = 0, SlabColors? colors = null,
        float corner = 24) =>
        Of(parent, name, state => UiSprites.Button(width, height, colors ?? Slabs.Secondary, state, corner), new(width, height),
            x, y);

    /// <summary>
    /// A face of your own with a sprite for each state. The pressed one lies <see cref="UiSprites.PressDepth"/> lower.
    /// </summary>
    public static task_SpriteButton Of(
        SceneObject? parent, string name, Func<ButtonState, Sprite> spriteOf, Vector2 size, float x = 0, float y = 0)
    {
        var root = Ui.Group(parent, name, x, y);
        return Equip(root, Ui.Pressable(root.AddChild(FaceName), size, spriteOf));
    }

    /// <summary>Any sprite, which sinks and darkens when pressed. Give the <paramref name="size"/> if it has a margin.</summary>
    public static task_SpriteButton Of(
        SceneObject? parent, string name, Sprite sprite, float x = 0, float y = 0, Vector2? size = null)
    {
        var root = Ui.Group(parent, name, x, y);
        var face = root.AddChild(FaceName);
        var content = face.AddChild("Content");
        var look = face.Add(new ButtonLook { Size = size ?? sprite.Size, Content = content, Face = Ui.Image(content, sprite) });
        return Equip(root, look, isPicture: true);
    }

    /// <summary>
    /// A template for <see cref="task_SpriteButton.EntrySpriteButton"/>: <c>Buttons.Template(() => Buttons.Pill(null, …))</c>.
    /// On the last 2D layer its copies move to the depth of all buttons there, unless they are told otherwise.
    /// </summary>
    public static SceneObject Template(Func<task_SpriteButton> build) => SceneObject.Template(() =>
    {
        var button = build();
        button.m_bAutoZOff = false;
        return button.Object;
    });

    /// <summary>Is shown from the start, stays when pressed and takes press after press, once its touch is on.</summary>
    public static task_SpriteButton Shown(this task_SpriteButton button)
    {
        button.m_bDef_Open = true;
        return button.Staying();
    }

    /// <summary>Like <see cref="Shown"/>, with touch on from the start.</summary>
    public static task_SpriteButton Ready(this task_SpriteButton button)
    {
        button.m_bDef_TouchOn = true;
        return button.Shown();
    }

    /// <summary>Once it has appeared, it stays when pressed and takes press after press.</summary>
    public static task_SpriteButton Staying(this task_SpriteButton button)
    {
        button.m_bTouchEndAnim = button.m_bFreeTouch = true;
        return button;
    }

    /// <summary>Lets the button be pressed further down as well, where its name stands.</summary>
    public static task_SpriteButton ReachingDown(this task_SpriteButton button, float by)
    {
        var box = button.m_objSprite.Get<FlatBoxCollider>()!;
        (box.Size, box.Offset) = (box.Size + new Vector2(0, by), box.Offset - new Vector2(0, by / 2));
        return button;
    }

    /// <summary>Puts a caption on a button that has none, readable over any picture.</summary>
    public static task_SpriteButton Captioned(
        this task_SpriteButton button, Words caption, float y = 0, float size = 22, float width = 0, float height = 0,
        SlabColors? on = null)
    {
        var face = button.m_objSprite.Get<ButtonFace>()!;
        float room = width > 0 ? width : face.Look.Size.X - 12;
        button.m_compFontText = face.Caption = Texts.On(button.Content, caption, on ?? Slabs.Title, size, 0, y, room, height);
        return button;
    }

    static task_SpriteButton Equip(SceneObject root, ButtonLook look, qzFontText? caption = null, bool isPicture = false)
    {
        var face = look.Object;
        face.Add(new FacingCamera());
        face.Add(new ButtonFace { Look = look, Caption = caption, IsPicture = isPicture });
        // The lip belongs to the button as the player sees it.
        face.Add(new FlatBoxCollider
        {
            Size = look.Size + new Vector2(0, UiSprites.ButtonLip),
            Offset = new(0, -UiSprites.ButtonLip / 2),
        });
        return root.Add(new task_SpriteButton { m_objSprite = face, m_compFontText = caption, m_bAutoZOff = true });
    }
}
