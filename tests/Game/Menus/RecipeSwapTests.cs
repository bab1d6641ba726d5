using static Kelu.Game.FB_RENTAL_LIMIT_MODE;
using static Kelu.Game.keluSaveData;
using Packet = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Tests;

public sealed class RecipeSwapTests : SaveTest
{
    static IEnumerable<RENTAL_PACK_ICON> Packs => Scenes.FindAll<RENTAL_PACK_ICON>();

    static string Explanation => Scenes.Find<MENU_Rental>()!.m_tkExplainIncludeTxt.GetText()!;

    [Theory]
    [InlineData(ALL, true, 13)]
    [InlineData(ONLY, true, 1)]
    [InlineData(OFF, true, 0)]
    [InlineData(ALL, false, 0)]
    public void PacksCanBeSwappedAsFarAsTheConfigurationAndANetworkAllow(FB_RENTAL_LIMIT_MODE limit, bool hasNetwork, int count)
    {
        Open(limit, hasNetwork);
        Assert.Equal(hasNetwork, RecipePlayer.OfferedButtons.Exists(static button => button.Object.Name == "Invite"));
        Assert.Equal(count, Packs.Count(static pack => pack.Button.GetButtonSE() != BUTTON_SE_DEF.ERROR));
        if (count == 13) return;
        Hand.TapWhenOffered("Event 8");
        Assert.Equal(keluTextTable.Get(eKELU_TEXT.RTL_NO_SERVICE_YET), Explanation);
    }

    [Fact]
    public void APackIsLentAskedForOrAwayAndTheWayBackRemembersTheVisit()
    {
        RestartOnDisk();
        Open(ALL);
        Assert.Equal(["Pack 2"], Names(static pack => pack.m_tkFontText_Rental));
        Assert.Empty(Names(static pack => pack.m_oLock));

        // As the board of friends does when a friend has been chosen.
        SET_SAVE_FB_RENTAL_DATETIME(Packet.PACK_03);
        Hand.TapWhenOffered("Pack 3");
        Assert.Equal(["Pack 3"], Names(static pack => pack.m_oLock));
        string before = Explanation;
        Hand.TapWhenOffered("Pack 3");
        Assert.NotEqual(before, Explanation);
        Hand.TapWhenOffered("Invite");

        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Current == "Menu_TopMenu2");
        Restart();
        StartSave();
        Assert.True(CHK_RENTAL_SELECT_IN());
    }

    [Theory]
    [InlineData("2026-09-09T23:59", true, true, true)]
    [InlineData("2026-09-10T00:01", false, false, true)]
    [InlineData("2026-09-15T23:59", false, false, true)]
    [InlineData("2026-09-16T00:01", false, false, false)]
    public void WhatWasLentComesBackAtMidnightAndTheFriendMayAskAgainAfterAWeek(
        string now, bool isLent, bool isBorrowed, bool isNoted)
    {
        StartSave();
        SET_SAVE_FB_RENTAL_DATETIME(Packet.PACK_14);
        SET_SAVE_FB_RENTAL_DATETIME_PLAY(Packet.PACK_14);
        SET_SAVE_FB_RENTAL_LEND(Packet.PACK_14, "ann");
        Clock = DateTime.Parse(now);
        task_FBFriendRental.IsDateTime();
        Assert.True(task_FBFriendRental.IsRentalPlay(Packet.PACK_14, out bool lent, out bool borrowed));
        Assert.Equal((isLent, isBorrowed, isNoted), (lent, borrowed, IS_SAVE_FB_RENTAL_LEND(Packet.PACK_14)));
        Assert.False(task_FBFriendRental.IsRentalPlay(Packet.PACK_15, out _, out _));
    }

    [Theory]
    [InlineData(eFB_REQUEST_KIND.PACK_SEND, "Maximilian von Hohenstein", "From: Maximilian vo", 3)]
    [InlineData(eFB_REQUEST_KIND.PACK_REQUEST, "Thirteen char", "From: Thirteen char", 3)]
    [InlineData(eFB_REQUEST_KIND.PLAY_SEND, "Twelve chars\U0001F355", "From: Twelve chars", 2)]
    public void ALetterTellsWhoWantsWhatAndGoes(eFB_REQUEST_KIND kind, string name, string sender, int lines)
    {
        Launch.StartServices();
        var letter = task_RentalInfomation.Entry(task_RentalInfomation.Load()!, null, name, Packet.PACK_06, kind)!;
        Hand.Wait(1.1f);
        Assert.Equal((230, sender), (letter.Object.LocalPosition.Y, letter.m_compFrom.GetText()));
        letter.ResetText();
        Assert.Equal(lines, letter.Object.GetAllInTree<qzFontText>().Count);
        Hand.Wait(1.8f);
        Assert.False(letter.IsEnd());
        Hand.WaitUntil(letter.IsEnd, 0.6f);
    }

    static string[] Names(Func<RENTAL_PACK_ICON, SceneObject> mark) =>
        [.. Packs.Where(pack => mark(pack).Active).Select(static pack => pack.Object.Name)];

    /// <summary>The player lacks the second pack.</summary>
    void Open(FB_RENTAL_LIMIT_MODE limit, bool hasNetwork = true)
    {
        Launch.StartServices();
        if (hasNetwork) SampleFriends.AttachLoggedIn();
        SwapGallery.Configure(limit);
        for (int row = 0; GameSecret.Get_SecretTbl(GAME_SECRET_PACK._002, row) is { } recipe; row++)
            keluGameInfo.DelSave_RecipeOpen(recipe.m_eRecipeNo);
        Launch.Open(MENU_Rental.SceneName);
        Hand.WaitUntil(static () => Packs.First().Button.GetButtonTouchOn());
    }
}
