namespace Kelu.Engine;

/// <summary>
/// A value at a moment. Write it as <c>(time, value)</c>, as <c>(time, value, ease)</c> with the curve that leads to it,
/// or as the bare value: those are spread evenly between their neighbours, or over the whole length.
/// </summary>
public readonly struct CurveKey<T>
{
    public float? Time { get; init; }

    public T Value { get; init; }

    public Ease? Ease { get; init; }

    public static implicit operator CurveKey<T>(T value) => new() { Value = value };

    public static implicit operator CurveKey<T>((float Time, T Value) key) => new() { Time = key.Time, Value = key.Value };

    public static implicit operator CurveKey<T>((float Time, T Value, Ease Ease) key) =>
        new() { Time = key.Time, Value = key.Value, Ease = key.Ease };
}
