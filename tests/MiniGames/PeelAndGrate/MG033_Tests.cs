using Kelu.MiniGames.MG033;

namespace Kelu.Tests;

/// <summary>Neighbouring pieces of an egg's shell share their cracks.</summary>
public class MG033_Tests : MiniGameTest
{
    static MG033_Egg Game => Scenes.Find<MG033_Egg>()!;

    [Fact]
    public void EightClicksTakeAPieceOffAndLoosenThoseThatShareItsCracks()
    {
        const int Middle = 5, Clicks = 8;
        Launch.Open("MG033_Egg");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Next is not null);
        var middle = Game.PlaceOf(Middle);

        for (int i = 0; i < Clicks; i++)
        {
            Assert.Equal((Middle, Tip.Crack), (Game.Next, Game.Advice));
            Click(middle);
        }

        Assert.Equal((4, Tip.Loose), (Game.Next, Game.Advice));
        Click(middle);
        Assert.Equal(4, Game.Next);
        Click(Game.PlaceOf(4));
        Assert.Equal(7, Game.Next);
        Click(Game.PlaceOf(7));
        Click(Game.PlaceOf(8));
        Assert.Equal((2, Tip.Crack), (Game.Next, Game.Advice));

        void Click(Vector2 place)
        {
            Hand.Tap(place);
            Hand.WaitUntil(() => Game.IsAwaitingTap);
        }
    }
}
