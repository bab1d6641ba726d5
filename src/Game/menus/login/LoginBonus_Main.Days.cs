using static Kelu.Game.keluGameInfo;
using Card = Kelu.Game.qzSaveData.LOGINBONUS_SECRET_TBL;

namespace Kelu.Game;

// When a new day begins, and the stamps in the save.
public sealed partial class LoginBonus_Main
{
    public const int c_clsThroughDays = 1;
    public const int c_iStampMax = 7;

    /// <summary>A clock that is set back delays the next day, but never for longer than this.</summary>
    const int LongestDelayInDays = 7;

    static Card Saved => keluSaveData.GET_SAVE_LOGINBONUS() ?? new();

    static DateTime CountedDay => new DateTime(Math.Clamp(Saved.m_iYear, 1, 9998), Math.Clamp((int)Saved.m_cMonth, 1, 12), 1)
        .AddDays(Math.Max(Saved.m_cDay - 1, 0));

    public static bool IsNextDay_SkipSave() => Calendar.Now >= CountedDay.AddDays(c_clsThroughDays);

    /// <summary>True once in a calendar day: it then counts the day and resets what is limited by the day.</summary>
    public static bool IsNextDay()
    {
        bool isNext = IsNextDay_SkipSave();
        // Whose clock was years ahead would get no stamp and no request until it is there again.
        if (!isNext && CountedDay <= Calendar.Now.AddDays(LongestDelayInDays)) return false;
        var (card, now) = (Saved, Calendar.Now);
        (card.m_iYear, card.m_cMonth, card.m_cDay, card.m_cHour) = (now.Year, (byte)now.Month, (byte)now.Day, (byte)now.Hour);
        if (isNext) SaveStamps(card.m_iStampCnt);
        else keluSaveData.SET_SAVE_LOGINBONUS(card);
        return isNext;
    }

    /// <summary>Resets what is limited by the day.</summary>
    public static void SetSaveData()
    {
        ClrSaveOtameshi_FBCOIN();
        ClrSaveOtameshi_ADCOIN();
        CLR_SAVE_OTAMESHI_ADRECIPE_LOOK();
        ClrSaveOtameshi_AdPopupCnt();
        ClrSaveOtameshi_AdLookCnt_ItemStore();
        ClrSaveOtameshi_AdLookStop_ItemStore();
        MENU_ItemStore.SetRandNotBuyGroupNo();
    }

    /// <summary>Whether the next stamp completes the card.</summary>
    public static bool IsCompleteReach() => Saved.m_iStampCnt >= c_iStampMax - 1;

    public static void Load(RECIPE_NO_DEF eRecipeNo, QZ_FILE_SERVER_DATA?[] results)
    {
        if (IsCompleteReach()) Menu_RecipeFood.Load_RecipeFood(eRecipeNo, results);
    }

    /// <summary>
    /// The recipe that the card leads to, if the card is to be shown. A stamp that the title has shown already is written
    /// here instead, once the recipe menu asks.
    /// </summary>
    public static RECIPE_NO_DEF IsGetLoginStamp()
    {
        if (!_MenuSystem.CHK_MM_LOGINSTAMP()) return GameSecret.Get_LoginBonus_RecipeOpen();
        if (_MenuSystem.GET_MENU_CHOICE_MODE() != MENUCHOICE_MODE.MN_COMBI) return RECIPE_NO_DEF.NONE;
        if (_MenuSystem.GET_MM_LOGINSTAMP_RECIPE() is var prize and not RECIPE_NO_DEF.NONE)
            GameSecret.Set_LoginBonus_RecipeOpen(prize);
        RecordStamps(mayHaveBonus: _MenuSystem.CHK_MM_LOGINSTAMP_FIRST());
        _MenuSystem.CLR_MM_LOGINSTAMP();
        return RECIPE_NO_DEF.NONE;
    }

    /// <summary>Records today's stamps before a card shows them, and answers how many there were.</summary>
    /// <param name="mayHaveBonus">Whether a first card's second stamp counts, too.</param>
    public static int RecordStamps(bool mayHaveBonus = true)
    {
        int earlier = Saved.m_iStampCnt;
        int stamps = earlier is > 0 and < c_iStampMax ? earlier + 1 : 1;
        if (stamps == ADD_BONUS_DAY && mayHaveBonus && task_LoginBonus_Add.IsLoginBonus()) stamps++;
        SaveStamps(stamps % c_iStampMax);
        return earlier;
    }

    static void SaveStamps(int count)
    {
        var card = Saved;
        card.m_iStampCnt = count;
        keluSaveData.SET_SAVE_LOGINBONUS(card);
        SetSaveData();
    }
}
