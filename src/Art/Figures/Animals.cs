using System.Collections.Concurrent;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// Animals in clothes, some 18 high with their ears down, that come to eat, to buy or to look on. They stand on y = 0 and look
/// towards +z. Each kind has its own shape; a jumper and what goes with it have the colour that is asked for.
/// </summary>
public static partial class Animals
{
    /// <summary>A recipe that is the same for the same arm, so that this is modelled once.</summary>
    static readonly ConcurrentDictionary<(Color Clothes, Color Fur), Func<Shape>> Arms = new();

    /// <summary>A body like a pear, in a jumper that leaves the feet free.</summary>
    static Shape Trunk(Color clothes, Color fur) =>
        Shape.Lathe((0, 0.9f), (4.2f, 1, 1), (4.52f, 2.38f), (4.53f, 2.42f), (4.9f, 4, 2.4f), (3.4f, 9, 1.6f), (0, 9.8f))
        .Scale(1, 1, 0.9f).Paint(point => point.Y < 2.4f ? fur : clothes)
        .Add(Shape.Ball(1.8f, 1, 2.5f).Paint(fur.Darker(0.05f)).Move(2.3f, 0.95f, 1.1f).AndMirrored());

    static Shape Arm(Color clothes, Color fur) => Shape.Capsule(Vector3.Zero, new(2.1f, -2.6f, 1.2f), 1.25f, 1.35f).Paint(clothes)
        .Add(Shape.Ball(1.35f).Paint(fur).Move(2.7f, -3.3f, 1.7f));

    /// <summary>A round head whose chin is at the neck.</summary>
    static Shape Skull(Color fur, float width = 5.2f, float height = 4.5f) =>
        Shape.Ball(width, height, 4.5f, squareness: 2.2f).Paint(fur).Move(0, 4, 0.2f);

    static Shape Cheeks(float x, float y, float z) =>
        Shape.Ball(0.95f, 0.6f, 0.3f).Turn(0, 38, 0).Paint(Blush).Move(x, y, z).AndMirrored();

    static Shape Muzzle(Color color, Color nose) =>
        Shape.Ball(2.2f, 1.6f, 1.4f).Paint(color).Move(0, 2.8f, 4.1f)
        .Add(Shape.Ball(0.8f, 0.55f, 0.5f).Paint(nose).Move(0, 3.7f, 5.35f));

    static ModelledFigure Figure(Color clothes, Color fur, Func<Color, Shape> head, Mesh? body = null) => new()
    {
        Body = body ?? Meshes.Of((clothes, fur), static key => Trunk(key.clothes, key.fur)),
        Head = Meshes.Of((clothes, head), static key => key.head(key.clothes)),
        Arm = Arms.GetOrAdd((clothes, fur), static key => () => Arm(key.Clothes, key.Fur)),
        Neck = new(0, 9, 0.2f),
        Shoulder = new(3.4f, 7.9f, 0.5f),
        Eye = new(1.85f, 4.9f, 4.25f),
        EyeSize = 0.66f,
        Mouth = new(0, 2.05f, 5.45f),
        HeadTilt = -16,
    };
}
