/*
 * Builds the command bar's objects in code and registers the bar as one template. BuildBar lays
 * out the lane, the point and the locator, and gives MG_CommandBar a template for the icon with
 * its tail and one for each command's picture. The bar later joins an icon and a picture for each
 * command appended to it. MG_CommandIcon drives the tail's clip and the pictures' Missed
 * parameter, so the clips here must keep to what it expects.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The command bar, which lies across the whole top of the screen, and a picture for each command.</summary>
public sealed class CommandBarTemplates : IContent
{
    const float LaneWidth = 1600, TroughHeight = 46, TailWidth = 30, PictureSize = 62, PointSize = 86;

    /// <summary>Where commands arrive, clear of the clock's corner, and the lane's middle above the bar's origin.</summary>
    const float PointX = -300, LaneY = -20, PictureDrop = 39;

    /// <summary>
    /// Indexed by MG_CommandIcon.TailLook, so the order must stay NonActive, Active, Executed,
    /// Miss; Slabs.Gold at 2, for instance, shows for Executed.
    /// </summary>
    static readonly SlabColors[] TailColors = [Slabs.Low, Slabs.Good, Slabs.Gold, Slabs.Over];

    // A blow, and it is gone.
    static readonly AnimationController PictureClips = new AnimationController(
        Clip.Loop("a00", 0.8f).Scale("Picture", 1, 1.06f, 1).Show("Cross", false),
        Clip.Once("Missed", 0.7f).Show("Cross", true).Fade("Picture", 1, (0.45f, 1), 0).Fade("Cross", 1, (0.45f, 1), 0)
            .Stretch("Picture", Vector3.One, (0.03f, new(0.8f, 1.2f, 1)), (0.1f, new(1.2f, 0.8f, 1)), (0.17f, new(0.8f, 1.2f, 1)),
                (0.23f, new(1.1f, 0.9f, 1)), (0.3f, new(0.9f, 1.1f, 1)), (0.45f, Vector3.One)))
        .When(MG_CommandIcon.MissedParameter, true, "Missed");

    public void Register(Catalogue catalogue) =>
        catalogue.Template($"{_Qv_Folder.METER}{eMeterNo.MG_CommandBar}", BuildBar);

    static SceneObject BuildBar()
    {
        var bar = Ui.Group(null, nameof(MG_CommandBar));
        var lane = Ui.Group(bar, "Lane", y: LaneY, z: 5).Add(new SpriteRenderer { Sprite = Lane });
        var point = Ui.Group(bar, "Point", PointX, LaneY, z: 0.5f);
        Ui.Image(point, WidgetArt.Badge("CommandPoint", PointSize, p =>
            p.Slab(Circle(50), Slabs.Title, lip: 5).Fill(Circle(40), Slabs.Cream.Face).Sunk(Circle(40))));
        // The locator shares the point's x, so an icon at local x 0 has arrived. PictureDrop
        // undoes the icon's -24 and the picture's -15: -20 + 39 - 24 - 15 = -20, the lane's middle
        // again.
        return bar.Add(new MG_CommandBar
        {
            pBase = lane.Object,
            pPoint = point,
            pLocator = Ui.Group(bar, "Locator", PointX, LaneY + PictureDrop),
            m_resIconCommand_Base = SceneObject.Template(BuildIcon),
            m_resIconCommand_FireMin = Fire(1),
            m_resIconCommand_FireNor = Fire(3),
            m_resIconCommand_FireMax = Fire(5),
            m_resIconCommand_Stir = Picture("Stir", PaintStir),
            m_resIconCommand_Enter = Picture("Enter", PaintEnter),
            m_resIconCommand_End = Picture("End", p => p.Picture("fork_and_knife_with_plate", 80)),
        }).Object;
    }

    // Painted as a narrow strip, since it looks the same all along.
    static Sprite Lane => Painter.Sprite("CommandLane", 4, 110, p =>
    {
        // The boxes are 200 wide on a strip of 4, so their side edges fall outside it and
        // stretching to LaneWidth distorts nothing.
        var trough = Box(200, TroughHeight);
        // Up to the window's edge, or what it covers would show above it.
        p.Slab(Box(200, TroughHeight + 16) + Box(200, 50).At(0, 30), Slabs.Cream).Fill(trough, Palette.Hollow).Sunk(trough, depth: 2);
    }) with { Size = new Vector2(LaneWidth, 110) };

    /// <summary>
    /// The pivot at the left end lets the tail reach to the right of the icon's origin. The side
    /// borders of 15 cover the pill's round ends, so that they keep their shape at another width.
    /// </summary>
    static Sprite Tail(SlabColors colors) => Painter.Sprite("CommandTail", 100, TailWidth + 8, p =>
    {
        var tail = Pill(100, TailWidth);
        p.Lip(tail, colors.Lip, 3).Fill(tail, colors.Face).Shine(tail);
    }, colors) with
    {
        Pivot = new Vector2(0, 0.5f),
        Border = new SpriteBorder(TailWidth / 2, 0, TailWidth / 2, 0),
    };

    static SceneObject BuildIcon()
    {
        var icon = Ui.Group(null, nameof(MG_CommandIcon));
        var tail = Ui.Image(icon, Tail(TailColors[0]), y: MG_CommandIcon.PictureY, name: "Tail").Object;
        // One second for each colour, so that a time in the clip serves as an index.
        tail.Animate(Clip.Once("a00", TailColors.Length)
            .Sprites("", Tail(TailColors[0]), (1, Tail(TailColors[1])), (2, Tail(TailColors[2])), (3, Tail(TailColors[3]))));
        // The clip must not run by itself; ShowTail jumps to the second it wants.
        tail.Get<Animator>()!.Speed = 0;
        return icon.Add(new MG_CommandIcon { m_objLinkedIconBar = tail }).Object;
    }

    static SceneObject Picture(string name, Action<Painter> paint, object? variant = null) => SceneObject.Template(() =>
    {
        var picture = Ui.Group(null, name);
        Ui.Image(picture,
            WidgetArt.Badge($"Command{name}", PictureSize, p => paint(p.Slab(Circle(50), Slabs.White, lip: 4)), variant),
            name: "Picture");
        // Hidden until the Missed clip shows it; PictureClips finds both children by name.
        Ui.Image(picture, Symbols.Sticker(Symbol.Close, PictureSize * 0.8f), name: "Cross").Object.Active = false;
        picture.Animate(PictureClips);
        return picture;
    });

    static SceneObject Fire(int level) => Picture($"Fire{level}", p => StoveArt.PaintHeat(p, level), level);

    static void PaintStir(Painter p)
    {
        p.Picture("spoon", 58, x: 2, y: 6);
        // The head is flipped before it is moved: its tip goes from (30, 6) to (30, -6) and then
        // to (29, -14).
        p.Fill(Arc(33, 150, 200, 9) + Polygon((30, 6), (42, -8), (18, -8)).Grown(2).Scaled(1, -1).At(-1, -8), Slabs.Primary.Face);
    }

    static void PaintEnter(Painter p)
    {
        p.Picture("pot_of_food", 62, y: -13);
        p.Fill(Line(10, (0, 41), (0, 26)) + Polygon((0, 10), (-14, 25), (14, 25)).Grown(2), Slabs.Primary.Face);
    }
}
