using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>
/// The funfair on its meadow, seen from above. Everything is placed where it is to be seen, in design units around the middle of
/// the screen.
/// </summary>
static class Fairground
{
    const float Pitch = 28, UnitsAcross = 640 / 6f;

    /// <summary>The meadow reaches beyond the widest window.</summary>
    const float Width = 360, Depth = 340;

    /// <summary>How far below the middle of an attraction its foot is seen.</summary>
    const float FootY = -26;

    static readonly Vector3 PondPlace = new(150, -232, 0);

    static readonly float Distance = UnitsAcross / 2 / MathF.Tan(float.DegreesToRadians(qzSysDef.CAMERA_FOVY / 2));

    static readonly (float X, float Y, float Size)[] Trees =
    [
        (-395, 10, 1), (-362, 196, 1.1f), (-150, 60, 0.9f), (-120, -40, 1), (-400, -190, 1.1f), (196, 48, 0.8f),
        (170, -60, 1), (436, 14, 1), (404, 176, 1.1f), (-20, 236, 1), (240, 246, 1), (-250, 250, 0.9f), (430, -220, 1.2f),
        (-470, 90, 1.2f), (-520, -60, 1.3f), (-480, -260, 1.2f), (-560, 230, 1.3f), (-640, 60, 1.4f), (-660, -170, 1.2f),
        (490, 110, 1.2f), (540, -50, 1.3f), (560, 230, 1.2f), (640, 60, 1.3f), (650, -180, 1.4f), (520, -270, 1.1f),
        (-720, 240, 1.3f), (730, 220, 1.3f),
    ];

    static readonly Texture Plan = Painter.Texture("Fairground", Width, Depth, PaintPlan, pixelsPerUnit: 4, mipmaps: true);

    static Vector2 Slope { get; } = new(Maths.Sin(Pitch), Maths.Cos(Pitch));

    public static SceneObject Build()
    {
        SceneCameras.BuildMain(Vector3.Zero, new(-Pitch, 0, 0), Distance);
        var fair = new SceneObject("Fairground");
        fair.Part("Meadow", Materials.Clay.Pictured(Plan), static () => Shape.Sheet(Width, Depth, cells: 18).Turn(-90, 0, 0))
            .WithoutShadow();
        fair.Part("Trees", Materials.Vegetable, Meshes.Of(static () => Shape.Join(Trees.Select(Tree))));
        FairDecoration.Balloon(Spot(fair, new(-136, 128, 0)));
        FairDecoration.Gate(Spot(fair, new(-136, -292, 0), 0.7f));
        FairDecoration.Duck(Spot(fair, PondPlace));
        FairDecoration.Garlands(Spot(fair, GameHouseBooth.PlaceOf(GAMEHOUSE_KIND.SEASON) + new Vector3(0, FootY, 0)));
        return fair;
    }

    /// <summary>An attraction, free to be scaled.</summary>
    public static SceneObject Place(SceneObject fair, GAMEHOUSE_KIND kind, float size) =>
        Attractions.Build(Spot(fair, GameHouseBooth.PlaceOf(kind) + new Vector3(0, FootY, 0), size), kind);

    /// <summary>A place on the ground at which everything is seen in the same size, however far away it is.</summary>
    static SceneObject Spot(SceneObject fair, Vector3 seenAt, float size = 1)
    {
        var (place, nearness) = GroundAt(seenAt.X, seenAt.Y);
        return fair.AddChild("Spot", place).Scaled(size / nearness);
    }

    /// <summary>The place on the ground that is seen at a point of the screen, and how much larger things appear there.</summary>
    static (Vector3 Place, float Nearness) GroundAt(float x, float y)
    {
        var point = new Vector2(x, y) * (UnitsAcross / 640);
        // The camera stands at +z and looks down; the player's right is -x.
        var eye = new Vector3(0, Slope.X, Slope.Y) * Distance;
        var seen = new Vector3(-point.X, Slope.Y * point.Y, -Slope.X * point.Y);
        float reach = eye.Y / (eye.Y - seen.Y);
        return (Vector3.Lerp(eye, seen, reach).WithY(0), 1 / reach);
    }

    static Shape Tree((float X, float Y, float Size) tree, int number)
    {
        var (place, nearness) = GroundAt(tree.X, tree.Y);
        var crown = (number % 4) switch { 0 => Mint, 1 => Leaf.Lighter(0.1f), 2 => Pea, _ => Rose.Lighter(0.15f) };
        return Shape.Lathe(8, (0, 0), (0.7f, 0), (0.7f, 3)).Paint(Cocoa)
            .Add(Shape.Ball(3.4f, 3.3f, 3.3f, segments: 12).Move(0, 5.4f, 0)
                .Add(Shape.Ball(2.3f, 2.3f, 2.3f, segments: 10).Move(0.4f, 8.2f, 0))
                .Paint(point => Color.Lerp(crown.Darker(0.2f), crown.Lighter(0.25f), (point.Y - 2) / 9)))
            .Scale(tree.Size / nearness).Move(place);
    }

    static void PaintPlan(Painter p)
    {
        p.Fill(p.Whole, (Meadow.Lighter(0.42f), Meadow.Lighter(0.2f)));
        for (int i = 0; i < 70; i++)
        {
            var spot = new Vector2(Shape.Jitter(i, 1) - 0.5f, Shape.Jitter(i, 2) - 0.5f) * new Vector2(Width, Depth);
            p.Soft(Oval(34 + 30 * Shape.Jitter(i, 3), 18).At(spot.X, spot.Y), Meadow.Lighter(i % 2 == 0 ? 0.55f : 0.12f)
                .WithAlpha(0.5f), blur: 6);
        }
        var pond = OnPlan(PondPlace.X, PondPlace.Y);
        p.At(pond.X, pond.Y, () => p.Fill(Oval(31, 24), Grain.WithAlpha(0.55f)).Fill(Oval(29.6f, 22.6f), Trim)
            .Fill(Oval(26, 19), (Water, Sky)).Fill(Oval(12, 2).At(-3, 4) + Oval(7, 1.6f).At(5, -4), Color.White.WithAlpha(0.4f)));
        foreach (var (color, thickness) in ((Color, float)[])[(Grain.WithAlpha(0.55f), 11.5f), (Trim, 9.5f)])
        {
            foreach (var path in Paths()) p.Pen(path, color, thickness);
        }
        for (var kind = GAMEHOUSE_KIND.CHALLENGE; kind < GAMEHOUSE_KIND.MAX; kind++)
        {
            var seen = GameHouseBooth.PlaceOf(kind);
            var middle = OnPlan(seen.X, seen.Y + FootY);
            Color color = MENU_GameHouse_Tbl.GetBaseColor(kind);
            p.At(middle.X, middle.Y, () => p.Fill(Circle(17), Grain.WithAlpha(0.55f)).Fill(Circle(16), Trim)
                .Fill(Circle(14.6f), color.Lighter(0.45f)).Fill(Circle(13), Trim), scale: 1 / GroundAt(seen.X, seen.Y).Nearness);
        }
        for (int i = 0; i < 260; i++)
        {
            var spot = new Vector2(Shape.Jitter(i, 5) - 0.5f, Shape.Jitter(i, 6) - 0.5f) * new Vector2(Width, Depth);
            Color[] colors = [Enamel, Sunshine, Rose, Coral.Lighter(0.3f)];
            p.Fill(Circle(0.7f).At(spot.X, spot.Y), colors[i % colors.Length]);
        }
    }

    /// <summary>From the gate below to each attraction.</summary>
    static IEnumerable<Figure> Paths()
    {
        yield return Way((-135, -420), (-135, -190), (-130, -70), (-120, 10), (19, -20));
        yield return Way((-135, -190), (-13, -191));
        yield return Way((-130, -120), (-260, -142));
        yield return Way((-120, 10), (-180, 40), (-258, 51));
        yield return Way((19, -20), (150, 20), (110, 149));
        yield return Way((19, -20), (150, -20), (322, 66));
        yield return Way((150, -20), (180, -110), (322, -135));
    }

    static Figure Way(params (float X, float Y)[] seen)
    {
        Vector3[] points = [.. seen.Select(point => OnPlan(point.X, point.Y).AsVector3())];
        return Line(0.1f,
            [.. Enumerable.Range(0, 33).Select(i => Shape.CurveAt(points, i / 32f)).Select(point => (point.X, point.Y))]);
    }

    static Vector2 OnPlan(float x, float y) => GroundAt(x, y).Place is var place ? new(-place.X, -place.Z) : default;
}
