/*
 * Registers one page that lays out all stills at once, and two that lead into the real theater
 * scenes. Since those scenes need services, films, adverts and coins, `Visit` makes a page with a
 * `Way`, which prepares all this and then opens the scene it was given.
 */
namespace Kelu.Game;

/// <summary>Shows the pictures of all films, and the theaters as they are with films and adverts to be seen.</summary>
sealed class FilmGallery : IContent
{
    const int Columns = 9, Purse = 60;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Films", ShowPictures);
        catalogue.Scene("Gallery_Films_Kelu", static () => Visit(Menu_MovieTheater.SceneName));
        catalogue.Scene("Gallery_Films_Recipes", static () => Visit(Menu_ZorvelliMovie.SceneName));
    }

    static void ShowPictures()
    {
        var page = GalleryPage.Flat("Kelu's films and the recipe videos", Palette.Rgb(0xFFEFD6));
        const int Films = Menu_MovieTheater_task_Kelu.MOVIE_NUM_LIM, OfCourse = Menu_MovieTheater_task_Recipe.THUMB_NUM_MAX;
        for (int i = 0; i < Films + OfCourse * Menu_MovieTheater_task_Recipe.CATE_NUM_MAX; i++)
        {
            // The index runs through Kelu's films first and then through the recipes, course by
            // course. Past the films, the quotient is the course and the remainder is the place
            // within it.
            var still = i < Films ? FilmStills.OfKelu(i) : FilmStills.OfRecipe((i - Films) / OfCourse, (i - Films) % OfCourse);
            // Film 10 is in column 1 of row 1, so it goes to (-360, 120).
            Ui.Image(page, still, 120 * (i % Columns - Columns / 2), 200 - 80 * (i / Columns)).Object.Scaled(0.43f);
        }
    }

    static void Visit(string theater) => Ui.Group(null, "Page").Add(new Way { Scene = theater });

    sealed class Way : Component
    {
        public string Scene = null!;

        protected override void OnStarted()
        {
            Launch.StartServices();
            SampleFilms.Attach();
            SampleAdverts.Attach();
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(Purse);
            // The scene opens last and a moment later, when the samples and the coins are in
            // place.
            After(0.2f, () => Launch.Open(Scene));
        }
    }
}
