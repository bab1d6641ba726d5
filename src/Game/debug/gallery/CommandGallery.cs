using static Kelu.Game.eKELU_CMD_ICON;

namespace Kelu.Game;

/// <summary>The widgets that tell the player when to do what, and how well it went, playing by themselves.</summary>
public sealed class CommandGallery : IContent
{
    const int TravelFrames = 200, WindowFrames = 80;

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Commands", () => WidgetGallery.Open(Show));

    static Action<int> Show(SceneObject page)
    {
        var bar = ShowCommandBar(page);
        var oven = keluOvenMeter.EntryOvenMeter(page, frm: 4, 0, 0, 0, area: 25, rot: 200);
        oven.fadeIn();
        return beat =>
        {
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

    static MG_CommandBar ShowCommandBar(SceneObject page)
    {
        var bar = Widget.Put(MG_Meter.Load(eMeterNo.MG_CommandBar), page, new Vector3(0, 450, 0)).Get<MG_CommandBar>()!;
        bar.SetApp();
        for (var kind = eKELU_CMD_ICON_FIRE_MIN; kind < eKELU_CMD_ICON_MAX; kind++)
            bar.keluSetCmdBarCommand(kind, 100 * (int)kind, TravelFrames, WindowFrames);
        return bar;
    }
}
