using Kelu.MiniGames.MG007;
using Kelu.MiniGames.MG097;
using Kelu.MiniGames.MG113;
using Kelu.MiniGames.MG139;
using Kelu.MiniGames.MG177;
using static Kelu.Tests.GuidesInSight;

namespace Kelu.Tests;

/// <summary>Who does what a caption says, and for as long as it stands, is never led into a mistake by it.</summary>
public class ObeyedCaptionTests : MiniGameTest
{
    const float SecondsToReact = 0.3f, SecondsBetweenClicks = 0.2f;

    [Fact]
    public void TheFlameIsNotTurnedTooFar()
    {
        var game = Begin<MG113_Main>("MG113_TemperatureControl");
        var knob = game.m_cmpKitchenSwitch2D;
        while (game.HeatLevel < Heat.c_iConroMax) Hand.Tap(knob.m_objUpSwitch);
        Hand.WaitUntil(() => Saying == "Hot");

        Obey("Hot", () => Hand.Tap(knob.m_objDwSwitch), () => Heat.HeatAt(game.HeatLevel) <= game.m_clsHeat.m_fTarget);
    }

    [Fact]
    public void TheSieveIsNotTippedOverToTheOtherSide()
    {
        var game = Begin<MG097_PowderSpirit>("MG097_PowderSpirit");
        while (Saying != "Left")
        {
            Click(1);
            Hand.Wait(SecondsBetweenClicks);
        }

        Obey("Left", () => Click(-1), () => game.s_ItemTask.s_AngleCnt <= 2);

        void Click(int side) =>
            Hand.Tap(Hand.PlaceOf(game.s_ItemTask.Object) + new Vector2(side * 60, 0));
    }

    [Fact]
    public void WhoHitsTheFoodAgainIsNotScoldedForTheMissBefore()
    {
        var food = Begin<MG007_Main>("MG007_Mash").m_cmpLocator;
        var place = Hand.PlaceOf(food.m_objLocates[0].Position);
        for (int i = 0; Saying != "Missed"; i++)
        {
            Hand.Tap(place + new Vector2(20 * i, 0));
            Hand.Wait(0.3f);
        }

        Hand.Tap(Hand.PlaceOf(food.m_objLocates[^1].Position));
        Hand.Wait(SecondsToReact);
        Assert.Equal("Mash", Saying);
    }

    [Fact]
    public void AHandThatTremblesStillCirclesTheRightWay()
    {
        var game = Begin<MG139_Main>("MG139_BakeCrepe");
        Assert.Throws<OperationCanceledException>(() => GameContent.PlayerOf(Scenes.Current)!.PlayThrough(3, (input, seconds) =>
        {
            World.Step(input, seconds);
            if (game.Step == MG139_Main.Proc.RollTonboWaitTouch) throw new OperationCanceledException();
        }));
        var (middle, radius) = (Hand.PlaceOf(game.m_objTpCollider), 70);
        float start = 90;
        Hand.Circle(middle, radius, turns: 0.01f, seconds: 0.05f, start);
        Hand.Trace(share =>
        {
            Assert.NotEqual("OtherWay", Saying);
            return middle + new Vector2(radius, 0).Rotated(start - 350 * share);
        }, 1);
        Assert.Equal("Spread", Saying);
    }

    [Fact]
    public void RollingFurtherThanTheDoughFollowsIsNoMistake()
    {
        var game = Begin<MG177_HandNobasu>("MG177_HandNobasu");
        Hand.WaitUntil(() => game.IsRolling);
        Hand.Press(PlaceAt(0));
        Hand.Trace(share =>
        {
            Assert.Equal("Hold", Saying);
            return PlaceAt(14 * Maths.Sin(3 * 360 * share));
        }, 4);

        Vector2 PlaceAt(float depth) => Hand.PlaceOf(game.Object.Position + new Vector3(0, 0, depth));
    }

    TGame Begin<TGame>(string scene) where TGame : Component
    {
        Launch.Open(scene, new());
        WaitForPlay();
        return (TGame)_GameMainCommon.s_GameMainObj!;
    }

    /// <summary>Goes on until the caption has said something else for as long as it takes to notice.</summary>
    /// <param name="isDone">From then on each more is one too many.</param>
    void Obey(string caption, Action act, Func<bool> isDone)
    {
        int tooMany = 0;
        for (float noticed = 0; noticed < SecondsToReact; noticed = Saying == caption ? 0 : noticed + SecondsBetweenClicks)
        {
            if (isDone()) tooMany++;
            act();
            Hand.Wait(SecondsBetweenClicks);
        }
        Assert.InRange(tooMany, 0, 2);
    }
}
