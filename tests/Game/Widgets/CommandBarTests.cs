/*
 * Checks the bar on which commands travel towards the point where they become current. The tests
 * append commands with a wait, a travel time and a limit in frames, then follow the index of the
 * current one, its failure signal and the positions in the lane. The player's side is played by
 * calls that mark the current command as done or failed.
 */
using static Kelu.Game.eKELU_CMD_ICON;

namespace Kelu.Tests;

public class CommandBarTests : WidgetTest
{
    /// <summary>
    /// Frames that a command needs to become current beyond its wait and its travel.
    /// </summary>
    const int Extra = 24;

    readonly MG_CommandBar bar;

    public CommandBarTests()
    {
        bar = Widget.Put(MG_Meter.Load(eMeterNo.MG_CommandBar), Page, default).Get<MG_CommandBar>()!;
    }

    [Theory]
    [InlineData(eKELU_CMD_ICON_STIR, true)]
    [InlineData(eKELU_CMD_ICON_END, false)]
    public void ACommandIsCurrentOnArrivalAndFailsWhenItsTimeIsUp(eKELU_CMD_ICON kind, bool runsOut)
    {
        bar.keluSetCmdBarCommand(kind, wait: 10, move: 30, limit: 40);
        // The command is due at frame 64, from 10, 30 and 24. At frame 62 none is current yet;
        // five frames later the command with index 0 is.
        Hand.Frames(10 + 30 + Extra - 2);
        Assert.Equal(MG_CommandBar.ACTIVE_NONE, bar.GetActiveCommand());
        Hand.Frames(5);
        Assert.Equal((0, false), (bar.GetActiveCommand(), bar.keluGetCurrentCmdNG()));
        Hand.Frames(40);
        // Frame 107 lies past the limit, which ends at about 104. The first read reports the
        // failure and clears it, so the second is false; an END command does not fail.
        Assert.Equal((runsOut, false), (bar.keluGetCurrentCmdNG(), bar.keluGetCurrentCmdNG()));
    }

    [Fact]
    public void ACommandCarriedOutInTimeMakesRoomForTheNext()
    {
        for (int i = 0; i < 2; i++)
            bar.keluSetCmdBarCommand(eKELU_CMD_ICON_FIRE_MAX, 60 * i, move: 30, limit: 50);
        Hand.WaitUntil(() => bar.GetActiveCommand() == 0);
        bar.keluSetCurrentCmdOK();
        // 55 frames exceed the limit of 50, so a command not marked as done would have failed by
        // now.
        Hand.Frames(55);
        Assert.False(bar.keluGetCurrentCmdNG());
        Hand.WaitUntil(() => bar.GetActiveCommand() == 1);
        Assert.Single(bar.pPoint.Children.ToArray(), child => child.Name.StartsWith("Fire"));
    }

    [Fact]
    public void TheLaneWaitsUntilAFailureIsTakenNoteOf()
    {
        bar.keluSetCmdBarCommand(eKELU_CMD_ICON_STIR, 0, move: 10, limit: 10);
        // The long travel keeps this command on its way while the first one fails, so its X shows
        // whether the lane moves.
        bar.keluSetCmdBarCommand(eKELU_CMD_ICON_STIR, 0, move: 300, limit: 10);
        var later = bar.pLocator.Children[1];
        Hand.WaitUntil(() => bar.GetCurrentState() == MG_CommandBar.CURRENT_STAT_ERROR);
        Hand.Frames();
        float x = later.LocalPosition.X;
        Hand.Frames(10);
        Assert.Equal(x, later.LocalPosition.X);
        Assert.True(bar.keluGetCurrentCmdNG());
        // Acknowledging the failure sets the lane in motion again.
        bar.keluSetCurrentCmdNG();
        Hand.Frames(2);
        Assert.True(later.LocalPosition.X < x);
    }

    [Fact]
    public void AFadedBarEndsEvenWithCommandsThatNeverShowed()
    {
        bar.keluSetCmdBarCommand(eKELU_CMD_ICON_STIR, 0, 100, 50);
        // With a wait of 500 this command is still unseen when the fade starts, and it must not
        // hold up the end.
        bar.keluSetCmdBarCommand(eKELU_CMD_ICON_STIR, 500, 100, 50);
        Hand.Frames(10);
        bar.keluFadeOutCmdIcon();
        Assert.False(bar.IsFadeOutCmdIcon());
        Hand.WaitUntil(bar.IsFadeOutCmdIcon, seconds: 1);
    }

    [Fact]
    public void WhatCannotBeDoneIsReportedAndChangesNothing()
    {
        bar.keluSetCurrentCmdOK();
        AssertLogged("no current command");
        bar.keluSetCmdBarCommand(eKELU_CMD_ICON_END, 0, 100, 50);
        bar.keluSetNext2ActiveCmd(0);
        AssertLogged("can't be fetched");
        // Counting starts at 1 because the END command already takes a place.
        for (int i = 1; i < MG_CommandBar.MAX_CMD_ICON; i++)
            bar.keluSetCmdBarCommand(eKELU_CMD_ICON_STIR, 999, 100, 50);
        Assert.Equal(MG_CommandBar.LAST_APPEND_NONE, bar.keluSetCmdBarCommand(eKELU_CMD_ICON_STIR, 0, 100, 50));
        AssertLogged("no more than");
        // The refused command leaves the last appended index at 19, the twentieth and last place.
        Assert.Equal((MG_CommandBar.ACTIVE_NONE, 19), (bar.GetActiveCommand(), bar.GetLastAppendCmd()));
    }
}
