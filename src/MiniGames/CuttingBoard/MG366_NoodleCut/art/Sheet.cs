namespace Kelu.MiniGames.MG366;

/// <summary>A sheet in layers, made of strips that lie along z, side by side without a gap.</summary>
/// <param name="Stem">Begins the names of the strips.</param>
/// <param name="Threads">The colour of what is cut off.</param>
/// <param name="LengthAt">The length of the sheet at a place along x.</param>
/// <param name="Layers">How many there are.</param>
/// <param name="Thickness">Of one of them.</param>
sealed record Sheet(
    string Stem, Material Material, Color Threads, Func<float, float> LengthAt, int Layers, float Thickness) : IShared
{
    const int Strips = MG366_NoodleCut.NOODLE_CUT_PLAY_MAX, ThreadsOfStrip = 3;
    const float StripWidth = 0.34f;

    /// <summary>So far a picture on the sheet reaches before it repeats.</summary>
    public const float PictureSize = 9;

    /// <summary>Where the pattern of the spots leaves the near edge free.</summary>
    const float CalmSpots = 7;

    public Color Top { get; init; } = Color.White;

    /// <summary>Between two layers.</summary>
    public Color Seam { get; init; } = Color.White.Darker(0.3f);

    /// <summary>The near edge is no cut one: there each layer turns back over itself.</summary>
    public bool IsFolded { get; init; }

    public SceneObject Build()
    {
        var sheet = new SceneObject(Stem);
        for (int i = 0; i < Strips; i++)
        {
            var slab = Meshes.Of((Sheet: this, i), static it =>
                it.Sheet.IsFolded ? it.Sheet.Slab(it.i) : Detail.Coarse(() => it.Sheet.Slab(it.i)));
            var threads = Meshes.Of((Sheet: this, "loose", i), static it => Detail.Coarse(() => it.Sheet.Loose(it.i)));
            var strip = sheet.Part($"{Stem}{i:00}", Material, slab).At(PlaceOf(i), 0, 0);
            strip.Add(new Strip { Threads = strip.Part("Threads", Materials.Vegetable, threads).Hidden() });
        }

        return sheet;
    }

    static float PlaceOf(int strip) => StripWidth * (strip - Strips / 2);

    /// <summary>Where strips touch they have no sides, which would show as lines. Only the last one ends the sheet.</summary>
    Shape Slab(int strip)
    {
        float x = PlaceOf(strip);
        return Shape.Many(Layers, Layer)
            .Deform(point => point with { Z = point.Z * LengthAt(x + point.X) / LengthAt(x) })
            .Map(point => PictureAt(point.X + x + CalmSpots, point.Z + point.Y));

        Shape Layer(int i)
        {
            float half = LengthAt(x) / 2 - 0.12f * i, bottom = Thickness * i;
            float far = (IsFolded ? 0.2f : 0.42f) * Thickness, near = (IsFolded ? 0.49f : 0.42f) * Thickness;
            Corner[] outline = [(0, -half, far), (Thickness, -half, far), (Thickness, half, near), (0, half, near)];
            var edge = Outline.Round(outline, closed: true);
            var shape = strip == Strips - 1
                ? Shape.Extrude(outline, StripWidth, 0).Turn(0, 0, 90)
                : Shape.Surface(edge.Count, 1, (along, across) =>
                {
                    var place = edge[(int)MathF.Round(along * edge.Count) % edge.Count].Place;
                    return new(StripWidth * (0.5f - across), place.X, place.Y);
                });
            return shape.Paint(point => Color.Lerp(Seam, Top, Maths.SmoothStep(0.1f, 0.5f, point.Y / Thickness)))
                .Deform(point => point with { Z = point.Z * (1 + 0.016f * Maths.Sin(80 * (x + point.X) + 130 * i)) })
                .Move(0, bottom, 0);
        }
    }

    /// <summary>Askew, so that nobody sees the spots repeat.</summary>
    static Vector2 PictureAt(float x, float z) => new Vector2(0.8f * x + 0.6f * z, 0.8f * z - 0.6f * x) / PictureSize;

    Shape Loose(int strip) => Shape.Many(ThreadsOfStrip, i =>
    {
        const int bends = 7;
        float length = LengthAt(PlaceOf(strip)) * (1 - 0.08f * Shape.Jitter(i, strip + 9));
        float height = Layers * Thickness / ThreadsOfStrip, phase = 360 * Shape.Jitter(i, strip + 20);
        var way = Enumerable.Range(0, bends + 1).Select(bend => new Vector3(
            0.26f * Maths.Sin(phase + 105 * bend) + 0.3f * (Shape.Jitter(bend + 10 * i, strip) - 0.5f),
            height * (i + 0.5f) + 0.4f * (Shape.Jitter(bend + 10 * i, strip + 50) - 0.5f),
            length * ((float)bend / bends - 0.5f)));
        return Shape.Sweep([.. way], _ => 0.25f, steps: 7, segments: 4)
            .Paint(Threads.Lighter(0.35f * Shape.Jitter(i, strip)).Darker(0.12f * Shape.Jitter(i, strip + 50)));
    });
}
