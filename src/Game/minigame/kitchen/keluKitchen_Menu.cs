namespace Kelu.Game;

/// <summary>A kitchen that is only the backdrop of a menu: it takes the saved colours and goes with its scene.</summary>
public sealed class keluKitchen_Menu : Component
{
    public SceneObject m_objTable = null!;
    public SceneObject m_objWall = null!;
    public SceneObject m_objFloor = null!;

    protected override void OnCreated() => keluKitchen.LoadSavedColors();

    protected override void OnStarted() =>
        keluKitchen.SetTexture_Kitchen(_MenuSystem.GET_KITCHEN_LOADBUFF().s_clsFileData_Arry, m_objTable, m_objWall, m_objFloor);
}
