using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A little pick-up that fetches the day's catch, with ice on its bed. It drives to the right.</summary>
public static class FishTruck
{
    const float Depth = 18, Near = -Depth / 2;

    static readonly Color Body = Rgb(0xFF7B6B), Glass = Rgb(0xBFEBFA);

    /// <summary>58 long, standing on y = 0.</summary>
    public static Shape Build() => Cab().Add(Bed()).Add(Wheel(-19)).Add(Wheel(17))
        .Add(Shape.Box(60, 3, Depth - 2, 1).Paint(Rgb(0x5B4A7E)).Move(0, 6.2f, 0)).Turn(0, 180, 0);

    static Shape Cab() => Profile(Depth, 2, (4, 7, 1), (4, 28, 3.5f), (17, 28, 4.5f), (22.5f, 17.5f, 3), (28, 16, 3), (29, 7, 2))
        .Paint(point => point.Y > 10.2f ? Body : Enamel)
        .Add(Profile(Depth + 0.5f, 0.5f, (7, 18, 1), (7, 25, 1.6f), (16, 25, 2), (19.6f, 18, 1)).Paint(Glass))
        .Add(Shape.Box(0.7f, 6, 0.4f, 0.2f).Paint(Enamel).Move(12.4f, 21.4f, Near - 0.3f))
        .Add(Shape.Box(3, 0.9f, 0.6f, 0.3f).Paint(Enamel).Move(9.6f, 15.4f, Near - 0.2f))
        .Add(Shape.Ball(1.6f, 2.2f, 2.2f).Paint(Sunshine).Move(28, 12.6f, -6))
        .Add(Shape.Box(2.4f, 2.2f, Depth + 1, 1).Paint(Steel).Move(29, 7.4f, 0));

    /// <summary>Low walls around a heap of ice, and a fish painted on the side.</summary>
    static Shape Bed()
    {
        var bed = Shape.Box(32, 9, 1.6f, 0.7f).Paint(Sky).Move(-13, 12.4f, Near + 0.8f)
            .Add(Shape.Box(32, 9, 1.6f, 0.7f).Paint(Sky.Darker(0.1f)).Move(-13, 12.4f, -Near - 0.8f))
            .Add(Shape.Box(1.6f, 9, Depth, 0.7f).Paint(Sky).Move(-28.4f, 12.4f, 0))
            .Add(Shape.Box(30, 7, Depth - 2, 0.5f).Paint(Enamel).Move(-13, 11.4f, 0))
            .Add(Shape.Box(33, 1.3f, 2.2f, 0.6f).Paint(Enamel).Move(-13, 16.8f, Near + 0.8f));
        bed.Add(Shape.Many(26, static i => Shape.Box(2.6f, 2.2f, 2.6f, 0.6f)
            .Turn(70 * Shape.Jitter(i), 80 * Shape.Jitter(i, 1), 0)
            .Paint(Color.Lerp(Enamel, Sky, 0.35f * Shape.Jitter(i, 2)))
            .Move(-26 + 26 * Shape.Jitter(i, 3), 15.6f, 5.5f * (2 * Shape.Jitter(i, 4) - 1))));
        return bed.Add(FishForm.Upright(Shape.Extrude([(-4, 0, 1.5f), (1, 2.4f, 2), (5, 0, 1), (8, 2.4f, 0.4f), (8, -2.4f, 0.4f),
            (5, 0, 1), (1, -2.4f, 2)], 0.5f, 0.1f)).Paint(Enamel).Move(-15, 12.2f, Near - 0.1f));
    }

    static Shape Wheel(float x) => Shape.Cylinder(5.4f, 3.4f, 1).Paint(Rgb(0x4B3B6B))
        .Add(Shape.Cylinder(2.9f, 3.7f, 0.4f).Paint(Enamel))
        .Add(Shape.Cylinder(1.2f, 4.1f, 0.4f).Paint(Body)).Turn(-90, 0, 0).Move(x, 5.4f, Near + 2.6f);

    static Shape Profile(float depth, float bevel, params Corner[] outline) =>
        FishForm.Upright(Shape.Extrude(outline, depth, bevel));
}
