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
        Foods.Whole(parent, Foods.Lemon).At(20.4f, 1.9f, -5.4f).Turned(78, 40, 0).Scaled(0.8f);
        parent.Part("Half a lemon", Foods.Lemon.Material, static () => Foods.Lemon.Piece(0, 0.52f)).At(19.8f, 1.7f, 0.4f)
            .Turned(62, -14, 0).Scaled(0.8f);
        var bowl = Tools.SmallBowl.Build(parent, Sky).At(-20.6f, 0, 4).Scaled(1.15f);
        bowl.Part("Cream", Materials.Wet, static () => Foods.CreamDollop(Garnish.Cream).Scale(1.15f)).At(0, 1.9f, 0);
    }

    static Shape Doily() => Shape.Cylinder(Lace, Thickness, 0.05f).Paint(Cloth)
        .Add(Shape.Cylinder(1.9f, Thickness, 0.05f, 20).Move(0, 0, Lace - 0.5f).Around(30).Paint(Cloth))
        .Add(Shape.Cylinder(0.62f, Thickness + 0.04f, 0.02f, 12).Move(0, 0, Lace - 0.2f).Around(30).Paint(Enamel));
}
