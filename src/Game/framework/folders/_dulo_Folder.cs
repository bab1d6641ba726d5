namespace Kelu.Game;

/// <summary>The resource folders of the area "Dulo". A resource's path is one of these followed by its name.</summary>
public static class _dulo_Folder
{
    public const string COM = "Dulo/Common/";
    public const string INPTXT = "Dulo/Common/InputCanvas/";
    public const string MG = "Dulo/MG/";
    public const string TAPBAR = "Dulo/MG/common/TapBar/";
    public const string MENU = "Dulo/Menu/";
    public const string PICSPZL = "Dulo/Menu/PicsPuzzle/";
    public const string SPRITE = "Dulo/Menu/Sprite/";
    public const string DINING = "Dulo/Menu/Dining/";
    public const string RESTAURANT = "Dulo/Menu/Restaurant/";
}
