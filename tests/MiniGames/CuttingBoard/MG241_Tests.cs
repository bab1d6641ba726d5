/*
 * Moves the knife of MG241 forwards, back and forwards again under the hand, and checks that its
 * local X keeps the furthest point reached, both while the button is down and after it is let go.
 */
using Kelu.MiniGames.MG241;

namespace Kelu.Tests;

public class MG241_Tests : MiniGameTest
{
    static MG241_NamaHam Game => (MG241_NamaHam)_GameMainCommon.s_GameMainObj!;

    static float Knife => Game.s_ItemObj.LocalPosition.X;

    [Fact]
    public void TheKnifeNeverGoesBackAndWaitsWhereItIsLeft()
    {
        Launch.Open(MG241_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsAwaitingCut);
        var (start, end) = (Hand.PlaceOf(Game.s_ItemObj.Position), Hand.PlaceOf(Game.EndOfCut));
        Hand.Press(start);
        Hand.MoveTo(Vector2.Lerp(start, end, 0.5f), 0.3f);
        float halfway = Knife;
        Hand.MoveTo(start, 0.3f);
        Assert.Equal(halfway, Knife);

        Hand.Release();
        Hand.Frames(2);
        Assert.Equal(halfway, Knife);

        // Starts at the knife's present place, because it has stayed halfway.
        Hand.Swipe(Hand.PlaceOf(Game.s_ItemObj.Position), end - new Vector2(40, 0), 0.3f);
        Hand.WaitUntil(() => Game.Done == 1);
    }
}
