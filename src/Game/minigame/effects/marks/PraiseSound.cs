namespace Kelu.Game;

/// <summary>What praises an action, from the plainest to the highest.</summary>
public enum Praise { Stars, Hearts, Excellent }

/// <summary>
/// The sound of success. Stars, hearts and a word often praise the same action: then only the highest of them is heard.
/// </summary>
public static class PraiseSound
{
    /// <summary>What appears within so many seconds belongs to the same action.</summary>
    const float Together = 0.1f;

    /// <summary>
    /// In seconds. The next praise takes over from one that still rings, so that quick play keeps channels free.
    /// </summary>
    const float Handover = 0.1f;

    static Praise? s_next;
    static float s_restUntil;

    public static void Load(Praise praise)
    {
        foreach (var (sound, _, _) in PartsOf(praise)) SoundManager.loadSE(sound);
    }

    /// <summary>It begins in the next frame, when all praise of this one is known.</summary>
    public static void Play(Praise praise)
    {
        if (Time.Now >= s_restUntil && !(s_next > praise)) s_next = praise;
    }

    internal static void Run()
    {
        if (s_next is not { } praise) return;
        (s_next, s_restUntil) = (null, Time.Now + Together);
        for (var other = Praise.Stars; other <= Praise.Excellent; other++)
        {
            if (other == praise) continue;
            foreach (var (sound, _, _) in PartsOf(other)) SoundManager.stopSE(sound, Handover);
        }
        foreach (var (sound, volume, pitch) in PartsOf(praise))
            if (SoundManager.HasFreeChannel) SoundManager.playSEone(sound, vol: volume, pitch: pitch);
    }

    static (SE Sound, float Volume, float Pitch)[] PartsOf(Praise praise) => praise switch
    {
        Praise.Excellent => [(SE.MGCOM_SUCCESS, 1, 1)],
        Praise.Hearts => [(SE.SE_JYOUCHU_DEKITA_HYOUJI_2, 0.65f, 1.3f), (SE.SE_JYOUCHU_MARU_HYOUJI, 0.5f, 1)],
        _ => [(SE.SE_JYOUCHU_DEKITA_HYOUJI, 1, 1)],
    };
}
