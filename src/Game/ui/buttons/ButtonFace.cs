namespace Kelu.Game;

/// <summary>Gives a <see cref="task_SpriteButton"/> the kit's pressed and disabled looks, in place of its grey tints.</summary>
public sealed class ButtonFace : Component
{
    static readonly Color PressedTint = Palette.Rgb(0xF3E2EA);
    static readonly Color DisabledTint = Palette.Rgb(0xD9CCE8).WithAlpha(0.6f);

    public ButtonLook Look = null!;
    public qzFontText? Caption;

    /// <summary>Whether the face is a picture that has no other sprites for its states, and is tinted for them.</summary>
    public bool IsPicture;

    (Color Fill, Color Outline) _captionColors;

    /// <summary>Colours what is drawn under an object, but for its texts, whose two colours would melt into one.</summary>
    internal static void TintPictures(SceneObject root, Color tint, bool multiply)
    {
        foreach (var renderer in new FoundInTree<Renderer>(root, includeInactive: true))
        {
            if (renderer is SpriteRenderer sprite) sprite.Color = multiply ? sprite.Color * tint : tint;
            else if (renderer is not TextRenderer) renderer.Material.Color = multiply ? renderer.Material.Color * tint : tint;
        }
    }

    public void Show(BUTTON_TYPE_DEF type)
    {
        var state = type switch
        {
            BUTTON_TYPE_DEF.ON => ButtonState.Pressed,
            BUTTON_TYPE_DEF.NOTOUCH => ButtonState.Disabled,
            _ => ButtonState.Normal,
        };
        if (state == Look.State) return;
        if (Caption != null) Recolor(Caption, state);
        if (IsPicture)
            Look.Face.Material.Color =
                state == ButtonState.Pressed ? PressedTint : state == ButtonState.Disabled ? DisabledTint : Color.White;
        Look.State = state;
    }

    void Recolor(qzFontText caption, ButtonState state)
    {
        if (state != ButtonState.Disabled && Look.State != ButtonState.Disabled) return;
        if (state == ButtonState.Disabled) _captionColors = (caption.GetColor(), caption.GetColor_Outline());
        var (fill, outline) = state == ButtonState.Disabled ? (Palette.TextDisabled, Slabs.Disabled.Top) : _captionColors;
        caption.SetColor(fill);
        caption.SetColor_Outline(outline);
    }
}
