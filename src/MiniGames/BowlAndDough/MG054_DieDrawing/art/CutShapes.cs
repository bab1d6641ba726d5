using static Kelu.Art.Bakery;

namespace Kelu.MiniGames.MG054;

/// <summary>What each variant cuts out, as the oven, the fryer or the next step takes it.</summary>
static class CutShapes
{
    const float PieRadius = 4.65f, RingRadius = 2.46f, RingHole = 0.76f, ManSize = 0.45f, HeartSize = 0.84f;

    public static readonly CutShape[] All =
    [
        new(9.7f, Outline.Polar(56, _ => PieRadius), Palette.Coral, () => RolledDough.Pastry,
            PieRound),
        new(5.1f, Outline.Polar(44, _ => RingRadius), Palette.Sky, () => RolledDough.Buttery,
            () => Shape.Torus((RingRadius + RingHole) / 2, (RingRadius - RingHole) / 2, 40).Scale(1, 0.75f, 1)
                .Move(0, 0.7f, 0).Paint(RolledDough.Buttery.Lighter(0.2f))) { Inner = RingHole },
        new(5.1f, Outline.Polar(90, ManReach), Palette.Mint, () => RolledDough.Ginger,
            () => Edged(GingerbreadBody(0), 0.16f).Scale(ManSize, 0.9f, ManSize)),
        new(5.1f, Preparations.Heart(2.6f * HeartSize), Palette.Cherry, () => RolledDough.Buttery,
            () => Edged(HeartBiscuit(0), 0.32f).Scale(HeartSize, 1, HeartSize)),
    ];

    /// <summary>With a ring pressed into it, within which the filling will lie.</summary>
    static Shape PieRound() => Shape.Lathe(56, (0, 0), (PieRadius, 0, 0.4f), (PieRadius, 0.9f, 0.4f),
            (0.84f * PieRadius, 0.9f, 0.1f), (0.79f * PieRadius, 0.66f, 0.1f), (0.74f * PieRadius, 0.9f, 0.1f), (0, 0.95f))
        .Paint(static point => Color.Lerp(RolledDough.Pastry.Darker(0.12f), RolledDough.Pastry.Lighter(0.2f),
            Maths.SmoothStep(0.6f, 0.9f, point.Y)));

    /// <summary>Dark at its edge and pale on top, so that it stands out from the sheet that it hovers over.</summary>
    static Shape Edged(Shape dough, float paler) => dough.Paint((point, color) =>
        Color.Lerp(color.Darker(0.3f), color.Lighter(paler), Maths.SmoothStep(0.3f, 0.65f, point.Y)));

    /// <summary>How far the gingerbread man reaches in a direction from his middle.</summary>
    static float ManReach(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        float reach = 6;
        while (reach > 1 && !IsInMan(MathF.Abs(reach * cos), reach * sin)) reach -= 0.04f;
        return ManSize * (reach + 0.25f);
    }

    /// <summary>Head, belly, arm and leg of <see cref="GingerbreadBody"/>.</summary>
    static bool IsInMan(float x, float z) =>
        IsInBlob(x, z + 3.4f, 2.1f, 2.1f, 0, 2) || IsInBlob(x, z - 0.4f, 2, 2.6f, 0, 3)
        || IsInBlob(x - 2.2f, z + 0.7f, 1.9f, 0.95f, 15, 3) || IsInBlob(x - 1.4f, z - 3.3f, 1.05f, 2, 20, 3);

    static bool IsInBlob(float x, float z, float width, float depth, float turn, float squareness)
    {
        var (sin, cos) = (Maths.Sin(turn), Maths.Cos(turn));
        return MathF.Pow(MathF.Abs(x * cos - z * sin) / width, squareness)
            + MathF.Pow(MathF.Abs(x * sin + z * cos) / depth, squareness) <= 1;
    }
}
