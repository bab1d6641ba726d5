namespace Kelu.Game;

/// <summary>Buttons, headings and notices in the display language.</summary>
public static class keluTextTable
{
    public static string Get(eKELU_TEXT eText) => qzTextManager.GetText((int)eText) ?? "";
}
