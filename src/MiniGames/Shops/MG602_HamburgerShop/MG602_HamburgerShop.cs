/*
 * Plays the round as a state machine: Play adds to the order's clock and then acts on the current
 * step in m_iProc. The slip comes in and is clicked away, foods are touched and dragged, and the
 * serve button leads to Judge. A right tray is scored, fades towards the customer's paws and gives
 * way to the next order in TakeNextOrder. A wrong one shows the crush effect and leads back to the
 * slip. OrderBoard, ShopButtons and Reception move by themselves, so several steps just wait until
 * a slide or fade has ended.
 */
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG602;

enum Tip { Remember, Drag, Serve, NotFull, Swapped, NotOrdered, ToCome }

/// <summary>
/// A customer's order shows for as long as the player likes. Then its foods are dragged from the counter into the holes of a
/// tray, and the tray is served. The order can be looked at again, but that costs a part of the points.
/// </summary>
sealed partial class MG602_HamburgerShop : ScoreGame
{
    const float F_LIMIT_KIRA_END = 30;
    /// <summary>
    /// Limits for m_fScoreCnt, counted in units of qzCOUNT_UP. The level's MoreTime is added to
    /// them before they are compared.
    /// </summary>
    const float F_TIME_EXCELLENT = 250, F_TIME_GOOD = 340, F_TIME_NICE = 430, F_TIME_NORMAL = 520;
    const int OrdersExplained = 2;
    const int I_SCORE_EXCELLENT = 5900, I_SCORE_GOOD = 5600, I_SCORE_NICE = 5300, I_SCORE_NORMAL = 5000;

    static readonly Vector3 VEC_POS_GUSHA = Vector3.Zero, VEC_POS_SCORE_TEXT = new(0, -70, -1);

    /// <summary>By how often the order was looked at again.</summary>
    static readonly int[] LookBonus = [500, 480, 460];

    public Reception Reception = null!;

    Step m_iProc;
    OrderBoard m_objOrderBoard = null!;
    ShopButtons _buttons = null!;
    SceneObject? m_prefabHeart, m_prefabGusha;
    eff_Gusha? m_compGusha;
    FoodData[] m_clsQuestionData = [];
    int m_iClearNum, m_iWatchOrder;
    float m_fScoreCnt, m_fEffCnt;
    /// <summary>
    /// True once the combo was broken during this order or its tray was accepted. It keeps Play
    /// from breaking the combo and yawning again for the same order, and TakeNextOrder clears it.
    /// </summary>
    bool m_bIsNotConboReset;

    enum Step { BoardComes, Board, BoardGoes, Choose, Drag, Success, TrayGoes, TrayComes, Crush }

    /// <summary>
    /// The order of the cases matters: the reason for waiting is given on later orders too, while
    /// the other hints end after two cleared orders.
    /// </summary>
    public Tip? Advice => m_iProc switch
    {
        Step.Choose or Step.Drag when IsSomeToCome => WhyItWaits,
        _ when m_iClearNum >= OrdersExplained => null,
        Step.Choose or Step.Drag => !MissingHoles.Any() ? Tip.Serve : IsTrayFull && IsTraySwapped ? Tip.Swapped : Tip.Drag,
        Step.BoardComes or Step.Board => Tip.Remember,
        _ => null,
    };

    /// <summary>The order can be read.</summary>
    public bool ShowsOrder => m_iProc == Step.Board;

    /// <summary>Foods and buttons can be touched.</summary>
    public bool IsChoosing => m_iProc == Step.Choose && !_buttons.AreOpening;

    /// <summary>
    /// The index is the number of the hole that the food belongs in. OrderBoard has places for two,
    /// three or four foods, so other lengths fail there.
    /// </summary>
    public FoodData[] Order => m_clsQuestionData;

    public SceneObject ServeButton => _buttons.Serve;

    protected override bool IsBusy => m_iProc is not (Step.Board or Step.Choose or Step.Drag);

    BurgerLevel Level => BurgerLevel.Of(m_iClearNum);

    protected override void Load()
    {
        base.Load();
        m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
        m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        OrderBoard.LoadSounds();
        ShopButtons.LoadSounds();
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_WD1_KYOTSU_SCROLL_IDO, SE.SE_WD1_MG517_TSUBO_DON);
    }

    protected override void InitSet()
    {
        m_objOrderBoard = OrderBoard.Build(m_objMainParent2D);
        _buttons = ShopButtons.Build(m_objMainParent2D);
        Reception.Welcome();
        SetOrder(jumpsIn: false);
        InitFood();
    }

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this, unless: IsOnFood);
        // m_iProc still has its first value, BoardComes, so Play waits for this slide to end
        // before the order counts as readable.
        m_objOrderBoard.SlideIn();
    }

    protected override void Play()
    {
        m_fScoreCnt += qzSysDef.qzCOUNT_UP();
        if (m_fScoreCnt > Level.MoreTime + F_TIME_NICE && !m_bIsNotConboReset)
        {
            BreakCombo();
            Reception.Yawn();
        }
        switch (m_iProc)
        {
            case Step.BoardComes when m_objOrderBoard.IsAtRest: m_iProc = Step.Board; break;
            case Step.Board when qzInput.IsTpDatJust():
                m_objOrderBoard.SlideOut();
                _buttons.Open(IsToBeServed);
                m_iProc = Step.BoardGoes;
                break;
            case Step.BoardGoes when m_objOrderBoard.IsAtRest:
                ShowGuide();
                m_iProc = Step.Choose;
                break;
            case Step.Choose: Choose(); break;
            case Step.Drag: Drag(); break;
            case Step.Success when FrameCounter.Reaches(ref m_fEffCnt, F_LIMIT_KIRA_END):
                m_compBatData.SetFadeOut(Reception.Paws);
                m_iProc = Step.TrayGoes;
                break;
            case Step.TrayGoes when m_compBatData.IsEndFade: TakeNextOrder(); break;
            case Step.TrayComes when m_objOrderBoard.IsAtRest && m_compBatData.IsEndFade: m_iProc = Step.Board; break;
            // Without an effect the left side is null, which differs from false, so the step ends
            // at once instead of waiting for ever.
            case Step.Crush when m_compGusha?.IsEnd() != false: ShowOrder(); break;
        }
        // Checked after the switch, so a drag that has ended in this same pass is left alone.
        if (HasTimeRunOut && m_iProc == Step.Drag) PutBack();
    }

    /// <summary>The order is put away, for the picture of the shop.</summary>
    protected override bool Leave()
    {
        // May be called again and again until it returns true, as SlideOut does nothing once the
        // board is on its way out.
        m_objOrderBoard.SlideOut();
        return m_objOrderBoard.IsAtRest;
    }

    void Choose()
    {
        if (m_compFoodData.FindIndex(static food => food.IsTouch()) is >= 0 and var taken)
        {
            TakeUp(taken);
            m_iProc = Step.Drag;
        }
        else if (_buttons.IsOrderPressed)
        {
            m_iWatchOrder++;
            HideGuide();
            _buttons.Close();
            ShowOrder();
        }
        else if (_buttons.IsServePressed)
        {
            HideGuide();
            _buttons.Close();
            Judge();
        }
    }

    void ShowOrder()
    {
        m_objOrderBoard.SlideIn();
        m_iProc = Step.BoardComes;
    }

    void Judge()
    {
        if (IsTrayFull && !MissingHoles.Any())
        {
            AddScore();
            Caption.ReportSuccess();
            eff_PT_ox.SpreadHearts(m_prefabHeart, Vector3.Zero, size: 1);
            Reception.Rejoice();
            (m_bIsNotConboReset, m_iProc) = (true, Step.Success);
            // Raised after AddScore, because Level follows this number and the tray must be scored
            // by the level it was ordered at.
            m_iClearNum++;
            return;
        }
        Caption.Say(!IsTrayFull ? Tip.NotFull : IsTraySwapped ? Tip.Swapped : Tip.NotOrdered);
        m_compGusha = eff_Gusha.Entry(m_prefabGusha, VEC_POS_GUSHA);
        m_compGusha?.Set_AutoRelease(true);
        Reception.Complain();
        BreakCombo();
        // ShowOrder follows without raising m_iWatchOrder, so this look at the order costs no look
        // bonus. The clock keeps running, though, and the combo is gone.
        m_iProc = Step.Crush;
    }

    void BreakCombo()
    {
        task_ChallengeCombo.ResetComboNum();
        m_bIsNotConboReset = true;
    }

    void AddScore()
    {
        float time = m_fScoreCnt, more = Level.MoreTime;
        // The limits are exclusive. With MoreTime 0, a time of 249 earns 5900 points, 250 earns
        // 5600 and 430 falls through to NONE with 5000.
        var (rating, points) = time < more + F_TIME_EXCELLENT ? (EXCELLENT, I_SCORE_EXCELLENT)
            : time < more + F_TIME_GOOD ? (GREAT, I_SCORE_GOOD)
            : time < more + F_TIME_NICE ? (NICE, I_SCORE_NICE)
            : (NONE, I_SCORE_NORMAL);
        // No second look adds 500, one adds 480, two add 460, and from three on nothing is added.
        // The test also keeps the index inside the array.
        if (m_iWatchOrder < LookBonus.Length) points += LookBonus[m_iWatchOrder];
        m_iWatchOrder = 0;
        float shopBonus = MG_NumberScore.GetShopPlusScore(
            rating, time, more + F_TIME_EXCELLENT, more + F_TIME_GOOD, more + F_TIME_NICE, more + F_TIME_NORMAL,
            I_SCORE_EXCELLENT, I_SCORE_GOOD, I_SCORE_NICE, I_SCORE_NORMAL);
        // The level's share is taken from the points with the look bonus, but without the shop
        // bonus. At a Bonus of 0.5, 5900 + 500 gives 6400, and 3200 more is added.
        points += (int)(Level.Bonus * points) + (int)shopBonus;
        if (rating == NONE) AddPoints(points);
        else Reward(points, rating, VEC_POS_SCORE_TEXT);
    }

    void TakeNextOrder()
    {
        // Hands over the tray just served, which the customer carries off and which is destroyed
        // after the walk. This has to come before SetOrder turns to the new order.
        Reception.CallNext(m_compBatData.Object);
        SetOrder(jumpsIn: true);
        (m_fScoreCnt, m_bIsNotConboReset) = (0, false);
        m_objOrderBoard.SlideIn();
        // TrayComes waits for the slip as well as the tray, so it goes on to Board without passing
        // through BoardComes.
        m_iProc = Step.TrayComes;
    }
}
