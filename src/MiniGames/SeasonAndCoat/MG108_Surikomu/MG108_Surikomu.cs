using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG108;

enum Tip { Pour, Rub, Empty, Done }

/// <summary>The bowl comes, pours, and what it leaves is rubbed in; and again.</summary>
enum MG108_CMD { SLIDE, ANIM, COMMAND, END_STAR, END }

/// <summary>
/// Rubbing seasoning into meat: a swipe pours a portion over it, which the finger then works in. The grade is how far a gauge
/// got, and three portions fill it.
/// </summary>
sealed partial class MG108_Surikomu : CookingGame
{
    const int s_TimeLimit = 1200, CIRCLE_STAR_MAX = 30;
    const float SwipeWay = 225, RingSize = 250, BowlSize = 0.72f;

    static readonly Vector3 BowlPos = new(-10.5f, 11, -3.3f);

    /// <summary>The meat, the seasoning on it, and that in the bowl.</summary>
    public SceneObject p_Rub = null!, p_RubIn = null!, p_BowlIng = null!;

    Camera p_Camera = null!;
    SceneObject _bowl = null!, _inBowl = null!, _tray = null!, _meat = null!, _onMeat = null!, _hand = null!, _trickle = null!;
    SceneObject Particle = null!, CircleStar = null!;
    SceneObject? _item;
    Animator AnimData = null!;
    MG_Meter ClearMeter = null!;
    MG_Line StraMark = null!, TornaMark = null!;
    eff_PT_LightEx SpreadTask = null!;
    qzTouchCheck_Line? LineAct;
    MG_IngredMove? MoveObj;
    MG108_CMD MoveCmd;
    float fStarCnt;

    public SceneObject Bowl => _bowl;

    /// <summary>Its place is the middle of the meat.</summary>
    public SceneObject Leg => _meat.Children[0];

    public bool CanPour => LineAct != null;

    public override int Done => (int)fGauge;

    protected override int Goal => RUB_METER_MAX;

    protected override bool IsBusy => MoveCmd is not (MG108_CMD.COMMAND or MG108_CMD.END);

    public Tip? Advice => IsOver ? Tip.Done
        : CanRub ? Tip.Rub
        : fRubCnt > 0 ? null
        : fGauge > 0 && _rubsInVain > Patience ? Tip.Empty : Tip.Pour;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        StraMark = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        TornaMark = MG_Line.EntryWithObject(Object, MG_LINE_PAT_ZIGZAG).When(() => CanRub && !bTouch, isReminder: true);
        ClearMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        Particle = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_powder_20_09)!;
        CircleStar = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira)!;
        SpreadTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_KYOTSU_KONERU);
    }

    protected override void InitSet()
    {
        _bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl_03)!.Copy(Object).At(BowlPos).Scaled(BowlSize).AsMover().Hidden();
        _bowl.Add(new SphereCollider { Center = new(0, 3.4f, 0), Radius = 7.6f, IsTrigger = true });
        _inBowl = p_BowlIng.Copy(_bowl).At(0, 0, 0);
        PlayerHand.Carrying(_bowl.AddChild("Below", new(3, -2.3f, 0)));
        _tray = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!.Copy(Object).At(0, 0, 0);
        Roast.Bed(_tray);
        _meat = p_Rub.Copy(_tray).At(0, TrayFloor, 0);
        AnimData = _meat.Get<Animator>()!;
        _onMeat = p_RubIn.Copy(_meat).At(RubInRocate).Hidden();
        _hand = Hands.Rubbing(Object);
        _trickle = Roast.Trickle(Object).At(TricklePlace);
        _item = PutOutItem(ItemName(0), _meat);
    }

    protected override void StartSet()
    {
        ClearMeter.SetMaxAndBlink(RUB_METER_MAX);
        TimeSystem.setLimit(s_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (MoveObj == null) BringBowl();
        return MoveObj!.Get_End();
    }

    protected override void JustStart() => TornaMark.Line360_3D(Leg.Position + ToTop, MG_LINE_PAT_ZIGZAG, Vector3.Zero);

    protected override void Play()
    {
        RubPerform();
        switch (MoveCmd)
        {
            case MG108_CMD.SLIDE: AwaitSwipe(); break;
            case MG108_CMD.ANIM: FallIngridiate(); break;
            case MG108_CMD.COMMAND: Work(); break;
            case MG108_CMD.END_STAR when FrameCounter.Reaches(ref fStarCnt, CIRCLE_STAR_MAX): MoveCmd = MG108_CMD.END; break;
        }
    }

    protected override SceneObject[] Pictured => [_tray];

    void BringBowl()
    {
        _bowl.Active = true;
        MoveCmd = MG108_CMD.SLIDE;
        MoveObj = MG_IngredMove.Entry(_bowl, eINGRED_MOVE_MODE.IN);
    }

    /// <summary>Once the bowl is there, it can be swiped.</summary>
    void AwaitSwipe()
    {
        if (!MoveObj!.Finish()) return;
        (MoveObj, MoveCmd) = (null, MG108_CMD.COMMAND);
        LineAct = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(_bowl, SwipeWay, StartJustTouchFlag: false);
        LineAct.AcceptStraight();
        LineAct.qzSetLineCommandYaji(StraMark);
    }

    void Work()
    {
        if (fRubCnt <= 0 && LineAct?.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) BeginPouring();
        else Rub();
    }

    void Finish()
    {
        ClearMeter.Set(RUB_METER_MAX, 2);
        LetGo();
        eff_PT_CircleKira.Entry(CircleStar, 0, 0, RingSize, RingSize);
        MoveCmd = MG108_CMD.END_STAR;
    }
}
