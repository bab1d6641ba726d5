namespace Kelu.Engine;

/// <summary>
/// How the values of two touching materials become one. Where they disagree, the later rule of this list holds.
/// </summary>
public enum CombineRule { Average, Minimum, Multiply, Maximum }

/// <summary>
/// How a surface grips and bounces. To change one: <c>collider.Material = collider.Material with { Bounciness = 1 }</c>.
/// </summary>
public sealed record PhysicsMaterial(float Friction = 0.6f, float Bounciness = 0) : IShared
{
    public static PhysicsMaterial Default { get; } = new();

    public CombineRule FrictionRule { get; init; }

    public CombineRule BounceRule { get; init; }

    internal float FrictionWith(PhysicsMaterial other) => Combine(Friction, other.Friction, FrictionRule, other.FrictionRule);

    internal float BounceWith(PhysicsMaterial other) => Combine(Bounciness, other.Bounciness, BounceRule, other.BounceRule);

    static float Combine(float a, float b, CombineRule ruleA, CombineRule ruleB) => (ruleA > ruleB ? ruleA : ruleB) switch
    {
        CombineRule.Minimum => Math.Min(a, b),
        CombineRule.Multiply => a * b,
        CombineRule.Maximum => Math.Max(a, b),
        _ => (a + b) / 2,
    };
}
