/*
 * Makes an object without a parent that carries the display settings its caller assigns.
 * EntryCallback_TimeSpan uses none of its arguments: the timeLeft callback is not called, and
 * Template may be null.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the board that shows a remaining time.</summary>
public sealed class task_ViewTime : Component
{
    public enum VIEW_MODE { TYPE00, TYPE01, TYPE02 }

    public bool m_bDisp_Board, m_bDisp_ClockIcon;

    public VIEW_MODE m_eViewMode;

    public FONTTEXT_COLOR m_eTextColor;

    public float m_fTextLineSpacing;

    public static SceneObject Template => null!;

    public static task_ViewTime EntryCallback_TimeSpan(SceneObject template, SceneObject objOya, Func<TimeSpan> timeLeft,
        Vector3 vec3Pos, Vector3 vec3Sca) => new SceneObject(nameof(task_ViewTime)).Add<task_ViewTime>();
}
