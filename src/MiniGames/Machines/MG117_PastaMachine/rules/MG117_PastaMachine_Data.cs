namespace Kelu.MiniGames.MG117;

/// <summary>The dough of one variant: pressed out, on the machine, and its first end on the way to the board.</summary>
sealed class MG117_PastaMachine_Data : Component
{
    public SceneObject p_IngredData = null!, p_ToolIngredData = null!, p_FallIngredData = null!;

    public static string Path(int variant) => $"{_heslip_Folder.MG}MG117_{variant:00}";
}
