/*
 * Turns its object towards the camera's current position on each update; with no camera given, it
 * leaves the rotation alone.
 */
namespace Kelu.Game;

/// <summary>Keeps an object turned towards a camera.</summary>
public sealed class task_Billboard : Component
{
    Camera? s_Camera;

    public static task_Billboard SetInit(SceneObject in_AddObj, Camera? in_Camera) =>
        in_AddObj.Add(new task_Billboard { s_Camera = in_Camera });

    protected override void OnUpdate()
    {
        if (s_Camera != null) Object.LookAt(s_Camera.Object.Position);
    }
}
