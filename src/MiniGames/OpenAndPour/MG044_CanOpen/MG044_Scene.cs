/*
 * Registers a scene under a fixed name and builds it on demand: the stage, the game with its
 * templates for three cans, their places and the opener, and the captions. Cans and places are
 * listed in the same order.
 */
namespace Kelu.MiniGames.MG044;

/// <summary>A can on its coaster, seen from above.</summary>
sealed class MG044_Scene : IContent
{
    public const string Name = "MG044_CanOpen";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        // The same view to which the can moves the camera back once a lost opener has been
        // fetched.
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, scr044_Food.CAMERA_PARA_00);
        var game = stage.Add(new MG044_CanOpen
        {
            m_resIngreds =
            [
                SceneObject.Template(Can.Tomatoes.Build), SceneObject.Template(Can.WhiteSauce.Build),
                SceneObject.Template(Can.Mandarins.Build),
            ],
            Places =
            [
                SceneObject.Template(CanPlace.Tomatoes), SceneObject.Template(CanPlace.WhiteSauce),
                SceneObject.Template(CanPlace.Mandarins),
            ],
            RES_CMP_KANKIRI = SceneObject.Template(() => new SceneObject("Opener").AsMover().Add(new scr044_Kankiri()).Object),
        });
        Caption<Tip>.Build(stage.Root2D, game: 44, () => game.Advice, cues: [Tip.Lift], warnings: [Tip.Slower, Tip.CutOff]);
    }
}
