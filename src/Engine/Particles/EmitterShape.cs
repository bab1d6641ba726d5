namespace Kelu.Engine;

/// <summary>Where particles are born. "Up" is the emitter's <see cref="ParticleEmitter.Direction"/>.</summary>
public enum EmitterShapeKind
{
    /// <summary>On a disc, flying up and, the nearer the rim, the more outwards.</summary>
    Cone,

    /// <summary>On a disc, flying outwards in its plane.</summary>
    Circle,

    /// <summary>In a box, flying up.</summary>
    Box,
}

/// <summary>The place and first direction of new particles. It stretches with the emitter's object.</summary>
public readonly record struct EmitterShape(EmitterShapeKind Kind, Vector3 Size)
{
    /// <summary>How far a cone's rim leans outwards, in degrees.</summary>
    public float Angle { get; init; }

    /// <summary>How much of the way round is used, in degrees.</summary>
    public float Arc { get; init; } = 360;

    /// <summary>Whether round shapes use only their rim or skin.</summary>
    public bool Hollow { get; init; }

    public static EmitterShape Cone(float angle, float radius = 0) =>
        new(EmitterShapeKind.Cone, new(2 * radius)) { Angle = angle };

    public static EmitterShape Circle(float radius = 0) => new(EmitterShapeKind.Circle, new(2 * radius));

    public static EmitterShape Box(Vector3 size) => new(EmitterShapeKind.Box, size);

    internal (Vector3 Place, Vector3 Direction) Draw(ref Dice dice)
    {
        float a = dice.Next(), b = dice.Next(), c = dice.Next();
        var outwards = new Vector3(Maths.Cos(a * Arc), 0, Maths.Sin(a * Arc));
        float reach = Hollow ? 1 : MathF.Sqrt(b);
        switch (Kind)
        {
            case EmitterShapeKind.Box:
                return ((new Vector3(a, b, c) - new Vector3(0.5f)) * Size, Vector3.UnitY);
            case EmitterShapeKind.Circle:
                return (outwards * reach * Size / 2, outwards);
            default:
                return (outwards * reach * Size / 2, (outwards * Maths.Sin(Angle * reach)).WithY(Maths.Cos(Angle * reach)));
        }
    }
}
