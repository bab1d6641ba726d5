/*
 * Runs the question about the player's age as a single routine. OnStarted sets the shared texts
 * and starts Ask, which brings in the blackboard and the panel, polls ReadAnswer until an age is
 * confirmed or the end button is touched, stores an answer through Keep and plays Close.
 * Subclasses supply the answer, the log category and any further buttons. SetBlackBoard and
 * SetExitAplMode belong before OnStarted, since Ask reads their values on its way. The owner can
 * poll IsProcEnd and then call Release.
 */
using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_LABEL;

namespace Kelu.Game;

/// <summary>
/// What the two boards share that ask for the player's age, on which the choice of adverts depends. A board may be the way
/// into the game: it then can't be closed, and the back key offers to quit.
/// </summary>
public abstract class AgeBoard : Component
{
    const float AppearSpeed = 0.7f;
    const float SoundDelay = 0.1f;

    static readonly float FRAME_OUT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 2);

    public SceneObject m_objMain = null!;
    public qzFontText m_compFont_Title = null!, m_compFont_TtlSub = null!, m_compFont_Mess = null!;
    public task_SpriteButton m_compButtonOk = null!, m_compButtonEnd = null!;

    /// <summary>
    /// The age known when the board was opened. Keep compares a new answer with it and leaves it
    /// unchanged.
    /// </summary>
    private protected int m_Age { get; private set; }

    bool m_ExtMode;
    SceneObject? m_prefab_EndDialog, m_prefabBlackBoard, m_objBlackBoard;
    Routine? _show;

    private protected abstract KELU_GAI_CATEGORY Category { get; }

    private protected abstract KELU_GAI_LABEL StartLabel { get; }

    public void SetBlackBoard(SceneObject template) => m_prefabBlackBoard = template;

    public void SetExitAplMode(SceneObject prefab_EndDialog) => (m_ExtMode, m_prefab_EndDialog) = (true, prefab_EndDialog);

    /// <summary>
    /// False before the routine starts as well as while it runs; true once the closing animation
    /// has been waited out.
    /// </summary>
    public bool IsProcEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    private protected static T Enter<T>(SceneObject template, Vector3 position, int age) where T : AgeBoard
    {
        var board = Placing.Copy<T>(template, null, position);
        board.m_Age = age;
        return board;
    }

    protected override void OnStarted()
    {
        m_compFont_Title.SetText(keluTextTable.Get(eKELU_TEXT.AD_HOW_OLD));
        m_compFont_TtlSub.SetText(keluTextTable.Get(eKELU_TEXT.AD_AGE_INPUT));
        m_compFont_Mess.SetText(keluTextTable.Get(eKELU_TEXT.AD_MOVIE_MESS));
        _show = StartRoutine(Ask());
    }

    /// <summary>The age that the player has just confirmed, if any.</summary>
    private protected abstract int? ReadAnswer();

    /// <summary>
    /// A subclass with more buttons overrides this and calls the base, so that they all go dead
    /// together during the quit dialog and the closing.
    /// </summary>
    private protected virtual void SwitchButtons(bool on)
    {
        m_compButtonOk.SetButtonTouchOn(on);
        m_compButtonEnd.SetButtonTouchOn(on);
    }

    private protected virtual void LogAge(KELU_GAI_ACTION action, int age) => keluGAI.LogEvent(Category, action, age);

    IEnumerator<Wait> Ask()
    {
        if (m_prefabBlackBoard != null)
        {
            m_objBlackBoard = keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, VEC_POS_BLACKBOARD, eL_2D_COM);
            yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        }
        SoundManager.playSE(SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI, delay: SoundDelay);
        m_objMain.Active = true;
        m_compButtonEnd.Object.Active = !m_ExtMode;
        var entrance = task_ModelEffect_In.Entry(m_objMain, eME_IN_MODE._003_001);
        entrance.SetSpeedPer(AppearSpeed);
        yield return Wait.Until(entrance.Finish);
        if (m_ExtMode) keluGAI.LogEvent(Category, eACTION_START, StartLabel);
        SwitchButtons(true);

        while (!m_compButtonEnd.IsButtonTouch())
        {
            if (ReadAnswer() is { } age)
            {
                Keep(age);
                break;
            }
            // Waits for the whole quit dialog, so no answer is read while it is open. If the
            // player stays, polling goes on in the next frame.
            if (m_ExtMode && BackKey.IsFor(this)) yield return Wait.For(StartRoutine(OfferToQuit()));
            yield return Wait.Frame;
        }
        yield return Wait.For(StartRoutine(Close()));
    }

    IEnumerator<Wait> OfferToQuit()
    {
        SwitchButtons(false);
        qzEndDialog.Init(Object, m_prefab_EndDialog);
        yield return Wait.Until(qzEndDialog.isClose);
        if (!qzEndDialog.isQuit())
        {
            SwitchButtons(true);
            yield break;
        }
        keluGAI.LogEvent(Category, eACTION_QUIT, eLABEL_NONE);
        Application.Quit();
        // This wait never ends, so Ask, which waits for this routine, can't resume polling while
        // the application shuts down.
        yield return Wait.Until(static () => false);
    }

    IEnumerator<Wait> Close()
    {
        SwitchButtons(false);
        m_objMain.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_OUT);
        if (m_objBlackBoard != null) keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        SoundManager.playSE(SE.MENU_WIPE_OUT);
        // Panel and blackboard leave at the same time, so the longer of the two durations covers
        // both.
        yield return FrameCounter.Frames(Math.Max(FRAME_OUT, keluFunc_Menu.FRAME_BLACK_ANIM));
    }

    /// <summary>
    /// Saves the age in either mode, but reports it differently. As the way into the game, the
    /// board logs each answer. Otherwise the log and the advert manager hear of it only when the
    /// answer crosses the limit, compared with the age at opening. An age equal to the limit counts
    /// as older.
    /// </summary>
    void Keep(int age)
    {
        const int Limit = _MenuSystem.AGE_KOUKOKU_OFF;
        qzCard.Save_Age(age);
        _MenuSystem.SET_MM_AGE(age);
        bool isChild = age < Limit;
        if (m_ExtMode) LogAge(isChild ? eACTION_CHECK : eACTION_COMPLETE, age);
        else if (isChild != m_Age < Limit)
        {
            LogAge(isChild ? eACTION_CHANGE1 : eACTION_CHANGE2, age);
            if (qzAdManager.instance != null) qzAdManager.ChangeAge();
        }
    }
}
