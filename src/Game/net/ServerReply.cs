namespace Kelu.Game;

/// <summary>
/// Reads what a server has sent and the game is to keep. Whatever is missing, of another kind or out of range ends in a
/// <see cref="FormatException"/>.
/// </summary>
static class ServerReply
{
    /// <summary>The year 3000: a later time is a mistake, and could leave the range of dates.</summary>
    const long LatestUnixTime = 32_503_680_000;

    public static JsonTree Part(JsonTree reply, string name) => reply[name] ?? throw new FormatException(name);

    public static int Whole(JsonTree reply, string name, int least = int.MinValue, int most = int.MaxValue) =>
        (int)Between(Part(reply, name), name, least, most);

    public static long Time(JsonTree reply, string name, long earliest) =>
        Between(Part(reply, name), name, earliest, LatestUnixTime);

    public static long Between(JsonTree value, string name, long least, long most)
    {
        long? number = value.Whole;
        Check(number >= least && number <= most, name);
        return number!.Value;
    }

    public static void Check(bool makesSense, string name)
    {
        if (!makesSense) throw new FormatException(name);
    }
}
