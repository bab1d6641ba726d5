using static Kelu.Game.ROLL_MOVE_FLAG_;
using static Kelu.MiniGames.MG297.MOVE_SOFTCREAM_;

namespace Kelu.MiniGames.MG297;

// The cream follows the finger, as long as that keeps turning and doesn't race.
sealed partial class MG297_Softcream
{
    public const float SOFTCREAM_START_COMMAND_ANGLE = 45;

    const float SOFTCREAM_START_COMMAND_CHECK_ANGLE_DIV = 72, SOFTCREAM_2D_COMMAND_CHECK_R = 240, FullTurn = 360;
    const float SOFTCREAM_COMMAND_LIMIT_SPD = 25, SOFTCREAM_COMMAND_LIMIT_DIV_SPD = 2, SOFTCREAM_COMMAND_NOT_MOVE_SPD = 2;
    const float s_fInputSpdOverCntMax = 3.25f;
    const float SOFTCREAM_INGRED_NOT_MOVE_CHECK_CNT_FIRST = 180, SOFTCREAM_INGRED_NOT_MOVE_CHECK_CNT = 120;

    /// <summary>Turns the guide, whose picture begins at 60°, to where a stroke must start.</summary>
    const float SOFTCREAM_YAJI_ANGLE = 60 - SOFTCREAM_START_COMMAND_ANGLE;

    /// <summary>Brings the guide to the width of the cream.</summary>
    const float GuideSize = 1.3f;

    qzTouchCheck_Roll s_CommandTask = null!;
    Color s_Filling;
    Rope s_Rope = null!;
    Vector3 s_PreCenterPos;
    int s_OneMakeNum;
    float s_SpdOverCnt, s_NotMoveCnt, s_PreCommandR;
    bool s_TouchStartFlag, s_RollStartFlag;

    /// <summary>For how many frames the bag has been held without turning, or nearly so.</summary>
    float _heldStill;

    /// <summary>How far the present turn has got, in degrees.</summary>
    public float Turned => s_PreCommandR;

    bool IsTouched => s_CommandTask.qz_CheckRollCommandTouch();

    float NotMoveLimit => s_RollStartFlag ? SOFTCREAM_INGRED_NOT_MOVE_CHECK_CNT : SOFTCREAM_INGRED_NOT_MOVE_CHECK_CNT_FIRST;

    void SetSoftcreamCommand()
    {
        var centre = p_Camera.WorldToScreen(s_Locator.Position);
        s_CommandTask = qzTouchCheck_Roll.SetTask(Object, centre.X, centre.Y, SOFTCREAM_2D_COMMAND_CHECK_R,
            SOFTCREAM_START_COMMAND_ANGLE, SOFTCREAM_START_COMMAND_CHECK_ANGLE_DIV, false, false);
        s_CommandTask.qzSetRollCommandRecordFlag(true);
        s_CommandTask.qzSetRollCommands_LockAngle(ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_R);
        s_CommandTask.qzSetRollCheckMoveAngle(FullTurn);
        PlaceArrow();
    }

    void PlaceArrow() => s_YajiData.Line360_3D(
        s_Locator.Position, MG_LINE_PAT_NO.MG_LINE_PAT_ROLL, new(0, s_PreCommandR + SOFTCREAM_YAJI_ANGLE, 0));

    void SetSoftcreamIngredModel()
    {
        var layer = s_IngredData.AddTurn(s_Locator, s_OneMakeNum, s_Filling);
        s_Rope = layer.GetInTree<Rope>()!;
        s_Rope.To = 0;
        s_Layers.Add(layer);
    }

    void Swirl()
    {
        float step = qzSysDef.qzCOUNT_UP();
        bool turns = false;
        switch (s_CommandTask.s_MoveFlag)
        {
            case ROLL_MOVE_FLAG_JUST_TOUCH: TouchCream(); break;
            case ROLL_MOVE_FLAG_TOUCH_MOVE when step > 0: turns = FollowFinger(step); break;
            case ROLL_MOVE_FLAG_JUST_RELEASE: LetGo(); break;
            case ROLL_MOVE_FLAG_COMMAND:
                CompleteTurn();
                turns = true;
                break;
        }

        if (s_MoveFlag != ROLL_COMMAND || step == 0) return;
        if (turns || !s_TouchStartFlag) StopDripping();
        else Drip(step);
        s_PreCenterPos = s_Nozzle.Position;
    }

    void TouchCream()
    {
        if (!s_TouchStartFlag) SoundManager.playSEone(SE.SE_WD1_KYOTSU_HALF_CUT);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        s_TouchStartFlag = true;
        s_PreCommandR = MathF.Abs(s_CommandTask.GetCommandAllRot());
    }

    /// <summary>Whether the finger turns, and not too slowly.</summary>
    bool FollowFinger(float step)
    {
        float turned = MathF.Abs(s_CommandTask.GetCommandAllRot()), speed = MathF.Abs(turned - s_PreCommandR) / step;
        bool isTooFast = speed > SOFTCREAM_COMMAND_LIMIT_SPD + SOFTCREAM_COMMAND_LIMIT_DIV_SPD * s_OneMakeNum;
        s_SpdOverCnt = isTooFast ? s_SpdOverCnt + step : 0;
        s_PreCommandR = turned;
        Grow(turned / FullTurn);
        if (s_SpdOverCnt >= s_fInputSpdOverCntMax)
        {
            FlingBag();
            return false;
        }

        s_RollStartFlag |= !isTooFast && speed > 0;
        bool turns = !isTooFast && speed >= SOFTCREAM_COMMAND_NOT_MOVE_SPD;
        if (turns) SoundManager.playSEoneShot(SE.SE_PIZZA_KIJI_NOBASU_MAWASU);
        return turns;
    }

    void Grow(float share)
    {
        s_Rope.To = share;
        s_Nozzle.Position = s_Rope.Object.PointToWorld(s_Rope.Tip) + new Vector3(0, 0.5f * SoftSwirl.Thickness, 0);
    }

    /// <summary>The next stroke must start near the end of this one.</summary>
    void LetGo()
    {
        PlaceArrow();
        s_CommandTask.qzSetRollCheckStartAngle(qzMath.qzMath_RoundDeg(SOFTCREAM_START_COMMAND_ANGLE - s_PreCommandR));
    }

    void CompleteTurn()
    {
        Grow(1);
        s_Rope.Object.Add<Jelly>().Slap(0.16f);
        (s_PreCommandR, s_SpdOverCnt) = (0, 0);
        s_OneMakeNum++;
        if (s_OneMakeNum < s_IngredData.IngredSetNum)
        {
            SoundManager.playSEone(SE.SE_WD1_MG088_BALLOON_BOYON);
            SetSoftcreamIngredModel();
            return;
        }

        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        EndCommand();
        StopDripping();
        qzMoveCamera.Entry_Kill(p_Camera, NEAR_CAMERA_DATA, SOFTCREAM_CLEAR_CAMERA_ANIM_CNT);
        s_MoveFlag = ROLL_OK_ANIM;
    }

    void EndCommand()
    {
        s_CommandTask.qzReleaseRollCommandTask();
        (s_Cnt, s_SpdOverCnt) = (0, 0);
    }

    void StopDripping()
    {
        (s_NotMoveCnt, _heldStill) = (0, 0);
        s_Drip.Scaled(0);
    }

    /// <summary>While nobody turns, a drop forms at the nozzle, and falls in the end.</summary>
    void Drip(float step)
    {
        bool isShown = s_NotMoveCnt >= NotMoveLimit / 2;
        s_NotMoveCnt += step;
        _heldStill = IsTouched ? _heldStill + step : 0;
        s_Drip.Scaled(Math.Min(s_NotMoveCnt / NotMoveLimit, 1));
        s_Drip.Position = s_Nozzle.Position - new Vector3(0, DIV_Y_SOFTCREAM_ITEM, 0);
        if (!isShown && s_NotMoveCnt >= NotMoveLimit / 2) PlaceArrow();
        if (s_NotMoveCnt < NotMoveLimit) return;
        qzDebug.Report($"失敗 移動なし {s_NotMoveCnt}[{NotMoveLimit}]");
        _failure = s_CommandTask.TurnsWrongWay ? Tip.OtherWay : Tip.TooSlow;
        EndCommand();
        s_Drip.Get<Animator>()!.Play(Squeezer.DripState);
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_BECHA);
        s_MoveFlag = ROLL_NG_ANIM;
    }

    void FlingBag()
    {
        qzDebug.Report($"Fast Limit Over NG\n{s_SpdOverCnt}[{s_fInputSpdOverCntMax}]");
        EndCommand();
        StopDripping();
        var way = s_Nozzle.Position - s_PreCenterPos;
        s_MoveR = Maths.Atan2(way.Z, way.X);
        eff_Gusha.Entry(p_GushaData, SeenLocator, eff_Gusha.UntilTakenAway);
        SoundManager.playSEone(SE.SE_EVENT_IKI_FUKU);
        _failure = Tip.TooFast;
        s_MoveFlag = ROLL_NG_FUTTOBI_ANIM;
    }
}
