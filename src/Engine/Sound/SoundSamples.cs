namespace Kelu.Engine;

/// <summary>Sound as 16-bit samples, the one or two channels of a frame side by side.</summary>
public class SoundSamples(short[] data, int channels = 1, int rate = SoundSamples.UsualRate)
{
    public const int UsualRate = 44100;

    public short[] Data { get; } = data;

    public int Channels { get; } = channels;

    public int Rate { get; } = rate;

    /// <summary>The length of the whole sound.</summary>
    public int Frames { get; private protected init; } = data.Length / channels;

    /// <summary>The frame with which <see cref="Data"/> begins.</summary>
    internal int First { get; private protected set; }

    /// <summary>How far a voice may come before it has to call <see cref="MoveTo"/>.</summary>
    internal virtual int End => int.MaxValue;

    /// <summary>Brings a frame and the next one into <see cref="Data"/>.</summary>
    internal virtual void MoveTo(int frame)
    {
    }
}
