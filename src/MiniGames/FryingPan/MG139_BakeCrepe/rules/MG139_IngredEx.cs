namespace Kelu.MiniGames.MG139;

/// <summary>The topping of a galette: it falls onto it by itself, and then bakes when told.</summary>
sealed class MG139_IngredEx : Component
{
    public const string c_sName_AnimPara = "bake", c_sName_AnimStateEnd = "end";

    static readonly int End = Animator.Hash($"{AnimationController.BaseLayer}.{c_sName_AnimStateEnd}");

    public Animator m_cmpLinkedAnimator = null!;

    public bool IsEnd => m_cmpLinkedAnimator.State().Hash == End;

    public static MG139_IngredEx Entry(SceneObject res, SceneObject parent, Vector3 place) =>
        res.Copy(parent).At(place).Get<MG139_IngredEx>()!;

    public void SetProcBaking() => m_cmpLinkedAnimator.Set(c_sName_AnimPara, true);
}
