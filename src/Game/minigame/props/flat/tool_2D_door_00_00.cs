/*
 * Paints the three parts of a door in one colour, picked from a table by its enum value and passed
 * through Harmony.Face.
 */
namespace Kelu.Game;

public enum TOOL_DOOR_COLOR { PURPLE, BLUE, GREEN, PINK, RED, YERROW, MAX }

/// <summary>A door of three parts in one of six colours.</summary>
public sealed class tool_2D_door_00_00 : Component
{
    /// <summary>
    /// In the order of TOOL_DOOR_COLOR; MAX has no entry here.
    /// </summary>
    static readonly Color32[] ColorData =
        [new(185, 100, 255), new(40, 160, 255), new(60, 215, 25), new(250, 130, 200), new(255, 85, 85), new(255, 190, 30)];

    public SceneObject m_objDoorTop = null!, m_objDoorCenter = null!, m_objDoorBottom = null!;

    public void SetColor(TOOL_DOOR_COLOR color)
    {
        foreach (var part in new[] { m_objDoorTop, m_objDoorCenter, m_objDoorBottom })
            qzModel_Material.SetColor_AllRendersEx(part, Harmony.Face(ColorData[(int)color]));
    }
}
