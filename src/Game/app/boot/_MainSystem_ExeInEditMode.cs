/*
 * Copies the camera tables of the first instance into static arrays, so that callers can ask for a
 * camera without holding the component. Until then, and for slots left empty, the answer is null.
 * A later instance destroys its own object and leaves the tables alone.
 */
namespace Kelu.Game;

/// <summary>Holds the table of the fixed cameras for the whole run.</summary>
public sealed class _MainSystem_ExeInEditMode : Component
{
    static readonly SceneObject?[] s_objCamera_Array = new SceneObject?[(int)eMODEL_CAMERA_DEF.eMAX];
    static readonly SceneObject?[] s_objCamera_Parent_Array = new SceneObject?[(int)eMODEL_CAMERA_DEF.eMAX];
    static _MainSystem_ExeInEditMode? s_compMainSystemExeEdit;

    /// <summary>Indexed by <see cref="eMODEL_CAMERA_DEF"/>.</summary>
    public SceneObject?[] m_objCamera_Array = [];

    public SceneObject?[] m_objCamera_Parent_Array = [];

    public static SceneObject? GetObj_Camera(eMODEL_CAMERA_DEF eCamera) => At(s_objCamera_Array, eCamera);

    public static SceneObject? GetObj_CameraParent(eMODEL_CAMERA_DEF eCamera) => At(s_objCamera_Parent_Array, eCamera);

    protected override void OnCreated()
    {
        if (s_compMainSystemExeEdit != null)
        {
            Object.Destroy();
            return;
        }

        s_compMainSystemExeEdit = this;
        Object.KeptAcrossScenes = true;
        // A shorter source leaves the remaining slots null, while one longer than eMAX makes
        // CopyTo throw.
        m_objCamera_Array.CopyTo(s_objCamera_Array, 0);
        m_objCamera_Parent_Array.CopyTo(s_objCamera_Parent_Array, 0);
    }

    /// <summary>
    /// As uint, -1 becomes 4294967295, so one comparison rejects negative values as well as eMAX.
    /// </summary>
    static SceneObject? At(SceneObject?[] table, eMODEL_CAMERA_DEF kind) => (uint)kind < table.Length ? table[(int)kind] : null;
}
