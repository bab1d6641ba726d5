namespace Kelu.MiniGames.MG046;

/// <summary>The table with the row of trays and bowls. The food waits on a little plate at the left.</summary>
sealed class MG046_Scene : IContent
{
    public const string Name = "MG046_IroiroMabusu";

    const float WaitingSize = 0.3f, WaitingScale = 0.27f, ServedSize = 0.66f;

    static readonly Vector3 WaitingPlace = new(14.9f, 0, 0), ServedPlace = new(0, 6, 1);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var variant = Variants.Of(MG046_IroiroMabusu.ChosenVariant);
        var data = variant.Build();
        var view = data.HasSeveralStations ? data.p_StartCameraTbl : data.p_CommandTbl[0].CommandObj.Get<MG046_IroiroMabusu_Command>()!.View;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, view.m_Vec3Pos, 360 - view.m_Vec3Rot.X, view.m_fDistance);
        if (data.HasSeveralStations) LayLongCloth(stage.Root);
        var game = stage.Add(new MG046_IroiroMabusu
        {
            s_GameData = data,
            Waiting = WaitingFood(stage.Root, variant, data.p_CommandTbl[0].Pos),
            Harvest = ServedFood(stage.Root, variant),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 46, () => game.Advice, warnings: [Tip.Beside, Tip.TapOther], opening: () => game.Opening);
    }

    /// <summary>In place of the room's own, which is too short for a row.</summary>
    static void LayLongCloth(SceneObject root)
    {
        root.Add(new RoomWithout { Appliances = ["Cloth place"] });
        Tool_Common.Load(eRES_TOOL_COMMON.tool_cloth_00_00)!.Copy(root).At(0, 0, 0).Scaled(2.4f, 1, 1.6f);
    }

    static Supply WaitingFood(SceneObject root, Variant variant, Vector3 station)
    {
        var plate = root.AddChild("Waiting", station + WaitingPlace).AsMover();
        Tools.Plate.Build(plate, Palette.Mint).Scaled(WaitingSize);
        return plate.Add(new Supply
        {
            // The last is taken first.
            Pieces = [.. Places(variant).Select((place, i) => variant.Foods[(variant.Count - 1 - i) % variant.Foods.Length])
                .Zip(Places(variant), (food, place) => food.Raw(plate).At(WaitingScale * place).Scaled(WaitingScale * food.Size))],
        });
    }

    static Harvest ServedFood(SceneObject root, Variant variant)
    {
        var plate = root.AddChild("Done", ServedPlace).Scaled(ServedSize).AsMover().Hidden();
        Tools.Plate.Build(plate, Palette.Coral);
        return plate.Add(new Harvest
        {
            Pieces = [.. Places(variant).Select((place, i) =>
                variant.Foods[i % variant.Foods.Length].Done(plate, variant.Coats).At(place).Turned(0, 25 * i - 25, 0))],
        });
    }

    /// <summary>In a ring on the plate.</summary>
    static IEnumerable<Vector3> Places(Variant variant) => Enumerable.Range(0, variant.Count).Select(i =>
        Rotations.Euler(0, 360f * i / variant.Count, 0) * new Vector3(0, 0, 4.6f) + new Vector3(0, 0.6f + variant.Foods[0].Height, 0));
}
