namespace Kelu.Game;

/// <summary>The resource folders of the area "Quesar". A resource's path is one of these followed by its name.</summary>
public static class _Quesar_Folder
{
    public const string COMMON = "Quesar/Common/Props/";
}
