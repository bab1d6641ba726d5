namespace Kelu.MiniGames.MG624;

/// <summary>A little cart with a basket on it, as it is seen from the plant.</summary>
static class CartArt
{
    const float WheelRadius = 2.3f, Tilt = -12;

    /// <summary>How high the rules' middle of a basket is above the rails.</summary>
    const float Height = 12;

    /// <summary>By how many degrees a wheel turns for each unit of the way.</summary>
    public const float TurnsAUnit = 360 / (MathF.Tau * WheelRadius);

    static readonly Color[] Paints = [Palette.Coral, Palette.Rgb(0x52B7E8), Palette.Rgb(0x5CC99A), Palette.Rgb(0xB38BE0)];

    public static (SceneObject Basket, SceneObject Wheels) Build(SceneObject cart, int number)
    {
        var paint = Paints[number % Paints.Length];
        var rails = cart.AddChild("Rails", new(0, -Height, 0));
        rails.Part("Cart", Materials.Clay, Meshes.Of(paint, Body));
        var wheels = rails.AddChild("Wheels");
        for (int i = -1; i <= 1; i += 2) wheels.Part("Wheel", Materials.Clay, Wheel).At(5.4f * i, WheelRadius, -8.4f);
        var basket = rails.AddChild("Springy", new(0, 5, 0));
        new WovenBasket { Radius = 9.2f, Height = 13, Foot = 0.78f, Rim = paint }.Build(basket).Turned(Tilt, 0, 0);
        return (basket, wheels);
    }

    static Shape Body(Color paint) => Shape.Box(18.5f, 3, 16, 0.8f).Paint(paint).Move(0, 4.6f, 0)
        .Add(Shape.Box(19.5f, 0.9f, 17, 0.4f).Paint(paint.Lighter(0.4f)).Move(0, 6.2f, 0));

    static Shape Wheel() => Detail.Coarse(static () => Shape.Cylinder(WheelRadius, 1, 0.3f).Paint(Palette.Sunshine)
        .Add(Shape.Box(3.4f, 1.2f, 0.7f, 0.2f).Paint(Palette.Linen)).Add(Shape.Box(0.7f, 1.2f, 3.4f, 0.2f).Paint(Palette.Linen))
        .Turn(90, 0, 0));
}
