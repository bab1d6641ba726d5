namespace Kelu.Window;

/// <summary>A rectangle of whole pixels, counted from the bottom left. Right and top lie just outside it.</summary>
internal readonly record struct PixelBox(int Left, int Bottom, int Right, int Top)
{
    public PixelBox(int width, int height) : this(0, 0, width, height) { }

    public int Width => Math.Max(Right - Left, 0);
    public int Height => Math.Max(Top - Bottom, 0);
    public int Area => Width * Height;
    public Vector2 Size => new(Width, Height);
    public bool IsEmpty => Right <= Left || Top <= Bottom;

    /// <summary>The pixels nearest to a share of this box, which starts at the origin.</summary>
    public PixelBox Part(Rect share)
    {
        var min = Vector2.Round(share.Min * Size);
        var max = Vector2.Round(share.Max * Size);
        return new((int)min.X, (int)min.Y, (int)max.X, (int)max.Y);
    }

    /// <summary>This box as a share of one that starts at the origin.</summary>
    public Rect ShareOf(PixelBox whole) =>
        Rect.Between(new Vector2(Left, Bottom) / whole.Size, new Vector2(Right, Top) / whole.Size);

    public bool Overlaps(in PixelBox other) =>
        Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;

    public PixelBox Within(in PixelBox other) =>
        new(Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    public PixelBox Union(in PixelBox other) => IsEmpty ? other : other.IsEmpty ? this
        : new(Math.Min(Left, other.Left), Math.Min(Bottom, other.Bottom), Math.Max(Right, other.Right), Math.Max(Top, other.Top));

    public PixelBox Grown(int pixels) => new(Left - pixels, Bottom - pixels, Right + pixels, Top + pixels);

    public PixelBox Times(int factor) => new(Left * factor, Bottom * factor, Right * factor, Top * factor);
}
