namespace Kelu.Engine;

/// <summary>
/// Plays one clip at a time. Whether it plays and how far it has come follow the world's clock, not the device's,
/// so rules that wait for a sound run the same with and without loudspeakers.
/// </summary>
public sealed class SoundSource : Component
{
    enum State { Stopped, Playing, Paused }

    [NotCopied] State _state;
    [NotCopied] Mixer? _mixer;
    [NotCopied] int _ticket;
    float _delay;

    /// <summary>Another clip stops the one that is playing.</summary>
    public SoundClip? Clip
    {
        get;
        set
        {
            if (field != value) Stop();
            field = value;
        }
    }

    public float Volume { get; set => field = Maths.Clamp01(value); } = 1;

    /// <summary>The speed: 2 is an octave higher and half as long.</summary>
    public float Pitch { get; set => field = Math.Max(0, value); } = 1;

    public bool Loop { get; set; }

    /// <summary>True from <see cref="Play"/> to the end of the clip, the delay included; false while paused.</summary>
    public bool IsPlaying => _state == State.Playing;

    public bool IsPaused => _state == State.Paused;

    /// <summary>The place in the clip, in seconds.</summary>
    public float Position { get; private set; }

    /// <summary>
    /// Starts the clip from its beginning, after so many seconds. Without a clip, or switched off, it does nothing.
    /// </summary>
    public void Play(float delay = 0)
    {
        Stop();
        if (Clip is null || !IsRunning) return;
        _state = State.Playing;
        _delay = Math.Max(0, delay);
        Sounds.Current.Prepare(Clip);
        Sounds.Current.Follow(this);
    }

    public void Pause()
    {
        if (IsPlaying) _state = State.Paused;
    }

    public void Resume()
    {
        if (IsPaused) _state = State.Playing;
    }

    public void Stop()
    {
        _mixer?.Stop(_ticket);
        LetGo();
    }

    protected override void OnDisabled() => Stop();

    internal void Advance(float seconds)
    {
        if (!IsPlaying) return;
        float waited = Math.Min(_delay, seconds);
        _delay -= waited;
        Position += (seconds - waited) * Pitch;
        if (Position < Clip!.Seconds) return;

        if (Loop && Clip.Seconds > 0)
        {
            Position %= Clip.Seconds;
            return;
        }

        // The device runs a little behind the clock, so its voice is left to ring out.
        _mixer?.Adjust(_ticket, new(Volume, Pitch));
        LetGo();
    }

    internal void TellMixer(Mixer mixer, bool isHeld)
    {
        var settings = new VoiceSettings(Volume, Pitch, Loop, IsPaused || isHeld);
        if (_mixer is not null)
        {
            _mixer.Adjust(_ticket, settings);
        }
        else if (IsPlaying && _delay <= 0)
        {
            _mixer = mixer;
            _ticket = mixer.Start(Clip!, settings);
        }
    }

    void LetGo()
    {
        _state = State.Stopped;
        _mixer = null;
        Position = 0;
    }
}
