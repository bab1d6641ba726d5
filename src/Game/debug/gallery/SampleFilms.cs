namespace Kelu.Game;

/// <summary>
/// Outside pages for the gallery and the tests: each is a short film of a
/// dancing doughnut, which reports what the pages of films do.
/// </summary>
sealed class SampleFilms : WebPlatform
{
    /// <summary>What each page reports, half a second apart.</summary>
    public string[] Reports = ["MOVIE_CONNECT", "MOVIE_READY", "MOVIE_PLAY", "MOVIE_FINISH"];

    /// <summary>The page that was opened last.</summary>
    public string? Address { get; private set; }

    /// <summary>Goes online, with films to be seen there.</summary>
    public static SampleFilms Attach()
    {
        Servers.Current.Set("movies", "http://localhost/");
        var films = new SampleFilms();
        Current = films;
        return films;
    }

    public override void Open(string address, SceneObject place, Vector2 size, Action<string?> tell)
    {
        Address = address;
        Ui.Image(place, UiSprites.Card(size.X, size.Y, Slabs.Violet, corner: 18));
        Ui.Image(place, UiSprites.Rays(0.9f * size.Y));
        Ui.Picture(place, "doughnut", size.Y / 2).Object.Sway();
        place.Add(new Film { Reports = Reports, Tell = tell });
    }

    sealed class Film : Component
    {
        public string[] Reports = [];
        public Action<string?> Tell = null!;

        protected override void OnStarted() => StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            foreach (string report in Reports)
            {
                Tell(report);
                yield return Wait.Seconds(0.5f);
            }
        }
    }
}
