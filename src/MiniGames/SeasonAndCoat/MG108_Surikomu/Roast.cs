using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG108;

/// <summary>The leg of lamb, and the salt, pepper and herbs that are rubbed into it.</summary>
static class Roast
{
    /// <summary>The state in which herbs and salt sink into the meat. It is done at <see cref="Enough"/> of its length.</summary>
    public const string Seasoning = "Season";

    const float Size = 1.3f, Enough = 100 / 220f;
    const int Sprinklings = 6, BitsEach = 32;

    /// <summary>The share of its size at which a sprinkling is still hidden in the meat.</summary>
    const float Hidden = 0.91f;

    static readonly Material Loose = new("Loose herbs") { Blended = true, Gloss = 0.1f };
    static readonly Color Marinated = Color.Hex(0xF2C3A2);

    static readonly AnimationController Season = new(Sprinkled(
        Clip.Once(Seasoning, 1).Color("Flesh", Color.White, (Enough, Marinated), (1, Marinated))));

    /// <summary>It lies on y = 0, with the bone towards +x.</summary>
    public static SceneObject Leg(SceneObject parent)
    {
        var leg = Middle(parent);
        leg.Part("Flesh", Meats.LambLeg.Material, Meats.LambLeg.ToMesh());
        leg.Part("Bone", Materials.Clay, Meats.Shank);
        leg.Part("Pricks", Materials.Clay, Meats.LambLegPricks);
        return leg;
    }

    public static SceneObject Seasoned()
    {
        var root = new SceneObject("Meat").AsMover();
        var leg = Leg(root);
        foreach (var part in leg.Children) part.Add(new MeshCollider { IsTrigger = true });
        for (int i = 0; i < Sprinklings; i++)
        {
            int first = BitsEach * i;
            leg.Part($"Herbs {i}", Materials.Clay, Meshes.Of(("rubbed herbs", i), _ => OnSkin(BitsEach, first, lowest: -0.1f)))
                .AsMover();
        }

        root.Animate(Season).Speed = 0;
        return root;
    }

    /// <summary>What lies on top of the leg until it is rubbed in.</summary>
    public static SceneObject LooseHerbs()
    {
        var root = new SceneObject("Loose herbs").AsMover();
        Middle(root).Showing(Meshes.Of("loose herbs", _ => OnSkin(150, 500, lowest: 0.4f)), Loose);
        return root;
    }

    public static SceneObject HerbsInBowl() => new SceneObject("Herbs").AsMover()
        .Part("Mound", Materials.Clay, () => Shape.Ball(6.6f, 1.6f, 6.6f).Paint(Pea.Lighter(0.25f)).Craggy(0.05f)
            .Add(Shape.Many(90, i => Bit(i).Turn(0, 360 * Shape.Jitter(i, 2), 0)
                .Move(Shape.Spread(i, 90, 5.8f) is var place
                    ? place.WithY(1.6f * MathF.Sqrt(1 - place.LengthSquared() / 44)) : default)))
            .Move(0, 2.9f, 0)).Parent!;

    /// <summary>Herbs on their way down.</summary>
    public static SceneObject Trickle(SceneObject parent)
    {
        var root = parent.AddChild("Trickle").Hidden();
        root.Add(new ParticleEmitter
        {
            Sprites = [ParticleSprites.Bead], Color = Pea, Rate = 160, MaxParticles = 80,
            Shape = EmitterShape.Cone(14, radius: 2.4f), Direction = -Vector3.UnitY,
            Lifetime = 0.4f, Speed = (6, 10), Size = (0.4f, 0.8f), Gravity = 50,
        });
        return root;
    }

    /// <summary>The leg's middle, around which it and all that lies on it is modelled.</summary>
    static SceneObject Middle(SceneObject parent) =>
        parent.AddChild("Leg", new(-2.4f, -Size * Meats.LambLeg.Bounds.Min.Y, 0)).Scaled(Size).AsMover();

    static Clip Sprinkled(Clip clip)
    {
        for (int i = 0; i < Sprinklings; i++)
        {
            float begin = Enough * i / Sprinklings, end = Enough * (i + 1) / Sprinklings;
            clip = clip.Scale($"Herbs {i}", Hidden, (begin, Hidden), (end, 1), (1, 1));
        }

        return clip;
    }

    /// <summary>Leaves, salt and pepper on the skin, where that faces up enough.</summary>
    static Shape OnSkin(int count, int first, float lowest) =>
        Shape.StrewnOver(Meats.LambLeg.ToMesh(), count, Bit, (_, normal) => normal.Y > lowest, first);

    static Shape Bit(int i) => (i % 5) switch
    {
        0 => Shape.Ball(0.15f, 0.12f, 0.15f, segments: 4).Paint(Enamel),
        1 => Shape.Ball(0.12f, 0.1f, 0.12f, segments: 4).Paint(Iron),
        _ => Shape.Ball(0.42f, 0.1f, 0.19f, segments: 6).Paint(i % 2 == 0 ? DarkLeaf : Pea),
    };
}
