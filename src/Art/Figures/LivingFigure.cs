namespace Kelu.Art;

/// <summary>
/// A painted figure in a flat game's world: a body that breathes and a head on it, each of one or more sprites. It answers what
/// happens with a gesture and a mood. Its own place is at its feet; games may move it as they like.
/// </summary>
public sealed class LivingFigure : Component
{
    const string Body = "Body", Head = "Body/Head";

    static readonly AnimationController Acting = FigureActs.Controller(
        Clip.Loop($"{Gesture.Rest}", 2.8f).Squash(Body, 1, 1.025f, 1).TurnZ(Head, 0, 1.5f, 0, -1.5f, 0),
        Clip.Once($"{Gesture.Cheer}", 0.75f).MoveY(Body, 0, (0.1f, 0), (0.28f, 34, Ease.OutQuad), (0.46f, 0, Ease.InQuad), 0)
            .Squash(Body, 1, (0.1f, 0.84f), (0.22f, 1.14f), (0.46f, 0.86f), (0.58f, 1.05f), 1).TurnZ(Head, 0, -9, 9, 0),
        Clip.Once($"{Gesture.Munch}", 0.8f).Squash(Head, 1, 0.9f, 1.05f, 0.9f, 1.05f, 0.92f, 1)
            .MoveY(Head, 0, -3, 0, -3, 0, -2, 0),
        Clip.Once($"{Gesture.Startle}", 0.6f).MoveX(Body, 0, 7, -6, 5, -4, 2, 0)
            .Squash(Body, 1, (0.08f, 1.16f), (0.3f, 0.95f), 1),
        Clip.Once($"{Gesture.Refuse}", 0.7f).TurnZ(Head, 0, 12, -12, 9, -6, 0).MoveX(Head, 0, 6, -6, 4, -2, 0),
        Clip.Once($"{Gesture.Run}", 0.6f).MoveY(Body, 0, 10, 0, 10, 0).TurnZ(Body, 0, 4, 0, -4, 0));

    Animator _animator = null!;

    public LivingFace Face { get; private set; } = null!;

    /// <summary>What hangs on it goes along with each gesture.</summary>
    public SceneObject Trunk { get; private set; } = null!;

    /// <param name="height">How far above the feet the middle of the body's sprite is.</param>
    /// <param name="neck">The place of the head's joint, from the feet.</param>
    /// <param name="face">The middle of the face, from the neck.</param>
    public static LivingFigure Build(
        SceneObject parent, string name, Sprite body, float height, Sprite head, Vector2 neck, Vector2 face,
        float faceSize = 1, Mood mood = Mood.Happy)
    {
        var figure = Ui.Group(parent, name);
        var trunk = Ui.Group(figure, Body);
        Ui.Image(trunk, body, y: height);
        var top = Ui.Group(trunk, "Head", neck.X, neck.Y);
        Ui.Image(top, head, face.X, face.Y);
        return figure.Add(new LivingFigure
        {
            Face = LivingFace.Build(top, face.X, face.Y, faceSize, mood),
            Trunk = trunk,
            _animator = figure.Animate(Acting),
        });
    }

    /// <summary>Puts its feet there, so many times as large.</summary>
    public LivingFigure StandAt(Vector2 place, float size = 1)
    {
        (Object.LocalPosition, Object.LocalScale) = (new(place, 0), new(size, size, 1));
        return this;
    }

    /// <summary>A tail, ear or leaf behind the body, which sways about its own place.</summary>
    public LivingFigure WithTail(Sprite sprite, float x, float y)
    {
        var tail = Ui.Group(Object.Child(Body), "Tail", x, y, z: 0.5f);
        Ui.Image(tail, sprite);
        tail.Animate(Clip.Loop("Sway", 1.7f).TurnZ("", 0, 8, 0, -8, 0));
        return this;
    }

    /// <summary>It turns with the eyes; a nose that is painted on the head would get in their way.</summary>
    public LivingFigure WithNose(Color color)
    {
        Ui.Image(Face.Object, Painter.Sprite("Nose", 18, 14, p => p.Clay(Figure.Oval(14, 9), color), color), y: 2);
        return this;
    }

    public void Do(Gesture gesture, Mood mood, float seconds = 1)
    {
        _animator.Play(gesture);
        Face.Feel(mood, seconds);
    }
}
