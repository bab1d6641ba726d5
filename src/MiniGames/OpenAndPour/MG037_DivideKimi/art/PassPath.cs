namespace Kelu.MiniGames.MG037;

/// <summary>
/// Dots that show where the egg would go: green when it would land and lose white, small when it would keep that, and ending in
/// the air when it would fall. Like the guide arrows, they are left out in the dojo.
/// </summary>
sealed class PassPath : Component
{
    const int Dots = 8;
    const float Lip = 0.7f, Rise = 2.4f, Fall = 13, FallTowardsPlayer = 3, ReachWhenFalling = 0.6f, SizeWhenTooNear = 0.55f;

    static readonly Color Lands = Color.Hex(0x4FC65E), Falls = Palette.Cherry, TooNear = Palette.Sky;

    readonly SceneObject[] _dots = new SceneObject[Dots];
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
        return path;
    }

    /// <summary>From the lip of one half into the other, or to where the egg falls between them.</summary>
    public static (Vector3 Start, Vector3 End) Between(ShellHalf from, ShellHalf to)
    {
        var start = from.Object.LocalPosition + new Vector3(0, Lip, 0);
        var end = to.Object.LocalPosition + to.Middle.LocalPosition;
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
    }

    static float Gap(ShellHalf from, ShellHalf to) => MathF.Abs(from.X - to.X);

    static bool CanReach(ShellHalf from, ShellHalf to) => Gap(from, to) <= MG037_DivideKimi.DIV_X_DIVIDE_KIMI_NG_FAR;
}
