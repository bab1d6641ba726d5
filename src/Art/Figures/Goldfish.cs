namespace Kelu.Art;

/// <summary>
/// A living goldfish, some 17 long, with its nose towards +x. It beats its tail and fins, blinks, follows things with its eyes
/// and opens its mouth for them. Games may move and turn it as they like; <see cref="Hurry"/> makes it beat faster.
/// </summary>
public sealed class Goldfish : Component
{
    const float ChewsASecond = 5, LidsDown = 0.1f, WideEye = 1.16f, MostGaze = 0.34f, GazesASecond = 9;

    static readonly AnimationController Swimming = new(Clip.Loop("Swim", 1.6f)
        .TurnY("Tail", 30, -30, 30).Stretch("Tail", Vector3.One, new Vector3(0.94f, 1.05f, 1), Vector3.One)
        .TurnZ("Fins", 0, (0.5f, 26), (1.1f, -8), 0).MoveY("Body", 0, 0.22f, 0, -0.22f, 0));

    Animator _animator = null!;
    SceneObject _pupils = null!, _open = null!, _shut = null!, _brows = null!;
    SceneObject _smile = null!, _gape = null!, _frown = null!;
    Blinking _blinking = null!;
    Mood _mood;
    float _moodSeconds, _chewSeconds;
    Vector3 _gaze;

    /// <summary>The place in the world that it looks at; null for straight on.</summary>
    public Vector3? LooksAt { get; set; }

    /// <summary>It is about to snap at something.</summary>
    public bool Gapes { get; set; }

    /// <summary>How many times as fast as at leisure it beats its tail.</summary>
    public float Hurry
    {
        get => _animator.Speed;
        set => _animator.Speed = value;
    }

    public static Goldfish Build(SceneObject parent, GoldfishBreed breed)
    {
        var look = GoldfishLook.Of(breed);
        var root = parent.AddChild($"{breed}");
        var body = root.AddChild("Body");
        body.Part("Trunk", Materials.Wet, Meshes.Of(look, static look => look.Trunk()));
        body.Part("Tail", Materials.Wet, Meshes.Of(look, static look => look.Tail())).At(GoldfishLook.TailRoot);
        body.Part("Fins", Materials.Wet, Meshes.Of(look, static look => look.Fins())).At(GoldfishLook.FinRoot);
        var open = body.AddChild("Eyes", look.Eye with { Z = 0 });
        open.Part("Whites", Materials.Wet, Meshes.Of(look, static look => look.EyeWhites()));
        return root.Add(new Goldfish
        {
            _animator = root.Animate(Swimming),
            _open = open,
            _pupils = open.Part("Pupils", Materials.Wet, Meshes.Of(look, static look => look.Pupils())),
            _shut = Face("Shut", static look => look.ShutEyes()),
            _brows = Face("Brows", static look => look.Brows()),
            _smile = Face("Smile", static look => look.Smile()),
            _gape = Face("Gape", static look => look.Gape()),
            _frown = Face("Frown", static look => look.Frown()),
        });

        SceneObject Face(string name, Func<GoldfishLook, Shape> make) =>
            body.Part(name, Materials.Clay, Meshes.Of((look, make), static face => face.make(face.look))).Hidden();
    }

    public void Do(Mood mood, float seconds = 1) => (_mood, _moodSeconds) = (mood, seconds);

    /// <summary>With its eyes shut in delight.</summary>
    public void Chew(float seconds)
    {
        _chewSeconds = seconds;
        Do(Mood.Loving, seconds);
    }

    protected override void OnStarted() => _blinking = new((int)MathF.Abs(7 * Object.Position.X + 3 * Object.Position.Y));

    protected override void OnUpdate()
    {
        if (_moodSeconds > 0 && (_moodSeconds -= Time.Delta) <= 0) _mood = Mood.Happy;
        _chewSeconds = MathF.Max(_chewSeconds - Time.Delta, 0);
        ShowFace();
        float wide = _mood == Mood.Surprised ? WideEye : 1;
        _open.LocalScale = new(wide, _blinking.Advance(Time.Delta) ? LidsDown : wide, 1);
        TurnEyes();
    }

    void ShowFace()
    {
        bool isGlad = _mood is Mood.Laughing or Mood.Proud or Mood.Loving, isCross = _mood == Mood.Grumpy;
        bool gapes = _chewSeconds > 0
            ? _chewSeconds * ChewsASecond % 1 < 0.5f
            : Gapes || _mood is Mood.Laughing or Mood.Surprised;
        (_shut.Active, _open.Active, _brows.Active) = (isGlad, !isGlad, isCross);
        (_gape.Active, _frown.Active, _smile.Active) = (gapes, !gapes && isCross, !gapes && !isCross);
    }

    void TurnEyes()
    {
        var wanted = Vector3.Zero;
        if (LooksAt is { } target)
        {
            var way = _open.PointFromWorld(target) with { Z = 0 };
            if (way.Length() > 1) wanted = MostGaze * Vector3.Normalize(way);
        }
        _gaze = Vector3.Lerp(_gaze, wanted, Maths.Clamp01(GazesASecond * Time.Delta));
        _pupils.LocalPosition = _gaze;
    }
}
