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

    int LastLumps => IsDry ? 9 : 3;

    /// <summary>What runs out of it.</summary>
    public Color? Juice { get; init; }

    /// <summary>Where the tray is, from the place of a whole piece.</summary>
    public float Floor { get; init; } = 0.2f;

    public SceneObject Build(Func<Shape> whole)
    {
        var root = new SceneObject("Piece");
        var collider = root.Add(new BoxCollider { Center = new(0, 1.7f, 0), Size = new(6.9f, 3.4f, 6) });
        var jelly = root.AddChild("Body", new(0, Floor, 0)).Add<Jelly>();
        var model = jelly.Object.AddChild("Stages").Scaled(Size);
        model.Part("Whole", Material, whole);
        model.Part("Broken", Material, Meshes.Of((this, 1), static it => it.Item1.Crushed(5, 1, 2, 2.5f))).Hidden();
        model.Part("Crushed", Material, Meshes.Of((this, 2), static it => it.Item1.Crushed(8, 0.62f, 2.6f, 3.2f))).Hidden();
        model.Part("Mush", Material, Meshes.Of((this, 3), static it => it.Item1.Crushed(it.Item1.LastLumps, 0.3f, 3, 3.9f)))
            .Hidden();
        model.Animate(Clip.Once("Mash", Seconds)
            .Show("Whole", true, (1 - Early, false))
            .Show("Broken", false, (1 - Early, true), (2 - Early, false))
            .Show("Crushed", false, (2 - Early, true), (3 - Early, false))
            .Show("Mush", false, (3 - Early, true)));
        return root.Add(new MG007_Ingred
        {
            m_cmpAnimator = model.Get<Animator>()!, m_cmpLinkedCollider = collider, Jelly = jelly, Crumbs = Mush,
        }).Object;
    }

    /// <summary>Lumps in a bed of mush, which bears the marks of the masher's plate when few are left.</summary>
    Shape Crushed(int lumps, float size, float spread, float radius)
    {
        const float height = 1.15f;
        var bed = Shape.Lathe(32, (radius, 0), (0.95f * radius, 0.45f * height, 0.4f), (0.72f * radius, 0.9f * height),
                (0.5f * radius, height), (0.25f * radius, height), (0, height))
            .Deform(point => point * (Vector3.One - (0.08f + 0.07f * Maths.Sin(3 * Angle(point) + 70 * lumps)
                + 0.04f * Maths.Sin(7 * Angle(point))) * new Vector3(1, 0, 1.6f)));
        float Ridge(Vector3 point) => 0.5f + 0.5f * MathF.Sin(5 * point.X + 0.6f * MathF.Sin(1.7f * point.Z));
        var (furrow, crest) = (Mush.Darker(0.3f), Mush.Lighter(0.16f));
        bed.Paint(point => Color.Lerp(furrow, crest, Ridge(point) * Maths.InverseLerp(0, height, point.Y)))
            .Deform(point => point + 0.3f * Ridge(point) * Maths.SmoothStep(0.4f, 1, point.Y / height) * Vector3.UnitY);
        if (IsDry) bed.Add(Bit(Mush.Darker(0.12f), 0.26f, 0.2f, 0.24f).Strewn(20, radius, height).Scale(1, 1, 0.85f));
        if (Juice is { } juice) bed.Add(Pool(juice, 0.98f * radius).Scale(1, 0.5f, 0.78f));
        return bed.Add(Lump().Scale(size).Heap(lumps, spread, height, tumble: 60).Scale(1, 1, 0.85f).Move(0, 0.55f * height, 0));
    }

    static float Angle(Vector3 point) => Maths.Atan2(point.Z, point.X);
}
