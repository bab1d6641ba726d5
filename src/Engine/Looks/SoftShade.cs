namespace Kelu.Engine;

/// <summary>
/// Lets the parts of a figure shade one another: invisible balls on its joints softly darken the meshes below this object that
/// lie near them. These meshes take no contact shadow, but still cast one.
/// </summary>
public sealed class SoftShade : Component
{
    public const int MaxBalls = 8;

    readonly List<Ball> _balls = [];

    /// <summary>Adds a ball that follows a joint. Offset and radius are in the joint's own units.</summary>
    public SoftShade Add(SceneObject joint, Vector3 offset, float radius)
    {
        if (_balls.Count == MaxBalls)
            throw new InvalidOperationException($"A figure has at most {MaxBalls} shading balls.");
        _balls.Add(new Ball(joint, offset, radius));
        return this;
    }

    /// <summary>Writes the world centre and radius of each ball whose joint is shown, and answers how many there are.</summary>
    public int GetBalls(Span<Vector4> into)
    {
        int count = 0;
        foreach (Ball ball in _balls)
        {
            if (ball.Joint == null || !ball.Joint.ActiveInTree)
                continue;
            Matrix4x4 world = ball.Joint.Matrix;
            into[count++] = new Vector4(Vector3.Transform(ball.Offset, world), ball.Radius * world.X.Length());
        }
        return count;
    }

    readonly record struct Ball(SceneObject Joint, Vector3 Offset, float Radius);
}
