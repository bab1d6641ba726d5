using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG117;

/// <summary>
/// Spaghetti come out of the machine side by side, the dough for bow ties as one sheet of three colours with a crimped edge.
/// </summary>
static class Doughs
{
    /// <summary>The length of a sheet that isn't stretched: from the machine's mouth to the flags.</summary>
    public const float Length = 18;

    const float Width = 15, Thickness = 0.55f, SlopeLength = 14.4f, Slope = 24;
    const int Strands = 15;

    static readonly Color Egg = Color.Hex(0xFFD673);

    public static readonly Func<SceneObject>[] All =
        [() => Build([Egg], Spaghetti), () => Build([BowTies.Dough(0), BowTies.Dough(1), BowTies.Dough(2)], Sheet)];

    /// <param name="colors">Side by side.</param>
    static SceneObject Build(Color[] colors, Func<float, Shape> pressed)
    {
        var root = new SceneObject("Dough");
        return root.Add(new MG117_PastaMachine_Data
        {
            p_IngredData = Piece(pressed(Length)),
            p_ToolIngredData = Roll(colors),
            p_FallIngredData = FirstEnd(pressed(SlopeLength)),
        }).Object;
    }

    static SceneObject Piece(Shape shape)
    {
        var root = new SceneObject("Sheet").AsMover();
        root.Showing(shape.ToMesh(), Materials.Clay);
        return root.Add(new MG117_PastaMachine_Ingred()).Object;
    }

    /// <summary>It runs down the machine's slope, and stays there.</summary>
    static SceneObject FirstEnd(Shape shape)
    {
        var root = new SceneObject("First end").AsMover();
        var slope = root.AddChild("Slope", new(0, 7.2f, 0)).Turned(0, 0, Slope);
        slope.AddChild("Dough", new(-0.6f, 0, 0)).Showing(shape.ToMesh(), Materials.Clay);
        root.Animate(Clip.Once("Fall", 1).Stretch("Dough", new Vector3(0, 1, 1), Vector3.One));
        return root;
    }

    /// <summary>The rolled-up dough over the machine, and the end that goes into it.</summary>
    static SceneObject Roll(Color[] colors)
    {
        const float radius = 3.3f;
        var root = new SceneObject("Dough on the machine").AsMover();
        root.Part("Band", Materials.Clay, Stripes(colors, (color, width) => Shape.Sweep(
            [new(6.6f, 18.4f, 0), new(3.6f, 14.9f, 0), new(1.2f, 13.2f, 0), new(0, 10.5f, 0)], _ => 0.42f, steps: 16)
            .Scale(1, 1, width / 0.84f).Paint(color)).ToMesh());
        root.Part("Roll", Materials.Clay, Stripes(colors, (color, width) =>
                Shape.Cylinder(radius, width, 0.5f / colors.Length).Move(0, -width / 2, 0).Turn(90, 0, 0).Paint(color))
            .Add(Shape.Sweep([.. Enumerable.Range(0, 40).Select(i => Spiral(i / 39f, radius))], _ => 0.16f, steps: 80)
                .Paint(colors[0].Darker(0.35f)).AndMirrored()).ToMesh()).At(5.4f, 21.2f, 0);
        root.Animate(Clip.Loop("Roll", 2.4f).TurnZ("Roll", 0, 360));
        return root;
    }

    static Vector3 Spiral(float share, float radius)
    {
        var (sin, cos) = MathF.SinCos(share * 3 * MathF.Tau);
        return new Vector3(cos, sin, 0) * (0.35f + (radius - 0.7f) * share) + Width / 2 * Vector3.UnitZ;
    }

    /// <summary>Side by side along z.</summary>
    static Shape Stripes(Color[] colors, Func<Color, float, Shape> stripe) => Shape.Many(colors.Length, i =>
        stripe(colors[i], Width / colors.Length).Move(0, 0, Width * ((i + 0.5f) / colors.Length - 0.5f)));

    static Shape Spaghetti(float length) => Shape.Many(Strands, i =>
    {
        float end = length * (1 - 0.035f * Shape.Jitter(i)), bend = 190 * Shape.Jitter(i, 2);
        return Shape.Sweep([.. Enumerable.Range(0, 9).Select(Place)], _ => 0.42f, steps: 9, segments: 6)
            .Paint(Egg.Darker(0.14f * Shape.Jitter(i, 1))).Move(0, 0, Width * (i / (Strands - 1f) - 0.5f));

        Vector3 Place(int n) => new(-end * n / 8, Thickness, 0.16f * Maths.Sin(75 * n + bend));
    });

    static Shape Sheet(float length)
    {
        const int teeth = 16;
        const float edge = Width / 2 - 0.5f, stripe = 2 * edge / 3;
        return Shape.Many(3, i => Shape.Box(length, Thickness, stripe, 0.1f).Move(-length / 2, Thickness / 2, (i - 1) * stripe)
            .Paint(BowTies.Dough(i))).Add(Teeth(edge).Paint(BowTies.Dough(2))).Add(Teeth(-edge).Paint(BowTies.Dough(0)));

        Shape Teeth(float z) => Shape.Many(teeth, i => Shape.Box(0.8f, 0.8f * Thickness, 0.8f, 0.1f).Turn(0, 45, 0)
            .Move(-length * (i + 0.5f) / teeth, Thickness / 2, z));
    }
}
