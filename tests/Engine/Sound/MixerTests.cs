/*
 * Plays sounds through a Mixer with no real device and checks the numbers that come out. NewSource
 * prepares a clip of one constant level and makes the test's mixer the current one; Listen then
 * alternates a game frame with a call of Mix and keeps the left channel. Because the level is
 * constant, the count of samples near it measures how long a sound lasted, and their height
 * measures its volume. A test that calls Mix without a frame, or lets frames pass without Mix,
 * puts the device and the game clock out of step on purpose.
 */
namespace Kelu.Tests;

public sealed class MixerTests : GameTest
{
    /// <summary>
    /// Output frames in a sixtieth of a second, so one buffer covers one game frame in Listen.
    /// </summary>
    const int FramesInStep = Mixer.Rate / 60;
    const float Level = 0.1f;

    readonly Mixer _mixer = new();

    /// <summary>A source with a clip that holds its level for a tenth of a second.</summary>
    SoundSource NewSource(bool loop = false, float level = Level)
    {
        // 4410 samples for 0.1 seconds means 44100 a second. The tests count 4800 samples for the
        // same tenth of a second, so the mixer has to convert the rate.
        var clip = new SoundClip("Level", 0.1f, () => new([.. Enumerable.Repeat((short)(level * short.MaxValue), 4410)]));
        Sounds.Current.Mixer = _mixer;
        // Waiting here has the samples ready before the test plays them. Otherwise the first
        // buffers could be silent and the counts would come out short.
        _mixer.Prepare(clip).Wait();
        return new SceneObject("Speaker").Add(new SoundSource { Clip = clip, Loop = loop });
    }

    /// <summary>Runs frames with the device in step, and returns what the left loudspeaker played.</summary>
    List<float> Listen(int frames)
    {
        var heard = new List<float>();
        // Left and right samples alternate, so a buffer has two floats per frame and the left ones
        // sit at the even indexes.
        var buffer = new float[2 * FramesInStep];
        for (int frame = 0; frame < frames; frame++)
        {
            // The frame runs before the mixing, so that a Play or Pause made just before can take
            // effect in this buffer.
            Hand.Frames();
            _mixer.Mix(buffer);
            heard.AddRange(buffer.Where((_, i) => i % 2 == 0));
        }

        return heard;
    }

    [Fact]
    public void WithoutADeviceNoSampleIsMadeAndTimeIsKept()
    {
        var clip = new SoundClip("Never", 1, () => new([]));
        var source = new SceneObject("Speaker").Add(new SoundSource { Clip = clip, Pitch = 2 });
        source.Play(delay: 0.25f);
        Hand.WaitUntil(() => !source.IsPlaying);
        // One second at pitch 2 lasts 0.5 seconds, and the delay adds 0.25.
        Assert.Equal(0.75, Time.Now, 0.02);
        Assert.False(clip.IsPrepared);
    }

    [Theory]
    [InlineData(1, 4800)]
    [InlineData(2, 2400)]
    public void AClipIsHeardWholeAtItsPitchAndVolume(float pitch, int frames)
    {
        var source = NewSource();
        (source.Pitch, source.Volume, Sounds.Current.Volume) = (pitch, 0.5f, 0.5f);
        source.Play();
        // Two volumes of 0.5 leave a quarter of the level. Twelve frames are 0.2 seconds, twice
        // the clip's length, so its end falls inside what is heard. One sample more is allowed for
        // rounding.
        Assert.InRange(Listen(12).Count(sample => Math.Abs(sample - Level / 4) < 0.001), frames, frames + 1);
    }

    [Fact]
    public void ASoundThatFailsFallsSilentAndTheOthersGoOn()
    {
        var source = NewSource();
        // The first clip fails while its samples are made, the second while they are played.
        PlayBroken(static () => throw new InvalidOperationException());
        PlayBroken(static () => new Torn());
        source.Play();
        Assert.Equal(4800, Listen(12).Count(static sample => sample > Level / 2), 10d);
        AssertLogged("Broken");

        void PlayBroken(Func<SoundSamples> make)
        {
            var clip = new SoundClip("Broken", 1, make);
            // Wait rethrows the exception of a failed task, so this line also requires Prepare to
            // end normally when make throws.
            _mixer.Prepare(clip).Wait();
            new SceneObject("Broken").Add(new SoundSource { Clip = clip }).Play();
        }
    }

    [Fact]
    public void ADeviceThatLagsBehindTheClockStillPlaysTheEnd()
    {
        var source = NewSource();
        source.Play();
        // The game clock passes the end of the clip while the device has not asked for a single
        // buffer.
        Hand.WaitUntil(() => !source.IsPlaying);
        // Stopping a source that has already run out must not cut off the part that the device has
        // yet to play.
        source.Stop();
        Assert.InRange(Listen(12).Count(sample => sample > 0.9 * Level), 4800, 4801);
    }

    [Fact]
    public void LoopsHaveNoGapAndPausesAndStopsNoClick()
    {
        var source = NewSource(loop: true);
        source.Play();
        var heard = Listen(20);
        // Twenty frames are a third of a second, so the clip of 0.1 seconds comes round three
        // times. One silent sample at a seam would fail here.
        Assert.All(heard, sample => Assert.Equal(Level, sample, 0.001));

        foreach (var (act, level) in new (Action, float)[] { (source.Pause, 0),
            (source.Resume, Level), (source.Object.DestroyAtOnce, 0) })
        {
            act();
            // Two frames give a fade the time to end; the level is then read from the last sample.
            heard.AddRange(Listen(2));
            Assert.Equal(level, heard[^1], 0.001);
        }

        // Neighbours may differ by less than 0.01, so the way between 0.1 and 0 has to be spread
        // over more than ten samples.
        Assert.True(heard.Zip(heard.Skip(1)).All(pair => Math.Abs(pair.First - pair.Second) < 0.01));
    }

    [Fact]
    public void AMinimisedWindowIsSilentThoughItRunsNoFrames()
    {
        var heard = new float[2 * FramesInStep];
        NewSource(loop: true).Play();
        // This frame starts the loop. No other follows, so the silence must come from SetPaused
        // alone.
        Hand.Frames();
        foreach (var (isMinimised, level) in new[] { (false, Level), (true, 0), (false, Level) })
        {
            World.SetPaused(isMinimised);
            _mixer.Mix(heard);
            Assert.Equal(level, heard[^1], 0.001);
        }
    }

    [Fact]
    public void ALoopPlaysWhatItsClipHoldsOn()
    {
        // This source is never played; it lends its clip to the loop below.
        var held = NewSource(level: Level / 2).Clip!;
        var clip = new SoundClip("Dies away", 0.1f, () => new([.. new short[4410]])) { Hold = () => held };
        new SceneObject("Speaker").Add(new SoundSource { Clip = clip, Loop = true }).Play();
        // The silent clip is over after 0.1 seconds, so the last of twenty frames can be at this
        // level only if the held clip has taken over.
        Assert.Equal(Level / 2, Listen(20)[^1], 0.001);
    }

    [Fact]
    public void ACrowdOfSoundsNeitherClipsNorExhaustsTheVoices()
    {
        for (int i = 0; i < 60; i++) NewSource(level: 0.06f).Play();
        var heard = Listen(6);
        // Sixty sounds of 0.06 add up to 3.6, yet the peak must stay within 1.
        Assert.InRange(heard.Max(), 0.9, 1);
        Assert.InRange(heard[Mixer.Rate / 20], 0.5, 0.9);
        // Two seconds let the crowd end and the overall level recover, so that a new sound is at
        // its full level from its first sample.
        Listen(120);
        NewSource().Play();
        Assert.Equal(Level, Listen(1)[0], 0.001);
    }

    [Fact]
    public void HastyCopiesOfASoundDoNotPileUp()
    {
        var source = NewSource();
        float Loudest(int copies)
        {
            for (int i = 0; i < copies; i++) new SceneObject("Copy").Add(new SoundSource { Clip = source.Clip }).Play();
            return Listen(10).Max();
        }

        Assert.Equal(Level, Loudest(copies: 1), 0.001);
        // Four copies started together would add up to 4 times the level if they were simply
        // summed.
        Assert.InRange(Loudest(copies: 4), 2 * Level, 3 * Level);
    }

    [Fact]
    public void OnlyTheLatestEffectsKeepTheirSamples()
    {
        // The makers return no samples, so the mixer can judge size only by the stated seconds.
        // The clips that stay last 14 + 1 + 14 + 14 + 14 = 57 seconds, and the third clip would
        // make it 71.
        var clips = new[] { 14f, 1, 14, 14, 14, 14, 1, 14 }
            .Select((seconds, i) => new SoundClip($"Clip {i}", seconds, () => new([]))).ToList();
        // The short one is played again and again.
        clips[6] = clips[1];
        foreach (var clip in clips) _mixer.Prepare(clip);
        Assert.Equal([false, true, false], clips.Take(3).Select(clip => clip.IsPrepared));
        Assert.All(clips.Skip(3), clip => Assert.True(clip.IsPrepared));
    }

    [Fact]
    public void ATuneIsDecodedInPiecesThatFitTogether()
    {
        byte[] file = AssetFiles.ReadBytes("music/MGRESULT.ogg")!;
        using var reader = new NVorbis.VorbisReader(new MemoryStream(file));
        var whole = new float[reader.TotalSamples * reader.Channels];
        // A read may deliver fewer samples than asked for, so it is repeated until the array is
        // full.
        for (int read = 0; read < whole.Length;) read += reader.ReadSamples(whole.AsSpan(read));

        var tune = new Tune(file);
        // It is played faster than usual, and comes round.
        foreach (int frame in Enumerable.Range(0, 9000).Select(i => i * 3).Concat([tune.Frames - 2, 0, 1, 5000]))
        {
            // The tune holds a window from First up to but not including End, and is moved only
            // when the frame lies outside it.
            if (frame < tune.First || frame >= tune.End) tune.MoveTo(frame);
            // The frame and its successor are both compared, so the window must reach one frame
            // further than asked. That is why the jump near the end goes to Frames - 2.
            for (int i = 0; i < 2 * tune.Channels; i++)
            {
                float sample = tune.Data[(frame - tune.First) * tune.Channels + i] / (float)short.MaxValue;
                Assert.Equal(whole[frame * tune.Channels + i], sample, 0.0001);
            }
        }
    }

    /// <summary>
    /// Damage at the very start leaves nothing to decode, which gives no frames and a log entry.
    /// Damage further in keeps the frames, and moving across it must not throw.
    /// </summary>
    [Theory]
    [InlineData(0, 4000, true)]
    [InlineData(60000, 4000, false)]
    public async Task ADamagedTuneDoesNotStopTheDevice(int from, int length, bool isSilent)
    {
        byte[] file = AssetFiles.ReadBytes("music/MGRESULT.ogg")!;
        file.AsSpan(from, length).Fill(0x55);
        string path = Path.Combine(TemporaryFolder, "damaged.ogg");
        File.WriteAllBytes(path, file);

        var samples = await SoundClip.FromOgg(path).Prepare();
        for (int frame = 0; frame < samples.Frames; frame += 1000) samples.MoveTo(frame);
        Assert.Equal(isSilent, samples.Frames == 0);
        if (isSilent) AssertLogged("can't be played");
    }

    /// <summary>Samples that turn out to be damaged only when they are played.</summary>
    sealed class Torn() : SoundSamples(new short[4])
    {
        /// <summary>
        /// With an end of 0 no frame lies inside the window, so playing has to call MoveTo, which
        /// throws.
        /// </summary>
        internal override int End => 0;

        internal override void MoveTo(int frame) => throw new InvalidDataException();
    }
}
