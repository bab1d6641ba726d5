/*
 * Shows and hides the hand and cutlery objects of a body to suit the animation being played.
 * InitHandObj must come first, as it finds the objects that the other steps index by
 * KELU_HAND_TYPE. Play then resets the hands and either changes them at once or starts a task that
 * counts up to the moment of change. The changed hands stay until the next reset.
 */
using static Kelu.Game.keluControl_Hand.KELU_HAND_TYPE;
using HandAnim = Kelu.Game.eKELU_ANIM_HAND_DEF;

namespace Kelu.Game;

/// <summary>Switches a body's big hands and cutlery on and off in time with its animation.</summary>
public sealed class keluControl_Hand : Component
{
    /// <summary>GOOD is a raised thumb, PICE a victory sign.</summary>
    public enum KELU_HAND_TYPE { NONE, _R_DEF, _L_DEF, _R_GOOD, _L_GOOD, _R_PICE, _L_PICE, _R_SPOON, _L_FORK, MAX }

    /// <summary>
    /// Indexed by KELU_HAND_TYPE, so the order must match the enumeration.
    /// </summary>
    static readonly string[] Names =
    [
        "", "a_Hand_R_00", "a_Hand_L_00", "a_bigHand_R_00", "a_bigHand_L_00", "a_bigHand_R_01", "a_bigHand_L_01",
        "tool_spoon_10", "tool_fork_10",
    ];

    public eKELU_ANIM_BODY_DEF m_eAnim_Body;
    public HandAnim m_eAnim_Hand;
    public keluControl.CHARACTOR_DEF m_eCharactor;
    public bool m_bToolOn;
    public float m_fSpeed;

    List<bool> m_bHandActive_Now = [];
    List<SceneObject?> m_objHand_Array = [];
    task_Func? m_compFunc_Hand;
    float m_fFrame;
    float m_fFrameCB;

    public bool m_bR_DEF => IsShown(_R_DEF);
    public bool m_bL_DEF => IsShown(_L_DEF);
    public bool m_bR_Good => IsShown(_R_GOOD);
    public bool m_bL_Good => IsShown(_L_GOOD);
    public bool m_bR_Pice => IsShown(_R_PICE);
    public bool m_bL_Pice => IsShown(_L_PICE);
    public bool m_bR_Spoon => IsShown(_R_SPOON);
    public bool m_bL_Fork => IsShown(_L_FORK);

    /// <summary>
    /// Bodies not listed get NORMAL, which has no change frame and so keeps the hands as ResetHand
    /// left them.
    /// </summary>
    public static HandAnim HandFor(eKELU_ANIM_BODY_DEF body) => body switch
    {
        eKELU_ANIM_BODY_DEF.RECOVRY_SUCCESS => HandAnim.DOUBLE_GOOD,
        eKELU_ANIM_BODY_DEF.SINGLE_GOOD => HandAnim.SINGLE_GOOD,
        eKELU_ANIM_BODY_DEF.BROM_R_GOOD => HandAnim.BROM_R_GOOD,
        eKELU_ANIM_BODY_DEF.BROM_FURUFURU => HandAnim.BROM_FURUFURU,
        eKELU_ANIM_BODY_DEF.BROM_HIKITURI => HandAnim.BROM_HIKITURI,
        eKELU_ANIM_BODY_DEF.BROM_GOOD => HandAnim.BROM_GOOD,
        _ => HandAnim.NORMAL,
    };

    public void InitHandObj(keluControl.CHARACTOR_DEF eCharactor, SceneObject clsBodyObj, bool bToolOn)
    {
        (m_eCharactor, m_bToolOn) = (eCharactor, bToolOn);
        m_objHand_Array = [.. Names.Select(clsBodyObj.Descendant)];
        // With bToolOn the spoon and fork count as shown from the start, even if their objects are
        // inactive or missing.
        m_bHandActive_Now =
            [.. m_objHand_Array.Select((hand, type) => hand?.Active == true || (bToolOn && type >= (int)_R_SPOON))];
    }

    public void Play(eKELU_ANIM_BODY_DEF eAnim_Body, HandAnim eAnim_Hand, float fSpeed)
    {
        (m_eAnim_Body, m_eAnim_Hand, m_fSpeed) = (eAnim_Body, eAnim_Hand, fSpeed);
        entryHandAnim();
    }

    public void ResetHand()
    {
        // Stops at the first type the body has no object for, and the types after it keep their
        // state. The cutlery comes back only when m_bToolOn is set.
        for (var type = _R_DEF; type < MAX && m_objHand_Array[(int)type] != null; type++)
            SetHandActive(type, type is _R_DEF or _L_DEF || (m_bToolOn && type is _R_SPOON or _L_FORK));
    }

    /// <summary>Has no effect.</summary>
    public void ChgHandObj()
    {
    }

    public void entryHandAnim()
    {
        // A count left from the previous animation would otherwise change the hands in the middle
        // of the new one.
        if (m_compFunc_Hand != null) m_compFunc_Hand.Release();
        m_compFunc_Hand = null;
        ResetHand();
        // This animation drops the cutlery at its very start, so FramesUntilChange gives null for
        // it and no count follows.
        if (m_eAnim_Hand == HandAnim.BROM_HIKITURI) Change();
        if (FramesUntilChange(m_eAnim_Hand) is not { } frames) return;
        (m_fFrame, m_fFrameCB) = (0, frames / m_fSpeed);
        // A faster animation reaches its moment sooner: DOUBLE_GOOD at speed 2 changes at 30 / 2 =
        // 15. At speed 0 the limit is infinite and the change never comes.
        m_compFunc_Hand = task_Func.EntryComp(Object, CountToChange, null);
    }

    static float? FramesUntilChange(HandAnim animation) => animation switch
    {
        HandAnim.DOUBLE_GOOD => 30,
        HandAnim.SINGLE_GOOD => 25,
        HandAnim.BROM_R_GOOD => 28,
        HandAnim.BROM_GOOD => 35,
        HandAnim.BROM_FURUFURU => 60,
        _ => null,
    };

    bool CountToChange(object? _)
    {
        m_fFrame += qzSysDef.qzCOUNT_UP();
        if (m_fFrame < m_fFrameCB) return false;
        Change();
        // The count is over, so entryHandAnim must find no task left to release.
        m_compFunc_Hand = null;
        return true;
    }

    void Change()
    {
        if (m_eAnim_Hand is HandAnim.BROM_FURUFURU or HandAnim.BROM_HIKITURI)
        {
            SetHandActive(_R_SPOON, false);
            SetHandActive(_L_FORK, false);
            return;
        }

        SetHandActive(_R_GOOD, true);
        // The right thumb has already been shown; the left one joins it for these two animations
        // alone.
        if (m_eAnim_Hand is HandAnim.DOUBLE_GOOD or HandAnim.BROM_GOOD) SetHandActive(_L_GOOD, true);
    }

    /// <summary>
    /// The list is empty before InitHandObj, and the answer is then false instead of an index
    /// error.
    /// </summary>
    bool IsShown(KELU_HAND_TYPE type) => (int)type < m_bHandActive_Now.Count && m_bHandActive_Now[(int)type];

    void SetHandActive(KELU_HAND_TYPE type, bool shown)
    {
        m_bHandActive_Now[(int)type] = shown;
        qzModelUtil.SetActive(m_objHand_Array[(int)type], shown);
    }
}
