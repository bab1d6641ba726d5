namespace Kelu.Engine;

/// <summary>How a push is meant.</summary>
public enum ForceMode
{
    /// <summary>Acts throughout the next fixed step; a heavier body gives way less.</summary>
    Force,

    /// <summary>Acts throughout the next fixed step, whatever the mass.</summary>
    Acceleration,

    /// <summary>One blow; a heavier body gives way less.</summary>
    Impulse,

    /// <summary>One blow, whatever the mass.</summary>
    VelocityChange,
}

/// <summary>The world axes along or about which a body can't move.</summary>
[Flags]
public enum Freeze
{
    None = 0,
    PositionX = 1,
    PositionY = 2,
    PositionZ = 4,
    RotationX = 8,
    RotationY = 16,
    RotationZ = 32,
    Position = PositionX | PositionY | PositionZ,
    Rotation = RotationX | RotationY | RotationZ,
    All = Position | Rotation,
}

/// <summary>Where a body's object stands in the frames between two fixed steps.</summary>
public enum Interpolation
{
    /// <summary>Where the last step left it.</summary>
    None,

    /// <summary>On its way between the last two steps: smooth, and up to a step behind.</summary>
    Interpolate,
}

/// <summary>Whether a fast body is also stopped by what it would pass through between two steps.</summary>
public enum CollisionDetection { Discrete, Continuous }
