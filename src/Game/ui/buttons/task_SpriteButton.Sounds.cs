using static Kelu.Game.BUTTON_SE_DEF;
using static Kelu.Game.defineApl;

namespace Kelu.Game;

// A button has a select sound, for a finger that rests on it, and a decide sound. Their kind never tints the button, so the
// _Ex forms do the same as the plain ones.
public sealed partial class task_SpriteButton
{
    /// <summary>The kind that the button takes at its start, unless it was given another before.</summary>
    public BUTTON_SE_DEF m_eButton_SeNo = KETTEI;

    public bool m_bCol_ErrorColOff;

    float FRAME_SELECT_SE_WAIT = qzSysDef.qzCHG_FPS60(6);
    BUTTON_SE_DEF m_eButton_SeNo_Wk;
    SE m_eSeNo_Select = SE.SE_NONE;
    SE m_eSeNo = SE.SE_NONE;
    bool m_bSeTouchOnly;
    bool m_bSelectSe;
    float m_fFrame_SelectSe;

    public static void LoadSE() => SoundManager.loadSE(SE_TOUCH, SE_KETTEI, SE_CANCEL, SE_ERROR);

    public void SetButtonSE(BUTTON_SE_DEF eButton_SeNo, bool bCol_ErrorColOff = false)
    {
        var (select, decide) = eButton_SeNo switch
        {
            KETTEI => (SE_TOUCH, SE_KETTEI),
            CANCEL => (SE_TOUCH, SE_CANCEL),
            ERROR => (SE_ERROR, SE.SE_NONE),
            _ => (SE.SE_NONE, SE.SE_NONE),
        };
        SetButtonSE(eButton_SeNo, bCol_ErrorColOff, select, decide);
    }

    public void SetButtonSE(BUTTON_SE_DEF eButton_SeNo, bool bCol_ErrorColOff, SE eSENoSelect, SE eSENoKettei)
    {
        (m_eSeNo_Select, m_eSeNo) = (eSENoSelect, eSENoKettei);
        m_bCol_ErrorColOff = bCol_ErrorColOff;
        (m_eButton_SeNo_Wk, m_eButton_SeNo) = (eButton_SeNo, NONE);
    }

    public void SetButtonSE_Ex(BUTTON_SE_DEF eButton_SeNo, bool bCol_ErrorColOff) => SetButtonSE(eButton_SeNo, bCol_ErrorColOff);

    public void SetButtonSE_Ex(BUTTON_SE_DEF eButton_SeNo, bool bCol_ErrorColOff, SE eSENoSelect, SE eSENoKettei) =>
        SetButtonSE(eButton_SeNo, bCol_ErrorColOff, eSENoSelect, eSENoKettei);

    public void SetButtonSEPer_Ex(BUTTON_SE_DEF eButton_SeNo, bool bCol_ErrorColOff) =>
        SetButtonSE(eButton_SeNo, bCol_ErrorColOff);

    public void SetButtonSEPer_Ex(BUTTON_SE_DEF eButton_SeNo, bool bCol_ErrorColOff, SE eSENoSelect, SE eSENoKettei) =>
        SetButtonSE(eButton_SeNo, bCol_ErrorColOff, eSENoSelect, eSENoKettei);

    /// <summary>Keeps the start from giving the button its usual sounds.</summary>
    public void SetButtonSE_Protect() => m_eButton_SeNo_Wk = MAX;

    public BUTTON_SE_DEF GetButtonSE() => m_eButton_SeNo;

    /// <summary>While on, the decide sound stays silent.</summary>
    public void SetButtonSeTouchOnly(bool bOn) => m_bSeTouchOnly = bOn;

    /// <summary>How many frames a finger must rest before the select sound.</summary>
    public void SetButton_SelectFrame(float selectFrm) => FRAME_SELECT_SE_WAIT = selectFrm;

    /// <summary>Plays the decide sound or else the select sound.</summary>
    public void PlayButtonSE(bool bKettei)
    {
        var sound = bKettei ? m_eSeNo : m_eSeNo_Select;
        if (sound != SE.SE_NONE && !(bKettei && m_bSeTouchOnly)) SoundManager.playSEone(sound);
    }

    void CountTowardsSelectSound()
    {
        if (!m_bSelectSe) return;
        m_fFrame_SelectSe += FramesPassed;
        if (m_fFrame_SelectSe < FRAME_SELECT_SE_WAIT) return;
        m_bSelectSe = false;
        PlayButtonSE(bKettei: false);
    }
}
