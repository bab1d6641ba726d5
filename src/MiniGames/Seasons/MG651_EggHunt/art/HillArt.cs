using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG651;

/// <summary>A round green hill below a spring sky, and what grows on it. It turns about the x axis.</summary>
static class HillArt
{
    /// <summary>Of the lawn on which eggs lie.</summary>
    public const float Radius = 61;

    const float Bank = 8, BankHeight = 0.7f, Shoulder = 10;

    /// <summary>Below the mounds' tops.</summary>
    const float RidgeTop = -0.8f;

    const float FarEnd = -28, NearEnd = 62, HalfWidth = 27;

    static readonly Color Lawn = Rgb(0xB4E38E), Meadow = Rgb(0x93D486), Foliage = Rgb(0x4FAE6A);

    static readonly Color[] Petals = [Rgb(0xFF9CC0), Rgb(0xFFD75E), Rgb(0xFFF9F0)];

    public static int PlantKinds => Petals.Length;

    public static int FenceKinds => Petals.Length;

    /// <summary>A place on the ground.</summary>
    /// <param name="angle">0 on the top; it grows towards the player.</param>
    public static Vector3 PointOn(float x, float angle)
    {
        float radius = RadiusAt(x);
        return new(x, radius * Maths.Cos(angle), radius * Maths.Sin(angle));
    }

    public static void Build(SceneObject parent)
    {
        Ui.Backdrop(FacingCamera.Group(null, "View", eSYS_LAYER_DEF.eL_2D_BEFORE), FlatStage.Ground("Spring morning", PaintView));
        parent.Part("Hill", Materials.Clay, Ground).WithoutShadow();
    }

    /// <summary>A soft shadow. Its rim has the colour of the lawn, so that it needs no blending.</summary>
    public static SceneObject Shadow(SceneObject parent, float radius) =>
        parent.Part("Shadow", Materials.Clay, ShadowDisc).At(0, 0.06f, 0).Scaled(radius, 1, radius).WithoutShadow();

    public static SceneObject Plant(SceneObject parent, int kind) =>
        parent.Part("Model", Materials.Clay, Meshes.Of(kind, Bush)).WithoutShadow();

    public static SceneObject FencePlant(SceneObject parent, int kind) =>
        parent.Part("Model", Materials.Clay, Meshes.Of(kind, Tulips)).WithoutShadow();

    /// <summary>A little flower on the ground. There are many, so it is almost flat.</summary>
    public static Shape Daisy(int kind)
    {
        const int Petal = 4, Corners = 5 * Petal;
        return Shape.Surface(Corners, 1, static (u, v) =>
        {
            float reach = (1 - v) * (MathF.Round(Corners * u) % Petal == 0 ? 0.32f : 0.66f);
            return new(reach * Maths.Cos(360 * u), 0.12f + 0.12f * v, reach * Maths.Sin(360 * u));
        }).Paint(Petals[kind % Petals.Length])
            .Add(Shape.Lathe(6, (0.24f, 0.15f), (0.16f, 0.34f), (0, 0.36f))
                .Paint(kind % Petals.Length == 1 ? Tangerine : Sunshine));
    }

    /// <summary>A few blades of grass.</summary>
    public static Shape Tuft(int seed) => Shape.Many(4, i => Shape.Lathe(4, (0.17f, 0), (0, 0.9f + 0.5f * Shape.Jitter(i, seed)))
        .Paint(Meadow.Darker(0.1f + 0.1f * Shape.Jitter(i, seed + 1))).Turn(20 * (i - 1.5f), 0, 26 * (i - 1.5f))
        .Move(0.14f * (i - 1.5f), 0, 0));

    /// <summary>Two mounds at the sides, on whose tops somebody can stand, and a low ridge behind which eggs roll away.</summary>
    public static Shape Knolls(float x) => Shape.Ball(5.4f, 5, 3.6f)
        .Paint(static point => Color.Lerp(Foliage.Lighter(0.1f), Lawn.Lighter(0.3f), Maths.SmoothStep(1.5f, 4.6f, point.Y)))
        .Add(Shape.Lathe(20, (1.7f, 0), (0, 0.05f)).Paint(Foliage.Lighter(0.15f)).Move(-1.4f, 4.9f, 0.2f))
        .Add(Shape.Many(8, static i =>
        {
            float aside = i - 3.5f;
            return Daisy(i).Turn(52, 0, 0).Move(1.2f * aside, 3 - 0.13f * aside * aside, 2.9f);
        }))
        .Move(x + 1.4f, -4.9f, 0).AndMirrored()
        .Add(Shape.Ball(24, 4, 2).Move(0, RidgeTop - 4, 0)
            .Paint(static point => Color.Lerp(Foliage.Lighter(0.1f), Lawn.Lighter(0.3f), Maths.SmoothStep(-3, -1, point.Y))));

    static float RadiusAt(float x)
    {
        float beside = MathF.Abs(x), bank = (beside - Bank) / 0.9f, beyond = MathF.Max(beside - Shoulder, 0);
        return Radius + BankHeight * MathF.Exp(-bank * bank) - 0.045f * MathF.Pow(beyond, 2);
    }

    static Shape Ground() => Shape.Surface(72, 60,
            static (u, v) => PointOn(HalfWidth * (1 - 2 * u), float.Lerp(NearEnd, FarEnd, v)))
        .Paint(static point => Color.Lerp(Lawn, Meadow, Maths.SmoothStep(Bank - 1.2f, Bank, MathF.Abs(point.X))));

    static Shape ShadowDisc() => Shape.Lathe(16, (1, 0), (0.55f, 0.02f), (0, 0.02f))
        .Paint(static point => Color.Lerp(Lawn.Darker(0.42f), Lawn, Maths.SmoothStep(0.5f, 1, point.WithY(0).Length())));

    /// <summary>A round bush with a few blossoms, large enough for an egg behind it.</summary>
    static Shape Bush(int kind) => Shape.Join(
            Shape.Ball(1.4f, 1.45f, 1.1f, segments: 16).Move(0, 1.15f, 0),
            Shape.Ball(1, 0.9f, 0.9f, segments: 10).Move(0.85f, 0.6f, 0.3f),
            Shape.Ball(1.05f, 0.85f, 0.9f, segments: 10).Move(-0.8f, 0.6f, 0.35f),
            Shape.Ball(1, 0.75f, 0.7f, segments: 10).Move(0, 0.5f, 0.7f))
        .Paint(static point => Color.Lerp(Foliage, Foliage.Lighter(0.42f), Maths.SmoothStep(0, 2.6f, point.Y)))
        .Add(Daisy(kind).Scale(0.5f).OverBall(7, new(1.38f, 1.43f, 1.08f), lowest: 0.1f).Move(0, 1.15f, 0));

    /// <summary>A row of tulips.</summary>
    static Shape Tulips(int kind) => Shape.Many(5, i =>
    {
        float x = 0.92f * (i - 2), height = 1.7f + 0.5f * Shape.Jitter(i, kind), z = 0.5f * (Shape.Jitter(i, kind + 3) - 0.5f);
        var blossom = Shape.Lathe(8, (0, 0), (0.42f, 0.2f), (0.5f, 0.5f), (0.34f, 1), (0, 1.4f)).Move(0, height, 0)
            .Paint(point => Color.Lerp(Petals[kind].Darker(0.15f), Petals[kind], (point.Y - height) / 0.8f));
        return blossom.Add(Shape.Lathe(4, (0.12f, 0), (0.09f, height)).Paint(Foliage.Lighter(0.1f)))
            .Add(Leaf(1.5f).Turn(0, 0, 20).Add(Leaf(1.3f).Turn(0, 0, -24))).Move(x, 0, z);
    });

    static Shape Leaf(float length) => Shape.Lathe(4, (0.1f, 0), (0.32f, 0.45f * length), (0, length)).Scale(1, 1, 0.5f)
        .Paint(point => Color.Lerp(Foliage, Foliage.Lighter(0.35f), point.Y / length));

    static void PaintView(Painter p)
    {
        var day = Outdoors.Day with { Zenith = Rgb(0x9BDCFB), Horizon = Rgb(0xFFF4E3) };
        var blossoming = day with { Leaf = Rgb(0xFFA9C8) };
        day.Sky(p).Cloud(p, -300, 235, 0.8f).Cloud(p, 330, 215, 0.9f)
            .Hill(p, Oval(900, 300).At(-460, -30), far: 0.6f).Hill(p, Oval(900, 280).At(430, -30), far: 0.5f)
            .Hill(p, Oval(2400, 500).At(0, -330), far: 0.4f);
        foreach (var (x, y, size) in ((float, float, float)[])
            [(-520, 96, 0.6f), (-415, 98, 0.5f), (450, 92, 0.6f), (545, 84, 0.7f)])
            blossoming.Tree(p, x, y, size, far: 0.3f);
    }
}
