using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>What several dishes are mostly made of. Each rests on y = 0.</summary>
public static partial class Preparations
{
    /// <summary>How many slices of <see cref="LemonOnBase"/> there are.</summary>
    public const int LemonsOnBase = 12;

    const int LemonsInOuterRing = 8;

    /// <summary>The surface of a filled bowl.</summary>
    public static Shape Broth(Color color) =>
        Shape.Lathe(40, (8.6f, 0, 0, color.Darker(0.15f)), (7.4f, 0.05f, 0, color), (0, 0.05f));

    public static Shape Rice(Color color, float radius, float height) => Dome(color, radius, 0.85f * height)
        .Add(Bit(color, 0.55f, 0.26f, 0.26f).Strewn((int)(5 * radius * radius), radius, 0.8f * height).Move(0, 0.2f * height, 0));

    /// <summary>A nest of strands wound about a mound.</summary>
    public static Shape Noodles(Color color, float radius, float height, float thickness = 0.3f) => Shape.Many(34, strand =>
        Shape.Sweep([.. Enumerable.Range(0, 6).Select(i =>
        {
            var reach = Math.Clamp((strand + 4) / 37f + 0.3f * (Shape.Jitter(6 * strand + i) - 0.5f), 0.05f, 1);
            var (sin, cos) = MathF.SinCos(2.4f * strand + 0.6f * i);
            return new Vector3(radius * reach * cos, thickness + height * (1 - reach * reach), radius * reach * sin);
        })], _ => thickness, 1, 15, 5).Paint(color.Lighter(0.25f * Shape.Jitter(strand))))
        .Add(Dome(color.Darker(0.15f), 0.82f * radius, 0.88f * height));

    /// <summary>Roughens something round into crumbs or batter.</summary>
    public static Shape Craggy(this Shape piece, float depth = 0.16f) => piece.Deform(point => point + depth * new Vector3(
        MathF.Sin(4.3f * point.Z + 3 * point.Y), MathF.Sin(3.7f * point.X) * MathF.Sin(4.1f * point.Z),
            MathF.Sin(4.7f * point.X - 3 * point.Y)));

    /// <summary>A deformation that gives something turned so many soft grooves.</summary>
    public static Vector3 Fluted(Vector3 point, int flutes) =>
        (point * (1 + 0.04f * MathF.Cos(flutes * MathF.Atan2(point.Z, point.X)))).WithY(point.Y);

    /// <summary>Paints by height, from a colour at the foot to one at the top.</summary>
    public static Shape Baked(this Shape piece, Color foot, Color top, float height) =>
        piece.Paint(point => Color.Lerp(foot, top, Math.Clamp(point.Y / height, 0, 1)));

    /// <summary>Slabs of one outline on top of one another.</summary>
    public static Shape Layers(Corner[] outline, params (Color Color, float Height)[] layers)
    {
        const float overlap = 0.08f;
        var (stack, top) = (new Shape(), layers.Sum(static layer => layer.Height - overlap));

        // From above, the upper ones hide the lower: whoever draws them first needn't paint what they hide.
        foreach (var (color, height) in layers.Reverse())
        {
            top -= height - overlap;
            stack.Add(Shape.Extrude(outline, height, MathF.Min(0.25f, height / 3)).Paint(color).Move(0, top + height / 2, 0));
        }
        return stack;
    }

    /// <summary>Thin strips of omelette, strewn over a round.</summary>
    public static Shape EggStrips(float radius) => Shape.Many(3, i =>
        Bit(Sunshine.Lighter(0.18f * i), 1.1f, 0.18f, 0.2f).Strewn(34, radius, seed: i));

    /// <summary>A sheet of dough or omelette, half of it cut into strips.</summary>
    public static Shape HalfInStrips(Color color) => Shape.Box(6.5f, 1.5f, 11, 0.3f).Paint(color).Move(3.4f, 0.75f, 0)
        .Add(Shape.Many(7, i => Shape.Box(0.75f, 0.9f, 11, 0.3f).Paint(color.Lighter(0.3f * (i % 2)))
            .Turn(0, 5 - 10 * Shape.Jitter(i), 0).Move(-0.5f - 0.98f * i, 0.45f, 0.9f * Shape.Jitter(i, 1))));

    public static Corner[] Round(float radius) => Outline.Polar(36, _ => radius);

    /// <summary>A slice of a round, or a round that lacks one. Its tip is the origin and its middle points along −z.</summary>
    public static Corner[] Sector(float radius, int degrees) =>
    [
        (0, 0, 0.2f),
        .. Enumerable.Range(0, degrees / 10 + 1).Select(i => MathF.SinCos(float.DegreesToRadians(270 - degrees / 2f + 10 * i)))
            .Select(at => new Corner(radius * at.Cos, radius * at.Sin)),
    ];

    /// <summary>Its tip points at the player.</summary>
    public static Corner[] Heart(float size) =>
    [
        (0, size, 0.2f * size), (-1.25f * size, -0.3f * size, 0.6f * size), (-0.55f * size, -1.1f * size, 0.5f * size),
            (0, -0.5f * size),
        (0.55f * size, -1.1f * size, 0.5f * size), (1.25f * size, -0.3f * size, 0.6f * size),
    ];

    /// <summary>Three pancakes, 4.9 high.</summary>
    public static Shape PancakeStack() => Shape.Many(3, i =>
        Shape.Lathe((0, 0, 0, Golden), (6.8f, 0, 0.7f, Butter), (6.8f, 1.6f, 0.7f), (5.6f, 1.65f, 0, Crust), (0, 1.7f))
            .At(0.3f * (i % 2), 0, 1.6f * i));

    /// <summary>Turned out of its mould, with caramel on top; 5.8 high and 11.6 wide.</summary>
    public static Shape Pudding() => Shape.Lathe(
        (0, 0, 0, Sunshine), (5.8f, 0, 0.5f), (4.6f, 4.4f), (4.55f, 4.7f, 0, Gravy), (4.3f, 5.8f, 0.6f), (0, 5.8f));

    /// <summary>A round of melted chocolate, 1.2 high.</summary>
    public static Shape ChocolateDrop(Color color) =>
        Shape.Lathe(32, (0, 0), (2.7f, 0, 0.5f), (2.5f, 1.1f, 0.5f), (0, 1.2f)).Paint(color);

    /// <summary>Of pink chocolate, standing and leaning back a little.</summary>
    public static Shape ChocolateHeart() => Layers(Heart(1.5f), (Rose, 0.7f)).Turn(66, 0, 0).Move(0, 1.2f, 0);

    /// <summary>Two eyes and a smile, flat on y = 0.</summary>
    public static Shape Smile(Color color, float size) =>
        Shape.Ball(0.2f, 0.12f, 0.26f, segments: 10).Move(0.6f, 0, -0.4f).AndMirrored()
        .Add(Shape.Sweep([new(-0.7f, 0, 0.3f), new(0, 0, 0.7f), new(0.7f, 0, 0.3f)], _ => 0.12f, 1, 8, 6)).Scale(size)
        .Paint(color);

    public static Shape Shrimp() => Shape.Sweep(
            [new(1.3f, 0, -0.9f), new(1.4f, 0, 0.7f), new(0, 0, 1.5f), new(-1.3f, 0, 0.6f), new(-1.3f, 0, -0.6f)],
            along => 0.85f - 0.5f * along + 0.06f * MathF.Sin(38 * along), 0.9f, 24, 8)
        .Paint(point => Color.Lerp(Coral, Fat, 0.4f + 0.4f * MathF.Sin(9 * MathF.Atan2(point.Z, point.X))))
        .Add(ShrimpTail().Scale(0.6f).Move(-1.3f, 0, -0.7f)).Move(0, 0.7f, 0);

    /// <summary>It stands upright, open at the top.</summary>
    public static Shape CrabClaw() => Shape.Ball(0.85f, 1.2f, 0.6f).Move(0, 1.2f, 0)
        .Add(Shape.Sweep([new(0.4f, 1.6f, 0), new(1, 2.6f, 0), new(0.35f, 3.5f, 0)], along => 0.5f - 0.35f * along))
        .Add(Shape.Sweep([new(-0.4f, 1.8f, 0), new(-0.75f, 2.5f, 0), new(-0.2f, 3.1f, 0)], along => 0.38f - 0.25f * along))
        .Baked(Tangerine, Tomato, 1.4f);

    /// <summary>A piece out of a leg, red on top.</summary>
    public static Shape CrabMeat() => Detail.Coarse(() => Shape.Capsule(new(-1, 0, 0), new(1, 0, 0), 0.52f)
        .Paint(point => point.Y > 0.1f ? Coral : Cream));

    /// <summary>Its tail points up and away from the player.</summary>
    public static Shape Tempura() => Tempura(Fritter.Shrimp).Turn(14, -90, 0).Move(0, 2.1f, 0);

    /// <summary>Anything fried in batter, around its origin.</summary>
    public static Shape Tempura(Fritter food) => food.Coat()
        .Paint(point => Color.Lerp(Golden, Butter, 0.5f + 0.5f * MathF.Sin(5 * point.X) * point.Y)).Add(food.Bare!());

    /// <summary>Slices of raw salmon, wound into a rose.</summary>
    public static Shape SalmonRose() => Shape.Many(9, i => Shape.Ball(1.5f, 1.35f, 0.3f, segments: 14)
            .Paint(point => Color.Lerp(Salmon, Fat, point.Y > 0.8f ? 0.7f : 0))
            .Turn(-12 - 5 * i, 0, 0).Move(0, 1.1f - 0.06f * i, 0.5f + 0.18f * i).Turn(0, 137 * i, 0))
        .Add(Blob(Salmon, 0.9f, 1.1f, 0.9f));

    /// <summary>Cut out of a sheet of omelette.</summary>
    public static Shape EggStar() => Layers(Outline.Star(5, 1.6f, 0.95f, 0.25f), (Sunshine, 0.6f)).Add(Disc(Yolk, 0.5f, 0.75f));

    public static Color TunaRed => Cherry.Darker(0.12f);

    public static Color MincedMeat => Color.Lerp(MeatRaw, MeatRawSpots, 0.35f);

    /// <summary>A lump of mince around the origin, kneaded with onions and herbs.</summary>
    public static Shape SeasonedMince(Vector3 radii, int specks, float speckSize = 1) =>
        Shape.Ball(radii.X, radii.Y, radii.Z).Paint(MincedMeat)
            .Add(Speck(Butter).Scale(speckSize).OverBall(5 * specks / 8, radii, 0.1f))
            .Add(Speck(DarkLeaf).Scale(speckSize).OverBall(3 * specks / 8, radii, 0.1f).Scale(-1, 1, 1));

    public static Shape Speck(Color color) => Shape.Ball(0.32f, 0.2f, 0.28f, 3, 6).Paint(color);

    /// <summary>By number, the knobs of the picks.</summary>
    public static readonly Color[] PickColors = [Coral, Sunshine, Sky];

    /// <summary>A wooden pick with a coloured knob, 5 long, with its tip at the origin.</summary>
    public static Shape Pick(int number) => Shape.Capsule(Vector3.Zero, new(0, 4.6f, 0), 0.12f, 0.24f).Paint(Wood)
        .Add(Shape.Ball(0.7f, 0.7f, 0.7f, segments: 14).Paint(PickColors[number % PickColors.Length]).Move(0, 4.6f, 0));

    public static Shape Clam(Color shell) => Blob(shell, 1.2f, 0.35f, 1.5f).Add(Blob(Salmon, 0.7f, 0.3f, 0.9f).Move(0, 0.4f, 0))
        .Add(Blob(shell, 1.2f, 0.25f, 1.5f).Move(0, 0, 1.4f).Turn(-50, 0, 0).Move(0, 0.3f, -1.4f));

    public static Shape HalfEgg() => Blob(Cream, 1.6f, 0.7f, 2.1f, 2.5f).Add(Blob(Yolk, 0.95f, 0.25f, 1).Move(0, 1.1f, 0.2f));

    /// <summary>Ice cream as it comes out of the scoop, with a ragged skirt.</summary>
    public static Shape Scoop(Color flavour) =>
        Blob(flavour, 2.8f, 2.5f, 2.8f).Add(Shape.Torus(2.6f, 0.55f).Craggy().Paint(flavour).Move(0, 1.4f, 0)).Move(0, -0.6f, 0);

    public static Color MintCream => Mint.Lighter(0.25f);

    /// <summary>A paper with its sponge and a swirl of cream. What goes on top sits at y = 7.3.</summary>
    /// <param name="flavour">From 0 to 2.</param>
    public static Shape CreamCupcake(int flavour) => Bakery.CupcakeSide(flavour == 1 ? Rose : Sky)
        .Add(SoftSwirl.Whole(flavour switch { 0 => Rose, 1 => Cream, _ => MintCream }).Scale(0.66f, 0.42f, 0.66f)
            .Move(0, 4.1f, 0))
        .Add(Sprinkles(2.2f, 1.4f).Move(0, 5.9f, 0));

    /// <summary>A cherry, a star, a strawberry, a heart, a bear or a slice of lemon, about 3 wide.</summary>
    public static Shape CupcakeTopping(int kind) => kind switch
    {
        0 => Blob(Cherry, 1.15f, 1.1f, 1.15f)
            .Add(Shape.Sweep([new(0, 2, 0), new(0.3f, 3, 0), new(1, 3.9f, 0)], 0.13f).Paint(DarkLeaf)),
        1 => Layers(Outline.Star(5, 2, 1.1f, 0.3f), (Golden, 0.7f))
            .Add(Layers(Outline.Star(5, 1.4f, 0.75f, 0.25f), (Sunshine, 0.3f)).Move(0, 0.62f, 0))
            .Turn(74, 0, 0).Move(0, 1.4f, 0),
        2 => Berry().Scale(1.05f),
        3 => Layers(Heart(1.5f), (Chocolate, 0.8f)).Turn(74, 0, 0).Move(0, 1.3f, 0),
        4 => Bear(),
        _ => Foods.Lemon.Slice().Scale(0.62f).Turn(70, 0, 0).Move(0, 1.6f, 0),
    };

    public static Shape Sprinkle(int index) =>
        Shape.Ball(0.4f, 0.14f, 0.14f, segments: 4).Paint((index % 3) switch { 0 => Sunshine, 1 => Sky, _ => Cherry });

    public static Shape Sprinkles(float radius, float dome) => Shape.Many(3, i => Sprinkle(i).Strewn(6, radius, dome, i));

    /// <summary>A mountain of shaved ice, 6 in radius and 6.6 high, whose top has drunk the syrup.</summary>
    public static Shape IceWithSyrup(Color syrup) => Dome(Color.White, 6, 6.6f).Craggy(0.14f).Paint(point =>
        Color.Lerp(Color.White, syrup, Math.Clamp((point.Y - 3 + 0.8f * MathF.Sin(1.6f * point.X)) / 2.6f, 0, 1)));

    /// <summary>A pizza of 9.6 in radius with its sauce and cheese, ready for toppings at y = 1.2.</summary>
    public static Shape PizzaBase(float done = 1) => PizzaRim(done)
        .Add(Disc(Tomato, 8.4f, 0.9f)).Add(Pool(Butter, 6.6f).Move(0, 0.72f, 0))
        .Add(Shape.Many(3, i => Bit(Butter.Darker(0.1f).Lighter(0.25f * i), 0.85f, 0.15f, 0.2f).Strewn(40, 7.5f, 0.14f, i))
            .Move(0, 1.05f, 0));

    /// <summary>Three sheets of sponge with cream and strawberries between them, 7.8 high.</summary>
    public static Shape StrawberrySponge(float radius) => Layers(
        Round(radius), (SpongeDough, 1.78f), (Cream, 0.78f), (Tomato, 0.73f), (SpongeDough, 1.78f), (Cream, 0.78f), (Tomato, 0.73f),
        (SpongeDough, 1.78f));

    /// <summary>A sheet of sponge rolled up around chocolate cream. It lies along x.</summary>
    public static Shape SpongeRoll(float radius, float length)
    {
        const int steps = 18;
        var spiral = Enumerable.Range(1, steps).Select(i =>
            Rotations.Euler(0, 720f * i / steps, 0) * new Vector3(0, 0, (radius - 0.8f) * i / steps));
        var end = Shape.Cylinder(radius - 0.35f, 0.3f, 0.1f, 40).Paint(SpongeDough).Move(0, -0.2f, 0)
            .Add(Shape.Sweep([.. spiral], _ => 0.3f, flatness: 0.4f).Paint(Chocolate).Move(0, 0.08f, 0));
        return Shape.Cylinder(radius, length, 0.4f, 40).Paint(SpongeSkin).Move(0, -length / 2, 0).Turn(0, 0, 90)
            .Add(end.Turn(0, 0, -90).Move(length / 2, 0, 0).AndMirrored()).Move(0, radius, 0);
    }

    /// <summary>The side on which sponge was baked.</summary>
    public static Color SpongeSkin => Color.Lerp(SpongeDough, Grain, 0.55f);

    public static Color SpongeDough => Color.Lerp(Butter, Dough, 0.45f);

    public static Color CrepeDough => Color.Lerp(Butter, Dough, 0.5f);

    /// <summary>The lower half, with its cut face at y = 1.8.</summary>
    public static Shape BagelHalf() => Shape.Lathe(40, (1.3f, 1, 0, Crust), (1.9f, 0, 0.8f), (4, 0, 1), (4.7f, 1.3f, 0.6f, Golden),
        (4.5f, 1.8f, 0.15f), (4.3f, 1.8f, 0, SpongeDough), (1.6f, 1.8f), (1.4f, 1.8f, 0.1f, Golden), (1.3f, 1));

    public static Shape BagelTop() => BagelHalf().Scale(1, -1, 1).Move(0, 1.8f, 0)
        .Add(Bit(Cream, 0.3f, 0.12f, 0.18f).Ring(13, 2.5f, 1.78f)).Add(Bit(Cream, 0.3f, 0.12f, 0.18f).Ring(17, 3.5f, 1.75f));

    /// <summary>The layers of a mousse cake before the cream goes on: biscuit, lemon and mousse.</summary>
    public static readonly (Color Color, float Height)[] LemonMousse = [(Crust, 0.9f), (Lemon, 0.4f), (Lemon.Lighter(0.5f), 2.6f)];

    /// <summary>A slice that stands on a cake and leans back.</summary>
    public static Shape LeaningLemon() => Foods.Lemon.Slice().Scale(0.85f).Turn(62, 0, 0);

    /// <summary>One of the thin slices of lemon that cover a biscuit base of 9 in radius, in two rings.</summary>
    public static Shape LemonOnBase(int i)
    {
        var (angle, distance) = i < LemonsInOuterRing ? (360f / LemonsInOuterRing * i, 6.1f) : (60 + 90 * i, 2.4f);
        return Foods.Lemon.Slice(0.35f).Scale(1.02f, 0.8f, 1.02f).Turn(5, 0, 0)
            .Move(0, 0.28f + 0.05f * (i % 3), distance).Turn(0, angle, 0);
    }

    /// <summary>Raw, with room for the sauce at y = 0.6.</summary>
    public static Shape PizzaDough() => PizzaRim(0).Add(Disc(Color.Lerp(Flour, Dough, 0.55f), 8.4f, 0.6f));

    /// <summary>A slice with its flecks of fat.</summary>
    public static Shape Salami() => Disc(Cherry.Darker(0.2f), 1.35f, 0.3f)
        .Add(Shape.Ball(0.2f, 0.04f, 0.2f, segments: 6).Paint(Fat).Strewn(6, 1).Move(0, 0.29f, 0));

    /// <summary>Of a red onion.</summary>
    public static Shape OnionRing() => Shape.Torus(1.1f, 0.24f).Paint(Color.Lerp(Aubergine, Cherry, 0.4f))
        .Add(Shape.Torus(0.92f, 0.22f).Paint(OnionFlesh)).Move(0, 0.22f, 0);

    public static Shape Mozzarella() => Blob(Cream, 1.15f, 0.45f, 1.05f, 2.5f).Wobble(0.06f)
        .Paint(point => Color.Lerp(Cream.Darker(0.2f), Cream, Maths.SmoothStep(1.2f, 0.75f, point.WithY(0).Length())))
        .Add(Bit(Pea, 0.42f, 0.08f, 0.24f).Turn(0, 30, 0).Move(0.1f, 0.88f, 0));

    public static Shape SquidRing() => Shape.Torus(1, 0.42f).Scale(1, 0.9f, 1).Paint(Cream.Darker(0.05f)).Move(0, 0.38f, 0);

    /// <summary>A nut or a dried fruit for a chocolate, about 1.5 wide.</summary>
    public static Shape DriedTopping(int kind) => kind switch
    {
        0 => Blob(Grain, 0.6f, 0.45f, 1),
        1 => Blob(Cocoa.Lighter(0.25f), 0.7f, 0.5f, 0.7f),
        2 => Blob(Cherry, 0.6f, 0.4f, 0.6f),
        3 => Blob(Tangerine, 0.5f, 0.4f, 0.8f),
        4 => Blob(Pea, 0.4f, 0.4f, 0.75f).Add(Blob(Aubergine, 0.25f, 0.2f, 0.5f).Move(0.25f, 0.4f, 0)),
        5 => Blob(Aubergine.Darker(0.2f), 0.55f, 0.4f, 0.75f).Craggy(0.1f),
        6 => Layers(Outline.Star(5, 0.95f, 0.6f, 0.2f), (Sunshine, 0.45f)),
        _ => Blob(Butter, 0.9f, 0.35f, 0.45f).Add(Blob(Butter.Darker(0.15f), 0.45f, 0.35f, 0.75f)),
    };

    /// <summary>A pink fish cake with a white heart.</summary>
    public static Shape FishCake() => Layers(Outline.Star(8, 1.6f, 1.25f, 0.25f), (Rose, 0.5f)).Add(Disc(Cream, 0.8f, 0.6f));

    public static Shape SpringOnion(float radius) => Shape.Torus(0.36f, 0.14f, 8).Paint(Leaf).Strewn(9, radius, 0.3f);

    /// <summary>A slice of roast, rosy within.</summary>
    public static Shape RoastSlice() => Shape.Lathe(24, (0, 0, 0, MeatDoneSpots), (2.7f, 0, 0.2f), (2.7f, 0.6f, 0.2f),
        (2.3f, 0.6f, 0, MeatHalf), (1.8f, 0.6f, 0, MeatRaw), (0, 0.6f)).Scale(1, 1, 0.8f);

    /// <summary>Tuna, squid in a band of seaweed, or sweet shrimp on a lump of rice.</summary>
    public static Shape Nigiri(int kind) => NigiriRice().Add(NigiriTopping(kind, isShaped: true));

    /// <summary>At which the topping lies.</summary>
    public const float NigiriHeight = 1.95f;

    public static Shape NigiriRice() => Blob(Cream, 1.6f, 1.05f, 2.5f, 2.8f).Craggy(0.06f)
        .Add(Bit(Cream.Darker(0.14f), 0.36f, 0.15f, 0.17f).OverBall(56, new(1.56f, 1, 2.45f), -0.5f).Move(0, 1.05f, 0));

    /// <summary>It lies on the rice: flat at first, and then pressed around it.</summary>
    public static Shape NigiriTopping(int kind, bool isShaped)
    {
        var color = kind switch { 0 => TunaRed, 1 => Cream.Darker(0.06f), _ => Coral.Lighter(0.25f) };
        var slice = Blob(color, 1.38f, 0.42f, 3, 3.5f).Add(kind switch
        {
            0 => Stripes(4, 1.1f, 20, color.Lighter(0.6f)),
            1 => Stripes(5, 0.9f, 0, Color.Lerp(Cream, Lilac, 0.3f)),
            _ => Stripes(5, 0.95f, 0, Fat).Add(ShrimpTail().Scale(1.15f, 1, 1).Move(0, 0.4f, -2.6f)),
        });
        slice.Deform(point => point + Vector3.UnitY * (NigiriHeight - (isShaped ? 0.09f * point.Z * point.Z : 0)));
        return isShaped && kind == 1 ? slice.Add(Block(Seaweed, 3.5f, NigiriHeight + 1.05f, 0.9f)) : slice;

        static Shape Stripes(int count, float spacing, float turn, Color color) => Shape.Many(count, i =>
            Shape.Box(2.2f, 0.12f, 0.14f).Paint(color).At(0, spacing * (i - (count - 1) / 2f), 0.8f, turn));
    }

    public static Shape Maki(Color filling) => Disc(Seaweed, 1.7f, 2.2f).Add(Disc(Cream, 1.4f, 2.4f))
        .Add(Disc(filling, 0.65f, 2.55f));

    /// <summary>A stick along x through so many pieces.</summary>
    public static Shape Skewer(int count, float spacing, Func<int, Shape> piece) =>
        Shape.Many(count, i => piece(i).Move(spacing * ((count - 1) / 2f - i) + 1.2f, 0, 0))
            .Add(Shape.Capsule(new(-9, 1.2f, 0), new(7.6f, 1.2f, 0), 0.22f).Paint(Wood));

    /// <summary>One of those on a cherry pie, of which some are darker.</summary>
    public static Shape PieCherry(int number, float size = 1) =>
        Blob(number % 3 == 0 ? Cherry : Cherry.Darker(0.25f), 1.2f * size, 1.1f * size, 1.2f * size)
            .Add(Bit(Color.White, 0.28f, 0.12f, 0.2f).Move(0.5f, 1.95f, 0.3f).Scale(size));

    public static Shape ChickenBurger() => Stacked((BunFoot(), 1.6f), (Lettuce(5.8f), 0.6f), (HamSlices(), 0.6f),
        (ChickenSteak(), 1.9f), (BunTop(), 0));

    public static Shape BeefBurger() => Stacked((BunFoot(), 1.6f), (Lettuce(5.8f), 0.4f), (CheesyPatty(), 2.2f),
        (TomatoSlices(), 0.7f), (BunTop(), 0));

    /// <summary>Layers on one another, each with the height at which the next one begins.</summary>
    static Shape Stacked(params (Shape Layer, float Height)[] layers)
    {
        var (stack, y) = (new Shape(), 0f);
        foreach (var (layer, height) in layers)
        {
            stack.Add(layer.Move(0, y, 0));
            y += height;
        }
        return stack;
    }

    public static Shape BunFoot() => Disc(Golden.Lighter(0.25f), 5, 1.6f).Add(Disc(EggCream, 4.6f, 1.65f));

    public static Shape BunTop() => Shape.Lathe((0, 0), (5.3f, 0, 0.6f), (4.6f, 3.4f, 3), (0, 3.6f)).Baked(Dough, Crust, 2.6f)
        .Add(Bit(Cream, 0.28f, 0.1f, 0.16f).Strewn(18, 3.3f, 0.4f).Move(0, 3.25f, 0));

    public static Shape CheesyPatty() => Blob(MeatDoneSpots, 5.3f, 1, 5.3f, 3).Craggy(0.1f)
        .Add(Shape.Ball(4.5f, 0.18f, 4.5f, squareness: 9, segments: 32).Paint(Yolk)
            .Deform(point => point.WithY(point.Y + 2.25f - 0.0016f * point.WithY(0).LengthSquared() * point.WithY(0).LengthSquared() / 3))
            .Turn(0, 35, 0));

    /// <summary>Fried in its skin and glazed, with mayonnaise.</summary>
    public static Shape ChickenSteak() => Blob(Crust, 5.5f, 0.95f, 4.9f, 2.5f).Wobble(0.05f, 3).Craggy(0.16f)
        .Add(Coat(Gravy.Lighter(0.12f), 5.5f, 0.95f, 4.9f, 2.5f, cover: 0.5f, runs: 0.5f))
        .Add(Drizzle(Cream, 7.4f, 4.4f, 0.2f, 0.3f).Move(0, 2.3f, 0));

    public static Shape TomatoSlices() => Foods.Tomato.Slice(0.7f).Scale(0.78f, 1, 0.78f).Turn(4, 0, 0).Ring(3, 2.5f, 0.45f);

    /// <summary>Pink, with a pale rim of fat.</summary>
    public static Shape HamSlices() => Disc(Fat, 3.6f, 0.3f).Add(Disc(Rose.Darker(0.06f), 3.3f, 0.36f)).Turn(4, 0, 0).Ring(3, 2, 0.25f);

    /// <summary>Cut as thin as paper, so that it lies in waves.</summary>
    public static Shape RawHamSlices() =>
        new Layer(7.4f, 6, 0.3f, RawHam) { Roundness = 1, Rim = Fat, Fineness = new(1.1f) }.ToShape()
            .Deform(point => point + new Vector3(0, 0.25f + 0.2f * MathF.Sin(1.6f * point.X + 0.6f * point.Z), 0))
            .Turn(5, 0, 0).Ring(3, 1.9f, 0.2f);

    /// <summary>Standing in a red box.</summary>
    public static Shape Fries() => Shape.Lathe((0, 0), (3, 0, 0.4f), (4, 5.5f, 0.2f), (3.7f, 5.5f), (0, 4)).Deform(Shape.Squared)
        .Scale(1, 1, 0.65f).Paint(Cherry)
        .Add(Shape.Many(15, i => Chip().Scale(1.5f, 1, 1).Turn(0, 0, 90 - 5 * (i % 5 - 2))
            .Move(1.35f * (i % 5 - 2) + 0.4f, 5 + 1.6f * Shape.Jitter(i), 1.2f * (i / 5 - 1))))
        .Add(Layers(Outline.Star(5, 1.5f, 0.8f, 0.2f), (Sunshine, 0.4f)).Turn(96, 0, 0).Move(0, 2.9f, 2.3f));

    /// <summary>The head of a little bear made of biscuit.</summary>
    static Shape Bear() => Blob(Golden, 1.5f, 1.35f, 1.1f)
        .Add(Blob(Golden, 0.55f, 0.55f, 0.4f).Move(1.05f, 1.9f, 0).AndMirrored())
        .Add(Blob(Cream, 0.65f, 0.45f, 0.4f).Move(0, 0.55f, 0.85f)).Add(Bit(Text, 0.2f, 0.15f, 0.12f).Move(0, 1.2f, 1.25f))
        .Add(Bit(Text, 0.16f, 0.2f, 0.12f).Move(0.6f, 1.65f, 0.9f).AndMirrored());

    /// <summary>Puffed up more in some places than in others.</summary>
    static Shape PizzaRim(float done) => Shape.Torus(8.6f, 1).Move(0, 0.9f, 0).Deform(point =>
        {
            float angle = MathF.Atan2(point.Z, point.X);
            float puff = 1 + 0.14f * MathF.Sin(5 * angle) + 0.1f * MathF.Sin(8 * angle + 1);
            return new(point.X * (1 + 0.012f * MathF.Sin(3 * angle)), point.Y * puff, point.Z * (1 + 0.012f * MathF.Sin(3 * angle)));
        })
        .Baked(Color.Lerp(Dough.Darker(0.08f), Dough, done), Color.Lerp(Color.Lerp(Dough, Butter, 0.3f), Golden, done), 1.6f);

    public static Shape ShrimpTail() =>
        Shape.Ball(0.55f, 0.2f, 1.3f, segments: 10).Paint(Tomato).Move(0, 0, -1).Turn(0, 22, 0).AndMirrored();
}
