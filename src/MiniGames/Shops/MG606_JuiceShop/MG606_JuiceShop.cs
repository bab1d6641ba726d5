using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG606;

enum Tip { Swap, WrongFruit }

/// <summary>
/// Rows of four fruits ride towards four juicers. Neighbouring juicers change places at a click, so that each gets the fruit that
/// it takes. A row that fits drops at once, any other when it has waited long enough.
/// </summary>
sealed partial class MG606_JuiceShop : ScoreGame
{
    const float FIRST_FALL_FRAME = 30, MARK_WAIT_FRAME = 120, MAKE_FRAME = 45, WAIT_FRAME = 300, FALL_FRAME = 20;
    const float EXCHANGE_FRAME = 7.5f, EVA_FRAME_ONE = 30;
    const int FIRST_LINE_MAX_NUM = 2, LINE_MAX_NUM = 3, NORMAL_SCORE = 1000, LastExplained = 3;
    const float WholeRow = 1.2f;

    static readonly Vector3 RatingPlace = new(0, 20, 0), HeartOffset = new(0, -40, 0), SmokeOffset = new(0, -12, 20);

    /// <summary>From the quickest rows to the slowest, with the factor of their points.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Rating, float Factor)[] Ratings =
        [(EXCELLENT, 1.5f), (GREAT, 1.26f), (NICE, 1.167f), (NONE, 1)];

    public Regulars Guests = null!;

    Step m_eProcCmd;
    JuiceProgress _progress;
    MGMaker m_tkMaker = null!;
    SceneObject? m_oHeart;
    int m_nWillMoveNum, _whole;
    float m_fBoxMakeCnt, m_fWaitCnt, m_fMarkWaitCnt;
    bool _isFaced;

    enum Step { Open, Guide, Wait, Fall, Exchange, End }

    /// <summary>Juicers can change places.</summary>
    public bool IsWaiting => m_eProcCmd == Step.Wait && HasFrontRow;

    public Tip? Advice => _whole < LastExplained ? Tip.Swap : null;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => m_eProcCmd == Step.Fall;

    protected override void Load()
    {
        base.Load();
        m_tkMaker = MGMaker.Entry_Add(Object, m_objMainParent2D);
        m_tkMaker.LoadBadSmoke();
        m_tkMaker.m_fBadSmokeSize = 1.5f;
        m_tkMaker.LoadStarSpread();
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        MG_Line_Exchange.LoadSE();
        SoundManager.loadSE(SE.SE_HIKINIKU_TSKURU_HANDLE_MAWASU, SE.SE_WAFFLE_FUTA_AKERU, SE.SE_MIXER_DOUSA,
            SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_HOTDOG_TE_UGOKASU, SE.SE_EVENT_CHARA_TOBIDASU);
    }

    protected override void InitSet()
    {
        MakeJuicers();
        MakeMarks();
    }

    /// <summary>Two rows come in, and a hand shows which juicers to swap for the first.</summary>
    protected override bool Introduce()
    {
        switch (m_eProcCmd)
        {
            case Step.Open:
                if (_rows.Count < FIRST_LINE_MAX_NUM)
                {
                    if (FrameCounter.Reaches(ref m_fBoxMakeCnt, FIRST_FALL_FRAME)) MakeIngred();
                }
                else if (!AreRowsRiding)
                {
                    FaceFrontRow();
                    ShowGuide();
                    m_eProcCmd = Step.Guide;
                }
                RunBelt();
                return false;
            case Step.Guide when FrameCounter.Reaches(ref m_fMarkWaitCnt, MARK_WAIT_FRAME):
                HideGuide();
                return true;
            default: return false;
        }
    }

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this);
        SetMarkTouchOK(true);
        m_eProcCmd = Step.Wait;
    }

    protected override void Play()
    {
        qzDebug_Font.Entry($"{m_eProcCmd}   rows: {_rows.Count}   to swap: {m_nWillMoveNum}   pace: {_progress.Pace}");
        switch (m_eProcCmd)
        {
            case Step.Wait: Wait(); break;
            case Step.Fall when HasFallen():
                _isFaced = false;
                LetExchange();
                break;
            case Step.Exchange:
                m_fWaitCnt += qzSysDef.qzCOUNT_UP();
                if (HaveExchanged()) LetExchange();
                break;
        }
        if (HasFrontRow && m_eProcCmd != Step.Fall) _rows[0].ForEach(static fruit => fruit.Shake());
        RunBelt();
        ShakeMixer();
    }

    protected override bool Leave()
    {
        m_eProcCmd = Step.End;
        SetMarkTouchOK(false);
        StopMixers();
        return true;
    }

    void Wait()
    {
        if (HasFrontRow)
        {
            if (!_isFaced) FaceFrontRow();
            m_fWaitCnt += qzSysDef.qzCOUNT_UP();
            if (m_fWaitCnt >= WAIT_FRAME * _progress.Pace || FrontRow.SequenceEqual(Takes))
            {
                SetMarkTouchOK(false);
                SetMoveIngred();
                SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
                m_eProcCmd = Step.Fall;
                return;
            }
        }
        int mark = Array.FindIndex(m_tkMark, static mark => mark.isTouch());
        if (mark >= 0)
        {
            Exchange(mark);
            m_eProcCmd = Step.Exchange;
        }
        if (_rows.Count < LINE_MAX_NUM && FrameCounter.Reaches(ref m_fBoxMakeCnt, MAKE_FRAME * _progress.Pace))
            MakeIngred();
    }

    void LetExchange()
    {
        SetMarkTouchOK(true);
        m_eProcCmd = Step.Wait;
    }

    void FaceFrontRow() =>
        (_isFaced, m_fWaitCnt, m_nWillMoveNum) = (true, 0, FruitRows.CheckMoveNum(FrontRow, Takes));

    void Judge(List<MG606_JuiceShop_Ingred> row)
    {
        var juiced = row.FindAll(fruit => TakesIn(row.IndexOf(fruit)).m_eIngred == fruit.m_eType);
        bool isWhole = juiced.Count == FruitRows.Columns;
        if (!isWhole)
        {
            foreach (var fruit in row.Except(juiced)) m_tkMaker.PlayBadSmoke(fruit.Fruit, SmokeOffset);
            SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
            task_ChallengeCombo.ResetComboNum();
            Guests.Wonder();
            Caption.Say(Tip.WrongFruit);
        }
        RunMixers(row, juiced);
        if (juiced.Count > 0) Evaluate(juiced, isWhole);
    }

    void Evaluate(List<MG606_JuiceShop_Ingred> juiced, bool isWhole)
    {
        float longest = WAIT_FRAME * _progress.Pace, least = (EXCHANGE_FRAME + EVA_FRAME_ONE) * m_nWillMoveNum;
        float step = (longest - least) / 3;
        int slowest = Ratings.Length - 1, late = (int)MathF.Ceiling((m_fWaitCnt - least) / step);
        var (rating, factor) = Ratings[isWhole ? Math.Clamp(late, 0, slowest) : slowest];
        float shopBonus = MG_NumberScore.GetShopPlusScore(
            rating, m_fWaitCnt, least, least + step, least + 2 * step, longest, 1500, 1260, 1167, NORMAL_SCORE);
        if (isWhole)
        {
            _whole++;
            Guests.Applaud();
            task_ChallengeCombo.AddComboNum(HasLongCombos);
            ShowRating(rating, RatingPlace);
        }
        _progress = _progress.After(isWhole);
        m_fMoveFrame = FALL_FRAME * _progress.Pace;
        AddPoints((int)((NORMAL_SCORE * factor + shopBonus) * juiced.Count * (isWhole ? WholeRow : 1)));
        foreach (var fruit in juiced)
        {
            if (rating != NONE) eff_PT_ox.SpreadHearts(m_oHeart, MGMaker.GetScreenPos(fruit.Fruit) + HeartOffset, size: 0.4f);
            if (rating != NICE) m_tkMaker.PlayStarSpread(fruit.Fruit, bSE: true);
        }
    }
}
