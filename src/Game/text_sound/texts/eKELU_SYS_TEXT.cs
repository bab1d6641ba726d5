namespace Kelu.Game;

/// <summary>The lines of the system text table, in the order of its file.</summary>
public enum eKELU_SYS_TEXT
{
    KELU_SNS_TITLE = 0,
    KELU_SNS_MSG,
    NET_ERROR_TITLE,
    SYS_ERROR_TITLE,
    SYS_ERROR_MSG,
    SYS_RESERVED_5,
    NET_ERROR_CONNECT,
    GC_NOT_LOGIN_TITLE,
    GC_NOT_LOGIN_TEXT,
    GC_NOT_LOGIN_BTN,
    SYS_RESERVED_10 = 10,
    SYS_RESERVED_11,
    SYS_RESERVED_12,
    SYS_RESERVED_13,
    SYS_RESERVED_14,
    SYS_KAKUNIN_OK,
    SYS_SHORICYU,
    PLEASE_ON_LINE,
    DESC_PERM,
    DESC_PERM_SET,
    REST_ON_LINE = 20,
    SYS_RESERVED_21,
    SAVE_UNREADABLE,
    SAVE_UNWRITABLE,
    ALREADY_OPEN,
    ITEM_NAME,
    MAX,
}
