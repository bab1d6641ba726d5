namespace Kelu.Game;

/// <summary>
/// The one owner of all playback: music, sound effects and Kelu's voice, played by identifier on a fixed set of channels.
/// It sits on the main object, which calls <see cref="Run"/> once a frame. Before <see cref="Initialize"/> it plays nothing.
/// </summary>
public sealed partial class SoundManager : Component
{
    const bool _DEBUG_LOG = true;
    const bool _DEBUG_WARNING = true;

    static bool isLoad;
    static bool m_PauseAll;
    static Sounds? m_AudioListener;

    bool _ownsChannels;

    /// <summary>False while the window is minimised or has lost the focus.</summary>
    public static bool m_Active { get; private set; } = true;

    public static int m_AddNum { get; private set; }

    public static bool isCreateSoundManager() => isLoad;

    public void Initialize()
    {
        if (isLoad) return;
        var holder = Object.AddChild("SoundManager");
        m_AddNum = 0;
        BGMsource = AddSources(holder, MAX_BGM);
        SEsource = AddSources(holder, MAX_SE);
        VOICEsource = AddSources(holder, MAX_VOICE);
        SEmanage = Array.ConvertAll(SEsource, _ => new _MNG());
        VOICEmanage = Array.ConvertAll(VOICEsource, _ => new _MNG());
        ForgetMusic();
        SEclip.Clear();
        VOICEclip.Clear();
        m_AudioListener = Sounds.Current;
        m_fMasterVolume_Se = m_fMasterVolume_BGM = DefaultMasterVolume;
        m_bMasterMute_Se = m_bMasterMute_BGM = false;
        isLoad = _ownsChannels = true;
    }

    public void Run()
    {
        bool timeStands = Time.Delta == 0;
        if (!isLoad || (timeStands && !m_PauseAll)) return;
        for (int idx = 0; idx < MAX_BGM && !timeStands; idx++) fadeBGM(idx);
        RunChannels(SEmanage, 0, seClear, fadeSE);
        RunChannels(VOICEmanage, 1, voiceClear, fadeVOICE);
        PraiseSound.Run();
    }

    /// <summary>Holds everything that is playing. Sounds started afterwards play as usual.</summary>
    public static void pauseSoundAll()
    {
        m_PauseAll = true;
        pauseBGM();
        pauseSeAll();
        pauseVoiceAll();
    }

    public static void resumeSoundAll()
    {
        m_PauseAll = false;
        resumeBGM();
        resumeSeAll();
        resumeVoiceAll();
    }

    /// <summary>Stops and forgets all sound effects and voices, for a change of scene. The music goes on.</summary>
    public static void qzClearSoundHeap()
    {
        stopSeAll();
        stopVoiceAll();
        UnloadAll();
    }

    /// <summary>A mini-game begins. Its sounds are loaded one by one, so there is nothing to do.</summary>
    public static void LoadMG() { }

    public static void UnloadMG() => UnloadAll();

    // A second main object destroys itself on sight, and must not take the first one's channels with it.
    protected override void OnDestroyed() => isLoad &= !_ownsChannels;

    protected override void OnPauseChanged(bool isPaused) => onoff(isPaused);

    protected override void OnFocusChanged(bool hasFocus)
    {
        onoff(!hasFocus);
        if (hasFocus) qzDisableNaviUI.DisableNavUI();
    }

    static void onoff(bool flg) => m_Active = !flg;

    static void UnloadAll()
    {
        if (!isLoad) return;
        Unload(SEclip, SEmanage);
        Unload(VOICEclip, VOICEmanage);
    }

    static SoundSource[] AddSources(SceneObject holder, int count) =>
        [.. Enumerable.Range(0, count).Select(_ => holder.Add<SoundSource>())];
}
