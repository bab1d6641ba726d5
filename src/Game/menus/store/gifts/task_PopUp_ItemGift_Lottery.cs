/*
 * Runs one lottery pop-up from opening to closing. Entry copies the template and stores the goods
 * and the type; OnStarted then starts Run, which builds a question or a message, plays the flash
 * for a hit or a miss, waits for a press and closes. The owner polls IsEnd, reads GetTouchButton
 * and calls Release, because Run does not destroy the object itself. Flash and Dress serve Run and
 * the two builders.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.task_PopUpCom;

namespace Kelu.Game;

/// <summary>Offers to draw lots for one of the store's goods, later announces the result, and in between the time left.</summary>
public sealed class task_PopUp_ItemGift_Lottery : Component
{
    public enum POPUP_TYPE { NONE, LOTTERY, HIT, MISS, ORDER, MAX }

    /// <summary>
    /// NO_TOUCH lasts until a button is pressed; then cancel gives NO and any other press YES.
    /// </summary>
    public enum TOUCH_TYPE { NONE, NO_TOUCH, YES, NO, MAX }

    /// <summary>
    /// Counted in frames: a hit's picture stays 45 and leaves in 10, a miss's stays 30 and leaves
    /// in 20.
    /// </summary>
    const float F_TIME_EFF_HIT_WAIT = 45, F_TIME_EFF_HIT_OUT = 10, F_TIME_EFF_MISS_WAIT = 30, F_TIME_EFF_MISS_OUT = 20;
    const SE HitSound = SE.MGCOM_JINGLE_SUCCESS, MissSound = SE.SE_JIN_EVENT_FAIL;

    static readonly Vector3 VEC_POS_TEXT = new(0, -22, -5), VEC_POS_ADD_TEXT_LOTTERY = new(0, -28, -3);
    static readonly Vector3 VEC_SCA_ADD_TEXT_LOTTERY = new(0.8f, 0.8f, 1);

    public Sprite m_spCongratulation = null!, m_spSorry = null!;
    public SceneObject p_FontData = null!;

    /// <summary>The name of the goods that the player may enter.</summary>
    public string Subject = "";

    POPUP_TYPE m_ePopType;
    TOUCH_TYPE m_eTouch = TOUCH_TYPE.NO_TOUCH;
    ITEM_STORE_ONE_KIND_TBL _goods = null!;
    /// <summary>
    /// m_iSaveDataNum matters only for ORDER, where it picks the entry whose time is shown.
    /// </summary>
    int _color, m_iSaveDataNum;
    bool m_bRelease;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_ItemGift_Lottery>();

    /// <param name="iSaveNum">The entry whose remaining time is shown.</param>
    public static task_PopUp_ItemGift_Lottery Entry(
        SceneObject template, SceneObject objParent, Vector3 vecPos, ITEM_STORE_ONE_KIND_TBL goods, int color,
        POPUP_TYPE ePopType, int iSaveNum = 0)
    {
        var popUp = Placing.Copy<task_PopUp_ItemGift_Lottery>(template, objParent, vecPos);
        (popUp._goods, popUp._color, popUp.m_ePopType, popUp.m_iSaveDataNum) = (goods, color, ePopType, iSaveNum);
        return popUp;
    }

    /// <summary>
    /// Turns true only once the pop-up's closing is over.
    /// </summary>
    public bool IsEnd() => m_bRelease;

    /// <summary>
    /// Already set while the pop-up is still closing, so an answer here does not mean that IsEnd
    /// holds.
    /// </summary>
    public TOUCH_TYPE GetTouchButton() => m_eTouch;

    public void Release() => Object.Destroy();

    protected override void OnCreated()
    {
        // Both are loaded whatever the type, ahead of the playing in Flash.
        SoundManager.loadSE(HitSound, MissSound);
    }

    protected override void OnStarted() => StartRoutine(Run());

    IEnumerator<Wait> Run()
    {
        // A child of this object at z 2, so it lies behind the pop-up, which stands at z 0.
        var darkness = keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, new(0, 0, 2),
            eSYS_LAYER_DEF.eL_2D_COM);
        if (m_ePopType == POPUP_TYPE.HIT)
        {
            // A hit is celebrated before the message exists; a miss flashes over a message that is
            // already there.
            yield return Wait.For(StartRoutine(
                Flash(m_spCongratulation, 1.5f, HitSound, F_TIME_EFF_HIT_WAIT, F_TIME_EFF_HIT_OUT, lastSize: 0)));
        }

        var popUp = m_ePopType == POPUP_TYPE.LOTTERY ? Question() : Message();
        // The pop-up must have finished coming in before the miss flash or a press is dealt with.
        yield return Wait.Until(() => CheckWait(popUp));
        if (m_ePopType == POPUP_TYPE.MISS)
        {
            // No press can be taken while the picture covers the message; the buttons come back
            // when Flash is through.
            SetButtonOFF(popUp);
            yield return Wait.For(StartRoutine(
                Flash(m_spSorry, 1, MissSound, F_TIME_EFF_MISS_WAIT, F_TIME_EFF_MISS_OUT, lastSize: 2)));
            SetButtonON(popUp);
        }
        yield return Wait.Until(() => CheckPush(popUp));
        // Off again at once, so that the first press settles the answer and no second one comes
        // during the closing.
        SetButtonOFF(popUp);
        m_eTouch = CheckPushCancel(popUp) ? TOUCH_TYPE.NO : TOUCH_TYPE.YES;
        if (m_ePopType == POPUP_TYPE.MISS)
        {
            PopUp_ItemStore_FewCoin.SetCoinDispAnim(popUp);
            // The coin animation starts after the press, and the message must stay up until it has
            // ended.
            yield return Wait.Until(() => PopUp_ItemStore_FewCoin.IsEndCoinAnim(popUp));
        }
        SetOut(popUp);
        keluFunc_Menu.CloseKelu_BlackBoard(darkness);
        yield return Wait.Until(() => CheckEnd(popUp));
        // Last of all, since the owner may destroy the object as soon as it sees this.
        m_bRelease = true;
    }

    /// <summary>Slams a picture in, which then shrinks or swells away.</summary>
    IEnumerator<Wait> Flash(Sprite sprite, float size, SE sound, float frames, float outFrames, float lastSize)
    {
        // Sparkles belong to a hit only; they hang on this object, not on the picture, and so
        // outlast it.
        if (m_ePopType == POPUP_TYPE.HIT)
        {
            var sparkle = FrontEffects.PopUpSparkle(Object);
            sparkle.SetExecute();
            sparkle.SetMugen();
        }
        var picture = Placing.Sprite(sprite, Object, VEC_POS_TEXT, Vector3.Zero, new(size, size, 1));
        var effect = task_ModelEffect_In.Entry(picture, eME_IN_MODE._001_002);
        SoundManager.playSEone(sound);
        yield return Wait.Until(effect.Finish);
        yield return FrameCounter.Frames(frames);
        // The scale goes from 1 to lastSize: 0 shrinks a hit's picture to nothing, 2 doubles a
        // miss's. killObject removes the picture afterwards.
        task_CellFade.EntryTask_Kill(picture, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, outFrames, 1, 1, lastSize, useBase: true,
            killObject: true);
        // A picture that swells would still be visible at the end, so it has to fade as well.
        if (lastSize > 0) picture.FadeOnce(eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, outFrames);
        // Waits out the fade, so that whoever waits for Flash goes on when the picture is gone.
        yield return FrameCounter.Frames(outFrames);
    }

    SceneObject Question()
    {
        // The price of 0 is never seen, because Dress does away with the tag.
        var question = PopUp_ItemStore_Check.SetInit(PopUp_ItemStore_Check.Template, Object, StorePictures.Of(_goods, _color), 0,
            eITEM_STORE_SALE_PER.NONE, Vector3.Zero, keluTextTable.Get(ITEM_GIFT)!, 1);
        // Replaces the usual question about buying; it has to be set before the pop-up starts and
        // reads it.
        PopUp_ItemStore_Check.SetAskTextNo(question, ITEM_GIFT_ORDER);
        var reason = qzFontText.Entry(p_FontData, question);
        reason.SetText(keluTextTable.Get(IST_COIN_FEW));
        reason.SetBox(560);
        reason.SetPosition(VEC_POS_ADD_TEXT_LOTTERY);
        reason.SetScale(VEC_SCA_ADD_TEXT_LOTTERY);
        reason.SetColor(FONTTEXT_COLOR.Y_BROWN);
        // Moved 5 nearer the viewer, in front of the board.
        Ui.Label(question, Subject, TextStyles.Body, y: 136, width: 420, height: 26).Object.LocalPosition -= 5 * Vector3.UnitZ;
        return Dress(question);
    }

    SceneObject Message()
    {
        var popUp = PopUp_ItemStore_FewCoin.SetInit(PopUp_ItemStore_FewCoin.Template, Object, StorePictures.Of(_goods, _color), 0,
            eITEM_STORE_SALE_PER.NONE, Vector3.Zero, keluTextTable.Get(ITEM_GIFT)!, 1);
        string close = keluTextTable.Get(STO_TOJIRU)!;
        if (m_ePopType == POPUP_TYPE.HIT)
        {
            PopUp_ItemStore_FewCoin.SetModeItemGift(
                popUp, keluTextTable.Get(ITEM_GIFT_HIT)!, keluTextTable.Get(BTN_PRE_GET)!, true);
        }
        else if (m_ePopType == POPUP_TYPE.ORDER)
        {
            PopUp_ItemStore_FewCoin.SetModeItemGift(popUp, keluTextTable.Get(ITEM_GIFT_ORDERED)!, close, false);
            PopUp_ItemStore_FewCoin.SetLimitTime(popUp, m_iSaveDataNum);
        }
        else
        {
            // A miss, and also any type that is not named above.
            PopUp_ItemStore_FewCoin.SetModeItemGift_Coin(popUp, keluTextTable.Get(ITEM_GIFT_MISS)!, close, false,
                task_DispCoin.Template, 0);
        }
        return Dress(popUp);
    }

    SceneObject Dress(SceneObject popUp)
    {
        // These settings are read when the pop-up starts, so they are made in the same step as
        // SetInit.
        PopUp_ItemStore_Priced.SetNoEntryPriceTag(popUp);
        PopUp_ItemStore_Priced.SetBoardColor(popUp, Board_Common.BOARD_COL_DEF.PANEL_ITEM_GIFT);
        // Without this call the swatch stays hidden, which is right for goods that are not sold by
        // colour.
        if (_goods.CheckColorExist()) PopUp_ItemStore.SetColorIcon(popUp, StorePictures.ColorOf(_goods, _color));
        SetInAnimPattarn(popUp, POP_UP_ANIM_PATTARN.SHOP);
        return popUp;
    }
}
