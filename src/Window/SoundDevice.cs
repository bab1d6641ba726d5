using System.Runtime.InteropServices;
using Raylib_cs;

namespace Kelu.Window;

/// <summary>
/// The loudspeakers: feeds the engine's mixer into one stream from a thread of its own. A callback from the native library
/// would be held up by every garbage collection; this thread keeps a buffer ahead instead.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    const int BufferFrames = 1536;
    const int Channels = 2;
    const int BitsPerSample = 32;

    /// <summary>The library lowers a stream by this much when it is panned to the centre.</summary>
    const float CentrePanLoss = 0.6875f;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    readonly AudioStream _stream;
    readonly Thread _feeder;
    volatile bool _open = true;

    SoundDevice()
    {
        Raylib.SetAudioStreamBufferSizeDefault(BufferFrames);
        _stream = Raylib.LoadAudioStream(Mixer.Rate, BitsPerSample, Channels);
        Raylib.SetAudioStreamVolume(_stream, 1 / CentrePanLoss);
        Raylib.PlayAudioStream(_stream);
        _feeder = new Thread(Feed) { Name = "Sound", IsBackground = true, Priority = ThreadPriority.Highest };
        _feeder.Start();
    }

    /// <summary>Hand this to <see cref="Sounds.Mixer"/> to make a world heard.</summary>
    public Mixer Mixer { get; } = new();

    /// <summary>Opens the default device; without one it says so and returns null, and the game goes on in silence.</summary>
    public static SoundDevice? Open()
    {
        HushAlsa();
        Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady())
            return new SoundDevice();

        Log.Info("No sound device could be opened: playing without sound.");
        return null;
    }

    public void Dispose()
    {
        if (!_open)
            return;

        _open = false;
        _feeder.Join();
        Raylib.UnloadAudioStream(_stream);
        // If the sound server has ended meanwhile, the library waits for it for ever.
        Task.Run(Raylib.CloseAudioDevice).Wait(Patience);
    }

    void Feed()
    {
        var buffer = new float[BufferFrames * Channels];
        while (_open)
        {
            if (!Raylib.IsAudioStreamProcessed(_stream))
            {
                Thread.Sleep(2);
                continue;
            }

            Mixer.Mix(buffer);
            fixed (float* samples = buffer)
                Raylib.UpdateAudioStream(_stream, samples, BufferFrames);
        }
    }

    /// <summary>Without a sound card, Linux's sound library fills the terminal with pages of complaints.</summary>
    static void HushAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out nint alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)set)(&Ignore);

        [UnmanagedCallersOnly]
        static void Ignore() { }
    }
}
