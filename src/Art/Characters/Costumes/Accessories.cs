using static Kelu.Art.Sculpt;
using static Kelu.Art.Trinkets;

namespace Kelu.Art;

/// <summary>What Kelu can wear in her hair.</summary>
public enum HairOrnament { Band, CatEars, Frill, Wreath, Ribbon, Sunglasses, Stars }

/// <summary>Jewellery in five designs, and hair ornaments. Each is built under an object that will hang on its joint.</summary>
public static class Accessories
{
    public const int Designs = 5;

    /// <summary>Ornaments lie on the hair just below the hat's rim, since the hat fills the crown.</summary>
    const float BelowRim = 0.97f;

    /// <summary>For the neck.</summary>
    public static void Earrings(SceneObject root, int design) => root.Part("Earrings", Materials.Wet,
        Meshes.Of(design, static kind => Earring(kind).Move(27, 7.6f, 7.5f).AndMirrored()));

    /// <summary>For the spine.</summary>
    public static void Necklace(SceneObject root, int design) =>
        root.Part("Necklace", Materials.Wet, Meshes.Of(design, static kind => Necklace(kind)));

    /// <summary>For the ring finger.</summary>
    public static void FingerRing(SceneObject root, int design) =>
        root.Part("Ring", Materials.Wet, Meshes.Of(design, static kind => FingerRing(kind).Move(0, -5.4f, 0)));

    /// <summary>For the neck. The picture of the named material gives it its colour.</summary>
    /// <param name="usualPlace">Where the ornament's object will usually be put; it is made to fit there.</param>
    public static void Ornament(SceneObject root, HairOrnament kind, string material, Matrix4x4 usualPlace)
    {
        var colored = new Material(material) { Gloss = 0.3f };
        root.Part("Colored", colored, Meshes.Of((kind, usualPlace), static key => Placed(Colored(key.kind), key.usualPlace)));
        root.Part("Trim", Materials.Enamel, Meshes.Of((kind, usualPlace), static key => Placed(Trim(key.kind), key.usualPlace)));
    }

    // The larger they are made, the smoother they are.
    internal static Shape Earring(int design, float size = 1) =>
        Charm(design, 2.5f * size).Add(Ball(size).Move(0, 3.2f * size, 0).Paint(Palette.Brass));

    internal static Shape Necklace(int design, float size = 1) =>
        Shape.Many(11, i => Ball(1.15f * size).Move(Bead(0.24f * (i - 5)) * size))
            .Paint(design == 0 ? Palette.Steel : Palette.Brass)
            .Add(Charm(design, 2.2f * size).Move((Bead(0) + new Vector3(0, -2.2f, 1)) * size));

    internal static Shape FingerRing(int design, float size = 1) =>
        Ring(2.7f * size, 3.2f * size, 0.55f * size, segments: size > 1 ? 32 : 12).Paint(Palette.Brass)
            .Add(Charm(design, 1.8f * size).Turn(0, 90, 0).Move(3.7f * size, 0, 0));

    static Vector3 Bead(float around) => (Way(around) * new Vector3(9.6f, 0, 10)).WithY(20.4f - 3.4f * MathF.Cos(around));

    static Shape Placed(Shape shape, Matrix4x4 place)
    {
        Matrix4x4.Invert(place, out var undo);
        return shape.Move(Heads.KeluCentre).Transform(undo);
    }

    static Shape Colored(HairOrnament kind) => kind switch
    {
        HairOrnament.Band or HairOrnament.Frill => Band(),
        HairOrnament.CatEars => CatEar(6.4f, 0).AndMirrored(),
        HairOrnament.Wreath => AlongRim(7, _ => Petals(4.4f)),
        HairOrnament.Ribbon => Bow(24).Turn(0, 0, 25).Pinned(0.8f, 0.92f, 1.3f),
        HairOrnament.Sunglasses =>
            Lens(Ring(6.4f, 5, 1.1f, segments: 14)).Add(Cone(0.9f, 0.9f, 5).Turn(0, 0, 90).Move(-2.5f, 15.5f, 24)),
        _ => Star(6).Pinned(-0.85f, 1, 1.26f),
    };

    static Shape Trim(HairOrnament kind) => kind switch
    {
        HairOrnament.Band => Heart(3.4f).Paint(Palette.Linen).Pinned(0.7f, BelowRim, 1.3f),
        HairOrnament.Frill => AlongRim(11, _ => Ball(3, 3.8f, 1.4f).Move(0, 3.6f, 0.5f)).Paint(Palette.Linen),
        HairOrnament.CatEars => CatEar(3.6f, 3.6f).AndMirrored().Paint(Palette.Blossom),
        HairOrnament.Wreath =>
            AlongRim(7, _ => Pistil(4.4f).Add(Ball(2.4f, 1.2f, 0.8f).Move(4.6f, -1, -0.6f).Paint(Palette.Pea))),
        HairOrnament.Ribbon => Ball(2.2f).Move(0, 0, 1.8f).Paint(Palette.Linen).Pinned(0.8f, 0.92f, 1.3f),
        HairOrnament.Sunglasses => Lens(Ball(6.2f, 0.9f, 4.8f)).Paint(Palette.PanInside),
        _ => Star(3.6f).Paint(Palette.Sunshine).Pinned(-1.05f, 1.28f, 1.2f),
    };

    /// <summary>Its ends slip into the hair.</summary>
    static Shape Band() => Tube(t =>
    {
        float around = 3.4f * (t - 0.5f);
        return Skull.Kelu.At(around, RimAt(around), 1.2f - 0.024f * MathF.Pow(around, 4));
    }, _ => 2, steps: 14, segments: 8);

    static float RimAt(float around) => BelowRim - 0.08f + 0.12f * around * around;

    static Shape AlongRim(int count, Func<int, Shape> make) => Shape.Many(count, i =>
    {
        float around = 2.4f * (i / (count - 1f) - 0.5f);
        return make(i).Pinned(around, RimAt(around), 1.25f);
    });

    static Shape CatEar(float radius, float forward) =>
        Cone(radius, 0.3f * radius, 4 + radius).Scale(1, 1, 0.7f).Turn(0, 0, 148).Move(21, 16, 12 + forward);

    // Pushed up on her forehead, so that her eyes stay to be seen.
    static Shape Lens(Shape flat) => flat.Turn(68, 16, 0).Move(8.6f, 15, 22.5f).AndMirrored();
}
