using static Kelu.MiniGames.MG026.eMG026_PEEL_NO;

namespace Kelu.MiniGames.MG026;

/// <summary>Which part of the skin a strip is: where it lies on the food, and the corners that it consists of.</summary>
sealed class PeelPiece : IShared
{
    const int Rows = 30;

    /// <summary>The seams between the strips, in degrees from the middle of a side. The last one ends the side.</summary>
    const float FirstSeam = 17, SideEnd = 45;

    readonly Meridian _line;
    readonly PeelColors _colors;
    readonly eMG026_PEEL_NO _strip;
    readonly float _middle, _top, _bottom;
    readonly (float Distance, float Angle, bool IsOuter)[] _corners;
    readonly int _round;

    /// <param name="top">The height at which a stroke begins, and with <paramref name="bottom"/> where it ends.</param>
    public PeelPiece(Meridian line, PeelColors colors, eMG026_PEEL_FACE side, eMG026_PEEL_NO strip, float top, float bottom)
    {
        (_line, _colors, _strip, _top, _bottom) = (line, colors, strip, top, bottom);
        _middle = -90 * (int)side;
        bool isSmall = strip is LEFT_MINI or RIGHT_MINI;
        (Start, End) = isSmall ? (0.12f * line.Length, 0.9f * line.Length) : (0, line.Length);
        int columns = strip == CENTER ? 3 : isSmall ? 1 : 2;
        _round = 2 * (columns + 1);
        _corners = [.. from row in Enumerable.Range(0, Rows + 1)
                       from corner in Enumerable.Range(0, _round)
                       let isOuter = corner <= columns
                       let across = (isOuter ? corner : _round - 1 - corner) / (float)columns
                       let distance = float.Lerp(Start, End, row / (float)Rows)
                       select (distance, AngleAt(distance, across), isOuter)];
    }

    /// <summary>How far down the food's side it begins and ends.</summary>
    public float Start { get; }

    public float End { get; }

    /// <summary>1 for strips on the left of their side, −1 on the right.</summary>
    public float Aside => _strip switch { CENTER => 0, LEFT or LEFT_MINI => 1, _ => -1 };

    /// <summary>The angle counts from the middle of the strip.</summary>
    public (float Distance, float Angle, bool IsOuter) this[int corner] => _corners[corner];

    float Center => _middle + Aside * (_strip is LEFT or RIGHT ? 33 : _strip == CENTER ? 0 : FirstSeam + 2);

    /// <summary>Where the blade is at a share of the stroke.</summary>
    public float FrontAt(float share) =>
        Math.Max(_line.DistanceAt(float.Lerp(_top, _bottom, share)) * Math.Min(share * 20, 1), Start);

    public Frame FrameAt(float distance, float angle = 0)
    {
        var (sin, cos) = MathF.SinCos((Center + angle) * Maths.DegreesToRadians);
        var (place, way) = (_line.At(distance), _line.WayAt(distance));
        Vector3 Around(Vector2 it) => new(sin * it.X, it.Y, cos * it.X);
        return new(Around(place), Around(way), Around(new(-way.Y, way.X)), new(cos, 0, -sin));
    }

    /// <summary>How far a point lies beside the strip's middle, and how far below it.</summary>
    public (float Aside, float Sag) Across(float distance, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        float radius = _line.At(distance).X;
        return (radius * sin, radius * (1 - cos));
    }

    public Mesh ToMesh()
    {
        var frames = _corners.Select(it => FrameAt(it.Distance, it.Angle)).ToArray();
        var indices = Enumerable.Range(0, Rows * _round).SelectMany(corner =>
        {
            int beside = corner - corner % _round + (corner + 1) % _round;
            return new[] { corner, corner + _round, beside, beside, corner + _round, beside + _round };
        });
        return new(
            "peel",
            [.. frames.Select((frame, i) => frame.Place + frame.Out * (_corners[i].IsOuter ? 0.17f : 0))],
            [.. indices],
            [.. frames.Select((frame, i) => _corners[i].IsOuter ? frame.Out : -frame.Out)],
            [.. _corners.Select(it => (Color32)(it.IsOuter ? _colors.Skin : _colors.Under))],
            [.. _corners.Select(it => it.IsOuter
                ? SkinPictures.PlaceOf(Center + it.Angle, it.Distance / _line.Length) : SkinPictures.Plain)]);
    }

    float AngleAt(float distance, float across)
    {
        // Between the large strips stays a slim one, which runs out at both ends.
        float bulge = MathF.Sqrt(Math.Max(Maths.Sin(180 * Maths.InverseLerp(0.12f, 0.9f, distance / _line.Length)), 0));
        var (inner, outer) = (FirstSeam - 3 * bulge, FirstSeam + 11 * bulge);
        var (from, to) = _strip switch
        {
            CENTER => (-inner, inner),
            LEFT => (outer, SideEnd),
            LEFT_MINI => (inner, outer),
            RIGHT => (-SideEnd, -outer),
            _ => (-outer, -inner),
        };
        return _middle + float.Lerp(from, to, across) - Center;
    }

    /// <summary>A point of the skin: its place, the way down, the way out, and what lies to the left.</summary>
    public readonly record struct Frame(Vector3 Place, Vector3 Down, Vector3 Out, Vector3 Side);
}

/// <param name="Skin">Outside.</param>
/// <param name="Under">Where the flesh was.</param>
sealed record PeelColors(Color Skin, Color Under) : IShared;

/// <summary>Tells what the peels of a food look like.</summary>
sealed class PeelKind : Component
{
    public PeelColors Colors = null!;
}
