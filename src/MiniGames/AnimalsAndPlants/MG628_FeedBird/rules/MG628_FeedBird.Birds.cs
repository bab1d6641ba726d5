/*
 * Keeps up to three birds at the houses. Each turn is locked, free or used: SetBirds puts a bird
 * into a random free house for each free turn, and ReleaseBirds frees turn and house once a bird
 * has finished. Feeding opens the second and third turn. A house is in m_iRandList exactly while
 * no bird is settled there, so Settle and ReleaseBirds must keep both in step.
 */
namespace Kelu.MiniGames.MG628;

// Who comes when, and to which house.
sealed partial class MG628_FeedBird
{
    const float F_SCA_PARTICLE = 1.3f;

    static readonly Vector3 PuffOffset = new(0, 6, 8);

    /// <summary>The houses that are free for another bird.</summary>
    readonly List<MG628_FeedBird_House> m_iRandList = [];

    /// <summary>The three turns: with each, one bird can be there at a time.</summary>
    readonly MG628_BIRD_STATE[] m_eBirdState =
        [MG628_BIRD_STATE.IS_NONE, MG628_BIRD_STATE.IS_LOCKED, MG628_BIRD_STATE.IS_LOCKED];

    enum MG628_BIRD_STATE { IS_NONE, IS_USED, IS_LOCKED }

    void SetBirds()
    {
        for (int turn = 0; turn < m_eBirdState.Length; turn++)
        {
            if (m_eBirdState[turn] != MG628_BIRD_STATE.IS_NONE) continue;
            // The list can't be empty here: with this turn free, at most two of the nine houses
            // are taken.
            Settle(m_iRandList[qzRand.qzGetRand(m_iRandList.Count)], turn);
        }
    }

    void Settle(MG628_FeedBird_House house, int turn)
    {
        m_iRandList.Remove(house);
        house.Settle(turn);
        Puff(house);
        m_eBirdState[turn] = MG628_BIRD_STATE.IS_USED;
    }

    void Puff(MG628_FeedBird_House house) =>
        qzParticle.SetScaleAll(
        qzParticle.Entry(Feathers[house.Row], house.Object.PointToWorld(PuffOffset), in_bAutoKill: true), F_SCA_PARTICLE);

    void OpenTurns()
    {
        // Equality opens each turn just once. With >=, a later feeding would free a turn still in
        // use, and a second bird would come for it.
        if (m_iEatNum == I_SECOND_BIRD_LIMIT) m_eBirdState[1] = MG628_BIRD_STATE.IS_NONE;
        if (m_iEatNum == I_THIRD_BIRD_LIMIT) m_eBirdState[2] = MG628_BIRD_STATE.IS_NONE;
    }

    void ReleaseBirds()
    {
        foreach (var house in m_compHouseData)
        {
            if (house.Bird is not { m_bisEnd: true } bird) continue;
            m_eBirdState[bird.Turn] = MG628_BIRD_STATE.IS_NONE;
            // A bird that leaves hungry ends the combo, just like a berry that misses.
            if (!bird.IsFed) task_ChallengeCombo.ResetComboNum();
            house.Leave();
            Puff(house);
            m_iRandList.Add(house);
        }
    }
}
