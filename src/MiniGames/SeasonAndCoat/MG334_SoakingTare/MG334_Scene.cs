namespace Kelu.MiniGames.MG334;

/// <summary>The crock on the table, between raw skewers and finished ones.</summary>
sealed class MG334_Scene : IContent
{
    public const string Name = "MG334_SoakingTare";

    const int Count = 4;
    const float SmallSkewer = 0.46f, TrayZ = -3;

    /// <summary>The trays stand close to the crock in a narrow window.</summary>
    static float Aside => float.Lerp(15, 16.7f, MiniGameStage.RoomAtSides);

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
        var (raw, finished) = (Tray(stage.Root, -1, Palette.Sky), Tray(stage.Root, 1, Palette.Coral));
        var game = stage.Add(new MG334_SoakingTare
        {
            s_GameData = data,
            p_TimeLimit = 2700,
            Waiting = Array.ConvertAll(Row(Count - 1), place => raw.AddChild("Waiting", place).Scaled(SmallSkewer)),
            Finished = finished.Add(new FinishedRow { Places = Row(Count), Size = SmallSkewer }),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 334, () => game.Advice, cues: [Tip.Lift, Tip.Done], warnings: [Tip.Early, Tip.Late]);
    }

    /// <param name="side">1 on the player's left, −1 on the right.</param>
    static SceneObject Tray(SceneObject root, float side, Color paint)
    {
        var place = root.AddChild("Skewers", new(side * Aside, 0, TrayZ));
        Tools.Tray.Build(place, paint).Turned(0, 90, 0).Scaled(0.4f, 0.4f, 0.53f);
        return place;
    }

    /// <summary>On a tray.</summary>
    static Vector3[] Row(int count) =>
        [.. Enumerable.Range(0, count).Select(i => new Vector3(2.25f * (i - (count - 1) / 2f), 0.3f, 4.6f))];
}
