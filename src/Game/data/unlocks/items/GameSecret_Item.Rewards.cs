using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

// The colours that quests, seasons and presents give.
public static partial class GameSecret_Item
{
    const string NoSealsLeft = "シールがありません！";

    static readonly SECRET_ITEM_CATEGORY[] PresentsBesideCostume = [TOOL_KEY, KITCHEN, KELUISHOU_HAIR, TABLET];

    /// <summary>Opens a quest utensil's next colour and has it announced.</summary>
    public static void SetItem_ToolColor(eTOOL_CHG_COLOR_DEF eToolColTbl)
    {
        if (IsQuestUtensil(eToolColTbl, nameof(SetSecret)) && OpenNextColour(TOOL, (int)eToolColTbl))
            _MenuSystem.SET_OPEN_SECRET_CATEGORY(TOOL, (int)eToolColTbl);
    }

    /// <summary>The colour that a quest utensil gets next, or SECRET_ITEM_END.</summary>
    public static int GetItem_ToolColorMax(eTOOL_CHG_COLOR_DEF eToolColTbl) =>
        IsQuestUtensil(eToolColTbl, nameof(GetSecret)) ? GetSecretMax(TOOL, (int)eToolColTbl) : 0;

    public static bool IsItem_ToolColor(eTOOL_CHG_COLOR_DEF eToolColTbl, int iColIndex) =>
        !IsQuestUtensil(eToolColTbl, nameof(IsSecret)) || IsSecret(TOOL, (int)eToolColTbl, iColIndex);

    /// <summary>Opens the seals of one reward and tells their set; -1 if the player has them all.</summary>
    public static SECRET_ITEM_TYPE_SEAL_DEF SetSecret_Seal()
    {
        var set = GetSecret_SealAfter();
        if (set == SECRET_ITEM_TYPE_SEAL_DEF.MAX)
            return (SECRET_ITEM_TYPE_SEAL_DEF)SECRET_ITEM_END;

        SetSecret_SealAfter(set);
        return set;
    }

    /// <summary>Picks one of the sets with the fewest seals, afresh at every call; MAX if the player has them all.</summary>
    public static SECRET_ITEM_TYPE_SEAL_DEF GetSecret_SealAfter()
    {
        const int sets = (int)SECRET_ITEM_TYPE_SEAL_DEF.MAX;
        int start = qzRand.qzGetRand(sets);
        int pick = sets;
        int fewest = SECRTE_COLOR_MAX_SEAL;
        for (int turn = 1; turn <= sets; turn++)
        {
            int set = (start + turn) % sets;
            if (GetSecret(SEAL, set) < fewest)
                (pick, fewest) = (set, GetSecret(SEAL, set));
        }

        if (pick == sets)
            qzDebug.Warning(NoSealsLeft);
        return (SECRET_ITEM_TYPE_SEAL_DEF)pick;
    }

    public static void SetSecret_SealAfter(SECRET_ITEM_TYPE_SEAL_DEF eTypeSeal)
    {
        if (eTypeSeal == SECRET_ITEM_TYPE_SEAL_DEF.MAX)
        {
            qzDebug.Warning(NoSealsLeft);
            return;
        }

        for (int seal = 0; seal < SECRTE_SEAL_OPEN_MAX; seal++)
            SetSecret(SEAL, (int)eTypeSeal);
    }

    public static void SetSecret_SealAll() => SetSecretAllGet(SEAL);

    public static void SetSecret_EventSeal(SECRET_ITEM_TYPE_SEASON_DEF eType)
    {
        if (eType is < 0 or >= SECRET_ITEM_TYPE_SEASON_DEF.MAX)
        {
            qzDebug.Error($"サポートしていません。{eType}");
            return;
        }

        int first = (int)eType * SECRTE_COLOR_MAX_EVENT_SEASON_SEAL_ONE;
        for (int seal = 0; seal < SECRTE_COLOR_MAX_EVENT_SEASON_SEAL_ONE; seal++)
            SetSecretBit(EVENT_SEASON_SEAL, SECRET_ITEM_TYPE_NONE, first + seal);
    }

    /// <summary>The presents left to choose: one for each open default pack, less the sets already complete.</summary>
    public static int GetSecret_PresentPoint()
    {
        bool costume = IsSecret_Complete(KELUISHOU_HEAD) || IsSecret_Complete(KELUISHOU_BODY);
        return GameSecret.Get_PackOpenCnt_Present() - PresentsBesideCostume.Count(IsSecret_Complete) - (costume ? 1 : 0);
    }

    public static bool IsSecret_Complete_Present() =>
        PresentsBesideCostume.All(IsSecret_Complete) && IsSecret_Complete(KELUISHOU_HEAD) && IsSecret_Complete(KELUISHOU_BODY);

    public static bool IsSecret_FBLoginPresent() => IsSecretBit(SECRET_CATEGORY_FB_PRESENT, SECRET_TYPE_FB_PRESENT, 0);

    public static void DebugSecretItem()
    {
        for (var category = TOOL; category <= SEAL; category++)
            SetSecretAllGet(category);
        for (var category = EVENT_SEASON_KELUISHOU; category < MAX; category++)
            setSecretFullOpen(category);
    }

    static bool IsQuestUtensil(eTOOL_CHG_COLOR_DEF utensil, string callInstead)
    {
        if (utensil <= eTOOL_CHG_COLOR_DEF._MAT)
            return true;

        qzDebug.Warning($"鍵器具は未対応です。{callInstead}()を使ってください。");
        return false;
    }
}
