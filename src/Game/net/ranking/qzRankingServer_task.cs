using System.Globalization;
using static Kelu.Game.ServerReply;

namespace Kelu.Game;

/// <summary>
/// One request to the ranking server. The record that its owner hands in is filled when the reply makes sense, and else left
/// as it was.
/// </summary>
public sealed partial class qzRankingServer_task : ServerRequest
{
    const string Cleared = """{"res":"ok"}""";

    Action<string> _take = null!;

    public static qzRankingServer_task RequestTime(SceneObject? parent, SERVER_DATA_TIME result) => Ask(
        parent,
        nameof(RequestTime),
        qzServerPath_Def.GetServerTimePath(),
        new WebForm().Add("dmy", "dmy"),
        reply => result.m_Common = Common(reply));

    /// <summary>Sends the best of this week and of all time.</summary>
    /// <param name="skip">Friends' ranks aren't to be worked out now, since their ranking is asked for next.</param>
    public static qzRankingServer_task SendScore(
        SceneObject? parent, SERVER_DATA_SCORE result, RankingPlayer player, int scoreID, int wscore, int hscore, bool skip)
    {
        var form = player.Form(withCountry: true).Add("scoreId", Digits(scoreID));
        form.Add("wscore", Digits(wscore)).Add("hscore", Digits(hscore));
        if (skip) form.Add("skip", "1");
        return Ask(parent, nameof(SendScore), qzServerPath_Def.GetScorePath(), form, reply =>
            (result.m_Common, result.m_ParamQZ, result.m_Id) = (Common(reply), Standing(reply), Id(reply)));
    }

    /// <param name="limit">How many friends to list at most.</param>
    public static qzRankingServer_task RequestRanking(
        SceneObject? parent, SERVER_DATA_RANKING result, RankingPlayer player, int limit, int no, IEnumerable<string> friends)
    {
        var form = player.Form(withCountry: true).Add("limit", Digits(limit)).Add("no", Digits(no));
        foreach (string friend in friends) form.Add("friends[]", friend);
        return Ask(parent, nameof(RequestRanking), qzServerPath_Def.GetRankingPath(), form, reply =>
            (result.m_Common, result.m_ParamQZ, result.m_ParamFB) = (Common(reply), Standing(reply), Friends(reply)));
    }

    public static qzRankingServer_task RequestLastRanking(SceneObject? parent, SERVER_DATA_LAST result, RankingPlayer player) =>
        Ask(parent, nameof(RequestLastRanking), qzServerPath_Def.GetLastRankingPath(), player.Form(withCountry: true), reply =>
            (result.m_Common, result.m_Last) =
                (Common(reply), new(Whole(reply, "rank"), Whole(reply, "country"), Whole(reply, "score"))));

    /// <summary>Takes a challenge's scores back from the ranking, and from the backup of a player who has one.</summary>
    public static qzRankingServer_task SendScoreClear(SceneObject? parent, RankingPlayer player, int scoreID)
    {
        var request = Create(parent, nameof(SendScoreClear), reply => Check(reply == Cleared, "res"));
        var ranking = player.Form(withCountry: false).Add("scoreId", Digits(scoreID));
        List<QZ_FILE_SERVER_PARA> posts = [new(qzServerPath_Def.GetScoreClearPath(), ranking)];
        if (player.FbId != "" && BackupPlace(scoreID) is var (list, index, cleared))
        {
            var backup = new WebForm().Add("fbID", player.FbId).Add("name", list).Add("scoreId", Digits(index));
            posts.Add(new(qzServerPath_Def.GetMergeClearPath(), backup.Add("score", Digits(cleared))));
        }

        request.Post([.. posts], skipTimeOut: false);
        return request;
    }

    protected override void Take(string reply) => _take(reply);

    static qzRankingServer_task Ask(SceneObject? parent, string name, string address, WebForm form, Action<JsonTree> take)
    {
        var request = Create(parent, name, reply => take(JsonTree.Parse(reply)));
        request.Post(address, form, skipTimeOut: false);
        return request;
    }

    static qzRankingServer_task Create(SceneObject? parent, string name, Action<string> take) =>
        new SceneObject(name, parent).Add(new qzRankingServer_task { _take = take });

    /// <summary>The backup keeps the scores in two lists. In the second, 2 stands for a score of 0.</summary>
    static (string List, int Index, int Cleared)? BackupPlace(int row) => row switch
    {
        >= 0 and < keluSaveData.CHALLENGE_SECRETMAX => ("m_iScore", row, 0),
        >= keluSaveData.CHALLENGE_SECRETMAX and < 20 => ("m_iChaScore02", row - keluSaveData.CHALLENGE_SECRETMAX, 2),
        _ => null,
    };

    static string Digits(int number) => number.ToString(CultureInfo.InvariantCulture);
}

/// <summary>By which the servers know the player; each id may be empty.</summary>
public sealed record RankingPlayer(string QzId, string FbId) : IShared
{
    internal WebForm Form(bool withCountry)
    {
        var form = new WebForm();
        AddUnlessEmpty("qzID", QzId);
        AddUnlessEmpty("fbID", FbId);
        if (withCountry) AddUnlessEmpty("locale", qzLanguageBinding.CurrentCountry());
        return form;

        void AddUnlessEmpty(string name, string? value)
        {
            if (!string.IsNullOrEmpty(value)) form.Add(name, value);
        }
    }
}
