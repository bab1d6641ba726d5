/*
 * Decides when the next thing drops, what it is and how fast. Play asks IsDropDue once a frame and
 * calls Drop, which has ChooseKind pick from the numbers that Count keeps, and turns s_SpdNum into
 * the times for falling and waiting.
 */
using static Kelu.MiniGames.MG310.MG310_INGRED_KIND;
using static Kelu.MiniGames.MG310.MG310_MOVE;

namespace Kelu.MiniGames.MG310;

// What drops next. After the first cut, six pineapples and three ducks come in random order, and then the next nine.
sealed partial class MG310_Wagiri
{
    const int SPD_MAX_NUM = 6, OK_IN_MAX = 6, NG_IN_MAX = 3;
    const float INGRED_MOVE_CNT_SLOW = 30, INGRED_MOVE_CNT_FAST = 10, OK_INGRED_WAIT_CNT_SLOW = 80, OK_INGRED_WAIT_CNT_FAST = 30;
    const float NG_INGRED_WAIT_CNT = 30, INGRED_IN_WAIT_CNT = 30, DIV_Y_NG_SET = 1.6f;

    /// <summary>Beside the slicer.</summary>
    const float NameX = 268, NameY = -150;

    int s_OKInNum, s_NGInNum;
    float s_IngredInCnt;
    MG310_Wagiri_Ingred? s_IngredTask;

    bool IsDropDue()
    {
        s_IngredInCnt = Math.Min(s_IngredInCnt + qzSysDef.qzCOUNT_UP(), INGRED_IN_WAIT_CNT);
        // A thing that leaves by OUT destroys its object without resetting s_IngredTask, so this
        // null test also has to hold for a destroyed component.
        return s_IngredInCnt >= INGRED_IN_WAIT_CNT && s_IngredTask == null && s_MoveFlag is COMMAND or DOWN_ANIM or UP_ANIM;
    }

    void Drop()
    {
        s_IngredInCnt = 0;
        var kind = ChooseKind();
        if (s_ClearNum == 0) MG_IngredName.SetIngredName_RecpeTbl(x: NameX, y: NameY);

        // From 0 to 1. At s_SpdNum 3 it is 0.5: the fall takes 20 frames and a pineapple waits 55,
        // while a duck waits 30 at any pace.
        float pace = s_SpdNum / (float)SPD_MAX_NUM;
        float fall = float.Lerp(INGRED_MOVE_CNT_SLOW, INGRED_MOVE_CNT_FAST, pace);
        float wait = kind == OK ? float.Lerp(OK_INGRED_WAIT_CNT_SLOW, OK_INGRED_WAIT_CNT_FAST, pace) : NG_INGRED_WAIT_CNT;
        float bed = Object.PointFromWorld(s_ToolTask.GetIngredSetObj().Position).Y + (kind == OK ? 0 : DIV_Y_NG_SET);
        s_IngredTask = MG310_Wagiri_Ingred.SetInit(
            kind == OK ? p_IngredData : p_NGIngredData, Object, kind, bed, fall, wait, s_MeterData, s_MeterIconData);
        s_IngredTask.Lid = s_ToolTask;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        if (s_ClearNum > 0) Count(kind);
    }

    MG310_INGRED_KIND ChooseKind()
    {
        if (s_ClearNum == 0 || s_NGInNum >= NG_IN_MAX || (s_NGInNum == 0 && s_OKInNum == 0)) return OK;
        // Once six pineapples are out, the rest are ducks; until then it is an even chance. Count
        // zeroes both numbers when both are full, so that never has to be handled here.
        return s_OKInNum >= OK_IN_MAX || Chance.Range(0, 2) == 0 ? NG : OK;
    }

    void Count(MG310_INGRED_KIND kind)
    {
        if (kind == OK) s_OKInNum++;
        else s_NGInNum++;
        if (s_NGInNum >= NG_IN_MAX && s_OKInNum >= OK_IN_MAX) (s_OKInNum, s_NGInNum) = (0, 0);
    }
}
