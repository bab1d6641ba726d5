namespace Kelu.MiniGames.MG267;

/// <summary>The press on the table, seen from the side, and to its right the place of the tray.</summary>
sealed class MG267_Scene : IContent
{
    public const string Name = "MG267_PotatoCutter";

    /// <summary>Turns the blades a little towards the player.</summary>
    const float MachineYaw = -11, MachineSize = 1.15f;

    const float TraySize = 0.95f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_p_cutter_00_00, FryCutter.Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, scr267_Food.CameraParaTbl[0]);
        stage.Root.Add(new SceneGravity { Strength = 190 });
        stage.Root.Add(new BoxCollider { Center = new(0, -5, 0), Size = new(300, 10, 120) });
        var machine = Machine(stage.Root);
        var game = stage.Add(new MG267_PotatoCutter
        {
            p_ToolObj = machine,
            p_StartPosObj = stage.Root.AddChild("Start", new(0, FryCutter.Axis, 0)),
            p_FileData = SceneObject.Template(() => Potatoes.Build(machine)),
            RES_BAT = SceneObject.Template(Tray),
        });
        Caption<Tip>.Build(stage.Root2D, game: 267, () => game.Advice, cues: [Tip.Stop], warnings: [Tip.TooWeak, Tip.TooStrong]);
    }

    static SceneObject Machine(SceneObject root)
    {
        var holder = root.AddChild("Machine", new(-1, 0, 1.4f)).Turned(0, MachineYaw, 0).Scaled(MachineSize).Hidden();
        var actor = holder.AddChild("Actor");
        actor.Add(new scr267_Cutter { LOCATER_LINE = root.AddChild("Guide", new(20, 19, 8)) });
        return holder;
    }

    /// <summary>A tray between invisible walls, past which no fry flies.</summary>
    static SceneObject Tray()
    {
        const float height = 16;
        var root = new SceneObject("Tray").AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_04)!.Copy(root).Scaled(TraySize);
        root.Add(new BoxCollider { Center = new(0, -0.5f, 0), Size = new(26, 2, 20) });
        root.Add(new BoxCollider { Center = new(-11, height / 2, 0), Size = new(2, height, 24) });
        foreach (float z in new[] { -10, 7.2f })
            root.Add(new BoxCollider { Center = new(1, height / 2, z), Size = new(32, height, 2) });
        return root.Add<scr267_Bat>().Object;
    }
}
