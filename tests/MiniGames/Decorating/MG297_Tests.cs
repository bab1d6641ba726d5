using Kelu.MiniGames.MG297;
using static Kelu.MiniGames.MG297.MOVE_SOFTCREAM_;

namespace Kelu.Tests;

public class MG297_Tests : MiniGameTest
{
    static MG297_Softcream Game => (MG297_Softcream)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoRacesOrStopsBeginsAnotherServing(bool races)
    {
        Launch.Open(MG297_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND);
        Hand.Circle(Hand.PlaceOf(Game.Middle), 120, -0.5f, races ? 0.07f : 0.5f, startAngle: 45);
        Hand.WaitUntil(() => Game.s_MoveFlag == (races ? ROLL_NG_FUTTOBI_ANIM : ROLL_NG_ANIM), 2.5f);
        Hand.Release();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND, 8);

        Assert.Equal((0, 0), (Game.s_ClearNum, Game.Turned));
    }

    [Fact]
    public void CreamGrowsOnlyFromWhereItEndsAndOnlyClockwise()
    {
        Launch.Open(MG297_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.s_MoveFlag == ROLL_COMMAND);
        Stroke(startAngle: 225, turns: -0.1f);
        Stroke(startAngle: 45, turns: 0.25f);
        Assert.Equal(0, Game.Turned);

        Stroke(startAngle: 45, turns: -0.5f);
        Assert.InRange(Game.Turned, 170, 190);
        Stroke(startAngle: 45, turns: -0.1f);
        Assert.InRange(Game.Turned, 170, 190);
    }

    void Stroke(float startAngle, float turns)
    {
        Hand.Circle(Hand.PlaceOf(Game.Middle), 120, turns, 0.4f, startAngle);
        Hand.Release();
    }
}
