namespace Kelu.Tests;

// Who obeys a caption for as long as it stands is never led into a mistake by it.
public partial class EveryGameTests
{
    /// <summary>Their red words forbid something, whatever else there is to do.</summary>
    static readonly string[] GamesThatWarnAhead = ["MG659_Cleaning"];

    public static TheoryData<string, int> Fumbles =>
        [.. from scene in ChosenGames.Except(GamesThatWarnAhead) from seed in Monkey.Seeds(usual: [1]) select (scene, seed)];

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Fumbles)), Trait("Speed", "Slow")]
    public void RedWordsAreTrueAndCanBeRead(string scene, int seed)
    {
        var words = new RedWords();
        FumblingHand hand = null!;
        hand = new((input, seconds) =>
        {
            World.Step(input, seconds);
            words.ReadFrame(input, hand.IsFumbling);
            MarksMustHideNothing();
        }, seed);
        PlayWith(hand, scene);
        Assert.Empty(words.Faults);
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Fumbles)), Trait("Speed", "Slow")]
    public void RedWordsEndWhenTheyAreObeyed(string scene, int seed)
    {
        var words = new ObeyedWords();
        PlayWith(new((input, seconds) =>
        {
            World.Step(input, seconds);
            words.ReadFrame(input);
        }, seed) { FumblesFirst = true }, scene);
        Assert.Empty(words.Faults);
    }

    void PlayWith(FumblingHand hand, string scene)
    {
        var player = GameContent.PlayerOf(scene)!;
        TolerateManySounds();
        Launch.Open(scene, new() { Mode = Launch.IsScoreGame(scene) ? PlayMode.Challenge : PlayMode.Recipe });
        player.LongestChallenge = 40;
        try
        {
            player.PlayThrough(3, hand.RunFrame);
        }
        catch (TimeoutException)
        {
            // The player doesn't know how to go on after such a fumble.
        }
    }
}
