using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG665;

/// <summary>A little fox at its telescope, and an owl who is up at night anyway. They look where the player looks.</summary>
sealed class Stargazers : Component
{
    static readonly Color Fur = Palette.Rgb(0xFF9A55), Cream = Palette.Rgb(0xFFF3E2), Feathers = Palette.Rgb(0xB98BD9);
    static readonly Color Scarf = Palette.Rgb(0x5CC9C0);

    LivingFigure _fox = null!, _owl = null!;

    public static Stargazers Build(SceneObject parent)
    {
        var gazers = Ui.Group(parent, "Stargazers", z: 299);
        return gazers.Add(new Stargazers
        {
            _fox = Put("Fox", FoxBody, FoxHead, new(-80, -271), 0.78f, Mood.Dreamy).WithTail(Tail, 26, 12)
                .WithNose(Palette.Rgb(0x6B3550)),
            _owl = Put("Owl", OwlBody, OwlHead, new(212, -272), 0.74f, Mood.Happy),
        });

        LivingFigure Put(string name, Sprite body, Sprite head, Vector2 place, float size, Mood mood) =>
            LivingFigure.Build(gazers, name, body, height: 32, head, neck: new(0, 54), face: new(0, 26), mood: mood)
                .StandAt(place, size);
    }

    public void Watch(Vector3 place) => _fox.Face.LooksAt = _owl.Face.LooksAt = place;

    public void Cheer()
    {
        _fox.Do(Gesture.Cheer, Mood.Laughing, 1.2f);
        _owl.Do(Gesture.Cheer, Mood.Proud, 1.2f);
    }

    /// <summary>That was no dream of the fox's.</summary>
    public void Wonder()
    {
        _fox.Do(Gesture.Refuse, Mood.Surprised, 1.8f);
        _owl.Do(Gesture.Startle, Mood.Surprised, 1.4f);
    }

    static Sprite FoxBody => Painter.Sprite("FoxBody", 120, 110, p =>
    {
        Shade(p);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(30, 17).At(18 * side, -26), Fur.Darker(0.35f));
        p.Clay(Oval(66, 72).At(0, 4), Fur).Fill(Oval(36, 44).At(0, -4), Cream);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(15, 32).Turned(-24 * side).At(24 * side, 4), Fur.Darker(0.12f));
        p.Clay(Box(58, 17, 8).At(0, 31), Scarf).Clay(Box(15, 34, 6).Turned(8).At(17, 14), Scarf);
    }, pixelsPerUnit: 3);

    static Sprite FoxHead => Painter.Sprite("FoxHead", 150, 140, p =>
    {
        foreach (int side in (int[])[-1, 1])
            p.Clay(Polygon((14 * side, 18), (46 * side, 10), (42 * side, 54)).Grown(6), Fur)
                .Fill(Polygon((24 * side, 20), (40 * side, 16), (38 * side, 42)).Grown(2), Palette.Rgb(0x7A4A5E));
        p.Clay(Oval(104, 78), Fur);
        p.Inside(Oval(104, 78), () =>
        {
            foreach (int side in (int[])[-1, 1]) p.Fill(Oval(58, 46).At(30 * side, -25), Cream);
        });
        p.Cheeks(34, -12, width: 16);
    }, pixelsPerUnit: 3);

    static Sprite Tail => Painter.Sprite("FoxTail", 130, 130, p =>
    {
        var tail = Curve("M0 0 C24 -14 58 2 56 34 C55 48 46 56 40 58 C42 40 22 26 0 14Z").Grown(3);
        p.Clay(tail, Fur).Inside(tail, () => p.Fill(Oval(50, 30).Turned(-24).At(50, 58), Cream));
    }, pixelsPerUnit: 3);

    static Sprite OwlBody => Painter.Sprite("OwlBody", 120, 110, p =>
    {
        Shade(p);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(20, 12).At(14 * side, -31), Palette.Tangerine);
        p.Clay(Oval(82, 82).At(0, 8), Feathers).Fill(Oval(50, 54).At(0, 0), Cream);
        foreach (var (x, y) in ((float, float)[])[(-15, 4), (0, 4), (15, 4), (-7.5f, -9), (7.5f, -9)])
            p.Pen(Curve("M-6 2 Q0 -5 6 2").At(x, y), Feathers.Lighter(0.2f), 3);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(22, 52).Turned(12 * side).At(38 * side, 8), Feathers.Darker(0.2f));
    }, pixelsPerUnit: 3);

    static Sprite OwlHead => Painter.Sprite("OwlHead", 150, 130, p =>
    {
        foreach (int side in (int[])[-1, 1])
            p.Clay(Polygon((22 * side, 22), (44 * side, 16), (46 * side, 46)).Grown(5), Feathers);
        p.Clay(Oval(100, 76), Feathers);
        foreach (int side in (int[])[-1, 1]) p.Fill(Circle(22).At(17 * side, 0), Cream);
        p.Clay(Polygon((-7, -4), (7, -4), (0, -15)).Grown(2), Palette.Tangerine);
    }, pixelsPerUnit: 3);

    static void Shade(Painter p) => p.Soft(Oval(92, 18).At(3, -34), Palette.Rgb(0x1F3F5E).WithAlpha(0.4f), blur: 4);
}
