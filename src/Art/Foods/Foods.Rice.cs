namespace Kelu.Art;

public static partial class Foods
{
    /// <summary>
    /// A grain of rice as seen from above, with a radius of 1 in every direction: two tips, and two arches between them.
    /// It has so few corners that a heap may consist of hundreds.
    /// </summary>
    public static Shape RiceGrain()
    {
        var grain = new Shape();
        grain.AddVertex(Vector3.UnitX);
        grain.AddVertex(-Vector3.UnitX);
        for (int i = 0; i < 6; i++)
        {
            float angle = 90 * (i % 3 - 1);
            grain.AddVertex(new(i < 3 ? 0.6f : -0.6f, 0.88f * Maths.Cos(angle), 0.88f * Maths.Sin(angle)));
        }

        for (int i = 2; i < 4; i++)
        {
            grain.AddTriangle(0, i, i + 1);
            grain.AddTriangle(i, i + 3, i + 1);
            grain.AddTriangle(i + 1, i + 3, i + 4);
            grain.AddTriangle(1, i + 4, i + 3);
        }

        return grain;
    }
}
