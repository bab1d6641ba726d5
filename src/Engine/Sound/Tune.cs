using NVorbis;

namespace Kelu.Engine;

/// <summary>
/// An Ogg Vorbis file that is decoded while it plays, for a minute of music would weigh ten megabytes. It serves one voice.
/// </summary>
internal sealed class Tune : SoundSamples
{
    const int FramesAtATime = 2048;

    readonly VorbisReader _reader;
    readonly float[] _decoded;

    public Tune(byte[] file) : this(new VorbisReader(new MemoryStream(file)))
    {
    }

    /// <summary>The data has room for one frame more, since a voice plays between two of them.</summary>
    Tune(VorbisReader reader) : base(new short[(FramesAtATime + 1) * reader.Channels], reader.Channels, reader.SampleRate)
    {
        _reader = reader;
        _decoded = new float[Data.Length];
        Frames = (int)reader.TotalSamples;
        Read(Data);
    }

    internal override int End => First + FramesAtATime;

    internal override void MoveTo(int frame)
    {
        if (frame < First)
        {
            _reader.SamplePosition = First = 0;
            Read(Data);
        }

        while (frame >= End)
        {
            Data.AsSpan(^Channels..).CopyTo(Data);
            Read(Data.AsSpan(Channels));
            First += FramesAtATime;
        }
    }

    void Read(Span<short> samples)
    {
        while (!samples.IsEmpty && _reader.ReadSamples(_decoded.AsSpan(0, samples.Length)) is > 0 and var count)
        {
            for (int i = 0; i < count; i++)
                samples[i] = (short)(_decoded[i] * short.MaxValue);
            samples = samples[count..];
        }

        samples.Clear();
    }
}
