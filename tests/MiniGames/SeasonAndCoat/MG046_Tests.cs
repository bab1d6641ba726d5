using Kelu.MiniGames.MG046;

namespace Kelu.Tests;

public class MG046_Tests : MiniGameTest
{
    const int Fish = 1, SesameBalls = 4, Beef = 5;

    static MG046_IroiroMabusu Game => (MG046_IroiroMabusu)_GameMainCommon.s_GameMainObj!;

    static MG046_IroiroMabusu_Command Station => Game.s_NowCommandObj;

    Vector2 Food => Hand.PlaceOf(Game.s_IngredObj.Position);

    [Fact, Trait("Speed", "Slow")]
    public void OnlyRubbingOnTheFoodCounts()
    {
        BeginWith(Fish);
        var beside = Food + new Vector2(0, 210);

        Hand.Trace(share => beside + new Vector2(60 * Maths.Sin(1440 * share), 0), 1);
        Assert.Equal(0, Station.GetCommandRatio());

        // Half of it stays when the finger is lifted.
        Hand.Release();
        Hand.Trace(share => Food + new Vector2(80 * Maths.Sin(720 * share), 0), 0.6f);
        Hand.Release();
        float half = Station.GetCommandRatio();
        Hand.Wait(0.5f);
        Assert.InRange(half, 0.05f, 0.9f);
        Assert.Equal(half, Station.GetCommandRatio());
    }

    [Fact, Trait("Speed", "Slow")]
    public void RolledFoodOnlyComesBack()
    {
        BeginWith(SesameBalls);
        eINGRED_POS[] places = [.. new[] { 1, 1, -1, -1, -1 }.Select(way =>
        {
            Hand.Swipe(Food, Food + new Vector2(140 * way, 0));
            Hand.Wait(0.5f);
            return Station.s_IngredPos;
        })];

        Assert.Equal([eINGRED_POS.R, eINGRED_POS.R, eINGRED_POS.CENTER, eINGRED_POS.L, eINGRED_POS.L], places);
        Assert.Equal(0.75f, Station.GetCommandRatio());
    }

    [Fact, Trait("Speed", "Slow")]
    public void CoveredPieceTakesNoMoreClicks()
    {
        BeginWith(Beef);
        var first = Station.NextPart!;
        for (int i = 0; i < Station.p_RollCommandNum; i++) Click();
        Assert.NotSame(first, Station.NextPart);
        Assert.Null(Caption.Said);

        Click();
        Assert.Equal(Tip.TapOther, Caption.Said);

        void Click()
        {
            Hand.Tap(Hand.PlaceOf(first.Position));
            Hand.Frames(4);
        }
    }

    void BeginWith(int variant)
    {
        Launch.Open("MG046_IroiroMabusu", new() { Variant = variant });
        WaitForPlay();
        Hand.WaitUntil(() => Game.Advice != null);
    }
}
