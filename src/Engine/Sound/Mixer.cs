namespace Kelu.Engine;

/// <summary>
/// Adds up everything that sounds into one stereo stream. The frame starts and adjusts voices; the device's own thread calls
/// <see cref="Mix"/>.
/// </summary>
public sealed class Mixer
{
    public const int Rate = 48000;

    const int VoiceCount = 48;

    /// <summary>More than any scene plays.</summary>
    const float SecondsOfEffectsKept = 60;

    readonly MixerVoice[] _voices = [.. Enumerable.Range(0, VoiceCount).Select(_ => new MixerVoice())];
    readonly SamplesKept _effects = new(SecondsOfEffectsKept);
    readonly Leveller _leveller = new();
    readonly Lock _gate = new();
    int _lastTicket;

    /// <summary>Multiplies everything.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Has the clip's samples made ahead of its first play.</summary>
    public Task Prepare(SoundClip clip) => SamplesOf(clip);

    /// <summary>Starts a clip as soon as its samples exist. Returns the ticket of its voice, or 0 when all are busy.</summary>
    public int Start(SoundClip clip, in VoiceSettings settings)
    {
        if (settings.Loop) clip = clip.Held;
        var samples = SamplesOf(clip);
        if (clip.IsTune) clip.ForgetSamples();
        lock (_gate)
        {
            if (Find(0) is not { } voice)
                return 0;

            var (share, tuning) = settings.Loop ? (1, 1) : (ShareOf(clip), TuningOf(clip));
            voice.Start(++_lastTicket, clip, samples, settings, share * clip.Gain, tuning);
            return _lastTicket;
        }
    }

    /// <summary>Changes a voice; nothing happens when it has ended meanwhile.</summary>
    public void Adjust(int ticket, in VoiceSettings settings)
    {
        lock (_gate)
        {
            if (ticket != 0 && Find(ticket) is { } voice)
                voice.Settings = settings;
        }
    }

    public void Stop(int ticket)
    {
        lock (_gate)
        {
            if (ticket != 0)
                Find(ticket)?.Stop();
        }
    }

    /// <summary>Fills the buffer with the next frames, left and right side by side.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        AddVoices(stereo);
        Finish(stereo);
    }

    /// <summary>
    /// Adds the next frames of all voices, or of those whose clip is chosen, as they are before <see cref="Finish"/>.
    /// </summary>
    public void AddVoices(Span<float> stereo, Func<SoundClip, bool>? chosen = null)
    {
        lock (_gate)
        {
            foreach (var voice in _voices)
            {
                if (voice.Clip is { } clip && chosen?.Invoke(clip) != false)
                    Add(voice, clip, stereo);
            }
        }
    }

    /// <summary>The device's thread would take the whole program with it, so a sound that fails falls silent.</summary>
    static void Add(MixerVoice voice, SoundClip clip, Span<float> stereo)
    {
        try
        {
            voice.AddTo(stereo);
        }
        catch (Exception failure)
        {
            Log.Exception(failure, clip.Name);
            voice.Free();
        }
    }

    /// <summary>Makes what the device plays from the sum of the voices.</summary>
    public void Finish(Span<float> stereo)
    {
        _leveller.Apply(stereo);
        float volume = Volume;
        foreach (ref float sample in stereo)
            sample *= volume;
    }

    /// <summary>A sound that comes again while it still rings is softer, or hasty copies would pile up.</summary>
    float ShareOf(SoundClip clip)
    {
        float power = 1;
        foreach (var voice in _voices)
        {
            if (voice.Clip == clip)
                power += voice.Rest * voice.Rest;
        }

        return 1 / MathF.Sqrt(power);
    }

    /// <summary>No two knocks in a row are quite the same, or they would rattle like a machine gun.</summary>
    float TuningOf(SoundClip clip)
    {
        const float goldenTurn = 0.618034f;
        return 1 + clip.PitchSpread * (2 * (_lastTicket * goldenTurn % 1) - 1);
    }

    MixerVoice? Find(int ticket)
    {
        foreach (var voice in _voices)
        {
            if (voice.Ticket == ticket)
                return voice;
        }

        return null;
    }

    Task<SoundSamples> SamplesOf(SoundClip clip)
    {
        if (!clip.IsTune) _effects.Use(clip);
        return clip.Prepare();
    }

    /// <summary>The clips whose samples exist, the last used at the end. The others let go of theirs.</summary>
    sealed class SamplesKept(float mostSeconds)
    {
        readonly List<SoundClip> _clips = [];
        float _seconds;

        public void Use(SoundClip clip)
        {
            if (!_clips.Remove(clip)) _seconds += clip.Seconds;
            _clips.Add(clip);
            while (_seconds > mostSeconds && _clips.Count > 1)
            {
                _seconds -= _clips[0].Seconds;
                _clips[0].ForgetSamples();
                _clips.RemoveAt(0);
            }
        }
    }
}
