namespace Kelu.Art;

/// <summary>What comes together piece by piece: in a bowl, on a plate. Its pieces are there from the start, but hidden.</summary>
public sealed class Gathering : Component
{
    const float PopSeconds = 0.35f, HopSeconds = 0.4f, HopHeight = 6;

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

    /// <summary>One more comes from where it was made: <see cref="Hop"/>.</summary>
    public void Add(SceneObject from, float seconds = HopSeconds, float height = HopHeight)
    {
        if (_count < Pieces.Length) Hop(Pieces[_count++], from, seconds, height);
    }

    /// <summary>
    /// A thing comes itself, instead of the next piece, and lies down as that would. The piece's scale says how large it stays.
    /// </summary>
    public void Take(SceneObject thing, float seconds = HopSeconds, float height = HopHeight)
    {
        if (_count == Pieces.Length) return;

        var place = Pieces[_count++];
        thing.SetParent(place.Parent);
        Fly(thing, place.LocalPosition, place.LocalRotation, thing.LocalScale * place.LocalScale, seconds, height);
    }

    /// <summary>
    /// Shows a hidden piece where its likeness is, as large and turned as that, and lets it hop from there to its own place. The
    /// likeness is for the caller to take away.
    /// </summary>
    public static void Hop(SceneObject piece, SceneObject from, float seconds = HopSeconds, float height = HopHeight)
    {
        var (place, turn, size) = (piece.LocalPosition, piece.LocalRotation, piece.LocalScale);
        (piece.Position, piece.Rotation, piece.Scale) = (from.Position, from.Rotation, from.Scale);
        piece.Active = true;
        Fly(piece, place, turn, size, seconds, height);
    }

    static void Fly(SceneObject thing, Vector3 place, Quaternion turn, Vector3 size, float seconds, float height)
    {
        var (start, startTurn, startSize) = (thing.Position, thing.LocalRotation, thing.LocalScale);
        bool moves = thing.Moving;
        thing.Moving = true;
        Tween.Value(thing, 0, 1, seconds, Ease.InOutSine, share =>
        {
            var end = thing.Parent!.PointToWorld(place);
            thing.Position = Vector3.Lerp(start, end, share) + height * Maths.Sin(180 * share) * Vector3.UnitY;
            thing.LocalRotation = Quaternion.Slerp(startTurn, turn, share);
            thing.LocalScale = Vector3.Lerp(startSize, size, share);
        }).Then(() => thing.Moving = moves);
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
