namespace Kelu.Art;

/// <summary>The inside of a round vessel: how high and how wide its floor and its rim are.</summary>
public sealed record Hollow(float Floor, float FloorRadius, float Rim, float RimRadius) : IShared
{
    /// <summary>The wall bellies out like a bowl's instead of running straight.</summary>
    public bool IsRounded { get; init; }

    /// <summary>The height of the surface when the vessel is filled to a share from 0 to 1.</summary>
    public float HeightAt(float fill) => float.Lerp(Floor, Rim, fill);

    public float RadiusAt(float fill) => float.Lerp(FloorRadius, RimRadius, IsRounded ? 1 - MathF.Pow(1 - fill, 3) : fill);
}
