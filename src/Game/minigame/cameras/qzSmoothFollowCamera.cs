namespace Kelu.Game;

/// <summary>Keeps a camera behind and above a target, easing after its height.</summary>
public sealed class qzSmoothFollowCamera : Component
{
    public SceneObject? target;
    public int distance = 150;
    public int height = 100;
    public float heightDamping = 2;
    public float rotationDamping;

    /// <summary>The yaw from which the camera looks.</summary>
    public float lookAtAngle;

    protected override void OnLateUpdate()
    {
        if (target == null) return;
        float yaw = Maths.LerpAngle(lookAtAngle, target.Angles.Y, rotationDamping * Time.Delta);
        float y = Maths.Lerp(Object.Position.Y, target.Position.Y + height, heightDamping * Time.Delta);
        Object.Position = (target.Position - qzMath.qzMath_GetRotToVec(0, yaw, distance)).WithY(y);
        Object.LookAt(target.Position);
    }
}
