/*
 * Gives callers constant path prefixes for Fenk's resources; each ends in a slash, so a name is
 * appended directly, without a separator of its own.
 */
namespace Kelu.Game;

/// <summary>The resource folders of the area "Fenk". A resource's path is one of these followed by its name.</summary>
public static class _Fenk_Folder
{
    public const string COMMON = "Fenk/Common/Props/";
    public const string KITCHEN = "Fenk/Common/kitchen/";
    public const string KELU_MODEL = "Fenk/Common/Kelu/Model/";
    public const string KELU_ACCE = "Fenk/Common/Kelu/Acce/";
    public const string KELU_ACCEPART = "Fenk/Common/Kelu/AccePart/";
    public const string KELU_TEX_BODY = "Fenk/Common/Kelu/Col/Body/";
    public const string KELU_TEX_HEAD = "Fenk/Common/Kelu/Col/Head/";
    /// <summary>
    /// The Acce and AccePart levels under Col/ repeat those of KELU_ACCE and KELU_ACCEPART, so the
    /// two sets of folders are parallel.
    /// </summary>
    public const string KELU_TEX_ACCE = "Fenk/Common/Kelu/Col/Acce/";
    public const string KELU_TEX_ACCEPART = "Fenk/Common/Kelu/Col/AccePart/";
    public const string SCENE_CHANGE = "Fenk/Common/screenChange/Col/";
    public const string DEBUG = "Fenk/_Debug/Props/";
    public const string TEST = "Fenk/_Test/";
    public const string MG = "Fenk/MG/Props/";
    public const string MGSELECT_ITEM = "Fenk/Menu/GameSelect/";
    public const string MG_ICON_PROPS = "Fenk/Menu/icon_MG/Props/";
    public const string MG_ICON_IMAGE = "Fenk/Menu/icon_MG/Sprites/";
    public const string RECIPE_ICON = "Fenk/Menu/icon_RCP/Sprites/";
    public const string MENU_RECIPE_RESULT = "Fenk/Menu/Recipe/Props/";
    /// <summary>
    /// Parent of MENU_RECIPE_RESULT: this prefix followed by "Props/x" gives the same path as that
    /// one followed by "x".
    /// </summary>
    public const string MENU_COMBI = "Fenk/Menu/Recipe/";
    public const string MENU_TITLE = "Fenk/Common/Title/";
    /// <summary>
    /// Neither this prefix nor FONT starts with Fenk/, so moving that tree would leave both
    /// unchanged.
    /// </summary>
    public const string PLATFORM = "_platform/";
    public const string FONT = "Font/";
}
