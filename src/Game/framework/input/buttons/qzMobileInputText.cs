/*
 * Shows a text field made by copying a template, and feeds it from a keyboard. InitEx copies the
 * field, gives it a label and sets its text and colours. The field doesn't watch touches itself:
 * its owner calls OpenKeyboard, after which OnUpdate copies the text and moves the caret until the
 * keyboard is done. Show chooses between typed text and hint, and has to run whenever the text or
 * a colour changes.
 */
namespace Kelu.Game;

/// <summary>A one-line text field. It shows what has been typed, or a hint while that is nothing.</summary>
public sealed class qzMobileInputText : Component
{
    const float CaretBlinkSeconds = 1;

    public Vector3 m_FONT_SCALE = Vector3.One;

    /// <summary>The template of the label.</summary>
    public SceneObject m_PrefbFontText_Edit = null!;

    /// <summary>Blinks behind the text while keys go to the field.</summary>
    public SceneObject? Caret;

    /// <summary>What has been typed.</summary>
    public string m_stringToEdit = "";

    int m_INPUT_MAX = 20;
    string m_stringToEmpty = "";
    FONTTEXT_COLOR s_fontCol_Edit;
    FONTTEXT_COLOR s_fontCol_Empty;
    qzFontText s_compFontText_Edit = null!;
    Keyboard? keyboard;

    /// <summary>A field template whose label has the given size; text that is wider than the field shrinks.</summary>
    public static SceneObject Template(float width = 0, float size = FontTextTemplates.UsualSize)
    {
        // The field only refers to this label template; InitEx makes the visible label from it.
        SceneObject label = FontTextTemplates.Boxed(width, 0, size);
        return SceneObject.Template(() =>
        {
            SceneObject field = Ui.Group(null, nameof(qzMobileInputText));
            SpriteRenderer caret = Ui.Image(field, UiSprites.Flat(3, size), name: nameof(Caret));
            caret.Color = Palette.TextViolet;
            caret.Object.Active = false;
            return field.Add(new qzMobileInputText { m_PrefbFontText_Edit = label, Caret = caret.Object }).Object;
        });
    }

    /// <summary>An empty field with <paramref name="in_baseTxt"/> as its hint.</summary>
    public static qzMobileInputText Init(
        SceneObject? in_Oya, SceneObject in_Obj, string? in_baseTxt, int in_inputMax, Vector3 in_pos) =>
        InitEx(in_Oya, in_Obj, "", in_baseTxt, in_inputMax, in_pos, FONTTEXT_COLOR.BLUE, FONTTEXT_COLOR.YELLOW_GRAY);

    /// <summary>A field that starts with <paramref name="in_baseTxt"/> typed in.</summary>
    public static qzMobileInputText InitEx(
        SceneObject? in_Oya, SceneObject in_Obj, string? in_baseTxt, string? in_emptyTxt, int in_inputMax, Vector3 in_pos,
        FONTTEXT_COLOR in_baseCol, FONTTEXT_COLOR in_emptyCol)
    {
        var field = in_Obj.Copy(in_Oya).Get<qzMobileInputText>()!;
        (field.m_stringToEdit, field.m_stringToEmpty, field.m_INPUT_MAX) = (in_baseTxt ?? "", in_emptyTxt ?? "", in_inputMax);
        // The setters below all work on this label, so it has to exist before they are called.
        field.s_compFontText_Edit = qzFontText.Entry(field.m_PrefbFontText_Edit, field.Object);
        field.s_compFontText_Edit.SetPosition(in_pos);
        field.SetFontScale(field.m_FONT_SCALE);
        field.SetTextAnchor(TextAnchor.MiddleLeft);
        // Also writes the first text, through Show, so the strings must be set by now. The hint's
        // colour goes first here but last in InitEx; both have one type, so a swap would still
        // compile.
        field.SetFontColor(in_emptyCol, in_baseCol);
        return field;
    }

    /// <summary>
    /// Starts from the present text, so typing goes on where it stopped.
    /// </summary>
    public void OpenKeyboard() => keyboard = Keyboard.Open(m_stringToEdit, m_INPUT_MAX);

    /// <summary>
    /// Turns false in the update that finds the keyboard done, after its last text has been taken.
    /// </summary>
    public bool IsOpenKeyboard() => keyboard != null;

    /// <summary>
    /// Empty while the hint is showing; the hint itself is never returned.
    /// </summary>
    public string GetStr() => m_stringToEdit;

    public void SetFontSize(float sz) => s_compFontText_Edit.SetFontSize(sz);

    public void SetFontScale(Vector3 scl) => s_compFontText_Edit.SetScale(m_FONT_SCALE = scl);

    public void SetFontColor(FONTTEXT_COLOR in_Empty, FONTTEXT_COLOR in_Edit)
    {
        (s_fontCol_Empty, s_fontCol_Edit) = (in_Empty, in_Edit);
        Show();
    }

    public void SetTextAnchor(TextAnchor eType) => s_compFontText_Edit.SetTextAnchorEx(eType);

    public void Release() => Object.Destroy();

    protected override void OnDestroyed() => keyboard?.Close();

    protected override void OnUpdate()
    {
        if (keyboard == null)
        {
            return;
        }

        // Read before the test of IsDone, so that what was typed last is kept. The comparison
        // spares the label a rewrite in frames without a change.
        if (keyboard.Text != m_stringToEdit)
        {
            m_stringToEdit = keyboard.Text;
            Show();
        }

        // ShowCaret must still run after the keyboard is dropped: it hides the caret then, and
        // later updates return before reaching it.
        keyboard = keyboard.IsDone ? null : keyboard;
        ShowCaret();
    }

    void Show()
    {
        bool empty = m_stringToEdit.Length == 0;
        s_compFontText_Edit.SetText(empty ? m_stringToEmpty : m_stringToEdit);
        s_compFontText_Edit.SetColor(empty ? s_fontCol_Empty : s_fontCol_Edit);
    }

    void ShowCaret()
    {
        Rect text = s_compFontText_Edit.Area;
        bool isBeforeHint = m_stringToEdit.Length == 0;
        // The caret stands before a hint but after typed text, and reading from the right swaps
        // the sides. With X 10 and width 50, it is at 7 for a hint and 63 for typed text, or the
        // reverse from the right.
        float x = isBeforeHint != ReadingOrder.IsFromRight ? text.X - 3 : text.X + text.Width + 3;
        Caret?.Position = s_compFontText_Edit.m_compText.Object.PointToWorld(new Vector3(x, text.Y + text.Height / 2, 0));
        Caret?.Layer = s_compFontText_Edit.Object.Layer;
        // Visible for the first 0.6 of each second: at 12.3 it shows, at 12.7 it doesn't.
        Caret?.Active = keyboard != null && Time.UnscaledNow % CaretBlinkSeconds < CaretBlinkSeconds * 0.6f;
    }
}
