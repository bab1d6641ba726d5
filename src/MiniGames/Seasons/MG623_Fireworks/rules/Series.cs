namespace Kelu.MiniGames.MG623;

/// <summary>Balls that are launched in a fixed order.</summary>
/// <param name="Interval">The frames before each step.</param>
/// <param name="Lanes">The lanes of each step, from 0 on the left to 7. Those with a "-" send their ball less high.</param>
/// <param name="Halftime">The frames before the second eight balls, if they differ.</param>
sealed record Series(float Interval, string Lanes, float Halftime = 0) : IShared
{
    const float F_HEIGHT_HIGH = 250, F_HEIGHT_LOW = 0;

    static readonly Series[] Short =
        [new(5, "0 1 2 3 4 5 6 7"), new(30, "07 16 25 34"), new(15, "0- 2- 4- 6- 7 5 3 1")];

    static readonly Series[] Long =
    [
        new(5, "0 1 2 3 4 5 6 7 0 1 2 3 4 5 6 7", Halftime: 20),
        new(30, "07 16 25 34 43 52 61 70"),
        new(15, "0- 2- 4- 6- 7 5 3 1 1- 3- 5- 7- 6 4 2 0"),
    ];

    readonly string[] _steps = Lanes.Split(' ');

    public int Steps => _steps.Length;

    public static Series Draw(bool isLong) => (isLong ? Long : Short)[qzRand.qzGetRand(Short.Length)];

    public float WaitBefore(int step) => Halftime > 0 && 2 * step == Steps ? Halftime : Interval;

    public void Launch(int step, Action<int, float> launch)
    {
        float height = _steps[step].EndsWith('-') ? F_HEIGHT_LOW : F_HEIGHT_HIGH;
        foreach (char lane in _steps[step])
            if (char.IsAsciiDigit(lane)) launch(lane - '0', height);
    }
}
