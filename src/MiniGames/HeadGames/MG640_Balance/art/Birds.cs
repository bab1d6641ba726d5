using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG640;

/// <summary>Two birds on their branches. They are all eyes.</summary>
sealed class Birds : Component
{
    const float BranchHeight = 122;

    LivingFigure[] _all = [];

    public static Birds Build(SceneObject parent)
    {
        var birds = Ui.Group(parent, "Birds", z: 306);
        return birds.Add(new Birds
        {
            _all = [Put("Robin", Palette.Rgb(0xB98A6E), Palette.Rgb(0xFF8A5C), -1), Put("Tit", Palette.Sky, Palette.Sunshine, 1)],
        });

        LivingFigure Put(string name, Color feathers, Color breast, int side)
        {
            float room = MiniGameStage.RoomAtSides, x = side * float.Lerp(330, 400, room);
            var branch = Ui.Group(birds, "Branch", x, BranchHeight, z: 1);
            branch.LocalAngles = new(0, side > 0 ? 0 : 180, 0);
            Ui.Image(branch, Branch, 130);
            var bird = LivingFigure.Build(
                birds, name, Body(feathers, breast), height: 22, Head(feathers, breast), neck: new(0, 40), face: new(0, 14),
                faceSize: 0.75f);
            bird.Object.LocalPosition = new(x, BranchHeight, 0);
            bird.Object.LocalScale = new(1.2f, 1.2f, 1);
            return bird;
        }
    }

    public void Watch(Vector3 place)
    {
        foreach (var bird in _all) bird.Face.LooksAt = place;
    }

    public void Cheer()
    {
        foreach (var bird in _all) bird.Do(Gesture.Cheer, Mood.Singing, 1.2f);
    }

    public void Wince()
    {
        foreach (var bird in _all) bird.Do(Gesture.Startle, Mood.Surprised, 2);
    }

    /// <summary>The right one, which comes from a tree beyond the picture.</summary>
    static Sprite Branch => Painter.Sprite("BirdBranch", 400, 130, p =>
    {
        var wood = Outdoors.Day.Bark;
        p.Fill(Curve("M-165 -6 Q-60 -2 180 -20 L180 4 Q-40 8 -165 0Z").Grown(2), (wood.Lighter(0.2f), wood.Darker(0.3f)))
            .Pen(Curve("M-60 0 Q-44 18 -30 26"), wood, 5);
        foreach (var (x, y, turn) in ((float, float, float)[])
            [(-166, 2, 60), (-150, -14, 120), (-28, 32, -10), (-14, 22, -70), (10, -18, 160), (60, 12, 20), (88, -24, 190)])
            p.Clay(Oval(17, 30).At(0, 12).Turned(turn).At(x, y), Outdoors.Day.Leaf, shine: 0.4f);
    });

    static Sprite Body(Color feathers, Color breast) => Painter.Sprite("BirdBody", 100, 90, p =>
    {
        foreach (int side in (int[])[-1, 1]) p.Pen(Line(1, (7 * side, -16), (7 * side, -24)), Palette.Tangerine.Darker(0.3f), 3);
        p.Clay(Oval(50, 46), feathers).Fill(Oval(34, 32).At(0, 0), breast);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(13, 30).Turned(16 * side).At(24 * side, 0), feathers.Darker(0.2f));
    }, (feathers, breast), pixelsPerUnit: 3);

    static Sprite Head(Color feathers, Color breast) => Painter.Sprite("BirdHead", 90, 80, p =>
    {
        p.Clay(Circle(24), feathers).Fill(Oval(34, 24).At(0, -9), breast)
            .Clay(Polygon((-5, -3), (5, -3), (0, -11)).Grown(1.5f), Palette.Tangerine);
    }, (feathers, breast), pixelsPerUnit: 3);
}
