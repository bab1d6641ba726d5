using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>A tray of crushed ice behind the board, where seafood waits, and where it goes when it is done.</summary>
public static class IceTray
{
    /// <summary>How high food lies on it.</summary>
    public const float Top = Floor + 0.5f;

    const float Floor = 1.5f;

    static readonly Material Ice = new("Crushed ice") { Gloss = 0.8f, Glow = 0.25f };

    /// <summary>Around y = 0, without anything on the ice.</summary>
    public static SceneObject Build(SceneObject parent, float width, float depth = 11)
    {
        var tray = parent.AddChild("Ice tray");
        tray.Part("Tray", Materials.Steel, Meshes.Of((width, depth), static it =>
            Slab(it.width, it.depth, 2.2f, Floor).Paint(KnifeGrip.Lighter(0.3f))
                .Add(Slab(it.width - 1.2f, it.depth - 1.2f, 1.7f, Floor + 0.1f).Paint(Color.Lerp(Glass, Sky, 0.35f)))));
        tray.Part("Ice", Ice, Meshes.Of((width, depth), static it => CrushedIce(it.width, it.depth)))
            .At(0, Floor, 0).WithoutShadow();
        return tray;
    }

    /// <summary>Two slices of lemon on a sprig, to lie on the ice.</summary>
    public static Shape Lemons() => Foods.Lemon.Slice().Scale(0.8f).Turn(38, 20, 0).Move(-1, 1.2f, -0.4f)
        .Add(Foods.Lemon.Slice().Scale(0.8f).Turn(30, -10, 0).Move(1.2f, 0.9f, 0.6f))
        .Add(Garnish.Sprig().Scale(1.5f).Move(-2, 0.7f, -4));

    /// <summary>A bed of small lumps without gaps.</summary>
    static Shape CrushedIce(float width, float depth) => Detail.Coarse(() => Shape.Many((int)(0.55f * width * depth), i =>
    {
        float size = 0.5f + 0.5f * Shape.Jitter(i);
        var place = new Vector3((width - 3) * (Shape.Jitter(i, 1) - 0.5f), 0.2f, (depth - 3) * (Shape.Jitter(i, 2) - 0.5f));
        return Shape.Ball(0.8f * size, 0.6f * size, 0.7f * size, squareness: 6, segments: 8)
            .Turn(60 * Shape.Jitter(i, 3), 360 * Shape.Jitter(i, 4), 40 * Shape.Jitter(i, 5))
            .Paint(Color.Lerp(Glass, Color.White, Shape.Jitter(i, 6))).Move(place);
    }));

    static Shape Slab(float width, float depth, float corner, float height) =>
        Shape.Extrude(Outline.Rectangle(width, depth, corner), height, 0.3f).Move(0, height / 2, 0);
}
