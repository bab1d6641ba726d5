namespace Kelu.Game;

/// <summary>Stand-in: there is no character yet.</summary>
public sealed partial class keluControl : Component
{
    public const float KELU_MOUTH_FRAME_VOICE = -2;

    public static keluControl? Get_compKeluControl() => null;

    public void SetTask_KeluControl_Mouth(float fFrame) { }
}
