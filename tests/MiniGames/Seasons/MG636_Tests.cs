/*
 * Plays the delivery game with a simulated hand: it lets the first panel succeed, then swipes
 * aside as the mat comes near, and compares speed, score, combo and road before and after the
 * crash.
 */
using Kelu.MiniGames.MG636;

namespace Kelu.Tests;

/// <summary>What a delivery in good time brings, and what a crash costs.</summary>
public class MG636_Tests : MiniGameTest
{
    static MG636_ScrollDeliver Game => (MG636_ScrollDeliver)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void WhoRunsIntoAChildLosesHalfOfTheSpeedAndTheComboAndThenBlinks()
    {
        Launch.Open(MG636_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        var mat = Game.Panels[0];
        Hand.WaitUntil(() => mat.IsClear);
        Assert.Equal((MG636_PANEL_COL.GREEN, 1200), (mat.m_eColor, keluGameInfo.GET_CHALLENGE_SCORE()));
        Assert.Equal(0.6f, Game.Speed, 0.001f);

        Hand.WaitUntil(() => mat.Object.Position.Z > Game.Hands.Place.Z - 6);
        Hand.Swipe(Hand.PlaceOf(Game.Hands.Place), Hand.PlaceOf(Game.Hands.Place + new Vector3(20, 0, 0)));

        Assert.True(Game.Hands.IsFailed);
        // The speed drops from 0.6 to 0.55 and not to 0.3, so it isn't the whole speed that is
        // halved.
        Assert.Equal((0.55f, 0), (Game.Speed, task_ChallengeCombo.GetNowCombo()));
        float road = mat.Object.Position.Z;
        Hand.Wait(1);
        Assert.Equal(road, mat.Object.Position.Z);
        Hand.WaitUntil(() => !Game.Hands.IsFailed);
        Hand.Frames(10);
        // The blinking outlasts the failure, and the road already moves again meanwhile.
        Assert.True(Game.Hands.IsFlashing && !Game.Hands.IsFailed && mat.Object.Position.Z > road);
    }
}
