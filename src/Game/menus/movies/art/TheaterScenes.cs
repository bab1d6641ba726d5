/*
 * Registers a builder for each theater under its scene name. Both builders set up the hall first,
 * then add the theater component with its list template, guests, title tag and return bar already
 * assigned, since its visit routine uses them once it starts.
 */
namespace Kelu.Game;

/// <summary>Builds the two theaters.</summary>
sealed class TheaterScenes : IContent
{
    /// <summary>Before the curtain.</summary>
    const float InFront = -10;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Menu_MovieTheater.SceneName, BuildCinema);
        catalogue.Scene(Menu_ZorvelliMovie.SceneName, BuildRecipeTheater);
    }

    static void BuildCinema()
    {
        var root = Ui.Group(null, "Cinema");
        Cinema.BuildHall(root, valanceZ: -6);
        Cinema.BuildScreen(root);
        root.Add(new Menu_MovieTheater
        {
            prefabMovieKelu = SceneObject.Template(MovieThumbnails.KeluList),
            prefabBg = SceneObject.Template(Cinema.Curtain),
            Guests = CinemaGuests.Build(root),
            m_prefab_TtlTag = task_TitleTag.Template,
            m_compMenuRoot = FrontStage.ReturnBar(root, InFront),
        });
    }

    static void BuildRecipeTheater()
    {
        var root = Ui.Group(null, "RecipeTheater");
        Cinema.BuildHall(root, valanceZ: 40);
        // This curtain is part of the set, not a template for the component. Widening it by 1.2
        // moves the inner edges of the drapes from 330 to 396 off the middle.
        Cinema.OpenCurtain(Cinema.Curtain(), Palette.Sky).Put(root, new(0, 0, 50)).Scaled(1.2f, 1, 1);
        RecipeTheaterLook.BuildSet(root);
        // Seats stand 102 apart, so an aisle of 330 drops those up to 306 from the middle and
        // keeps four on each side, from 408 outwards.
        root.Add(new Menu_ZorvelliMovie
        {
            Guests = CinemaGuests.Build(root, aisle: 330),
            prefabMovieRecipe = SceneObject.Template(MovieThumbnails.RecipeList),
            m_prefab_TtlTag = task_TitleTag.Template,
            m_compMenuRoot = FrontStage.ReturnBar(root, InFront),
        });
    }
}
