using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;
using Mode = Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Game;

// How the modes are introduced: some are locked at first, and each has a board for its first visit.
public sealed partial class Menu_TopMenu
{
    const SE m_eTutorial_OpenSe00 = SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI, m_eTutorial_OpenSe01 = SE.SE_GAME_IN_2P_PLAYER_HIGHSCORE;
    const SE m_eTutorial_OpenSe01_Oryouri = SE.SE_JIN_EVENT_SUCCESS;
    const float m_fTutorial_OpenSe00_OryouriDelay = 0.1f;

    static readonly float FRAME_ANIM_OUTIN = qzSysDef.qzCHG_FPS60(7);
    static readonly Vector3 VEC_POS_TUTROIAL_NEW_BUTTON = new(0, 0, -5);

    static readonly TUTORIAL_TBL[] m_clsTutoroalButton_Array =
    [
        new(CHALLENGE, TUTORIAL_SAVE_INDEX.CHALLENGE), new(KELUMOVIE, TUTORIAL_SAVE_INDEX.KELUMOVIE),
        new(RECIPEMOVIE, TUTORIAL_SAVE_INDEX.RECIPEMOVIE),
    ];

    public SceneObject m_prefabPopUp_NewButton = null!;

    PP_NEW_BUTTON_PFB _newButtonEffects = null!;
    task_TitleTag? _restaurantToast;

    /// <summary>A mode that is introduced, and the mark that the save has of it.</summary>
    public sealed record TUTORIAL_TBL(Mode m_eButton, TUTORIAL_SAVE_INDEX m_eSaveIndex) : IShared;

    static bool IsRestaurantUnvisited => Menu_Restaurant.CheckRestaurant_OpenStatus(false) == Menu_Restaurant.OPEN_STAT._NONE;

    static TUTORIAL_SAVE_INDEX UnlockOf(Mode mode) => mode switch
    {
        DESIGN => TUTORIAL_SAVE_INDEX.DESIGN,
        CHALLENGE => TUTORIAL_SAVE_INDEX.CHALLENGE,
        RECIPEMOVIE => TUTORIAL_SAVE_INDEX.RECIPEMOVIE,
        KELUMOVIE => TUTORIAL_SAVE_INDEX.KELUMOVIE,
        _ => TUTORIAL_SAVE_INDEX.NONE,
    };

    /// <summary>The game house explains its contests and, without one, gives the player the first coins.</summary>
    static bool IsFirstVisit(Mode mode) => mode switch
    {
        DESIGN => Menu_TopMenu2.IsNew_Design(),
        CHALLENGE => !GET_SAVE_CHALLENGE_FIRST_EXP_FLAG()
            && (keluRankingServer.CheckRankingExist() || !IS_SAVE_PLAY_GET_KELUCOIN_FLG()),
        RECIPEMOVIE =>
            IsTheaterUnvisited(qzSaveData.KELU_SAVE_MOVIE._TYPE.RECIPE, Menu_MovieTheater_task_Recipe.isNotLookMovie()),
        KELUMOVIE => IsTheaterUnvisited(qzSaveData.KELU_SAVE_MOVIE._TYPE.KELU, Menu_MovieTheater_task_Kelu.isNotLookMovie()),
        _ => false,
    };

    static bool IsTheaterUnvisited(qzSaveData.KELU_SAVE_MOVIE._TYPE list, bool noneWatched) =>
        !IS_SAVE_MOVIE_FST_OPEN(list) && noneWatched;

    void LoadUnlocks()
    {
        _newButtonEffects = task_PopUp_NewButton.Load();
        SoundManager.loadSE(m_eTutorial_OpenSe00, m_eTutorial_OpenSe01, m_eTutorial_OpenSe01_Oryouri);
    }

    /// <summary>
    /// Whoever played before there was a game house finds the newer modes locked until they have been explained. A new player has
    /// all of them at once.
    /// </summary>
    void initTutorial()
    {
        if (CHK_TOPMENU_BUTTON_GAMEPARK())
        {
            foreach (var (button, index) in m_clsTutoroalButton_Array)
            {
                if (index == TUTORIAL_SAVE_INDEX.CHALLENGE || IS_TOPMENU_BUTTON_BIT(index) || ContentOf(button) == null) continue;
                m_compMenuButton.SetButtonSE_Ex(button, BUTTON_SE_DEF.ERROR);
                m_compMenuButton.MakeKeepOut(button);
            }
        }
        else if (GET_TOPMENU_BUTTON_OPEN() == 0)
        {
            if (_MenuSystem.CHK_MM_NEWUSER())
                foreach (var row in m_clsTutoroalButton_Array) SET_TOPMENU_BUTTON_BIT(row.m_eSaveIndex);
            SET_TOPMENU_BUTTON_OPEN();
        }
    }

    /// <summary>
    /// Tells what a locked mode is, and opens it. The restaurant opens with the first dish, so cooking is pointed out.
    /// </summary>
    IEnumerator<Wait> ExplainLocked(Mode mode)
    {
        var popUp = NewButtonPopUp(mode);
        if (mode == RESTAURANT)
        {
            popUp.SetModeSelectTextActiveOff();
            if (_restaurantToast == null) _restaurantToast = ShowRestaurantToast(eKELU_TEXT.REST_TOAST_OPEN_FIRST);
        }
        else
        {
            m_compMenuButton.DelButtonOne(mode);
            m_compMenuButton.EntryButtonOne(mode);
            Acquaint(UnlockOf(mode));
        }

        yield return Wait.Until(popUp.isEnd);
        popUp.Release();
        setTutroialButtonAnim(mode == RESTAURANT ? ORYOURI : mode);
    }

    /// <summary>The board of a mode's first visit, which then leads there.</summary>
    IEnumerator<Wait> Introduce(Mode mode)
    {
        var popUp = NewButtonPopUp(mode);
        popUp.SetPrefab(_newButtonEffects);
        popUp.SetModeSelectTextActiveOff();
        popUp.SetText_ButtonOK(keluText_EnglishTbl.eTEXT.LETSGO);
        yield return Wait.Until(popUp.isEnd);
        popUp.Release();
        LeaveFor(DestinationOf(mode));
    }

    task_PopUp_NewButton NewButtonPopUp(Mode mode) => task_PopUp_NewButton.Entry(
        m_prefabPopUp_NewButton, Object, VEC_POS_TUTROIAL_NEW_BUTTON, m_compMenuButton, mode, bAutoRelease: false);

    /// <summary>Draws the eye to a button that has opened, or that leads on.</summary>
    void setTutroialButtonAnim(Mode mode)
    {
        if (m_compMenuButton.GetCompButton(mode) is not { } button) return;
        task_CellFade.EntryTask_Kill(button.Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, FRAME_ANIM_OUTIN, 2, 1, 0.8f,
            useBase: true);
        if (mode == ORYOURI)
        {
            SoundManager.playSEone(m_eTutorial_OpenSe01_Oryouri);
            After(m_fTutorial_OpenSe00_OryouriDelay, static () => SoundManager.playSEone(m_eTutorial_OpenSe00));
        }
        else
        {
            SoundManager.playSEone(m_eTutorial_OpenSe00);
            SoundManager.playSEone(m_eTutorial_OpenSe01);
        }
    }
}
