/*
 * Registers the game's scene by name and builds it. The templates keep the order of
 * ShrimpModel.Kinds, which MG520_Ebi relies on, and the caption asks for Advice through a
 * function, so it follows each step.
 */
namespace Kelu.MiniGames.MG520;

/// <summary>The wet cutting board from above.</summary>
sealed class MG520_Scene : IContent
{
    public const string Name = "MG520_Ebi";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 2.5f, -2.6f), pitch: 54, distance: 76);
        var game = stage.Add(new MG520_Ebi
        {
            p_Obj = Array.ConvertAll(ShrimpModel.Kinds, shrimp => SceneObject.Template(() => ShrimpModel.Build(shrimp))),
        });
        Caption<Tip>.Build(stage.Root2D, game: 520, () => game.Advice);
    }
}
