namespace Kelu.Game;

/// <summary>Where finished pieces gather, in sight of the place of work.</summary>
public sealed class FinishedRow : Component
{
    /// <summary>A little longer than the hop takes.</summary>
    const float RestsAfter = 0.6f;

    readonly Queue<SceneObject> _pieces = new();

    public Vector3[] Places = [];

    /// <summary>How large a piece is here, measured by its size at work.</summary>
    public float Size = 0.5f;

    int _taken;

    /// <summary>
    /// A piece hops here from where it is, in the time of a hop out. Once there is no place left, the oldest piece makes room.
    /// </summary>
    /// <param name="change">The template of the hop's food change, if that is to be seen.</param>
    public MG_IngredMove Take(SceneObject piece, SceneObject? change = null)
    {
        if (_pieces.Count == Places.Length) _pieces.Dequeue().Destroy();
        _pieces.Enqueue(piece);
        var size = Size * piece.LocalScale;
        piece.SetParent(Object);
        After(RestsAfter, () =>
        {
            foreach (var part in piece.Tree()) part.Moving = false;
        });
        return MG_IngredMove.Entry(piece, eINGRED_MOVE_MODE.OUT, change)!.EndAt(Places[_taken++ % Places.Length], size);
    }
}
