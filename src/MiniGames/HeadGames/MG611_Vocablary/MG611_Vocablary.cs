using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG611;

enum Tip { Drag, OtherOrder, Blocked }

/// <summary>
/// Letter biscuits: a card shows a thing and its English name, and the player slides the letters on the tray into a row that says
/// the same. The words grow longer.
/// </summary>
sealed class MG611_Vocablary : ScoreGame
{
    const int NORMAL_SCORE = 5000;
    const float CLEAR_WAIT_FRAME = 30, EXIT_ALPHA_FRAME = 5, TitleFrames = 45;

    /// <summary>The title and Kelu's portrait stand there before the first word.</summary>
    static readonly Vector3 TEXT_MGNAME_POS = new(50, 82, -1), KELUICON_POS = new(-150, 80, -1);

    /// <summary>
    /// A guide goes below a letter, so that it can still be read, or beside it when it leads up or down or another one lies
    /// there.
    /// </summary>
    static readonly Vector3 BelowLetter = new(0, -44, 0), BesideLetter = new(44, 0, 0);

    /// <summary>Below the word of praise, and too small to hide it.</summary>
    static readonly Vector3 HeartOffset = new(0, -78, 0);
    const float HeartSize = 0.4f;

    /// <summary>Who touches no letter for so long may not know what is missing.</summary>
    const float PuzzledFrames = 180;

    /// <summary>Frames for the best word of praise, by the length of the word.</summary>
    static readonly float[] GOODPLAY_FRAME_MAX = [180, 240, 300, 360];

    /// <summary>How good an answer is that comes so many frames after that.</summary>
    static readonly (float Late, GAME_HOUSE_GOOD_DISP_KIND Kind, float Points)[] Ratings =
        [(0, EXCELLENT, 1.5f), (120, GREAT, 1.33f), (240, NICE, 1.167f), (float.MaxValue, NONE, 1)];

    readonly MG611_Vocablary_Quest m_tkQuest = new();

    public Pupils Pupils = null!;

    /// <summary>Leads through the first word. All words that can be the first have the same length.</summary>
    SpellingPlan _firstSteps = null!;

    MG611_Vocablary_Panel m_tkPanel = null!;
    SceneObject? m_oTitle, m_tkBoard, m_oHeart;
    eff_PT_ox? _hearts;
    eff_PT_LightEx m_tkStarSpread = null!;
    MG_Line? m_tkMark;
    Step m_eProcCmd;
    float m_fPlayCnt, m_fWaitCnt, _stillFrames;
    bool m_bMarkOff;

    enum Step { Set, Appear, Play, Celebrate, Exit }

    /// <summary>Letters can be moved.</summary>
    public bool IsSpelling => m_eProcCmd == Step.Play;

    public string Word => m_tkQuest.GetAnswer;

    public MG611_Vocablary_Panel Tray => m_tkPanel;

    public Tip? Advice { get; private set; } = Tip.Drag;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => !IsSpelling;

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_tkStarSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_KIJI_NOBASU, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_WD1_KYOTSU_HAMARU);
        _firstSteps = new(MG611_Vocablary_Quest.Words[0][0].Length);
    }

    protected override void InitSet()
    {
        m_tkPanel = MG611_Vocablary_Panel.Entry(Object);
        m_oTitle = WordCards.BuildTitle(Object, KELUICON_POS, TEXT_MGNAME_POS);
    }

    /// <summary>The first word can be read before the count-down.</summary>
    protected override bool Introduce()
    {
        if (m_eProcCmd == Step.Appear) return true;
        if (FrameCounter.Reaches(ref m_fWaitCnt, TitleFrames)) SetWord();
        return false;
    }

    protected override void Play()
    {
        switch (m_eProcCmd)
        {
            case Step.Set: SetWord(); break;
            case Step.Appear when FrameCounter.Reaches(ref m_fWaitCnt, EXIT_ALPHA_FRAME): m_eProcCmd = Step.Play; break;
            case Step.Play: PlayFunc(); break;
            case Step.Celebrate when FrameCounter.Reaches(ref m_fWaitCnt, CLEAR_WAIT_FRAME):
                m_tkPanel.SetAlphaOut();
                WordCards.Leave(m_tkBoard!, EXIT_ALPHA_FRAME);
                m_eProcCmd = Step.Exit;
                break;
            case Step.Exit when FrameCounter.Reaches(ref m_fWaitCnt, EXIT_ALPHA_FRAME): m_eProcCmd = Step.Set; break;
        }
    }

    void SetWord()
    {
        m_oTitle?.Destroy();
        m_tkQuest.SetQuest();
        m_tkBoard?.Destroy();
        // They would lie on the next letters.
        _hearts?.Object.Destroy();
        m_tkBoard = WordCards.Build(Object, Word);
        m_tkPanel.SetInit(Word);
        m_eProcCmd = Step.Appear;
    }

    void PlayFunc()
    {
        m_fPlayCnt += qzSysDef.qzCOUNT_UP();
        m_tkPanel.Run();
        if (m_tkPanel.m_strNow == Word)
        {
            ReleaseMark();
            m_bMarkOff = true;
            Evaluation();
            return;
        }
        if (m_tkPanel.m_strNow != "")
        {
            Pupils.Wonder();
            Advice = Tip.OtherOrder;
        }
        else if (m_tkPanel.IsBlocked || (m_tkPanel.isTouch && !m_bMarkOff)) Advice = Tip.Blocked;
        else if (m_tkPanel.isTouch) Advice = null;
        // Letters in the right order, but apart or in two rows, can look done.
        if (m_tkPanel.isTouch) _stillFrames = 0;
        else if (m_bMarkOff && FrameCounter.Reaches(ref _stillFrames, PuzzledFrames))
            Advice = Slots.AreInOrder(Word, m_tkPanel.m_nWordPosNo) ? Tip.OtherOrder : Advice ?? Tip.Drag;
        if (!m_bMarkOff) ShowFirstSteps();
    }

    /// <summary>An arrow for each move, until the first word is spelled.</summary>
    void ShowFirstSteps()
    {
        if (m_tkPanel.isTouch) ReleaseMark();
        else if (m_tkMark == null && _firstSteps.Next(m_tkPanel.m_nWordPosNo) is { } next)
        {
            int slot = m_tkPanel.m_nWordPosNo[next.Letter];
            var from = m_tkPanel.WorldPlaceOf(slot);
            var to = m_tkPanel.WorldPlaceOf(next.To);
            bool isFreeBelow = !m_tkPanel.m_nWordPosNo.Contains(slot + Slots.VARIABLE_X);
            var offset = from.X != to.X && isFreeBelow ? BelowLetter : to.X < from.X ? -BesideLetter : BesideLetter;
            m_tkMark = MG_Line.DragAcross(Object, from + offset, to + offset);
        }
    }

    void ReleaseMark()
    {
        m_tkMark?.Release();
        m_tkMark = null;
    }

    void Evaluation()
    {
        float late = m_fPlayCnt - GOODPLAY_FRAME_MAX[m_tkQuest.m_nLvRand];
        var (_, kind, factor) = Array.Find(Ratings, rating => late <= rating.Late);
        var place = m_tkPanel.GetAnswerPos();
        int points = (int)(factor * NORMAL_SCORE);
        if (kind == NONE)
        {
            AddPoints(points);
            task_ChallengeCombo.ResetComboNum();
        }
        else
        {
            Reward(points, kind, Object.PointFromWorld(place).WithZ(-20));
            m_tkStarSpread.EntryPTLightEx(m_tkPanel.Object, place - m_tkPanel.Object.Position);
        }
        _hearts = eff_PT_ox.SpreadHearts(m_oHeart, place + HeartOffset, HeartSize);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_HAMARU);
        m_tkPanel.Celebrate();
        WordCards.Celebrate(m_tkBoard!);
        Pupils.Applaud(kind == EXCELLENT);
        m_tkQuest.Count();
        (m_fPlayCnt, Advice, m_eProcCmd) = (0, null, Step.Celebrate);
    }
}
