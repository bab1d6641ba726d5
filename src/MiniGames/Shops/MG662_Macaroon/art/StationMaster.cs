/*
 * Draws the fox beside the platform and passes the game's reactions on to her figure. Build
 * assembles body and head into a LivingFigure, fits it to the room at the sides and attaches this
 * component to the figure's own object. Watch, Celebrate and Wince work through _fox, which Build
 * sets, so an instance has to come from there.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG662;

/// <summary>The fox who runs the station, in her red cap.</summary>
sealed class StationMaster : Component
{
    static readonly Color Fur = Palette.Rgb(0xF79A5B), Coat = Palette.Rgb(0x5F7FD6);

    LivingFigure _fox = null!;

    public static StationMaster Build(SceneObject parent)
    {
        // Size and place follow the same value: with room 0 she is 0.76 large at x 378, with room
        // 1 she is 1.05 large at x 462.
        float room = MiniGameStage.RoomAtSides, size = float.Lerp(0.76f, 1.05f, room);
        var fox = LivingFigure.Build(
            Ui.Group(parent, "StationMaster", z: 303), "Fox", Body, height: 34, Head, neck: new(0, 64), face: new(0, 26), 0.95f)
            .WithNose(Palette.Cocoa.Darker(0.4f));
        fox.Object.LocalPosition = new(float.Lerp(378, 462, room), 78, 0);
        fox.Object.LocalScale = new(size, size, 1);
        return fox.Object.Add(new StationMaster { _fox = fox });
    }

    /// <summary>
    /// Takes a point and not an object, so it must be called again when the thing she looks at has
    /// moved on.
    /// </summary>
    public void Watch(Vector3 place) => _fox.Face.LooksAt = place;

    public void Celebrate() => _fox.Do(Gesture.Cheer, Mood.Laughing, 1.2f);

    public void Wince() => _fox.Do(Gesture.Startle, Mood.Surprised, 1.4f);

    static Sprite Body => Painter.Sprite("FoxBody", 130, 110, p =>
    {
        p.Soft(Oval(92, 18).At(3, -35), Palette.Shadow.WithAlpha(0.3f), blur: 5);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(34, 18).At(18 * side, -31), Palette.Cocoa);
        // Painting goes from back to front: the coat covers the tops of the feet, the sleeves
        // cover the coat, and the linen comes last at the neck.
        p.Clay(Oval(80, 82).At(0, 2), Coat);
        foreach (int side in (int[])[-1, 1])
            p.Clay(Oval(19, 34).Turned(-30 * side).At(32 * side, 6), Coat.Darker(0.1f))
                .Fill(Circle(4).At(10 * side, -2) + Circle(4).At(10 * side, -17), Palette.Brass);
        p.Clay(Polygon((-18, 36), (18, 36), (0, 14)).Grown(3), Palette.Linen);
    });

    static Sprite Head => Painter.Sprite("FoxHead", 170, 160, p =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            // The tip leans 8 to one side; scaling by side mirrors it, so both ears lean outwards.
            // Their lower ends vanish behind the head, which is painted next.
            var ear = Polygon((-17, -16), (17, -16), (8, 24)).Grown(5).Scaled(side, 1).At(36 * side, 36);
            p.Clay(ear, Fur).Fill(ear.Grown(-8), Palette.Cocoa);
        }
        p.Clay(Oval(108, 82), Fur);
        var jowls = Circle(30).At(-36, -26) + Circle(30).At(36, -26) + Oval(46, 34).At(0, -30);
        // The three shapes together reach beyond the head. Cutting them to an oval 6 smaller each
        // way than the head leaves a rim of fur.
        p.Fill(jowls & Oval(102, 76), Palette.Linen);
        p.Cheeks(35, -12);
        // The cap overlaps the inner sides of the ears, so it must be painted after them.
        p.Clay(Box(60, 30, 11).At(0, 44), Palette.Cherry).Clay(Pill(64, 10).At(0, 31), Palette.Iron)
            .Clay(Circle(6).At(0, 46), Palette.Brass);
    });
}
