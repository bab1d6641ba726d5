/*
 * Checks the wardrobe menu against the game's colour tables and a new player's save.
 * WardrobeTree.Build gives an array of top levels; a test walks down from one of them by icon
 * numbers and asks the level it reaches for category, type and store icon. Opening colours through
 * GameSecret_Item must then show both in CheckColorOpen and in the level's own answers. The last
 * two tests need no menu and check button places and colour counts directly.
 */
using static Kelu.Game.MENU_SelectToolColor_Common;
using static Kelu.Game.MENU_SelectToolColor_Tbl;
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Tests;

public sealed class WardrobeTests : NewPlayerTest
{
    /// <summary>
    /// In a path, the first number picks a top level, the middle ones are icons to go down through,
    /// and the last is the item in the level reached. So [0, 1, 2, 6] takes top level 0, goes
    /// through icons 1 and 2, and reads item 6.
    /// </summary>
    public static TheoryData<SECRET_ITEM_CATEGORY, int, int[]> GoodsOfTheStore => new()
    {
        { KELUISHOU_ACCEHEAD, 4, [0, 0, 5] },
        { KELU_ACCE_KAMIKAZARI, 1, [0, 1, 2, 1] },
        { KELU_ACCE_KAMIKAZARI, 6, [0, 1, 2, 6] },
        { KELUISHOU_02, 0, [0, 2, 2, 0] },
        { KELU_ACCE_EARRING, 0, [0, 3, 0] },
        { KELU_ACCE_NECK, 0, [0, 3, 1] },
        { KELU_ACCE_RING, 0, [0, 3, 2] },
    };

    [Theory]
    [MemberData(nameof(GoodsOfTheStore))]
    public void ThePathsOfTheStoreLeadToItsGoods(SECRET_ITEM_CATEGORY category, int type, int[] path)
    {
        var level = WardrobeTree.Build(new("Wardrobe"))[path[0]];
        foreach (int icon in path[1..^1]) level = level.GetCallKindData(icon)!;
        int item = path[^1];
        Assert.Equal((category, type), (level.GetCategoryType(item), level.GetCategorySubType(item)));
        Assert.True(level.CheckDispItemStoreIcon(item));

        // Of jewels, the first type is none.
        bool isJewel = category is KELU_ACCE_EARRING or KELU_ACCE_NECK or KELU_ACCE_RING;
        // A jewel goes in with 3 as its index and 0 as its bit, yet is asked for below as colour 3
        // of type 0. Other goods keep type and colour in the same places.
        GameSecret_Item.SetSecretBit(category, isJewel ? 3 : type, isJewel ? 0 : 3);
        Assert.True(CheckColorOpen(category, type, 3));
        Assert.False(level.CheckDispItemStoreIcon(item));
    }

    [Fact]
    public void AllEightColoursOfEveryUtensilCanBeChosenAndSeen()
    {
        var utensils = WardrobeTree.Build(new("Wardrobe"))[1];
        Assert.Equal(12, utensils.GetButtonNum());
        for (int icon = 0; icon < 12; icon++)
        {
            var (category, type) = (utensils.GetCategoryType(icon), utensils.GetCategorySubType(icon));
            // Indexes are turned into colour numbers first, since the check for eight different
            // ones would miss a table that names a colour twice.
            int[] colors = [.. Enumerable.Range(0, GetColorMaxNum(category, type))
                .Select(color => GetColorNumberFromIndex(category, type, color))];
            Assert.Equal(8, colors.Distinct().Count());
            Assert.All(colors, color => Assert.Equal(1, GetButtonBaseColor(color).A));
        }
        Assert.True(CheckColorOpen(KELU_ACCE_KAMIKAZARI, 7, 5));
        Assert.False(CheckColorOpen(TOOL, 0, 7));
        // The call takes no colour, so the loop only counts: seven calls open the utensil's
        // colours up to number 7.
        for (int color = 1; color < 8; color++) GameSecret_Item.SetItem_ToolColor(eTOOL_CHG_COLOR_DEF._FRYPAN);
        Assert.True(CheckColorOpen(TOOL, 0, 7));
        Assert.True(utensils.CheckNewOpenCategoryIn(0));
    }

    [Theory]
    [InlineData("Chips", 7, 4, -90, -145)]
    [InlineData("Chips", 11, 10, -130, -159)]
    [InlineData("Chips", 4, 1, 43.3f, -45)]
    [InlineData("Wide", 8, 7, 95, -158)]
    [InlineData("Large", 10, 9, -45, -120)]
    public void AnyNumberOfColoursHasItsLayout(string kind, int count, int color, float x, float y)
    {
        // PlaceOf takes the colour before the count, the reverse of the rows above. Only X is
        // rounded, so 43.3 stands for a longer fraction while Y must match exactly.
        var place = ColorLayouts.PlaceOf(Enum.Parse<ColorButtons>(kind), color, count);
        Assert.Equal((x, y), (MathF.Round(place.X, 1), place.Y));
    }

    [Theory]
    [InlineData(TABLET, 0, 16)]
    [InlineData(KELUISHOU_HAIR, 0, 10)]
    [InlineData(KELU_ACCE_RING, 3, 1)]
    [InlineData(SEAL, 2, 1)]
    public void WhatHasNoColoursCountsAsOne(SECRET_ITEM_CATEGORY category, int type, int colors) =>
        Assert.Equal(colors, GetColorMaxNum(category, type));
}
