using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A boiled crab, from which its parts are modelled. It stands on y = 0 and turns its face away from the player, to −z. Its ten
/// legs are counted from the claw at the player's left backwards, and then on the other side.
/// </summary>
public static class BoiledCrab
{
    public const int Legs = 10, OnASide = Legs / 2;

    /// <summary>From the joint at the body to the knee, and from there to the tip. A leg is about 1 thick at the body.</summary>
    public const float Thigh = 4.6f, Shin = 4.8f;

    /// <summary>The height of the joints at the body.</summary>
    const float JointY = 1.9f;
    const float HalfWidth = 5.9f, HalfDepth = 4.9f, Rise = 16, Fall = -38, LegSize = 1.12f, ClawSize = 1.3f;

    /// <summary>By place on a side, where the joint is around the body, and where the leg points, in degrees.</summary>
    static readonly (float Joint, float Way)[] Sides = [(-47, -60), (-21, -25), (3, 0), (27, 24), (53, 49)];

    static readonly Color Underside = Color.Lerp(Tangerine, Fat, 0.5f);

    public static bool IsClaw(int leg) => leg % OnASide == 0;

    /// <summary>Where a leg meets the body, and its turn about y from the way to the player's left.</summary>
    public static (Vector3 Place, float Yaw) JointOf(int leg)
    {
        var (joint, way) = Sides[leg % OnASide];
        var place = new Vector3(HalfWidth * Maths.Cos(joint), JointY, HalfDepth * Maths.Sin(joint));
        return leg < OnASide ? (place, -way) : (place * new Vector3(-1, 1, 1), 180 + way);
    }

    public static Shape Whole() => Shape.Many(Legs, leg =>
    {
        var (place, yaw) = JointOf(leg);
        return Leg(leg).Turn(0, yaw, 0).Move(place);
    }).Add(Body()).Add(Eyes());

    /// <summary>White meat shows where the legs go in.</summary>
    public static Shape Body()
    {
        var shell = Shape.Ball(HalfWidth, 2.5f, HalfDepth, 2.35f, segments: 44).Deform(point =>
            {
                // Wide in front, and narrow behind.
                float back = point.Z / HalfDepth;
                return new(point.X * (1 - 0.13f * back), point.Y < 0 ? 0.62f * point.Y : point.Y * (1 - 0.12f * back), point.Z);
            })
            .Paint(point => Color.Lerp(Underside, Color.Lerp(Tomato, Tangerine, 0.25f * Maths.SmoothStep(1, 2.5f, point.Y)),
                Maths.SmoothStep(-0.7f, 0.3f, point.Y)));
        var bumps = Shape.Many(11, i =>
        {
            var spot = new Vector2(0.25f + 0.5f * Shape.Jitter(i, 3), 0).Rotated(137.5f * i);
            float height = 2.5f * MathF.Sqrt(1 - spot.LengthSquared()) * (1 - 0.12f * spot.Y);
            return Shape.Ball(0.42f, 0.24f, 0.42f, segments: 10).Move(spot.X * HalfWidth, height, spot.Y * HalfDepth);
        }).Paint(Tangerine.Lighter(0.2f));
        var sockets = Shape.Many(Legs, leg =>
        {
            var (place, yaw) = JointOf(leg);
            return Shape.Lathe(
                    18, (0, -1.6f, 0, Tomato), (1.12f, -1.6f), (1.12f, 0.06f, 0.1f), (0.9f, 0.06f, 0.02f, Fat), (0, 0.12f))
                .Turn(0, 0, -90).Turn(0, yaw, 0).Move(place - new Vector3(0, 2.7f, 0));
        });
        return shell.Add(bumps).Add(sockets).Move(0, 2.7f, 0);
    }

    public static Shape Eyes() =>
        Shape.Sweep([new(1.2f, 3.6f, -4), new(1.4f, 5, -4.9f), new(1.45f, 5.7f, -5)], 0.42f).Paint(Tomato)
            .Add(RawSquid.Eye().Turn(24, 0, 0).Move(1.45f, 6.1f, -5)).AndMirrored();

    /// <summary>A whole leg, or a claw. Its joint at the body is at the origin, and it points along +x.</summary>
    public static Shape Leg(int leg)
    {
        if (leg >= OnASide) return Leg(leg - OnASide).Scale(1, 1, -1);

        bool isClaw = IsClaw(leg);
        float size = isClaw ? ClawSize : LegSize;
        var knee = new Vector3(Thigh * Maths.Cos(Rise), Thigh * Maths.Sin(Rise), 0);
        var shin = isClaw
            ? Claw().Turn(0, 38, 0).Scale(0.8f).Turn(0, 0, -16)
            : Tip().Turn(90, 0, 0).Turn(0, 0, Fall);
        return ThighShell().Scale(1, size, size).Turn(0, 0, Rise).Add(shin.Scale(size).Move(knee));
    }

    /// <summary>The same, cut off and lying flat.</summary>
    public static Shape LooseLeg(bool isClaw) => ThighShell().Add((isClaw ? Claw().Scale(0.8f) : Tip()).Move(Thigh, 0, 0));

    /// <summary>From the joint at the body, at the origin, to the knee, along +x. Both ends show the meat.</summary>
    public static Shape ThighShell() =>
        Shape.CutPiece(
                height => GirthAt(height / Thigh), 0, Thigh, Tomato, [(0.8f, Fat), (0.84f, Coral), (1, Tomato)], 12, 20)
            .Turn(0, 0, -90).Paint(ShellAt).Add(Bumps(Thigh, x => GirthAt(x / Thigh)));

    /// <summary>
    /// The outer part of a leg, from the knee at the origin along +x. It lies flat, and its tip bends towards +z.
    /// </summary>
    public static Shape Tip() => Shape.Sweep(
            [new(0, 0, 0), new(0.36f * Shin, 0, -0.2f), new(0.72f * Shin, 0, 0.1f), new(0.98f * Shin, 0, 1)],
            TipGirthAt, steps: 16, segments: 18)
        .Paint((point, _) => Color.Lerp(ShellAt(point, Tomato), Aubergine, 0.55f * Maths.SmoothStep(0.72f, 1, point.X / Shin)))
        .Add(Bumps(0.75f * Shin, x => TipGirthAt(x / Shin))
            .Deform(point => point + new Vector3(0, 0, point.X * (0.084f * point.X - 0.26f))));

    /// <summary>As on the crab's back, here in rows along a leg: smooth, it didn't look like one.</summary>
    static Shape Bumps(float length, Func<float, float> radiusAt) => Shape.Many((int)(5 * length), i =>
    {
        float x = 0.5f + (length - 0.9f) * i / (int)(5 * length), size = 0.12f + 0.08f * Shape.Jitter(i, 2);
        return Shape.Ball(size, 0.11f, size, segments: 8).Move(x, radiusAt(x), 0).Turn(135 * i, 0, 0);
    }).Paint(Tangerine.Lighter(0.2f));

    /// <summary>A pincer, from the knee at the origin along +x. It lies flat, and its thumb is on the side of −z.</summary>
    public static Shape Claw()
    {
        var palm = Shape.Ball(2, 1.1f, 1.55f, 2.2f, segments: 26).Move(1.9f, 0, 0);
        var finger = Shape.Sweep([new(2.6f, 0, 0.65f), new(4.6f, 0, 0.95f), new(6.3f, 0, -0.25f)], along => 0.95f - 0.75f * along,
            steps: 12, segments: 16);
        var thumb = Shape.Sweep([new(2.6f, 0, -0.9f), new(4, 0, -1.7f), new(5.5f, 0, -1.1f)], along => 0.7f - 0.52f * along,
            steps: 12, segments: 16);
        return palm.Add(finger).Add(thumb)
            .Paint((point, _) => Color.Lerp(ShellAt(point, Tomato), Aubergine, 0.5f * Maths.SmoothStep(4.9f, 6.2f, point.X)));
    }

    /// <summary>
    /// The meat of a leg, from the knee at the origin along −x, where it was in the shell. Its strands, red above, come apart
    /// towards the body.
    /// </summary>
    public static Shape Meat()
    {
        const int Strands = 6;
        const float Thickness = 0.36f;
        return Shape.Many(Strands + 1, i =>
        {
            var aside = i == Strands ? Vector3.Zero : new Vector3(0, Maths.Cos(60 * i), Maths.Sin(60 * i)) * Thickness;
            var way = new Vector3(0.8f + 0.8f * Shape.Jitter(i) - Thigh, 0, 0);
            return Shape.Sweep([0.8f * aside - 0.05f * way, aside + 0.5f * way, 1.3f * aside + way],
                along => Thickness * (1 - 0.55f * MathF.Pow(along, 6)), steps: 10, segments: 10);
        }).Paint(point => Color.Lerp(Enamel, Tomato,
            Maths.SmoothStep(0.62f, 0.72f, point.WithX(0).Length()) * Maths.SmoothStep(-0.1f, 0.3f, point.Y)));
    }

    /// <summary>From the body, 0, to the knee, 1. It swells at both joints.</summary>
    static float GirthAt(float along) => 0.9f - 0.12f * along + 0.14f * MathF.Pow(2 * along - 1, 6);

    /// <summary>From the knee, 0, to the tip, 1.</summary>
    static float TipGirthAt(float along) =>
        0.88f * (1 - 0.2f * Maths.SmoothStep(0, 0.2f, along)) * (1 - 0.84f * MathF.Pow(along, 1.5f));

    /// <summary>Red above and pale below; what is no shell keeps its colour.</summary>
    static Color ShellAt(Vector3 point, Color color) => color != Tomato
        ? color
        : Color.Lerp(Underside, Color.Lerp(Tomato, Tangerine, 0.3f * Maths.SmoothStep(0.5f, 0.9f, point.Y)),
            Maths.SmoothStep(-0.75f, -0.15f, point.Y));
}
