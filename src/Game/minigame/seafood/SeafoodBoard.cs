using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The cutting board on which fish, squid and shellfish are prepared: wet, and with lemons behind it.</summary>
public static class SeafoodBoard
{
    public const float Top = 1;

    const int Drops = 48;
    const float HalfWidth = 18.6f, HalfDepth = 9.8f;

    static readonly Material Clear = new("Water drops")
    {
        Gloss = 0.9f, Blended = true, Color = Palette.Water.Lighter(0.45f).WithAlpha(0.32f),
    };

    /// <summary>Where the lemons lie: the far corner to the player's right.</summary>
    public static readonly Vector3 Corner = new(-12.6f, Top, -9.5f);

    /// <param name="hasLemons">Or else the corner is free for something else.</param>
    public static SceneObject Build(SceneObject parent, bool hasLemons = true)
    {
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(parent).At(0, 0, 0);
        board.Part("Water", Clear, Water).At(0, Top, 0).WithoutShadow();
        board.Part("Glints", Materials.Glow, Glints).At(0, Top, 0).WithoutShadow();
        if (!hasLemons) return board;
        board.Part("Lemon", Materials.Vegetable, () => Foods.Lemon.Whole().Turn(0, 0, 80).Scale(0.8f).Move(0, 2.1f, 0)
            .Add(Foods.Lemon.Whole().Turn(0, 60, 78).Scale(0.7f).Move(-4.2f, 1.8f, 1.6f))).At(Corner);
        return board;
    }

    /// <summary>Something for food to fall on, as wide as it may roll.</summary>
    public static void AddFloor(SceneObject parent)
    {
        const float Thickness = 10;
        parent.AddChild("Floor", new(0, Top - Thickness / 2, 0)).Add(new BoxCollider { Size = new(120, Thickness, 70) });
    }

    /// <summary>What spurts when something wet is hit or pulled.</summary>
    /// <param name="effect">A copy of the splash's template.</param>
    public static void Splash(SceneObject effect, Vector3 place, Color color)
    {
        var splash = qzParticle.Entry(effect, place, true);
        qzParticle.SetScaleAll(splash, 0.5f);
        qzParticle.ChangeColor(splash, color);
        qzParticle.ChangeMaterialColor(splash, color);
    }

    /// <summary>Beads of water, mostly towards the rim.</summary>
    static Shape Water() => Strewn(size => Shape.Ball(1.2f * size, 0.1f + 0.5f * size, size, segments: 14));

    /// <summary>The window in each bead.</summary>
    static Shape Glints() => Strewn(size => Shape.Ball(0.3f * size, 0.08f * size, 0.2f * size, segments: 8)
        .Move(0.4f * size, 0.1f + 0.46f * size, -0.25f * size));

    static Shape Strewn(Func<float, Shape> bead) => Shape.Many(Drops, i =>
    {
        float size = 0.16f + 0.34f * MathF.Pow(Shape.Jitter(i), 2), reach = 0.55f + 0.45f * MathF.Sqrt(Shape.Jitter(i, 1));
        var place = new Vector2(reach, 0).Rotated(137.5f * i);
        return Detail.Coarse(() => bead(size)).Move(place.X * HalfWidth, 0, place.Y * HalfDepth);
    });
}
