namespace Kelu.MiniGames.MG136;

/// <summary>The pot on a trivet, and a plate of rice beside it.</summary>
sealed class MG136_Scene : IContent
{
    public const string Name = "MG136_Serve";

    /// <summary>So that the curry is where the ladle begins to take some.</summary>
    const float PotSize = 1.1f, TrivetHeight = 1;

    const float PlateSize = 1.06f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(
            catalogue, eRES_TOOL_COMMON.tool_dish_19_00, root => Ware.Plate(Palette.Sky).Tinted.Build(root, "Plate"));
    }

    static void Build()
    {
        float distance = float.Lerp(146, 123, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4.8f, 0), pitch: 40, distance);
        var root = stage.Root;
        float potX = MG136_Serve.OtamaPlace.X;
        root.Part("Trivet", Materials.Clay, () => Shape.Cylinder(9.5f, TrivetHeight, 0.4f).Paint(Palette.Grain)).At(potX, 0, 0);
        var plate = root.AddChild("Plate").Scaled(PlateSize).AsMover();
        plate.Part("Rice", Materials.Vegetable, () => Preparations.Rice(Garnish.Cream, 5.2f, 3.8f)).At(1.6f, 0.6f, -4.6f);
        var game = stage.Add(new MG136_Serve
        {
            p_NabeObj = root.AddChild("Pot", new(potX, TrivetHeight, 0)).Turned(0, 60, 0).Scaled(PotSize),
            p_OtamaObj = root.AddChild("Ladle", MG136_Serve.OtamaPlace),
            p_Ingred = plate,
            p_TimeLimit = 2100,
        });
        Caption<Tip>.Build(stage.Root2D, game: 136, () => game.Advice, cues: [Tip.Enough], warnings: [Tip.Spilt]);
    }
}
