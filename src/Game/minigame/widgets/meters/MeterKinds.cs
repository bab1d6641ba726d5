namespace Kelu.Game;

/// <summary>The templates of the meter folder; a member's name is its file's.</summary>
public enum eMeterNo
{
    MG_CommandBall, MG_CommandBar, MG_Meter_00_01, MG_meter_00_08, MG_Meter_06_00, MG_Meter_08_00, MG_Meter_10_00,
    MG_Meter_10_07, MG_meter_10_icon_01, MG_meter_10_icon_09, MG_meter_10_icon_10, MG_meter_10_icon_13, MG_meter_10_icon_14,
    MG_Meter_16_00, MG_Meter_19_00, MG_meter_20_00, MG_Meter_21_00, MG_Meter_22_00, MG_Meter_24_00, MG_Meter_24_icon_00,
    MG_Meter_25_00, MG_Meter_25_01, MG_Meter_Bar, MG_meter_com_icon_00, MG_MeterIcon, MG_OvenMeter, startButton, stopButton,
    MG_ChallengeMeter, MAX,
}

/// <summary>A meter's pattern says which parts of its picture are the zones, and which file serves without a template.</summary>
public enum MG_METER_PAT_NO
{
    NONE, MG_METER_PAT_0, MG_METER_PAT_1, MG_METER_PAT_2, MG_METER_PAT_3, MG_METER_PAT_4, MG_METER_PAT_5, MG_METER_PAT_6,
    MG_METER_PAT_7, MG_METER_PAT_8, MG_METER_PAT_9, MG_METER_PAT_10, MG_METER_PAT_11, MG_METER_PAT_12, MAX,
}

/// <summary>The states of a meter. It follows its target in EXECUTTING and is out of sight in IDLE.</summary>
public enum MG_METER_STAT
{
    FADE_NONE, FADE_IN_WAIT, EXECUTE, EXECUTTING, FADE_OUT, FADE_OUT_WAIT, CLOSE, CLOSE_WAIT, REDRAW, END, IDLE,
}

/// <summary>The pictures for a meter's icon locator.</summary>
public enum MG_METER_ICON_ENUM { CLOCK }

/// <summary>The sets of pictures around an upright meter.</summary>
public enum eMETER_SUB_ICON
{
    SUB_0, SUB_1, SUB_2, SUB_3, SUB_4, SUB_5, SUB_6, SUB_7, SUB_8, SUB_9, SUB_10, SUB_11, SUB_12, SUB_13, SUB_14, SUB_15,
    SUB_16, SUB_17, SUB_18,
}

/// <summary>
/// A pattern's file numbers (-1 for none) and the names of its parts. Without a name the model is the first child.
/// </summary>
public sealed record MG_METER_DAT(
    int mainNo, int subNo, string? Model = null, string? Red = null, string? Yellow = null, string? Blue = null) : IShared;

/// <summary>The templates of the five verdicts that a meter's marker can show.</summary>
public sealed class MG_MeterIcon : Component
{
    public SceneObject good = null!, badLow = null!, badHigh = null!, normalLow = null!, normalHigh = null!;
}

/// <summary>A set of pictures for an upright meter: above it, at its marker, and the front and back one below it.</summary>
public sealed class MG_Meter_Icon : Component
{
    public SceneObject? top, move;
    public SceneObject?[] bottom = [];
}
