namespace Kelu.Game;

/// <summary>
/// The patterns of guide arrows. The number is part of the template's name; those called NONE have no template.
/// </summary>
public enum MG_LINE_PAT_NO
{
    MG_LINE_PAT_YAJI_S = 0, // straight swipe
    MG_LINE_PAT_TOUCH = 1,
    MG_LINE_PAT_ROLL = 2,
    MG_LINE_PAT_SLIDE = 3,
    MG_LINE_PAT_PRESS = 4,
    MG_LINE_PAT_NONE05 = 5,
    MG_LINE_PAT_NONE06 = 6,
    MG_LINE_PAT_ZIGZAG = 7,
    MG_LINE_PAT_SLIDE_CURVE = 8,
    MG_LINE_PAT_SLIDE_2 = 9, // rubbing that charges
    MG_LINE_PAT_NONE10 = 10,
    MG_LINE_PAT_DRAG = 11,
    MG_LINE_PAT_DRAG_POINT = 12,
    MG_LINE_PAT_OBOERU = 13, // stroke to remember
    MG_LINE_PAT_CIRCLE = 14,
    MG_LINE_PAT_SPEED = 15, // flick
    MG_LINE_PAT_NONE16 = 16,
    MG_LINE_PAT_KOKOKARA = 17, // start from here
    MG_LINE_PAT_QUARTER = 18,
    MG_LINE_PAT_QUESTION = 19, // tap the one you choose
    MG_LINE_PAT_NONE20 = 20,
    MG_LINE_PAT_NONE21 = 21,
    MG_LINE_PAT_NONE22 = 22,
    MG_LINE_PAT_NONE23 = 23,
    MG_LINE_PAT_NONE24 = 24,
    MG_LINE_PAT_NONE25 = 25,
    MG_LINE_PAT_NONE26 = 26,
    MG_LINE_PAT_NONE27 = 27,
    MG_LINE_PAT_NONE28 = 28,
    MG_LINE_PAT_NONE29 = 29,
    MG_LINE_PAT_CHARGE_00 = 30,
    MG_LINE_PAT_NONE31 = 31,
    MG_LINE_PAT_HANEN = 32, // half circle
    MG_LINE_PAT_ROLL_SMALL = 33,
    MG_LINE_PAT_NONE34 = 34,
    MG_LINE_PAT_NONE35 = 35,
    MG_LINE_PAT_NONE36 = 36,
    MG_LINE_PAT_NONE37 = 37,
    MG_LINE_PAT_HASEN_01 = 38, // dashed line
    MG_LINE_PAT_NAZORI = 39, // slow trace
    MG_LINE_PAT_NONE40 = 40,
    MG_LINE_PAT_CROSS = 41,
    MG_LINE_PAT_SCREW = 42,
    MG_LINE_PAT_NONE43 = 43,
    MG_LINE_PAT_NONE44 = 44,
    MG_LINE_PAT_YAJI_TMG_00 = 45, // swipe in time
    MG_LINE_PAT_YAJI_TMG_01 = 46, // swipe now
    MG_LINE_PAT_CHARGE_TOP = 47,
    MG_LINE_PAT_ZIGZAG_2D = 48,
    MG_LINE_PAT_SLIDE_2D = 49,
    MG_LINE_PAT_CROSS_2D = 50,
    MG_LINE_PAT_MAX = 51,
}
