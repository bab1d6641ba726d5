namespace Kelu.Game;

/// <summary>
/// Food that begins to fall within the picture is seen to come from above its edge. Each piece is where physics or a game has it
/// by the time that it lands.
/// </summary>
public sealed class FallIntoPicture : Component
{
    /// <summary>How long the lowest piece takes.</summary>
    const float ShortestFall = 0.25f;

    /// <summary>In heights of the picture.</summary>
    const float AboveEdge = 1.05f;

    readonly List<(MeshRenderer Piece, Vector3 From, float Seconds)> _pieces = [];
    float _seconds;

    /// <param name="speed">At which the others follow, in units a second.</param>
    public static void Entry(SceneObject food, float speed)
    {
        if (Camera.Showing(food.Layer) is not { } camera) return;

        var pieces = food.GetAllInTree<MeshRenderer>();
        float lowest = pieces.Min(static piece => piece.Object.Position.Y);
        var fall = new FallIntoPicture();
        foreach (var piece in pieces)
        {
            var place = piece.Object.Position;
            float seen = camera.WorldToViewport(place).Y, risen = camera.WorldToViewport(place + Vector3.UnitY).Y;
            float height = MathF.Max((AboveEdge - seen) / (risen - seen), 0);
            fall._pieces.Add((piece, height * Vector3.UnitY, ShortestFall + (place.Y - lowest) / speed));
        }
        food.Add(fall).Place();
    }

    protected override void OnUpdate()
    {
        _seconds += Time.Delta;
        if (!Place()) Remove();
    }

    bool Place()
    {
        bool isFalling = false;
        foreach (var (piece, from, seconds) in _pieces)
        {
            float share = MathF.Min(_seconds / seconds, 1);
            piece.Shift = (1 - share) * from;
            isFalling |= share < 1;
        }
        return isFalling;
    }
}
