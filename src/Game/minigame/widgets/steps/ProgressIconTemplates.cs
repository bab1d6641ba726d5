using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The row of <see cref="MG_ProgressIcon"/> and a picture for each step at the stove.</summary>
public sealed class ProgressIconTemplates : IContent
{
    const string Path = _Morvane_Folder.COM_PROP + nameof(MG_ProgressIcon);
    const float IconSize = 80, FrameSize = 102;

    static readonly Clip Breathe = Clip.Loop("Breathe", 0.8f).Scale("Picture", 1, 1.06f, 1);

    public static SceneObject Row => Widget.Load(Path);

    public void Register(Catalogue catalogue) => catalogue.Template(Path, BuildRow);

    static SceneObject BuildRow() => Ui.Group(null, "ProgressIcon").Add(new MG_ProgressIcon
    {
        m_resChild_Prefab = SceneObject.Template(() => Ui.Group(null, "Holder").Add<MG_ProgressIcon_Child>().Object),
        m_resChild_Container = WidgetArt.Template("Frame", WidgetArt.Badge("StepFrame", FrameSize, p =>
            p.Slab(Circle(50), Slabs.Title, lip: 5).Fill(Circle(41), Slabs.Cream.Face).Sunk(Circle(41))),
                MG_ProgressIcon.c_fScale),
        m_resChild_Start = Icon("Start", p => p.Picture("cooking", 72)),
        m_resChild_End = Icon("End", p => p.Picture("fork_and_knife_with_plate", 80)),
        m_resChild_Change = Icon("Flip", PaintFlip),
        m_resChild_MovePan = Icon("Shake", PaintShake),
        m_resChild_Push = Icon("Press", PaintPress),
        m_resChild_SauceIn = Icon("Sauce", PaintSauce),
        m_resChild_HeatControlMin = Heat(1),
        m_resChild_HeatControlLow = Heat(2),
        m_resChild_HeatControlNormal = Heat(3),
        m_resChild_HeatControlHigh = Heat(4),
        m_resChild_HeatControlMax = Heat(5),
    }).Object;

    static SceneObject Icon(string name, Action<Painter> paint) => SceneObject.Template(() =>
    {
        var sprite = WidgetArt.Badge($"Step{name}", IconSize, p => paint(p.Slab(Circle(50), Slabs.White, lip: 4)));
        var icon = WidgetArt.Shrunk(name, sprite, MG_ProgressIcon.c_fScale);
        icon.Animate(Breathe);
        return icon;
    });

    static SceneObject Heat(int level) => Icon($"Heat{level}", p => StoveArt.PaintHeat(p, level));

    static void PaintFlip(Painter p)
    {
        PaintPan(p, -22);
        p.At(-10, 8, () => StoveArt.PaintPatty(p, Palette.MeatDone), turn: 28, scale: 0.42f);
        var arc = Line(8, (25, -2), (27, 10), (24, 21), (16, 30), (6, 33));
        p.Fill(arc + Polygon((-8, 33), (6, 43), (6, 23)).Grown(2), Slabs.Primary.Face);
    }

    static void PaintShake(Painter p)
    {
        p.At(-14, 6, () => StoveArt.PaintPatty(p, Palette.MeatDone), scale: 0.36f);
        p.At(-12, 0, () => PaintPan(p, -8), scale: 0.8f);
        var head = Polygon((0, 29), (-10, 16), (10, 16)).Grown(2);
        p.Fill((Line(8, (0, -18), (0, 18)) + head + head.Scaled(1, -1)).At(26, 1), Slabs.Primary.Face);
    }

    static void PaintPress(Painter p)
    {
        p.At(0, -24, () => StoveArt.PaintPatty(p, Palette.MeatDone), scale: 0.58f);
        p.At(0, -9, () => StoveArt.PaintTurner(p), scale: 0.62f);
        p.Fill((Line(10, (0, 36), (0, 20)) + Polygon((0, 6), (-12, 20), (12, 20)).Grown(2)).At(-8, 0), Slabs.Primary.Face);
    }

    static void PaintSauce(Painter p)
    {
        p.At(8, 10, () => p
            .Fill(Polygon((-9, 18), (9, 18), (2, 38), (-2, 38)).Grown(2), Slabs.Fair.Face)
            .Slab(Box(30, 46, 10).At(0, -4), Slabs.Over, lip: 0, shadow: false)
            .Fill(Box(30, 16).At(0, -5), Slabs.Cream.Face), turn: 135);
        p.Fill(Drop(20).At(-22, -30), Palette.MeatDone);
    }

    static void PaintPan(Painter p, float y) => p
        .Fill(Line(8, (20, y + 3), (38, y + 9)), Slabs.Primary.Face)
        .Fill(Polygon((-32, y + 5), (20, y + 5), (14, y - 5), (-26, y - 5)).Grown(4), (Slabs.Violet.Bottom, Slabs.Violet.Lip));
}
