namespace Kelu.MiniGames.MG614;

/// <summary>Wrapped sweets and the basket that is full of them.</summary>
static class CandyArt
{
    static readonly Color[] Papers = [Palette.Candy, Palette.Mint, Palette.Sunshine, Palette.Sky];

    static readonly (Vector3 Place, Vector3 Angles)[] Places =
    [
        (new(7.26f, 9.8f, 0.12f), new(0, 131.3f, 0)), (new(-0.16f, 10.5f, 10.7f), new(0, 14.33f, 0)),
        (new(-7.8f, 11.1f, 6.37f), new(27.3f, 347.8f, 15.8f)), (new(-4.5f, 8, -3.5f), new(27.3f, 47.5f, 28.5f)),
    ];

    static readonly WovenBasket Wicker = new()
    {
        Radius = 15, Height = 9, Foot = 0.78f, Wicker = Palette.Rgb(0xE8A85C), Rim = Palette.Pumpkin, HasHandles = true,
    };

    public static SceneObject Candy(SceneObject parent, int number)
    {
        var candy = parent.AddChild("Candy");
        candy.Part("Paper", Materials.Enamel, Meshes.Of(number % Papers.Length, static number => Sweet(Papers[number])));
        return candy;
    }

    public static SceneObject Basket(SceneObject parent)
    {
        const float CandySize = 0.9f;
        var basket = Wicker.Build(parent);
        basket.Part("Sweets", Materials.Enamel, static () => Detail.Coarse(static () => Shape.Many(13, static i =>
            Sweet(Papers[i % Papers.Length]).Scale(0.8f).Turn(24 * Shape.Jitter(i, 1), 360 * Shape.Jitter(i, 2), 20)
                .Move(Shape.Spread(i, 13, 10.5f) + new Vector3(0, 7.2f, 0)))));
        foreach (var (i, (place, angles)) in Places.Index())
            Candy(basket, i).At(place).Turned(angles.X, angles.Y, angles.Z).Scaled(CandySize);
        return basket;
    }

    /// <summary>Twisted shut at both ends, 13 long.</summary>
    static Shape Sweet(Color paper) => Shape.Ball(4.1f, 3.3f, 3.3f, squareness: 2.2f).Paint(paper)
        .Add(Shape.Torus(3.32f, 0.34f, 28).Turn(0, 0, 90).Paint(Palette.Enamel)
            .Add(Shape.Torus(2.9f, 0.34f, 28).Turn(0, 0, 90).Move(1.9f, 0, 0).AndMirrored().Paint(Palette.Enamel)))
        .Add(Shape.Lathe(18, (0, 0), (0.7f, 0, 0.2f), (2.7f, 2.9f, 0.2f), (0, 2.3f)).Turn(0, 0, -90).Move(3.7f, 0, 0)
            .AndMirrored().Paint(paper.Lighter(0.25f)));
}
