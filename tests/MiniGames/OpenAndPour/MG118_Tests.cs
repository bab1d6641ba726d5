using Kelu.MiniGames.MG118;

namespace Kelu.Tests;

/// <summary>Groceries on a shelf keep apart, however they are dragged, and the dish waits for its gap.</summary>
public class MG118_Tests : MiniGameTest
{
    static MG118_Main Game => (MG118_Main)_GameMainCommon.s_GameMainObj!;

    static List<MG118_Tools> Groceries => Game.m_cmpListTools;

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void GroceriesNeverOverlapOrFallOffTheShelf(int variant)
    {
        Open(variant);
        foreach (var one in Groceries.ToArray())
        {
            foreach (var other in Groceries.ToArray())
            {
                if (State != MG_STATE_DEF.RUN) return;
                Drag(one, MiddleOf(other) + new Vector2(7, 0));
                AssertApart();
            }
        }
    }

    [Fact]
    public void TheDishComesForwardOnlyAfterAMoveThatLeavesAGap()
    {
        Open(variant: 1);
        Assert.False(Game.m_cmpIngred.IsPutEnable());

        var first = Groceries[0];
        Drag(first, MiddleOf(first) + new Vector2(4, 0));
        Hand.Wait(0.3f);
        Assert.True(Game.m_cmpIngred.IsPutEnable());
    }

    static Vector2 MiddleOf(MG118_Tools grocery) =>
        Hand.PlaceOf(grocery.Object.Position + grocery.m_fSelfBoundY * Vector3.UnitY);

    static void AssertApart()
    {
        foreach (var one in Groceries)
        {
            Assert.InRange(one.Object.LocalPosition.X, Game.Shelves.Right - 0.01f, Game.Shelves.Left + 0.01f);
            foreach (var other in Groceries.Where(other => other != one && other.m_bIsUp == one.m_bIsUp))
            {
                float distance = MathF.Abs(one.Object.LocalPosition.X - other.Object.LocalPosition.X);
                Assert.True(distance > one.m_fSelfBoundX + other.m_fSelfBoundX - 0.01f, $"{one.m_eKind} in {other.m_eKind}");
            }
        }
    }

    void Open(int variant)
    {
        Launch.Open("MG118_PutFridge", new() { Variant = variant, Difficulty = MG_RANK_DEF.EASY });
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsWaitingForTouch);
    }

    void Drag(MG118_Tools grocery, Vector2 to)
    {
        Hand.Press(MiddleOf(grocery));
        Hand.MoveTo(to, 0.15f);
        Hand.Release();
        Hand.WaitUntil(() => grocery.IsWaiting || State != MG_STATE_DEF.RUN);
    }
}
