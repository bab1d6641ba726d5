namespace Kelu.Game;

/// <summary>A gallery's page that shows a board again and again.</summary>
sealed class BoardPage : Component
{
    Func<SceneObject, IEnumerator<Wait>> _show = null!;
    Action? _prepare;

    /// <summary>Adds a scene for each board.</summary>
    /// <param name="prepare">Runs once before the first time.</param>
    public static void Register(
        Catalogue catalogue, string prefix, (string Name, Func<SceneObject, IEnumerator<Wait>> Show)[] boards,
        Action? prepare = null)
    {
        foreach (var (name, show) in boards)
            catalogue.Scene(prefix + name, () => Ui.Group(null, "Page").Add(new BoardPage { _show = show, _prepare = prepare }));
    }

    protected override void OnStarted()
    {
        Launch.StartServices();
        _prepare?.Invoke();
        Ui.Backdrop(Object, Backdrops.Wallpaper(Palette.Mint, "carrot", "cooking", "strawberry", "shortcake"));
        StartRoutine(ShowAgainAndAgain());
    }

    IEnumerator<Wait> ShowAgainAndAgain()
    {
        while (true)
        {
            yield return Wait.Seconds(0.3f);
            yield return Wait.For(StartRoutine(_show(Object)));
        }
    }
}
