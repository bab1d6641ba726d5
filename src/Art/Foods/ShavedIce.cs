using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>Ice cubes, and the mountain of snow that a machine shaves off them, layer by layer.</summary>
public static class ShavedIce
{
    /// <summary>The layers of a full dish.</summary>
    public const int Layers = 10;

    const float LayerHeight = 0.62f;

    /// <summary>Glows a little, or its shady side would be lilac.</summary>
    static readonly Material Snow = new("Snow") { Gloss = 0.3f, Glow = 0.3f };

    public static SceneObject Cube(SceneObject parent, string name) =>
        parent.Part(name, Materials.Wet, CubeShape).NeverShaded();

    /// <summary>One layer in its place; the lowest, number 0, is centred on the parent.</summary>
    public static SceneObject Layer(SceneObject parent, string name, int number) =>
        parent.Part(name, Snow, Meshes.Of(number, it => Drift(it))).At(0, LayerHeight * number, 0).WithoutShadow().NeverShaded();

    public static Shape CubeShape() => Shape.Box(3.3f, 3.3f, 3.3f, 0.7f)
        .Paint(point => Color.Lerp(Sky, Glass, Maths.InverseLerp(-1.8f, 1.4f, point.Y)));

    /// <summary>A soft cap with a fluffy edge.</summary>
    static Shape Drift(int layer)
    {
        float radius = layer < 3 ? 4 + 0.4f * layer : 4.8f - 0.45f * (layer - 2);
        int tufts = (int)(3.4f * radius);
        return Shape.Ball(radius, 1.5f, radius, segments: 14).Add(Shape.Many(tufts, Tuft))
            .Paint(point => Color.Lerp(Glass, Color.White, Maths.InverseLerp(-0.6f, 0.6f, point.Y)));

        Shape Tuft(int i) => Shape.Ball(1, 0.8f, 1, segments: 8).Scale(0.6f + 0.45f * Shape.Jitter(i, layer))
            .Move(radius - 0.5f, 0.2f + 0.5f * Shape.Jitter(i, layer + 20), 0).Turn(0, 360f * i / tufts + 40 * layer, 0);
    }
}
