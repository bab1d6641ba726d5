/*
 * Builds a tub with a door and windows, foam on top, a broom, a basket and three rising bubbles.
 * Foam, broom and bubbles are separate parts since the clip moves them by name; the loop's
 * "Bubble0" to "Bubble2" must match its tracks. Suds and Foam make the filling, which hides the
 * flat surface that closes the tub below its rim.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>Helping out: a tub as large as a house, full of suds, with a broom and a basket beside it.</summary>
static class WashTub
{
    static readonly Color Tub = Rgb(0xFF7FB0);

    public static void Build(SceneObject place)
    {
        place.Part("Tub", Materials.Enamel, static () => Detail.Coarse(Bucket));
        place.Part("Suds", Materials.Enamel, Suds).At(0, 10.6f, 0).NeverShaded();
        place.Part("Broom", Materials.Clay, Broom).At(9.8f, 0, 0.5f).Turned(0, 0, 13);
        place.Part("Basket", Materials.Clay, Basket).At(-8.6f, 0, 5.6f);
        // The bubbles start at x −3.5, 0 and 3.5, the middle one further forward, all just above
        // the rim at 11.4.
        for (int i = 0; i < 3; i++)
            place.Part($"Bubble{i}", Materials.Wet, static () => Shape.Ball(1.1f).Paint(Glass)).At(3.5f * (i - 1), 12, 1 + i % 2)
                .WithoutShadow();
        // A bubble has shrunk to 0 by the time its rise ends, at 4.6, 4.9 and 3.9, so its return
        // to the start is not seen. Keep the last keys of MoveY and Scale together.
        place.Animate(Attractions.Rest, Clip.Once(Attractions.Act, 5)
            .Squash("Suds", 1, (1.25f, 1.06f), (2.5f, 1), (3.75f, 1.06f), 1)
            .TurnZ("Broom", 0, (0.4f, -7), (0.8f, 5), (1.2f, -7), (1.6f, 0), 0)
            .MoveY("Bubble0", 0, (4.6f, 9), 9).Scale("Bubble0", 0.1f, (1, 1), (4.5f, 1.2f), (4.6f, 0), 0)
            .MoveY("Bubble1", 0, (1, 0), (4.9f, 8), 8).Scale("Bubble1", 0, (1, 0), (2, 0.8f), (4.8f, 0.9f), (4.9f, 0), 0)
            .MoveY("Bubble2", 0, (0.5f, 0), (3.9f, 7), 7)
                .Scale("Bubble2", 0, (0.5f, 0), (1.6f, 0.7f), (3.8f, 0.75f), (3.9f, 0), 0));
    }

    /// <summary>
    /// The profile turns inward over the rim and ends in a surface at 9.4, not at the bottom. Door
    /// and windows are tilted outward because the wall widens from 6.8 to 9; the windows are moved
    /// out first and then turned 34° about the tub's axis, and the mirror gives the other side.
    /// </summary>
    static Shape Bucket() =>
        Shape.Lathe((0, 0, 0, Tub), (6.8f, 0, 0.6f), (9, 10.2f, 0.2f), (9.5f, 10.3f, 0.4f, Enamel), (9.5f, 11.4f, 0.4f),
            (8.4f, 11.4f, 0.3f), (8.2f, 9.4f), (0, 9.4f))
        .Add(Shape.Lathe((7.25f, 1.9f), (7.6f, 1.9f, 0.2f), (7.85f, 3.1f, 0.2f), (7.4f, 3.1f)).Paint(Enamel))
        .Add(Shape.Box(4.2f, 4.6f, 1, 0.4f).Move(0, 2.5f, 0)
            .Add(Shape.Cylinder(2.1f, 1, 0.3f).Turn(90, 0, 0).Move(0, 4.8f, -0.5f)).Paint(Cocoa.Lighter(0.25f))
            .Add(Shape.Ball(0.36f).Paint(Brass).Move(-1.3f, 2.6f, 0.6f)).Turn(10, 0, 0).Move(0, 0.2f, 7.1f))
        .Add(Shape.Ball(1.25f, 1.25f, 0.5f).Paint(Enamel).Add(Shape.Ball(0.9f, 0.9f, 0.5f).Paint(Sky).Move(0, 0, 0.2f))
            .Turn(8, 0, 0).Move(0, 6.6f, 8.1f).Turn(0, 34, 0).AndMirrored());

    /// <summary>
    /// Eight balls at 45° steps surround five at 72° steps and a large one in the middle, whose
    /// underside reaches 10.6 + 1.4 − 3.6 = 8.4, below the tub's inner surface. The colour depends
    /// on height: an even mix at y 0, full Enamel from 2.5.
    /// </summary>
    static Shape Suds() => Detail.Coarse(static () => Shape.Join(
        Foam(3.6f).Move(0, 1.4f, 0), Shape.Many(8, static i => Foam(2.4f + 0.6f * Shape.Jitter(i))
            .Move(0, 0.5f + 0.6f * Shape.Jitter(i, 2), 5.7f).Turn(0, 45 * i, 0)),
        Shape.Many(5, static i => Foam(2.2f).Move(0, 2.6f + 0.5f * Shape.Jitter(i, 3), 2.8f).Turn(0, 72 * i, 0))))
        .Paint(static point => Color.Lerp(Glass.Lighter(0.4f), Enamel, 0.5f + 0.2f * point.Y));

    static Shape Foam(float radius) => Shape.Ball(radius, radius, radius, segments: 12);

    /// <summary>
    /// The bristles stand on the origin, so the clip's turns pivot at the floor. The stick begins
    /// at 3.4, inside the bristles that end at 4.6.
    /// </summary>
    static Shape Broom() => Shape.Capsule(new(0, 3.4f, 0), new(0, 16.5f, 0), 0.5f).Paint(Wood)
        .Add(Shape.Ball(0.75f).Paint(Coral).Move(0, 16.6f, 0))
        .Add(Shape.Lathe((0, 0), (2.7f, 0, 0.3f), (1.5f, 3.4f, 0.5f), (0.7f, 4.6f, 0.3f), (0, 4.6f)).Scale(1, 1, 0.6f)
            .Paint(Butter.Darker(0.1f)))
        .Add(Shape.Torus(1.65f, 0.3f).Scale(1, 1, 0.65f).Paint(Coral).Move(0, 3.1f, 0));

    /// <summary>
    /// The inside of the profile rises to 2.4, so the vegetables lie on a raised bed and show above
    /// the rim.
    /// </summary>
    static Shape Basket() =>
        Detail.Coarse(static () => Shape.Lathe((0, 0), (2.5f, 0, 0.4f), (3.3f, 3, 0.3f), (2.6f, 3), (0, 2.4f)).Paint(Grain)
        .Add(Shape.Torus(3.2f, 0.42f).Paint(Wood).Move(0, 3, 0))
        .Add(Shape.Ball(1.3f).Paint(Tomato).Move(1.2f, 3.4f, 0.8f)).Add(Shape.Ball(1.3f).Paint(Carrot).Move(-1.2f, 3.4f, 0.9f))
        .Add(Shape.Ball(1.35f).Paint(Leaf).Move(0, 3.6f, -1.1f)));
}
