/*
 * Turns a curve given by a function into rings at even distances, each with its own axes, so that
 * a cross-section can be set on it. The constructor samples the curve and settles the spacing,
 * then Measure places the rings and Orient derives their axes from those places, so that order
 * must stay. Afterwards nothing changes, and At blends between neighbouring rings.
 */
namespace Kelu.Art;

/// <summary>A point of a path: its place, the way on, and what lies to the side and above.</summary>
readonly record struct RopeFrame(Vector3 Place, Vector3 Way, Vector3 Side, Vector3 Up);

/// <summary>A path, measured out in even steps.</summary>
sealed class RopePath : IShared
{
    const int Samples = 600;

    readonly RopeFrame[] _frames;

    public RopePath(Func<float, Vector3> pointAt, float spacing)
    {
        var samples = Enumerable.Range(0, Samples + 1).Select(i => pointAt(i / (float)Samples)).ToArray();
        float length = samples.Zip(samples.Skip(1), Vector3.Distance).Sum();
        // Rounding down and then dividing anew puts the last ring on the path's end: length 10 at
        // spacing 0.55 gives 18 steps of 0.556, so 19 rings. There are at least 3.
        _frames = new RopeFrame[Math.Max((int)(length / spacing), 2) + 1];
        Spacing = length / (_frames.Length - 1);
        Measure(samples);
        Orient();
    }

    public int Rings => _frames.Length;

    public float Spacing { get; }

    public float Length => Spacing * (_frames.Length - 1);

    public ref readonly RopeFrame this[int ring] => ref _frames[ring];

    public RopeFrame At(float distance)
    {
        // Stopping just short of the last ring keeps the ring after it within the array.
        float ring = Math.Clamp(distance / Spacing, 0, _frames.Length - 1.001f);
        var (a, b, share) = (_frames[(int)ring], _frames[(int)ring + 1], ring % 1);
        return new(
            Vector3.Lerp(a.Place, b.Place, share),
            Vector3.Normalize(Vector3.Lerp(a.Way, b.Way, share)),
            Vector3.Normalize(Vector3.Lerp(a.Side, b.Side, share)),
            Vector3.Normalize(Vector3.Lerp(a.Up, b.Up, share)));
    }

    void Measure(Vector3[] samples)
    {
        float passed = 0;
        int ring = 0;
        for (int i = 0; i < Samples; i++)
        {
            float step = Vector3.Distance(samples[i], samples[i + 1]);
            for (; ring < _frames.Length && ring * Spacing <= passed + step; ring++)
                _frames[ring] = new(Vector3.Lerp(samples[i], samples[i + 1], step > 0 ? (ring * Spacing - passed) / step : 0),
                    default, default, default);
            passed += step;
        }

        // Rounding in the sum can leave the last rings unplaced; they go to the end.
        for (; ring < _frames.Length; ring++) _frames[ring] = new(samples[^1], default, default, default);
    }

    /// <summary>Carrying the side over from ring to ring keeps the rope from twisting.</summary>
    void Orient()
    {
        var side = Vector3.UnitX;
        for (int i = 0; i < _frames.Length; i++)
        {
            var way = Vector3.Normalize(_frames[Math.Min(i + 1, _frames.Length - 1)].Place - _frames[Math.Max(i - 1, 0)].Place);
            // Crossing with an upright that is nearly parallel to the way would give almost no
            // side.
            if (i == 0) side = Vector3.Cross(MathF.Abs(way.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, way);
            side = Vector3.Normalize(side - way * Vector3.Dot(side, way));
            _frames[i] = _frames[i] with { Way = way, Side = side, Up = Vector3.Cross(way, side) };
        }
    }
}
