/*
 * Moves the hooked fish over the target and off it. SetFishIcon makes the fish and must come
 * before the other calls; while m_iProc is Swimming, Swim then sends it across, turns it and sends
 * it back. setStopFishMove holds it and lets it go. startAnimFish_Get or startAnimFish_Lost ends
 * the fight, and isAnimFishEnd tells when the fish is gone. Crossing, leap and flight share
 * m_tskJump, so EndMove frees one before the next begins.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.Menu_Fishing_Tbl;

namespace Kelu.Game;

// How the hooked fish swims to and fro over the target, is landed or gets away.
public sealed partial class Menu_FishingGame_TgtGauge
{
    const float FISH_MOV_Y_LIM = 190, FISH_MOV_ROT = 45, FISH_MOV_DST_NEAR = 100, FISH_MOV_DST_FAR = 400, FishDepth = -6;
    const float FISH_SPD_FRM_NORMAL = 75, FISH_SPD_FRM_RARE = 60, FISH_SPD_FRM_DUST = 90;
    const float FISH_YURE_SPD = 300, FISH_YURE_PARA = 7.5f;
    const float FISH_GET_H = qzSysDef.SCREEN_EDGE_POS_Y + 190 + 80, FISH_LOST_W = qzSysDef.SCREEN_WIDTH_16_9;
    const float FISH_GET_ANIM_FRM = 60, FISH_LOST_ANIM_FRM = 120, HookFallFrames = 180;

    /// <summary>Bubbles a second, while it swims and while it is held.</summary>
    const float CalmFoam = 5, WildFoam = 34;

    static readonly Vector3 FISH_DEF_POS = new(500, -400, FishDepth);

    /// <summary>
    /// Carries the way, the mirroring and the tilt, while the shaking turns m_objFish_body inside
    /// it, so the two rotations don't overwrite each other. With an X scale of 1 the fish looks
    /// left, with -1 right.
    /// </summary>
    SceneObject m_objFish = null!;
    FishIcon m_objFish_body = null!;
    ParticleEmitter _foam = null!;
    /// <summary>
    /// Frames for one crossing, whatever its length, so a far goal is swum to faster.
    /// </summary>
    float m_movFrm;
    bool m_MoveEndChk;
    task_ModelCircleJump? m_tskJump;
    task_ModelEffect_Yureru? m_tskYure;
    eff_PT_LightEx? m_cmpFollowKira;

    /// <summary>Lets the hooked fish swim in.</summary>
    /// <param name="objEff">The light that follows a rare one.</param>
    public void SetFishIcon(SceneObject prefFish, Sprite hook, eff_PT_LightEx objEff, FishData fish)
    {
        float side = qzRand.qzGetRand(2) == 0 ? 1 : -1;
        m_objFish = Ui.Group(Object, "Fish", FISH_DEF_POS.X * side, FISH_DEF_POS.Y, FISH_DEF_POS.Z).Scaled(side, 1, 1);
        m_objFish_body = prefFish.Copy(m_objFish).Get<FishIcon>()!;
        m_objFish_body.Object.SetLayerOfTree(Object.Layer);
        m_objFish_body.Hook.Sprite = hook;
        _foam = m_objFish_body.Foam();
        _foam.Rate = CalmFoam;
        m_cmpFollowKira = objEff;
        m_objFish_body.Dress(fish.m_eType);
        if (fish.m_eCategory == FISH_CATEGORY.RARE) objEff.EntryFollow(m_objFish_body.Body.Object, 30);
        m_movFrm = qzSysDef.qzCHG_FPS60(fish.m_eCategory switch
        {
            FISH_CATEGORY.RARE => FISH_SPD_FRM_RARE,
            FISH_CATEGORY.DUST => FISH_SPD_FRM_DUST,
            _ => FISH_SPD_FRM_NORMAL,
        });
        setFishMove();
        m_iProc = Step.Swimming;
    }

    /// <summary>Holds the fish while the mark runs, or lets it finish its way in a hurry.</summary>
    public void setStopFishMove(bool on)
    {
        m_tskYure?.Releas_Yureru();
        m_tskYure = on ? task_ModelEffect_Yureru.Entry(m_objFish_body.Object, eMODELEFFECT_MODE_DEF.ROT_Z, FISH_YURE_SPD,
            FISH_YURE_PARA) : null;
        m_tskJump?.SetStopOnOff(on);
        m_objFish_body.Alpha = on ? 0.5f : 1;
        _foam.Rate = on ? WildFoam : CalmFoam;
        // Call this before startTgtMark: Stopped would replace its Marking, and the mark would
        // stand still.
        m_iProc = on ? Step.Stopped : Step.Swimming;
        if (on) return;
        // Only the rest of this crossing is hurried; the next is a new task at the usual pace.
        m_tskJump?.SetFrameMagn(2);
        m_MoveEndChk = true;
    }

    /// <summary>Whether the fish has finished the way on which it was held.</summary>
    public bool isMoveEndOne() => !m_MoveEndChk;

    /// <summary>Where the line is tied.</summary>
    public SceneObject HookEye => m_objFish_body.HookEye;

    public bool getFishPosScreenL() => m_objFish.LocalPosition.X < 0;

    /// <summary>The fish leaps up, out of the water.</summary>
    public void startAnimFish_Get()
    {
        LeaveBoard();
        // Turns the head up either way: by -90 if the fish looks left, by 90 if it looks right.
        m_objFish.LocalAngles = new(0, 0, -90 * m_objFish.LocalScale.X);
        m_tskJump = task_ModelCircleJump.Entry(m_objFish, m_objFish.LocalPosition + new Vector3(0, FISH_GET_H, 0), 0,
            FISH_GET_ANIM_FRM);
    }

    /// <summary>The fish drops the hook and swims off.</summary>
    public void startAnimFish_Lost()
    {
        // The mark may still be running. LeaveBoard then sets Stopped, so RunMarks doesn't touch
        // what was destroyed.
        releaseTgtMark();
        LeaveBoard();
        var hook = m_objFish_body.Hook.Object;
        // Hung on the gauge instead, or the hook would be carried off with the fish.
        hook.SetParent(Object, keepWorldPose: true);
        task_ModelCircleJump.Entry(hook, hook.LocalPosition - new Vector3(0, 100, 0), 5, HookFallFrames,
            qzRand.qzGetRand(2) == 0 ? eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y : eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y,
                in_bAutoRelease: true);
        // It flees to the side it is on, and to the right from 0: at X = 120 the scale becomes -1
        // and the goal lies a screen width further right.
        float side = m_objFish.LocalPosition.X >= 0 ? 1 : -1;
        m_objFish.Scaled(-side, 1, 1).LocalAngles = Vector3.Zero;
        m_tskYure = task_ModelEffect_Yureru.Entry(m_objFish_body.Object, eMODELEFFECT_MODE_DEF.ROT_Z, FISH_YURE_SPD,
            FISH_YURE_PARA);
        m_tskJump = task_ModelCircleJump.Entry(m_objFish, m_objFish.LocalPosition + new Vector3(side * FISH_LOST_W, 0, 0), 0,
            FISH_LOST_ANIM_FRM);
    }

    public bool isAnimFishEnd()
    {
        // No task counts as ended, so asking again still gives true. The first true also hides the
        // fish, so ask only after the leap or the flight has started.
        if (m_tskJump == null) return true;
        if (!m_tskJump.IsEnd()) return false;
        EndMove();
        m_objFish.Active = false;
        return true;
    }

    void Swim()
    {
        if (m_tskJump?.IsEnd() != true) return;
        EndMove();
        m_MoveEndChk = false;
        m_objFish.Scaled(m_objFish.LocalScale.X < 0 ? 1 : -1, 1, 1);
        setFishMove();
    }

    /// <summary>Crosses to a place on the side to which the fish looks.</summary>
    void setFishMove()
    {
        float turn = 90 + qzRand.qzGetRandF(-FISH_MOV_ROT, FISH_MOV_ROT),
            distance = qzRand.qzGetRandF(FISH_MOV_DST_NEAR, FISH_MOV_DST_FAR);
        // What the limit cuts off in height is added sideways. With distance 400 and turn 45, x
        // and y are about 283 and over is 93, so the goal lies 376 to the side and 190 up.
        float x = distance * Maths.Sin(turn), y = distance * Maths.Cos(turn), over = MathF.Max(MathF.Abs(y) - FISH_MOV_Y_LIM, 0);
        float side = m_objFish.LocalScale.X;
        var target = new Vector3(-side * (x + over), Math.Clamp(y, -FISH_MOV_Y_LIM, FISH_MOV_Y_LIM), FishDepth);
        var way = target - m_objFish.LocalPosition;
        // The mirroring already gives left or right, so Abs keeps the tilt within 90 degrees:
        // looking left, a way of (-700, 500) gives about -36, head up.
        float tilt = -side * Maths.Atan2(way.Y, MathF.Abs(way.X));
        m_objFish.LocalAngles = new(0, 0, tilt);
        m_tskJump = task_ModelCircleJump.Entry(m_objFish, target, 0, m_movFrm);
        m_tskJump.SetRotateLoop(new(0, 0, tilt), Vector3.Zero);
    }

    void LeaveBoard()
    {
        task_CellFade.EntryTask_Kill(m_objBoard, eCELLFADE_TYPE.SCALE, OUT, TGT_IN_FRM, useBase: true);
        m_cmpFollowKira?.ReleaseFollow();
        m_cmpFollowKira = null;
        EndMove();
        m_objFish_body.Alpha = 1;
        _foam.Rate = WildFoam;
        // If this stayed Swimming, Swim would take the end of the leap for the end of a crossing
        // and send the fish back.
        m_iProc = Step.Stopped;
    }

    void EndMove()
    {
        m_tskJump?.Release();
        m_tskJump = null;
        m_tskYure?.Releas_Yureru();
        m_tskYure = null;
    }
}
