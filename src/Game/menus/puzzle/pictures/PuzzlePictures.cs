namespace Kelu.Game;

/// <summary>The pictures of the picture puzzle, by their numbers. <c>tools/make-puzzles</c> takes them.</summary>
static class PuzzlePictures
{
    /// <summary>How large a picture is seen on the puzzle board.</summary>
    public const float Side = 512;

    public static readonly string[] Names = ["kitchen", "restaurant", "sea", "fair", "winter", "feast"];

    public static Sprite Of(int picture) => Pictures.Sprite(NameOf(picture), Side);

    /// <summary>With round corners, and with edges that stay smooth when it sways.</summary>
    public static Sprite Small(int picture, float size) => Painter.Sprite("SmallPuzzle", size, size, p =>
        p.Inside(Figure.Box(size - 2, size - 2, 9), () => p.Picture(NameOf(picture), size)), picture);

    /// <summary>In a golden frame, as the store sells it.</summary>
    public static Sprite Framed(int picture, float size) => Painter.Sprite("FramedPuzzle", size, size, p =>
    {
        float side = 0.9f * size, rim = 0.06f * size;
        var inside = Figure.Box(side - 2 * rim, side - 2 * rim, rim);
        p.Slab(Figure.Box(side, side, 2.2f * rim), Slabs.Gold, lip: 4)
            .Inside(inside, () => p.Picture(NameOf(picture), side - 2 * rim))
            .Sunk(inside, depth: 2);
    }, picture);

    static string NameOf(int picture) => $"puzzles/{Names[picture]}";
}
