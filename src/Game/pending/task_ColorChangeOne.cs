namespace Kelu.Game;

/// <summary>Stand-in for the panel on which an item's colour is chosen. It only says how many colours it would offer.</summary>
public sealed class task_ColorChangeOne : Component
{
    public int p_ColorNumMax;

    /// <summary>Whether the first button stands for no item at all.</summary>
    public bool p_StartButtonStopFlag;

    public int GetBaseColorMax() => p_ColorNumMax;

    public bool GetStartButtonStopFlag() => p_StartButtonStopFlag;
}
