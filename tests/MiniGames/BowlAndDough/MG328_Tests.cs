/*
 * Checks that a slanting swipe still tears off a piece of mochi. The test first pulls up and down
 * until the advice changes, then lets go and swipes to the left.
 */
using Kelu.MiniGames.MG328;

namespace Kelu.Tests;

public class MG328_Tests : MiniGameTest
{
    [Theory]
    [InlineData(60)]
    [InlineData(-60)]
    public void ASwipeThatSlantsALittleStillTearsThePieceOff(float slant)
    {
        Launch.Open(MG328_Scene.Name);
        WaitForPlay();
        var game = Scenes.Find<MG328_MochiTearing>()!;
        Hand.WaitUntil(() => game.Advice == Tip.Pull);
        var middle = Hand.PlaceOf(game.p_CommandPosData);
        Hand.Press(middle);
        for (int way = 1; game.Advice == Tip.Pull; way = -way) Hand.MoveTo(middle + new Vector2(0, 40 * way), 0.15f);
        Hand.Release();

        Hand.Wait(0.2f);
        // 60 up or down over 150 sideways is a slant of about 22 degrees.
        Hand.Swipe(middle, middle + new Vector2(-150, slant), 0.3f);
        Assert.NotEqual(Tip.Careful, game.Advice);
        Hand.WaitUntil(() => game.Done == 1, seconds: 2);
    }
}
