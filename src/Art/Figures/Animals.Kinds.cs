/*
 * Builds each animal from a head recipe that it hands to Figure, which adds the body, the arms and
 * the places of neck, eyes and mouth. A head is modelled around the neck, with the chin just below
 * y = 0, the face towards +z and paired parts made at +x, then mirrored. Heads with a Muzzle keep
 * Figure's default Mouth, which lies on it; the others set their own in a with expression. Penguin
 * and Fox also pass a body in place of the shared one.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

public static partial class Animals
{
    /// <summary>
    /// Several kinds share these, so a change spreads: Snow is the rabbit's fur but also the
    /// panda's head, the penguin's front and the cat's whiskers, and Honey is also the dog's eye
    /// patch.
    /// </summary>
    internal static readonly Color Honey = Rgb(0xEDAE6E), Cream = Rgb(0xFFE9CC), Snow = Rgb(0xFFF7F2), Ash = Rgb(0xB7AEDA),
        Ink = Rgb(0x5C68B8), Piggy = Rgb(0xFFB5C2), Pond = Rgb(0x8FD06A), Chestnut = Rgb(0xC58B66), Rust = Rgb(0xF58A4B),
        Plum = Rgb(0x6A5C8E), Mist = Rgb(0xA3C6E2);

    /// <summary>
    /// The recipe is a static lambda that gets the colour as an argument, because Figure makes the
    /// delegate part of the mesh key. A lambda that captured clothes would be a new key on each
    /// call.
    /// </summary>
    public static ModelledFigure Bear(Color clothes) => Figure(clothes, Honey, static clothes => Skull(Honey)
        .Add(Shape.Ball(1.9f, 1.9f, 1).Paint(Honey).Move(4, 7.6f, 0).AndMirrored())
        .Add(Shape.Ball(1.15f, 1.15f, 0.5f).Paint(Rose).Move(4, 7.6f, 0.75f).AndMirrored())
        .Add(Muzzle(Cream, Cocoa.Darker(0.4f))).Add(Cheeks(3.5f, 3, 3.7f))
        .Add(Shape.Lathe((0, 8), (2.6f, 8.1f, 0.2f), (1.7f, 8.6f, 0.2f), (1.5f, 10.4f, 0.6f), (0, 10.6f)).Turn(0, 0, -8)
            .Paint(clothes)));

    /// <summary>
    /// The bow's loop is mirrored while still centred on its knot, and only then moved to one ear.
    /// Mirrored after the move, it would give a bow on both sides.
    /// </summary>
    public static ModelledFigure Rabbit(Color clothes) => Figure(clothes, Snow, static clothes => Skull(Snow, 4.9f)
        .Add(Shape.Capsule(new(1.9f, 7.6f, -0.2f), new(2.9f, 13.6f, -0.8f), 1.25f, 1.1f).Paint(Snow).AndMirrored())
        .Add(Shape.Capsule(new(2, 8.4f, 0.9f), new(2.9f, 13, 0.2f), 0.65f, 0.5f).Paint(Rose).AndMirrored())
        .Add(Muzzle(Color.White, Rose)).Add(Cheeks(3.3f, 3, 3.6f))
        .Add(Shape.Ball(1.3f, 0.9f, 0.5f).Turn(0, 0, 20).Move(1.2f, 0, 0).AndMirrored().Add(Shape.Ball(0.6f)).Paint(clothes)
            .Move(3.2f, 8, 2.6f)));

    /// <summary>
    /// Nothing on this head takes the clothes colour, which shows only on body and arms. The three
    /// stripes stand at i - 1 = -1, 0 and 1, and lean together from 1.1 apart to 0.9 at the brow.
    /// </summary>
    public static ModelledFigure Cat(Color clothes) => Figure(clothes, Ash, static clothes => Skull(Ash, 5.5f, 4.2f)
        .Add(Shape.Capsule(new(3.3f, 6.4f, 0), new(4.3f, 9.4f, -0.2f), 1.7f, 0.3f).Paint(Ash).AndMirrored())
        .Add(Shape.Capsule(new(3.4f, 6.9f, 1), new(4.1f, 8.7f, 0.7f), 0.9f, 0.2f).Paint(Rose).AndMirrored())
        .Add(Shape.Many(3, i => Shape.Capsule(new(1.1f * (i - 1), 7.9f, 2.4f), new(0.9f * (i - 1), 6.6f, 3.9f), 0.36f, 0.2f))
            .Paint(Ash.Darker(0.2f)))
        .Add(Muzzle(Snow, Rose)).Add(Shape.Capsule(new(2.4f, 2.9f, 4.6f), new(5.4f, 3.4f, 4.2f), 0.12f)
            .Add(Shape.Capsule(new(2.4f, 2.3f, 4.6f), new(5.3f, 1.8f, 4.2f), 0.12f)).AndMirrored().Paint(Snow)));

    /// <summary>
    /// It has its own body because Trunk would put it in a jumper; here the colour goes to the
    /// scarf and cap. The feet are 0.7 high from a centre at 0.7, so they rest on y = 0.
    /// </summary>
    public static ModelledFigure Penguin(Color clothes) => Figure(clothes, Ink, static clothes => Skull(Ink, 4.8f, 4.6f)
        .Add(Shape.Ball(2.1f, 2.7f, 1.1f).Turn(0, 18, 0).Move(1.75f, 4.2f, 3.5f).AndMirrored()
            .Add(Shape.Ball(3, 2, 1.2f).Move(0, 2.6f, 3.4f)).Paint(Snow))
        .Add(Shape.Ball(1, 0.6f, 1.3f).Paint(Tangerine).Move(0, 3.5f, 5.2f)).Add(Cheeks(3.2f, 2.8f, 3.8f))
        .Add(Shape.Lathe((0, 7.6f), (3.4f, 7.6f, 0.5f), (2.9f, 9.4f, 1), (0, 10.6f)).Paint(clothes))
        .Add(Shape.Ball(1.1f).Paint(Snow).Move(0, 11, 0)),
        Meshes.Of(clothes, static clothes => Shape.Lathe((0, 0.8f), (4.2f, 0.9f, 1), (4.7f, 4, 2.4f), (3.4f, 9, 1.6f), (0, 9.8f))
            .Paint(Ink)
            .Add(Shape.Ball(3.5f, 4, 1.4f).Paint(Snow).Move(0, 4.6f, 3.2f))
            .Add(Shape.Ball(1.7f, 0.7f, 2.2f).Paint(Tangerine).Move(2, 0.7f, 2).AndMirrored())
            .Add(Shape.Torus(3.1f, 0.9f).Paint(clothes).Move(0, 8.9f, 0.1f))
            .Add(Shape.Box(1.7f, 3.6f, 0.8f, 0.35f).Turn(-8, 0, 10).Paint(clothes)
                .Move(1.8f, 7, 3.9f)))) with { Mouth = new(0, 2, 4.95f) };

    /// <summary>
    /// Butter is painted before the ribbon is added, so the ribbon keeps the clothes colour. The
    /// hat is tilted about its own brim and then lifted onto the head.
    /// </summary>
    public static ModelledFigure Pig(Color clothes) => Figure(clothes, Piggy, static clothes => Skull(Piggy, 5.3f)
        .Add(Shape.Ball(1.6f, 1.2f, 0.6f).Turn(24, 0, -38).Paint(Piggy.Darker(0.08f)).Move(3.6f, 7.7f, 1.6f).AndMirrored())
        .Add(Shape.Ball(1.7f, 1.25f, 1.1f).Paint(Rgb(0xFF8FA6)).Move(0, 3.6f, 4.5f))
        .Add(Shape.Ball(0.34f, 0.45f, 0.2f).Paint(Rgb(0xC4566E)).Move(0.6f, 3.6f, 5.55f).AndMirrored()).Add(Cheeks(3.5f, 3, 3.8f))
        .Add(Shape.Cylinder(3.7f, 0.5f, 0.2f).Add(Shape.Lathe((0, 0.4f), (2.1f, 0.4f), (1.9f, 2.2f, 0.5f), (0, 2.3f)))
            .Paint(Butter).Add(Shape.Torus(2.15f, 0.3f).Paint(clothes).Move(0, 0.9f, 0)).Turn(-6, 0, 6).Move(0, 8.1f, -0.4f)))
        with { Mouth = new(0, 1.6f, 4.75f) };

    /// <summary>
    /// The head is wider and flatter than Skull, and the eyes sit on bumps above it. Eye shares the
    /// bump's x of 2.7 and lies 1.5 in front of its centre, so the two must move together.
    /// </summary>
    public static ModelledFigure Frog(Color clothes) =>
        Figure(clothes, Pond, static clothes => Shape.Ball(5.6f, 3.7f, 4.4f, squareness: 2.2f).Paint(Pond).Move(0, 3.3f, 0.2f)
        .Add(Shape.Ball(1.95f).Paint(Pond).Move(2.7f, 6.6f, 2).AndMirrored())
        .Add(Shape.Ball(3.9f, 1.9f, 1.3f).Paint(PaleLeaf.Lighter(0.2f)).Move(0, 1.9f, 3.6f)).Add(Cheeks(4, 3.2f, 3.5f))
        .Add(Shape.Ball(1.4f, 1, 0.5f).Turn(0, 0, 18).Move(1.3f, 0, 0).AndMirrored().Add(Shape.Ball(0.65f)).Paint(clothes)
            .Move(0, 7, 2)))
        with { Eye = new(2.7f, 6.8f, 3.5f), EyeSize = 0.8f, Mouth = new(0, 2.5f, 4.9f) };

    /// <summary>
    /// The rings of the glasses are turned 90 degrees to stand upright, and are centred close to
    /// Figure's default Eye at (1.85, 4.9).
    /// </summary>
    public static ModelledFigure Owl(Color clothes) => Figure(clothes, Chestnut, static clothes => Skull(Chestnut, 5.2f, 4.6f)
        .Add(Shape.Ball(2.3f, 2.3f, 0.8f).Turn(0, 16, 0).Paint(Cream).Move(1.95f, 4.8f, 3.8f).AndMirrored())
        .Add(Shape.Capsule(new(0, 4.1f, 4.6f), new(0, 3, 5.3f), 0.75f, 0.2f).Paint(Tangerine))
        .Add(Shape.Capsule(new(2.6f, 7.6f, 0.6f), new(4.4f, 10, 0.2f), 1.2f, 0.15f).Paint(Chestnut.Darker(0.14f)).AndMirrored())
        .Add(Shape.Torus(1.95f, 0.28f).Turn(90, 0, 0).Paint(clothes).Move(2, 4.9f, 4.85f).AndMirrored())
        .Add(Shape.Capsule(new(-0.3f, 5, 5), new(0.3f, 5, 5), 0.25f).Paint(clothes)))
        with { Mouth = new(0, 1.9f, 4.5f) };

    /// <summary>
    /// The tail is 0.7 thick at its root, about 1.64 halfway and 0.87 at the tip. Paint by height
    /// sees the points where the shape was built: above 9 on the ears, above 7 on the tail.
    /// </summary>
    public static ModelledFigure Fox(Color clothes) => Figure(clothes, Rust, static clothes => Skull(Rust, 5.2f, 4.1f)
        .Add(Shape.Capsule(new(3.1f, 6.2f, 0), new(4.5f, 10.4f, -0.3f), 1.8f, 0.2f)
            .Paint(static point => point.Y > 9 ? Text : Rust).AndMirrored())
            .Add(Shape.Capsule(new(3.3f, 6.9f, 1.1f), new(4.1f, 9, 0.7f), 0.9f, 0.15f).Paint(Cream).AndMirrored())
        .Add(Shape.Ball(2.6f, 1.8f, 1.3f).Turn(0, 30, 0).Paint(Cream).Move(2.6f, 2.7f, 3).AndMirrored())
        .Add(Shape.Capsule(new(0, 3.2f, 3.6f), new(0, 2.9f, 5.4f), 1.5f, 0.8f).Paint(Cream))
        .Add(Shape.Ball(0.65f, 0.5f, 0.5f).Paint(Text).Move(0, 3.4f, 6.1f)),
        Meshes.Of(clothes, static clothes => Trunk(clothes, Rust)
            .Add(Shape.Sweep([new(0, 2, -3.4f), new(2.4f, 2.6f, -5.6f), new(3.6f, 6, -5.8f), new(3.2f, 8.6f, -5)],
            static along => 0.7f + 3.4f * along * (1.05f - along))
            .Paint(static point => point.Y > 7 ? Cream : Rust)))) with { Mouth = new(0, 1.75f, 5.3f) };

    /// <summary>
    /// The fur passed to Figure is Plum although the skull is Snow, since Figure uses it for feet
    /// and paws, which are dark here.
    /// </summary>
    public static ModelledFigure Panda(Color clothes) => Figure(clothes, Plum, static _ => Skull(Snow)
        .Add(Shape.Ball(1.75f, 1.7f, 1).Move(3.9f, 7.5f, 0)
            .Add(Shape.Ball(1.45f, 1.75f, 0.6f).Turn(0, 18, 28).Move(2, 4.6f, 3.85f)).AndMirrored().Paint(Plum))
        .Add(Muzzle(Color.White, Plum)).Add(Cheeks(3.5f, 3, 3.7f)));

    /// <summary>
    /// The Honey patch is left unmirrored on purpose of its place: it surrounds the eye at +x only.
    /// </summary>
    public static ModelledFigure Dog(Color clothes) => Figure(clothes, Cream, static _ => Skull(Cream)
        .Add(Shape.Ball(1.3f, 3.1f, 1.6f).Turn(0, 0, 14).Paint(Chestnut).Move(5, 4.4f, 0).AndMirrored())
        .Add(Shape.Ball(1.8f, 1.9f, 0.7f).Turn(0, 20, 0).Paint(Honey).Move(2.1f, 5.3f, 3.7f))
        .Add(Muzzle(Color.White, Cocoa.Darker(0.4f))).Add(Cheeks(3.5f, 3, 3.7f)));

    /// <summary>
    /// The large nose covers most of the small one from Muzzle, whose front still stands out by
    /// 0.15, so both need the same colour.
    /// </summary>
    public static ModelledFigure Koala(Color clothes) => Figure(clothes, Mist, static _ => Skull(Mist)
        .Add(Shape.Ball(2.7f, 2.5f, 1.2f).Paint(Mist)
            .Add(Shape.Ball(1.8f, 1.6f, 0.5f).Paint(Rose.Lighter(0.45f)).Move(0, 0, 0.9f))
            .Move(4.7f, 6.6f, -0.2f).AndMirrored())
        .Add(Muzzle(Snow, Cocoa.Darker(0.4f))).Add(Shape.Ball(0.95f, 1.3f, 0.5f).Paint(Cocoa.Darker(0.4f)).Move(0, 3.7f, 5.2f))
        .Add(Cheeks(3.5f, 3, 3.7f)));
}
