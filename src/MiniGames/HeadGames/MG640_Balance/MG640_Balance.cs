using static Kelu.Game._EFF_PT_OX_MODE_DEF;

namespace Kelu.MiniGames.MG640;

enum Tip { Hang, Ready, TooHeavy, TooLight, TooSlow }

/// <summary>
/// Apples hang on the left of a seesaw, and the player hangs others on its right until both sides weigh the same: an apple counts
/// as much as the number above it. A hedgehog on the middle trusts in that.
/// </summary>
sealed partial class MG640_Balance : ScoreGame
{
    const float F_TIME_NICE = 330;

    public Birds Birds = null!;

    readonly BalanceQuestions _questions = new();
    readonly BalanceLevel _level = new();
    MG640_Balance_task_Chara m_compChara = null!;
    eff_PT_LightEx m_compKira = null!;
    SceneObject? _crush;
    List<SceneObject?> m_objGoodEffList = [];
    Routine? _intro;
    float m_fOneGameTime, m_fAdTime;
    bool m_bIsResetCombo, m_bBad;

    public MG640_Balance_task_Seesaw Seesaw { get; private set; } = null!;

    public BalanceQuestion Question { get; private set; } = null!;

    /// <summary>The player may change the weights, and press the button.</summary>
    public bool IsAsking { get; private set; }

    public bool IsSameWeight => Seesaw.Moment == Question.Moment;

    /// <summary>Beginners are told what to do.</summary>
    public Tip? Advice => !IsAsking || !IsBeginner ? null
        : IsSameWeight ? Tip.Ready
        : Seesaw.PlaceForNext == null ? null
        : Tip.Hang;

    protected override bool IsBusy => !IsAsking;

    bool IsBeginner => _level.Number == 0;

    bool IsSlow => m_fOneGameTime > F_TIME_NICE * m_fAdTime;

    protected override void Load()
    {
        base.Load();
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_WD1_KYOTSU_SCROLL_IDO, SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_EVENT_KOROBU_2,
            SE.SE_GOCHISOU_DRUM_CRASH, SE.SE_SURIOROSU1, SE.MG02_BLOOM, SE.KELU4_MGCOM_FUKU, SE.SE_EVENT_CHARA_TOBIDASU,
            SE.MENU_BEEP);
        m_compKira = eff_PT_LightEx.Build(Object, EFF_PT_LIGHT_EX.SPREAD_00);
        _crush = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha);
        m_objGoodEffList = eff_PT_ox.LoadEx(_EFF_PT_OX_MODE_O_01);
        eff_PT_ox.LoadSE();
    }

    protected override void InitSet() => Seesaw = MG640_Balance_task_Seesaw.Entry(Object);

    protected override bool Introduce() => (_intro ??= StartRoutine(ShowHow())).IsDone;

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this);
        m_compChara.SetYureru();
        MakeButton();
        Invite();
    }

    protected override void Play()
    {
        CountAnswerTime();
        if (HasTimeRunOut) Seesaw.EndGuide();
        if (Seesaw.Run(IsAsking) is { } changed)
        {
            Seesaw.Guide(IsBeginner);
            Watch(changed.Place.Position);
        }

        if (!IsAsking) return;
        m_objButton.SetIntoIconExpandEnable(IsSlow && IsSameWeight);
        if (m_objButton.pCheckIntoIcon()) StartRoutine(Judge());
    }

    protected override bool Leave()
    {
        if (m_objButton != null) CloseButton();
        return true;
    }

    void Watch(Vector3 place)
    {
        m_compChara.Watch(place);
        Birds.Watch(place);
    }

    /// <summary>Where apples can hang, before the first question comes.</summary>
    IEnumerator<Wait> ShowHow()
    {
        yield return Wait.For(StartRoutine(Seesaw.Flash()));
        var arrival = Arrive();
        yield return Wait.For(StartRoutine(Ask()));
        yield return Wait.For(arrival);
    }

    Routine Arrive()
    {
        m_compChara = MG640_Balance_task_Chara.Entry(Seesaw.GetWideBar);
        return StartRoutine(m_compChara.FallIn());
    }

    IEnumerator<Wait> Ask()
    {
        (Question, m_fAdTime) = (_questions.Draw(_level.Number), _level.TimeFactor);
        return Seesaw.SetQuestion(Question);
    }

    void Invite()
    {
        Seesaw.Guide(IsBeginner);
        Seesaw.SetPlayerSumpleActive(true);
        IsAsking = true;
    }

    void CountAnswerTime()
    {
        m_fOneGameTime += qzSysDef.qzCOUNT_UP();
        if (!IsSlow || m_bIsResetCombo) return;
        m_bIsResetCombo = true;
        if (task_ChallengeCombo.GetNowCombo() > 0) Caption.Say(Tip.TooSlow);
        task_ChallengeCombo.ResetComboNum();
    }
}
