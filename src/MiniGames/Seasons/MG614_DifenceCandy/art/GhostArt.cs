namespace Kelu.MiniGames.MG614;

/// <summary>Plump little ghosts in four disguises, 18 high.</summary>
static class GhostArt
{
    const float Size = 1.65f;

    static readonly Color Sheet = Palette.Rgb(0xFBF8FF), Hem = Palette.Rgb(0xC9BDF6), Violet = Palette.Rgb(0x7B55C7);

    /// <summary>Of what the light must hit.</summary>
    public static readonly Vector3 Middle = new(0, 15, 0), Belly = new(0, 6, 0);

    static readonly Func<Shape>[] Disguises = [WitchHat, Bow, PirateScarf, LittlePumpkin];

    public static LivingModel Build(SceneObject parent, int number)
    {
        var ghost = LivingModel.Build(parent, "Ghost", new()
        {
            Body = Meshes.Of(Body),
            Head = Meshes.Of(number % Disguises.Length, static number => Head().Add(Disguises[number]())),
            Arm = Arm,
            Neck = new(0, 8, 0),
            Shoulder = new(4.3f, 7.6f, 1),
            Eye = new(1.9f, 3.9f, 4.5f),
            EyeSize = 0.88f,
            Mouth = new(0, 1.5f, 4.95f),
            HeadTilt = -12,
        });
        ghost.Object.Scaled(Size);
        return ghost;
    }

    /// <summary>A sheet whose hem waves.</summary>
    static Shape Body() => Shape
        .Lathe(48, (0, 2.2f), (4.9f, 0.9f, 0.5f), (5.3f, 3.5f, 2), (4.8f, 8, 2), (3.6f, 10.6f, 1), (0, 11))
        .Deform(static point =>
        {
            float wave = Maths.Sin(7 * Maths.Atan2(point.X, point.Z)), low = Maths.Clamp01(1 - point.Y / 5);
            var aside = (1 + 0.07f * wave * low) * (point with { Y = 0 });
            return aside with { Y = point.Y - 0.9f * wave * low * low };
        })
        .Paint(static point => Color.Lerp(Hem, Sheet, Maths.SmoothStep(0, 7, point.Y)));

    static Shape Head() => Shape.Ball(5.05f, 4.8f, 4.8f, squareness: 2.15f).Move(0, 3.3f, 0).Paint(Sheet)
        .Add(Shape.Ball(1.1f, 0.7f, 0.3f).Turn(0, 34, 0).Move(3.5f, 1.9f, 3.75f).AndMirrored().Paint(Palette.Rose));

    static Shape Arm() => Shape.Capsule(Vector3.Zero, new(2.3f, -0.4f, 2), 1.4f, 1.05f).Paint(Sheet);

    static Shape WitchHat() => Shape.Lathe(32, (0, 0), (5.4f, 0, 0.4f), (5.1f, 0.7f, 0.3f), (2.9f, 0.9f, 0.3f), (1.5f, 4, 1),
            (0.3f, 6.6f, 0.3f), (0, 6.7f)).Paint(Violet)
        .Add(Shape.Torus(2.8f, 0.5f).Move(0, 1.3f, 0).Paint(Palette.Pumpkin))
        .Deform(static point => point + new Vector3(0.05f * point.Y * point.Y, 0, 0)).Turn(-8, 0, -12).Move(0.9f, 6.9f, -0.4f);

    static Shape Bow() => Shape.Ball(0.9f).Add(Shape.Ball(1.9f, 1.4f, 0.8f).Turn(0, 0, 22).Move(1.9f, 0.5f, 0).AndMirrored())
        .Turn(-20, 0, -18).Move(2, 7.9f, 1.6f).Paint(Palette.Pumpkin);

    static Shape PirateScarf() => Shape.Ball(5.3f, 2.9f, 5, squareness: 2.15f).Move(0, 5.5f, -0.3f).Paint(Palette.Sky)
        .Add(Shape.Many(7, static i => Shape.Ball(0.5f, 0.25f, 0.5f).Move(0, 2.9f, 0).Turn(30, 52 * i, 0).Move(0, 5.6f, -0.3f))
            .Paint(Palette.Enamel))
        .Add(Shape.Ball(0.9f).Add(Shape.Capsule(Vector3.Zero, new(1.6f, -2.2f, 0), 0.8f, 0.5f))
            .Add(Shape.Capsule(Vector3.Zero, new(2.6f, -0.4f, 0), 0.8f, 0.5f)).Move(5, 5, -1).Paint(Palette.Sky));

    static Shape LittlePumpkin() => PumpkinShape.Whole().Scale(0.27f).Turn(-6, 0, 10).Move(-1.2f, 7.4f, 0.2f);
}
