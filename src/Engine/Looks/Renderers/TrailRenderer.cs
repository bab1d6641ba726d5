namespace Kelu.Engine;

/// <summary>Leaves a band behind its moving object. The band starts at the object.</summary>
public sealed class TrailRenderer : RibbonRenderer
{
    readonly List<Footprint> _footprints = [];

    /// <summary>Seconds for which a point of the trail stays.</summary>
    public float Lifetime { get; set; } = 0.5f;

    /// <summary>How far the object must move to leave a new point.</summary>
    public float MinDistance { get; set; } = 0.1f;

    public bool Emitting { get; set; } = true;

    private protected override int RibbonPointCount => _footprints.Count;

    public void Clear() => _footprints.Clear();

    protected override void OnDisabled() => Clear();

    protected override void OnLateUpdate()
    {
        while (_footprints.Count > 0 && Time.Now - _footprints[0].Time > Lifetime)
            _footprints.RemoveAt(0);
        Vector3 place = Object.Position;
        if (Emitting && (_footprints.Count == 0 || Vector3.Distance(_footprints[^1].Place, place) >= MinDistance))
            _footprints.Add(new Footprint(place, Time.Now));
    }

    private protected override Vector3 RibbonPoint(int index) => _footprints[_footprints.Count - 1 - index].Place;

    readonly record struct Footprint(Vector3 Place, double Time);
}
