namespace Kelu.MiniGames.MG046;

/// <summary>The table with the row of trays and bowls. The food waits on a little plate at the left.</summary>
sealed class MG046_Scene : IContent
{
    public const string Name = "MG046_IroiroMabusu";

    const float PlateFloor = 0.5f, RingRadius = 4.4f;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var variant = Variants.Of(MG046_IroiroMabusu.ChosenVariant);
        var data = variant.Build();
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, data.StartView);
        if (data.HasSeveralStations) LayLongCloth(stage.Root);
        Worktop.Build(stage.Root, MG046_IroiroMabusu.ChosenVariant, data.p_CommandTbl[0].Pos, data.p_CommandTbl[^1].Pos);
        var game = stage.Add(new MG046_IroiroMabusu
        {
            s_GameData = data,
            Waiting = WaitingFood(stage.Root, variant, data.p_CommandTbl[0].Pos),
            Plate = DonePlate.Build(
                stage.Root, data.p_CommandTbl[^1].Pos, plate => InRing(variant, food => food.Done(plate, variant.Coats))),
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
        var plate = root.AddChild("Waiting", station + new Vector3(DonePlate.Aside, Worktop.BoardHeight, 0))
            .Scaled(DonePlate.Size);
        Tools.Plate.Build(plate, Palette.Mint);

        // The last is taken first.
        return plate.Add(new Supply { Pieces = [.. InRing(variant, food => food.Raw(plate)).Reverse()] });
    }

    /// <summary>Alike pieces also turn around the middle of the plate.</summary>
    static IEnumerable<SceneObject> InRing(Variant variant, Func<Ingredient, SceneObject> serve)
    {
        for (int i = 0; i < variant.Count; i++)
        {
            float angle = 360f * i / variant.Count;
            yield return serve(variant.Foods[i % variant.Foods.Length]).Turned(0, variant.Foods.Length == 1 ? angle : 0, 0)
                .At(Rotations.Euler(0, angle, 0) * new Vector3(0, PlateFloor, RingRadius));
        }
    }
}
