using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG646;

/// <summary>Father and child, who look on from behind the table.</summary>
sealed class Family
{
    const float Seat = 172, Outwards = 66, ActSeconds = 1.4f;

    readonly LivingFigure _dad, _child;

    public Family(SceneObject parent)
    {
        var row = Ui.Group(parent, "Family", z: 40);
        float outwards = Outwards * MiniGameStage.RoomAtSides;
        _dad = Guests.Build(row, Guest.Bear).StandAt(new(352 + outwards, Seat), 0.92f);
        _child = Guests.Build(row, Guest.Bear, Mood.Loving).StandAt(new(266 + outwards, Seat), 0.66f);
        var head = _dad.Object.Child("Body/Head");
        Ui.Image(head, Hat, 0, 70);
        Ui.Image(head, Moustache, 0, 24);
        Ui.Image(Ui.Group(parent, "Table", y: LivingRoom.TableEdgeHeight, z: 30), LivingRoom.TableEdge);
    }

    static Sprite Moustache => Painter.Sprite("DadsMoustache", 60, 30, static p =>
        p.At(0, 0, () => PieceArt.Mark(p, 1, Palette.Cocoa.Darker(0.5f)), scale: 0.66f));

    static Sprite Hat => Painter.Sprite("DadsHat", 110, 70, p =>
    {
        var felt = Palette.Rgb(0x5B6FC4);
        p.Clay(Box(52, 40, 16).At(0, 4), felt).Fill(Box(51, 9).At(0, -8), Palette.Sunshine).Clay(Pill(86, 13).At(0, -16), felt);
    });

    public void Watch(Vector3 place) => _dad.Face.LooksAt = _child.Face.LooksAt = place;

    public void Enjoy() => _child.Do(Gesture.Cheer, Mood.Laughing, ActSeconds);

    public void Regret() => _child.Do(Gesture.Refuse, Mood.Surprised, ActSeconds);

    public void Thank()
    {
        _dad.Do(Gesture.Cheer, Mood.Loving, ActSeconds);
        _child.Do(Gesture.Cheer, Mood.Proud, ActSeconds);
    }
}
