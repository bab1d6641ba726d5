namespace Kelu.MiniGames.MG614;

/// <summary>A moonlit lawn with a table for the sweets, lanterns and a crooked fence, seen from +z and above.</summary>
static class NightGarden
{
    const float TableHeight = 5, MatRadius = 10.6f;

    static readonly Color Moonlit = Palette.Rgb(0x9A8CE6), Dark = Palette.Rgb(0x5A4AA6), Board = Palette.Rgb(0xB58AD8),
        Granite = Palette.Rgb(0xB4ACDF);

    static readonly Texture Cobweb = Painter.Texture("Cobweb", 256, 256, PaintCobweb, mipmaps: true);

    static readonly (float X, float Z, float Size, float Turn)[] Pumpkins =
        [(0, 0, 0.9f, 0), (-12, 4, 0.55f, -10), (-3, 11, 0.42f, 12)];

    public static void Build(SceneObject parent)
    {
        var garden = parent.AddChild("Garden");
        garden.Part("Lawn", Materials.Clay, static () => Shape.Ground(260, 220, cells: 36)
            .Paint(static point => Color.Lerp(Moonlit, Dark, Maths.SmoothStep(14, 70, (point - new Vector3(0, 0, -10)).Length())))
            .Move(0, 0, -20)).WithoutShadow();
        garden.Part("Table", Materials.Clay, Table).At(0, 0, -5);
        garden.Part("Mat", Materials.Clay.Pictured(Cobweb), Mat).At(0, TableHeight + 0.1f, -5).WithoutShadow();
        garden.Part("Fence", Materials.Clay, Fence).At(0, 0, -62);
        float side = MiniGameStage.RoomAtSides;
        foreach (int way in (int[])[-1, 1])
        {
            var heap = garden.AddChild("Lanterns", new(way * float.Lerp(30, 40, side), 0, -46)).Turned(0, -16 * way, 0);
            heap.Scaled(way, 1, 1);
            heap.Part("Pumpkins", Materials.Clay, Lanterns);
            heap.Part("Lights", Materials.Glow, Lights);
        }
        NightSky.Build(garden);
        garden.Part("Stones", Materials.Clay, Stones);
        garden.Part("Leaves", Materials.Clay, FallenLeaves).WithoutShadow();
    }

    /// <summary>A tree stump.</summary>
    static Shape Table() => Shape.Lathe(40, (0, 0), (13.2f, 0, 1), (11.6f, 2), (11.4f, TableHeight, 0.6f), (0, TableHeight))
        .Wobble(0.02f).Paint(static point => point.Y > TableHeight - 0.4f ? Palette.Wood : Palette.Cocoa);

    static Shape Mat() => Shape.Lathe(40, (MatRadius, 0), (0, 0))
        .Map(static point => new Vector2(0.5f - point.X / (2 * MatRadius), 0.5f - point.Z / (2 * MatRadius)));

    static Shape Fence() => Detail.Coarse(static () => Shape.Many(23, static i =>
            Shape.Box(4.4f, 13, 1.3f, 0.6f).Move(0, 6, 0)
                .Add(Shape.Cylinder(2.2f, 1.3f, 0.4f).Turn(90, 0, 0).Move(0, 12.6f, -0.6f))
                .Turn(0, 0, 9 * Shape.Jitter(i, 3) - 4.5f).Move(7 * (i - 11), 0, 0))
        .Add(Shape.Box(165, 1.8f, 1, 0.4f).Move(0, 8.6f, -1)).Paint(Board));

    static Shape Lanterns() => Detail.Coarse(static () => Shape.Join(Pumpkins.Select(static pumpkin =>
        PumpkinShape.Whole().Scale(pumpkin.Size).Turn(0, pumpkin.Turn, 0).Move(pumpkin.X, 0, pumpkin.Z))));

    /// <summary>The lanterns' faces.</summary>
    static Shape Lights() => Detail.Coarse(static () => Shape.Join(Pumpkins.Select(static pumpkin => Face()
        .Scale(pumpkin.Size).Turn(0, pumpkin.Turn, 0).Move(pumpkin.X, 0, pumpkin.Z))));

    static Shape Face() => Shape.Ball(1.7f, 2, 0.7f).Turn(-22, 20, 0).Move(3.1f, 10.4f, 7.3f).AndMirrored()
        .Add(Shape.Sweep([new(-4.6f, 7.6f, 7.7f), new(0, 5, 9.1f), new(4.6f, 7.6f, 7.7f)],
            static along => 0.35f + 0.85f * Maths.Sin(180 * along), flatness: 0.7f)).Paint(Palette.Sunshine);

    static Shape FallenLeaves() => Detail.Coarse(static () => Shape.Many(46, static i =>
    {
        Color[] colors = [Palette.Pumpkin, Palette.Sunshine, Palette.Rose];
        float far = 17 + 44 * Shape.Jitter(i, 1);
        return Shape.Ball(1.3f, 0.25f, 0.8f, segments: 8).Turn(0, 360 * Shape.Jitter(i, 2), 0)
            .Move(far * Maths.Sin(137.5f * i), 0.2f, 0.8f * far * Maths.Cos(137.5f * i) - 8)
            .Paint(Color.Lerp(Moonlit, colors[i % 3], 0.55f));
    }));

    static Shape Stones() => Detail.Coarse(static () => Stone(-27, -56, 1).Add(Stone(23, -56, -1)));

    static Shape Stone(float x, float z, float lean) => Shape.Box(9, 9, 2.6f, 1.2f).Move(0, 4, 0)
        .Add(Shape.Cylinder(4.5f, 2.6f, 1).Turn(90, 0, 0).Move(0, 8.2f, -1.3f))
        .Turn(-4, 9 * lean, 4 * lean).Move(x, 0, z).Paint(Granite);

    static void PaintCobweb(Painter p)
    {
        p.Fill(p.Whole, Palette.Pumpkin).Fill(Figure.Circle(118), Palette.Witch).Fill(Figure.Circle(110), Palette.Pumpkin);
        for (int i = 0; i < 8; i++) p.Fill(Figure.Line(4, (0, 0), (0, 110)).Turned(45 * i), Palette.Enamel);
        for (int ring = 1; ring < 5; ring++)
        {
            var thread = Figure.Curve($"M0 {26 * ring} Q{9 * ring} {17 * ring} {18 * ring} {18 * ring}");
            for (int i = 0; i < 8; i++) p.Pen(thread.Turned(45 * i), Palette.Enamel, 3);
        }
    }
}
