using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// The tap bar: a lane from the left edge to its target, with the button beside it, and the looks of its icons.
/// </summary>
public sealed class TapBarTemplates : IContent
{
    const float LaneLength = 1100, TroughHeight = 40, TargetSize = 92, ButtonSize = 100, IconSize = 66;

    static Sprite Lane => Painter.Sprite("TapLane", 4, 100, p =>
    {
        var trough = Box(200, TroughHeight);
        p.Slab(Box(200, TroughHeight + 16), Slabs.Cream).Fill(trough, Palette.Hollow).Sunk(trough, depth: 2);
    }) with { Size = new Vector2(LaneLength, 100), Pivot = new Vector2(1, 0.5f) };

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(MG_TapBar.TemplatePath, BuildBar);
        catalogue.Template(MG_TapBar.IconPath(0), () => BuildIcon("Sieve", PaintSieve));
    }

    // The rules enlarge the bar, so what it is made of is hung in at its seen size.
    static SceneObject BuildBar()
    {
        var bar = Ui.Group(null, nameof(MG_TapBar));
        var looks = Ui.Group(bar, "Looks", z: 2);
        looks.LocalScale = new Vector3(1 / MG_TapBar.ICON_SCALE, 1 / MG_TapBar.ICON_SCALE, 1);
        Ui.Image(looks, Lane);
        Ui.Image(looks, WidgetArt.Badge("TapTarget", TargetSize, p =>
            p.Slab(Circle(50), Slabs.Good, lip: 5).Fill(Circle(41), Slabs.Cream.Face).Sunk(Circle(41))
                .Picture("star", 46, alpha: 0.45f)
                // This one is to be seen while an icon covers the other.
                .Picture("star", 36, y: 49, shadow: true)));
        var button = Buttons.Of(looks, "TapButton", state => UiSprites.Button(ButtonSize, ButtonSize, Slabs.Primary, state),
            new Vector2(ButtonSize), x: (TargetSize + ButtonSize) / 2 + 14);
        Ui.Image(button.Content, Pictures.Shadowed("backhand_index_pointing_up", 62));
        return bar.Add(new MG_TapBar { SpriteButton = button.Staying() }).Object;
    }

    static SceneObject BuildIcon(string name, Action<Painter> paint)
    {
        var icon = Ui.Group(null, name);
        var sprite = WidgetArt.Badge($"Tap{name}", IconSize, p => paint(p.Slab(Circle(50), Slabs.White, lip: 4)));
        var picture = WidgetArt.Shrunk("Icon", sprite, MG_TapBar.ICON_SCALE, icon);
        picture.Animate(Clip.Loop("a00", 0.3f).Scale("Picture", 1, 1.2f, 1));
        return icon.Add(new MG_TapBar_Icon { m_objLinkedIcon = picture }).Object;
    }

    static void PaintSieve(Painter p)
    {
        var sieve = Pie(27, 180, 180).Grown(3).At(-4, 10);
        p.Fill(Oval(44, 30).At(-4, 13), Palette.Flour).Lip(Line(9, (24, 9), (40, 9)), Slabs.Primary.Lip, 3)
            .Fill(Line(9, (24, 9), (40, 9)), Slabs.Primary.Face).Lip(sieve, Slabs.Silver.Lip, 4).Fill(sieve, Slabs.Silver.Face);
        foreach (var (x, y) in new[] { (-18, -26), (-4, -28), (10, -26), (-11, -37), (3, -38) })
            p.Fill(Circle(4).At(x, y), Palette.Flour.Darker(0.15f));
    }
}
