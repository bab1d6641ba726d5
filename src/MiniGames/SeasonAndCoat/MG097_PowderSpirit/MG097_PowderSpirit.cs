using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG097;

enum Tip { Click, GoOn, Left, Right, Flown, Done }

/// <summary>
/// Sifting flour: each click shakes the sieve, and presses down the side on which it lands. A sieve that leans too far flies
/// off, and is fetched back.
/// </summary>
sealed partial class MG097_PowderSpirit : CookingGame
{
    public const int COMMAND_MAX = 90;

    const int p_TimeLimit = 2400;
    const float PRE_KONA_WAIT_CNT = 60, PRE_KONA_IN_CNT = 30, PRE_KONA_AFTER_CNT = 20, START_END_CAMERA_CNT = 60;
    const float START_ITEM_FADE_CNT = 30;

    public static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(98, new(0, 7.6f, -2.3f), new(325.4f, 0, 0));

    static readonly MOVE_CAMERA_PARA INIT_ANIM_CAMERA_DATA = new(60, new(0, 15.4f, -2.3f), new(341.6f, 0, 0));
    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(75.02852f, new(0, 4.6f, -0.3f), new(300, 359, 0));
    static readonly Vector3 START_KONA_POS = new(0, 24, 0), BagPlace = new(-21.5f, 0, -13);

    /// <summary>By variant.</summary>
    public MG097_Flour[] p_FileData = [];

    public SceneObject p_Bowl = null!;

    /// <summary>What a sieve leaves behind that flies off.</summary>
    public SceneObject FlourCloud = null!;

    MG097_Flour _flour = null!;
    SceneObject _pouredPowder = null!, _smoke = null!, _bag = null!;
    SceneObject p_KiraParticle = null!, p_GushaData = null!, p_TouchParticle = null!;
    MG_Line _arrowRight = null!, _arrowLeft = null!;
    MG_Meter p_MeterTask = null!;
    Camera p_Camera = null!;
    PowderHeap s_BowlPowder = null!;
    SievingHands _hands = null!;
    SceneObject? _item;
    Routine? _intro;

    public MG097_PowderSpirit_Tool s_ItemTask { get; private set; } = null!;

    protected override void Load()
    {
        _flour = p_FileData[VariantUpTo(p_FileData.Length - 1)];
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        // In turn, as the sides are to be clicked.
        _arrowRight = Arrow(() => s_ItemTask.s_AngleCnt <= 0);
        _arrowLeft = Arrow(() => s_ItemTask.s_AngleCnt > 0);
        _pouredPowder = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._01_00)!;
        _smoke = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._16_00)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_TouchParticle = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00)!;
        p_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        p_Bowl.LocalScale = Vector3.Zero;
        qzModel_CameraMain.Set_MoveCameraInfo_MG(_flour.p_StartAnimKona.Length > 0 ? INIT_ANIM_CAMERA_DATA : BASE_CAMERA_DATA);
    }

    protected override void InitSet()
    {
        s_ItemTask = MG097_PowderSpirit_Tool.SetInit(_flour, Object, p_Camera);
        _hands = SievingHands.Build(Object, s_ItemTask);
        var bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(p_Bowl);
        _bag = _flour.Bag.Build(m_objMainParent).At(BagPlace).Turned(0, 14, 0);
        s_BowlPowder = PowderHeap.In(bowl, Tools.Bowl, _flour.Sifted, specks: _flour.Specks);
        s_BowlPowder.Object.NeverShaded().WithoutShadow();
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), s_ItemTask.Object);
        task_CellFade.EntryTask_Kill(p_Bowl, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, START_ITEM_FADE_CNT);
    }

    protected override void StartSet()
    {
        p_MeterTask.SetMaxAndBlink(COMMAND_MAX);
        TimeSystem.setLimit(p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _intro ??= StartRoutine(FillSieve());
        return _intro.IsDone;
    }

    protected override void JustStart()
    {
        _arrowRight.Line_MdlFollow(s_ItemTask.Object, MG_LINE_PAT_TOUCH);
        _arrowLeft.Line_MdlFollow(s_ItemTask.Object, MG_LINE_PAT_TOUCH);
    }

    protected override SceneObject[] Pictured => [Done > 0 ? p_Bowl : _bag];

    /// <summary>What is sifted together comes in one after the other.</summary>
    IEnumerator<Wait> FillSieve()
    {
        MG_IngredName.SetIngredName_RecpeTbl();
        if (_flour.p_StartAnimKona.Length == 0) yield break;

        yield return Frames(PRE_KONA_WAIT_CNT);
        foreach (var (i, color) in _flour.p_StartAnimKona.Index())
        {
            MG_IngredName.SetIngredName_RecpeTbl();
            Powder(color, START_KONA_POS);
            SoundManager.playSE(SE.SE_KYOTSU_IRERU_KONA);
            yield return Frames(PRE_KONA_IN_CNT);
            if (i == _flour.p_StartAnimKona.Length - 1) s_ItemTask.SetToolKonaChange();
            yield return Frames(PRE_KONA_AFTER_CNT);
        }
        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, START_END_CAMERA_CNT);
    }

    MG_Line Arrow(Func<bool> isNext) => MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH)
        .When(() => s_ItemTask.IsOverBowl && isNext(), isReminder: true);

    void Powder(eEFF_POWDER_COLOR color, Vector3 place) => effPT_Powder_EX.Entry(
        _pouredPowder, Object, eEFF_POWDER_TYPE._01_00, color, eEFF_POWDER_MOVE_PAT.DEF, place, in_AutReleaseFlag: true);

    static Wait Frames(float count) => Wait.Seconds(count / qzSysDef._FPS_UPDATE);
}
