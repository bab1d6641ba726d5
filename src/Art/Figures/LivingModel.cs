namespace Kelu.Art;

/// <summary>
/// The pieces of a <see cref="LivingModel"/>, which looks towards +z. Places are measured from its feet, those on the face from
/// the neck. Gestures and mouths suit a figure some 18 high; make it so, and scale the finished one.
/// </summary>
public sealed record ModelledFigure
{
    public required Mesh Body { get; init; }

    public required Mesh Head { get; init; }

    /// <summary>The arm on the +x side, hinged at the origin. The other one is its mirror image.</summary>
    public required Func<Shape> Arm { get; init; }

    /// <summary>
    /// The leg on the +x side, hinged at the origin, for a figure that can run. The other one is its mirror image.
    /// </summary>
    public Func<Shape>? Leg { get; init; }

    public Vector3 Hip { get; init; }

    public required Vector3 Neck { get; init; }

    public required Vector3 Shoulder { get; init; }

    public required Vector3 Eye { get; init; }

    public required Vector3 Mouth { get; init; }

    /// <summary>A beak, shut or open, in place of the usual mouths.</summary>
    public Func<bool, Shape>? Beak { get; init; }

    public float EyeSize { get; init; } = 0.6f;

    /// <summary>How many degrees the head is bent; negative ones raise the face to a camera that looks down.</summary>
    public float HeadTilt { get; init; }
}

/// <summary>
/// A modelled figure in a game's solid world, as <see cref="LivingFigure"/> is in a flat one. It breathes, blinks, turns its head
/// to what it looks at, and answers what happens with a gesture and a mood. Games may move it as they like.
/// </summary>
public sealed class LivingModel : Component
{
    const string Body = "Body", Head = "Body/Head", LeftArm = "Body/LeftArm", RightArm = "Body/RightArm";
    const string LeftLeg = "Body/LeftLeg", RightLeg = "Body/RightLeg";

    /// <summary>How far the head turns, in degrees, and how fast it gets there.</summary>
    const float MostTurn = 32, MostBend = 14, TurnsASecond = 7;

    /// <summary>Who is shy looks aside and down.</summary>
    const float ShyTurn = 20, ShyBend = 14;

    const float LidsDown = 0.1f, WideEye = 1.3f;

    static readonly AnimationController Acting = FigureActs.Controller(
        Clip.Loop($"{Gesture.Rest}", 3).Squash(Body, 1, 1.02f, 1).TurnZ(Head, 0, 2.5f, 0, -2.5f, 0),
        Clip.Once($"{Gesture.Cheer}", 0.9f).MoveY(Body, 0, (0.12f, 0), (0.3f, 4.5f, Ease.OutQuad), (0.48f, 0, Ease.InQuad), 0)
            .Squash(Body, 1, (0.12f, 0.86f), (0.25f, 1.12f), (0.48f, 0.88f), (0.62f, 1.04f), 1)
            .TurnZ(LeftArm, 0, (0.2f, 118), (0.35f, 95), (0.5f, 122), (0.65f, 98), 0)
            .TurnZ(RightArm, 0, (0.2f, -118), (0.35f, -95), (0.5f, -122), (0.65f, -98), 0),
        Clip.Once($"{Gesture.Munch}", 0.8f).TurnX(Head, 0, 7, 0, 7, 0, 5, 0),
        Clip.Once($"{Gesture.Startle}", 0.9f).MoveZ(Body, 0, (0.1f, -1.6f), (0.6f, -1.2f), 0)
            .Squash(Body, 1, (0.08f, 1.14f), (0.3f, 0.96f), 1).TurnX(Body, 0, (0.12f, -9), (0.6f, -7), 0)
            .TurnZ(LeftArm, 0, (0.1f, 75), (0.6f, 62), 0).TurnZ(RightArm, 0, (0.1f, -75), (0.6f, -62), 0),
        Clip.Once($"{Gesture.Refuse}", 0.8f).TurnY(Head, 0, 22, -22, 16, -10, 0),
        Clip.Once($"{Gesture.Run}", 0.72f).MoveY(Body, 0, 1.1f, 0, 1.1f, 0, 1.1f, 0, 1.1f, 0)
            .TurnX(Body, 0, (0.1f, 6), (0.62f, 6), 0)
            .TurnX(LeftLeg, 0, -48, 0, 40, 0, -48, 0, 40, 0).TurnX(RightLeg, 0, 40, 0, -48, 0, 40, 0, -48, 0)
            .TurnX(LeftArm, 0, 40, 0, -55, 0, 40, 0, -55, 0).TurnX(RightArm, 0, -55, 0, 40, 0, -55, 0, 40, 0));

    Animator _animator = null!;
    SceneObject _gaze = null!, _open = null!, _shut = null!, _brows = null!;
    SceneObject _smile = null!, _laugh = null!, _gasp = null!, _frown = null!, _tongue = null!;
    SceneObject _openOne = null!, _shutOne = null!, _blush = null!;
    float _tilt, _yaw, _bend, _eyes = 1, _moodSeconds, _words;
    bool _isShy, _isCalm = true;
    Blinking _blinking = null!;

    /// <summary>The place in the world that it looks at; null for straight on.</summary>
    public Vector3? LooksAt { get; set; }

    /// <summary>How many times a second its mouth opens, while it is in no particular mood.</summary>
    public float Talks { get; set; }

    /// <summary>
    /// It moves only when something happens: for who looks on beside a busy game, which would make that dear to draw.
    /// </summary>
    public bool HoldsStill { get; set; }

    public static LivingModel Build(SceneObject parent, string name, ModelledFigure figure)
    {
        var root = parent.AddChild(name);
        var body = root.AddChild(Body);
        body.Part("Trunk", Materials.Clay, figure.Body);
        body.Part("LeftArm", Materials.Clay, Meshes.Of(figure.Arm, static arm => arm())).At(figure.Shoulder);
        body.Part("RightArm", Materials.Clay, Meshes.Of(figure.Arm, static arm => arm().Scale(-1, 1, 1)))
            .At(figure.Shoulder * new Vector3(-1, 1, 1));
        var (left, right) = (body.AddChild("LeftLeg", figure.Hip), body.AddChild("RightLeg", figure.Hip * new Vector3(-1, 1, 1)));
        if (figure.Leg is { } leg)
        {
            left.Showing(Meshes.Of(leg, static leg => leg()), Materials.Clay);
            right.Showing(Meshes.Of(leg, static leg => leg().Scale(-1, 1, 1)), Materials.Clay);
        }
        var gaze = body.AddChild("Head", figure.Neck).AddChild("Gaze").Turned(figure.HeadTilt, 0, 0);
        gaze.Part("Skull", Materials.Clay, figure.Head);
        var open = gaze.AddChild("Eyes", figure.Eye with { X = 0 });
        var eyes = (figure.Eye.X, figure.EyeSize);
        open.Part("Open", Materials.Wet, Meshes.Of(eyes, static eye => Creatures.Eyes(eye.X, 0, 0, eye.EyeSize)));
        return root.Add(new LivingModel
        {
            _animator = root.Animate(Acting),
            _tilt = figure.HeadTilt,
            _gaze = gaze,
            _open = open,
            _shut = gaze.Part("Shut", Materials.Clay, Meshes.Of(eyes, static eye => ShutEyes(eye.X, eye.EyeSize)))
                .At(figure.Eye with { X = 0 }).Hidden(),
            _openOne = gaze.Part("Open one", Materials.Wet,
                Meshes.Of(eyes, static eye => Creatures.Eye(eye.X, 0, 0, eye.EyeSize)))
                .At(figure.Eye with { X = 0 }).Hidden(),
            _shutOne = gaze.Part("Shut one", Materials.Clay,
                Meshes.Of(eyes, static eye => ShutEye(eye.X, eye.EyeSize).Scale(-1, 1, 1)))
                .At(figure.Eye with { X = 0 }).Hidden(),
            _blush = gaze.Part("Blush", Materials.Clay, Meshes.Of(eyes, static eye => Blush(eye.X, eye.EyeSize)))
                .At(figure.Eye with { X = 0 }).Hidden(),
            _brows = gaze.Part("Brows", Materials.Clay, Meshes.Of(eyes, static eye => Brows(eye.X, eye.EyeSize)))
                .At(figure.Eye with { X = 0 }).Hidden(),
            _smile = Mouth("Smile", Smile),
            _laugh = Mouth("Laugh", Laugh, opens: true).Hidden(),
            _gasp = Mouth("Gasp", Gasp, opens: true).Hidden(),
            _frown = Mouth("Frown", Frown).Hidden(),
            _tongue = Mouth("Tongue", Tongue).Hidden(),
        });

        SceneObject Mouth(string name, Func<Shape> usual, bool opens = false) => gaze.Part(name, Materials.Clay,
            figure.Beak is { } beak ? Meshes.Of((beak, opens), static beak => beak.beak(beak.opens)) : Meshes.Of(usual))
            .At(figure.Mouth);
    }

    public void Do(Gesture gesture, Mood mood, float seconds = 1)
    {
        _animator.Play(gesture);
        _moodSeconds = seconds;
        Show(mood);
    }

    protected override void OnStarted() =>
        _blinking = new((int)MathF.Abs(3 * Object.Position.X + 5 * Object.Position.Z));

    protected override void OnUpdate()
    {
        if (_moodSeconds > 0 && (_moodSeconds -= Time.Delta) <= 0) Show(Mood.Happy);
        _animator.Enabled = !HoldsStill || _moodSeconds > 0;
        _open.LocalScale = new(_eyes, _blinking.Advance(Time.Delta) ? LidsDown : _eyes, 1);
        if (Talks > 0 && _isCalm) Talk();
        TurnHead();
    }

    static Shape ShutEyes(float apart, float size) => ShutEye(apart, size).AndMirrored();

    static Shape ShutEye(float apart, float size) =>
        Line(0.3f * size, new(-1.2f * size, -0.5f * size, 0), new(0, 0.6f * size, 0.2f), new(1.2f * size, -0.5f * size, 0))
            .Move(apart, 0, 0.1f);

    /// <summary>Warm cheeks, much larger than the usual ones.</summary>
    static Shape Blush(float apart, float size) => Shape.Ball(2 * size, 1.2f * size, 0.9f * size)
        .Turn(0, 34, 0).Paint(Palette.Coral).Move(apart + 2.4f * size, -2.6f * size, -0.8f * size).AndMirrored();

    /// <summary>Knitted in anger.</summary>
    static Shape Brows(float apart, float size) =>
        Line(0.26f * size, new(-1.2f * size, 1.5f * size, 0.3f), new(1.1f * size, 2.2f * size, 0.1f))
            .Move(apart, 0, 0.1f).AndMirrored();

    static Shape Smile() => Line(0.17f, new(-0.8f, 0.3f, -0.25f), new(0, -0.15f, 0), new(0.8f, 0.3f, -0.25f));

    static Shape Laugh() => Shape.Ball(0.95f, 0.8f, 0.35f).Paint(Palette.Cherry.Darker(0.5f))
        .Add(Shape.Ball(0.6f, 0.35f, 0.3f).Paint(Palette.Rose).Move(0, -0.4f, 0.13f));

    static Shape Gasp() => Shape.Ball(0.55f, 0.7f, 0.35f).Paint(Palette.Text);

    static Shape Frown() => Line(0.2f, new(-0.8f, -0.4f, -0.2f), new(0, 0.15f, 0.05f), new(0.8f, -0.4f, -0.2f));

    /// <summary>A crooked grin with the tip of the tongue.</summary>
    static Shape Tongue() => Line(0.17f, new(-0.9f, 0.25f, -0.25f), new(0.1f, -0.1f, 0), new(1, 0.55f, -0.3f))
        .Add(Shape.Ball(0.42f, 0.5f, 0.22f).Paint(Palette.Rose.Darker(0.1f)).Move(0.35f, -0.4f, 0.05f));

    static Shape Line(float thickness, params Vector3[] points) =>
        Detail.Coarse(() => Shape.Sweep(points, thickness)).Paint(Palette.Text);

    void Show(Mood mood)
    {
        bool laughs = mood is Mood.Laughing or Mood.Proud or Mood.Loving or Mood.Singing;
        bool gasps = mood == Mood.Surprised, frowns = mood == Mood.Grumpy, teases = mood == Mood.Cheeky;
        bool winks = mood == Mood.Winking;
        _openOne.Active = _shutOne.Active = winks;
        _shut.Active = laughs || mood is Mood.Sleepy or Mood.Dreamy;
        _open.Active = !_shut.Active && !winks;
        (_laugh.Active, _gasp.Active, _frown.Active, _tongue.Active) = (laughs, gasps, frowns, teases);
        _smile.Active = _isCalm = !laughs && !gasps && !frowns && !teases;
        _brows.Active = frowns;
        _blush.Active = _isShy = mood == Mood.Shy;
        _eyes = gasps ? WideEye : 1;
    }

    void Talk()
    {
        _words += Talks * Time.Delta;
        _gasp.Active = _words % 1 < 0.5f;
        _smile.Active = !_gasp.Active;
    }

    void TurnHead()
    {
        var (yaw, bend) = (0f, 0f);
        if (LooksAt is { } target)
        {
            var way = _gaze.Parent!.PointFromWorld(target);
            yaw = Math.Clamp(Maths.Atan2(way.X, way.Z), -MostTurn, MostTurn);
            bend = Math.Clamp(Maths.Atan2(-way.Y, new Vector2(way.X, way.Z).Length()), -MostBend, MostBend);
        }
        if (_isShy) (yaw, bend) = (ShyTurn, ShyBend);
        float share = Maths.Clamp01(TurnsASecond * Time.Delta);
        (_yaw, _bend) = (float.Lerp(_yaw, yaw, share), float.Lerp(_bend, bend, share));
        _gaze.LocalAngles = new(_tilt + _bend, _yaw, 0);
    }
}
