namespace Kelu.Art;

/// <summary>How a button looks.</summary>
public enum ButtonState
{
    Normal,
    Pressed,
    Disabled,
}

/// <summary>Shows a button in its three states. It only looks: whoever reads the touches sets <see cref="State"/>.</summary>
public sealed class ButtonLook : Component
{
    const float DisabledIconAlpha = 0.45f;

    /// <summary>By <see cref="ButtonState"/>; without them the face keeps its sprite.</summary>
    public Sprite[] Sprites = [];
    public SpriteRenderer Face = null!;

    /// <summary>Holds what lies on the face and sinks with it.</summary>
    public SceneObject Content = null!;
    public TextRenderer? Label;
    public TextStyle? LabelStyle;
    public SpriteRenderer? Icon;

    /// <summary>The face's width and height: the area to touch.</summary>
    public Vector2 Size;

    public ButtonState State
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            bool disabled = value == ButtonState.Disabled;
            if (Sprites.Length > 0)
                Face.Sprite = Sprites[(int)value];
            Content.LocalPosition = new Vector3(0, value == ButtonState.Pressed ? -UiSprites.PressDepth : 0, 0);
            Icon?.Color = Color.White.WithAlpha(disabled ? DisabledIconAlpha : 1);
            if (Label != null && LabelStyle != null)
                Label.Style = disabled ? new TextStyle(LabelStyle.Size, Palette.TextDisabled) : LabelStyle;
        }
    }
}
