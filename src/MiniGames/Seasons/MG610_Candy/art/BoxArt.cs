/*
 * Builds the box that is filled during play, and a picture of a full one for the game's icon.
 * Build makes the shell without pots; Pot then adds one pot and hands back the place above which
 * its flower will stand. Full runs both with a fixed choice of flowers. Pots take their colour and
 * stamp from Blossoms, so that they match what belongs in them.
 */
namespace Kelu.MiniGames.MG610;

/// <summary>A round gift box with a bow, and the pots in it, each stamped with its flower.</summary>
static class BoxArt
{
    /// <summary>
    /// Neighbours in the ring stand 10.9 apart, which leaves 0.9 between pots of radius 5. The ring
    /// reaches out to 10.9 + 5 = 15.9, which is just the opening at the rim, 17 - 1.1.
    /// </summary>
    const float Radius = 17, Height = 6.5f, PotRadius = 5, PotHeight = 3.4f, StampRadius = 4.7f, Floor = 3, RingRadius = 10.9f;

    /// <summary>The places of the flowers: so far below them, and a little nearer than the pots, which are then hidden.</summary>
    const float PotFoot = -2.2f, Nearer = 1.4f;

    static readonly Color Paper = Palette.Rgb(0xFFF4E8), Ribbon = Palette.Rgb(0xF5607E), Grass = Palette.Rgb(0xBFE39A);

    public static SceneObject Build(SceneObject parent)
    {
        var body = parent.AddChild("Body");
        body.Part("Shell", Materials.Enamel, static () => Shape.Lathe(36,
                (Radius - 0.6f, 0), (Radius, Height, 0.4f), (Radius - 1.1f, Height, 0.4f), (Radius - 1.3f, Floor))
            .Paint(Paper)).AsMover();
        body.Part("Grass", Materials.Clay, static () => Shape.Lathe(24, (Radius - 1.2f, 0), (0, 0)).Paint(Grass)).At(0, Floor, 0)
            .WithoutShadow().AsMover();
        body.Part("Bow", Materials.Clay, Bow).At(0, 0.55f * Height, Radius).AsMover();
        return body;
    }

    /// <summary>One with all its flowers, which stands for the game.</summary>
    public static void Full(SceneObject parent)
    {
        MG610_COLOR[] flowers = [MG610_COLOR.RED, MG610_COLOR.PINK, MG610_COLOR.YERROW, MG610_COLOR.PINK, MG610_COLOR.WHITE,
            MG610_COLOR.PINK, MG610_COLOR.BLUE];
        var body = Build(parent);
        foreach (var (i, flower) in flowers.Index())
        {
            // The height of 8 and the tilt of 24 repeat F_HEIGHT_ON_PLATE and Lean of
            // MG610_Candy_task_Flower; change them together, or the icon no longer looks like
            // play.
            Pot(body, i, flower).AddChild("Flower", new(0, 8, 0)).Turned(24, 0, 0)
                .Part("Blossom", Materials.Clay, Blossoms.Mesh(flower));
        }
    }

    /// <returns>What flowers stand above.</returns>
    public static SceneObject Pot(SceneObject pots, int number, MG610_COLOR color)
    {
        // Number 0 stands in the middle, 1 on the side of the bow, and the others follow 60
        // degrees apart. A number 7 would land on number 1.
        var (sin, cos) = number == 0 ? (0, 0) : MathF.SinCos((number - 1) * MathF.PI / 3);
        var pot = pots.Part("Pot", Materials.Clay, Meshes.Of(color, static color => Shape
            .Lathe(18, (PotRadius, 1), (PotRadius, PotHeight, 0.4f), (StampRadius - 0.2f, PotHeight))
            .Paint(Blossoms.ColorOf(color))));
        pot.At(RingRadius * sin, 1, RingRadius * cos);
        // Raised by 0.03, as it would otherwise lie in the same plane as the pot's top and
        // flicker.
        pot.Part("Stamp", Materials.Clay.Pictured(Stamp(color)), static () => Shape.Lathe(20, (StampRadius, 0), (0, 0))
            .Map(static point => new Vector2(0.5f - 0.5f * point.X / StampRadius, 0.5f - 0.5f * point.Z / StampRadius)))
            .At(0, PotHeight + 0.03f, 0);
        pot.WithoutShadow();
        return pots.AddChild("Place", new(RingRadius * sin, PotFoot, RingRadius * cos + Nearer));
    }

    /// <summary>
    /// A white stamp would vanish on the pale ground of the white pot, so that one gets a darker
    /// tint.
    /// </summary>
    static Texture Stamp(MG610_COLOR color) => Painter.Sprite("FlowerStamp", 64, 64, p =>
    {
        var ground = Blossoms.ColorOf(color);
        p.Fill(p.Whole, ground.Lighter(0.1f)).Outline(Figure.Circle(29), ground.Darker(0.2f), 2.5f);
        Blossoms.Stamp(p, color, 23, color == MG610_COLOR.WHITE ? Palette.Rgb(0xE3D6E8) : Color.White);
    }, color).Texture;

    static Shape Bow() => Shape.Ball(3.4f, 1.9f, 1, segments: 12).Turn(0, 0, 20).Move(3, 0.8f, 0.4f).AndMirrored()
        .Add(Shape.Capsule(new(0.4f, 0, 0.2f), new(3.2f, -3.6f, 0.5f), 0.75f, 0.95f).AndMirrored())
        .Add(Shape.Ball(1.3f, 1.3f, 1, segments: 10).Move(0, 0.2f, 0.9f)).Paint(Ribbon);
}
