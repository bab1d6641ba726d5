namespace Kelu.MiniGames.MG105;

/// <summary>A topping that drops on a pastry, which gives way a little as it lands.</summary>
sealed class MG105_Whip_FallIngred : Component
{
    const float FALL_CNT = 30, P_Y_FALL_START = 50, DIV_Y_BOUND = -1;

    /// <summary>Where it lies on a pastry.</summary>
    const float Top = 4.3f;

    MOVE_FALL_INGRED s_MoveFlag;
    float s_Cnt;

    enum MOVE_FALL_INGRED { FALL, BOUND, END }

    public static MG105_Whip_FallIngred SetInit(SceneObject template, SceneObject pastry) =>
        template.Copy(pastry).At(0, P_Y_FALL_START, 0).Turned(0, Chance.Range(0, 360f), 0).Add<MG105_Whip_FallIngred>();

    public bool CheckEnd() => s_MoveFlag == MOVE_FALL_INGRED.END;

    protected override void OnUpdate()
    {
        if (CheckEnd()) return;
        bool falls = s_MoveFlag == MOVE_FALL_INGRED.FALL, isOver = FrameCounter.Reaches(ref s_Cnt, FALL_CNT);
        float share = isOver ? 1 : s_Cnt / FALL_CNT;
        if (falls) Object.LocalPosition = new(0, P_Y_FALL_START * (1 - share), 0);
        else Object.Parent!.Scaled(1, 1 + DIV_Y_BOUND / Top * Maths.Sin(180 * share), 1);
        if (isOver) s_MoveFlag++;
    }
}
