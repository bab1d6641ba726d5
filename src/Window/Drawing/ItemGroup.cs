namespace Kelu.Window;

/// <summary>Some of a camera's items that are drawn together, in their order.</summary>
internal sealed class ItemGroup
{
    public List<DrawItem> Solid { get; } = [];
    public List<DrawItem> Blended { get; } = [];
    public List<DrawItem> Casters { get; } = [];

    public void Clear()
    {
        Solid.Clear();
        Blended.Clear();
        Casters.Clear();
    }

    public void Add(DrawItem item)
    {
        if (!item.ShadowBox.IsEmpty) Casters.Add(item);
        if (!item.Box.IsEmpty) (item.Opacity == Opacity.Solid ? Solid : Blended).Add(item);
    }

    /// <summary>Takes everything that the list draws with depth.</summary>
    public void TakeAll(DrawList list)
    {
        Clear();
        foreach (var item in list.Solid) Add(item);
        foreach (var item in list.Unseen) Add(item);
        foreach (var item in list.Mingled) Add(item);
    }

    /// <summary>Takes what another group shows in a box.</summary>
    public void TakeWithin(ItemGroup other, PixelBox box)
    {
        Clear();
        foreach (var item in other.Solid)
            if (item.Box.Overlaps(box)) Solid.Add(item);
        foreach (var item in other.Blended)
            if (item.Box.Overlaps(box)) Blended.Add(item);
    }
}
