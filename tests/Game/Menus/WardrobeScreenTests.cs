/*
 * Walks through the wardrobe, the scene of MENU_SelectToolColor, and compares what Kelu wears with
 * what the save keeps. Walk presses a path of buttons: Kind_ leads down, Color_ tries something
 * on, Select keeps it, and Trail_ leads back up. Worn reads the figure on the screen while the
 * getters of keluUseItem read the kept choice, and the two differ as long as something is only
 * tried on. Seasons change many parts at once, so their tests compare the entire look through
 * Appearance.Now. Open enters the scene directly; other tests come by the menu or the store.
 */
using static Kelu.Game.keluUseItem;
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Tests;

/// <summary>Plays the wardrobe by touches.</summary>
public sealed class WardrobeScreenTests : FrontMenuTest
{
    /// <summary>
    /// Apron and Kimono are compared with Worn, the last five characters of a texture's name: 10_03
    /// is costume 10 in colour 3. PinkPan is a whole name, compared with the tool in the game.
    /// </summary>
    const string PinkPan = "tex_tool_frypan_00_02", Apron = "00_00", Kimono = "10_03";

    /// <summary>What is to be seen on Kelu, as the numbers of a costume and its colour.</summary>
    static string Worn =>
        Scenes.Find<keluControl>()?.m_clsBodyObj?.GetInTree<MeshRenderer>()?.SharedMaterial.Texture?.Name[^5..] ?? "";

    [Fact]
    public void ABoughtCostumeIsWornAndAWonColourSeenInGamesAlsoAfterARestart()
    {
        BootToTopMenu();
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(200);
        // Each call opens one more colour of the pan. Two calls are needed for the Color_02 that
        // is chosen further down.
        for (int color = 1; color <= 2; color++) GameSecret_Item.SetItem_ToolColor(eTOOL_CHG_COLOR_DEF._FRYPAN);
        Press("More");
        Press("Store");
        string[] purchase = ["Button_Close", "Button_Close", "Category0", "TopTab2", "Goods1", "Color3", "OK", "GoScene"];
        foreach (string button in purchase) Hand.TapWhenOffered(button);
        WaitFor(MENU_SelectToolColor.SceneName);
        // The costume has cost 150 of the 200 coins.
        Assert.Equal(50, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        // GoScene leads straight to the costume just bought, so no Kind_ has to be pressed before
        // the colour.
        Walk("Color_03", "Select");
        Hand.WaitUntil(() => Worn == Kimono);

        Walk("Trail_0", "Kind_01", "Kind_00", "Color_02", "Select", "Return");
        WaitFor(MENU_ItemStore.SceneName);
        // The wardrobe was entered from the store and returns there, so a second Return is needed
        // to reach the top menu.
        Hand.TapUntil("Return", () => Scenes.Current == "Menu_TopMenu2");
        WaitFor("Menu_TopMenu2");
        Hand.WaitUntil(() => Worn == Kimono);
        Assert.False(Menu_TopMenu2.IsNew_Design());

        Boot();
        Hand.Wait(1);
        Assert.Equal((BodyKind._KIMONO, 3), (GetKeluIshouBody_Type(), GetKeluIshouBody_Col()));
        // The colour of the pan shows only in a game that uses it, so one is opened after the
        // restart.
        Launch.Open("MG001_Burn");
        Hand.Wait(1);
        var pan = Scenes.FindAll<Tool_Common>().Find(tool => tool.s_eToolType == eTOOL_CHG_COLOR_DEF._FRYPAN)!;
        Assert.Equal(PinkPan, pan.m_strTexName);
    }

    [Fact]
    public void WhatIsOnlyTriedOnIsNotKept()
    {
        Open();
        Walk("Kind_00", "Kind_02", "Kind_01", "Color_04");
        // The costume is seen on Kelu before Select, but only Select would write it to the save.
        Hand.WaitUntil(() => Worn == "07_00");
        Walk("Button_Close");
        Hand.WaitUntil(() => Worn == Apron);
        Assert.Equal(BodyKind._APRON01, GetKeluIshouBody_Type());

        // Locked colours answer, and change nothing.
        Walk("Kind_00", "Kind_01", "Color_05");
        Assert.Equal(Apron, Worn);
        Walk("Return");
        Hand.WaitUntil(() => Scenes.Current == "Menu_TopMenu2");
        Assert.Equal((BodyKind._APRON01, 0), (GetKeluIshouBody_Type(), GetKeluIshouBody_Col()));
    }

    [Fact]
    public void ASeasonIsPutOnInOneTouchAndGivesWayToAnOrnament()
    {
        Open();
        Walk("Season_1");
        Hand.WaitUntil(() => Worn == "04_00");
        // The one touch has changed the head, the tablet and three parts of the kitchen besides
        // the costume.
        Assert.Equal((HeadKind._CHRISTMAS, 9), (GetKeluIshouHead_Type(), GetTablet_Col()));
        Assert.Equal([7, 7, 7], Enumerable.Range(0, 3).Select(part => GetKitchen_Col((eKELU_SAVE_USE_ITEM_KITCHEN_DEF)part)));

        Walk("Kind_00", "Kind_01", "Kind_02", "Kind_07", "Color_02", "Select");
        GetKeluIshouAcce(Slot._KAMIKAZARI, out int type, out int color);
        // The season's headwear and an ornament in the hair exclude each other, so choosing the
        // ornament brings back the plain _ZUKIN01.
        Assert.Equal((7, 2, HeadKind._ZUKIN01), (type, color, GetKeluIshouHead_Type()));
        // Kind_00 in the list of ornaments takes the ornament off again.
        Walk("Kind_00");
        GetKeluIshouAcce(Slot._KAMIKAZARI, out type, out _);
        Assert.Equal(USE_ITEM_NO_EQUIP, type);
    }

    [Fact]
    public void ASeasonIsTakenOffByItsOwnButton()
    {
        Open();
        // The look differs from that of a new save, so a season that merely reset everything would
        // fail the comparison.
        SetKeluIshouBody(BodyKind._APRON01, 2);
        SetTablet_Col(3);
        var usual = Appearance.Now;
        Walk("Season_1", "Season_2");
        Assert.Equal(BodyKind._NEWYEAR, GetKeluIshouBody_Type());
        // Season_2 was put on over Season_1. Taking it off must lead to the look before both, not
        // back to the first season.
        Walk("Season_2");
        Assert.Equal(usual, Appearance.Now);

        Walk("Season_1");
        SetTablet_Col(5);
        Walk("Season_1");
        // The tablet was 3 before the season and was set to 5 during it. What was changed by hand
        // meanwhile stays; the rest returns.
        Assert.Equal(usual with { Book = 5 }, Appearance.Now);

        // Half taken off by hand, it is put on whole again first.
        Walk("Season_1");
        SetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL, 0);
        Walk("Season_1", "Season_1");
        Assert.Equal(usual with { Book = 5 }, Appearance.Now);
    }

    [Fact]
    public void ASeasonHasItsCrossOnlyWhileItIsOn()
    {
        static bool HasCross() => Hand.CanSee(Scenes.Find("Season_1")!.Descendant("TakeOff"));
        Open();
        // One part replaced by hand is enough for the season to count as taken off, and its button
        // loses the cross.
        Walk("Season_1", "Kind_00", "Kind_02", "Kind_00", "Kind_01", "Color_00", "Select", "Trail_0");
        Assert.False(HasCross());
        // This walk chooses the season's own part again. The cross comes back without a press on
        // Season_1, so it depends on what is worn.
        Walk("Kind_00", "Kind_02", "Kind_01", "Color_01", "Select", "Button_Close", "Button_Close");
        Assert.True(HasCross());
    }

    [Fact]
    public void ASeasonGivesTheUsualLookBackAlsoAfterARestart()
    {
        RestartOnDisk();
        Launch.StartServices();
        Open();
        SetKeluIshouBody(BodyKind._APRON01, 2);
        SetTablet_Col(3);
        var usual = Appearance.Now;
        Walk("Season_1", "Return");
        WaitFor("Menu_TopMenu2");

        RestartOnDisk();
        Launch.StartServices();
        Open();
        // The season is still on after the restart, so this press takes it off. The look to return
        // to must therefore come from the save.
        Walk("Season_1");
        Assert.Equal(usual, Appearance.Now);
    }

    [Fact]
    public void KeluCheersOnlyWhenSomethingHasChanged()
    {
        static bool Cheers() => Scenes.Find<keluControl>()!.GetAnim_KeluControl_Body() == eKELU_ANIM_BODY_DEF.BROM_GOOD;
        Open();
        Walk("Kind_00", "Kind_02", "Kind_01", "Color_04");
        // Press is used because Walk would wait half a second before the test could watch for the
        // cheer.
        Press("Select");
        Hand.WaitUntil(Cheers);
        // The first cheer has to be over, or it would be taken for an answer to the second Select.
        Hand.WaitUntil(() => !Cheers());
        // The same costume and colour are chosen again, so Select changes nothing and two seconds
        // must pass without a cheer.
        Walk("Kind_01", "Color_04");
        Press("Select");
        Assert.False(Hand.TryWaitUntil(Cheers, seconds: 2));
    }

    [Fact]
    public void AWayFromTheStoreLeadsStraightToTheItem()
    {
        // The services must run before the save and the menu's state can be prepared, and both
        // have to be ready when the scene opens.
        Launch.StartServices();
        GameSecret_Item.SetSecretBit(KELU_ACCE_NECK, 3, 0);
        _MenuSystem.SET_COME_ITEM_STORE(true);
        // The numbers are the Kind_ buttons a player would have pressed, in that order. The scene
        // opens at the end of this path, so the walk begins with a colour.
        foreach (int icon in (int[])[0, 3, 1]) _MenuSystem.ADD_SELET_TOOL_COLOR_SELICT_KIND_NO(icon);
        Open();
        Walk("Color_03", "Select");
        GetKeluIshouAcce(Slot._NECK, out int type, out _);
        Assert.Equal(3, type);
        Walk("Button_Close", "Trail_0");
        Assert.Null(Scenes.Find<task_ColorChangeOne>());
        Assert.True(IsOffered("Season_0"));
    }

    [Fact]
    public void TheBackKeyLeadsUpOneLevelAlsoWhereThePlayerComesBackTo()
    {
        Launch.StartServices();
        foreach (int icon in (int[])[0, 3]) _MenuSystem.ADD_SELET_TOOL_COLOR_SELICT_KIND_NO(icon);
        Open();
        Hand.Wait(1);
        Hand.Strike(Key.Back);
        Hand.Wait(1);
        // The path of 0 and 3 starts two levels down. One press of the back key leaves Trail_0 and
        // removes Trail_1, instead of leaving the wardrobe.
        Assert.True(IsOffered("Trail_0") && !IsOffered("Trail_1"));
    }

    [Fact]
    public void APresentOpensAllColoursOfItsKindAndLeadsBackToTheItem()
    {
        BootToTopMenu();
        // A way from the store that ended elsewhere doesn't lead back there any more.
        _MenuSystem.SET_COME_ITEM_STORE(true);
        Press("More");
        Press("Design");
        WaitFor(MENU_SelectToolColor.SceneName);
        Walk("Kind_00", "Kind_01", "Kind_00", "Color_09", "Presents");
        WaitFor(MENU_GetPresent.SceneName);
        Assert.Equal(5, GameSecret_Item.GetSecret_PresentPoint());
        Walk("Present_1");
        Hand.Tap("Take");
        // The second tap follows at once and must not cost another point: the points go from 5 to
        // 4, not to 3.
        Hand.Tap("Take");
        Hand.Wait(3);
        Assert.True(GameSecret_Item.IsSecret_Complete(KELUISHOU_HAIR));
        Assert.Equal(4, GameSecret_Item.GetSecret_PresentPoint());
        Walk("Present_1");
        // All colours of this kind are open now, so the present can't be taken again and no point
        // is wasted.
        Assert.False(IsOffered("Take"));
        // Present_0 costs one more point. Present_2 is only looked at, which leaves 3.
        Walk("Button_Close", "Present_0", "Take", "Present_2", "Wardrobe");
        WaitFor(MENU_SelectToolColor.SceneName);
        Assert.Equal(3, GameSecret_Item.GetSecret_PresentPoint());
        Assert.True(GameSecret_Item.IsSecret_Complete(KELUISHOU_BODY));

        // The wardrobe opens again at the hair, where the player left it, so the colour can be
        // pressed directly. Color_09 was what led to the presents, and now it can be kept.
        Walk("Color_09", "Select", "Return");
        WaitFor("Menu_TopMenu2");
        Boot();
        Hand.Wait(1);
        Assert.Equal((9, 3), (GetKeluIshouHair_Col(), GameSecret_Item.GetSecret_PresentPoint()));
    }

    void Open()
    {
        // A test starts pressing right after this, so the curtain must be open first.
        Launch.Open(MENU_SelectToolColor.SceneName);
        Hand.WaitUntil(() => Curtain == CURTAIN_MODE.OPEN);
    }

    static CURTAIN_MODE Curtain => _MenuSystem.GET_CURTAIN_STATUS();

    /// <summary>
    /// The wait comes once, after the last button, and gives the figure and the panels time to
    /// follow before a test looks at them.
    /// </summary>
    void Walk(params string[] buttons)
    {
        foreach (string button in buttons) Press(button);
        Hand.Wait(0.5f);
    }
}
