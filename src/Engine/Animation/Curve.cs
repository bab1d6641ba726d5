using System.Runtime.CompilerServices;

namespace Kelu.Engine;

/// <summary>
/// A value over time, through keys. Written as a list, such as <c>[0, (0.2f, 1), 0]</c>, it runs from 0 to 1 in straight lines.
/// Numbers, vectors, rotations and colours glide from key to key; anything else jumps at each key.
/// </summary>
[CollectionBuilder(typeof(Curve), nameof(Curve.Of))]
public sealed class Curve<T> : IShared
{
    readonly CurveKey<T>[] _keys;

    /// <param name="ease">For the keys that name none.</param>
    public Curve(ReadOnlySpan<CurveKey<T>> keys, float length, Ease ease)
    {
        if (keys.IsEmpty) throw new ArgumentException("A curve needs a key.");
        _keys = keys.ToArray();
        for (int i = 0; i < keys.Length; i++)
        {
            _keys[i] = keys[i] with { Time = keys[i].Time ?? EvenTime(i, length), Ease = keys[i].Ease ?? ease };
            if (i > 0 && _keys[i].Time < _keys[i - 1].Time)
                throw new ArgumentException("A curve's keys must be in order of time.");
        }
    }

    /// <summary>Before the first key and after the last, their values hold.</summary>
    public T At(float time)
    {
        int next = 0;
        while (next < _keys.Length && _keys[next].Time <= time) next++;
        if (next == 0) return _keys[0].Value;
        if (next == _keys.Length) return _keys[^1].Value;
        CurveKey<T> from = _keys[next - 1], to = _keys[next];
        float share = Maths.InverseLerp(from.Time!.Value, to.Time!.Value, time);
        return Curve.Mix(from.Value, to.Value, to.Ease!.Value.At(share));
    }

    public ReadOnlySpan<CurveKey<T>>.Enumerator GetEnumerator() => new ReadOnlySpan<CurveKey<T>>(_keys).GetEnumerator();

    // The last of a row of jumping values needs a stretch of its own to be seen in.
    float EvenTime(int index, float length)
    {
        if (index == 0) return 0;
        int timed = Array.FindIndex(_keys, index, key => key.Time.HasValue);
        int gaps = timed >= 0 ? timed - index + 1 : _keys.Length - index + (Curve.Glides<T>() ? 0 : 1);
        return float.Lerp(_keys[index - 1].Time!.Value, timed >= 0 ? _keys[timed].Time!.Value : length, 1f / gaps);
    }
}

/// <summary>Makes curves and mixes their values.</summary>
public static class Curve
{
    public static Curve<T> Of<T>(ReadOnlySpan<CurveKey<T>> keys) => new(keys, 1, Ease.Linear);

    /// <summary>So far from one value to another, and beyond for a share that overshoots.</summary>
    public static T Mix<T>(T from, T to, float share)
    {
        if (typeof(T) == typeof(float)) return As<float, T>(float.Lerp(As<T, float>(from), As<T, float>(to), share));
        if (typeof(T) == typeof(Vector2)) return As<Vector2, T>(Vector2.Lerp(As<T, Vector2>(from), As<T, Vector2>(to), share));
        if (typeof(T) == typeof(Vector3)) return As<Vector3, T>(Vector3.Lerp(As<T, Vector3>(from), As<T, Vector3>(to), share));
        if (typeof(T) == typeof(Color)) return As<Color, T>(Color.Lerp(As<T, Color>(from), As<T, Color>(to), share));
        if (typeof(T) != typeof(Quaternion)) return from;
        return As<Quaternion, T>(Quaternion.Slerp(As<T, Quaternion>(from), As<T, Quaternion>(to), share));
    }

    internal static bool Glides<T>() => typeof(T) == typeof(float) || typeof(T) == typeof(Vector2)
        || typeof(T) == typeof(Vector3) || typeof(T) == typeof(Color) || typeof(T) == typeof(Quaternion);

    static TTo As<TFrom, TTo>(TFrom value) => Unsafe.As<TFrom, TTo>(ref value);
}
