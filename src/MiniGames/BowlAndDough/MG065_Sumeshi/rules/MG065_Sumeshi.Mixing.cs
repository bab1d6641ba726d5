using static Kelu.MiniGames.MG065.MG065_STAGE;
using static Kelu.MiniGames.MG065.MG065_TOUCH;

namespace Kelu.MiniGames.MG065;

enum MG065_STAGE { NONE, ANIM, GOAL, SHINE, END }

/// <summary>What the finger holds.</summary>
enum MG065_TOUCH { NO_TOUCH, SYAMOJI, UCHIWA }

/// <summary>The side of the fan's last swing across: over the tub, or away from it.</summary>
enum MG065_TOPBOTTOM { NONE, TOP, BOTTOM }

// The paddle: every bit of way through the rice is a point, and the rice changes its look a few times on the way to the last.
sealed partial class MG065_Sumeshi
{
    const int CLEAR_MAX = 180, CUT_ANIM_CNT = 4, s_ChangeAnimCnt = CLEAR_MAX / CUT_ANIM_CNT;
    const float DISTANCE_GOAL = 4, RICE_RADIUS = 8, RICE_RATIO = 30;
    const float KIRA_CIRCLE_HEIGHT = 250, KIRA_CIRCLE_WIDTH = 250, KIRA_CIRCLE_FRAME = 30, AfterCircle = 60;
    const int KIRA_CIRCLE_MAX = 15, MeterSpeed = 2;

    /// <summary>The looks of the rice, with the one that the vinegar gives it.</summary>
    const int Looks = CUT_ANIM_CNT + 1;

    /// <summary>Lets the arrow reach over most of the rice.</summary>
    const float ArrowSize = 1.7f;

    /// <summary>At this height the finger is on the rice.</summary>
    const float RiceTop = 4.6f;

    /// <summary>Who swings the fan with short grips lets go before he could read that he should.</summary>
    const float ShortGrip = 0.4f;

    static readonly Vector3 RICE_CENTER = new(0, 0, 1.5f), RICE_ROTATION = new(0, 2, 0), s_SyamojiHeightAdjust = new(0, 2, 0);

    MG065_STAGE s_StageFlag;
    Vector3 s_StartVector, s_PrevMousePos;
    int s_RiceAnimNumber, s_MeterCnt;
    bool s_RotationFlag;
    float s_EndCnt, _graspedAt;

    public MG065_TOUCH s_Touch { get; private set; }

    /// <summary>The points so far.</summary>
    public override int Done => s_MeterCnt;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_StageFlag is GOAL or SHINE;

    public Tip? Advice =>
        s_StageFlag != MG065_STAGE.NONE ? null
        : s_StopRiceFlag ? s_Touch == SYAMOJI ? Tip.LetGo : Tip.Fan
        : s_Touch != UCHIWA ? Tip.Mix
        : Time.Now < _graspedAt + ShortGrip ? null : Tip.MixOn;

    protected override void Play()
    {
        // The paddle can be let go while the fan comes.
        if (s_StageFlag == ANIM && !qzInput.IsTpDat()) s_Touch = NO_TOUCH;

        switch (s_StageFlag)
        {
            case ANIM when s_MovingTask.IsEnd(): BeginFanning(); break;
            case GOAL when !s_Uchiwa.IsFanning: Praise(); break;
            case SHINE when FrameCounter.Reaches(ref s_EndCnt, KIRA_CIRCLE_FRAME + AfterCircle): s_StageFlag = END; break;
            case MG065_STAGE.NONE: Work(); break;
        }
    }

    void Work()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) LetGo();
        else if (s_Touch == NO_TOUCH) Grasp(touch);
        else if (s_Touch == UCHIWA) Swing(touch);

        RunDown();
        if (s_Touch == SYAMOJI && !s_StopRiceFlag) Mix(PlaceOf(touch));
        if (s_TimeCounter > 0 && !s_Uchiwa.IsFanning) s_Uchiwa.Fan();
    }

    void Grasp(TPData touch)
    {
        if (s_FirstChangeFlag && s_ShapeLoop.IsTask_InputOn())
        {
            s_Touch = UCHIWA;
            _graspedAt = Time.Now;
            Swing(touch);
        }
        else if (!s_StopRiceFlag && qzCommon.chkTPcell_Camera(Rice, p_Camera))
        {
            s_Touch = SYAMOJI;
            s_StartVector = s_PrevMousePos = PlaceOf(touch);
            s_SyamojiObj.Active = true;
            SoundManager.playSEone(SE.SE_SUMESHI_MAZERU);
        }
        else if (s_FirstChangeFlag && s_ShapeLoop.GetTask_Result() == eTOUCH_SHAKE_LOOP_RESULT.MOVE)
        {
            MoveFan(touch);
        }
    }

    void LetGo()
    {
        if (s_Touch == SYAMOJI) s_SyamojiObj.Active = false;
        else if (s_Touch == UCHIWA) PutFanDown();

        s_Uchiwa.Lift = 0;
        s_Touch = NO_TOUCH;
    }

    void Mix(Vector3 place)
    {
        s_SyamojiObj.LocalPosition = place.WithY(RiceTop - 2) + s_SyamojiHeightAdjust;
        s_RiceObj.Stir(Object.PointToWorld(s_PrevMousePos), Object.PointToWorld(place));
        s_PrevMousePos = place;
        while (s_StageFlag == MG065_STAGE.NONE && Vector3.Distance(place, s_StartVector) is >= DISTANCE_GOAL and var way)
        {
            // A long frame may hold the way of several.
            s_StartVector = Vector3.Lerp(s_StartVector, place, DISTANCE_GOAL / way);
            GetPoint(s_StartVector);
            if (s_MeterCnt >= CLEAR_MAX / 3 && !s_FirstChangeFlag) BringFan();
        }
    }

    void GetPoint(Vector3 place)
    {
        s_MeterCnt++;
        s_MeterTask.Set(s_MeterCnt, MeterSpeed);
        bool isLoose = s_RiceAnimNumber >= 3;
        if (!isLoose && s_MeterCnt % 2 == 0) SoundManager.playSEoneShot(SE.SE_KATA_OTOSU_OTOSU);
        else if (isLoose && s_MeterCnt % 4 == 0) SoundManager.playSEone(SE.SE_KYOTSU_DANGO_MARUKUSURU);
        var grains = qzParticle.Entry(s_RiceFragments, Object.PointToWorld(place + new Vector3(0, 5, 0)), true);
        qzParticle.SetEmitterRatio(grains, RICE_RATIO);

        if (s_MeterCnt % s_ChangeAnimCnt == 0) ChangeAnim();
        s_RotationFlag = !s_RotationFlag;
        Rice.LocalAngles = s_RotationFlag ? RICE_ROTATION : Vector3.Zero;
        if (s_MeterCnt < CLEAR_MAX) return;

        s_StageFlag = GOAL;
        s_SyamojiObj.Active = false;
    }

    void ChangeAnim() => s_RiceObj.Mixed = (float)++s_RiceAnimNumber / Looks;

    void Praise()
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(Rice);
        eff_PT_CircleKira.Entry(
            s_CircleKira, seen.X, seen.Y, KIRA_CIRCLE_HEIGHT, KIRA_CIRCLE_WIDTH, KIRA_CIRCLE_FRAME, KIRA_CIRCLE_MAX);
        s_StageFlag = SHINE;
    }

    /// <summary>Where a touch is on the rice, no further out than the paddle may go. The height is left out.</summary>
    Vector3 PlaceOf(TPData touch)
    {
        var way = OnGround(touch, RiceTop) - RICE_CENTER;
        return RICE_CENTER + way * Math.Min(RICE_RADIUS / Math.Max(way.Length(), 0.01f), 1);
    }

    /// <summary>What the finger is on at a height, which is left out.</summary>
    Vector3 OnGround(TPData touch, float height)
    {
        var ground = Object.PointToWorld(new(0, height, 0));
        var finger = qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.Point.X, touch.Point.Y, ground).m_vec3HitPosition;
        return Object.PointFromWorld(finger).WithY(0);
    }
}
