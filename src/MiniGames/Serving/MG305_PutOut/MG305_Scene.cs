namespace Kelu.MiniGames.MG305;

/// <summary>A dish, and above it the cake in its ring.</summary>
sealed class MG305_Scene : IContent
{
    public const string Name = "MG305_PutOut";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        CakeRing.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG305_PutOut.Normal);
        LemonTable.Build(stage.Root);
        var game = stage.Add(new MG305_PutOut
        {
            p_PutIn = SceneObject.Template(Cakes.Whole),
            Mess = SceneObject.Template(Cakes.Mess),
            LineRocate = SceneObject.Template(() => new SceneObject("LineRocate")
                .At(Vector3.Lerp(new(14.3f, 13.6f, 0), new(15.5f, 15, 0), MiniGameStage.RoomAtSides))),
            Finished = stage.Root.AddChild("Finished", new(0, 0, -15))
                .Add(new FinishedRow { Places = [new(20.5f, 0, 0), new(-20.5f, 0, 0)] }),
        });
        Caption<Tip>.Build(stage.Root2D, game: 305, () => game.Advice, cues: [Tip.Stop], warnings: [Tip.TooWeak, Tip.TooMuch]);
    }
}
