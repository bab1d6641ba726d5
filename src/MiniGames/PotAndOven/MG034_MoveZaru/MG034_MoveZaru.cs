using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG034.MG034_MoveZaru_Data;

namespace Kelu.MiniGames.MG034;

enum Tip { Tilt, More, Less, Good, Longer, Empty, Knock }

enum MG034_MOVE_FLAG
{
    MAIN_FUNC, NOWATER_GUSHA, NOWATER_MOVE_NABE, NOWATER_COMMAND, NOWATER_END_ANIM, LAST_CAMERA_ANIM, LAST_END_WAIT, END,
}

/// <summary>
/// Draining pasta or noodles: the pot is tilted so far that its water washes them into the colander, and not past it. What is
/// left when the water has run out is knocked out of the pot. This file sets the stage.
/// </summary>
sealed partial class MG034_MoveZaru : CookingGame
{
    /// <summary>As far as one has to drag the pot up until the food slides out.</summary>
    const float GuideLength = 17;

    static readonly Vector3 NABE_LOCAL_POS = new(-12.1f, -10.43f, 0), NABE_LOCAL_ROT = new(0, 90, 0);
    static readonly LiquidLook BoiledWater = Liquids.Water with { Opacity = 0.4f };
    static readonly Vector3 TouchSize = new(22, 11, 22), TouchMiddle = new(0, 5.5f, 0);

    public MG034_MoveZaru_Data p_FileData = null!;

    /// <summary>The pot's moving base, which stands at its pivot, and the colander.</summary>
    public SceneObject p_NabeBaseModel = null!, p_ZaruBaseObj = null!;

    /// <summary>The colander's far edge.</summary>
    public SceneObject p_ZaruEdgeObj = null!;

    public Pile s_ZaruIngredModel = null!;
    public MG_Meter p_MeterTask = null!;

    Camera p_Camera = null!;
    SceneObject p_NabeRollCenterObj = null!, _lean = null!, p_NabeModelObj = null!, p_TouchEndPosObj = null!;
    SceneObject _gusha = null!, _kira = null!, _hand = null!;
    SceneObject? _item;
    Liquid p_NabeWaterModel = null!;
    PotLoad _load = null!;
    LiquidStream s_WaterObj = null!;
    ParticleEmitter _splash = null!;
    MG_Line s_YajiTask = null!, s_TouchYajiTask = null!;
    TouchTurn _turn = null!;

    /// <summary>What is turned, and what is touched to turn it.</summary>
    public SceneObject Pivot => p_NabeRollCenterObj;

    public SceneObject Pot => p_NabeModelObj;

    public static int ChosenFood() => VariantUpTo(Drained.All.Length - 1);

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        _gusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        _kira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        s_YajiTask = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG)
            .When(() => Advice == Tip.Tilt && (!_isHeld || _angle == NABE_MOVE_R_MIN));
        s_TouchYajiTask = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => Advice == Tip.Knock);
        SoundManager.loadSE(SE.SE_KYOTSU_MIZU_LOOP_KOBOSU);
    }

    protected override void InitSet()
    {
        p_NabeRollCenterObj = p_NabeBaseModel.AddChild("Pivot").AsMover();
        _lean = p_NabeRollCenterObj.AddChild("Lean").AsMover();
        p_NabeModelObj = _lean.AddChild("Pot", NABE_LOCAL_POS).AsMover();
        p_NabeModelObj.Add(new BoxCollider { Center = TouchMiddle, Size = TouchSize, IsTrigger = true });
        Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(p_NabeModelObj).Turned(0, NABE_LOCAL_ROT.Y, 0).AsMover();
        _hand = PlayerHand.Right(p_NabeModelObj, HandPose.Cupped).Object.At(-11.2f, 9.6f, 5.6f).Turned(0, -62, 0)
            .Hidden().Add<ReachingHand>().Object;
        p_NabeWaterModel = Liquid.In(p_NabeModelObj, Tools.Pot, FullPot, BoiledWater);
        _load = PotLoad.Build(p_NabeModelObj, p_FileData);
        p_TouchEndPosObj = p_NabeModelObj.AddChild("TouchEndPos", TouchMiddle);
        _turn = new(p_Camera, p_NabeRollCenterObj, p_TouchEndPosObj);

        s_WaterObj = LiquidStream.Build(m_objMainParent, Liquids.Water);
        _splash = Particles.Bubbles(radius: 1.5f, size: 1.6f, rate: 0);
        m_objMainParent.AddChild("Splash").Add(_splash);
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), p_NabeModelObj);
        p_MeterTask.SetMaxAndBlink(p_VeryGoodNum);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc() => HasArrived(_item);

    protected override void JustStart()
    {
        var start = p_NabeBaseModel.AddChild("Arrow", NABE_LOCAL_POS + TouchMiddle);
        s_YajiTask.Line360_MdlPos_3D(start, MG_LINE_PAT_DRAG, new(270, 180, 0));
        s_YajiTask.StretchTo(start.Position + GuideLength * Vector3.UnitY);
    }

    protected override void ResultSet()
    {
        StopWater();
        base.ResultSet();
    }

    /// <summary>The hand puts the pot down.</summary>
    protected override void EndWait()
    {
        if (s_MoveFlag == MG034_MOVE_FLAG.MAIN_FUNC) TurnPot(NABE_MOVE_R_MIN);
    }

    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? p_ZaruBaseObj : p_NabeModelObj];
}
