namespace Kelu.MiniGames.MG334;

/// <summary>The crock on the table, between raw skewers and finished ones.</summary>
sealed class MG334_Scene : IContent
{
    public const string Name = "MG334_SoakingTare";

    const int Count = 4;
    const float SmallSkewer = 0.46f, TrayZ = -3;

    /// <summary>The trays stand close to the crock in a narrow window.</summary>
    static float Aside => float.Lerp(14.8f, 16.5f, MiniGameStage.RoomAtSides);

    public void Register(Catalogue catalogue)
    {
        Crock.Register(catalogue);
        Skewers.Register(catalogue);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var data = new MG334_SoakingTare_Data
        {
            IngredData = Skewers.Pieces,
            PlayNum = Count,
            OneKusiIngredNum = 3,
            CommandRot = 90,
            YajiRot = new(270, 0, 0),
            Hand_WaterY = 16,
            WaterInNgY = 1.7f,
            NGAnimY = 4,
            EndEffectW = 130,
            EndEffectH = 150,
            StartCameraData = new(120, new(0, 16.3f, 0), new(327, 0, 0)),
            EndCameraData = new(100, new(0, 10.8f, 0), new(322, 0, 0)),
        };
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, data.StartCameraData);
        var game = stage.Add(new MG334_SoakingTare
        {
            s_GameData = data,
            p_TimeLimit = 2700,
            Waiting = Array.ConvertAll(Row(side: -1), place => stage.Root.AddChild("Waiting", place).Scaled(SmallSkewer)),
            Finished = stage.Root.AddChild("Finished").Add(new FinishedRow { Places = Row(side: 1), Size = SmallSkewer }),
        });
        for (int side = -1; side <= 1; side += 2)
            Tools.Tray.Build(stage.Root, side < 0 ? Palette.Sky : Palette.Coral).At(Aside * side, 0, TrayZ).Turned(0, 90, 0)
                .Scaled(0.4f, 0.4f, 0.5f);
        Caption<Tip>.Build(
            stage.Root2D, game: 334, () => game.Advice, cues: [Tip.Lift, Tip.Done], warnings: [Tip.Early, Tip.Late]);
    }

    /// <param name="side">1 on the player's left, −1 on the right.</param>
    static Vector3[] Row(float side) =>
        [.. Enumerable.Range(0, Count - 1).Select(i => new Vector3(side * Aside + 3 * (i - 1), 0.3f, TrayZ + 4.6f))];
}
