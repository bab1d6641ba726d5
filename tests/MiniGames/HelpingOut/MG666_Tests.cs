using Kelu.MiniGames.MG666;
using static Kelu.MiniGames.MG666.SLOT;

namespace Kelu.Tests;

/// <summary>Which parts fit, and what right and wrong ones do to a car.</summary>
public class MG666_Tests : MiniGameTest
{
    static MG666_MakeCar Game => (MG666_MakeCar)_GameMainCommon.s_GameMainObj!;

    static int Missing => Enumerable.Range(0, (int)MAX).Count(static slot => Game.Car.SlotOf((SLOT)slot).IsMissing);

    [Theory]
    [InlineData(EMBLEM, 2, EMBLEM, 2, true), InlineData(EMBLEM, 2, EMBLEM, 1, false)]
    [InlineData(LIGHT_LEFT, 0, LIGHT_RIGHT, 0, true), InlineData(LIGHT_RIGHT, 3, LIGHT_LEFT, 3, true)]
    [InlineData(LIGHT_LEFT, 1, LIGHT_RIGHT, 1, false), InlineData(LIGHT_RIGHT, 2, LIGHT_RIGHT, 2, true)]
    [InlineData(TIRE_REAR, 1, TIRE_FRONT, 1, true), InlineData(TIRE_REAR, 1, TIRE_FRONT, 2, false)]
    [InlineData(DOOR_FRONT, 1, DOOR_REAR, 1, false), InlineData(TIRE_FRONT, 0, LIGHT_LEFT, 0, false)]
    internal void SomePartsFitInTwoPlaces(SLOT slot, int type, SLOT wanted, int wantedType, bool fits) =>
        Assert.Equal(fits, new CarPart(slot, type).Replaces(new(wanted, wantedType)));

    [Fact]
    public void AWrongPartKnocksOffOneThatThePlayerHasFitted()
    {
        Launch.Open(MG666_Scene.Name);
        WaitForPlay();
        Click(fits: true);
        Assert.Equal((2400, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        Assert.False(Game.Car.IsFront);

        // The second car lacks two parts at its side, so that one is fitted while the other is asked for.
        Click(fits: true);
        Click(fits: true);
        Click(fits: true);
        Assert.Equal(1, Missing);

        Click(fits: false);
        Assert.Equal((2, 0), (Missing, task_ChallengeCombo.GetNowCombo()));
    }

    [Fact]
    public void AClickThatComesATenthOfASecondLateStillHits()
    {
        Launch.Open(MG666_Scene.Name);
        WaitForPlay();
        Click(fits: true, secondsLate: 0.1f, aside: -50);
        Assert.Equal(1, task_ChallengeCombo.GetNowCombo());
    }

    /// <summary>Clicks such a part, and waits until the car is ready for the next one.</summary>
    void Click(bool fits, float secondsLate = 0, float aside = 0)
    {
        MG666_MakeCar_task_Parts? part = null;
        Hand.WaitUntil(() => (part = Game.Waiting.FirstOrDefault(
            part => MathF.Abs(part.Object.Position.X) < 400 && Game.Fits(part) == fits)) != null);
        var place = Hand.PlaceOf(part!.Object.Position + new Vector3(aside, 0, 0), part.Object.Layer);
        Hand.Wait(secondsLate);
        Hand.Tap(place);
        Hand.Wait(0.5f);
        Hand.WaitUntil(() => Game.Car.IsWait);
    }
}
