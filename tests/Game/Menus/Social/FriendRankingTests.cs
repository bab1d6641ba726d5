/*
 * Prepares one week's ranking of a challenge and checks the lines that task_FBRanking draws from
 * it. Open works in order: log-in, friends, the player's score, the server's data, then Entry and,
 * two frames later, SetDrawFBInfo. LineAt reduces a drawn line to a short string that the theory
 * compares. The ranking only reports whose button was touched, so the test itself passes that id
 * on to task_FBRankingPlayInvite.
 */
namespace Kelu.Tests;

/// <summary>The friends' ranking of a challenge, and the invitation to play it.</summary>
public sealed class FriendRankingTests : UiTest
{
    const int Challenge = 3, MyScore = 800;

    SampleFriends _network = null!;
    task_FBRanking _ranking = null!;

    /// <summary>A player without a rank comes last. Friends without a score fill the free places.</summary>
    [Theory]
    [InlineData(0, "48200,900", "4", "Emma 48,200", "Finn 900", "Kim! 800", "Anna Lin... 0+")]
    [InlineData(0, "", "4", "Kim! 800", "Anna Lin... 0+", "Ben 0+", "美咲 0+")]
    [InlineData(7, "48200,5000,4000,3000", "7", "Emma 48,200", "Finn 5,000", "Giulia B... 4,000", "Kim! 800")]
    public void TheRankingShowsThePlayerAmongFriends(int rank, string scores, string last, params string[] lines)
    {
        Open(rank, scores);
        // In the third row the friend with 3,000 is missing: the player, with rank 7 and 800
        // points, takes the fourth and last line instead.
        Assert.Equal(lines, Enumerable.Range(1, 4).Select(LineAt));
        Assert.Contains(Scenes.FindAll<qzFontText>(), text => text.GetText() == last);
    }

    [Theory]
    [InlineData(SocialEnd.Done, true)]
    [InlineData(SocialEnd.Failed, false)]
    public void AFriendWhoHasNotPlayedCanBeInvited(SocialEnd end, bool isSent)
    {
        Open(0, "48200");
        // Open creates the network, so the outcome can only be chosen now, and it decides how the
        // invitation ends.
        _network.End = end;
        string invited = "";
        Hand.TapUntil("InviteToPlay2", () =>
        {
            // The id is copied in the same check that sees the touch, so it is at hand when the
            // tapping stops.
            if (_ranking.isTouch()) invited = _ranking.GetPushID();
            return invited != "";
        });
        var invitation = task_FBRankingPlayInvite.SetAddComp(Page);
        invitation.SetSend(invited);
        Hand.WaitUntil(invitation.CheckEnd);
        Assert.Equal(isSent, invitation.CheckSuccess());
        // With one score the lines are Emma, Kim, Anna and Ben. The number in InviteToPlay2 counts
        // from zero, which makes it Anna's button, and she is friend 0.
        if (isSent)
            Assert.Equal([("SEND_PLAY", SampleFriends.IdOf(0))],
                _network.Letters.Select(static letter => (letter.Data, letter.To!.Single())));
    }

    [Fact]
    public void WithoutALogInTheRankingSuggestsIt()
    {
        SampleFriends.Attach();
        var board = Ui.Group(Page, "Friends");
        task_FBRanking.Entry(task_FBRanking.Template, Page, board, Challenge).SetDrawFBInfo();
        Hand.Wait(0.2f);
        Assert.False(board.Active);
        string? suggestion = keluTextTable.Get(eKELU_TEXT.CHA_FACEBOOK_LOGIN);
        Assert.Contains(Scenes.FindAll<qzFontText>(), text => text.GetText() == suggestion);
    }

    /// <summary>Name and score; "!" marks the player and "+" an invitation.</summary>
    static string LineAt(int place)
    {
        var line = Scenes.Find($"Place{place}")!;
        var texts = line.GetAllInTree<qzFontText>();
        bool isMe = texts[0].GetText() == "Kim";
        bool canInvite = line.GetInTree<task_SpriteButton>() != null;
        return $"{texts[0].GetText()}{(isMe ? "!" : "")} {texts[1].GetText()}{(canInvite ? "+" : "")}";
    }

    void Open(int rank, string scores)
    {
        _network = SampleFriends.AttachLoggedIn();
        // This has to precede the loading of friends, because the list is loaded once for a user.
        _network.Players = 12;
        keluFacebook.FB_GetFriendOnApp();
        keluGameInfo.SetChallengWeeklyScore(Challenge, MyScore);
        // The scores go to friends 6, 7 and so on, so "48200,900" gives friend 7 the 900. An empty
        // string yields no entries, where long.Parse would throw on an empty piece.
        qzFBRanking[] week = [.. scores.Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(static (score, i) => new qzFBRanking(SampleFriends.IdOf(6 + i), long.Parse(score)))];
        _MenuSystem.SET_RANKING_SERVER_MG_DATA(new(new(), new(0, rank, 0, MyScore, [], week)), Challenge);
        _ranking = task_FBRanking.Entry(task_FBRanking.Template, Page, Ui.Group(Page, "Friends"), Challenge);
        Hand.Frames(2);
        _ranking.SetDrawFBInfo();
        Hand.Wait(0.5f);
    }
}
