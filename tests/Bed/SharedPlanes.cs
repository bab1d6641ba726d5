namespace Kelu.Tests;

/// <summary>
/// Finds two surfaces of different colours in one plane. They show through each other in specks, which flicker as soon as anything
/// moves. It draws the solid models as the window does, but keeps the two nearest surfaces of each pixel.
/// </summary>
sealed class SharedPlanes
{
    const int Width = 852, Height = 480;

    /// <summary>Where two surfaces cross at a low angle there may be a few, which nobody sees.</summary>
    const int FewestPixels = 6;

    /// <summary>Of two surfaces as close as this share of their distance, rounding decides which one is nearer.</summary>
    const float Rounding = 5e-7f;

    const float SameColor = 0.05f;

    // Numbers instead of the models themselves, so that the collector has nothing to look for in the large arrays.
    readonly List<MeshRenderer> _models = [];
    readonly Spot[] _nearest = new Spot[Width * Height], _second = new Spot[Width * Height];

    /// <summary>Answers whose surfaces they are, or null if the camera sees none.</summary>
    public string? Find(Camera camera)
    {
        _models.Clear();
        _models.AddRange(Scenes.FindAll<MeshRenderer>().Where(model =>
            model.IsRunning && !model.ShadowOnly && model.Mesh is not null && camera.Sees(model.Object.Layer)));
        if (_models.Count == 0) return null;

        Array.Fill(_nearest, Spot.None);
        Array.Fill(_second, Spot.None);
        for (int model = 0; model < _models.Count; model++)
        {
            for (int slot = 0; slot < _models[model].SharedMaterials.Length; slot++)
                if (IsSolid(_models[model].SharedMaterials[slot])) Draw(camera, model, slot);
        }

        // A mere line, where one surface ends at another, has no pixel with neighbours on two sides.
        int[] found = [.. Enumerable.Range(0, Width * (Height - 1) - 1).Where(pixel =>
            IsShared(pixel) && IsShared(pixel + 1) && IsShared(pixel + Width) && IsShared(pixel + Width + 1))];
        if (found.Length < FewestPixels) return null;
        int middle = found[found.Length / 2];
        return $"{_models[_nearest[middle].Model].Object.Path} and {_models[_second[middle].Model].Object.Path}";
    }

    static bool IsSolid(Material material) =>
        material.Shader.Kind == ShaderKind.Opaque && !material.Blended && material.Color.A * material.Tint.A >= 1;

    bool IsShared(int pixel)
    {
        ref readonly var one = ref _nearest[pixel];
        ref readonly var other = ref _second[pixel];
        return other.Distance - one.Distance < Rounding * one.Distance
            && Vector3.Abs(one.Color - other.Color) is var difference
            && Math.Max(difference.X, Math.Max(difference.Y, difference.Z)) > SameColor;
    }

    void Draw(Camera camera, int model, int slot)
    {
        var (mesh, material) = (_models[model].Mesh!, _models[model].SharedMaterials[slot]);
        var toView = _models[model].Object.Matrix * camera.WorldToView;
        var tint = (material.Color.ToVector4() * material.Tint.ToVector4()).AsVector3();
        bool mirrored = toView.GetDeterminant() < 0;
        var (start, count) = mesh.Part(slot);
        for (int i = start; i < start + count; i += 3)
        {
            var (a, b, c) = (CornerOf(mesh.Indices[i]), CornerOf(mesh.Indices[i + 1]), CornerOf(mesh.Indices[i + 2]));
            double area = Area(a, b, c.Place.X, c.Place.Y);
            bool isInFront = Math.Min(a.Place.Z, Math.Min(b.Place.Z, c.Place.Z)) > camera.Near;
            if (isInFront && area != 0 && (material.TwoSided || area < 0 != mirrored)) Fill(a, b, c, area, model);
        }

        Corner CornerOf(int vertex)
        {
            var seen = Vector3.Transform(mesh.Positions[vertex], toView);
            var place = (seen.AsVector2() / camera.HalfSizeAt(seen.Z) + Vector2.One) / 2 * new Vector2(Width, Height);
            var color = mesh.Colors.IsEmpty ? Color.White : (Color)mesh.Colors[vertex];
            return new(new(place, seen.Z), camera.Orthographic ? 1 : 1 / seen.Z, color.ToVector4().AsVector3() * tint);
        }
    }

    void Fill(in Corner a, in Corner b, in Corner c, double area, int model)
    {
        var (low, high) = (Vector3.Min(a.Place, Vector3.Min(b.Place, c.Place)), Vector3.Max(a.Place, Vector3.Max(b.Place, c.Place)));
        var (left, right) = (Math.Clamp((int)low.X, 0, Width), Math.Clamp((int)high.X + 1, 0, Width));
        var (bottom, top) = (Math.Clamp((int)low.Y, 0, Height), Math.Clamp((int)high.Y + 1, 0, Height));
        for (int y = bottom; y < top; y++)
        {
            for (int x = left; x < right; x++)
            {
                double ofA = Area(b, c, x + 0.5, y + 0.5) / area, ofB = Area(c, a, x + 0.5, y + 0.5) / area, ofC = 1 - ofA - ofB;
                if (ofA <= 0 || ofB <= 0 || ofC <= 0) continue;
                (ofA, ofB, ofC) = (ofA * a.Scale, ofB * b.Scale, ofC * c.Scale);
                double all = ofA + ofB + ofC;
                float distance = (float)((ofA * a.Place.Z + ofB * b.Place.Z + ofC * c.Place.Z) / all);
                ref var nearest = ref _nearest[y * Width + x];
                ref var second = ref _second[y * Width + x];
                if (distance >= second.Distance) continue;
                second = new(distance, (a.Color * (float)ofA + b.Color * (float)ofB + c.Color * (float)ofC) / (float)all, model);
                if (distance < nearest.Distance) (nearest, second) = (second, nearest);
            }
        }
    }

    /// <summary>Of the parallelogram of two corners and a point.</summary>
    static double Area(in Corner a, in Corner b, double x, double y) =>
        ((double)b.Place.X - a.Place.X) * (y - a.Place.Y) - ((double)b.Place.Y - a.Place.Y) * (x - a.Place.X);

    /// <param name="Place">In pixels, and the distance from the camera.</param>
    readonly record struct Corner(Vector3 Place, float Scale, Vector3 Color);

    readonly record struct Spot(float Distance, Vector3 Color, int Model)
    {
        public static Spot None => new(float.MaxValue, default, -1);
    }
}
