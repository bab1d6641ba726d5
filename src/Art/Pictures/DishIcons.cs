namespace Kelu.Art;

/// <summary>Small pictures of dishes and of what is done to them. The dishes that the picture set lacks are painted here.</summary>
public static class DishIcons
{
    const float Size = 84;
    const float Room = Size + 20;

    static readonly SlabColors Browned = new(Palette.Rgb(0xC47A48), Palette.MeatDone, Palette.MeatDoneSpots);
    static readonly SlabColors Golden = new(Palette.Rgb(0xFFE477), Palette.Rgb(0xFFC93F), Palette.Rgb(0xEE9F2E));
    static readonly SlabColors Crumbed = new(Palette.Rgb(0xF7BC5C), Palette.Rgb(0xE8973A), Palette.Rgb(0xC4712C));
    static readonly SlabColors China = new(Color.White, Palette.Rgb(0xF3ECFB), Palette.Rgb(0xB9A6DA));
    static readonly Ink Gravy = (Palette.Rgb(0x9C4A2E), Palette.Rgb(0x7A3324));

    /// <summary>A picture of the set, perhaps with a smaller one at its lower right.</summary>
    public static Sprite Of(string subject, string? hint = null) => hint is null
        ? Pictures.Shadowed(subject, Size)
        : Painter.Sprite($"{subject}+{hint}", Room, Room, p => p
            .Picture(subject, Size * 0.92f, -5, 4, shadow: true)
            .Picture(hint, Size * 0.48f, 24, -21, shadow: true));

    public static Sprite HamburgerSteak => Plated("HamburgerSteak", p => p
        .Picture("broccoli", 27, 24, 14)
        .At(-6, 0, () => Patty(p))
        .Picture("tomato", 20, 28, -8));

    public static Sprite LocoMoco => Plated("LocoMoco", p => p
        .At(0, -2, () => Patty(p))
        .Slab(Figure.Oval(38, 22).At(2, 14), China, lip: 2, shadow: false)
        .Slab(Figure.Oval(17, 12).At(3, 17), Golden, lip: 2, shadow: false));

    public static Sprite Omelette => Plated("Omelette", p => p
        .Slab(Figure.Oval(68, 34).Turned(8).At(0, 4), Golden, lip: 5)
        .Fill(Figure.Line(5, (-16, 2), (-9, 12), (-2, 1), (5, 13), (13, 4)), Palette.Tomato)
        .Picture("cheese_wedge", 28, 26, -14));

    public static Sprite OmeletteRice => Plated("OmeletteRice", p => p
        .Slab(Figure.Oval(68, 40).At(0, 5), Golden, lip: 5)
        .Fill(Figure.Circle(3.5f).At(-11, 11) + Figure.Circle(3.5f).At(11, 11) + Figure.Arc(11, 205, 130, 4).At(0, 7), Palette.Tomato)
        .Picture("broccoli", 24, 29, -12));

    public static Sprite CabbageRolls => Plated("CabbageRolls", p =>
    {
        p.Fill(Figure.Oval(68, 38).At(0, -4), (Palette.Soup, Palette.Tomato));
        foreach (var (x, y) in new[] { (-6f, 11f), (7f, -4f) })
            p.At(x, y, () => p
                .Slab(Figure.Pill(48, 22), Palette.Leaf, lip: 4)
                .Fill(Figure.Line(2.5f, (-9, 8), (-6, -8)) + Figure.Line(2.5f, (6, 8), (9, -8)), Palette.PaleLeaf), turn: 12);
    });

    public static Sprite Cutlet => Plated("Cutlet", p =>
    {
        p.Picture("leafy_green", 36, -18, 16, turn: 30);
        for (int slice = 0; slice < 4; slice++)
            p.Slab(Figure.Box(14, slice is 0 or 3 ? 27 : 35, 6).Turned(-12).At(slice * 14.5f - 21, 1), Crumbed, lip: 4, shadow: false);
        p.Fill(Figure.Line(3.5f, (-22, 3), (-8, 8), (6, 0), (22, 5)), Gravy).Picture("lemon", 22, 28, -15);
    });

    public static Sprite Lasagne => Plated("Lasagne", p =>
    {
        for (int layer = 0; layer < 4; layer++)
            p.Slab(Figure.Box(54, 24, 7).At(0, layer * 7 - 6), layer % 2 == 0 ? Palette.Tomato : Golden, lip: 2, shadow: layer == 0);
        p.Soft(Figure.Oval(12, 6).At(-13, 13) + Figure.Oval(9, 5).At(14, 19), Crumbed.Bottom, blur: 1).Picture("herb", 22, 2, 22);
    });

    static void Patty(Painter p) => p
        .Slab(Figure.Oval(54, 34).At(0, 4), Browned, lip: 8)
        .Fill(Figure.Oval(36, 17).At(0, 7) + Figure.Pill(8, 17).At(-8, -3) + Figure.Pill(7, 12).At(7, -1), Gravy)
        .Soft(Figure.Oval(13, 4).Turned(10).At(-6, 10), Color.White.WithAlpha(0.55f), blur: 1);

    static Sprite Plated(string name, Action<Painter> paintFood) => Painter.Sprite(name, Room, Room, p =>
    {
        p.Slab(Figure.Oval(92, 62).At(0, -3), China, lip: 5).Sunk(Figure.Oval(72, 44).At(0, -4), depth: 2, strength: 0.14f);
        paintFood(p);
    });
}
