/*
 * Gives each mini-game scene a page with one tile per variant, captioned with the variant's number
 * and the first dish that uses it.
 */
namespace Kelu.Game;

/// <summary>Every mini-game with its variants.</summary>
sealed class MiniGameViewer : PlayViewer
{
    static readonly string[] s_scenes = [.. keluGameFunc.Scenes];

    protected override int PageCount => s_scenes.Length;

    protected override MENU_MODE_DEF Mode => MENU_MODE_DEF.DEBUG_MG;

    protected override string Show(SceneObject content)
    {
        string scene = s_scenes[Page];
        var game = Launch.GameOf(scene);
        // A lookup answers an empty sequence for a variant that no step plays, so its caption
        // falls back to the number alone.
        var dishes = Launch.StepsPlaying(scene).ToLookup(static step => step.Variant, static step => step.Recipe);
        foreach (int variant in Launch.VariantsOf(scene))
        {
            string dish = dishes[variant].Select(static recipe => RecipeTbl.GetName((int)recipe)).FirstOrDefault() ?? "";
            AddTile(content, keluFunc_Menu.ReadKelu_MGIcon(game, variant), $"{variant} {dish}", () =>
            {
                // Runs when the tile is touched, before PlayViewer sets the menu mode and leaves.
                keluGameInfo.clearGameInfo(true);
                keluGameInfo.setGameInfo(game, variant);
            });
        }
        return scene;
    }
}
