/*
 * Runs the sticker notice from start to end. EntryInfoBoard copies the template under a parent,
 * and Show does the rest: it checks whether there is something to tell, notes it as told, has
 * Build fill m_objMain, plays the entrance, waits for the button and fades the notice out. Each
 * step waits for the one before it, so the order of the yields is the order on the screen.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// Tells once about each set of stickers for messages, which only the iOS edition has. Elsewhere it ends at once.
/// </summary>
public sealed class task_InfoStickers : ShownOnce
{
    const int CIRCLE_KIRA_W = 200, CIRCLE_KIRA_H = 200, CIRCLE_KIRA_NUM = 20, P_Z_KIRA = -11;

    /// <summary>
    /// Each count is used twice, for an effect and for the wait that goes with it, which keeps the
    /// two in step.
    /// </summary>
    static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(10), KIRA_WAIT_CNT = qzSysDef.qzCHG_FPS60(60);

    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 1);
    /// <summary>
    /// Depth sets the order: the dark at 1, the board at -1, what lies on it at -2 and the sparkles
    /// at -11. The template's face is stretched to cancel this scale.
    /// </summary>
    static readonly Vector3 VEC_POS_BOARD = new(0, 0, -1), VEC_SCA_BOARD = new(0.8f, 0.75f, 1);
    static readonly Vector3 VEC_POS_TEXT = new(0, 105, -2), VEC_SCA_TEXT = new(0.7f, 0.7f, 1);
    static readonly Vector3 VEC_POS_TEXT2 = new(0, -155, -2), VEC_SCA_TEXT2 = new(0.6f, 0.6f, 1);
    static readonly Vector3 VEC_POS_KOKUCHI = new(0, -33, -2), VEC_SCA_KOKUCHI = Vector3.One;
    static readonly Vector3 VEC_POS_TITLE = new(0, 195, -2), VEC_SCA_TITLE = new(1.3f, 1.3f, 1);
    static readonly Vector3 VEC_POS_MGICON = new(-230, 220, -2), VEC_SCA_MGICON = new(1.5f, 1.5f, 1);
    static readonly Vector3 VEC_POS_BUTTON_YES = new(0, -210, -2), VEC_SCA_BUTTON_YES = new(0.8f, 0.8f, 1);

    /// <summary>Holds the notice, hidden until it appears.</summary>
    public SceneObject m_objMain = null!;

    /// <summary>
    /// These must be set before Show reaches Build, which uses them unchecked.
    /// </summary>
    public SceneObject m_prefabBoard = null!, m_prefabFontText = null!, m_prefabButton = null!;
    public Sprite m_sprite_Title = null!, m_sprite_KOKUCHI = null!;
    /// <summary>
    /// If it is null, the notice appears without the icon.
    /// </summary>
    public Sprite? m_sprite_MGIcon;

    /// <summary>Darkens the screen, if it is set.</summary>
    public SceneObject? m_prefab_BlackBoard;

    /// <summary>Whether this edition has stickers.</summary>
    public bool HasStickers = qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.iOS;

    public static SceneObject Template => UiTemplates.Of<task_InfoStickers>();

    /// <summary>
    /// The template must carry a task_InfoStickers, since the result is not checked for null.
    /// </summary>
    public static task_InfoStickers EntryInfoBoard(SceneObject template, SceneObject? objOya, Vector3 vec3Pos = default) =>
        template.Copy(objOya, copy => copy.LocalPosition = vec3Pos).Get<task_InfoStickers>()!;

    protected override IEnumerator<Wait> Show()
    {
        // Compares for equality, so a saved number that differs in either direction brings the
        // notice up again.
        if (!HasStickers || keluSaveData.GET_LAST_DISP_STICKERS_NO() == _QZ_SYSINC.NOW_DISP_STICKERS_NO) yield break;
        // Noted before the notice appears, not when the button is touched, so a player who leaves
        // halfway is not counted as untold.
        keluSaveData.SET_LAST_DISP_STICKERS_NO(_QZ_SYSINC.NOW_DISP_STICKERS_NO);
        _MenuSystem.SET_MM_SAVE_ON();

        SceneObject? dark = null;
        if (m_prefab_BlackBoard != null)
        {
            // Without the prefab, dark stays null, which also skips the wait here and the closing
            // at the end.
            dark = keluFunc_Menu.EntryKelu_BlackBoard(m_prefab_BlackBoard, Object, VEC_POS_BLACKBOARD, eL_2D_COM);
            yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        }
        var button = Build();
        m_objMain.Active = true;
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        yield return Wait.Until(task_ModelEffect_In.Entry(m_objMain, eME_IN_MODE._001_002).Finish);
        eff_PT_CircleKira.Entry(
            FrontEffects.CircleSparkle, null, 0, 0, P_Z_KIRA, CIRCLE_KIRA_H, CIRCLE_KIRA_W, KIRA_WAIT_CNT, CIRCLE_KIRA_NUM, true);
        yield return FrameCounter.Frames(KIRA_WAIT_CNT);

        // Touch is turned on after the entrance and the wait for the sparkles, and off again at
        // the first touch, so that the button does not answer while the notice fades.
        button.SetButtonTouchOn(true);
        yield return Wait.Until(button.IsButtonTouch);
        button.SetButtonTouchOn(false);
        m_objMain.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM);
        // Lasts as long as the fade that has just been started.
        yield return FrameCounter.Frames(FRAME_ANIM);
        if (dark == null) yield break;
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
    }

    /// <summary>
    /// Fills m_objMain while it is still hidden and returns the button, whose touch Show waits for.
    /// </summary>
    task_SpriteButton Build()
    {
        var board = m_prefabBoard.Copy(m_objMain).At(VEC_POS_BOARD);
        board.LocalScale = VEC_SCA_BOARD;
        var news = AddText(eKELU_TEXT.IMESS_STICKERS, VEC_POS_TEXT, VEC_SCA_TEXT);
        news.SetLineSpacing(0.8f);
        var colors = Board_Common.BOARD_COL_DEF.PANEL_STICKERS_ALL;
        Board_Common.SetBoardColor(board, null, news, colors);
        // The board is coloured a second time with the same colours, because each call takes one
        // text.
        Board_Common.SetBoardColor(board, null, AddText(eKELU_TEXT.IMESS_IOS_10, VEC_POS_TEXT2, VEC_SCA_TEXT2), colors);
        Placing.Sprite(m_sprite_KOKUCHI, m_objMain, VEC_POS_KOKUCHI, Vector3.Zero, VEC_SCA_KOKUCHI);
        Placing.Sprite(m_sprite_Title, m_objMain, VEC_POS_TITLE, Vector3.Zero, VEC_SCA_TITLE);
        if (m_sprite_MGIcon != null)
        {
            var icon = Placing.Sprite(m_sprite_MGIcon, m_objMain, VEC_POS_MGICON, Vector3.Zero, VEC_SCA_MGICON);
            task_ModelEffect_Yureru.EntryRand(icon, eMODELEFFECT_MODE_DEF.ROT_Z);
        }

        var button = task_SpriteButton.EntrySpriteButton(
            m_prefabButton, m_objMain, VEC_POS_BUTTON_YES, VEC_SCA_BUTTON_YES, eL_2D_COM).Shown();
        button.SetEscKeyOn(in_SEChange: false);
        button.SetText(keluTextTable.Get(eKELU_TEXT.BTN_PRE_GET));
        button.SetTextColor(FONTTEXT_COLOR.W_GREEN);
        return button;
    }

    qzFontText AddText(eKELU_TEXT words, Vector3 place, Vector3 scale)
    {
        var text = qzFontText.Entry(m_prefabFontText, m_objMain);
        text.SetText(keluTextTable.Get(words));
        text.SetPosition(place);
        text.SetScale(scale);
        return text;
    }
}
