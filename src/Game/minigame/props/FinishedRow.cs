namespace Kelu.Game;

/// <summary>Where finished pieces gather, in sight of the place of work.</summary>
public sealed class FinishedRow : Component
{
    const float PopSeconds = 0.35f;

    readonly Queue<SceneObject> _pieces = new();

    public Vector3[] Places = [];

    /// <summary>How large a piece is here, measured by its size at work.</summary>
    public float Size = 0.5f;

    int _taken;
    SceneObject? _last;
    Vector3 _sizeAtWork;

    /// <summary>Once there is no place left, the oldest piece makes room.</summary>
    public void Take(SceneObject piece)
    {
        if (_pieces.Count == Places.Length) _pieces.Dequeue().Destroy();
        _pieces.Enqueue(piece);
        foreach (var part in piece.Tree()) part.Moving = false;
        (_last, _sizeAtWork) = (piece, piece.LocalScale);
        var size = Size * piece.LocalScale;
        piece.SetParent(Object);
        piece.At(Places[_taken++ % Places.Length]).Scaled(0);
        Tween.ScaleTo(piece, size, PopSeconds, Ease.OutBack);
    }

    /// <summary>
    /// Brings the last piece back to work, as large as it was there: a result shows what is done, not what comes next.
    /// </summary>
    public SceneObject? GiveBack(SceneObject parent, Vector3 place)
    {
        if (_last == null) return null;
        Tween.Stop(_last);
        _last.SetParent(parent);
        _last.At(place).Turned(0, 0, 0).LocalScale = _sizeAtWork;
        return _last;
    }
}
