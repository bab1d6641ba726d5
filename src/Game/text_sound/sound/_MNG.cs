namespace Kelu.Game;

/// <summary>What one channel of sound effects or voices is playing, with its start delay and its fade-out.</summary>
public sealed class _MNG
{
    /// <summary>The <see cref="SE"/> or <see cref="VOICE"/> on the channel; -1 when it is free.</summary>
    public int No = -1;

    public int Res;
    public int Id;

    /// <summary>Seconds until the sound starts.</summary>
    public float Wait;

    public float RemainTime;

    /// <summary>The channel's own volume, before the master volume.</summary>
    public float Volume;

    public float Pitch;
    public bool Loop;
    public bool Pause;
    public MNG Use;
    public bool bFade;

    /// <summary>Seconds that a fade-out from full volume takes.</summary>
    public float fFade;

    public int nGroup = -1;
    public SoundSource? audioSource;

    public void Set(int no, int res, int id, float tm, bool loop, float volume, float pitch, float delay, int group,
        SoundSource asrc)
    {
        No = no;
        Res = res;
        RemainTime = tm;
        Loop = loop;
        Volume = volume;
        Pitch = pitch;
        Wait = delay;
        nGroup = group;
        audioSource = asrc;
        Pause = false;
        setFade(0);
        Set(id);
    }

    public void Set(int id)
    {
        Id = id;
        Use = MNG.USE;
    }

    public void clear()
    {
        Use = MNG.NONE;
        Pause = false;
        No = -1;
        nGroup = -1;
    }

    public bool isUse() => Use == MNG.USE;
    public bool isReserved() => Use == MNG.RESURVE;
    public int getNo() => No;
    public int getRes() => Res;
    public int getId() => Id;
    public float getVolume() => Volume;
    public float getPitch() => Pitch;
    public bool getLoop() => Loop;
    public bool getPause() => Pause;
    public void setPause(bool pause) => Pause = pause;
    public float getDelay() => Wait;
    public void setDelay(float delay) => Wait = delay;
    public bool getFade() => bFade;
    public int getGroup() => nGroup;
    public bool getWait() => Wait > 0;

    public void setFade(float fade)
    {
        bFade = fade > 0;
        fFade = fade;
    }

    /// <summary>Lowers the volume by this frame's share; true when the fade is complete.</summary>
    public bool fade()
    {
        bool complete = Volume <= Time.Delta;
        Volume = complete ? 0 : MathF.Max(0, Volume - Time.Delta / fFade);
        return complete;
    }

    /// <summary>Counts the start delay down; true when the channel has finished.</summary>
    public bool update(int flg)
    {
        if (Use == MNG.NONE)
            return true;

        if (Pause)
            return false;

        if (getWait())
        {
            Wait = MathF.Max(0, Wait - Time.Delta);
            return false;
        }

        if (Loop || audioSource is { IsPlaying: true })
            return false;

        Use = MNG.NONE;
        return true;
    }
}
