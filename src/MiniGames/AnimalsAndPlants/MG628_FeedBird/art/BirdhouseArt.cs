/*
 * Builds the models of houses, birds, feathers, baskets and berries from simple shapes. Whatever
 * differs by row is looked up in Roofs and Birds, so a row must be 0, 1 or 2, from the foot of the
 * hill up. A house is laid out around the place where its bird stands, and its walls, roof, hole
 * and ledge are all measured from there. The basket and the flying berry share one raspberry
 * shape.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG628;

/// <summary>Birdhouses, whose colour and roof tell their row, the birds in them, and the berries that those like.</summary>
static class BirdhouseArt
{
    /// <summary>
    /// The walls reach from y = -4 to 12 and from z = -9 to Front. The hole's lower edge is at 6.4
    /// - 6.7 = -0.3, about level with the bird's feet at the origin.
    /// </summary>
    const float Width = 21, WallHeight = 16, Depth = 12, Front = 3, HoleRadius = 6.7f, HoleHeight = 6.4f, BirdSize = 0.92f;

    static readonly Color[] Roofs = [Rgb(0xF4705E), Rgb(0x5BAEF0), Rgb(0x5CC274)];

    /// <summary>
    /// In the same order as Roofs, so that a bird matches the roof of its row; feathers take their
    /// colour from here too.
    /// </summary>
    static readonly BirdLook[] Birds = [BirdLook.Red, BirdLook.Blue, BirdLook.Green];

    static readonly Color Berries = Rgb(0xE8397C);

    /// <summary>A house on a post. Its origin is where a bird stands in the hole.</summary>
    /// <param name="hasSign">Beside it, a sign tells by arrows how fast a berry must fly to this row.</param>
    public static SceneObject Build(SceneObject parent, int row, bool hasSign = false)
    {
        var house = parent.AddChild("House");
        house.Part("Walls", Materials.Clay, Walls);
        // WallHeight - 4 = 12 is the top of the walls, which start 4 below the origin, and z is
        // the middle of their depth. Roof shapes are therefore drawn around y = 0.
        house.Part("Roof", Materials.Clay, Meshes.Of(row, Roof)).At(0, WallHeight - 4, Front - Depth / 2);
        // The walls end at x = 10.5 and the sign is 9.5 wide, so at 21 it starts near 16 and
        // leaves a gap.
        if (hasSign) house.Part("Sign", Materials.Clay, Meshes.Of(row, Sign)).At(21, 2, 0).Turned(0, -10, 0);
        return house;
    }

    public static LivingModel Bird(SceneObject parent, int row)
    {
        var bird = LittleBirds.Build(parent, Birds[row]);
        bird.Object.Scaled(BirdSize).WithoutShadow();
        return bird;
    }

    /// <summary>What a bird of a row loses when it bustles about.</summary>
    public static SceneObject Feathers(int row) => Particles.Effect(
        "Feathers", Particles.Chips(ParticleSprites.Leaf, Birds[row].Feathers.Lighter(0.25f), size: 1.3f, count: 7, speed: 12));

    /// <summary>A basket full of berries, with what feels a finger.</summary>
    public static SceneObject Basket(SceneObject parent)
    {
        const float Size = 1.9f;
        var basket = new WovenBasket { Radius = 7, Height = 5.5f, Rim = Sunshine }.Build(parent).Scaled(Size);
        // The clips in Basket hide and scale this part by its name, so renaming it here means
        // renaming it there.
        basket.Part("Berries", Materials.Vegetable, static () => Detail.Coarse(static () => Shape.Many(16, static i =>
        {
            // Sixteen berries in three layers: nine in a ring, 40 degrees apart, six nearer the
            // middle and higher, and one on top.
            float radius = i < 9 ? 4.6f : i < 15 ? 2.6f : 0;
            return Berry().Scale(0.38f).Turn(70 * i, 50 * i, 0).Move(radius * Maths.Cos(40 * i), i < 9 ? 4.6f : i < 15 ? 6 : 7.2f,
                radius * Maths.Sin(40 * i));
        })));
        // The collider sits on the parent, which is the object that Basket hands to its touch
        // check, and isn't scaled by Size. The basket is 2 * 7 * 1.9 = 26.6 wide, so 30 leaves a
        // small margin for the finger.
        parent.Add(new BoxCollider { Size = new(30, 24, 30), Center = new(0, 8, 0) });
        return basket;
    }

    public static SceneObject Food()
    {
        var root = new SceneObject("Food");
        // The mesh hangs on a child of its own, which can be turned without turning the root,
        // whose position the rules read.
        root.AddChild("Roll").Part("Berry", Materials.Vegetable, Berry).WithoutShadow();
        return root;
    }

    /// <summary>For the game's icon.</summary>
    public static void Picture(SceneObject parent)
    {
        // The bird is put at z = 8, out on the ledge, which reaches from z = 3 to 14.
        Build(parent, 0);
        Bird(parent, 0).Object.At(0, 0, 8).Scaled(1.1f);
    }

    /// <summary>A raspberry, made of many little balls.</summary>
    static Shape Berry() => Shape.Ball(4.9f, 5.3f, 4.9f, segments: 36).Deform(static point =>
        {
            // Direction as longitude and latitude; the product of the two waves gives eight bumps
            // around. The factor runs from 0.92 in the grooves to 1.06 on the bumps, so at the
            // equator the radius is between 4.5 and 5.2. The paint below goes by that same radius,
            // dark in the grooves and light on the bumps, so its limits must follow any change of
            // size.
            var way = Vector3.Normalize(point);
            float around = MathF.Atan2(way.Z, way.X), up = MathF.Asin(way.Y);
            return point * (0.92f + 0.14f * MathF.Abs(MathF.Sin(4 * around) * MathF.Cos(4 * up)));
        })
        .Paint(static point => Color.Lerp(Berries.Darker(0.25f), Berries.Lighter(0.12f),
            Maths.SmoothStep(4.5f, 5.3f, point.Length())))
        .Add(Shape.Extrude(Outline.Star(5, 2.6f, 1.1f, 0.3f), 0.8f).Move(0, 4.8f, 0).Paint(Leaf.Darker(0.15f)))
        .Add(Shape.Capsule(new(0, 4.6f, 0), new(0.8f, 7, 0), 0.45f).Paint(Leaf.Darker(0.3f)));

    static Shape Walls() => Shape.Box(Width, WallHeight, Depth, 1.4f).Move(0, WallHeight / 2 - 4, Front - Depth / 2)
        .Paint(static point => Color.Lerp(Rgb(0xF7DDB8), Rgb(0xFFF6E4), Maths.SmoothStep(-4, 10, point.Y)))
        .Add(Shape.Torus(HoleRadius + 0.5f, 0.9f, 28).Turn(90, 0, 0).Move(0, HoleHeight, Front).Paint(Grain))
        .Add(Shape.Ball(HoleRadius, HoleRadius, 0.35f, segments: 28).Move(0, HoleHeight, Front).Paint(Rgb(0x6B4A66)))
        .Add(Shape.Box(17, 1.5f, 11, 0.6f).Move(0, -1.6f, Front + 5.5f).Paint(Grain))
        .Add(Shape.Capsule(new(0, -3.5f, Front - Depth / 2), new(0, -18, Front - Depth / 2), 1.8f).Paint(Cocoa.Lighter(0.15f)));

    static Shape Sign(int row)
    {
        // Each row adds one arrow and 3.6 of board, the distance between arrows. The lower edge
        // stays at y = -5 while the upper one is at 1.4, 5 or 8.6, always 2 above the tip of the
        // highest arrow.
        float height = 4.4f + 3.6f * row;
        return Shape.Box(9.5f, height + 2, 1.4f, 0.6f).Move(0, height / 2 - 4, 0).Paint(Wood)
            .Add(Shape.Capsule(new(0, -5, -0.8f), new(0, -18, -0.8f), 1).Paint(Cocoa.Lighter(0.15f)))
            .Add(Shape.Many(row + 1, static i => Shape.Capsule(Vector3.Zero, new(2.6f, -1.9f, 0), 0.75f).AndMirrored()
                .Move(0, 3.6f * i - 0.6f, 0.8f)).Paint(Roofs[row]));
    }

    /// <summary>A gable near by, a dome halfway up the hill, and a pointed hat on its top.</summary>
    static Shape Roof(int row)
    {
        // Also guards the switch: a row outside 0 to 2 throws here, so the last case only ever
        // means row 2.
        var color = Roofs[row];
        // The gable's slabs are turned by 27 degrees, which brings their ends to x = 15 * cos 27 =
        // 13.4, past the walls at 10.5. Its triangle is extruded lying down, and Deform stands it
        // up. The two round roofs are flattened to 0.72 in depth, as the house is less deep than
        // wide.
        return row switch
        {
            0 => Shape.Box(16, 2.2f, Depth + 5, 0.9f).Move(7, 0, 0).Turn(0, 0, -27).AndMirrored().Move(0, 5.8f, 0).Paint(color)
                .Add(Shape.Extrude([(-10, -1.5f), (10, -1.5f), (0, 5)], Depth - 0.6f, bevel: 0.4f)
                    .Deform(static point => new(point.X, point.Z, -point.Y)).Paint(Rgb(0xFFF0D6))),
            1 => Shape.Lathe(30, (0, -1.2f), (13.5f, -1.2f, 0.8f), (12.4f, 2.4f, 2.4f), (6, 5.6f, 3), (0, 6)).Scale(1, 1, 0.72f)
                .Paint(color).Add(Shape.Ball(1.6f).Move(0, 6.4f, 0).Paint(Sunshine)),
            _ => Shape.Lathe(30, (0, -1.2f), (14, -1.2f, 0.7f), (0, 9.5f, 1.2f)).Scale(1, 1, 0.72f).Paint(color)
                .Add(Shape.Ball(1.5f).Move(0, 9.4f, 0).Paint(Coral)),
        };
    }
}
