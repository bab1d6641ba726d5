using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>The place that is laid for a finished dish.</summary>
public static class Tableware
{
    /// <summary>A checked mat with its top at y = 0.5, a fork and a knife, and something nice at the wall.</summary>
    /// <param name="cutlery">Where something stands over fork and knife, their ends would stick out behind it.</param>
    public static void LayPlace(SceneObject parent, bool cutlery = true)
    {
        var checks = Materials.Clay.Patterned(Patterns.Gingham, Coral.Lighter(0.35f));
        parent.Part("Mat", checks, () => Shape.Extrude(Outline.Rectangle(42, 28, 3), 0.5f, 0.2f)
            .MapFromAbove(4.6f).Move(0, 0.25f, 1)).Turned(0, -3, 0);
        if (cutlery)
            parent.Part("Cutlery", Materials.Steel, () => Fork().Turn(0, 5, 0).Move(17.4f, 0.9f, 2)
                .Add(Knife().Turn(0, -4, 0).Move(-17.4f, 0.9f, 2)));
        Juice(parent).At(-19, 0, -14.5f);
        Card.Build(parent, "tulip", new(-26, 0, -16), 7);
    }

    /// <summary>A glass of juice with a straw, 9 units high.</summary>
    public static SceneObject Juice(SceneObject parent) => parent.Part("Juice", Materials.Wet, static () =>
        Shape.Lathe(
            (0, 0, 0, Glass), (2, 0, 0.4f), (2.1f, 0.8f, 0, Tangerine), (2.5f, 5.2f), (2.52f, 5.3f, 0, Glass),
            (2.6f, 6.2f, 0.12f), (2.3f, 6.2f, 0.12f), (2.25f, 5.3f, 0, Yolk), (0, 5.3f))
        .Add(Shape.Sweep([new(0, 5, 0), new(-0.9f, 8, 0), new(-1.3f, 8.7f, 0), new(-3, 9, 0)], 0.25f).Paint(Cherry)));

    static Shape Handle() =>
        Shape.Sweep([new(0, 0, 0.5f), new(0, 0, 4), new(0, 0, 7.5f)], along => 0.6f + 0.35f * along, 0.6f).Paint(Sky);

    static Shape Fork() =>
        Shape.Many(4, i => Shape.Capsule(new(0.7f * i - 1.05f, 0, -4), new(0.8f * i - 1.2f, 0.2f, -7.5f), 0.26f, 0.16f))
        .Add(Shape.Ball(1.4f, 0.3f, 1.3f, squareness: 2.6f).Move(0, 0, -3.6f))
        .Add(Shape.Capsule(new(0, 0, -3), new(0, 0, 1), 0.36f)).Paint(Steel).Add(Handle());

    static Shape Knife() =>
        Shape.Extrude([(-0.6f, 0.6f, 0.2f), (-0.6f, -8, 0.4f), (1.5f, -6.6f, 2), (1.3f, 0.2f, 1)], 0.35f).Paint(Steel)
            .Add(Handle());
}
