/*
 * Plays the lending of a recipe for a day, from the recipe book through the server's replies to
 * the save. Tests open the book either without recipes or with one already known to be in stock,
 * register replies, and then tap as a player would. Waiting mostly goes through Await, which steps
 * the server whenever file work is under way. The tests of bad replies compare the packed save
 * before and after, and also look at the stock that the menu remembers.
 */
using System.Text.Json.Nodes;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

public sealed class RentalTests : BookTest
{
    const string Stocks = "jx00/rental/get.php", Requests = "jx00/rental/request.php";
    const int Row = 4;

    /// <summary>
    /// Row and Recipe name the same recipe in two ways: requests post the row, as in recipe=4,
    /// while the save and the scene objects use the recipe number.
    /// </summary>
    static readonly RECIPE_NO_DEF Recipe = keluRecipeTempPlayTbl.GetIndexToRecipeNo(Row);

    readonly LoopbackServer _server = new();

    /// <summary>
    /// The server is closed before the base class cleans up, and both must happen for every test.
    /// </summary>
    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void ARecipeInStockIsBorrowedSavedAndCooked()
    {
        StartWithoutRecipes();
        _server.Serve(Stocks, Reply());
        _server.Serve(Requests, Reply("OK"));
        OpenBook();
        Book.Run_Rental24_Check();
        PressOn("Button_Close");
        Settle();
        Assert.Equal(3, _MenuSystem.GET_RECIPE_RENTAL24_STOCK(Recipe));
        // The reply gives noon as the server's time. A minute is allowed because that clock runs
        // on while the screens are played.
        Assert.Equal(new DateTime(2026, 9, 9, 12, 0, 0), _MenuSystem.GET_SERVER_DATETIME(), TimeSpan.FromMinutes(1));

        Borrow();
        Await(() => IS_SAVE_RECIPE_RENTAL24_PLAY());
        Assert.Contains($"\"m_iRecipeNo\":{(int)Recipe},", TextUnder(MainKey));
        PressOn("Button_Close");
        Settle();
        // The list is exact: one question about the stock, then one request to borrow, with
        // faild=0 because nothing has been refused yet.
        Assert.Equal(
            [("POST", "/" + Stocks, "version=1.32.1"), ("POST", "/" + Requests, $"faild=0&recipe={Row}&version=1.32.1")],
            _server.Requests);

        LeafToRecipe();
        Press($"Recipe{Recipe}");
        LeaveBy("Make", MGSELECT);
        Assert.Equal((Recipe, MENU_MODE_SUB_DEF.RENTAL24), (keluGameInfo.MG_GET_RECIPENO(), keluGameInfo.GET_MENU_MODE_SUB()));
    }

    /// <summary>
    /// The rental runs until noon on 10 September: one second earlier it holds, and at noon it is
    /// over. A clock that shows a time before the beginning, as in 2024, ends it too.
    /// </summary>
    [Theory]
    [InlineData("2026-09-10T11:59:59", true)]
    [InlineData("2026-09-10T12:00:00", false)]
    [InlineData("2024-01-01T12:00:00", false)]
    public void ARentalEndsADayAfterItsBeginning(string now, bool isRented)
    {
        StartSave();
        SET_SAVE_RECIPE_RENTAL24_PLAY(Recipe);
        // The clock is moved only after the rental is noted, because the beginning must carry the
        // earlier time.
        Clock = DateTime.Parse(now);
        keluSaveServer_Rental24.CheckRental24_Play();
        Assert.Equal(isRented ? Recipe : RECIPE_NO_DEF.NONE, keluSaveServer_Rental24.GetRental24_Play());
    }

    [Fact]
    public void ARefusedPlayerIsToldSoAndTheServerHearsOfItTheNextTime()
    {
        StartWithStock();
        // 90 seconds are 1 minute 30, so the board shows 00:01 and some seconds. Those are not
        // compared, since they count down.
        _server.Serve(Requests, Reply("NG", stock: 0, remain: 90));
        Borrow();
        Await(() => Texts().Any(static text => text.Contains("00:01:")));
        PressOn("Button_Close");
        Settle();
        // A refusal is counted in the save and lends nothing. The count goes out with the next
        // request as faild=1, checked below.
        Assert.Equal((1, false), (GET_SAVE_RECIPE_RENTAL24_CNT_MISS(), IS_SAVE_RECIPE_RENTAL24_PLAY()));
        Assert.True(_MenuSystem.IS_RECIPE_RENTAL24_CHECK_BUTTON_NO_ACCESS());

        var client = keluSaveServer_Rental24.Entry(null);
        client.SendData(Recipe);
        Await(client.IsSaveDataEnd);
        Assert.Contains("faild=1&", _server.Requests.Last().Body);
    }

    /// <summary>
    /// An empty text or one that begins with "&lt;" is sent as the whole reply, and "cut" breaks
    /// the connection in the middle. Any other word names the member of a good reply that gets the
    /// value instead.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("<html>For sale")]
    [InlineData("cut")]
    [InlineData("result", null)]
    [InlineData("time", 0)]
    [InlineData("time", long.MaxValue)]
    [InlineData("remain", long.MaxValue)]
    [InlineData("access", -1)]
    [InlineData("stocks", -1)]
    [InlineData("stocks", 1L << 40)]
    [InlineData("stocks", "many")]
    [InlineData("stocks", null)]
    public void AReplyThatMakesNoSenseChangesNothing(string what, object? value = null)
    {
        StartWithStock();
        string before = qzServerRawData.MakeSendData();
        // The head announces 500 bytes but only the start of the JSON follows, so even a visible
        // "OK" must not count.
        if (what == "cut") _server.ServeRaw(Requests, [.. LoopbackServer.Head(length: 500), .. "{\"result\":\"OK\""u8]);
        else _server.Serve(Requests, what is "" or ['<', ..] ? what : Broken(what, value));
        Borrow();
        Await(static () => Scenes.Find("Answer0") != null);
        Hand.TapUntil("Answer0", static () => Scenes.Find<task_ServerError>() == null);
        Settle();
        // The save stays as it was, but the stock set up by StartWithStock is forgotten after the
        // error.
        Assert.Equal(before, qzServerRawData.MakeSendData());
        Assert.False(_MenuSystem.IS_RECIPE_RENTAL24_STOCK());
    }

    [Fact]
    public void TheBoardThatWaitsForTheStockClosesWhenThereIsNone()
    {
        StartWithoutRecipes();
        _server.Serve(Stocks, "<html>For sale");
        OpenBook();
        Book.Run_Rental24_Check();
        Await(static () => Scenes.Find("Answer0") != null);
        // The waiting board has to end by itself within half a second, while the error box is
        // still unanswered.
        Hand.WaitUntil(static () => Scenes.Find<task_keluDialog_2DCom>()!.IsEnd(), seconds: 0.5f);
        Hand.TapUntil("Answer0", static () => Scenes.Find<task_ServerError>() == null);
        Settle();
        Assert.Null(Scenes.Find<task_keluDialog_2DCom>());
    }

    [Fact]
    public void AServerThatKeepsSilentCanBeLeft()
    {
        StartWithoutRecipes();
        _server.Stall(Stocks);
        OpenBook();
        Book.Run_Rental24_Check();
        // Await cannot be used here: it steps the server until the file work ends, which a silent
        // server never brings about. So the test waits for the work to begin, then for the request
        // to arrive, and then leaves with NG.
        Hand.WaitUntil(static () => !qzFileIO_Server.IsFileIOServer_End());
        LoopbackServer.StepUntil(() => !_server.Requests.IsEmpty);
        Hand.TapWhenOffered("NG");
        Settle();
        Assert.Null(Scenes.Find<keluSaveServer_Rental24>());
        Assert.False(_MenuSystem.IS_RECIPE_RENTAL24_STOCK());
    }

    static IEnumerable<string> Texts() =>
        Scenes.FindAll<qzFontText>().Select(static text => text.GetText()).OfType<string>();

    /// <summary>
    /// Builds a good reply with the same stock for each row of the recipe table. A remain of -1 is
    /// the default, and only the refusal test passes a waiting time in seconds.
    /// </summary>
    static string Reply(string? result = null, int stock = 3, long remain = -1) => new JsonObject
    {
        ["result"] = result,
        ["stocks"] = new JsonArray([.. Enumerable.Range(0, keluRecipeTempPlayTbl.RECIPE_MAX).Select(_ => (JsonNode)stock)]),
        ["time"] = new DateTimeOffset(2026, 9, 9, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds(),
        ["remain"] = remain,
        ["access"] = 3600,
    }.ToJsonString();

    /// <summary>A wrong value, or none; of the stocks only the last one is wrong.</summary>
    static string Broken(string member, object? value)
    {
        var reply = JsonNode.Parse(Reply("OK"))!;
        if (member != "stocks") reply[member] = JsonValue.Create(value);
        else
        {
            // Taking the first stock away and adding the wrong one at the end keeps the length
            // right. With null nothing is added, so the list is one entry too short.
            reply[member]!.AsArray().RemoveAt(0);
            if (value != null) reply[member]!.AsArray().Add(JsonValue.Create(value));
        }

        return reply.ToJsonString();
    }

    /// <summary>
    /// Closes each recipe in the table so that it can be borrowed, and names the rental server
    /// before the book is opened.
    /// </summary>
    void StartWithoutRecipes()
    {
        StartGame();
        Servers.Current.Set("rental", _server.Root);
        for (int row = 0; row < keluRecipeTempPlayTbl.RECIPE_MAX; row++)
            keluGameInfo.DelSave_RecipeOpen(keluRecipeTempPlayTbl.GetIndexToRecipeNo(row));
        SET_SAVE_DOUJYOU_POPUP_OPEN();
    }

    /// <summary>
    /// Puts one piece of a single recipe in stock, with the next inquiry an hour away, so the book
    /// can offer it although its users serve no stock reply.
    /// </summary>
    void StartWithStock()
    {
        StartWithoutRecipes();
        var stock = new RENTAL_RECIPE_DATA();
        stock.m_iStocks[Row] = 1;
        _MenuSystem.SET_RECIPE_RENTAL24_STOCK(stock);
        _MenuSystem.SET_RECIPE_RENTAL24_DATETIME_NEXT(3600);
        OpenBook();
    }

    void LeafToRecipe()
    {
        while (Scenes.Find($"Recipe{Recipe}") == null) Press("Next page");
    }

    void Borrow()
    {
        LeafToRecipe();
        Hand.Tap($"Recipe{Recipe}");
        PressOn("OK");
    }

    /// <summary>
    /// Waits until the button is offered, and leaves half a second on both sides of the tap for
    /// boards that open or close.
    /// </summary>
    void PressOn(string button)
    {
        Await(() => HandOnButtons.IsOffered(button));
        Hand.Wait(0.5f);
        Hand.Tap(button);
        Hand.Wait(0.5f);
    }

    /// <summary>Lets frames pass; while the server is at work, the game's time stands.</summary>
    void Await(Func<bool> condition) => Hand.WaitUntil(() =>
    {
        if (!qzFileIO_Server.IsFileIOServer_End()) LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        return condition();
    });
}
