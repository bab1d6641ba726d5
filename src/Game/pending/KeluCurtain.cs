namespace Kelu.Game;

/// <summary>The curtain behind which scenes change.</summary>
public sealed class KeluCurtain : Component
{
    public static void ReloadCurtain(int iLoadNo)
    {
    }

    public sealed class LOAD_DATA;
}
