using Kelu.MiniGames.MG059;

namespace Kelu.Tests;

/// <summary>What happens when there is too much in the bowl, which no good player shows.</summary>
public class MG059_Tests : MiniGameTest
{
    static MG059_Main Game => (MG059_Main)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void OnePortionTooManySpoilsTheIngredientAndItBeginsAnew()
    {
        Launch.Open(MG059_Scene.Name, new() { Variant = 0 });
        WaitForPlay();
        Hand.WaitUntil(() => Game.CanAdd);
        Add(5);
        Assert.True(Game.CanSwipe);
        Add(1);
        Assert.Equal(Tip.TooMuch, Game.Advice);

        Hand.WaitUntil(() => Game.CanAdd);
        Assert.Equal((0, 0), (Game.Done, Game.m_iInputCount));
        Add(4);
        Assert.False(Game.CanSwipe);
        Add(1);
        Assert.True(Game.CanSwipe);
    }

    [Theory]
    [InlineData(0.3f, 0.3f)]
    [InlineData(0.05f, 0.05f)]
    public void EachClickIsOnePortionHoweverLongItIsHeldAndHoweverSoonTheNextOneComes(float held, float pause)
    {
        Launch.Open(MG059_Scene.Name, new() { Variant = 0 });
        WaitForPlay();
        Hand.WaitUntil(() => Game.CanAdd);
        for (int clicks = 1; clicks <= 5; clicks++)
        {
            Hand.Press(Hand.PlaceOf(Game.Button.Position, Game.Button.Layer));
            Hand.Wait(held);
            Hand.Release();
            Hand.Wait(pause);
            Assert.Equal(clicks, Game.m_iInputCount);
        }
    }

    [Theory]
    [InlineData(4, 4, 4)]
    [InlineData(3, 5, 3)]
    [InlineData(4, 5, 3)]
    [InlineData(5, 5, 4)]
    [InlineData(6, 5, 5)]
    public void OnlyTheRightAmountFillsTheBowl(int portions, int enough, int level) =>
        Assert.Equal(level, MG059_Ingred_Measure.LevelOf(portions, enough));

    void Add(int portions)
    {
        for (int i = 0; i < portions; i++)
        {
            Hand.Tap(Game.Button);
            Hand.Wait(0.3f);
        }
    }
}
