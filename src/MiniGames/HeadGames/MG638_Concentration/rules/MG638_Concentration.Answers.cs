using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG638;

// Pinning cards, and what comes of it.
sealed partial class MG638_Concentration
{
    const int NORMAL_SCORE = 1851, QUEST_PAIR_NUM = 2;
    const float FAILED_WAIT_FRAME = 50, PLAY_FRAME_MAX = 240;

    /// <summary>A larger mark would hide who it was.</summary>
    const float CrossSize = 0.5f;

    /// <summary>On cards that lie closer side by side, two words of praise would run into each other.</summary>
    const float WordWidth = 250;

    static readonly Vector3 HeartOffset = new(0, -60, -215), RatingOffset = new(0, 0, -102), SmokeOffset = new(7, -85, -100);

    /// <summary>How good an answer is that comes within so many frames. What is slower gets no word.</summary>
    static readonly (float Frames, GAME_HOUSE_GOOD_DISP_KIND Kind, float Points)[] PLAY_EVA_FRAME =
        [(50, EXCELLENT, 1.5f), (90, GREAT, 1.33f), (140, NICE, 1.167f), (float.MaxValue, NONE, 1)];

    readonly List<MG638_Concentration_Card> _pinned = [];
    readonly Dictionary<MG638_Concentration_Card, MG_Line> m_tkMark = [];

    SceneObject? m_oHeartSpread, m_oBadSmoke;
    float m_fPlayCnt, m_fFailedCnt;

    /// <summary>No pair has been found yet.</summary>
    bool m_bFirst = true;

    void FindPair()
    {
        switch (m_eProcCmd)
        {
            case MG638_CMD.CHECK_TOUCH: CheckTouch(); break;
            case MG638_CMD.SET_PIN when AreCardsAtRest: ShowPinned(); break;
            case MG638_CMD.CLEAR: Clear(); break;
            case MG638_CMD.CLEAR_WAIT_02:
                m_tkQuest.SetKind(m_eQuestKind[m_nQuestNo]);
                m_tkQuest.SetTurnOver();
                TurnThen(MG638_CMD.CLEAR_WAIT_03);
                break;
            case MG638_CMD.CLEAR_WAIT_03: Ask(); break;
            case MG638_CMD.FAILED: Refuse(); break;
            case MG638_CMD.FAILED_WAIT_00:
                PlayCount();
                if (FrameCounter.Reaches(ref m_fFailedCnt, FAILED_WAIT_FRAME)) HidePinned();
                break;
            case MG638_CMD.FAILED_WAIT_01:
                _pinned.Clear();
                ChangeMarks(INST_CHANGE_COMMAND.INST_IN);
                m_eProcCmd = MG638_CMD.CHECK_TOUCH;
                break;
        }
    }

    void Ask()
    {
        m_fPlayCnt = 0;
        Keeper.Watch(m_tkQuest.Object.Position);
        if (m_bFirst) PointAtCards();
        m_eProcCmd = MG638_CMD.CHECK_TOUCH;
    }

    void PlayCount() => m_fPlayCnt = Math.Min(m_fPlayCnt + qzSysDef.qzCOUNT_UP(), PLAY_FRAME_MAX);

    void CheckTouch()
    {
        PlayCount();
        if (m_nLv == 0 && m_fPlayCnt >= PLAY_FRAME_MAX && m_tkMark.Count == 0 && !m_bFirst) PointAtCards();
        if (m_tkCard.Find(static card => card.IsTouched) is not { } touched) return;

        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        if (touched.IsSetPin)
        {
            touched.TakePin();
            _pinned.Remove(touched);
            ChangeMarks(INST_CHANGE_COMMAND.INST_IN);
            return;
        }
        touched.SetPin();
        _pinned.Add(touched);
        bool isPair = _pinned.Count == QUEST_PAIR_NUM;
        ChangeMarks(isPair ? INST_CHANGE_COMMAND.INST_OUT : INST_CHANGE_COMMAND.INST_OUT_IN_WAIT);
        if (isPair) m_eProcCmd = MG638_CMD.SET_PIN;
    }

    void ShowPinned()
    {
        bool isRight = _pinned.TrueForAll(card => card.GetKind == Wanted);
        foreach (var card in _pinned)
        {
            if (!isRight) card.TakePin();
            card.SetTurnOver(isSilent: !isRight);
        }
        if (isRight) ForgetMarks();
        m_bFirst &= !isRight;
        TurnThen(isRight ? MG638_CMD.CLEAR : MG638_CMD.FAILED);
    }

    void Clear()
    {
        var (_, kind, points) = Array.Find(PLAY_EVA_FRAME, rating => m_fPlayCnt <= rating.Frames);
        Vector3 first = PlaceOf(_pinned[0]), second = PlaceOf(_pinned[1]);
        bool shareWord = Vector3.Distance(first, second) < WordWidth && first.Y == second.Y;
        if (!shareWord) ShowRating(kind, second + RatingOffset);
        Reward((int)(points * NORMAL_SCORE), kind, (shareWord ? (first + second) / 2 : first) + RatingOffset);
        foreach (var card in _pinned)
        {
            eff_PT_ox.SpreadHearts(m_oHeartSpread, card.Object.Position + HeartOffset);
            card.SetExit();
        }
        Keeper.Rejoice();
        _pinned.Clear();
        if (++m_nQuestNo == m_eQuestKind.Length)
        {
            m_eProcCmd = MG638_CMD.ALL_CLEAR;
            return;
        }
        m_tkQuest.SetTurnOver();
        TurnThen(MG638_CMD.CLEAR_WAIT_02);
    }

    void Refuse()
    {
        PlayCount();
        foreach (var card in _pinned.Where(card => card.GetKind != Wanted))
        {
            card.Shake();
            if (eff_PT_ox.EntryEff_Heart(m_oBadSmoke, card.Object.Position + SmokeOffset) is not { } cross) continue;
            cross.Object.Scaled(CrossSize);
            cross.Size = CrossSize;
            cross.SetSePlayOff();
        }
        SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
        m_nFailedNum_Part++;
        task_ChallengeCombo.ResetComboNum();
        Keeper.Wonder();
        m_eProcCmd = MG638_CMD.FAILED_WAIT_00;
        Caption.Say(Tip.SomebodyElse);
    }

    void HidePinned()
    {
        SoundManager.playSE(SE.SE_SURIOROSU2);
        foreach (var card in _pinned) card.SetTurnOver();
        TurnThen(MG638_CMD.FAILED_WAIT_01);
    }

    /// <summary>The card's place for what is shown on this game's object.</summary>
    Vector3 PlaceOf(MG638_Concentration_Card card) => Object.PointFromWorld(card.Object.Position);

    /// <summary>Any of them may be the right one, so the guides only ask.</summary>
    void PointAtCards()
    {
        foreach (var card in m_tkCard.Where(static card => !card.IsEnd))
            m_tkMark[card] = MG_Line.PointAt(Object, card.Object.Position, MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION);
    }

    /// <summary>A card that has its pin is not to be clicked again.</summary>
    void ChangeMarks(INST_CHANGE_COMMAND command)
    {
        foreach (var (card, mark) in m_tkMark) mark.Change(card.IsSetPin ? INST_CHANGE_COMMAND.INST_OUT : command);
    }

    void ForgetMarks()
    {
        foreach (var mark in m_tkMark.Values) mark.Release();
        m_tkMark.Clear();
    }
}
