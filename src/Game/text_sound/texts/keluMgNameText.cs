namespace Kelu.Game;

/// <summary>The names of the mini-games in the display language.</summary>
public static class keluMgNameText
{
    public static string? GetTextMgName(int gameTrueNo, int ino) => qzTextManager.GetTextMgName(gameTrueNo, ino);
}
