namespace Kelu.Game;

/// <summary>Shows exactly one of several models.</summary>
public sealed class task_DispOnOff : Component
{
    public SceneObject[] p_ModelObj = [];

    /// <summary>An object that has a switch already keeps it, and its models.</summary>
    public static task_DispOnOff AddInit(SceneObject obj, SceneObject[] models) =>
        obj.Get<task_DispOnOff>() ?? obj.Add(new task_DispOnOff { p_ModelObj = models });

    public void SetDispNo(int n)
    {
        for (int i = 0; i < p_ModelObj.Length; i++)
            p_ModelObj[i].Active = i == n;
    }

    public SceneObject? GetObj(int n) => (uint)n < p_ModelObj.Length ? p_ModelObj[n] : null;
}
