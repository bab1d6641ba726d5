using Kelu.MiniGames.MG006;

namespace Kelu.Tests;

/// <summary>The panel leaves when the player is slow, unless the right ingredient is held over the bowl.</summary>
public class MG006_Tests : MiniGameTest
{
    static MG006_PutInBowl Game => (MG006_PutInBowl)_GameMainCommon.s_GameMainObj!;

    static scr006_panel Panel => Game.Object.GetInTree<scr006_panel>()!;

    static Vector2 Bowl => Hand.PlaceOf(Game.OBJ_BOWL);

    [Fact]
    public void ThePanelWaitsForTheRightIngredientButNotForever()
    {
        HoldOverBowlAsThePanelLeaves();
        Assert.NotEqual(eMG006_PANEL_STATUS.OUT, Panel.Status);

        Hand.MoveTo(Bowl + new Vector2(300, -150), 0.2f);
        Hand.WaitUntil(() => Game.Advice == Tip.Slow);
        Hand.Release();
        Hand.WaitUntil(() => Game.CanChoose);
        Assert.Equal(0, Game.Done);
    }

    [Fact]
    public void TheTimeEndsAlsoWhileItWaits()
    {
        HoldOverBowlAsThePanelLeaves();
        Hand.WaitUntil(() => State != MG_STATE_DEF.RUN, 60);
    }

    [Theory]
    [InlineData(0, 110, true)]
    [InlineData(0, 160, false)]
    [InlineData(205, 0, false)]
    public void WhatIsLetGoOnTheRimGoesIn(float aside, float below, bool goesIn)
    {
        Launch.Open(MG006_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.CanChoose);
        Hand.Swipe(Hand.PlaceOf(Game.Ingredient(Game.Request)), Bowl + new Vector2(aside, -below));
        Hand.Frames(2);

        Assert.Equal(goesIn, !Game.CanChoose);
    }

    void HoldOverBowlAsThePanelLeaves()
    {
        Launch.Open(MG006_Scene.Name, new() { Variant = 2 });
        WaitForPlay();
        Hand.WaitUntil(() => Panel.Status == eMG006_PANEL_STATUS.OUT, 30);
        Hand.Press(Hand.PlaceOf(Game.Ingredient(Game.Request)));
        Hand.MoveTo(Bowl, 0.2f);
        Hand.Wait(2);
    }
}
