/*
 * Puts one stamp on a place of the card, either at rest or falling. Entry starts Land for a
 * falling one, which shrinks and spins it into place with sounds and a shock effect, while the
 * card waits on IsEnd.
 */
namespace Kelu.Game;

/// <summary>A stamp on the log-in card. Today's whirls down onto it.</summary>
public sealed class LoginBonus_Stamp : Component
{
    const float c_fFrm_FadeScale = 15, c_fFrm_FadeAlpha = 6, c_fFrm_SeWait = 15;
    const float c_fScl_FadeOut = 4, c_fRot_Fade = 1800, c_fSec_DelayArriveAf = 0.1f;
    const SE c_seApp = SE.SE_WD1_MG088_BALLOON_TOBU, c_seArrive = SE.SE_WD1_KYOTSU_BOFUN, c_seArriveAf = SE.KELU4_MGCOM_NEWREC;

    public SceneObject? m_resEfShock04;

    Routine? _landing;

    public static LoginBonus_Stamp Entry(SceneObject template, SceneObject objOya, Vector3 vec3Pos, bool bIsApp)
    {
        var stamp = template.Copy().Put(objOya, vec3Pos, bIsApp ? c_fScl_FadeOut : 1).Get<LoginBonus_Stamp>()!;
        if (bIsApp) stamp._landing = stamp.StartRoutine(stamp.Land());
        return stamp;
    }

    /// <summary>
    /// A stamp at rest has no routine, and null != false is true, so it counts as ended from the
    /// start.
    /// </summary>
    public bool IsEnd() => _landing?.IsDone != false;

    IEnumerator<Wait> Land()
    {
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, c_fFrm_FadeAlpha);
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, c_fFrm_FadeScale, 1, 1, c_fScl_FadeOut);
        SoundManager.playSE(c_seApp);
        for (float frames = 0; frames < c_fFrm_FadeScale; frames += qzSysDef.qzCOUNT_UP())
        {
            // 1800 degrees over 15 frames are five full turns, so the stamp ends upright. The loop
            // stops short of frame 15, at 1680 degrees with steps of 1, hence the reset to zero
            // after it.
            Object.LocalAngles = new(0, 0, c_fRot_Fade * frames / c_fFrm_FadeScale);
            yield return Wait.Frame;
        }
        Object.LocalAngles = Vector3.Zero;
        eff_EF_Shock_04.SetInit(m_resEfShock04, Object, -Vector3.UnitZ, qzRand.qzGetRandF(0, 360));
        SoundManager.playSE(c_seArrive);
        After(c_fSec_DelayArriveAf, static () => SoundManager.playSE(c_seArriveAf));
        yield return FrameCounter.Frames(c_fFrm_SeWait);
    }
}
