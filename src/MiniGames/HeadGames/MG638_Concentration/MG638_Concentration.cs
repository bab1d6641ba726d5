/*
 * Runs the memory game as a chain of steps, one of which Play handles per call. Introduce makes
 * the first deal; then the cards turn open, stay open while the stop watch runs, and turn back as
 * the question card turns too. Whoever starts a turn leaves the following step in m_eBackCmd, and
 * TURN_OVER_WAIT goes on to it once the cards rest. Steps without a case of their own go to
 * FindPair, and ALL_CLEAR picks the next level from the failures of this deal. MG638_Player and
 * the caption read the state through the public properties.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG638;

enum Tip { Remember, FindPair, SomebodyElse }

/// <summary>
/// Memory with a family album. The cards lie open for a few seconds; then the mole holds up whom he looks for, and the player
/// pins the two cards with that picture. Who remembers well gets more cards.
/// </summary>
sealed partial class MG638_Concentration : ScoreGame
{
    const int START_WAIT_SEC = 5, LV_MAX = 3;
    const float TIME_WATCH_SCA = 1.6f, TEXT_SCA = 1.3f, CHANGE_STAR_FRAME = 10;

    /// <summary>
    /// The question card's -44 cancels the 44 of the board it hangs on, so it lies at depth 0 like
    /// the card centre, with the sign behind it.
    /// </summary>
    static readonly Vector3 CENTER_POS = new(95, -35, 0), BOARD_POS = new(-330, -25, 44), QUEST_POS = new(0, 0, -44);
    static readonly Vector3 TIME_WATCH_POS = new(-332, -25, -2);

    /// <summary>Above the stop watch, since no card may be covered while they are to be remembered.</summary>
    static readonly Vector3 TEXT_POS = new(-330, 124, -2);

    readonly List<MG638_Concentration_Card> m_tkCard = [];
    readonly CardRequests _requests = new();

    public AlbumKeeper Keeper = null!;
    public SceneObject? ChangeStar;

    SceneObject m_oCenter = null!, m_txInfo = null!, m_pfbWatch = null!;
    MG638_Concentration_Card m_tkQuest = null!;
    task_TimeWatch? m_tkWatch;
    MG638_CARD_KIND[] m_eQuestKind = [];
    MG638_CMD m_eProcCmd, m_eBackCmd;
    int m_nLv, m_nQuestNo, m_nFailedNum_Part;

    /// <summary>Where the game is. Each turn of cards leads on to the step in <see cref="m_eBackCmd"/>.</summary>
    enum MG638_CMD
    {
        INIT, MAKE, APPEAR_WAIT, TURN_OVER_WAIT, START_WAIT_00, START_WAIT_01,
        CHECK_TOUCH, SET_PIN, CLEAR, CLEAR_WAIT_02, CLEAR_WAIT_03,
        FAILED, FAILED_WAIT_00, FAILED_WAIT_01, ALL_CLEAR,
    }

    /// <summary>The cards lie open, and wait for a click or for the stop watch.</summary>
    public bool IsMemorising => m_eProcCmd == MG638_CMD.START_WAIT_01;

    /// <summary>A card can be pinned.</summary>
    public bool IsAsking => m_eProcCmd == MG638_CMD.CHECK_TOUCH;

    public MG638_CARD_KIND Wanted => m_tkQuest.GetKind;

    public IReadOnlyList<MG638_Concentration_Card> Cards => m_tkCard;

    /// <summary>
    /// The arms are tried in order. On level 0 CHECK_TOUCH gives FindPair; on higher levels it
    /// falls through to the third arm, which answers only while m_bFirst is set and the question
    /// card doesn't show its front.
    /// </summary>
    public Tip? Advice => m_eProcCmd switch
    {
        MG638_CMD.CHECK_TOUCH when m_nLv == 0 => Tip.FindPair,
        MG638_CMD.START_WAIT_00 or MG638_CMD.START_WAIT_01 => Tip.Remember,
        _ when m_bFirst && !m_tkQuest.m_bFront => Tip.Remember,
        _ => null,
    };

    protected override bool HasLongCombos => true;

    protected override bool IsBusy =>
        m_eProcCmd is not (MG638_CMD.START_WAIT_00 or MG638_CMD.START_WAIT_01 or MG638_CMD.CHECK_TOUCH);

    bool AreCardsAtRest => m_tkQuest.IsAtRest && m_tkCard.TrueForAll(static card => card.IsAtRest);

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION);
        m_oHeartSpread = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_oBadSmoke = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_NG_SMOKE_00_00);
        m_pfbWatch = task_TimeWatch.Load();
        MG638_Concentration_Card.LoadSounds();
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.KELU4_MGCOM_FUKU, SE.SE_GOCHISOU_DRUM_CRASH, SE.SE_SURIOROSU2,
            SE.MENU_BEEP);
    }

    protected override void InitSet()
    {
        var board = Ui.Group(Object, "QuestBoard").At(BOARD_POS);
        CardArt.AddSign(board);
        m_tkQuest = MG638_Concentration_Card.EntryQuest(Ui.Group(board, "Quest").At(QUEST_POS), MG638_CARD_KIND.MOM);
        m_oCenter = Ui.Group(Object, "CardCenter").At(CENTER_POS);
        m_txInfo = CardArt.BuildInvitation(Object, TEXT_POS, TEXT_SCA).Hidden();
        _requests.Reset();
        qzInput.TakeDoubleClickForOne(this);
    }

    protected override bool Introduce()
    {
        // The empty list makes sure that only the first call deals, and later calls just move the
        // cards.
        if (m_tkCard.Count == 0) Deal();
        RunCards();
        return AreCardsAtRest;
    }

    protected override void Play()
    {
        // The cards move first, so the conditions below see where they are in this frame.
        RunCards();
        switch (m_eProcCmd)
        {
            // INIT has no condition of its own, since Introduce holds back its answer until the
            // first deal is at rest.
            case MG638_CMD.INIT:
            case MG638_CMD.APPEAR_WAIT when AreCardsAtRest:
                SoundManager.playSE(SE.MENU_BEEP);
                TurnAll(MG638_CMD.START_WAIT_00);
                break;
            case MG638_CMD.TURN_OVER_WAIT when AreCardsAtRest: m_eProcCmd = m_eBackCmd; break;
            // Once time has run out no new stop watch is started, and the game stays in this step,
            // which IsBusy doesn't count as busy.
            case MG638_CMD.START_WAIT_00 when !HasTimeRunOut: LetMemorise(); break;
            // A missing stop watch counts as one that has ended, so the step can't hang on it.
            case MG638_CMD.START_WAIT_01 when qzInput.IsTpDatJust() || m_tkWatch?.IsEnd() != false: EndMemorising(); break;
            case MG638_CMD.ALL_CLEAR when AreCardsAtRest: ChooseLevel(); break;
            case MG638_CMD.MAKE:
                Deal();
                // It bounces behind the cards, which lie open at once.
                eff_foodChange.Entry(
                    ChangeStar, CHANGE_STAR_FRAME, eff_foodChange.EFF_POS_BOUND.WithZ(m_oCenter.Position.Z + 20));
                m_eProcCmd = MG638_CMD.APPEAR_WAIT;
                break;
            // A step whose condition fails lands here as well, such as TURN_OVER_WAIT while a card
            // still moves, so FindPair has to leave those steps alone.
            default: FindPair(); break;
        }
    }

    protected override bool Leave()
    {
        if (m_tkWatch != null) m_tkWatch.SetStop();
        m_txInfo.Active = false;
        return true;
    }

    void RunCards()
    {
        m_tkQuest.Run();
        foreach (var card in m_tkCard) card.Run();
    }

    void Deal()
    {
        var level = CardLevel.All[m_nLv];
        m_tkCard.ForEach(static card => card.Object.Destroy());
        m_tkCard.Clear();
        m_eQuestKind = _requests.Draw(level.Pairs);
        m_nQuestNo = 0;
        m_tkQuest.SetKind(m_eQuestKind[0]);
        // The count before each Add is the index of the new card, 0, 1, 2 and so on. That only
        // works because the list was cleared above.
        foreach (var kind in CardDeal.Lay(level, m_eQuestKind))
            m_tkCard.Add(MG638_Concentration_Card.Entry(m_oCenter, level.PlaceOf(m_tkCard.Count), level.Size, kind));
        foreach (var card in m_tkCard) card.SetAppear();
    }

    void LetMemorise()
    {
        m_tkWatch = task_TimeWatch.Entry(m_pfbWatch, Object, TIME_WATCH_POS, START_WAIT_SEC, 0);
        m_tkWatch.SetScaleWithBoard(TIME_WATCH_SCA);
        m_tkWatch.SetSEVolume(0.5f);
        m_txInfo.Active = true;
        Keeper.Watch(m_oCenter.Position);
        m_eProcCmd = MG638_CMD.START_WAIT_01;
    }

    void EndMemorising()
    {
        m_tkWatch?.Release();
        m_txInfo.Active = false;
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        m_tkQuest.SetTurnOver();
        TurnAll(MG638_CMD.CLEAR_WAIT_03);
    }

    /// <summary>The better this deal went, the larger the next one is.</summary>
    void ChooseLevel()
    {
        // With 4 kinds asked, 0 or 1 failures go up a level, 2 or 3 stay, and 4 or more go down.
        // The descent is tested first, so with a single kind 1 failure goes down. Levels run from
        // 0 to LV_MAX inclusive, so CardLevel.All needs LV_MAX + 1 entries.
        if (m_nFailedNum_Part >= m_eQuestKind.Length) m_nLv = Math.Max(m_nLv - 1, 0);
        else if (m_nFailedNum_Part <= 1)
        {
            m_nLv = Math.Min(m_nLv + 1, LV_MAX);
            _requests.Reset();
        }
        m_nFailedNum_Part = 0;
        // The question card is turned away before MAKE, because Deal gives it a new kind.
        m_tkQuest.SetTurnOver();
        TurnThen(MG638_CMD.MAKE);
    }

    void TurnAll(MG638_CMD next)
    {
        foreach (var card in m_tkCard) card.SetTurnOver();
        TurnThen(next);
    }

    /// <summary>
    /// The caller has to start the turn itself; this only notes what Play goes on to when the cards
    /// rest.
    /// </summary>
    void TurnThen(MG638_CMD next) => (m_eProcCmd, m_eBackCmd) = (MG638_CMD.TURN_OVER_WAIT, next);
}
