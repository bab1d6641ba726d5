using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG510;

enum CrabStep { Cut, Bend, Pull }

/// <summary>
/// Preparing a crab, in two steps that are played as two games: its ten legs are cut off, and then their meat is pulled out. The
/// grade is the number of legs. This file sets the stage for both.
/// </summary>
sealed partial class MG510_Crab : StepwiseGame<CrabStep>
{
    public const int GOAL_SCORE_MAX = 10;

    const int KnifeHalf = 0, PullHalf = 1;
    const int ChallengeTime = 1800;
    const float FALL_TIME = 0.1f, FallFrom = 60, RestY = 5;

    static readonly Vector3 HeartPlace = new(0, -60, 0);

    /// <summary>By half.</summary>
    static readonly int[] gameTime = [960, 2400];

    /// <summary>The crab; or its legs, which take turns.</summary>
    public SceneObject[] p_Obj = [];

    /// <summary>Pulls, whatever the variant. The challenge of the second game counts on it.</summary>
    public bool DEBUG_LEG_PULL;

    Camera MAIN_CAMERA = null!;
    SceneObject IngredObj = null!, PART_SHIBUKI = null!, PART_SHOCK00 = null!, p_Part_Maru = null!;
    SceneObject? _item;
    MG510_00 s_Model = null!;
    eff_PT_LightEx m_FaseKira = null!;
    Routine? _intro;
    int s_ObjNo;

    /// <summary>The legs that have had their turn.</summary>
    public override int Done => s_ObjNo == KnifeHalf ? LegNo : s_Leg;

    protected override int Goal => GOAL_SCORE_MAX;

    protected override SceneObject[] Pictured =>
        s_ObjNo == PullHalf && _counter.HasMeat ? [_counter.Rice] : [IngredObj];

    protected override bool EndsAside => s_ObjNo == PullHalf;

    protected override void Load()
    {
        s_ObjNo = DEBUG_LEG_PULL ? PullHalf : VariantUpTo(PullHalf);
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        PART_SHIBUKI = eff_PT_Common.LoadCustomEffect(pPT_sibuki_01_00)!;
        PART_SHOCK00 = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_FaseKira = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        if (s_ObjNo == KnifeHalf) LoadKnife();
        else LoadPull();
    }

    protected override void InitSet()
    {
        PutModel(p_Obj[0], new(0, FallFrom, 0));
        _item = PutOutItem(ItemName(s_ObjNo), IngredObj);

        // Turned round, none of its drops lies below an eye, where it would be a tear.
        var board = SeafoodBoard.Build(Object, hasLemons: false).Turned(0, 180, 0).Add(new RoomWith()).Object;
        SeaMat.Build(board).At(0, SeafoodBoard.Top, 0);
        PutOutItem(StepItems.Board, board);
        if (s_ObjNo == PullHalf) PreparePull();
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(IsChallenge ? ChallengeTime : gameTime[s_ObjNo]);
        MG_Count.SetInit(GOAL_SCORE_MAX);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _intro ??= StartRoutine(Fall());
        return _intro.IsDone;
    }

    protected override IEnumerator<Wait> Steps() => s_ObjNo == KnifeHalf ? CutLegs() : PullLegs();

    static Vector3 OnPlane(Vector3 place) =>
        qzModel_Matrix.Get_ScreenTranse(SceneCameras.Main, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM), place);

    Vector2 OnScreen(SceneObject place) => MAIN_CAMERA.WorldToScreen(place.Position).XY;

    void PutModel(SceneObject template, Vector3 place)
    {
        IngredObj = template.Copy(Object).At(place);
        s_Model = IngredObj.Get<MG510_00>()!;
    }

    IEnumerator<Wait> Fall()
    {
        Tween.MoveTo(IngredObj, new(Y: RestY, Z: s_ObjNo == KnifeHalf ? 0 : LegPosZ), FALL_TIME, Ease.InSine);
        yield return Wait.Seconds(FALL_TIME);
        var pop = task_Bofun.Entry_Relative(
            Object, IngredObj, new(1.2f, 0.8f, 1.2f), new(0.8f, 1.2f, 0.8f), 0.2f, SE.KELU4_MGCOM_BOYON, 1, true)!;
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        SeafoodBoard.Splash(PART_SHIBUKI, IngredObj.Position, Color.White);
        MG_IngredName.SetIngredName_RecpeTbl();
        yield return Wait.Until(() => pop.m_bTerminate);

        // It already shows during the count-down what there is to do.
        if (s_ObjNo == KnifeHalf) toolIn(s_Model.Locators[LegNo]);
    }
}
