/*
 * Fills the templates, the gift sprite and the top right anchor that ModeMenu declares, so that
 * each menu's builder sets only its own fields.
 */
namespace Kelu.Game;

/// <summary>What both top menus are furnished with.</summary>
static class ModeMenuParts
{
    /// <summary>
    /// Changes the menu it is given and returns it as its own type, so the call can follow an
    /// object initializer directly. Values set there for the same fields are overwritten.
    /// </summary>
    public static T Furnished<T>(this T menu, SceneObject root) where T : ModeMenu
    {
        menu.m_objAnchor_TopRight = FrontStage.Corner(root, qzAnchor.Side.TopRight);
        menu.m_prefab_KeluCoin = task_DispCoin.Template;
        menu.m_prefab_SeasonMGGetFunc = task_SeasonMGGetFunc.Template;
        menu.m_prefabKeluDialog_2DCom = task_keluDialog_2DCom.Template;
        menu.m_prefabThumbKelu = SceneObject.Template(MovieThumbnails.KeluList);
        menu.m_prefabThumbRecipe = SceneObject.Template(MovieThumbnails.RecipeList);
        // The with expression copies the look under another name, so the look that the tablet uses
        // for its own movie button stays as it is.
        menu.m_prefabButton_MovieKelu = (ModeLook.KeluMovies with { Name = "WatchKelu" }).Round();
        menu.m_prefabButton_MovieRecipe = (ModeLook.RecipeMovies with { Name = "WatchRecipe" }).Round();
        menu.m_prefabButton_JXPuzzle = ModeLook.Sibling.Round();
        menu.m_prefabButton_Tips = func_Button_tips_00.Template;
        menu.m_prefabDispTips = task_DispTips.Template;
        menu.m_prefab_FBFriendInvites = task_FBFriendInvites.Template;
        menu.m_prefabGoogleSign = task_GoogleSign.Template;
        menu.m_prefabFeatured = task_FeaturedEvent.Template;
        menu.m_sprite_Get = Pictures.Shadowed("wrapped_gift", 44);
        return menu;
    }
}
