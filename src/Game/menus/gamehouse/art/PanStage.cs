/*
 * Builds a striped drum with a stage on it, a board with three stars, and a pan with an egg. Pan
 * and egg are separate parts because the clip moves them on their own; nothing ties the egg to the
 * pan but the matching times of their keys.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The skill tests: a stage on which a giant pan tosses a fried egg before a board with three stars.</summary>
static class PanStage
{
    public static void Build(SceneObject place)
    {
        // The angle becomes 0 to 12 around the drum, so the stripes repeat twelve times. The
        // profile has no lid: the stage, wider and starting at height 3, covers it.
        place.Part("Drum", Attractions.Striped(Tangerine), static () => Shape.Lathe(48, (0, 0), (10.4f, 0), (10.4f, 3))
            .Map(static point => new(12 * (MathF.Atan2(point.Z, point.X) / MathF.Tau + 0.5f), 0)));
        place.Part("Stage", Materials.Clay, static () => Detail.Coarse(Stage));
        place.Part("Pan", Materials.Enamel, Pan).At(0, 5.2f, 2).Turned(8, 0, 0);
        place.Part("Egg", Materials.Enamel, Egg).At(0, 5.9f, 2.1f);
        // The egg slows while rising and speeds up while falling, as under gravity. Its full turn
        // fits between leaving at 0.4 and landing at 1.4, and it may stay at −360 because that
        // looks like 0.
        place.Animate(Attractions.Rest, Clip.Once(Attractions.Act, 3.2f)
            .TurnX("Pan", 0, (0.35f, 7), (0.5f, -9, Ease.OutQuad), (0.8f, 0), (1.35f, 0), (1.45f, 4), (1.7f, 0), 0)
            .MoveY("Egg", 0, (0.4f, -0.2f), (0.9f, 7, Ease.OutQuad), (1.4f, 0, Ease.InQuad), (1.5f, -0.2f), (1.7f, 0), 0)
            .TurnX("Egg", 0, (0.45f, 0), (1.38f, -360, Ease.Linear), -360));
    }

    static Shape Stage() => Shape.Lathe((0, 3), (10.9f, 3, 0.3f), (10.9f, 3.9f, 0.3f), (0, 3.9f)).Paint(Trim)
        .Add(Shape.Box(15, 9.5f, 1.2f, 0.5f).Paint(Coral).Move(0, 9, -6))
        .Add(Shape.Box(13.2f, 7.7f, 1.2f, 0.4f).Paint(Enamel).Move(0, 9, -5.7f))
        .Add(Shape.Capsule(new(6.6f, 3.5f, -6.2f), new(6.6f, 14.6f, -6.2f), 0.6f).Paint(Trim)
            .Add(Shape.Ball(1.1f).Paint(Brass).Move(6.6f, 15, -6.2f)).AndMirrored())
        .Add(Star(2.5f).Move(0, 11.2f, -4.9f)).Add(Star(1.8f).Move(4.2f, 10.4f, -4.9f).AndMirrored());

    static Shape Star(float radius) =>
        Shape.Extrude(Outline.Star(5, radius, radius / 2, 0.25f), 0.8f).Turn(90, 0, 0).Paint(Sunshine);

    /// <summary>
    /// The profile runs from the underside over the rim and back to the inner floor. The handle
    /// starts at 5.9, within the rim's 6.3, so the two join without a gap.
    /// </summary>
    static Shape Pan() =>
        Shape.Lathe((0, 0, 0, Palette.Pan), (5, 0, 1), (6.3f, 1.9f, 0.2f), (5.8f, 1.9f, 0.2f), (4.7f, 0.5f, 0.5f, PanInside),
            (0, 0.5f))
        .Add(Shape.Capsule(new(0, 1.3f, 5.9f), new(0, 2, 11.4f), 0.85f, 1.1f).Paint(KnifeGrip).Turn(0, -62, 0));

    /// <summary>
    /// The wave has three periods and stretches x alone, by 0.88 to 1.12: at most 3.7 · 1.12 = 4.1,
    /// still inside the pan's floor of 4.7. The yolk is added afterwards and so stays round.
    /// </summary>
    static Shape Egg() => Shape.Lathe(24, (0, 0), (3.7f, 0, 0.2f), (3.5f, 0.55f, 0.3f), (0, 0.7f)).Paint(Enamel)
        .Deform(static point => point * new Vector3(1 + 0.12f * MathF.Sin(3 * MathF.Atan2(point.X, point.Z)), 1, 1))
        .Add(Shape.Ball(1.6f, 1.1f, 1.6f).Paint(Yolk).Move(0.2f, 0.7f, 0));
}
