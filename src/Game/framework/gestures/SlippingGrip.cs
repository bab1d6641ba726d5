namespace Kelu.Game;

/// <summary>
/// Something that is held and moved to and fro, a little way to either side. Few take hold of it exactly in its middle, so at
/// each end of its way the finger slips along: wherever it moves to and fro, the thing does, too.
/// </summary>
/// <param name="reach">How far the thing goes with the finger, to either side.</param>
public sealed class SlippingGrip(float reach)
{
    /// <summary>Where the finger has the thing in its middle.</summary>
    public float Middle { get; private set; }

    /// <summary>How far the thing is from its middle.</summary>
    /// <param name="finger">How far the finger is from where it should have taken hold.</param>
    public float Follow(float finger)
    {
        Middle = Math.Clamp(Middle, finger - reach, finger + reach);
        return finger - Middle;
    }
}
