/*
 * Offers chum, keeps it working and closes the day. OfferChum stops the day's clock, shows a board
 * on which chum is obtained or declined, and goes on to ThrowChum or LeaveOfferOpen. While
 * m_AdOnFlg is set, DrawFish draws from the chum ranges and AttractFish sends shadows, until
 * EndChum stops both. EndDay is the last routine of a day: it shows that the time is up, may put
 * up one more offer, and then leaves the scene.
 */
namespace Kelu.Game;

// Chum, which brings the fish sooner and the rare ones more often, and the end of the day.
public sealed partial class Menu_FishingGame
{
    const float ChumShadowFrames = 60, LeastTimeLeft = 10, PulseFrames = 8;

    static readonly Vector3 AdvertPlace = new(0, 0, -20);

    /// <summary>Seconds since the scene began, or since chum was last thrown less a credit.</summary>
    float m_TimeCount_Ad;

    /// <summary>The button for chum is on the screen; there is chum in the water.</summary>
    bool m_AdBtnFlg, m_AdOnFlg;

    Routine? _chumShadows;
    /// <summary>
    /// Set while a declined offer pulses on its button; null otherwise.
    /// </summary>
    task_CellFade? _chumPulse;

    internal bool HasChum => m_AdOnFlg;

    static bool CanPayChum => task_DispCoinTbl.isUseCoinOK(eKELUCOIN.COIN_FISHING_BAIT);

    /// <summary>Whether chum is to be offered by itself.</summary>
    bool IsAdTime() =>
        !m_compButtonAd.IsButtonWait() && !m_AdOnFlg && m_ViewTime.GetTime() >= LeastTimeLeft
            && m_TimeCount_Ad >= Menu_Fishing_Tbl.AD_TIME
        && (qzAdManager.IsAbleToShow(eAdType.PICTURE) || CanPayChum);

    IEnumerator<Wait> OfferChum()
    {
        // Withdraws the button at once; it returns only if LeaveOfferOpen sets the flag again.
        m_AdBtnFlg = false;
        keluEveryPlay.PauseRecording();
        m_ViewTime.SetSaveTime();
        // Or the day might end meanwhile, and the chum be paid for nothing.
        m_ViewTime.SetTimeCountStop();
        // isButtonTouch has no case for this mode, so apart from the way out it reports nothing
        // while the board is up.
        m_Mode = MODE.AD;
        LayRodAside();
        if (qzAdManager.IsAbleToShow(eAdType.PICTURE)) Report(KELU_GAI_ACTION.eACTION_ADINTER, KELU_GAI_LABEL.eLABEL_POPUP);
        var board = keluCoinGetBoard.EntryFishing(keluCoinGetBoard.Template, Object);
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        board.Object.LocalPosition = AdvertPlace;
        yield return Wait.Until(board.IsProcEnd);
        m_ViewTime.SetTimeCountRestart();
        // Read before the board is released further down.
        bool isObtained = board.IsSucces();
        if (isObtained && board.IsAdKoukou()) Report(KELU_GAI_ACTION.eACTION_ADINTER, KELU_GAI_LABEL.eLABEL_YES);
        board.Release();
        // A pulse from an earlier refusal has to go first, with the picture's scale restored,
        // because LeaveOfferOpen would overwrite the only reference to it.
        _chumPulse?.ReleaseTask(restore: true);
        _chumPulse = null;
        if (isObtained) ThrowChum();
        else LeaveOfferOpen();
        keluEveryPlay.ResumeRecording();
    }

    /// <summary>Whoever declined can come back to it by a button that pulses.</summary>
    void LeaveOfferOpen()
    {
        // setButtonAnimIn shows the button when the mode is DEF again. Once it waits there,
        // IsAdTime makes no further offer by itself.
        m_AdBtnFlg = true;
        // The last child is the one that pulses, so the button's content needs at least one.
        var picture = m_compButtonAd.Content.Children[^1];
        _chumPulse = task_CellFade.EntryTask(picture, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, PulseFrames, -1, 1, 0.75f,
            useBase: true);
    }

    void ThrowChum()
    {
        m_AdOnFlg = true;
        m_CoinBoardTask.SetCoinDisp();
        var powder = qzParticle.Entry(_powder, Vector3.Zero, in_bAutoKill: true)!;
        powder.SetParent(Object, keepWorldPose: false);
        powder.At(0, 0, PT_MAKIE_Z).SetLayerOfTree(Object.Layer);
        SoundManager.playSE(SE.SE_KATA_OTOSU_BOUND);
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA, delay: 0.6f);
        // The count restarts here and not at zero, so the next offer is due after AD_TIME less
        // AD_TIME_LOOK, and only if EndChum has cleared m_AdOnFlg by then.
        m_TimeCount_Ad = Menu_Fishing_Tbl.AD_TIME_LOOK;
        _chumShadows = StartRoutine(AttractFish());
    }

    /// <summary>
    /// Has no end of its own and runs until EndChum stops it. The first shadow comes after 60
    /// frames, not at once.
    /// </summary>
    IEnumerator<Wait> AttractFish()
    {
        while (true)
        {
            yield return FrameCounter.Frames(ChumShadowFrames);
            Menu_FishingGame_Uki.SetAnim_MakieFishShadow(m_prefFishIcon, Object);
        }
    }

    /// <summary>
    /// Called by Hook, so chum outlasts a fish that escapes and is used up by one that is hooked.
    /// Calling it without chum changes nothing.
    /// </summary>
    void EndChum()
    {
        m_AdOnFlg = false;
        _chumShadows?.Stop();
        _chumShadows = null;
    }

    IEnumerator<Wait> EndDay()
    {
        setButtonAnimOut(all: true);
        var dark = Darken(WGOOD_SMILE_Z);
        var timeUp = task_DispTimeUp.SetInit(Resources.Template(task_DispTimeUp.TemplatePath)!, Object);
        yield return Wait.Until(timeUp.CheckEnd);
        timeUp.Release();
        m_ViewTime.SetSaveTime();
        if (qzAdManager.IsAbleToShow(eAdType.MOVIE))
        {
            // Pausing and resuming the recording belong together, so both stand inside this
            // branch.
            keluEveryPlay.PauseRecording();
            Report(KELU_GAI_ACTION.eACTION_ADREWD, KELU_GAI_LABEL.eLABEL_POPUP);
            var offer = keluCoinGetBoard.EntryRestaurant(keluCoinGetBoard.Template, Object, eAdType.MOVIE);
            offer.Object.LocalPosition = AdvertPlace;
            yield return Wait.Until(offer.IsProcEnd);
            if (offer.IsAdKoukou()) Report(KELU_GAI_ACTION.eACTION_ADREWD, KELU_GAI_LABEL.eLABEL_YES);
            offer.Release();
            keluEveryPlay.ResumeRecording();
        }
        yield return keluFunc_Menu.Brighten(dark);
        yield return Wait.For(StartRoutine(Leave()));
    }

    static void Report(KELU_GAI_ACTION action, KELU_GAI_LABEL label) =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FISH_GAME, action, label);

    IEnumerator<Wait> ChangeRecording()
    {
        LayRodAside();
        yield return Wait.For(StartRoutine(_recording.ChangeSettings()));
    }
}
