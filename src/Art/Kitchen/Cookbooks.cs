/*
 * Stacks painted book shapes into one clay part under the given parent and returns the height on
 * which the next thing can stand; the number of books is part of the mesh's key.
 */
namespace Kelu.Art;

/// <summary>A pile of cookbooks, for what has to stand higher.</summary>
public static class Cookbooks
{
    const float Thickness = 2.6f;

    static readonly Color[] Covers = [Palette.Coral, Palette.Sky, Palette.Rose, Palette.Lilac];

    /// <returns>The height of its top.</returns>
    public static float Pile(SceneObject parent, int count)
    {
        // Each book is a twentieth narrower than the one below, so the width would reach zero at i
        // = 20.
        parent.Part("Cookbooks", Materials.Clay, Meshes.Of((typeof(Cookbooks), count), key => Shape.Many(key.count, i =>
            Book(Covers[i % Covers.Length]).Scale(1 - 0.05f * i, 1, 1).Turn(0, 14 * Maths.Sin(130 * i) - 6, 0)
                .Move(0, Thickness * i, 0))));
        return Thickness * count;
    }

    static Shape Book(Color cover) => Shape.Box(12, Thickness, 9, 0.35f).Paint(cover).Move(0, Thickness / 2, 0)
        .Add(Shape.Box(11.4f, 0.62f * Thickness, 0.4f, 0.1f).Paint(Palette.EggCream).Move(0, Thickness / 2, 4.45f));
}
