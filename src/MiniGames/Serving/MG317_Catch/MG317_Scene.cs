namespace Kelu.MiniGames.MG317;

/// <summary>The tray on the table, and the pie in the air above it.</summary>
sealed class MG317_Scene : IContent
{
    public const string Name = "MG317_Catch";

    /// <summary>Leaves room for the pie between the tray and the wall.</summary>
    public static readonly Vector3 GamePlace = new(0, 0, 10);

    /// <summary>So far away the camera sees the pie's whole way.</summary>
    const float Near = 166, FarOff = 196;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        float distance = float.Lerp(FarOff, Near, MiniGameStage.RoomAtSides);
        var middle = GamePlace + new Vector3(0, 13.5f, 0);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: middle, pitch: 36, distance);
        var game = stage.Add(new MG317_Catch
        {
            s_GameData = CherryPie.Data(), p_TimeLimit = 2400, END_KIRA_W = 300, END_KIRA_H = 170,
        });
        game.Object.LocalPosition = GamePlace;
        Caption<Tip>.Build(stage.Root2D, game: 317, () => game.Advice, warnings: [Tip.Below, Tip.Missed, Tip.Rim]);
    }
}
