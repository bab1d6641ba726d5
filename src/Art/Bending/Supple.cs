namespace Kelu.Art;

/// <summary>
/// A model that bends, folds, rolls up, twists or stretches as its numbers say, with all that lies on it:
/// <c>Supple.Make(omelette, fold)[fold] = 90</c>. While no number changes it costs nothing.
/// </summary>
public sealed class Supple : Component
{
    Flexure[] _flexures = [];
    float[] _amounts = [];

    [NotCopied]
    readonly List<SupplePart> _parts = [];

    [NotCopied]
    bool _isShown = true;

    /// <summary>How far a flexure has gone.</summary>
    public float this[Flexure flexure]
    {
        get => _amounts[IndexOf(flexure)];
        set
        {
            ref float amount = ref _amounts[IndexOf(flexure)];
            if (amount == value) return;
            amount = value;
            _isShown = false;
        }
    }

    /// <param name="flexures">In the order in which they happen.</param>
    public static Supple Make(SceneObject model, params Flexure[] flexures) =>
        model.Add(new Supple { _flexures = flexures, _amounts = new float[flexures.Length] });

    /// <summary>Where a point of the resting model is now; for what follows it without bending, such as a hand.</summary>
    public Vector3 PlaceOf(Vector3 point)
    {
        for (int i = 0; i < _flexures.Length; i++)
            if (_amounts[i] != 0) point = _flexures[i].Moved(point, _amounts[i]);
        return point;
    }

    /// <summary>Takes along what has been put under the model since it was made. It must lie as on the resting model.</summary>
    public void Include(SceneObject addition)
    {
        foreach (var renderer in addition.GetAllInTree<MeshRenderer>(includeInactive: true))
            if (renderer.Mesh != null) _parts.Add(new SupplePart(renderer, Object));
        _isShown = false;
    }

    protected override void OnCreated()
    {
        Include(Object);
        _isShown = Array.TrueForAll(_amounts, amount => amount == 0);
    }

    protected override void OnLateUpdate()
    {
        if (_isShown) return;
        _isShown = true;
        foreach (var part in _parts) part.Show(this);
    }

    int IndexOf(Flexure flexure)
    {
        int index = Array.IndexOf(_flexures, flexure);
        return index >= 0 ? index : throw new ArgumentException($"{Object} wasn't made with this flexure.", nameof(flexure));
    }
}
