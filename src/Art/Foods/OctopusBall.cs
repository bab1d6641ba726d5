using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// Batter with octopus in a hollow of the takoyaki plate, which rises and browns until it is ready to be turned. Its origin is
/// the middle of the hollow's opening.
/// </summary>
public sealed class OctopusBall : Component
{
    public const float Raw = 0, Done = 1, Burnt = 2;

    /// <summary>How far it reaches above and below its origin once it is done. Turned over, it is the other way round.</summary>
    public const float Crown = 2.8f, Depth = 3.5f;

    const float Radius = 4.05f, RawRadius = 4.15f, RawCrown = 0.5f;

    /// <summary>Each step is a new shape, so there are only so many.</summary>
    const float Steps = 24;

    static readonly Color Tentacle = Cherry.Darker(0.5f);

    Baking _batter = null!;
    Cooking? _burning;

    /// <summary>From <see cref="Raw"/> over <see cref="Done"/> to <see cref="Burnt"/>.</summary>
    public float Doneness
    {
        get;
        set
        {
            float stepped = MathF.Floor(Steps * value) / Steps;
            if (stepped == field) return;
            field = stepped;
            _batter.Share = MathF.Min(stepped, Done);
            if (stepped > Done) _burning ??= Cooking.Of(Object);
            _burning?.Doneness = Cooking.Burnt * MathF.Max(stepped - Done, 0);
        }
    }

    public static OctopusBall Build(SceneObject parent, string name)
    {
        var ball = Baking.Build(parent, name, Materials.Wet, Model);
        return ball.Add(new OctopusBall { _batter = ball.Get<Baking>()! });
    }

    /// <summary>Turned over, with its crust up; for many at once.</summary>
    public static Shape Turned() => Body(Done, segments: 24).Add(OnTop(Arm(), Done)).Turn(180, 0, 0);

    /// <summary>What comes onto a turned ball before it is eaten: sauce, mayonnaise and green seaweed.</summary>
    public static Shape Dressing() => Detail.Coarse(() => Coat(Gravy, Radius, Depth, Radius, cover: 0.42f)).Move(0, -Depth, 0)
        .Add(Drizzle(Cream, 4.8f, 3.4f, sag: 1.1f, thickness: 0.3f).Move(0, Depth + 0.35f, 0))
        .Add(Herbs(7, 2.2f, 0.7f).Move(0, Depth + 0.15f, 0));

    static Shape Model(float done) => Body(done, segments: 30).Add(OnTop(Arm().Add(Greens()), done));

    /// <summary>Level in its hollow at first; done, it has a crown and a golden crust.</summary>
    static Shape Body(float done, int segments)
    {
        var (radius, crown, sunk) = MeasuresAt(done);
        return Shape.Ball(radius, 1, radius, segments: segments)
            .Deform(point => point.WithY((point.Y > 0 ? crown : Depth) * point.Y - sunk))
            .Paint(point => done < Done ? RawColor(point) : DoneColor(point));
    }

    static Color RawColor(Vector3 point) =>
        Color.Lerp(Butter.Lighter(0.5f), Liquids.Batter.Color, point.WithY(0).Length() / RawRadius);

    /// <summary>Darkest at its waist, pale at the crown, and marbled where it lay against the iron.</summary>
    static Color DoneColor(Vector3 point)
    {
        float marbling = MathF.Sin(1.7f * point.X + 0.9f * point.Y) * MathF.Sin(1.9f * point.Z - 0.8f * point.Y + 1);
        var skin = point.Y > 0
            ? Color.Lerp(Golden, Butter, Maths.SmoothStep(0.4f, 0.9f * Crown, point.Y))
            : Color.Lerp(Golden.Lighter(0.08f), Crust, Maths.SmoothStep(0, 0.7f, marbling));
        return Color.Lerp(skin, Crust.Darker(0.2f), 0.8f * Maths.SmoothStep(1.9f, 0.2f, MathF.Abs(point.Y)));
    }

    /// <summary>The tip of an octopus's arm, with its suckers.</summary>
    static Shape Arm()
    {
        Vector3[] spine =
            [new(-1.9f, 0, -0.5f), new(-0.6f, 0, 0.7f), new(0.9f, 0, 0.4f), new(1.3f, 0, -0.8f), new(0.4f, 0, -1.1f)];
        return Shape.Sweep(spine, along => 0.75f - 0.4f * along, 1, 10, 8).Paint(Tentacle)
            .Add(Shape.Many(4, i => Bit(Rose.Lighter(0.5f), 0.26f, 0.2f, 0.26f).Move(Shape.CurveAt(spine, 0.12f + 0.22f * i))
                .Move(0, 0.62f - 0.09f * i, 0.2f)));
    }

    /// <summary>Spring onion and pickled ginger.</summary>
    static Shape Greens() =>
        Shape.Many(5, i => Bit(i % 2 == 0 ? Pea : Leaf, 0.42f, 0.18f, 0.3f).Move(0, 0.05f, 2.4f).Turn(0, 72 * i + 20, 0))
            .Add(Shape.Many(3, i => Bit(Cherry.Lighter(0.2f), 0.5f, 0.14f, 0.14f).Move(0, 0.05f, 2.9f).Turn(0, 120 * i + 55, 0)));

    /// <summary>Lays what is modelled on y = 0 onto the ball.</summary>
    static Shape OnTop(Shape filling, float done)
    {
        var (radius, crown, sunk) = MeasuresAt(done);
        return filling.Deform(point => point + Vector3.UnitY *
            (crown * MathF.Sqrt(MathF.Max(1 - point.WithY(0).LengthSquared() / (radius * radius), 0)) - 0.12f - sunk));
    }

    static (float Radius, float Crown, float Sunk) MeasuresAt(float done) =>
        (float.Lerp(RawRadius, Radius, done), float.Lerp(RawCrown, Crown, done), RawCrown * (1 - done));
}
