using static Kelu.Game._MenuSystem;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>
/// The restaurant. Guests order what the player has cooked, for as long as its day lasts: fifteen minutes of play. This part is
/// the visit from the curtain to the way out; each board that opens over the room is a routine that runs instead of
/// <see cref="Serve"/>.
/// </summary>
public sealed partial class Menu_Restaurant : Component
{
    /// <summary>The day has not begun or is over; guests are served; all is sold out, and the player told or not.</summary>
    public enum STAT { CLOSE, OPEN, EMPTY, EMPTY_NOW }

    public enum MODE { DEF, PRE_OPEN, DESIGN, DESIGN_MOVE, DESIGN_END, DESIGN_REF, AD, AD2, CLOSE_LVUP, MAX }

    public const string SceneName = "Menu_Restaurant";

    static readonly float RE_EMPTY_FRM = 60;

    static STAT m_Stat;

    public MODE m_Mode;

    /// <summary>Orders taken in this visit, those served and those paid with a heart, and guests who have left.</summary>
    public int m_Order, m_Deliver, m_Success, m_GoOut;

    /// <summary>Seconds for which it has been open today, and since the last presents.</summary>
    public float m_TimeCount, m_TimeCount_Ad, m_TimeCount_Coin;

    /// <summary>Whether seats, dishes and hearts need no touch.</summary>
    public bool m_AutoTouch;

    public Menu_Restaurant_Parts m_cmpParts = null!;
    public Menu_Restaurant_CharaFunc m_chara = null!;
    public task_Restaurant_Cloche m_Cloche = null!;
    public task_HaveCoinBoard m_CoinBoardTask = null!;
    public Sprite[] m_sprReciprIcon_Array = [];

    task_Restaurant_Exp m_expDsp = null!;
    float m_charaInFrm, m_TimeCount_Empty;
    MENUCHOICE_MODE _destination;

    /// <summary>The board that is to open over the room.</summary>
    Func<IEnumerator<Wait>>? _next;

    public static bool isStatClose() => m_Stat == STAT.CLOSE;

    public static STAT getStatClose() => m_Stat;

    public float getTimeCount() => m_TimeCount;

    public Menu_Restaurant_Parts getMainPartsComp() => m_cmpParts;

    public bool IsAutoTouchMode() => m_AutoTouch;

    public void updateCoinDisp() => m_CoinBoardTask.SetCoinDisp();

    protected override void OnCreated()
    {
        m_Stat = STAT.CLOSE;
        keluEveryPlay.SetStatusSaveCombin();
        m_sprReciprIcon_Array = keluFunc_Menu.ReadKelu_RecipeIconAll();
        LoadEffects();
    }

    protected override void OnStarted()
    {
        SoundManager.playBGM(BGM.BGM_REST);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_RESTAURANT);
        StartRoutine(Visit());
    }

    // The save is written whenever the program ends, so it always has the present state of the day.
    protected override void OnLateUpdate()
    {
        if (m_chara == null) return;
        MakeWayForNews();
        keluSaveData.SET_SAVE_RESTAURANT_TOTAL_TIME(m_TimeCount);
        keluSaveData.SET_SAVE_RESTAURANT_LOST_ORDER(_owedFromBefore + m_chara.getCharaLostExp());
    }

    IEnumerator<Wait> Visit()
    {
        BuildRoom();
        yield return Curtains.OpenAtOnce();
        _titleTag = task_TitleTag.SetInit(m_prefab_TtlTag, Object, RESTAURANT);
        _recording.Begin();
        yield return Wait.For(StartRoutine(HandOverRecipes()));
        yield return Wait.For(StartRoutine(BeginDay()));

        while (_destination == NONE)
        {
            yield return Wait.For(StartRoutine(ComeBackToRoom()));
            _next = null;
            while (_next == null && _destination == NONE)
            {
                yield return Wait.Frame;
                Serve();
            }
            if (_next != null) yield return Wait.For(StartRoutine(_next()));
        }
        yield return Wait.For(StartRoutine(Leave()));
    }

    /// <summary>One frame of the room while no board is open.</summary>
    void Serve()
    {
        if (m_Mode == MODE.AD) _next = OfferAdvert;
        else if (m_LvUpCnt > 0) _next = ShowLevels;
        else if (!RunClock() && !ObeyButtons())
        {
            if (m_Mode == MODE.PRE_OPEN) OpenWhenConfirmed();
            else if (m_Stat != STAT.CLOSE && m_Mode == MODE.DEF)
            {
                LetGuestsIn();
                inputTableWait();
            }
            FollowDesign();
        }
    }

    /// <summary>Whether the time has brought a board.</summary>
    bool RunClock()
    {
        if (m_Mode != MODE.DEF || m_Stat == STAT.CLOSE) return false;
        if (m_Stat == STAT.EMPTY_NOW && (m_TimeCount_Empty += qzSysDef.qzGetDeltaTime()) > RE_EMPTY_FRM) m_Stat = STAT.EMPTY;
        if (m_Stat == STAT.EMPTY)
        {
            _next = TellSoldOut;
            return true;
        }
        float seconds = qzSysDef.qzGetDeltaTime();
        (m_TimeCount, m_TimeCount_Ad, m_TimeCount_Coin) = (m_TimeCount + seconds, m_TimeCount_Ad + seconds,
            m_TimeCount_Coin + seconds);
        if (m_TimeCount < Menu_Restaurant_Tbl.CLOSE_TIME) return false;
        EndDay();
        return true;
    }

    IEnumerator<Wait> Leave()
    {
        setButtonTouchOn(false);
        setEnableField(false);
        _recording.End();
        yield return Curtains.Close();
        SET_MM_SAVE_ON();
        SetMenuChoiceMode_Return(RESTAURANT, GET_MENU_MODE_CALLME_ORIGIN() is MAIN or MN_COMBI or RESULT ? NONE : MAIN);
    }
}
