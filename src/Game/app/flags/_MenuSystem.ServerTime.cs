namespace Kelu.Game;

// The server's clock, carried forward by the device's, and the 24-hour rental that runs by it.
public static partial class _MenuSystem
{
    static MENU_INFO_RECIPE_RENTAL24 Rental => Info.m_clsRecipeRental24Info;

    public static void SET_SERVER_DATETIME(DateTime clsDateTime_Server) =>
        (Info.m_clsDateTime_Server, Info.m_clsDateTime_Server_Hard) = (clsDateTime_Server, qzSystem.GetDateTime_Now_Direct());

    /// <summary>The server's time now; the zero date-time until a reply has brought it.</summary>
    public static DateTime GET_SERVER_DATETIME() => CarryForward(Info.m_clsDateTime_Server, Info.m_clsDateTime_Server_Hard);

    public static bool IS_SET_SERVER_DATETIME() => !qzSystem.IsDateTimeInit(Info.m_clsDateTime_Server);

    public static void SET_SERVER_DATETIME_ADJUST(DateTime clsDateTime_Server)
    {
        Info.m_clsDateTime_Server_Adjust = clsDateTime_Server;
        Info.m_clsDateTime_Server_Hard_Adjust = qzSystem.GetDateTime_Now_Direct();
    }

    public static DateTime GET_SERVER_DATETIME_ADJUST() =>
        CarryForward(Info.m_clsDateTime_Server_Adjust, Info.m_clsDateTime_Server_Hard_Adjust);

    public static void SET_MM_MODE_RECIPE_RENTAL24() => Rental.m_bMode_RecipeRental24 = true;
    public static void CLR_MM_MODE_RECIPE_RENTAL24() => Rental.m_bMode_RecipeRental24 = false;
    public static bool CHK_MM_MODE_RECIPE_RENTAL24() => Rental.m_bMode_RecipeRental24;

    public static void SET_RECIPE_RENTAL24_LETS_TRY() => Rental.m_bDisp_LetsTry = true;
    public static bool IS_RECIPE_RENTAL24_LETS_TRY() => Rental.m_bDisp_LetsTry;

    public static void SET_RECIPE_RENTAL24_DOWNLOAD() => Rental.m_bDownLoad_ON = true;
    public static bool IS_RECIPE_RENTAL24_DOWNLOAD() => Rental.m_bDownLoad_ON;

    public static void SET_RECIPE_RENTAL24_STOCK(RENTAL_RECIPE_DATA clsRentalData) =>
        (Rental.m_clsRentalData, Rental.m_bDownLoad_OK) = (clsRentalData, true);

    public static void SET_RECIPE_RENTAL24_STOCK(bool bDownLoad_OK) => Rental.m_bDownLoad_OK = bDownLoad_OK;
    public static void CLR_RECIPE_RENTAL24_STOCK() => (Rental.m_clsRentalData, Rental.m_bDownLoad_OK) = (new(), false);
    public static bool IS_RECIPE_RENTAL24_STOCK() => Rental.m_bDownLoad_OK;
    public static RENTAL_RECIPE_DATA GET_RECIPE_RENTAL24_STOCK() => Rental.m_clsRentalData;
    public static int GET_RECIPE_RENTAL24_STOCK(int iIndex) => Rental.m_clsRentalData.GetStock(iIndex);

    public static int GET_RECIPE_RENTAL24_STOCK(RECIPE_NO_DEF eRecipeNo) =>
        GET_RECIPE_RENTAL24_STOCK(keluRecipeTempPlayTbl.GetIndex_ToRecipeNo(eRecipeNo));

    /// <summary>The stock of all rental recipes together.</summary>
    public static int GET_RECIPE_RENTAL24_STOCK_OK()
    {
        long sum = 0;
        for (var row = 0; row < keluRecipeTempPlayTbl.RECIPE_MAX; row++)
            sum += GET_RECIPE_RENTAL24_STOCK(row);
        return int.CreateSaturating(sum);
    }

    public static bool IS_RECIPE_RENTAL24_STOCK_OK() => GET_RECIPE_RENTAL24_STOCK_OK() > 0;

    /// <summary>Starts the countdown to the server's next rental; a negative number of seconds means none.</summary>
    public static void SET_RECIPE_RENTAL24_DATETIME_NEXT(long lServerTime)
    {
        Rental.m_lServerTime_Next = lServerTime;
        Rental.m_clsDateTimeHard_NextTime = lServerTime < 0 ? default : qzSystem.GetDateTime_Now_Direct();
    }

    /// <summary>Whether the countdown still runs; what is left of it is given as a time of day.</summary>
    public static bool GET_RECIPE_RENTAL24_DATETIME_NEXT(out DateTime clsDateTime)
    {
        var left = ToTicks(Rental.m_lServerTime_Next) - TicksSince(Rental.m_clsDateTimeHard_NextTime);
        var runs = Rental.m_lServerTime_Next >= 0 && left >= 0;
        clsDateTime = runs ? Advance(default, left) : default;
        return runs;
    }

    public static string GET_RECIPE_RENTAL24_DATETIME_NEXT_STRING()
    {
        GET_RECIPE_RENTAL24_DATETIME_NEXT(out var left);
        return $"{keluMgNameText.Shared("NextIn")}  {left.Hour:00}:{left.Minute:00}:{left.Second:00}";
    }

    /// <summary>Whether asking the server is pointless: nothing is in stock, and the countdown still runs.</summary>
    public static bool IS_RECIPE_RENTAL24_CHECK_BUTTON_NO_ACCESS() =>
        !IS_RECIPE_RENTAL24_STOCK_OK() && GET_RECIPE_RENTAL24_DATETIME_NEXT(out _);

    public static void SET_RECIPE_RENTAL24_CHECK_DATETIME() => Rental.m_clsDateTime_RentalCheck = GET_SERVER_DATETIME();
    public static DateTime GET_RECIPE_RENTAL24_CHECK_DATETIME() => Rental.m_clsDateTime_RentalCheck;

    /// <summary>When the next check of the stock is due, in whole seconds; the zero date-time before the first.</summary>
    public static DateTime GET_RECIPE_RENTAL24_CHECK_DATETIME_NEXT()
    {
        if (qzSystem.IsDateTimeInit(Rental.m_clsDateTime_RentalCheck))
            return default;
        var next = Advance(Rental.m_clsDateTime_RentalCheck, ToTicks(Rental.m_clsRentalData.m_AccessSeconds));
        return next.AddTicks(-(next.Ticks % TimeSpan.TicksPerSecond));
    }

    /// <summary>Whether a check of the stock is due.</summary>
    public static bool IS_RECIPE_RENTAL24_CHECK_DATETIME()
    {
        var now = GET_SERVER_DATETIME();
        var next = GET_RECIPE_RENTAL24_CHECK_DATETIME_NEXT();
        if (qzSystem.IsDateTimeInit(now) || qzSystem.IsDateTimeInit(next) || next <= now)
            return true;
        return !GET_RECIPE_RENTAL24_DATETIME_NEXT(out _) && !IS_RECIPE_RENTAL24_STOCK_OK();
    }

    static DateTime CarryForward(DateTime serverTime, DateTime receivedAt) =>
        qzSystem.IsDateTimeInit(serverTime) ? default : Advance(serverTime, TicksSince(receivedAt));

    static long TicksSince(DateTime deviceTime) => (qzSystem.GetDateTime_Now_Direct() - deviceTime).Ticks;

    // Times and durations come from a server: whatever it sends, the sums stay inside the calendar.
    static Int128 ToTicks(long seconds) => (Int128)seconds * TimeSpan.TicksPerSecond;

    static DateTime Advance(DateTime time, Int128 ticks) =>
        new((long)Int128.Clamp(time.Ticks + ticks, 0, DateTime.MaxValue.Ticks));
}
