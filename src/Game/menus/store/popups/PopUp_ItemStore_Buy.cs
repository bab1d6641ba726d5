/*
 * Shows the goods just received, with a close button and, where a scene is given, a second button
 * that leads there. SetInit copies the template and notes the scene; OnStarted then fills in texts
 * and buttons. The buttons are registered with task_PopUpCom, through which the owner learns which
 * one was pressed; changing the scene is left to that owner.
 */
namespace Kelu.Game;

/// <summary>
/// Hands over what was bought. The extra button leads to the screen where it is used, if one is given. Close is the cancel
/// button.
/// </summary>
public sealed class PopUp_ItemStore_Buy : PopUp_ItemStore
{
    const float F_GAME_PARK_BUTTON_FONT_SPACE = 0.8f;

    static readonly Vector3 SCENE_BUTTON_POS = new(0, -155, 0), SCENE_BUTTON_FONT_SIZE = new(0.8f, 0.8f, 1);
    static readonly Vector3 DESIGN_BUTTON_FONT_POS = new(24, 0, 0), GAMEPARK_BUTTON_FONT_POS = new(-95, 0, 0);

    /// <summary>The ways to the wardrobe, the game house and the picture puzzle.</summary>
    public SceneObject[] p_SceneButtonObj = [];

    /// <summary>
    /// NONE means no extra button. It is read once, in OnStarted, so SetInit sets it right after
    /// the copy.
    /// </summary>
    MENUCHOICE_MODE s_GoScene;

    public static SceneObject Template => UiTemplates.Of<PopUp_ItemStore_Buy>();

    /// <summary>
    /// Wider than the base's 0.75, at the same height.
    /// </summary>
    private protected override Vector3 BOARD_SIZE => new(0.9f, 0.75f, 1);

    public static SceneObject SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, Sprite in_SpriteData, Vector3 in_Pos, string in_TitleName,
        float in_IconScale, MENUCHOICE_MODE in_GoScene)
    {
        var popUp = Copy<PopUp_ItemStore_Buy>(in_Data, in_OyaObj, in_Pos, in_SpriteData, in_TitleName, in_IconScale);
        popUp.s_GoScene = in_GoScene;
        return popUp.Object;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        p_CheckFont.SetText(keluTextTable.Get(eKELU_TEXT.IST_ITEM_GET));
        p_CheckFont.SetColor(FONTTEXT_COLOR.W_PINK);
        task_PopUpCom.SetCancelButton(Object,
            AddButton(p_OKButtonData, p_OKButtonPos, keluTextTable.Get(eKELU_TEXT.STO_TOJIRU), FONTTEXT_COLOR.W_RED));
        if (s_GoScene != MENUCHOICE_MODE.NONE) task_PopUpCom.SetExButton(Object, SceneButton());
    }

    task_SpriteButton SceneButton()
    {
        // kind is an index into p_SceneButtonObj, so the template must keep that order. Any other
        // scene, such as TOOL_COLOR_CHANGE for things to wear, falls to 0, the wardrobe.
        var (kind, words) = s_GoScene switch
        {
            MENUCHOICE_MODE.CHALLENGE => (1, eKELU_TEXT.TMN_GAMEPARK),
            MENUCHOICE_MODE.PICS_PUZZLE => (2, eKELU_TEXT.COIN_PUZZLE_TTL),
            _ => (0, eKELU_TEXT.TMN_DESIGN_CHANGE),
        };
        var button = task_SpriteButton.EntrySpriteButton(p_SceneButtonObj[kind], Object, SCENE_BUTTON_POS, Vector3.One,
            eSYS_LAYER_DEF.eL_2D_COM).Shown();
        button.SetText(keluTextTable.Get(words));
        button.SetTextPosition(kind == 1 ? GAMEPARK_BUTTON_FONT_POS : DESIGN_BUTTON_FONT_POS);
        // Only the game house's caption is anchored at its left edge, so its x of -95 is where the
        // words begin.
        if (kind == 1)
        {
            button.SetTextAnchor(TextAnchor.MiddleLeft);
            button.SetTextLineSpacing(F_GAME_PARK_BUTTON_FONT_SPACE);
        }
        button.SetTextColor(FONTTEXT_COLOR.TOPMENU);
        button.SetTextScale(SCENE_BUTTON_FONT_SIZE);
        return button;
    }
}
