namespace Kelu.Game;

/// <summary>Stand-in for the board of the restaurant's stock, on which dishes are made of ingredient items: it ends at once.</summary>
public sealed class Menu_RecipeStockBoard : Component
{
    public static SceneObject? Template => null;

    public static Menu_RecipeStockBoard Entry(SceneObject? template, Sprite[] rcpIcon, SceneObject in_Oya, Vector3 in_Pos) =>
        in_Oya.AddChild("RecipeStock").Add<Menu_RecipeStockBoard>();

    /// <summary>The restaurant takes over the stocking of what is made.</summary>
    public void setRestaurantLink(Menu_Restaurant link) { }

    public bool isEnd() => true;

    public void Release() => Object.Destroy();
}
