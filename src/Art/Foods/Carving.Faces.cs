namespace Kelu.Art;

// The geometry of cutting. A face is always taken from the whole food and then trimmed by the other cuts,
// so that rings and seeds run on from one piece to its neighbour.
public sealed partial class Carving
{
    /// <summary>Keeps a cut from passing exactly through a row of vertices.</summary>
    const float Nudge = 3e-4f;

    /// <summary>Layers close only beyond the ends: so much of the picture lies out there.</summary>
    const float BeyondEnds = 0.8f;

    static float Height(Plane plane, Point point) => Plane.DotCoordinate(plane, point.Place) - Nudge;

    /// <summary>Where the edges of a facet cross a plane, and with <paramref name="withCorners"/> its corners above it.</summary>
    static IEnumerable<Point> Clip(Facet facet, Plane plane, bool withCorners)
    {
        for (var i = 0; i < facet.Points.Length; i++)
        {
            var (from, to) = (facet.Points[i], facet.Points[(i + 1) % facet.Points.Length]);
            var (fromHeight, toHeight) = (Height(plane, from), Height(plane, to));
            if (withCorners && fromHeight > 0)
            {
                yield return from;
            }

            if (fromHeight > 0 != toHeight > 0)
            {
                yield return Point.Between(from, to, fromHeight / (fromHeight - toHeight));
            }
        }
    }

    static int CornersAbove(Facet facet, Plane plane)
    {
        var count = 0;
        foreach (var point in facet.Points)
        {
            count += Height(plane, point) > 0 ? 1 : 0;
        }

        return count;
    }

    Facet Trim(Facet facet, int except)
    {
        for (var i = 0; i < _cuts.Length && facet.Exists; i++)
        {
            var kept = i == except ? facet.Points.Length : CornersAbove(facet, _cuts[i].Plane);
            if (kept < facet.Points.Length)
            {
                facet = facet with { Points = kept == 0 ? [] : [.. Clip(facet, _cuts[i].Plane, withCorners: true)] };
            }
        }

        return facet;
    }

    IEnumerable<Facet> Faces(Facet[] skin) => Enumerable.Range(0, _cuts.Length)
        .Where(i => _cuts[i].ShowsFace)
        .SelectMany(i => Section(skin, _cuts[i].Plane, Layers).Select(facet => Trim(facet, except: i)));

    /// <summary>The way in which the layers run, if there are any.</summary>
    Vector3 Layers => Food.IsLayered ? Vector3.TransformNormal(Vector3.UnitY, _pose).Normalized : Vector3.Zero;

    /// <summary>A fan from the middle of the section to its rim, with the round picture stretched to fit the outline.</summary>
    static IEnumerable<Facet> Section(Facet[] skin, Plane plane, Vector3 layers)
    {
        var rim = skin.Where(facet => facet.IsFlesh && CornersAbove(facet, plane) is 1 or 2)
            .Select(facet => Clip(facet, plane, withCorners: false).Select(point => point.Place).ToArray())
            .ToList();
        if (rim.Count == 0)
        {
            yield break;
        }

        var outward = -plane.Normal;
        var across = Vector3.Cross(outward, MathF.Abs(outward.Y) > 0.95f ? Vector3.UnitZ : Vector3.UnitY).Normalized;
        var along = Vector3.Cross(outward, across);
        Vector3 Flat(Vector3 place) => new(Vector3.Dot(place, across), Vector3.Dot(place, along), 0);
        var outline = Bounds.Around([.. rim.SelectMany(edge => edge).Select(Flat)]);
        var middle = across * outline.Center.X + along * outline.Center.Y + outward * (plane.D - Nudge);
        var lengthwise = Flat(layers);
        Point OnRim(Vector3 place)
        {
            var way = ((Flat(place) - outline.Center) / (outline.Size + new Vector3(Nudge))).Normalized;
            way -= BeyondEnds * Vector3.Dot(way, lengthwise) * lengthwise;
            return new(place, outward, Color.White, CutFace.Rim(way.XY));
        }

        foreach (var edge in rim)
        {
            var facesOut = Vector3.Dot(Vector3.Cross(edge[0] - middle, edge[1] - middle), outward) > 0;
            yield return new([new(middle, outward, Color.White, CutFace.Rim(Vector2.Zero)),
                OnRim(edge[facesOut ? 0 : 1]), OnRim(edge[facesOut ? 1 : 0])]);
        }
    }

    readonly record struct Point(Vector3 Place, Vector3 Normal, Color Color, Vector2 Uv)
    {
        public static Point Between(Point from, Point to, float share) => new(
            Vector3.Lerp(from.Place, to.Place, share),
            Vector3.Lerp(from.Normal, to.Normal, share),
            Color.Lerp(from.Color, to.Color, share),
            Vector2.Lerp(from.Uv, to.Uv, share));
    }

    /// <summary>A flat, convex polygon. Leaves and stalks are not flesh, and show no face where they are cut.</summary>
    readonly record struct Facet(Point[] Points, bool IsFlesh = true)
    {
        public bool Exists => Points.Length >= 3;

        public Facet Changed(Func<Point, Point> change) => this with { Points = [.. Points.Select(change)] };
    }
}
