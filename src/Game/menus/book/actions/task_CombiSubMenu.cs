/*
 * Runs the card as a state machine: OnUpdate acts on m_iProc, and Go changes it and clears the
 * frame counter that times the steps. EntrySubMenu makes the card at scale 0; opening leads to
 * Idle, by way of the trophy after a new clear, and there WatchButtons turns a press into an
 * action. A routine first shows coins or items being spent, then Choose stores the action. After
 * that the card waits for its owner, who can read GetSelectButton, call SetClose, wait for IsEnd
 * and call ReleaseSubMenu.
 */
using static Kelu.Game.eCOMBI_SELECT_BUTTON;

namespace Kelu.Game;

/// <summary>
/// The card of actions that opens over the book for a recipe or a pair: its picture, name and medals, the difficulty, what
/// a play costs, and the buttons.
/// </summary>
public sealed partial class task_CombiSubMenu : Component
{
    /// <summary>
    /// Open is 0, the default of m_iProc, so a fresh copy starts to open at its first update.
    /// Chosen has no case in OnUpdate: the card rests there until SetClose.
    /// </summary>
    enum Step
    {
        Open = 0, Opening = 1, Idle = 10, Paying = 20, UsingItems = 30, Trophy = 40, Chosen = 70,
        Close = 80, Closing = 81, Closed = 99,
    }

    /// <summary>
    /// Below any index of the button array, so PressedButton can return it in place of an index.
    /// </summary>
    const int Refused = -1;
    const float F_JUMP_Y_FOODON_OUT = -48;

    static readonly float FRAME_ANIM_IN = qzSysDef.qzCHG_FPS60(6), FRAME_ANIM_FOODON_OUT = qzSysDef.qzCHG_FPS60(20);
    static readonly float FRAME_DOUJYOU_CIRCLE_KIRA_WAIT = qzSysDef.qzCHG_FPS60(60), CheerFrames = qzSysDef.qzCHG_FPS60(120);
    static readonly float SulkFrames = qzSysDef.qzCHG_FPS60(180);

    /// <summary>By action; an action may have no button.</summary>
    public task_SpriteButton?[] m_compSpButton_Array = [];

    Step m_iProc;
    float m_fFrame;
    eCSM_MODE m_eMenuMode;
    RECIPE_NO_DEF m_eRecipeNo;
    eCOMBI_SELECT_BUTTON m_eSelectButton;
    /// <summary>
    /// The eyes that Kelu gets back after a sulk. NONE means that there are none to give back.
    /// </summary>
    eKELU_ANIM_EYE_DEF m_KeluEyeBk = eKELU_ANIM_EYE_DEF.NORMAL;
    bool m_bCoinUse, m_bOtameshiPlayOn, m_bDoujyouOpen_Now, m_bDoujyouNewClear;
    Menu_Combi m_compMenuCombi = null!;
    task_CombiMenu m_compCombiMenu = null!;
    keluControl? m_compKeluControl;
    Sprite[] m_sprReciprIcon_Array = [];

    public static task_CombiSubMenu EntrySubMenu(
        task_CombiMenu compCombiMenu, SceneObject objPrefab, Menu_Combi compMenuCombi, Vector3 vec3Pos, RECIPE_NO_DEF eRecipeNo,
        Sprite[] sprReciprIcon_Array, SceneObject objOya, eCSM_MODE eMenuMode, keluControl? compKeluControl)
    {
        // Scale 0 hides the card until the Open step sets the full scale and pops it in.
        // compKeluControl may be null; the sulk and the return of her eyes are then skipped.
        var card = objPrefab.Copy().Put(objOya, vec3Pos, scale: 0).Get<task_CombiSubMenu>()!;
        (card.m_compCombiMenu, card.m_compMenuCombi, card.m_compKeluControl) = (compCombiMenu, compMenuCombi, compKeluControl);
        (card.m_eRecipeNo, card.m_sprReciprIcon_Array, card.m_eMenuMode) = (eRecipeNo, sprReciprIcon_Array, eMenuMode);
        return card;
    }

    public void SetOtameshiPlay() => m_bOtameshiPlayOn = true;

    public void SetDoujyouOpenNow() => m_bDoujyouOpen_Now = true;

    /// <summary>
    /// Has to be set before the opening ends, when FinishOpening reads it and clears it.
    /// </summary>
    public void SetDoujyouNewClear() => m_bDoujyouNewClear = true;

    public void SetTouchOn(bool bOn)
    {
        foreach (var button in m_compSpButton_Array) button?.SetButtonTouchOn(bOn);
        // The difficulty button is not in the array, so it is switched separately.
        m_compSpButton_Difficulty.SetButtonTouchOn(bOn);
    }

    /// <summary>The action that the pressed button means on this card's terms.</summary>
    public eCOMBI_SELECT_BUTTON GetSelectButton() => (m_eSelectButton, m_eMenuMode) switch
    {
        (MAKE, eCSM_MODE.FOODON) or (COMBI, eCSM_MODE.OTAMESHI_AND_FOODON) => FOODON,
        (MAKE, eCSM_MODE.RENTAL24) => RENTAL24,
        (DIARY, eCSM_MODE.COMBI) => DIARY_COMBI,
        (GOCHISOU, eCSM_MODE.COMBI) => GOCHISOU_COMBI,
        (BROMHYOUKA_BROM, eCSM_MODE.COMBI) => BROMHYOUKA_BROM_COMBI,
        (BROMHYOUKA_KELU, eCSM_MODE.COMBI) => BROMHYOUKA_KELU_COMBI,
        _ => m_eSelectButton,
    };

    public bool IsCoinUse() => m_bCoinUse;

    public void SetClose()
    {
        // The routines stop first. A payment still under way could otherwise call Choose later and
        // pull the card out of its closing.
        StopRoutines();
        Go(Step.Close);
    }

    /// <summary>
    /// Stays false in Chosen and while coins, items or a trophy are being shown, so it does not
    /// tell that a choice was made.
    /// </summary>
    public bool IsAnimEnd() => m_iProc is Step.Idle or Step.Closed;

    public bool IsEnd() => m_iProc == Step.Closed;

    public void ReleaseSubMenu() => Object.Destroy();

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Open:
                Object.LocalScale = Vector3.One;
                Object.Pop(eCELLFADE_MODE.IN, FRAME_ANIM_IN);
                Go(Step.Opening);
                break;
            // With no coin counter the comparison is null != false, which is true, so time alone
            // ends the opening. With one, its animation must have ended too.
            case Step.Opening when BookPieces.CountPast(ref m_fFrame, FRAME_ANIM_IN) && m_compDispCoin?.CheckAnimEnd() != false:
                FinishOpening();
                break;
            case Step.Idle when m_compSpButton_Difficulty.IsButtonTouch(): setDiff(); break;
            case Step.Idle: WatchButtons(); break;
            case Step.Close:
                Object.Pop(eCELLFADE_MODE.OUT, FRAME_ANIM_IN);
                Menu_Combi.ReleaseDiff(m_objDiffIcon);
                Go(Step.Closing);
                break;
            case Step.Closing when BookPieces.CountPast(ref m_fFrame, FRAME_ANIM_IN): Go(Step.Closed); break;
        }
    }

    /// <summary>
    /// Without the cleared counter, Closing would start from the frames that Opening had counted
    /// and end at once.
    /// </summary>
    void Go(Step step) => (m_iProc, m_fFrame) = (step, 0);

    void Run(Step step, IEnumerator<Wait> sequence)
    {
        Go(step);
        StartRoutine(sequence);
    }

    void FinishOpening()
    {
        m_objRecipeIcon.Sway();
        m_objRecipeIcon_Combi?.Sway();
        if (m_bDoujyouNewClear) Run(Step.Trophy, AwardTrophy());
        else Go(Step.Idle);
        m_bDoujyouNewClear = false;
    }

    /// <summary>
    /// Gives the index of the first active button that was pressed, or Refused if a refusing button
    /// comes earlier in the array. Empty places and hidden buttons are passed over.
    /// </summary>
    int PressedButton()
    {
        for (int i = 0; i < m_compSpButton_Array.Length; i++)
        {
            if (m_compSpButton_Array[i] is not { Object.Active: true } button) continue;
            if (button.IsButtonTouch()) return i;
            if (button.IsButtonTouchError()) return Refused;
        }
        return (int)NONE;
    }

    void WatchButtons()
    {
        int pressed = PressedButton();
        if (pressed == Refused) Sulk();
        // A refusal ends here too, with the card still in Idle, so another button can be tried.
        if (pressed <= 0) return;

        // An accepted press gives the eyes back without waiting for the sulk to run out. The
        // branches below all leave Idle, so one press is not handled twice.
        if (m_KeluEyeBk != eKELU_ANIM_EYE_DEF.NONE)
            m_compKeluControl?.SetAnim_KeluControl(eKELU_ANIM_BODY_DEF.NONE, m_KeluEyeBk, eKELU_ANIM_MOUTH_DEF.NONE);
        m_KeluEyeBk = eKELU_ANIM_EYE_DEF.NONE;
        if (pressed == (int)MAKE && m_compDispCoin != null) Run(Step.Paying, Pay(m_compDispCoin));
        else if (pressed == (int)MAKE && m_objFoodonState != null) Run(Step.UsingItems, UseItems());
        else Choose((eCOMBI_SELECT_BUTTON)pressed);
    }

    void Choose(eCOMBI_SELECT_BUTTON action)
    {
        m_eSelectButton = action;
        Go(Step.Chosen);
    }

    void Sulk()
    {
        if (m_compKeluControl == null) return;
        // A second refusal must not take the sulk itself for the face to go back to.
        if (m_compKeluControl.GetAnim_KeluControl_Eye() is var eye and not eKELU_ANIM_EYE_DEF.MG_FAIL) m_KeluEyeBk = eye;
        m_compKeluControl.SetKeluAnim_RetAnim(eKELU_ANIM_BODY_DEF.NONE, eKELU_ANIM_EYE_DEF.MG_FAIL, eKELU_ANIM_MOUTH_DEF.NONE,
            eKELU_ANIM_BODY_DEF.NONE, m_KeluEyeBk, eKELU_ANIM_MOUTH_DEF.NONE, true, SulkFrames);
    }

    IEnumerator<Wait> Pay(task_DispCoin counter)
    {
        // Leaving now would lose the coins without the play that they paid for.
        m_compMenuCombi.SetButtonTouchOn_ComAll(false);
        counter.SetChangeAnim();
        // Set before the animations, so IsCoinUse is true while the counter is still changing.
        m_bCoinUse = true;
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.SetOutAnim();
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.Release();
        Choose(MAKE);
    }

    IEnumerator<Wait> UseItems()
    {
        // The amounts fade while they drop by 48, both over the time that the routine then waits,
        // so the choice comes when they are gone. An empty list still gives the sound and the
        // wait.
        foreach (var amount in m_compFontText_Foodon_List)
        {
            var label = amount.Object;
            task_CellFade.EntryTask_Kill(label, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FRAME_ANIM_FOODON_OUT, useBase: true);
            task_ModelCircleJump.Entry(label, label.LocalPosition + new Vector3(0, F_JUMP_Y_FOODON_OUT, 0), 0,
                FRAME_ANIM_FOODON_OUT, in_bAutoRelease: true);
        }
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        yield return FrameCounter.Frames(FRAME_ANIM_FOODON_OUT);
        Choose(MAKE);
    }

    /// <summary>
    /// OnUpdate has no case for Trophy, so no button is read until this routine returns the card to
    /// Idle.
    /// </summary>
    IEnumerator<Wait> AwardTrophy()
    {
        var trophy = entryTrophy();
        var entrance = task_ModelEffect_In.Entry(trophy, eME_IN_MODE._004_001);
        entrance.SetSeStart_004_001();
        entrance.SetSeDramCrash();
        yield return Wait.Until(entrance.Finish);
        trophy.RingWithSparkles(m_compMenuCombi.GetEffect_CircleKira());
        yield return FrameCounter.Frames(FRAME_DOUJYOU_CIRCLE_KIRA_WAIT);
        m_compMenuCombi.SetDoujyouOepn_KeluAction();
        yield return FrameCounter.Frames(CheerFrames);
        Go(Step.Idle);
    }
}
