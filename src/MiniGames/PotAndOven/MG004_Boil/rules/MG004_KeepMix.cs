/*
 * Plays one stirring command: the turn meter scales in, a roll check is set up around the pot, and
 * each recognised turn lowers the count and plays a sound. With the last turn, or when m_bFailure
 * is set, the roll check is released and the utensil is carried on to angle 180, the point where
 * the intro put it down. The meter is then hidden, after praise and a short hold if the player
 * succeeded. The number of turns and the circle's radius and height must be set before the first
 * update.
 */
using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.MiniGames.MG004.MG004_KeepMix.Step;

namespace Kelu.MiniGames.MG004;

/// <summary>Stirring a number of turns. The utensil follows the finger around the pot, and then finishes its circle.</summary>
sealed class MG004_KeepMix : MG004_Action
{
    internal enum Step
    {
        c_iProc_Init, c_iProc_MeterWait, c_iProc_InputWait, c_iProc_Direction, c_iProc_EffWait, c_iProc_Escape, c_iProc_End,
    }

    const float c_fInputWidth = 250, c_fTpOffset = -3, c_fRotSpeed = 12.5f, c_fAddSpeed = 0.6f;
    const float c_fMeterAppFrame = 4, c_fMeterSclaeIn = 1, c_fMeterSclaeOut = 0;
    const SE c_seMazeru = SE.SE_KYOTSU_BOUL_MAZERU;

    public int m_iMixNum;

    /// <summary>The radius and the height of the utensil's circle.</summary>
    public float c_fRotWidth, c_fOtamaPosY;

    Step m_iProc;
    float m_fSaveRot, m_fTargetRot;
    qzTouchCheck_Roll? m_cmpInput;
    task_CellFade m_cmpFade = null!;

    public override Tip? Advice => m_iProc <= c_iProc_InputWait ? Tip.Stir : null;

    public bool IsWaiting => m_iProc == c_iProc_InputWait;

    SceneObject Meter => Game.m_objLinkedMixMeter;

    public override bool IsEnd() => m_iProc == c_iProc_End;

    /// <summary>
    /// A failure is acted on only from InputWait on. If it comes while the meter still scales in,
    /// it waits until AwaitStrokes has made m_cmpInput, which GiveUp needs.
    /// </summary>
    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        c_iProc_Init => ShowMeter(),
        c_iProc_MeterWait when m_cmpFade.Get_End() => AwaitStrokes(),
        c_iProc_InputWait => m_bFailure ? GiveUp() : Stir(),
        c_iProc_Direction => FinishCircle(),
        c_iProc_EffWait when HasWaited(c_fAppEfPtFrame) => HideMeter(),
        c_iProc_Escape => HideMeter(),
        _ => m_iProc,
    };

    Step ShowMeter()
    {
        m_cmpFade = task_CellFade.EntryTask(
            Meter, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, c_fMeterAppFrame, 1, c_fMeterSclaeIn, c_fMeterSclaeOut);
        ShowCount();
        return c_iProc_MeterWait;
    }

    void ShowCount() => qzModelAnim_Mecanim.ChangeAnim_Second(Meter.GetInTree<Animator>(), 0, 0, m_iMixNum + 1);

    Step AwaitStrokes()
    {
        m_cmpFade.ReleaseTask();
        var middle = m_cmpCamera.WorldToScreen(Game.m_objLinkedFoodLocator.Position + Vector3.UnitY * c_fTpOffset);
        m_cmpInput = qzTouchCheck_Roll.SetTask(Object, middle.X, middle.Y, c_fInputWidth, false);
        m_cmpInput.CountsBesideCentre = true;
        m_cmpInput.qzPassLineCommandYaji(Game.m_cmpMgYaji_Roll);
        return c_iProc_InputWait;
    }

    Step Stir()
    {
        qzDebug_Font.Entry($"turns left: {m_iMixNum}");
        FollowFinger();
        if (!m_cmpInput!.qz_CheckRollCommand()) return c_iProc_InputWait;

        var sense = m_cmpInput.qz_CheckRollAngle();
        SoundManager.playSE(c_seMazeru);
        m_iMixNum--;
        ShowCount();
        if (sense == ROLL_CHECK_MUKI_R) Game.Pot.AddSpeed(c_fAddSpeed);
        if (sense == ROLL_CHECK_MUKI_L) Game.Pot.AddSpeed(-c_fAddSpeed);
        if (m_iMixNum > 0) return c_iProc_InputWait;

        SaveAngle();
        // Each target is angle 180 in one lap or another, chosen so that the direction follows the
        // sense of the last turn: R lowers the angle, otherwise it grows. R from 90 runs down to
        // -180, and from 270 down to 180; L from 270 runs up to 540, and from 90 up to 180.
        m_fTargetRot = (sense == ROLL_CHECK_MUKI_R, m_fSaveRot > 180) switch
        {
            (true, false) => -180,
            (false, true) => 540,
            _ => 180,
        };
        Game.m_cmpLinkedCommandBar.keluSetCurrentCmdOK();
        return c_iProc_Direction;
    }

    void FollowFinger()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) return;

        var hit = qzScreenUtil.qzGetPointOnSquare(m_cmpCamera, touch.Point.X, touch.Point.Y, Game.Pot.m_objLinkedTpCollider);
        var way = (hit.m_vec3HitPosition - Game.Stove.Position).WithY(0);
        if (!hit.m_bResult || way == Vector3.Zero) return;

        // Only the direction of the touch counts: offsets of (3, 4) and (1.5, 2) on X and Z both
        // give (3, 4) at radius 5.
        Game.m_objLinkedOtama.LocalPosition = (way.Normalized * c_fRotWidth).WithY(c_fOtamaPosY);
    }

    Step GiveUp()
    {
        SaveAngle();
        // With no turn to carry on, 180 is reached the short way: from 300 down or from 60 up, 120
        // degrees each, and never more than half a circle.
        m_fTargetRot = 180;
        return c_iProc_Direction;
    }

    void SaveAngle()
    {
        var place = Game.m_objLinkedOtama.LocalPosition;
        // Repeat brings negative angles into the range from 0 to 360 that the choice of target
        // expects: X 0 and Z -5 give -90, stored as 270.
        m_fSaveRot = Maths.Repeat(Maths.Atan2(place.Z, place.X), 360);
        m_cmpInput!.qzReleaseRollCommandTask();
    }

    Step FinishCircle()
    {
        m_fSaveRot = Maths.MoveTowards(m_fSaveRot, m_fTargetRot, c_fRotSpeed * qzSysDef.qzCOUNT_UP());
        Game.m_objLinkedOtama.LocalPosition =
            new(c_fRotWidth * Maths.Cos(m_fSaveRot), c_fOtamaPosY, c_fRotWidth * Maths.Sin(m_fSaveRot));
        if (m_fSaveRot != m_fTargetRot) return c_iProc_Direction;
        if (m_bFailure) return c_iProc_Escape;

        Praise();
        return c_iProc_EffWait;
    }

    Step HideMeter()
    {
        task_CellFade.EntryTask_Kill(Meter, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, c_fMeterAppFrame, 1, c_fMeterSclaeIn,
            c_fMeterSclaeOut);
        return c_iProc_End;
    }
}
