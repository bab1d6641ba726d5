/*
 * Scales, turns and recolours a pipe. Entry only looks up the component on an existing object and
 * creates nothing. SetScale and SetRotate find their target through Part, while SetMaterial works
 * on the whole object.
 */
namespace Kelu.Game;

public enum TOOL_PIPE_COLOR { RED, YELLOW, GREEN }

/// <summary>A pipe with a mouth, in one of three materials.</summary>
public sealed class tool_pipe : Component
{
    public SceneObject p_oPipe = null!, p_oMouse = null!;
    public Material p_oRed = null!, p_oYellow = null!, p_oGreen = null!;

    public static tool_pipe? Entry(SceneObject? obj)
    {
        if (obj != null) return obj.Get<tool_pipe>();
        qzDebug.Warning("//tool_pipe task return null because object is null.//");
        return null;
    }

    /// <param name="nWhere">0 for all of it, 1 for the pipe, 2 for the mouth.</param>
    public void SetScale(int nWhere, Vector3 v3Scale) => Part(nWhere)?.LocalScale = v3Scale;

    public void SetRotate(int nWhere, Vector3 v3Rotate) => Part(nWhere)?.LocalAngles = v3Rotate;

    /// <summary>
    /// Any value but RED and YELLOW gets the green material.
    /// </summary>
    public void SetMaterial(TOOL_PIPE_COLOR color) => qzModel_Material.SetMaterial(Object, color switch
    {
        TOOL_PIPE_COLOR.RED => p_oRed,
        TOOL_PIPE_COLOR.YELLOW => p_oYellow,
        _ => p_oGreen,
    }, bIncludeInactive: true);

    public SceneObject GetMouse() => p_oMouse;

    /// <summary>
    /// An unknown number gives null, which makes SetScale and SetRotate do nothing.
    /// </summary>
    SceneObject? Part(int where) => where switch { 0 => Object, 1 => p_oPipe, 2 => p_oMouse, _ => null };
}
