namespace Kelu.MiniGames.MG096;

/// <summary>Pictures on the front and on the back of a bottle, so that nobody must tell them apart by colour.</summary>
static class Labels
{
    const float Size = 3.6f, Height = 3.1f, Depth = 2.35f;

    public static void Add(SceneObject bottle, string picture)
    {
        foreach (int side in new[] { 1, -1 })
        {
            var label = bottle.AddChild("Label", new(0, Height, side * Depth)).Turned(0, side < 0 ? 180 : 0, 0);
            label.Part("Paper", Materials.Clay, () => Shape.Cylinder(2.15f, 0.3f, 0.1f, 28).Turn(90, 0, 0).Paint(Palette.Enamel));
            label.Part("Picture", Material.Flat.Pictured(Pictures.Texture(picture)), () => Shape.Sheet(1, 1))
                .At(0, 0, 0.36f).Scaled(Size).WithoutShadow();
        }
    }
}
