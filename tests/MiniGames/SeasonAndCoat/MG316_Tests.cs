using Kelu.MiniGames.MG316;
using static Kelu.MiniGames.MG316.MG316_INGRED_TYPE;

namespace Kelu.Tests;

public class MG316_Tests : MiniGameTest
{
    static MG316_SauceGake Game => Scenes.Find<MG316_SauceGake>()!;

    static MG316_INGRED_TYPE Missing => Game.Front.CheckCommandOKPoint(L) ? L : R;

    [Theory]
    [InlineData(1, 1, null)]
    [InlineData(12, 1, null)]
    [InlineData(40, 0, Tip.Much)]
    public void AClickIsEnoughButABottleMustNotBeHeldTooLong(int frames, int clears, object? mishap)
    {
        AwaitDish();
        Hold(frames, Missing);
        Hand.Frames(5);

        Assert.Equal(clears, Game.Done);
        Assert.Equal(mishap, Caption.Said);
    }

    /// <summary>After the first one, a dish may leave just before the press that was meant for it.</summary>
    [Theory]
    [InlineData(false, Tip.Wrong)]
    [InlineData(true, Tip.Together)]
    public void APressThatComesTooLateForADishIsNoMistakeAtTheNext(bool lacksBoth, object mistakeLater)
    {
        AwaitDish();
        Hold(12, Missing);
        MG316_INGRED_TYPE side;
        do
        {
            Hand.WaitUntil(() => Game.IsServing && Game.Front.s_CommandType is MG316_COMMAND_TYPE.L or MG316_COMMAND_TYPE.R);
            side = Missing;
            Hand.WaitUntil(() => !Game.IsServing);
        }
        while (lacksBoth ? Game.Front.s_CommandType != MG316_COMMAND_TYPE.BOTH : Game.Front.CheckCommandOKPoint(side));

        Hand.Press(Hand.PlaceOf(Game.PlaceOf(side)));
        Hand.WaitUntil(() => Game.IsServing);
        Hand.Frames(5);
        Assert.Null(Caption.Said);

        Hand.Release();
        Hand.Frames(2);
        Hold(5, side);
        Hand.Frames(15);
        Assert.Null(Caption.Said);

        Hold(12, side);
        Assert.Equal(mistakeLater, Caption.Said ?? (Enum?)Game.Advice);
    }

    /// <summary>Or one would get each dish right without looking.</summary>
    [Fact]
    public void ASingleBottleIsNotAnsweredByBothThatAreHeldEarly()
    {
        AwaitDish();
        var (left, right) = (Hand.PlaceOf(Game.PlaceOf(L)), Hand.PlaceOf(Game.PlaceOf(R)));
        Hold(12, Missing);
        Hand.Place(left, finger: 0);
        Hand.Place(right, finger: 1);
        Hand.WaitUntil(() => Game.IsServing);
        Hand.Frames(10);
        Assert.True(Game.IsServing);
    }

    /// <summary>Elsewhere the right mouse button would also click the other side of the screen.</summary>
    [Fact]
    public void NowhereElseDoesASecondFingerCount()
    {
        AwaitDish();
        Assert.Equal(2, Touches());
        Launch.Open("Menu_GameHouse");
        Hand.Wait(1);
        Assert.Equal(1, Touches());

        int Touches()
        {
            Hand.Place(Screen.Middle, finger: 0);
            Hand.Press(Screen.Middle, finger: 1);
            int count = Input.Touches.Length;
            Hand.Release(0);
            Hand.Release(1);
            return count;
        }
    }

    [Fact]
    public void OneBottleIsNotEnoughWhereBothAreMissing()
    {
        AwaitDish();
        while (Game.Front.s_CommandType != MG316_COMMAND_TYPE.BOTH)
        {
            if (Game.Front.s_CommandType != MG316_COMMAND_TYPE.NONE) Hold(12, Missing);
            else Hand.WaitUntil(() => !Game.IsServing);
            Hand.WaitUntil(() => Game.IsServing);
        }

        int before = Game.Done;
        Hold(20, L);
        Assert.Equal((before, Tip.Together), (Game.Done, Game.Advice));

        // Who obeyed that now would spoil the next dish.
        Hand.WaitUntil(() => Game.IsServing);
        Assert.NotEqual(Tip.Together, Caption.Said ?? (Enum?)Game.Advice);
    }

    void AwaitDish()
    {
        Launch.Open(MG316_Scene.Name, new() { Variant = 1 });
        Hand.WaitUntil(() => State == MG_STATE_DEF.RUN && Game.IsServing);
    }

    void Hold(int frames, MG316_INGRED_TYPE side)
    {
        Hand.Press(Hand.PlaceOf(Game.PlaceOf(side)));
        Hand.Frames(frames - 1);
        Hand.Release();
        Hand.Frames();
    }
}
