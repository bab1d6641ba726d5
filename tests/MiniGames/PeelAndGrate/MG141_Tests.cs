using Kelu.MiniGames.MG141;

namespace Kelu.Tests;

/// <summary>What comes of too much haste at the grater.</summary>
public class MG141_Tests : MiniGameTest
{
    const string Scene = "MG141_OrosiGane";

    static MG141_OrosiGane Game => Scenes.Find<MG141_OrosiGane>()!;

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void HasteThrowsTheFoodOffUntilItIsDraggedBack(int variant)
    {
        Launch.Open(Scene, new() { Variant = variant });
        WaitForPlay();
        var home = Game.s_IngredObj.Position;
        var (from, to) = (Hand.PlaceOf(Game.Stroke.From), Hand.PlaceOf(Game.Stroke.To));
        Hand.Press(Hand.PlaceOf(Game.s_IngredObj.Position + Vector3.UnitY));

        Hand.Trace(share => Vector2.Lerp(from, to, Maths.PingPong(12 * share, 1)), 0.8f);
        Hand.Release();
        Assert.False(Game.IsOnGrater);
        Hand.WaitUntil(() => Game.Lost != null);
        Assert.InRange(Vector3.Distance(home, Game.Lost!.Value.Home.Position), 0, 0.01f);
        int grated = Game.s_AnimSetNum;
        Hand.Wait(0.3f);

        Hand.Swipe(Hand.PlaceOf(Game.Lost.Value.Food.Position), to, 0.5f);
        Hand.WaitUntil(() => Game.IsOnGrater, 2);
        Assert.Equal(grated, Game.s_AnimSetNum);
        Assert.Null(Game.Lost);
    }
}
