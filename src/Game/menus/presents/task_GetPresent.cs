/*
 * Runs the showing in two halves that share m_iProc. OnStarted starts the routine Show, which
 * plays backdrop, box, jump, coin payment and captions in order; during that time the step is
 * Showing, for which OnUpdate has no case, so taps do nothing. Show's last act is to set Shown,
 * and from there OnUpdate leads through Prompting, Close and Closing to End. A tap in Shown skips
 * Prompting.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// The showing of a present over any screen: a box opens, the present jumps out, captions name it, and a tap ends it all.
/// It only shows what its owner has granted; coins alone are paid here. The owner waits for <see cref="IsEnd"/> and releases it.
/// </summary>
public sealed partial class task_GetPresent : Component
{
    const float FRAME_RIBBON_FRAME = 15, RIBBON_SCALE_FRAME = 5, FRAME_WAIT_GET_APPEAR = 20, FRAME_ANIM = 10, c_fFrm_GetAf = 120;
    const float CoinScale = 3.2f;

    static readonly Vector3 BackdropPlace = new(0, 0, -25), FlatBackdropPlace = new(0, 0, -3), PromptPlace = new(0, 290, 31);
    static readonly Vector3 RibbonStretch = new(1.02f, 1.25f, 1);

    public SceneObject m_prefab_BlackBoard = null!, m_prefab_KeluCoin = null!, m_prefab_TapTheScreen = null!;

    /// <summary>Faces the camera, and holds all that is flat.</summary>
    public SceneObject Stage = null!;

    public SceneObject Ribbon = null!, Banner = null!, GetMark = null!;
    public qzFontText GiftCaption = null!;

    Step m_iProc;
    /// <summary>
    /// Counts two waits in turn, the one before the tap prompt and the one for the closing.
    /// </summary>
    float m_fFrame;
    SceneObject? _backdrop;
    PresentModel _model = null!;

    public enum MODE_TYPE { NONE, RECIPE, TOOL, SEAL, TICKET, TICKETPRESENT, COIN, OBJ, MAX }

    enum Step { Showing = 0, Shown = 39, Prompting = 40, Close = 80, Closing = 81, End = 99 }

    public static SceneObject Template => UiTemplates.Of<task_GetPresent>();

    bool IsDismissed => qzInput.IsTpDatJust() || BackKey.IsFor(this);

    /// <summary>True for the one frame between the tap and the closing.</summary>
    public bool IsOutStart() => m_iProc == Step.Close;

    public bool IsEnd() => m_iProc == Step.End;

    public void Release()
    {
        // The backdrop usually has no parent, so destroying this object would leave it on the
        // screen.
        keluFunc_Menu.ReleaseKelu_BlackBoard(_backdrop);
        Object.Destroy();
    }

    protected override void OnStarted()
    {
        // Other layers reach the model alone, through BuildModel; only the last 2D layer takes the
        // whole stage along.
        if (m_Layer == eL_2D_LAST) Stage.At(0, 0, -1).SetLayerOfTree((int)m_Layer);
        StartRoutine(Show());
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            // Stands before the count below, so a tap in the frame where the count runs out closes
            // the present and no prompt is made. With touch off, Shown closes by itself, whereas
            // Prompting ignores taps.
            case Step.Shown when s_TouchOFFFlag || IsDismissed:
            case Step.Prompting when !s_TouchOFFFlag && IsDismissed:
                m_iProc = Step.Close;
                break;
            case Step.Shown when BookPieces.CountPast(ref m_fFrame, c_fFrm_GetAf):
                task_DispTapTheScreen.SetInit(m_prefab_TapTheScreen, Object).SetPosition(PromptPlace);
                m_iProc = Step.Prompting;
                break;
            case Step.Close:
                Close();
                break;
            case Step.Closing when BookPieces.CountPast(ref m_fFrame, FRAME_ANIM):
                m_iProc = Step.End;
                break;
        }
    }

    IEnumerator<Wait> Show()
    {
        if (!m_bSkipBlackBoard)
        {
            _backdrop = keluFunc_Menu.EntryKelu_BlackBoard(
                m_prefab_BlackBoard, m_bEx_Z ? Object : null, m_bEx_Z ? FlatBackdropPlace : BackdropPlace, eL_2D_COM);
            yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        }

        SoundManager.playSE(SE.SE_EVENT_CHARA_TOBIDASU);
        GiftCaption.SetText(keluTextTable.Get(eKELU_TEXT.TTL_GIFT_FOR_YOU));
        if (m_bRibbon) PopIn(Ribbon, FRAME_RIBBON_FRAME);
        PopIn(m_objIcon);
        _model = BuildModel();
        yield return _model.Jump(m_vec3PosOffset);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        yield return _model.Land();
        // The payment is waited for while the step is still Showing, so no tap can close the
        // present in the middle of the count.
        if (m_eType == MODE_TYPE.COIN) yield return Wait.For(StartRoutine(PayCoins()));
        yield return Wait.For(StartRoutine(Cheer()));

        _model.Sway();
        ShowCaptions();
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
        // Must come last, since it opens the way for taps and starts the wait for the prompt.
        m_iProc = Step.Shown;
    }

    IEnumerator<Wait> PayCoins()
    {
        // Any item but COIN_MOVIE is booked as an image advert.
        var reason = m_eTicketItem == keluGameInfo.KELU_TICKET_ITEM.COIN_MOVIE
            ? eKELUCOIN.COIN_AD_MOVIE_TICKET_COIN
            : eKELUCOIN.COIN_AD_IMG_TICKET_COIN;
        var counter = task_DispCoin.SetInit_Auto(reason, m_prefab_KeluCoin, Object, Vector3.Zero, CoinScale, eL_2D_LAST)!;
        counter.SetInAnim();
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.Release();
    }

    /// <summary>The mark spins in while the box sheds its bow and stretches.</summary>
    IEnumerator<Wait> Cheer()
    {
        GetMark.Active = true;
        var spin = task_ModelEffect_In.Entry(GetMark, eME_IN_MODE._004_001);
        spin.SetSeStart_004_001();
        if (m_bRibbon) FadeAway(Banner);
        yield return FrameCounter.Frames(FRAME_WAIT_GET_APPEAR);
        // With a ribbon the box stretches to 1.25 of its height and then returns to full scale;
        // without one the loop does not run. Each step waits 6 frames for a tween of 5, so the
        // first has ended before the next begins.
        foreach (var scale in m_bRibbon ? [RibbonStretch, Vector3.One] : Array.Empty<Vector3>())
        {
            Tween.ScaleTo(Ribbon, scale, RIBBON_SCALE_FRAME / qzSysDef._FPS_UPDATE, Ease.Linear);
            yield return FrameCounter.Frames(RIBBON_SCALE_FRAME + 1);
        }

        yield return Wait.Until(spin.Finish);
        // The mark is destroyed after fading, as the banner is, so Cheer can run only once for
        // each present.
        FadeAway(GetMark);
        yield return FrameCounter.Frames(FRAME_ANIM);
    }

    void Close()
    {
        // Model and object shrink over the same FRAME_ANIM that the Closing step counts; a longer
        // animation here would be cut off by End.
        _model.ShrinkAway(FRAME_ANIM);
        Object.Pop(OUT, FRAME_ANIM);
        keluFunc_Menu.CloseKelu_BlackBoard(_backdrop);
        // The count is set back because a tap during Shown leaves it part of the way to 120, which
        // would cut the closing short.
        SoundManager.playSE(SE.MENU_WIPE_OUT);
        (m_iProc, m_fFrame) = (Step.Closing, 0);
    }

    static void PopIn(SceneObject? piece, float frames = FRAME_ANIM)
    {
        // Pieces such as the icons are optional and may be null. A hidden piece has to be active
        // before its animation can be seen.
        piece?.Active = true;
        piece.Pop(IN, frames);
    }

    static void FadeAway(SceneObject piece) =>
        task_CellFade.EntryTask_Kill(piece, eCELLFADE_TYPE.ALPHA, OUT, FRAME_ANIM, killObject: true);
}
