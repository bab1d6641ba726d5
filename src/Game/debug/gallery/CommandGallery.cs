/*
 * Builds the widgets once and returns an action that drives them, which `WidgetGallery` calls with
 * a beat number. `Show` puts the command bar, the oven meter, the tap bar, the scales and two
 * meters on the page, and the returned action keeps hold of those that have to move.
 * `ShowCommandBar` queues the commands in advance; the action then answers them in place of a
 * player.
 */
using static Kelu.Game.eKELU_CMD_ICON;

namespace Kelu.Game;

/// <summary>The widgets that tell the player when to do what, playing by themselves below a few clouds.</summary>
public sealed class CommandGallery : IContent
{
    const int TravelFrames = 200, WindowFrames = 80;

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Commands", () => WidgetGallery.Open(Show));

    static Action<int> Show(SceneObject page)
    {
        // The game state is set to running before any widget is made.
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        var bar = ShowCommandBar(page);
        var oven = keluOvenMeter.EntryOvenMeter(page, frm: 4, 0, 0, 0, area: 25, rot: 200);
        oven.fadeIn();
        var taps = MG_TapBar.LoadEntry(-80, -200, 0, set: 0);
        MG_bd_hakari_01.Entry(
            Board_Common.Load(Board_Common.eRES_BOARD_DEF.MG_bd_hakari_01)!, page, new Vector3(-310, 20, 0), number: 250);
        task_BG_Common.Entry(page, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_COM)
            .SetCloud(SceneObject.Template(() => Ui.Picture(null, "cloud", 90).Object), -650, 650, 90, 200, 57);
        var cast = Meter(eMeterNo.MG_Meter_25_01, MG_METER_PAT_NO.MG_METER_PAT_11, -510, 10);
        cast.SetRed(0, 0.5f, vertical: true);
        cast.SetYellow(0, 0.8f, vertical: true);
        var distance = Meter(eMeterNo.MG_Meter_25_00, MG_METER_PAT_NO.MG_METER_PAT_12, -190, -100);
        return beat =>
        {
            // The first meter steps through 0, 50 and 100 and begins again at beat 3; the second
            // grows by 12 a beat, so beat 3 gives 48.
            cast.Set(beat % 3 * 50, 1);
            distance.Set(12 * (beat + 1), 1);
            taps.EntryIcon(new Vector3(-650, 0, -1), frames: 120, wait: 40);
            // A command takes one answer a beat, and a miss goes first. A negative number means
            // that none is active, and the stir command gets no OK here.
            if (bar.keluGetCurrentCmdNG())
                bar.keluSetCurrentCmdNG();
            else if (bar.GetActiveCommand() is >= 0 and not (int)eKELU_CMD_ICON_STIR)
                bar.keluSetCurrentCmdOK();
            if (beat == 1)
                oven.start();
            if (beat == 3)
                oven.stop();
        };
    }

    static MG_Meter Meter(eMeterNo kind, MG_METER_PAT_NO pattern, float x, float y) => MG_Meter.EntryScale(
        eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(kind), pattern, 100, 1, x, y, 0, MG_Meter.METER_FADE_DEF, 1, true);

    static MG_CommandBar ShowCommandBar(SceneObject page)
    {
        var bar = Widget.Put(MG_Meter.Load(eMeterNo.MG_CommandBar), page, new Vector3(0, 450, 0)).Get<MG_CommandBar>()!;
        bar.SetApp();
        // Each kind comes 100 later than the one before, so kind 3 is given 300. The window of 80
        // is shorter than that step. The upper bound itself is not a command.
        for (var kind = eKELU_CMD_ICON_FIRE_MIN; kind < eKELU_CMD_ICON_MAX; kind++)
            bar.keluSetCmdBarCommand(kind, 100 * (int)kind, TravelFrames, WindowFrames);
        return bar;
    }
}
