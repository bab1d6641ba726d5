namespace Kelu.Game;

/// <summary>Turns what is in a bowl. Strokes push it on, and it slows down by itself.</summary>
public sealed class MG005_Roll_Ingred : Component
{
    public const float SPD_DOWN_NUM = 0.25f;

    /// <summary>The frames for which it keeps its speed after a push.</summary>
    public float SPD_DOWN_FIRST_CNT = 32;

    /// <summary>The frames between two losses of speed; and those when it has become slow.</summary>
    public float SPD_DOWN_CNT = 1, SPD_DOWN_SLOW_CNT = 10;

    public float SPD_DOWN_SLOW_SPD = 1;

    /// <summary>The degrees a frame at a speed of 1.</summary>
    public float ONE_SPD = 4;

    float s_NowSpd;
    float s_SpdDownCnt;
    bool s_SpdDownFlag;
    float s_SpdDownNum = SPD_DOWN_NUM;

    public float GetSpd() => s_NowSpd;

    public void SetAddSpd(float add) => (s_NowSpd, s_SpdDownCnt, s_SpdDownFlag) = (s_NowSpd + add, 0, false);

    public void SetSPD_DOWN_CNT(float frames) => SPD_DOWN_CNT = frames;

    public void SetSpdDownNum(float loss) => s_SpdDownNum = loss;

    /// <summary>Destroys what is in the bowl.</summary>
    public void Release() => Object.Destroy();

    // Its look follows the speed, so the owner winds its clip.
    protected override void OnStarted() => Object.Get<Animator>()?.Speed = 0;

    protected override void OnUpdate()
    {
        if (s_NowSpd == 0)
        {
            s_SpdDownCnt = 0;
            return;
        }
        float frames = qzSysDef.qzCOUNT_UP();
        var angles = Object.LocalAngles;
        Object.LocalAngles = angles with { Y = angles.Y + s_NowSpd * ONE_SPD * frames };
        s_SpdDownCnt += frames;
        while (s_SpdDownCnt >= Interval() && s_NowSpd != 0)
        {
            (s_SpdDownCnt, s_SpdDownFlag) = (s_SpdDownCnt - Interval(), true);
            s_NowSpd = Maths.MoveTowards(s_NowSpd, 0, s_SpdDownNum);
        }
    }

    float Interval() => !s_SpdDownFlag ? SPD_DOWN_FIRST_CNT
        : MathF.Abs(s_NowSpd) > SPD_DOWN_SLOW_SPD ? SPD_DOWN_CNT : SPD_DOWN_SLOW_CNT;
}
