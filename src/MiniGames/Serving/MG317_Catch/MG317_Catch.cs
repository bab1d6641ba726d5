using static Kelu.Game.eKELU_HAND_FILE_NO;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG317;

enum Tip { Jump, Below, Missed, Rim }

/// <summary>
/// Topping a pie that two hands sway to and fro above a tray of cherries. A clicked cherry jumps up, and has to come down on the
/// pie. For points the pie is emptied and the tray refilled again and again. This file sets the stage.
/// </summary>
sealed partial class MG317_Catch : CookingGame
{
    /// <summary>So many pieces are on the tray, and belong onto the pie.</summary>
    public const int CLEAR_MAX = 20;

    const int CHALLENGE_TIME = 3600;
    const float PRE_ANIM_CNT = 60;
    const float P_X_GOAL = 0, P_Y_GOAL = 17, P_Z_GOAL = 0;

    /// <summary>Just in front of the wall.</summary>
    const float P_Z_GOAL_START = -26;

    const float P_Y_INGRED_START = 0, START_SET_W = 20, START_SET_H = 14;
    const int START_SET_NUM_W = 5, START_SET_NUM_H = 4;

    static readonly Vector3 HandPlace = new(13.4f, 2.8f, 2);
    const float HandPitch = -25, HandYaw = 75, HandTilt = 24, HandSize = 0.8f;

    public MG317_Catch_Data s_GameData = null!;
    public int p_TimeLimit = 10800;

    /// <summary>The ring of sparkles around the pie in the end.</summary>
    public float END_KIRA_W, END_KIRA_H;

    readonly MG317_Catch_Ingred?[] s_IngredTask = new MG317_Catch_Ingred?[CLEAR_MAX];

    SceneObject s_KiraParticle = null!;
    SceneObject s_StartObj = null!;
    SceneObject? s_objTool_Bowl_MENU;
    MG317_Catch_Goal s_GoalObj = null!;
    eff_PT_LightEx s_LineKiraTask = null!, s_EffectTask = null!;
    MG_IngredMove s_IngredMove = null!;
    MG_Line s_YajiData = null!;

    protected override SceneObject[] Pictured => [s_GoalObj.Object];

    protected override void Load()
    {
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH);
        s_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        s_LineKiraTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.ORANGE_00);
        s_EffectTask = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
        MG317_Catch_Ingred.LoadSe();
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        s_GoalObj = s_GameData.p_GoalObj.Copy(Object).At(P_X_GOAL, P_Y_GOAL, P_Z_GOAL_START).Get<MG317_Catch_Goal>()!;
        s_objTool_Bowl_MENU = PutOutItem(ItemName(0), s_GoalObj.Object);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);

    /// <summary>The tray hops in while the hands bring the pie.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        if (s_StartObj == null)
        {
            SetIngred();
            HoldPie(Hand_02, 1);
            HoldPie(Hand_01, -1);
            s_IngredMove = MG_IngredMove.Entry(s_StartObj, eINGRED_MOVE_MODE.IN)!;
        }

        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), PRE_ANIM_CNT);
        var pie = s_GoalObj.Object;
        pie.LocalPosition = pie.LocalPosition.WithZ(float.Lerp(P_Z_GOAL_START, P_Z_GOAL, s_Cnt / PRE_ANIM_CNT));
        if (!s_IngredMove.Get_End() || s_Cnt < PRE_ANIM_CNT) return false;

        s_IngredMove.Release();
        s_Cnt = 0;
        return true;
    }

    protected override void JustStart()
    {
        foreach (var piece in s_IngredTask) piece!.SetStart();
        s_YajiData.Line_MdlPos(s_StartObj, MG_LINE_PAT_TOUCH);
        s_YajiData.Change(INST_CHANGE_COMMAND.INST_OUT);
        s_PreGoalX = s_GoalObj.Object.LocalPosition.X;
    }

    void SetIngred()
    {
        s_StartObj = s_GameData.p_StartToolObj.Copy(Object).At(0, 0, 0).AsMover();
        for (int i = 0; i < CLEAR_MAX; i++) SetOneIngred(i, growsIn: false);
    }

    void SetOneIngred(int number, bool growsIn)
    {
        var (row, column) = Math.DivRem(number, START_SET_NUM_W);
        var piece = s_IngredTask[number] = MG317_Catch_Ingred.SetInit(
            s_GameData.p_IngredObj, s_StartObj, SceneCameras.Main!,
            new(START_SET_W * (column / (START_SET_NUM_W - 1f) - 0.5f), P_Y_INGRED_START,
                START_SET_H * (row / (START_SET_NUM_H - 1f) - 0.5f)),
            s_LineKiraTask);
        if (IsChallenge) piece.SetOutStatus();
        if (!growsIn) return;

        piece.SetInAnim();
        piece.SetStart();
    }

    /// <summary>From above and the side, with the fingertips on the plate: a level arm would lie across the table.</summary>
    void HoldPie(eKELU_HAND_FILE_NO file, int side)
    {
        var hand = Hand_Common.SetInit(Hand_Common.Load(file)!, null, s_GoalObj.Object);
        hand.At(HandPlace * new Vector3(side, 1, 1)).Turned(HandPitch, HandYaw * side, -HandTilt * side).Scaled(HandSize)
            .WithoutShadow();
        hand.GetInTree<PlayerHand>()!.WithArmTurned(-30, 0).Pose = HandPose.Cupped;
    }
}
