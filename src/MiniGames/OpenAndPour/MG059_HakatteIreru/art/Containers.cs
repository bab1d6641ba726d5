using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG059;

/// <summary>What the ingredients come in. No two have the same shape and picture.</summary>
static class Containers
{
    public static void SaltShaker(SceneObject place) => Tools.Shaker.Build(place);

    public static void SugarBowl(SceneObject place)
    {
        Tools.SmallBowl.Build(place, Sky);
        place.Part("Sugar", Materials.Clay, () => Foods.PowderHeap(3.9f, 3, Enamel).Move(0, 2.4f, 0));
    }

    /// <summary>Squat, with a perforated lid and peppercorns on its label.</summary>
    public static void PepperTin(SceneObject place) => place.Part("Tin", Materials.Enamel, () => Shape.Cylinder(3, 6.2f, 0.5f)
        .Paint(MeatDoneSpots)
        .Add(Shape.Cylinder(3.08f, 3, 0.06f).Paint(EggCream).Move(0, 1.6f, 0))
        .Add(Shape.Many(3, i => Shape.Ball(0.5f).Paint(MeatBurnt).Move(0, i == 1 ? 3.6f : 2.6f, 3).Turn(0, 13 * (i - 1), 0))
            .Around(4))
        .Add(Shape.Cylinder(3.2f, 1.8f, 0.5f).Paint(Brass).Move(0, 6, 0))
        .Add(Shape.Cylinder(0.4f, 0.1f, 0.03f).Paint(MeatBurnt).Move(1.6f, 7.8f, 0).Around(5)));

    public static void Jug(SceneObject place)
    {
        place.Part("Water", Materials.Wet, () =>
            Shape.Lathe(24, (0, 0.6f), (3.2f, 0.6f, 0.6f), (3.6f, 6.6f), (0, 6.6f)).Paint(Water));
        place.Part("Jug", Materials.Enamel, () => Shape.Sweep(
                [new(-3.6f, 8, 0), new(-6.4f, 7.4f, 0), new(-6, 3.2f, 0), new(-3.4f, 2.4f, 0)], 0.5f)
            .Add(Shape.Torus(4, 0.45f).Move(0, 9.2f, 0)).Add(Shape.Cylinder(3.6f, 0.6f, 0.25f)).Paint(Bowl));
        place.Part("Glass", Materials.Glass, () => Shape.Lathe(24, (3.5f, 0.3f), (4, 9.2f))).WithoutShadow();
    }

    /// <summary>Its cork is out.</summary>
    public static void SaffronJar(SceneObject place)
    {
        place.Part("Threads", Materials.Vegetable, () => Shape.Capsule(new(-1, 0, 0), new(1, 0, 0), 0.2f)
            .Paint(point => Color.Lerp(Tomato, Tangerine, point.X)).Heap(46, 2.1f, 4.4f, tumble: 90).Move(0, 0.8f, 0));
        place.Part("Collar", Materials.Enamel, () => Shape.Lathe(24, (2.3f, 5.7f), (2.7f, 5.7f, 0.1f), (2.7f, 6.9f, 0.2f),
            (2.2f, 6.9f, 0.1f), (2.2f, 5.7f)).Paint(Brass));
        place.Part("Glass", Materials.Glass, () =>
            Shape.Lathe(24, (0, 0), (2.8f, 0, 0.6f), (2.8f, 5.4f, 0.9f), (2.2f, 6.6f))).WithoutShadow();
    }

    /// <summary>A paper bag, rolled shut at the top.</summary>
    public static void Bag(SceneObject place, Color band, string picture)
    {
        place.Part("Bag", Materials.Clay, Meshes.Of(("bag", band), it => Shape.Box(8, 9.5f, 4.6f, 0.7f)
            .Deform(point => point with { Z = point.Z * (1 - 0.55f * Maths.SmoothStep(1.5f, 4.75f, point.Y)) })
            .Paint(EggCream).Move(0, 4.75f, 0)
            .Add(Shape.Box(8.5f, 1.8f, 2.6f, 0.7f).Paint(it.band).Move(0, 9.7f, 0))
            .Add(Shape.Box(8.1f, 1.2f, 4.7f, 0.4f).Paint(it.band).Move(0, 1, 0))));
        Label(place, picture, 5.4f, new(0, 4.6f, 2.5f));
    }

    public static void Tin(SceneObject place, Color paint, string picture)
    {
        place.Part("Tin", Materials.Enamel, Meshes.Of(("tin", paint), it => Shape.Cylinder(3.7f, 7.4f, 0.4f).Paint(it.paint)
            .Add(Shape.Cylinder(3.95f, 1.5f, 0.35f).Paint(EggCream).Move(0, 7.2f, 0))
            .Add(Shape.Cylinder(2.9f, 0.3f, 0.1f).Turn(90, 0, 0).Paint(EggCream).Move(0, 3.7f, 3.6f))));
        Label(place, picture, 4.6f, new(0, 3.7f, 4.1f));
    }

    public static void Carton(SceneObject place, Color band, string picture)
    {
        place.Part("Carton", Materials.Enamel, Meshes.Of(("carton", band), it => Tools.Carton(6, 8.4f, Enamel, it.band)));
        Label(place, picture, 4.8f, new(0, 3.8f, 3.1f));
    }

    static void Label(SceneObject place, string picture, float size, Vector3 at) =>
        place.Part("Label", Material.Flat.Pictured(Pictures.Texture(picture)), Meshes.Of(size, it => Shape.Sheet(it, it))).At(at)
            .WithoutShadow();
}
