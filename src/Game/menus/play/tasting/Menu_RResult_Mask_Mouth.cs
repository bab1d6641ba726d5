/*
 * Plays one bite at a touched point. EntryMask_Touch places a copy there, Bite closes the jaws and
 * swaps them for the hole, and IsEnd turns true 10 frames later. The hole stays until ReleaseMask
 * destroys the whole object.
 */
namespace Kelu.Game;

/// <summary>A mouth that snaps shut where the player has touched the dish, and leaves the mark of its bite.</summary>
public sealed class Menu_RResult_Mask_Mouth : Component
{
    const float FRAME_CELLFADE = 10, AnimationSpeed = 1.5f;

    public SceneObject m_objMogu = null!, m_objMouth = null!;

    bool _isDone;

    public static Menu_RResult_Mask_Mouth EntryMask_Touch(SceneObject objMask_Prefab, SceneObject objFoodEat_Oya, TPData tpd_Just,
        float fZ, Vector3 vecRot, Vector3 vecSca, eSYS_LAYER_DEF eLayer, eSYS_LAYER_DEF eLayer_Mouth)
    {
        // The touch is turned into a place as the eL_2D_COM camera sees it. Its depth is then
        // replaced by fZ.
        var touched = qzModel_Matrix.Get_ViewTranse_TPData(tpd_Just, 0, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!);
        var mouth = Placing.Copy<Menu_RResult_Mask_Mouth>(objMask_Prefab, objFoodEat_Oya, touched.WithZ(fZ));
        (mouth.Object.LocalAngles, mouth.Object.LocalScale) = (vecRot, vecSca);
        // Hole and jaws get a layer each, so different cameras can draw them.
        mouth.m_objMogu.SetLayerOfTree((int)eLayer);
        mouth.m_objMouth.SetLayerOfTree((int)eLayer_Mouth);
        return mouth;
    }

    public static void ReleaseMask(SceneObject objMask) => objMask.Destroy();

    public bool IsEnd() => _isDone;

    protected override void OnStarted() => StartRoutine(Bite());

    IEnumerator<Wait> Bite()
    {
        var jaws = m_objMouth.Get<Animator>();
        qzModelAnim_Mecanim.SetReset(jaws, 0);
        // The clip of 0.3 seconds from GochisouScene takes 0.2 at this speed.
        qzModelAnim_Mecanim.SetSpeed(jaws, AnimationSpeed);
        yield return Wait.Until(() => qzModelAnim_Mecanim.IsEnd(jaws, 0));
        (m_objMogu.Active, m_objMouth.Active) = (true, false);
        yield return FrameCounter.Frames(FRAME_CELLFADE);
        _isDone = true;
    }
}
