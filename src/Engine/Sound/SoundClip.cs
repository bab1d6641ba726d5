using System.Buffers.Binary;

namespace Kelu.Engine;

/// <summary>
/// A sound whose length is known at once and whose samples are made only when a device is going to play them, on a worker.
/// A run without a device therefore never pays for them.
/// </summary>
public sealed class SoundClip : IShared
{
    readonly Func<SoundSamples> _make;
    Task<SoundSamples>? _making;
    SoundClip? _held;

    public SoundClip(string name, float seconds, Func<SoundSamples> make)
    {
        Name = name;
        Seconds = seconds;
        _make = make;
    }

    public string Name { get; }

    public float Seconds { get; }

    /// <summary>Multiplies the volume of each play; it may be above 1.</summary>
    public float Gain { get; init; } = 1;

    /// <summary>Each play is tuned up or down by up to this share.</summary>
    public float PitchSpread { get; init; }

    /// <summary>Makes what a loop plays instead, for a clip that dies away at its end.</summary>
    public Func<SoundClip>? Hold { get; init; }

    /// <summary>Whether anybody has asked for the samples.</summary>
    public bool IsPrepared => _making is not null;

    /// <summary>The clip of an Ogg Vorbis file. A damaged one is silent, or skips what is damaged in its middle.</summary>
    public static SoundClip FromOgg(string path, float gain = 1) =>
        new(Path.GetFileNameWithoutExtension(path), ReadOggSeconds(path), () => OpenTune(path))
        {
            Gain = gain,
            IsTune = true,
        };

    /// <summary>Whether each voice needs samples of its own.</summary>
    internal bool IsTune { get; private init; }

    /// <summary>The clip as it sounds without an end.</summary>
    internal SoundClip Held => _held ??= Hold?.Invoke() ?? this;

    /// <summary>Starts making the samples, once.</summary>
    internal Task<SoundSamples> Prepare() => _making ??= Task.Run(Make);

    /// <summary>A voice that is playing them keeps them until it ends.</summary>
    internal void ForgetSamples() => _making = null;

    SoundSamples Make()
    {
        try
        {
            return _make();
        }
        catch (Exception failure)
        {
            Log.Exception(failure, Name);
            return new([]);
        }
    }

    static SoundSamples OpenTune(string path)
    {
        try
        {
            return new Tune(File.ReadAllBytes(path));
        }
        catch (Exception damage) when (damage is ArgumentException or IOException)
        {
            Log.Warning($"{path} can't be played: {damage.Message}");
            return new([]);
        }
    }

    /// <summary>The first page of the file holds the sample rate, the last page the number of frames.</summary>
    static float ReadOggSeconds(string path)
    {
        const int rateOffset = 40;
        const int framesOffset = 6;
        const int largestPage = 65307;

        using var file = File.OpenRead(path);
        if (file.Length < rateOffset + sizeof(int))
            return 0;

        Span<byte> head = stackalloc byte[rateOffset + sizeof(int)];
        file.ReadExactly(head);
        var tail = new byte[Math.Min(largestPage, file.Length)];
        file.Seek(-tail.Length, SeekOrigin.End);
        file.ReadExactly(tail);

        int rate = BinaryPrimitives.ReadInt32LittleEndian(head[rateOffset..]);
        int lastPage = tail.AsSpan(..^(framesOffset + sizeof(long))).LastIndexOf("OggS"u8);
        if (rate <= 0 || lastPage < 0)
            return 0;

        return BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(lastPage + framesOffset)) / (float)rate;
    }
}
