/*
 * Checks how feeding squirrels moves the level, score, combo and caption. The level test drives
 * SquirrelLevel alone. The others open the scene, wait for play and act through Hand on the
 * running game that Game fetches. Feed is the shared step for one successful feed, while the last
 * test taps for itself until the run ends.
 */
using Kelu.MiniGames.MG656;

namespace Kelu.Tests;

/// <summary>How squirrels answer acorns that come, that miss them and that never come.</summary>
public class MG656_Tests : MiniGameTest
{
    static MG656_RisuNoOsewa Game => (MG656_RisuNoOsewa)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(4, 0, 1), InlineData(5, 0, 2), InlineData(10, 0, 3)]
    [InlineData(30, 1, 2), InlineData(30, 2, 1), InlineData(9, 1, 1)]
    public void FedSquirrelsRaiseTheLevelAndHungryOnesLowerIt(int fed, int hungry, int level)
    {
        // Nine feeds reach level 2 and one loss brings it back to 1. Thirty feeds and one loss
        // leave 2, so surplus feeds are no cushion.
        var progress = new SquirrelLevel();
        for (int i = 0; i < fed; i++) progress.Up();
        for (int i = 0; i < hungry; i++) progress.Down();

        Assert.Equal((level, 50 * level), (progress.Number, progress.Bonus));
    }

    [Fact]
    public void TheFirstSquirrelWaitsUntilItIsFed()
    {
        Launch.Open(MG656_Scene.Name);
        WaitForPlay();
        Hand.Wait(5);
        var first = Assert.Single(Game.Hungry);
        Hand.Tap(Hand.PlaceOf(new(130, 0, 0), Game.Object.Layer));
        Hand.Frames(2);
        Assert.Equal((Tip.MissedIt, 0), (Caption.Said, keluGameInfo.GET_CHALLENGE_SCORE()));

        Hand.Tap(Hand.PlaceOf(first.Place, Game.Object.Layer));
        Hand.Frames(2);
        // The miss above left the score at 0, so the 550 points stem from this one feed.
        Assert.Equal((550, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void OneThatLeavesHungryBreaksTheComboAndIsFollowedByAnother()
    {
        Launch.Open(MG656_Scene.Name);
        WaitForPlay();
        Feed();
        Hand.WaitUntil(static () => Caption.Said is Tip.TooSlow);
        Hand.WaitUntil(static () => Caption.Said == null);
        Assert.Equal(0, task_ChallengeCombo.GetNowCombo());

        Feed();
        Assert.Equal(1, task_ChallengeCombo.GetNowCombo());
    }

    [Fact]
    public void WhoIsQuickerThanSquirrelsMunchMayFillAllHoles()
    {
        Launch.Open(MG656_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        int most = 0;
        while (State == MG_STATE_DEF.RUN)
        {
            if (Game.Hungry.FirstOrDefault() is { } hungry) Hand.Tap(Hand.PlaceOf(hungry.Place, Game.Object.Layer));
            else Hand.Frames(1);
            // The peak is kept because the holes need to be full at one moment, not at the end.
            most = Math.Max(most, Game.Object.Children.ToArray().Count(static child => child.Name == "Squirrel"));
        }
        Assert.Equal(9, most);
    }

    void Feed()
    {
        // Waiting first keeps First from throwing on an empty list.
        Hand.WaitUntil(() => Game.Hungry.Any());
        Hand.Tap(Hand.PlaceOf(Game.Hungry.First().Place, Game.Object.Layer));
        Hand.Frames(2);
    }
}
