/*
 * Builds the still scenery around the belts, in the kit's units and not in those of the rules.
 * Build adds lawn, floor, barn and garden as one part each, and the other methods only put shapes
 * together for them. The barn has to fit the belts, which SortingYard places by the same lanes.
 */
namespace Kelu.MiniGames.MG649;

/// <summary>The yard of a farm, seen from +z and above: a barn with three hatches, and what grows at its sides.</summary>
static class FarmYard
{
    const float BarnZ = -33, BarnHeight = 34, BarnWidth = 74, HatchHeight = 13;

    static readonly Color Lawn = Palette.Rgb(0xBFE8A0), Floor = Palette.Rgb(0xFFF0D4), Wall = Palette.Rgb(0xB6DDF0);
    static readonly Color Leaves = Palette.Rgb(0x8FD07A), Needles = Palette.Rgb(0x6FC293), Soil = Palette.Rgb(0xE2BC95);
    static readonly Color Straw = Palette.Sunshine.Lighter(0.45f), Twine = Palette.Coral.Lighter(0.35f);

    public static void Build(SceneObject parent)
    {
        var yard = parent.AddChild("Farm yard");
        yard.Part("Lawn", Materials.Clay, static () => Shape.Ground(300, 220, 8).Paint(Lawn)).WithoutShadow();
        // Its top is at y = 0.1, just above the lawn, and it reaches back to z = −37, under the
        // barn.
        yard.Part("Floor", Materials.Clay, static () => Shape.Box(78, 1, 82, 0.5f).Paint(Floor)).At(0, -0.4f, 4).WithoutShadow();
        yard.Part("Barn", Materials.Clay, Barn).At(0, 0, BarnZ).WithoutShadow();
        yard.Part("Garden", Materials.Clay, Garden);
    }

    static Shape Barn()
    {
        const int Boards = 20;
        const float Width = BarnWidth / Boards;
        // Dividing by 2f keeps the half: 20 boards run from −9.5 to 9.5 widths, which centres the
        // wall. Its front is at z = 0.
        var barn = Shape.Many(Boards, static i => Shape.Box(Width - 0.15f, BarnHeight, 2, 0.3f)
            .Paint(i % 2 == 0 ? Wall : Wall.Lighter(0.12f)).Move(Width * (i - (Boards - 1) / 2f), BarnHeight / 2, -1));
        // LaneX is in the rules' units, so Scale brings each hatch in line with its belt.
        for (int lane = 0; lane < MG649_SortVege.MAIN_LANE_NUM; lane++)
            barn.Add(Hatch().Move(MG649_SortVege.LaneX(lane) * SortingYard.Scale, 0, 0));
        return barn;
    }

    /// <summary>
    /// The opening is no hole but a dark panel, 0.15 in front of its frame.
    /// </summary>
    static Shape Hatch() => Shape.Box(13.6f, HatchHeight, 0.8f, 0.3f).Paint(Palette.Enamel).Move(0, HatchHeight / 2, 0.2f)
        .Add(Shape.Box(11.6f, HatchHeight - 1, 0.5f, 0.2f).Paint(Palette.Iron.Lighter(0.1f))
            .Move(0, HatchHeight / 2 - 0.6f, 0.5f))
        .Add(Shape.Many(6, static i => Shape.Box(2.4f, 0.7f, 4.4f, 0.3f).Turn(28, 0, 0)
            .Paint(i % 2 == 0 ? Palette.Coral.Lighter(0.15f) : Palette.Enamel).Move(2.35f * (i - 2.5f), HatchHeight, 2)));

    /// <summary>
    /// All of it stays beside the floor, which ends at x = ±39; the beds begin at ±41.
    /// </summary>
    static Shape Garden() => Shape.Join(
        Scenery.Tree(Leaves, 1).Scale(1.5f).Move(52, 0, -24), Scenery.Tree(Leaves, 3).Scale(1.3f).Move(-54, 0, -26),
        Scenery.Pine(Needles).Scale(1.1f).Move(64, 0, -8), Scenery.Pine(Needles, 2).Move(-64, 0, -6),
        Hay().Move(48, 0, -6), Hay().Turn(0, 40, 0).Move(-50, 0, -4),
        Bed(Foods.Pumpkin, 0.5f).Move(46, 0, 14), Bed(Foods.Cabbage, 0.5f).Move(-46, 0, 14));

    /// <summary>Two rows of what grows here.</summary>
    static Shape Bed(Food crop, float size) => Detail.Coarse(() => Shape.Many(2, static row =>
            Shape.Capsule(new(-3 + 6 * row, 0, -9), new(-3 + 6 * row, 0, 9), 2).Paint(Soil))
        .Add(Shape.Many(6, i => crop.Whole().Scale(size).Turn(0, 50 * i, 0)
            .Move(-3 + 6 * (i % 2), 1.4f + size * crop.Length / 2, 6.4f * (i / 2 - 1)))));

    /// <summary>
    /// The last move centres the bale, with the twine at 2.2 and −2, and sinks it 0.1 into the
    /// ground.
    /// </summary>
    static Shape Hay() => Detail.Coarse(static () => Shape.Cylinder(4.6f, 8, 0.8f).Turn(0, 0, 90).Paint(Straw)
        .Add(Shape.Torus(4.55f, 0.4f).Turn(0, 0, 90).Paint(Twine).Move(-1.8f, 0, 0))
        .Add(Shape.Torus(4.55f, 0.4f).Turn(0, 0, 90).Paint(Twine).Move(-6, 0, 0)).Move(4, 4.5f, 0));
}
