/*
 * Places arrows on models and keeps them there. The placing methods work out a spot, on the 2D
 * camera's plane or in the world, and pass it to PlaceOn, which places the arrow through LineZWait
 * and, if asked to follow, stores the model and offset. Appear and Stay then call FollowModel,
 * which moves the arrow to the model's present place plus that offset and, with a tg_mdl, turns it
 * to the target again.
 */
using Pattern = Kelu.Game.MG_LINE_PAT_NO;
using Plane = Kelu.Game.eMATH_PLANE_DEF;

namespace Kelu.Game;

// Placing an arrow on a model, and following the model from then on. A later placement does not end the following.
public sealed partial class MG_Line
{
    /// <summary>The model that the arrow follows.</summary>
    public SceneObject? at_mdl;

    /// <summary>The model that a following arrow points at.</summary>
    public SceneObject? tg_mdl;

    /// <summary>
    /// In world units for an arrow in the scene, else in units of the 2D plane, where following
    /// ignores its z.
    /// </summary>
    public Vector3 at_ofs;

    /// <summary>The followed model may be on a 2D layer.</summary>
    bool at_ex;

    /// <summary>
    /// Null ends the following and leaves the arrow where it is, unless _ends guides it.
    /// </summary>
    public void AttachModel(SceneObject? model) => at_mdl = model;

    /// <summary>
    /// Has an effect only while at_mdl is set, because FollowModel returns before it looks at the
    /// target.
    /// </summary>
    public void TargetModel(SceneObject? model) => tg_mdl = model;

    public void LineZWait_MdlPosOfs(
        SceneObject mdl, Vector3 ofs, float z, Pattern pno, bool Wflg = false, YAJI_ICON_TYP icoTyp = default,
        bool followF = false) =>
        PlaceOn(mdl, (OnPlane(mdl) + ofs).WithZ(z), ofs, pno, Wflg, followF);

    public void LineZWait_MdlPosOfsEx(
        SceneObject mdl, Vector3 ofs, float z, Pattern pno, bool Wflg = false, YAJI_ICON_TYP icoTyp = default,
        bool followF = false)
    {
        PlaceOn(mdl, (getLineScreenTranseEx(mdl) + ofs).WithZ(z), ofs, pno, Wflg, followF);
        // Or-ed, because a placement that doesn't follow leaves an earlier following in force, and
        // that one still needs its flag.
        at_ex |= followF;
    }

    public void Line360ZWait_MdlPosOfs(
        SceneObject mdl, Vector3 ofs, float z, Pattern pno, float rot, bool Wflg = false, YAJI_ICON_TYP icoTyp = default,
        bool followF = false)
    {
        LineZWait_MdlPosOfs(mdl, ofs, z, pno, Wflg, icoTyp, followF);
        TurnFlat(rot);
    }

    /// <summary>
    /// Here the wait is on by default, unlike in the other placing methods.
    /// </summary>
    public void Line360Wait_MdlPosOfs_3D(
        SceneObject mdl, Vector3 ofs, Pattern pno, Vector3 rot, bool Wflg = true, YAJI_ICON_TYP icoTyp = default,
        bool followF = false)
    {
        PlaceOn(mdl, mdl.Position + ofs, ofs, pno, Wflg, followF);
        Rot(rot, Flat);
    }

    public void LineZWait_MdlPosOfsRot(
        SceneObject mdl0, Vector3 ofs, float z, Pattern pno, SceneObject mdl1, bool Wflg = false, YAJI_ICON_TYP icoTyp = default,
        bool followF = false)
    {
        // Measured from the offset place, not from the model: with mdl0 at (0, 0), an offset of
        // (10, 0) and mdl1 at (10, 50), the way is (0, 50), straight along y.
        Vector3 way = OnPlane(mdl1) - (OnPlane(mdl0) + ofs);
        Line360ZWait_MdlPosOfs(mdl0, ofs, z, pno, Maths.Atan2(way.Y, way.X), Wflg, icoTyp, followF);
        tg_mdl = followF ? mdl1 : tg_mdl;
    }

    public void LineZWait_MdlPosOfsRot_3D(
        SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1, bool Wflg = false, YAJI_ICON_TYP icoTyp = default,
        bool followF = false, Plane ePlane = Flat)
    {
        Vector3 place = mdl0.Position + ofs;
        PlaceOn(mdl0, place, ofs, pno, Wflg, followF);
        Rot(place, mdl1.Position, ePlane);
        // Without following, an earlier target stays, just as PlaceOn keeps the earlier model.
        tg_mdl = followF ? mdl1 : tg_mdl;
    }

    /// <summary>The model's place on the last 2D camera's plane, which is mirrored against the common layer's.</summary>
    static Vector3 getLineScreenTranseEx(SceneObject mdl)
    {
        Vector3 place = qzModel_Matrix.Get_ScreenTranseEx(m_Camera2D, mdl, qzModel_Matrix.Get_VectorBuff(), false);
        // Only x is mirrored, and only for layers of that camera type: 30 becomes -30, while y and
        // z stay.
        return qzModel_Camera.IsCameraEngixType(qzModelUtil.GetLayer(mdl)) ? place.WithX(-place.X) : place;
    }

    void PlaceOn(SceneObject model, Vector3 place, Vector3 offset, Pattern pattern, bool wait, bool follow)
    {
        LineZWait(place.X, place.Y, place.Z, pattern, wait);
        if (follow)
        {
            at_mdl = model;
            at_ofs = offset;
        }
    }

    void FollowModel()
    {
        // The pattern doesn't match when _ends is null. When it is set, it takes precedence over
        // at_mdl, and both ends are read afresh because they can move.
        if (_ends?.Invoke() is var (from, to))
        {
            if (dim) LayAcross(from, to);
            else LieAcross(from, to);
            return;
        }

        if (at_mdl == null)
        {
            return;
        }

        if (dim)
        {
            FollowInWorld(at_mdl.Position + at_ofs);
        }
        else
        {
            // Must use the same projection as the placement did, or the arrow would jump in its
            // first update.
            FollowOnPlane((at_ex ? getLineScreenTranseEx(at_mdl) : OnPlane(at_mdl)) + at_ofs);
        }
    }

    void FollowInWorld(Vector3 place)
    {
        Move(place);
        if (tg_mdl != null)
        {
            Rot(qzMath.qzMath_GetPosToRot(place, tg_mdl.Position).WithZ(0), Flat);
        }
    }

    void FollowOnPlane(Vector3 place)
    {
        float x = IsOnCommonLayer ? -place.X : place.X;
        // Keeps the depth that the placement gave, so that following doesn't change what the arrow
        // is in front of.
        Object.Position = new(x, place.Y, Object.Position.Z);
        if (tg_mdl != null)
        {
            Vector3 target = OnPlane(tg_mdl);
            // The angle starts from x, where the arrow really stands after any mirroring, not from
            // place.X.
            Rot(Maths.Atan2(target.Y - place.Y, target.X - x));
        }
    }
}
