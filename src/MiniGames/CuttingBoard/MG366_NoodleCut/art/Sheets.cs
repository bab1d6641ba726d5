using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG366;

/// <summary>What is cut.</summary>
static class Sheets
{
    static readonly Color Omelette = Color.Lerp(Yolk, Butter, 0.55f);
    static readonly Color Noodle = Color.Lerp(Buckwheat, Tangerine, 0.22f).Lighter(0.06f);
    static readonly Vector3 Behind = new(12, 0, -18);

    /// <summary>Rolled out, dusted and folded over and over: speckled with husks, and white between the folds.</summary>
    public static readonly Sheet Soba = new("Soba",
        Running(Materials.Mottled(Flour.Lighter(0.6f), 0.26f, 0.1f * Sheet.PictureSize, 0.15f)
            .Patterned(Patterns.Grains, Cocoa.Lighter(0.45f))),
        Color.Lerp(Noodle, Grain, 0.2f), _ => 15, Layers: 2, Thickness: 1.5f)
    {
        Top = Noodle, Seam = Flour.Lighter(0.75f), IsFolded = true,
    };

    /// <summary>Round, and in a pile.</summary>
    public static readonly Sheet Omelettes = new("Egg",
        Running(Materials.Mottled(Color.Lerp(Yolk, Grain, 0.35f), 0.32f, 0.16f * Sheet.PictureSize, 0.3f).Tinted(Omelette)),
        Omelette, x => 15.6f * MathF.Pow(1 - MathF.Pow(MathF.Abs(x) / 8.7f, 2.3f), 1 / 2.3f), Layers: 3, Thickness: 0.4f);

    public static SceneObject BuckwheatFlour(SceneObject root)
    {
        float nearer = 1 - MiniGameStage.RoomAtSides;
        var place = root.AddChild("Flour", Behind - 8 * nearer * Vector3.UnitX);
        FlourBag.Buckwheat.Build(place).At(0, Cookbooks.Pile(place, 3), 0).Scaled(0.85f);
        ServedNoodles(place.AddChild("Served", new(3 * nearer - 19, 0, -0.5f)));
        return place;
    }

    /// <summary>What it is all for.</summary>
    static void ServedNoodles(SceneObject place)
    {
        const int Soba = 51;
        float height = Cookbooks.Pile(place, 3);
        var bowl = place.AddChild("Bowl", new(0, height, 0)).Scaled(0.6f);
        Dishes.ByNumber[Soba].Picture(bowl);
        place.AddChild("Steam", new(0, height + 4, 0)).Add(Particles.Steam(radius: 2, size: 4));
    }

    public static ParticleEmitter FlourDust(SceneObject root)
    {
        var dust = Particles.Puffs(size: 1.9f, speed: 9);
        (dust.Bursts, dust.Space) = ([], ParticleSpace.World);
        return root.AddChild("Dust").Add(dust);
    }

    public static SceneObject Eggs(SceneObject root)
    {
        var place = root.AddChild("Eggs", Behind);
        Tools.SmallBowl.Build(place, Sky);
        place.Part("Eggs", Materials.Clay, () => Shape.Many(4, i => Shape.Ball(1.9f, 2.3f, 1.9f).Turn(30, 0, 20)
            .Paint(i % 2 == 0 ? EggCream : Dough).Move(i == 3 ? new(0, 5.6f, 0) : Shape.Spread(i, 3, 2.2f).WithY(3.6f))));
        return place;
    }

    static Material Running(Material material)
    {
        var running = material.Clone();
        running.MottleFlows = true;
        return running;
    }
}
