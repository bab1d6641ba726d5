namespace Kelu.MiniGames.MG246;

/// <summary>The cutting board, with a mat for the dough and a plate for the bow ties.</summary>
sealed class MG246_Scene : IContent
{
    public const string Name = "MG246_FormDough";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        // A narrow window shows at least the plate on the left.
        var (aside, distance) = (float.Lerp(1.3f, 0, MiniGameStage.RoomAtSides), float.Lerp(70, 60, MiniGameStage.RoomAtSides));
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(aside, 1, -0.6f), pitch: 58, distance);
        Workplace.Build(stage.Root);
        var game = stage.Add(new MG246_Main
        {
            m_resIngred = SceneObject.Template(PastaPieces.Sheet),
            m_resHand = SceneObject.Template(PastaPieces.Hand),
            Plate = PastaPieces.Plate(stage.Root.AddChild("Plate", new(8.8f, 1, -0.4f)), count: 9),
        });
        Caption<Tip>.Build(stage.Root2D, game: 246, () => game.Advice, warnings: [Tip.TooFarLeft, Tip.TooFarRight, Tip.TooLate]);
    }
}
