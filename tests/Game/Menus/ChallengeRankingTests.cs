/*
 * Plays through the contest panel of the challenge scene against a loopback server that delivers
 * rankings and answers resets. OpenTheContest prepares the save, serves a ranking reply, opens the
 * scene and the contest's panel, and returns once the ranks have arrived. The tests then tap
 * through the dialogs and check the score, the coins, the flags and the scene reached.
 */
namespace Kelu.Tests;

public sealed class ChallengeRankingTests : RankingTest
{
    const string ClearScore = "jx00/ranking/clearScore.php";

    static int Coins => keluSaveData.GET_SAVE_PLAY_KELUCOIN();

    [Fact]
    public void ThePanelShowsTheRanksInTheWorldAndTheCountry()
    {
        OpenTheContest();
        Assert.Equal(["12", "5"], TextsOf("WorldRank", "CountryRank"));
    }

    /// <summary>
    /// An accepted reset wipes the score and pays 100 coins; with an unusable reply the score of
    /// 900 stays and nothing is paid.
    /// </summary>
    [Theory]
    [InlineData("""{"res":"ok"}""", 0, 100)]
    [InlineData("no", 900, 0)]
    public void ADoubtedScoreIsClearedForCoinsOrNothingHappens(string reply, int score, int coins)
    {
        Server.Serve(ClearScore, reply);
        OpenTheContest(isDoubted: true);
        Hand.TapWhenOffered("Reset");
        // Declining first shows that the reset is offered again afterwards.
        Hand.TapWhenOffered("NG");
        Hand.TapWhenOffered("Reset");
        Hand.TapWhenOffered("OK");
        LoopbackServer.StepUntil(() => Server.Requests.Any(request => request.Path.EndsWith(ClearScore)));
        // The request reaching the server is not enough: the reply must also have been loaded
        // before the game can act on it.
        LoopbackServer.StepUntil(qzFileIO_Server.IsFileIOServer_End);
        Hand.Wait(2);
        if (coins == 0) Hand.Strike(Key.Back);
        Assert.Equal((score, coins), (keluGameInfo.GetChallengScore(Contest), Coins));
        Hand.TapWhenOffered("Button_Close");
        // The doubt is lifted together with the score, so a failed reset leaves the flag set and
        // can be tried again.
        Assert.Equal(score > 0, keluSaveData.GET_SAVE_CHALLENGE_RESET_FLAG(Contest));
    }

    [Theory]
    [InlineData("OK", true)]
    [InlineData("Button_Close", false)]
    public void LastWeeksResultCallsThePlayerToTheGameHouseOnce(string answer, bool isThere)
    {
        OpenTheContest(contest: 4);
        Hand.TapWhenOffered(answer);
        Hand.Wait(3);
        Assert.Equal(isThere ? MENU_GameHouse.SceneName : MENU_SelectChallenge.SceneName, Scenes.Current);
        if (isThere) return;
        // Reopening the same panel must bring no second dialog, as the result has been announced.
        Hand.TapWhenOffered("Button_Close");
        Hand.TapWhenOffered($"Game{Contest}");
        Assert.Null(Scenes.Find<task_keluDialog_2DCom>());
    }

    [Fact]
    public void APanelThatHadToWaitForTheServerCanBePressedAfterwards()
    {
        OpenTheContest();
        Hand.TapWhenOffered("Button_Close");
        var server = Scenes.Find<task_SelectChallenge_Server>()!;
        // Holds the panel in its waiting state by hand. Its close button is not offered until the
        // flag is back.
        server.s_StartFuncEndFlag = false;
        Hand.TapWhenOffered($"Game{Contest}");
        Hand.Wait(2);
        Assert.False(HandOnButtons.IsOffered("Button_Close"));

        server.s_StartFuncEndFlag = true;
        Hand.TapWhenOffered("Button_Close");
    }

    static IEnumerable<string> TextsOf(params string[] plates) =>
        plates.Select(plate => Scenes.Find(plate)!.GetAllInTree<qzFontText>().Last().GetText());

    void OpenTheContest(bool isDoubted = false, int contest = Contest)
    {
        Launch.StartServices();
        keluSaveData.SET_SAVE_CHALLENGE_FIRST_EXP_FLAG_ON();
        keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_OPEN(1);
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_DATA_ID("43");
        keluSaveData.SET_SAVE_CHALLENGE_RESET_FLAG(Contest, isDoubted);
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(0);
        SetBest(Contest, 250, 900);
        keluSaveData.SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(Contest);
        // By default the contest is the current one and last week's was another. With a different
        // current contest, this one becomes last week's, which makes its result due for
        // announcement.
        int last = contest == Contest ? 2 : Contest;
        // The replacement depends on the exact spacing in Week; if that text changed, Replace
        // would quietly leave the default weeks in place.
        string week = Week.Replace("\"current\": 3, \"last\": 2", $"\"current\": {contest}, \"last\": {last}");
        Serve("ranking.php", $"{week}, {Standing}, {FriendRanks}");
        Learn(contest, last);
        Launch.Open(MENU_SelectChallenge.SceneName);
        Hand.TapWhenOffered($"Game{Contest}");
        // A weekly rank above zero is the sign that the ranking reply has been taken in.
        LoopbackServer.StepUntil(() => keluRankingServer.GetOrderWeeklyQZ(Contest) > 0);
        Hand.Wait(1);
    }
}
