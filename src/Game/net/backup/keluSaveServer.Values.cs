using static Kelu.Game.QZ_BACKUP_CATEGORY;
using static Kelu.Game.keluSaveData;
using Category = Kelu.Game.QZ_BACKUP_CATEGORY;
using FurnitureKind = Kelu.Game.Menu_Restaurant_Parts._CATEGORY;

namespace Kelu.Game;

// Where each value lies in the selected copy of the save, how it is told to the server, and what the server may put there.
public sealed partial class keluSaveServer
{
    const int LongestFriendId = 64;

    /// <summary>The server's second score list counts from 0, which leaves no room for the marks below 0.</summary>
    const int List02Offset = 2;

    static int getPara(Category category, int index) => category switch
    {
        RECIPE_OPEN => keluGameInfo.GetSave_RecipeOpen((RECIPE_NO_DEF)index),
        RECIPE_RESULT => keluGameInfo.GetSave_RecipeResult((RECIPE_NO_DEF)index),
        RECIPE_BROM_RESULT => (int)keluGameInfo.GetSave_BromResult((RECIPE_NO_DEF)index, RECIPE_NO_DEF.NONE),
        RECIPE_PACK_LBR => (int)GameSecret.Get_LoginBonus_RecipeNo_Direct(index),
        NORMAL_RECIPE or HARD_RECIPE or NORMAL_COMBIE or HARD_COMBIE =>
            keluGameInfo.GetSave_DifficultyClear_Index(DifficultyOf(category), IsCombination(category), index),
        COMBI_RESULT => keluGameInfo.GetSave_CombiResult(index),
        COMBI_BROM_RESULT => (int)keluGameInfo.GetSave_BromResult(index),
        CHALLENGE_SCORE => keluGameInfo.GetChallengScore_Direct(index),
        CHALLENGE_SCORE02 => keluGameInfo.GetChallengScore02_Direct(index),
        PLAY_RECIPE_TYPE => GET_SAVE_PLAY_RECIPETYPE(),
        PLAY_RECIPE_GOLD => GET_SAVE_PLAY_RECIPEGOLD(),
        PLAY_RECIPE_MAKE => GET_SAVE_PLAY_RECIPEMAKE(),
        PLAY_COMBI_TYPE => GET_SAVE_PLAY_COMBITYPE(),
        PLAY_BROM_GOCHISOU => GET_SAVE_PLAY_BROMGOCHISOU(),
        >= TOOL_OPEN_COLOR_CNT and <= SEAL_OPEN_COLOR_CNT => GameSecret_Item.GetSecret(ItemsOf(category), index),
        >= EVENT_ISHOU_OPEN_COLOR_CNT and <= ACCE_KAMIKAZARI_OPEN =>
            GameSecret_Item.GetSecretBit_Direct(ItemsOf(category), index),
        RESTAURANT_EXP => GET_SAVE_RESTAURANT_EXP(),
        >= RESTAURANT_FLOOR and <= RESTAURANT_WITM => GET_SAVE_RESTAURANT_ITEM(FurnitureOf(category), index),
        FARM_FISH_EXP => GET_SAVE_FISHING_EXP(),
        FARM_FISH_AREA => (int)GET_SAVE_FISHING_AREA_OPEN_RAW_DATA(),
        FARM_FISH_LIST_OPEN => GET_SAVE_FISHING_COLLECTION_OPEN_RAW_DATA(index),
        FARM_FISH_LIST_WEIGHT => GET_SAVE_FISHING_COLLECTION_WEIGHT(index),
        _ => 0,
    };

    static void setPara_Save(Category category, int index, int value)
    {
        switch (category)
        {
            case RECIPE_OPEN: keluGameInfo.SetSave_RecipeOpen((RECIPE_NO_DEF)index, value); break;
            case RECIPE_RESULT: keluGameInfo.SetSave_RecipeResult((RECIPE_NO_DEF)index, value); break;
            case RECIPE_BROM_RESULT:
                keluGameInfo.SetSave_BromResult((RECIPE_NO_DEF)index, RECIPE_NO_DEF.NONE, (RESULT_BROM)value);
                break;
            case RECIPE_PACK_LBR: GameSecret.Set_LoginBonus_RecipeNo_Direct(index, (RECIPE_NO_DEF)value); break;
            case NORMAL_RECIPE or HARD_RECIPE or NORMAL_COMBIE or HARD_COMBIE:
                keluGameInfo.SetSave_DifficultyClear_Index(DifficultyOf(category), IsCombination(category), index, value);
                break;
            case COMBI_RESULT: keluGameInfo.SetSave_CombiResult(index, value); break;
            case COMBI_BROM_RESULT: keluGameInfo.SetSave_BromResult(index, (RESULT_BROM)value); break;
            case CHALLENGE_SCORE: keluGameInfo.SetChallengScore_Direct(index, value); break;
            case CHALLENGE_SCORE02: keluGameInfo.SetChallengScore02_Direct(index, value); break;
            case PLAY_RECIPE_TYPE: SET_SAVE_PLAY_RECIPETYPE(value); break;
            case PLAY_RECIPE_GOLD: SET_SAVE_PLAY_RECIPEGOLD(value); break;
            case PLAY_RECIPE_MAKE: SET_SAVE_PLAY_RECIPEMAKE(value); break;
            case PLAY_COMBI_TYPE: SET_SAVE_PLAY_COMBITYPE(value); break;
            case PLAY_BROM_GOCHISOU: SET_SAVE_PLAY_BROMGOCHISOU(value); break;
            case >= TOOL_OPEN_COLOR_CNT and <= SEAL_OPEN_COLOR_CNT:
                GameSecret_Item.SetSecret_Direct(ItemsOf(category), index, value);
                break;
            case >= EVENT_ISHOU_OPEN_COLOR_CNT and <= ACCE_KAMIKAZARI_OPEN:
                GameSecret_Item.SetSecretBit_Direct(ItemsOf(category), index, value);
                break;
            case RESTAURANT_EXP: SET_SAVE_RESTAURANT_EXP(value); break;
            case >= RESTAURANT_FLOOR and <= RESTAURANT_WITM:
                SET_SAVE_RESTAURANT_ITEM(FurnitureOf(category), index, (byte)value);
                break;
            case FARM_FISH_EXP: SET_SAVE_FISHING_EXP(value); break;
            case FARM_FISH_AREA: ADD_SAVE_FISHING_AREA_OPEN_RAW_DATA((uint)value); break;
            case FARM_FISH_LIST_OPEN: SET_SAVE_FISHING_COLLECTION_OPEN(index, (qzSaveData.OPEN_FLG)value); break;
            case FARM_FISH_LIST_WEIGHT: SET_SAVE_FISHING_COLLECTION_WEIGHT(index, (ushort)value); break;
        }
    }

    /// <summary>Turns a value of the save into the server's, or in the other pass back.</summary>
    int chgPara(Category category, int value) => category switch
    {
        RECIPE_RESULT or CHALLENGE_SCORE => SwapMarks(value),
        CHALLENGE_SCORE02 => _pass == Pass.Send ? SwapMarks(value) + List02Offset : SwapMarks(value - List02Offset),
        RECIPE_BROM_RESULT or COMBI_BROM_RESULT => _pass == Pass.Send ? VerdictSent(value) : (int)VerdictReceived(value),
        _ => value,
    };

    /// <summary>
    /// Whether a value that the server sent may stand in the save. One above what a player can reach is lowered to that, where
    /// the game counts up; anything else out of range is left out.
    /// </summary>
    static bool getPara_SaveLimit(Category category, int index, ref int value)
    {
        var (least, most, isLowered) = RangeOf(category);
        bool isAllowed = index < IndexesOf(category) && value >= least && (value <= most || isLowered);
        if (!isAllowed || value > most)
            qzDebug.Warning($"keluSaveServer：オーバーデータ\n{category} Index {index}:{value}");
        value = Math.Min(value, most);
        return isAllowed;
    }

    static int IndexesOf(Category category) => category switch
    {
        RECIPE_OPEN or RECIPE_RESULT or RECIPE_BROM_RESULT => LIMIT_RECIPE_MAX,
        RECIPE_PACK_LBR => LIMIT_RECIPE_PACK_LBR_MAX,
        _ => int.MaxValue,
    };

    static (int Least, int Most, bool IsLowered) RangeOf(Category category) => category switch
    {
        RECIPE_RESULT or COMBI_RESULT => (keluGameInfo.RECIPE_RESULT_HAKKEN_NEW, keluGameInfo.RECIPE_SCORE_PERFECT, false),
        RECIPE_PACK_LBR => (0, LIMIT_RECIPE_MAX - 1, false),
        CHALLENGE_SCORE or CHALLENGE_SCORE02 => (keluGameInfo.CHALLENGE_SCORE_OPEN, keluGameInfo.CHALLENGE_SCORE_MAX, false),
        >= PLAY_RECIPE_TYPE and <= PLAY_BROM_GOCHISOU or FARM_FISH_LIST_WEIGHT => (0, ushort.MaxValue, false),
        >= TOOL_OPEN_COLOR_CNT and <= SEAL_OPEN_COLOR_CNT or (>= ISHOU02_OPEN and <= ACCE_KAMIKAZARI_OPEN)
            or (>= EVENT_ISHOU_OPEN_COLOR_CNT and <= EVENT_TABLET_OPEN_COLOR_CNT) => (0, getLimit_Col(category) - 1, true),
        RESTAURANT_EXP => (0, RESTAURANT_EXP_MAX, true),
        >= RESTAURANT_FLOOR and <= RESTAURANT_WITM => (0, RESTAURANT_SAVE_PARTS_HAVE_MAX, true),
        FARM_FISH_EXP => (0, FishingExperienceMax, true),
        FARM_FISH_LIST_OPEN => (0, (int)qzSaveData.OPEN_FLG.ON, false),
        EVENT_SEAL_OPEN_COLOR_CNT or FARM_FISH_AREA => (int.MinValue, int.MaxValue, false),
        _ => (0, byte.MaxValue, false),
    };

    static int getLimit_Col(Category category) => category switch
    {
        TOOL_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_TOOL_QUEST,
        TOOLKEY_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_TOOL_KEY,
        KITCHEN_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_KITCHEN,
        HEAD_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_KELUISHOU_HEAD,
        BODY_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_KELUISHOU_BODY,
        HAIR_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_KELUISHOU_HAIR,
        TABLET_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_TABLET,
        SEAL_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_SEAL,
        EVENT_ISHOU_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_EVENT_SEASON_KELUISHOU,
        EVENT_TABLET_OPEN_COLOR_CNT => LIMIT_COLOR_MAX_EVENT_SEASON_TABLET,
        ISHOU02_OPEN => LIMIT_COLOR_MAX_KELUISHOU02,
        ACCEHEAD_OPEN => LIMIT_COLOR_MAX_ACCEHEAD,
        ACCE_EARRING_OPEN => LIMIT_COLOR_MAX_ACCE_EARRING,
        ACCE_NECK_OPEN => LIMIT_COLOR_MAX_ACCE_NECK,
        ACCE_RING_OPEN => LIMIT_COLOR_MAX_ACCE_RING,
        ACCE_KAMIKAZARI_OPEN => LIMIT_COLOR_MAX_ACCE_KAMIKAZARI,
        _ => LIMIT_COLOR_MAX_EVENT_SEASON_KITCHEN,
    };

    /// <summary>The server uses the two marks below 0 the other way round.</summary>
    static int SwapMarks(int score) => score switch { -1 => -2, -2 => -1, _ => score };

    static int VerdictSent(int verdict)
    {
        if ((RESULT_BROM)verdict is >= RESULT_BROM.BAD and <= RESULT_BROM.GOOD) return verdict;
        if ((RESULT_BROM)verdict != RESULT_BROM.BAD_ZERO) qzDebug.Warning($"サポートしていない番号です。{verdict}");
        return 0;
    }

    static RESULT_BROM VerdictReceived(int verdict)
    {
        if ((RESULT_BROM)verdict is >= RESULT_BROM.BAD and <= RESULT_BROM.GOOD) return (RESULT_BROM)verdict;
        if (verdict != 0) qzDebug.Warning($"サポートしていない番号です。{verdict}");
        return RESULT_BROM.BAD_ZERO;
    }

    static MG_RANK_DEF DifficultyOf(Category clears) =>
        clears is NORMAL_RECIPE or NORMAL_COMBIE ? MG_RANK_DEF.NORMAL : MG_RANK_DEF.HARD;

    static bool IsCombination(Category clears) => clears is NORMAL_COMBIE or HARD_COMBIE;

    static FurnitureKind FurnitureOf(Category category) => FurnitureKind.FLOOR + (category - RESTAURANT_FLOOR);

    /// <summary>Both enumerations have one order, but here each part of the kitchen has a category for its seasons.</summary>
    static SECRET_ITEM_CATEGORY ItemsOf(Category category) => category switch
    {
        <= EVENT_ISHOU_OPEN_COLOR_CNT => SECRET_ITEM_CATEGORY.TOOL + (category - TOOL_OPEN_COLOR_CNT),
        <= EVENT_CLOCK_OPEN_COLOR_CNT => SECRET_ITEM_CATEGORY.EVENT_SEASON_KITCHEN,
        _ => SECRET_ITEM_CATEGORY.EVENT_SEASON_TABLET + (category - EVENT_TABLET_OPEN_COLOR_CNT),
    };
}
