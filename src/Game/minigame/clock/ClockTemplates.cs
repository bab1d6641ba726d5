/*
 * Builds the game clock and supplies the pictures for its designs. Clock puts a MoveClock, which
 * moves the face, beside a TimeSystem, which on starting loads the body and needle of the player's
 * design. It finds them by TimeSystem.PicturePath, the same method that names them in
 * RegisterDesign, so the two stay matched. PaintBody draws the case for the clock, for the picture
 * to choose from and for the time won back.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The looks of the game clock, in all its designs, and of the time that is won back.</summary>
public sealed class ClockTemplates : IContent
{
    const float Radius = 46;

    /// <summary>By colour number: six to choose from, then one for each season.</summary>
    static readonly (SlabColors Ring, SlabColors Crown)[] Designs =
    [
        (Slabs.Title, Slabs.Gold), (Slabs.Low, Slabs.Pink), (Slabs.Good, Slabs.Gold), (Slabs.Fair, Slabs.Low),
        (Slabs.Pink, Slabs.Violet), (Slabs.Violet, Slabs.Primary), (Slabs.Primary, Slabs.Violet), (Slabs.Over, Slabs.Good),
        (Slabs.Gold, Slabs.Over), (Slabs.Bronze, Slabs.Pink), (Slabs.Pink, Slabs.Good), (Slabs.Over, Slabs.Pink),
        (Slabs.Silver, Slabs.Low), (Slabs.Low, Slabs.Over),
    ];

    /// <summary>A clock on the last 2D layer. It is hidden until <see cref="TimeSystem"/> is told to show it.</summary>
    public static TimeSystem Clock(SceneObject? parent)
    {
        var clock = LastLayer.Group("Clock", parent);
        var look = Ui.Clock(LastLayer.Facing(clock), radius: Radius);
        clock.Add(new MoveClock { Face = look, p_crFontText = FontTextTemplates.Common });
        return clock.Add(new TimeSystem { Body = look.Object.Get<SpriteRenderer>()!, Needle = look.Hand.Get<SpriteRenderer>()! });
    }

    /// <summary>The whole clock in one of its designs, to be chosen.</summary>
    public static Sprite Picture(int design, float size) => Painter.Sprite("Clock", 1.25f * size, 1.25f * size, p =>
    {
        var (ring, crown) = Designs[design];
        // Drawn at Radius and then scaled by size / 115, so the dial is 0.8 of the size across at
        // any size. The pie's 120 degrees and the hand's turn of -120 belong together.
        p.At(0, -0.04f * size, () => PaintBody(p, Radius, ring, crown)
            .Fill(Pie(0.68f * Radius, 0, 120), Slabs.Good.Face)
            .Fill(Pill(5, 0.62f * Radius).At(0, 0.28f * Radius).Turned(-120) + Circle(5), Palette.TextViolet),
            scale: size / (2.5f * Radius));
    }, design);

    public void Register(Catalogue catalogue)
    {
        // The index becomes the design's number in the path: design 3 has its body under
        // "clock_03_00" and its needle under "clock_03_10".
        for (int number = 0; number < Designs.Length; number++) RegisterDesign(catalogue, number, Designs[number]);
        // The dojo's clock has a number of its own outside the table, and TimeSystem asks for it
        // in that mode.
        RegisterDesign(catalogue, keluUseItem.DOUJYOU_NO_CLOCK, (Slabs.Bronze, Slabs.Over));
        catalogue.Template(task_PushAddTime.TemplatePath, () =>
            Ui.Group(null, "AddedTime").Add(
                new task_PushAddTime { p_sprClock = Body(20, (Slabs.Good, Slabs.Gold), pixelsPerUnit: 4) }).Object);
    }

    static void RegisterDesign(Catalogue catalogue, int number, (SlabColors, SlabColors) design)
    {
        catalogue.Asset(TimeSystem.PicturePath(number, "_00"), () => Body(Radius, design, pixelsPerUnit: 2));
        catalogue.Asset(TimeSystem.PicturePath(number, "_10"), () => UiSprites.ClockHand(Radius));
    }

    /// <summary>
    /// The canvas reaches 1.5 radii from the middle, which leaves room above the circle for the
    /// crown at 1.07 radii.
    /// </summary>
    static Sprite Body(float radius, (SlabColors Ring, SlabColors Crown) design, float pixelsPerUnit) =>
        Painter.Sprite("ClockBody", 3 * radius, 3 * radius, p => PaintBody(p, radius, design.Ring, design.Crown),
            (radius, design), pixelsPerUnit);

    /// <summary>
    /// The order matters: the ring covers the foot of the crown, and the white dial covers the ring
    /// except for its outer 0.21 of the radius.
    /// </summary>
    static Painter PaintBody(Painter p, float radius, SlabColors ring, SlabColors crown) => p
        .Fill(Box(radius * 0.48f, radius * 0.44f, radius * 0.15f).At(0, radius * 1.07f), crown.Face)
        .Slab(Circle(radius), ring, lip: radius / 9)
        .Fill(Circle(radius * 0.79f), (Slabs.White.Bottom, Slabs.White.Top));
}
