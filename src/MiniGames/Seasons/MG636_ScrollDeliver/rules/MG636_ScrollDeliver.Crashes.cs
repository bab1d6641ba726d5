/*
 * Turns contacts into penalties and sends bullets down the road. CheckContact asks the player for
 * a contact and either takes points or starts a crash; m_bFailed then holds back contacts and new
 * bullets until the player's IsFailed clears. RunBullets moves the current bullet, which sets the
 * HasReachedHands that CheckContact reads. A crash slows the road and lengthens the wait between
 * bullets, which HurryBullets shortens.
 */
namespace Kelu.MiniGames.MG636;

// What the hands run into: a cone costs points; anything else stops the road until they have recovered.
sealed partial class MG636_ScrollDeliver
{
    const int ConePoints = -800;
    const float BULLET_MAKE_FRAME = 600, BULLET_MAKE_FRAME_MIN = 120, MAX_SPD_NUM = 15, FasterThanRoad = 0.5f;
    const float SmokeScale = 3;

    MG636_ScrollDeliver_Bullet? _bullet;
    SceneObject? _smoke;
    float m_fBulletMakeCnt, m_fBulletMakeFrame = BULLET_MAKE_FRAME;
    bool m_bFailed;

    /// <summary>What comes down the road by itself now.</summary>
    public MG636_ScrollDeliver_Bullet? Bullet => _bullet;

    public IEnumerable<MG636_ScrollDeliver_Object> Obstacles => m_tkMap.Things.Where(static thing => thing.Volume != null);

    void CheckContact()
    {
        if (m_bFailed)
        {
            if (!m_tkPlayer.IsFailed) Recover();
            return;
        }
        // Comes after the recovery above, so that a crash still being shown when time runs out can
        // release the road.
        if (HasTimeRunOut) return;
        var thing = m_tkPlayer.FindContact(m_tkMap.Things);
        if (thing != null)
        {
            SoundManager.playSEone(thing.Sounds.Blow);
            thing.SetStartEffect(m_tkPlayer.Place);
            if (thing is Cone) LosePoints();
            else Crash();
        }
        else if (_bullet is { HasReachedHands: true } && !m_tkPlayer.IsFlashing)
        {
            SoundManager.playSEone(_bullet.Blow);
            _bullet.Answer();
            Crash();
        }
    }

    void LosePoints()
    {
        MG_NumberScore.AddScore(ConePoints);
        task_ChallengeCombo.ResetComboNum();
        MG_NumberScore.SetDeductionDisp(m_objMainParent2D, MGMaker.GetScreenPos(m_tkPlayer.Object), ConePoints);
        if (_smoke != null) qzParticle.SetScaleAll(qzParticle.Entry(_smoke, m_tkPlayer.Place, true), SmokeScale);
        Caption.Say(Tip.HitCone);
    }

    void Crash()
    {
        m_bFailed = true;
        SetScrollStop(true);
        task_ChallengeCombo.ResetComboNum();
        // Takes away half of the speed above the minimum: 2.5 becomes 1.5.
        m_tkMap.m_fSpeed -= (m_tkMap.m_fSpeed - MG636_ScrollDeliver_Map.SCROLL_SPD_MIN) / 2;
        // Goes halfway back to the longest wait: 120 becomes 360.
        m_fBulletMakeFrame += (BULLET_MAKE_FRAME - m_fBulletMakeFrame) / 2;
        m_tkPlayer.Fail();
        Caption.Say(Tip.Crashed);
    }

    void Recover()
    {
        m_bFailed = false;
        SetScrollStop(false);
    }

    /// <summary>
    /// Each call takes off 32 frames, (600 - 120) / 15, so fifteen calls lead from the longest wait
    /// to the shortest.
    /// </summary>
    void HurryBullets() => m_fBulletMakeFrame =
        MathF.Max(m_fBulletMakeFrame - (BULLET_MAKE_FRAME - BULLET_MAKE_FRAME_MIN) / MAX_SPD_NUM, BULLET_MAKE_FRAME_MIN);

    void RunBullets()
    {
        if (_bullet != null)
        {
            _bullet.Run(m_tkPlayer);
            // Its own OnUpdate carries it on and destroys it; letting go of it here lets the wait
            // for the next one begin.
            if (_bullet.IsEnd) _bullet = null;
        }
        else if (!m_bFailed && FrameCounter.Reaches(ref m_fBulletMakeCnt, m_fBulletMakeFrame))
        {
            _bullet = MG636_ScrollDeliver_Bullet.Entry(
                Object, MGMaker.GetRand(2) == 1, m_tkPlayer, Panels, m_tkMap.m_fSpeed + FasterThanRoad, m_tkMap.m_fSpeed);
        }
    }
}
