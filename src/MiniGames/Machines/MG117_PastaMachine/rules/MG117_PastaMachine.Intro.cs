using static Kelu.MiniGames.MG117.MG117_MOVE;

namespace Kelu.MiniGames.MG117;

// The dough appears on the machine, and its first end runs down to the board.
sealed partial class MG117_PastaMachine
{
    const float START_ITEM_IN_CNT = 20, START_ITEM_IN_SCALE_UP_CNT = 15, PRE_START_ANIM_WAIT_CNT = 30, START_ANIM_CNT = 60;
    const float Overshoot = 1.1f;

    static readonly MOVE_CAMERA_PARA BASE_CAMERA = new(146, new(0, 8.9f, -3), new(320, 0, 0));

    SceneObject s_ToolIngredObj = null!, s_FallIngredObj = null!;

    MG117_MOVE RunIntro()
    {
        switch (s_MoveFlag)
        {
            case INIT:
                return FIRST_CAMERA;
            case FIRST_CAMERA:
                s_ToolIngredObj = s_GameData.p_ToolIngredData.Copy(p_ToolObj, dough => dough.LocalScale = Vector3.Zero);
                s_ToolIngredObj.GetInTree<Animator>()!.Speed = 0;
                SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
                return START_ITEM_IN;
            case START_ITEM_IN:
                s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), START_ITEM_IN_CNT);
                s_ToolIngredObj.LocalScale = new(1, 1, SizeAt(s_Cnt));
                if (s_Cnt < START_ITEM_IN_CNT) return START_ITEM_IN;
                s_Cnt = 0;
                return PRE_START_ANIM_WAIT;
            case PRE_START_ANIM_WAIT when HasPassed(PRE_START_ANIM_WAIT_CNT):
                s_FallIngredObj = s_GameData.p_FallIngredData.Copy(p_ToolObj);
                RunMachine(true);
                qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA, START_ANIM_CNT);
                return START_ANIM;
            case START_ANIM when qzModelAnim_Mecanim.IsEnd(s_FallIngredObj.GetInTree<Animator>()!, 0):
                RunMachine(false);
                SetUpMarks();
                return COMMAND;
            default:
                return s_MoveFlag;
        }
    }

    /// <summary>It pops up a little too large, and settles.</summary>
    static float SizeAt(float count) => count < START_ITEM_IN_SCALE_UP_CNT
        ? Overshoot * Maths.Sin(90 * count / START_ITEM_IN_SCALE_UP_CNT)
        : 1 + (Overshoot - 1) * Maths.Sin(
            90 + 90 * (count - START_ITEM_IN_SCALE_UP_CNT) / (START_ITEM_IN_CNT - START_ITEM_IN_SCALE_UP_CNT));

    void RunMachine(bool isOn)
    {
        if (isOn) SoundManager.playLoopSE(SE.SE_PASTA_MACHINE);
        else SoundManager.stopSE(SE.SE_PASTA_MACHINE);
        s_ToolIngredObj.GetInTree<Animator>()!.Speed = isOn ? 1 : 0;
    }
}
