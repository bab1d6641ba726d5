/*
 * Rattles the bells and legs and repeats a tick, by the share of time that Count passes to Alarm.
 * allReset silences and stills everything when the timer leaves its run.
 */
namespace Kelu.Game;

// Ticks, bell and legs.
public partial class keluTimer
{
    const SE TIMER_SE = SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END2, LAST_SE = SE.KELU4_MG701_SHOKKI;

    /// <summary>Seconds between two ticks.</summary>
    const float SE_CNT = 0.1f;

    const float BellFrom = 0.5f, LegsFrom = 0.75f, LegSpeed = 2;

    SE? _tick;
    float _sinceTick;

    static void Move(SceneObject part, float speed)
    {
        var animator = part.Get<Animator>()!;
        // Leaving early when nothing changes means that the pose is reset only once, as the part
        // comes to rest.
        if (animator.Speed == speed) return;
        animator.Speed = speed;
        if (speed == 0) qzModelAnim_Mecanim.SetReset(animator, 0);
    }

    void Alarm(float share)
    {
        Move(m_pBell, share >= BellFrom ? 1 : 0);
        Move(m_pLeg, share >= LegsFrom ? LegSpeed : 0);

        var tick = share >= LegsFrom ? LAST_SE : TIMER_SE;
        // A different sound starts at once, and so does the first, since _tick is null then. The
        // same one waits until SE_CNT has passed.
        if (tick == _tick && (_sinceTick += Time.Delta) < SE_CNT) return;
        StopTicking();
        (_tick, _sinceTick) = (tick, 0);
        if (tick == LAST_SE) SoundManager.playSE(tick, vol: 0.5f);
        else SoundManager.playSE(tick, pitch: 2);
    }

    void StopTicking()
    {
        if (_tick is { } tick) SoundManager.stopSE(tick);
        _tick = null;
    }

    void allReset()
    {
        StopTicking();
        Move(m_pBell, 0);
        Move(m_pLeg, 0);
    }
}
