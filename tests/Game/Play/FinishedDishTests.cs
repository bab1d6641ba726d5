/*
 * Checks how two finished dishes are served together: how a cell of the combination table is read,
 * how large the table is, how big the models are, and how the pair is put into the scene. The
 * scene tests describe a pair, have its two dishes loaded and then place them, and the loaded
 * dishes are shared static state of Menu_RecipeFood_Combi.
 */
using static Kelu.Game.Menu_RecipeFood_Combi;
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Tests;

public class FinishedDishTests : GameTest
{
    /// <summary>
    /// In D213 the first digit is the pattern of _003, the second that of _005, and the last the
    /// verdict: 3 is GOOD, 1 BAD, 4 BAD_ZERO. The digits keep to their recipes when the dishes
    /// change places, so U213 puts _005:1 below _003:2. In H52? the two digits also name the recipe
    /// _052.
    /// </summary>
    [Theory]
    [InlineData("D213", "_003:2 _005:1 GOOD")]
    [InlineData("E211", "_003:2 _005:1 BAD locator")]
    [InlineData("U213", "_005:1 _003:2 GOOD swapped")]
    [InlineData("V214", "_005:1 _003:2 BAD_ZERO swapped locator")]
    [InlineData("W213", "_005:1 _003:2 GOOD standing")]
    [InlineData("S???", "_003:0 _005:0 GOOD special")]
    [InlineData("H52?", "_003:5 _005:2 GOOD _052")]
    [InlineData("", "_003:0 _005:0 GOOD")]
    public void ACellSaysHowAPairIsServed(string cell, string expected)
    {
        // Row 2 belongs to _003 and begins with its pair with _004, which D001 fills, so the
        // tested cell is the second. An empty cell leaves the row too short for it. The pair is
        // asked for in reverse to show that its order does not matter.
        var table = new COMBI_DATA { m_listStringData = ["", "", "D001" + cell] };
        Get_CombiTable(table, _005, _003);
        var load = Get_CombiLoadData(table);

        string?[] marks =
        [
            load.m_bDown_Up ? "swapped" : null, load.m_bUseLocator ? "locator" : null, load.m_bUp_Base00 ? "standing" : null,
            load.m_bSpecial ? "special" : null, load.m_bHakken ? $"{load.m_eHakkenRecipeNo}" : null,
        ];
        string served = $"{load.m_eRecipe_Down}:{load.m_iPatNo_Down} {load.m_eRecipe_Up}:{load.m_iPatNo_Up} {load.m_eResult}";
        Assert.Equal(expected, string.Join(' ', [served, .. marks.OfType<string>()]));
    }

    [Fact]
    public void TheTableHasACellForEveryPair()
    {
        // Each pair is stored once, under its lower recipe: with 86 recipes the first row has 85
        // cells, the next 84, and the last 1.
        Load_CombiTableFile();
        Assert.Equal(Enumerable.Range(1, 85).Reverse().Select(cells => cells * COMBI_SIZE_ONE),
            Make_CombiTable()!.m_listStringData.Select(line => line.Length));
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void EveryRecipeHasADishThatFitsOnThePlaceMat()
    {
        var recipes = Enum.GetValues<RECIPE_NO_DEF>().Where(recipe => recipe is >= _001 and <= _086);
        Assert.All(recipes, recipe => Assert.All(Dishes.ByNumber[Chg_RecipeNo.GetRecipeTrueNo(recipe)].Helpings, helping =>
        {
            // Deform serves only to visit the points: each is returned unchanged while its
            // distance from the origin is noted. The lower bound of 1 also fails a model without
            // points.
            float reach = 0;
            var model = helping.Model().Deform(point =>
            {
                reach = MathF.Max(reach, point.Length());
                return point;
            });
            Assert.InRange(reach, 1, 13);
            Assert.InRange(model.TriangleCount, 1, 16_000);
        }));
    }

    [Fact]
    public void TheUpperDishStandsOnTheLocatorWithoutPlateOrSteam()
    {
        var served = Serve(
            new() { m_eRecipe_Down = _001, m_iPatNo_Down = 1, m_eRecipe_Up = _003, m_iPatNo_Up = 1, m_bUseLocator = true });
        var dishes = served.Object.GetAllInTree<Menu_RecipeFood>();

        // The order in the tree counts here: the lower dish comes first, the upper one second.
        Assert.Equal(dishes[0].GetObj_Pos(), dishes[1].Object.Parent);
        Assert.Equal(["Base_01", "Up_01"], dishes.Select(dish => dish.GetObj_Food()!.Parent!.Name));
        Assert.Equal([true, false], dishes.Select(dish => dish.GetObj_Effect() != null));
        Assert.Equal([true, false], dishes.Select(dish => dish.GetObj_Tool()?.ActiveInTree == true));
    }

    [Fact]
    public void AFailedDownloadIsServedCoveredAndAlone()
    {
        var pair = new COMBI_LOAD_DATA { m_eRecipe_Down = _001, m_eRecipe_Up = _003 };
        LoadAssetBundle_Recipe(pair);
        // The upper dish's entry is replaced after both loads were requested and before the pair
        // is placed, so one failure is enough to make the whole load an ERROR.
        GetLoadAssetBundle_RecipeSub()![0] = new() { m_eLoadState = QZ_FILEIO_SERVER_STATE.ERROR };

        Assert.Equal(QZ_FILEIO_SERVER_STATE.ERROR, IsLoadAssetBundle_Recipe());
        Assert.StartsWith("RResult_Error", Assert.Single(Place(pair).Object.GetAllInTree<Menu_RecipeFood>()).Object.Name);
    }

    Menu_RecipeFood_Combi Serve(COMBI_LOAD_DATA pair)
    {
        LoadAssetBundle_Recipe(pair);
        return Place(pair);
    }

    /// <summary>
    /// Kept apart from Serve so that a test can change the loaded entries before the dishes are
    /// placed.
    /// </summary>
    Menu_RecipeFood_Combi Place(COMBI_LOAD_DATA pair)
    {
        var served = Entry_RecipeFood_Combi(pair, GetLoadAssetBundle_RecipeMain()!, GetLoadAssetBundle_RecipeSub(), null);
        Hand.Frames(2);
        return served;
    }
}
