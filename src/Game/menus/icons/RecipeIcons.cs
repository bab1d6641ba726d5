namespace Kelu.Game;

/// <summary>The icons of the recipes, on two sheets that together are indexed by catalogue number.</summary>
sealed class RecipeIcons : IContent
{
    const int PerSheet = 64;
    const float Size = 84;

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(_Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_00", () => Sheet(0));
        catalogue.Asset(_Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_01", () => Sheet(PerSheet));
    }

    static Sprite[] Sheet(int first) => [.. Enumerable.Range(first, PerSheet).Select(Of)];

    static Sprite Of(int catalogueNumber) => Dishes.ByNumber.TryGetValue(catalogueNumber, out var dish)
        ? Photos.Of("Dish", Size, Size, dish.Picture, variant: catalogueNumber, pitch: 45)
        : Pictures.Shadowed("fork_and_knife_with_plate", Size);
}
