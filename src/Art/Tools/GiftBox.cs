/*
 * Models a present, whole or crushed. Wrapped joins box, lid, ribbon and bow; Crushed bends that
 * finished shape point by point and strews five scraps of paper around it. Both measure by Height,
 * so changing it moves the lid and bow and rescales the damage.
 */
namespace Kelu.Art;

/// <summary>A wrapped present with a bow, 10 wide; it stands on y = 0.</summary>
public static class GiftBox
{
    const float Width = 10, Height = 7.6f, LidHeight = 2.2f;

    /// <summary>
    /// The ribbon must stand out from the lid to be seen: it is 11.3 across against 10.9, and ends
    /// at 8.95 against 8.7.
    /// </summary>
    public static Shape Wrapped(Color paper, Color ribbon) => Shape.Box(Width, Height, Width, 0.7f).Move(0, Height / 2, 0)
        .Paint(paper)
        .Add(Shape.Box(Width + 0.9f, LidHeight, Width + 0.9f, 0.6f).Move(0, Height, 0).Paint(paper.Lighter(0.22f)))
        .Add(Shape.Box(2.1f, Height + 1.4f, Width + 1.3f, 0.3f).Move(0, Height / 2 + 0.65f, 0)
            .Add(Shape.Box(Width + 1.3f, Height + 1.4f, 2.1f, 0.3f).Move(0, Height / 2 + 0.65f, 0))
            .Add(Bow().Move(0, Height + 1.3f, 0)).Paint(ribbon));

    /// <summary>The same after it has fallen on its face: flat, askew and with its sides burst open.</summary>
    public static Shape Crushed(Color paper, Color ribbon) => Wrapped(paper, ribbon).Deform(static point =>
        {
            // Lid and bow reach above a share of 1; the clamp keeps their bulge at 1, where the
            // sine would turn negative and pinch them.
            float share = point.Y / Height, bulge = 1 + 0.45f * Maths.Sin(180 * Maths.Clamp01(share));
            float dent = 0.5f + 0.5f * MathF.Cos(0.8f * point.X + 0.55f * point.Z);
            var askew = Vector3.Transform(new(bulge * point.X, 0, bulge * point.Z), Rotations.Euler(0, 24 * share, 0));
            // Heights shrink to between 0.2 and 0.62 of what they were, and y = 0 stays put.
            return askew + new Vector3(1.8f * share, point.Y * (0.2f + 0.42f * dent), -1.2f * share);
        })
        .Add(Shape.Many(5, static i => Shape.Box(2.4f, 0.25f, 1.7f, 0.1f).Turn(14 * i - 20, 70 * i, 0)
            .Move(8.5f * Maths.Sin(72 * i + 20), 0.5f, 8 * Maths.Cos(72 * i + 20))).Paint(paper.Lighter(0.3f)));

    static Shape Bow() => Detail.Coarse(static () =>
        Shape.Sweep([new(0, 0, 0), new(1.9f, 2.1f, 0.3f), new(4.1f, 1.9f, 0.5f), new(3.4f, 0.2f, 0.4f), new(0, 0, 0)],
                static along => 0.5f + 0.35f * Maths.Sin(180 * along), flatness: 0.7f)
            .Add(Shape.Capsule(new(0.5f, 0, 0.6f), new(2.6f, -0.1f, 3.2f), 0.55f, 0.7f)).AndMirrored())
        .Add(Shape.Ball(1.15f, 0.95f, 1.1f).Move(0, 0.5f, 0.2f));
}
