using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG305;

/// <summary>A lace doily for the dish, and beside it what the cakes are made of. Only a wide window shows it all.</summary>
static class LemonTable
{
    const float Lace = 17.4f, Thickness = 0.14f;

    static readonly Color Cloth = Lilac.Lighter(0.42f);

    public static void Build(SceneObject parent)
    {
        parent.Part("Doily", Materials.Clay, Doily).WithoutShadow();
        parent.Part("Lemons", Materials.Wet, Pantry.Lemons).At(20.2f, 0, -1.4f).Scaled(0.85f);
        parent.Part("Cream", Materials.Enamel, static () => Pantry.BowlOf(Garnish.Cream, Sky, Coral)).At(-20.8f, 0, 3.4f)
            .Turned(0, 150, 0).Scaled(1.1f);
    }

    static Shape Doily() => Shape.Cylinder(Lace, Thickness, 0.05f).Paint(Cloth)
        .Add(Shape.Cylinder(1.9f, Thickness, 0.05f, 20).Move(0, 0, Lace - 0.5f).Around(30).Paint(Cloth))
        .Add(Shape.Cylinder(0.62f, Thickness + 0.04f, 0.02f, 12).Move(0, 0, Lace - 0.2f).Around(30).Paint(Enamel));
}
