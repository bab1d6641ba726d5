namespace Kelu.Engine;

/// <summary>
/// Contact shadows fall on the height y = 0 and on what stands above it. A scene whose ground lies elsewhere puts this on an
/// object at that height, on a layer that the camera sees.
/// </summary>
public sealed class ShadowFloor : Component;
