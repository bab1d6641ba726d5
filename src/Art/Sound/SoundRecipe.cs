namespace Kelu.Art;

/// <summary>
/// The description of a sound: layers from <see cref="Synth"/>, each with a start and a gain. Recipes are mixed with +, weighed
/// with * and moved with <see cref="At"/>. Describing is cheap and gives the length; only <see cref="Render"/> makes samples.
/// </summary>
public sealed record SoundRecipe
{
    public const int Rate = SoundSamples.UsualRate;

    /// <summary>Fills the samples of one layer. The random source is seeded: a recipe always sounds the same.</summary>
    internal delegate void Generator(Span<float> samples, Random random);

    readonly record struct Layer(double Start, double Seconds, double Gain, Generator Generate);

    SoundRecipe(Layer[] layers) => Layers = layers;

    internal SoundRecipe(double seconds, Generator generate) : this([new Layer(0, seconds, 1, generate)])
    {
    }

    public Loudness Loudness { get; init; } = Loudness.Normal;

    /// <summary>Each play is tuned up or down by up to this share.</summary>
    public float PitchSpread { get; init; }

    public bool IsLoop => LoopSeconds is not null;

    public double Seconds => LoopSeconds ?? Layers.Max(layer => layer.Start + layer.Seconds);

    Layer[] Layers { get; init; }

    double? LoopSeconds { get; init; }

    public static SoundRecipe operator +(SoundRecipe a, SoundRecipe b) => Mix([a, b]);

    public static SoundRecipe operator *(SoundRecipe recipe, double gain) =>
        recipe with { Layers = [.. recipe.Layers.Select(layer => layer with { Gain = layer.Gain * gain })] };

    public static SoundRecipe Mix(IEnumerable<SoundRecipe> parts) => new([.. parts.SelectMany(part => part.Layers)]);

    /// <summary>The same sound, starting that much later.</summary>
    public SoundRecipe At(double seconds) =>
        this with { Layers = [.. Layers.Select(layer => layer with { Start = layer.Start + seconds })] };

    public SoundRecipe Times(int count, double every) => Mix(Enumerable.Range(0, count).Select(i => At(i * every)));

    /// <summary>Makes the volume flutter, <paramref name="rate"/> times a second; a depth of 1 chops the sound up.</summary>
    public SoundRecipe Flutter(double rate, double depth = 0.7) => new(Seconds, (samples, random) =>
    {
        AddTo(samples, random);
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= (float)(1 - depth * (0.5 - 0.5 * Math.Cos(Math.Tau * rate * i / Rate)));
    });

    /// <summary>
    /// Closes the sound to a ring: what passes the end comes in again at the start, so that it loops without a seam.
    /// </summary>
    public SoundRecipe Loop(double seconds, Loudness loudness = Loudness.Quiet) =>
        this with { LoopSeconds = seconds, Loudness = loudness };

    /// <summary>The same sound for as long as one likes: overlapping copies that close to a ring.</summary>
    public SoundRecipe Hold()
    {
        const int copies = 8, atOnce = 4;
        double every = Seconds / atOnce;
        return Times(copies, every).Loop(copies * every);
    }

    public SoundRecipe Level(Loudness loudness) => this with { Loudness = loudness };

    public SoundClip ToClip(string name) => new(name, (float)Seconds, Render)
    {
        PitchSpread = PitchSpread,
        Hold = IsLoop ? null : () => Hold().ToClip(name),
    };

    public SoundSamples Render()
    {
        var samples = new float[FramesIn(Seconds)];
        AddTo(samples, new Random(Layers.Length));
        return Mastering.Finish(samples, Loudness, IsLoop);
    }

    static int FramesIn(double seconds) => (int)Math.Round(seconds * Rate);

    void AddTo(Span<float> mix, Random random)
    {
        var buffer = new float[FramesIn(Layers.Max(layer => layer.Seconds))];
        foreach (var layer in Layers)
        {
            var samples = buffer.AsSpan(0, FramesIn(layer.Seconds));
            samples.Clear();
            layer.Generate(samples, random);

            int at = FramesIn(layer.Start) % mix.Length;
            foreach (float sample in samples)
            {
                mix[at] += sample * (float)layer.Gain;
                at = at + 1 == mix.Length ? 0 : at + 1;
            }
        }
    }
}
