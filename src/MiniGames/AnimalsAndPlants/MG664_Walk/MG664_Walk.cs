using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG664;

enum Tip { ClickSame, WrongOne, Faster }

/// <summary>
/// A girl walks her dog through the country. Each click on the suit that is next in the queue lets them walk faster; a wrong one
/// makes them stumble, and who hesitates slows them down.
/// </summary>
sealed class MG664_Walk : ScoreGame
{
    const float F_TIME_YAJI = 120, F_TIME_SPEED_DOWN = 90, F_SPEED_BAD = 0.5f;
    const float F_SPEED_SCROLL_INIT = 1, F_SPEED_SCROLL_ADD = 0.1f, F_SPEED_SCROLL_DOWN = 0.4f;
    const float F_SPEED_SCROLL_LIMIT_MIN = 0.5f, F_SPEED_SCROLL_MAX = 3;
    const float F_SPEED_ANIM_ADD = 0.02f, F_SPEED_ANIM_DOWN = 0.08f, F_SPEED_ANIM_MIN = 0.5f, F_SPEED_ANIM_MAX = 1.5f;
    const float HeartSize = 0.32f;

    static readonly Vector3 VEC_POS_CHARA = new(250, -100, -11), VEC_POS_BUTTON = new(0, -190, -15);
    static readonly Vector3 VEC_POS_QUESTION = new(0, 0, -15);

    /// <summary>The next suit stays free, and the sky above the pair is for flowers.</summary>
    static readonly Vector3 RatingOffset = new(0, 120, -10), HeartOffset = new(-172, 118, 0);

    readonly WalkLevel _level = new();

    Landscape m_cmpBG = null!;
    MG664_Walk_task_Chara m_cmpChara = null!;
    MG664_Walk_task_Button m_cmpButton = null!;
    MG664_Walk_task_Question m_cmpQuestion = null!;
    SceneObject? m_prefabHeart;
    eff_PT_LightEx m_cmpKira = null!;
    float m_fTime, m_fSpeedDownTime, _scroll, m_fAnimSpeed = 1;
    bool m_bFirst, _hasStumbled;

    /// <summary>The suit to click now; null while clicks don't count.</summary>
    public Suit? Next => _hasStumbled ? null : m_cmpQuestion.First;

    public Tip? Advice => !m_bFirst ? Tip.ClickSame : null;

    protected override bool IsBusy => !m_cmpChara.IsWalking;

    public Vector3 PlaceOf(Suit suit) => m_cmpButton.PlaceOf(suit);

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_cmpKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG664_Walk_task_Chara.LoadSounds();
        MG664_Walk_task_Button.LoadSounds();
        MG664_Walk_task_Question.LoadSounds();
    }

    protected override void InitSet()
    {
        m_cmpBG = new(Object);
        m_cmpChara = MG664_Walk_task_Chara.Entry(Object, VEC_POS_CHARA);
        m_cmpButton = MG664_Walk_task_Button.Entry(Object, VEC_POS_BUTTON);
        m_cmpQuestion = MG664_Walk_task_Question.Entry(Object, VEC_POS_QUESTION, _level);
    }

    protected override bool Introduce()
    {
        if (m_fTime == 0) m_cmpButton.setYaji(m_cmpQuestion.First);
        return FrameCounter.Reaches(ref m_fTime, F_TIME_YAJI);
    }

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this, unless: _ => m_cmpQuestion.AsksAgain);
        m_cmpChara.LookAt(m_cmpQuestion.Object.Position);
    }

    protected override void Play()
    {
        m_cmpBG.LetTimePass();
        m_cmpChara.Run();
        m_cmpQuestion.Run();
        _hasStumbled &= !m_cmpChara.IsWalking;
        if (HasTimeRunOut) Halt();
        else if (_hasStumbled) return;
        else if (m_cmpButton.Watch() is { } suit) Answer(suit);
        else if (m_bFirst && FrameCounter.Reaches(ref m_fSpeedDownTime, F_TIME_SPEED_DOWN)) SlowDown();
    }

    void Answer(Suit suit)
    {
        m_fSpeedDownTime = 0;
        if (suit == m_cmpQuestion.First) Succeed();
        else Stumble();
    }

    void Succeed()
    {
        m_bFirst = true;
        m_cmpButton.releaseYaji();
        var kind = m_cmpQuestion.Rating;
        Reward(_level.Points, kind, VEC_POS_QUESTION + RatingOffset);
        Celebrate(kind);
        m_cmpQuestion.MoveOn();
        _level.Up();

        _scroll = _scroll < F_SPEED_SCROLL_LIMIT_MIN
            ? F_SPEED_SCROLL_INIT : MathF.Min(_scroll + F_SPEED_SCROLL_ADD, F_SPEED_SCROLL_MAX);
        SetSpeeds(F_SPEED_ANIM_ADD);
        m_cmpChara.Jump();
    }

    void Celebrate(GAME_HOUSE_GOOD_DISP_KIND kind)
    {
        var place = m_cmpQuestion.Object.Position + HeartOffset;
        if (kind == GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT)
            eff_PT_ox.SpreadHearts(m_prefabHeart, place.WithZ(defineApl.Z_EFF), HeartSize);
        else m_cmpKira.EntryPTLightEx(m_cmpQuestion.Object, HeartOffset);
    }

    void Stumble()
    {
        _hasStumbled = true;
        Caption.Say(Tip.WrongOne);
        task_ChallengeCombo.ResetComboNum();
        _level.Down();
        m_cmpChara.Stumble();
        _scroll *= F_SPEED_BAD;
        m_fAnimSpeed *= F_SPEED_BAD;
        SetSpeeds(-F_SPEED_ANIM_DOWN);
    }

    void SlowDown()
    {
        _scroll = MathF.Max(_scroll - F_SPEED_SCROLL_DOWN, 0);
        SetSpeeds(-F_SPEED_ANIM_DOWN);
    }

    void SetSpeeds(float change)
    {
        m_cmpBG.SetSpeed(_scroll);
        m_fAnimSpeed = Math.Clamp(m_fAnimSpeed + change, F_SPEED_ANIM_MIN, F_SPEED_ANIM_MAX);
        m_cmpChara.SetChangeSpeed(m_fAnimSpeed, _scroll > 0);
    }

    void Halt()
    {
        m_cmpButton.Forget();
        m_cmpButton.releaseYaji();
        m_cmpQuestion.StopClock();
        m_cmpBG.SetSpeed(0);
        m_cmpChara.SetChangeSpeed(0, bSetSmoke: false);
    }
}
