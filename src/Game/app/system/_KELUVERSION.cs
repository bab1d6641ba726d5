namespace Kelu.Game;

/// <summary>The application's version, for those who ask by this name.</summary>
public sealed class _KELUVERSION : Component
{
    public const string QELT_VERSION = _QZ_SYSINC.KELU_VERSION_APL;

    public static string qzGetVersion() => QELT_VERSION;
}
