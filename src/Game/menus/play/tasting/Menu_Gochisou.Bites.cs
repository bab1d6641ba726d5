/*
 * Runs the eating and keeps the list of bites, whose length is the one measure of how much was
 * eaten. EatUp waits for the first bite, then brings in the button and goes on taking bites until
 * that button is clicked or the list is full. entryMask takes the bites, and getMogu_Result ranks
 * their number for the face Kelu makes when she jumps in.
 */
namespace Kelu.Game;

// Eating: every click on the dish bites a piece out, until the player has had enough.
public sealed partial class Menu_Gochisou
{
    const float FRAME_MASK_WAIT = 20;
    const int FOOD_EAT_MAX = 80, HEARTY_BITES = 13, FEW_BITES = 7, DepthsOfBites = 10;

    static readonly Vector3 VEC_POS_BUTTON_SAITEN = new(350, -156, 0);

    /// <summary>The button that ends the eating.</summary>
    public task_SpriteButton m_compSpButtonCom = null!;

    public SceneObject m_objMask_Prefab = null!, m_objFoodEatCollider = null!;
    public Camera m_camera3D = null!;

    readonly List<Menu_RResult_Mask_Mouth> m_listMask_Entry = [];
    Menu_RecipeFood_Combi m_compRecipeFood_Combi = null!;
    SceneObject m_objMoguOya = null!;
    float m_fFrame_Mask;

    /// <summary>How much was eaten.</summary>
    MINIGAMESCORE getMogu_Result() => m_listMask_Entry.Count switch
    {
        > HEARTY_BITES => MINIGAMESCORE.GOOD,
        < FEW_BITES => MINIGAMESCORE.BAD,
        _ => MINIGAMESCORE.NORMAL,
    };

    IEnumerator<Wait> EatUp()
    {
        yield return Wait.Until(entryMask);
        closeMessage();
        m_compSpButtonCom.Object.Active = true;
        m_compSpButtonCom.Object.At(VEC_POS_BUTTON_SAITEN);
        m_compSpButtonCom.SetButtonTouchOn(true);
        m_compSpButtonCom.SetButtonAnimIn();
        yield return Wait.Until(() =>
        {
            // Asked before entryMask, so the click that ends the eating takes no bite.
            if (m_compSpButtonCom.IsButtonTouch()) return true;
            entryMask();
            m_fFrame_Mask = Math.Max(m_fFrame_Mask - qzSysDef.qzCOUNT_UP(), 0);
            return m_listMask_Entry.Count >= FOOD_EAT_MAX;
        });
        m_compSpButtonCom.SetButtonTouchOn(false);
        m_compSpButtonCom.SetButtonAnimOut();
        // The list has an entry by now, since the first wait ends only with a bite.
        yield return Wait.Until(() => m_compSpButtonCom.IsButtonAnimEnd() && m_listMask_Entry[^1].IsEnd());
    }

    bool entryMask()
    {
        if (!qzCommon.chkTP_NoColliderObj()
            || !qzCommon.chkTPcellJust_Camera_Multi(m_objFoodEatCollider, m_camera3D, MGMULTI_NO_DEF.MAX)) return false;
        // Holds back only the sound: a click within 20 frames of the last one still adds a bite.
        if (m_fFrame_Mask <= 0)
        {
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            m_fFrame_Mask = FRAME_MASK_WAIT;
        }
        var mirrored = qzRand.qzGetRand(100) >= 50 ? new Vector3(-1, 1, 1) : Vector3.One;
        float tilt = qzRand.qzGetRand(100) * 0.9f - 45;
        // Depths run from 0 down to -9 and start over, so the eleventh bite lies at 0 again.
        m_listMask_Entry.Add(Menu_RResult_Mask_Mouth.EntryMask_Touch(
            m_objMask_Prefab, m_objMoguOya, qzInput.GetTpDatJust(), -(m_listMask_Entry.Count % DepthsOfBites), new(0, 0, tilt),
            mirrored, eSYS_LAYER_DEF.eL_2D_COM, eSYS_LAYER_DEF.eL_2D_COM));
        // The 14th bite is the first that getMogu_Result ranks GOOD.
        if (m_listMask_Entry.Count == HEARTY_BITES + 1) m_compSpButtonCom.SetButtonAnimAction_Direct();
        return true;
    }
}
