/*
 * Builds the bag in two halves that are joined elsewhere: BuildProp makes the visible film with
 * its closing animation, and Build makes the moving object with the contents, the collider and the
 * rules. The film has an open and a closed form, each turned on a lathe and then folded by
 * Pleated. AddFilm draws each form twice, as a far and a near side, so that the food can be seen
 * between them.
 */
namespace Kelu.MiniGames.MG131;

/// <summary>A clear plastic bag, open at first; then it is blown up, and a hand holds it shut.</summary>
static class StarchBag
{
    /// <summary>
    /// The closed bag is narrowest from this height up, the folds reach their full depth here, and
    /// the wrist sits 1.8 above it. Changing it moves all three together.
    /// </summary>
    const float Neck = 14.5f;

    static readonly Material Film = new("Film") { Gloss = 0.9f, Blended = true };
    static readonly Color Clear = Color.Hex(0xDDF3FF).WithAlpha(0.12f), Blue = Color.Hex(0x6FB6F0), Depths = Color.Hex(0x4A6FCB);
    static readonly Color Shine = Color.White.WithAlpha(0.8f);

    /// <summary>
    /// The forms are swapped at 0.12 s, where the closed one is squashed to 0.8, so the change is
    /// hidden in the movement. The names must match the children that BuildProp adds.
    /// </summary>
    static readonly Clip Closing = Clip.Once("Close", 0.45f)
        .Show("Open", true, (0.12f, false))
        .Show("Closed", false, (0.12f, true))
        .Squash("Closed", 0.7f, (0.12f, 0.8f), (0.26f, 1.15f), (0.36f, 0.95f), 1);

    public static void BuildProp(SceneObject root)
    {
        var bag = root.AddChild("Bag");
        AddFilm(bag.AddChild("Open"), OpenSide);
        var closed = bag.AddChild("Closed").Hidden();
        AddFilm(closed, ClosedSide);
        var wrist = closed.AddChild("Wrist", new(0, Neck + 1.8f, 0)).Turned(0, -100, 0);
        PlayerHand.Clasping(wrist, new(-2, 0, 1.75f), turn: 0, size: 1.25f).WithArmTurned(0, 30).Object.Add<ReachingHand>();
        root.Add(new tool_hukuro_00_00 { m_cmpLinkedAnimator = bag.Animate(Closing) });
    }

    /// <summary>What the rules move: the contents, and room for the bag around them.</summary>
    public static SceneObject Build()
    {
        var root = new SceneObject("Bag").AsMover();
        BagContents.Build(root);
        root.Add(new SphereCollider { Radius = 15, IsTrigger = true });
        return root.Add<MG131_Ingred>().Object;
    }

    /// <summary>The far side is seen from within, and blue, so that pale food and white starch stand out against it.</summary>
    static void AddFilm(SceneObject parent, Func<Shape> side)
    {
        // The colour depends on height alone: Depths up to −11, Blue from 9, and an even mix at
        // −1. InsideOut turns the faces inwards, so the back wall is seen through the front.
        parent.Part("Far side", Film, Meshes.Of(side, it => it().Paint(static point =>
            Color.Lerp(Depths, Blue, Maths.SmoothStep(-11, 9, point.Y)).WithAlpha(0.96f)).InsideOut())).NeverShaded();
        parent.Part("Near side", Film, Meshes.Of(side, it => it().Add(Gleam()).Add(Print()))).NeverShaded();
    }

    /// <summary>
    /// The first two numbers of a point are radius and height, from the middle of the bottom up to
    /// the mouth. The mouth, at 16, lies above Neck and so gets folds of full depth.
    /// </summary>
    static Shape OpenSide() => Pleated(Shape.Lathe(44,
        (0, -12.6f, 0, Clear), (8, -12.2f, 4), (11.6f, -4, 6), (11, 8, 4), (12, 16, 0.3f, Shine), (11.6f, 16)), from: 9);

    /// <summary>
    /// The radius stays at 1.4 from 14.5 to 19.1, which is where the hand clasps, and then flares
    /// to 5.4 at the mouth.
    /// </summary>
    static Shape ClosedSide() => Pleated(Shape.Lathe(44,
        (0, -13, 0, Clear), (8.4f, -12.4f, 5), (12.8f, -1, 7), (9.4f, 9.4f, 4), (1.4f, Neck, 1), (1.4f, Neck + 4.6f, 1),
        (5.4f, Neck + 7.8f, 0.3f, Shine), (4.6f, Neck + 7.7f)), from: 5);

    /// <summary>Gathered in folds towards its mouth.</summary>
    static Shape Pleated(Shape bag, float from) => bag.Deform(point =>
    {
        // The depth is 0 below the given height and stays at 0.1 from Neck upwards, so a radius of
        // 12 there swings between 10.8 and 13.2.
        float depth = 0.1f * Maths.SmoothStep(from, Neck, point.Y);
        // The number of folds must be whole, or the surface would tear where Atan2 jumps from π to
        // −π.
        float fold = 1 + depth * MathF.Sin(9 * MathF.Atan2(point.Z, point.X));
        return new(point.X * fold, point.Y, point.Z * fold);
    });

    /// <summary>Two rows of stars above the food.</summary>
    static Shape Print() => Star(1.25f).Turn(-18, 0, 0).Move(0, 3.4f, 11.5f).Around(11)
        .Add(Star(0.9f).Turn(-18, 0, 0).Move(0, 7.4f, 10.15f).Around(11).Turn(0, 180f / 11, 0));

    static Shape Star(float radius) => Shape.Extrude(Outline.Star(5, radius, 0.5f * radius, 0.1f), 0.08f).Turn(90, 0, 0)
        .Paint(Palette.Sunshine.WithAlpha(0.95f));

    /// <summary>The streaks that light leaves on plastic.</summary>
    static Shape Gleam() => Shape.Many(3, i =>
    {
        const float radius = 12.2f, from = -7, to = 7;
        // The streaks get shorter, with heights of 14, about 7.4 and 5, and each starts 1.5 higher
        // than the last.
        float height = (to - from) / (1 + 0.9f * i);
        var points = Enumerable.Range(0, 5).Select(k =>
        {
            // The streak follows the belly of the bag: it stands out by 12.2 at a height of −1 and
            // by about 11.2 at 7. In this range the root's argument stays positive.
            float y = from + 1.5f * i + height * k / 4, bulge = radius * MathF.Sqrt(1 - 0.35f * MathF.Pow((y + 1) / radius, 2));
            return new Vector3(0, y, bulge);
        });
        // The sine runs from 0.1π to 0.9π, so the ends keep a width of about 0.1 against 0.34 in
        // the middle and do not shrink to nothing.
        return Shape.Sweep([.. points], along => 0.34f * MathF.Sin(MathF.PI * (0.1f + 0.8f * along))).Turn(0, 34 + 17 * i, 0);
    }).Paint(Shine);
}
