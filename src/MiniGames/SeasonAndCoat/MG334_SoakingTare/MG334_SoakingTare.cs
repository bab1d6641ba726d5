using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG334;

enum Tip { Wait, Lift, Early, Late, Done }

/// <summary>
/// Dipping skewers: a hand sinks towards a crock of sauce by itself, and must be swiped up again once all pieces are covered, but
/// before it is in the sauce itself. Each skewer that comes out shiny makes the next one quicker.
/// </summary>
sealed partial class MG334_SoakingTare : StepwiseGame<Tip>
{
    /// <summary>By level, the frames from the surface to the depth that is too deep.</summary>
    static readonly float[] SoaingTareMoveCommandCnt = [26, 20, 20, 18, 18, 18, 16, 16, 16, 10];

    public MG334_SoakingTare_Data s_GameData = null!;
    public int p_TimeLimit;

    /// <summary>The places of the raw skewers that wait, and of finished ones.</summary>
    public SceneObject[] Waiting = [];
    public FinishedRow Finished = null!;

    Camera p_Camera = null!;
    SceneObject _crock = null!, p_GushaData = null!, p_KiraParticle = null!, p_IngredMoveData = null!;
    SceneObject? _item;
    MG_Line s_YajiData = null!;
    MG_IngredMove? s_IngredMove;
    float s_CommandOKCntMax = SoaingTareMoveCommandCnt[0];
    int s_PlayNum;
    Tip? _comment;

    public override int Done => s_PlayNum;

    protected override int Goal => s_GameData.PlayNum;

    public SceneObject Hand { get; private set; } = null!;

    /// <summary>Whether the hand is on its way down and can be swiped up.</summary>
    public bool IsSinking => Step != null;

    public bool IsCoated => Array.TrueForAll(s_IngredTask, static piece => piece.CheckOK());

    public Tip? Advice => _comment ?? (!IsSinking ? null : IsTimeToLift ? Tip.Lift : Tip.Wait);

    /// <summary>The last skewer sinks so fast that who only reads it when all is coated is too late.</summary>
    bool IsTimeToLift => IsCoated || Hand.LocalPosition.Y - FramesToObey * Speed <= s_HandNgY;

    /// <summary>The height of the hand before it sinks.</summary>
    float P_Y_SOAKING_TARE_HAND_START => s_WaterY + s_GameData.Hand_WaterY;

    float s_HandNgY => s_WaterY - s_GameData.WaterInNgY;

    /// <summary>By which the hand sinks in a frame.</summary>
    float Speed => s_GameData.WaterInNgY / s_CommandOKCntMax;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)
            .When(() => IsSinking && IsCoated && Done == 0).PaleWhen(() => s_CommandTask != null);
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_IngredMoveData = MG_IngredMove.Load()!;
        MG_Count.Load(m_objMainParent2D);
        qzModel_CameraMain.Set_MoveCameraInfo_MG(s_GameData.StartCameraData);
        SoundManager.loadSE(SE.SE_HOTDOG_TE_UGOKASU);
    }

    protected override void InitSet()
    {
        _crock = Tool_Common.Load(eRES_TOOL_COMMON.tool_tubo_00)!.Copy(Object).At(0, 0, 0);
        _surface = tool_tubo_00.GetComponentSub(_crock)!.GetWaterPosObj();
        s_WaterY = _surface.Position.Y;
        _sauce = Crock.Fill(_crock);
        _item = PutOutItem(ItemName(0), _crock);
        MG_Count.SetInit(s_GameData.PlayNum);
        LayOutSkewers();
        Hand = DippingHand.Build(Object).Hidden();
        _skewer = Tool_Common.Load(eRES_TOOL_COMMON.tool_kusi_02)!.Copy(Hand).At(0, 0, 0).Turned(180, 0, 0);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (s_IngredMove == null) BringSkewer(DrawPattern());
        return s_IngredMove!.Finish();
    }

    protected override SceneObject[] Pictured => [Done > 0 ? Finished.Object : Waiting[0].Parent!];

    protected override bool EndsAside => true;

    protected override IEnumerator<Wait> Steps()
    {
        s_YajiData.Line360_MdlFollow_3D(Hand, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, s_GameData.YajiRot);
        while (!IsOver)
        {
            BeginToSink();
            yield return Command(Tip.Wait, () => !Sink());

            DropSwipe();
            if (!_isSwipedUp)
            {
                yield return Wait.For(StartRoutine(Dunk()));
            }
            else
            {
                yield return Wait.For(StartRoutine(Lift()));
                if (!IsCoated) continue;
                s_PlayNum++;
                SetLevel();
            }

            yield return Wait.For(StartRoutine(ChangeSkewer()));
        }
    }

    void SetLevel()
    {
        int last = SoaingTareMoveCommandCnt.Length - 1;
        s_CommandOKCntMax = SoaingTareMoveCommandCnt[Math.Min(s_PlayNum * last / (s_GameData.PlayNum - 1), last)];
    }
}
