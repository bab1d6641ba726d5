/*
 * Opens and closes the fridge and freezer doors by setting triggers on one animator, and tells
 * what is open from the state that this animator is in. Nothing is remembered here, so an answer
 * changes when the animator changes state and not when a Set method is called. The locators are
 * only handed out.
 */
namespace Kelu.Game;

/// <summary>The fridge, with a freezer on top of it. Its animator opens and closes the doors.</summary>
public sealed class tool_reizou_00 : Component
{
    /// <summary>
    /// Each name serves twice, as a trigger in the Set methods and as a state on layer 0 in IsIn.
    /// Renaming one in the animator means renaming both there.
    /// </summary>
    public static readonly string c_strTriggerName_Open = "open", c_strTriggerName_Close = "close";
    public static readonly string c_strTriggerName_FreezeOpen = "freezeOpen", c_strTriggerName_FreezeClose = "freezeClose";

    public Animator m_cmpLinkedAnimator = null!;

    // The shelves: down or up, left or right.
    public SceneObject m_objLinkedLocator_DL = null!, m_objLinkedLocator_DR = null!;
    public SceneObject m_objLinkedLocator_UL = null!, m_objLinkedLocator_UR = null!;
    public SceneObject m_objLinkedLocatorFreeze_DL = null!, m_objLinkedLocatorFreeze_DR = null!;
    public SceneObject m_objLinkedLocatorFreeze_UL = null!, m_objLinkedLocatorFreeze_UR = null!;

    public static tool_reizou_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_reizou_00>(template, parent, position);

    public static tool_reizou_00? GetComponentSub(SceneObject obj) => obj.Get<tool_reizou_00>();

    public void SetOpen() => m_cmpLinkedAnimator.SetTrigger(c_strTriggerName_Open);

    public void SetClose() => m_cmpLinkedAnimator.SetTrigger(c_strTriggerName_Close);

    public void SetFreezeOpen() => m_cmpLinkedAnimator.SetTrigger(c_strTriggerName_FreezeOpen);

    public void SetFreezeClose() => m_cmpLinkedAnimator.SetTrigger(c_strTriggerName_FreezeClose);

    /// <summary>
    /// Compares with the one present state of layer 0, so this and IsFreezeOpen are not true
    /// together.
    /// </summary>
    public bool IsOpen() => IsIn(c_strTriggerName_Open);

    public bool IsFreezeOpen() => IsIn(c_strTriggerName_FreezeOpen);

    /// <summary>
    /// Not the opposite of IsOpen: in the freezeOpen or freezeClose state both are false.
    /// </summary>
    public bool IsClose() => IsIn(c_strTriggerName_Close);

    public SceneObject GetLocator_DL() => m_objLinkedLocator_DL;

    public SceneObject GetLocator_DR() => m_objLinkedLocator_DR;

    public SceneObject GetLocator_UL() => m_objLinkedLocator_UL;

    public SceneObject GetLocator_UR() => m_objLinkedLocator_UR;

    public SceneObject GetLocator_FreezeDL() => m_objLinkedLocatorFreeze_DL;

    public SceneObject GetLocator_FreezeDR() => m_objLinkedLocatorFreeze_DR;

    public SceneObject GetLocator_FreezeUL() => m_objLinkedLocatorFreeze_UL;

    public SceneObject GetLocator_FreezeUR() => m_objLinkedLocatorFreeze_UR;

    bool IsIn(string state) => qzModelAnim_Mecanim.GetNowStateHashID(m_cmpLinkedAnimator, 0)
        == qzModelAnim_Mecanim.GetStateHashID(m_cmpLinkedAnimator, 0, state);
}
