namespace Kelu.Window;

/// <summary>A few boxes that don't overlap and together cover all that were added.</summary>
internal sealed class BoxSet
{
    /// <summary>Two boxes become one if that wastes fewer pixels than a further box is worth.</summary>
    const int PixelsWorthABox = 4000;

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

    public void Add(PixelBox box)
    {
        if (box.IsEmpty) return;
        for (int i = Boxes.Count - 1; i >= 0; i--)
        {
            var both = box.Union(Boxes[i]);
            if (!box.Overlaps(Boxes[i]) && both.Area > box.Area + Boxes[i].Area + PixelsWorthABox) continue;
            Boxes.RemoveAt(i);
            box = both;
            i = Boxes.Count;
        }
        Boxes.Add(box);
    }
}
