/*
 * Walks through the screen where recipe packs are lent to friends or asked of them, and checks
 * what the save and the letters to friends hold afterwards. Open prepares services, friends and
 * configuration, then enters the screen, and Tap presses buttons by name as they become available.
 * The last two tests work without that screen, on the time limits of a loan and on the pop-up that
 * announces a letter.
 */
using static Kelu.Game.FB_RENTAL_LIMIT_MODE;
using static Kelu.Game.keluSaveData;
using static Kelu.Tests.HandOnButtons;
using Packet = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Tests;

public sealed class RecipeSwapTests : SaveTest
{
    static IEnumerable<RENTAL_PACK_ICON> Packs => Scenes.FindAll<RENTAL_PACK_ICON>();

    /// <summary>Of the friends who have been lent the pack.</summary>
    static string Count =>
        Scenes.FindAll<qzFontText>().Select(static text => text.GetText()).Single(static text => text.EndsWith("/3"));

    static string Explanation => Scenes.Find<MENU_Rental>()!.m_tkExplainIncludeTxt.GetText()!;

    [Theory]
    [InlineData(ALL, true, 13)]
    [InlineData(ONLY, true, 1)]
    [InlineData(OFF, true, 0)]
    [InlineData(ALL, false, 0)]
    public void PacksCanBeSwappedAsFarAsTheConfigurationAndANetworkAllow(FB_RENTAL_LIMIT_MODE limit, bool hasNetwork, int count)
    {
        Open(limit, hasNetwork);
        Assert.Equal(hasNetwork, IsOffered("Invite"));
        // A pack that can't be swapped still accepts taps and is recognised by its error sound.
        Assert.Equal(count, Packs.Count(static pack => pack.Button.GetButtonSE() != BUTTON_SE_DEF.ERROR));
        // With all 13 packs open to swapping there is no refusal to read.
        if (count == 13) return;
        Hand.TapWhenOffered("PACK_14");
        Assert.Equal(keluTextTable.Get(eKELU_TEXT.RTL_NO_SERVICE_YET), Explanation);
    }

    [Fact]
    public void APackIsLentAskedForOrAwayAndTheWayBackRemembersTheVisit()
    {
        // The save must be on disk, since the second half restarts the game and reads it back.
        RestartOnDisk();
        Open(ALL);
        // Open closes the recipes of the second pack, so it's the only one marked as to be asked
        // for.
        Assert.Equal(["PACK_02"], Names(static pack => pack.m_tkFontText_Rental));
        Assert.Empty(Names(static pack => pack.m_oLock));

        Tap("PACK_03", "Friend1", "Send");
        Hand.WaitUntil(static () => Names(static pack => pack.m_oLock) is ["PACK_03"]);
        string before = Explanation;
        Hand.TapWhenOffered("PACK_03");
        // A second tap on a locked pack changes the explanation instead of opening the list of
        // friends.
        Assert.NotEqual(before, Explanation);
        Hand.TapWhenOffered("Invite");

        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Current == "Menu_TopMenu2");
        Restart();
        StartSave();
        // The visit to this screen is remembered across the restart, as is the loan.
        Assert.True(CHK_RENTAL_SELECT_IN());
        Assert.Equal(SampleFriends.IdOf(1), GET_SAVE_FB_RENTAL_LEND(Packet.PACK_03)!.Single().m_strFBID);
    }

    /// <summary>Two friends at once, three a week; and each of them once a week.</summary>
    [Fact]
    public void APackIsLentToFewFriends()
    {
        var network = Open(ALL);
        network.Players = 7;
        // One loan is on record beforehand, so the count starts at 1/3 and Friend0 can't be
        // chosen.
        SET_SAVE_FB_RENTAL_LEND(Packet.PACK_01, SampleFriends.IdOf(0));
        Hand.TapWhenOffered("PACK_01");
        Hand.WaitUntil(static () => IsOffered("Friend1"));
        Assert.Equal(("1/3", false, false), (Count, IsOffered("Friend0"), IsOffered("Send")));
        // Button names repeat on each page. With five friends to a page, Friend1 on the second
        // page is friend 6.
        Tap("Friend1", "PageNext", "Friend1");
        Assert.Equal(("3/3", false), (Count, IsOffered("Friend0")));
        // At 3/3 nobody else can be ticked. Friend1 is therefore unticked first, which frees a
        // place for Friend0, friend 5 on this page; hence friends 1 and 5 in the letter.
        Tap("Friend1", "Friend0", "Send");
        Hand.WaitUntil(static () => Names(static pack => pack.m_oLock) is ["PACK_01"]);
        var letter = network.Letters.Single();
        Assert.Equal("SEND:01", letter.Data);
        Assert.Equal([SampleFriends.IdOf(1), SampleFriends.IdOf(5)], letter.To);
    }

    [Fact]
    public void AnyNumberOfFriendsCanBeAskedForAPackAndAFailureLosesNoTick()
    {
        var network = Open(ALL);
        network.Players = 4;
        Tap("PACK_02", "Friend0", "Friend1", "Friend2", "Friend3");
        // The first sending fails and its message is closed with OK. The second goes out without
        // new ticks, yet still reaches all four friends.
        network.End = SocialEnd.Failed;
        Tap("Send", "OK");
        network.End = SocialEnd.Done;
        Tap("Send");
        Hand.WaitUntil(static () => IsOffered("PACK_02"));
        Assert.Equal(("REQUEST:02", 4), (network.Letters.Single().Data, network.Letters.Single().To!.Count));
        // Asking for a pack must not be noted as lending it.
        Assert.False(IS_SAVE_FB_RENTAL_LEND(Packet.PACK_02));
    }

    /// <summary>
    /// The loan in both directions holds until a minute before midnight and is gone a minute after.
    /// The note of who received the pack lasts six days longer and ends at a midnight too. The last
    /// case sets the clock back by years, which ends everything at once.
    /// </summary>
    [Theory]
    [InlineData("2026-09-09T23:59", true, true, true)]
    [InlineData("2026-09-10T00:01", false, false, true)]
    [InlineData("2026-09-15T23:59", false, false, true)]
    [InlineData("2026-09-16T00:01", false, false, false)]
    [InlineData("2024-01-01T12:00", false, false, false)]
    public void WhatWasLentComesBackAtMidnightAndTheFriendMayAskAgainAfterAWeek(
        string now, bool isLent, bool isBorrowed, bool isNoted)
    {
        StartSave();
        SET_SAVE_FB_RENTAL_DATETIME(Packet.PACK_14);
        SET_SAVE_FB_RENTAL_DATETIME_PLAY(Packet.PACK_14);
        SET_SAVE_FB_RENTAL_LEND(Packet.PACK_14, "ann");
        Clock = DateTime.Parse(now);
        // Loans are compared with the new time here, so this has to come between moving the clock
        // and reading the state.
        task_FBFriendRental.IsDateTime();
        Assert.True(task_FBFriendRental.IsRentalPlay(Packet.PACK_14, out bool lent, out bool borrowed));
        Assert.Equal((isLent, isBorrowed, isNoted), (lent, borrowed, IS_SAVE_FB_RENTAL_LEND(Packet.PACK_14)));
        Assert.False(task_FBFriendRental.IsRentalPlay(Packet.PACK_15, out _, out _));
    }

    /// <summary>
    /// Names are cut after 13 characters and get three dots; one of exactly 13 stays whole. In the
    /// last case the emoji takes two UTF-16 units but counts as one character, so it's kept as the
    /// thirteenth and only the plus sign goes.
    /// </summary>
    [Theory]
    [InlineData(eFB_REQUEST_KIND.PACK_SEND, "Maximilian von Hohenstein", "From: Maximilian vo...", 3)]
    [InlineData(eFB_REQUEST_KIND.PACK_REQUEST, "Thirteen char", "From: Thirteen char", 3)]
    [InlineData(eFB_REQUEST_KIND.PLAY_SEND, "Twelve chars\U0001F355+", "From: Twelve chars\U0001F355...", 2)]
    public void ALetterTellsWhoWantsWhatAndGoes(eFB_REQUEST_KIND kind, string name, string sender, int lines)
    {
        Launch.StartServices();
        var letter = task_RentalInfomation.Entry(task_RentalInfomation.Load()!, null, name, Packet.PACK_06, kind)!;
        Hand.Wait(1.1f);
        Assert.Equal((230, sender), (letter.Object.LocalPosition.Y, letter.m_compFrom.GetText()));
        letter.ResetText();
        Assert.Equal(lines, letter.Object.GetAllInTree<qzFontText>().Count);
        Hand.Wait(1.8f);
        // After 2.9 seconds the letter is still there, and it must have ended by about 3.5.
        Assert.False(letter.IsEnd());
        Hand.WaitUntil(letter.IsEnd, 0.6f);
    }

    static string[] Names(Func<RENTAL_PACK_ICON, SceneObject> mark) =>
        [.. Packs.Where(pack => mark(pack).Active).Select(static pack => pack.Object.Name)];

    /// <summary>The player lacks the second pack.</summary>
    SampleFriends Open(FB_RENTAL_LIMIT_MODE limit, bool hasNetwork = true)
    {
        Launch.StartServices();
        // Without a network the result is null, so such callers must not use it.
        var network = hasNetwork ? SampleFriends.AttachLoggedIn() : null!;
        // The limit and the missing recipes have to be in place before the scene loads, because
        // its icons show them.
        SwapGallery.Configure(limit);
        // The table has no length to ask for; a null entry marks its end.
        for (int row = 0; GameSecret.Get_SecretTbl(GAME_SECRET_PACK._002, row) is { } recipe; row++)
            keluGameInfo.DelSave_RecipeOpen(recipe.m_eRecipeNo);
        Launch.Open(MENU_Rental.SceneName);
        Hand.WaitUntil(static () => Packs.First().Button.GetButtonTouchOn());
        return network;
    }

    void Tap(params string[] buttons)
    {
        // Each tap waits until its button is offered, so one tap may open the page that holds the
        // next.
        foreach (string button in buttons) Hand.TapWhenOffered(button);
    }
}
