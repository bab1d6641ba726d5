namespace Kelu.MiniGames.MG115;

/// <summary>The food on its tray, seen from above.</summary>
sealed class MG115_Scene : IContent
{
    public const string Name = "MG115_PaintPaste";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_dish_25_00, root => root.Part(
            "Dish", Materials.Enamel, () => Bakery.LasagneDish(0.5f).Scale(0.6f, 0.9f, 0.65f)));
        PropTemplates.Add(
            catalogue, eRES_TOOL_COMMON.tool_kata_24, root => PropTemplates.Model(root, Tools.SpringformTin, Palette.Sky));
    }

    static void Build()
    {
        var serving = Servings.For(MG115_Main.ChosenVariant());
        var lookAt = new Vector3(0, serving.Layers[0].Height, 0.01f * serving.Distance);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt, serving.Pitch, serving.Distance);
        var game = stage.Add(new MG115_Main { Serving = serving });
        Caption<Tip>.Build(stage.Root2D, game: 115, () => game.Advice, cues: [Tip.Again], opening: () => game.Opening);
    }
}
