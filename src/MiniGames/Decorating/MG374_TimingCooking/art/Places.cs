namespace Kelu.MiniGames.MG374;

/// <summary>What the food is treated on: paper lace, a tray, or for what is filled from a ladle a turntable.</summary>
static class Places
{
    const float BoardTop = 1, TrayFloor = 0.4f, RackTop = 1.7f, TurntableTop = 4.2f, ClothTop = 0.2f, RackSize = 1.15f;

    /// <summary>The height at which the food rests.</summary>
    public static float TopOf(int variant) => MG374_Tbl.All[variant].Ground switch
    {
        Ground.Board => BoardTop,
        Ground.Tray => TrayFloor,
        Ground.Rack => RackTop,
        Ground.Turntable => TurntableTop,
        _ => 0,
    };

    public static SceneObject Build(SceneObject parent, int variant)
    {
        var place = new SceneObject("Place", parent);
        switch (MG374_Tbl.All[variant].Ground)
        {
            case Ground.Board:
                Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(place).Scaled(0.75f, 1, 0.75f);
                LayDoily(Materials.Clay);
                break;
            case Ground.Tray: Tools.BakingTray.Build(place).At(0, 0, 0.35f).Scaled(0.9f, 1, 0.84f); break;
            case Ground.Rack: Tools.DrainingTray.Build(place).Scaled(RackSize); break;
            case Ground.Turntable:
                Tool_Common.Load(eRES_TOOL_COMMON.tool_table_08)!.Copy(place).Scaled(0.72f, TurntableTop / 3, 0.72f);
                break;
            default: LayDoily(Materials.Clay.Tinted(Palette.Lilac.Lighter(0.3f))); break;
        }

        return place;

        void LayDoily(Material paper) => place.Part("Doily", paper, Meshes.Of(MG374_Tbl.All[variant].Ring, Doily))
            .At(0, Math.Max(TopOf(variant), ClothTop), 0).WithoutShadow();
    }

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
}
