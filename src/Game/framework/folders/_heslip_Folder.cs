namespace Kelu.Game;

/// <summary>The resource folders of the area "Heslip". A resource's path is one of these followed by its name.</summary>
public static class _heslip_Folder
{
    public const string COMMON = "Heslip/Common/Props/";
    public const string NORMA_ICON = "Heslip/_NormaIcon/Props/Icon/";
    public const string MG = "Heslip/MG/Props/";
    public const string BICHA = "Heslip/_Bicha/";
    public const string GUIDE = "Heslip/_Guide/";
    public const string ENEMY = "Heslip/_Enemy/";
    public const string HAND = "Heslip/_Hand/";
    public const string HAND_ANIM = "Heslip/_Hand/AnimController/";
    public const string TEST = "Heslip/Test/Props/";
    public const string DEBUG = "Heslip/_Debug/Props/";
}
