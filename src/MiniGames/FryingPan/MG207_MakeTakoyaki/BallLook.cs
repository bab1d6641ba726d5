using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG207;

/// <summary>How a ball looks, whole or torn: it rises, leans under the finger, turns over and burns.</summary>
sealed class BallLook : Component
{
    /// <summary>So far it has got when its time comes and it puffs up.</summary>
    public const float AlmostDone = 0.4f;

    /// <summary>Until it has turned over.</summary>
    public const float SecondsInTheAir = 0.44f;

    const string Turning = "Turn", Resting = "Rest", Calling = "Call", Hop = "Hop";

    /// <summary>How much higher a ball lies that no longer sticks to its hollow.</summary>
    const float Loose = 0.5f;

    const float PuffSeconds = 0.25f, BurnSeconds = 0.4f, ScrapsBurnSeconds = 8, LeanAngle = 22, LeanSpeed = 260;

    /// <summary>A ball that is done hops so often, until somebody sees to it.</summary>
    const float CallSeconds = 0.75f;

    OctopusBall _ball = null!;
    SceneObject? _spill;
    Cooking? _browning;
    SceneObject _leaning = null!;
    float _lean;
    float? _sinceCall;

    public float Doneness
    {
        get => _ball.Doneness;
        set
        {
            _ball.Doneness = value;
            if (_spill != null) (_browning ??= Cooking.Of(_spill)).Doneness = AsCooked(value);
        }
    }

    /// <summary>Lets the filling lie another way in each ball.</summary>
    public float Yaw { set => _ball.Object.LocalAngles = new(0, value, 0); }

    public bool IsTurned => Object.Get<Animator>()!.State() is { NormalizedTime: >= 1 };

    public static SceneObject BuildBall()
    {
        var root = new SceneObject("Ball").AsMover();
        root.Add(new SphereCollider { Radius = Tools.TakoyakiRadius, IsTrigger = true });
        return root.Add(new MG207_MakeTakoyaki_Ingred
        {
            p_BaseIngredObj = Build(root, "Whole"),
            p_FirstNGIngredObj = Build(root, "Torn", Spill),
            p_NGIngredObj = root.Part("Fallen apart", Materials.Wet, FallenApart).AsMover(),
            p_ItemData = SceneObject.Template(Pick),
        }).Object;
    }

    /// <summary>What has fallen apart stays on the hot plate.</summary>
    public void Burn(SceneObject scraps)
    {
        var cooking = Cooking.Of(scraps);
        Tween.Value(scraps, AsCooked(Doneness), Cooking.Burnt, ScrapsBurnSeconds, Ease.Linear, value => cooking.Doneness = value);
    }

    public void PuffUp()
    {
        _leaning.Get<Jelly>()!.Slap(-0.3f);
        ChangeTo(OctopusBall.Done, PuffSeconds);
        _sinceCall = CallSeconds;
    }

    public void Burn()
    {
        ChangeTo(OctopusBall.Burnt, BurnSeconds);
        _sinceCall = null;
    }

    public void Turn()
    {
        Object.Get<Animator>()!.Play(Turning);
        _sinceCall = null;
    }

    /// <param name="away">Null to come back to rest.</param>
    public void Lean(bool? away) => _lean = away switch { null => 0, true => -LeanAngle, false => LeanAngle };

    protected override void OnUpdate()
    {
        if (_sinceCall is { } seconds) _sinceCall = seconds < CallSeconds ? seconds + Time.Delta : Call();

        var angles = _leaning.LocalAngles;
        float now = angles.X > 180 ? angles.X - 360 : angles.X;
        if (now != _lean) _leaning.LocalAngles = angles with { X = Maths.MoveTowards(now, _lean, LeanSpeed * Time.Delta) };
    }

    float Call()
    {
        if (_lean == 0) Object.Get<Animator>()!.Play(Calling);
        return 0;
    }

    static float AsCooked(float doneness) => Cooking.Burnt * doneness / OctopusBall.Burnt;

    static BallLook Build(SceneObject parent, string name, Func<Shape>? beside = null)
    {
        var root = parent.AddChild(name).AsMover();
        var spill = beside == null ? null : root.Part("Spill", Materials.Wet, beside).AsMover();
        var leaning = root.AddChild("Leaning").AsMover();
        leaning.Add<Jelly>();
        var ball = OctopusBall.Build(leaning.AddChild(Hop).AsMover(), "Batter");
        ball.Object.AsMover();
        root.Animate(
            Clip.Once(Resting),
            Clip.Once(Calling, 0.5f)
                .MoveY(Hop, 0, (0.14f, 2.2f, Ease.OutQuad), (0.28f, 0, Ease.InQuad), (0.5f, 0))
                .Squash(Hop, 1, (0.12f, 1.1f), (0.3f, 0.82f), (0.4f, 1.06f), (0.5f, 1)),
            Clip.Once(Turning, 0.75f)
                .MoveY(Hop, 0, (0.22f, 6, Ease.OutQuad), (SecondsInTheAir, Loose, Ease.InQuad), (0.75f, Loose))
                .TurnX(Hop, 0, (0.05f, 0), (SecondsInTheAir, -180))
                .Squash(Hop, 1, (0.4f, 1.08f), (0.48f, 0.74f), (0.58f, 1.1f), (0.67f, 0.96f), (0.75f, 1)));
        return root.Add(new BallLook { _ball = ball, _spill = spill, _leaning = leaning });
    }

    static SceneObject Pick()
    {
        var root = new SceneObject("Pick");
        var pick = Tool_Common.Load(eRES_TOOL_COMMON.tool_pick_00)!.Copy(root).At(0, 0, 0).Turned(0, 90, 0);
        return root.Add(new func_SaveAnimID { p_Model = pick, p_AnimName = pick.Get<func_SaveAnimID>()!.p_AnimName }).Object;
    }

    /// <summary>Batter that has run over the plate.</summary>
    static Shape Spill() => Pool(Liquids.Batter.Color, 4.9f).Scale(1, 0.5f, 1).Move(0.5f, 0, 0.4f);

    /// <summary>A flat mess, over which an arm lies in defeat.</summary>
    static Shape FallenApart()
    {
        Vector3[] arm =
        [
            new(-4, 0.9f, -1.6f), new(-1.8f, 1.1f, -2), new(-0.3f, 1.3f, 0), new(1.4f, 1.2f, 1.4f), new(3.2f, 1.4f, 0.2f),
            new(2.4f, 2, -1),
        ];
        return Pool(Liquids.Batter.Color, 5).Move(0, 0, 0.3f)
            .Add(Blob(Butter, 2, 0.7f, 1.4f).Wobble(0.1f).Move(-2.2f, 0.1f, 1.8f))
            .Add(Blob(Butter.Darker(0.08f), 1.3f, 0.6f, 1.1f).Wobble(0.1f).Move(1, 0.1f, -2.2f))
            .Add(Shape.Sweep(arm, along => 1.15f - 0.65f * along, 1, 26, 10).Paint(Cherry.Darker(0.5f)))
            .Add(Shape.Many(7, i => Bit(Rose.Lighter(0.5f), 0.42f - 0.03f * i, 0.2f, 0.42f - 0.03f * i)
                .Move(Shape.CurveAt(arm, 0.08f + 0.14f * i)).Move(0, 1.02f - 0.09f * i, 0.25f)));
    }

    void ChangeTo(float doneness, float seconds) =>
        Tween.Value(Object, Doneness, doneness, seconds, Ease.OutQuad, value => Doneness = value);
}
