/*
 * Lets callers ask for a character while none exists: the lookup returns null, and the loading,
 * prefab and destroy calls do nothing.
 */
namespace Kelu.Game;

/// <summary>Stand-in: there is no character yet.</summary>
public sealed partial class keluControl : Component
{
    public const float KELU_MOUTH_FRAME_VOICE = -2;

    /// <summary>
    /// Test for null before calling instance methods such as the mouth task.
    /// </summary>
    public static keluControl? Get_compKeluControl() => null;

    public void SetTask_KeluControl_Mouth(float fFrame) { }

    public const string KeluHeadPath = "";

    public const string BromHeadPath = "";

    public static void SetPrefab_Head(SceneObject? kelu, SceneObject? brom) { }

    public static void Load_KeluDataFirst() { }

    public static void Load_KeluData() { }

    public static void Destroy_KeluControl() { }
}
