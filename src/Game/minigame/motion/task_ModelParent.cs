/*
 * Each update asks EffectSpawn.SeenBy for the followed object's place with the 2D camera, replaces
 * one coordinate by mode, adds the offset and moves the object that carries the task there. Entry
 * notes the fixed position, and OnStarted fetches the camera before the first placing. Release
 * ends the following and leaves the object where it is.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Keeps something flat at the place where the player sees another object.</summary>
public sealed class task_ModelParent : Component
{
    Camera? m_camera2D;
    SceneObject? m_objParent;
    Vector3 m_vecOffSet;
    Vector3 m_vecFixPos;
    FOLLOW_MODE m_eMode;

    /// <summary>Names the two coordinates that follow; the third stays. Without, it lies at the depth of effects.</summary>
    public enum FOLLOW_MODE { NONE, EFFECT, XY, XZ, YZ, MAX }

    [return: NotNullIfNotNull(nameof(in_objChild))]
    public static task_ModelParent? Entry(
        SceneObject? in_objChild, SceneObject? in_objParent, FOLLOW_MODE eMode = default, Vector3 v3Offset = default)
    {
        if (!Given.Is(in_objChild, "WARNING!! No Child")) return null;
        // A missing parent does not stop the entry: the task is added, but OnUpdate then moves
        // nothing.
        Given.Is(in_objParent, "WARNING!! No Parent");
        return in_objChild.Add(new task_ModelParent
        {
            m_objParent = in_objParent,
            m_vecFixPos = in_objChild.Position,
            m_eMode = eMode,
            m_vecOffSet = v3Offset,
        });
    }

    [return: NotNullIfNotNull(nameof(in_objChild))]
    public static task_ModelParent? EntryOffSet(SceneObject? in_objChild, SceneObject? in_objParent, Vector3 in_vecOffSet) =>
        Entry(in_objChild, in_objParent, FOLLOW_MODE.NONE, in_vecOffSet);

    public void Release() => Remove();

    protected override void OnStarted()
    {
        m_camera2D = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (Time.Scale == 0 || m_objParent == null) return;
        var seen = EffectSpawn.SeenBy(m_camera2D, m_objParent);
        if (Object.Layer == (int)eSYS_LAYER_DEF.eL_2D_LAST) seen.X = -seen.X;
        // The offset comes last, so it shifts the fixed coordinate too and is not mirrored: a
        // fixed Z of 5 with an offset of 2 gives 7.
        Object.Position = m_vecOffSet + m_eMode switch
        {
            FOLLOW_MODE.YZ => seen.WithX(m_vecFixPos.X),
            FOLLOW_MODE.XZ => seen.WithY(m_vecFixPos.Y),
            FOLLOW_MODE.XY => seen.WithZ(m_vecFixPos.Z),
            _ => seen.WithZ(defineApl.Z_EFF),
        };
    }
}
