using SkiaSharp;

namespace Kelu.Art;

/// <summary>
/// A belt that carries things along +z from its origin, and turns back over a roller. Its top is y = 0. Whoever moves the things
/// on it says how far it has run.
/// </summary>
public sealed class ConveyorBelt : Component
{
    const float Roller = 2.2f, SlatsLength = 12;

    Material _belt = null!;

    /// <summary>How far it has run, in units.</summary>
    public float Travel
    {
        get;
        set
        {
            field = value;
            _belt.TextureOffset = new(0, -Maths.Repeat(value, SlatsLength) / SlatsLength);
        }
    }

    /// <param name="paint">The frame; the belt itself is a dark lavender.</param>
    public static ConveyorBelt Build(SceneObject parent, float width, float length, Color paint)
    {
        var root = parent.AddChild("Conveyor belt");
        var belt = root.Part("Belt", Materials.Clay.Pictured(Patterns.Picture(Slats, "Slats", Palette.Burner.Lighter(0.3f))),
            Meshes.Of((width, length), static size => Loop(size.width, size.length))).WithoutShadow();
        root.Part("Frame", Materials.Enamel, Meshes.Of((width, length, paint), static frame =>
            Rail(frame.width, frame.length, frame.paint))).WithoutShadow();
        return root.Add(new ConveyorBelt { _belt = belt.Get<MeshRenderer>()!.Material });
    }

    /// <summary>The top, and the way around the roller at the front.</summary>
    static Shape Loop(float width, float length) =>
        Shape.Surface(4, 8, (u, v) => new(width * (0.5f - u), 0, length * (1 - v)))
            .Add(Shape.Surface(4, 8, (u, v) =>
            {
                var (sin, cos) = MathF.SinCos((1 - v) * MathF.PI);
                return new(width * (0.5f - u), Roller * (cos - 1), length + Roller * sin);
            }))
            .Map(point =>
            {
                float around = MathF.Atan2(point.Z - length, point.Y + Roller);
                return new(point.X / SlatsLength, (point.Z <= length ? point.Z : length + Roller * around) / SlatsLength);
            });

    static Shape Rail(float width, float length, Color paint) =>
        Shape.Box(2.4f, 5.6f, length + 2 * Roller, 1).Paint(paint).Move(width / 2 + 1.2f, -Roller + 0.6f, length / 2)
            .Add(Shape.Cylinder(1.3f, 0.6f, 0.2f).Turn(0, 0, -90).Paint(Palette.Brass)
                .Move(width / 2 + 2.3f, -Roller, length - 1))
            .AndMirrored();

    /// <summary>Three slats with a rib between each two.</summary>
    static void Slats(SKCanvas canvas, Color color)
    {
        const int Count = 3;
        const float Slat = Patterns.Side / (float)Count;
        Patterns.Plain(canvas, color);
        using var light = Patterns.Brush(color.Lighter(0.2f), blur: 3);
        using var gap = Patterns.Brush(color.Darker(0.45f));
        for (int i = 0; i < Count; i++)
        {
            canvas.DrawRect(0, i * Slat + 10, Patterns.Side, Slat * 0.4f, light);
            canvas.DrawRect(0, i * Slat, Patterns.Side, 7, gap);
        }
    }
}
