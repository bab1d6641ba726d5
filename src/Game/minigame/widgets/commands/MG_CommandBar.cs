using static Kelu.Game.CMD_METER_STAT;

namespace Kelu.Game;

/// <summary>
/// A lane along which commands slide to a fixed point. One that arrives while no other is current becomes the current one;
/// its tail shows how long the player has. The game says when it was carried out and asks each frame whether time ran out.
/// </summary>
public sealed class MG_CommandBar : Component
{
    public const int MAX_CMD_ICON = 20, ACTIVE_NONE = -1, LAST_APPEND_NONE = -1;
    public const int CURRENT_STAT_NONE = 0, CURRENT_STAT_ERROR = 1;

    const float OUT_TIME = 4;

    static readonly Vector3 c_vec3Pos_App = new(0, 295, 0);
    static readonly float c_fFrm_App = qzSysDef._FPS_UPDATE * 0.2f;

    public SceneObject m_resIconCommand_Base = null!;
    public SceneObject m_resIconCommand_FireMin = null!, m_resIconCommand_FireNor = null!, m_resIconCommand_FireMax = null!;
    public SceneObject m_resIconCommand_Stir = null!, m_resIconCommand_Enter = null!, m_resIconCommand_End = null!;

    /// <summary>The lane's picture, the command point, and the origin of the lane, which holds the icons.</summary>
    public SceneObject pBase = null!, pPoint = null!, pLocator = null!;

    readonly MG_CommandIcon?[] pIcon = new MG_CommandIcon?[MAX_CMD_ICON];
    CMD_METER_STAT Stat;
    int activeCmd = ACTIVE_NONE, nextCmd, lastAppendCmd = LAST_APPEND_NONE, currentStat;
    bool bExecSe;

    public static MG_CommandBar? Entry(SceneObject? template, float x, float y, float z)
    {
        if (template != null)
            return Widget.CopyAt(template, new Vector3(x, y, z)).Get<MG_CommandBar>();
        qzDebug.Warning("MG_CommandBar: the template is null");
        return null;
    }

    /// <summary>
    /// Appends a command and returns its index. It comes into view after <paramref name="wait"/> frames, travels for
    /// <paramref name="move"/> and a little more, and can then be carried out for <paramref name="limit"/> frames.
    /// </summary>
    public int keluSetCmdBarCommand(eKELU_CMD_ICON kind, int wait, int move, float limit)
    {
        if (lastAppendCmd + 1 >= MAX_CMD_ICON)
        {
            qzDebug.Warning($"MG_CommandBar: it holds no more than {MAX_CMD_ICON} commands");
            return LAST_APPEND_NONE;
        }
        lastAppendCmd++;
        pIcon[lastAppendCmd] = MG_CommandIcon.Entry(
            m_resIconCommand_Base, PictureOf(kind), pLocator, pPoint, kind, wait, move, limit);
        return lastAppendCmd;
    }

    /// <summary>Slides the bar into view.</summary>
    public void SetApp() =>
        task_ModelCircleJump.Entry(Object, c_vec3Pos_App, 0, c_fFrm_App, in_bAutoRelease: true);

    public void keluSetCurrentCmdOK()
    {
        var current = InSlot(activeCmd);
        if (EndCurrent())
            current?.SetOk(true);
    }

    public void keluSetCurrentCmdNG() => EndCurrent();

    /// <summary>Whether a command's time has run out; true once for each.</summary>
    public bool keluGetCurrentCmdNG()
    {
        bool hasFailed = currentStat == CURRENT_STAT_ERROR;
        currentStat = CURRENT_STAT_NONE;
        return hasFailed;
    }

    /// <summary>Fetches the next command before its time.</summary>
    public void keluSetNext2ActiveCmd() => keluSetNext2ActiveCmd(nextCmd);

    public void keluSetNext2ActiveCmd(int index)
    {
        if (InSlot(index) is not { } icon || icon.GetIconDef() == eKELU_CMD_ICON.eKELU_CMD_ICON_END)
        {
            qzDebug.Warning($"MG_CommandBar: command {index} can't be fetched");
            return;
        }
        (activeCmd, nextCmd) = (index, index + 1);
        icon.SetActive(true);
    }

    public void keluStopCmdIcon() => ForEachIcon(static icon => icon.SetStop(true));

    public void keluFadeOutCmdIcon()
    {
        foreach (var piece in new[] { pBase, pPoint })
            Tween.FadeTo(piece, 0, OUT_TIME);
        ForEachIcon(static icon => icon.SetFade(true));
        Stat = CMD_METER_STAT_WAIT_ALL_FADE;
    }

    public bool IsFadeOutCmdIcon() => Stat == CMD_METER_STAT_ALL_FADE;

    /// <summary>The sounds of arriving commands, for those appended so far.</summary>
    public void keluSetExecSoundCmd(bool on)
    {
        bExecSe = on;
        ForEachIcon(icon => icon.SetExecSe(bExecSe));
    }

    public int keluGetNowCmdBarCommandNo() => activeCmd;

    public int GetActiveCommand() => activeCmd;

    public void SetActiveCommand(int index) => activeCmd = index;

    public int keluGetLastCmdBarCommandNo() => lastAppendCmd;

    public int GetLastAppendCmd() => lastAppendCmd;

    public int GetCurrentState() => currentStat;

    public void SetCurrentState(int state) => currentStat = state;

    protected override void OnUpdate()
    {
        if (Stat == CMD_METER_STAT_WAIT_ALL_FADE
            && Array.TrueForAll(pIcon, static icon => icon == null || icon.GetStat() == CMD_ICON_STAT.CMD_ICON_STAT_END))
            Stat = CMD_METER_STAT_ALL_FADE;
    }

    SceneObject? PictureOf(eKELU_CMD_ICON kind) => kind switch
    {
        eKELU_CMD_ICON.eKELU_CMD_ICON_FIRE_MIN => m_resIconCommand_FireMin,
        eKELU_CMD_ICON.eKELU_CMD_ICON_FIRE_NORMAL => m_resIconCommand_FireNor,
        eKELU_CMD_ICON.eKELU_CMD_ICON_FIRE_MAX => m_resIconCommand_FireMax,
        eKELU_CMD_ICON.eKELU_CMD_ICON_STIR => m_resIconCommand_Stir,
        eKELU_CMD_ICON.eKELU_CMD_ICON_ENTER => m_resIconCommand_Enter,
        eKELU_CMD_ICON.eKELU_CMD_ICON_END => m_resIconCommand_End,
        _ => null,
    };

    MG_CommandIcon? InSlot(int index) =>
        (uint)index < MAX_CMD_ICON && pIcon[index] is { } icon && icon != null ? icon : null;

    bool EndCurrent()
    {
        if (activeCmd == ACTIVE_NONE)
        {
            qzDebug.Warning("MG_CommandBar: there is no current command");
            return false;
        }
        (nextCmd, activeCmd) = (activeCmd + 1, ACTIVE_NONE);
        return true;
    }

    void ForEachIcon(Action<MG_CommandIcon> action)
    {
        foreach (var icon in pIcon)
        {
            if (icon != null)
                action(icon);
        }
    }
}
