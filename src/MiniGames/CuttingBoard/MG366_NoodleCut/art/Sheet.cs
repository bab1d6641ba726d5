namespace Kelu.MiniGames.MG366;

/// <summary>A sheet in layers, made of strips that lie along z, side by side without a gap.</summary>
/// <param name="Stem">Begins the names of the strips.</param>
/// <param name="Threads">The colour of what is cut off.</param>
/// <param name="LengthAt">The length of the sheet at a place along x.</param>
/// <param name="Thickness">Of one of the layers.</param>
sealed record Sheet(string Stem, Material Material, Color Threads, Func<float, float> LengthAt, float Thickness) : IShared
{
    const int Layers = 3, Strips = MG366_NoodleCut.NOODLE_CUT_PLAY_MAX;
    const float StripWidth = 0.34f;

    /// <summary>Where the pattern of the spots leaves the near edge free.</summary>
    const float CalmSpots = 7;

    public SceneObject Build()
    {
        var sheet = new SceneObject(Stem);
        for (int i = 0; i < Strips; i++)
        {
            var slab = Meshes.Of((Sheet: this, i), static it => Detail.Coarse(() => it.Sheet.Slab(it.i)));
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
            .Map(point => new(point.X + x + CalmSpots, point.Z + 0.6f * point.Y));

        Shape Layer(int i)
        {
            float half = LengthAt(x) / 2 - 0.12f * i, bottom = Thickness * i, round = 0.42f * Thickness;
            Corner[] outline = [(0, -half, round), (Thickness, -half, round), (Thickness, half, round), (0, half, round)];
            var edge = Outline.Round(outline, closed: true);
            var shape = strip == Strips - 1
                ? Shape.Extrude(outline, StripWidth, 0).Turn(0, 0, 90)
                : Shape.Surface(edge.Count, 1, (along, across) =>
                {
                    var place = edge[(int)MathF.Round(along * edge.Count) % edge.Count].Place;
                    return new(StripWidth * (0.5f - across), place.X, place.Y);
                });
            return shape.Paint(point => Color.White.Darker(point.Y < 0.4f * Thickness ? 0.3f : 0)).Move(0, bottom, 0);
        }
    }

    Shape Loose(int strip) => Shape.Many(Layers, i =>
    {
        const int bends = 6;
        float length = LengthAt(PlaceOf(strip));
        var way = Enumerable.Range(0, bends + 1).Select(bend => new Vector3(
            0.24f * (Shape.Jitter(bend + 10 * i, strip) - 0.5f),
            Thickness * (i + 0.5f) + 0.3f * (Shape.Jitter(bend + 10 * i, strip + 50) - 0.5f),
            length * ((float)bend / bends - 0.5f)));
        return Shape.Sweep([.. way], _ => 0.22f, steps: 6, segments: 4)
            .Paint(Threads.Lighter(0.3f * Shape.Jitter(i, strip)).Darker(0.12f * Shape.Jitter(i, strip + 50)));
    });
}
