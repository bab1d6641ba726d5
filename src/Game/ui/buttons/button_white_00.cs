namespace Kelu.Game;

public enum BUTTON_WHITE_00_COLOR_TYPE { GREEN, YELLOW, RED, GREEN_OK, RED_CANCEL, MAX }

/// <summary>
/// On a white button: the parts that take a colour. A button with one face has no pictures for its pressed look.
/// </summary>
public sealed class button_white_00 : Component
{
    readonly record struct BUTTON_WHITE_00_COLOR_DATA(Color OFFColor, Color ONColor_00, Color ONColor_01);

    const float FacePlace = 1, CaptionPlace = 2;

    static readonly BUTTON_WHITE_00_COLOR_DATA[] s_ButtonColorData =
    [
        Pressed(0x67F258, 0x67F258), Pressed(0xFFC659, 0xFFC659), Pressed(0xFF89B3, 0xFF89B3), Pressed(0x44DD66, 0xFF89B3),
        Pressed(0xFF5566, 0xFF89B3), default,
    ];

    public SceneObject OFF_Obj = null!;
    public SceneObject? ON_Obj00, ON_Obj01;
    public SceneObject? p_OffFontObj, p_OnFontObj;

    public static SceneObject Template => Buttons.Template(() =>
    {
        var button = Buttons.Pill(null, "White", "", width: 220, height: 64, colors: Slabs.White);
        button.Object.Add(new button_white_00 { OFF_Obj = button.m_objSprite.Get<ButtonLook>()!.Face.Object });
        return button;
    });

    /// <summary>Colours a white button; leaves any other object alone.</summary>
    public static void SetButtonColor(SceneObject objButton, BUTTON_WHITE_00_COLOR_TYPE eType)
    {
        if (objButton.Get<button_white_00>() is not { } button) return;
        var colors = s_ButtonColorData[(int)eType];
        Paint(button.OFF_Obj, colors.OFFColor);
        Paint(button.ON_Obj00, colors.ONColor_00);
        Paint(button.ON_Obj01, colors.ONColor_01);
    }

    /// <summary>Moves a white button's pictures and captions to the front on the last 2D layer.</summary>
    public static void Set2D_Last(SceneObject objButton)
    {
        if (objButton.Get<button_white_00>() is not { } button) return;
        MoveTo(button.OFF_Obj, FacePlace);
        MoveTo(button.ON_Obj01, FacePlace);
        MoveTo(button.p_OffFontObj, CaptionPlace);
        MoveTo(button.p_OnFontObj, CaptionPlace);
    }

    static BUTTON_WHITE_00_COLOR_DATA Pressed(uint off, uint on) => new(Color.Hex(off), Color.Hex(on), Color.Hex(0xE5E5E5));

    static void Paint(SceneObject? part, Color color)
    {
        if (part != null) qzModel_Material.SetColor_AllRendersEx(part, Harmony.Face(color));
    }

    static void MoveTo(SceneObject? part, float z)
    {
        if (part != null) part.LocalPosition = part.LocalPosition.WithZ(z);
    }
}
