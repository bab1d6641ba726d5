namespace Kelu.Game;

/// <summary>
/// The pictures of the picture puzzle: six places of the game, each with a light and colours of its own. They are full to the
/// edges, so that every tile can be told from the others.
/// </summary>
static class PuzzlePictures
{
    /// <summary>How large a picture is seen on the puzzle board.</summary>
    public const float Side = 512;

    /// <summary>How large it is seen on a thumbnail.</summary>
    public const float SmallSide = 150;

    static readonly View[] All =
    [
        new(CookingTogether.Build, new(0, 19.5f, 0), Pitch: 13, Width: 68),
        new(FullHouse.Build, new(0, 9, -3), Pitch: 32, Width: 76),
        new(AnglersDream.Build, Vector3.Zero, Pitch: 0, Width: 100),
        new(FairAtSunset.Build, new(0, 20, 0), Pitch: 13, Width: 80),
        new(WinterNight.Build, new(0, 22, 0), Pitch: 11, Width: 72),
        new(Feast.Build, new(0, 0, 0), Pitch: 62, Width: 94),
    ];

    public static int Count => All.Length;

    public static Sprite Of(int picture) => Take(picture, Side);

    public static Sprite Small(int picture) => Take(picture, SmallSide);

    /// <summary>In a golden frame, as the store sells it.</summary>
    public static Sprite Framed(int picture, float size) => Take(picture, size, Slabs.Gold);

    static Sprite Take(int picture, float side, SlabColors? frame = null)
    {
        var view = All[picture];
        return Photos.View($"Puzzle{picture}", side, view.Build, view.Target, view.Pitch, view.Width, frame);
    }

    sealed record View(Action<SceneObject> Build, Vector3 Target, float Pitch, float Width) : IShared;
}
