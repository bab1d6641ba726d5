namespace Kelu.Game;

/// <summary>The names of the mini-games in the display language.</summary>
public static class keluMgNameText
{
    public static string? GetTextMgName(int gameTrueNo, int ino) => qzTextManager.GetTextMgName(gameTrueNo, ino);

    /// <summary>A word that several games and screens share: that of "_0_Combo" for "Combo".</summary>
    public static string Shared(string name) => qzTextManager.GetTextMgName($"_0_{name}") ?? "";

    /// <summary>A number with its word: "1 day" for "Day" and 1, "2 days" for "Day" and 2.</summary>
    public static string Counted(string name, int count) => string.Format(Shared(count == 1 ? name : name + "s"), count);

    /// <summary>A variant's own name, else the one that it shares with others.</summary>
    public static string? NameOf(GAME_NO_DEF game, int variant)
    {
        int number = keluGameInfo.MG_GET_GAMENUM_TRUE(game);
        return qzTextManager.FindTextMgName(number, variant)
            ?? GetTextMgName(number, gameFuncTextIdx.GetMGFuncText_NameNo(game, variant));
    }
}
