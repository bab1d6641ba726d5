namespace Kelu.Game;

/// <summary>Stand-in for the status card. Without a template its button shows as not yet available.</summary>
public sealed class Menu_StatusCard : Component
{
    public enum MODE { COIN_GET, CARD_DISP, CARD_ICON }

    public sealed class LoadObject;

    public LoadObject? m_LoadObject;

    public static SceneObject? Template => null;

    public static LoadObject? Load(SceneObject objOya, MODE eMode) => null;

    public static Menu_StatusCard Entry(SceneObject template, SceneObject objOya, Vector3 vec3Pos, MODE eMode) => new SceneObject(nameof(Menu_StatusCard)).Add<Menu_StatusCard>();

    public bool IsProcEnd() => true;

    public void Release() => Object.Destroy();
}
