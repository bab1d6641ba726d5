using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

// The drag guide: This0 shows where to pick something up, This1 where to put it. This1 stays hidden until it is told in.
public sealed partial class MG_Line
{
    /// <summary>How steeply, as the fall of a unit of sight.</summary>
    const float LooksDown = -0.7f;

    /// <summary>In front of what a flat game plays with.</summary>
    const float NearestDepth = defineApl.Z_EFF;

    /// <summary>From where to where the arrow leads, if these places can move.</summary>
    Func<(Vector3 From, Vector3 To)>? _ends;

    public static void DragPointLine_3D(
        MG_Line This0, MG_Line This1, Vector3 pos0, Vector3 pos1, Vector3 ofs0, Vector3 ofs1, Vector3 rot1,
        eMATH_PLANE_DEF ePlane)
    {
        DragPointLine_3D(This0, This1, pos0 + ofs0, pos1 + ofs1, Vector3.Zero, rot1, ePlane);
        This0.Rot(pos0 + ofs0, pos1 + ofs1, ePlane);
    }

    public static void DragPointLine_3D(
        MG_Line This0, MG_Line This1, SceneObject mdl0, SceneObject mdl1, Vector3 ofs0, Vector3 ofs1, Vector3 rot1,
        eMATH_PLANE_DEF ePlane) =>
        DragPointLine_3D(This0, This1, mdl0.Position, mdl1.Position, ofs0, ofs1, rot1, ePlane);

    public static void DragPointLine_3D(
        MG_Line This0, MG_Line This1, SceneObject mdl0, SceneObject mdl1, Vector3 rot1, eMATH_PLANE_DEF ePlane) =>
        DragPointLine_3D(This0, This1, mdl0, mdl1, Vector3.Zero, Vector3.Zero, rot1, ePlane);

    public static void DragPointLine_3D(
        MG_Line This0, MG_Line This1, Vector3 pos0, Vector3 pos1, Vector3 rot0 = default, Vector3 rot1 = default,
        eMATH_PLANE_DEF ePlane = eMATH_PLANE_DEF.eMATH_PLANE_NONE)
    {
        This0.Line360_3D(pos0, MG_LINE_PAT_DRAG, rot0, ePlane);
        This1.Line360_3D(pos1, MG_LINE_PAT_DRAG_POINT, rot1, ePlane);
        This1.Change(INST_OUT);
    }

    /// <summary>
    /// Lays a drag or flick arrow from one place to where another is seen, so that tracing it gets there: level where the player
    /// looks down, else upright.
    /// </summary>
    public void PointAcross(Vector3 from, Vector3 to, bool waits = false)
    {
        LineZWait(from.X, from.Y, from.Z, pno, waits);
        LayAcross(from, to);
    }

    /// <summary>The same between things that move, of which it never loses hold.</summary>
    public void PointAcross(SceneObject from, SceneObject to, bool waits = false)
    {
        PointAcross(from.Position, to.Position, waits);
        _ends = () => (from.Position, to.Position);
    }

    /// <summary>Drags from one place in the world of a flat game to another.</summary>
    public static MG_Line DragAcross(SceneObject? parent, Vector3 from, Vector3 to)
    {
        var line = EntryWithObject(parent, Load(MG_LINE_PAT_DRAG), eSYS_LAYER_DEF.eL_2D_COM);
        line.LineZ(from.X, from.Y, NearestDepth, MG_LINE_PAT_DRAG);
        line.LieAcross(from, to);
        return line;
    }

    /// <summary>The same from a thing that may still be on its way.</summary>
    public static MG_Line DragAcross(SceneObject? parent, SceneObject from, Vector3 to)
    {
        var line = DragAcross(parent, from.Position, to);
        line._ends = () => (from.Position, to);
        return line;
    }

    /// <summary>Rubs to and fro across a thing in a flat game, wherever that moves.</summary>
    public static MG_Line RubAcross(SceneObject? parent, SceneObject thing, float size = 1)
    {
        var line = EntryWithObject(parent, Load(MG_LINE_PAT_ZIGZAG), eSYS_LAYER_DEF.eL_2D_COM);
        line.LineZ_MdlFollowEx(thing, NearestDepth, MG_LINE_PAT_ZIGZAG_2D);
        line.LieFlat(-Vector3.UnitY, size);
        return line;
    }

    /// <summary>
    /// Makes a 3D arrow end at a place. It has been turned by the angle on the screen, where its plane is seen at a slant.
    /// </summary>
    public void LeadTo(Vector3 place)
    {
        if (mdl.Get<StrokeGuide>() is not { } stroke) return;
        var start = stroke.PlaceOnPath(0);
        if (place != start) Object.Rotation = Rotations.Between(stroke.PlaceOnPath(1) - start, place - start) * Object.Rotation;
        StretchTo(place);
    }

    void LayAcross(Vector3 from, Vector3 to)
    {
        var camera = SceneCameras.Main!;
        var seen = camera.WorldToScreen(to);
        bool isLevel = camera.ScreenRay(seen.XY).Direction.Y < LooksDown;
        var head = qzScreenUtil.qzGetPointOnSquare(
            camera, seen.X, seen.Y, from, from + Vector3.UnitX,
            from + (isLevel ? Vector3.UnitZ : Vector3.UnitY)).m_vec3HitPosition;
        Move(from);
        Rot(from, head, isLevel ? eMATH_PLANE_DEF.eMATH_PLANE_XZ : eMATH_PLANE_DEF.eMATH_PLANE_XY);
        LeadTo(head);
    }

    void LieAcross(Vector3 from, Vector3 to)
    {
        Object.Position = from.WithZ(NearestDepth);
        LieFlat((to - from).WithZ(0));
        StretchTo(to.WithZ(NearestDepth));
    }

    /// <summary>The arrow is drawn for the scene, and scaled once and for all to design units.</summary>
    void LieFlat(Vector3 direction, float size = 1)
    {
        (dim, m_vec3Sca_Base) = (false, new(size * GuideFigures.DesignUnitsPerUnit));
        CellLineScale_Per(1, 1, 1);
        Object.Rotation = Rotations.Looking(direction, -Vector3.UnitZ);
    }
}
