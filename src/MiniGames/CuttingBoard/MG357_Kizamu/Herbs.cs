using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG357;

/// <summary>Parsley, rosemary, sage and thyme for a roast, from the sprig to the finest cut.</summary>
static class Herbs
{
    const int Tufts = 12;
    const float HalfWidth = 7.4f, HalfDepth = 4.4f, SprigSize = 1.7f, CutSize = 1.2f;

    static readonly Color Rosemary = Color.Lerp(DarkLeaf, Mint, 0.25f).Darker(0.25f), Sage = Color.Lerp(Leaf, Mint, 0.35f);

    /// <summary>By the cut, the number and the length of the pieces in a tuft.</summary>
    static readonly (int Count, float Length)[] Cuts = [(13, 1.3f), (22, 0.95f), (32, 0.7f), (44, 0.52f)];

    static readonly Func<Shape>[] Sprigs = [ParsleySprig, RosemarySprig, SageSprig, ThymeSprig];

    public static SceneObject Build()
    {
        var root = new SceneObject("Herbs").AsMover();
        root.Add(new HerbHeap { Tufts = [.. Enumerable.Range(0, Tufts).Select(i => BuildTuft(root, i))] });
        return root;
    }

    static Tuft BuildTuft(SceneObject root, int i)
    {
        float height = 0.9f * (1 - (float)i / Tufts);
        var place = (Shape.Spread(i, Tufts, 1) * new Vector3(HalfWidth, 0, HalfDepth)).WithY(height);
        var model = root.AddChild($"Tuft {i}", place).Turned(0, 137 * i, 0);
        return model.Add(new Tuft
        {
            Place = place,
            Cuts =
            [
                model.Part("Sprig", Materials.Clay, Sprigs[i % Sprigs.Length]).Scaled(SprigSize, 1, SprigSize),
                .. Cuts.Select((_, cut) =>
                    model.Part($"Cut {cut}", Materials.Clay, Meshes.Of(("chopped herbs", cut, i % 3), Chopped))
                        .Scaled(CutSize).Hidden()),
            ],
            Seasoning = model.Part("Seasoning", Materials.Clay, SaltAndPepper).Scaled(CutSize).Hidden(),
        });
    }

    static Shape Chopped((string, int Cut, int Seed) key)
    {
        var (count, length) = Cuts[key.Cut];
        return Shape.Ball(2.7f, 0.8f, 2.7f, segments: 10).Paint(Pea.Darker(0.2f)).Move(0, 0.1f, 0).Add(Shape.Many(count, i =>
        {
            int seed = 7 * key.Seed + key.Cut;
            var place = Shape.Spread(i, count, 3.1f);
            return Bit(i, length * float.Lerp(0.75f, 1.1f, Shape.Jitter(i, seed)))
                .Paint((_, color) => color.Lighter(0.2f * Shape.Jitter(i, seed + 5)))
                .Turn(50 * Shape.Jitter(i, seed + 2) - 25, 360 * Shape.Jitter(i, seed + 3), 50 * Shape.Jitter(i, seed + 4) - 25)
                .Move(place.WithY(1.05f * MathF.Sqrt(Math.Max(1 - place.LengthSquared() / 10, 0)) + 0.15f));
        }));
    }

    /// <summary>A needle of rosemary, a piece of a sage leaf, of a stalk, or a frill of parsley.</summary>
    static Shape Bit(int number, float length) => (number % 7) switch
    {
        0 or 3 => Shape.Ball(1.3f * length, 0.14f, 0.16f, segments: 4).Paint(Rosemary),
        1 => Shape.Extrude([(-1, -0.5f), (0.9f, -0.7f), (0.6f, 0.6f)], 0.16f, 0.05f).Scale(length, 1, length).Paint(Sage),
        5 => Shape.Capsule(new(-0.7f * length, 0, 0), new(0.7f * length, 0, 0), 0.16f).Paint(PaleLeaf.Darker(0.1f)),
        _ => Shape.Ball(0.9f * length, 0.18f, 0.6f * length, segments: 5).Paint(number % 2 == 0 ? Pea : DarkLeaf),
    };

    static Shape SaltAndPepper() => Shape.Many(16, i => Shape.Ball(0.17f, 0.17f, 0.17f, segments: 4)
        .Paint(i % 4 == 0 ? Iron : Enamel).Move(Shape.Spread(i, 16, 2.3f).WithY(1.5f - 0.03f * i)));

    static Shape ParsleySprig()
    {
        var outline = Outline.Polar(
            27, angle => 0.65f + 0.6f * MathF.Abs(MathF.Cos(1.5f * angle)) + 0.12f * MathF.Cos(9 * angle));
        var leaf = Shape.Extrude(outline, 0.2f, 0.08f)
            .Deform(point => point
                + Vector3.UnitY * (0.3f * MathF.Sin(3.2f * point.X + 2 * point.Z) - 0.12f * point.LengthSquared()));
        return Stem(5).Add(Shape.Many(9, i => leaf.Copy()
            .Paint((i % 3 == 0 ? Pea.Lighter(0.2f) : Pea).Darker(0.22f * Shape.Jitter(i, 2)))
            .Turn(50 * Shape.Jitter(i) - 25, 47 * i, 50 * Shape.Jitter(i, 1) - 25)
            .Move(Shape.Spread(i, 9, 2.1f) + new Vector3(0, 1.5f - 0.1f * i, 1))));
    }

    static Shape RosemarySprig() => Stem(7).Add(Shape.Many(26, i => Shape.Ball(0.2f, 0.17f, 1, segments: 5).Move(0, 0, 0.9f)
        .Turn(-35 - 15 * Shape.Jitter(i), 0, 0).Turn(0, 0, 97 * i).Paint(Rosemary.Lighter(0.25f * Shape.Jitter(i, 2)))
        .Move(0, 0.9f, 0.24f * i - 2.6f)));

    static Shape SageSprig() => Stem(4).Add(Shape.Many(4, i => Shape.Ball(1.05f, 0.16f, 1.9f, segments: 10)
        .Deform(point => point + Vector3.UnitY * (0.22f * point.X * point.X - 0.09f * point.Z * point.Z))
        .Paint(point => MathF.Abs(point.X) < 0.2f ? Sage.Lighter(0.45f) : Sage).Move(0, 0, 1.9f)
        .Turn(-12, 75 * i - 110, 0).Move(0, 0.8f + 0.22f * i, 1)));

    static Shape ThymeSprig() => Stem(7).Add(Shape.Many(16, i => Shape.Ball(0.45f, 0.14f, 0.62f, segments: 6).Move(0, 0, 0.6f)
        .Turn(-25, i % 2 * 180 + 90 + 30 * Shape.Jitter(i), 0).Paint(DarkLeaf.Lighter(0.2f * Shape.Jitter(i, 1)))
        .Move(0, 0.75f, 0.42f * i - 2.8f)));

    static Shape Stem(float length) =>
        Shape.Sweep([new(0, 0.35f, -length / 2), new(0.2f, 0.8f, 0), new(0, 0.7f, length / 2)], _ => 0.17f, steps: 4, segments: 5)
            .Paint(PaleLeaf.Darker(0.15f));
}
