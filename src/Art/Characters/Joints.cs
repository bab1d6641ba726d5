namespace Kelu.Art;

/// <summary>The names of the places on a character to which things are attached.</summary>
public static class Joints
{
    public const string Spine = "HIK_00_Spine1";
    public const string Neck = "HIK_00_Neck1";
    public const string RightHand = "pos_R_hand_00";
    public const string LeftHand = "pos_L_hand_00";
    public const string RingFinger = "pos_R_hand_01";
    public const string Effect = "pos_effect_00";
}

/// <summary>The names of the parts of a head that headwear can cover, and of the parts of headwear that get adjusted.</summary>
public static class HeadParts
{
    public const string Ears = "ear";
    public const string Fringe = "hair_front";
    public const string BackHair = "hair_back";
    public const string Buns = "hair_eri";
    public const string Hood = "hood";
    public const string HoodRim = "hood_m";
    public const string BromHair = "hair";
    public const string OwnHair = "own_hair";
    public const string WigGroup = "group1";
}
