/*
 * Turns a parsed reply into the records that the request callbacks store. Those callbacks call the
 * readers on the right of one assignment, so a reader that throws leaves the whole result
 * untouched.
 */
using static Kelu.Game.ServerReply;

namespace Kelu.Game;

// Reading the replies.
public sealed partial class qzRankingServer_task
{
    /// <summary>Ids go into the save, so an endless one is refused.</summary>
    const int LongestId = 64;

    static RANKING_DATA_COMMON Common(JsonTree reply)
    {
        var common = new RANKING_DATA_COMMON();
        // "next" may be 0, which GetWeekNoChangeTime turns into DateTime.MinValue, whereas "time"
        // is held to the first week.
        var (now, next) = (Time(reply, "time", FirstWeekUnixTime), Time(reply, "next", 0));
        common.SetData(now, next, Whole(reply, "current"), Whole(reply, "last"));
        return common;
    }

    /// <summary>
    /// The country rank is read from the reply itself, beside "total" and "weekly".
    /// </summary>
    static RANKING_DATA_QZ Standing(JsonTree reply)
    {
        var (total, weekly) = (Part(reply, "total"), Part(reply, "weekly"));
        return new(
            Whole(total, "rank"), Whole(weekly, "rank"), Whole(reply, "country"), Whole(total, "score"), Whole(weekly, "score"));
    }

    static RANKING_DATA_FB Friends(JsonTree reply)
    {
        var friends = Part(reply, "friends");
        var (total, weekly) = (Part(friends, "total"), Part(friends, "weekly"));
        return new(
            Whole(total, "rank"), Whole(weekly, "rank"), Whole(total, "score"), Whole(weekly, "score"),
            List(total), List(weekly));
    }

    static List<qzFBRanking> List(JsonTree ranking) =>
        [.. Part(ranking, "list").Items.Select(friend => new qzFBRanking(Id(friend), Whole(friend, "score")))];

    static string Id(JsonTree reply)
    {
        string id = Part(reply, "id").Text;
        // An empty id is refused too, because "" in the save means that the server doesn't know
        // the player yet.
        Check(id.Length is > 0 and <= LongestId, "id");
        return id;
    }
}
