namespace Kelu.MiniGames.MG096;

/// <summary>One of the bottles: a shaker with a picture of what is in it.</summary>
/// <param name="Powder">The colour of what falls out.</param>
sealed record MG096_sbin(eRES_TOOL_COMMON Kind, string Picture, Color Powder) : IShared
{
    public SceneObject entry()
    {
        var bottle = Tool_Common.Entry(Tool_Common.Load(Kind)!, Kind);
        Labels.Add(bottle, Picture);
        return bottle;
    }
}
