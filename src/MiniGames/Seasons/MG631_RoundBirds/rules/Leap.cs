namespace Kelu.MiniGames.MG631;

/// <summary>A leap along half a wave, which may begin above its foot and end before it.</summary>
/// <param name="Height">Of its top, above where it comes down.</param>
/// <param name="FirstAngle">Where on the half-wave it begins, in degrees.</param>
/// <param name="LastAngle">Where it ends.</param>
readonly record struct Leap(Vector3 From, Vector3 To, float Height, float FirstAngle, float LastAngle, float Frames)
{
    const float JUMP_HEIGHT = 165, HighJump = 50, GOAL_JUMP_SPD = 60;

    /// <param name="fullFrames">How long a whole half-wave takes.</param>
    public static Leap Bounce(Vector3 from, Vector3 to, bool isHigh, float fullFrames)
    {
        float height = JUMP_HEIGHT - to.Y + (isHigh ? HighJump : 0);
        float angle = MathF.Ceiling(AngleOf((from.Y - to.Y) / height) ?? 90);
        return new(from, to, height, angle, 180, fullFrames * (180 - angle) / 180);
    }

    /// <summary>It ends as it comes down through the sack's rim.</summary>
    public static Leap IntoSack(Vector3 from, Vector3 rim, bool isHigh)
    {
        if (from.Y >= rim.Y)
        {
            float drop = JUMP_HEIGHT - rim.Y + (isHigh ? HighJump : 0);
            return new(from, rim, drop, MathF.Ceiling(AngleOf((from.Y - rim.Y) / drop) ?? 0), 180, GOAL_JUMP_SPD);
        }
        float height = JUMP_HEIGHT - from.Y;
        float end = 180 - MathF.Floor(AngleOf((rim.Y - from.Y) / height) ?? 0);
        return new(from, rim with { Y = from.Y }, height, 0, end, GOAL_JUMP_SPD);
    }

    public float AngleAt(float frames) => float.Lerp(FirstAngle, 180, MathF.Min(frames / Frames, 1));

    public bool HasEnded(float frames) => AngleAt(frames) >= LastAngle;

    public Vector3 PlaceAt(float frames)
    {
        var level = Vector3.Lerp(From, To, MathF.Min(frames / Frames, 1));
        return level with { Y = To.Y + Height * Maths.Sin(AngleAt(frames)) };
    }

    /// <summary>The angle up to a quarter turn that has this sine, if any has.</summary>
    static float? AngleOf(float sine) => sine <= 1 ? MathF.Asin(MathF.Max(sine, 0)) / Maths.DegreesToRadians : null;
}
