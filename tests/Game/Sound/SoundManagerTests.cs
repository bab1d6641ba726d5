/*
 * Drives a SoundManager frame by frame and reads the result from its SoundSource components. The
 * constructor builds a "Main" object whose Driver calls Run on each update, without which fades,
 * delays and waits would not advance. The sources are taken in tree order: music first, then the
 * effect channels, then voices. Tests start sounds through the static methods, let time pass with
 * Hand, and compare volumes, positions and channel numbers. Several compare Time.Now with a
 * length, which relies on the clock starting at zero for each test.
 */
using static Kelu.Game.SoundManager;

namespace Kelu.Tests;

public sealed class SoundManagerTests : GameTest
{
    const SE Click = SE.MENU_TOUCH;
    const SE Frying = SE.SE_KYOTSU_YAKU_LOOP_CHU;

    readonly List<SoundSource> _sources;

    public SoundManagerTests()
    {
        var main = new SceneObject("Main");
        main.Add<SoundManager>().Initialize();
        main.Add<Driver>();
        _sources = main.GetAllInTree<SoundSource>();
    }

    sealed class Driver : Component
    {
        protected override void OnUpdate() => Object.Get<SoundManager>()!.Run();
    }

    /// <summary>
    /// Index 0 is the first effect channel, since the music sources stand before it. MAX_SE as
    /// index goes one past the last effect and reaches the first voice source.
    /// </summary>
    SoundSource Channel(int index) => _sources[MAX_BGM + index];

    [Fact]
    public void TheTablesNameTheFiles()
    {
        // Effects have the numbers 0 to 259, and 260 is the closing entry of the table.
        Assert.Equal(["KELU4_MG300_BIRI", "MGCOM_SUCCESS", "SE_IKA_MAMORU_CAT", "end"],
            new[] { 0, 224, 259, 260 }.Select(SoundManagerTable.getSE));
        Assert.Matches("^VOICE_02_..$", SoundManagerTable.getVOICE(0));
    }

    [Fact]
    public void TakesTheLowestFreeChannelAndNeverABusyOne()
    {
        // Loops fill every channel but 3, which gets a sound that ends. ToList makes the calls run
        // exactly once, before the comparison. The next call then finds nothing free and gives -1,
        // and after ten seconds 3 is the only channel to have come free.
        Assert.Equal(Enumerable.Range(0, 10),
            Enumerable.Range(0, 10).Select(i => i == 3 ? playSE(Click) : playLoopSE(Frying)).ToList());
        Assert.Equal(-1, playSE(Click));
        AssertLogged("no se source");
        Hand.Wait(10);
        Assert.Equal(3, playSE(Click));
    }

    [Fact]
    public void SingleCopiesRestartOrAreLeftAlone()
    {
        playSE(Frying);
        playSE(Frying);
        // Two copies now run in channels 0 and 1. playSEoneShot refuses while one is heard,
        // whereas playSEone stops them all and starts again in the lowest channel.
        Assert.Equal(-1, playSEoneShot(Frying));
        Assert.Equal(0, playSEone(Frying));
        Assert.False(Channel(1).IsPlaying);
    }

    [Fact]
    public void OfAllThatPraisesAnActionOnlyTheHighestIsHeard()
    {
        // Stars owns the last flag, as the second half shows, so its silence here proves that
        // being called last doesn't win. Hearts, two frames later, still comes too soon to be
        // heard, but after another 0.1 seconds a new praise sounds beside the old one.
        foreach (var praise in new[] { Praise.Hearts, Praise.Excellent, Praise.Stars }) PraiseSound.Play(praise);
        Hand.Frames(2);
        PraiseSound.Play(Praise.Hearts);
        Hand.Frames(2);
        Assert.Equal((true, false, false), Heard());

        Hand.Wait(0.1f);
        PraiseSound.Play(Praise.Stars);
        Hand.Frames(2);
        Assert.Equal((true, false, true), Heard());

        static (bool, bool, bool) Heard() =>
            (IsPlay(SE.MGCOM_SUCCESS), IsPlay(SE.SE_JYOUCHU_MARU_HYOUJI), IsPlay(SE.SE_JYOUCHU_DEKITA_HYOUJI));
    }

    [Theory]
    [InlineData(1, 0.5)]
    [InlineData(0.4, 0.2)]
    public void AFadeTakesItsLengthTimesTheVolume(float volume, float seconds)
    {
        playLoopSE(Frying, volume);
        stopSE(Frying, 0.5f);
        Hand.Wait(seconds / 2);
        // The factor 0.75 is the master volume at the start. With volume 0.4 the fade lasts 0.5 *
        // 0.4 = 0.2 seconds, and after 0.1 seconds the source stands at 0.75 * 0.4 / 2 = 0.15.
        Assert.Equal(0.75 * volume / 2, Channel(0).Volume, 0.02);
        Hand.WaitUntil(() => !IsPlay(Frying));
        Assert.Equal(seconds, Time.Now, 0.04);
    }

    [Fact]
    public void AMutedOrDelayedSoundHoldsItsChannelForItsTime()
    {
        SetMasterMute_Se(true);
        playSE(Frying, false, 1, pitch: 9, delay: 0.5f);
        Assert.Equal(0, Channel(0).Volume);
        Hand.WaitUntil(() => !IsPlay(Frying));
        // The clip lasts 4 seconds and the pitch of 9 is held to 2, so the channel is busy for 0.5
        // + 2 = 2.5 seconds. At an unlimited pitch it would be free after about 0.94.
        Assert.Equal(0.5 + 4 / 2.0, Time.Now, 0.04);
    }

    [Fact]
    public void AVoiceCountsAsPlayingWhileItWaits()
    {
        playVOICEWait(VOICE.VOICE_02, 30);
        Hand.Frames(29);
        Assert.True(keluSound.KeluIsVoicePlay());
        Assert.Equal(0, Channel(MAX_SE).Position);
        Hand.Frames(6);
        Assert.True(Channel(MAX_SE).Position > 0);

        keluSound.KeluVoiceStop(VOICE.VOICE_02);
        Hand.Frames(11);
        Assert.False(IsPlayVOICE());
    }

    [Fact]
    public void ThePauseHoldsOldSoundsAndLetsNewOnesEnd()
    {
        playBGM(BGM.MENU, 0.5f);
        playSE(Frying);
        Hand.Wait(1);
        pauseSoundAll();
        Time.Scale = 0;
        playSE(Click);
        Hand.Wait(9);
        // Hand.Wait goes on although Time.Scale is 0. In these nine seconds the 4-second Frying
        // would have ended if it weren't held, and it still counts as playing. Click began after
        // the pause and runs out.
        Assert.Equal((true, false, 0), (IsPlay(Frying), IsPlay(Click), _sources[0].Volume));

        resumeSoundAll();
        Assert.Equal((true, 0.75f), (Channel(0).IsPlaying, _sources[0].Volume));
        Assert.Equal(1, Channel(0).Position, 0.02);
    }

    [Fact]
    public void NewMusicStartsAtOnceWhileTheOldFades()
    {
        playBGM(BGM.MENU);
        Hand.Wait(1);
        playBGM(BGM.MENU);
        // Asking for the music that already plays doesn't restart it, so the position is still at
        // one second.
        Assert.Equal(1, _sources[0].Position, 0.02);

        playBGM(BGM.TITLE);
        Assert.Equal((true, 0.75f), (_sources[1].IsPlaying, _sources[1].Volume));
        Hand.WaitUntil(() => !_sources[0].IsPlaying);
        // TITLE came at one second, so the old music took about 0.65 seconds to fade.
        Assert.Equal(1.65, Time.Now, 0.05);

        stopBGM();
        playBGM(BGM.TITLE);
        // After stopBGM the same music does start again from zero. It must also outlast the 100
        // seconds below, which are longer than a tune, so it has to loop.
        Assert.Equal(0, _sources[1].Position);
        Hand.Wait(100);
        Assert.Equal((false, true), (_sources[0].IsPlaying, _sources[1].IsPlaying));
    }

    [Fact]
    public void AChangeOfSceneLeavesOnlyTheMusic()
    {
        playBGM(BGM.MENU);
        playLoopSE(Frying);
        playVOICE(VOICE.VOICE_03);
        qzClearSoundHeap();
        Assert.Equal([_sources[0]], _sources.Where(source => source.IsPlaying));
    }

    [Fact]
    public void AForgottenLoopDoesNotRunForEver()
    {
        playLoopSE(Frying);
        UnloadMG();
        // UnloadMG doesn't cut the loop off but lets it finish its round, which ends after the 4
        // seconds of the clip.
        Assert.True(Channel(0).IsPlaying);
        Hand.Wait(4.1f);
        Assert.False(Channel(0).IsPlaying);
    }

    [Fact]
    public void UnknownIdentifiersAndAMissingManagerPlayNothing()
    {
        Assert.All([playSE(SE.SE_NONE), playSEone(SE.SE_MAX), loadSE((SE)(-1)), playVOICE(VOICE.MAX), loadBGM(BGM.MAX)], result =>
            Assert.Equal(-1, result));
        // Destroying a surplus manager must leave the first one registered.
        new SceneObject("Second").Add<SoundManager>().Object.DestroyAtOnce();
        Assert.True(isCreateSoundManager());

        Scenes.Find("Main")!.DestroyAtOnce();
        Assert.Equal((-1, false), (playSE(Click), IsPlayVOICE()));
    }

    [Fact]
    public void TheMastersComeBackFromTheSave()
    {
        keluGameInfo.setKeluDefData();
        SetBGMVolume(0.2f);
        SetMasterMute_Se(true);
        SaveMasterVolumeToSaveData();
        SetBGMVolume(1);
        SetMasterMute_Se(false);

        playBGM(BGM.TITLE);
        var music = Scenes.FindAll<SoundSource>().Find(static source => source.IsPlaying)!;
        _MainSystem.ReloadApplication();
        Assert.Equal(0.2f, music.Volume, 0.01f);
        // Volumes are saved in steps of 1/255: 0.2 becomes 51, and the untouched 0.75 becomes 191
        // (from 191.25). The source was found before the reload, so its volume shows that running
        // music follows the restored master.
        Assert.Equal((191 / 255f, 51 / 255f), (GetMasterVolume_Se(), GetMasterVolume_BGM()));
        Assert.Equal((true, false), (GetMasterMute_Se(), GetMasterMute_BGM()));
    }

    [Fact]
    public void TheGalleryPlaysWhatIsTapped()
    {
        Scenes.Open("Gallery_Sounds");
        Hand.Frames(2);
        Hand.Tap("TITLE");
        Hand.Tap("Back");
        Hand.Tap("SE_IKA_MAMORU_CAT");
        Assert.Equal((BGM.TITLE, true), (m_NowBGM, IsPlay(SE.SE_IKA_MAMORU_CAT)));
    }
}
