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

    /// <summary>Once there is no place left, the oldest piece makes room.</summary>
    public void Take(SceneObject piece)
    {
        if (_pieces.Count == Places.Length) _pieces.Dequeue().Destroy();
        _pieces.Enqueue(piece);
        foreach (var part in piece.Tree()) part.Moving = false;
        var size = Size * piece.LocalScale;
        piece.SetParent(Object);
        piece.At(Places[_taken++ % Places.Length]).Scaled(0);
        Tween.ScaleTo(piece, size, PopSeconds, Ease.OutBack);
    }
}
