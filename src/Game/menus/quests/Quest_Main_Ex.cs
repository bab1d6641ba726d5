using static Kelu.Game._MenuSystem;
using Pattern = Kelu.Game.Quest_Main.eQUEST_APP_PATTERN;

namespace Kelu.Game;

/// <summary>The window of the extra quests. Its static side decides when they get their turn, and loads their present.</summary>
public sealed partial class Quest_Main_Ex : QuestWindow<Quest_PatternTbl_Ex>
{
    static readonly Vector3 VEC_POS_GIFT = new(288, 215, -40);

    /// <summary>The unwrapped present, beside what was in it.</summary>
    public Sprite m_resGiftIcons = null!;

    public static SceneObject Template => UiTemplates.Of<Quest_Main_Ex>();

    static qzSaveData.KELU_SAVE_QUEST_EX_INFO? Saved => keluSaveData.getKeluSAVEdata()?.m_strQuestInfo_Ex;

    static bool IsUsedUp => Quest_PatternTbl_Ex.IsClearAll() && Quest_PatternTbl_Ex.IsClear();

    /// <inheritdoc cref="QuestWindow{TLine}.Open"/>
    public static Quest_Main_Ex? Entry(
        SceneObject res, SceneObject parent, Pattern pat, Sprite[] resIcons, Vector3 pos, QZ_FILE_SERVER_DATA?[]? resPresent,
        bool timeUpdate, out Pattern eQuestAppPattern_Ret) =>
        Open<Quest_Main_Ex>(res, parent, pat, resIcons, pos, resPresent, timeUpdate, out eQuestAppPattern_Ret);

    /// <summary>A quest's present: stickers from a set of the diary, which open in order and so many at a time.</summary>
    internal static string SealPathOf(int set, int first) => $"{_Morvane_Folder.MENU}Prefab_PresentSeal_{set:00}_{first}";

    public static void SetQuestClear()
    {
        if (Quest_Main.IsPlayIgnored) return;
        if (Quest_PatternTbl_Ex.IsNeedCheck()) Quest_PatternTbl_Ex.JudgePlay();
        else CLR_NEW_QUEST_ALL_EX();
    }

    /// <summary>It is this line's turn.</summary>
    public static bool IsSaveQuestEx_Go() => Quest_PatternTbl_Ex.GetSaveQuestOn();

    /// <summary>This line is due on the next new day.</summary>
    public static bool IsSaveQuestEx_Cnt() =>
        Quest_PatternTbl.IsClearAll() && Quest_PatternTbl.IsClear() ? !IsUsedUp : Saved?.m_sbQuestCnt >= QUESTEX_START_MAX;

    public static void SetSaveQuestEx_Go() => SetTurn(!IsUsedUp);

    public static void DelSaveQuestEx() => SetTurn(false);

    /// <summary>Counts a cleared main quest towards this line's turn.</summary>
    public static void AddSaveQuestEx_Cnt()
    {
        if (Quest_PatternTbl_Ex.IsClearAll()) DelSaveQuestEx();
        else if (IsRecipeGet_Pack() && Saved is { } saved)
            saved.m_sbQuestCnt = (sbyte)Math.Min(saved.m_sbQuestCnt + 1, QUESTEX_START_MAX);
    }

    /// <summary>Whether the main line has paid the recipe of the pack that the next extra quest belongs to.</summary>
    public static bool IsRecipeGet_Pack()
    {
        int row = Quest_PatternTbl.GetSaveNowQuest();
        int mainPacks = Quest_PatternTbl.GetQuestPresentTbl(row).m_iNeedPackNum;
        int extraPacks = Quest_PatternTbl_Ex.GetQuestPresentTbl(Quest_PatternTbl_Ex.GetSaveNowQuest() + 1).m_iNeedPackNum;
        return extraPacks >= 0
            && (extraPacks < mainPacks || (extraPacks == mainPacks && Quest_PatternTbl.IsQuestPresentTbl_Recipe(row)));
    }

    public static QZ_FILE_SERVER_DATA?[]? LoadPresent()
    {
        if (GET_NEW_QUEST_CLEARNO_EX() < 0) return null;
        var present = Load(GET_NEW_QUEST_SEAL_EX());
        if (present == null && Quest_PatternTbl_Ex.IsClear()) qzDebug.Warning(Quest_Main.NoPresentWarning);
        return present;
    }

    public static QZ_FILE_SERVER_DATA?[]? LoadPresent_AfterMode() => Load(GET_MM_NEW_SEAL());

    protected override PresentModel BuildPresent(QZ_FILE_SERVER_DATA?[] file)
    {
        m_resGiftIcons.Put(Object, VEC_POS_GIFT).FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, c_fFrm_Fade);
        return PresentModel.Seal(Object, file);
    }

    static void SetTurn(bool isOn)
    {
        if (Saved is { } saved) (saved.m_bQuestOn, saved.m_sbQuestCnt) = (isOn, 0);
    }

    /// <summary>A picture of the stickers that the set has just got.</summary>
    static QZ_FILE_SERVER_DATA?[]? Load(SECRET_ITEM_TYPE_SEAL_DEF seal)
    {
        const int Paid = GameSecret_Item.SECRTE_SEAL_OPEN_MAX;
        if (seal == SECRET_ITEM_TYPE_SEAL_DEF.MAX) return null;
        int open = GameSecret_Item.GetSecret(SECRET_ITEM_CATEGORY.SEAL, (int)seal);
        int first = Math.Clamp(open - Paid, 0, GameSecret_Item.SECRTE_COLOR_MAX_SEAL - Paid) / Paid * Paid;
        return Quest_Main.AsLoaded(qzFileIO.LoadObjectOne(new QZ_FILE_PARA(SealPathOf((int)seal, first))));
    }
}
