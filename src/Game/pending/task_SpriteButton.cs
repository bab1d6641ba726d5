/*
 * Adds a button component to the owner's own object and answers touches through the shared touch
 * check. The animation queries are true from the start, so callers that wait for a movement go
 * straight on, and the calls that would start one do nothing.
 */
namespace Kelu.Game;

/// <summary>Stand-in: a button that is always shown and reports a finger lifted from it, without looks or sounds.</summary>
public sealed class task_SpriteButton : Component
{
    public bool m_bDef_Open, m_bFreeTouch, m_bTouchEndAnim, m_bColorOff, m_bTouchProcOn;

    public static task_SpriteButton EntrySpriteButton_AddComp(SceneObject objOya, SceneObject objSprite, SceneObject? objSprite_On = null) =>
        objOya.Add<task_SpriteButton>();

    public static void LoadSE() { }

    /// <summary>
    /// The flag starts false, so a new button reports no touch until SetButtonTouchOn(true) or a
    /// direct write to the field.
    /// </summary>
    public bool IsButtonTouch() => m_bTouchProcOn && qzCommon.chkTPcellJustEnded_Camera_Multi(Object);

    public bool IsButtonAnimEnd() => true;

    public bool IsButtonWait() => true;

    public void SetButtonTouchOn(bool bTouchProcOn) => m_bTouchProcOn = bTouchProcOn;

    public void SetLayer(eSYS_LAYER_DEF eLayer) => Object.SetLayerOfTree((int)eLayer);

    public void SetButtonAnimIn() { }

    public void SetButtonAnimOut() { }

    public void RestartButton() { }

    public void SetButtonTouch_DirectOnOff(bool bOnOff) { }

    public void PlayButtonSE(bool bKettei) { }
}
