/*
 * Checks the collection of unlockable items and the choices made from it. GameSecret_Item keeps
 * what is unlocked by category, kind and colour, and keluUseItem keeps what is in use. The tests
 * start from a new player's save, unlock or remove items, and read back counts, bits and stored
 * numbers. Two of them age the save to an earlier version and rebuild it, to see what it gains.
 */
using static Kelu.Game.GameSecret_Item;
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Tests;

public class ItemTests : NewPlayerTest
{
    /// <summary>
    /// Drops the first and last enum values; the expected lists below rely on the order of those
    /// that remain.
    /// </summary>
    static IEnumerable<SECRET_ITEM_CATEGORY> Categories => Enum.GetValues<SECRET_ITEM_CATEGORY>()[1..^1];

    [Fact]
    public void ANewPlayerHasTheFirstColoursAndAllSeasonsButNoTShirt()
    {
        Assert.Equal([6, 6, 3, 3, 3, 1, 1, 10, 1, 3, 1, 1, 6, 5, 6, 6, 6, 8], Categories.Select(GetSecretKindNum));
        Assert.Equal(
            [1, 1, 1, 1, 1, 2, 2, 2, 8, -1, -1, -1],
            Categories.Take(12).Select(category => GetSecretMax_All(category, 0)));
        // With the defaults cut off a new player counts as having unlocked nothing in these
        // categories.
        Assert.All(Categories.Take(8), category => Assert.Equal(0, GetSecretAllGet(category, bDefCut: true)));
        Assert.True(IsSecretBit(KELU_ACCE_RING, 0, 0));
        Assert.False(IsSecretBit(KELU_ACCE_RING, 1, 0));
    }

    /// <summary>
    /// A season colour has a number in its own category but is stored as a bit in a season
    /// category. Kitchen colour 7 is bit 1, so its season colours start at 6; tablet colour 15 is
    /// bit 7, so they start at 8. Seal 31 keeps its number.
    /// </summary>
    [Theory]
    [InlineData(KITCHEN, 1, 7, 14, EVENT_SEASON_KITCHEN, 1, 1)]
    [InlineData(KELUISHOU_BODY, 2, 6, 15, EVENT_SEASON_KELUISHOU, 0, 0)]
    [InlineData(TABLET, 0, 15, 16, EVENT_SEASON_TABLET, 0, 7)]
    [InlineData(SEAL, 12, 31, 32, EVENT_SEASON_SEAL, 0, 31)]
    public void SeasonColoursContinueTheNumbering(
        SECRET_ITEM_CATEGORY category, int type, int colour, int colours, SECRET_ITEM_CATEGORY keptIn, int keptType, int bit)
    {
        Assert.Equal(colours, GetSecretFullMaxEx(category, type));
        Assert.True(IsSecretEvent(category, type, colour));
        // Removing that one bit must make the colour disappear, which proves where it is kept.
        DelSecretBit(keptIn, keptType, bit);
        Assert.False(IsSecretEvent(category, type, colour));
    }

    [Fact]
    public void AUtensilGainsColoursUpToTheEighth()
    {
        for (int colour = 1; colour < 8; colour++)
        {
            Assert.Equal(colour, GetItem_ToolColorMax(eTOOL_CHG_COLOR_DEF._NABE));
            SetItem_ToolColor(eTOOL_CHG_COLOR_DEF._NABE);
        }

        Assert.True(_MenuSystem.CHK_OPEN_SECRET_CATEGORY(TOOL, 1));
        SetItem_ToolColor(eTOOL_CHG_COLOR_DEF._NABE);
        SetItem_ToolColor(eTOOL_CHG_COLOR_DEF._REIZOUKO);
        // Both calls above are refused and logged. The total stays at 7, the eight colours less
        // the one owned from the start, and a full utensil reports the end mark instead of a
        // count.
        Assert.Equal((SECRET_ITEM_END, 7), (GetItem_ToolColorMax(eTOOL_CHG_COLOR_DEF._NABE), GetSecretAllGet(TOOL, true)));
        AssertLogged("取得できません");
        AssertLogged("鍵器具");
    }

    [Fact]
    public void SealRewardsFillTheSetsEvenlyUntilNoneIsLeft()
    {
        // Ten rewards in a row must hit the ten sets once each, in whatever order, before any set
        // gets its next seal.
        for (int round = 0; round < 3; round++)
            Assert.Equal(Enumerable.Range(0, 10), Enumerable.Range(0, 10).Select(_ => (int)SetSecret_Seal()).Order());

        Assert.True(IsSecret_Complete(SEAL));
        Assert.Equal(-1, (int)SetSecret_Seal());
        AssertLogged("シール");
    }

    [Fact]
    public void EachCompletedSetCostsOnePresentPoint()
    {
        var points = new[] { KITCHEN, KELUISHOU_HEAD, KELUISHOU_BODY, TOOL_KEY, KELUISHOU_HAIR, TABLET }.Select(set =>
        {
            // Filling happens inside the query, so the sets must be filled in this order and only
            // once; ToList below runs it a single time.
            Assert.False(IsSecret_Complete_Present());
            SetSecretAllGet(set);
            return GetSecret_PresentPoint();
        });
        // Six sets use up five points: filling the bodies right after the heads leaves the number
        // at 3.
        Assert.Equal([4, 3, 3, 2, 1, 0], points.ToList());
        Assert.True(IsSecret_Complete_Present());
    }

    [Fact]
    public void TheFirstVersionsSaveGainsEveryLaterList()
    {
        var save = keluSaveData.getKeluSAVEdata()!;
        save.m_strVersion_Kelu = "1.0.0";
        // Only the utensil counts exist in this old save. Their sum, 3 + 1 + 1 + 1 + 1 + 1, is the
        // 8 that leads the expected list, so they must survive the rebuild.
        save.m_strSecretItemData = new() { m_ucTool_OpneColorCnt = [3, 1, 1, 1, 1, 1] };
        (save.m_strUseItemInfo, save.m_strUseItemInfo_KeluIshou) = (new(), null);
        reMakeSaveBuff(save);
        keluUseItem.reMakeSaveBuff(save);

        Assert.Equal([8, 6, 3, 3, 3, 2, 2, 20], Categories.Take(8).Select(category => GetSecretAllGet(category, false)));
        Assert.True(IsSecretBit(KELU_ACCE_KAMIKAZARI, 0, 0));
        Assert.Equal(
            (3, 4),
            (save.m_strUseItemInfo.m_usItemKitchen!.Count, save.m_strUseItemInfo_KeluIshou!.m_uiKeluIshou_Acce_Array.Count));
    }

    /// <summary>
    /// A save that is owed nothing ends with 20 seals. One from 1.3.0 gains 8 more, or 6 while a
    /// quest is running.
    /// </summary>
    [Theory]
    [InlineData("1.3.0", true, 26)]
    [InlineData("1.3.0", false, 28)]
    [InlineData("1.3.1", false, 20)]
    public void TheSealsThatOneVersionOwedAreHandedOut(string version, bool questRunning, int seals)
    {
        var save = keluSaveData.getKeluSAVEdata()!;
        (save.m_strVersion_Kelu, save.m_strQuestInfo_Ex.m_bQuestOn) = (version, questRunning);
        // The quest is set before the rebuild, because the seals are handed out during it.
        Quest_PatternTbl_Ex.SetSaveNowQuest(3);
        reMakeSaveBuff(save);
        Assert.Equal(seals, GetSecretAllGet(SEAL, false));
    }

    [Fact]
    public void OnlyChoicesThatExistAreStored()
    {
        const eKELU_SAVE_USE_ITEM_ACCE_CATEGORY ornament = eKELU_SAVE_USE_ITEM_ACCE_CATEGORY._KAMIKAZARI;
        keluUseItem.SetTool_Col(eTOOL_CHG_COLOR_DEF._HAND_MIXER, 3);
        keluUseItem.SetTool_Col(eTOOL_CHG_COLOR_DEF.MAX, 5);
        keluUseItem.SetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL, 9);
        // Refused, so colour 9 stays, and it is that colour which gives the Valentine background
        // below.
        keluUseItem.SetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL, 14);
        keluUseItem.SetKeluIshouHead(eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE._HALLOWEEN, 9);
        keluUseItem.SetKeluIshouAcce(ornament, 3, 2);
        keluUseItem.SetKeluIshouAcce(ornament, 8, 0);
        // This colour and the type 8 before it do not exist, so the choice of type 3 with colour 2
        // must remain.
        keluUseItem.SetKeluIshouAcce(ornament, 3, 6);

        var save = keluSaveData.getKeluSAVEdata()!;
        Assert.Equal([0, 3, 0, 0, 0, 0], save.m_strUseItemInfo.m_usItemTool_Key!);
        // Type and colour share one number: 3 * 32 + 2 is 98, which the getter below takes apart
        // again.
        Assert.Equal([0, 0, 0, 98], save.m_strUseItemInfo_KeluIshou!.m_uiKeluIshou_Acce_Array);
        Assert.Equal((true, 3, 2), (keluUseItem.GetKeluIshouAcce(ornament, out int type, out int colour), type, colour));
        Assert.Equal(keluEvent_Season.EVENT_MODE_DEF._VALENTINE, keluUseItem.GetKitchenBG_Event());
        // Head colour 9 was refused and an ornament does not count, so she still passes as wearing
        // the default costume.
        Assert.True(keluUseItem.IsDefKeluIshou());
    }
}
