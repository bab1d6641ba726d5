using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG120;

enum Tip { Knead, Throw, Slow, Hard }

/// <summary>
/// Kneading on the board: the dough is pushed away and pulled back, the quicker the better. After four rounds it is lifted, and
/// thrown down by a flick that is neither slack nor wild. This file sets the stage.
/// </summary>
sealed partial class MG120_koneru : CookingGame
{
    const int METER_MAX = 25, gameTime = 2100;
    const float PRE_HAND_TIME = 0.5f, FALL_TIME = 0.1f;
    const float HandsAtFirst = 50;

    static readonly Vector3 c_vec3ItemPosition = new(0, 60, 0);
    static readonly Vector3 BofunFirst = new(1.2f, 0.8f, 1.2f), BofunLast = new(0.8f, 1.2f, 0.8f);

    /// <summary>The dough of each variant.</summary>
    public SceneObject[] p_Obj = [];

    /// <summary>Carries both hands, and moves with the dough.</summary>
    public SceneObject Hand = null!;

    public SceneObject Board = null!;

    SceneObject HandObjL = null!, HandObjR = null!, HitEffect = null!;
    SceneObject RES_CIRCLE_KIRA = null!, p_ShockEffect = null!, p_ShockEffect00 = null!, p_ShockEffect01 = null!;
    SceneObject m_resEXP = null!, s_FileData = null!;
    SceneObject? _item;
    Camera MAIN_CAMERA = null!;
    MG_Meter m_Meter = null!;
    MG_Line m_LinePUSH = null!, m_LinePULL = null!, m_LineTHROW = null!;
    eff_PT_LightEx m_FaseKira = null!;
    Animator m_clsAnimator = null!, m_clsHandAnimatorL = null!, m_clsHandAnimatorR = null!;
    DoughBody _body = null!;
    IntroStep _introStep;
    float s_Cnt;

    enum IntroStep { Curtain, Fall, HandsIn }

    public SceneObject IngredObj { get; private set; } = null!;

    /// <summary>Strokes and throws.</summary>
    public override int Done => m_Meter.GetTarget();

    protected override int Goal => METER_MAX;

    protected override bool IsBusy => s_sProc is not (MG120_PROC.WAIT or MG120_PROC.END);

    public Tip? Advice =>
        s_nThrowResult == ThrowResult.Hard ? Tip.Hard
        : IsThrowAsked ? s_nThrowResult == ThrowResult.Slow ? Tip.Slow : Tip.Throw
        : s_sProc is MG120_PROC.WAIT or MG120_PROC.STROKE ? Tip.Knead
        : null;

    protected override void Load()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        IngredObj = p_Obj[VariantUpTo(p_Obj.Length - 1)];
        s_FileData = MG_RecoveryWipe.Load(BICHA_TYPE_.B06)!;
        m_Meter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        m_Meter.SetMaxAndBlink(METER_MAX);
        m_LinePUSH = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        m_LinePULL = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        m_LineTHROW = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SPEED);
        LoadEffects();
        HandObjL = EntryHand(eKELU_HAND_FILE_NO.Hand_02, eKELU_HAND_ANIM_NO.hand_02_MG120);
        HandObjR = EntryHand(eKELU_HAND_FILE_NO.Hand_01, eKELU_HAND_ANIM_NO.hand_01_MG120);
    }

    protected override void InitSet()
    {
        IngredObj.Active = true;
        IngredObj.Position = c_vec3ItemPosition;
        m_clsAnimator = IngredObj.Child(Strokes.DoughName)!.Get<Animator>()!;
        m_clsHandAnimatorL = HandObjL.Children[0].Get<Animator>()!;
        m_clsHandAnimatorR = HandObjR.Children[0].Get<Animator>()!;
        _body = IngredObj.GetInTree<DoughBody>()!;
        _item = PutOutItem(ItemName(0), IngredObj);
        PutOutItem(StepItems.Board, Board);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(gameTime);
        RestOnFirstStroke(m_clsAnimator, Strokes.Dough);
        RestHands();
        qzGesture.EntryGesture();
        HandObjL.At(HandsAtFirst, 0, 0);
        HandObjR.At(-HandsAtFirst, 0, 0);
    }

    protected override bool PreMainFunc()
    {
        if (_introStep == IntroStep.Curtain && HasArrived(_item))
        {
            _introStep = IntroStep.Fall;
            Tween.MoveTo(IngredObj, new(Y: 0), FALL_TIME, Ease.InSine).Then(callBackFall);
        }

        if (_introStep != IntroStep.HandsIn) return false;

        s_Cnt += Time.Delta;
        return s_Cnt >= PRE_HAND_TIME;
    }

    protected override void JustStart()
    {
        m_bDispLine = true;
        AskForPush();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        if (!IsOver) LayDown();
    }

    protected override SceneObject[] Pictured => [IngredObj];

    protected override void Release() => IngredObj.Destroy();

    void LoadEffects()
    {
        HitEffect = qzFileIO.LoadObjectOne(new(FlourMark.Path))!.Copy(Object).Hidden();
        RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_ShockEffect = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        p_ShockEffect00 = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_07_00)!;
        p_ShockEffect01 = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_07_01)!;
        m_resEXP = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_Explosion_00_00)!;
        m_FaseKira = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        m_FaseKira.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
    }

    SceneObject EntryHand(eKELU_HAND_FILE_NO hand, eKELU_HAND_ANIM_NO animations)
    {
        var place = Hand.AddChild(hand.ToString());
        Hand_Common.SetInit(Hand_Common.Load(hand)!, Hand_Common.LoadAnim(animations), place);
        return place;
    }

    void callBackFall()
    {
        Pop();
        Burst();
        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
        closeHand(PRE_HAND_TIME);
        MG_IngredName.SetIngredName_RecpeTbl();
        _introStep = IntroStep.HandsIn;
    }

    void closeHand(float seconds) => openHand(0, seconds);

    void openHand(float way, float seconds)
    {
        Tween.MoveToLocal(HandObjL, new(way, 0, 0), seconds, Ease.OutSine);
        Tween.MoveToLocal(HandObjR, new(-way, 0, 0), seconds, Ease.OutSine);
    }

    void Pop() => task_Bofun.Entry_Relative(Object, IngredObj, BofunFirst, BofunLast, 0.2f, SE.KELU4_MGCOM_BOYON, 1, bKill: true);

    void Burst() => eff_PT_Common.Entry(
        m_resEXP, _eEFF_PT_COMMON_DEF._EXPLOSION_00_00, _eEFF_PT_COMMON_PAT._DEFAULT, null, IngredObj.Position);
}
