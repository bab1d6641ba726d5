using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

/// <summary>
/// What comes out of an oven, both as it goes in (0) and baked (1): the dishes are made of it, and <see cref="Baking"/> shows all
/// between. Everything rests on y = 0 and keeps its corners, so sizes change only after modelling.
/// </summary>
public static class Bakery
{
    /// <summary>The height at which an éclair is cut open.</summary>
    public const float EclairCut = 1.5f;

    /// <summary>The colours in which macarons are baked.</summary>
    public static Color[] MacaronColors =>
        [Rose, Pea.Lighter(0.4f), Sunshine.Lighter(0.1f), Lilac.Lighter(0.15f), Sky.Lighter(0.1f)];

    /// <summary>Darker than the creams that come onto it.</summary>
    public static Color EclairCrumb => Color.Lerp(Palette.Dough, Golden, 0.55f);

    static Color Batter => Butter.Lighter(0.35f);

    /// <summary>Piped in eight ribs around a stalk, 4.8 wide.</summary>
    public static Shape PumpkinCake(float done) => PipedPumpkin(done).Add(PumpkinStalk(done));

    public static Shape PumpkinStalk(float done) => Disc(DarkLeaf, 0.4f, 4).Scale(1, Rising(0.72f, done), 1);

    public static Shape PipedPumpkin(float done) => Shape.Ball(2.4f, 1.8f, 2.4f, segments: 32).Deform(point =>
            (point * (0.84f + 0.16f * Rib(point))).WithY(point.Y))
        .Paint(point => Color.Lerp(Carrot.Darker(0.25f - 0.15f * done),
            Color.Lerp(CarrotCore.Lighter(0.3f), Color.Lerp(Yolk, Crust, 0.3f), done),
            Rib(point) * Maths.Clamp01(0.45f + 0.4f * point.Y)))
        .Move(0, 1.8f, 0).Scale(1, Rising(0.72f, done), 1);

    /// <summary>Its sponge begins at y = 2.2.</summary>
    public static Shape CupcakePaper() =>
        Shape.Lathe(48, (0, 0), (2.3f, 0, 0.2f), (3.1f, 3), (2.9f, 3), (2.2f, 0.3f), (0, 0.3f))
        .Deform(point => Fluted(point, 12));

    /// <summary>All that is to be seen of a baked cupcake whose top is covered.</summary>
    public static Shape CupcakeSide(Color paper) =>
        Shape.Lathe(24, (2.3f, 0), (3.1f, 3)).Deform(point => Fluted(point, 12)).Paint(paper)
        .Add(Shape.Lathe(28, (2.2f, 0.3f), (3.75f, 1.35f, 0.75f), (2.2f, 2.4f)).Baked(Crust, Golden.Lighter(0.1f), 2.2f)
            .Move(0, 2.2f, 0));

    public static Shape CupcakeSponge(float done) => Blob(Color.White, 3.3f, 1.35f, 3.3f)
        .Baked(Color.Lerp(Batter, Crust, done), Color.Lerp(Batter, Golden.Lighter(0.1f), done), 2.2f)
        .Scale(Rising(0.84f, done), Rising(0.2f, done), Rising(0.84f, done)).Move(0, 2.2f, 0);

    /// <summary>A small apple pie, 6 in radius: two rounds of dough, pressed together with a fork.</summary>
    public static Shape HandPie(float done) => Shape.Ball(4.9f, 1.9f, 4.9f, squareness: 2.3f)
        .Add(Shape.Cylinder(6, 0.9f, 0.4f, 96).Deform(Forked).Move(0, -0.8f, 0))
        .Deform(point => point.WithY(MathF.Max(point.Y, -0.8f)))
        .Baked(Color.Lerp(Dough, Crust, done), Color.Lerp(Flour.Lighter(0.3f), Golden.Lighter(0.1f), done), 1.5f)
        .Add(Bit(Color.Lerp(Grain, Crust.Darker(0.35f), done), 0.22f, 0.12f, 1).Turn(0, 25, 0).Row(3, 1.7f)
            .Move(0, 1.86f, 0))
        .Move(0, 0.8f, 0).Scale(1, Rising(0.75f, done), 1);

    /// <summary>Brushed with egg, which becomes its crust.</summary>
    public static Shape BrushedHandPie(float done) =>
        HandPie(done).Paint((_, color) => Color.Lerp(color, Yolk, 0.62f * (1 - done)));

    /// <summary>In white, to be tinted. In the oven it grows its frilly foot.</summary>
    public static Shape MacaronShell(float done)
    {
        var dome = Color.White.Darker(0.12f);
        var shell = Shape.Lathe(32, (0, 0), (2.8f, 0, 0.2f), (2.9f, 0.55f, 0.2f), (2.7f, 0.6f, 0, dome), (2.75f, 1.8f, 1.2f),
            (0, 2));
        return done > 0
            ? shell.Deform(point => point.Y is > 0 and < 0.6f ? Fluted(point, 16) : point)
            : shell.Paint(dome).Deform(point => (point * 0.95f).WithY(point.Y < 0.6f ? 0.3f * point.Y : 0.6f * point.Y));
    }

    /// <summary>Slices of potato in cream, within a radius of 8.4.</summary>
    public static Shape Gratin(float done)
    {
        var (cream, potato) = (Butter.Lighter(0.75f - 0.35f * done), Color.Lerp(PotatoFlesh.Lighter(0.4f), Butter, done));
        Shape Slices(float radius, Color edge) =>
            Disc(potato, radius, 0.5f).Turn(0, 0, 16).Baked(potato, Color.Lerp(potato, edge, done), 0.9f);
        return Broth(cream).Add(Slices(1.9f, Crust).Ring(14, 6, 0.1f)).Add(Slices(1.8f, Golden).Ring(7, 2.5f, 0.3f))
            .Add(Herbs(26, 6.6f).Move(0, 1.1f, 0));
    }

    /// <summary>With salami, onions and mozzarella, which melts. It is 9.6 in radius.</summary>
    public static Shape ToppedPizza(float done) => PizzaBase(done).Add(Salami().Scale(1.2f).Ring(5, 5.6f, 1.25f))
        .Add(OnionRing().Ring(5, 5.8f, 1.25f).Turn(0, 36, 0))
        .Add(Mozzarella().Scale(Rising(0.9f, done, 1.1f), Rising(1.25f, done), Rising(0.9f, done, 1.1f)).Ring(5, 2.7f, 1.2f)
            .Turn(0, 36, 0))
        .Add(Blob(Color.Lerp(Butter, Crust, done), 0.75f, 0.14f, 0.5f).Scale(Rising(0.3f, done), 1, Rising(0.3f, done))
            .Strewn(18, 7.4f, seed: 3).Move(0, 1.1f, 0));

    /// <summary>A pound cake, 9 × 5.5 × 6. It tears open along its top.</summary>
    public static Shape Loaf(float done) => Block(Color.Lerp(Batter, Crust, done), 9, 4.2f, 6)
        .Add(Blob(Color.Lerp(Batter, Golden, done), 4.5f, 1.8f, 3, 2.6f).Scale(1, Rising(0.18f, done), 1)
            .Move(0, Rising(3.7f, done, 2.4f), 0))
        .Scale(1, Rising(0.8f, done), 1)
        .Add(Blob(Butter, 3.5f, 0.5f, 0.55f).Scale(Rising(0.3f, done), 1, Rising(0.2f, done))
            .Move(0, Rising(2.6f, done, 5.35f), 0.2f));

    /// <summary>A strip of dough, wound into a horn that opens wide towards +z.</summary>
    public static Shape Horn(float done) => Detail.Coarse(() => Shape.Many(5, i =>
            (i == 0 ? Shape.Torus(2.5f, 0.55f).Scale(1, 2.1f, 1) : Shape.Torus(1.9f - 0.42f * i, 1.15f - 0.06f * i))
            .Turn(90, 8, 0).Move(0, 3 - 0.4f * i, 3 - 1.8f * i)))
        .Baked(Color.Lerp(RolledDough.Buttery, Dough, done), Color.Lerp(RolledDough.Buttery.Lighter(0.35f), Crust, done), 5)
        .Add(Shape.Ball(2.3f, 2.3f, 0.3f).Paint(Color.Lerp(RolledDough.Buttery, Crust, done).Darker(0.2f)).Move(0, 3, 2.9f))
        .Scale(Rising(0.86f, done), Rising(0.86f, done), 1);

    /// <summary>What the dough of a horn is wound around: a cone of metal, 8.4 high, that stands on its open end.</summary>
    public static Shape HornMould() => Shape.Lathe(
        (0, 0.4f, 0, Burner), (1.5f, 0.1f), (1.5f, 0, 0, Steel), (1.9f, 0, 0.1f), (0.5f, 8.2f, 0.3f), (0, 8.4f));

    /// <summary>The same where it lies in its <see cref="Horn"/>.</summary>
    public static Shape HornMouldInside() => HornMould().Turn(-102, 0, 0).Move(0, 3.3f, 4.7f);

    /// <summary>An oblong dish, 30 × 19 and 4.8 high, with sauce up to a height.</summary>
    public static Shape LasagneDish(float filled) => Shape.Lathe(40, (0, 0, 0, Mint), (8.8f, 0, 1), (9.6f, 4.8f, 0.35f),
            (8.8f, 4.8f, 0.35f, Enamel), (8.4f, filled, 0, Tomato), (0, filled))
        .Deform(Shape.Squared).Scale(1.56f, 1, 1);

    /// <summary>The cheese on a slab of this size: grated, then melted.</summary>
    public static Shape CheeseTop(float width, float depth, float done)
    {
        Vector3 Place(int i, int seed) =>
            new((Shape.Jitter(i, seed) - 0.5f) * (width - 1.6f), 0.9f, (Shape.Jitter(i, seed + 1) - 0.5f) * (depth - 1.4f));
        int shreds = (int)(0.7f * width * depth);
        return Layers(Outline.Rectangle(width, depth, 0.8f), (Color.Lerp(Cream, Sunshine, done), 0.9f))
            .Add(Shape.Many(shreds, i => Bit(Color.Lerp(Butter, Yolk.Lighter(0.2f), done), 0.9f, 0.24f, 0.22f)
                .Scale(1, Rising(1.6f, done, 0.35f), Rising(1, done, 2.4f)).Turn(0, 360 * Shape.Jitter(i, 5), 0)
                .Move(Place(i, 1))))
            .Add(Shape.Many(shreds / 8, i => Blob(Color.Lerp(Butter, Crust, done), 0.9f, 0.1f, 0.6f)
                .Scale(Rising(0.3f, done), 1, Rising(0.3f, done)).Turn(0, 360 * Shape.Jitter(i, 6), 0).Move(Place(i, 3))));
    }

    /// <summary>A pie's crust with something flat in it, 2.7 high and 8.2 in radius.</summary>
    public static Shape PieShell(Color filling, float done = 1) => Shape.Lathe((0, 0), (7, 0, 0.4f), (8.2f, 2.4f), (0, 2.4f))
        .Paint(Color.Lerp(Dough, Crust, done)).Add(Disc(filling, 7.6f, 2.7f))
        .Add(Blob(Color.Lerp(Flour, Golden, done), 1.15f, 0.65f, 0.75f).Scale(1, Rising(0.7f, done), Rising(0.8f, done))
            .Turn(0, 25, 0).Ring(26, 7.9f, 2.1f));

    /// <summary>A hollowed pumpkin with a face, full of stew under cheese that melts.</summary>
    public static Shape SpookyPumpkin(float done) => FilledPumpkin(EggCream, done)
        .Add(Blob(Color.Lerp(Cream, Yolk.Lighter(0.15f), done), 1, 0.3f, 0.5f)
            .Scale(Rising(0.8f, done, 1.5f), 1, Rising(0.4f, done, 2)).Strewn(13, 3.6f, 0.5f, seed: 7).Move(0, 7.1f, 0));

    /// <summary>
    /// The same without its cheese. The vegetables lie on something of the given colour: its flesh, or a sauce.
    /// </summary>
    public static Shape FilledPumpkin(Color ground, float done = 0) => Shape.Lathe(60,
            (0, 0, 0, Color.Lerp(Carrot, Crust, 0.4f * done)), (6.4f, 0, 1.6f),
            (7.8f, 3.6f, 3, Color.Lerp(Carrot, Tangerine, done)), (5.8f, 7.2f, 0.9f, Color.Lerp(Carrot, Crust, 0.5f * done)),
            (4.9f, 7, 0.3f, Butter), (4.8f, 6.4f, 0, ground), (0, 6.4f))
        .Deform(Ribbed)
        .Add(Bit(Pea, 0.5f, 0.4f, 0.5f).Strewn(7, 3.8f).Move(0, 6.6f, 0))
        .Add(Block(Carrot, 1.1f, 0.9f, 1.1f).Strewn(6, 4, seed: 3).Move(0, 6.3f, 0))
        .Add(Blob(Chicken, 1.1f, 0.8f, 1).Strewn(5, 3.6f, seed: 5).Move(0, 6.2f, 0))
        .Add(Layers(Outline.Star(3, 1.6f, 0.7f, 0.1f), (Chocolate, 0.8f)).At(2.5f, -1.4f, turn: -30).AndMirrored()
            .Add(Drizzle(Chocolate, 6.4f, 0.9f, 0.3f, 0.4f).At(0, 1.4f, 0.5f)).Turn(58, 0, 0).At(0, 6.9f, 4.9f));

    /// <summary>Furrows run down a pumpkin's outside.</summary>
    static Vector3 Ribbed(Vector3 point)
    {
        float outside = Maths.SmoothStep(5, 7, point.WithY(0).Length());
        float ribs = 1 - 0.07f * outside * MathF.Pow(MathF.Abs(MathF.Cos(5 * MathF.Atan2(point.X, point.Z))), 6);
        return point * new Vector3(ribs, 1, ribs);
    }

    /// <summary>Its head points away from the player. The face is pressed in, for icing to fill it.</summary>
    public static Shape GingerbreadMan(float done) => GingerbreadBody(done)
        .Add(GingerbreadFace(GingerbreadColor(done).Darker(0.5f))
            .Add(Blob(Cherry, 0.4f, 0.25f, 0.4f).Row(3, 1.1f).At(0, 0.5f, 0.9f, turn: 90))
            .Scale(Rising(0.94f, done), Rising(0.7f, done), Rising(0.94f, done)));

    /// <summary>As it is cut out.</summary>
    public static Shape GingerbreadBody(float done)
    {
        var dough = GingerbreadColor(done);
        return Disc(dough, 2.1f, 1).At(0, -3.4f).Add(Blob(dough, 2, 0.5f, 2.6f, 3).At(0, 0.4f))
            .Add(Blob(dough, 1.9f, 0.5f, 0.95f, 3).At(2.2f, -0.7f, turn: 15)
                .Add(Blob(dough, 1.05f, 0.5f, 2, 3).At(1.4f, 3.3f, turn: 20)).AndMirrored())
            .Scale(Rising(0.94f, done), Rising(0.7f, done), Rising(0.94f, done));
    }

    static Color GingerbreadColor(float done) => Color.Lerp(Color.Lerp(Dough, Crust, 0.45f), Crust, done);

    public static Shape GingerbreadFace(Color color) => Smile(color, 1.4f).At(0, -3.4f, 1.05f);

    public static Shape HeartCookie(Color topping, float done = 1) =>
        HeartBiscuit(done).Add(HeartTopping(topping).Move(0, 0.8f, 0)).Scale(1, Rising(0.75f, done), 1);

    public static Shape HeartBiscuit(float done) =>
        Layers(Heart(2.6f), (Color.Lerp(RolledDough.Buttery, Golden.Lighter(0.3f), done), 0.9f));

    /// <summary>The smaller heart of coloured dough that lies on one.</summary>
    public static Shape HeartTopping(Color color) => Layers(Heart(2.1f), (color, 0.4f));

    /// <summary>On a base of crumbs, 4.2 high.</summary>
    public static Shape Cheesecake(Corner[] outline, float done = 1) =>
        Layers(outline, (Crust, 0.8f), (Color.Lerp(Cream, Butter, done), 3), (Color.Lerp(Cream, Crust, done), 0.5f));

    /// <summary>Choux pastry, 13 long, with the grooves of the nozzle.</summary>
    public static Shape Eclair(float done) => Shape.Ball(6.6f, 1.4f, 1.9f, 2.8f).Paint(point =>
            Color.Lerp(Color.Lerp(Batter, Butter, done), Color.Lerp(Batter.Lighter(0.4f), Golden, done), Groove(point)))
        .Deform(point => (point * (0.9f + 0.1f * Groove(point))).WithX(point.X)).Move(0, 1.4f, 0)
        .Scale(Rising(0.95f, done), Rising(0.62f, done), Rising(0.7f, done));

    /// <summary>The lower half of an éclair, which was cut open at <see cref="EclairCut"/>.</summary>
    public static Shape EclairFoot() => Eclair(1).Deform(point => point.WithY(MathF.Min(point.Y, EclairCut)))
        .Add(Blob(EclairCrumb, 6.2f, 0.1f, 1.65f, 2.8f).Move(0, EclairCut - 0.08f, 0));

    static Vector3 Forked(Vector3 point)
    {
        float reach = point.WithY(0).Length(), tooth = MathF.Cos(24 * MathF.Atan2(point.Z, point.X));
        return reach < 5 ? point : (point * (1 + 0.03f * tooth)).WithY(point.Y * (0.8f + 0.25f * tooth));
    }

    static float Rising(float from, float done, float to = 1) => float.Lerp(from, to, done);

    static float Groove(Vector3 point) => MathF.Sqrt(MathF.Abs(MathF.Cos(4 * MathF.Atan2(point.Y, point.Z))));

    static float Rib(Vector3 point) => MathF.Sqrt(MathF.Abs(MathF.Cos(4 * MathF.Atan2(point.Z, point.X))));
}
