namespace Kelu.Game;

// The arrow fills with the charge, pulses with each stroke and wobbles when it is over-charged. A finger shows the gesture.
public sealed partial class task_ChargeCommand
{
    const float YUBI_CNT_MAX = 30, DIV_YUBI_MOVE = 75, SignBelowArrow = 80;
    const float DIV_Y_BASE_YAJI = -1, CHARGE_COMMAND_OVER_WAVE_NUM = 4;
    const float OnePulse = 2.5f, EndMove = 7.5f, Wobble = 0.4f;

    /// <summary>A push makes the arrow slimmer and longer.</summary>
    static readonly Vector2 Growth = new(-0.6f, 0.4f);

    MG_Line s_ChargeYajiTask = null!, s_SlideYajiTask = null!;
    MG_Line? s_YubiYajiTask;
    SceneObject s_DekitayoData = null!;
    task_DekitayoIconAnim? s_IconTask;
    float s_YubiCnt;
    float s_SizeX = 1, s_SizeZ = 1, s_BaseSize;

    /// <summary>Along a stroke as seen from above the table, where +x is left and +z is down.</summary>
    Vector2 Forward => -TouchGeometry.Direction(s_CommandR);

    /// <summary>Adds the finger that shows the gesture on the arrow, and the sign for the target below that.</summary>
    public void SetYubi(MG_Line finger)
    {
        s_YubiYajiTask = finger;
        finger.Line_MdlFollowEx(s_ChargeYajiTask.Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        finger.AnimFrame_Pat_Press();
        MoveFinger();
        var place = finger.Object.Position + FingerPlace(0);
        s_IconTask = task_DekitayoIconAnim.SetInit(s_DekitayoData, null, place.X, place.Y - SignBelowArrow, 0);
        s_IconTask.Set2DLast();
    }

    public void SetModelSize(float size) => SetModelSizeXZ(size, size);

    public void SetModelSizeXZ(float sizeX, float sizeZ)
    {
        (s_SizeX, s_SizeZ) = (sizeX, sizeZ);
        s_CommandCheckTask?.qzSetCheckLineCommandStartTouchWid(
            (int)(CHARGE_COMMAND_CHECK_WID_START * Math.Max(Math.Max(sizeX, sizeZ), 1)));
        ScaleArrow(Vector2.Zero);
    }

    void PlaceArrows()
    {
        // An unturned arrow points down the screen, and arrows turn clockwise.
        Object.LocalAngles = new Vector3(0, 270 - s_CommandR, 0);
        foreach (var arrow in new[] { s_SlideYajiTask, s_ChargeYajiTask })
        {
            arrow.Line3D(Object.Position);
            arrow.SetParent(Object);
            arrow.Rot(Vector3.Zero, eMATH_PLANE_DEF.eMATH_PLANE_NONE);
        }
        s_SlideYajiTask.Change(INST_CHANGE_COMMAND.INST_OUT);
        s_ChargeYajiTask.MoveLocal(new Vector3(0, DIV_Y_BASE_YAJI, 0));
        s_BaseSize = s_ChargeYajiTask.m_vec3Sca_Base.X;
        FillArrow();
    }

    // Full at the target, and red at the over-charge maximum.
    void FillArrow()
    {
        float share = s_CommandNum < s_CommandMax || !HasOverCharge
            ? (float)s_CommandNum / s_CommandMax
            : 1 + (float)(s_CommandNum - s_CommandMax) / (s_CommandOverMax - s_CommandMax);
        s_ChargeYajiTask.AnimFrame(share / 2, stopF: true);
    }

    void CheerTarget()
    {
        if (HasOverCharge && s_IconTask != null)
            s_IconTask.SetInAnim();
        else
            SoundManager.playSEone(task_DekitayoIconAnim.GetDekitayoSENo());
    }

    /// <summary>The finger's way along a stroke, from 0 to 1, on the last 2D layer.</summary>
    Vector3 FingerPlace(float share)
    {
        var way = DIV_YUBI_MOVE * (share - 0.5f) * Forward;
        return new Vector3(way.X, -way.Y, 0);
    }

    void MoveFinger()
    {
        if (s_YubiYajiTask == null)
            return;
        s_YubiCnt = (s_YubiCnt + s_YubiYajiTask.Haste * qzSysDef.qzCOUNT_UP()) % YUBI_CNT_MAX;
        s_YubiYajiTask.at_ofs = FingerPlace(Maths.PingPong(2 * s_YubiCnt / YUBI_CNT_MAX, 1));
    }

    void Pulse()
    {
        s_AnimCnt += qzSysDef.qzCOUNT_UP();
        if (s_AnimCnt >= CHARGE_COMMAND_ONE_ANIM_CNT_MAX)
            (s_AnimCnt, pulses) = (0, false);
        float turn = 360 * s_AnimCnt / CHARGE_COMMAND_ONE_ANIM_CNT_MAX;
        float charge = Math.Min((float)s_CommandNum / s_CommandMax, 1);
        var growth = charge * Growth * Maths.Sin(turn);
        if (s_CommandNum > s_CommandMax)
        {
            float over = (float)(s_CommandNum - s_CommandMax) / (s_CommandOverMax - s_CommandMax);
            growth.Y += Wobble * over * Maths.Cos(CHARGE_COMMAND_OVER_WAVE_NUM * turn);
        }
        ScaleArrow(growth);
        MoveArrow(charge * OnePulse * Maths.Sin(turn));
    }

    void AnimateEnd()
    {
        bool bursts = s_MoveFlag == MOVE_CHARGE_COMMAND.NG_END_ANIM;
        float frames = bursts ? CHARGE_COMMAND_NG_LAST_ANIM_CNT : CHARGE_COMMAND_LAST_ANIM_CNT;
        float strength = s_MoveFlag == MOVE_CHARGE_COMMAND.LOW_END_ANIM ? 0.5f : 1;
        s_AnimCnt = Math.Min(s_AnimCnt + qzSysDef.qzCOUNT_UP(), frames);
        float share = s_AnimCnt / frames;
        ScaleArrow(strength * Math.Min(2 * share, 1) * Growth, swell: bursts ? 1 + share : 1);
        MoveArrow(strength * EndMove * share);
        if (share < 1)
            return;
        s_ChargeYajiTask.Change(INST_CHANGE_COMMAND.INST_OUT);
        (s_AnimCnt, s_MoveFlag) = (0, MOVE_CHARGE_COMMAND.END);
    }

    void ScaleArrow(Vector2 growth, float swell = 1) =>
        s_ChargeYajiTask.CellLineScale_Per(s_SizeX * (1 + growth.X) * swell, 1, s_SizeZ * (1 + growth.Y) * swell);

    void MoveArrow(float distance)
    {
        var place = distance * s_SizeZ * s_BaseSize * Forward;
        Object.LocalPosition = new Vector3(place.X, Object.LocalPosition.Y, place.Y);
    }
}
