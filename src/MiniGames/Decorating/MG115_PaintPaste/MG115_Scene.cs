/*
 * Registers the scene with the models of the dish and tin that some servings use, and builds the
 * stage. Build picks the serving first, since camera, table, game and captions all depend on it. A
 * serving with its own Table lays that; the others get LayMat.
 */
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
        // Aims at the height of the first layer; RaiseView later lifts the camera by the
        // difference between layers.
        var lookAt = new Vector3(0, serving.Layers[0].Height, 0.01f * serving.Distance);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt, serving.Pitch, serving.Distance);
        (serving.Table ?? (table => LayMat(table, serving)))(stage.Root);
        var game = stage.Add(new MG115_Main { Serving = serving });
        Caption<Tip>.Build(stage.Root2D, game: 115, () => game.Advice, cues: [Tip.Again], opening: () => game.Opening);
    }

    /// <summary>It fills the view, but for a strip of the cloth.</summary>
    static void LayMat(SceneObject table, Serving serving)
    {
        // Everything on the mat grows with the camera's distance, so it fills the view alike: at
        // 64 the mat is 28.8 by 19.2.
        float size = serving.Distance / 100;
        TableMat.Build(table, 45 * size, 30 * size, PastryMat.Colour.Lighter(0.1f), height: 0.1f);
        if (serving.Beside is not { } beside) return;
        var mesh = Meshes.Of(beside);
        table.Part("Beside", Materials.Wet, mesh).At(18.6f * size, 0.1f, 1.5f * size).Scaled(0.9f * size);
        table.Part("Beside", Materials.Wet, mesh).At(-18.8f * size, 0.1f, -7.5f * size).Turned(0, 160, 0).Scaled(0.9f * size);
    }
}
