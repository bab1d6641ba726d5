/*
 * Shows a picture, a title, a request and two buttons, and leaves every decision to its owner.
 * Entry copies the template and creates the two texts empty; OnStarted fills and places them and
 * registers the buttons with task_PopUpCom. The owner then polls that class for OK or cancel, and
 * must itself send the pop-up out, wait for its end and release it.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// Kelu asks for a review. Its owner follows it through <see cref="task_PopUpCom"/>: OK is to rate the game, cancel to decline.
/// </summary>
public sealed class PopUp_ItemStore_Review : Component
{
    const float TextScale = 0.85f, CaptionScale = 0.9f;

    static readonly Vector3 KELU_ICON_OBJ_POS = new(-300, 150, -2), KELU_ICON_OBJ_SCALE = Vector3.One;
    static readonly Vector3 TitlePlace = new(10, 155, -1), MessagePlace = new(0, -15, -1);

    public Sprite p_KeluIconData = null!;
    public SceneObject p_oOKButton = null!, p_oNGButton = null!, p_oOKButtonPos = null!, p_oNGButtonPos = null!;
    public SceneObject p_Text = null!;

    qzFontText m_TitleTxt = null!, m_IncTxt = null!;

    public static SceneObject Template => UiTemplates.Of<PopUp_ItemStore_Review>();

    public static SceneObject Entry(SceneObject oData, SceneObject? oParent, Vector3 v3Pos)
    {
        var popUp = Placing.Copy<PopUp_ItemStore_Review>(oData, oParent, v3Pos);
        // Both texts come from the same template, so they differ only by what Write gives them at
        // the start.
        popUp.m_TitleTxt = qzFontText.Entry(popUp.p_Text, popUp.Object);
        popUp.m_IncTxt = qzFontText.Entry(popUp.p_Text, popUp.Object);
        return popUp.Object;
    }

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        Placing.Sprite(p_KeluIconData, Object, KELU_ICON_OBJ_POS, Vector3.Zero, KELU_ICON_OBJ_SCALE);
        Write(m_TitleTxt, eKELU_TEXT.REV_TITLE, FONTTEXT_COLOR.W_BLUE, TitlePlace);
        Write(m_IncTxt, eKELU_TEXT.REV_STORE_REVIEW, FONTTEXT_COLOR.BLUE_WHITE, MessagePlace);
        task_PopUpCom.SetOKButton(Object, AddButton(p_oOKButton, p_oOKButtonPos, eKELU_TEXT.REV_HYOUKA, FONTTEXT_COLOR.W_GREEN));
        task_PopUpCom.SetCancelButton(Object,
            AddButton(p_oNGButton, p_oNGButtonPos, eKELU_TEXT.REV_KOTOWARU, FONTTEXT_COLOR.W_RED));
    }

    /// <summary>
    /// Sets all that the shared text template leaves open, and shrinks title and message alike to
    /// 0.85.
    /// </summary>
    static void Write(qzFontText text, eKELU_TEXT words, FONTTEXT_COLOR color, Vector3 place)
    {
        text.SetText(keluTextTable.Get(words));
        text.SetColor(color);
        text.SetPosition(place);
        text.SetScale(new(TextScale, TextScale, 1));
    }

    static task_SpriteButton AddButton(SceneObject template, SceneObject place, eKELU_TEXT caption, FONTTEXT_COLOR color)
    {
        // The place only marks a spot and is switched off. The button goes under the marker's
        // parent, not under the marker, so it stays visible and the local position and scale still
        // fit.
        place.Active = false;
        var button =
            task_SpriteButton.EntrySpriteButton(template, place.Parent, place.LocalPosition, place.LocalScale, eL_2D_COM).Shown();
        button.SetText(keluTextTable.Get(caption));
        button.SetTextColor(color);
        button.SetTextScale(new(CaptionScale, CaptionScale, 1));
        return button;
    }
}
