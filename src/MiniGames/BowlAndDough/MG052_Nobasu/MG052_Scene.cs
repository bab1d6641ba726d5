namespace Kelu.MiniGames.MG052;

/// <summary>A floured mat on the table, and beside it the flour or a plate for what is done.</summary>
sealed class MG052_Scene : IContent
{
    public const string Name = "MG052_Nobasu";

    /// <summary>What is done hops away to the left, and so the plate is there.</summary>
    static readonly Vector3 Aside = new(17.6f, 0, 1), Supply = new(-17, 0, -5.6f);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 1, -0.3f), pitch: 66, distance: 86);
        PastryMat.Build(stage.Root);
        int variant = Math.Min(keluGameInfo.MG_GET_GAMEPARANUM(), Doughs.All.Length - 1);
        var doughs = Array.ConvertAll(Doughs.All, SceneObject.Template);
        int count = MG052_Nobasu_Ingred.GetTask(doughs[variant]).p_DoughNum;
        var aside = stage.Root.AddChild("Aside", Aside);
        var game = stage.Add(new MG052_Nobasu
        {
            p_FileData = doughs,
            p_StartBowl = aside,
            p_Parent3D = stage.Root.AddChild("Dough"),
            Waiting = Lumps(stage.Root.AddChild("Supply", Supply), Doughs.ColorsOf(variant), count),
            RolledOut = count == 1 ? Flour(aside) : Plate(aside, count),
        });
        Caption<Tip>.Build(stage.Root2D, game: 52, () => game.Advice, warnings: [Tip.Longer]);
    }

    /// <summary>The topmost comes first.</summary>
    static SceneObject[] Lumps(SceneObject place, Color[] colors, int count)
    {
        Tools.Bowl.Build(place, Palette.Coral).Scaled(0.5f);
        if (count == 1) return [Lump(3.3f, colors[0]).At(0, 3, 0)];
        return
        [
            .. Enumerable.Range(0, count).Select(i => Lump(1.7f, colors[(i + 1) % colors.Length])
                .At(i == 0 ? new(0, 4.4f, 0) : Rotations.Euler(0, 90 * i, 0) * new Vector3(0, 2.6f, 1.9f))),
        ];

        SceneObject Lump(float radius, Color color) => place.Part("Lump", Materials.Clay, Meshes.Of((radius, color), static it =>
            Shape.Ball(it.radius, 0.8f * it.radius, it.radius).Wobble(0.04f).Paint(it.color)));
    }

    static Gathering Flour(SceneObject place)
    {
        Tools.SmallBowl.Build(place);
        place.Part("Flour", Materials.Clay, () => Foods.PowderHeap(3.9f, 3, Palette.Enamel)).At(0, 2.4f, 0);
        return Gathering.In(place, []);
    }

    /// <summary>The sheets that are done lie on one another, a little smaller than on the mat.</summary>
    static Gathering Plate(SceneObject place, int count)
    {
        Tools.Plate.Build(place, Palette.Coral).Scaled(0.6f);
        return Gathering.In(place, Enumerable.Range(0, count).Select(i => place.AddChild($"Sheet {i}")
            .At(0.3f * Maths.Sin(140 * i), 0.7f + 0.42f * i, 0.3f * Maths.Cos(140 * i)).Turned(0, 50 * i, 0).Scaled(0.68f)));
    }
}
