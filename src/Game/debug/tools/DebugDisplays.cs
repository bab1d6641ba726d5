/*
 * Keeps one child object for each running tool in a dictionary, whose keys are at the same time
 * the record of what is on. Switch starts a tool that is missing and destroys one that is there.
 * Callers go through Current, which finds the one component or makes it on an object that outlives
 * the scenes.
 */
namespace Kelu.Game;

/// <summary>The tools that a developer has switched on in the function menu. They stay on, over every scene of the run.</summary>
sealed class DebugDisplays : Component
{
    const string Name = "DebugDisplays";
    const float Margin = 10;

    readonly Dictionary<eDEBUG_FUNC_MENU_TYPE, SceneObject> _tools = [];
    string _scene = "";

    public static DebugDisplays Current =>
        Scenes.Find<DebugDisplays>() ?? new SceneObject(Name) { KeptAcrossScenes = true }.Add<DebugDisplays>();

    public bool IsOn(eDEBUG_FUNC_MENU_TYPE tool) => _tools.ContainsKey(tool);

    public void Switch(eDEBUG_FUNC_MENU_TYPE tool)
    {
        // The holder carries the tool's component and label, so destroying it takes away both.
        if (_tools.Remove(tool, out var running)) running.Destroy();
        else _tools[tool] = Start(tool);
    }

    protected override void OnUpdate()
    {
        // A camera tool knows one rig, and every scene brings its own.
        if (_scene == Scenes.Current) return;
        _scene = Scenes.Current;
        if (!IsOn(eDEBUG_FUNC_MENU_TYPE.CAMERA)) return;
        // Must be gone before the next line: the camera tool turns the static button switch off
        // when it is destroyed, and a later destruction would switch off its successor.
        _tools[eDEBUG_FUNC_MENU_TYPE.CAMERA].DestroyAtOnce();
        _tools[eDEBUG_FUNC_MENU_TYPE.CAMERA] = Start(eDEBUG_FUNC_MENU_TYPE.CAMERA);
    }

    SceneObject Start(eDEBUG_FUNC_MENU_TYPE tool)
    {
        var holder = Object.AddChild($"Tool_{tool}");
        switch (tool)
        {
            case eDEBUG_FUNC_MENU_TYPE.FPS:
                holder.Add(new qzDebug_Fps { s_clsLabel = Label(holder, qzAnchor.Side.TopRight, TextAnchor.UpperRight) });
                break;
            case eDEBUG_FUNC_MENU_TYPE.SYS_MEMORY:
                holder.Add(new qzDebug_SysMemory
                {
                    g_clsLabel = Label(holder, qzAnchor.Side.BottomRight, TextAnchor.LowerRight),
                });
                break;
            case eDEBUG_FUNC_MENU_TYPE.CAMERA:
                holder.Add<qzDebug_Camera>();
                // The switch is off by default and after each camera tool's end; without this the
                // new one would not move anything.
                qzDebug_Camera.Set_DebugButton(true);
                break;
            case eDEBUG_FUNC_MENU_TYPE.TEXT:
                qzDebug_Font.Show(holder);
                break;
        }
        return holder;
    }

    /// <summary>
    /// Returns the corner and not the text, because the tools look for the text in the tree of
    /// their label when they start.
    /// </summary>
    static SceneObject Label(SceneObject holder, qzAnchor.Side side, TextAnchor anchor)
    {
        var corner = DebugLayer.Corner(side, holder);
        var text = Texts.Body(corner, "", 17, -Margin);
        text.SetTextAnchorEx(anchor);
        text.SetTextAlignment(TextAlignment.Right);
        return corner;
    }
}
