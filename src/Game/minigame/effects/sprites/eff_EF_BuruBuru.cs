/*
 * Shows a left and a right half of an effect and destroys them once both animations have played.
 * SetTask copies the template, finds the component anywhere in the copy and sets the halves apart.
 * SetScreenTransObj may then name an object to follow, whose position OnUpdate converts through
 * PlaceFor. Moving and destroying go through Whole, because the component may sit below the root
 * of the copy.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>The lines on both sides of something that trembles. They remove themselves.</summary>
public sealed class eff_EF_BuruBuru : Component
{
    public const string StateName = "EFS_BrBr_00_00__a00";

    public SceneObject p_EffectLeft = null!;
    public SceneObject p_EffectRight = null!;

    /// <summary>
    /// The root of the copy, set by SetTask. It stays null on an object placed without SetTask,
    /// where Whole falls back to the component's own object.
    /// </summary>
    [NullIfNeverSet] SceneObject? _copy;
    Camera? _camera;
    SceneObject? _parent3D;
    SceneObject? _followed;
    Vector3 s_OffsetPos;

    SceneObject Whole => _copy ?? Object;

    /// <summary>
    /// True when the component sits on a descendant of the copied root; PlaceFor then works in 3D
    /// space instead of screen space.
    /// </summary>
    bool s_MultiFlag => Whole != Object;

    /// <param name="in_SetDiv">How far each half lies from the middle.</param>
    [return: NotNullIfNotNull(nameof(in_EffData))]
    public static eff_EF_BuruBuru? SetTask(
        SceneObject? in_AddObj, SceneObject? in_EffData, Vector3 in_Pos, float in_SetDiv, float in_SetAngle)
    {
        if (!Given.Template(in_EffData)) return null;
        var copy = EffectSpawn.CopyUnder(in_EffData, in_AddObj, in_Pos, new(0, 0, in_SetAngle));
        var lines = copy.GetInTree<eff_EF_BuruBuru>(includeInactive: true)!;
        lines._copy = copy;
        (lines.p_EffectLeft.LocalPosition, lines.p_EffectLeft.LocalAngles) = (new(-in_SetDiv, 0, 0), new(0, 0, 180));
        (lines.p_EffectRight.LocalPosition, lines.p_EffectRight.LocalAngles) = (new(in_SetDiv, 0, 0), Vector3.Zero);
        return lines;
    }

    public void SetScale(Vector3 in_Scale) => p_EffectLeft.LocalScale = p_EffectRight.LocalScale = in_Scale;

    /// <summary>Lets the lines follow an object.</summary>
    public void SetScreenTransObj(Camera? in_Camera, SceneObject? Parent3DObj, SceneObject? ScreenTransObj, Vector3 OffsetPos) =>
        (_camera, _parent3D, _followed, s_OffsetPos) = (in_Camera, Parent3DObj, ScreenTransObj, OffsetPos);

    protected override void OnUpdate()
    {
        if (_followed != null) Whole.LocalPosition = PlaceFor(_followed.Position);
        if (EffectSpawn.HasPlayed(p_EffectLeft.GetInTree<Animator>())
            && EffectSpawn.HasPlayed(p_EffectRight.GetInTree<Animator>()))
            Whole.Destroy();
    }

    Vector3 PlaceFor(Vector3 point)
    {
        // Here the camera and the offset play no part; without a parent the world point is used as
        // it is.
        if (s_MultiFlag) return _parent3D?.PointFromWorld(point) ?? point;
        var seen = qzModel_Matrix.Get_ScreenTranse(_camera, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_LAST), point);
        // X is mirrored before the offset is added: a seen X of 100 with an offset of 10 ends at
        // -90.
        return seen.WithX(-seen.X) + s_OffsetPos;
    }
}
