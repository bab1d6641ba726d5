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

    /// <summary>How many pixels stay free at each edge of the screen.</summary>
    /// <param name="bottom">The room below the page, as a share of that above it.</param>
    public static (int Left, int Top, int Right, int Bottom) MarginsFor(float bottom)
    {
        float unit = qzSysDef.GetScreenPer_Height();
        var (side, top) = ((int)(qzSysDef.GetScreenWidth() / 2 - HalfWidth * unit), (int)(Top * unit));
        return (side, top, side, (int)(top * bottom));
    }

    /// <summary>The place of the page in design units, around the middle of the screen.</summary>
    public static Rect AreaFor(float bottom)
    {
        var margins = MarginsFor(bottom);
        var half = new Vector2(qzSysDef.GetScreenWidth(), qzSysDef.GetScreenHeight()) / 2;
        float unit = qzSysDef.GetScreenPer_Height();
        return Rect.Between(
            (new Vector2(margins.Left, margins.Bottom) - half) / unit, (half - new Vector2(margins.Right, margins.Top)) / unit);
    }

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
