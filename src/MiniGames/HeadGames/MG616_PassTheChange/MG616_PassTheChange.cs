/*
 * Runs the till as a cycle of steps, which Play advances frame by frame. Choose makes a coin, Drag
 * moves it, and Give lays it in the paw and has the sum judged: the player goes on choosing, or
 * Refuse sends all coins back, or Succeed pays points. After success the steps Right, Leave and
 * Deliver change the customer and the question before choosing starts again. The coins in
 * m_compChangeCoin are what both the judgement and Rest are reckoned from, and m_fScoreCnt times
 * the answer for the rating.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG616;

enum Tip { Drag, TooMuch, TooManyCoins }

/// <summary>
/// A greengrocer's till. Each customer buys a fruit, pays for it, and holds out a paw for the change, which the player drags
/// there coin by coin. More than five coins don't fit.
/// </summary>
sealed partial class MG616_PassTheChange : ScoreGame
{
    const float F_LIMIT_EXCELLENT = 180, F_LIMIT_GOOD = 360, F_LIMIT_NICE = 540, F_LIMIT_EFF = 25;

    /// <summary>An arrow takes a coin at its lower edge, so that it can still be read.</summary>
    static readonly Vector3 BelowNumber = new(0, 0, 2.4f);

    static readonly Vector3 VEC_POS_BAD = new(40, 80, -10), VEC_POS_RESULT = new(0, -40, 0);

    /// <summary>How good the change is that comes within so many frames.</summary>
    static readonly (float Frames, GAME_HOUSE_GOOD_DISP_KIND Kind, int Points)[] Ratings =
    [
        (F_LIMIT_EXCELLENT, EXCELLENT, 4800), (F_LIMIT_GOOD, GREAT, 4600), (F_LIMIT_NICE, NICE, 4400),
        (float.MaxValue, NONE, 4200),
    ];

    /// <summary>
    /// The coins in the paw in the order they were given. The count also tells the next coin its
    /// place on the palm.
    /// </summary>
    readonly List<MG616_PassTheChange_Coin> m_compChangeCoin = [];

    /// <summary>
    /// Set by Choose and valid from then on; only Drag and what it calls may use it.
    /// </summary>
    MG616_PassTheChange_Coin _held = null!;
    MG_Line m_compYaji = null!;
    SceneObject? m_prefabGusha, m_prefabGoodEff;
    eff_Gusha? m_compGusha;
    Step m_iProc;
    float m_fScoreCnt, m_fEffCnt;
    bool m_bIsSetChangeOn, _isOverHand;

    /// <summary>
    /// Drag falls back to Choose or goes on to Wrong or Right. Wrong returns to Choose with the
    /// same question; Right, Leave and Deliver follow each other to the next one.
    /// </summary>
    enum Step { Choose, Drag, Wrong, Right, Leave, Deliver }

    /// <summary>A coin can be taken.</summary>
    public bool IsChoosing => m_iProc == Step.Choose;

    /// <summary>What is still to be given.</summary>
    public int Rest => _question.Change - m_compChangeCoin.Sum(static coin => MG616_PassTheChange_Tbl.ValueOf(coin.GetCoinType));

    /// <summary>A part of the change is in the paw.</summary>
    public bool HasBegun => m_compChangeCoin.Count > 0;

    public SceneObject Paw => _hand.Palm;

    public Tip? Advice => _questions.m_iSuccessCount < 2 && m_iProc is Step.Choose or Step.Drag ? Tip.Drag : null;

    protected override bool IsBusy => m_iProc is not (Step.Choose or Step.Drag);

    /// <summary>
    /// The purse must be filled in the order of MG616_COIN, since the coin's number is the index.
    /// </summary>
    public MG616_PassTheChange_Coin RoomOf(MG616_COIN coin) => m_compPurseCoin[(int)coin];

    protected override void Load()
    {
        base.Load();
        m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_prefabGoodEff = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        task_ModelWarning.LoadSEDef();
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_HOTDOG_SAUSAGE_OCHIRU, SE.KELU4_MG701_SHOKKI,
            SE.SE_JYOUCHU_COUNT_END, SE.CLOSE_MONEY_MOVE);
    }

    protected override void JustStart()
    {
        m_compYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        foreach (var room in m_compPurseCoin) room.SetCollider();
        PointAtCoin();
    }

    protected override void Play()
    {
        _hand.Run();
        // The clock runs on while a mistake is shown, so a wrong answer costs time as well. It
        // stands still while customers change.
        if (m_iProc is Step.Choose or Step.Drag or Step.Wrong) CountTime();
        switch (m_iProc)
        {
            case Step.Choose: Choose(); break;
            case Step.Drag: Drag(); break;
            // A missing effect gives null, which is not false either, so the game goes on at once
            // instead of waiting forever.
            case Step.Wrong when m_compGusha?.IsEnd() != false:
                m_compGusha?.Release();
                (m_compGusha, m_iProc) = (null, Step.Choose);
                PointAtCoin();
                break;
            case Step.Right when FrameCounter.Reaches(ref m_fEffCnt, F_LIMIT_EFF):
                SendCustomerHome();
                m_iProc = Step.Leave;
                break;
            case Step.Leave when HasCustomerLeft():
                SetProblem();
                m_iProc = Step.Deliver;
                break;
            // The clock starts anew only when the delivery is done. No arrow is called for, as a
            // success has been counted by then.
            case Step.Deliver when Deliver():
                (m_fScoreCnt, m_bIsSetChangeOn, m_iProc) = (0, false, Step.Choose);
                break;
        }
    }

    void CountTime()
    {
        m_fScoreCnt += qzSysDef.qzCOUNT_UP();
        // Past 360 frames the answer is shown, once for each question. The flag keeps the combo
        // reset and the yawn from coming again every frame.
        if (m_bIsSetChangeOn || m_fScoreCnt <= F_LIMIT_GOOD) return;
        m_bIsSetChangeOn = true;
        _display.SetChange(_question.Change);
        task_ChallengeCombo.ResetComboNum();
        Buyer.Yawn();
    }

    void Choose()
    {
        if (Array.Find(m_compPurseCoin, static room => room.IsTouch) is not { } room) return;
        m_compYaji.Change(INST_CHANGE_COMMAND.INST_OUT);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        // The purse keeps its own coin and a new one is dragged, so no kind ever runs out.
        _held = MG616_PassTheChange_Coin.Entry(Object, Vector3.Zero, room.GetCoinType);
        _held.Object.WithoutShadow().Position = room.Object.Position;
        _held.Object.LocalAngles = MG616_PassTheChange_Coin.HeldAngles;
        m_iProc = Step.Drag;
    }

    void Drag()
    {
        if (_held.Follow() && !HasTimeRunOut)
        {
            // Noted while the coin is still held, because the frame of letting go decides by the
            // last place it was seen over.
            _isOverHand = _hand.IsTouch;
            Buyer.Watch(_held.Object.Position);
            return;
        }
        // When time has run out, the coin goes back even from above the paw.
        if (_isOverHand && !HasTimeRunOut) Give();
        else PutBack();
        _isOverHand = false;
    }

    void PutBack()
    {
        _held.StartMove(Object, RoomOf(_held.GetCoinType).Object.Position);
        // The next coin can be chosen while this one is still on its way back.
        m_iProc = Step.Choose;
        PointAtCoin();
    }

    void Give()
    {
        // The count is read before the coin is added, so the first coin gets place 0.
        _held.SetPosOnHand(_hand.Palm, m_compChangeCoin.Count);
        m_compChangeCoin.Add(_held);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        var state = MG616_PassTheChange_Tbl.Judge(_question.Change, m_compChangeCoin.ConvertAll(static coin => coin.GetCoinType));
        if (state == ChangeState.Right) Succeed();
        else if (state == ChangeState.Open) m_iProc = Step.Choose;
        else Refuse(state);
    }

    void Succeed()
    {
        // The first limit above the time wins, so the table must stay in rising order: 179 frames
        // are EXCELLENT, 180 already GREAT. The last row catches all longer times.
        var (_, kind, points) = Array.Find(Ratings, rating => m_fScoreCnt < rating.Frames);
        Reward(points + _questions.Bonus, kind, VEC_POS_RESULT);
        eff_PT_ox.EntryEff_Heart_2DLast(m_prefabGoodEff, _hand.Palm)?.SetAppMode(_EFF_PT_OX_APP_DEF._EFF_PT_OX_APP_PT);
        Buyer.Thank(kind == EXCELLENT);
        _display.SetChange(_question.Change, atOnce: true);
        _questions.m_iSuccessCount++;
        m_iProc = Step.Right;
    }

    void Refuse(ChangeState mistake)
    {
        foreach (var coin in m_compChangeCoin) coin.StartMove(Object, RoomOf(coin.GetCoinType).Object.Position);
        // With the list empty, Rest is the whole change again and the player starts over. The
        // coins must have been sent off before this.
        m_compChangeCoin.Clear();
        _hand.SetShake();
        Buyer.Protest();
        m_compGusha = eff_Gusha.Entry(m_prefabGusha, VEC_POS_BAD);
        // Play asks the effect whether it has ended and releases it itself, so it must not vanish
        // on its own.
        m_compGusha?.Set_AutoRelease(false);
        task_ChallengeCombo.ResetComboNum();
        Caption.Say(mistake == ChangeState.TooMuch ? Tip.TooMuch : Tip.TooManyCoins);
        m_iProc = Step.Wrong;
    }

    /// <summary>
    /// During the first question an arrow leads the right coin to the paw. Later it would give the answer away.
    /// </summary>
    void PointAtCoin()
    {
        if (_questions.m_iSuccessCount > 0) return;
        // Reckoned from Rest, so that coins already in the paw are taken into account.
        var coin = RoomOf(MG616_PassTheChange_Tbl.LargestFor(Rest)).Object.Position;
        m_compYaji.PointAcross(coin + BelowNumber, _hand.Palm.Position);
    }
}
