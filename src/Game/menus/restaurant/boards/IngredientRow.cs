namespace Kelu.Game;

/// <summary>The ingredient items that a dish takes. Those that the player lacks are pale.</summary>
sealed class IngredientRow : Component
{
    static readonly Color Lacking = Palette.Hollow.WithAlpha(0.4f);

    RECIPE_NO_DEF _recipe;

    /// <param name="size">Of each item, beside the table's own 48 units.</param>
    public static IngredientRow Build(
        SceneObject parent, SceneObject icons, RECIPE_NO_DEF recipe, float x, float y, float distance, float size)
    {
        var row = Ui.Group(parent, "food", x, y, -1);
        var kinds = KindsOf(recipe);
        for (int i = 0; i < kinds.Count; i++)
            Data_Foodon.GetIconDataObj(icons, kinds[i])!.Put(row, new(distance * (i - (kinds.Count - 1) / 2f), 0, 0), size);
        return row.Add(new IngredientRow { _recipe = recipe });
    }

    /// <summary>An item that is needed twice must be there twice.</summary>
    public void Refresh()
    {
        var kinds = KindsOf(_recipe);
        for (int i = 0; i < kinds.Count; i++)
        {
            bool has = keluSaveData.GET_SAVE_FOODON_COUNT(kinds[i]) > kinds.Take(i).Count(kind => kind == kinds[i]);
            qzModel_Material.SetColor_AllRendersEx(Object.Children[i], has ? Color.White : Lacking);
        }
    }

    protected override void OnStarted() => Refresh();

    static IReadOnlyList<keluFoodon.eFOODON_TYPE> KindsOf(RECIPE_NO_DEF recipe) =>
        keluFoodon.GetFoodonTbl(recipe)?.m_eFoodonNo_list ?? [];
}
