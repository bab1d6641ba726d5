namespace Kelu.Art;

/// <summary>The dashed outline of something that is to be put down, as the player sees it there.</summary>
public static class PlaceMark
{
    const int Points = 72, Dash = 4, Gap = 2;
    const float Line = 0.22f, Rim = 0.42f, Roundness = 0.35f;

    static readonly Color Inside = Color.Hex(0xFFFDF7).WithAlpha(0.3f), Edge = Color.Hex(0xFFFDF7).WithAlpha(0.95f);
    static readonly Color Dashes = Color.Hex(0x8A62CE);

    static readonly Material Drawn = new("Place mark") { Glow = 1, Blended = true, TwoSided = true };

    /// <param name="model">What is to be put down, around its place.</param>
    /// <param name="toViewer">The way to the camera, as the model sees it.</param>
    public static SceneObject Build(SceneObject? parent, string name, Func<Shape> model, Vector3 toViewer) =>
        new SceneObject(name, parent)
            .Part("Outline", Drawn, Outline(model(), Vector3.Normalize(toViewer)).ToMesh()).WithoutShadow();

    static Shape Outline(Shape model, Vector3 toViewer)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, toViewer));
        var up = Vector3.Cross(toViewer, right);
        var points = model.Points.ToArray();
        // What is near lies before the outline's inside, which would else veil it.
        float nearest = points.Max(point => Vector3.Dot(point, toViewer));
        float halfway = (nearest + points.Min(point => Vector3.Dot(point, toViewer))) / 2;
        var rim = Around([.. points.Select(point => new Vector2(Vector3.Dot(point, right), Vector3.Dot(point, up)))]);
        var middle = rim.Aggregate(Vector2.Add) / Points;

        var mark = new Shape();
        int centre = Add(middle, Inside);
        Band(0, Points, _ => centre, i => Add(rim[i % Points], Inside));
        Band(0, Points, i => Add(Inwards(i, -Rim / 2), Edge), i => Add(Inwards(i, Rim / 2), Edge));
        for (int i = 0; i < Points; i += Dash + Gap)
            Band(i, Dash, at => Add(Inwards(at, -Line / 2), Dashes), at => Add(Inwards(at, Line / 2), Dashes));
        return mark;

        int Add(Vector2 place, Color color) =>
            mark.AddVertex(
                place.X * right + place.Y * up + (color == Inside ? halfway : nearest) * toViewer, color: color);

        Vector2 Inwards(int i, float depth)
        {
            var way = Vector2.Normalize(rim[(i + 1) % Points] - rim[(i + Points - 1) % Points]);
            return rim[i % Points] + depth * new Vector2(-way.Y, way.X);
        }

        void Band(int from, int count, Func<int, int> inner, Func<int, int> outer)
        {
            for (int i = from; i < from + count; i++)
            {
                var (a, b, c, d) = (inner(i), outer(i), outer(i + 1), inner(i + 1));
                mark.AddTriangle(a, b, c);
                mark.AddTriangle(a, c, d);
            }
        }
    }

    /// <summary>A soft line around all of the places, in even steps and counter-clockwise.</summary>
    static Vector2[] Around(Vector2[] places)
    {
        // What lies furthest out in each direction, and a little further: that rounds the corners.
        var hull = Enumerable.Range(0, 4 * Points).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (4 * Points));
            var way = new Vector2(cos, sin);
            return places.MaxBy(place => Vector2.Dot(place, way)) + Roundness * way;
        }).ToArray();

        var line = new Vector2[Points];
        float length = Length(hull.Length), gone = 0;
        for (int i = 0, next = 0; i < Points; i++)
        {
            while (next < hull.Length - 1 && gone + Step(next) < i * length / Points) gone += Step(next++);
            float along = (i * length / Points - gone) / MathF.Max(Step(next), 1e-5f);
            line[i] = Vector2.Lerp(hull[next], hull[(next + 1) % hull.Length], along);
        }
        return line;

        float Step(int i) => Vector2.Distance(hull[i], hull[(i + 1) % hull.Length]);
        float Length(int steps) => Enumerable.Range(0, steps).Sum(Step);
    }
}
