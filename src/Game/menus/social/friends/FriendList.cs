namespace Kelu.Game;

/// <summary>
/// A list of friends, five to a page: each has a picture, a name and a box to tick. Arrows, dragging and the mouse wheel turn the
/// pages. Whoever is ticked stays so on every page, in the order of ticking. The list takes touches once its owner lets it.
/// </summary>
public sealed class FriendList : Component
{
    public const int PageLength = 5;

    const float RowWidth = 500, RowHeight = 54, RowStep = 63, ArrowPlace = 284;
    const float TurnSeconds = 0.2f, TurnVolume = 0.5f;

    readonly List<string> _chosen = [];
    readonly PageSwipe _swipe = new();
    readonly FriendRow[] _rows = new FriendRow[PageLength];
    SceneObject _board = null!, _page = null!;
    task_SpriteButton _back = null!, _next = null!;
    qzFontText _hint = null!;
    int _pageNumber, _count;
    bool _hasTouch, _isTurning;

    /// <summary>Whom the list shows. It may grow at any time.</summary>
    public IReadOnlyList<qzFriendData> Friends { get; private set; } = [];

    /// <summary>The ids of those who are ticked.</summary>
    public IReadOnlyList<string> Chosen => _chosen;

    /// <summary>
    /// Whether a friend who is not ticked may be ticked now. Call <see cref="Refresh"/> when the answer changes.
    /// </summary>
    public Func<qzFriendData, bool> CanChoose { get; set; } = static _ => true;

    /// <summary>Whether a friend has had a letter already, and is shown faded.</summary>
    public Func<qzFriendData, bool> IsDone { get; set; } = static _ => false;

    /// <summary>What stands in place of the friends while there are none.</summary>
    public string Hint
    {
        set => _hint.SetText(value);
    }

    int LastPage => Math.Max(Friends.Count - 1, 0) / PageLength;

    public static FriendList Build(SceneObject parent, float y)
    {
        var root = Ui.Group(parent, nameof(FriendList), y: y);
        var list = root.Add<FriendList>();
        list._board = Ui.Group(root, "Board").Add(new FlatBoxCollider { Size = new(RowWidth, PageLength * RowStep) }).Object;
        list._hint = Texts.Body(root, "", 26, width: RowWidth - 40, height: 90);
        list._page = Ui.Group(root, "Page", z: -1);
        for (int i = 0; i < PageLength; i++)
            list._rows[i] = new(list._page, i, RowWidth, RowHeight, RowStep * ((PageLength - 1) / 2f - i));
        list._back = Arrow(root, Symbol.Back, -ArrowPlace);
        list._next = Arrow(root, Symbol.Next, ArrowPlace);
        return list;
    }

    /// <summary>Shows others from the first page on. Whoever is not among them loses the tick.</summary>
    public void Show(IReadOnlyList<qzFriendData> friends)
    {
        Friends = friends;
        _chosen.RemoveAll(id => friends.All(friend => friend.m_Id != id));
        _pageNumber = 0;
        Refresh();
    }

    public void SetTouchOn(bool on)
    {
        _hasTouch = on;
        Refresh();
    }

    public void Refresh()
    {
        _count = Friends.Count;
        _pageNumber = Math.Min(_pageNumber, LastPage);
        _hint.Object.Active = _count == 0;
        bool listens = _hasTouch && !_isTurning;
        foreach (var (i, row) in _rows.Index())
        {
            row.Show(Friends.ElementAtOrDefault(_pageNumber * PageLength + i));
            if (row.Friend is { } friend) row.Mark(_chosen.Contains(friend.m_Id!), CanChoose(friend), IsDone(friend), listens);
        }

        Offer(_back, _pageNumber > 0, listens);
        Offer(_next, _pageNumber < LastPage, listens);
    }

    protected override void OnUpdate()
    {
        if (Friends.Count != _count) Refresh();
        if (!_hasTouch || _isTurning) return;
        if (Array.Find(_rows, static row => row.Friend != null && row.Button.IsButtonTouch())?.Friend is { } touched)
            Toggle(touched);
        else if (_next.IsButtonTouch()) TurnBy(1);
        else if (_back.IsButtonTouch()) TurnBy(-1);
        else TurnBy(_swipe.Read(_board));
    }

    static task_SpriteButton Arrow(SceneObject parent, Symbol symbol, float x)
    {
        var arrow = Buttons.Round(parent, symbol, x, 0, 52, Slabs.Violet, $"Page{symbol}").Staying();
        arrow.SetButtonAnimAction();
        return arrow;
    }

    static void Offer(task_SpriteButton arrow, bool leadsOn, bool hasTouch)
    {
        if (leadsOn) arrow.SetButtonAnimIn();
        else arrow.SetButtonAnimOut();
        arrow.SetButtonTouchOn(leadsOn && hasTouch);
    }

    void Toggle(qzFriendData friend)
    {
        if (!_chosen.Remove(friend.m_Id!)) _chosen.Add(friend.m_Id!);
        Refresh();
    }

    /// <summary>The lines are deaf for a moment, or the end of a drag would press one.</summary>
    void TurnBy(int step)
    {
        if (step == 0 || _pageNumber + step < 0 || _pageNumber + step > LastPage) return;
        _pageNumber += step;
        _isTurning = true;
        _swipe.Stop();
        SoundManager.playSEOneVol(SE.SE_HOTDOG_TE_UGOKASU, TurnVolume);
        Refresh();
        _page.LocalPosition = _page.LocalPosition with { X = 40 * step };
        Tween.MoveToLocal(_page, new(0, null, null), TurnSeconds, Ease.OutBack).Then(() =>
        {
            _isTurning = false;
            Refresh();
        });
    }
}
