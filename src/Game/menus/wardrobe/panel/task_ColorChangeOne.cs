namespace Kelu.Game;

/// <summary>The panel on which the colour of one item is chosen.</summary>
public sealed partial class task_ColorChangeOne : Component
{
    public int p_ColorNumMax;

    /// <summary>Whether the first button stands for no item at all.</summary>
    public bool p_StartButtonStopFlag;

    public int GetBaseColorMax() => p_ColorNumMax;

    public bool GetStartButtonStopFlag() => p_StartButtonStopFlag;
}
