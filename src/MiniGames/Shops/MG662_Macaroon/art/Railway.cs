/*
 * Paints the railway scenery, the wagons and two hints for the player. Build puts platform and
 * tracks into one still sprite as wide as the backdrop, calling Track once for each of three
 * heights. Wagon draws a single wagon, which MG662_Macaroon_Lane shows on each of its cells and
 * moves itself, so the rails never have to scroll. The slide hint takes its reach from the lane's
 * width and so keeps pace with a change there.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG662;

/// <summary>The platform, the tracks and the wagons.</summary>
static class Railway
{
    const float PlatformEdge = 70, TrackBelow = -50;

    static readonly Color Stone = Palette.Rgb(0xF2DFC6), Sleeper = Palette.Rgb(0xD9B48C);

    static readonly Color[] Paints = [Palette.Rgb(0x6FB8EE), Palette.Rgb(0xFFC75A), Palette.Rgb(0x5FCDB0)];

    public static void Build(SceneObject parent) => Ui.Image(Ui.Group(parent, "Railway", z: 304), Painter.Sprite(
        "Railway", Backdrops.Width, Backdrops.Height, p =>
        {
            // The box is 440 high and its centre lies 220 below the edge, at -150, so its top ends
            // exactly at 70.
            p.Fill(Box(Backdrops.Width, 440).At(0, PlatformEdge - 220), (Palette.Rgb(0xE9D3B8), Stone));
            // The tracks land at -40, -150 and -260. They lie on the same fill as the platform, so
            // they must be painted after it.
            foreach (float y in (float[])[10, -100, -210]) Track(p, y + TrackBelow);
            var edge = Box(Backdrops.Width, 16, 6).At(0, PlatformEdge);
            p.Shadow(edge, drop: 8, blur: 6, strength: 0.25f).Lip(edge, Palette.Rgb(0xC9A7B4), 6)
                .Fill(edge, (Color.White, Palette.Rgb(0xFFEFE2)));
        }, pixelsPerUnit: 1.5f));

    /// <summary>A flat wagon with its coupling, as wide as the space between two customers.</summary>
    public static Sprite Wagon(MACAROON_MODE train) => Painter.Sprite("Wagon", 150, 110, p =>
    {
        var paint = Paints[(int)train];
        // The coupling is 150 wide but wagons stand 135 apart, so neighbouring bars overlap by 15
        // and the train shows no gaps.
        p.Fill(Box(150, 7).At(0, -36), Palette.Iron.Lighter(0.35f));
        foreach (int side in (int[])[-1, 1])
            p.Clay(Circle(11).At(36 * side, -43), Palette.Iron.Lighter(0.2f)).Clay(Circle(5).At(36 * side, -43), Palette.Brass);
        p.Slab(Box(122, 24, 9).At(0, -29), new SlabColors(paint.Lighter(0.3f), paint, paint.Darker(0.5f)), lip: 4, shadow: false)
            .Fill(Pill(92, 5).At(0, -30), Color.White.WithAlpha(0.6f));
    }, train);

    /// <summary>A light behind what stands before a customer.</summary>
    public static SceneObject BuildColumnGuide() => MG_Guide.Build(Ui.Image(null, Painter.Sprite("Column", 160, 360, p =>
    {
        var frame = Box(128, 324, 26);
        // Both outlines follow the same frame: the apricot one is narrower and comes last, which
        // leaves white showing beside it.
        p.Fill(frame, Palette.Sunshine).Outline(frame, Color.White, 12).Outline(frame, Palette.Apricot, 6);
    })).Object);

    /// <summary>A hand that drags a train one wagon to the right.</summary>
    public static SceneObject AddSlideGuide(SceneObject parent)
    {
        const float Reach = MG662_Macaroon_Lane.LANE_WIDTH / 2;
        var guide = Ui.Group(parent, "SlideGuide");
        Ui.Image(guide, Painter.Sprite("SlideArrow", 230, 60, static p =>
            new ArrowStroke(GuidePaths.Straight(-Reach, 0, Reach, 0)).Paint(p)));
        Ui.Image(guide, GuideSprites.HandFromBelow, -Reach, -8, name: "Hand");
        // The hand starts at -67.5 and moves by 135, exactly one wagon, with a rest before and
        // after the move.
        guide.Animate(Clip.Loop("Slide", 1.3f).MoveX("Hand", 0, (0.2f, 0), (1, 2 * Reach), 2 * Reach));
        return guide;
    }

    static void Track(Painter p, float y)
    {
        // The last sleeper stands at 785. The rail is painted after the sleepers so that it runs
        // across them.
        for (float x = -790; x < 800; x += 45) p.Fill(Box(19, 17, 5).At(x, y), (Sleeper, Sleeper.Darker(0.12f)));
        p.Fill(Box(Backdrops.Width, 6).At(0, y + 3), (Palette.Steel, Palette.SteelShade.Darker(0.15f)));
    }
}
