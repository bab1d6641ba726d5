namespace Kelu.Game;

/// <summary>Stand-in: Kelu speaks English.</summary>
public static class qzLanguage
{
    public static string GetSysLanguage_FileName_Voice() => "_us";
}
