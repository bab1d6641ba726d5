/*
 * Builds the dough templates that the game copies, one per variant. A template is a root that
 * carries the rules data (strokes, scales, number of doughs) and, as children, one rollable look
 * per colour. The scene picks by variant number from All and asks ColorsOf for the colours of the
 * waiting lumps, so both must keep the same order. Only the soba sheet also brings pieces for
 * folding, which take the place of the rolled dough at its end.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG052;

/// <summary>The dough of each variant.</summary>
static class Doughs
{
    /// <summary>
    /// The soba sheet is Middle + 2 * Wing = 22 wide, and the wings hinge 5 from its middle, which
    /// EndPlaces in the steps repeats. Change Middle and those places must follow.
    /// </summary>
    const float Middle = 10, Wing = 6, Depth = 15, FoldedThickness = 0.5f;

    static readonly Color Wheat = Color.Lerp(Palette.Flour, Dough, 0.75f);
    static readonly Color Rice = Color.Lerp(Palette.Flour, Cream, 0.6f);

    /// <summary>
    /// The index is the variant number, and must agree with the number that each builder passes to
    /// Build for its colours.
    /// </summary>
    public static readonly Func<SceneObject>[] All = [Skins, Sheet, SobaSheet, RiceRounds, Cookies];

    /// <summary>The colour of what is rolled out in a variant.</summary>
    public static Color[] ColorsOf(int variant) => variant switch
    {
        0 => [Wheat],
        2 => [Buckwheat],
        3 => [Rice],
        4 => [RolledDough.Cocoa, RolledDough.Buttery],
        _ => [keluGameInfo.MG_GET_RECIPENO() == RECIPE_NO_DEF._064 ? RolledDough.Ginger : RolledDough.Buttery],
    };

    static SceneObject Skins() => Build(0, 2, new()
    {
        p_DoughNum = 5, p_OneCommandMax = 4, p_TimeLimit = 2100,
        p_MinScaleX = 0.46f, p_MinScale = 0.46f, p_MaxScaleX = 1, p_MaxScale = 1,
    });

    static SceneObject Sheet() => Build(1, 5, new()
    {
        p_OneCommandMax = 16, p_TimeLimit = 1200,
        p_MinScaleX = 0.55f, p_MinScale = 0.42f, p_MaxScaleX = 1.35f, p_MaxScale = 1,
    });

    /// <summary>
    /// The largest scales come from the pieces, 22 / 16 = 1.375 by 15 / 16 = 0.9375, so that the
    /// swap from sheet to pieces shows no jump in size. The pieces stand in the order of EndPlaces,
    /// with the middle first because it stays put.
    /// </summary>
    static SceneObject SobaSheet() => Build(2, 9, new()
    {
        p_OneCommandMax = 16, p_TimeLimit = 1200, p_MinScaleX = 0.5f, p_MinScale = 0.45f,
        p_MaxScaleX = (Middle + 2 * Wing) / RollableDough.Side, p_MaxScale = Depth / RollableDough.Side,
        p_EndIngredData =
        [
            SceneObject.Template(() => Piece("Middle", -Middle / 2, Middle / 2)),
            SceneObject.Template(() => Piece("Left", 0, Wing)), SceneObject.Template(() => Piece("Right", -Wing, 0)),
        ],
    });

    static SceneObject RiceRounds() => Build(3, 2, new()
    {
        p_DoughNum = 5, p_OneCommandMax = 4, p_TimeLimit = 2100,
        p_MinScaleX = 0.46f, p_MinScale = 0.46f, p_MaxScaleX = 0.98f, p_MaxScale = 0.98f,
    });

    static SceneObject Cookies() => Build(4, 5, new()
    {
        p_DoughNum = 4, p_OneCommandMax = 5, p_TimeLimit = 2100,
        p_MinScaleX = 0.5f, p_MinScale = 0.44f, p_MaxScaleX = 1.15f, p_MaxScale = 0.92f,
    });

    static SceneObject Build(int variant, float squareness, MG052_Nobasu_Ingred data)
    {
        var root = new SceneObject("Dough").AsMover();
        // RollableDough divides this by the present scales to get its height, so 0.62 is the
        // thickness at full size. Skins begin at 0.46 * 0.46 = 0.21 of their area and so are about
        // 2.9 high.
        float area = data.p_MaxScaleX * data.p_MaxScale;
        data.p_IngredMainObj = [.. ColorsOf(variant).Select((color, i) =>
            RollableDough.Build(root, $"Look {i}", color, squareness, area, thickness: 0.62f).Object)];
        data.Size = new(RollableDough.Side, 1.6f, RollableDough.Side);
        return root.Add(data).Object;
    }

    /// <summary>A part of the rolled sheet between two places along x. It turns over about x = 0.</summary>
    static SceneObject Piece(string name, float from, float to)
    {
        var piece = new SceneObject(name);
        // Folds are straight, and only the sheet's own corners are round.
        float left = to == Wing ? 1.8f : 0.2f, right = from == -Wing ? 1.8f : 0.2f, half = Depth / 2;
        piece.Part("Sheet", RolledDough.Floured(Buckwheat), Shape.Extrude(
            [(from, -half, right), (to, -half, left), (to, half, left), (from, half, right)], FoldedThickness, 0.2f)
            .Move(0, FoldedThickness / 2 + 0.1f, 0).ToMesh(name));
        return piece;
    }
}
