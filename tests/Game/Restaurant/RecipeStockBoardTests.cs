using static Kelu.Game.keluFoodon;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_RecipeStockBoard;

namespace Kelu.Tests;

public sealed class RecipeStockBoardTests : SaveTest
{
    const RECIPE_NO_DEF First = RECIPE_NO_DEF._001;

    static Menu_RecipeStockBoard Board => Scenes.Find<Menu_RecipeStockBoard>()!;

    static List<ONE> Shown => Scenes.FindAll<ONE>();

    static int Ingredients => Enumerable.Range(1, 10).Sum(static kind => GET_SAVE_FOODON_COUNT((eFOODON_TYPE)kind));

    [Fact]
    public void ADishIsMadeOfItsThreeIngredientsAndNothingIsLostOnTheWay()
    {
        Stock(recipes: 1, dishes: 0);
        foreach (var kind in GetFoodonTbl(First)!.m_eFoodonNo_list) SET_SAVE_FOODON_COUNT_ADD(kind, 1);
        Open();
        Hand.TapWhenOffered("_001");
        Hand.TapWhenOffered("Make");
        for (int frame = 0; frame < 200 && Ingredients > 0; frame++)
        {
            Assert.Equal((3, 0), (Ingredients, GET_SAVE_RESTAURANT_RECIPE_STOCK(First)));
            Hand.Frames();
        }
        Assert.Equal((0, 6), (Ingredients, GET_SAVE_RESTAURANT_RECIPE_STOCK(First)));

        Hand.TapWhenOffered("_001");
        Hand.Frames(60);
        Hand.Tap(Scenes.Find<DishMaker>()!.Object.Descendant("Make")!);
        Hand.Frames(60);
        Assert.Equal(6, GET_SAVE_RESTAURANT_RECIPE_STOCK(First));
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Find<DishMaker>() == null, 2);
        Hand.Frames(20);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(() => Board.isEnd(), 2);
    }

    [Fact]
    public void ItOpensOnThePageWithADishThatCanBeMade()
    {
        const RECIPE_NO_DEF OnTheSecondPage = RECIPE_NO_DEF._011;
        Stock(recipes: 12, dishes: 0);
        foreach (var kind in GetFoodonTbl(OnTheSecondPage)!.m_eFoodonNo_list) SET_SAVE_FOODON_COUNT_ADD(kind, 1);
        Open();
        Hand.TapWhenOffered("_011");
        Hand.TapWhenOffered("Make");
        Hand.WaitUntil(static () => GET_SAVE_RESTAURANT_RECIPE_STOCK(OnTheSecondPage) == 6);
    }

    [Fact]
    public void DishesThatWereEverInStockAreListedOnPagesOfSix()
    {
        Stock(recipes: 7, dishes: 2);
        SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)9, 0);
        Open();
        Assert.Equal([1, 2, 3, 4, 5, 6], Shown.Select(static dish => (int)dish.rcp));
        Vector2 middle = Screen.Middle, aside = new(60, 0);
        Leaf(middle - aside, middle + aside);
        Assert.Equal(6, Shown.Count);
        Leaf(middle + aside, middle - aside);
        Assert.Equal([7, 9], Shown.Select(static dish => (int)dish.rcp));
        Leaf(middle + aside, middle - aside);
        Assert.Equal(2, Shown.Count);
        Hand.TurnWheel(1);
        Hand.Frames(60);
        Assert.Equal(6, Shown.Count);
    }

    void Leaf(Vector2 from, Vector2 to)
    {
        Hand.Swipe(from, to);
        Hand.Frames(60);
        Assert.Null(Scenes.Find<DishMaker>());
    }

    void Stock(int recipes, short dishes)
    {
        Launch.StartServices();
        for (int recipe = 1; recipe <= recipes; recipe++) SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)recipe, dishes);
    }

    void Open()
    {
        Menu_RecipeStockBoard.Entry(Template, keluFunc_Menu.ReadKelu_RecipeIconAll(), Ui.Group(null, "Screen"), Vector3.Zero);
        Hand.Frames(90);
    }
}
