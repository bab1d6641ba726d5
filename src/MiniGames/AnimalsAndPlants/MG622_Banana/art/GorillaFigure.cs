namespace Kelu.MiniGames.MG622;

enum GorillaFace { Open, ChewLeft, ChewRight, Sad, Happy }

/// <summary>What its arms do: they rest on the ground, or one of them beats the chest.</summary>
enum GorillaArms { Down, LeftBeats, RightBeats }

/// <summary>The gorilla's model, with its five faces and three pairs of arms. It blinks and looks at things by itself.</summary>
sealed class GorillaFigure : Component
{
    const float MostTurn = 24, MostBend = 16, TurnsASecond = 8, ShutSeconds = 0.13f, SecondsToBlink = 2.9f, LidsDown = 0.1f;

    const float BabyBody = 1.28f, BabyHead = 1.32f, GiantHead = 0.92f;

    static readonly GorillaFace[] Faces = Enum.GetValues<GorillaFace>();

    SceneObject[] p_oFace = [], p_oArms = [];
    SceneObject _gaze = null!;
    float _yaw, _bend, _blink;

    /// <summary>All of it, to hop and to waddle.</summary>
    public SceneObject Body { get; private set; } = null!;

    /// <summary>On which the head wobbles.</summary>
    public SceneObject Neck { get; private set; } = null!;

    public SceneObject Mouth { get; private set; } = null!;

    public GorillaFace Face
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < p_oFace.Length; i++) p_oFace[i].Active = i == (int)value;
        }
    }

    public GorillaArms Arms
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < p_oArms.Length; i++) p_oArms[i].Active = i == (int)value;
        }
    }

    /// <summary>From a plump baby with a large head, 0, to a giant, 1.</summary>
    public float Age
    {
        set
        {
            Body.Scaled(float.Lerp(BabyBody, 1, value));
            Neck.Scaled(float.Lerp(BabyHead, GiantHead, value));
        }
    }

    /// <summary>How high the head is above its usual place.</summary>
    public float Nod { set => Neck.LocalPosition = GorillaArt.Neck + new Vector3(0, value, 0); }

    /// <summary>A place in the world; null for straight on.</summary>
    public Vector3? LooksAt { get; set; }

    public static GorillaFigure Build(SceneObject parent)
    {
        var root = parent.AddChild("Gorilla");
        var body = root.AddChild("Body");
        body.Part("Trunk", Materials.Clay, GorillaArt.Trunk);
        var neck = body.AddChild("Face", GorillaArt.Neck);
        var gaze = neck.AddChild("Gaze");
        gaze.Part("Skull", Materials.Clay, GorillaArt.Skull);
        return root.Add(new GorillaFigure
        {
            Body = body,
            Neck = neck,
            Mouth = gaze.AddChild("Mouth", GorillaArt.Mouth),
            _gaze = gaze,
            p_oFace = Array.ConvertAll(Faces, face => GorillaFaces.Build(gaze, face)),
            p_oArms = Array.ConvertAll(Enum.GetValues<GorillaArms>(),
                arms => body.Part($"{arms}", Materials.Clay, Meshes.Of(arms, GorillaArt.Arms))),
            Face = GorillaFace.Open,
            Arms = GorillaArms.Down,
        });
    }

    public void ThrowShadow() => Object
        .Part("Shadow", GorillaArt.Shadow, static () => Shape.Ground(54, 30)).At(0, 0.1f, 2).WithoutShadow();

    protected override void OnUpdate()
    {
        _blink = (_blink + Time.Delta) % SecondsToBlink;
        p_oFace[(int)Face].Descendant(GorillaFaces.OpenEyes)?.LocalScale = new(1, _blink < ShutSeconds ? LidsDown : 1, 1);

        var (yaw, bend) = (0f, 0f);
        if (LooksAt is { } target && Face is GorillaFace.Open or GorillaFace.Sad)
        {
            var way = Neck.PointFromWorld(target);
            yaw = Math.Clamp(Maths.Atan2(way.X, way.Z), -MostTurn, MostTurn);
            bend = Math.Clamp(Maths.Atan2(-way.Y, new Vector2(way.X, way.Z).Length()), -MostBend, MostBend);
        }
        float share = Maths.Clamp01(TurnsASecond * Time.Delta);
        (_yaw, _bend) = (float.Lerp(_yaw, yaw, share), float.Lerp(_bend, bend, share));
        _gaze.LocalAngles = new(_bend, _yaw, 0);
    }
}
