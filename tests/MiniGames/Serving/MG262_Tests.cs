/*
 * Drags the served piece to wrong places and checks which advice follows. SaidAfterDragTo waits
 * until the piece can be picked, drops it and makes sure that nothing counted as done.
 */
using Kelu.MiniGames.MG262;

namespace Kelu.Tests;

/// <summary>What is said about a piece that is let go elsewhere than in its place.</summary>
public class MG262_Tests : MiniGameTest
{
    const int FriedEggs = 4;

    static MG262_Piece2 Game => (MG262_Piece2)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void OnlyWhoWasAtAnotherPlaceIsToldToLookForTheRightOne()
    {
        Launch.Open(MG262_Scene.Name, new() { Variant = FriedEggs });
        WaitForPlay();
        // A fifth beyond the range in which a piece is accepted, so close but not in place.
        var justBeside = Hand.PlaceOf(Game.Target.Position) + 1.2f * Game.PUT_RANGE * Vector2.UnitY;
        // The other places share a parent with the target.
        var another = Game.Target.Parent!.Children.ToArray().First(place => place != Game.Target);

        Assert.Equal(Tip.Drag, SaidAfterDragTo(justBeside));
        Hand.WaitUntil(() => Game.CanPick);
        // Two fifths of the way, far from the start but at no place.
        var onTheWay = Vector2.Lerp(Hand.PlaceOf(Game.Served.Position), Hand.PlaceOf(Game.Target.Position), 0.4f);
        Assert.Equal(Tip.Drag, SaidAfterDragTo(onTheWay));
        Assert.Equal(Tip.Missed, SaidAfterDragTo(Hand.PlaceOf(another.Position)));
    }

    Tip? SaidAfterDragTo(Vector2 place)
    {
        Hand.WaitUntil(() => Game.CanPick);
        Hand.Swipe(Hand.PlaceOf(Game.Served.Position), place);
        Assert.Equal(0, Game.Done);
        return Game.Advice;
    }
}
