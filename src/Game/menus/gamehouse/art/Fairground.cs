using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>
/// The funfair on its meadow, seen from above. Everything is placed where it is to be seen in a window of 16:9, in design units
/// around the middle of the screen; <see cref="FairPlace"/> brings it nearer together or further apart in another.
/// </summary>
static class Fairground
{
    const float Pitch = 28, UnitsAcross = 640 / 6f;

    /// <summary>The meadow reaches beyond the widest window.</summary>
    const float Width = 360, Depth = 340;

    /// <summary>How far below the middle of an attraction its foot is seen, and how large it stands there.</summary>
    const float FootY = -36, AttractionSize = 1.4f;

    static readonly Vector3 PondPlace = new(-546, -190, 0);

    static readonly float Distance = UnitsAcross / 2 / MathF.Tan(float.DegreesToRadians(qzSysDef.CAMERA_FOVY / 2));

    static readonly (float X, float Y, float Size)[] Trees =
    [
        (-540, -30, 1.1f), (-268, 20, 0.8f), (276, 30, 0.9f), (545, -30, 1.1f), (178, -130, 1), (500, -130, 1.2f),
        (16, 236, 1), (284, 236, 1), (-330, 262, 1), (-210, 268, 0.9f), (196, -262, 0.9f), (480, -262, 1),
        (548, -210, 1.2f), (-460, -290, 1), (400, 268, 0.9f), (-620, 190, 1.3f), (-640, 10, 1.3f), (620, 120, 1.3f),
        (640, -60, 1.2f), (660, -270, 1.3f), (-720, -60, 1.2f), (-700, 250, 1.3f), (710, 230, 1.3f), (-700, -290, 1.2f),
    ];

    static readonly Color[] Crowns = [Mint, Leaf.Lighter(0.1f), Pea, Rose.Lighter(0.15f)];

    static readonly Texture Plan = Painter.Texture("Fairground", Width, Depth, PaintPlan, pixelsPerUnit: 4, mipmaps: true);

    static Vector2 Slope { get; } = new(Maths.Sin(Pitch), Maths.Cos(Pitch));

    public static SceneObject Build()
    {
        SceneCameras.BuildMain(Vector3.Zero, new(-Pitch, 0, 0), Distance);
        var fair = new SceneObject("Fairground");
        var meadow = fair.Part("Meadow", Materials.Clay.Pictured(Plan), static () => Shape.Ground(Width, Depth, cells: 18))
            .WithoutShadow();
        FairPlace.Stretch(meadow);
        foreach (var (index, tree) in Trees.Index())
            Spot(fair, new(tree.X, tree.Y, 0), tree.Size)
                .Part("Tree", Materials.Vegetable, Meshes.Of(Crowns[index % Crowns.Length], Tree));
        FairDecoration.Balloon(Spot(fair, new(-266, 120, 0)));
        FairDecoration.Gate(Spot(fair, new(-135, -292, 0), 0.8f));
        FairDecoration.Duck(Spot(fair, PondPlace));
        FairDecoration.Garlands(Spot(fair, FootOf(GAMEHOUSE_KIND.SEASON), AttractionSize));
        return fair;
    }

    /// <summary>An attraction, free to be scaled.</summary>
    public static SceneObject Place(SceneObject fair, GAMEHOUSE_KIND kind) =>
        Attractions.Build(Spot(fair, FootOf(kind), AttractionSize), kind);

    static Vector3 FootOf(GAMEHOUSE_KIND kind) => GameHouseBooth.PlaceOf(kind) + new Vector3(0, FootY, 0);

    /// <summary>A place on the ground at which everything is seen in the same size, however far away it is.</summary>
    static SceneObject Spot(SceneObject fair, Vector3 seenAt, float size = 1)
    {
        var (place, nearness) = GroundAt(seenAt.X, seenAt.Y);
        return FairPlace.At(fair.AddChild("Spot"), place, size / nearness);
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

    static Shape Tree(Color crown) =>
        Shape.Lathe(8, (0, 0), (0.7f, 0), (0.7f, 3)).Paint(Cocoa)
            .Add(Shape.Ball(3.4f, 3.3f, 3.3f, segments: 12).Move(0, 5.4f, 0)
                .Add(Shape.Ball(2.3f, 2.3f, 2.3f, segments: 10).Move(0.4f, 8.2f, 0))
                .Paint(point => Color.Lerp(crown.Darker(0.2f), crown.Lighter(0.25f), (point.Y - 2) / 9)));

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
            var seen = FootOf(kind);
            var middle = OnPlan(seen.X, seen.Y);
            Color color = MENU_GameHouse_Tbl.GetBaseColor(kind);
            p.At(middle.X, middle.Y, () => p.Fill(Circle(17), Grain.WithAlpha(0.55f)).Fill(Circle(16), Trim)
                .Fill(Circle(14.6f), color.Lighter(0.45f)).Fill(Circle(13), Trim),
                scale: 1.25f / GroundAt(seen.X, seen.Y).Nearness);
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
        yield return Way((-135, -420), (-135, -190), (-135, -60), (-135, 60));
        yield return Way((-135, -190), (-300, -201));
        yield return Way((-135, -190), (30, -201));
        yield return Way((-135, -40), (-240, -20), (-395, 82));
        yield return Way((-135, -40), (40, -20), (140, 80));
        yield return Way((-135, -40), (130, -50), (300, -10), (410, 82));
        yield return Way((130, -50), (240, -100), (330, -201));
    }

    static Figure Way(params (float X, float Y)[] seen)
    {
        Vector3[] points = [.. seen.Select(point => OnPlan(point.X, point.Y).AsVector3())];
        return Line(0.1f,
            [.. Enumerable.Range(0, 33).Select(i => Shape.CurveAt(points, i / 32f)).Select(point => (point.X, point.Y))]);
    }

    static Vector2 OnPlan(float x, float y) => GroundAt(x, y).Place is var place ? new(-place.X, -place.Z) : default;
}
