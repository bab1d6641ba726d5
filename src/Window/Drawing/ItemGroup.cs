namespace Kelu.Window;

/// <summary>Some of a camera's items that are drawn together, in their order.</summary>
internal sealed class ItemGroup
{
    public List<DrawItem> Solid { get; } = [];
    public List<DrawItem> Blended { get; } = [];
    public List<DrawItem> Casters { get; } = [];

    /// <summary>Where the first hole stands among the solid ones; -1 if there is none.</summary>
    int _hole = -1;

    public void Clear()
    {
        _hole = -1;
        Solid.Clear();
        Blended.Clear();
        Casters.Clear();
    }

    public void Add(DrawItem item)
    {
        if (!item.ShadowBox.IsEmpty) Casters.Add(item);
        if (item.Box.IsEmpty) return;
        if (item.IsHole && _hole < 0) _hole = Solid.Count;
        if (item.Opacity == Opacity.Solid) Solid.Add(item);
        else if (IsSparedByHoles(item)) Solid.Insert(_hole++, item);
        else Blended.Add(item);
    }

    // Such as the drawn eyes of who leans over the food: like the face below them, they come before the hole.
    bool IsSparedByHoles(DrawItem item) => _hole >= 0 && item.Opacity == Opacity.Blended && item.IsModel
        && item.Renderer.SortingOrder < Solid[_hole].Renderer.SortingOrder;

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
