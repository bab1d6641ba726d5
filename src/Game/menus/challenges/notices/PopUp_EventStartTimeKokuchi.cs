/*
 * Announces the game that a game-park week brings, with its dates, name and icon. SetInit copies
 * the template and stores the week and icon; OnStarted later builds the contents from them, while
 * task_PopUpCom handles opening and closing. Show runs the whole course as a coroutine. A caller
 * that uses SetInit directly has to wait for CheckEnd and call Release itself.
 */
using static Kelu.Game.keluEvent_Season;

namespace Kelu.Game;

/// <summary>Says in which week a game of the game house will come. Its button or a tap anywhere closes it.</summary>
public sealed class PopUp_EventStartTimeKokuchi : Component
{
    static readonly Vector3 POS_TITLE_FONT = new(0, 160, -1), POS_SUB_TITLE_FONT = new(0, 112, -2), POS_TIME_FONT = new(0, 76, 0);
    static readonly Vector3 POS_INCLUDE_FONT = new(0, 20, 0), POS_ICON = new(0, -90, -1), SIZE_ICON = new(1.25f, 1.25f, 1);
    static readonly Vector3 POS_CLOSE = new(-300, 180, 0), SIZE_CLOSE = new(1.5f, 1.5f, 1);
    static readonly Vector3 POS_MG_NAME = new(0, -185, -2), POS_MG_NAME_BOARD = new(0, -185, -1),
        SIZE_MG_NAME_BOARD = new(1, 0.65f, 1);

    /// <summary>
    /// Templates set at registration; OnStarted copies them and leaves the originals unchanged.
    /// </summary>
    public SceneObject p_oBoard = null!, p_oNameBoard = null!, p_oText = null!, p_oClose = null!;

    /// <summary>
    /// Both are stored by SetInit after the copy is made, so only OnStarted may rely on them.
    /// </summary>
    eEVENT_GAME_PARK m_eGamePark;
    Sprite? m_spIcon;

    public static SceneObject Template => UiTemplates.Of<PopUp_EventStartTimeKokuchi>();

    /// <returns>The pop-up, for <see cref="task_PopUpCom.CheckEnd"/> and <see cref="task_PopUpCom.Release"/>.</returns>
    public static SceneObject SetInit(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, Sprite? spriteIcon, eEVENT_GAME_PARK eGamePark,
        SceneObject? blackBoardData)
    {
        // These values must be in place before OnStarted runs, as it reads them once and doesn't
        // follow later changes.
        var notice = Placing.Copy<PopUp_EventStartTimeKokuchi>(template, parent, vec3Pos);
        (notice.m_spIcon, notice.m_eGamePark) = (spriteIcon, eGamePark);
        task_PopUpCom.SetBlackBoardData(notice.Object, blackBoardData);
        return notice.Object;
    }

    /// <summary>Whether the week is still to come. Players of the weekly presents hear of no week before those began.</summary>
    public static bool IsDue(eEVENT_GAME_PARK week) => week != eEVENT_GAME_PARK.NONE
        && (keluSaveData.IS_SAVE_WEEKLY_PRESENT() ? IsWeeklyPresent_FirstDay(week) : !_MenuSystem.IS_EVENT_GAMEPARK(week));

    /// <summary>Shows the notice until the player has closed it.</summary>
    public static IEnumerator<Wait> Show(SceneObject parent, Vector3 place, Sprite icon, eEVENT_GAME_PARK week)
    {
        var notice = SetInit(Template, parent, place, icon, week, keluFunc_Menu.ReadKelu_WhiteBoard());
        // The caller has to keep running this coroutine to its end, or the release below is never
        // reached.
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(notice));
        task_PopUpCom.Release(notice);
    }

    /// <summary>
    /// Goes from the week to its game and from the game to its icon; the result may be null.
    /// </summary>
    public static Sprite? LoadEventMGIcon(eEVENT_GAME_PARK eGamePark) =>
        keluFunc_Menu.ReadKelu_MGIcon(keluEvent_SeasonTbl.GetGameParkToMGNo(eGamePark));

    protected override void OnCreated()
    {
        // Attaches the pop-up's behaviour at creation, ahead of OnStarted, which registers the
        // close button and the opening animation with it.
        task_PopUpCom.AddInit(Object);
        task_PopUpCom.SetButtonCheck_Auto(Object, true);
    }

    protected override void OnStarted()
    {
        var game = keluEvent_SeasonTbl.GetGameParkToMGNo(m_eGamePark);
        var board = p_oBoard.Copy(Object);
        p_oNameBoard.Copy(Object).At(POS_MG_NAME_BOARD).LocalScale = SIZE_MG_NAME_BOARD;
        var title = AddText(keluTextTable.Get(eKELU_TEXT.TMN_OSHIRASE), FONTTEXT_COLOR.W_BLUE, POS_TITLE_FONT, 1);
        AddText(keluTextTable.Get(eKELU_TEXT.AU_CHALLENGE_START), FONTTEXT_COLOR.BLUE_WHITE, POS_SUB_TITLE_FONT, 0.65f);
        var dates = AddText(DatesOf(m_eGamePark), FONTTEXT_COLOR.RED_WHITE, POS_TIME_FONT, 1);
        var note = AddText(keluTextTable.Get(eKELU_TEXT.AU_CHALLENGE_LOGIN), FONTTEXT_COLOR.O_YELLOW, POS_INCLUDE_FONT, 0.75f);
        // Variant 0 is the one that game-house rows carry in the challenge table, so the name
        // matches GetMGName there.
        var name = AddText(keluMgNameText.NameOf(game, 0), FONTTEXT_COLOR.BLUE_WHITE, POS_MG_NAME, 1.05f);
        // Without an icon the notice still opens, with that space left empty.
        if (m_spIcon != null)
            task_ModelEffect_Yureru.EntryRand(Placing.Sprite(m_spIcon, Object, POS_ICON, Vector3.Zero, SIZE_ICON),
                eMODELEFFECT_MODE_DEF.ROT_Z);

        var close = task_SpriteButton.EntrySpriteButton(p_oClose, Object, POS_CLOSE, SIZE_CLOSE).Shown();
        close.SetPara_ColorOff(true);
        task_PopUpCom.SetCancelButton(Object, close);
        // The standard colours come first so that a season's colours can replace them. If Apply
        // returns null, the standard ones stay; the subtitle and the game's name keep theirs in
        // either case.
        Board_Common.SetBoardColor(board, title, name, Board_Common.BOARD_COL_DEF.PANEL_RANKING_MG);
        if (SeasonColors.Apply(board, game) is { } colors)
        {
            title.SetColor(colors.Title);
            dates.SetColor(colors.Text);
            note.SetColor(colors.Text);
        }
        task_PopUpCom.SetInAnimPattarn(Object, POP_UP_ANIM_PATTARN.SHOP);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
    }

    /// <summary>From the first to the last day. The week ends with the start of the day that is stored.</summary>
    static string DatesOf(eEVENT_GAME_PARK week)
    {
        // A week without a table entry or dates gives an empty text instead of failing.
        if (keluEvent_SeasonTbl.GetGameParkTbl(week)?.m_clsDateTimeData is not var (start, end)) return "";
        // A stored end of 1 November gives 10/31 as the last day, as AddDays also steps back
        // across months. A week from 20 to 27 October reads 10/20 ～ 10/26.
        var last = end.AddDays(-1);
        return $"{start.Month}/{start.Day} ～ {last.Month}/{last.Day}";
    }

    /// <summary>
    /// Gives no room of its own, so each text is held to the default width of the board's band.
    /// </summary>
    qzFontText AddText(string? words, FONTTEXT_COLOR color, Vector3 place, float scale) =>
        ChallengeNotices.AddText(p_oText, Object, words, color, place, scale);
}
