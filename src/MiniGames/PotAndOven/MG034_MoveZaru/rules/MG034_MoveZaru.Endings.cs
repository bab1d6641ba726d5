/*
 * Drives the game as a chain of steps: Play runs the method of the current step and stores the
 * step it returns. Pouring ends in LastAnimFunc once enough pieces are out and none is flying. If
 * the water is gone first, RunDry leads through a wait, Lift and TurnOver to KnockOut, where taps
 * throw the remaining pieces, and AwaitPieces joins the same ending. LastAnimFunc goes straight to
 * END below p_VeryGoodNum, otherwise through the camera move and Celebrate.
 */
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG034.MG034_MOVE_FLAG;
using static Kelu.MiniGames.MG034.MG034_MoveZaru_Data;

namespace Kelu.MiniGames.MG034;

// The steps of the game: pouring, knocking out what is left in the dry pot, and the close look at the colander.
sealed partial class MG034_MoveZaru
{
    const float NOWATER_GUSHA_CNT = 90, NOWATER_MOVE_NABE_CNT = 30, ONE_WAVE_CNT = 10, INGRED_FORCE_GOOD = 30;
    const float LAST_CAMERA_ANIM_CNT = 30, LAST_END_WAIT_CNT = 60, KIRA_W = 350, KIRA_H = 250, CIRCLE_KIRA_NUM = 20;

    /// <summary>The pot turned over, and where its pivot is then, as seen from the colander.</summary>
    const float UpsideDown = 180;
    static readonly Vector3 AboveColander = new(-12.1f, 13.5f, 0), Mouth = new(0, 8, 0);

    static readonly Vector3 WAVE = new(1, 0, 0), CloseUp = new(0, 2.5f, 0);
    const float CloseDistance = 84;

    /// <summary>
    /// The waits and TurnOver share this count, so a timed step needs it back at zero before it
    /// starts.
    /// </summary>
    float s_Cnt;
    Vector3 _start;
    qzMoveCamera s_CameraTask = null!;

    public MG034_MOVE_FLAG s_MoveFlag { get; private set; }

    /// <summary>
    /// The first arm that fits wins, so Less must stand before Good: water that overshoots can also
    /// be fast enough. In an almost dry pot the power is at most 0.1, which gives a speed of 1 + 89
    /// * 0.1 = 9.9; that could not reach WATER_SPD_INGRED, hence the lower bound there.
    /// </summary>
    public Tip? Advice => s_MoveFlag switch
    {
        MAIN_FUNC when IsAllOut || s_RemainderWater == 0 => null,
        MAIN_FUNC when !_isHeld || _angle == NABE_MOVE_R_MIN => Tip.Tilt,
        MAIN_FUNC when FliesPast => Tip.Less,
        MAIN_FUNC when _speedToCome >= (IsAlmostDry ? WATER_SPD_MIN : WATER_SPD_INGRED) => Tip.Good,
        MAIN_FUNC => s_WaterInFlag && _speed >= _speedToCome ? Tip.More : Tip.Tilt,
        NOWATER_GUSHA or NOWATER_MOVE_NABE => Tip.Empty,
        NOWATER_COMMAND => Tip.Knock,
        _ => null,
    };

    public override int Done => s_ClearNum;

    protected override int Goal => p_VeryGoodNum;

    protected override bool IsBusy => s_IngredTask.Count > 0 || s_MoveFlag is not (MAIN_FUNC or NOWATER_COMMAND or END);

    protected override bool IsOver => s_MoveFlag == END;

    protected override void Play()
    {
        // A step whose wait is not over falls through to the last arm, which keeps it.
        s_MoveFlag = s_MoveFlag switch
        {
            MAIN_FUNC => MainFunc_MoveZaru(),
            NOWATER_GUSHA when HasWaited(NOWATER_GUSHA_CNT) => Lift(),
            NOWATER_MOVE_NABE => TurnOver(),
            NOWATER_COMMAND => KnockOut(),
            NOWATER_END_ANIM => AwaitPieces(),
            LAST_CAMERA_ANIM when HasWaited(LAST_CAMERA_ANIM_CNT) => Celebrate(),
            LAST_END_WAIT when HasWaited(LAST_END_WAIT_CNT) => END,
            _ => s_MoveFlag,
        };
    }

    bool HasWaited(float frames) => FrameCounter.Reaches(ref s_Cnt, frames);

    MG034_MOVE_FLAG RunDry()
    {
        eff_Gusha.Entry(_gusha, qzModel_Matrix.Get_ScreenTranse(p_NabeRollCenterObj));
        // MainFunc_MoveZaru does not run in the steps that follow, so nothing there would silence
        // the loop or end the splash.
        StopWater();
        return NOWATER_GUSHA;
    }

    MG034_MOVE_FLAG Lift()
    {
        _start = p_NabeBaseModel.Position;
        return NOWATER_MOVE_NABE;
    }

    MG034_MOVE_FLAG TurnOver()
    {
        // The cap makes share end at exactly 1, so the pot stops right on its goal.
        s_Cnt = MathF.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), NOWATER_MOVE_NABE_CNT);
        float share = s_Cnt / NOWATER_MOVE_NABE_CNT;
        var goal = p_ZaruBaseObj.Position + AboveColander;
        // The sine adds an arc: 8 units up at half way, nothing at either end.
        p_NabeBaseModel.Position = Vector3.Lerp(_start, goal, share) + Vector3.UnitY * (8 * Maths.Sin(180 * share));
        Tilt(float.Lerp(_angle, UpsideDown, share), 0);
        if (share < 1) return NOWATER_MOVE_NABE;

        s_Cnt = 0;
        s_TouchYajiTask.Line_MdlPos(p_TouchEndPosObj, MG_LINE_PAT_TOUCH);
        return NOWATER_COMMAND;
    }

    MG034_MOVE_FLAG KnockOut()
    {
        IngredDataListFunc();
        if (qzCommon.chkTPcellJust_Camera(p_NabeModelObj, p_Camera))
        {
            Throw(p_NabeModelObj.PointToWorld(Mouth), new(0, -INGRED_FORCE_GOOD, 0));
            SoundManager.playSE(SE.SE_PAN_KIJI_TATAKU);
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA);
            task_ModelWarning.EntryPlay(p_NabeRollCenterObj, WAVE, ONE_WAVE_CNT);
        }

        return IsAllOut ? NOWATER_END_ANIM : NOWATER_COMMAND;
    }

    MG034_MOVE_FLAG AwaitPieces()
    {
        IngredDataListFunc();
        // A piece in flight can still decide the result, so the count is judged when none is left.
        return s_IngredTask.Count > 0 ? NOWATER_END_ANIM : LastAnimFunc();
    }

    /// <summary>The pot leaves, and the camera looks at what is in the colander.</summary>
    void LookAtColander()
    {
        var view = qzMoveCamera.GetCameraData(p_Camera);
        s_CameraTask = qzMoveCamera.Entry(
            p_Camera, CloseDistance, p_ZaruBaseObj.Position + CloseUp, view.m_Vec3Rot, LAST_CAMERA_ANIM_CNT)!;
        MG_IngredMove.Entry(p_NabeBaseModel, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH);
    }

    MG034_MOVE_FLAG LastAnimFunc()
    {
        if (s_ClearNum < p_VeryGoodNum) return END;

        LookAtColander();
        return LAST_CAMERA_ANIM;
    }

    MG034_MOVE_FLAG Celebrate()
    {
        s_CameraTask.Release();
        eff_PT_CircleKira.Entry(_kira, 0, 0, KIRA_H, KIRA_W, LAST_END_WAIT_CNT, CIRCLE_KIRA_NUM);
        return LAST_END_WAIT;
    }
}
