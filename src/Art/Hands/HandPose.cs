namespace Kelu.Art;

/// <summary>What a hand does with its fingers.</summary>
public enum HandPose
{
    /// <summary>Relaxed, fingers a little spread.</summary>
    Open,

    /// <summary>Fingers straight and together: pressing, patting.</summary>
    Flat,

    /// <summary>Slightly hollow: holding a lump, the side of a bowl.</summary>
    Cupped,

    /// <summary>Fingertips tucked in: steadying what is being cut.</summary>
    Claw,

    Fist,

    Point,

    /// <summary>Thumb and forefinger together: seasoning, picking.</summary>
    Pinch,

    /// <summary>Closed around a handle that runs along the z axis.</summary>
    Grip,
}
