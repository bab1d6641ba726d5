using static Kelu.Game._MG_ICON_PROC_DEF;
using static Kelu.Game._MG_ICON_TYPE_DEF;

namespace Kelu.Game;

/// <summary>
/// The round button that a mini-game puts up when something is to be touched: a base with a picture in it. It opens once the
/// game runs, breathes while it waits and answers a touch as its type says. Set it up in the frame in which it is entered.
/// </summary>
public sealed partial class MG_Icon : Component
{
    const float c_fIconTimerMin = 5;

    /// <summary>The usual place of the switch that ends a game.</summary>
    public static readonly Vector3 s_EndSwitchPos = new(-350, -210, defineApl.Z_MG_ICON);

    /// <summary>A little above that, where it shares no touches with the pause button in a narrow window.</summary>
    public static readonly Vector3 EndSwitchPlace = s_EndSwitchPos + new Vector3(0, 36, 0);

    public SceneObject? m_resBaseIcon, m_resIntoIcon;
    public Sprite? m_resIntoIconSprite;
    public Vector3 m_vec3InitPosition;
    public _MG_ICON_TYPE_DEF m_eType;
    public float m_fDelayFrame;

    /// <summary>The scale of the open base.</summary>
    public float m_fMaxExpandScale = 3;

    /// <summary>The period of the pulse.</summary>
    public float m_fMaxExpandFrame = 15;

    /// <summary>With 1 the icon works while the game is not running, too.</summary>
    public int m_ifreepassF;

    /// <summary>A touch counts only when it begins and ends on the icon.</summary>
    public bool m_bTpJustOnly;

    public bool m_changeCol_Dark;
    public bool m_bExpand = true;
    public bool m_bBofunIn;
    public float m_fScl_IconBody = 1;
    public float m_fTimerMax;
    public bool m_bCheckEnable;
    public bool m_bAutoRelease = true;
    public _MG_ICON_PROC_DEF m_eProc;
    public float m_fFrame, m_fFrame2;

    Vector3 c_vec3IntoIconPosition = new(0, 0, -1);

    public static SceneObject LoadMGIconBase(eRES_MG_ICON_BASE_PROP kind) => Widget.Load($"{_Morvane_Folder.COM_PROP}{kind}");

    public static SceneObject LoadMGIconModel(eRES_MG_ICON_MODEL_PROP kind) => Widget.Load($"{_Morvane_Folder.COM_PROP}{kind}");

    /// <summary>A copy at a place in the world. The frames have no effect: see <see cref="SetDelayFrame"/>.</summary>
    public static SceneObject Entry(SceneObject template, SceneObject? parent, Vector3 position, float frames = 0)
    {
        var icon = Widget.CopyAt(template, position);
        icon.SetParent(parent);
        return icon;
    }

    public static SceneObject Entry(SceneObject template, Vector3 position, float frames = 0) =>
        Entry(template, null, position, frames);

    public static MG_Icon GetComponentSub(SceneObject icon) => icon.Get<MG_Icon>()!;

    public static Vector3 GetEndSwitchPos() => s_EndSwitchPos;

    public void ChangeBaseIcon(SceneObject? template)
    {
        if (IsGiven(template))
            m_resBaseIcon = template;
    }

    public void SetIntoIcon(SceneObject? template)
    {
        if (!IsGiven(template))
            return;
        m_resIntoIcon = template;
        if (basePicture != null)
            innerPicture = Widget.Put(template!, basePicture, c_vec3IntoIconPosition, template!.LocalScale, IconLayer);
    }

    public void SetIntoIconSprite(Sprite? sprite)
    {
        if (!IsGiven(sprite))
            return;
        m_resIntoIconSprite = sprite;
        if (basePicture != null)
            innerPicture = Widget.Put(sprite!, basePicture, c_vec3IntoIconPosition, Vector3.One, IconLayer);
    }

    public void SetIntoIconBodyPosition(Vector3 position)
    {
        c_vec3IntoIconPosition = position;
        innerPicture?.LocalPosition = position;
    }

    public void SetIntoIconBodyScale(float scale)
    {
        m_fScl_IconBody = scale;
        ScaleInnerPicture(scale);
    }

    public void SetIntoIconScale(float x, float y) => Object.LocalScale = new Vector3(x, y, Object.LocalScale.Z);

    public void SetColliderSize(float x, float y)
    {
        if (Object.Get<BoxCollider>() is { } box)
            box.Size = new Vector3(x, y, box.Size.Z);
        else
            qzDebug.Warning("MG_Icon: the icon has no box collider");
    }

    /// <summary>With <paramref name="restart"/> a pressed icon comes up again and takes touches.</summary>
    public void SetType(_MG_ICON_TYPE_DEF type, bool restart = false)
    {
        m_eType = type;
        if (restart)
            WaitAgain();
    }

    public void SetJustTouch() => m_bTpJustOnly = true;

    public void SetChangeColDark(bool on) => m_changeCol_Dark = on;

    public void SetBofunInMode(bool on) => m_bBofunIn = on;

    public void SetDelayFrame(float frames) => m_fDelayFrame = frames;

    public void SetIntoIconWaitExpandFrame(float frames) => m_fMaxExpandFrame = frames;

    public void SetIntoIconExpandEnable(bool on) => m_bExpand = on;

    public void SetTimerTime(float frames) => m_fTimerMax = Math.Max(frames, c_fIconTimerMin);

    public void SetRevivalModeFrame(float frames)
    {
        if (m_eType == _MG_ICON_TYPE_PUSH_TO_REVIVE)
            m_fTimerMax = frames;
        else
            qzDebug.Warning($"MG_Icon: an icon of {m_eType} does not revive");
    }

    public _MG_ICON_TYPE_DEF GetIconType() => m_eType;

    public bool GetCheckTouchIntoIcon() => m_bCheckEnable;

    /// <summary>Closes the icon and keeps it until <see cref="Release"/>.</summary>
    public void CloseIntoIcon()
    {
        m_bAutoRelease = false;
        BeginClosing();
    }

    public bool IsCloseIntoIconEnd() => m_eProc == _MG_ICON_PROC_END;

    public void Release() => Object.Destroy();

    static bool IsGiven(object? picture)
    {
        if (picture is null)
            qzDebug.Warning("MG_Icon: the picture is null");
        return picture is not null;
    }
}
