using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG609;

enum Tip { Number, Sign, Wrong, TooSlow }

/// <summary>
/// Sums with a gap, to be filled on a calculator. Right answers teach the more the quicker they come, and lead to harder sums;
/// wrong ones cost some of that again.
/// </summary>
sealed class MG609_Calc : ScoreGame
{
    const int NORMAL_SCORE = 3330, BONUS_SCORE = 100;
    const float LongAnswerRatio = 1.1f;
    const float MARK_APPEAR_WAIT = 180, ANIM_FLAME_MAX = 30;

    static readonly Vector3 CALCULATOR_POS = new(0, -45, 300), CALCULATOR_SCA = new(0.9f, 0.9f, 1);
    static readonly Vector3 CALCULATOR_PANEL_POS = new(0, 140, 0), HeartOffset = new(0, -130, 0);

    /// <summary>A guide's hand comes from above. At the side it leaves the key's caption and the sum free.</summary>
    static readonly Vector3 GuideOffset = new(48, 0, 0);

    /// <summary>A larger heart would still hide keys when the next sum is there.</summary>
    const float HeartSize = 0.5f;

    /// <summary>Of the mark on a wrong answer, by what was missing.</summary>
    static readonly float[] m_fAnimPosX = [-240, -120, 0, 230];

    /// <summary>How good an answer is that comes within so many frames.</summary>
    static readonly (float Frames, GAME_HOUSE_GOOD_DISP_KIND Kind, float Bonus, int Experience)[] Evaluations =
        [(65, EXCELLENT, 1, 4), (110, GREAT, 0.66f, 3), (150, NICE, 0.33f, 2), (float.MaxValue, NONE, 0, 1)];

    public Clerks Clerks = null!;

    readonly MG609_Calc_Quest m_tkQuest = new();

    MG609_Calc_Calculator m_tkCalc = null!;
    MG609_Calc_Calculator_Button? _lastKey;
    MG_Line? m_tkMark;
    eff_PT_LightEx m_tkSpread = null!;
    SceneObject? m_oHeart, p_oGushaData;
    eff_Gusha? m_tkFailed;
    MG609_CMD m_eProcCmd;
    float m_fAnswerCnt, m_fMarkCnt, m_fAnimCnt;

    /// <summary>What the last answer has taught.</summary>
    int m_nExp;

    /// <summary>The first question has been answered.</summary>
    bool m_bFirstQuest;

    /// <summary>The question has already cost the combo. The first one never does.</summary>
    bool m_bOnePlay = true;

    enum MG609_CMD { INIT, WAIT, PLAY, CLEAR_ANIM, FAILED_ANIM }

    public Tip? Advice { get; private set; } = Tip.Number;

    public MG609_Calc_Quest Quest => m_tkQuest;

    public bool IsEntryBegun => m_tkQuest.EnteredDigits > 0;

    public IReadOnlyList<MG609_Calc_Calculator_Button> Keys => m_tkCalc.Keys;

    /// <summary>The key to click next; null while none is wanted.</summary>
    public MG609_Calc_Calculator_Button? NextKey => m_eProcCmd == MG609_CMD.PLAY ? Keys[m_tkQuest.NextKey] : null;

    /// <summary>Its neighbour of the same kind.</summary>
    public MG609_Calc_Calculator_Button? KeyBeside =>
        NextKey is { getNum: var number } ? Keys[number is 9 or 13 ? number - 1 : number + 1] : null;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => m_eProcCmd is MG609_CMD.CLEAR_ANIM or MG609_CMD.FAILED_ANIM;

    static float LongestRated => Evaluations[^2].Frames + 1;

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        p_oGushaData = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_tkSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_JIKAN_SET, SE.SE_JYOUCHU_ICON_FADE_OUT, SE.KELU4_MGCOM_BOYON);
        qzInput.TakeDoubleClickForOne(this, unless: _ => NextKey == _lastKey);
    }

    protected override void InitSet() => m_tkCalc = MG609_Calc_Calculator.Entry(Object, CALCULATOR_POS, CALCULATOR_SCA);

    protected override void Play()
    {
        m_tkCalc.Run();
        switch (m_eProcCmd)
        {
            case MG609_CMD.INIT: Ask(); break;
            case MG609_CMD.WAIT when m_tkCalc.IsEndChangeTime: m_eProcCmd = MG609_CMD.PLAY; break;
            case MG609_CMD.PLAY:
                CheckAnswerFlame();
                SloveQuest();
                break;
            case MG609_CMD.CLEAR_ANIM when FrameCounter.Reaches(ref m_fAnimCnt, ANIM_FLAME_MAX):
                (m_bOnePlay, m_eProcCmd) = (false, MG609_CMD.INIT);
                break;
            case MG609_CMD.FAILED_ANIM:
                CheckAnswerFlame();
                if (m_tkFailed?.IsEnd() != false) TryAgain();
                break;
        }
    }

    void Ask()
    {
        m_tkQuest.SetNextQuest(m_nExp);
        m_tkCalc.SetFormal(m_tkQuest.Formal, m_tkQuest.Gap);
        Clerks.Watch(m_tkCalc.GapPlace);
        if (m_tkQuest.isSymbol) Advice = Tip.Sign;
        else if (Advice == Tip.Sign) Advice = Tip.Number;
        else if (m_bFirstQuest) Advice = null;
        m_eProcCmd = MG609_CMD.WAIT;
    }

    void CheckAnswerFlame()
    {
        m_fAnswerCnt += qzSysDef.qzCOUNT_UP();
        if (m_fAnswerCnt <= LongestRated) return;
        m_fAnswerCnt = LongestRated;
        if (m_bOnePlay) return;
        if (task_ChallengeCombo.GetNowCombo() > 0) Caption.Say(Tip.TooSlow);
        task_ChallengeCombo.ResetComboNum();
        SoundManager.playSEOneVol(SE.SE_JYOUCHU_ICON_FADE_OUT, 0.2f);
        Clerks.Yawn();
        m_bOnePlay = true;
    }

    void SloveQuest()
    {
        if (m_tkCalc.FindTouched() is not { } key)
        {
            ConsiderMark();
            return;
        }
        ReleaseMark();
        _lastKey = key;
        if (key.getType == MG609_CALCULATOR_TYPE.BACK)
        {
            m_tkCalc.SetBackSpace();
            m_tkQuest.SetBackSpace();
            return;
        }
        m_tkCalc.Type(key);
        if (key.getType == MG609_CALCULATOR_TYPE.SYMBOL) m_tkQuest.SetSymbol(key.Symbol);
        else m_tkQuest.SetNum(key.getNum);
        if (m_tkQuest.isClear) Evaluate();
        else if (m_tkQuest.m_bCheck) Refuse();
    }

    void Evaluate()
    {
        var (_, kind, bonus, experience) = Array.Find(Evaluations, evaluation => m_fAnswerCnt <= evaluation.Frames);
        int points = (int)(NORMAL_SCORE * (m_tkQuest.GetAnswerDigit < 2 ? 1 : LongAnswerRatio) + BONUS_SCORE * bonus);
        if (kind == NONE)
        {
            AddPoints(points);
            // That it was too slow is still worth reading.
            if (Caption.Said is Tip.Wrong) Caption.ReportSuccess();
            m_tkSpread.EntryPTLightEx(m_tkCalc.Object, CALCULATOR_PANEL_POS);
        }
        else
        {
            Reward(points, kind, CALCULATOR_PANEL_POS);
            eff_PT_ox.SpreadHearts(m_oHeart, CALCULATOR_PANEL_POS + HeartOffset, HeartSize);
        }
        Clerks.Approve(kind == EXCELLENT);
        (m_nExp, m_bFirstQuest, m_fAnswerCnt, m_eProcCmd) = (experience, true, 0, MG609_CMD.CLEAR_ANIM);
    }

    void Refuse()
    {
        task_ChallengeCombo.ResetComboNum();
        m_bOnePlay = true;
        var gap = m_tkQuest.Gap;
        var place = CALCULATOR_PANEL_POS + new Vector3(m_fAnimPosX[(int)gap], -60, 0);
        m_tkFailed = eff_Gusha.Entry(p_oGushaData, place, 30, gap == Gap.Result ? eEF_GUSHA_DIRECT.DL : eEF_GUSHA_DIRECT.DR);
        m_tkFailed?.Set_AutoRelease(false);
        Clerks.Protest();
        m_eProcCmd = MG609_CMD.FAILED_ANIM;
    }

    /// <summary>The same question again. The higher the level, the more experience a mistake costs.</summary>
    void TryAgain()
    {
        m_tkFailed?.Release();
        m_tkFailed = null;
        m_tkQuest.SetBackSpace();
        m_tkCalc.SetBackSpace();
        m_tkQuest.SetExp(-m_tkQuest.m_nLv);
        Caption.Say(Tip.Wrong);
        m_eProcCmd = MG609_CMD.PLAY;
    }

    /// <summary>Who can't find the first answer is shown its key.</summary>
    void ConsiderMark()
    {
        if (m_bFirstQuest || m_tkMark != null) return;
        m_fMarkCnt = Math.Min(m_fMarkCnt + qzSysDef.qzCOUNT_UP(), MARK_APPEAR_WAIT);
        if (m_fMarkCnt < MARK_APPEAR_WAIT) return;
        m_tkMark = MG_Line.PointAt(Object, NextKey!.Object.PointToWorld(GuideOffset));
    }

    void ReleaseMark()
    {
        m_tkMark?.Release();
        m_tkMark = null;
    }
}
