using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG065.MG065_TOUCH;

namespace Kelu.MiniGames.MG065;

// The fan: every swing stores up time for the paddle, which runs down whatever the player does.
sealed partial class MG065_Sumeshi
{
    /// <summary>In frames: what a swing stores, what frees the paddle, and the most that can be stored.</summary>
    const float PLUS_TIME = 30, Enough = 250, LIMIT_TIME_SYAMOJI = 500;

    const float MOVE_ANIM_CNT = 30, FlightHeight = 4;

    /// <summary>
    /// A swing from the tub's side to the other one, and back, counts as well: up to here, from here on, and so far at least.
    /// </summary>
    const float UCHIWA_TOP = 5, UCHIWA_UNDER = 11, UCHIWA_GOAL = 5;

    static readonly Vector3 UCHIWA_F_POSITION = new(34, 10, 5), UCHIWA_ROTATION = new(-20, -35, 40);

    task_ModelCircleJump s_MovingTask = null!;
    task_TouchShakeLoop s_ShapeLoop = null!;
    eTOUCH_SHAKE_LOOP_VEC s_TouchVec;
    MG065_TOPBOTTOM s_PrevHit;
    float s_TimeCounter;

    /// <summary>The fan has come, and the paddle must be earned; it is locked at present.</summary>
    bool s_FirstChangeFlag, s_StopRiceFlag;

    /// <summary>Beside the tub, or before its rim in a narrow window.</summary>
    static Vector3 UCHIWA_POSITION => new(float.Lerp(12.2f, 15.5f, MiniGameStage.RoomAtSides), 16, 8.5f);

    static Camera p_Camera => qzModel_CameraMain.Get_clsCamera()!;

    void BringFan()
    {
        s_StageFlag = MG065_STAGE.ANIM;
        s_SyamojiObj.Active = false;
        s_Uchiwa.Object.Active = true;
        s_ShapeLoop = task_TouchShakeLoop.EntryTask(s_Uchiwa.Object, p_Camera, eTOUCH_SHAKE_LOOP_MODE.UD)!;
        s_MovingTask = task_ModelCircleJump.Entry(s_Uchiwa.Object, UCHIWA_POSITION, FlightHeight, MOVE_ANIM_CNT)!;
    }

    void BeginFanning()
    {
        s_StageFlag = MG065_STAGE.NONE;
        s_FirstChangeFlag = s_StopRiceFlag = true;
        s_YajiUD.Line360_3D(s_Uchiwa.Object.Position, MG_LINE_PAT_SLIDE, new(90, 0, 0));
    }

    void Swing(TPData touch)
    {
        MoveFan(touch);
        SwingAcross(OnGround(touch, height: 0));
        if (s_ShapeLoop.GetTask_Vec() == s_TouchVec) return;

        s_TouchVec = s_ShapeLoop.GetTask_Vec();
        ChargeTime();
    }

    void SwingAcross(Vector3 place)
    {
        if (MathF.Abs(place.X - s_StartVector.X) < UCHIWA_GOAL) return;
        var side = place.X >= UCHIWA_UNDER ? MG065_TOPBOTTOM.BOTTOM : place.X <= UCHIWA_TOP ? MG065_TOPBOTTOM.TOP : s_PrevHit;
        if (side == s_PrevHit) return;

        (s_StartVector, s_PrevHit) = (place, side);
        ChargeTime();
    }

    /// <summary>It follows the finger up and down.</summary>
    void MoveFan(TPData touch)
    {
        var fan = s_Uchiwa.Object.Position;
        var ray = p_Camera.ScreenRay(touch.Point);
        s_Uchiwa.Lift = ray.Origin.Y + ray.Direction.Y * Vector3.Distance(ray.Origin, fan) - fan.Y;
    }

    void PutFanDown()
    {
        s_ShapeLoop.ResetTask();
        s_TouchVec = s_ShapeLoop.GetTask_Vec();
    }

    void ChargeTime()
    {
        s_TimeCounter += PLUS_TIME;
        if (s_TimeCounter > Enough && s_StopRiceFlag)
        {
            s_StopRiceFlag = false;
            s_Smoke.SetStop();
        }

        s_TimeCounter = Math.Min(s_TimeCounter, LIMIT_TIME_SYAMOJI);
    }

    void RunDown()
    {
        if (s_TimeCounter <= 0) return;
        s_TimeCounter -= qzSysDef.qzCOUNT_UP();
        if (s_TimeCounter > 0) return;

        s_TimeCounter = 0;
        s_StopRiceFlag = true;
        s_SyamojiObj.Active = false;
        s_Smoke.SetNormal();
    }
}
