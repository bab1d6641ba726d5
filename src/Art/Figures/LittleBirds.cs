/*
 * Models small birds from a BirdLook, which holds two colours and a crest. Build makes meshes of
 * body and head and hands wing and beak on as functions, the beak taking whether it is open. It
 * sets no legs: the feet belong to the body's mesh and cannot move by themselves. Shapes are made
 * through Detail.Coarse.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>What grows on a bird's head.</summary>
public enum Crest { None, Peak, Curl, Leaves }

/// <param name="Belly">Also around the eyes.</param>
public sealed record BirdLook(Color Feathers, Color Belly, Crest Crest = Crest.None)
{
    /// <summary>
    /// The chick names no crest, yet it is not bald, since Top gives None three thin tufts.
    /// </summary>
    public static readonly BirdLook Chick = new(Rgb(0xFFD85E), Rgb(0xFFF3C2)),
        Red = new(Rgb(0xF4614E), Rgb(0xFFE2CB), Crest.Peak),
        Blue = new(Rgb(0x4FA6EE), Rgb(0xE4F6FF), Crest.Curl),
        Green = new(Rgb(0x52BE6C), Rgb(0xF3FAC9), Crest.Leaves);
}

/// <summary>
/// Round little birds, 13 high without their crest. They stand on y = 0, look towards +z and flap their wings for arms. Let them
/// chirp with <see cref="LivingModel.Talks"/>.
/// </summary>
public static class LittleBirds
{
    /// <summary>
    /// The head reaches 2.8 + 4.8 = 7.6 above this, which makes the 13 units of height. Its
    /// underside at 3.4 lies well below the body's top at 9.2, so no seam shows.
    /// </summary>
    static readonly Vector3 Neck = new(0, 5.4f, 0);

    public static LivingModel Build(SceneObject parent, BirdLook look) => LivingModel.Build(parent, "Bird", new()
    {
        Body = Meshes.Of(look, static look => Detail.Coarse(() => Body(look))),
        Head = Meshes.Of(look, static look => Detail.Coarse(() => Head(look))),
        Arm = look.Wing,
        Neck = Neck,
        Shoulder = new(4.9f, 6.2f, -0.2f),
        Eye = new(2.35f, 3.7f, 4.9f),
        EyeSize = 0.95f,
        Mouth = new(0, 2, 5.1f),
        Beak = Beak,
    });

    /// <summary>
    /// Three toes fan out by 0.9 to each side. They are moved to x = 2.1 before being mirrored,
    /// which gives the other foot at -2.1. Their radius at the back equals their height of 0.5, so
    /// they touch the ground.
    /// </summary>
    static Shape Body(BirdLook look) => Shape.Ball(5.6f, 4.5f, 5.2f, squareness: 2.2f).Move(0, 4.7f, 0).Paint(look.Feathers)
        .Add(Shape.Ball(3.5f, 2.7f, 2.3f).Move(0, 3.9f, 3.55f).Paint(look.Belly))
        .Add(Shape.Ball(1.6f, 0.6f, 3).Turn(-34, 0, 0).Move(0, 4.2f, -6.2f).Paint(look.Feathers.Darker(0.12f)))
        .Add(Shape.Many(3, static i => Shape.Capsule(new(0, 0.5f, 0), new(0.9f * (i - 1), 0.4f, 1.6f), 0.5f, 0.42f))
            .Move(2.1f, 0, 2.6f).AndMirrored().Paint(Tangerine));

    /// <summary>
    /// The crest is modelled around its own root and set at 7.2, a little below the crown at 7.6,
    /// so that it grows out of the head.
    /// </summary>
    static Shape Head(BirdLook look) => Shape.Ball(5.5f, 4.8f, 5, squareness: 2.15f).Move(0, 2.8f, 0).Paint(look.Feathers)
        .Add(Shape.Ball(2.45f, 2.6f, 1.6f).Turn(0, 22, 0).Move(2, 3, 3.5f).AndMirrored().Paint(look.Belly))
        .Add(Shape.Ball(1, 0.62f, 0.3f).Turn(0, 34, 0).Move(4, 1.5f, 3.85f).AndMirrored().Paint(Rose))
        .Add(Top(look).Move(0, 7.2f, 0));

    /// <summary>
    /// The peak's three feathers stand one behind the other and get lower towards the back, with
    /// tips at 3.2, 2.6 and 2.
    /// </summary>
    static Shape Top(BirdLook look) => look.Crest switch
    {
        Crest.Peak => Shape.Many(3, static i => Shape.Sweep(
            [new(0, -0.8f, 0.9f - i), new(0, 1.5f, 0.2f - i), new(0, 3.2f - 0.6f * i, -1.6f - i)],
            static along => 1.1f - 0.9f * along)).Paint(look.Feathers.Darker(0.1f)),
        Crest.Curl => Shape.Sweep([new(0, -0.6f, 0), new(-0.6f, 1.6f, 0), new(0.6f, 3, 0), new(2, 2.2f, 0), new(1.4f, 1.2f, 0)],
            static along => 0.75f - 0.4f * along).Paint(look.Feathers.Darker(0.1f)),
        Crest.Leaves => Shape.Ball(0.85f, 2, 0.4f).Move(0, 1.4f, 0).Turn(0, 0, 32).AndMirrored()
            .Paint(look.Feathers.Darker(0.12f)),
        _ => Shape.Many(3, static i => Shape.Capsule(new(0, -0.6f, 0), new(0.8f * (i - 1), 0.9f, 0), 0.4f, 0.2f))
            .Paint(look.Feathers),
    };

    /// <summary>
    /// As an extension method it lets Build pass look.Wing as a function without parameters, with
    /// the look bound to it. C# allows this for reference types, so BirdLook must not become a
    /// struct.
    /// </summary>
    static Shape Wing(this BirdLook look) => Detail.Coarse(() => Shape.Ball(0.95f, 2.5f, 2.1f)
        .Paint(look.Feathers.Darker(0.1f)).Move(0.3f, -1.8f, 0)
        .Add(Shape.Ball(0.8f, 1.3f, 1.3f).Paint(look.Feathers.Darker(0.18f)).Move(0.6f, -3.2f, -0.6f)).Turn(0, 0, 20));

    /// <summary>
    /// Open, the halves are tilted apart and painted before the dark throat is added, which would
    /// otherwise turn orange too.
    /// </summary>
    static Shape Beak(bool opens) => Detail.Coarse(() => opens
        ? Shape.Ball(1.6f, 0.5f, 1.6f).Turn(-26, 0, 0).Move(0, 0.8f, 0.2f)
            .Add(Shape.Ball(1.4f, 0.45f, 1.35f).Turn(34, 0, 0).Move(0, -0.9f, 0)).Paint(Tangerine)
            .Add(Shape.Ball(1.25f, 1, 0.6f).Paint(Cherry.Darker(0.4f)))
        : Shape.Ball(1.6f, 0.8f, 1.6f).Paint(Tangerine)
            .Add(Shape.Ball(1.1f, 0.4f, 1.1f).Paint(Tangerine.Darker(0.15f)).Move(0, -0.55f, 0.1f)));
}
