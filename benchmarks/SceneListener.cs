using Kelu.Game;

namespace Kelu.Benchmarks;

/// <summary>
/// Runs the frames of a scene, hears what the loudspeakers would play, and notes which touch is answered by a sound. It can
/// listen to several visits of the scene.
/// </summary>
sealed class SceneListener(string scene)
{
    const int FramesPerSecond = 60, FramesToAnswer = 12;

    /// <summary>From here on the peak of a wave is flattened audibly.</summary>
    const float Clipped = 0.95f;

    /// <summary>It ticks by itself, whatever the player does.</summary>
    const string Clock = "LOOP_COUNT";

    readonly LoudnessMeter _hearsMusic = new(), _hearsEffects = new(), _hearsAll = new();
    readonly float[] _music = new float[2 * Mixer.Rate / FramesPerSecond];
    readonly float[] _effects = new float[2 * Mixer.Rate / FramesPerSecond];
    readonly float[] _all = new float[2 * Mixer.Rate / FramesPerSecond];
    readonly HashSet<SoundSource> _starting = [];
    readonly List<(int Frame, string Name)> _sounds = [];
    readonly List<(int From, int To)> _touches = [];
    readonly List<string> _loopsLeftBehind = [];
    List<SoundSource> _sources = [];
    int _frame;
    bool _isTouched;
    float _peak;

    public string Scene => scene;

    public double Loudness => _hearsAll.Lufs;

    public int ClippedSamples { get; private set; }

    public int LoopsLeftBehind => _loopsLeftBehind.Count;

    /// <summary>Touches count only while this is so.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>All sounds and touches in their order.</summary>
    public IEnumerable<string> Events =>
        _sounds.Select(sound => (sound.Frame, Line: $"  {sound.Name}"))
            .Concat(_touches.Select(touch => (Frame: touch.From, Line: IsAnswered(touch) ? "touch" : "touch without a sound")))
            .OrderBy(it => it.Frame).Select(it => $"{(float)it.Frame / FramesPerSecond,8:0.00} {it.Line}");

    int SilentTouches => _touches.Count(touch => !IsAnswered(touch));

    Mixer Mixer => Sounds.Current.Mixer!;

    /// <summary>A new world has the scene open.</summary>
    public void Arrive()
    {
        _starting.Clear();
        _sources = Scenes.FindAll<SoundSource>();
    }

    public void RunFrame(FrameInput input, float seconds)
    {
        World.Current.Step(input, seconds);
        NoteTouch(input.Fingers.Count > 0);
        foreach (var source in _sources) NoteStart(source);
        Listen();
        _frame++;
    }

    /// <summary>Another scene is open now.</summary>
    public void Leave() => _loopsLeftBehind.AddRange(
        _sources.Where(source => source.IsPlaying && source.Loop && IsEffect(source.Clip!)).Select(NameOf));

    /// <summary>How far the scene stands out, in decibels of loudness or what is as bad.</summary>
    public double Oddity(double usualLoudness) => Math.Abs(Loudness - usualLoudness)
        + 20 * (Math.Sign(ClippedSamples) + LoopsLeftBehind + (double)SilentTouches / Math.Max(1, _touches.Count));

    public override string ToString() =>
        $"{scene,-25}{Loudness,7:0.0}{_hearsAll.LoudestLufs,9:0.0}{_hearsMusic.Lufs,7:0.0}{_hearsEffects.Lufs,9:0.0}"
        + $"{20 * Math.Log10(_peak),7:0.0}{ClippedSamples,9}{_sounds.Count,8}{SilentTouches,5} of{_touches.Count,4}"
        + $"  {string.Join(' ', _loopsLeftBehind)}";

    static bool IsEffect(SoundClip clip) => clip.Name.StartsWith(SoundManagerTable.seFolder, StringComparison.Ordinal)
        || clip.Name.StartsWith(SoundManagerTable.voiceFolder, StringComparison.Ordinal);

    static string NameOf(SoundSource source) => Path.GetFileName(source.Clip!.Name);

    void NoteTouch(bool isTouched)
    {
        if (isTouched && !_isTouched && IsPlaying) _touches.Add((_frame, int.MaxValue));
        else if (!isTouched && _touches is [.., (var from, int.MaxValue)]) _touches[^1] = (from, _frame);
        _isTouched = isTouched;
    }

    void NoteStart(SoundSource source)
    {
        bool starts = source is { IsPlaying: true, Position: 0 };
        if (!starts) _starting.Remove(source);
        else if (_starting.Add(source) && IsEffect(source.Clip!)) _sounds.Add((_frame, NameOf(source)));
        // Frames run faster here than samples are made.
        if (source.IsPlaying) Mixer.Prepare(source.Clip!).Wait();
    }

    void Listen()
    {
        Array.Clear(_music);
        Array.Clear(_effects);
        Mixer.AddVoices(_music, static clip => !IsEffect(clip));
        Mixer.AddVoices(_effects, IsEffect);
        for (int i = 0; i < _all.Length; i++) _all[i] = _music[i] + _effects[i];
        Mixer.Finish(_all);
        _hearsMusic.Hear(_music);
        _hearsEffects.Hear(_effects);
        _hearsAll.Hear(_all);
        foreach (float sample in _all)
        {
            _peak = Math.Max(_peak, Math.Abs(sample));
            if (Math.Abs(sample) > Clipped) ClippedSamples++;
        }
    }

    /// <summary>A touch that the end of the game has overtaken needs no answer.</summary>
    bool IsAnswered((int From, int To) touch) => touch.To == int.MaxValue
        || _sounds.Exists(it => it.Frame >= touch.From && it.Frame <= touch.To + FramesToAnswer && !it.Name.Contains(Clock));
}
