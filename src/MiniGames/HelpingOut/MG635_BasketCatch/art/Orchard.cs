using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG635;

/// <summary>An apple orchard in autumn, with a long heap of leaves, and two animals that would like some apples.</summary>
sealed class Orchard : Component
{
    const float LeavesTop = -3.7f, AnimalSize = 0.5f, AnimalY = -7.6f, CloudSpeed = 0.05f, ReactSeconds = 1.2f;

    static readonly Color[] Autumn = [Rgb(0xFF9A4A), Rgb(0xFFC24F), Rgb(0xF26B4E), Rgb(0xE9A13B)];

    static readonly Outdoors Day = new(
        Rgb(0x9FDDF7), Rgb(0xFFF1D6), Rgb(0xD3E08A), Rgb(0xF7B45C), Rgb(0x8CC98A), Rgb(0xB98465));

    LivingModel[] _animals = [];

    static Sprite Cloud => Painter.Sprite("Orchard cloud", 190, 140, static p => Day.Cloud(p, 0, 0));

    public static Orchard Build(SceneObject parent)
    {
        var view = FacingCamera.Group(null, "View", eSYS_LAYER_DEF.eL_2D_BEFORE);
        Ui.Backdrop(view, FlatStage.Ground("Apple orchard", PaintView));
        var clouds = Ui.Group(view, "Clouds", z: -1);
        Ui.Image(clouds, Cloud, -330, 120);
        Ui.Image(clouds, Cloud, 300, 160);
        view.Animate(Clip.Loop("Drift", 3).MoveX("Clouds", 0, 70, 0)).Speed = CloudSpeed;
        parent.Part("Leaves", Materials.Clay, Leaves).WithoutShadow();
        float x = float.Lerp(18.7f, 23.5f, MiniGameStage.RoomAtSides);
        return parent.AddChild("Orchard").Add(new Orchard { _animals = [Animal(parent, 3, x), Animal(parent, 4, -x)] });
    }

    public void Cheer() => Do(Gesture.Cheer, Mood.Laughing);

    public void Regret() => Do(Gesture.Startle, Mood.Surprised);

    static LivingModel Animal(SceneObject parent, int number, float x)
    {
        var animal = Customers.Build(parent, number);
        animal.Object.At(x, AnimalY, -8).Scaled(AnimalSize).WithoutShadow();
        animal.LooksAt = new(0, 14, 0);
        animal.HoldsStill = true;
        return animal;
    }

    void Do(Gesture gesture, Mood mood)
    {
        foreach (var animal in _animals) animal.Do(gesture, mood, ReactSeconds);
    }

    /// <summary>What falls past the basket sinks behind them.</summary>
    static Shape Leaves() => Shape.Surface(60, 8, static (u, v) => On(64 * (0.5f - u), v)).Paint(Autumn[3].Darker(0.1f))
        .Add(Shape.Many(420, static i =>
        {
            float v = 0.25f + 0.7f * Shape.Jitter(i, 2);
            return Shape.Ball(0.95f, 0.1f, 0.55f, segments: 6).Turn(90 - 70 * v, 0, 0).Turn(0, 0, 180 * Shape.Jitter(i, 3))
                .Move(On(62 * (Shape.Jitter(i, 1) - 0.5f), v) + new Vector3(0, 0.05f, 0.12f)).Paint(Autumn[i % Autumn.Length]);
        }));

    /// <summary>A long mound, from its foot in front over its top.</summary>
    static Vector3 On(float x, float v)
    {
        float bumps = 0.3f * MathF.Sin(0.9f * x) + 0.2f * MathF.Sin(2.1f * x + 1);
        return new(x, LeavesTop - 5 + (5 + bumps) * Maths.Sin(110 * v), 1.5f + 3 * Maths.Cos(110 * v));
    }

    static void PaintView(Painter p)
    {
        Day.Sky(p).Hill(p, Oval(1100, 260).At(-380, -60), far: 0.6f).Hill(p, Oval(1000, 240).At(420, -70), far: 0.5f);
        for (int i = 0; i < 8; i++) AppleTree(p, 165 * (i - 3.5f), 10 - i % 2 * 12, 0.62f, far: 0.45f, i);
        Day.Hill(p, Oval(1900, 420).At(0, -230), far: 0.15f);
        Windfall(p);
        for (int side = -1; side <= 1; side += 2) AppleTree(p, 470 * side, -130, 1.35f, far: 0.1f, side + 1);
        Canopy(p);
    }

    /// <summary>A picket fence, and what has fallen behind it and before it.</summary>
    static void Windfall(Painter p)
    {
        for (int i = 0; i < 90; i++)
        {
            float y = 30 - 230 * Shape.Jitter(i, 2), size = 1 + 0.006f * (30 - y);
            p.Fill(Oval(9 * size, 5 * size).Turned(180 * Shape.Jitter(i, 3)).At(1180 * (Shape.Jitter(i, 1) - 0.5f), y),
                Color.Lerp(Autumn[i % Autumn.Length], Day.Horizon, 0.35f));
        }
        Color paint = Rgb(0xFFF8EC), shade = Rgb(0xE6D3B4);
        foreach (float y in (float[])[-34, -12]) p.Clay(Box(1300, 7, 3).At(0, y), shade, shine: 0.2f);
        for (float x = -580; x <= 580; x += 40)
            p.Clay(Polygon((-9, -30), (-9, 22), (0, 33), (9, 22), (9, -30)).Grown(2).At(x, -30), paint, shine: 0.3f);
    }

    static void AppleTree(Painter p, float x, float y, float size, float far, int kind)
    {
        Day.Tree(p, x, y, size, 3 * kind, far);
        var apple = Color.Lerp(Rgb(0xF2364A), Day.Horizon, far);
        for (int i = 0; i < 7; i++)
        {
            float aside = 90 * Shape.Jitter(i, kind) - 45, height = 70 + 60 * Shape.Jitter(i, kind + 5);
            p.Fill(Circle(7 * size).At(x + size * aside, y + size * height), apple);
        }
    }

    /// <summary>The tree from which everything falls.</summary>
    static void Canopy(Painter p)
    {
        var leaf = Rgb(0x9CCB62);
        for (int row = 1; row >= 0; row--)
        {
            var crown = Box(1500, 80).At(0, 330);
            for (int i = 0; i < 15; i++)
                crown += Circle(58 + 16 * Shape.Jitter(i, row)).At(104 * (i - 7) + 50 * row, 300 - 26 * row);
            p.Soft(crown.At(0, -8), leaf.Darker(0.6f).WithAlpha(0.3f), blur: 6)
                .Clay(crown, row == 1 ? leaf.Darker(0.14f) : leaf, shine: 0.4f);
        }
        for (int i = 0; i < 60; i++)
        {
            float x = 1180 * (Shape.Jitter(i, 5) - 0.5f), y = 250 + 66 * Shape.Jitter(i, 6);
            p.Fill(Oval(26, 11).Turned(60 * Shape.Jitter(i, 4) - 120).At(x, y),
                i % 2 == 0 ? leaf.Lighter(0.25f) : leaf.Darker(0.16f));
        }
        for (int i = 0; i < 12; i++)
            p.Clay(Circle(15).At(104 * (i - 5.5f), 246 + 26 * Shape.Jitter(i, 9)), Rgb(0xF2364A), shine: 0.6f);
    }
}
