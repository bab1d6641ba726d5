using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG374;

/// <summary>What to do, in the order of <see cref="Work"/>, and what went wrong.</summary>
enum Tip { Cut, Brush, Ladle, Spoon, Bottle, Spare, Late, Poor }

/// <summary>
/// Food arrives piece by piece, and each is to be cut, brushed or poured over before its time runs out. Every success makes the
/// next ones faster. What is no food is to be left alone.
/// </summary>
sealed partial class MG374_TimingCooking : CookingGame
{
    public const int TIMING_COOKING_PLAY_MAX = 8;
    const float TIMING_COOKING_NEXT_IN_CNT_MAX = 25, TIMING_COOKING_NEXT_IN_CNT_DIV = 20;

    const int p_TimeLimit = 4800;
    const float NameY = -225, MeterY = 218, MeterSize = 1.35f, LevelFrames = 30;

    static readonly eEFF_SIBUKI_COLOR[] SyrupSplashes =
        [eEFF_SIBUKI_COLOR.RED, eEFF_SIBUKI_COLOR.GREEN, eEFF_SIBUKI_COLOR.ORANGE];

    /// <summary>On the food, which was spoilt, and beside one that is to be looked at.</summary>
    static readonly Vector3 MarkPlace = new(0, 5, 0), PraisePlace = new(-10.5f, 7, 0);

    /// <summary>The template of a piece of food.</summary>
    public SceneObject p_IngredData = null!;

    /// <summary>What food rests on, and at which height.</summary>
    public SceneObject Place = null!;
    public float s_BaseY;

    public Supply Supply = null!;

    public TimingRing Ring = null!;

    /// <summary>Only where no ladle is in its way.</summary>
    public Finished? Finished;

    SceneObject p_Part_Maru = null!, p_GushaData = null!, p_MeterData = null!, _clock = null!, p_NG_Model = null!,
        p_SibukiData = null!;
    SceneObject? _item;

    /// <summary>The last food that was treated.</summary>
    SceneObject? _served;

    float s_NextInCnt;
    int s_PlayCnt;
    bool s_FirstIngredIn;

    public MG374_Tbl Tbl { get; private set; } = null!;

    public MG_Line s_YajiLineData { get; private set; } = null!;

    public SceneObject p_IngredMoveData { get; private set; } = null!;

    public override int Done => s_PlayCnt;

    protected override int Goal => TIMING_COOKING_PLAY_MAX;

    protected override bool IsBusy => Present is { IsAtRest: false };

    /// <summary>What is there may come to rest, but counts no more.</summary>
    public bool IsPlayOver => IsOver || HasTimeRunOut;

    /// <summary>How fast everything is: a success raises it, and a mistake lowers it.</summary>
    public int s_LevelCnt { get; private set; }

    /// <summary>The food, or what is none, that is there or on its way.</summary>
    public MG374_TimingCooking_Ingred? Present { get; private set; }

    public Tip Opening => (Tip)Tbl.Work;

    public Tip? Advice => IsPlayOver ? null : Present is { s_IngredOkFlag: false, IsUntouched: true } ? Tip.Spare : Opening;

    public static int ChosenVariant() => VariantUpTo(MG374_Tbl.All.Length - 1);

    /// <summary>A value that falls with the level, by as much as it says at the highest.</summary>
    public float AtLevel(float max, float div) => max - div * s_LevelCnt / (TIMING_COOKING_PLAY_MAX - 1);

    protected override void OnCreated()
    {
        Tbl = MG374_Tbl.All[ChosenVariant()];
        base.OnCreated();
    }

    protected override void Load()
    {
        s_YajiLineData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_MeterData = MG_Meter.Load(eMeterNo.MG_Meter_24_00);
        _clock = MG_Meter.loadIcon(MG_METER_ICON_ENUM.CLOCK);
        p_IngredMoveData = MG_IngredMove.Load()!;
        p_SibukiData = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._42_00)!;
        p_NG_Model = MG_Enemy.Load(Tbl.Enemy)!;
        SoundManager.loadSE(Tbl.p_PlaySE);
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        if (Tbl.IsOtama) BuildRig();
        MG_Count.SetInit(TIMING_COOKING_PLAY_MAX);
        var start = m_objMainParent.AddChild("StartPosObj", new(0, MG374_TimingCooking_Ingred.FALL_START, 0));
        string name = ItemName(ChosenVariant());
        _item = Menu_GameSelect_Item.EntryObjItem(name, 1, Menu_GameSelect_Item.LoadObjItem(name));
        Menu_GameSelect_Item.SetObjItem_Start(_item, 0, start);
        Menu_GameSelect_Item.RunObjItem(_item, start.Position);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc() =>
        HasArrived(_item) && (!Tbl.IsOtama || IsRigReady());

    protected override void Play()
    {
        Present?.Run();
        if (Present is { IsGone: true })
        {
            if (Present.Object == _served) _served.At(0, s_BaseY, 0).Scaled(1).Hidden();
            else Present.Object.Destroy();
            Present = null;
        }
        if (Present == null && FrameCounter.Reaches(
            ref s_NextInCnt, AtLevel(TIMING_COOKING_NEXT_IN_CNT_MAX, TIMING_COOKING_NEXT_IN_CNT_DIV))) SetTask();
    }

    protected override SceneObject[] Pictured => _served != null ? [_served, Place] : [Supply.Object];

    protected override float? PictureAngle => Tbl.OKCamera.m_Vec3Rot.X;

    /// <summary>The name of what comes first.</summary>
    public void Introduce()
    {
        if (!s_FirstIngredIn) MG_IngredName.SetIngredName_RecpeTbl(y: NameY);
        s_FirstIngredIn = true;
    }

    public MG_Meter OpenMeter(int frames)
    {
        var meter = MG_Meter.EntryScale(
            eSYS_LAYER_DEF.eL_2D_COM, p_MeterData, MG_METER_PAT_NO.MG_METER_PAT_10, frames, 2, 0, MeterY, 0, 0, MeterSize, true);
        meter.setMeterIcon(_clock);
        return meter;
    }

    public void Succeed(SceneObject food)
    {
        eff_PT_ox.EntryEff_Heart(p_Part_Maru, food.AddChild("PartPos", PraisePlace));
        _served?.Destroy();
        _served = food;
        s_PlayCnt++;
        s_LevelCnt++;
        MG_Count.plusMgCnt();
    }

    public void Fail(SceneObject food, Tip mistake)
    {
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(food.AddChild("PartPos", MarkPlace)));
        s_LevelCnt = Math.Max(s_LevelCnt - 1, 0);
        Caption.Say(mistake);
    }

    /// <summary>What is poured on the wrong one spatters in the liquid's colour.</summary>
    public void Spatter(SceneObject poured) => effPT_Sibuki_EX.Entry(p_SibukiData, poured, eEFF_SIBUKI_TYPE._42_00,
        Tbl.Work == Work.Bottle ? SyrupSplashes[ColorNumber]
            : ChosenVariant() == 8 ? eEFF_SIBUKI_COLOR.TARE : eEFF_SIBUKI_COLOR.DEF,
        eEFF_SIBUKI_MOVE_PAT.DEF, MarkPlace, in_AutReleaseFlag: true);

    public void MoveCamera(MOVE_CAMERA_PARA view, float frames) => qzMoveCamera.Entry_Kill(
        SceneCameras.Main, new(view.m_fDistance, m_objMainParent.Position + view.m_Vec3Pos, view.m_Vec3Rot), frames);

    /// <summary>The higher the level, the closer.</summary>
    public void ShowLevel()
    {
        var (from, to) = (Tbl.StartCamera, Tbl.OKCamera);
        float share = Math.Min(s_LevelCnt / (TIMING_COOKING_PLAY_MAX - 1f), 1);
        MoveCamera(new(float.Lerp(from.m_fDistance, to.m_fDistance, share), Vector3.Lerp(from.m_Vec3Pos, to.m_Vec3Pos, share),
            Vector3.Lerp(from.m_Vec3Rot, to.m_Vec3Rot, share)), LevelFrames);
    }
}
