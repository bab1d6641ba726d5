using static Kelu.Art.Palette;

namespace Kelu.Art;

public static partial class Tools
{
    public static readonly Tool IcePick = new("ice pick", KnifeGrip,
        () => AlongHandle(Shape.Lathe(
            (0, 6.5f), (0.9f, 6.5f, 0.3f), (1.5f, 9, 1), (1.1f, 11, 1), (1.6f, 13.2f, 1.2f), (0, 13.6f))),
        () => AlongHandle(Shape.Capsule(new(0, -0.8f, 0), new(0, 6, 0), 0.12f, 0.42f).Paint(SteelShade)
            .Add(Shape.Cylinder(0.95f, 1, 0.2f, 14).Paint(Brass).Move(0, 5.6f, 0))))
    { Grip = new(0, 0, 10) };

    /// <summary>Lays what stands upright on its tip down, with the tip still at the origin.</summary>
    static Shape AlongHandle(Shape upright) => upright.Turn(90, 0, 0);
}
