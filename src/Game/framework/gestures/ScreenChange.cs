namespace Kelu.Game;

/// <summary>
/// What a change of the window's size does to the picture. Recognisers keep their places in pixels, and carry them over
/// with this so that a gesture stays on the thing it belongs to.
/// </summary>
public readonly struct ScreenChange(Vector2 before, Vector2 after)
{
    /// <summary>The cameras fill the height of a wide window, and show a picture of this shape in a narrow one.</summary>
    const float NarrowPictureHeight = 3f / 4;

    /// <summary>Whether the window has another size than <paramref name="known"/>, which is brought up to date.</summary>
    public static bool Since(ref Vector2 known, out ScreenChange change)
    {
        change = new ScreenChange(known, Screen.Size);
        bool changed = known != Screen.Size;
        known = Screen.Size;
        return changed;
    }

    public Vector2 Point(Vector2 point) => after / 2 + (point - before / 2) * (PictureHeight(after) / PictureHeight(before));

    public float Length(float length) => length * Math.Min(after.X, after.Y) / Math.Min(before.X, before.Y);

    /// <summary>
    /// Carries over a point kept in whole pixels. <paramref name="rest"/> holds what rounding cut off: a window that is
    /// dragged larger changes by too little each time to move a whole pixel.
    /// </summary>
    public void Move(ref int x, ref int y, ref Vector2 rest)
    {
        Vector2 exact = Point(new Vector2(x, y) + rest);
        x = (int)MathF.Round(exact.X);
        y = (int)MathF.Round(exact.Y);
        rest = exact - new Vector2(x, y);
    }

    /// <summary>Carries over a length kept in whole pixels, in the same way.</summary>
    public void Scale(ref int length, ref float rest)
    {
        float exact = Length(length + rest);
        length = (int)MathF.Round(exact);
        rest = exact - length;
    }

    static float PictureHeight(Vector2 size) => Math.Min(size.Y, size.X * NarrowPictureHeight);
}
