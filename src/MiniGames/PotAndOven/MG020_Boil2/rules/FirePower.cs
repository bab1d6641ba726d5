using static Kelu.Game._EFF_CONRO_POW_DEF;

namespace Kelu.MiniGames.MG020;

/// <summary>
/// The flame, which changes by itself: in each round every entry of the table comes once, in an order of its own.
/// </summary>
sealed class FirePower
{
    const float c_fFirePowerChgIntervalMin = 60, c_fFirePowerChgIntervalMax = 300;
    const int Swaps = 10;

    /// <summary>The stove's power, how much the food heats up in a frame, and how the pot sounds.</summary>
    static readonly (_EFF_CONRO_POW_DEF Power, float Rise, SE Sound)[] Powers =
    [
        (_EFF_CONRO_POW_MIN, 0.05f, SE.SE_KYOTSU_LOOP_NIRU_JYAKU), (_EFF_CONRO_POW_LOW, 0.08f, SE.SE_KYOTSU_LOOP_NIRU_JYAKU),
        (_EFF_CONRO_POW_MIDDLE, 0.08f, SE.SE_KYOTSU_LOOP_NIRU_CHU), (_EFF_CONRO_POW_HIGH, 0.14f, SE.SE_KYOTSU_LOOP_NIRU_CHU),
        (_EFF_CONRO_POW_MAXIMUM, 0.14f, SE.SE_KYOTSU_LOOP_NIRU_KYOU), (_EFF_CONRO_POW_LOW, 0.08f, SE.SE_KYOTSU_LOOP_NIRU_JYAKU),
        (_EFF_CONRO_POW_MIDDLE, 0.08f, SE.SE_KYOTSU_LOOP_NIRU_CHU),
    ];

    readonly int[] m_iFirePowerTbl = [.. Enumerable.Range(0, Powers.Length)];
    int m_iNowFirePower, m_iFirePowerChgCount;
    float m_fFirePowerChgCounter, m_fFirePowerChgInterval = c_fFirePowerChgIntervalMax;

    public FirePower() => Shuffle();

    /// <summary>How much the food heats up in a frame.</summary>
    public float Rise => Powers[m_iNowFirePower].Rise;

    /// <summary>Lights the stove as low as it goes.</summary>
    public void Light()
    {
        keluKitchen.Get_SwitchComponent()!.SetNowPowerDirect(Powers[0].Power);
        SoundManager.playSEoneShot(Powers[0].Sound, loop: true);
    }

    /// <summary>Counts a frame, and changes the flame when its time has come.</summary>
    public void Run()
    {
        if (!FrameCounter.Reaches(ref m_fFirePowerChgCounter, m_fFirePowerChgInterval)) return;

        Change(m_iFirePowerTbl[m_iFirePowerChgCount]);
        m_fFirePowerChgInterval = Chance.Range(c_fFirePowerChgIntervalMin, c_fFirePowerChgIntervalMax);
        if (++m_iFirePowerChgCount < Powers.Length) return;

        m_iFirePowerChgCount = 0;
        Shuffle();
        if (m_iFirePowerTbl[0] == m_iNowFirePower) Swap(0, 1);
    }

    void Change(int next)
    {
        var (old, sound) = (Powers[m_iNowFirePower].Sound, Powers[next].Sound);
        if (sound != old)
        {
            SoundManager.stopSE(old);
            SoundManager.playLoopSE(sound);
        }

        m_iNowFirePower = next;
        keluKitchen.Get_SwitchComponent()!.SetNowPowerDirect(Powers[next].Power);
    }

    void Shuffle()
    {
        for (int i = 0; i < Swaps; i++) Swap(Chance.Range(0, Powers.Length), Chance.Range(0, Powers.Length));
    }

    void Swap(int one, int other) =>
        (m_iFirePowerTbl[one], m_iFirePowerTbl[other]) = (m_iFirePowerTbl[other], m_iFirePowerTbl[one]);
}
