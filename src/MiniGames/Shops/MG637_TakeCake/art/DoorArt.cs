using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG637;

/// <summary>The doors of the showcase. Each has its colour and a sign of its own, by which its cake can be remembered.</summary>
static class DoorArt
{
    const float Rail = 30, Bevel = 5;

    static readonly Vector2 Size = Showcase.DoorSize;

    /// <summary>White, to be tinted.</summary>
    static readonly Ink Paint = (Color.White, Palette.Rgb(0xE9DDE8));

    static Figure[] Signs =>
    [
        Heart(48), Star(29).Grown(2), Circle(11).At(0, 12) + Circle(11).At(12, 0) + Circle(11).At(0, -12) + Circle(11).At(-12, 0),
        (Circle(25) - Circle(23).At(13, 8)).At(5, 0), Drop(54), Star(29, points: 12, waist: 0.7f),
    ];

    public static void Register(Catalogue catalogue) =>
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_2D_door_00_00, Build);

    /// <summary>Hangs a door in a compartment, with its hinges at the right, from where its own place counts.</summary>
    public static SceneObject Hang(SceneObject compartment, TOOL_DOOR_COLOR color)
    {
        var door = Tool_Common.Load(eRES_TOOL_COMMON.tool_2D_door_00_00)!.Copy(compartment).At(Size.X / 2, 0, -2);
        door.Get<tool_2D_door_00_00>()!.SetColor(color);
        Ui.Image(door, Painter.Sprite("DoorSign", 90, 90, p =>
            p.Slab(Signs[(int)color], Slabs.Cream, lip: 4), color), -Size.X / 2, 1);
        return door;
    }

    static void Build(SceneObject door)
    {
        door.Layer = Ui.Layer;
        float middle = (Size.Y - Rail) / 2;
        door.Add(new tool_2D_door_00_00
        {
            m_objDoorCenter = Part("Center", Size.Y, 0, static p => p.Fill(Box(Size.X, Size.Y, 14), Paint)),
            m_objDoorTop = Part("Top", Rail, middle, static p => p.Fill(Pill(Size.X - 12, Rail - 10), Paint)),
            m_objDoorBottom = Part("Bottom", Rail, -middle, static p => p.Fill(Pill(Size.X - 12, Rail - 10), Paint)),
        });
        Ui.Image(door, Painter.Sprite("DoorTrim", Size.X, Size.Y, Trim), -Size.X / 2);

        SceneObject Part(string name, float height, float y, Action<Painter> paint) =>
            Ui.Image(door, Painter.Sprite(name, Size.X, height, paint), -Size.X / 2, y).Object;
    }

    /// <summary>What has the same colour on all doors: light, shade, hinges and the knob.</summary>
    static void Trim(Painter p)
    {
        var (whole, panel) = (Box(Size.X, Size.Y, 14), Box(Size.X - 40, Size.Y - 62, 12));
        p.Shine(whole, 0.8f, inset: Bevel).Sunk(panel, depth: 4, strength: 0.22f)
            .Fill(panel.At(0, -2) - panel, Color.White.WithAlpha(0.5f))
            .Outline(whole.Grown(-1.5f), Palette.Shadow.WithAlpha(0.14f), 3);
        foreach (int side in (int[])[-1, 1]) p.Clay(Box(14, 20, 5).At(Size.X / 2 - 8, 44 * side), Palette.Brass);
        p.Soft(Circle(10).At(-Size.X / 2 + 21, -4), Palette.Shadow.WithAlpha(0.35f), blur: 3)
            .Clay(Circle(9.5f).At(-Size.X / 2 + 21, 0), Palette.Brass);
    }
}
