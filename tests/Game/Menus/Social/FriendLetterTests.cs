/*
 * Puts requests from friends into a sample network, starts task_FBFriendRentalInfo, and checks
 * which task_RentalInfomation letters appear and which loan dates reach the save. Open prepares
 * the player: it starts the services, closes the recipes of one pack so that it counts as missing,
 * and returns a logged-in network for Ask. Most requests are asked before Entry; one is added
 * while the task already runs. The last test needs no letter and covers a title screen whose
 * network stays silent.
 */
using static Kelu.Game.keluSaveData;
using Packet = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Tests;

/// <summary>What friends write, from the network to the letters that tell of it.</summary>
public sealed class FriendLetterTests : FrontMenuTest
{
    static task_RentalInfomation? Letter => Scenes.Find<task_RentalInfomation>();

    [Fact]
    public void APackThatAFriendLendsCanBePlayedUntilMidnight()
    {
        RestartOnDisk();
        Open(GameSecret.PACK_EVENT_SPRING_SECRET).Ask("SEND:11", friend: 15);
        // Nobody has looked into the book since yesterday's loan.
        SET_SAVE_FB_RENTAL_DATETIME_PLAY(GameSecret.PACK_EVENT_SPRING);
        // The play date set just before becomes yesterday's, so the final check for today's date
        // proves that the new loan replaced it.
        Clock = Clock.AddDays(1);
        Assert.True(task_FBFriendRentalInfo.Entry());
        Hand.WaitUntil(static () => Letter != null);
        Assert.Equal("From: Maximilian vo...", Letter!.m_compFrom.GetText());
        // Nothing is tapped here, so the letter has to leave by itself within five seconds.
        Hand.WaitUntil(task_FBFriendRentalInfo.IsEnd, seconds: 5);

        Restart();
        StartSave();
        Assert.Equal(Clock.Date, GET_SAVE_FB_RENTAL_DATETIME_PLAY(GameSecret.PACK_EVENT_SPRING));
    }

    /// <summary>The player has the first pack, and lacks the second.</summary>
    [Theory]
    [InlineData(1, "SEND:02", "SEND:02", "SEND:01")]
    [InlineData(3, "REQUEST:01", "SEND_PLAY", "SEND_PLAY", "SEND:02")]
    [InlineData(0, "SEND:15", "SEND:99", "SEND:-1", "SEND_RESPONSE:02", "REQUEST_RESPONSE:01", "")]
    public void EachPieceOfNewsIsToldOnceAndNonsenseNever(int count, params string[] requests)
    {
        Tolerate("setInfoData()");
        var network = Open(GAME_SECRET_PACK._002);
        foreach (string request in requests) network.Ask(request, friend: 1);
        task_FBFriendRentalInfo.Entry();
        // A letter stays up over several polls, and the set counts it once. In the first row
        // SEND:02 comes twice and SEND:01 names a pack the player has, which leaves one letter.
        var letters = new HashSet<Component>();
        // The 150 rounds of 0.1 seconds allow 15 seconds. A task still running then fails the
        // check of IsEnd below.
        for (int i = 0; i < 150 && !task_FBFriendRentalInfo.IsEnd(); i++)
        {
            Hand.Wait(0.1f);
            if (Letter is { } letter) letters.Add(letter);
        }

        Assert.Equal((count, true), (letters.Count, task_FBFriendRentalInfo.IsEnd()));
        Assert.Equal(requests.Contains("SEND:02"), IS_SAVE_FB_RENTAL_DATETIME_PLAY(Packet.PACK_02));
        Assert.False(IS_SAVE_FB_RENTAL_DATETIME_PLAY(Packet.PACK_01));
    }

    [Fact]
    public void ALetterOutlastsAChangeOfSceneAndIsReadBeforeTheNext()
    {
        var network = Open(GAME_SECRET_PACK._002);
        Launch.Open("Menu_OptMenu");
        WaitFor("Menu_OptMenu");
        Hand.Wait(1);
        // The back key starts the way to Menu_TopMenu2, so Entry falls into the change of scene.
        Hand.Strike(Key.Back);
        network.Ask("SEND_PLAY", friend: 1);
        task_FBFriendRentalInfo.Entry();
        Hand.Frames(2);
        network.Ask("REQUEST:01", friend: 1);
        Hand.WaitUntil(static () => Scenes.Current == "Menu_TopMenu2");
        Hand.Wait(0.1f);
        Assert.Single(Scenes.FindAll<task_RentalInfomation>());
        // SEND_PLAY names no pack, so a letter with an active m_compPack is the one for
        // REQUEST:01, which had to wait its turn.
        Hand.WaitUntil(static () => Letter is { m_compPack.Object.Active: true });
    }

    [Fact]
    public void TheTitleGoesOnWhenTheNetworkDoesNotAnswer()
    {
        Boot();
        Hand.WaitUntil(static () => IsOffered("Start"));
        SampleFriends.AttachLoggedIn().Delay = float.PositiveInfinity;
        Press("Start");
        Hand.WaitUntil(static () => Scenes.Find<task_Loading>() != null, seconds: 1);
        Hand.WaitUntil(static () => Scenes.Current != "Menu_Title", seconds: 40);
    }

    /// <summary>The player lacks a pack.</summary>
    static SampleFriends Open(GAME_SECRET_PACK missing)
    {
        Launch.StartServices();
        // The rows of the table are read until it returns null.
        for (int row = 0; GameSecret.Get_SecretTbl(missing, row) is { } recipe; row++)
            keluGameInfo.DelSave_RecipeOpen(recipe.m_eRecipeNo);
        return SampleFriends.AttachLoggedIn();
    }
}
