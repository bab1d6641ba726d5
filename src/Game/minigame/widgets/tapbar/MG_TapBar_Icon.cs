using static Kelu.Game.MG_TAPBAR_ICON_STAT;

namespace Kelu.Game;

/// <summary>The steps of an icon: near the target it is ACTIVE, and at it EXECUTE.</summary>
public enum MG_TAPBAR_ICON_STAT { WAIT, STOP, MOVE, ACTIVE, EXECUTE, END_WAIT, END }

/// <summary>An icon on its way to the target of a <see cref="MG_TapBar"/>, which is the bar's origin.</summary>
public sealed class MG_TapBar_Icon : Component
{
    const float PopSeconds = 4 / 60f, ActiveDistance = 32;
    const SE c_seOn = SE.SE_WD1_MG052_KUTTSUKERU, c_seClose = SE.SE_WD1_KYOTSU_FADE_IN;

    public SceneObject m_objLinkedIcon = null!;

    Animator? m_cmpLinkedIconAnimator;
    MG_TAPBAR_ICON_STAT Stat;
    Vector3 startPos;
    float frame, frameMax, wait, waitMax;
    bool bClose, bStop, bExecSe = true;

    /// <summary>A tap on it has begun, and it stays until the finger is lifted.</summary>
    public bool IsPressed { get; set; }

    /// <summary>Until it is at the target.</summary>
    public float FramesToGo => frameMax - frame;

    public static MG_TapBar_Icon Entry(SceneObject template, SceneObject parent, Vector3 start, float frames, float wait)
    {
        var icon = Widget.Put(template, parent, start).Get<MG_TapBar_Icon>()!;
        icon.Object.LocalScale = Vector3.UnitZ;
        (icon.startPos, icon.frameMax, icon.waitMax) = (start, frames, wait);
        icon.m_cmpLinkedIconAnimator = icon.Object.GetInTree<Animator>();
        if (icon.m_cmpLinkedIconAnimator == null)
            qzDebug.Warning("MG_TapBar_Icon: the icon has no animator");
        icon.m_cmpLinkedIconAnimator?.Speed = 0;
        return icon;
    }

    public bool GetStat_TouchOk() => Stat is ACTIVE or EXECUTE;

    public bool CheckStat_Execute() => Stat == EXECUTE;

    public bool GetStat_EndOk() => Stat is END_WAIT or END;

    /// <summary>The time at the target as a share of the travel time.</summary>
    public float GetWaitPercent() => wait / frameMax;

    public void SetClose() => bClose = true;

    public void SetStop(bool on) => bStop = on;

    public void SetExecSe(bool on) => bExecSe = on;

    /// <summary>Gives it another travel time; it goes on from where it is.</summary>
    public void SetAccel(float frames) => (frame, frameMax) = (frame * frames / frameMax, frames);

    /// <summary>Lets it burst.</summary>
    public void SetOk()
    {
        (Stat, bClose) = (END_WAIT, true);
        m_cmpLinkedIconAnimator?.Enabled = false;
        Tween.ScaleTo(m_objLinkedIcon, new Vector3(0.8f, 0.8f, 1), PopSeconds).Then(() =>
        {
            Tween.ScaleTo(m_objLinkedIcon, new Vector3(2, 2, 1), 3 * PopSeconds);
            Tween.FadeTo(m_objLinkedIcon, 0, 3 * PopSeconds).Then(() => Stat = END);
        });
    }

    protected override void OnUpdate()
    {
        switch (Stat)
        {
            case WAIT or MOVE or ACTIVE when bStop: Stat = STOP; break;
            case WAIT when bClose: Stat = END; break;
            case WAIT:
                Tween.ScaleTo(Object, Vector3.One, PopSeconds);
                Stat = MOVE;
                break;
            case MOVE or ACTIVE or EXECUTE or STOP when bClose: Close(); break;
            case MOVE or ACTIVE: Travel(); break;
            case EXECUTE: Stay(); break;
            case END when bClose: Object.Destroy(); break;
        }
    }

    void Travel()
    {
        frame = Math.Min(frame + qzSysDef.qzCOUNT_UP(), frameMax);
        float x = startPos.X * (frameMax - frame) / frameMax;
        Object.LocalPosition = Object.LocalPosition with { X = x };
        if (Stat == MOVE && Math.Abs(x) <= ActiveDistance)
        {
            Stat = ACTIVE;
            m_cmpLinkedIconAnimator?.Speed = 1;
        }
        if (frame < frameMax)
            return;
        PlaySound(c_seOn, 0.75f);
        Stat = EXECUTE;
    }

    void Stay()
    {
        wait += qzSysDef.qzCOUNT_UP();
        if (wait < waitMax || IsPressed)
            return;
        PlaySound(c_seClose, 0.5f);
        Close();
    }

    void Close()
    {
        (Stat, bClose) = (END_WAIT, true);
        Tween.Stop(Object);
        Tween.TurnBy(Object, new Vector3(0, 0, 360), PopSeconds);
        Tween.ScaleTo(Object, Vector3.UnitZ, PopSeconds).Then(() => Stat = END);
    }

    void PlaySound(SE sound, float volume)
    {
        if (bExecSe)
            SoundManager.playSEone(sound, vol: volume);
    }
}
