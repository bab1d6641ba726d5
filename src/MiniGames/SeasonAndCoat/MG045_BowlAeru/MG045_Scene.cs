namespace Kelu.MiniGames.MG045;

/// <summary>The bowl on the table, from above. For macarons, other bowls stand behind it.</summary>
sealed class MG045_Scene : IContent
{
    public const string Name = "MG045_BowlAeru";

    static readonly MG045_BowlAeru_Data[] Variants =
    [
        new(2900, CLEAR_MAX: 3, ONE_AERU_NUM: 5, Mixture.Macarons) { Opening = Tip.Fold },
        new(1500, CLEAR_MAX: 1, ONE_AERU_NUM: 15, Mixture.Salad) { Opening = Tip.Toss },
        new(1500, CLEAR_MAX: 1, ONE_AERU_NUM: 15, Mixture.EggFilling) { Opening = Tip.Mix },
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 5, -0.5f), pitch: 56, distance: 92);
        var bowl = stage.Root.AddChild("Bowl's middle", new(0, 6, 0));
        bowl.Add(new SphereCollider { Radius = 9, IsTrigger = true });
        var game = stage.Add(new MG045_BowlAeru
        {
            p_FileData = Variants,
            p_CommandObj = bowl,
            Finished = stage.Root.AddChild("Finished").Add(new FinishedRow { Places = PlacesAside(1), Size = SmallBowl }),
        });
        if (keluGameInfo.MG_GET_GAMEPARANUM() == 0) AddFinishedBowls(stage.Root);
        Caption<Tip>.Build(stage.Root2D, game: 45, () => game.Advice, cues: [Tip.Done], opening: () => game.Opening);
    }

    static bool IsNarrow => MiniGameStage.RoomAtSides < 0.5f;

    static float SmallBowl => IsNarrow ? 0.3f : 0.38f;

    /// <summary>Where small bowls can stand beside the large one: a single one in a narrow window.</summary>
    /// <param name="side">1 on the player's left, −1 on the right.</param>
    static Vector3[] PlacesAside(float side) =>
        IsNarrow ? [new(13.5f * side, 0, -7)] : [new(16 * side, 0, -7), new(13 * side, 0, -14)];

    /// <summary>Somebody has made the other colours.</summary>
    static void AddFinishedBowls(SceneObject root)
    {
        foreach (var (i, place) in PlacesAside(-1).Index())
        {
            var bowl = Mixture.Finished(3 + i);
            bowl.SetParent(root, keepWorldPose: false);
            bowl.At(place).Scaled(SmallBowl);
        }
    }
}
