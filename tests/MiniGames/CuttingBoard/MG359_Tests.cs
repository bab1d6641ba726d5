using Kelu.MiniGames.MG359;

namespace Kelu.Tests;

/// <summary>Where the blows send the block of ice.</summary>
public class MG359_Tests : MiniGameTest
{
    /// <param name="side">Where the block is hit: +1 is on the left of the screen.</param>
    [Theory, InlineData(1), InlineData(-1)]
    public void SlipsOffAwayFromTheBlowsAndComesBackOnTheOtherSide(int side)
    {
        Launch.Open(MG359_Scene.Name);
        WaitForPlay();
        var game = Scenes.Find<MG359_CrushIce>()!;

        while (game.s_MoveFlag == MG359_STATE.COMMAND)
        {
            Hand.Tap(Hand.PlaceOf(game.Block.Object.Position + new Vector3(4.5f * side, 7, 0)));
            Hand.Wait(0.4f);
        }

        Assert.True(game.Block.X * side < -MG359_CrushIce_Ingred.Edge);
        Hand.WaitUntil(() => game.s_MoveFlag == MG359_STATE.COMMAND);
        Assert.Equal(12 * side, game.Block.X, 0.01f);
    }
}
