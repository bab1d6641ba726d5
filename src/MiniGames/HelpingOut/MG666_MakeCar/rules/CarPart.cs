namespace Kelu.MiniGames.MG666;

/// <summary>The places of a car that parts go to, in the order in which they are asked for: first those of its front.</summary>
enum SLOT { EMBLEM, LIGHT_LEFT, LIGHT_RIGHT, TIRE_FRONT, TIRE_REAR, DOOR_FRONT, DOOR_REAR, MAX }

/// <summary>What a part is made for, and which of the four looks it has. The look of a door is that of its car.</summary>
readonly record struct CarPart(SLOT Slot, int Type)
{
    public const int Types = 4;

    const int RoundLight = 0, SquareLight = 3;

    public bool IsFront => Slot <= SLOT.LIGHT_RIGHT;

    /// <summary>A slanted light on the left side is the mirror image of that on the right.</summary>
    public bool IsMirrored => Slot == SLOT.LIGHT_LEFT && IsSlanted;

    bool IsLight => Slot is SLOT.LIGHT_LEFT or SLOT.LIGHT_RIGHT;

    bool IsTire => Slot is SLOT.TIRE_FRONT or SLOT.TIRE_REAR;

    bool IsSlanted => IsLight && Type is not (RoundLight or SquareLight);

    /// <summary>
    /// Whether it fits where that one is wanted. Tires fit in front and behind, and lights without a slant on both sides.
    /// </summary>
    public bool Replaces(CarPart wanted) => this == wanted
        || (Type == wanted.Type && ((IsTire && wanted.IsTire) || (IsLight && wanted.IsLight && !IsSlanted)));

    /// <summary>One of a view's places at random.</summary>
    public static SLOT DrawSlot(bool isFront) =>
        isFront ? (SLOT)qzRand.qzGetRand((int)SLOT.TIRE_FRONT) : (SLOT)qzRand.qzGetRand((int)SLOT.TIRE_FRONT, (int)SLOT.MAX);
}
