using static Kelu.MiniGames.MG128.MOVE_MIXER_;

namespace Kelu.MiniGames.MG128;

// The ingredients drop in one by one, and the lid comes down.
sealed partial class MG128_Mixer
{
    const float PRE_INGRED_IN_CNT = 60, PRE_FUTA_IN_END_WAIT_CMT = 10, START_CAMERA_CNT = 60, DIV_Y_FUTA_IN = 10;

    /// <summary>Beside the mixer, so that one sees what drops in.</summary>
    const float NameX = 260, NameY = 60;

    int s_StartIngredNum;

    MOVE_MIXER_ RunIntro()
    {
        switch (s_MoveFlag)
        {
            case PRE_INGRED_SET:
                s_IngredTask.SetDispONStartIngred(s_StartIngredNum++);
                s_Cnt = 0;
                SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
                MG_IngredName.SetIngredName_RecpeTbl(x: NameX, y: NameY);
                return PRE_INGRED_IN;
            case PRE_INGRED_IN when HasPassed(PRE_INGRED_IN_CNT):
                s_Cnt = 0;
                if (s_StartIngredNum < s_IngredTask.GetStartIngredNum()) return PRE_INGRED_SET;
                SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_IN);
                return PRE_FUTA_IN;
            case PRE_FUTA_IN:
                bool isShut = HasPassed(PRE_INGRED_IN_CNT);
                Lid.LocalPosition = new(0, DIV_Y_FUTA_IN * (1 - Math.Min(s_Cnt / PRE_INGRED_IN_CNT, 1)), 0);
                if (!isShut) return PRE_FUTA_IN;
                SoundManager.playSE(SE.SE_MIXER_FUTA_TOJIRU);
                s_Cnt = 0;
                return PRE_FUTA_IN_END_WAIT;
            case PRE_FUTA_IN_END_WAIT when HasPassed(PRE_FUTA_IN_END_WAIT_CMT):
                qzMoveCamera.Entry_Kill(p_Camera, BaseCamera, START_CAMERA_CNT);
                return COMMAND_SWITCH_OFF;
            default:
                return s_MoveFlag;
        }
    }

    bool HasPassed(float frames) => (s_Cnt += qzSysDef.qzCOUNT_UP()) >= frames;
}
