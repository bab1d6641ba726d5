/*
 * Checks when a pot boils over and at which heat it settles. The first test sets the heat of a
 * running game directly, while the second steps a Heat object by itself without opening a game.
 */
using Kelu.MiniGames.MG113;

namespace Kelu.Tests;

public class MG113_Tests : MiniGameTest
{
    static MG113_Main Game => (MG113_Main)_GameMainCommon.s_GameMainObj!;

    [Theory, Trait("Speed", "Slow")]
    [InlineData(MG_RANK_DEF.EASY, 750), InlineData(MG_RANK_DEF.NORMAL, 600), InlineData(MG_RANK_DEF.HARD, 450)]
    public void ThePotBoilsOverSoonerWhenTheGameIsHarder(MG_RANK_DEF difficulty, float limit)
    {
        Launch.Open("MG113_TemperatureControl", new() { Difficulty = difficulty });
        WaitForPlay();
        const float MostInOneFrame = 8;

        // Eight is the margin for what one frame can change. On EASY the heat is set to 742 above
        // the target, which must hold, and then to 758, which must fail.
        Game.m_clsHeat.m_fHeat = Game.m_clsHeat.m_fTarget + limit - MostInOneFrame;
        Hand.Frames();
        Assert.Equal(MG113_Main.Proc.WaitInput, Game.m_iProc);

        Game.m_clsHeat.m_fHeat = Game.m_clsHeat.m_fTarget + limit + MostInOneFrame;
        Hand.Frames();
        Assert.Equal(MG113_Main.Proc.FailStart, Game.m_iProc);
    }

    /// <summary>However long the frames are.</summary>
    [Theory]
    [InlineData(0, 1f), InlineData(3, 1f), InlineData(4, 2.5f), InlineData(2, 12f)]
    public void ThePotSettlesAtTheHeatOfItsFlame(int level, float frames)
    {
        var heat = new Heat();
        // The same 3000 frames are covered whatever the step: 1200 runs of 2.5 or 250 runs of 12.
        for (float passed = 0; passed < 3000; passed += frames)
        {
            heat.Run(level, success: 1, frames);
            Assert.InRange(heat.m_fTarget, 180, Heat.c_fHeatMax);
        }

        Assert.Equal(Heat.HeatAt(level), heat.m_fHeat, tolerance: 1f);
    }
}
