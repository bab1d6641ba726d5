/*
 * Stages what follows the choice, in three routines that Play runs one after the other. Open
 * brings the card in front of a dark curtain and turns it over, ShowResult names the outcome,
 * counts the coins and lets Kelu react, and Close clears the scene. The coins were paid before
 * Open begins, so these steps only show them. Open stores the curtain in m_oBBoard, from where
 * Close takes it.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

// The chosen card: it flies to the middle, opens, and pays.
sealed partial class task_ContestBonus
{
    const float ShiverFrames = 10, F_CARD_JUMP_CNT = 60, F_CENTER_BOFUN = 45, F_CENTER_PRE_ROLL_WAIT = 20;
    const float OpeningShakeFrames = 70, OpeningShakeAngle = 45, F_CARD_CENTER_ROLL_CNT = 60, F_CASE_STOP = 45;
    const float F_TIME_GET_COIN = 25, F_TIME_LAST_SE = 90, F_CARD_CENTER_WAIT_CNT = 60, F_CARD_CENTER_WAIT_LAST = 300;
    const float F_TIME_OUT_TITLE = 10, COIN_BASE_SIZE = 2;
    const float CenterScale = 2, JumpHeight = 80, Spin = 1080, Squash = 0.3f, Sink = 12;
    const int I_SHAKE_MAX = 5;

    static readonly Vector3 POS_3D_01_CARD_CENTER = new(0, -30, -5), CurtainPlace = new(0, 0, -5);
    static readonly Vector3 VEC_POS_GET_TEXT = new(0, -208, -7), VEC_POS_COIN = new(0, 0, -8);

    IEnumerator<Wait> Open(task_ContestBonus_Card card)
    {
        var root = card.Object;
        // The sine takes degrees, so its absolute value over a full circle gives two swells to
        // 1.25 in 20 frames and ends at 1 again, where the flight's scale begins.
        yield return FrameCounter.Over(2 * ShiverFrames, share => card.SetScale(1 + 0.25f * MathF.Abs(Maths.Sin(360 * share))));

        SoundManager.playSE(SE.SE_EVENT_HSJ_JUMP);
        // The depth changes at once and not during the flight, so the card passes in front of its
        // neighbours from the first frame.
        var start = root.LocalPosition with { Z = POS_3D_01_CARD_CENTER.Z };
        yield return FrameCounter.Over(F_CARD_JUMP_CNT, share =>
        {
            var height = new Vector3(0, JumpHeight * Maths.Sin(180 * share), 0);
            root.LocalPosition = Vector3.Lerp(start, POS_3D_01_CARD_CENTER, share) + height;
            // 1080 degrees are three whole turns, so the card arrives upright, and nothing jumps
            // when ShakeCard later sets all angles anew with no turn about Z.
            root.LocalAngles = new(0, 0, Spin * share);
            card.SetScale(1 + (CenterScale - 1) * share);
        });

        m_oBBoard = keluFunc_Menu.EntryKelu_BlackBoard(
            keluFunc_Menu.ReadKelu_WhiteBoard(), Object, CurtainPlace, eSYS_LAYER_DEF.eL_2D_COM);
        // The table lies at z -2 and the card at -5 within it, so the card stands at -7, before
        // the curtain at -5. The title has to move to -6 to stay visible as well; the other cards
        // remain behind.
        _title.LocalPosition = _title.LocalPosition with { Z = CurtainPlace.Z - 1 };
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        yield return FrameCounter.Over(F_CENTER_BOFUN, share =>
        {
            // Rises from 0 to 1 and falls back, so the landing ends at the plain scale and place.
            // At its height the card is 2.6 wide and 1.4 high and has sunk by 12.
            float pressed = Maths.Sin(180 * share);
            root.LocalScale = new(CenterScale * (1 + Squash * pressed), CenterScale * (1 - Squash * pressed), 1);
            root.LocalPosition = POS_3D_01_CARD_CENTER - new Vector3(0, Sink * pressed, 0);
        });
        yield return FrameCounter.Frames(F_CENTER_PRE_ROLL_WAIT);

        SoundManager.playSEoneShot(SE.SE_GOCHISOU_DRUM_ROLL, loop: true);
        _kelu.React(Body.SMISS1, Eye.RESULT_VERYGOOD, Mouth.SHOCK);
        // Five sways between 0 and 45 degrees. The face appears only beyond 90, so it stays
        // hidden, and the last sway ends at 0, where RotCard starts.
        yield return card.ShakeCard(I_SHAKE_MAX, OpeningShakeFrames, OpeningShakeAngle);
        yield return card.RotCard(showsFace: true, F_CARD_CENTER_ROLL_CNT);
        SoundManager.stopSE(SE.SE_GOCHISOU_DRUM_ROLL);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        yield return FrameCounter.Frames(F_CASE_STOP);
        SoundManager.playSE(SE.KELU4_MGCOM_GETTIME);
    }

    IEnumerator<Wait> ShowResult(task_ContestBonus_Card card, PaidCoins paid)
    {
        bool hasWon = card.Face != CARD_TYPE.BAD;
        var words = hasWon
            ? keluTextTable.Get(eKELU_TEXT.RQEST_CONGRATULATIONS)
            : keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.OOPS);
        Ui.Label(_table, words, TextStyles.Shout(hasWon ? Slabs.Fair : Slabs.Low, 44), width: 440).Object.At(VEC_POS_GET_TEXT)
            .FadeOnce(SCALE, IN, F_TIME_GET_COIN);
        yield return FrameCounter.Frames(F_TIME_GET_COIN);
        if (hasWon)
        {
            var sparkle = FrontEffects.PopUpSparkle(Object);
            sparkle.SetZ(card.Object.Position.Z + 1);
            sparkle.SetExecute();
            sparkle.SetMugen();
            yield return Wait.For(StartRoutine(ShowCoins(task_PopUp_ChallengeBonus.GetCoinEnum(card.Bonus), paid)));
        }

        // The voice starts here, but the jingle is only handed back, to be played after at least
        // 90 frames and once the voice is silent.
        var last = React(card.Face);
        yield return FrameCounter.Frames(F_TIME_LAST_SE);
        yield return Wait.Until(static () => !SoundManager.IsPlayVOICE());
        SoundManager.playSE(last);
        float frames = 0;
        // The count stands first in the condition, so it goes on at every check. A touch counts
        // from frame 60 on; without one the game moves on at 300.
        yield return Wait.Until(() => (frames += qzSysDef.qzCOUNT_UP()) >= F_CARD_CENTER_WAIT_LAST
            || (frames >= F_CARD_CENTER_WAIT_CNT && qzInput.IsTpDatJust()));
    }

    IEnumerator<Wait> ShowCoins(eKELUCOIN reason, PaidCoins paid)
    {
        var counter = task_DispCoin.SetInit_DispOff(reason, task_DispCoin.Template, _table, VEC_POS_COIN)!;
        // The counter gets the payment that Pay has made, and must have it before CountAndGo
        // starts.
        counter.SetPaid(paid);
        counter.SetBaseSize(COIN_BASE_SIZE);
        yield return Wait.For(StartRoutine(counter.CountAndGo()));
    }

    /// <summary>What Kelu makes of it, and the jingle that ends it.</summary>
    SE React(CARD_TYPE face)
    {
        switch (face)
        {
            case CARD_TYPE.COIN_GOOD:
                SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
                _kelu.React(Body.RECOVRY_SUCCESS, Eye.HEART, Mouth.RESULT_VERYGOOD);
                _kelu.Say(VOICE.VOICE_10);
                return SE.SE_JIN_KELU_HYOUKA_MOST;
            case CARD_TYPE.COIN:
                _kelu.React(Body.SINGLE_GOOD, Eye.RESULT_GOOD, Mouth.NORMAL);
                _kelu.Say(VOICE.VOICE_07);
                return SE.SE_JIN_KELU_HYOUKA_MORE;
            default:
                SoundManager.playSE(SE.SE_GOCHISOU_HYOUKA_BAD);
                _kelu.React(Body.SMISS1, Eye.BECHA, Mouth.RESULT_VERYGOOD);
                _kelu.Say(VOICE.VOICE_08);
                return SE.SHOP_JINGLE_SOSO;
        }
    }

    IEnumerator<Wait> Close()
    {
        SoundManager.playSE(SE.MENU_WIPE_OUT);
        // The opened card and the words of the result hang on the table and leave with it. The
        // wait below outlasts the fades, because Play reports the end right after this routine and
        // the owner may then release everything.
        foreach (var part in (SceneObject[])[_board, _title, _table]) part.FadeOnce(SCALE, OUT, F_TIME_OUT_TITLE);
        keluFunc_Menu.CloseKelu_BlackBoard(m_oBBoard);
        yield return FrameCounter.MoreThan(F_TIME_OUT_TITLE);
    }
}
