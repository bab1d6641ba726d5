using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG606;

/// <summary>A living juicer, 21 high: a foot with a face and two arms, and a jug of juice that shows its fruit.</summary>
static class JuicerArt
{
    public const float Rim = 21;

    const float Seat = 9.2f, JuiceHeight = 7;

    public static LivingModel Build(SceneObject parent, MG606_INGRED_TYPE fruit, out SceneObject juice)
    {
        var paint = FruitArt.ColorOf(fruit);
        var figure = LivingModel.Build(parent, $"{fruit} juicer", new()
        {
            Body = Meshes.Of(paint, static paint =>
                Shape.Lathe(24, (0, 0), (7.4f, 0), (7.4f, 1), (0, 1)).Paint(paint.Darker(0.25f))),
            Head = Meshes.Of(paint, Face),
            Arm = paint == Cherry ? RedArm : paint == Rose ? PinkArm : paint == Tangerine ? OrangeArm : GreenArm,
            Neck = Vector3.Zero,
            Shoulder = new(6.4f, 5, 0.6f),
            Eye = new(2.1f, 5.6f, 6.35f),
            EyeSize = 0.85f,
            Mouth = new(0, 3, 7.35f),
        });
        var jug = figure.Object.Child("Body")!.AddChild("Jug", new(0, Seat, 0));
        juice = jug.Part("Juice", Materials.Wet, Meshes.Of(paint, static paint =>
            Shape.Lathe(28, (5, 0.2f), (5.7f, JuiceHeight), (5.5f, JuiceHeight + 0.15f), (0, JuiceHeight + 0.15f))
                .Paint(paint.Lighter(0.35f))));
        FruitArt.Fruit(jug, fruit).At(0, 2.6f, 6.8f).Scaled(0.6f);
        // Before the juice it would hardly be seen.
        jug.Part("Glass", Materials.Glass.Tinted(Glass.WithAlpha(0.18f)), static () =>
            Shape.Lathe(28, (6.1f, JuiceHeight), (6.6f, Rim - Seat)));
        jug.Part("Rim", Materials.Glass.Tinted(Color.White.WithAlpha(0.7f)), static () =>
            Detail.Coarse(static () => Shape.Torus(6.6f, 0.35f, 28)).Move(0, Rim - Seat, 0));
        // The foot alone throws a shadow: the whole would throw one over half the picture, and must be drawn anew all the time.
        figure.Object.WithoutShadow();
        figure.Object.Child("Body")!.Child("Trunk")!.Get<MeshRenderer>()!.CastsShadow = true;
        return figure;
    }

    static Shape Face(Color paint) => Detail.Coarse(() =>
        Shape.Lathe(32, (7.5f, 0.8f), (7.4f, 2), (5.9f, 8.6f), (5.4f, Seat), (0, Seat)).Paint(paint.Lighter(0.12f))
            .Add(Shape.Torus(5.4f, 0.5f, 28).Paint(Enamel).Move(0, Seat, 0))
            .Add(Shape.Ball(1.1f, 0.7f, 0.3f).Turn(0, 34, 0).Paint(paint.Lighter(0.45f)).Move(3.9f, 3.2f, 5.7f).AndMirrored()));

    static Shape RedArm() => Arm(Cherry);

    static Shape PinkArm() => Arm(Rose);

    static Shape OrangeArm() => Arm(Tangerine);

    static Shape GreenArm() => Arm(Leaf);

    static Shape Arm(Color paint) => Detail.Coarse(() =>
        Shape.Capsule(Vector3.Zero, new(1.7f, -1.6f, 1), 0.8f).Paint(paint.Darker(0.12f))
            .Add(Shape.Ball(1.1f).Paint(Enamel).Move(2.1f, -2.1f, 1.3f)));
}
