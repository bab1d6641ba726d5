/*
 * Puts a bear together from two painted sprites and lets it react to the game. A row of parts
 * calls Watch when something is picked, and a customer calls Wince when it is let down; the
 * gestures themselves are left to the LivingFigure. Build returns the component even where there
 * is no room and the figure is inactive, so that callers can use it without asking.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG667;

/// <summary>The polar bear who runs the stall. Only wide windows have room for it, beside the curtain.</summary>
sealed class Stallholder : Component
{
    static readonly Color Fur = Palette.Rgb(0xF7F9FF), Scarf = Palette.Rgb(0x4FB79B), Coat = Palette.Rgb(0xF26B7E);

    LivingFigure _bear = null!;

    public static Stallholder Build(SceneObject parent)
    {
        var bear = LivingFigure.Build(
            Ui.Group(parent, "Stallholder", z: 280), "Bear", Body, height: 44, Head, neck: new(0, 84), face: new(0, 28), 1.05f)
            .WithNose(Palette.Iron);
        bear.Object.LocalPosition = new(500, -300, 0);
        bear.Object.Active = MiniGameStage.HasRoomAtSides;
        return bear.Object.Add(new Stallholder { _bear = bear });
    }

    public void Watch(Vector3 place) => _bear.Face.LooksAt = place;

    public void Celebrate() => _bear.Do(Gesture.Cheer, Mood.Laughing, 1.2f);

    public void Wince() => _bear.Do(Gesture.Startle, Mood.Surprised, 1.4f);

    static Sprite Body => Painter.Sprite("BearsBody", 150, 140, p =>
    {
        // Painted from back to front: shadow, feet, trunk, coat, then the arms and the scarf over
        // them. A side of -1 or 1 mirrors both place and turn, so the arms spread evenly.
        p.Soft(Oval(104, 18).At(3, -44), Palette.Shadow.WithAlpha(0.35f), blur: 5);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(42, 24).At(22 * side, -40), Fur);
        p.Clay(Oval(100, 104).At(0, 4), Fur).Clay(Oval(80, 74).At(0, -8), Coat)
            .Fill(Box(30, 18, 7).At(0, -20), Color.White.WithAlpha(0.5f));
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(24, 44).Turned(-28 * side).At(43 * side, 6), Fur);
        p.Clay(Pill(78, 24).At(0, 40), Scarf).Clay(Box(20, 42, 8).Turned(12).At(24, 20), Scarf);
    });

    static Sprite Head => Painter.Sprite("BearsHead", 170, 170, p =>
    {
        foreach (int side in (int[])[-1, 1])
            p.Clay(Circle(18).At(40 * side, 36), Fur).Fill(Circle(10).At(40 * side, 35), Palette.Rgb(0xCFDDF5));
        p.Clay(Oval(112, 92), Fur);
        p.Cheeks(38, -12, width: 18);
        // The hat comes last because it has to cover the top of the head.
        p.Clay(Box(58, 40, 16).At(0, 50), Coat).Clay(Pill(74, 19).At(0, 34), Color.White)
            .Clay(Circle(12).At(0, 72), Color.White);
    });
}
