/*
 * Copies a prefab under a new holder object and puts a component on the holder that watches the
 * copy's animators. Each update goes through their layers, and the first non-looping layer found
 * at its end destroys the holder. The pose given by the caller goes to the holder, not to the
 * copy.
 */
namespace Kelu.Game;

/// <summary>Plays an animated effect once, and removes it when the first of its animations has ended.</summary>
public sealed class func_Effect : Component
{
    List<Animator> m_comAll = [];

    public static SceneObject Entry(SceneObject prefab) => Entry_TRS(prefab, Vector3.Zero, Vector3.Zero, Vector3.One);

    public static SceneObject Entry_TRS(SceneObject prefab, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca)
    {
        var holder = new SceneObject("Effect");
        var effect = holder.Add(new func_Effect { m_comAll = prefab.Copy(holder).GetAllInTree<Animator>() });
        if (effect.AnyLayer(qzModelAnim_Mecanim.IsNowStateLoop))
            qzDebug.Warning($"The effect {prefab.Name} loops and will never end.");
        (holder.Position, holder.Angles, holder.LocalScale) = (vec3Pos, vec3Rot, vec3Sca);
        return holder;
    }

    public static void Set_Layer(SceneObject obj, eSYS_LAYER_DEF eLayer) => qzModelUtil.SetLayer(obj, eLayer);

    protected override void OnUpdate()
    {
        if (AnyLayer(HasEnded)) Object.Destroy();
    }

    /// <summary>
    /// A looping layer does not count as ended, so only a layer that plays once can finish the
    /// effect.
    /// </summary>
    static bool HasEnded(Animator animator, int layer) =>
        !qzModelAnim_Mecanim.IsNowStateLoop(animator, layer) && qzModelAnim_Mecanim.IsEnd(animator, layer);

    /// <summary>
    /// Without animators this is false, so the effect stays until something else destroys it.
    /// </summary>
    bool AnyLayer(Func<Animator, int, bool> test)
    {
        foreach (var animator in m_comAll)
            for (int layer = 0; layer < qzModelAnim_Mecanim.GetLayerCount(animator); layer++)
                if (test(animator, layer)) return true;
        return false;
    }
}
