/*
 * Turns a sprite into textured quads in its object's space, in one of three ways that AddQuads
 * picks from the fill, border and ends. The plain case is one quad over Area. Borders, ends and
 * straight fills cut both axes into three slices, crop them and add up to nine quads, while round
 * fills fan triangles round the centre. All of these measure from Area, and flipping happens only
 * in the transform, so a fill's direction is mirrored along with the picture.
 */
namespace Kelu.Engine;

/// <summary>From where a partly filled sprite grows. The round fills start at twelve o'clock.</summary>
public enum SpriteFill
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    Clockwise,
    CounterClockwise,
}

/// <summary>Shows a sprite: whole, stretched between its borders, or partly filled for gauges and clocks.</summary>
public sealed class SpriteRenderer : QuadRenderer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>The size in units, if not the sprite's own. The sprite's border keeps its thickness.</summary>
    public Vector2? Size { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public SpriteFill Fill { get; set; }

    /// <summary>The share of the sprite that shows, from 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>The rectangle that the whole sprite covers in its object's space, before flipping.</summary>
    public Rect Area
    {
        // The pivot is the share of the size that lies on the object's origin: size (2, 4) with
        // pivot (0.5, 0) gives X = -1 and Y = 0. Without a sprite the rectangle is empty, even if
        // Size is set.
        get
        {
            if (Sprite is null)
                return default;
            Vector2 size = Size ?? Sprite.Size;
            return new Rect(-Sprite.Pivot.X * size.X, -Sprite.Pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>
    /// Worked out from the whole area without collecting quads, so a partly filled sprite keeps its
    /// full box. It needs the same Flip as AddQuads, or the box of a flipped sprite with an
    /// off-centre pivot would lie on the wrong side.
    /// </summary>
    public override Bounds Bounds
    {
        get
        {
            Rect area = Area;
            Bounds box = Bounds.Between(new Vector3(area.X, area.Y, 0),
                new Vector3(area.X + area.Width, area.Y + area.Height, 0));
            return box.Transformed(Flip * Object.Matrix);
        }
    }

    Matrix4x4 Flip => Matrix4x4.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1, 1);

    public override void AddQuads(QuadList quads)
    {
        if (Sprite is null || FillAmount <= 0)
            return;
        // Flip stands on the left so that it acts first, in the object's space, and mirrors about
        // the pivot rather than the world's origin.
        if (FlipX || FlipY)
            quads.Transform = Flip * quads.Transform;

        if (FillAmount < 1 && Fill is SpriteFill.Clockwise or SpriteFill.CounterClockwise)
            AddPie(quads, Sprite);
        else if (FillAmount < 1 || Sprite.Border != default || Sprite.Ends != default)
            AddSlices(quads, Sprite);
        else
            quads.Add(Sprite.Texture, Area, Sprite.Uv, Color);
    }

    void AddSlices(QuadList quads, Sprite sprite)
    {
        Rect area = Area;
        Rect uv = sprite.Uv;
        SpriteBorder border = sprite.Border;
        Span<Slice> columns = stackalloc Slice[3];
        Span<Slice> rows = stackalloc Slice[3];
        var across = new Slice(area.X, area.Width, uv.X, uv.Width);
        // Ends take the place of the left and right borders; the rows use the border either way.
        if (sprite.Ends == default)
            across.Split(border.Left, border.Right, sprite.Size.X, columns);
        else
            across.SplitEnds(sprite.Ends.Shown, sprite.Ends.Painted, columns);
        new Slice(area.Y, area.Height, uv.Y, uv.Height).Split(border.Bottom, border.Top, sprite.Size.Y, rows);
        Crop(columns, area.X, area.Width, SpriteFill.FromLeft, SpriteFill.FromRight);
        Crop(rows, area.Y, area.Height, SpriteFill.FromBottom, SpriteFill.FromTop);
        foreach (Slice row in rows)
        {
            foreach (Slice column in columns)
            {
                if (row.Length <= 0 || column.Length <= 0)
                    continue;
                quads.Add(sprite.Texture, new Rect(column.Start, row.Start, column.Length, row.Length),
                    new Rect(column.UvStart, row.UvStart, column.UvLength, row.UvLength), Color);
            }
        }
    }

    void Crop(Span<Slice> slices, float start, float length, SpriteFill fromStart, SpriteFill fromEnd)
    {
        if (Fill != fromStart && Fill != fromEnd)
            return;
        // With FillAmount 0.25 and FromRight, a start of -1 and a length of 2 show 0.5 units, from
        // 0.5 to 1.
        float shown = length * Math.Min(FillAmount, 1);
        float from = Fill == fromStart ? start : start + length - shown;
        foreach (ref Slice slice in slices)
            slice = slice.Within(from, from + shown);
    }

    // One triangle for each eighth of the turn, so that none has to bend round a corner.
    void AddPie(QuadList quads, Sprite sprite)
    {
        QuadCorner centre = PieCorner(sprite, Vector2.Zero);
        for (float turn = 0; turn < FillAmount; turn += 0.125f)
        {
            QuadCorner end = PieCorner(sprite, Rim(Math.Min(turn + 0.125f, FillAmount)));
            // The last corner is given twice, which folds the quad into a triangle.
            quads.Add(sprite.Texture, centre, PieCorner(sprite, Rim(turn)), end, end);
        }
    }

    Vector2 Rim(float turn)
    {
        (float x, float y) = MathF.SinCos(turn * MathF.Tau);
        // Dividing by the larger coordinate moves the point from the circle to the edge of a
        // square with side 1: an eighth of a turn, (0.71, 0.71), becomes the corner (0.5, 0.5).
        return new Vector2(Fill == SpriteFill.Clockwise ? x : -x, y) / (2 * Math.Max(Math.Abs(x), Math.Abs(y)));
    }

    QuadCorner PieCorner(Sprite sprite, Vector2 fromCentre)
    {
        Vector2 share = fromCentre + new Vector2(0.5f);
        Rect area = Area;
        Rect uv = sprite.Uv;
        return new QuadCorner(new Vector3(area.X + share.X * area.Width, area.Y + share.Y * area.Height, 0),
            new Vector2(uv.X + share.X * uv.Width, uv.Y + share.Y * uv.Height), Color);
    }

    /// <summary>A stretch along one axis with the stretch of the texture that it shows.</summary>
    readonly record struct Slice(float Start, float Length, float UvStart, float UvLength)
    {
        public void Split(float first, float last, float naturalLength, Span<Slice> into)
        {
            // Borders too long for the stretch shrink together: 2 and 2 in a length of 3 give
            // 0.75, so each takes 1.5 and the middle nothing. Their texture shares are not
            // squeezed, so the whole border still shows, only narrower.
            float squeeze = first + last > Length ? Length / (first + last) : 1;
            float uvFirst = UvLength * first / naturalLength;
            float uvLast = UvLength * last / naturalLength;
            Split(first * squeeze, last * squeeze, uvFirst, uvLast, into);
        }

        public void SplitEnds(float share, float uvShare, Span<Slice> into) =>
            Split(share * Length, share * Length, uvShare * UvLength, uvShare * UvLength, into);

        void Split(float first, float last, float uvFirst, float uvLast, Span<Slice> into)
        {
            into[0] = new Slice(Start, first, UvStart, uvFirst);
            into[1] = new Slice(Start + first, Length - first - last, UvStart + uvFirst, UvLength - uvFirst - uvLast);
            into[2] = new Slice(Start + Length - last, last, UvStart + UvLength - uvLast, uvLast);
        }

        public Slice Within(float from, float to)
        {
            from = Math.Max(from, Start);
            to = Math.Min(to, Start + Length);
            // This also keeps a slice of length 0 from the division below. The default slice has
            // length 0, which AddSlices skips.
            if (to <= from)
                return default;
            float uvPerUnit = UvLength / Length;
            return new Slice(from, to - from, UvStart + (from - Start) * uvPerUnit, (to - from) * uvPerUnit);
        }
    }
}
