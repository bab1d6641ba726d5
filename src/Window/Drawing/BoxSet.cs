namespace Kelu.Window;

/// <summary>A few boxes that don't overlap and together cover all that were added.</summary>
internal sealed class BoxSet
{
    /// <summary>Two boxes become one if that wastes fewer pixels than a further box is worth.</summary>
    const int PixelsWorthABox = 4000;

    /// <summary>
    /// So do two that overlap, unless that wastes more than this and there are few boxes: then the new one is cut into those
    /// pieces that lie beside the other.
    /// </summary>
    const int PixelsWorthCutting = 10 * PixelsWorthABox, FewBoxes = 5;

    public List<PixelBox> Boxes { get; } = [];

    public bool IsEmpty => Boxes.Count == 0;

    public int Area
    {
        get
        {
            int area = 0;
            foreach (var box in Boxes) area += box.Area;
            return area;
        }
    }

    public void Clear() => Boxes.Clear();

    public void Add(PixelBox box) => Add(box, mayCut: true);

    void Add(PixelBox box, bool mayCut)
    {
        if (box.IsEmpty) return;
        for (int i = Boxes.Count - 1; i >= 0; i--)
        {
            var other = Boxes[i];
            var both = box.Union(other);
            int wasted = both.Area - box.Area - other.Area + box.Within(other).Area;
            bool overlap = box.Overlaps(other);
            if (!overlap && wasted > PixelsWorthABox) continue;
            if (overlap && wasted > PixelsWorthCutting && mayCut && Boxes.Count < FewBoxes)
            {
                AddAround(other, box);
                return;
            }
            Boxes.RemoveAt(i);
            box = both;
            i = Boxes.Count;
        }
        Boxes.Add(box);
    }

    void AddAround(PixelBox other, PixelBox box)
    {
        var beside = box with { Bottom = Math.Max(box.Bottom, other.Bottom), Top = Math.Min(box.Top, other.Top) };
        Add(box with { Top = other.Bottom }, mayCut: false);
        Add(box with { Bottom = other.Top }, mayCut: false);
        Add(beside with { Right = other.Left }, mayCut: false);
        Add(beside with { Left = other.Right }, mayCut: false);
    }
}
