namespace Kelu.Engine;

/// <summary>
/// The ears of a run. Without a <see cref="Mixer"/> all sources keep their time just the same, and nothing is heard.
/// </summary>
public sealed class Sounds : WorldService
{
    readonly List<SoundSource> _playing = [];

    public static Sounds Current => World.Current.Service<Sounds>();

    /// <summary>Where the sound goes; the owner of the world sets it before the first frame when it has a device.</summary>
    public Mixer? Mixer { get; set; }

    /// <summary>Multiplies the volume of every source.</summary>
    public float Volume { get; set => field = Maths.Clamp01(value); } = 1;

    /// <summary>Holds all sound where it is.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Has a clip's samples made in the background, if anybody is going to hear them.</summary>
    public void Prepare(SoundClip clip) => Mixer?.Prepare(clip);

    internal void Follow(SoundSource source)
    {
        if (!_playing.Contains(source)) _playing.Add(source);
    }

    // Sound goes on while game time stands still: the buttons of the pause board are heard.
    protected internal override void BeginFrame()
    {
        if (IsPaused) return;
        foreach (var source in _playing) source.Advance(Time.UnscaledDelta);
        _playing.RemoveAll(static source => !source.IsPlaying && !source.IsPaused);
    }

    protected internal override void AfterLateUpdate() => TellMixer();

    /// <summary>Also called when the window is minimised: no frame runs then, and all would sound on.</summary>
    internal void TellMixer()
    {
        if (Mixer is null) return;
        Mixer.Volume = Volume;
        foreach (var source in _playing) source.TellMixer(Mixer, IsPaused || Application.IsPaused);
    }
}
