namespace Kelu.Engine;

/// <summary>Sound as 16-bit samples, the one or two channels of a frame side by side.</summary>
public sealed record SoundSamples(short[] Data, int Channels = 1, int Rate = SoundSamples.UsualRate)
{
    public const int UsualRate = 44100;

    public int Frames => Data.Length / Channels;
}

/// <summary>Turns the bytes of an Ogg Vorbis file into samples. The sound device supplies one.</summary>
public delegate SoundSamples OggDecoder(byte[] file);
