using Kelu.MiniGames.MG121;

namespace Kelu.Tests;

public class MG121_Tests : MiniGameTest
{
    const float Calm = 1.5f, Wild = 3.5f;

    static MG121_Hikiniku Game => (MG121_Hikiniku)_GameMainCommon.s_GameMainObj!;

    static Vector2 Hub => Hand.PlaceOf(Game.m_objHandle_Center.Position);

    static Vector2 Knob => Hand.PlaceOf(Game.m_objHandle.PointToWorld(Tools.CrankKnob));

    static bool CrankSounds => SoundManager.IsPlay(SE.SE_HIKINIKU_TSKURU_HANDLE_MAWASU);

    [Theory, InlineData(0), InlineData(1)]
    public void TheKnobIsGrabbedWhereItIsSeenAndFollowsTheFinger(int variant)
    {
        Open(variant);
        Hand.Press(Knob);
        foreach (var way in new[] { -Vector2.UnitX, Vector2.UnitY, Vector2.UnitX })
        {
            Hand.MoveTo(Hub + 130 * way, 0.3f);
            Hand.Frames(2);
            Assert.True(Vector2.Dot(Vector2.Normalize(Knob - Hub), way) > 0.9f, $"The knob doesn't point along {way}.");
        }

        Assert.True(Game.m_fFoodPer > 0);
    }

    [Fact]
    public void TurningBackwardsNeitherGrindsNorBreaks()
    {
        Open();
        Turn(-10, Wild);
        Assert.Equal((0, true), (Game.m_fFoodPer, Game.CanTurn));
    }

    [Fact]
    public void LiftingTheFingerForgivesTurnsThatWereTooFast()
    {
        Open();
        for (int i = 0; i < 3; i++)
        {
            Turn(4, Wild);
            Hand.Release();
        }

        Assert.True(Game.CanTurn);
        Turn(8, Wild);
        Assert.True(Game.IsCrankOff);
    }

    [Fact]
    public void WhoStopsTurningIsNotToldToSlowDown()
    {
        Open();
        Turn(3, Wild);
        Assert.Equal(Tip.Slower, Game.Advice);
        Hand.Wait(0.6f);
        Assert.Equal(Tip.Turn, Game.Advice);
    }

    [Fact]
    public void TheCrankFallsSilentWhenItRestsAndWhenTheTimeIsUp()
    {
        Open();
        Turn(1, Calm);
        Assert.True(CrankSounds);
        Hand.Wait(0.3f);
        Assert.False(CrankSounds);

        Hand.Wait(15);
        for (float angle = 0; State == MG_STATE_DEF.RUN; angle -= 9) Hand.Press(Hub + new Vector2(100, 0).Rotated(angle));
        Assert.False(CrankSounds);
    }

    void Open(int variant = 0)
    {
        Launch.Open(MG121_Scene.Name, new() { Variant = variant, Difficulty = MG_RANK_DEF.HARD });
        WaitForPlay();
        Hand.WaitUntil(() => Game.CanTurn);
    }

    void Turn(int clockwiseTurns, float pace) => Hand.Circle(Hub, 100, -clockwiseTurns, Math.Abs(clockwiseTurns) / pace);
}
