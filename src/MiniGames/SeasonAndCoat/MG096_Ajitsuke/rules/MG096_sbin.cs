namespace Kelu.MiniGames.MG096;

/// <summary>One of the bottles.</summary>
/// <param name="Powder">The colour of what falls out.</param>
sealed record MG096_sbin(eRES_TOOL_COMMON Kind, Color Powder) : IShared
{
    public SceneObject entry() => Tool_Common.Entry(Tool_Common.Load(Kind)!, Kind);
}
