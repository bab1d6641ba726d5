/*
 * Builds the shapes of the containers, scoops, tubs and disher, and the pictures taken of them.
 * Register supplies the disher's template and the game's icon, so it has to run before a scoop is
 * fetched. A flavour is an index from 0 to 4 that picks its colours, its bits and its crown.
 * Filled stacks scoops on a container as models, Draw stacks their photos for an order, and
 * IceContainer adds the same scoops one by one during play.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG615;

/// <summary>Ice cream in five flavours, each with bits of its own, and all that belongs to it.</summary>
static class IceArt
{
    /// <summary>
    /// Has to agree with the entries of Colors and the cases in Bit and Crown, whose last case
    /// takes in every higher number. The parlour counts its tubs with a constant of its own.
    /// </summary>
    public const int Flavours = 5;

    public const string Dipped = "Dip";

    public const float BalloonWidth = 108, BalloonHeight = 122, BalloonY = -6;

    /// <summary>A tub reaches further towards the player than away.</summary>
    public const float TubDepth = 23, TubMiddle = 3.4f;

    const float LargestPicture = 1.4f, HighestPicture = 108, LowestPicture = 69, PictureFoot = -74;

    /// <summary>The height of a scoop on the one below, as it is pictured.</summary>
    const float ScoopStep = 16.5f, ScoopWidth = 46;

    static readonly Vector2 ORDER_CORN = new(0, -52), ORDER_CUP = new(0, -48), ORDER_ICE = new(0, -25);

    /// <summary>Vanilla, strawberry, chocolate, mint and blueberry.</summary>
    static readonly (Color Ice, Color Bits, Color Tub)[] Colors =
    [
        (Rgb(0xFFF1C9), Rgb(0xFFCF6B), Sunshine), (Rgb(0xFF9DB4), Cherry, Coral), (Rgb(0x9A5F48), EggCream, Cocoa),
        (Rgb(0xA6E8CF), Rgb(0x6B4230), Mint), (Rgb(0xB79BE6), Rgb(0x5B4BA8), Lilac),
    ];

    static readonly Texture Waffle = Painter.Texture("Waffle", 128, 64, static p =>
    {
        p.Fill(p.Whole, (Rgb(0xF9C47A), Rgb(0xEFA856)));
        // Six steps of 21.3 make up the width of 128 and three the height of 64, so the slanting
        // lines meet again at opposite edges. The range goes beyond the picture on both sides to
        // fill its corners.
        for (int i = -6; i <= 6; i++)
        {
            p.Pen(Line(1, (21.3f * i - 32, -32), (21.3f * i + 32, 32)), Rgb(0xD98F42), 2.4f);
            p.Pen(Line(1, (21.3f * i + 32, -32), (21.3f * i - 32, 32)), Rgb(0xD98F42), 2.4f);
        }
    }, mipmaps: true);

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_disher_00, static root =>
        {
            root.Part("Disher", Materials.Steel, Disher);
            // IceScoop looks up this child by name and hangs the ice on it, so that the ice moves
            // and turns with the disher.
            root.AddChild("pos_ice_00", new(0, 0.4f, 0));
        });
        catalogue.Asset(MiniGameIcons.PathOf(615), static () => Photos.Of("Ice cream", 84, 84, static place =>
            Filled(place, new(MG615_USE_TYPE.CORN, [4, 1, 0])).Turned(0, 0, 14), pitch: 12));
    }

    /// <summary>The cone has its rim at the origin, the cup its foot.</summary>
    public static SceneObject Container(SceneObject parent, MG615_USE_TYPE use)
    {
        var root = parent.AddChild($"{use}").AsMover();
        if (use == MG615_USE_TYPE.CUP)
        {
            root.Part("Cup", Materials.Enamel, Cup);
            return root;
        }
        root.Part("Cone", Materials.Clay.Pictured(Waffle), static () => Shape.Lathe(36,
            (0.7f, -7.8f), (3.1f, 0.3f)));
        root.Part("Rim", Materials.Clay, static () => Shape.Torus(2.95f, 0.32f).Paint(Rgb(0xEFA856)).Move(0, 0.3f, 0)
            .Add(Shape.Cylinder(2.8f, 0.3f).Paint(Rgb(0xD98F42)).Move(0, -0.3f, 0)));
        root.Part("Paper", Materials.Clay, Sleeve);
        return root;
    }

    /// <summary>Lies on its parent's origin.</summary>
    public static SceneObject Scoop(SceneObject parent, int flavour) =>
        parent.Part("Ice", Materials.Vegetable, Meshes.Of(flavour, ScoopOf)).AsMover();

    public static Sprite Picture(MG615_USE_TYPE use, float width, float height) =>
        Photos.Of("Container", width, height, place => Container(place, use), variant: use, pitch: 16);

    /// <summary>The order, as it is pictured in a balloon.</summary>
    public static void Draw(SceneObject balloon, IceWish wish)
    {
        bool isCone = wish.Use == MG615_USE_TYPE.CORN;
        // The fewer scoops there are, the larger they can be shown.
        float height = LowestPicture + ScoopStep * (wish.Flavours.Length - 1);
        // Higher orders shrink to fit 108: three scoops are drawn at 108 / 102, about 1.06. A
        // single one would come to 1.57 and is held at 1.4.
        float size = MathF.Min(LargestPicture, HighestPicture / height);
        // The middle of the picture lies at its foot plus half its height, and is brought to
        // BalloonY. With three scoops that is -74 + 51 = -23, times 1.06 about -24, so the group
        // moves up to about 18.
        balloon = Ui.Group(balloon, "Order", y: BalloonY - size * (PictureFoot + height / 2));
        balloon.LocalScale = new(size, size, 1);
        var foot = isCone ? ORDER_CORN : ORDER_CUP;
        Ui.Image(balloon, Picture(wish.Use, 56, isCone ? 44 : 30), foot.X, foot.Y);
        foreach (var (i, flavour) in wish.Flavours.Index())
        {
            var scoop = Photos.Of("Scoop", ScoopWidth, ScoopWidth, place => Scoop(place, flavour), variant: flavour, pitch: 16);
            // Each scoop has a depth of its own, 0.1 from the one below, so that overlapping
            // pictures keep a fixed order.
            var place = new Vector3(ORDER_ICE + new Vector2(0, ScoopStep * i), -0.1f * (i + 1));
            Ui.Image(balloon, scoop).Object.LocalPosition = place;
        }
    }

    public static SceneObject Filled(SceneObject parent, IceWish wish)
    {
        var root = Container(parent, wish.Use);
        // Scoops lie 2.5 apart, from the cup's inner floor at 1 or the cone's rim at 0; the second
        // one in a cup is at 3.5. IceContainer uses the same numbers in constants of its own, so
        // both have to change together.
        foreach (var (i, flavour) in wish.Flavours.Index())
            Scoop(root, flavour).At(0, (wish.Use == MG615_USE_TYPE.CUP ? 1 : 0) + 2.5f * i, 0);
        return root;
    }

    /// <summary>16 wide, with its ice heaped up high.</summary>
    public static SceneObject Tub(SceneObject parent, int flavour)
    {
        var tub = parent.AddChild("Tub");
        tub.Part("Pan", Materials.Enamel, Meshes.Of(flavour, static flavour => Shape
            .Lathe(40, (0, -3), (8, -3, 1), (8.4f, 1.4f, 0.3f), (7.7f, 1.4f, 0.3f), (7.4f, 0), (0, 0))
            .Deform(Shape.Squared).Scale(0.93f, 1, TubDepth / 18).Move(0, 0, TubMiddle)
            .Paint(Colors[flavour].Tub.Lighter(0.35f))));
        // The heap is shaped around its own origin and moved here as a part, by the same distance
        // as the pan within its shape.
        tub.Part("Ice", Materials.Vegetable, Meshes.Of(flavour, Heap)).At(0, 0, TubMiddle);
        // The clips find the parts by the names "Ice" and "Pan". In a dip the ice is pressed to
        // 0.84 of its height, springs up to 1.06 and settles at 1, while the pan sinks by 0.5 and
        // returns.
        tub.Animate(
            Clip.Once("Rest"),
            Clip.Once(Dipped, 0.4f).Squash("Ice", 1, (0.12f, 0.84f), (0.25f, 1.06f), 1).MoveY("Pan", 0, (0.12f, -0.5f), 0));
        return tub;
    }

    static Shape ScoopOf(int flavour)
    {
        var (ice, bits, _) = Colors[flavour];
        // Flavour 2 has the longest bits and gets 16 of them, the others 22. They lie on a
        // flattened ball that is raised by 1.9 to bring its underside close to the origin.
        return Preparations.Scoop(ice).Add(Bit(flavour, bits).OverBall(flavour == 2 ? 16 : 22, new(2.75f, 2.45f, 2.75f), -0.1f)
            .Move(0, 1.9f, 0));
    }

    /// <summary>Caramel, berries, almonds or chips.</summary>
    static Shape Bit(int flavour, Color color) => Detail.Coarse(() => flavour switch
    {
        0 => Shape.Ball(0.5f, 0.12f, 0.2f, segments: 8),
        1 => Shape.Ball(0.42f, 0.3f, 0.42f, segments: 8),
        2 => Shape.Ball(0.6f, 0.16f, 0.3f, segments: 8),
        3 => Shape.Box(0.62f, 0.3f, 0.62f, 0.1f),
        _ => Shape.Ball(0.5f, 0.4f, 0.5f, segments: 8),
    }).Paint(color);

    /// <summary>Ice that a spatula has laid in thick folds, strewn with its bits and crowned with what it tastes of.</summary>
    static Shape Heap(int flavour)
    {
        const float HalfWidth = 7.3f, HalfDepth = TubDepth / 2 - 1.1f;
        var (ice, bits, _) = Colors[flavour];
        float HeightAt(float x, float z)
        {
            // Is 1 in the middle and 0 along the walls. The fourth power keeps the top broad and
            // lets it drop close to the rim: halfway to a wall it is still 1 - 1/16, about 0.94.
            float edge = 1 - MathF.Max(MathF.Pow(MathF.Abs(x) / HalfWidth, 4), MathF.Pow(MathF.Abs(z) / HalfDepth, 4));
            // The flavour shifts the wave, so the tubs do not all have the same folds.
            float fold = MathF.Abs(MathF.Sin(0.52f * z + 0.05f * x * x + flavour));
            // The root is taken of 0 at least, as rounding at the rim could make the edge
            // negative. Heights go from 0.1 at the walls to at most 4.3 on a fold in the middle.
            return 0.1f + MathF.Sqrt(MathF.Max(edge, 0)) * (2.1f + 2.1f * fold);
        }
        return Shape.Surface(28, 56, (u, v) =>
            {
                float x = 2 * HalfWidth * (0.5f - u), z = 2 * HalfDepth * (0.5f - v);
                // Colour follows height: furrows below 1.7 are darkest, folds above 3.7 lightest.
                return new(x, HeightAt(x, z), z);
            }).Paint(point => Color.Lerp(ice.Darker(0.3f), ice.Lighter(0.1f), Maths.SmoothStep(1.7f, 3.7f, point.Y)))
            .Add(Shape.Many(30, i =>
            {
                // Keeps the bits within 6 and 9 of the middle, inside the half sizes of 7.3 and
                // 10.4, and HeightAt lays them on the surface.
                float x = 12 * (Shape.Jitter(i, 1) - 0.5f), z = 18 * (Shape.Jitter(i, 2) - 0.5f);
                return Bit(flavour, bits).Scale(1.5f).Turn(0, 70 * i, 0).Move(x, HeightAt(x, z), z);
            }))
            .Add(Shape.Many(3, i =>
            {
                // Three crowns stand in a row at the far end, the middle one furthest back, each
                // sunk by 0.3 so that none floats above a fold.
                float x = 3.4f * (i - 1), z = i == 1 ? -7.4f : -5.8f;
                return Crown(flavour).Turn(0, 130 * i + 20, 0).Move(x, HeightAt(x, z) - 0.3f, z);
            }));
    }

    /// <summary>What the flavour is made of: wafers, strawberries, chocolate, mint leaves, blueberries.</summary>
    static Shape Crown(int flavour) => Detail.Coarse(() => flavour switch
    {
        0 => Shape.Capsule(new(0, -1, 0), new(0.8f, 5, 0), 0.75f).Paint(static point =>
            MathF.Sin(5 * point.Y + 3 * MathF.Atan2(point.X, point.Z)) > 0 ? Rgb(0xE9A34E) : Rgb(0xFFD58A)),
        1 => Garnish.Berry().Scale(1.5f).Add(Shape.Extrude(Outline.Star(5, 1.5f, 0.7f, 0.2f), 0.3f).Paint(Leaf).Move(0, 3.8f, 0)),
        2 => Shape.Box(3.4f, 1, 2.8f, 0.3f).Add(Shape.Box(2.6f, 0.5f, 2, 0.2f).Move(0, 0.6f, 0)).Paint(Rgb(0x5E3426))
            .Turn(58, 0, 12).Move(0, 1.2f, 0),
        3 => Shape.Ball(1.5f, 0.3f, 2.6f, segments: 14).Paint(static point =>
            MathF.Abs(point.X) < 0.2f ? Leaf.Lighter(0.3f) : Leaf.Darker(0.12f)).Turn(-38, 0, 0).Move(0, 1.2f, 1.4f),
        _ => Shape.Ball(1.45f, 1.35f, 1.45f, segments: 16).Paint(static point =>
            point.Y > 1.1f ? Rgb(0x3C4496) : Rgb(0x6577E8)).Move(0, 1.1f, 0),
    });

    /// <summary>
    /// A point given twice with different colours makes a sharp edge between them. The last two
    /// points are the inner floor at 1, on which the lowest scoop is laid.
    /// </summary>
    static Shape Cup() => Shape.Lathe(36, (0, 0, 0, Coral), (2.5f, 0, 0.3f), (2.7f, 0.9f, 0, Coral), (2.7f, 0.9f, 0, Enamel),
        (3.3f, 2.2f, 0, Enamel), (3.3f, 2.2f, 0, Coral), (3.75f, 3.2f, 0, Coral), (4, 3.3f, 0.15f, Enamel), (3.5f, 3.3f, 0.15f),
        (2.9f, 1), (0, 1));

    /// <summary>
    /// The sine is positive six times around, which makes six coral stripes and six white ones.
    /// </summary>
    static Shape Sleeve() => Shape.Lathe(28, (0, -8), (2, -8, 0.3f), (1.5f, -7, 0.4f), (2.35f, -3.2f), (2.15f, -3.2f), (0, -5))
        .Paint(static point => MathF.Sin(6 * MathF.Atan2(point.X, point.Z)) > 0 ? Coral : Enamel);

    /// <summary>
    /// The bowl opens upwards and its handle runs towards negative z; the angles that IceScoop
    /// gives the disher build on this.
    /// </summary>
    static Shape Disher() => Shape.Lathe(32,
            (0, -2.9f), (2, -2.2f, 1), (3.1f, 0), (3.1f, 0.3f, 0.1f), (2.8f, 0.3f, 0.1f), (1.8f, -1.8f, 1), (0, -2.4f))
        .Paint(SteelShade)
        .Add(Shape.Capsule(new(0, 0, -3), new(0, 0, -6), 0.5f).Paint(SteelShade))
        .Add(Shape.Capsule(new(0, 0, -6), new(0, 0, -13), 0.95f, 1.1f).Paint(Palette.KnifeGrip));
}
