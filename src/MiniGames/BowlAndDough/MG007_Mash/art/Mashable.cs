using static Kelu.Art.Garnish;

namespace Kelu.MiniGames.MG007;

/// <summary>A food that becomes mush in three steps.</summary>
/// <param name="Wholes">What it begins as. These take turns on the tray.</param>
/// <param name="Lump">What is left of it after the first hits.</param>
sealed record Mashable(Func<Shape>[] Wholes, Material Material, Func<Shape> Lump, Color Mush) : IShared
{
    const float Seconds = 3.5f, Size = 1.12f;

    /// <summary>A little before each full second, at which the rules look.</summary>
    const float Early = 0.05f;

    public bool IsDry { get; init; }

    /// <summary>The colour at the edge of the mush, where its juice runs out.</summary>
    public Color? Rim { get; init; }

    /// <summary>Where the tray is, from the place of a whole piece.</summary>
    public float Floor { get; init; } = 0.2f;

    /// <summary>Puts what belongs to the recipe behind the tray.</summary>
    public Action<SceneObject> Beside { get; init; } = null!;

    /// <summary>What crowns it at last. Butter melts.</summary>
    public Func<Shape> Last { get; init; } = null!;

    float BedHeight => IsDry ? 0.75f : 1.05f;

    int LastLumps => IsDry ? 9 : 3;

    public SceneObject Build(Func<Shape> whole)
    {
        var root = new SceneObject("Piece");
        root.Add(new BoxCollider { Center = new(0, 1.7f, 0), Size = new(6.9f, 3.4f, 6) });
        var jelly = root.AddChild("Body", new(0, Floor, 0)).Add<Jelly>();
        var model = jelly.Object.AddChild("Stages").Scaled(Size);
        model.Part("Whole", Material, whole);
        model.Part("Broken", Material, Meshes.Of((this, 1), static it => it.Item1.Crushed(5, 1, 2))).Hidden();
        model.Part("Crushed", Material, Meshes.Of((this, 2), static it => it.Item1.Crushed(8, 0.62f, 2.6f))).Hidden();
        model.Part("Mush", Material, Meshes.Of((this, 3), static it => it.Item1.Crushed(it.Item1.LastLumps, 0.3f, 2.3f)))
            .Hidden();
        model.Animate(Clip.Once("Mash", Seconds)
            .Show("Whole", true, (1 - Early, false))
            .Show("Broken", false, (1 - Early, true), (2 - Early, false))
            .Show("Crushed", false, (2 - Early, true), (3 - Early, false))
            .Show("Mush", false, (3 - Early, true)));
        return root.Add(new MG007_Ingred
        {
            m_cmpAnimator = model.Get<Animator>()!, Jelly = jelly, Crumbs = Mush,
        }).Object;
    }

    public SceneObject BuildBed() => MashBed.Build(Material, BedHeight, Mush, Rim ?? Color.Lerp(Mush, Mush * Mush, 0.7f), IsDry);

    public SceneObject BuildTable()
    {
        var table = new SceneObject("Beside");
        Beside(table);
        LastTouch.Build(table, Last, height: IsDry ? 1.5f : 2.5f, melts: Last == Foods.ButterPat);
        return table;
    }

    /// <summary>What lies on the mush under it.</summary>
    Shape Crushed(int lumps, float size, float spread)
    {
        var left = Lump().Scale(size).Heap(lumps, spread, 0.6f * BedHeight, tumble: 60);
        if (IsDry) left.Add(Bit(Mush.Darker(0.2f), 0.34f, 0.26f, 0.3f).Strewn(24, spread));
        return left.Scale(1, 1, 0.85f).Move(0, BedHeight - 0.35f * size, 0);
    }
}
