using static Kelu.MiniGames.MG277.MG277_MOVE_BASE_INGRED_;

namespace Kelu.MiniGames.MG277;

enum MG277_MOVE_BASE_INGRED_ { WAIT, MOVE_CENTER, OUT }

/// <summary>The plate with the foot of a burger, and with all that is stacked on it.</summary>
sealed class MG277_Burger_BaseIngred : Component
{
    const float DIV_Y_LAST_JUNP = 20;

    /// <summary>Where the finished burger hops to.</summary>
    public static readonly Vector3 POS_END = new(0, 5.5f, 4);

    MG277_MOVE_BASE_INGRED_ s_MoveFlag;
    float s_Cnt;
    task_ModelCircleJump? s_JunpTask;

    public static MG277_Burger_BaseIngred Init(MG277_Burger_Data data, SceneObject parent, Vector3 place) =>
        data.Serve(data.p_BaseModelData, parent, place).AsMover().Add<MG277_Burger_BaseIngred>();

    public bool CheckWait() => s_MoveFlag == WAIT;

    public void SetIn() => Move(eINGRED_MOVE_MODE.IN, null);

    public void SetOut(SceneObject effect) => Move(eINGRED_MOVE_MODE.OUT, effect);

    public void SetMoveCenter(float frames)
    {
        s_JunpTask = task_ModelCircleJump.Entry(Object, POS_END, DIV_Y_LAST_JUNP, frames);
        s_MoveFlag = MOVE_CENTER;
    }

    protected override void OnUpdate()
    {
        if (s_MoveFlag == OUT && FrameCounter.Reaches(ref s_Cnt, MG_IngredMove.MOVE_FRAME)) s_MoveFlag = WAIT;
        if (s_MoveFlag != MOVE_CENTER || !s_JunpTask!.IsEnd()) return;

        s_JunpTask.Release();
        Object.GetInTree<Jelly>()?.Slap(0.2f);
        s_MoveFlag = WAIT;
    }

    void Move(eINGRED_MOVE_MODE mode, SceneObject? effect)
    {
        MG_IngredMove.Entry(Object, mode, effect)!.SetAutoKill();
        (s_Cnt, s_MoveFlag) = (0, OUT);
    }
}
