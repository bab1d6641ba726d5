namespace Kelu.MiniGames.MG278;

/// <summary>One end of a paper tube that is twisted shut behind a waist, in pleats.</summary>
/// <param name="along">The tube's axis, towards that end. Level, and 1 long.</param>
/// <param name="waist">Measured from the origin along the axis.</param>
/// <param name="height">Of the axis.</param>
sealed class PaperEnd(Vector3 along, float waist, float height) : IShared
{
    const float Width = 1.9f, Tightness = 0.8f;

    readonly Pleats _pleats = new(along, waist - 1.3f, 1.3f, height);
    readonly Pinch _waist = new(along, waist, Width, height);
    readonly Twist _twist = new(along, waist - 1, 2, height);

    public Flexure[] Flexures => [_pleats, _waist, _twist];

    /// <param name="share">How far it is shut, from 0 to 1.</param>
    /// <param name="degrees">By which it is twisted then.</param>
    public void Pose(Posing pose, string paper, float share, float degrees)
    {
        pose.Value(paper, _pleats.Amount) = MathF.Sqrt(share);
        pose.Value(paper, _waist.Amount) = Tightness * MathF.Sqrt(share);
        pose.Value(paper, _twist.Amount) = degrees * share;
    }
}
