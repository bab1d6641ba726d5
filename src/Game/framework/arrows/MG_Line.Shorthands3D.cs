/*
 * Turns short calls into calls on two fuller 3D placements: one for arrows turned by given angles,
 * the other for arrows that point at a second model. No depth is passed, only the model and an
 * offset, which is zero if the name has no Ofs. The pointing calls also pass a plane, which is
 * Flat, the XZ plane, unless the caller chooses another.
 */
using Pattern = Kelu.Game.MG_LINE_PAT_NO;
using Plane = Kelu.Game.eMATH_PLANE_DEF;

namespace Kelu.Game;

// Shorthands for placing an arrow on a model in 3D. The parts of the names are explained in MG_Line.Placement.cs.
public sealed partial class MG_Line
{
    /// <summary>
    /// rot holds three angles. No plane goes with it, and the Rot overload for such angles ignores
    /// one anyway.
    /// </summary>
    public void Line360_MdlPos_3D(SceneObject mdl, Pattern pno, Vector3 rot) =>
        Line360Wait_MdlPosOfs_3D(mdl, default, pno, rot, Wflg: false);

    public void Line360_MdlPosOfs_3D(SceneObject mdl, Vector3 ofs, Pattern pno, Vector3 rot) =>
        Line360Wait_MdlPosOfs_3D(mdl, ofs, pno, rot, Wflg: false);

    public void Line360Wait_MdlPos_3D(SceneObject mdl, Pattern pno, Vector3 rot) =>
        Line360Wait_MdlPosOfs_3D(mdl, default, pno, rot, Wflg: true);

    /// <summary>
    /// Wflg is written out even when false, so these calls do not lean on a default for the
    /// waiting.
    /// </summary>
    public void Line360_MdlFollow_3D(SceneObject mdl, Pattern pno, Vector3 rot) =>
        Line360Wait_MdlPosOfs_3D(mdl, default, pno, rot, Wflg: false, followF: true);

    public void Line360_MdlFollowOfs_3D(SceneObject mdl, Vector3 ofs, Pattern pno, Vector3 rot) =>
        Line360Wait_MdlPosOfs_3D(mdl, ofs, pno, rot, Wflg: false, followF: true);

    /// <summary>
    /// ePlane is named because Wflg and followF are skipped and keep the target's defaults.
    /// </summary>
    public void Line_MdlPosRot_3D(SceneObject mdl0, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, default, pno, mdl1, ePlane: ePlane);

    public void Line_MdlPosOfsRot_3D(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, ofs, pno, mdl1, ePlane: ePlane);

    public void LineWait_MdlPosRot_3D(SceneObject mdl0, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, default, pno, mdl1, Wflg: true, ePlane: ePlane);

    public void LineWait_MdlPosOfsRot_3D(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, ofs, pno, mdl1, Wflg: true, ePlane: ePlane);

    /// <summary>
    /// Add a plane only as the last, named argument, as here, so that it cannot be taken for a
    /// flag.
    /// </summary>
    public void Line_MdlFollowRot_3D(SceneObject mdl0, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, default, pno, mdl1, followF: true, ePlane: ePlane);

    public void Line_MdlFollowOfsRot_3D(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, ofs, pno, mdl1, followF: true, ePlane: ePlane);

    public void LineWait_MdlFollowRot_3D(SceneObject mdl0, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, default, pno, mdl1, Wflg: true, followF: true, ePlane: ePlane);

    /// <summary>
    /// With a zero ofs this makes the same call as LineWait_MdlFollowRot_3D.
    /// </summary>
    public void LineWait_MdlFollowOfsRot_3D(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1, Plane ePlane = Flat) =>
        LineZWait_MdlPosOfsRot_3D(mdl0, ofs, pno, mdl1, Wflg: true, followF: true, ePlane: ePlane);
}
