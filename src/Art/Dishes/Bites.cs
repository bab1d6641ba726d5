namespace Kelu.Art;

/// <summary>
/// Takes bites out of a dish's food, as its eater sees them: the plate shows through, and flesh along the edge.
/// </summary>
public static class Bites
{
    const int Teeth = 9, StepsPerTooth = 5;

    /// <summary>How far the gap lies within the edge of a bite.</summary>
    const float GapShare = 0.8f;

    /// <summary>Between the colour of any food and that of a white plate.</summary>
    static readonly Color Inside = Palette.Rgb(0xE59A62);

    static readonly Material Hole = new("Hole") { Shader = Shader.Hole, Glow = 1, TwoSided = true };

    static readonly Mesh BiteMark = MakeBiteMark();

    // What is drawn when: a gap hides the flesh behind it, and the bite around the gap hides the food's surface.
    enum Order { Gap = 1, Flesh, Bite, Food }

    /// <summary>
    /// Opens a bite of radius 1 in whatever bared food lies behind it. It is to be turned like the camera, and closes when it is
    /// destroyed.
    /// </summary>
    public static SceneObject Take(int layer)
    {
        var bite = new SceneObject("Bite") { Layer = layer, Moving = true };
        bite.Add(new MeshRenderer { Mesh = BiteMark, SharedMaterial = Hole, SortingOrder = (int)Order.Bite });
        bite.AddChild("Gap").Scaled(GapShare)
            .Add(new MeshRenderer { Mesh = BiteMark, SharedMaterial = Hole, SortingOrder = (int)Order.Gap });
        return bite;
    }

    /// <summary>
    /// Makes ready for bites. The flesh is the food once more, in one colour, and shows only where its surface is gone.
    /// </summary>
    public static void BareFlesh(SceneObject food)
    {
        food.Moving = true;
        foreach (var surface in food.GetAllInTree<MeshRenderer>())
        {
            if (surface.SortingOrder > 0) continue;
            // What is eaten must leave no shadow on the plate.
            (surface.SortingOrder, surface.CastsShadow) = ((int)Order.Food, false);
            surface.Object.AddChild("Flesh").Add(new MeshRenderer
            {
                Mesh = surface.Mesh,
                SharedMaterials = surface.SharedMaterials.ToArray().Select(Crumb).ToArray(),
                SortingOrder = (int)Order.Flesh,
                CastsShadow = false,
            });
        }
    }

    static Material Crumb(Material material)
    {
        var crumb = material.Clone();
        (crumb.MottleColor, crumb.MottleShare, crumb.MottleFrequency) = (Inside, 1, 0.6f);
        return crumb;
    }

    static Mesh MakeBiteMark()
    {
        const int Corners = Teeth * StepsPerTooth;
        var places = new Vector3[Corners + 1];
        var triangles = new int[3 * Corners];
        for (int i = 0; i < Corners; i++)
        {
            float angle = 360f * i / Corners;
            float tooth = MathF.Abs(Maths.Sin(angle * Teeth / 2));
            places[i + 1] = new Vector3(Maths.Cos(angle), Maths.Sin(angle), 0) * (0.86f + 0.14f * tooth);
            (triangles[3 * i], triangles[3 * i + 1], triangles[3 * i + 2]) = (0, 1 + (i + 1) % Corners, 1 + i);
        }
        return new("Bite", places, triangles);
    }
}
