/*
 * Builds a chick with its gift as a child of the object that the rules move, so that it follows
 * that object's place, turn and scale. The gift's type picks both the bird's look and the shape it
 * holds; Gift chooses the shape, and Bear and Car model two of them from simple solids.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG631;

/// <summary>The chicks, each with its gift under its wings: a teddy bear, a toy car or a present.</summary>
static class GiftBird
{
    /// <summary>The rules' units in one of the models'.</summary>
    public const float ModelSize = 4;

    const float Size = 0.8f, Middle = 6.6f, ClickRadius = 6.6f;

    /// <summary>Several are in the air at once, and far from the camera.</summary>
    const float Nearness = 0.4f;

    /// <summary>
    /// Indexed by gift type, so the order must be that of MG631_GIFT_TYPE.
    /// </summary>
    static readonly BirdLook[] Looks = [BirdLook.Red, BirdLook.Chick, BirdLook.Green];

    /// <summary>Around its middle.</summary>
    public static LivingModel Build(SceneObject parent, MG631_GIFT_TYPE type) => Detail.ShownAt(Nearness, () =>
    {
        var looks = parent.AddChild("Looks").Turned(0, 180, 0).Scaled(ModelSize);
        // 4 * 6.6 = 26.4 in the rules' units. It sits on the parent, the object that the game
        // tests for clicks.
        parent.Add(new SphereCollider { Radius = ModelSize * ClickRadius });
        var bird = LittleBirds.Build(looks, Looks[(int)type]);
        // Lowered by 0.8 * 6.6 = 5.28, which brings its middle to the parent's origin; the chick
        // spins about that point and its height is measured from there.
        bird.Object.At(0, -Size * Middle, 0).Scaled(Size);
        bird.Object.Part("Gift", Materials.Clay, Meshes.Of(type, static type => Gift(type))).At(0, 3.2f, 7).Scaled(1.25f);
        bird.Object.WithoutShadow();
        return bird;
    });

    /// <summary>For the game's icon.</summary>
    public static void Picture(SceneObject parent) => Build(parent.AddChild("Bird").Turned(0, 180, 0), MG631_GIFT_TYPE.PRESENT);

    static Shape Gift(MG631_GIFT_TYPE type) => Detail.Coarse(() => type switch
    {
        MG631_GIFT_TYPE.BEAR => Bear(),
        MG631_GIFT_TYPE.CAR => Car(),
        _ => GiftBox.Wrapped(Rgb(0xFF7FA6), Enamel).Scale(0.48f).Move(0, -2, 0),
    });

    static Shape Bear()
    {
        var fur = Rgb(0xC98552);
        // Ear, foot and arm are modelled on one side only and mirrored together, before the fur's
        // colour goes on.
        return Shape.Ball(1.9f, 1.8f, 1.5f).Move(0, -1.2f, 0).Add(Shape.Ball(1.75f, 1.55f, 1.5f).Move(0, 1.4f, 0.3f))
            .Add(Shape.Join(Shape.Ball(0.7f).Move(1.35f, 2.7f, 0), Shape.Ball(0.75f, 0.75f, 1).Move(1.2f, -2.3f, 0.9f),
                Shape.Ball(0.6f, 1, 0.6f).Turn(0, 0, 35).Move(1.9f, -0.6f, 0.6f)).AndMirrored()).Paint(fur)
            .Add(Shape.Ball(0.8f, 0.6f, 0.5f).Move(0, 0.95f, 1.6f).Paint(fur.Lighter(0.6f)))
            .Add(Shape.Ball(0.3f, 0.22f, 0.2f).Move(0, 1.25f, 2.05f).Add(Shape.Ball(0.24f).Move(0.65f, 1.8f, 1.6f).AndMirrored())
                .Paint(Text))
            .Add(Shape.Ball(0.9f, 0.5f, 0.4f).Move(0.8f, 0, 1.3f).AndMirrored().Paint(Sky));
    }

    static Shape Car() => Shape.Box(5.6f, 1.9f, 3, 0.8f).Move(0, -0.9f, 0).Paint(Rgb(0x4FA6EE))
        .Add(Shape.Box(3.1f, 1.8f, 2.6f, 0.7f).Move(-0.3f, 0.7f, 0).Paint(Rgb(0x4FA6EE).Lighter(0.15f)))
        .Add(Shape.Box(2.3f, 1, 2.75f, 0.3f).Move(-0.3f, 0.75f, 0).Paint(Rgb(0xE9F8FF)))
        .Add(Shape.Cylinder(0.95f, 3.5f, 0.2f, 16).Turn(90, 0, 0).Move(0, 0, -1.75f).Copy().Move(1.65f, -1.9f, 0).AndMirrored()
            .Paint(Text))
        .Add(Shape.Cylinder(0.45f, 3.7f, 0.1f, 12).Turn(90, 0, 0).Move(1.65f, -1.9f, -1.85f).AndMirrored().Paint(Sunshine))
        .Add(Shape.Ball(0.35f).Move(2.7f, -0.7f, 0.9f).Paint(Sunshine));
}
