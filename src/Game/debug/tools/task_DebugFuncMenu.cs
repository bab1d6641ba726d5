/*
 * Builds a single page of buttons: a row for each tool in s_NameTbl, then a line of frame-rate
 * choices below. Show pairs each button with an action in _buttons, and OnUpdate polls that list
 * and runs the action of a touched button. The on/off state is held by DebugDisplays.Current, so
 * labels are read from there.
 */
namespace Kelu.Game;

/// <summary>The tools that the function menu offers.</summary>
enum eDEBUG_FUNC_MENU_TYPE { FPS = 0, CAMERA = 2, SYS_MEMORY = 4, TEXT = 10 }

/// <summary>Switches the developers' tools on and off. They stay on in the scenes that follow.</summary>
sealed class task_DebugFuncMenu : DebugViewer
{
    const float Width = 300, Height = 62, Pitch = 80, RateWidth = 140;

    static readonly (eDEBUG_FUNC_MENU_TYPE Tool, string Name)[] s_NameTbl =
    [
        (eDEBUG_FUNC_MENU_TYPE.FPS, "FPS"), (eDEBUG_FUNC_MENU_TYPE.CAMERA, "デバックカメラ"),
        (eDEBUG_FUNC_MENU_TYPE.SYS_MEMORY, "メモリ"), (eDEBUG_FUNC_MENU_TYPE.TEXT, "テキスト"),
    ];

    static readonly (string Name, Action Set)[] Rates =
        [("30", qzDebug_Fps.SetFps30), ("60", qzDebug_Fps.SetFps60), ("Free", qzDebug_Fps.SetFpsFree)];

    /// <summary>
    /// Filled by Show and not emptied by a Hide, which holds because a single page is built once
    /// per visit.
    /// </summary>
    readonly List<(task_SpriteButton Button, Action Act)> _buttons = [];

    protected override int PageCount => 1;

    protected override string Show(SceneObject content)
    {
        Ui.Backdrop(content, BackdropPattern.Dots, Palette.TileTop);
        foreach (var (i, (tool, name)) in s_NameTbl.Index())
        {
            var button = Buttons.Pill(content, $"{tool}", "", 0, 150 - Pitch * i, Width, Height, Slabs.Secondary).Ready();
            _buttons.Add((button, () =>
            {
                DebugDisplays.Current.Switch(tool);
                // Runs after the switch, so that the label shows the new state.
                Label(button, tool, name);
            }));
            Label(button, tool, name);
        }
        foreach (var (i, (name, set)) in Rates.Index())
        {
            // With three rates, i - 1 centres the line: x is -150, 0 and 150. Four tools put it at
            // 140 - 80 * 4 = -180.
            var (x, y) = ((RateWidth + 10) * (i - 1), 140 - Pitch * s_NameTbl.Length);
            _buttons.Add((Buttons.Pill(content, name, name, x, y, RateWidth, 50, Slabs.Violet).Ready(), set));
        }
        return "Tools for all scenes";
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        foreach (var (button, act) in _buttons)
            if (button.IsButtonTouch()) act();
    }

    static void Label(task_SpriteButton button, eDEBUG_FUNC_MENU_TYPE tool, string name) =>
        button.SetText($"{name}  {(DebugDisplays.Current.IsOn(tool) ? "ON" : "OFF")}");
}
