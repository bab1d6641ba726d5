namespace Kelu.Game;

/// <summary>Stand-in for the two sheets of recipe icons: a few pictures in turn.</summary>
sealed class RecipeIcons : IContent
{
    const int PerSheet = 64;

    static readonly string[] Dishes = ["bento_box", "cut_of_meat", "spaghetti", "pizza", "pancakes", "dumpling", "steaming_bowl"];

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(_Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_00", Sheet);
        catalogue.Asset(_Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_01", Sheet);
    }

    static Sprite[] Sheet() => [.. Enumerable.Range(0, PerSheet).Select(i => Pictures.Shadowed(Dishes[i % Dishes.Length], 84))];
}
