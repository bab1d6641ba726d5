namespace Kelu.MiniGames.MG096;

/// <summary>Pictures on the front and on the back of a bottle, so that nobody must tell them apart by colour.</summary>
static class Labels
{
    const float Size = 3.5f, PaperRadius = 2, Height = 2.9f, BottleRadius = 2.12f;

    public static void Add(SceneObject bottle, string picture)
    {
        foreach (int side in new[] { 1, -1 })
        {
            var label = bottle.AddChild("Label", new(0, Height, 0)).Turned(0, side < 0 ? 180 : 0, 0);
            label.Part("Paper", Materials.Clay, Paper);
            label.Part("Picture", Material.Flat.Pictured(Pictures.Texture(picture)), () => Wrapped(Shape.Sheet(Size, Size, 8), 0.06f))
                .WithoutShadow();
        }
    }

    static Shape Paper() => Wrapped(Shape.Surface(28, 4, (around, inwards) =>
    {
        float angle = 360 * around, radius = PaperRadius * (1 - inwards);
        return new(radius * Maths.Sin(angle), radius * Maths.Cos(angle), 0);
    }).Paint(Palette.Enamel), 0);

    /// <summary>Bent around the bottle, which is narrower above.</summary>
    static Shape Wrapped(Shape flat, float gap) => flat.Deform(point =>
    {
        float radius = BottleRadius + gap - 0.11f * point.Y, angle = point.X / radius;
        return new(radius * MathF.Sin(angle), point.Y, radius * MathF.Cos(angle));
    });
}
