namespace Kelu.Game;

/// <summary>The axis of a swing and its sign (plus or minus).</summary>
public enum ACC_SWING_TYPE
{
    XP,
    XM,
    YP,
    YM,
    ZP,
    ZM,
}

public enum ACC_SWING_MOVE_
{
    INIT,
    COMMAND_START_CHECK,
    COMMAND_END_CHECK,
    COMMAND,
}

/// <summary>Recognises a swing of the device: a wind-up against the direction, then the swing itself, rated by force.</summary>
public sealed class qzInput_Swing : Component
{
    const float SWING_RESET_CNT = 20;
    const float SWING_CHECK_OK_CNT = 2;
    const float ACC_SPD_RESET = 0.1f;
    const float ACC_SPD_AVOID = 0.2f;
    const float ACC_SPD_MIN = 0.35f;
    const float ACC_SPD_NORMAL = 0.6f;
    const float ACC_SPD_FAST = 0.9f;

    public ACC_SWING_MOVE_ s_MoveFlag;
    qzInput_Acc s_AccTask = null!;
    ACC_SWING_TYPE s_SwingType;
    float s_Cnt;
    eTPSPEED s_NowMaxSpd;

    /// <summary>The acceleration along the swing, negative during the wind-up.</summary>
    float Push =>
        GetSwingAcc(s_SwingType) * (s_SwingType is ACC_SWING_TYPE.XM or ACC_SWING_TYPE.YP or ACC_SWING_TYPE.ZP ? 1 : -1);

    public static qzInput_Swing SetTask(ACC_SWING_TYPE SwingType)
    {
        var task = new SceneObject("InputSwing").Add<qzInput_Swing>();
        task.s_SwingType = SwingType;
        task.s_AccTask = qzInput_Acc.SetTask(task.Object);
        return task;
    }

    public bool CheckCommand() => s_MoveFlag == ACC_SWING_MOVE_.COMMAND;

    public eTPSPEED GetCommandSpd() => s_NowMaxSpd;

    public float GetSwingAcc(ACC_SWING_TYPE SwingType) => SwingType switch
    {
        ACC_SWING_TYPE.XP or ACC_SWING_TYPE.XM => s_AccTask.s_NowAcc.X,
        ACC_SWING_TYPE.YP or ACC_SWING_TYPE.YM => s_AccTask.s_NowAcc.Y,
        ACC_SWING_TYPE.ZP or ACC_SWING_TYPE.ZM => s_AccTask.s_NowAcc.Z,
        _ => 0,
    };

    public eTPSPEED GetNowSpd(ACC_SWING_TYPE SwingType) =>
        TouchSpeeds.Rate(Math.Abs(GetSwingAcc(SwingType)), ACC_SPD_AVOID, ACC_SPD_MIN, ACC_SPD_NORMAL, ACC_SPD_FAST);

    public eTPSPEED_SIMPLE GetNowSpd_Simple(ACC_SWING_TYPE SwingType) => GetNowSpd(SwingType).Simplified();

    public void Release()
    {
        s_AccTask.Release();
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case ACC_SWING_MOVE_.INIT when Push < -ACC_SPD_RESET:
                Enter(ACC_SWING_MOVE_.COMMAND_START_CHECK, eTPSPEED.NONE);
                break;
            case ACC_SWING_MOVE_.COMMAND_START_CHECK:
                WaitForSwing();
                break;
            case ACC_SWING_MOVE_.COMMAND_END_CHECK:
                MeasureSwing();
                break;
        }
    }

    void Enter(ACC_SWING_MOVE_ step, eTPSPEED speed)
    {
        s_MoveFlag = step;
        s_NowMaxSpd = speed;
        s_Cnt = 0;
    }

    void WaitForSwing()
    {
        if (Push > 0)
        {
            Enter(ACC_SWING_MOVE_.COMMAND_END_CHECK, GetNowSpd(s_SwingType));
            return;
        }

        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_Cnt >= SWING_RESET_CNT)
        {
            s_MoveFlag = ACC_SWING_MOVE_.INIT;
        }
    }

    void MeasureSwing()
    {
        eTPSPEED speed = GetNowSpd(s_SwingType);
        if (Push > 0 && speed > s_NowMaxSpd)
        {
            s_NowMaxSpd = speed;
        }

        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_Cnt >= SWING_CHECK_OK_CNT || s_NowMaxSpd == eTPSPEED.MAX)
        {
            s_MoveFlag = ACC_SWING_MOVE_.COMMAND;
        }
    }
}
