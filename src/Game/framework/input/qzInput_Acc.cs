namespace Kelu.Game;

/// <summary>A smoothed reading of the accelerometer, in units of gravity along the device's axes.</summary>
public sealed class qzInput_Acc : Component
{
    const float ACC_CHANGE_RATIO = 0.1f;

    public Vector3 s_NowAcc;

    /// <summary>Creates the reader on an object of its own at the root of the scene, whoever asks.</summary>
    public static qzInput_Acc SetTask(SceneObject? in_AddObj)
    {
        var task = new SceneObject("InputAcc").Add<qzInput_Acc>();
        task.s_NowAcc = GetSwingVec();
        return task;
    }

    public static Vector3 GetSwingVec() => Input.Acceleration;

    public Vector3 GetNowAcc() => s_NowAcc;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => s_NowAcc = GetSwingVec();

    protected override void OnUpdate() => s_NowAcc = Vector3.Lerp(s_NowAcc, GetSwingVec(), ACC_CHANGE_RATIO);
}
