namespace Kelu.Art;

/// <summary>The skin of a food as a coat: its points, the way out from each, and when each is covered.</summary>
sealed class CoatMesh : IShared
{
    /// <summary>The longest edge, as a share of the food's size.</summary>
    const float FinestEdge = 0.055f;

    /// <summary>Where the coat is missing it lies so deep within the food.</summary>
    const float Depth = 0.35f;

    /// <summary>How much more must be covered until a place that begins to show is fully coated.</summary>
    const float Transition = 0.15f;

    const long BytesKept = 2 << 20;
    const int BytesPerPoint = 80;

    static readonly SharedCache<(Mesh Food, Coat Coat), CoatMesh> Known =
        new(BytesKept, coat => coat._places.Length * BytesPerPoint);

    readonly Vector3[] _places, _outwards, _inwards;
    readonly float[] _turns;

    CoatMesh(Mesh food, Coat coat)
    {
        var (places, indices) = Refined(Welded(food));
        var skin = new Mesh("skin", [.. places], [.. indices]);
        _places = skin.Positions.ToArray();
        _outwards = [.. skin.Normals.ToArray().Select((normal, i) => normal * coat.Thickness * (0.8f + 0.4f * Shape.Jitter(i)))];
        _turns = [.. _places.Select(TurnOf)];
        if (coat.Crumbs > 0) (_places, _outwards, _turns, indices) = WithCrumbs(skin, coat, indices);
        _inwards = [.. _outwards.Select(way => way.Normalized * Depth)];
        Mesh = new Mesh("coat", [.. _places], [.. indices], colors: [.. _places.Select(_ => (Color32)coat.Color)]);
    }

    public Mesh Mesh { get; }

    public static CoatMesh Of(Mesh food, Coat coat) => Known.Get((food, coat), key => new(key.Food, key.Coat));

    public void Show(EditableMesh mesh, float amount)
    {
        float edge = amount * (1 + Transition);
        for (int i = 0; i < _places.Length; i++)
        {
            float share = Maths.Clamp01((edge - _turns[i]) / Transition);
            mesh.Positions[i] = _places[i] + _outwards[i] * share - _inwards[i] * (1 - share);
        }

        mesh.Apply(smoothNormals: true);
    }

    /// <summary>
    /// When a place is covered, from 0 to 1. Its neighbours follow soon, so that patches grow and meet. What is bare to the last
    /// lies at the edges: in the middle it would look like an eye.
    /// </summary>
    static float TurnOf(Vector3 place) => Maths.Clamp01(0.5f + (
        MathF.Sin(1.3f * place.X + 0.8f * place.Z - 2) + MathF.Sin(1.5f * place.Z - 0.9f * place.X + 2.6f)
        + MathF.Sin(1.7f * place.Y + 0.6f * place.X - 1.1f * place.Z)) / 5);

    /// <summary>One point for each place, so that the coat doesn't tear along the edges of the food.</summary>
    static (List<Vector3> Places, List<int> Indices) Welded(Mesh food)
    {
        var (places, numbers, indices) = (new List<Vector3>(), new Dictionary<Vector3, int>(), new List<int>());
        foreach (int index in food.Indices)
        {
            var place = food.Positions[index];
            var key = Vector3.Round(place * 200);
            if (!numbers.TryGetValue(key, out int number))
            {
                numbers[key] = number = places.Count;
                places.Add(place);
            }

            indices.Add(number);
        }

        return (places, indices);
    }

    /// <summary>Halves long edges until the patches have room to be round.</summary>
    static (List<Vector3> Places, List<int> Indices) Refined((List<Vector3> Places, List<int> Indices) skin)
    {
        float longest = FinestEdge * Bounds.Around([.. skin.Places]).Size.Length();
        for (int count = 0; skin.Indices.Count > count;)
        {
            count = skin.Indices.Count;
            skin = Halved(skin, longest);
        }

        return skin;
    }

    static (List<Vector3> Places, List<int> Indices) Halved((List<Vector3> Places, List<int> Indices) skin, float longest)
    {
        var (places, middles, indices) = (new List<Vector3>(skin.Places), new Dictionary<(int, int), int>(), new List<int>());
        var outline = new List<int>();
        foreach (int[] corners in skin.Indices.Chunk(3))
        {
            outline.Clear();
            int apex = 0;
            for (int i = 0; i < 3; i++)
            {
                var (from, to) = (corners[i], corners[(i + 1) % 3]);
                outline.Add(from);
                if (Vector3.Distance(places[from], places[to]) <= longest) continue;

                apex = outline.Count;
                outline.Add(Middle(from, to));
            }

            // A fan from the middle of an edge has no triangle without an area.
            for (int i = 1; i < outline.Count - 1; i++)
                indices.AddRange([outline[apex], outline[(apex + i) % outline.Count], outline[(apex + i + 1) % outline.Count]]);
        }

        return (places, indices);

        int Middle(int from, int to)
        {
            var key = (Math.Min(from, to), Math.Max(from, to));
            if (middles.TryGetValue(key, out int number)) return number;

            places.Add((places[from] + places[to]) / 2);
            return middles[key] = places.Count - 1;
        }
    }

    /// <summary>Adds a little pyramid on every other triangle or so.</summary>
    (Vector3[] Places, Vector3[] Outwards, float[] Turns, List<int> Indices) WithCrumbs(Mesh skin, Coat coat, List<int> indices)
    {
        var (places, outwards, turns, all) = (_places.ToList(), _outwards.ToList(), _turns.ToList(), new List<int>(indices));
        for (int i = 0; i < skin.TriangleCount; i++)
        {
            if (Shape.Jitter(i, 4) < 0.35f) continue;

            var (a, b, c) = (indices[3 * i], indices[3 * i + 1], indices[3 * i + 2]);
            var middle = (_places[a] + _places[b] + _places[c]) / 3;
            var way = (_outwards[a] + _outwards[b] + _outwards[c]).Normalized;
            var side = Vector3.Cross(way, MathF.Abs(way.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY).Normalized;
            float size = coat.Crumbs * (0.6f + 0.8f * Shape.Jitter(i, 7));
            int first = places.Count;
            for (int corner = 0; corner < 3; corner++)
                Put(middle + Rotations.Around(way, 120 * corner + 90 * Shape.Jitter(i)) * side * size, way * coat.Thickness / 2);
            Put(middle, way * (coat.Thickness + size));
            all.AddRange([first, first + 1, first + 3, first + 1, first + 2, first + 3, first + 2, first, first + 3]);

            void Put(Vector3 place, Vector3 outward)
            {
                places.Add(place);
                outwards.Add(outward);
                turns.Add(_turns[a]);
            }
        }

        return ([.. places], [.. outwards], [.. turns], all);
    }
}
