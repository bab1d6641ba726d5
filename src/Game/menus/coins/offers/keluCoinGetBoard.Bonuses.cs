/*
 * Picks the board's variant and runs it while the player decides. ChooseVariant settles the kind
 * of bonus, BeginBonus starts its sound or roulette, RunBonus is polled for each frame without an
 * answer, and EndBonus stops both. The variant in m_ePrcoMode steers these steps, and m_iCoin
 * carries the offer, as lowered by the countdown, on to Earn, which applies the roulette's factor.
 */
namespace Kelu.Game;

// The bonuses that the recipe menu's board may have: more coins for the next dish, a doubled offer that melts away, a roulette of
// multipliers, and a draw for a ticket.
public sealed partial class keluCoinGetBoard
{
    const float FPS_TYPE2_FRAME = 60, FRAME_ANIM_COIN = 10, FRAME_CIRCLE_KIRA_CHGCOIN = 60, FRAME_CIRCLE_KIRA_WAIT_END = 90;
    const float CoinBounce = 1.2f, RouletteScale = 0.8f;
    const int PlainPercent = 50, ChancePercent = 33, CountDownPercent = 66;

    qzTextMagnification? _roulette;
    float _countFrames;

    PROC_MODE ChooseVariant()
    {
        if (_place == Place.Fishing) return PROC_MODE._TYPE05;
        bool mayHaveBonus = _place == Place.RecipeMenu && !m_bRecipeMenu_KoukokuButtonOn && !IsFirstOffer
            && keluGameInfo.CHK_SAVE_OTAMESHI_COIN_ON();
        if (!mayHaveBonus) return PROC_MODE._DEFAULT;

        // A ticket comes before everything else and fills m_eTicketItem, which Earn saves.
        // Otherwise a skip mark left by an earlier bonus forces the plain board.
        var variant = keluGameInfo.IsOtameshiTicket_Start(m_eEntry_AdType, out m_eTicketItem) ? PROC_MODE._TYPE04
            : _MenuSystem.CHK_KOUKOKU_BONUSSKIP() ? PROC_MODE._DEFAULT : DrawVariant();
        // A plain board clears the mark and a bonus sets it, so a drawn bonus isn't followed
        // directly by another drawn one.
        if (variant == PROC_MODE._DEFAULT) _MenuSystem.CLR_KOUKOKU_BONUSSKIP();
        else _MenuSystem.SET_KOUKOKU_BONUSSKIP();
        return variant;
    }

    /// <summary>
    /// The second number is drawn afresh and only matters if the first is above 50. A first draw of
    /// 70 with a second of 33 gives _TYPE01, with 34 _TYPE02 and with 67 _TYPE03.
    /// </summary>
    static PROC_MODE DrawVariant() =>
        qzRand.qzGetRand(100) <= PlainPercent ? PROC_MODE._DEFAULT : qzRand.qzGetRand(100) switch
        {
            <= ChancePercent => PROC_MODE._TYPE01,
            <= CountDownPercent => PROC_MODE._TYPE02,
            _ => PROC_MODE._TYPE03,
        };

    /// <summary>Three, two, one: then the player has to be quick.</summary>
    IEnumerator<Wait> CountIn()
    {
        var count = MG_CountDown.SetInit(SceneObject.Template(BoardTemplates.CountDown), stateNotSet: true, notAutoKill: true);
        count.SetNotDispShopOpen(true);
        count.Object.SetParent(Object, keepWorldPose: false);
        yield return Wait.Until(count.CheckEnd);
        count.Release();
    }

    Prize AddRoulette()
    {
        var place = Ui.Group(null, "Roulette");
        // The factor lies between 1 and 3. That _roulette is set is also what makes WithFactor
        // multiply and ShowEarnings play ShowMultiplied.
        _roulette = qzTextMagnification.Entry(
            TextBoardTemplates.Magnification(), place, Vector3.Zero, new(RouletteScale, RouletteScale, 1), min: 1, max: 3);
        return new(place, 172);
    }

    void BeginBonus()
    {
        // The sound loops until SilenceCountDown stops it.
        if (m_ePrcoMode == PROC_MODE._TYPE02) SoundManager.playSE(SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END2, loop: true, pitch: 2);
        _roulette?.startRand();
    }

    /// <summary>Called in every frame without an answer. False once the offer has melted away.</summary>
    bool RunBonus()
    {
        // Other variants return here without counting. With steps of 1, the sum reaches 60 without
        // effect and the 61st call takes a coin.
        if (m_ePrcoMode != PROC_MODE._TYPE02 || (_countFrames += qzSysDef.qzCOUNT_UP()) <= FPS_TYPE2_FRAME) return true;
        _countFrames = 0;
        // The coin is taken from m_iCoin itself, so an answer given now earns the lowered amount.
        // An offer of 3 returns true at 2 and 1, and false at 0.
        _look.Coins.SetCoinNo(--m_iCoin);
        if (m_iCoin > 0) _look.BounceCoins(CoinBounce, FRAME_ANIM_COIN);
        SoundManager.playSE(m_iCoin > 0 ? SE.KELU4_MGCOM_BOYON : SE.SE_JYOUCHU_COUNT_END);
        return m_iCoin > 0;
    }

    void EndBonus()
    {
        SilenceCountDown();
        _roulette?.stopRand();
        if (IsFirstOffer) _MenuSystem.SET_KOUKOKU_CANCEL_50();
    }

    void SilenceCountDown()
    {
        if (m_ePrcoMode == PROC_MODE._TYPE02) SoundManager.stopSE(SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END2);
    }

    /// <summary>Part of a coin counts as a whole one.</summary>
    int WithFactor(int coins) => _roulette == null ? coins : (int)MathF.Ceiling(coins * _roulette.getVar());

    /// <summary>
    /// Earn has multiplied m_iCoin by now, but the counter still shows the old number. It changes
    /// after 60 frames, and the last wait adds 30 to make 90. An offer of 5 at a factor of 1.5
    /// becomes 8.
    /// </summary>
    IEnumerator<Wait> ShowMultiplied()
    {
        _look.Coins.Object.RingWithSparkles(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira)!);
        yield return FrameCounter.Frames(FRAME_CIRCLE_KIRA_CHGCOIN);
        _look.Coins.SetCoinNo(m_iCoin);
        _look.BounceCoins(CoinBounce, FRAME_ANIM_COIN);
        yield return FrameCounter.Frames(FRAME_CIRCLE_KIRA_WAIT_END - FRAME_CIRCLE_KIRA_CHGCOIN);
    }
}
