namespace Kelu.Art;

/// <summary>What comes together piece by piece: in a bowl, on a plate. Its pieces are there from the start, but hidden.</summary>
public sealed class Gathering : Component
{
    const float PopSeconds = 0.35f;

    /// <summary>In the order in which they come.</summary>
    public SceneObject[] Pieces = [];

    int _count;

    /// <summary>The one that comes next.</summary>
    public SceneObject? Next => _count < Pieces.Length ? Pieces[_count] : null;

    public static Gathering In(SceneObject vessel, IEnumerable<SceneObject> pieces) =>
        vessel.Add(new Gathering { Pieces = [.. pieces.Select(piece => piece.Hidden())] });

    /// <summary>One more pops up, after a while if need be. When all are there, more come without being seen.</summary>
    public void Add(float afterSeconds = 0)
    {
        if (_count == Pieces.Length) return;

        var piece = Pieces[_count++];
        if (afterSeconds > 0) After(afterSeconds, () => Pop(piece));
        else Pop(piece);
    }

    /// <summary>Shows a hidden piece.</summary>
    public static void Pop(SceneObject piece)
    {
        piece.Active = true;
        var size = piece.LocalScale;
        piece.LocalScale = 0.4f * size;
        Tween.ScaleTo(piece, size, PopSeconds, Ease.OutBack);
    }
}
