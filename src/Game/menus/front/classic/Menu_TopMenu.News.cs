/*
 * Runs the greeting that Welcome starts through ShowNews: movies, the restaurant, then
 * announcements, each later step skipped if the player is leaving. AnnounceAll goes through the
 * kinds, and Announce checks the limits, asks IsDue, fills a board, waits for its end and, if the
 * offer was taken, lets Follow lead on. m_iPopupDispCnt is shared with OnMovieDeclined, so a
 * declined movie leaves room for fewer announcements. IsDue can record or draw as it answers, so
 * it should be asked only when a board can follow at once; for the contest it also sets
 * _isSeasonGame, which Fill reads.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;
using static Kelu.Game.MENU_INFO_MOVIE_INFO;

namespace Kelu.Game;

// What greets the player: movies, the restaurant, and at most two announcements.
public sealed partial class Menu_TopMenu
{
    /// <summary>
    /// The values set the order of announcement, since Enum.GetValues sorts by them: CHALLENGE with
    /// 2 comes first and PRESENT, which is 7, last. A new kind needs a case in Fill, Follow and
    /// IsDue, or it is treated as PRESENT.
    /// </summary>
    enum eKOKUCHI_MODE { CHALLENGE = 2, FB_LOGIN, FB_FRIEND, OTAMESHI = 6, PRESENT }

    /// <summary>
    /// Limits on boards that were turned down. CHALLENGE ignores the first limit but raises its
    /// count: after a declined login notice (1 and 1) the contest may still follow, while after a
    /// declined contest no other kind does.
    /// </summary>
    const int KOKUCHI_PLAY_MAX = 1, POPUP_DISP_MAX = 2;
    const int PAR_CHALLENGE_RANKING_SEASON = 100, PAR_CHALLENGE_RANKING_GAMEHOUSE = 100;
    const int PAR_CHALLENGE_EVENT_SEASON = 50, PAR_CHALLENGE_NOT_PLAY_EVENT_SEASON = 100;
    const int PAR_CHALLENGE_RANKING_NORMAL = 50, PAR_CHALLENGE_NOT_PLAY_RANKING_NORMAL = 100;
    const int PAR_FB_FRIEND = 66, PAR_OTAMESHI = 50, PAR_PRESENT = 25;

    static readonly float FRAME_ANIM_TUTORIAL = qzSysDef.qzCHG_FPS60(30);
    static readonly Vector3 VEC_PRESENT_KOKUCHI = new(0, 0, -5), VEC_POS_INFOMOVIE_MAIN = new(0, 30, 0);

    public SceneObject m_prefab_PresentNewsDisp = null!;

    int m_iKoukokuPlayCnt, m_iPopupDispCnt;
    bool m_bFBLoginKokuchi, _hasInvited, _isSeasonGame;

    protected override IEnumerator<Wait> OnMovieDeclined(bool isRecipe)
    {
        m_iPopupDispCnt++;
        yield return Run(PointOutMovies(isRecipe));
    }

    IEnumerator<Wait> ShowNews()
    {
        yield return Run(OfferMovies());
        if (!IsLeaving) yield return Run(TellAboutMovies());
        if (!IsLeaving) yield return Run(TellAboutRestaurant());
        if (!IsLeaving) yield return Run(AnnounceAll());
    }

    IEnumerator<Wait> PointOutMovies(bool isRecipe)
    {
        setTutroialButtonAnim(isRecipe ? RECIPEMOVIE : KELUMOVIE);
        yield return FrameCounter.Frames(FRAME_ANIM_TUTORIAL);
    }

    /// <summary>Tells of a theater that the player has never been to.</summary>
    IEnumerator<Wait> TellAboutMovies()
    {
        const int Due = 0;
        // The index of the first entry that is 0 names the list to tell about. If there is none,
        // IndexOf gives -1, which the pattern below turns away.
        var list = (POPUPINFO_DEF)GET_MM_MODE_MOVIE_POPUPINFO().IndexOf(Due);
        if (CHK_MM_JSON_LOAD_OVER() || list is not (POPUPINFO_DEF.MOVEI_RECIPE or POPUPINFO_DEF.MOVEI_KELU)) yield break;
        bool isRecipe = list == POPUPINFO_DEF.MOVEI_RECIPE;
        if (!MenuTiles.IsAvailable(TheaterOf(isRecipe))) yield break;
        // Cleared only after the checks, so a theater that isn't available yet keeps its entry.
        CLR_MM_MODE_MOVIE_POPUPINFO(list);
        var board = isRecipe
            ? keluDialog.EntryMovie_RecipeInfo(m_prefabKeluDialog_2DCom, Object, Places.Movies, m_prefabButton_MovieRecipe)
            : keluDialog.EntryMovie_KeluInfo(m_prefabKeluDialog_2DCom, Object, Places.Movies, m_prefabButton_MovieKelu);
        board.SetPosition_Board(VEC_POS_INFOMOVIE_MAIN);
        yield return Run(AskAboutMovies(board, isRecipe));
        if (!IsLeaving) yield return Run(PointOutMovies(isRecipe));
    }

    /// <summary>Whoever has updated the game learns that it has a restaurant now.</summary>
    IEnumerator<Wait> TellAboutRestaurant()
    {
        if (CHK_MM_RESTAURANT_RESULT_FIRSTSKIP() || !IS_MM_UPDATEUSER() || !IsRestaurantUnvisited) yield break;
        // Set before the board opens, so the news counts as told however the board is left.
        SET_MM_RESTAURANT_RESULT_FIRSTSKIP();
        var board = keluDialog.EntryHappyRestaurant_Oshirase(m_prefabKeluDialog_2DCom, Object);
        yield return Wait.Until(() => board.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.CLOSE);
        yield return board.Dismiss();
    }

    IEnumerator<Wait> AnnounceAll()
    {
        // The login notice jumps the queue when BuildButtons found it due. The loop comes to its
        // kind again, but once it has been shown, the flag set in IsDue refuses a repeat.
        if (m_bFBLoginKokuchi) yield return Run(Announce(eKOKUCHI_MODE.FB_LOGIN));
        m_bFBLoginKokuchi = false;
        foreach (var kind in Enum.GetValues<eKOKUCHI_MODE>())
            if (!IsLeaving && !_hasInvited) yield return Run(Announce(kind));
    }

    IEnumerator<Wait> Announce(eKOKUCHI_MODE kind)
    {
        bool isWelcome = kind == eKOKUCHI_MODE.CHALLENGE || m_iKoukokuPlayCnt < KOKUCHI_PLAY_MAX;
        // IsDue must stay last, as it can use up a one-time chance; a board that the limits forbid
        // must not cost one.
        if (!isWelcome || m_iPopupDispCnt >= POPUP_DISP_MAX || !IsDue(kind)) yield break;
        var board = task_PresentNewsDisp.SetInit(m_prefab_PresentNewsDisp, Object, VEC_PRESENT_KOKUCHI);
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        board.SetFadeOutOn();
        Fill(board, kind);
        yield return Wait.Until(board.CheckEnd);
        // Has to be read before Release gives the board up.
        bool isTaken = board.CheckOKEnd();
        board.Release();
        if (isTaken)
        {
            yield return Run(Follow(kind));
            yield break;
        }

        m_iKoukokuPlayCnt++;
        m_iPopupDispCnt++;
    }

    void Fill(task_PresentNewsDisp board, eKOKUCHI_MODE kind)
    {
        var icon = keluFunc_Menu.ReadKelu_MGIcon(m_eKokuchi_ContestMG);
        if (kind == eKOKUCHI_MODE.FB_LOGIN) board.SetMode_FBLogin();
        else if (kind == eKOKUCHI_MODE.FB_FRIEND) board.SetMode_FBFriend();
        else if (kind == eKOKUCHI_MODE.OTAMESHI) board.SetMode_Otameshi();
        else if (kind == eKOKUCHI_MODE.CHALLENGE && _isSeasonGame)
            board.SetChallengeEvent(GET_EVENT_SEASON_NOW(), m_eKokuchi_ContestMG, icon);
        else if (kind == eKOKUCHI_MODE.CHALLENGE) board.SetMode_ChallegeContest(m_eKokuchi_ContestMG, icon);
    }

    IEnumerator<Wait> Follow(eKOKUCHI_MODE kind)
    {
        const int ChallengePage = 5;
        switch (kind)
        {
            case eKOKUCHI_MODE.CHALLENGE:
                SET_CHALLENGE_INIT_MG_DISP(true);
                SET_MENU_PAGE_NO_EX(ChallengePage, keluChallenge_Tbl.GetTblNo(m_eKokuchi_ContestMG));
                LeaveFor(MENUCHOICE_MODE.CHALLENGE);
                break;
            case eKOKUCHI_MODE.FB_LOGIN or eKOKUCHI_MODE.FB_FRIEND:
                _hasInvited = true;
                yield return Run(InviteFriends(newsOff: true));
                break;
            default:
                LeaveFor(MENUCHOICE_MODE.GET_PRESENT);
                break;
        }
    }

    /// <summary>Whether to announce something now. Each kind is announced at most once in a run.</summary>
    bool IsDue(eKOKUCHI_MODE kind)
    {
        switch (kind)
        {
            case eKOKUCHI_MODE.CHALLENGE: return isKokuchi_Challenge();
            case eKOKUCHI_MODE.FB_LOGIN:
                if (GET_MM_FBLOGIN_KOKUCHIONE() || !CanInvite || !keluFacebook.IsKokuchiStatus_FBLogin()) return false;
                SET_MM_FBLOGIN_KOKUCHIONE();
                return true;
            case eKOKUCHI_MODE.FB_FRIEND: return CanInvite && TopMenuNotices.IsFriendsDue(PAR_FB_FRIEND);
            case eKOKUCHI_MODE.OTAMESHI: return TopMenuNotices.IsTrialDue(PAR_OTAMESHI);
            default: return TopMenuNotices.IsPresentDue(PAR_PRESENT);
        }
    }

    /// <summary>
    /// Equality passes: 25 succeeds on a drawn 25 and fails on 26.
    /// </summary>
    static bool Passes(int percent) => percent >= qzRand.qzGetRand(100);

    /// <summary>An old player who could log in is asked first, on five visits at most.</summary>
    bool IsLogInNoticeDue()
    {
        bool isDue = !CHK_MM_NEWUSER() && !GET_MM_FBLOGIN_KOKUCHIONE() && CanInvite && keluFacebook.IsKokuchiStatus_FBLogin()
            && keluSaveData.GET_SAVE_FB_LOGIN_KOKUCHI_CNT() < keluSaveData.SAVE_KOKUCHI_FB_LOGIN_CNT;
        // Each true answer adds to the saved count, so this is asked once per build of the menu,
        // and BuildButtons keeps the result in m_bFBLoginKokuchi.
        if (isDue) keluSaveData.ADD_SAVE_FB_LOGIN_KOKUCHI_CNT();
        return isDue;
    }

    /// <summary>The week's game, as that of the running season or of the contest.</summary>
    bool isKokuchi_Challenge()
    {
        if (GET_MM_EVENTCHALLENGE_KOKUCHIONE() || m_eKokuchi_ContestMG == GAME_NO_DEF.NONE) return false;
        bool isUnplayed = keluGameInfo.GetChallengWeeklyScore(m_eKokuchi_ContestMG) < 1;
        var kind = MENU_SelectChallenge_Ranking.GetNowRankingKind();
        bool isOfSeason = kind == CHALLENGE_SELECT_KIND.SEASON;
        // The flag is checked only on entry, so a lost draw here doesn't end the call. For
        // example, the season's game, already played, is drawn with 50: a drawn 70 leaves
        // _isSeasonGame false, then the season's draw with 100 succeeds, and Fill shows the board
        // of an ordinary contest.
        _isSeasonGame = isOfSeason && IS_EVENT_SEASON_NOW()
            && keluChallenge_Tbl.GetEnumNo_Event(GET_EVENT_SEASON_NOW()) == m_eKokuchi_ContestMG
            && Draw(isUnplayed ? PAR_CHALLENGE_NOT_PLAY_EVENT_SEASON : PAR_CHALLENGE_EVENT_SEASON);
        return _isSeasonGame
            || (isOfSeason && Draw(PAR_CHALLENGE_RANKING_SEASON))
            || (keluChallenge_Tbl.CheckSelectKind_GameHouse(kind) && Draw(PAR_CHALLENGE_RANKING_GAMEHOUSE))
            || Draw(isUnplayed ? PAR_CHALLENGE_NOT_PLAY_RANKING_NORMAL : PAR_CHALLENGE_RANKING_NORMAL);
    }

    /// <summary>
    /// The week's chance is used up by a draw, won or lost. Another game that was a present today takes precedence.
    /// </summary>
    bool Draw(int percent)
    {
        // Refused before the flag is set, so the week's chance isn't spent while another game has
        // precedence.
        if (m_eGetEventMG != GAME_NO_DEF.NONE && m_eGetEventMG != m_eKokuchi_ContestMG) return false;
        SET_MM_EVENTCHALLENGE_KOKUCHIONE();
        return Passes(percent);
    }
}
