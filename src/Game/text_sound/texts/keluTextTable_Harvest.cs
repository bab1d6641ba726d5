namespace Kelu.Game;

/// <summary>The names of catches in the display language.</summary>
public static class keluTextTable_Harvest
{
    public static string? Get(eKELU_TEXT_HARVEST eText) => qzTextManager.GetTestHarvest((int)eText);
}
