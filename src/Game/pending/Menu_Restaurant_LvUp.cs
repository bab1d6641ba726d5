namespace Kelu.Game;

/// <summary>Stand-in for the board that tells of a new level. It opens the recipe of one that brings a recipe, and ends at once.</summary>
public sealed class Menu_Restaurant_LvUp : Component
{
    public bool m_bSetBlackBoard;

    public static SceneObject? Template => null;

    public static Menu_Restaurant_LvUp Entry(
        SceneObject? objPrefab, SceneObject objParent, Vector3 vecPos, REST_LVLUP_RECEIVE eReceiveType)
    {
        if (eReceiveType is REST_LVLUP_RECEIVE.RECIPE or REST_LVLUP_RECEIVE.SKIP_RCP_GET)
            GameSecret.Set_Restaurant_RecipeOpen(GameSecret.Get_Restaurant_RecipeOpen());
        return objParent.AddChild("LevelUp").Add<Menu_Restaurant_LvUp>();
    }

    public void SetRecipeIcon(Sprite[] icons) { }

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
