/*
 * Takes requests for a pose or for single body, eye, mouth and face animations, and keeps them
 * until an update applies them. A pose is first looked up and split into body, eye and mouth; the
 * public forms then meet in the SetAnim_KeluControl that takes all four channels, where Store
 * fills the request fields. An accepted request also cancels a planned return and resets
 * m_fBlendSpd, so a return or a skipped blend has to be set up after it. The planned return is a
 * timer whose callback makes a request of its own.
 */
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Category = Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Face = Kelu.Game.eKELU_ANIM_FACE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Variant = Kelu.Game.eCHARA_POSE_TYPE_DEF;

namespace Kelu.Game;

// Requests are only stored; the next update applies them. The Restart forms play again what is already shown, the BlendSkip
// forms also leave out the way from the old pose, and the RetAnim forms return to waiting unless another request comes first.
public sealed partial class keluControl
{
    public float ANIM_BLEND_SPD = 0.2f;
    /// <summary>
    /// Delay before the return for the RetAnim forms that take no frame count.
    /// </summary>
    public float FRAME_ANIM_CHG_KELU_WAIT = qzSysDef.qzCHG_FPS60(300);

    public void SetAnim_KeluControl(Category eCharPose_Category, Variant eCharPose_Type) =>
        RequestPose(eCharPose_Category, eCharPose_Type, restart: false);

    public void SetAnim_KeluControl_Restart(Category eCharPose_Category, Variant eCharPose_Type) =>
        RequestPose(eCharPose_Category, eCharPose_Type, restart: true);

    public void SetAnim_KeluControl_BlendSkip(Category eCharPose_Category, Variant eCharPose_Type)
    {
        // The request itself sets m_fBlendSpd to ANIM_BLEND_SPD, so the zero must come after it.
        // When the pose has no table row nothing was requested, and the earlier value stays.
        if (RequestPose(eCharPose_Category, eCharPose_Type, restart: true)) Run.m_fBlendSpd = 0;
    }

    public void SetAnim_KeluControl(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth) =>
        SetAnim_KeluControl(eAnim_Body, eAnim_Eye, eAnim_Mouth, bNoCheck: false);

    public void SetAnim_KeluControl_Restart(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth) =>
        SetAnim_KeluControl(eAnim_Body, eAnim_Eye, eAnim_Mouth, bNoCheck: true);

    public void SetAnim_KeluControl_BlendSkip(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth)
    {
        SetAnim_KeluControl_Restart(eAnim_Body, eAnim_Eye, eAnim_Mouth);
        Run.m_fBlendSpd = 0;
    }

    /// <summary>
    /// NONE leaves a channel as it is, so body, eye and mouth carry on. The recorded pose is
    /// cleared and a planned return cancelled all the same.
    /// </summary>
    public void SetAnim_KeluControl_Face(Face eAnim_Face) =>
        SetAnim_KeluControl(Body.NONE, Eye.NONE, Mouth.NONE, eAnim_Face, bNoCheck: false);

    /// <summary>
    /// One lip cycle. It takes the mouth asked for last, so that speaking never undoes a request that is still waiting.
    /// </summary>
    public void SetAnim_KeluControl_Mouth()
    {
        // Passing m_eMouth back leaves the request unchanged but clears the mouth applied last, so
        // the same mouth counts as new. If m_eMouth is NONE, nothing is requested.
        SetAnim_KeluControl_Restart(Body.NONE, Eye.NONE, m_eMouth);
        m_bMouthStopOff = true;
    }

    public void SetKeluAnim_RetAnim(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth, bool bRetWait) =>
        SetKeluAnim_RetAnim(eAnim_Body, eAnim_Eye, eAnim_Mouth, bRetWait, FRAME_ANIM_CHG_KELU_WAIT);

    public void SetKeluAnim_RetAnim(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth, bool bRetWait, float fFrame)
    {
        SetAnim_KeluControl(eAnim_Body, eAnim_Eye, eAnim_Mouth);
        // Must follow the request, which would otherwise cancel the return just planned.
        PlanReturn(bRetWait, fFrame);
    }

    /// <summary>Returns to the second body, eye and mouth instead of the waiting pose.</summary>
    public void SetKeluAnim_RetAnim(
        Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth, Body eAnim_Body_AnimChg, Eye eAnim_Eye_AnimChg,
        Mouth eAnim_Mouth_AnimChg, bool bRetWait, float fFrame)
    {
        SetKeluAnim_RetAnim(eAnim_Body, eAnim_Eye, eAnim_Mouth, bRetWait, fFrame);
        // PlanReturn has just reset the target to the waiting pose, so these values must be
        // written after it. Return reads them when the timer runs out.
        Run.m_bAnimChg_CharPose = false;
        Run.m_eAnim_Body_AnimChg = eAnim_Body_AnimChg;
        Run.m_eAnim_Eye_AnimChg = eAnim_Eye_AnimChg;
        Run.m_eAnim_Mouth_AnimChg = eAnim_Mouth_AnimChg;
    }

    public void SetKeluAnim_RetAnim_Restart(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth, bool bRetWait, float fFrame)
    {
        SetAnim_KeluControl_Restart(eAnim_Body, eAnim_Eye, eAnim_Mouth);
        PlanReturn(bRetWait, fFrame);
    }

    public void SetKeluAnim_RetAnim(Category eCharPose_Category, Variant eCharPose_Type, bool bRetWait)
    {
        SetAnim_KeluControl(eCharPose_Category, eCharPose_Type);
        PlanReturn(bRetWait, FRAME_ANIM_CHG_KELU_WAIT);
    }

    void SetAnim_KeluControl(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth, bool bNoCheck) =>
        SetAnim_KeluControl(eAnim_Body, eAnim_Eye, eAnim_Mouth, Face.NONE, bNoCheck);

    void SetAnim_KeluControl(Body eAnim_Body, Eye eAnim_Eye, Mouth eAnim_Mouth, Face eAnim_Face, bool bNoCheck)
    {
        // The single | makes all four Store calls run; with || the first channel named would keep
        // the later ones from being stored.
        bool any = Store(eAnim_Body, Body.NONE, ref m_eBody, ref Run.m_eAnim_Body_Bk, bNoCheck)
            | Store(eAnim_Eye, Eye.NONE, ref m_eEye, ref Run.m_eAnim_Eye_Bk, bNoCheck)
            | Store(eAnim_Mouth, Mouth.NONE, ref m_eMouth, ref Run.m_eAnim_Mouth_Bk, bNoCheck)
            | Store(eAnim_Face, Face.NONE, ref m_eFace, ref Run.m_eAnim_Face_Bk, bNoCheck);
        if (!any) return;
        CancelReturn();
        // Single animations belong to no pose, so the recorded one is cleared. RequestPose fills
        // it in again once this method is back.
        RecordPose(Category.NONE, Variant.NONE);
        Run.m_fBlendSpd = ANIM_BLEND_SPD;
    }

    /// <summary>
    /// Returns false for none and touches nothing. Example for restart: SHOCK is applied and asked
    /// for again; requested stays SHOCK while applied becomes NONE, so the two differ. Without
    /// restart both would be SHOCK, with nothing new to play.
    /// </summary>
    static bool Store<T>(T value, T none, ref T requested, ref T applied, bool restart) where T : struct, Enum
    {
        if (EqualityComparer<T>.Default.Equals(value, none)) return false;
        requested = value;
        if (restart) applied = none;
        return true;
    }

    /// <summary>
    /// Returns false when the table has no row for the pose; the requests, the recorded pose and a
    /// planned return then stay as they were.
    /// </summary>
    bool RequestPose(Category category, Variant variant, bool restart)
    {
        if (func_CharaPose.GetCharaPose(category, variant) is not { } row) return false;
        SetAnim_KeluControl((Body)row.m_iBodyNo, (Eye)row.m_iEyeNo, (Mouth)row.m_iMouthNo, restart);
        RecordPose(category, variant);
        return true;
    }

    /// <summary>
    /// Writes the public fields and their copies together, so that WatchPose does not take the
    /// change for one made from outside.
    /// </summary>
    void RecordPose(Category category, Variant variant)
    {
        m_eCharPose_Category = Run.m_eCharPose_Category_Bk = category;
        m_eCharPose_Type = Run.m_eCharPose_Type_Bk = variant;
    }

    // The two pose fields may be changed from outside.
    void WatchPose()
    {
        // A new category starts at its first variant, even if the type was changed along with it:
        // with WAIT recorded, setting VERYGOOD requests VERYGOOD and NO1. If the pose has no table
        // row, the copies stay different and the next idle update tries again.
        if (m_eCharPose_Category != Run.m_eCharPose_Category_Bk) m_eCharPose_Type = Variant.NO1;
        else if (m_eCharPose_Type == Run.m_eCharPose_Type_Bk) return;
        SetAnim_KeluControl(m_eCharPose_Category, m_eCharPose_Type);
    }

    void PlanReturn(bool wanted, float frames)
    {
        // The request before this may have cancelled nothing, as when its channels were all NONE
        // or its pose was unknown, and an older timer would still be running.
        CancelReturn();
        if (!wanted) return;
        ResetReturnTarget();
        Run.m_compTask_Func_AnimChg = task_Func.Entry_Frame(Object, frames, Return, null);
    }

    void CancelReturn()
    {
        if (Run.m_compTask_Func_AnimChg != null) Run.m_compTask_Func_AnimChg.Release();
        Run.m_compTask_Func_AnimChg = null;
    }

    void Return(object? _)
    {
        // Cleared first, because the request below calls CancelReturn, which would release the
        // very task that is calling back.
        Run.m_compTask_Func_AnimChg = null;
        if (Run.m_bAnimChg_CharPose) SetAnim_KeluControl(Run.m_eCharPose_Category_AnimChg, Run.m_eCharPose_Type_AnimChg);
        else SetAnim_KeluControl(Run.m_eAnim_Body_AnimChg, Run.m_eAnim_Eye_AnimChg, Run.m_eAnim_Mouth_AnimChg);
        ResetReturnTarget();
    }

    void ResetReturnTarget()
    {
        Run.m_bAnimChg_CharPose = true;
        (Run.m_eCharPose_Category_AnimChg, Run.m_eCharPose_Type_AnimChg) = (Category.WAIT, Variant.NO1);
        (Run.m_eAnim_Body_AnimChg, Run.m_eAnim_Eye_AnimChg) = (Body.NONE, Eye.NONE);
        (Run.m_eAnim_Mouth_AnimChg, Run.m_eAnim_Face_AnimChg) = (Mouth.NONE, Face.NONE);
    }
}
