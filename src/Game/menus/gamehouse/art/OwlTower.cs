/*
 * Builds an owl on two books, with wings and eyes as parts of their own so that the clip can flap
 * and blink them. They are children of "Owl", hence paths such as "Owl/Eyes", and follow when the
 * whole owl sways or is squashed. The shape methods return geometry around the pivot their part
 * turns about, and Build places that pivot.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The brain teasers: a learned owl the size of a house, on a pile of books.</summary>
static class OwlTower
{
    static readonly Color Feathers = Lilac, Down = Rgb(0xF3EAFF);

    public static void Build(SceneObject place)
    {
        place = place.AddChild("Tower").Scaled(0.92f);
        place.Part("Books", Materials.Clay, Books);
        // The books' upper face is at 2.35 + 2.3 = 4.65; the owl starts slightly lower so that no
        // gap shows.
        var owl = place.AddChild("Owl", new(0, 4.6f, 0));
        owl.Part("Trunk", Materials.Clay, static () => Detail.Coarse(Trunk));
        owl.Part("LeftWing", Materials.Clay, Wing).At(6.1f, 7.2f, 0);
        owl.Part("RightWing", Materials.Clay, static () => Wing().Scale(-1, 1, 1)).At(-6.1f, 7.2f, 0);
        owl.Part("Eyes", Materials.Wet, Eyes).At(0, 9.6f, 5.1f);
        // Each wing flaps while the owl leans: the left from 1.5 to 2.6, the right, with angles
        // negated for its mirrored shape, from 4.2 to 5.3. A blink takes 0.16.
        place.Animate(Attractions.Rest, Clip.Once(Attractions.Act, 6.4f)
            .Squash("Owl", 1, (1.6f, 1.025f), (3.2f, 1), (4.8f, 1.025f), 1)
            .TurnZ("Owl", 0, (1.2f, 0), (1.7f, 7), (2.9f, 7), (3.3f, 0), (4, 0), (4.4f, -6), (5.6f, -6), (6, 0), 0)
            .Stretch("Owl/Eyes", Vector3.One, (0.8f, Vector3.One), (0.88f, new(1, 0.1f, 1)), (0.96f, Vector3.One),
                (3.6f, Vector3.One),
                (3.68f, new(1, 0.1f, 1)), (3.76f, Vector3.One), Vector3.One)
            .TurnZ("Owl/LeftWing", 0, (1.5f, 0), (1.75f, 26), (2, 8), (2.25f, 26), (2.6f, 0), 0)
            .TurnZ("Owl/RightWing", 0, (4.2f, 0), (4.45f, -26), (4.7f, -8), (4.95f, -26), (5.3f, 0), 0));
    }

    static Shape Books() => Book(17, 12.5f, Coral, 0, 7).Add(Book(14.5f, 11, Mint, 2.35f, -6));

    /// <summary>
    /// Here y is the underside, hence the added half height of 1.15. The pages are pushed 0.7
    /// forward, so they stick out 0.4 in front and stay within the cover elsewhere.
    /// </summary>
    static Shape Book(float width, float depth, Color cover, float y, float turn) =>
        Shape.Box(width, 2.3f, depth, 0.5f).Paint(cover)
        .Add(Shape.Box(width - 0.8f, 1.5f, depth - 0.6f, 0.1f).Paint(Enamel).Move(0, 0, 0.7f)).Turn(0, turn, 0)
            .Move(0, y + 1.15f, 0);

    /// <summary>
    /// Paint colours what the chain holds so far: body and ears become Feathers, and later
    /// additions bring their own colours. The seven chest feathers form staggered rows, three at x
    /// −2, 0, 2 and four at −3, −1, 1, 3.
    /// </summary>
    static Shape Trunk() => Shape.Ball(7, 7.4f, 6, squareness: 2.35f).Move(0, 7.2f, 0)
        .Add(Shape.Ball(1.5f, 2.5f, 1.1f).Turn(0, 0, -24).Move(5, 13.9f, 0.4f).AndMirrored()).Paint(Feathers)
        .Add(Shape.Ball(4.6f, 4.4f, 2).Paint(Down).Move(0, 4.2f, 4.6f))
        .Add(Shape.Many(7, static i => Detail.Coarse(static () => Shape.Ball(0.75f, 0.55f, 0.3f)).Paint(Feathers.Lighter(0.3f))
            .Move(i < 3 ? 2 * (i - 1) : 2 * (i - 4.5f), i < 3 ? 5.2f : 3.4f, i < 3 ? 6.5f : 6.25f - 0.12f * MathF.Abs(i - 4.5f))))
        .Add(Shape.Ball(3.1f, 3.1f, 1.4f).Paint(Down).Move(2.9f, 9.6f, 4.4f).AndMirrored())
        .Add(Shape.Torus(2.65f, 0.36f).Turn(90, 0, 0).Paint(Brass).Move(2.9f, 9.6f, 5.7f).AndMirrored())
        .Add(Shape.Ball(0.95f, 1.25f, 1).Turn(-20, 0, 0).Paint(Tangerine).Move(0, 7.9f, 6.1f))
        .Add(Shape.Ball(1.7f, 0.7f, 1.6f).Paint(Tangerine).Move(2.7f, 0.3f, 4.6f).AndMirrored())
        .Add(Cap());

    /// <summary>
    /// Turned by 45°, the board has its corners about 7.4 out on the axes. The cord clears its
    /// slanting edge before it drops, and ends 0.2 inside the tassel.
    /// </summary>
    static Shape Cap() => Shape.Cylinder(3.9f, 2).Paint(Iron).Move(0, 13.6f, 0)
        .Add(Shape.Box(10.5f, 0.8f, 10.5f, 0.3f).Turn(0, 45, 0).Paint(Burner).Move(0, 16, 0))
        .Add(Shape.Ball(0.7f, 0.4f, 0.7f).Paint(Sunshine).Move(0, 16.6f, 0))
        .Add(Shape.Sweep([new(0, 16.7f, 0), new(-4.5f, 16.8f, 2.6f), new(-6.2f, 15, 3.6f), new(-6.3f, 12.6f, 3.7f)], 0.24f)
            .Paint(Sunshine))
        .Add(Shape.Capsule(new(-6.3f, 12.8f, 3.7f), new(-6.3f, 11, 3.7f), 0.5f, 0.65f).Paint(Sunshine));

    /// <summary>
    /// The origin is the shoulder and the wing hangs below it, so a turn about z swings it from the
    /// top.
    /// </summary>
    static Shape Wing() => Shape.Ball(1.5f, 4.4f, 3.2f).Turn(0, 0, 13).Move(0.9f, -2.6f, 0.4f).Paint(Feathers.Darker(0.22f));

    /// <summary>
    /// The second eye is written out instead of mirrored, so that both highlights sit on the same
    /// side, 0.45 towards +x. Heights are centred on 0, which lets a blink close towards the
    /// middle.
    /// </summary>
    static Shape Eyes() => Shape.Ball(1.45f, 1.6f, 0.7f).Paint(Text)
        .Add(Shape.Ball(0.5f, 0.55f, 0.3f).Paint(Enamel).Move(0.45f, 0.6f, 0.5f)).Move(0, 0, 0.5f)
        .Move(2.7f, 0, 0).Add(Shape.Ball(1.45f, 1.6f, 0.7f).Paint(Text)
            .Add(Shape.Ball(0.5f, 0.55f, 0.3f).Paint(Enamel).Move(0.45f, 0.6f, 0.5f)).Move(-2.7f, 0, 0.5f));
}
