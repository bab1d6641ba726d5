using static Kelu.Game.keluSaveData;
using static Kelu.Game.StockPlace.CLOCHE_STATUS;
using static Kelu.Game.StockPlace.EXCLAMATION_STATSU;

namespace Kelu.Tests;

public sealed class CoveredDishTests : SaveTest
{
    static readonly Vector3 MarkPlace = new(0, 15, 0);

    static task_Restaurant_Cloche Row => Scenes.Find<task_Restaurant_Cloche>()!;

    static List<StockPlace> Places => Scenes.FindAll<StockPlace>();

    [Fact]
    public void AMarkTellsWhatIsSoldOutAndTheLidOpensAfterTheLastDish()
    {
        Show((3, 2), (5, 0), (9, 4));
        Assert.Equal((CLOSE_END, EMPTY), StateOf(0));
        Assert.All(Places.Skip(1), static place => Assert.False(place.HasMark));
        Assert.All(Places.Skip(1), static place => Assert.Empty(place.Hinge.Children.ToArray()));

        foreach (int recipe in (int[])[3, 9]) SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)recipe, 0);
        Row.SetCheckStock();
        Hand.Frames(10);
        Assert.Equal((OPEN_END, EMPTY_ALL), StateOf(0));

        foreach (int recipe in (int[])[3, 5, 9]) SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)recipe, 1);
        Row.SetCheckStock();
        Hand.Frames(10);
        Assert.Equal((CLOSE_END, HAVE), StateOf(0));
    }

    [Fact]
    public void EveryRecipeHasAPlace()
    {
        Show([.. Enumerable.Range(1, RECIPE_SECRETMAX - 1).Select(static recipe => (recipe, 1))]);
        var places = Enumerable.Range(1, RECIPE_SECRETMAX - 1)
            .Select(static recipe => Row.GetClocheObjInRecipe((RECIPE_NO_DEF)recipe)).ToArray();
        Assert.DoesNotContain(null, places);
        Assert.Equal(task_Restaurant_Cloche.TABLE_NUM, places.Distinct().Count());
    }

    [Fact]
    public void OnlyAMarkThatNothingCoversCanBeTouched()
    {
        Show([.. Enumerable.Range(1, 30).Select(static recipe => (recipe, recipe == 30 ? 0 : 1))]);
        Assert.Equal(-1, Touch(0));
        Assert.Equal(1, Touch(1));
        var mark = qzModel_Matrix.Get_ScreenTranse(
            SceneCameras.Main, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM), Places[1].Object.PointToWorld(MarkPlace));
        Buttons.Round(null, Symbol.Close, mark.X, mark.Y).Ready();
        Assert.Equal(-1, Touch(1));
    }

    static (StockPlace.CLOCHE_STATUS, StockPlace.EXCLAMATION_STATSU) StateOf(int place) =>
        (Places[place].m_eStatus_Cloche, Places[place].m_eStatus_Exclamation);

    int Touch(int place)
    {
        Hand.Press(Hand.PlaceOf(Places[place].Object.PointToWorld(MarkPlace)));
        Hand.Release();
        int touched = Row.GetTouch_ClocheNo();
        Hand.Frames(2);
        return touched;
    }

    void Show(params (int Recipe, int Dishes)[] stock)
    {
        Launch.StartServices();
        foreach (var (recipe, dishes) in stock) SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)recipe, (short)dishes);
        SceneCameras.BuildMain(new(0, 8, 0), new(-30, 0, 0), 100);
        task_Restaurant_Cloche.Entry(CoveredDishes.Template, new SceneObject("Room"), Vector3.Zero, Vector3.One, Vector3.Zero);
        Hand.Frames(10);
    }
}
