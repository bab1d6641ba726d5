namespace Kelu.MiniGames.MG021;

/// <summary>The cutting board from above, and the food of each variant.</summary>
sealed class MG021_Scene : IContent
{
    public const string Name = "MG021_Slide";

    /// <summary>At the kitchen's size, this lets a slice fall as briskly as a real one.</summary>
    const float Gravity = 90;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        foreach (var (variant, food) in Larder.All) catalogue.Template($"{MG021_Slide.DataPrefix}{variant:00}", food.Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 7.7f, 1.8f), pitch: 62.4f, distance: 69.5f);
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        Ground("Board", 1, new(40, 10, 22));
        Ground("Counter", 0, new(200, 10, 120));
        var game = stage.Add(new MG021_Slide());
        Caption<Tip>.Build(stage.Root2D, game: 21, () => game.Advice, cues: [Tip.Push, Tip.Pull], warnings: [Tip.Across]);

        void Ground(string name, float top, Vector3 size) =>
            stage.Root.AddChild(name, new(0, top - size.Y / 2, 0)).Add(new BoxCollider { Size = size });
    }
}
