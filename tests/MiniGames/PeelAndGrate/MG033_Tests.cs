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
    }

    /// <summary>However many other clicks come first, it stays at the egg, and a click on any part of it takes it off.</summary>
    [Fact]
    public void ALoosePieceStaysWhereItIsSeen()
    {
        const int Middle = 5, Beside = 4, Clicks = 8;
        Launch.Open("MG033_Egg");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Next is not null);
        for (int i = 0; i < Clicks; i++) Click(Game.PlaceOf(Middle));
        for (int i = 1; i < Clicks; i++) Click(Game.PlaceOf(0));

        var piece = Game.Object.Descendant($"Shell {Beside}")!;
        Assert.InRange(Vector2.Distance(Game.PlaceOf(Beside), Hand.PlaceOf(piece)), 0, 40);
        var edge = piece.Get<MeshRenderer>()!.Mesh!.Positions.ToArray().MaxBy(point => point.Z);
        Click(Hand.PlaceOf(piece.PointToWorld(0.9f * edge)));
        Assert.Null(piece.Parent);
    }

    void Click(Vector2 place)
    {
        Hand.Tap(place);
        Hand.WaitUntil(() => Game.IsAwaitingTap);
    }
}
