using static Kelu.Game.eMODELEFFECT_MODE_DEF;

namespace Kelu.Game;

/// <summary>What sways. "Punyupunyu" is squash and stretch.</summary>
public enum eMODELEFFECT_MODE_DEF { NONE, TRANS_Y, ROT_X, ROT_Y, ROT_Z, SCALE, PUNYUPUNYU, MAX }

public readonly record struct EFF_YURERU_PARA(float m_fSpeed, float m_fPara_Start, float m_fPara_End);

/// <summary>Sways a model's height, angle or scale between two values, without end or until it has swung so many times.</summary>
public sealed partial class task_ModelEffect_Yureru : Component
{
    Step m_sProc;
    int m_iCnt_Yure;
    int m_iCnt_YureMax;
    float m_fSpeed;
    float m_fPara_Start;
    float m_fPara_End;
    bool m_bStartRand;
    eMODELEFFECT_MODE_DEF m_eMode = TRANS_Y;
    Vector3 m_vec3Pos_Init;
    Vector3 m_vec3Rot_Init;
    Vector3 m_vec3Sca_Init;
    bool m_bTweenStop;

    enum Step { Start = 0, Swaying = 80, Stopping = 81, Ended = 99 }

    bool Turns => m_eMode is ROT_X or ROT_Y or ROT_Z;

    // Removed at once, so that a sway entered in the same frame does not reuse this one.
    public void Releas_Yureru(bool bInit = true)
    {
        Tween.Stop(Object);
        if (bInit) RestorePose();
        RemoveAtOnce();
    }

    public void SetStop() => Tween.Pause(Object);

    public void SetResume() => Tween.Pause(Object, paused: false);

    public bool Is_YureruEnd() => m_sProc == Step.Ended;

    /// <summary>Lets it come to rest at 0 after so many full swings.</summary>
    public void Set_YureCntMax(int iCnt_YureMax) => (m_iCnt_Yure, m_iCnt_YureMax) = (0, iCnt_YureMax + 1);

    protected override void OnUpdate()
    {
        if (m_sProc == Step.Start) Begin();
        else if (m_sProc == Step.Swaying && m_bTweenStop) ComeToRest();
        else if (m_sProc == Step.Stopping && Tween.Count(Object) == 0) m_sProc = Step.Ended;
    }

    void RestorePose() =>
        (Object.LocalPosition, Object.LocalAngles, Object.LocalScale) = (m_vec3Pos_Init, m_vec3Rot_Init, m_vec3Sca_Init);

    void Begin()
    {
        m_sProc = Step.Swaying;
        Tween.Stop(Object);
        if (m_eMode == PUNYUPUNYU)
        {
            Object.LocalScale = new(m_fPara_End, m_fPara_Start, Object.LocalScale.Z);
            Stretch();
        }
        else if (m_eMode is not (NONE or MAX))
        {
            if (m_bStartRand) StartAnywhere();
            SwingToEnd();
        }
    }

    void StartAnywhere()
    {
        if (Turns && Chance.Value > 0.5f) (m_fPara_Start, m_fPara_End) = (m_fPara_End, m_fPara_Start);
        float value = float.Lerp(m_fPara_Start, m_fPara_End, Chance.Value);
        if (Turns) Object.LocalAngles = OnAxis(value).Over(Object.LocalAngles);
        else if (m_eMode == TRANS_Y) Object.LocalPosition = Object.LocalPosition.WithY(value);
        else Object.LocalScale = new(value, value, Object.LocalScale.Z);
    }

    void ComeToRest()
    {
        m_bTweenStop = false;
        Tween.Stop(Object);
        m_sProc = Step.Stopping;
    }

    void SwingToEnd()
    {
        if (!ComesToRest()) SwingTo(m_fPara_End).Then(SwingToAndFro);
    }

    // One tween for all further swings, so that what sways without end takes no new memory.
    void SwingToAndFro()
    {
        bool isAtStart = false;
        var swing = SwingTo(m_fPara_Start).Looping(TweenLoop.PingPong);
        swing.Then(() =>
        {
            isAtStart = !isAtStart;
            if (isAtStart && ComesToRest()) swing.Stop();
        });
    }

    /// <summary>Counts a full swing. After the last one it only swings to 0.</summary>
    bool ComesToRest()
    {
        if (m_iCnt_YureMax < 1 || ++m_iCnt_Yure < m_iCnt_YureMax) return false;
        SwingTo(0).Then(() => m_bTweenStop = true);
        return true;
    }

    void Stretch() => Tween.ScaleTo(Object, new(m_fPara_Start, m_fPara_End), 0, Ease.InOutSine).AtSpeed(m_fSpeed)
        .Looping(TweenLoop.PingPong);

    Tween SwingTo(float value) => (m_eMode switch
    {
        TRANS_Y => Tween.MoveToLocal(Object, new(Y: value), 0, Ease.InOutSine),
        SCALE => Tween.ScaleTo(Object, new Vector3(value), 0, Ease.InOutSine),
        _ => Tween.TurnToLocal(Object, OnAxis(value), 0, Ease.InOutSine),
    }).AtSpeed(m_fSpeed);

    Axes OnAxis(float angle) => m_eMode == ROT_X ? new(X: angle) : m_eMode == ROT_Y ? new(Y: angle) : new(Z: angle);
}
