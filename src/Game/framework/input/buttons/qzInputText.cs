/*
 * Builds and runs a text field that places itself on the screen. SetInit makes the holder and its
 * label; from then on OnUpdate opens the keyboard on a new touch, copies the typed text and fits
 * the object to the screen. rect1 serves both the touch test and the placing, so the two stay in
 * step.
 */
namespace Kelu.Game;

/// <summary>A bare text field that takes the keys when it is touched. It needs no template.</summary>
public sealed class qzInputText : Component
{
    const float baseLength = 640;

    string stringToEdit = "";
    string stringToEmpty = "";
    int INPUT_MAX = 20;

    /// <summary>From the top left corner of a screen whose longer side is the base length.</summary>
    Rect rect1;

    TextRenderer label = null!;
    Keyboard? keyboard;

    public static qzInputText SetInit(
        SceneObject? in_Oya, string in_baseTxt, float in_rect_m_XMin, float in_rect_m_YMin, float in_rect_m_Width,
        float in_rect_m_Height, string in_continueText, int in_fontSize, int in_inputMax)
    {
        var holder = new SceneObject(nameof(qzInputText), in_Oya) { Layer = Ui.Layer };
        var label = new TextRenderer
        {
            Size = in_fontSize,
            Color = Slabs.Low.Lip,
            Anchor = TextAnchor.UpperLeft,
            Box = new Vector2(in_rect_m_Width, in_rect_m_Height),
            Wraps = true,
        };
        return holder.Add(new qzInputText
        {
            stringToEdit = in_continueText,
            stringToEmpty = in_baseTxt,
            INPUT_MAX = in_inputMax,
            rect1 = new Rect(in_rect_m_XMin, in_rect_m_YMin, in_rect_m_Width, in_rect_m_Height),
            label = holder.Add(label),
        });
    }

    /// <summary>
    /// An untouched field answers with the text it was started with; the hint is never returned.
    /// </summary>
    public string GetStr() => stringToEdit;

    protected override void OnUpdate()
    {
        // Screen pixels for one unit of rect1: 2 on a screen 1280 wide. A touch 100 pixels right
        // of the corner and 60 below it is then tested as (50, 30), the flipped sign making y
        // count downward.
        float unit = Screen.Width / baseLength;
        var corner = Screen.Area.At(Vector2.UnitY);
        TPData touch = qzInput.GetTpDatJust();
        if (touch.m_bTouchOn && rect1.Contains((touch.Point - corner) * new Vector2(1, -1) / unit))
        {
            keyboard = Keyboard.Open(stringToEdit, INPUT_MAX);
        }

        // The keyboard is kept once opened, so its text is read in each later update; before that
        // the starting text stands.
        stringToEdit = keyboard?.Text ?? stringToEdit;
        label.Text = stringToEdit.Length > 0 ? stringToEdit : stringToEmpty;
        if (qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM) is { } camera)
        {
            var place = corner + unit * new Vector2(rect1.X, -rect1.Y);
            Object.Position = camera.ScreenToWorld(place.WithZ(0)).WithZ(defineApl.Z_INST_LINE);
            // Pixels per unit times world units per pixel. With a unit of 2, an orthographic size
            // of 360 and a height of 720, the scale is 2 * 2 * 360 / 720 = 2.
            Object.LocalScale = new Vector3(unit * 2 * camera.OrthographicSize / Screen.Height);
        }
    }

    protected override void OnDestroyed() => keyboard?.Close();
}
