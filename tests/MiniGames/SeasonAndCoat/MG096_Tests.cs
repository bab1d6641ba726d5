using Kelu.MiniGames.MG096;

namespace Kelu.Tests;

public class MG096_Tests : MiniGameTest
{
    static MG096_Ajitsuke Game => Scenes.Find<MG096_Ajitsuke>()!;

    [Fact]
    public void WhoWaitsTooLongGetsTheSameWishWithAnotherPair()
    {
        Launch.Open(MG096_Scene.Name, new() { Variant = 1 });
        Hand.WaitUntil(() => State == MG_STATE_DEF.RUN && Game.CanChoose);
        int wanted = Game.m_iCorrect;

        for (int round = 0; round < 3; round++)
        {
            Hand.WaitUntil(() => !Game.CanChoose);
            Assert.Equal(round == 0 ? Tip.Slow : null, Caption.Said);
            Hand.WaitUntil(() => Game.CanChoose);

            Assert.Equal(wanted, Game.m_iCorrect);
            Assert.Single(new[] { Game.LeftBin, Game.RightBin }, bottle => bottle == wanted);
            Assert.Equal(0, Game.Done);
        }
    }
}
