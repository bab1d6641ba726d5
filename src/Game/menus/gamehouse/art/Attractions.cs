namespace Kelu.Game;

/// <summary>
/// The attractions of the funfair, one for each category of games. They stand on y = 0, some 24 wide, and look towards +z. The
/// merry-go-round always turns, the others have an act to play.
/// </summary>
static class Attractions
{
    public const string Act = "Act";

    public static readonly Clip Rest = Clip.Once("Rest");

    static readonly Action<SceneObject>[] Builders =
    [
        _ => { }, PanStage.Build, Carousel.Build, OwlTower.Build, PetHouse.Build, WashTub.Build, Jigsaw.Build,
        IceCreamStall.Build,
    ];

    public static SceneObject Build(SceneObject fair, GAMEHOUSE_KIND kind)
    {
        var attraction = fair.AddChild($"{kind}");
        Builders[(int)kind](attraction);
        return attraction;
    }

    /// <summary>The picture of an attraction stands for its category on other screens.</summary>
    public static Sprite Picture(GAMEHOUSE_KIND kind, float size) =>
        Photos.Of($"{kind}", size, size, Builders[(int)kind], pitch: 22);

    /// <summary>Stripes around whatever is turned about the y axis, in a colour and cream.</summary>
    public static Material Striped(Color color) => Materials.Clay.Patterned(Patterns.Stripe, color);

    /// <summary>A round roof with so many stripes of each colour, whose rim of the given radius lies at the origin.</summary>
    public static Shape Tent(float radius, float height, int stripes) => Shape.Lathe(4 * stripes,
            (0.97f * radius, -1.6f), (radius, -1.6f), (radius, 0.2f), (0.72f * radius, 0.24f * height),
            (0.4f * radius, 0.54f * height), (0.12f * radius, 0.9f * height), (0, height))
        .Map(point => new(stripes * (MathF.Atan2(point.Z, point.X) / MathF.Tau + 0.5f), 0));

    /// <summary>A golden knob with a little flag, to crown a roof.</summary>
    public static Shape Finial(Color flag) => Shape.Ball(0.8f).Move(0, 0.4f, 0).Paint(Palette.Brass)
        .Add(Shape.Capsule(new(0, 0.8f, 0), new(0, 4, 0), 0.17f).Paint(Palette.Brass))
        .Add(Shape.Extrude([(0, -0.95f), (0, 0.95f), (2.9f, 0)], 0.3f).Turn(90, 0, 0).Move(0, 3, 0).Paint(flag));
}
