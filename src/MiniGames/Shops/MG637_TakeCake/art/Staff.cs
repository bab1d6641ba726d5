/*
 * Builds the baker's figure behind the counter and turns events of the game into gaze and
 * gestures. Build puts body and head together and keeps the living figure in _baker, which Watch,
 * Celebrate and Wince then steer. A gaze set by Watch stays until the next Watch or until
 * Celebrate clears it; Wince leaves it as it is.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG637;

/// <summary>The hedgehog who bakes the cakes, and follows where they go.</summary>
sealed class Staff : Component
{
    static readonly Color Spines = Palette.Rgb(0xB07A5C), Fur = Palette.Rgb(0xFFE2C0), Apron = Palette.Rgb(0xFF8FA6);

    /// <summary>The counter hides the feet.</summary>
    const float BehindCounter = 62;

    LivingFigure _baker = null!;

    public static Staff Build(SceneObject parent)
    {
        // Size and place both follow the room at the sides: 0 gives a scale of 0.8 at x = -356, 1
        // gives 0.95 at x = -380.
        float room = MiniGameStage.RoomAtSides, size = float.Lerp(0.8f, 0.95f, room);
        // One step deeper than the showcase at 303, so that the counter covers the baker's lower
        // part.
        var staff = Ui.Group(parent, "Staff", z: 304);
        var baker = LivingFigure.Build(
            staff, "Baker", Body, height: 34, Head, neck: new(0, 60), face: new(0, 26), faceSize: 0.95f, Mood.Proud)
            .WithNose(Palette.Cocoa.Darker(0.35f));
        baker.Object.LocalPosition = new(float.Lerp(-356, -380, room), BehindCounter, 0);
        baker.Object.LocalScale = new(size, size, 1);
        return staff.Add(new Staff { _baker = baker });
    }

    public void Watch(Vector3 place) => _baker.Face.LooksAt = place;

    public void Celebrate()
    {
        _baker.Face.LooksAt = null;
        _baker.Do(Gesture.Cheer, Mood.Laughing, 1.2f);
    }

    public void Wince() => _baker.Do(Gesture.Startle, Mood.Surprised, 1.4f);

    static Sprite Body => Painter.Sprite("BakersBody", 140, 110, p =>
    {
        p.Soft(Oval(96, 18).At(3, -35), Palette.Shadow.WithAlpha(0.3f), blur: 5).Clay(Star(48, points: 16, waist: 0.86f), Spines)
            .Clay(Oval(74, 80), Fur).Clay(Oval(62, 66).At(0, -5), Apron).Fill(Box(24, 14, 6).At(0, -14), Apron.Darker(0.12f));
        // Arms and feet are described once and mirrored: side flips their place, and the arm's
        // turn with it.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Oval(17, 30).Turned(-34 * side).At(34 * side, 4), Fur.Darker(0.06f))
                .Clay(Oval(32, 16).At(18 * side, -33), Fur);
    });

    static Sprite Head => Painter.Sprite("BakersHead", 180, 200, p =>
    {
        p.Clay(Star(62, points: 20, waist: 0.88f).At(0, 4), Spines);
        foreach (int side in (int[])[-1, 1]) p.Clay(Circle(13).At(40 * side, 28), Fur);
        p.Clay(Oval(96, 78).At(0, -4), Fur);
        p.Cheeks(33, -13);
        var hat = Circle(15).At(-17, 58) + Circle(18).At(1, 63) + Circle(15).At(18, 57) + Box(42, 24, 8).At(0, 47);
        p.Clay(hat, Palette.Linen).Clay(Box(50, 14, 7).At(0, 38), Palette.Enamel);
    });
}
