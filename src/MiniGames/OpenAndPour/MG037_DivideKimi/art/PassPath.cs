namespace Kelu.MiniGames.MG037;

/// <summary>
/// Dots that show where the egg would go, with a sign at their end: a green check mark when it would land and lose white, a
/// blue dash when it would keep that, and a red cross when it would fall. Like the guide arrows, they are left out in the dojo.
/// </summary>
sealed class PassPath : Component
{
    const int Dots = 8;
    const float SignSize = 1.5f, SignAbove = 4.2f;
    const float Lip = 0.7f, Rise = 2.4f, Fall = 13, FallTowardsPlayer = 3, ReachWhenFalling = 0.6f, SizeWhenTooNear = 0.55f;

    static readonly Color Lands = Color.Hex(0x4FC65E), Falls = Palette.Cherry, TooNear = Palette.Sky;

    readonly SceneObject[] _dots = new SceneObject[Dots];
    SceneObject _tick = null!, _dash = null!, _cross = null!;
    Material _paint = null!;

    public static PassPath Build(SceneObject parent)
    {
        var root = parent.AddChild("Path").Hidden();
        var path = root.Add(new PassPath { _paint = Materials.Glow.Clone("Path") });
        for (int i = 0; i < Dots; i++)
        {
            path._dots[i] = root.Part("Dot", path._paint, () => Shape.Ball(0.42f, 0.42f, 0.42f, segments: 12))
                .WithoutShadow().AsMover();
        }
        path._tick = Sign(root, "Tick", Lands, new(-0.55f, 0.05f), new(-0.15f, -0.4f), new(0.55f, 0.42f));
        path._dash = Sign(root, "Dash", TooNear, new(-0.5f, 0), new(0.5f, 0));
        path._cross = Sign(root, "Cross", Falls, new(-0.4f, -0.4f), new(0.4f, 0.4f), new(0, 0), new(-0.4f, 0.4f),
            new(0.4f, -0.4f));
        return path;
    }

    /// <summary>White strokes on a round plate that faces the player.</summary>
    static SceneObject Sign(SceneObject parent, string name, Color color, params Vector2[] line) =>
        parent.Part(name, Materials.Glow, Meshes.Of((name, color), _ =>
        {
            var sign = Shape.Cylinder(1, 0.2f, 0.1f, 30).Turn(90, 0, 0).Paint(color);
            for (int i = 1; i < line.Length; i++)
                sign.Add(Shape.Capsule(new(-line[i - 1].X, line[i - 1].Y, 0.3f), new(-line[i].X, line[i].Y, 0.3f), 0.16f)
                    .Paint(Color.White));
            return sign;
        })).WithoutShadow().AsMover().Scaled(SignSize);

    /// <summary>From the lip of one half into the other, or to where the egg falls between them.</summary>
    public static (Vector3 Start, Vector3 End) Between(ShellHalf from, ShellHalf to)
    {
        var start = from.Object.LocalPosition + new Vector3(0, Lip, 0);
        var end = to.EggPlace;
        return (start, CanReach(from, to) ? end : Vector3.Lerp(start, end, ReachWhenFalling));
    }

    public static Vector3 PointAt((Vector3 Start, Vector3 End) way, float share, bool lands)
    {
        var arc = new Vector3(0, Rise * Maths.Sin(180 * share), 0);
        var fall = lands ? Vector3.Zero : new Vector3(0, -Fall * MathF.Pow(share, 3), FallTowardsPlayer * share);
        return Vector3.Lerp(way.Start, way.End, share) + arc + fall;
    }

    public void Show(ShellHalf from, ShellHalf to, bool isShown)
    {
        Object.Active = isShown && !MG_Line.isDispOff();
        if (!Object.Active) return;

        bool lands = CanReach(from, to);
        bool isTooNear = Gap(from, to) < MG037_DivideKimi.DIV_X_DIVIDE_KIMI_NG_NEAR;
        _paint.Color = !lands ? Falls : isTooNear ? TooNear : Lands;
        var way = Between(from, to);
        for (int i = 0; i < Dots; i++)
            _dots[i].At(PointAt(way, (i + 0.5f) / Dots, lands)).Scaled(isTooNear ? SizeWhenTooNear : 1);

        (_tick.Active, _dash.Active, _cross.Active) = (lands && !isTooNear, isTooNear, !lands);
        _tick.At(way.End + SignAbove * Vector3.UnitY);
        _dash.At(_tick.LocalPosition);

        // It stands in for the last two dots, which would be behind the caption.
        _dots[^1].Active = lands;
        _cross.At(_dots[^2].LocalPosition);
    }

    static float Gap(ShellHalf from, ShellHalf to) => MathF.Abs(from.X - to.X);

    static bool CanReach(ShellHalf from, ShellHalf to) => Gap(from, to) <= MG037_DivideKimi.DIV_X_DIVIDE_KIMI_NG_FAR;
}
