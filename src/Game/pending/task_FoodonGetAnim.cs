namespace Kelu.Game;

/// <summary>Stand-in for the award of ingredient items: it shows and gives nothing.</summary>
public sealed class task_FoodonGetAnim : Component
{
    public static SceneObject? Template => null;

    public static task_FoodonGetAnim SetInit(keluFoodon.eFOODON_GET_MODE eMode, SceneObject? template, SceneObject objOya, Vector3 vec3Pos,
        eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_2D_COM) => new SceneObject(nameof(task_FoodonGetAnim)).Add<task_FoodonGetAnim>();

    public bool CheckEnd() => true;

    public void Release() => Object.Destroy();
}
