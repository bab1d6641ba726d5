using static Kelu.Game.INST_CHANGE_TYP;
using Pattern = Kelu.Game.MG_LINE_PAT_NO;
using Plane = Kelu.Game.eMATH_PLANE_DEF;

namespace Kelu.Game;

/// <summary>Kinds of icon. The placements that take one ignore it: there is a single icon, set by the setIcon methods.</summary>
public enum YAJI_ICON_TYP
{
    YAJI_ICON_PEN,
    YAJI_ICON_HATENA,
    YAJI_ICON_TYP_MAX,
}

// Placing an arrow also makes it appear. A placement's name says what it takes:
//   360      a turn                      _MdlPos      on a model
//   Z        a depth                     _MdlFollow   on a model, following it
//   Wait     appears after two seconds   Ofs          with an offset
//   Typ      a kind of icon              Ex           the model may itself be on a 2D layer
//   _3D      places in the world         Rot          pointing at a second model
public sealed partial class MG_Line
{
    const Plane Flat = Plane.eMATH_PLANE_XZ;
    const float DragPointStretch = 1.5f;

    bool IsOnCommonLayer => m_setLayer == eSYS_LAYER_DEF.eL_2D_COM;

    public void LineZWait(float x, float y, float z, Pattern pno, bool Wflg, YAJI_ICON_TYP icoTyp = default)
    {
        pat = getLineTable((int)pno).fadeFlg
            ? Wflg ? INST_LINE_IN_WAIT : INST_LINE_IN
            : Wflg ? INST_ANIM_IN_WAIT : INST_ANIM_IN;
        dim = Is3D(pno);
        (_ends, IsHeld) = (null, false);
        var place = new Vector3(x, y, z);
        Object.Position = IsOnCommonLayer ? place : WithinDepth(place);
        m_vec3Sca_Base = dim ? BaseScaleAt(place) : Vector3.One;
        m_vec3Sca_Plus = Vector3.One;
        if (!dim)
        {
            Object.Angles = new Vector3(90, IsOnCommonLayer ? 180 : 0, 0);
        }

        float stretch = pno == Pattern.MG_LINE_PAT_DRAG_POINT ? DragPointStretch : 1;
        Object.LocalScale = m_vec3Sca_Base * new Vector3(stretch, stretch, 1);
    }

    public void Line(float x, float y) => LineZ(x, y, 0, pno);

    public void Line(float x, float y, Pattern pno) => LineZ(x, y, Depth, pno);

    public void LineZ(float x, float y, float z, Pattern pno) => LineZWait(x, y, z, pno, Wflg: false);

    public void LineTyp(float x, float y, Pattern pno, YAJI_ICON_TYP typ) => Line(x, y, pno);

    public void LineZTyp(float x, float y, float z, Pattern pno, YAJI_ICON_TYP typ) => LineZ(x, y, z, pno);

    public void LineWaitTyp(float x, float y, Pattern pno, YAJI_ICON_TYP typ) => LineZWait(x, y, Depth, pno, Wflg: true);

    public void Line3D(float x, float y, float z) => LineZ(x, y, z, pno);

    public void Line3D(Vector3 vec3Pos) => Line3D(vec3Pos.X, vec3Pos.Y, vec3Pos.Z);

    public void Line360(float x, float y, float rot)
    {
        Line(x, y);
        Object.Angles = new Vector3(0, 0, rot);
    }

    public void Line360ZWait(float x, float y, float z, Pattern pno, float rot, bool Wflg, YAJI_ICON_TYP icoTyp = default)
    {
        LineZWait(x, y, z, pno, Wflg);
        TurnFlat(rot);
    }

    public void Line360(float x, float y, Pattern pno, float rot) => Line360Z(x, y, Depth, pno, rot);

    public void Line360Z(float x, float y, float z, Pattern pno, float rot) => Line360ZWait(x, y, z, pno, rot, Wflg: false);

    public void Line360Wait(float x, float y, Pattern pno, float rot) => Line360ZWait(x, y, Depth, pno, rot, Wflg: true);

    public void Line360Typ(float x, float y, Pattern pno, float rot, YAJI_ICON_TYP typ) => Line360(x, y, pno, rot);

    public void Line360ZTyp(float x, float y, float z, Pattern pno, float rot, YAJI_ICON_TYP typ) => Line360Z(x, y, z, pno, rot);

    public void Line360WaitTyp(float x, float y, Pattern pno, float rot, YAJI_ICON_TYP typ) => Line360Wait(x, y, pno, rot);

    public void Line360Wait_3D(float x, float y, float z, Pattern pno, Quaternion q, bool Wflg, Plane ePlane = Flat)
    {
        LineZWait(x, y, z, pno, Wflg);
        Rot(q, ePlane);
    }

    public void Line360Wait_3D(float x, float y, float z, Pattern pno, Vector3 rot, bool Wflg, Plane ePlane = Flat)
    {
        LineZWait(x, y, z, pno, Wflg);
        Rot(rot, ePlane);
    }

    public void Line360_3D(float x, float y, float z, Pattern pno, Vector3 rot, Plane ePlane = Flat) =>
        Line360Wait_3D(x, y, z, pno, rot, Wflg: false, ePlane);

    public void Line360_3D(Vector3 pos, Pattern pno, Vector3 rot, Plane ePlane = Flat) =>
        Line360_3D(pos.X, pos.Y, pos.Z, pno, rot, ePlane);

    public void Line360ZTyp_3D(float x, float y, float z, Pattern pno, Vector3 rot, YAJI_ICON_TYP typ, Plane ePlane = Flat) =>
        Line360_3D(x, y, z, pno, rot, ePlane);

    /// <summary>A flat arrow goes onto the model; a 3D arrow stays where it is, moved by the offset.</summary>
    public void Line_Mdl(Camera? cam, SceneObject mdl, Vector3 offset) => Line3D(dim ? this.mdl.Position + offset : OnPlane(mdl));

    public void Line_Mdl(Camera? cam, SceneObject mdl, float x, float y, float z) => Line_Mdl(cam, mdl, new Vector3(x, y, z));

    public void Line_Mdl_3D(Camera? cam, SceneObject mdl, Vector3 offset) => Line3D(mdl.Position + offset);

    public void Line_Mdl_3D(Camera? cam, SceneObject mdl, float x, float y, float z) =>
        Line_Mdl_3D(cam, mdl, new Vector3(x, y, z));

    void TurnFlat(float rot) => Object.Angles -= new Vector3(0, 0, rot);
}
