namespace Kelu.Game;

/// <summary>
/// Shows a page within the game, on a place of its own in the middle of the screen. The game's own pages need no network; every
/// other is left to the <see cref="WebPlatform"/>.
/// </summary>
public sealed class WebView : Component
{
    public const float DefaultBottom = 0.25f;

    const float HalfWidth = 400, Top = 102, InFront = 6;

    Rect _area;
    Action<string?> _tell = null!;
    SceneObject? _page;
    task_Loading? _loading;
    bool _isOwn;

    /// <summary>The place of the page, around the middle of the screen.</summary>
    /// <param name="bottom">The room below the page, as a share of that above it.</param>
    public static Rect AreaFor(float bottom) =>
        Rect.Between(new(-HalfWidth, Top * bottom - Screen.Height / 2), new(HalfWidth, Screen.Height / 2 - Top));

    /// <summary>Loads a page into a new view, which lies in front of its owner's other parts.</summary>
    /// <param name="tell">Hears what the page reports.</param>
    public static WebView Entry(SceneObject owner, string address, float bottom = DefaultBottom, Action<string?>? tell = null)
    {
        var holder = Ui.Group(owner, nameof(WebView));
        holder.Position = new(0, 0, owner.Position.Z - InFront);
        var view = holder.Add(new WebView { _area = AreaFor(bottom), _tell = tell ?? (static _ => { }) });
        view.Load(address);
        return view;
    }

    /// <summary>Uncovers the page, or tells the player that it can't be opened and waits until that has been read.</summary>
    public IEnumerator<Wait> Show(SceneObject? dialog = null, Action? failed = null)
    {
        if (_loading != null) _loading.Release();
        if (_page != null)
        {
            _page.Active = true;
            yield break;
        }
        failed?.Invoke();
        var error = task_ServerError.EntryError(
            null, dialog ?? task_ServerError.LoadError(), Object, SERVER_ERROR_TYPE.WEB_ERROR);
        yield return Wait.Until(error.IsEnd);
        error.Release();
    }

    /// <summary>
    /// Pages from outside may lie over everything, so they go before the curtain or the board around them does.
    /// </summary>
    public void MakeWay()
    {
        if (!_isOwn && _page != null) _page.Destroy();
    }

    void Load(string address)
    {
        string? text = PackagedPage.Find(address);
        _isOwn = text != null;
        if (!_isOwn) _loading = task_Loading.EntryLoading(null, Object);
        if (!_isOwn && !(qzSnsIF.isNetOn() && WebPlatform.Current != null)) return;

        _page = Ui.Group(Object, "Page", _area.Center.X, _area.Center.Y);
        if (text != null) PackagedPage.Build(_page, text, _area.Size);
        else WebPlatform.Current!.Open(address, _page.Hidden(), _area.Size, _tell);
    }
}
