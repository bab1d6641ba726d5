namespace Kelu.MiniGames.MG623;

/// <summary>One spark of a firework.</summary>
/// <param name="Way">Where it flies, in shares of the burst's radius.</param>
/// <param name="Tone">Which of the burst's colours it has.</param>
/// <param name="Split">Where it flies on after it has burst once more.</param>
readonly record struct Spark(Vector2 Way, int Tone, Vector2 Split = default);

/// <summary>What a burst looks like. Small balls have flowers of light, middle ones showers, and large ones pictures.</summary>
sealed partial record Firework(Spark[] Sparks) : IShared
{
    const float GoldenAngle = 137.508f;

    /// <summary>How long the tails of the sparks are, in seconds of flight.</summary>
    public float Tail { get; init; } = 0.16f;

    /// <summary>How far the sparks sink in the end, in shares of the radius.</summary>
    public float Fall { get; init; } = 0.22f;

    /// <summary>How far the whole turns while it opens, in degrees.</summary>
    public float Twist { get; init; }

    /// <summary>Its sparks take on the next colour halfway.</summary>
    public bool Changes { get; init; }

    public float Seconds { get; init; } = 1.6f;

    public static Firework[] Of(MG623_SIZE size) => size switch
    {
        MG623_SIZE.SMALL => Flowers,
        MG623_SIZE.MIDDLE => Showers,
        _ => Pictures,
    };

    static readonly Firework[] Flowers =
    [
        new([.. Globe(84, 1, 0), .. Globe(36, 0.55f, 1)]),
        new([.. Outline(Figure.Star(100), 80, 0), .. Outline(Figure.Star(58), 36, 1)]) { Fall = 0.12f },
        new([.. Ring(54, 1, 0, 0.36f, 30), .. Ring(54, 1, 1, 0.36f, -30), .. Ring(30, 0.5f, 2)]) { Twist = 40 },
        new([.. Arms(6, 11, 0), .. Twigs(6, 0.62f, 1), .. Twigs(6, 0.86f, 2)]) { Fall = 0.1f, Tail = 0.05f },
        new(Rosette(5, 100, 0, 1)) { Twist = 30 },
        new([.. Crackers(10, 9)]) { Seconds = 1.8f },
        new([.. Ring(44, 1, 0), .. Ring(34, 0.74f, 1), .. Ring(22, 0.48f, 2)]) { Tail = 0.25f },
    ];

    static readonly Firework[] Showers =
    [
        new([.. Globe(110, 1, 0), .. Globe(40, 0.5f, 2)]) { Tail = 0.4f, Changes = true, Seconds = 1.8f },
        new([.. Globe(70, 0.64f, 0), .. Ring(70, 1.15f, 1, 0.28f, 18)]),
        new([.. Wheel(8, 14)]) { Twist = 150, Tail = 0.08f },
        new([.. Globe(70, 0.95f, 0)]) { Tail = 0.8f, Fall = 0.8f, Seconds = 2.3f },
        new([.. Arms(10, 8, 0), .. Globe(34, 0.4f, 1)]) { Tail = 0.3f, Fall = 0.5f, Seconds = 1.9f },
        new(Rosette(8, 130, 0, 1)) { Tail = 0.22f, Changes = true },
        new([.. Crackers(12, 8), .. Globe(30, 0.4f, 1)]) { Seconds = 1.9f, Tail = 0.25f },
    ];

    static readonly Firework[] Pictures =
    [
        new([.. Outline(Rabbit, 110, 0), .. Outline(RabbitEars, 40, 1)]) { Fall = 0.1f, Tail = 0.08f, Seconds = 1.9f },
        new([.. Globe(120, 1, 0), .. Globe(64, 0.66f, 1), .. Ring(22, 0.34f, 2)]) { Tail = 0.4f, Changes = true, Seconds = 2 },
        new([.. Outline(Berry, 90, 0), .. Outline(BerryLeaves, 50, 3), .. Seeds]) { Fall = 0.1f, Tail = 0.08f, Seconds = 1.9f },
        new([.. Crackers(14, 9), .. Globe(54, 0.55f, 1)]) { Seconds = 2.1f, Tail = 0.2f },
        new([.. Outline(Figure.Heart(200), 96, 0), .. Outline(Figure.Heart(130), 56, 1)]) { Fall = 0.1f, Seconds = 1.9f },
        new([.. Globe(84, 1, 1)]) { Tail = 0.9f, Fall = 0.9f, Seconds = 2.5f },
        new([.. Outline(Cake, 70, 1), .. Outline(Icing, 84, 2), .. Outline(Cherry, 18, 0)])
            { Fall = 0.1f, Tail = 0.08f, Seconds = 1.9f },
        new([.. Outline(Cat, 110, 0), .. Whiskers]) { Fall = 0.1f, Tail = 0.08f, Seconds = 1.9f },
    ];

    /// <summary>A ball of sparks, seen from one side.</summary>
    static Spark[] Globe(int count, float reach, int tone) => Many(count, i =>
    {
        float depth = 1 - (2 * i + 1f) / count;
        return new(reach * MathF.Sqrt(1 - depth * depth) * Towards(GoldenAngle * i), tone);
    });

    /// <param name="width">Below 1 it is seen from the side.</param>
    static Spark[] Ring(int count, float reach, int tone, float width = 1, float turn = 0) => Many(count, i =>
    {
        var place = reach * Towards(360f * i / count);
        return new(Turned(place with { Y = width * place.Y }, turn), tone);
    });

    static Spark[] Arms(int arms, int each, int tone) => Many(arms * each, i =>
        new((0.15f + 0.85f * (i / arms + 1) / each) * Towards(90 + 360f * (i % arms) / arms), tone));

    /// <summary>Two short ones at each arm, as snowflakes have them.</summary>
    static Spark[] Twigs(int arms, float height, int tone) => Many(4 * arms, i =>
    {
        float arm = 90 + 360f * (i % arms) / arms, side = i / arms % 2 == 0 ? 45 : -45, length = i / arms < 2 ? 0.12f : 0.24f;
        return new((height - 0.12f) * Towards(arm) + length * Towards(arm + side), tone);
    });

    /// <summary>A flower with so many petals.</summary>
    static Spark[] Rosette(int petals, int count, int tone, int heart) =>
    [
        .. Many(count, i =>
        {
            float angle = 360f * i / count;
            return new((0.45f + 0.55f * MathF.Abs(Maths.Cos(petals * angle / 2))) * Towards(90 + angle), tone);
        }),
        .. Ring(20, 0.36f, heart),
    ];

    /// <summary>Arms that are bent like those of a pinwheel.</summary>
    static Spark[] Wheel(int arms, int each) => Many(arms * each, i =>
    {
        float share = (i / arms + 1f) / each;
        return new(share * Towards(360f * (i % arms) / arms - 70 * share), i % arms % 2);
    });

    /// <summary>Stars that burst into smaller ones.</summary>
    static Spark[] Crackers(int stars, int each) => Many(stars * each, i =>
        new(0.72f * Towards(360f * (i % stars) / stars + 12), i % stars % 2, 0.3f * Towards(360f * (i / stars) / each)));

    static Spark[] Outline(Figure figure, int count, int tone) =>
        Array.ConvertAll(figure.Trace(count), place => new Spark(place / 100, tone));

    static Spark[] Many(int count, Func<int, Spark> spark) => [.. Enumerable.Range(0, count).Select(spark)];

    static Vector2 Towards(float degrees) => new(Maths.Cos(degrees), Maths.Sin(degrees));

    static Vector2 Turned(Vector2 place, float degrees) =>
        place.X * Towards(degrees) + place.Y * Towards(degrees + 90);
}
