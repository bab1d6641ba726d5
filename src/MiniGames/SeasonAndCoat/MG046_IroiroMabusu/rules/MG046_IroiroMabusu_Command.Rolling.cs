using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG046.eINGRED_POS;

namespace Kelu.MiniGames.MG046;

/// <summary>Where in the tray the food lies, as the player sees it.</summary>
enum eINGRED_POS { L, CENTER, R }

// Rolling the food along the tray: from the middle either way, then back.
sealed partial class MG046_IroiroMabusu_Command
{
    const float KOROGASI_ANIM_CNT = 20, PATIENCE = 70, LandingSquash = 0.16f;
    const int Leftwards = 180, Rightwards = 0;

    /// <summary>How far one roll goes.</summary>
    public float p_IngredMoveX;

    qzTouchCheck_Line? s_CommandL, s_CommandR;
    float s_StartX, s_StartR;
    int s_MoveSign;

    /// <summary>Where the food is. It can't be rolled on beyond the left or the right.</summary>
    public eINGRED_POS s_IngredPos { get; private set; }

    /// <summary>Whoever hasn't rolled on by now may be trying the way that is barred.</summary>
    bool NeedsRollBack => Task == Tip.Roll && s_IngredPos != CENTER && s_MoveFlag == 0 && s_Cnt >= PATIENCE;

    void BeginRolling()
    {
        s_IngredPos = CENTER;
        AwaitSwipe();
    }

    void AwaitSwipe()
    {
        if (s_IngredPos != R) s_CommandR ??= Swipe(Rightwards);
        if (s_IngredPos != L) s_CommandL ??= Swipe(Leftwards);
        if (s_YajiTask is { } old) old.Release();
        bool isInTheMiddle = s_IngredPos == CENTER;
        s_YajiTask = Reminder(isInTheMiddle ? s_YajiObj : s_LineYajiObj);
        s_YajiTask.Line360_MdlPos_3D(
            s_IngredObj, isInTheMiddle ? MG_LINE_PAT_SLIDE : MG_LINE_PAT_YAJI_S, new(0, s_IngredPos == L ? 270 : 90, 0));
    }

    qzTouchCheck_Line Swipe(float direction) =>
        qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, s_IngredObj, direction, false);

    void Roll()
    {
        if (s_MoveFlag == 1) RollOn();
        else if (IsSwiped(ref s_CommandL)) BeginRoll(s_IngredPos - 1, sign: 1);
        else if (IsSwiped(ref s_CommandR)) BeginRoll(s_IngredPos + 1, sign: -1);
        else (s_Cnt, _isHeld) = (s_Cnt + qzSysDef.qzCOUNT_UP(), IsTouched);
    }

    static bool IsSwiped(ref qzTouchCheck_Line? swipe)
    {
        if (swipe?.qzCheckLineCommand() != LINE_MOVE_FLAG_COMMAND) return false;

        Forget(ref swipe);
        return true;
    }

    static void Forget(ref qzTouchCheck_Line? swipe)
    {
        swipe?.qzReleaseLineCommandTask();
        swipe = null;
    }

    void BeginRoll(eINGRED_POS to, int sign)
    {
        // The other swipe begins anew where the food comes to rest.
        Forget(ref s_CommandL);
        Forget(ref s_CommandR);
        (s_IngredPos, s_MoveSign, s_MoveFlag, s_Cnt, _isHeld) = (to, sign, 1, 0, true);
        (s_StartX, s_StartR) = (s_IngredObj.LocalPosition.X, s_IngredObj.LocalAngles.Z);
        SoundManager.playSE(SE.SE_KYOTSU_KOROGASU);
        eff_PT_smoke_13.Entry(p_MabusiPartData, s_IngredObj.Position, true);
    }

    void RollOn()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), KOROGASI_ANIM_CNT);
        float share = s_Cnt / KOROGASI_ANIM_CNT;
        float height = p_IngredSetDiv.Y + s_IngredData.p_DivY + s_IngredData.RollHeight * Maths.Sin(180 * share);
        s_IngredObj.LocalPosition =
            new(s_StartX + share * p_IngredMoveX * s_MoveSign, height, s_IngredObj.LocalPosition.Z);
        s_IngredObj.LocalAngles = s_IngredObj.LocalAngles.WithZ(s_StartR - share * 180 * s_MoveSign);
        if (s_Cnt < KOROGASI_ANIM_CNT) return;

        (s_Cnt, s_MoveFlag) = (0, 0);
        s_IngredObj.GetInTree<Jelly>()?.Slap(LandingSquash);
        s_CommandRatio = ++s_CommandNum / (float)p_RollCommandNum;
        if (s_CommandNum < p_RollCommandNum) AwaitSwipe();
        else Finish();
    }
}
