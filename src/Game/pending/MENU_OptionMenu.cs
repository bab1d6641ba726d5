namespace Kelu.Game;

/// <summary>Stand-in for the options screen: the two buttons that the sound settings board shows again.</summary>
public sealed class MENU_OptionMenu : Component
{
    public static MENU_OptionMenu? instance;

    public SceneObject? pricyObj;
    public SceneObject? userAgreeObj;
}
