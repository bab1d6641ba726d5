using Kelu.MiniGames.MG614;

namespace Kelu.Tests;

/// <summary>What the light does to ghosts, and what one that gets away costs.</summary>
public class MG614_Tests : MiniGameTest
{
    static MG614_DefenceCandy Game => (MG614_DefenceCandy)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void LightAddsUpAndAGhostOnItsWayHomeBringsNoCombo()
    {
        Open();
        var ghost = Game.Ghosts[0];
        Hand.WaitUntil(() => ghost.IsLeaving);

        HoldFor(frames: 35, ghost);
        Assert.False(ghost.m_IsDown);
        Hand.Frames(5);
        HoldFor(frames: 27, ghost);

        Assert.True(ghost.m_IsDown);
        Assert.Equal((200, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void AGhostThatGetsAwayCostsThreeSeconds()
    {
        const float Limit = 60;
        Open();
        var (ghost, clock) = (Game.Ghosts[0], Scenes.Find<MoveClock>()!);
        float before = 0;

        while (ghost != null)
        {
            before = Limit * clock.Used;
            Hand.Frames();
        }
        Hand.Frames();

        Assert.Equal(3, Limit * clock.Used - before, 0.1f);
    }

    void Open()
    {
        Launch.Open(MG614_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        Hand.WaitUntil(() => Game.Ghosts.Count > 0);
    }

    void HoldFor(int frames, MG614_DefenceCandy_GhostTask ghost)
    {
        Hand.Press(Hand.PlaceOf(ghost.Middle));
        for (int i = 0; i < frames; i++)
        {
            Hand.Place(Hand.PlaceOf(ghost.Middle));
            Hand.Frames();
        }
        Hand.Release();
    }
}
