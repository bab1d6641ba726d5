namespace Kelu.Art;

/// <summary>
/// A belt that carries things along +z from its origin, and turns back under a lip. Its top is y = 0. Whoever moves the things on
/// it says how far it has run. Only its ribs move, since a large thing that moves is expensive to draw.
/// </summary>
public sealed class ConveyorBelt : Component
{
    const float Roller = 2.2f, RibsApart = 4, RibWidth = 0.8f;

    static readonly Color Rubber = Palette.Burner.Lighter(0.34f);

    SceneObject _ribs = null!;

    /// <summary>How far it has run, in units.</summary>
    public float Travel
    {
        get;
        set
        {
            field = value;
            _ribs.LocalPosition = new(0, 0, Maths.Repeat(value, RibsApart));
        }
    }

    /// <param name="paint">The frame.</param>
    /// <param name="cloth">The belt itself, unless it is to be a dark lavender.</param>
    public static ConveyorBelt Build(SceneObject parent, float width, float length, Color paint, Color? cloth = null)
    {
        var belt = (width, length, cloth: cloth ?? Rubber);
        var root = parent.AddChild("Conveyor belt");
        root.Part("Belt", Materials.Clay, Meshes.Of(belt, static belt => Top(belt.width, belt.length, belt.cloth)))
            .WithoutShadow();
        var ribs = root.Part("Ribs", Materials.Clay, Meshes.Of(belt, static belt => Ribs(belt.width, belt.length, belt.cloth)));
        root.Part("Frame", Materials.Enamel, Meshes.Of((width, length, paint), static frame =>
            Rail(frame.width, frame.length, frame.paint))).WithoutShadow();
        return root.Add(new ConveyorBelt { _ribs = ribs.WithoutShadow().AsMover() });
    }

    static Shape Top(float width, float length, Color cloth) => Shape
        .Surface(4, 8, (u, v) => new(width * (0.5f - u), 0, length * (1 - v)))
        .Add(Shape.Cylinder(Roller, width).Move(0, -width / 2, 0).Turn(0, 0, 90).Move(0, -Roller, length)).Paint(cloth);

    /// <summary>The foremost comes out from under the lip, and goes back there when the next has taken its place.</summary>
    static Shape Ribs(float width, float length, Color cloth) => Shape.Many((int)(length / RibsApart), i =>
        Strip(width).Paint(cloth.Darker(0.28f)).Add(Strip(width).Paint(cloth.Lighter(0.16f)).Move(0, 0, -RibWidth))
            .Move(0, 0.06f, length - RibsApart * (i + 1)));

    static Shape Strip(float width) =>
        Shape.Surface(4, 1, (u, v) => new(width * (0.5f - u), 0, RibWidth * (0.5f - v)));

    static Shape Rail(float width, float length, Color paint) =>
        Shape.Box(2.4f, 5.6f, length + 2 * Roller, 1).Paint(paint).Move(width / 2 + 1.2f, -Roller + 0.6f, length / 2)
            .Add(Shape.Cylinder(1.3f, 0.6f, 0.2f).Turn(0, 0, -90).Paint(Palette.Brass)
                .Move(width / 2 + 2.3f, -Roller, length - 1))
            .AndMirrored()
            .Add(Shape.Box(width + 1, 1, 1.8f, 0.45f).Paint(paint.Lighter(0.3f)).Move(0, 0.1f, length));
}
