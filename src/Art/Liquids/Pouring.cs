namespace Kelu.Art;

/// <summary>Lets a liquid run over the lip of its vessel as soon as that is tilted far enough, into another vessel.</summary>
public sealed class Pouring : Component
{
    /// <summary>Shares of what is too much that leave in a second, and the least that does.</summary>
    const float Haste = 4, Trickle = 0.06f;

    /// <summary>How fast the strand grows and thins.</summary>
    const float Swelling = 5;

    Liquid _from = null!, _into = null!;
    LiquidStream _stream = null!;

    public static Pouring Between(Liquid from, Liquid into)
    {
        var stream = LiquidStream.Build(from.Object.Parent, from.Looks[0]);
        return from.Object.Add(new Pouring { _from = from, _into = into, _stream = stream });
    }

    protected override void OnUpdate()
    {
        float excess = _from.Fill - _from.Holds;
        float flow = excess > 0 && _from.Fill > 0 ? Maths.Clamp01(0.3f + 8 * excess) : 0;
        _stream.Flow = Maths.MoveTowards(_stream.Flow, flow, Swelling * Time.Delta);
        if (excess > 0)
        {
            float lost = MathF.Min(MathF.Max(excess * Haste, Trickle) * Time.Delta, _from.Fill);
            _from.Fill -= lost;
            _into.Fill += lost * _from.Room / _into.Room;
            _stream.Paint(_from.Color, _from.Looks[0].Opacity);
        }

        var (place, way) = _from.Lip;
        (_stream.Object.Position, _stream.Push) = (place, way * 12);
        var middle = _into.Object.PointToWorld(new(0, _into.HeightAt(0, 0), 0));
        _stream.Ground = middle.Y;
        if (!_stream.Lands) return;

        var landing = _into.Object.PointFromWorld(_stream.Landing);
        _into.Plop(landing.X, landing.Z);
    }
}
