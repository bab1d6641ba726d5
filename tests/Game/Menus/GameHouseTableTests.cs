/*
 * Checks the tables that give a challenge category its name, colour and icon, and what they answer
 * for NONE or when the icons are missing.
 */
using static Kelu.Game.MENU_GameHouse_Tbl;

namespace Kelu.Tests;

public class GameHouseTableTests : GameTest
{
    [Fact]
    public void EveryCategoryHasANameAColourAndAnIconOfItsOwn()
    {
        // Distinct is needed because GetValues repeats a value that several enum names share.
        var kinds = Enum.GetValues<CHALLENGE_SELECT_KIND>().Where(kind => kind != CHALLENGE_SELECT_KIND.NONE).Distinct()
            .ToArray();
        var icons = Data_GameHouseChallengeIcon.Template;

        // MAX stands for having no name and is not counted; two categories with the same name
        // would count once and miss the 7.
        Assert.Equal(7, kinds.Select(GetNameEnum).Distinct().Count(name => name != eKELU_TEXT.MAX));
        Assert.Equal(7, kinds.Select(kind => Data_GameHouseChallengeIcon.GetIconData(icons, kind)).Distinct()
            .Count(icon => icon != null));
        Assert.Equal(new Color32(110, 200, 255), GetBaseColor(CHALLENGE_SELECT_KIND.PAZZLE));
    }

    [Fact]
    public void WhatIsNoCategoryHasNeitherNameNorIcon()
    {
        Assert.Equal(eKELU_TEXT.MAX, GetNameEnum(CHALLENGE_SELECT_KIND.NONE));
        Assert.Equal(new Color32(255, 255, 255), GetBaseColor(CHALLENGE_SELECT_KIND.NONE));
        Assert.Null(Data_GameHouseChallengeIcon.GetIconData(Data_GameHouseChallengeIcon.Template, CHALLENGE_SELECT_KIND.NONE));
        // A missing icon root and one without any icons must both give null instead of throwing.
        Assert.Null(Data_GameHouseChallengeIcon.GetIconData(null, CHALLENGE_SELECT_KIND.NORMAL));
        Assert.Null(Data_GameHouseChallengeIcon.GetIconData(new SceneObject("Empty"), CHALLENGE_SELECT_KIND.NORMAL));
    }
}
