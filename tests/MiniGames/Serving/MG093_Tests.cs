/*
 * Plays the skewer game with a simulated hand, pressing at a chosen distance from a rolling piece,
 * or at a fixed place, and then watching the piece or the advice.
 */
using Kelu.MiniGames.MG093;

namespace Kelu.Tests;

public class MG093_Tests : MiniGameTest
{
    static MG093_Main Game => (MG093_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// The number is added to the piece's X to get the place of the press.
    /// </summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(-2.3f, false)]
    public void APieceJumpsOverTheSideOfTheSkewerOrIsPushedOn(float ahead, bool jumps)
    {
        Launch.Open("MG093_SkewerIngred_3");
        WaitForPlay();
        Hand.WaitUntil(() => Game.CanAim && Game.Rolling[3] is { IsRolling: true, Object.LocalPosition.X: > -8 });
        var piece = Game.Rolling[3]!;
        float speed = piece.Velocity;
        Hand.Press(Hand.PlaceOf(new Vector3(piece.Object.LocalPosition.X + ahead, MG093_Ingred.c_fPosY_Com, 12)));
        Hand.Frames(2);
        Hand.Release();

        // A piece that is pushed on shows it by getting faster than it was before the press.
        Hand.WaitUntil(() => jumps ? piece.IsJump : piece.Velocity > speed, 1.2f);
        Assert.Equal(0, Game.Threaded);
    }

    [Fact]
    public void HowToBeginIsSaidAgainOnlyToWhoRests()
    {
        Launch.Open("MG093_SkewerIngred_3");
        WaitForPlay();
        Hand.WaitUntil(() => Game.CanAim);
        Hand.Press(Hand.PlaceOf(new Vector3(0, MG093_Ingred.c_fPosY_Com, 12)));
        Hand.Frames(2);
        Hand.Release();
        Hand.Frames(3);
        Hand.WaitUntil(() => Game.CanAim);
        // Having just acted, the player isn't told to slide. The advice returns after four seconds
        // of rest.
        Assert.NotEqual(Tip.Slide, Game.Advice);

        Hand.Wait(4);
        Assert.Equal(Tip.Slide, Game.Advice);
    }
}
