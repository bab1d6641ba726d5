using Kelu.MiniGames.MG142;

namespace Kelu.Tests;

/// <summary>Where the corkscrew's handle can be turned.</summary>
public class MG142_Tests : MiniGameTest
{
    static MG142_WineOpener Game => (MG142_WineOpener)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(0)]
    [InlineData(45)]
    [InlineData(-90)]
    public void TheHandleIsTurnedByWhateverIsHeldTimeAndAgain(float from)
    {
        Launch.Open("MG142_WineOpener");
        WaitForPlay();
        while (Game.Done < 2)
        {
            Hand.WaitUntil(() => Game.IsAwaitingGesture);
            var cutter = Hand.PlaceOf(Game.Cutter);
            if (Game.Done == 0) Hand.Swipe(cutter, cutter + new Vector2(150, 0), 0.25f);
            else Turn(Game.Mouth.Position, 70, 1.1f, 0);
        }

        for (int i = 0; i < 4; i++)
        {
            Hand.WaitUntil(() => Game.IsAwaitingGesture);
            Turn(Game.Handle, 110, -0.25f, from);
        }

        Hand.WaitUntil(() => Game.Done == 3, 3);
    }

    void Turn(Vector3 middle, float radius, float turns, float start)
    {
        Hand.Circle(Hand.PlaceOf(middle), radius, turns, 0.5f, start);
        Hand.Release();
        Hand.Frames(2);
    }
}
