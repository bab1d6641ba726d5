/*
 * Opens one gift dialog for a season, with its title, board colour and kitchen wall picture, and
 * either a gift text or an OK button. SetMode_SeasonBG and SetBlackBoard only store values, so
 * both must be called before Show runs. Show has entryGetSeasonBG look the season up in m_cBG_Info
 * and build the dialog, waits until the dialog reports its end, then closes backdrop and dialog
 * together.
 */
using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.FONTTEXT_COLOR;
using static Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Game;

/// <summary>Greets the player in a new season, and tells that the kitchen is dressed for it.</summary>
public sealed class task_GetPresentDialog : ShownOnce
{
    static readonly Vector3 VEC_POS_SEASON_BG_TEXT_SUB = new(0, -112, 0), VEC_SCA_SEASON_BG_TEXT_SUB = new(0.85f, 0.85f, 1);
    static readonly Vector3 VEC_POS_SEASON_BG_PRESENT = new(0, -8, 0);

    /// <summary>By season.</summary>
    static readonly PRESENT_SEASON_BG_INFO[] m_cBG_Info =
    [
        new(),
        new(TTL_HALLOWEEN, KOKUCHI_HALLOWEEN, B_WHITE),
        new(MERRY_CHRISTMAS, KOKUCHI_CHRISTMAS, Y_BROWN),
        new(TTL_HAPPY_NEW_YEAR, KOKUCHI_NEWYEAR, Y_BROWN),
        new(TTL_HAPPY_VALENTINE, KOKUCHI_VALENTINE, BR_WHITE),
        new(TTL_SPRING_COME, KOKUCHI_SPRING, G_GREEN),
        new(TTL_MOTHERS_DAY, KOKUCHI_MOTHERS_DAY, RED_WHITE),
        new(TTL_FATHERS_DAY, KOKUCHI_FATHERS_DAY, G_GREEN),
        new(TTL_SUMMER_FES, KOKUCHI_SUMMER_FESTIVAL, BLUE_WHITE),
    ];

    public SceneObject? m_prefab_BlackBoard;

    Season m_eEventMode;
    bool m_eEventBG_Get;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_GetPresentDialog)).Add<task_GetPresentDialog>().Object);

    public static task_GetPresentDialog Entry(SceneObject template, SceneObject? objOya, Vector3 vec3Pos) =>
        Placing.Copy<task_GetPresentDialog>(template, objOya, vec3Pos);

    /// <param name="bOn">The player did not have this season's kitchen before.</param>
    public void SetMode_SeasonBG(Season eNo, bool bOn) => (m_eEventMode, m_eEventBG_Get) = (eNo, bOn);

    public void SetBlackBoard(SceneObject? template) => m_prefab_BlackBoard = template;

    protected override IEnumerator<Wait> Show()
    {
        var dialog = entryGetSeasonBG();
        yield return Wait.Until(dialog.IsEnd);
        // Both closings are started before the first wait, so they run side by side; the routine
        // ends only when the backdrop's frames have passed and the dialog's own closing is over
        // too.
        dialog.SetBlackBoardAnimOut();
        var closing = dialog.Dismiss();
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        yield return closing;
    }

    task_keluDialog_2DCom entryGetSeasonBG()
    {
        if (m_eEventMode is < _HALLOWEEN or > _SUMMER_FESTIVAL)
        {
            // The corrected season is written back to the field because WallOf reads it again
            // below, so title and wall stay those of one season. The check also keeps the table
            // index in range.
            m_eEventMode = _HALLOWEEN;
            qzDebug.Error("task_GetPresentDialog : entryGetSeasonBG()\nイベント番号が範囲外です");
        }

        // The season's number is the index, so the table must keep the order of the enum; its
        // empty first entry fills the slot before Halloween.
        var look = m_cBG_Info[(int)m_eEventMode];
        var dialog = GiftDialog.Open(Object, look.m_eTitle, PRE_INTERIOR, look.m_eBoardColor);
        dialog.SetBlackBoard(m_prefab_BlackBoard);
        // Only a newly gained kitchen gets the text, and only here is the season's text colour
        // used.
        if (m_eEventBG_Get)
            dialog.SetText(keluTextTable.Get(TTL_GIFT_FOR_YOU), VEC_POS_SEASON_BG_TEXT_SUB, Vector3.Zero,
                VEC_SCA_SEASON_BG_TEXT_SUB, look.m_eTextColor);
        else dialog.SetButton_Ok(keluTextTable.Get(BTN_SELECT));

        dialog.Hold(Ui.Image(null, WallOf(m_eEventMode)).Object, VEC_POS_SEASON_BG_PRESENT);
        SoundManager.playSE(SE.MGCOM_JINGLE_SUCCESS);
        return dialog;
    }

    static Sprite WallOf(Season season) => WardrobePictures.Of(
        SECRET_ITEM_CATEGORY.KITCHEN, (int)eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL, keluEvent_Season.GetEventToWallNo(season), 150);

    sealed record PRESENT_SEASON_BG_INFO(
        eKELU_TEXT m_eTitle = default, Board_Common.BOARD_COL_DEF m_eBoardColor = default, FONTTEXT_COLOR m_eTextColor = default)
        : IShared;
}
