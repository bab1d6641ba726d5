namespace Kelu.Game;

/// <summary>What a touch does to a tap icon.</summary>
public enum _MG_ICON_TYPE_DEF
{
    _MG_ICON_TYPE_PUSH_TO_CLOSE,

    /// <summary>Bounces, then waits again.</summary>
    _MG_ICON_TYPE_ONLY_PUSH,
    _MG_ICON_TYPE_NOT_PUSH,

    /// <summary>This and the two switches stay pressed until the game restarts them.</summary>
    _MG_ICON_TYPE_PUSH_AND_WAIT,
    _MG_ICON_TYPE_SWITCH,
    _MG_ICON_TYPE_SWITCH_CONTINUE,

    /// <summary>Closes; while it waits, its picture grows.</summary>
    _MG_ICON_TYPE_TIMER,

    /// <summary>Closes, and opens again later.</summary>
    _MG_ICON_TYPE_PUSH_TO_REVIVE,
    _MG_ICON_TYPE_MAX,
}

/// <summary>The steps of a tap icon. BOFUN is the opening with a pop.</summary>
public enum _MG_ICON_PROC_DEF
{
    _MG_ICON_PROC_OPEN_DELAY, _MG_ICON_PROC_OPEN, _MG_ICON_PROC_OPEN_BOFUN, _MG_ICON_PROC_WAIT, _MG_ICON_PROC_FREEZE,
    _MG_ICON_PROC_TOUCH, _MG_ICON_PROC_CLOSE, _MG_ICON_PROC_END, _MG_ICON_PROC_MAX,
}

/// <summary>The templates of icon objects; a member's name is its file's.</summary>
public enum eRES_MG_ICON_BASE_PROP { MG_Icon, MG_Icon_01, MG_Icon_02, MG_UpperIcon, MG_UpperIcon_01, MG_UpperIcon_02, _MAX }

/// <summary>The bases for <see cref="MG_Icon.ChangeBaseIcon(SceneObject)"/>: stop, start, done and order.</summary>
public enum eRES_MG_ICON_MODEL_PROP { MG_info_02_00, MG_info_02_01, MG_info_03_00, MG_info_14_00, _MAX }

/// <summary>The marks of a judge icon: double circle, circle, cross and crossed face.</summary>
public enum _MG_UPPER_ICON_KIND_DEF
{
    _MG_UPPER_ICON_KIND_NONE, _MG_UPPER_ICON_KIND_OO, _MG_UPPER_ICON_KIND_O, _MG_UPPER_ICON_KIND_X, _MG_UPPER_ICON_KIND_X_FACE,
    _MG_UPPER_ICON_KIND_MAX,
}
