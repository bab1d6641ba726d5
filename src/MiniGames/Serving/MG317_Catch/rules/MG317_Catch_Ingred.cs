/*
 * Runs one piece through its steps, from waiting on the tray to lying on the pie. OnUpdate moves
 * it and trigger contacts note the pie, but two steps only wait for the game, which polls them: a
 * click waits for SetJunpStart, and a landing for SetGoalFunc or SetNGBoundFunc. A piece that
 * reaches the tray again is ready for the next click. One counter, s_Cnt, serves all steps, so
 * each change of step goes through Enter, which sets it to zero.
 */
using static Kelu.MiniGames.MG317.MG317_MOVE_INGRED;

namespace Kelu.MiniGames.MG317;

/// <summary>
/// The order matters: CheckNowMove and CheckOutWait compare steps by their position, with GOAL_ANIM
/// as the last that counts as moving.
/// </summary>
enum MG317_MOVE_INGRED
{
    INIT_WAIT, COMMAND, JUNP_UP_ANIM_WAIT, JUNP_UP_ANIM, JUNP_DOWN_ANIM, JUNP_DOWN_GOAL_WAIT, GOAL_ANIM, OUT_WAIT, OUT_ANIM, NONE,
}

/// <summary>
/// A piece that jumps when it is clicked. Coming down it lands on the pie, or on the tray again. The game judges where on the
/// pie; from there it hops to its own place.
/// </summary>
sealed class MG317_Catch_Ingred : Component, ITriggerListener
{
    /// <summary>The clips of <see cref="p_AnimData"/>.</summary>
    public const string Landing = "Landing", Bumping = "Bumping";

    public const float UP_MOVE_CNT = 30, P_Y_MOVE_TOP = 30;

    const float P_Y_START = 0, OUT_WAIT_CNT = 600, GOAL_ANIM_CNT = 20, NG_BOUND_CNT = 5, OUT_ANIM_CNT = 20;
    const float FALL_SPD_MAX_CNT = 20, FALL_SPD_MAX = -1, P_Y_NG_MOVE_TOP = 5, P_Y_GOAL_MOVE_TOP = 5, DIV_Y_HIT = 1.5f;
    const float JumpTurn = 540, FallTurn = 180;

    /// <summary>Just above the pie.</summary>
    const float HighestWithShadow = 26;

    const SE JumpSound = SE.SE_KYOTSU_TOBUOTO_HANYOU, RimSound = SE.SE_KYOTSU_CHAKUCHI1, CatchSound = SE.SE_WD1_KYOTSU_BOFUN;
    const SE TraySound = SE.SE_JYOUCHU_SOZAI_OKU, BumpSound = SE.SE_HOTDOG_SAUSAGE_OCHIRU;

    public SceneObject p_RotCenterObj = null!;
    public func_SaveAnimID p_AnimData = null!;

    Camera s_Camera = null!;
    eff_PT_LightEx s_LineKiraTask = null!;
    task_CellFade? s_FadeTask;
    float s_Cnt, s_StartY, s_TopY, s_UpCntMax;
    int s_UpRotNum;
    Vector3 s_StartPos, s_StartRot, s_AfterRot;
    bool s_OutFlag, s_OneMissFlag, s_OutWaitCheckFlag;

    public MG317_MOVE_INGRED s_MoveFlag { get; private set; }

    /// <summary>What went wrong with its last jump if it falls back onto the tray.</summary>
    public Tip Mishap { get; private set; }

    /// <summary>It waits on the tray.</summary>
    public bool IsReady => s_MoveFlag == COMMAND;

    static bool HasTimeRunOut => _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK);

    public static MG317_Catch_Ingred SetInit(
        SceneObject template, SceneObject parent, Camera camera, Vector3 place, eff_PT_LightEx light)
    {
        // The copy stays in INIT_WAIT, deaf to clicks, until SetStart.
        var piece = template.Copy(parent).At(place).Get<MG317_Catch_Ingred>()!;
        (piece.s_Camera, piece.s_LineKiraTask) = (camera, light);
        return piece;
    }

    public static void LoadSe() => SoundManager.loadSE(JumpSound, RimSound, CatchSound, TraySound, BumpSound);

    public void SetInAnim() => task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, OUT_ANIM_CNT);

    public void SetStart() => Enter(COMMAND);

    /// <summary>It is to leave the pie again after a while.</summary>
    public void SetOutStatus() => s_OutFlag = true;

    public void SetJunpStart()
    {
        // Holds unless the pie's plate or rim changes it on the way; the game reads it once the
        // piece is back on the tray.
        Mishap = Tip.Missed;
        Rise(P_Y_MOVE_TOP, UP_MOVE_CNT, qzRand.qzGetRand(2) == 0 ? -1 : 1, JumpSound);
    }

    /// <summary>Bounces off the rim.</summary>
    public void SetNGBoundFunc()
    {
        Mishap = Tip.Rim;
        // The top is a height, not a distance, hence the sum. It falls again from there and may
        // meet the pie once more, to be judged anew.
        Rise(Object.LocalPosition.Y + P_Y_NG_MOVE_TOP, NG_BOUND_CNT, 0, RimSound);
    }

    /// <summary>Hops to its place on the pie.</summary>
    public void SetGoalFunc(SceneObject? place, Vector3 placesScale)
    {
        // Read before the change of parent, which may alter it. The place is scaled to 0.8, so a
        // piece of local size 1 looks smaller on the pie.
        var size = Object.LocalScale;
        // As a child of the place it rides along with the swaying pie, and the hop starts where it
        // touched.
        Object.SetParent(place, keepWorldPose: true);
        Object.WithoutShadow();
        Object.LocalScale = size / placesScale;
        (s_StartPos, s_StartRot) = (Object.LocalPosition, Object.LocalAngles);
        s_AfterRot = new(Upright(s_StartRot.X), Upright(s_StartRot.Y), Upright(s_StartRot.Z));
        SoundManager.playSE(CatchSound);
        Enter(GOAL_ANIM);
    }

    public bool CheckJunpCommand() => s_MoveFlag == JUNP_UP_ANIM_WAIT;

    public bool CheckGoalIn() => s_MoveFlag == JUNP_DOWN_GOAL_WAIT;

    public bool CheckNowMove() => s_MoveFlag is >= JUNP_UP_ANIM_WAIT and <= GOAL_ANIM;

    /// <summary>It lies on the pie, or leaves it.</summary>
    public bool CheckOutWait() => s_MoveFlag > GOAL_ANIM;

    /// <summary>True once for each piece that lies on the pie.</summary>
    public bool CheckOutWait_One()
    {
        if (s_OutWaitCheckFlag || !CheckOutWait()) return false;
        s_OutWaitCheckFlag = true;
        return true;
    }

    /// <summary>It need not wait any longer before it leaves.</summary>
    public void SetOutStart()
    {
        // Only the wait is cut short; in other steps the same counter measures something else.
        if (s_MoveFlag == OUT_WAIT) s_Cnt = OUT_WAIT_CNT;
    }

    /// <summary>
    /// Without SetOutStatus a piece gets here as soon as it lies on the pie, so this means "gone"
    /// only in a challenge.
    /// </summary>
    public bool CheckEnd() => s_MoveFlag == NONE;

    /// <summary>True once after it has fallen back onto the tray.</summary>
    public bool TakeMiss()
    {
        bool hasMissed = s_OneMissFlag;
        s_OneMissFlag = false;
        return hasMissed;
    }

    public void Release() => Object.Destroy();

    public void OnTriggerEnter(Collider other) => Meet(other.Object);

    /// <summary>
    /// Contact may begin in a step that ignores it, as when a piece bounces up off the rim, and
    /// still last when it falls.
    /// </summary>
    public void OnTriggerStay(Collider other) => Meet(other.Object);

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            // Time running out stops new clicks only; pieces in the air finish their way.
            case COMMAND when !HasTimeRunOut && qzCommon.chkTPcellJustSort(Object.Name, s_Camera) == Object:
                Enter(JUNP_UP_ANIM_WAIT);
                break;
            case JUNP_UP_ANIM: GoUp(); break;
            case JUNP_DOWN_ANIM: GoDown(); break;
            case GOAL_ANIM: GoToPlace(); break;
            case OUT_WAIT when FrameCounter.Reaches(ref s_Cnt, OUT_WAIT_CNT):
                s_FadeTask = task_CellFade.EntryTask(
                    Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, OUT_ANIM_CNT, 1, Object.LocalScale.X);
                Enter(OUT_ANIM);
                break;
            case OUT_ANIM when s_FadeTask!.Get_End(): Enter(NONE); break;
        }
    }

    /// <summary>
    /// The nearest upright angle: 350 goes on to 360 rather than back through a whole turn, and 100
    /// returns to 0.
    /// </summary>
    static float Upright(float angle) => angle > 180 ? 360 : angle < -180 ? -360 : 0;

    void Enter(MG317_MOVE_INGRED step) => (s_MoveFlag, s_Cnt) = (step, 0);

    void Rise(float top, float frames, int turns, SE sound)
    {
        (s_StartY, s_TopY, s_UpCntMax, s_UpRotNum) = (Object.LocalPosition.Y, top, frames, turns);
        SoundManager.playSE(sound);
        Enter(JUNP_UP_ANIM);
    }

    void GoUp()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), s_UpCntMax);
        float share = s_Cnt / s_UpCntMax;
        // Fast at first and slowing toward the top: a jump to 30 is at about 21 after half its
        // frames.
        SetHeight(float.Lerp(s_StartY, s_TopY, Maths.Sin(90 * share)));
        Turn(JumpTurn * s_UpRotNum * share);
        // The counter is capped at s_UpCntMax, so the share becomes exactly 1.
        if (share == 1) Enter(JUNP_DOWN_ANIM);
    }

    void GoDown()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        float share = Math.Min(s_Cnt / FALL_SPD_MAX_CNT, 1);
        // Starts at 180, which looks the same as the 540 at the top, and ends upright at 360.
        Turn(FallTurn * s_UpRotNum * (1 + Maths.Sin(90 * share)));
        // The speed grows from 0 to 1 per frame within 20 frames, then stays there.
        SetHeight(Object.LocalPosition.Y + FALL_SPD_MAX * (1 - Maths.Cos(90 * share)) * qzSysDef.qzCOUNT_UP());
        if (Object.LocalPosition.Y > P_Y_START) return;

        // Must come before Enter: SetHeight grants a shadow only in the falling step, and the
        // piece keeps it on the tray.
        SetHeight(P_Y_START);
        p_AnimData.Play(0);
        SoundManager.playSE(TraySound);
        s_OneMissFlag = true;
        Enter(COMMAND);
    }

    void GoToPlace()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), GOAL_ANIM_CNT);
        // Both halves of the arc meet at P_Y_GOAL_MOVE_TOP, so the ground can switch midway from
        // the start's height to the place's without a jump.
        float share = s_Cnt / GOAL_ANIM_CNT, ground = share < 0.5f ? s_StartPos.Y : 0;
        float height = ground + (P_Y_GOAL_MOVE_TOP - ground) * Maths.Sin(180 * share);
        Object.LocalPosition = Vector3.Lerp(s_StartPos, Vector3.Zero, share).WithY(height);
        Object.LocalAngles = Vector3.Lerp(s_StartRot, s_AfterRot, share);
        if (share < 1) return;

        MG_Count.plusMgCnt();
        p_AnimData.Play(0);
        s_LineKiraTask.EntryPTLightEx(Object);
        Enter(s_OutFlag ? OUT_WAIT : NONE);
    }

    void Meet(SceneObject other)
    {
        if (other.Name != MG317_Catch_Goal.Name) return;

        // Compares the piece's foot with the pie's. One that falls past the side below that height
        // is not caught, and one that rises above it does not bump.
        bool isAbove = Object.Position.Y >= other.Position.Y;
        if (s_MoveFlag == JUNP_DOWN_ANIM && isAbove) Enter(JUNP_DOWN_GOAL_WAIT);
        else if (s_MoveFlag == JUNP_UP_ANIM && !isAbove) BumpInto(other);
    }

    /// <summary>It is squashed against the pie's plate, and drops.</summary>
    void BumpInto(SceneObject pie)
    {
        SoundManager.playSE(BumpSound);
        p_AnimData.Play(1);
        // The pie has another parent, so its height is first brought into the tray's space: 17
        // above an unscaled tray gives 15.5. From below the pie it can't be caught in this fall.
        SetHeight(Object.Parent!.PointFromWorld(pie.Position).Y - DIV_Y_HIT);
        Turn(0);
        s_UpRotNum = 0;
        Mishap = Tip.Below;
        Enter(JUNP_DOWN_ANIM);
    }

    /// <summary>In the air it throws a shadow only as it comes down: for each that moves, half the table is drawn anew.</summary>
    void SetHeight(float height)
    {
        Object.LocalPosition = Object.LocalPosition.WithY(height);
        Object.GetInTree<MeshRenderer>()!.CastsShadow = s_MoveFlag == JUNP_DOWN_ANIM && height < HighestWithShadow;
    }

    /// <summary>
    /// Turns the center only, so the root's position and angles stay free for the jump and the hop.
    /// </summary>
    void Turn(float angle) => p_RotCenterObj.LocalAngles = new(0, 0, angle);
}
