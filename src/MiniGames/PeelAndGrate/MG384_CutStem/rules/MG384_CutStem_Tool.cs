namespace Kelu.MiniGames.MG384;

enum MG384_TOOLST { MOVE, PICK, END }

/// <summary>A toothpick: it flies to a stem and twists it off.</summary>
sealed class MG384_CutStem_Tool : Component
{
    const float ROT_SPD = 4, Twist = 35, MoveFrames = 6;
    const SE TwistSound = SE.SE_WD1_KYOTSU_SCROLL_IDO;

    MG384_TOOLST ProcCmd;
    task_ModelCircleJump? MoveTask;
    Vector3 NowRot;
    float ToolRot;

    public static void LoadSe() => SoundManager.loadSE(TwistSound);

    /// <param name="stem">Its place in the world.</param>
    /// <param name="from">From how far before it the toothpick comes.</param>
    public static MG384_CutStem_Tool Entry(SceneObject template, SceneObject parent, Vector3 stem, Vector3 from, Vector3 angles)
    {
        var pick = template.Copy(parent).AsMover();
        (pick.Position, pick.LocalAngles) = (stem - from, angles);
        return pick.Add(new MG384_CutStem_Tool
        {
            NowRot = angles,
            MoveTask = task_ModelCircleJump.Entry(pick, parent.PointFromWorld(stem), 0, MoveFrames),
        });
    }

    public bool isEnd() => ProcCmd == MG384_TOOLST.END;

    public void SetCommand(MG384_TOOLST command)
    {
        ProcCmd = command;
        if (command != MG384_TOOLST.PICK) return;

        ToolRot = NowRot.Z;
        SoundManager.playSE(TwistSound);
    }

    protected override void OnUpdate()
    {
        if (ProcCmd == MG384_TOOLST.MOVE && MoveTask!.IsEnd())
        {
            MoveTask.Release();
            ProcCmd = MG384_TOOLST.END;
        }
        else if (ProcCmd == MG384_TOOLST.PICK)
        {
            if (NowRot.Z >= ToolRot + Twist) ProcCmd = MG384_TOOLST.END;
            else NowRot.Z += ROT_SPD * qzSysDef.qzCOUNT_UP();
            Object.LocalAngles = NowRot;
        }
    }
}
