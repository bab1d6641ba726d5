namespace Kelu.MiniGames.MG007;

/// <summary>A tray of soft food, seen from above, with the masher beside it.</summary>
sealed class MG007_Scene : IContent
{
    public const string Name = "MG007_Mash";

    static readonly Vector3 MasherPlace = new(-18.2f, 0.2f, -2);

    /// <summary>The upper side of the area, below the tops of all pieces, so that the masher meets these first.</summary>
    const float AreaTop = 2;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-2, 0.6f, -1.8f), pitch: 60, distance: 104);
        var area = stage.Root.AddChild(MG007_MashHand.AreaName, new(0, AreaTop - 0.5f, 0));
        area.Add(new BoxCollider { Size = Vector3.One, IsTrigger = true });
        var masher = stage.Root.AddChild("Masher").AsMover().Add(new HeldMasher { Rest = MasherPlace });
        var game = stage.Add(new MG007_Main
        {
            m_resLocator = SceneObject.Template(Locator),
            m_resMashHand = SceneObject.Template(Masher),
            m_InData = Array.ConvertAll(Mashables.All, food => SceneObject.Template(() => Data(food))),
            m_objTpCollider = area,
            Masher = masher,
        });
        Caption<Tip>.Build(stage.Root2D, game: 7, () => game.Advice, warnings: [Tip.Missed]);
    }

    /// <summary>Seven places: three across the middle, and two before and behind them.</summary>
    static SceneObject Locator()
    {
        var root = new SceneObject("Places");
        var places = Enumerable.Range(0, 7).Select(i =>
        {
            var (row, column) = i switch { < 2 => (0, i - 0.5f), < 5 => (1, i - 3), _ => (2, i - 5.5f) };
            return root.AddChild($"Place {i}", new(-8.1f * column, 0, 5.4f * (row - 1) - 0.2f))
                .Turned(5 * Maths.Sin(130 * i), 14 * Maths.Sin(200 * i), 5 * Maths.Cos(130 * i));
        });
        return root.Add(new MG007_Locator { m_objLocates = [.. places] }).Object;
    }

    /// <summary>Only what hits the food; the tool that is seen follows it.</summary>
    static SceneObject Masher()
    {
        var root = new SceneObject(MG007_Ingred.c_sMashName + "00").AsMover();
        root.Add(new SphereCollider { Radius = 0.5f, IsTrigger = true });
        root.Add(new RigidBody { IsKinematic = true });
        return root.Add(new MG007_MashHand()).Object;
    }

    static SceneObject Data(Mashable food) => new SceneObject("Food").Add(new MG007_Data
    {
        m_resIngreds = Array.ConvertAll(food.Wholes, whole => SceneObject.Template(() => food.Build(whole))),
        Bed = SceneObject.Template(food.BuildBed),
        Table = SceneObject.Template(food.BuildTable),
    }).Object;
}
