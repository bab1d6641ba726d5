/*
 * Sets two mice beside the dish, and a third where the sides have room, and makes them act on what
 * happens to the coins. The dish and the game call Watch, Taste, Wince and Celebrate; the last
 * three turn the faces first and then start a gesture. The list keeps the order in which Build
 * added the mice, and Taste goes through it in turn.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG657;

/// <summary>
/// The mice around the dish. They look at the coin that matters, munch what is right and start at what is wrong.
/// </summary>
sealed class Mice : Component
{
    readonly List<LivingFigure> _all = [];
    int _turn;

    public static Mice Build(SceneObject parent)
    {
        var mice = Ui.Group(parent, "Mice").Add<Mice>();
        // The room blends a cramped layout into a wide one: at 0 Mia stands at 370, 156 with size
        // 0.8, at 1 she stands at 470, 110 with size 1.2.
        float room = MiniGameStage.RoomAtSides, large = float.Lerp(0.8f, 1.2f, room), small = float.Lerp(0.62f, 0.95f, room);
        mice.Add("Mia", Palette.Rgb(0xC9B8E8), Vector2.Lerp(new(370, 156), new(470, 110), room), large);
        mice.Add("Max", Palette.Rgb(0xE8C3A0), Vector2.Lerp(new(372, -312), new(476, -250), room), small);
        if (MiniGameStage.HasRoomAtSides) mice.Add("Mo", Palette.Rgb(0xB7D0E6), new(-486, -60), 1.05f);
        return mice;
    }

    public void Watch(Vector3 place) => _all.ForEach(mouse => mouse.Face.LooksAt = place);

    /// <summary>One after another gets a coin.</summary>
    public void Taste(Vector3 place)
    {
        Watch(place);
        // The remainder picks the mouse: with two mice, turns 0, 1 and 2 go to Mia, Max and Mia.
        // Build adds at least two, so the divisor isn't zero.
        _all[_turn++ % _all.Count].Do(Gesture.Munch, Mood.Proud);
    }

    public void Wince(Vector3 place)
    {
        Watch(place);
        foreach (var mouse in _all) mouse.Do(Gesture.Startle, Mood.Surprised, 1.4f);
    }

    public void Celebrate()
    {
        // Zero is the middle of the dish at rest, so no single coin draws their looks.
        Watch(Vector3.Zero);
        foreach (var mouse in _all) mouse.Do(Gesture.Cheer, Mood.Laughing, 1.1f);
    }

    void Add(string name, Color fur, Vector2 place, float size)
    {
        var mouse = LivingFigure.Build(
            Object, name, Body(fur), height: 38, Head(fur), neck: new(0, 66), face: new(0, 26), faceSize: 0.95f);
        mouse.WithTail(Tail, 28, 14).WithNose(Palette.Cherry);
        mouse.Object.LocalPosition = new(place, 0);
        mouse.Object.LocalScale = new(size, size, 1);
        _all.Add(mouse);
    }

    /// <summary>
    /// The same curve twice: 8 wide and darker, then 5 wide on top, which leaves an edge of 1.5 on
    /// each side.
    /// </summary>
    static Sprite Tail => Painter.Sprite("MouseTail", 130, 110, p =>
        p.Pen(Curve("M0 0 C22 -16 44 -4 44 16 C44 34 26 34 28 22"), Palette.Rose.Darker(0.2f), 8)
            .Pen(Curve("M0 0 C22 -16 44 -4 44 16 C44 34 26 34 28 22"), Palette.Rose, 5));

    static Sprite Body(Color fur) => Painter.Sprite("MouseBody", 130, 110, p =>
    {
        p.Soft(Oval(92, 20).At(4, -38), Palette.DarkLeaf.Darker(0.3f).WithAlpha(0.45f), blur: 5);
        // The feet come before the body, which hides their tops; the arms in the second loop come
        // after it and lie on the belly.
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(32, 17).At(19 * side, -35), Palette.Rose);
        p.Clay(Oval(78, 82), fur).Soft(Oval(46, 52).At(0, -6), Color.White.WithAlpha(0.6f), blur: 5);
        foreach (int side in (int[])[-1, 1])
            p.Clay(Oval(17, 30).Turned(-34 * side).At(26 * side, 6), fur.Darker(0.08f))
                .Clay(Circle(7).At(15 * side, -4), fur.Lighter(0.3f));
    }, fur);

    static Sprite Head(Color fur) => Painter.Sprite("MouseHead", 170, 150, p =>
    {
        // The ears come first, so that the head covers their lower parts.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Circle(29).At(41 * side, 34), fur)
                .Clay(Circle(19).At(41 * side, 33), Palette.Rose.Lighter(0.15f), shine: 0.2f);
        p.Clay(Oval(100, 80), fur).Soft(Oval(56, 34).At(0, -16), Color.White.WithAlpha(0.6f), blur: 5);
        var whiskers = Curve("M33 -20 L58 -24 M34 -14 L60 -12");
        foreach (int side in (int[])[-1, 1]) p.Pen(whiskers.Scaled(side, 1), fur.Darker(0.6f), 1.6f);
        p.Cheeks(35, -11);
    }, fur);
}
