using Kelu.MiniGames.MG624;

namespace Kelu.Tests;

/// <summary>
/// How baskets and pineapples speed up, and what becomes of a pineapple that comes down beside a basket's middle.
/// </summary>
public class MG624_Tests : MiniGameTest
{
    static MG624_Pineapple Game => (MG624_Pineapple)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EachCatchRaisesTheLevelAndAMissCostsThree()
    {
        var level = new ThrowLevel();
        Assert.Equal((0.275f, 24f, 36f), (level.BasketSpeed, level.MakeFrames, level.MoveFrames));
        for (int i = 0; i < 12; i++) level.Catch();
        Assert.Equal((10, 0.65f, 4f, 6f), (level.m_nLv, level.BasketSpeed, level.MakeFrames, level.MoveFrames));

        level.Fail();
        level.Catch();
        level.Catch();
        Assert.Equal(9, level.m_nLv);
        level.Catch();
        Assert.Equal(10, level.m_nLv);

        for (int i = 0; i < 12; i++) level.Fail();
        level.Catch();
        Assert.Equal(1, level.m_nLv);
    }

    /// <param name="early">
    /// How far the basket is still away when the pineapple comes down. At 18 it was flicked when the one before was there.
    /// </param>
    [Theory]
    [InlineData(0, 4167, null), InlineData(3, 3703, null)]
    [InlineData(7, 0, nameof(Tip.TooEarly)), InlineData(18, 0, nameof(Tip.TooLate)), InlineData(-18, 0, nameof(Tip.TooLate))]
    public void ItCountsHowWellTheBasketIsMet(float early, int points, string? told)
    {
        const float FramesToRow = 54;
        Launch.Open(MG624_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Math.Abs(Game.Row.NearestTo(-early - Way()).Place.X + early + Way()) < 0.3f);
        var pineapple = Hand.PlaceOf(Game.Plant.Pineapple!);
        Hand.Swipe(pineapple, pineapple + new Vector2(0, 170), 0.08f);
        Hand.WaitUntil(static () => keluGameInfo.GET_CHALLENGE_SCORE() > 0 || Caption.Said != null);
        Assert.Equal((points, told), (keluGameInfo.GET_CHALLENGE_SCORE(), Caption.Said?.ToString()));

        static float Way() => FramesToRow * Game.Row.m_fBasketSpd;
    }
}
