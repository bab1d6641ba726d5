/*
 * Keeps the list of cats and ties their fates to the deck's level. Run may add a cat, then
 * advances them all, then clears away one that is gone. A hungry cat lowers the level only at that
 * point, while a fed one raises the count in TakeServed, which the game has to ask for.
 */
namespace Kelu.MiniGames.MG613;

/// <summary>Lets the cats come to their three places behind the fence, and go.</summary>
sealed class MG613_FeedCat_CatManage : Component
{
    const int LINE_NUM = 3;

    readonly List<MG613_FeedCat_Cat> m_tkCatList = [];
    readonly CatDeck _deck = new();

    SceneObject _balloons = null!;
    SceneObject? p_oGushaData;
    float m_fMakeCnt;
    bool m_bCanMake = true, m_bFirst = true, _isTimeUp;

    /// <summary>In the order of their arrival.</summary>
    public List<MG613_FeedCat_Cat> Cats => m_tkCatList;

    public int Level => _deck.Level;

    /// <summary>
    /// Also true when no cat is there.
    /// </summary>
    public bool isAllWait => m_tkCatList.TrueForAll(static cat => cat.IsWaiting);

    public bool isFailed => m_tkCatList.Exists(static cat => cat.IsFailed);

    /// <param name="balloons">The flat layer.</param>
    public static MG613_FeedCat_CatManage Entry(SceneObject parent, SceneObject balloons, SceneObject? crushMark) =>
        parent.AddChild("CatManage").Add(new MG613_FeedCat_CatManage { _balloons = balloons, p_oGushaData = crushMark });

    /// <summary>Nobody comes any more, and nobody loses patience.</summary>
    public void SetTimeUp()
    {
        _isTimeUp = true;
        foreach (var cat in m_tkCatList) cat.StopClock();
    }

    /// <summary>Every frame of play.</summary>
    public void Run()
    {
        if (m_bCanMake && !_isTimeUp) MakeCat();
        foreach (var cat in m_tkCatList) cat.Run();
        // Removed after the loop, as a list mustn't change while it's enumerated. Should two be
        // gone at once, the second rests in End until the next frame.
        if (m_tkCatList.Find(static cat => cat.IsGone) is not { } gone) return;
        if (gone.IsFailed) _deck.Lose();
        m_tkCatList.Remove(gone);
        gone.Leave();
        (m_bCanMake, m_bFirst) = (true, false);
    }

    /// <summary>Somebody who has just had their fill; each is reported once.</summary>
    public MG613_FeedCat_Cat? TakeServed()
    {
        if (m_tkCatList.Find(static cat => cat.IsServed) is not { } served) return null;
        served.IsRated = true;
        _deck.Serve();
        return served;
    }

    void MakeCat()
    {
        // The first cat comes without delay and with its clock stopped, and nobody else comes
        // until it has left. After that the gap depends on the level: 82 frames at level 1, 58 at
        // level 4.
        if (!m_bFirst && !FrameCounter.Reaches(ref m_fMakeCnt, _deck.Frames)) return;
        int[] free = [.. Enumerable.Range(0, LINE_NUM).Where(line => !m_tkCatList.Exists(cat => cat.Line == line))];
        if (free.Length == 0) return;
        int place = _deck.Level == 0 ? 0 : free[MGMaker.GetRand(free.Length)];
        var (kind, fish) = _deck.Draw();
        var cat = MG613_FeedCat_Cat.Entry(Object, _balloons, kind, new(fish, _deck.Level), place);
        cat.CrushMark = p_oGushaData;
        if (m_bFirst) cat.StopClock();
        m_tkCatList.Add(cat);
        m_bCanMake = !m_bFirst;
    }
}
