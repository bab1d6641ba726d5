namespace Kelu.Game;

// The buttons, and what a touch of them means.
public sealed partial class Menu_FishingGame
{
    /// <summary>
    /// What the player asked for in a frame. ON: the button was let go; SEL: it is held; OFF: the finger slid off.
    /// </summary>
    public enum eFISHING_BUTTON { NONE, MODORU, COLLECTION, TODAY_CATCH, FISHING_ON, FISHING_OFF, FISHING_SEL, AD }

    /// <summary>Casts, strikes and stops the mark.</summary>
    public task_SpriteButton FishingButton = null!;

    /// <summary>For today's catch, the fish book and the chum.</summary>
    public task_SpriteButton TodayButton = null!, CollectionButton = null!, m_compButtonAd = null!;

    bool m_NoCollectBtn;

    eFISHING_BUTTON isButtonTouch()
    {
        if (m_compMenuRoot.m_eButton_Select == QZ_MENU_ROOT_BUTTON.RETURN) return eFISHING_BUTTON.MODORU;
        bool isPressed = FishingButton.IsButtonTouch(), isHeld = FishingButton.IsButtonTouch_Select();
        switch (m_Mode)
        {
            case MODE.DEF:
                if (isHeld) return eFISHING_BUTTON.FISHING_ON;
                if (CollectionButton.IsButtonTouch()) return eFISHING_BUTTON.COLLECTION;
                if (TodayButton.IsButtonTouch()) return eFISHING_BUTTON.TODAY_CATCH;
                return m_AdBtnFlg && m_compButtonAd.IsButtonTouch() ? eFISHING_BUTTON.AD : eFISHING_BUTTON.NONE;
            case MODE.FISHING_ON when isPressed: return eFISHING_BUTTON.FISHING_ON;
            case MODE.FISHING_ON: return isHeld ? eFISHING_BUTTON.NONE : eFISHING_BUTTON.FISHING_OFF;
            case MODE.FISHING_WAIT when isPressed: return eFISHING_BUTTON.FISHING_ON;
            case MODE.FISHING_SINK when isPressed: return eFISHING_BUTTON.FISHING_ON;
            case MODE.FISHING_SINK: return isHeld ? eFISHING_BUTTON.FISHING_SEL : eFISHING_BUTTON.FISHING_OFF;
            default: return eFISHING_BUTTON.NONE;
        }
    }

    void setButtonAnimIn()
    {
        RaiseWayOut(false);
        if (m_Mode is not (MODE.FISHING_SINK or MODE.RESULT)) m_compMenuRoot.Set_ButtonAnimIn();
        if (m_Mode != MODE.RESULT) FishingButton.SetButtonAnimIn();
        if (m_Mode is MODE.FISHING_WAIT or MODE.FISHING_SINK) return;
        TodayButton.SetButtonAnimIn();
        if (m_Mode != MODE.RESULT || !m_NoCollectBtn) CollectionButton.SetButtonAnimIn();
        if (m_Mode != MODE.DEF) return;
        if (m_AdBtnFlg) m_compButtonAd.SetButtonAnimIn();
        _recording.ShowButtons(true);
        _hints.SetActive(true);
    }

    /// <param name="all">The way out and the casting meter too, whatever the mode.</param>
    void setButtonAnimOut(bool all, bool keepMessage = false)
    {
        if (all || m_Mode is not (MODE.TODAY_CATCH or MODE.COLLECTION)) m_compMenuRoot.Set_ButtonAnimOut();
        foreach (var button in ModeButtons) button.SetButtonAnimOut();
        _recording.ShowButtons(false);
        if (all || m_Mode != MODE.FISHING_ON) CloseCastingMeter();
        _hints.SetActive(false, keepMessage);
    }

    bool isButtonAnimEnd() => m_compMenuRoot.Is_ButtonAnimEnd()
        && Array.TrueForAll(ModeButtons, static button => button.IsButtonAnimEnd());

    void setButtonTouchOn(bool bOn)
    {
        m_compMenuRoot.SetButtonTouch(bOn);
        // While a catch is shown, these are only places for it to fly to.
        foreach (var button in ModeButtons) button.SetButtonTouchOn(bOn && m_Mode != MODE.RESULT);
        _recording.SetTouch(bOn && m_Mode == MODE.DEF);
    }

    task_SpriteButton[] ModeButtons => [FishingButton, TodayButton, CollectionButton, m_compButtonAd];
}
