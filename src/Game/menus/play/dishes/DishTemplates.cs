namespace Kelu.Game;

/// <summary>Makes the templates of the finished dishes from their models in <see cref="Dishes"/>.</summary>
sealed class DishTemplates : IContent
{
    /// <summary>
    /// The pattern in which two dishes share a platter: the lower one on the left, the upper one on its locator.
    /// </summary>
    public const int SharingPattern = 1;

    /// <summary>What can be eaten of a share that brings its own bowl.</summary>
    public const string HelpingName = "Helping";

    const float SharingScale = 0.72f, SharingOffset = 6.9f;

    public void Register(Catalogue catalogue)
    {
        foreach (var (number, dish) in Dishes.ByNumber)
        {
            string name = $"RResult_{number:000}";
            catalogue.Template(_Fenk_Folder.MENU_RECIPE_RESULT + name, () => Build(name, dish));
        }
        catalogue.Template(Menu_RecipeFood.ErrorDishPath, () => Build("RResult_Error", Dishes.Covered));
        catalogue.Asset(Menu_RecipeFood_Combi.TablePath, CombinationTable.Write);
    }

    static SceneObject Build(string name, Dish dish)
    {
        var root = new SceneObject(name);
        var alone = root.AddChild("Base_00");
        dish.Ware.Build(alone, Menu_RecipeFood.UtensilName);
        dish.BuildFood(alone, Menu_RecipeFood.FoodName).At(0, dish.Ware.Floor, 0);

        var lower = root.AddChild($"Base_{SharingPattern:00}").Hidden();
        Ware.Platter.Build(lower, Menu_RecipeFood.UtensilName);
        AddShare(lower, dish).At(SharingOffset, Ware.Platter.Floor, -1);
        lower.AddChild(Menu_RecipeFood.LocatorName, new(-SharingOffset, Ware.Platter.Floor, 1.2f));
        AddShare(root.AddChild($"Up_{SharingPattern:00}").Hidden(), dish);

        root.Add(new BoxCollider { Center = new(0, 4, 0), Size = new(24, 8, 24) });
        return root.Add(new Menu_RecipeFood
        {
            m_prefab_Effect = dish.IsHot ? eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Smoke_00) : null,
            m_vec3Pos_Eff = new(0, dish.Ware.Floor + 5, -1),
        }).Object;
    }

    /// <summary>The food without its plate. What would run away keeps its bowl.</summary>
    static SceneObject AddShare(SceneObject variant, Dish dish)
    {
        var share = variant.AddChild(Menu_RecipeFood.FoodName).Scaled(SharingScale);
        var food = dish.BuildFood(share, HelpingName);
        if (!dish.Ware.IsVessel) return share;
        dish.Ware.Build(share, "Vessel");
        food.At(0, dish.Ware.Floor, 0);
        return share;
    }
}
