/*
 * Measures rendered effects, voice lines and tunes instead of trusting an ear: loudness, peak,
 * brightness, length and the join where a loop closes. Effects are rendered from their recipes
 * once, in parallel, and shared by the tests through a Lazy. Decibels, Loudest, Brightness and
 * AssertSeamless do the measuring on 16-bit samples. Limits are decibels relative to full scale,
 * hertz or seconds. Clips loaded through qzFileIO are compared only by their length.
 */
namespace Kelu.Tests;

/// <summary>Listens to every sound by measuring it.</summary>
[Trait("Speed", "Slow")]
public sealed class SoundQualityTests : GameTest
{
    const int Rate = SoundSamples.UsualRate;

    static readonly Lazy<Dictionary<SE, short[]>> Effects = new(() =>
        Enum.GetValues<SE>().Where(se => se < SE.SE_MAX).AsParallel()
            .ToDictionary(se => se, se => SoundEffects.RecipeOf(se).Render().Data));

    /// <summary>
    /// Takes the mean power against full scale, so a steady 16384 gives 10 * log10(0.25), about -6.
    /// Pure silence gives minus infinity and falls out of any range.
    /// </summary>
    static double Decibels(IEnumerable<short> samples) =>
        10 * Math.Log10(samples.Average(sample => Math.Pow(sample / 32768.0, 2)));

    /// <summary>
    /// Goes by the loudest window of 1/40 second, so that a short knock isn't made quiet by the
    /// silence after it.
    /// </summary>
    static double Loudest(short[] samples) => samples.Chunk(Rate / 40).Max(Decibels);

    /// <summary>The pitch around which the energy lies, from how fast the wave moves.</summary>
    static double Brightness(short[] samples) =>
        Math.Sqrt(Steps(samples).Sum(step => step * step) / samples.Sum(sample => (double)sample * sample)) * Rate / Math.Tau;

    /// <summary>
    /// Gives one value fewer than there are samples. Brightness divides their energy by that of the
    /// wave: a low sine of frequency f moves by about Tau * f / Rate of its amplitude per sample,
    /// which leads back to f. The values are doubles because the square of a large step would
    /// overflow an int.
    /// </summary>
    static IEnumerable<double> Steps(short[] samples) => samples.Zip(samples.Skip(1), (a, b) => Math.Abs((double)b - a));

    static void AssertSeamless(short[] samples)
    {
        // Puts the end before the beginning, as a loop plays them, so step 499 is the jump across
        // the seam. At least 500 samples are needed.
        short[] around = [.. samples[^500..], .. samples[..500]];
        double[] steps = [.. Steps(around)];
        // The seam may be half as steep again as the steepest step near it, plus 50 for quiet
        // sounds: with 200 elsewhere, up to 350 passes.
        Assert.True(steps[499] <= 1.5 * steps.Where((_, i) => i != 499).Max() + 50, "It clicks at the seam.");
    }

    [Fact]
    public void EveryEffectIsAudibleUnclippedAndItsOwn()
    {
        Assert.All(Effects.Value, effect =>
        {
            var recipe = SoundEffects.RecipeOf(effect.Key);
            Assert.InRange(Loudest(effect.Value) - (int)recipe.Loudness, -5, 7);
            // The cast to int is needed because Math.Abs throws for the lowest short, -32768.
            Assert.InRange(effect.Value.Max(sample => Math.Abs((int)sample)), 1500, 30000);
            Assert.InRange(Brightness(effect.Value), 250, 8000);
            var clip = qzFileIO.Load<SoundClip>(SoundManagerTable.seFolder + effect.Key)!;
            Assert.Equal(clip.Seconds, (double)effect.Value.Length / Rate, 0.001);
        });
        // Two effects count as the same if their first 1500 samples and their length agree. A
        // sound shorter than that would throw here.
        Assert.Equal(260,
            Effects.Value.Values.Select(samples => string.Join(',', samples[..1500]) + samples.Length).Distinct().Count());
    }

    [Fact]
    public void LoopsCloseWithoutASeamAndTheRestEndsInSilence() => Assert.All(Effects.Value, effect =>
    {
        bool loops = SoundEffects.RecipeOf(effect.Key).IsLoop;
        // Whatever has LOOP in its name must be a loop, but a loop may have another name.
        Assert.True(loops || !effect.Key.ToString().Contains("LOOP"));
        if (loops) AssertSeamless(effect.Value);
        else Assert.InRange(effect.Value[^1], -150, 150);
    });

    [Theory]
    [InlineData(SE.KELU4_MG308_BUSYU)]
    [InlineData(SE.SE_KYOTSU_IRERU_MIZU)]
    [InlineData(SE.SE_KYOTSU_WINE_SOSOGU)]
    [InlineData(SE.SE_CREAM_IRERU_ONE)]
    [InlineData(SE.SE_NAGASHIIRERU_NENDO_AFURERU)]
    public void ASoundThatIsHeldDoesNotPulse(SE se)
    {
        short[] held = SoundEffects.RecipeOf(se).Hold().Render().Data;
        // The last piece of 1/20 second may be incomplete, so it isn't compared.
        double[] levels = [.. held.Chunk(Rate / 20).SkipLast(1).Select(Decibels)];
        Assert.InRange(levels.Max() - levels.Min(), 0, 12);
        AssertSeamless(held);
    }

    [Theory]
    [InlineData(SE.SE_KYOTSU_YAKU_LOOP_CHU, 3500, 7000)]
    [InlineData(SE.SE_KYOTSU_LOOP_NIRU_CHU, 400, 1400)]
    [InlineData(SE.SE_WD1_MG524_SUBAKO_BIRD, 2800, 4200)]
    [InlineData(SE.SE_IKA_MAMORU_CAT, 700, 2200)]
    [InlineData(SE.SE_WD1_MG519_HACHI, 400, 1100)]
    [InlineData(SE.SE_PAN_KIJI_TATAKU, 250, 1200)]
    public void EachLiesWhereTheRealThingDoes(SE se, double lowest, double highest) =>
        Assert.InRange(Brightness(Effects.Value[se]), lowest, highest);

    [Theory]
    [InlineData(SE.SE_KYOTSU_YAKU_LOOP_JYAKU, SE.SE_KYOTSU_YAKU_LOOP_CHU, SE.SE_KYOTSU_YAKU_LOOP_KYOU)]
    [InlineData(SE.SE_KYOTSU_LOOP_NIRU_JYAKU, SE.SE_KYOTSU_LOOP_NIRU_CHU, SE.SE_KYOTSU_LOOP_NIRU_KYOU)]
    public void MoreHeatIsClearlyLouder(SE low, SE middle, SE high)
    {
        // Three decibels are about twice the power, averaged over the whole clip.
        Assert.InRange(Decibels(Effects.Value[middle]) - Decibels(Effects.Value[low]), 3, 10);
        Assert.InRange(Decibels(Effects.Value[high]) - Decibels(Effects.Value[middle]), 3, 10);
    }

    [Fact]
    public void KeluHasEveryLineInEveryVoiceLanguage()
    {
        foreach (string suffix in new[] { "_jp", "_us", "_fr", "_ge", "_it", "_sp", "_kr" })
        {
            for (VOICE voice = 0; voice < VOICE.MAX; voice++)
            {
                Assert.InRange(qzFileIO.Load<SoundClip>($"{SoundManagerTable.voiceFolder}{voice}{suffix}")!.Seconds, 0.4, 1.4);
                Assert.InRange(Loudest(KeluLines.RecipeOf(voice, suffix).Render().Data), -18, -12);
            }
        }
    }

    [Fact]
    public void TheTunesAreLongEvenAndSeamless() => Assert.All(SoundManagerTable.BGMfile[..^1], name =>
    {
        // The tune holds only a stretch of its frames in Data, from First up to End. The loop
        // below moves that stretch on when it has run past it, and takes the first channel of each
        // frame, hence the index counted from First and multiplied by Channels.
        var music = new Tune(AssetFiles.ReadBytes($"music/{name}.ogg")!);
        var left = new short[music.Frames];
        for (int frame = 0; frame < left.Length; frame++)
        {
            if (frame >= music.End) music.MoveTo(frame);
            left[frame] = music.Data[(frame - music.First) * music.Channels];
        }

        Assert.Equal((double)music.Frames / Rate, qzFileIO.Load<SoundClip>(SoundManagerTable.bgmFolder + name)!.Seconds, 0.01);
        // This is a division of whole numbers, so anything below 91 seconds still passes.
        Assert.InRange(music.Frames / Rate, 60, 90);
        Assert.All(left.Chunk(4 * Rate).SkipLast(1), piece => Assert.InRange(Decibels(piece), -32, -22));
        AssertSeamless(left);
    });
}
