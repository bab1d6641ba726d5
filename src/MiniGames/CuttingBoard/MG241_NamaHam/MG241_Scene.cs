namespace Kelu.MiniGames.MG241;

/// <summary>A ham on its stand, and the knife over its thin end.</summary>
sealed class MG241_Scene : IContent
{
    public const string Name = "MG241_NamaHam";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        HamTools.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-2.2f, 11.6f, -0.6f), pitch: 56, distance: 88);
        var stand = stage.Root.AddChild("Stand");
        var game = stage.Add(new MG241_NamaHam
        {
            p_TimeLimit = 1440,
            p_IngredBaseObj = stand,
            p_IngredObj = Ham.Build(stand, new(0, HamTools.HamHeight, 0), knifeHeight: 1),
            p_PartIngredData = SceneObject.Template(Ham.Slice),
            Served = HamTools.Plate(stage.Root.AddChild("Plate", new(-13, 0, -12))),
        });
        Caption<Tip>.Build(stage.Root2D, game: 241, () => game.Step);
    }
}
