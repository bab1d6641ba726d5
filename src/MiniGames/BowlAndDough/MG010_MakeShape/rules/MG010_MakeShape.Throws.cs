using static Kelu.MiniGames.MG010.MG010_HAND_KIND;
using static Kelu.MiniGames.MG010.MG010_MOVE_;

namespace Kelu.MiniGames.MG010;

// From hand to hand. Pairs of values that end in Min and Max are blended by the speed ratio.
sealed partial class MG010_MakeShape
{
    const int NORMAL_SCORE = 400, PLUS_SCORE = 200, CHALLENGE_PLUS_TIME = 800;
    const float CHALLENGE_BONUS_TIME = 400, CHALLENGE_SCORE_TIME = 1380;
    const float PZ_EFFECT_R = 290, PZ_EFFECT_L = 70, DIV_Y_CLEAR_EFFECT = -5;
    const float MOVE_EFFECT_SIZE_XZ = 2, MOVE_EFFECT_SIZE_Y = 4, DIV_X_MOVE_EFFECT = 1, DIV_Y_MOVE_EFFECT = 2.5f;
    const float MOVE_EFFECT_SPD_MIN = 1, MOVE_EFFECT_SPD_MAX = 1.5f;

    static readonly HastePoints s_points = new(NORMAL_SCORE, PLUS_SCORE, CHALLENGE_SCORE_TIME) { CountsItself = true };

    /// <summary>The seconds of the slowest and of the quickest flight.</summary>
    public float p_ThrowCnt_Max, p_ThrowCnt_Min;

    /// <summary>So many catches lead to full speed.</summary>
    public float p_CommandSpdMax;
    public float p_HandSpdMin, p_HandSpdMax;

    /// <summary>The frames of waiting before speed is lost, and those in which all of it goes.</summary>
    public float p_SpdLvUpCntMin, p_SpdLvUpCntMax, p_ResetSpdCnt;

    /// <summary>Templates: the circle around a finished patty, the speed lines, the spray of a catch.</summary>
    public SceneObject p_MaruPartData = null!, p_MoveEffect = null!, p_CatchEffectData = null!;

    float s_NowSpdRatio, s_CommandSpdCnt, s_ScoreCnt;

    /// <summary>How often this lump was caught.</summary>
    public int s_CommandCnt { get; private set; }

    /// <summary>The last flight can't be thrown back, so a tap in the player's rhythm could only spoil it.</summary>
    bool IsLastFlight => s_MoveFlag == MEAT_THROW_MOVE && s_CommandCnt + 1 >= p_ClearCommandNum;

    Vector3 Centre => (s_MeatPos[(int)L] + s_MeatPos[(int)R]) / 2;

    (bool Left, bool Right) ReadTaps() => s_MoveFlag is MEAT_THROW_COMMAND or MEAT_THROW_MOVE && !IsLastFlight
        ? (ReadTap(p_Hand_L, p_Touch_L), ReadTap(p_Hand_R, p_Touch_R))
        : default;

    bool ReadTap(MG010_Hand hand, SceneObject area)
    {
        if (!hand.CheckTouch() && !qzCommon.chkTPcellJust_Camera(area, p_Camera)) return false;

        hand.SetThrowAnim(float.Lerp(p_HandSpdMin, p_HandSpdMax, s_NowSpdRatio));
        if (s_MoveFlag == MEAT_THROW_COMMAND && hand != Holder) SoundManager.playSE(SE.SE_KIJI_NOBASU);
        else GripSound.Play();
        return true;
    }

    MG010_MOVE_ AwaitThrow(bool isHolderTapped)
    {
        s_CommandSpdCnt += qzSysDef.qzCOUNT_UP();
        if (s_CommandSpdCnt >= float.Lerp(p_SpdLvUpCntMin, p_SpdLvUpCntMax, s_NowSpdRatio))
        {
            s_NowSpdRatio = Math.Max(s_NowSpdRatio - qzSysDef.qzCOUNT_UP() / p_ResetSpdCnt, 0);
        }

        return isHolderTapped ? ThrowMeatFunc() : LetLumpSlip();
    }

    MG010_MOVE_ FollowFlight()
    {
        bool hasLanded = !Lump.CheckThrowMove();
        if (Holder.Get_HandOpenFlag()) return hasLanded ? Hold() : MEAT_THROW_MOVE;
        if (!hasLanded && !Holder.Get_HitFlag()) return MEAT_THROW_MOVE;
        if (IsLastFlight || !Holder.Get_ReThrowOKFlag()) return BounceOff();

        ChachMeatFunc();
        return ThrowMeatFunc();
    }

    MG010_MOVE_ Hold()
    {
        ChachMeatFunc();
        return s_CommandCnt >= p_ClearCommandNum ? FinishPatty() : MEAT_THROW_COMMAND;
    }

    MG010_MOVE_ ThrowMeatFunc()
    {
        var catcher = s_NowCheckHand == R ? L : R;
        float seconds = Math.Max(float.Lerp(p_ThrowCnt_Max, p_ThrowCnt_Min, s_NowSpdRatio), p_ThrowCnt_Min);
        Lump.SetStartThrow(s_MeatPos[(int)catcher], seconds, s_NowSpdRatio, catcher == L ? PZ_INGRED_L : PZ_INGRED_R);
        SetHandsSolid(true);
        if (s_NowSpdRatio > 0.5f) ShowSpeedLines(strength: (s_NowSpdRatio - 0.5f) * 2);

        (s_CommandSpdCnt, s_PreNGAnimFlag, s_NowCheckHand) = (0, false, catcher);
        return MEAT_THROW_MOVE;
    }

    void ChachMeatFunc()
    {
        SetHandsSolid(false);
        ForgetContacts();
        s_CommandCnt++;
        s_NowSpdRatio = Math.Min(s_NowSpdRatio + 1 / p_CommandSpdMax, 1);
        Lump.ChangeModel(s_CommandCnt, p_ClearCommandNum);
        Lump.Slap();
        Holder.Give();
        SoundManager.playSE(SE.SE_KATACHIWOTSUKURU);

        var spray = qzParticle.Entry(p_CatchEffectData, Lump.GetPos(), in_bAutoKill: true);
        qzParticle.SetRotate(spray, new(0, 0, s_NowCheckHand == R ? PZ_EFFECT_R : PZ_EFFECT_L));
        qzParticle.SetEmitterSpeed(spray, 2 + 2 * s_NowSpdRatio);
        qzParticle.SetEmitterLifeTime(spray, 1 / (1 + s_NowSpdRatio));
        qzParticle.SetEmitterScale(spray, 1 + 0.2f * s_NowSpdRatio);
    }

    MG010_MOVE_ FinishPatty()
    {
        qzParticle.Entry(p_MaruPartData, Centre + DIV_Y_CLEAR_EFFECT * Vector3.UnitY, in_bAutoKill: true);
        SoundManager.playSE(SE.SE_JYOUCHU_MARU_HYOUJI);
        MG_Count.plusMgCnt();
        s_ClearNum++;
        StartOver();
        Score();
        return CLEAR_ANIM;
    }

    /// <summary>Points, combo and added time, all of which count only in a challenge.</summary>
    void Score()
    {
        bool isQuick = s_ScoreCnt <= CHALLENGE_BONUS_TIME;
        s_points.Add(isQuick, s_ScoreCnt, CHALLENGE_PLUS_TIME);
        if (isQuick && IsChallenge) s_EffectTask.EntryPTLightEx(Lump.Object);
    }

    void ShowSpeedLines(float strength)
    {
        var lines = eff_EF_Move.SetInit(p_MoveEffect);
        lines.At(Centre + Scatter(DIV_X_MOVE_EFFECT, strength * DIV_Y_MOVE_EFFECT))
            .Turned(0, 0, s_NowCheckHand == R ? 0 : 180)
            .Scaled(MOVE_EFFECT_SIZE_XZ, MOVE_EFFECT_SIZE_Y, MOVE_EFFECT_SIZE_XZ);
        eff_EF_Move.GetJS(lines)!.SetAnimSpd(float.Lerp(MOVE_EFFECT_SPD_MIN, MOVE_EFFECT_SPD_MAX, strength));
    }

    static Vector3 Scatter(float x, float y) => new(Chance.Range(-x, x), Chance.Range(-y, y), 0);

    void StartOver() => (s_Cnt, s_CommandCnt, s_CommandSpdCnt, s_NowSpdRatio, s_PreNGAnimFlag) = (0, 0, 0, 0, false);

    void SetHandsSolid(bool solid)
    {
        p_Hand_L.SetHitCheckFlag(solid);
        p_Hand_R.SetHitCheckFlag(solid);
    }

    void ForgetContacts()
    {
        p_Hand_L.SetHitFlagOFF();
        p_Hand_R.SetHitFlagOFF();
    }
}
