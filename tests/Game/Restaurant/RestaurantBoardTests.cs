using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant;
using static Kelu.Game.task_PopUp_Restaurant_OpenClose;

namespace Kelu.Tests;

public sealed class RestaurantBoardTests : SaveTest
{
    static SceneObject Screen2D => Ui.Group(null, "Screen");

    [Theory]
    [InlineData(PP_RST_OC_TYPE.OPEN, 0.5f)]
    [InlineData(PP_RST_OC_TYPE.CLOSE, 2)]
    public void ASignLeavesByItselfOrAtATouch(PP_RST_OC_TYPE kind, float seconds)
    {
        Launch.StartServices();
        float alone = SecondsOf(kind, touches: false);
        Assert.InRange(alone, seconds, seconds + 1.5f);
        Assert.InRange(SecondsOf(kind, touches: true), 0, alone - 0.2f);
    }

    [Fact]
    public void ALevelBringsItsRecipeOnceThePlayerHasReadOfIt()
    {
        Launch.StartServices();
        REST_LVLUP_RECEIVE[] gains = [REST_LVLUP_RECEIVE.RECIPE, REST_LVLUP_RECEIVE.SKIP_RCP_GET, REST_LVLUP_RECEIVE.RECIPE];
        foreach (var kind in gains)
        {
            var recipe = GameSecret.Get_Restaurant_RecipeOpen();
            var board = Menu_Restaurant_LvUp.Entry(Menu_Restaurant_LvUp.Template, Screen2D, Vector3.Zero, kind);
            board.SetRecipeIcon(keluFunc_Menu.ReadKelu_RecipeIconAll());
            Hand.Frames(60);
            Assert.Equal(recipe, GameSecret.Get_Restaurant_RecipeOpen());
            Hand.TapWhenOffered("OK");
            Hand.Frames(3);
            Assert.Equal(recipe != RECIPE_NO_DEF.NONE, Scenes.Find<task_GetPresent>() != null);
            Assert.True(recipe == RECIPE_NO_DEF.NONE || recipe != GameSecret.Get_Restaurant_RecipeOpen());
            for (int tries = 0; tries < 20 && !Hand.TryWaitUntil(board.IsEnd, 1); tries++) Hand.Tap(new Vector2(20, 20));
            Assert.True(board.IsEnd());
            board.Release();
        }
    }

    [Theory]
    [InlineData(RESTAURANT_RECIPE_STOCK_NONE, null, true, 0)]
    [InlineData(0, null, false, 0)]
    [InlineData(3, OPEN_STAT._OPEN, false, 0)]
    [InlineData(0, OPEN_STAT._OPEN, false, 1)]
    public void TheButtonToTheRestaurantIsLockedUntilThereHasBeenADish(short dishes, OPEN_STAT? state, bool isLocked, int marks)
    {
        Launch.StartServices();
        SET_SAVE_RESTAURANT_RECIPE_STOCK(RECIPE_NO_DEF._001, dishes);
        if (state is { } open)
        {
            SET_SAVE_RESTAURANT_OPEN_TIME();
            SET_SAVE_RESTAURANT_STAT(open);
        }
        var entry = taskButton_Restaurant.Entry(
            taskButton_Restaurant.Template, Screen2D, eSYS_LAYER_DEF.eL_2D_COM, Vector3.Zero, Vector3.Zero, Vector3.One);
        var button = entry.GetSpriteButton().Ready();
        Hand.Frames(30);
        Assert.Equal(isLocked, entry.IsTouchOff());
        Assert.Equal(marks, entry.Object.Descendant("Sign")!.Children.Length);

        bool isPressed = false, isRefused = false;
        Hand.Press(Hand.PlaceOf(button.Object));
        Hand.Frames(3);
        Hand.Release();
        for (int frame = 0; frame < 30; frame++)
        {
            (isPressed, isRefused) = (isPressed | button.IsButtonTouch(), isRefused | button.IsButtonTouchError());
            Hand.Frames();
        }
        Assert.Equal((!isLocked, isLocked), (isPressed, isRefused));
    }

    float SecondsOf(PP_RST_OC_TYPE kind, bool touches)
    {
        var sign = Entry(Template, Screen2D, kind);
        float start = Time.Now;
        if (touches)
        {
            Hand.Wait(1.1f);
            Hand.Press(new Vector2(20, 20));
            Hand.Release();
        }
        Hand.WaitUntil(sign.IsEnd, 10);
        sign.Release();
        return Time.Now - start;
    }
}
