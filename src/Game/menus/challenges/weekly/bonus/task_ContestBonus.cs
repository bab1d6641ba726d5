/*
 * Runs the bonus game as one routine, Play, which starts with the component and goes from building
 * the table through showing, hiding and shuffling the cards to the choice, the payment and the
 * opening. Each step is awaited before the next, as they all move the same cards. The owner
 * creates the game with Entry, asks IsEnd until it is true and then calls Release. The choice is
 * settled in the save before its animation starts.
 */
using Kind = Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using Variant = Kelu.Game.eCHARA_POSE_TYPE_DEF;

namespace Kelu.Game;

/// <summary>
/// The card game for a prize in last week's contest: eight cards show what they bring, are shuffled face down, and the player
/// opens one. Its coins are paid as soon as it is chosen; until then the game is owed to the player.
/// </summary>
sealed partial class task_ContestBonus : Component
{
    const float F_ROLL_SPEED = 30, F_STOP_TIME = 150, F_ROLL_REVERSE_SPEED = 5, F_STOP_SHUFFLE = 60, F_RETURN_TIME = 15;
    const float F_CARD_SHAKE_TIME = 180, HopFrames = 30;
    const int I_SHAKE_LIMIT = 30;

    /// <summary>
    /// The rightmost place, at x 352.8. Its negative is the place of the eighth card, so Shuffle
    /// uses both as the ends of the row.
    /// </summary>
    static readonly Vector3 VEC_POS_BASE = PlaceOf(0);

    ContestKelu _kelu = null!;
    /// <summary>
    /// Filled by Build, with the index as the first place of a card. Shuffle moves the cards but
    /// leaves this order, so afterwards the index no longer tells where a card lies.
    /// </summary>
    task_ContestBonus_Card[] m_compCardData = [];
    SceneObject _board = null!, _table = null!, _title = null!;
    SceneObject? m_oBBoard;
    int _rank;
    bool m_bisEnd;

    public static task_ContestBonus Entry(SceneObject parent, Vector3 position, int rank, ContestKelu kelu) =>
        Ui.Group(parent, "ContestBonus").At(position).Add(new task_ContestBonus { _rank = rank, _kelu = kelu });

    /// <summary>
    /// Becomes true only after Close has faded everything out; the object itself stays until
    /// Release.
    /// </summary>
    public bool IsEnd() => m_bisEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => StartRoutine(Play());

    IEnumerator<Wait> Play()
    {
        Build();
        _kelu.React(Kind.WAIT, Variant.NO1);
        SoundManager.playSE(SE.MGCOM_JINGLE_SUCCESS);
        // The last of eight cards starts popping after 7 * 0.05 = 0.35 seconds, so this wait lets
        // it finish too.
        yield return Wait.Seconds(PopIn.Duration + m_compCardData.Length * CardStagger);
        task_CellFade.EntryTask_Kill(_title, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, F_TIME_FADE_TEXT, 1, 1, F_SCA_OUT_TEXT,
            useBase: true);
        _kelu.React(Kind.GOOD, Variant.NO1);
        Say(keluMgNameText.Shared("CardsToChoose"));

        yield return Wait.For(StartRoutine(ShowFaces()));
        yield return FrameCounter.Frames(F_STOP_TIME);
        yield return Wait.For(StartRoutine(HideFaces()));
        yield return FrameCounter.Frames(F_STOP_SHUFFLE);
        Say(null);
        yield return Wait.For(StartRoutine(Shuffle()));

        AskForChoice();
        var hints = StartRoutine(Hint());
        task_ContestBonus_Card? chosen = null;
        // The condition also stores its find, so chosen is set when the wait ends. If two cards
        // are touched at once, the one with the lower index wins.
        yield return Wait.Until(() => (chosen = Array.Find(m_compCardData, static card => card.Button.IsButtonTouch())) != null);

        // Before anything else, so that whatever ends the game ends it either before or after.
        var paid = Pay(chosen!.Bonus);
        // Hint never ends by itself, and a hop still running would go on setting the position of a
        // card that Open is about to move.
        hints.Stop();
        foreach (var card in m_compCardData)
        {
            card.Button.SetButtonTouchOn(false);
            // A hop may have been stopped in mid-air. All places have y 0, so this puts the card
            // down without changing its column.
            card.Object.LocalPosition = card.Object.LocalPosition.WithY(0);
        }
        Say(null);
        SoundManager.playSE(SE.GARDEN_MUSHROOM_PULL);
        _kelu.React(Kind.GOOD, Variant.NO2);

        yield return Wait.For(StartRoutine(Open(chosen)));
        yield return Wait.For(StartRoutine(ShowResult(chosen, paid)));
        yield return Wait.For(StartRoutine(Close()));
        m_bisEnd = true;
    }

    /// <summary>
    /// A bonus without coins gives an empty payment, but the rank is cleared all the same, as the
    /// game has been played. The write comes last so that it holds both the coins and the cleared
    /// rank.
    /// </summary>
    static PaidCoins Pay(PP_CBONUS_TYPE bonus)
    {
        var reason = task_PopUp_ChallengeBonus.GetCoinEnum(bonus);
        var paid = reason == eKELUCOIN.NONE ? default : task_DispCoin.Pay(reason, task_DispCoinTbl.GetCoin(reason));
        keluSaveData.SET_SAVE_CHALLENGE_BONUS_RANK(0);
        keluSaveData.memCardChkWrite();
        return paid;
    }

    IEnumerator<Wait> ShowFaces()
    {
        foreach (var card in m_compCardData)
        {
            SoundManager.playSE(card.Face == CARD_TYPE.COIN_GOOD ? SE.SE_EVENT_CHARA_TOBIDASU : SE.CLOSE_GARDEN_POINT);
            // The cards turn one by one from right to left, 30 frames each. With isSpecial the
            // best one swells to 1.35 at half its turn and is back at its own size at the end.
            yield return card.RotCard(showsFace: true, F_ROLL_SPEED, isSpecial: true);
        }
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
    }

    IEnumerator<Wait> HideFaces()
    {
        foreach (var card in m_compCardData)
        {
            SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
            yield return card.RotCard(showsFace: false, F_ROLL_REVERSE_SPEED);
        }
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
    }

    /// <summary>The cards meet at one end, where nobody can follow them any more, and again at the other.</summary>
    IEnumerator<Wait> Shuffle()
    {
        // Gives each card, by index, its new place. Both spreads use the same list, so the second
        // one settles where every card ends up. The four moves take 60 frames together.
        var places = BonusDeal.ShufflePlaces(m_compCardData.Length);
        yield return Move(_ => VEC_POS_BASE);
        yield return Move(card => PlaceOf(places[card]));
        yield return Move(_ => -VEC_POS_BASE);
        yield return Move(card => PlaceOf(places[card]));
    }

    Wait Move(Func<int, Vector3> goalOf)
    {
        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
        // Taken when Move is called, so the move before must have ended; otherwise the cards would
        // start from places they have since left. goalOf gets the card's index in m_compCardData,
        // not its place.
        Vector3[] starts = [.. m_compCardData.Select(static card => card.Object.LocalPosition)];
        return FrameCounter.Over(F_RETURN_TIME, share =>
        {
            for (int i = 0; i < starts.Length; i++)
                m_compCardData[i].Object.LocalPosition = Vector3.Lerp(starts[i], goalOf(i), Maths.SmoothStep(0, 1, share));
        });
    }

    /// <summary>When the player hesitates, one card after another asks to be chosen, and never the same twice in a row.</summary>
    IEnumerator<Wait> Hint()
    {
        yield return FrameCounter.Frames(F_CARD_SHAKE_TIME);
        List<task_ContestBonus_Card> waiting = [.. m_compCardData];
        while (true)
        {
            // The draw leaves out the end of the list, where the card that hopped last has been
            // put: with eight cards it picks among the first seven. The list is a copy, so
            // m_compCardData keeps its order.
            int drawn = qzRand.qzGetRand(waiting.Count - 1);
            var card = waiting[drawn];
            waiting.RemoveAt(drawn);
            waiting.Add(card);
            SoundManager.playSE(SE.MENU_BEEP);
            yield return card.Hop(HopFrames);
            yield return FrameCounter.Frames(qzRand.qzGetRand(I_SHAKE_LIMIT));
        }
    }
}
