namespace Kelu.Game;

/// <summary>Holds the templates of what floats about a character's head, and makes copies of them.</summary>
public sealed class keluControl_Effect : Component
{
    /// <summary>In the order of <see cref="eKELU_EFFECT_DEF"/>.</summary>
    public SceneObject[] s_clsEffectArray = [];

    public SceneObject Entry(eKELU_EFFECT_DEF eEffect, eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_DEFALUT)
    {
        var effect = s_clsEffectArray[(int)eEffect].Copy();
        effect.SetLayerOfTree((int)eLayer);
        qzModelAnim_Mecanim.SetApplyRootMotion(effect.Get<Animator>(), false);
        return effect;
    }

    public void Release(SceneObject? clsEffectObj)
    {
        if (clsEffectObj != null) clsEffectObj.Destroy();
    }
}
