namespace Kelu.Game;

/// <summary>What lies on the boards of a recipe that is borrowed for 24 hours.</summary>
static class RentalPieces
{
    public static Sprite Icon => Pictures.Shadowed("alarm_clock", 92);

    /// <summary>A present: borrowing costs nothing.</summary>
    public static Sprite Free => Pictures.Shadowed("wrapped_gift", 76);

    public static Sprite Sorry => Pictures.Shadowed("crying_face", 84);

    public static Sprite Congratulation => Pictures.Shadowed("party_popper", 110);

    /// <summary>The recipe's dish, served on a doily.</summary>
    public static SceneObject Dish(Sprite[] recipeIcons, RECIPE_NO_DEF recipe, SceneObject parent)
    {
        var dish = Ui.Group(parent, $"Dish{recipe}");
        Ui.Image(dish, BookSprites.Doily(56));
        keluFunc_Menu.EntryKelu_RecipeIcon_Oya(recipeIcons, recipe, eSYS_LAYER_DEF.eL_2D_COM, dish)
            .Put(dish, -Vector3.UnitZ, 1.3f);
        return dish;
    }
}
