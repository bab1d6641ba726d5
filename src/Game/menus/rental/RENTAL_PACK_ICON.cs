namespace Kelu.Game;

/// <summary>A pack of recipes that can go round among friends, as a button that shows in which direction.</summary>
public sealed class RENTAL_PACK_ICON : Component
{
    const float PulseFrames = 45;

    public GameSecret.ePack_ItemIdx m_ePackNo;
    public task_SpriteButton Button = null!;
    public qzFontText Name = null!, m_tkModeTxt = null!;

    /// <summary>Carries the mode's text.</summary>
    public SceneObject Tag = null!;

    /// <summary>The marks of a pack that is the player's, that can't be had now, and that a friend could lend.</summary>
    public SceneObject m_oPurchased = null!, m_oLock = null!, m_tkFontText_Rental = null!;

    bool m_bLend, m_bPackOff;

    /// <summary>Whether it was pressed in this frame. A pack that is lent out can't be lent again on the same day.</summary>
    public bool IsChosen => !m_bLend && Button.IsButtonTouch();

    /// <summary>Why a press in this frame led to nothing, if there was one.</summary>
    public eKELU_TEXT? Refusal => Button.IsButtonTouchError() ? eKELU_TEXT.RTL_NO_SERVICE_YET
        : m_bLend && Button.IsButtonTouch() ? eKELU_TEXT.COM_COMING_TOMORROW
        : null;

    /// <summary>Takes the pack out of the swap as long as the screen is there.</summary>
    public void SetJsonOFFButton()
    {
        if (m_bPackOff) return;
        m_bPackOff = true;
        Button.Refuse();
    }

    public void ShowOptions()
    {
        bool isOpen = GameSecret.Is_PackOpen(m_ePackNo);
        task_FBFriendRental.IsRentalPlay(m_ePackNo, out bool isLent, out _);
        m_bLend = isOpen && isLent;
        m_oLock.Active = m_bPackOff || m_bLend;
        m_oPurchased.Active = !m_bPackOff && isOpen && !m_bLend;
        m_tkFontText_Rental.Active = !m_bPackOff && !isOpen;
        Tag.Active = !m_bPackOff && !m_bLend;
        m_tkModeTxt.SetText(keluTextTable.Get(isOpen ? eKELU_TEXT.RTL_KASI : eKELU_TEXT.RTL_KARI));
    }

    protected override void OnStarted() => task_CellFade
        .EntryTask(m_tkFontText_Rental, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, PulseFrames, -1, 1.2f, 1, useBase: true)
        .SetTask_FrameRand();
}
