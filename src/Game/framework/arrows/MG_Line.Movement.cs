using static Kelu.Game.eMATH_PLANE_DEF;

namespace Kelu.Game;

// Moving, turning and scaling a placed arrow.
public sealed partial class MG_Line
{
    Quaternion lineRot = Quaternion.Identity;
    Quaternion rot_offs = Quaternion.Identity;
    eMATH_PLANE_DEF ePlane;

    /// <summary>The turn about y that makes an arrow point from one place to another as the player sees them.</summary>
    public static Quaternion getRot(Vector3 vecFrom, Vector3 vecTo, eMATH_PLANE_DEF ePlane)
    {
        Camera? view = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e3D_01);
        Camera? plane = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_LAST);
        Vector3 way = qzModel_Matrix.Get_ScreenTranse(view, plane, vecTo) - qzModel_Matrix.Get_ScreenTranse(view, plane, vecFrom);
        return Rotations.Around(Vector3.UnitY, Maths.Atan2(way.X, -way.Y));
    }

    public void Move(Vector3 vec3Pos)
    {
        if (IsPlaced)
        {
            Object.Position = WithinDepth(vec3Pos);
        }
    }

    /// <summary>Sets the local x and y.</summary>
    public void Move(float x, float y)
    {
        if (IsPlaced)
        {
            Object.LocalPosition = new Vector3(x, y, Object.LocalPosition.Z);
        }
    }

    public void Move_Scale(Vector3 vec3Pos)
    {
        Move(vec3Pos);
        calcLineScale_3D();
    }

    public void MoveLocal(Vector3 vec3Pos)
    {
        if (IsPlaced)
        {
            Object.LocalPosition = WithinDepth(vec3Pos);
        }
    }

    /// <summary>Rescales as if the local position were a place in the world.</summary>
    public void MoveLocal_Scale(Vector3 vec3Pos)
    {
        if (IsPlaced)
        {
            MoveLocal(vec3Pos);
            Rescale(vec3Pos);
        }
    }

    /// <summary>Lays the artwork into a plane, facing the camera's side of it, and turns it there.</summary>
    public void Rot(Quaternion q, eMATH_PLANE_DEF ePlane)
    {
        if (mainCameraTarget == null)
        {
            qzDebug.Warning("Rot() not get mainCameraTarget!");
            return;
        }

        lineRot = q;
        this.ePlane = ePlane;
        Object.LocalRotation = PlaneRotation(ePlane, getRev(mainCameraTarget.LocalAngles, ePlane)) * (q * rot_offs);
    }

    /// <summary>Turns by Euler angles, which say everything: the plane has no effect.</summary>
    public void Rot(Vector3 vec3Rot, eMATH_PLANE_DEF ePlane) => Rot(Rotations.Euler(vec3Rot), eMATH_PLANE_NONE);

    public void Rot(Vector3 vec3From, Vector3 vec3To, eMATH_PLANE_DEF ePlane) => Rot(getRot(vec3From, vec3To, ePlane), ePlane);

    /// <summary>The turn of a flat arrow.</summary>
    public void Rot(float rot)
    {
        if (IsPlaced)
        {
            Object.Angles = mdl.Angles.WithZ(-rot);
        }
    }

    public void Rot(Quaternion q, float fRot) => Object.LocalRotation = q * Rotations.Around(Vector3.UnitZ, fRot);

    public void Rot(Vector3 vec3Rot, float fRot) => Rot(Rotations.Euler(vec3Rot), fRot);

    public void Rot(Vector3 vec3From, Vector3 vec3To, float fRot) => Rot(Rotations.Looking(vec3To - vec3From), fRot);

    /// <summary>Sets a turn that is added to this and every later turn in a plane.</summary>
    public void RotOffs(Vector3 off)
    {
        if (IsPlaced)
        {
            rot_offs = Rotations.Euler(off);
            Rot(lineRot, ePlane);
        }
    }

    public void RotOffs(float x, float y, float z) => RotOffs(new Vector3(x, y, z));

    /// <summary>Scales in multiples of the base scale.</summary>
    public void CellLineScale_Per(float sx, float sy, float sz) => SetScale(new Vector3(sx, sy, sz), m_vec3Sca_Base);

    /// <summary>Sets the scale itself. A 3D arrow multiplies it by its base scale the next time that it appears.</summary>
    public void CellLineScale(Vector3 v3Sca) => SetScale(v3Sca, Vector3.One);

    public void CellLineScale(float sx, float sy, float sz) => CellLineScale(new Vector3(sx, sy, sz));

    /// <summary>Flattens ("henpei") the arrow.</summary>
    public void CellLine_Henpei() => CellLineScale_Per(1, 0.8f, 1);

    /// <summary>Makes the stroke of a 3D arrow as long as the way to a place.</summary>
    public void StretchTo(Vector3 place)
    {
        if (!IsPlaced || mdl.Get<StrokeGuide>() is not { } stroke) return;
        var start = stroke.PlaceOnPath(0);
        float drawn = Vector3.Distance(start, stroke.PlaceOnPath(1));
        if (drawn > 0) CellLineScale_Per(1, 1, Vector3.Distance(start, place) / drawn * m_vec3Sca_Plus.Z);
    }

    /// <summary>Mirrors the arrow from left to right, or takes the mirroring back.</summary>
    public void reverseLine(bool flg = true)
    {
        if (flg ? Object.LocalScale.X > 0 : Object.LocalScale.X < 0)
        {
            CellLineScale_Per(-m_vec3Sca_Plus.X, m_vec3Sca_Plus.Y, m_vec3Sca_Plus.Z);
        }
    }

    /// <summary>Whether a camera rig with these angles sees the plane from behind.</summary>
    static bool getRev(Vector3 rot, eMATH_PLANE_DEF ePlane) => ePlane switch
    {
        eMATH_PLANE_YZ => qzMath.qzMath_RoundDeg(rot.Y) < 180,
        eMATH_PLANE_XY => qzMath.qzMath_RoundDeg(rot.Y) is > 90 and < 270,
        _ => qzMath.qzMath_RoundDeg(rot.X) < 180,
    };

    static Quaternion PlaneRotation(eMATH_PLANE_DEF plane, bool reversed)
    {
        float flip = reversed ? 180 : 0;
        return plane switch
        {
            eMATH_PLANE_XY => Rotations.Euler(90, 0, flip),
            eMATH_PLANE_XZ => Rotations.Euler(0, 0, flip),
            eMATH_PLANE_YZ => Rotations.Euler(90, 0, 90 + flip),
            _ => Quaternion.Identity,
        };
    }

    Vector3 WithinDepth(Vector3 place) => dim ? place : place.WithZ(Math.Min(place.Z, Depth));

    void SetScale(Vector3 factors, Vector3 unit)
    {
        if (IsPlaced)
        {
            m_vec3Sca_Plus = factors;
            Object.LocalScale = unit * factors;
        }
    }
}
