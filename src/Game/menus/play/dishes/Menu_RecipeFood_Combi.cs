/*
 * Puts one or two dishes under a holder object and passes requests on to those that exist. The
 * shorter Entry_RecipeFood_Combi unpacks a COMBI_LOAD_DATA for the longer one, which makes the
 * holder and places the dishes. The first OnUpdate seats the upper dish and sets the step that
 * Is_StartEnd reports. Set_CombiObj changes the patterns later and seats the upper dish anew.
 */
namespace Kelu.Game;

/// <summary>
/// A finished dish as it is served: one recipe's, or the two of a combination. The class also keeps the table that says
/// how any two recipes go together, and the dishes that were loaded for the next scene.
/// </summary>
public sealed partial class Menu_RecipeFood_Combi : Component
{
    enum Step { Start = 0, Served = 80 }

    static readonly Vector3 HolderPlace = new(0, 0.5f, 0);

    Step m_iProc;
    Menu_RecipeFood? m_compMenu_Main, m_compMenu_Sub;
    int m_iFoodPatNo_Main, m_iFoodPatNo_Sub;
    bool m_bUseLocator;

    SceneObject? m_objMain => m_compMenu_Main?.Object;

    SceneObject? m_objSub => m_compMenu_Sub?.Object;

    /// <summary>
    /// OfType drops the nulls, so loops over this work with no dish, one or two, the main one
    /// first.
    /// </summary>
    IEnumerable<Menu_RecipeFood> Dishes => new[] { m_compMenu_Main, m_compMenu_Sub }.OfType<Menu_RecipeFood>();

    public static Menu_RecipeFood_Combi Entry_RecipeFood_Combi(
        COMBI_LOAD_DATA load, QZ_FILE_SERVER_DATA?[] main, QZ_FILE_SERVER_DATA?[]? sub, SceneObject? objOya,
            bool bEffectOff = false)
    {
        // A pair with m_bHakken is served as a single dish: the new recipe takes the main place
        // with pattern 0, and NONE keeps the upper place empty. The files in main are then used
        // for that new recipe.
        var (lower, lowerPattern, upper) = load.m_bHakken
            ? (load.m_eHakkenRecipeNo, 0, RECIPE_NO_DEF.NONE)
            : (load.m_eRecipe_Down, load.m_iPatNo_Down, load.m_eRecipe_Up);
        return Entry_RecipeFood_Combi(
            lower, main, lowerPattern, upper, sub, load.m_iPatNo_Up, load.m_bUseLocator, load.m_bUp_Base00, objOya, bEffectOff);
    }

    /// <summary>If either load has failed, the error dish is served alone.</summary>
    public static Menu_RecipeFood_Combi Entry_RecipeFood_Combi(
        RECIPE_NO_DEF eRecipeNo_Main, QZ_FILE_SERVER_DATA?[] main, int iFoodPatNo_Main,
        RECIPE_NO_DEF eRecipeNo_Sub, QZ_FILE_SERVER_DATA?[]? sub, int iFoodPatNo_Sub,
        bool bUseLocator, bool bUp_Base00, SceneObject? objOya, bool bEffectOff = false)
    {
        // The true numbers serve only to name the holder: 3 and 12 give CombiOya_003_012. The
        // checks for NONE below use the numbers as they were passed in.
        var (lower, upper) = (Chg_RecipeNo.GetRecipeTrueNo(eRecipeNo_Main), Chg_RecipeNo.GetRecipeTrueNo(eRecipeNo_Sub));
        var holder = new SceneObject($"CombiOya_{lower:000}_{upper:000}", objOya).At(HolderPlace);
        var served = holder.Add(new Menu_RecipeFood_Combi { m_iFoodPatNo_Main = iFoodPatNo_Main, m_bUseLocator = bUseLocator });
        // The upper load is checked first, so its error dish is the one served if both have
        // failed. It takes the main place with pattern 0, and m_compMenu_Sub stays null.
        if ((Failed(sub) ?? Failed(main)) is { } errorDish)
        {
            served.m_compMenu_Main = Place(errorDish, 0, isLower: true);
            return served;
        }
        // A recipe of NONE leaves its field null, which is why the other methods check each dish
        // before they use it.
        if (eRecipeNo_Main != RECIPE_NO_DEF.NONE) served.m_compMenu_Main = Place(main, iFoodPatNo_Main, isLower: true);
        if (eRecipeNo_Sub != RECIPE_NO_DEF.NONE && sub != null)
            (served.m_compMenu_Sub, served.m_iFoodPatNo_Sub) = (Place(sub, iFoodPatNo_Sub, isLower: false), iFoodPatNo_Sub);
        return served;

        static QZ_FILE_SERVER_DATA?[]? Failed(QZ_FILE_SERVER_DATA?[]? load) =>
            qzFileIO_Server.IsFileIOServer_Error(load) ? load : null;

        Menu_RecipeFood Place(QZ_FILE_SERVER_DATA?[] load, int pattern, bool isLower)
        {
            // Only the upper dish can get the base flag; the lower one is always given false.
            var dish = Menu_RecipeFood.Entry_RecipeFood(load, holder, pattern, isLower, bUp_Base00 && !isLower)
                .Get<Menu_RecipeFood>()!;
            if (bEffectOff) dish.SetEffectOff();
            return dish;
        }
    }

    public bool Is_StartEnd() => m_iProc == Step.Served;

    public SceneObject? GetObj_Main() => m_objMain;

    /// <summary>
    /// The upper dish is asked only if there is no main dish or the main dish has no effect object.
    /// </summary>
    public SceneObject? GetEffectObj() => m_compMenu_Main?.GetObj_Effect() ?? m_compMenu_Sub?.GetObj_Effect();

    public bool IsHit_Kitchen() => m_compMenu_Main?.IsHit_Kitchen() == true || m_compMenu_Sub?.IsHit_Kitchen() == true;

    /// <summary>
    /// The fields are set first because SeatUpperDish reads m_bUseLocator, and a changed value can
    /// give the upper dish another parent.
    /// </summary>
    public void Set_CombiObj(int iFoodPatNo_Main, int iFoodPatNo_Sub, bool bUseLocator, bool bUp_Base00)
    {
        (m_iFoodPatNo_Main, m_iFoodPatNo_Sub, m_bUseLocator) = (iFoodPatNo_Main, iFoodPatNo_Sub, bUseLocator);
        m_compMenu_Main?.Set_RecipeFood(m_iFoodPatNo_Main, bUp_Base00);
        m_compMenu_Sub?.Set_RecipeFood(m_iFoodPatNo_Sub, bUp_Base00);
        SeatUpperDish();
    }

    public void Release_CombiObj() => Object.Destroy();

    public void SetObj_FoodEatPer_Effect(float fPerNow, float fPerMax)
    {
        m_compMenu_Main?.SetObj_FoodEatPer_Effect(fPerNow, fPerMax);
        m_compMenu_Sub?.SetObj_FoodEatPer_Effect(fPerNow, fPerMax);
    }

    /// <summary>Shows or hides the food and its steam; the utensils stay.</summary>
    public void SetActive_Food(bool bDispOn)
    {
        foreach (var dish in Dishes)
        {
            // A dish may lack any of its parts; the assignment is then skipped.
            dish.GetObj_Food()?.Active = bDispOn;
            dish.GetObj_Effect()?.Active = bDispOn;
        }
    }

    /// <summary>Makes the food ready for bites.</summary>
    public void BareFlesh()
    {
        // Only the helping is prepared if the food has an object of that name below it, otherwise
        // the whole food.
        foreach (var dish in Dishes)
            if (dish.GetObj_Food() is { } food) Bites.BareFlesh(food.Descendant(DishTemplates.HelpingName) ?? food);
    }

    public void SetLayer(eSYS_LAYER_DEF eLayer_Food, eSYS_LAYER_DEF eLayer_Tool, eSYS_LAYER_DEF eLayer_Eff)
    {
        foreach (var dish in Dishes)
        {
            dish.GetObj_Food()?.SetLayerOfTree((int)eLayer_Food);
            dish.GetObj_Tool()?.SetLayerOfTree((int)eLayer_Tool);
            dish.GetObj_Effect()?.SetLayerOfTree((int)eLayer_Eff);
        }
    }

    public void Set_Parent(SceneObject? objOya) => Object.SetParent(objOya);

    protected override void OnStarted()
    {
        foreach (var dish in Dishes) dish.Set_RecipeFood();
    }

    protected override void OnUpdate()
    {
        // The seating here happens once. Later changes must go through Set_CombiObj, which seats
        // the dish itself.
        if (m_iProc == Step.Served) return;
        if (m_objSub != null) SeatUpperDish();
        m_iProc = Step.Served;
    }

    /// <summary>
    /// The holder is the parent if no locator is wanted, if there is no main dish, or if the main
    /// dish has no position object. Without an upper dish nothing happens.
    /// </summary>
    void SeatUpperDish() => m_compMenu_Sub?.SetObj_Oya((m_bUseLocator ? m_compMenu_Main?.GetObj_Pos() : null) ?? Object);
}
