using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant.OPEN_STAT;
using static Kelu.Game.Menu_Restaurant_Parts;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

public sealed class RestaurantVisitTests : RestaurantTest
{
    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [1, 2, 3])];

    static int Stock => GET_SAVE_RESTAURANT_RECIPE_STOCK(Steak);

    static int Ingredients =>
        Enum.GetValues<keluFoodon.eFOODON_TYPE>()[1..^1].Sum(static kind => GET_SAVE_FOODON_COUNT(kind));

    static task_OkyakuFukidashi? AdvertBalloon =>
        Scenes.FindAll<task_OkyakuFukidashi>().Find(static balloon => balloon.m_eMode == eMODE_FUKIDASHI.TOUCH_AD);

    static int Experience => GET_SAVE_RESTAURANT_EXP() + GET_SAVE_RESTAURANT_LOST_ORDER();

    [Fact]
    public void ANewRestaurantOpensSeatsAGuestServesADishAndCollectsTheHeart()
    {
        RestartOnDisk();
        Enter(dishes: 12);
        Assert.Equal(_OPEN, GET_SAVE_RESTAURANT_STAT());

        ServeAGuest(asGuided: true);
        Assert.Equal((11, 10, 1), (Stock, GET_SAVE_RESTAURANT_EXP(), GET_SAVE_RESTAURANT_DAY_CUSTOMER()));

        Hand.Tap("Return");
        Hand.WaitUntil(static () => Scenes.Current != Menu_Restaurant.SceneName);
        Hand.Frames(30);
        Restart();
        Launch.StartServices();
        Assert.Equal((11, 10, _OPEN), (Stock, GET_SAVE_RESTAURANT_EXP(), GET_SAVE_RESTAURANT_STAT()));
        Assert.InRange(GET_SAVE_RESTAURANT_TOTAL_TIME(), 20, 120);
    }

    [Fact]
    public void AClickOnTheTableUnderTheLidServesTheDishToo()
    {
        Enter(dishes: 12);
        AwaitADish();
        Hand.Tap(Hand.PlaceOf(Room.m_Cloche.GetClocheObjInRecipe(Steak)!.PointToWorld(new(0, 3, 0))));
        Hand.WaitUntil(() => Room.m_Deliver == 1, 2);
    }

    [Fact]
    public void ADishThatWasJustCookedIsServedInTheRestaurant()
    {
        var cook = new RecipePlayer((input, seconds) =>
        {
            if (Scenes.Current == Menu_Restaurant.SceneName) throw new OperationCanceledException();
            World.Step(input, seconds);
        }) { Guest = "OK" };
        Launch.Open();
        Assert.Throws<OperationCanceledException>(() => cook.Cook(Steak, stars: 3));
        int cooked = Stock;
        Assert.True(cooked > 0);

        Hand.WaitUntil(static () => Scenes.Find("Icon") != null, 20);
        Hand.PassBoards(static () => Menu_Restaurant.getStatClose() == Menu_Restaurant.STAT.OPEN);
        Hand.Frames(60);
        ServeAGuest();
        Assert.Equal(cooked - 1, Stock);
    }

    [Fact]
    public void ADishMadeOfIngredientsGoesToItsCoveredDishAndToAGuest()
    {
        Enter(dishes: 2);
        foreach (var kind in keluFoodon.GetFoodonTbl(Steak)!.m_eFoodonNo_list) SET_SAVE_FOODON_COUNT_ADD(kind, 1);
        Hand.TapWhenOffered("Stock");
        Hand.TapWhenOffered("_001");
        Hand.TapWhenOffered("Make");
        Hand.WaitUntil(static () => Stock == 8, 5);
        Hand.WaitUntil(() => !Room.isClocheMake(), 1);
        Hand.TapWhenOffered("Button_Close");
        Assert.True(Room.isClocheMake());
        Hand.WaitUntil(static () => Scenes.Find<Menu_RecipeStockBoard>() == null, 5);
        ServeAGuest();
        Assert.Equal(7, Stock);
    }

    [Fact]
    public void ADishIsTakenFromItsResultToTheGuestsAndThePlayerComesBackToIt()
    {
        Launch.StartServices();
        Launch.Open(Menu_RecipeResult.SceneName, new PlayChoice { Stars = 2 });
        AwaitResult();
        var (stock, coins) = (Stock, GET_SAVE_PLAY_KELUCOIN());
        LeaveBy("Restaurant", RESTAURANT);
        Hand.PassBoards(static () => Menu_Restaurant.getStatClose() == Menu_Restaurant.STAT.OPEN);
        Hand.WaitUntil(() => Room.m_chara.IsTableWait(), 20);

        LeaveBy("Return", RESULT);
        Hand.WaitUntil(static () => Scenes.Find<Menu_RecipeResult>() is { IsIdle: true }, 20);
        Assert.Equal((stock, coins), (Stock, GET_SAVE_PLAY_KELUCOIN()));
        LeaveBy("Next", JISSEKI);
    }

    [Fact]
    public void ARestaurantThatNeverHadADishHasNotRunOutOfFood()
    {
        Launch.StartServices();
        Launch.Open(Menu_RecipeResult.SceneName, new PlayChoice { Stars = 0 });
        AwaitResult();
        LeaveBy("Restaurant", RESTAURANT);
        Hand.PassBoards(static () => Menu_Restaurant.getStatClose() == Menu_Restaurant.STAT.EMPTY);

        OpenBook();
        Hand.WaitUntil(static () => Scenes.FindAll<task_TitleTag>()
            .Exists(static tag => tag.Object.GetInTree<qzFontText>()!.GetText() == keluTextTable.Get(eKELU_TEXT.REST_TUTO_08)));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)]
    public void OnANewDayOnlyADishThatCanBeServedInvitesThePlayer(int stars, bool isInvited)
    {
        Enter(dishes: 5);
        Clock = Clock.AddDays(1);
        Launch.Open(Menu_RecipeResult.SceneName, new PlayChoice { Stars = stars });
        Hand.WaitUntil(static () => HandOnButtons.IsOffered("NG") || Scenes.Find<Menu_RecipeResult>()!.IsIdle, 60);
        Assert.Equal(isInvited, HandOnButtons.IsOffered("NG"));
    }

    [Fact]
    public void WheneverTheWindowClosesEachOrderIsEitherInStockOrPaid()
    {
        Enter(dishes: 40, experience: 1550, isAutomatic: true);
        int before = Stock;
        for (int frame = 0; frame < 6000; frame += 20)
        {
            Hand.Frames(20);
            Assert.Equal(10 * (before - Stock), Experience - 1550);
        }
        Assert.True(GET_SAVE_RESTAURANT_EXP() > 1550);
    }

    [Fact]
    public void AGuestBringsAnAdvertForAnIngredientAndTheDayGoesOn()
    {
        Enter(dishes: 99, experience: 1550, isAutomatic: true);
        Room.m_TimeCount_Ad = Menu_Restaurant_Tbl.AD_TIME;
        Assert.False(Hand.TryWaitUntil(static () => AdvertBalloon != null, 40));
        SampleAdverts.Attach();
        Hand.Frames(4);
        int before = Ingredients;
        Hand.WaitUntil(static () => AdvertBalloon != null, 60);
        Hand.Frames(40);
        Hand.Tap(AdvertBalloon!.Object.Descendant("Balloon")!);
        Hand.TapWhenOffered("Watch");
        Hand.TapWhenOffered(SampleAdverts.CloseButton);
        Hand.WaitUntil(static () => Room.m_Mode == Menu_Restaurant.MODE.DEF);
        Assert.Equal(before + 1, Ingredients);
        int guests = Room.m_Order;
        Hand.WaitUntil(() => Room.m_Order > guests);
    }

    [Fact]
    public void FurnitureIsBoughtPlacedTurnedAndPutAwayAndStays()
    {
        RestartOnDisk();
        Enter(dishes: 4);
        ADD_SAVE_PLAY_KELUCOIN(19);
        Hand.TapWhenOffered("Furnish");
        Hand.Frames(60);
        var board = Scenes.Find<task_CustomBoardTabs>()!;
        board.ChangeSelTab(3);
        Hand.Frames(30);
        Hand.TapFurniture(0);
        Hand.TapWhenOffered("OK");
        Hand.TapWhenOffered("Close");
        Hand.WaitUntil(static () => Room.m_Mode == Menu_Restaurant.MODE.DESIGN, 20);
        Assert.Equal((19, 0), (GET_SAVE_PLAY_KELUCOIN(), GET_SAVE_RESTAURANT_ITEM(_CATEGORY.F_ITEM, 0)));

        ADD_SAVE_PLAY_KELUCOIN(6);
        Hand.TapFurniture(0);
        Hand.TapWhenOffered("OK");
        Hand.WaitUntil(() => Room.m_Mode == Menu_Restaurant.MODE.DESIGN && GET_SAVE_PLAY_KELUCOIN() == 5, 20);
        Hand.Frames(60);
        Assert.Equal(1, GET_SAVE_RESTAURANT_ITEM(_CATEGORY.F_ITEM, 0));

        Hand.TapFurniture(0);
        Hand.TapWhenOffered("Turn");
        // Where it doesn't fit, the words at the foot answer, and it stays in the hand.
        var lifted = Scenes.Find<Menu_Restaurant.COPY_OBJ>()!;
        var free = Hand.PlaceOf(lifted.m_movObj);
        var taken = free - Hand.PlaceOf(lifted.Object.Position)
            + Hand.PlaceOf(Pieces(_CATEGORY.TABLE)[0].Position.WithY(lifted.Object.Position.Y));
        Hand.Swipe(free, taken, 0.4f);
        Hand.Tap("Place");
        Hand.WaitUntil(static () => Scenes.Find("D_Hint")!.Get<task_QuestionTouchAnim>() != null, 1);
        Hand.Swipe(taken, free, 0.4f);
        Hand.TapWhenOffered("Place");
        Hand.WaitUntil(static () => GetItemCount(_CATEGORY.F_ITEM, 0) == 1);
        Hand.WaitUntil(static () => Room.m_Mode == Menu_Restaurant.MODE.DESIGN);
        Hand.Frames(60);
        var table = Pieces(_CATEGORY.TABLE)[0];
        Hand.Tap(table);
        Hand.WaitToSee("Clean");
        Assert.False(table.Active);
        Hand.Strike(Key.Back);
        // Until the furniture board is back, another press is lost.
        Hand.Frames(10);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Room.m_Mode == Menu_Restaurant.MODE.DESIGN);
        Assert.True(table.Active);
        Hand.Frames(60);
        Hand.Tap(table);
        Hand.TapWhenOffered("Clean");
        Hand.WaitUntil(static () => GetItemCount(_CATEGORY.TABLE, -1) == 3);
        Assert.Equal(3, Room.m_cmpParts.GetChairCount());
        Hand.WaitUntil(static () => Room.m_Mode == Menu_Restaurant.MODE.DESIGN);
        Hand.Frames(60);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Room.m_Mode == Menu_Restaurant.MODE.DEF);

        memCardChkWrite();
        Restart();
        Launch.Open(Menu_Restaurant.SceneName);
        Hand.PassBoards(static () => Scenes.Find<Menu_Restaurant_CharaFunc>() != null);
        Assert.Equal(1, GetItemCount(_CATEGORY.F_ITEM, 0));
        var palm = Pieces(_CATEGORY.F_ITEM)[0].Get<ObjDat>()!.bfDat;
        Assert.Equal((3, 3, 1), (palm.x, palm.y, palm.rot));
        Assert.Equal(3, Pieces(_CATEGORY.TABLE).Count);
    }

    [Fact]
    public void APieceThatIsLiftedByHoldingItFollowsTheSameFinger()
    {
        Enter(dishes: 4);
        Hand.TapWhenOffered("Furnish");
        Hand.Frames(60);
        var table = Pieces(_CATEGORY.TABLE)[0];
        var (place, before) = (Hand.PlaceOf(table), (table.Get<ObjDat>()!.bfDat.x, table.Get<ObjDat>()!.bfDat.y));
        var eye = SceneCameras.Main!.Object.Position;
        Hand.Press(place);
        Hand.Wait(1.2f);
        Hand.MoveTo(place + new Vector2(90, 0), 0.5f);
        Hand.Frames(2);
        var lifted = Scenes.Find<Menu_Restaurant.COPY_OBJ>()!;
        Assert.InRange(Vector2.Distance(Hand.PlaceOf(lifted.m_movObj), place + new Vector2(90, 0)), 0, 60);
        Assert.Equal(eye, SceneCameras.Main!.Object.Position);
        Hand.Release();
    }

    [Fact]
    public void OfTwoPiecesUnderThePointerTheOneInFrontIsLifted()
    {
        Launch.Open("Gallery_Restaurant_Full");
        Hand.PassBoards(static () => HandOnButtons.IsOffered("Furnish"));
        Hand.TapWhenOffered("Furnish");
        Hand.Frames(60);
        var eye = SceneCameras.Main!.Object.Position;
        var table = Pieces(_CATEGORY.TABLE).MinBy(piece => Vector3.Distance(piece.Position, eye))!;
        var top = table.Position + new Vector3(0, 7, 0);
        Hand.Tap(SceneCameras.Main!.WorldToScreen(top).XY);
        Hand.WaitToSee("Clean");
        Assert.False(table.Active);
    }

    [Fact]
    public void TheBackKeyPutsTheFirstTipAwayBeforeItLeavesTheRoom()
    {
        Enter(dishes: 4);
        Launch.Open(Menu_Restaurant.SceneName);
        Hand.WaitUntil(static () => Scenes.Find<task_DispTips>() is { } tip && task_PopUpCom.CheckWait(tip.Object), 20);
        Hand.Frames(12);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Find<task_DispTips>() == null, 1);
        Hand.Wait(1);
        Assert.Equal(QZ_MENU_ROOT_BUTTON.NONE, Room.m_compMenuRoot.Get_ButtonTouch());

        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Current != Menu_Restaurant.SceneName);
    }

    [Fact]
    public void AFloorIsLaidAsSoonAsItIsBought()
    {
        Enter(dishes: 4);
        ADD_SAVE_PLAY_KELUCOIN(40);
        Hand.TapWhenOffered("Furnish");
        Hand.Frames(60);
        Hand.TapFurniture(1);
        Hand.TapWhenOffered("OK");
        Hand.WaitUntil(static () => GET_SAVE_RESTAURANT_PARTS(_LOCAL_DATA._FLOOR_ALL_LIST_ID)!.indexNo == 1, 20);
        Assert.Equal(0, GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void AClickOnPlusOrMinusIsEnoughToZoomAndSoIsTheWheel()
    {
        Enter(dishes: 4);
        var eye = SceneCameras.Main!.Object;
        foreach (var (act, way) in ((Action, int)[])[(() => Hand.Tap("ZoomIn"), -1), (() => Hand.TurnWheel(2), -1),
            (() => Hand.Tap("ZoomOut"), 1), (() => Hand.TurnWheel(-2), 1)])
        {
            float before = eye.LocalPosition.Z;
            act();
            Hand.Wait(1);
            Assert.InRange(way * (eye.LocalPosition.Z - before), 15, 25);
        }

        // While it still zooms, the room can be dragged already.
        var place = eye.Position;
        Hand.Tap("ZoomIn");
        Hand.Frames(10);
        Hand.Swipe(Screen.Middle, Screen.Middle + new Vector2(150, 0), 0.5f);
        Assert.InRange(MathF.Abs(eye.Position.X - place.X), 1, 100);
    }

    [Theory, MemberData(nameof(Seeds)), Trait("Speed", "Slow")]
    public void AMonkeyNeitherGetsStuckNorFindsFurnitureForNothing(int seed)
    {
        var dice = new Random(seed);
        Enter(dishes: 99, experience: (seed % 3) switch { 0 => 9300, 1 => 0, _ => 1550 });
        ADD_SAVE_PLAY_KELUCOIN(400);
        for (int kind = 1; kind <= 10; kind++) SET_SAVE_FOODON_COUNT_ADD((keluFoodon.eFOODON_TYPE)kind, 9);
        var monkey = new Monkey(dice, framesPerSecond: 30);
        for (int act = 0; act < 500 && !World.QuitRequested; act++)
        {
            monkey.Act();
            if (Scenes.Current == Menu_Restaurant.SceneName) continue;
            Hand.Wait(2);
            Launch.Open(Menu_Restaurant.SceneName);
        }
        for (var category = _CATEGORY.TABLE; category <= _CATEGORY.F_ITEM; category++)
        {
            for (int design = 0; design < 16 && category != _CATEGORY.CHAIR; design++)
                Assert.InRange(GetItemCount(category, design), 0, GET_SAVE_RESTAURANT_ITEM(category, design));
        }
        if (!World.QuitRequested) new RecipePlayer(static (input, seconds) => World.Current.Step(input, seconds)).GoToTheBook();
    }

    /// <summary>Seats the next guest, hands over the dish and takes the heart.</summary>
    /// <param name="asGuided">Touches the lid below the dish, where the guide points.</param>
    void ServeAGuest(bool asGuided = false)
    {
        var dish = AwaitADish();
        Hand.Tap(asGuided ? dish.Lid : dish.Object);
        Hand.WaitUntil(() => Room.m_Deliver == 1);
        Assert.Equal(0, GET_SAVE_RESTAURANT_EXP());
        Hand.WaitUntil(static () => Scenes.Find<task_OkyakuFukidashi>() is { m_eMode: eMODE_FUKIDASHI.HEART }, 60);
        Hand.Frames(40);
        Hand.Tap(Scenes.Find<task_OkyakuFukidashi>()!.Object.Descendant("Heart")!);
        Hand.WaitUntil(static () => GET_SAVE_RESTAURANT_EXP() == 10, 4);
    }

    /// <summary>Seats the next guest, and waits until the dish can be handed over.</summary>
    ServedDish AwaitADish()
    {
        Hand.WaitUntil(() => Room.m_chara.IsTableWait(), 20);
        Hand.Tap(Pieces(_CATEGORY.TABLE)[0]);
        Hand.WaitUntil(() => Room.m_Order == 1);
        Hand.WaitUntil(static () => Scenes.Find<ServedDish>() is { IsReady: true }, 10);
        return Scenes.Find<ServedDish>()!;
    }

    static List<SceneObject> Pieces(_CATEGORY category) => [.. Scenes.FindAll<ObjDat>()
        .Where(piece => piece.bfDat.Category == category).Select(static piece => piece.Object)];
}
