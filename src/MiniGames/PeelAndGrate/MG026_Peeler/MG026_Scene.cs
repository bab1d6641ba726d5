namespace Kelu.MiniGames.MG026;

/// <summary>A food in the hand over a bowl for its peels.</summary>
sealed class MG026_Scene : IContent
{
    public const string Name = "MG026_Peeler";

    /// <summary>Steeper than the food leans, so that its upper end is seen too, and the table all around.</summary>
    const float Pitch = 68;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: PeelFoods.Place, Pitch, distance: 84);
        var foods = stage.Root.AddChild("Foods");
        PeelFoods.BuildAll(foods);
        var game = stage.Add(new MG026_Peeler { SCREEN_UTIL_PLANE = TouchLevel(stage.Root), RES_FOODS = foods });
        PeelBowl.Build(stage.Root, game);
        PeelCompany.Build(stage.Root, keluGameInfo.MG_GET_GAMEPARANUM());
        Caption<Tip>.Build(stage.Root2D, game: 26, () => game.Advice, warnings: [Tip.Above]);
    }

    /// <summary>Lies on the food's upper side.</summary>
    static SceneObject TouchLevel(SceneObject root)
    {
        var level = root.AddChild("Touch level", PeelFoods.Place);
        level.LocalAngles = scr026_Food.Leaning(0);
        level.Add(new BoxCollider { Center = new(0, 0, 5), Size = new(200, 200, 0.02f), IsTrigger = true });
        return level;
    }
}
