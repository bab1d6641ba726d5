namespace Kelu.Game;

/// <summary>
/// What a packaged page says only where it is true: a line that begins with "[adverts] " needs an advert network, and a heading
/// takes its whole card with it.
/// </summary>
static class PageLines
{
    public static IEnumerable<string> ThatHold(IEnumerable<string> lines)
    {
        bool hasCard = true;
        foreach (string line in lines)
        {
            var (holds, words) = Judge(line);
            if (words.StartsWith(PageLayout.Heading, StringComparison.Ordinal)) hasCard = holds;
            if (hasCard && holds) yield return words;
        }
    }

    static (bool Holds, string Words) Judge(string line)
    {
        if (!line.StartsWith('[')) return (true, line);
        int end = line.IndexOf("] ", StringComparison.Ordinal);
        return (Holds(line[1..end]), line[(end + 2)..]);
    }

    static bool Holds(string condition) => condition switch
    {
        "servers" => qzSnsIF.isNetOn(),
        "adverts" => HasPublisher,
        "friends" => SocialNetwork.Current != null,
        "services" => HasServices,
        "no services" => !HasServices,
        _ => throw new FormatException($"A page asks for [{condition}], which nobody knows."),
    };

    static bool HasPublisher => AdvertNetwork.Current != null || !SDKManager.IsCommon();

    static bool HasServices => HasPublisher || SocialNetwork.Current != null;
}
