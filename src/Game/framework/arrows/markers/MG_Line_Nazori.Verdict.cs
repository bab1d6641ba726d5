namespace Kelu.Game;

// What the player is shown: how well the finger keeps up, and how the trace ended.
public sealed partial class MG_Line_Nazori
{
    const float DST_RED = 51.333332f;
    const float DST_YELLOW = 25.666666f;

    /// <summary>A finger that leaves within this angle of the target's way was too fast ("hayai").</summary>
    const float NG_HAYAI_ROT = 45;

    static readonly Color32 col_Red = new(255, 0, 0, 255);
    static readonly Color32 col_Yellow = new(255, 192, 0, 255);
    static readonly Color32 col_Green = new(0, 255, 0, 255);

    /// <param name="lag">In design units.</param>
    void setColor(float lag)
    {
        Color32 color = lag >= DST_RED ? col_Red : lag >= DST_YELLOW ? col_Yellow : col_Green;
        qzModel_Material.SetColor_AllRendersEx(m_ObjTarget, color);
        qzModel_Material.SetColor_AllRendersEx(m_ObjArea, color);
    }

    void Succeed()
    {
        StopGrowing();
        task_CellFade.EntryTaskApplyAll_Kill(m_ObjArea, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, SCL_FRM, useBase: true);
        SceneObject? sparkle = eff_PT_Common.EntryParticle(lobj.kiraObj, eRES_EFF_PT.PT_Light_00_00, Object, Vector3.Zero);
        if (sparkle != null)
        {
            sparkle.Position = m_base2d.Position;
            qzParticle.SetLayer(sparkle, (int)eSYS_LAYER_DEF.eL_2D_LAST, true);
            qzParticle.SetScaleAll(sparkle, 2);
        }

        SoundManager.playSEone(SE.SE_JYOUCHU_DEKITA_HYOUJI);
        m_base3d.Active = false;
        Mode = MODE.OK;
    }

    /// <param name="lead">From the target to the finger, on the last 2D camera's plane.</param>
    void Fail(Vector2 lead)
    {
        StopGrowing();
        SceneObject ghost = m_ObjArea.Copy(m_base2d);
        task_CellFade.EntryTaskApplyAll_Kill(ghost, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FADE_FRM, useBase: true);
        task_CellFade.EntryTaskApplyAll_Kill(
            ghost, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FADE_FRM + 1, 1, 1.5f, 1, useBase: true, killObject: true);

        Vector3 ahead = qzModel_Matrix.Get_ScreenTranse_Vector(m_ObjTarget.Position + m_ObjTarget.Forward) - m_base2d.Position;
        if (qzInput.IsTpDat() && ahead.XY.AngleTo(lead) < NG_HAYAI_ROT)
        {
            _GameMainCommon.SetBouns(eMG_BONUS_PIC_TYPE._TOO_FAST, eMG_BONUS_MODE._MODEL_ANIM_ONLY, hayaiPos);
        }

        m_ObjTarget.LocalPosition = Vector3.Zero;
        Line.Change(INST_CHANGE_COMMAND.INST_OUT);
        m_ObjArea.Active = m_base3d.Active = false;
        Mode = MODE.NG;
    }

    /// <summary>The ring gets its full size back, or a trace that failed at once would leave it small for the next.</summary>
    void StopGrowing()
    {
        fadeScl_In?.ReleaseTask(true);
        fadeScl_In = null;
    }
}
