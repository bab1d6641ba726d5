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
    static readonly Color Marinated = Color.Hex(0xFFD9B0), Zest = Color.Hex(0xFFC928);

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

    /// <summary>What is roasted along with it, on baking paper.</summary>
    public static void Bed(SceneObject tray)
    {
        tray.Part("Paper", Materials.Clay, static () => Shape.Extrude(Outline.Polar(72, static angle =>
            {
                float square = MathF.Pow(MathF.Pow(MathF.Cos(angle), 10) + MathF.Pow(MathF.Sin(angle), 10), -0.1f);
                return square * (1 + 0.012f * MathF.Sin(11 * angle));
            }), 0.08f, 0.02f).Scale(11.6f, 1, 8.1f).Paint(Wafer.Lighter(0.28f))).At(0, 0.5f, 0).WithoutShadow();
        tray.Part("Lemon", Materials.Wet, static () => LemonSlice(7.6f, -5.6f, 20).Add(LemonSlice(3.8f, -6.4f, 5))
            .Add(LemonSlice(-9.3f, 3.7f, -15)).Add(LemonSlice(-6.6f, 5.6f, 0)));
        tray.Part("Beside", Materials.Vegetable, static () => Detail.Coarse(static () => Foods.Garlic.Whole()
            .Scale(0.62f).Turn(0, 30, 70).Move(9, 1.7f, 4.4f)
            .Add(Foods.Garlic.Whole().Scale(0.55f).Turn(60, 0, 20).Move(6.2f, 1.6f, 5.7f))
            .Add(KitchenHerbs.Rosemary().Turn(0, 74, 0).Move(-1.5f, 0.6f, -6.6f))
            .Add(KitchenHerbs.Rosemary().Turn(0, 104, 0).Move(-2.2f, 0.9f, -5.6f))
            .Add(KitchenHerbs.Rosemary().Turn(0, 82, 0).Move(0.4f, 0.6f, 5.7f))));
    }

    /// <summary>What the seasoning was made of, beside the tray, if the window has room for it.</summary>
    public static void Beside(SceneObject table)
    {
        if (MiniGameStage.RoomAtSides < 0.7f) return;

        table.Part("Garlic", Materials.Vegetable, static () =>
            Foods.Garlic.Whole().Turn(0, 20, 66).Move(18, 2.1f, 3));
        table.Part("Lemons", Materials.Wet, static () => Foods.Lemon.Whole().Scale(0.86f).Turn(0, 30, 90).Move(18.1f, 2.3f, -4)
            .Add(Foods.Lemon.Piece(0, 0.5f).Move(17.9f, 3.4f, -8.6f)));
        Tools.Bottle.Build(table).At(-18.8f, 0, 7.5f).Scaled(0.75f);
    }

    static Shape LemonSlice(float x, float z, float turn) =>
        Foods.Lemon.Slice(0.5f).Scale(0.8f).Turn(0, turn, 4).Move(x, 0.85f, z);

    public static SceneObject Seasoned()
    {
        var root = new SceneObject("Meat").AsMover();
        var leg = Leg(root);
        foreach (var part in leg.Children) part.Add(new MeshCollider { IsTrigger = true });
        for (int i = 0; i < Sprinklings; i++)
        {
            int first = BitsEach * i;
            leg.Part($"Herbs {i}", Materials.Wet, Meshes.Of(("rubbed herbs", i), _ => OnSkin(BitsEach, first, lowest: -0.1f)))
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

    /// <summary>Mostly leaves, with rosemary, garlic, zest of lemon, salt and pepper.</summary>
    static Shape Bit(int i) => (i % 10) switch
    {
        0 => Shape.Ball(0.15f, 0.12f, 0.15f, segments: 4).Paint(Enamel),
        5 => Shape.Ball(0.13f, 0.11f, 0.13f, segments: 4).Paint(Iron),
        2 => Shape.Box(0.5f, 0.22f, 0.36f, 0.08f).Paint(EggCream),
        7 => Shape.Ball(0.55f, 0.1f, 0.13f, segments: 4).Paint(Zest),
        4 or 8 => Shape.Ball(0.7f, 0.12f, 0.13f, segments: 4).Paint(KitchenHerbs.RosemaryGreen),
        1 or 6 => Flake(KitchenHerbs.BasilGreen, 0.62f),
        _ => Flake(KitchenHerbs.ParsleyGreen, 0.5f),
    };

    static Shape Flake(Color color, float length) => KitchenHerbs.Shred(color, length, 0.6f * length).Move(0, 0.06f, 0);
}
