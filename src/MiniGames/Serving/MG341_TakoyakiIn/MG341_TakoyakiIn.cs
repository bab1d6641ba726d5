using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG341;

enum Tip { Flick, TooWeak, TooHard }

/// <summary>
/// Serving octopus balls (takoyaki): flicked out of a long pan, they land on a boat dish beside it, if they are neither too
/// slow nor too fast. Line by line the pan slides on, and each full boat makes way for an empty one. This file sets the stage.
/// </summary>
sealed partial class MG341_TakoyakiIn : MiniGame
{
    public const int CLEAR_MAX = 5;

    const int CHALLENGE_TIME = 3600;
    const float EndZoom = 0.85f;

    /// <summary>Where the mark of a ball that has bounced off appears.</summary>
    static readonly Vector3 GushaPlace = new(19, 26, 0);

    public static readonly Vector3 BoatPlace = new(10, 12, 0);

    public SceneObject p_IngredData = null!;
    public int p_TimeLimit = 10800;

    /// <summary>The ring of sparkles around a full boat.</summary>
    public float END_KIRA_W, END_KIRA_H;

    SceneObject p_PickData = null!, p_BoatData = null!, p_PlateData = null!, s_YajiObj = null!;
    SceneObject p_KiraParticle = null!, p_BackSmokeData = null!;
    SceneObject? p_IngredMoveEffect, _item;
    SceneObject? s_pBoatModel;
    MG_IngredMove s_MoveTask = null!;

    /// <summary>The marks of balls that fell short or landed, and the place for those that bounced off.</summary>
    public SceneObject p_GushaData { get; private set; } = null!;

    public SceneObject p_MaruData { get; private set; } = null!;

    public SceneObject s_GushaPosObj { get; private set; } = null!;

    static bool IsChallenge => keluGameInfo.CHK_MENU_MODE_CHALLENGE();

    protected override void Load()
    {
        s_YajiObj = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_SPEED)!;
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        p_PickData = Tool_Common.Load(tool_pick_00)!;
        p_BoatData = Tool_Common.Load(tool_hune_00)!;
        p_PlateData = Tool_Common.Load(tool_takoyaki_00)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_BackSmokeData = eff_PT_Common.LoadCustomEffect(pPT_MGNormalSmoke)!;
        p_IngredMoveEffect = MG_IngredMove.Load();
    }

    protected override void InitSet()
    {
        s_GushaPosObj = Object.AddChild("GushaPosObj", GushaPlace);
        SetPlate(0, 0);
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), s_PlateTask[0]!.Object);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        qzGesture.EntryGesture();
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (s_pBoatModel == null)
        {
            s_pBoatModel = p_BoatData.Copy(Object);
            MoveBoatIn();
            for (int place = 1; place < TAKOYAKI_IN_PLATE_NUM; place++) SetPlate(place, place);
        }

        return HasBoatMoved();
    }

    /// <summary>Ends with a closer look at a full boat, if there was one.</summary>
    protected override void ResultSet()
    {
        LookCloserAt(s_pBoatModel!.PointToWorld(new(0, 6, 0)), EndZoom);
        if (s_ClearNum > 0 && s_InNum < TAKOYAKI_IN_ONE_IN_NUM) BringFullBoat();
        _GameMainCommon.GameResult(Grades.ByHalf(s_ClearNum, CLEAR_MAX));
    }

    void MoveBoatIn() => MoveBoat(eINGRED_MOVE_MODE.IN, -MG_IngredMove.MOVE_WIDTH, null);

    void MoveBoatOut() => MoveBoat(eINGRED_MOVE_MODE.OUT, MG_IngredMove.MOVE_WIDTH, p_IngredMoveEffect);

    void MoveBoat(eINGRED_MOVE_MODE mode, float width, SceneObject? effect) =>
        s_MoveTask = MG_IngredMove.Entry(s_pBoatModel!.At(BoatPlace), mode, effect, width)!;

    bool HasBoatMoved() => s_MoveTask.Finish();
}
