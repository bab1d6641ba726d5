/*
 * Keeps a shadow at a fixed height below a topping and stretches a line between them. Entry sets
 * it up for the variant, and Follow then runs on each update. Both objects need the same parent,
 * because Follow copies local positions.
 */
namespace Kelu.MiniGames.MG114;

/// <summary>The shadow that shows where a topping will come down, and the line from one to the other.</summary>
sealed class MG114_Ingred_Shadow : Component
{
    const float FlatAlpha = 180 / 255f;

    static readonly Vector3 c_ShadowScale = new(0.75f, 0.1f, 2);

    SceneObject m_objFollow = null!, _shade = null!, _way = null!;
    float m_fHeight, _waitingHeight;

    public static MG114_Ingred_Shadow Entry(SceneObject template, SceneObject parent, SceneObject follow, MG114_VARIANT variant)
    {
        if (follow.Parent != parent) qzDebug.Warning("parent is not follows parent!");
        var shadow = template.Copy(parent).Get<MG114_Ingred_Shadow>()!;
        (shadow.m_objFollow, shadow.m_fHeight, shadow._waitingHeight) = (follow, variant.ShadowHeight, variant.Height);
        (shadow._shade, shadow._way) = (shadow.Object.Children[0], shadow.Object.Children[1]);
        shadow.Object.LocalAngles = variant.Angles;
        // Places the shadow at once, before its first update.
        shadow.Follow();
        if (!variant.HasFlatShadow) return shadow;

        shadow._shade.LocalScale = c_ShadowScale;
        qzModel_Material.SetAlpha_AllRenders(shadow._shade, FlatAlpha);
        return shadow;
    }

    public void SetRotate(Quaternion rotation) => Object.LocalRotation = rotation;

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => Follow();

    void Follow()
    {
        var topping = m_objFollow.LocalPosition;
        Object.LocalPosition = topping.WithY(m_fHeight);
        // Hides the line while the topping is above its waiting height. With heights 8.5 and 13 it
        // shows below 13.1, and is 4.5 long at the wait.
        _way.Active = topping.Y > m_fHeight && topping.Y < _waitingHeight + 0.1f;
        if (_way.Active) _way.LocalScale = new(1, topping.Y - m_fHeight, 1);
    }
}
