namespace Kelu.MiniGames.MG114;

/// <summary>The shadow that shows where a topping will come down.</summary>
sealed class MG114_Ingred_Shadow : Component
{
    const float FlatAlpha = 180 / 255f;

    static readonly Vector3 c_ShadowScale = new(0.75f, 0.1f, 2);

    SceneObject m_objFollow = null!;
    float m_fHeight;

    public static MG114_Ingred_Shadow Entry(SceneObject template, SceneObject parent, SceneObject follow, MG114_VARIANT variant)
    {
        if (follow.Parent != parent) qzDebug.Warning("parent is not follows parent!");
        var shadow = template.Copy(parent).Get<MG114_Ingred_Shadow>()!;
        (shadow.m_objFollow, shadow.m_fHeight) = (follow, variant.ShadowHeight);
        shadow.Object.LocalAngles = variant.Angles;
        shadow.Follow();
        if (!variant.HasFlatShadow) return shadow;

        shadow.Object.LocalScale = c_ShadowScale;
        qzModel_Material.SetAlpha_AllRenders(shadow.Object, FlatAlpha);
        return shadow;
    }

    public void SetRotate(Quaternion rotation) => Object.LocalRotation = rotation;

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => Follow();

    void Follow() => Object.LocalPosition = m_objFollow.LocalPosition.WithY(m_fHeight);
}
