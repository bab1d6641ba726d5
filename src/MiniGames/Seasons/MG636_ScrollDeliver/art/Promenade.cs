namespace Kelu.MiniGames.MG636;

/// <summary>
/// A paved walk between lawns. The ground looks the same all along and can rest, which makes it cheap to draw; only what stands
/// and lies on it comes towards the player.
/// </summary>
static class Promenade
{
    const float HalfWidth = 75, Far = -190, Near = 190, Length = 100, SlabLength = 25;

    static readonly Color Paving = Palette.Rgb(0xFCE6DC), Kerb = Palette.Rgb(0xFFF8F2), Lawn = Palette.Rgb(0xB9E59A);

    public static void Ground(SceneObject parent)
    {
        var ground = parent.AddChild("Ground");
        ground.Part("Paving", Materials.Clay, static () => Strip(0, HalfWidth).Paint(Paving)).WithoutShadow();
        ground.Part("Kerbs", Materials.Clay, static () => Shape.Box(3, 2, Near - Far, 0.6f).Paint(Kerb)
            .Move(HalfWidth, 0, (Near + Far) / 2).AndMirrored()).WithoutShadow();
        ground.Part("Lawn", Materials.Clay, static () => Strip(HalfWidth + 50, 50).AndMirrored().Paint(Lawn)).WithoutShadow();
    }

    /// <summary>What comes along with a stretch of the walk.</summary>
    public static SceneObject Stretch()
    {
        var stretch = new SceneObject("Stretch");
        stretch.Part("Joints", Materials.Clay, static () => Joints().Add(Petals())).WithoutShadow();
        for (int i = 0; i < 4; i++)
        {
            float side = i % 2 == 0 ? 1 : -1;
            stretch.Part("Tree", Materials.Clay, i < 2 ? PinkTree : GreenTree).Scaled(1.7f).At(89 * side, 0, 25 * i - 30)
                .Turned(0, -14 * side, 0);
        }
        return stretch;
    }

    static Shape PinkTree() => Scenery.HeartTree(Palette.Rose);

    static Shape GreenTree() => Scenery.HeartTree(Palette.Leaf);

    static Shape Strip(float middle, float halfWidth) =>
        Shape.Ground(2 * halfWidth, Near - Far, cells: 10).Move(middle, 0, (Near + Far) / 2);

    /// <summary>From the pink trees.</summary>
    static Shape Petals() => Detail.Coarse(static () => Shape.Many(26, static i =>
    {
        float aside = Shape.Jitter(i, 1), x = (HalfWidth - 4) * (1 - aside * aside) * (i % 2 == 0 ? 1 : -1);
        return Shape.Ball(1.5f, 0.3f, 1, segments: 8).Turn(0, 360 * Shape.Jitter(i, 2), 0)
            .Move(x, 0.2f, Length * Shape.Jitter(i, 3)).Paint(Palette.Rose.Lighter(0.3f * Shape.Jitter(i, 4)));
    }));

    static Shape Joints() => Shape.Many((int)(Length / SlabLength), static i =>
            Shape.Ground(2 * HalfWidth - 3, 1).Move(0, 0.12f, SlabLength * i))
        .Paint(Paving.Darker(0.13f));
}
