namespace Kelu.Engine;

/// <summary>
/// Adds up everything that sounds into one stereo stream. The frame starts and adjusts voices; the device's own thread calls
/// <see cref="Mix"/>.
/// </summary>
public sealed class Mixer(OggDecoder decode)
{
    public const int Rate = 48000;

    const int VoiceCount = 48;

    /// <summary>A minute of music weighs ten megabytes, so only the last few tunes keep their samples.</summary>
    const int TunesKept = 3;
    const float ShortestTune = 15;

    /// <summary>Above this level the sum is bent softly instead of clipping.</summary>
    const float LimiterKnee = 0.8f;

    readonly MixerVoice[] _voices = [.. Enumerable.Range(0, VoiceCount).Select(_ => new MixerVoice())];
    readonly List<SoundClip> _tunes = [];
    readonly Lock _gate = new();
    int _lastTicket;

    /// <summary>Multiplies everything.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Has the clip's samples made ahead of its first play.</summary>
    public Task Prepare(SoundClip clip) => SamplesOf(clip);

    /// <summary>Starts a clip as soon as its samples exist. Returns the ticket of its voice, or 0 when all are busy.</summary>
    public int Start(SoundClip clip, in VoiceSettings settings)
    {
        var samples = SamplesOf(clip);
        lock (_gate)
        {
            if (Find(0) is not { } voice)
                return 0;

            voice.Start(++_lastTicket, samples, settings);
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
        lock (_gate)
        {
            foreach (var voice in _voices)
                voice.AddTo(stereo);
        }

        float volume = Volume;
        foreach (ref float sample in stereo)
            sample = Limit(sample * volume);
    }

    /// <summary>Leaves a quiet sample as it is and bends a loud one so that it stays within -1 and 1.</summary>
    public static float Limit(float sample)
    {
        const float headroom = 1 - LimiterKnee;
        float excess = MathF.Abs(sample) - LimiterKnee;
        return excess <= 0 ? sample : MathF.CopySign(LimiterKnee + headroom * MathF.Tanh(excess / headroom), sample);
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
        if (clip.Seconds < ShortestTune)
            return clip.Prepare(decode);

        _tunes.Remove(clip);
        _tunes.Add(clip);
        if (_tunes.Count > TunesKept)
        {
            _tunes[0].ForgetSamples();
            _tunes.RemoveAt(0);
        }
        return clip.Prepare(decode);
    }
}
