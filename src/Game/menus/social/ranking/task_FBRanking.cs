using static Kelu.Game.CHALLENGE_SELECT_COLOR_KIND;
using static Kelu.Game.FONTTEXT_COLOR;

namespace Kelu.Game;

/// <summary>
/// How the player's friends do in a challenge this week: the first places, and the player's own. Whoever hasn't played can be
/// invited to. The owner sends the invitation, with <see cref="task_FBRankingPlayInvite"/>.
/// </summary>
public sealed class task_FBRanking : Component
{
    const int RANK_NUM = 4;
    const float RecommendWidth = 420, RecommendHeight = 130;

    static readonly Color32 FB_BOARD_COLOR = new(120, 120, 200);
    static readonly Vector3 RecommendPlace = new(0, -170, -6), RecommendScale = new(0.75f, 0.75f, 1);

    readonly FriendRankLine[] _lines = new FriendRankLine[RANK_NUM];
    int m_ChallengeTblNo;
    SceneObject m_oFBBoard = null!;
    qzFontText m_tx4th = null!;
    string _pushedId = "";

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_FBRanking)).Add<task_FBRanking>().Object);

    /// <param name="friendsBoard">Is filled with the ranking, or hidden from a player who isn't logged in.</param>
    public static task_FBRanking Entry(SceneObject template, SceneObject mainBoard, SceneObject friendsBoard, int challenge)
    {
        var ranking = Placing.Copy<task_FBRanking>(template, mainBoard);
        (ranking.m_oFBBoard, ranking.m_ChallengeTblNo) = (friendsBoard, challenge);
        return ranking;
    }

    /// <summary>Fetches the friends, and shows the ranking as the server last told it.</summary>
    public void SetDrawFBInfo() => StartRoutine(Draw());

    /// <summary>Whether an invitation was pressed in this frame.</summary>
    public bool isTouch()
    {
        if (Array.Find(_lines, static line => line?.Invitation.IsButtonTouch() == true) is not { } line) return false;
        _pushedId = line.Id;
        return true;
    }

    /// <summary>Who is to be invited.</summary>
    public string GetPushID() => _pushedId;

    public void SetButtonOn(bool on)
    {
        foreach (var line in _lines) line?.Invitation.SetButtonTouchOn(on);
    }

    protected override void OnStarted()
    {
        if (!keluFacebook.FB_IsLogin())
        {
            m_oFBBoard.Active = false;
            if (qzFB.HasNetwork) RecommendLogIn();
            return;
        }

        var title = keluChallenge_Tbl.GetColorKind(m_ChallengeTblNo) switch
        {
            VALENTINE or MOTHERS => W_BROWN,
            HALLOWEEN or NEWYEAR or SPRING or FATHERS => W_GREEN2,
            _ => W_BLUEGARY,
        };
        FontTextTemplates.Build(
            m_oFBBoard, keluTextTable.Get(eKELU_TEXT.CHA_THIS_TIME_RANK), title, y: 114, size: 29, width: 480);
        for (int i = 0; i < RANK_NUM; i++) _lines[i] = new(m_oFBBoard, i);
        m_tx4th = FontTextTemplates.Build(m_oFBBoard, "", W_BLUEGARY, FriendRankLine.RankX, -93, 24, 44);
    }

    void RecommendLogIn()
    {
        var board = Boards.Tinted(Object, RecommendWidth, RecommendHeight, band: false).At(RecommendPlace);
        board.LocalScale = RecommendScale;
        qzModel_Material.SetColor_AllRendersEx(board, Board_Common.BOARD_NAME_BODY, Harmony.Wash(FB_BOARD_COLOR));
        FontTextTemplates.Build(
            board, keluTextTable.Get(eKELU_TEXT.CHA_FACEBOOK_LOGIN), TOPMENU, size: 28, width: RecommendWidth - 50,
            height: RecommendHeight - 30);
    }

    IEnumerator<Wait> Draw()
    {
        if (!keluFacebook.FB_IsLogin()) yield break;
        var people = new List<qzFriendData>();
        keluFacebook.GetFriendsNameAndImage(people);
        yield return Wait.Until(static () => !keluFacebook.FB_IsFbProcessRun());

        string me = keluSaveData.GET_SAVE_FB_USERID() ?? "";
        var mine = new qzFBRanking(me, Math.Max(keluGameInfo.GetChallengWeeklyScore(m_ChallengeTblNo), 0));
        int rank = keluRankingServer.GetOrderWeeklyFB(m_ChallengeTblNo);
        var rows = Rank(keluRankingServer.GetFBFrendRankingWeekly(m_ChallengeTblNo) ?? [], mine, rank, people);
        foreach (var (line, row) in _lines.Zip(rows))
            line.Show(row, people.Find(friend => friend.m_Id == row.m_Id), row.m_Id == me);
        m_tx4th.SetText($"{Math.Max(rank, RANK_NUM)}");
    }

    /// <summary>Friends without a score fill the free places, and a player far behind takes the last.</summary>
    static List<qzFBRanking> Rank(IEnumerable<qzFBRanking> ranking, qzFBRanking mine, int rank, List<qzFriendData> people)
    {
        var rows = ranking.Take(RANK_NUM).ToList();
        bool HasRow(string? id) => rows.Exists(row => row.m_Id == id);

        if (rank <= RANK_NUM && rows.Count < RANK_NUM && !HasRow(mine.m_Id)) rows.Add(mine);
        foreach (var friend in people)
        {
            if (rows.Count < RANK_NUM && friend.m_Id != mine.m_Id && !HasRow(friend.m_Id)) rows.Add(new(friend.m_Id!, 0));
        }

        return rank > RANK_NUM ? [.. rows.Take(RANK_NUM - 1), mine] : rows;
    }
}
