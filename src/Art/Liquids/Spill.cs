/*
 * Build hangs a hidden sleeve of vertices on the liquid's object, and Show bends it to the vessel
 * each time it is called with an amount above 0. For each column around the rim, LengthAt says how
 * far the drop reaches, and ProfileAt turns that into a cross-section. Sleeve and Show must number
 * vertices alike, row by row, since the triangles are laid only once.
 */
namespace Kelu.Art;

/// <summary>What has boiled over: a thick lip over the rim that runs down the outside in drops.</summary>
sealed class Spill
{
    /// <summary>
    /// Rows 0 to 3 form the lip and rows 4 to 10 the drop; ProfileAt relies on this split.
    /// </summary>
    const int Columns = 90, Rows = 11;

    /// <summary>What runs down the side of such a low vessel is hardly seen. There the rim stays bare between the drops.</summary>
    const float Shallow = 2.5f;

    Hollow _hollow = null!;
    MeshRenderer _renderer = null!;

    public static Spill Build(SceneObject liquid, Hollow hollow) => new()
    {
        _hollow = hollow,
        _renderer = liquid.Part("Spill", Materials.Wet, Sleeve).AsMover().Hidden().Get<MeshRenderer>()!,
    };

    public void Paint(Color color) => _renderer.Material.Color = color;

    public void Show(float amount)
    {
        _renderer.Object.Active = amount > 0;
        if (amount <= 0) return;

        var mesh = _renderer.EditMesh();
        for (int column = 0; column < Columns; column++)
        {
            var (sin, cos) = MathF.SinCos(column * MathF.Tau / Columns);
            float share = LengthAt(column * MathF.Tau / Columns), depth = _hollow.Rim - _hollow.Floor;
            // In a shallow vessel a share of 0.35 gives 0.5, which pulls that column 0.9 inwards
            // and 0.9 down.
            float bare = depth < Shallow ? 1 - Maths.SmoothStep(0.1f, 0.6f, share) : 0;
            for (int row = 0; row < Rows; row++)
            {
                // The lip has its full thickness at a third of the amount, while the drops go on
                // lengthening.
                var place = ProfileAt(row, share * depth * amount, MathF.Min(3 * amount, 1)) - new Vector2(1.8f * bare);
                mesh.Positions[row * Columns + column] = _hollow.Shaped(new(place.X * cos, place.Y, place.X * sin));
            }
        }

        mesh.Apply(smoothNormals: true);
    }

    /// <summary>Uneven tongues: a few long ones, short ones between.</summary>
    static float LengthAt(float direction)
    {
        // Whole multiples of the direction make the lengths meet again after a full turn. They
        // range from 0.08 to at most 0.72 of the depth.
        float wave = 0.5f + 0.5f * MathF.Sin(11 * direction + 1.2f * MathF.Sin(2 * direction));
        return 0.08f + MathF.Sqrt(wave) * (0.36f + 0.28f * MathF.Sin(4 * direction + 1));
    }

    /// <summary>(Radius, height) from the inside over the rim and down to the tip.</summary>
    Vector2 ProfileAt(int row, float length, float thickness)
    {
        float outside = _hollow.RimRadius + _hollow.Wall;
        switch (row)
        {
            case 0: return new(_hollow.RimRadius - 0.9f, _hollow.Rim - 0.3f);
            case 1: return new(_hollow.RimRadius - 0.1f, _hollow.Rim + 0.75f * thickness);
            case 2: return new(_hollow.RimRadius + _hollow.Wall / 2, _hollow.Rim + 0.95f * thickness);
            case 3: return new(outside + 0.4f * thickness, _hollow.Rim + 0.45f * thickness);
        }

        float along = (row - 4) / (Rows - 5f);
        // The sine sets rows closer together towards the tip: row 7, halfway, is already at 71% of
        // the length.
        float height = _hollow.Rim - 0.3f - length * MathF.Sin(along * MathF.PI / 2);
        float bulge = thickness * (0.6f + 0.3f * along) * MathF.Sqrt(1 - along * along * along);
        // Follows the inner wall's taper, so that the drop clings to a vessel that narrows
        // downwards.
        float narrowing = _hollow.RimRadius - _hollow.RadiusAt(Maths.InverseLerp(_hollow.Floor, _hollow.Rim, height));
        // The bulge is 0 at the tip, which therefore ends 0.15 inside the outer wall and shows no
        // open edge.
        return new(outside - narrowing + bulge - 0.15f, height);
    }

    /// <summary>
    /// Only the order of vertices and the triangles matter here, as Show overwrites every position.
    /// </summary>
    static Shape Sleeve()
    {
        var shape = new Shape();
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
                shape.AddVertex(Rotations.Euler(0, -360f * column / Columns, 0) * new Vector3(row + 1, -row, 0));

        for (int row = 0; row < Rows - 1; row++)
        {
            for (int column = 0; column < Columns; column++)
            {
                // The last column joins the first, so the ring closes without doubled vertices.
                int next = (column + 1) % Columns;
                int below = (row + 1) * Columns;
                shape.AddTriangle(row * Columns + column, row * Columns + next, below + column);
                shape.AddTriangle(row * Columns + next, below + next, below + column);
            }
        }

        return shape;
    }
}
