using static Kelu.MiniGames.MG021.MOVE_SLIDE_;

namespace Kelu.MiniGames.MG021;

// The food drops onto the board, then the hands come in.
sealed partial class MG021_Slide
{
    const float PRE_FALL_CNT = 10, BOFUN_CNT = 10, SLIDE_START_CAMERA_MOVE_CNT = 40;
    const float P_Y_FALL_START = 50, P_Y_FALL_END = 1;
    const float DIV_X_SLIDE_START_HAND_MOVE = 20, DIV_Z_SLIDE_START_HAND_MOVE = 20;

    static readonly Vector3 BOFUN_SIZE_MIN = new(1.1f, 0.9f, 1.1f), BOFUN_SIZE_MAX = new(0.9f, 1.1f, 0.9f);

    task_Bofun s_BofunTask = null!;

    MOVE_SLIDE_ RunIntro()
    {
        switch (s_MoveFlag)
        {
            case PRE_FALL:
                float fallen = Advance(PRE_FALL_CNT);
                s_Food.LocalPosition = new(0, float.Lerp(P_Y_FALL_START, P_Y_FALL_END, fallen), 0);
                return fallen < 1 ? PRE_FALL : Land();
            case PRE_BOFUN when s_BofunTask.isEnd():
                s_BofunTask.Release();
                return PRE_ANIM;
            case PRE_ANIM:
                float arrived = Advance(SLIDE_START_CAMERA_MOVE_CNT);
                MoveIn(arrived);
                return arrived < 1 ? PRE_ANIM : Next(COMMAND);
            default:
                return s_MoveFlag;
        }
    }

    MOVE_SLIDE_ Land()
    {
        s_BofunTask = task_Bofun.Entry_Relative(
            s_Food, s_Food, BOFUN_SIZE_MIN, BOFUN_SIZE_MAX, BOFUN_CNT / qzSysDef._FPS_UPDATE, SE.SE_MAX, 1, bKill: false);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        MG_IngredName.SetIngredName_RecpeTbl();
        return Next(PRE_BOFUN);
    }

    /// <summary>Moves knife and hand in from the player's side, up to the share of their way.</summary>
    void MoveIn(float share)
    {
        var away = DIV_Z_SLIDE_START_HAND_MOVE * (1 - share) * Vector3.UnitZ;
        s_Knife.LocalPosition = SlideTbl.p_StartCutPos + away;
        s_HandL.LocalPosition = SlideTbl.p_StartHandPos + away + DIV_X_SLIDE_START_HAND_MOVE * (1 - share) * Vector3.UnitX;
    }

    /// <summary>Counts the frame, and answers the share of the step that has passed.</summary>
    float Advance(float frames)
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        return s_Cnt / frames;
    }

    MOVE_SLIDE_ Next(MOVE_SLIDE_ step)
    {
        s_Cnt = 0;
        return step;
    }
}
