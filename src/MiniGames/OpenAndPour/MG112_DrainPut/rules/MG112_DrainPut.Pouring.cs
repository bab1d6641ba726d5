using static Kelu.MiniGames.MG112.MG112_MOVE_COMMAND_FLAG;

namespace Kelu.MiniGames.MG112;

enum MG112_MOVE_COMMAND_FLAG { TOUCH_COMMAND, MOVE_COMMAND }

// The bowl in the player's hand, and what runs out of it.
sealed partial class MG112_DrainPut
{
    const int SE_MULTI_NUM = 2;
    const float NAME_MOVE_R_SPD = 5, NABE_MOVE_R_MAX = 270, NABE_MOVE_R_WATER_START = 310, NABE_MOVE_R_MIN = 360;
    const float WATER_SPD_MIN = 5, WATER_POWER_CHANGE_SPD = 0.05f, WATER_SPD_LOW = 1.5f, WATER_SPD_MAX = 90;
    const float WATER_SIZE_LOW = 0.5f, WATER_SIZE_MAX = 1;
    const float FullBowl = 0.72f, LeastInBowl = 0.3f;

    const float SharePouring = (NABE_MOVE_R_MIN - NABE_MOVE_R_WATER_START) / (NABE_MOVE_R_MIN - NABE_MOVE_R_MAX);

    /// <summary>By this share of the pivot's turn the bowl itself stays behind, so that one always sees into it.</summary>
    const float HeldBack = 0.5f;

    static readonly Vector3 StreamPush = new(16, 0, 0);

    MG112_MOVE_COMMAND_FLAG s_CommandFlag;
    TouchTurn _turn = null!;
    float s_NowWaterPower, _angle = NABE_MOVE_R_MIN;
    bool s_WaterInFlag;

    /// <summary>Moves the bowl and its stream by a frame.</summary>
    /// <returns>How strongly it pours, from 0 to 1.</returns>
    float RunBowl(bool canTouch, bool isStill = false)
    {
        float target = canTouch ? FollowTouch() : isStill ? _angle : NABE_MOVE_R_MIN;
        if (!canTouch) AwaitMould();
        float frames = qzSysDef.qzCOUNT_UP();
        _angle = Maths.MoveTowards(_angle, target, NAME_MOVE_R_SPD * frames);
        _pivot.LocalAngles = new(0, 0, _angle);
        _lean.LocalAngles = new(0, 0, HeldBack * (NABE_MOVE_R_MIN - _angle));
        float power = Maths.Clamp01((NABE_MOVE_R_WATER_START - _angle) / (NABE_MOVE_R_WATER_START - NABE_MOVE_R_MAX));
        s_NowWaterPower = Maths.MoveTowards(s_NowWaterPower, power, WATER_POWER_CHANGE_SPD * frames);
        if (float.Lerp(WATER_SPD_LOW, WATER_SPD_MAX, s_NowWaterPower) < WATER_SPD_MIN)
        {
            StopWater();
            return 0;
        }

        if (!s_WaterInFlag)
        {
            s_WaterInFlag = true;
            for (int i = 0; i < SE_MULTI_NUM; i++) SoundManager.playLoopSE(SE.SE_KYOTSU_WINE_SOSOGU);
        }

        s_WaterObj.Flow = float.Lerp(WATER_SIZE_LOW, WATER_SIZE_MAX, s_NowWaterPower);
        s_WaterObj.Ground = _filling.Surface.Y;
        if (s_WaterObj.Lands) _filling.Splash(s_WaterObj.Landing);
        return s_NowWaterPower;
    }

    /// <summary>A quarter turn about the lip of the bowl tips it over.</summary>
    float FollowTouch()
    {
        if (s_CommandFlag == TOUCH_COMMAND)
        {
            if (!qzCommon.chkTPcell_Camera(_bowl, p_Camera)) return NABE_MOVE_R_MIN;
            TakeHold();
        }

        if (qzInput.GetTpDat().m_bTouchOn)
            return float.Lerp(NABE_MOVE_R_MIN, NABE_MOVE_R_MAX, _turn.Share);

        s_CommandFlag = TOUCH_COMMAND;
        // It was tipped far enough, but not for long enough to pour.
        if (s_InWaterNumAll == 0 && _turn.Share > SharePouring) Caption.Say(Tip.More);
        SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_OKU);
        SoundManager.playSE(SE.SE_KIJI_NOBASU);
        return NABE_MOVE_R_MIN;
    }

    /// <summary>Who takes hold of the bowl before the next mould is there has turned it when that comes.</summary>
    void AwaitMould()
    {
        if (qzCommon.chkTPcellJust_Camera(_bowl, p_Camera)) TakeHold();
        else if (!qzInput.IsTpDat()) s_CommandFlag = TOUCH_COMMAND;
    }

    void TakeHold()
    {
        s_CommandFlag = MOVE_COMMAND;
        _turn.Begin();
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_MOTU);
    }

    void StopWater()
    {
        s_WaterObj.Flow = 0;
        if (!s_WaterInFlag) return;
        s_WaterInFlag = false;
        SoundManager.stopSE(SE.SE_KYOTSU_WINE_SOSOGU, 0.1f);
    }
}
