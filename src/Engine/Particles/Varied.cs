namespace Kelu.Engine;

/// <summary>
/// A number that each particle draws for itself. Write <c>3</c> for all alike or <c>(2, 4)</c> for anything between.
/// </summary>
/// <param name="Max">Changing this alone scales the whole range: <c>emitter.Size with { Max = 8 }</c>.</param>
/// <param name="MinShare">The other limit, as a share of <paramref name="Max"/>.</param>
public readonly record struct Varied(float Max, float MinShare)
{
    public float Min => Max * MinShare;

    public static implicit operator Varied(float value) => new(value, 1);

    public static implicit operator Varied((float Min, float Max) range) =>
        range.Max == 0 ? new(range.Min, 0) : new(range.Max, range.Min / range.Max);

    internal float Draw(ref Dice dice) => float.Lerp(Min, Max, dice.Next());
}
