namespace Kelu.MiniGames.MG374;

/// <summary>What the food is treated on: paper lace, a tray, or for what is filled from a ladle a turntable.</summary>
static class Places
{
    const float BoardTop = 1, TrayFloor = 0.4f, RackTop = 1.7f, TurntableTop = 4.2f, ClothTop = 0.2f, RackSize = 1.15f;

    /// <summary>The height at which the food rests.</summary>
    public static float TopOf(int variant) => variant switch
    {
        0 or 1 or 10 => BoardTop,
        2 or 9 => TrayFloor,
        3 => RackTop,
        4 or 5 or 8 => TurntableTop,
        _ => 0,
    };

    /// <summary>Paper lace inside the ring.</summary>
    static Shape Doily(Vector2 ring)
    {
        const int scallops = 32;
        var (across, deep) = (ring.X - 0.9f, ring.Y - 0.9f);
        Shape Dots(int count, float share, float size) => Shape.Many(count, i => Shape.Cylinder(size, 0.02f, 0.01f, 10)
            .Move(across * share * Maths.Sin(360f * i / count), 0.07f, deep * share * Maths.Cos(360f * i / count)));
        return Shape.Extrude(Outline.Polar(4 * scallops, angle =>
                1 / MathF.Sqrt(MathF.Pow(MathF.Cos(angle) / across, 2) + MathF.Pow(MathF.Sin(angle) / deep, 2))
                    * (0.98f + 0.03f * MathF.Abs(MathF.Sin(scallops / 2 * angle)))), 0.06f, 0.02f).Move(0, 0.03f, 0)
            .Paint(Palette.Enamel)
            .Add(Dots(scallops, 0.91f, 0.26f).Add(Dots(scallops, 0.78f, 0.16f)).Paint(Palette.Rose.Lighter(0.35f)));
    }

    /// <summary>Across and deep enough for a ring around the food.</summary>
    public static Vector2 RingOf(int variant) => variant switch
    {
        0 or 9 or 10 => new(11.4f, 6.4f),
        1 => new(8.8f, 7.6f),
        2 => new(8.8f, 7.9f),
        3 => new(8.8f, 8.4f),
        6 => new(10.4f, 10.4f),
        7 => new(9, 9),
        _ => new(11.8f, 11.8f),
    };

    public static void Build(SceneObject parent, int variant)
    {
        switch (TopOf(variant))
        {
            case BoardTop:
                Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(parent).Scaled(0.75f, 1, 0.75f);
                LayDoily(Materials.Clay);
                break;
            case 0: LayDoily(Materials.Clay.Tinted(Palette.Lilac.Lighter(0.3f))); break;
            case TrayFloor: Tools.BakingTray.Build(parent).Scaled(0.9f, 1, 0.8f); break;
            case RackTop: Tools.DrainingTray.Build(parent).Scaled(RackSize); break;
            case TurntableTop: Tool_Common.Load(eRES_TOOL_COMMON.tool_table_08)!.Copy(parent).Scaled(0.72f, TurntableTop / 3, 0.72f); break;
        }

        void LayDoily(Material paper) => parent.Part("Doily", paper, Meshes.Of(RingOf(variant), Doily))
            .At(0, Math.Max(TopOf(variant), ClothTop), 0).WithoutShadow();
    }
}
