namespace Kelu.Engine;

/// <summary>How a voice of the <see cref="Mixer"/> plays.</summary>
public readonly record struct VoiceSettings(float Volume = 1, float Pitch = 1, bool Loop = false, bool Paused = false);

/// <summary>One clip on its way through the mixer. Its gain glides, so that no stop, pause or change of volume clicks.</summary>
internal sealed class MixerVoice
{
    const float GlideSeconds = 0.008f;
    const float GlidePerFrame = 1 / (GlideSeconds * Mixer.Rate);

    Task<SoundSamples>? _source;
    double _position;
    float _gain;
    float _share;
    float _tuning;
    bool _stopping;

    /// <summary>0 while the voice is free.</summary>
    public int Ticket { get; private set; }

    public SoundClip? Clip { get; private set; }

    public VoiceSettings Settings { get; set; }

    /// <summary>How much of the clip is still to come, from 1 to 0.</summary>
    public float Rest => _source is { IsCompletedSuccessfully: true } && _source.Result.Frames is > 0 and var frames
        ? (float)(1 - _position / frames) : 1;

    /// <param name="share">Multiplies the volume all along.</param>
    /// <param name="tuning">Multiplies the pitch all along.</param>
    public void Start(
        int ticket, SoundClip clip, Task<SoundSamples> samples, in VoiceSettings settings, float share, float tuning)
    {
        (Ticket, Clip) = (ticket, clip);
        (_share, _tuning) = (share, tuning);
        Settings = settings;
        _source = samples;
        _position = 0;
        _gain = settings.Volume * share;
        _stopping = false;
    }

    public void Stop()
    {
        _stopping = true;
        if (_position == 0)
            Free();
    }

    public void AddTo(Span<float> stereo)
    {
        if (_source is not { IsCompleted: true })
            return;

        if (!_source.IsCompletedSuccessfully || _source.Result.Frames == 0 || !Play(_source.Result, stereo))
            Free();
    }

    /// <summary>Returns whether the voice goes on after this buffer.</summary>
    bool Play(SoundSamples samples, Span<float> stereo)
    {
        var (volume, pitch, loop, paused) = Settings;
        var (data, channels, frames) = (samples.Data, samples.Channels, samples.Frames);
        var (first, end) = (samples.First, samples.End);
        int right = channels - 1;
        double step = (double)samples.Rate / Mixer.Rate * pitch * _tuning;
        bool halting = _stopping || paused;
        float target = halting ? 0 : volume * _share;

        for (int i = 0; i < stereo.Length; i += 2, _position += step)
        {
            if (halting && _gain == 0)
                return !_stopping;

            if (_position >= frames)
            {
                if (!loop)
                    return false;

                _position %= frames;
            }

            int frame = (int)_position;
            if (frame < first || frame >= end)
            {
                samples.MoveTo(frame);
                (first, end) = (samples.First, samples.End);
            }

            int here = (frame - first) * channels;
            int next = frame + 1 < frames ? here + channels : loop && first == 0 ? 0 : here;
            float between = (float)(_position - frame);
            float scale = _gain / short.MaxValue;
            stereo[i] += float.Lerp(data[here], data[next], between) * scale;
            stereo[i + 1] += float.Lerp(data[here + right], data[next + right], between) * scale;
            _gain += Math.Clamp(target - _gain, -GlidePerFrame, GlidePerFrame);
        }

        return true;
    }

    public void Free()
    {
        Ticket = 0;
        (Clip, _source) = (null, null);
    }
}
