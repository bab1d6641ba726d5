namespace Kelu.Art;

/// <summary>The face of a painted figure. It blinks, turns towards what it looks at, and shows each mood for a while.</summary>
public sealed class LivingFace : Component
{
    const float ShutEye = 0.12f;

    /// <summary>How far the features go across the head, at size 1, and how fast they get there.</summary>
    const float Reach = 4.5f, TurnsASecond = 12;

    /// <summary>Things nearer than this are looked at with less than a full turn of the head.</summary>
    const float FullTurnAt = 160;

    Sprite[] _leftEyes = [], _rightEyes = [], _mouths = [];
    SpriteRenderer _leftEye = null!, _rightEye = null!, _mouth = null!;
    Blinking _blinking = null!;
    float _size, _moodSeconds;

    /// <summary>What the figure feels when nothing else is up.</summary>
    public Mood Usual { get; private set; }

    public Mood Mood { get; private set; }

    /// <summary>The place in the world that it looks at; null for straight on.</summary>
    public Vector3? LooksAt { get; set; }

    /// <param name="size">At 1 the face is some 40 units wide.</param>
    public static LivingFace Build(SceneObject head, float x, float y, float size = 1, Mood usual = Mood.Happy)
    {
        var features = Ui.Group(Ui.Group(head, "Face", x, y), "Features");
        var moods = Enum.GetValues<Mood>();
        return features.Add(new LivingFace
        {
            Usual = usual,
            _size = size,
            _leftEyes = Array.ConvertAll(moods, mood => Eye(mood, -1, size)),
            _rightEyes = Array.ConvertAll(moods, mood => Eye(mood, 1, size)),
            _mouths = Array.ConvertAll(moods, mood => Mouth(mood, size)),
            _leftEye = Ui.Image(features, Eye(usual, -1, size), -size * TinyFace.EyeApart, name: "LeftEye"),
            _rightEye = Ui.Image(features, Eye(usual, 1, size), size * TinyFace.EyeApart, name: "RightEye"),
            _mouth = Ui.Image(features, Mouth(usual, size), 0, size * TinyFace.MouthHeight, name: "Mouth"),
            _blinking = new((int)MathF.Abs(3 * x + head.Position.X)),
        });
    }

    public void Feel(Mood mood, float seconds)
    {
        _moodSeconds = seconds;
        Show(mood);
    }

    protected override void OnStarted() => Show(Usual);

    protected override void OnUpdate()
    {
        if (Mood != Usual && (_moodSeconds -= Time.Delta) <= 0) Show(Usual);
        Open(_blinking.Advance(Time.Delta) ? ShutEye : 1);

        var place = PlaceOfFeatures();
        if (Vector3.Distance(place, Object.LocalPosition) > 0.05f)
            Object.LocalPosition = Vector3.Lerp(Object.LocalPosition, place, Maths.Clamp01(TurnsASecond * Time.Delta));
    }

    static Sprite Eye(Mood mood, int side, float size) => Painter.Sprite("Eye", 26 * size, 26 * size,
        p => p.At(0, 0, () => TinyFace.Eye(p, mood, side), scale: size), (mood, side, size));

    static Sprite Mouth(Mood mood, float size) => Painter.Sprite("Mouth", 34 * size, 26 * size,
        p => p.At(0, 0, () => TinyFace.Mouth(p, mood), scale: size), (mood, size));

    void Show(Mood mood)
    {
        Mood = mood;
        (_leftEye.Sprite, _rightEye.Sprite, _mouth.Sprite) = (_leftEyes[(int)mood], _rightEyes[(int)mood], _mouths[(int)mood]);
    }

    void Open(float height) => _leftEye.Object.LocalScale = _rightEye.Object.LocalScale = new(1, height, 1);

    Vector3 PlaceOfFeatures()
    {
        if (LooksAt is not { } target) return Vector3.Zero;
        var way = (target - Object.Parent!.Position).XY;
        float length = way.Length();
        return length < 1 ? Vector3.Zero : new(way / length * (_size * Reach * Maths.Clamp01(length / FullTurnAt)), 0);
    }
}
