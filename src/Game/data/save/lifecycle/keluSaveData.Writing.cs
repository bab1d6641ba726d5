using static Kelu.Game.qzCard;
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// Writing the save: each write makes one whole state, after which the program may end in any way.
public static partial class keluSaveData
{
    const float SecondsBetweenWrites = 60;

    /// <summary>Each gives the player at once what the next screens would.</summary>
    static readonly Action[] Dues =
    [
        Quest_Main.SettleAtTheEnd, Menu_FishingGame.SettleAtTheEnd, MENU_SelectChallenge.SettleAtTheEnd,
        static () => Menu_GetCoinBonusChance.PayCatch(), PlayFee.GiveBack,
    ];

    static float s_lastRegularWrite;

    /// <summary>Who has never begun to play is still to be welcomed at the next start.</summary>
    static bool HasBegun => s_isLoaded && !_MenuSystem.GET_MM_FIRSTEVENT();

    /// <summary>
    /// Writes the selected copy; the result is a value of <see cref="CARDCHK"/>. Of the live copy it writes what closing the
    /// window would leave: what the player is still owed is in it, though the run has yet to show it.
    /// </summary>
    public static int memCardChkWrite() => (int)(IsLiveCopy ? WriteSettled(CardSave_All) : CardSave_All());

    /// <summary>Writes both copies, where one of them was made from the other.</summary>
    public static int WriteBothCopies() => (int)WriteSettled(CardSave_BothCopies);

    /// <summary>Keeps what has changed since the last write, when the program ends.</summary>
    public static void WriteAtTheEnd()
    {
        if (!HasBegun) return;
        Settle();
        memCardChkWrite();
    }

    /// <summary>
    /// Writes about once a minute, for who stays in one screen for long. What a mini-game brings is known only at its end.
    /// </summary>
    internal static void WriteRegularly()
    {
        if (Time.UnscaledNow < s_lastRegularWrite + SecondsBetweenWrites) return;
        s_lastRegularWrite = Time.UnscaledNow;
        if (HasBegun && !Launch.IsMiniGame(Scenes.Current)) WriteSettled(CardSave_All_Quietly);
    }

    /// <summary>The program may end because of a fault, and another one here must not keep the save from being written.</summary>
    static void Settle()
    {
        foreach (var pay in Dues)
        {
            try
            {
                pay();
            }
            catch (Exception failure)
            {
                Log.Exception(failure, nameof(Dues));
            }
        }
    }

    static CARDCHK WriteSettled(Func<CARDCHK> write)
    {
        var (main, restaurant, farm, movies, run) = (Record, getKeluSAVEdata_Restaurant(), getKeluSAVEdata_HappyFarm(),
            getKeluSAVEdata_Movie(), _MenuSystem.GET_MENU_INFO());
        try
        {
            Install(Copy(main), Copy(restaurant), Copy(farm), Copy(movies), run.CopyForSave());
            Settle();
            return write();
        }
        finally
        {
            Install(main, restaurant, farm, movies, run);
        }
    }

    static void Install(
        KELU_SAVE_DATA? main, KELU_SAVE_RESTAURANT? restaurant, KELU_SAVE_HAPPY_FARM? farm, KELU_SAVE_MOVIE? movies,
        MAINMENU_INFO run)
    {
        setKeluSAVEdata(main);
        setKeluSAVEdata_Restaurant(restaurant);
        setKeluSAVEdata_HappyFarm(farm);
        setKeluSAVEdata_Movie(movies);
        _MenuSystem.SET_MENU_INFO(run);
    }

    static T? Copy<T>(T? record) where T : class =>
        record == null ? null : qzJSONFx.DeserializeEx<T>(qzJSONFx.SerializeEx(record));
}
