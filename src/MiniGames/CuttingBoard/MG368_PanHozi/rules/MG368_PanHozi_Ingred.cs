namespace Kelu.MiniGames.MG368;

/// <summary>A food to be hollowed out: whole at first, then a lid and a body.</summary>
sealed class MG368_PanHozi_Ingred : Component
{
    /// <summary>The animations of the whole food and of the body. The latter shows in each second how much is out.</summary>
    public const string Cut = "Cut", Hollow = "Hollow";

    public const int HOZI_ANIM_FRAME = 4;

    public SceneObject p_StartObj = null!, p_FutaObj = null!, p_MainObj = null!;

    /// <summary>Where the knife enters.</summary>
    public SceneObject p_ItemLocator = null!;

    /// <summary>What flies out with each scoop.</summary>
    public SceneObject p_HoziAnimData = null!;

    public Vector3 GetItemStartPos() => p_ItemLocator.LocalPosition;

    public void SetCutAnimRatio(float ratio) => Show(p_StartObj, Cut, ratio);

    public void SetHoziAnimRatio(float ratio) => Show(p_MainObj, Hollow, MathF.Floor(HOZI_ANIM_FRAME * ratio) / HOZI_ANIM_FRAME);

    public void ChangeOutFutaObj()
    {
        p_StartObj.Active = false;
        p_FutaObj.Active = p_MainObj.Active = true;
    }

    public void SetIngredAnim(SceneObject parent) =>
        MG368_PanHozi_IngredAnim.SetInit(p_HoziAnimData, parent, Object.LocalPosition);

    protected override void OnStarted() => p_FutaObj.Active = p_MainObj.Active = false;

    static void Show(SceneObject model, string animation, float share)
    {
        var animator = model.Get<Animator>()!;
        animator.Speed = 0;
        animator.Play(animation, start: MathF.Min(share, 0.9999f));
    }
}
