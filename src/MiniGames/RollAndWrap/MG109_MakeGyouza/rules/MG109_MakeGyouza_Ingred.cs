namespace Kelu.MiniGames.MG109;

/// <summary>A wrapper, and how it changes under the player's hands.</summary>
sealed class MG109_MakeGyouza_Ingred : Component
{
    /// <summary>Its animations: folding over, and what pressing the edge does, a second for each place.</summary>
    public const string Fold = "Fold", Push = "Push";

    public SceneObject p_OnMeatModel = null!;

    /// <summary>A skin that can be folded, and where a swipe does so.</summary>
    public Supple? p_BaseSkinModel;
    public SceneObject? p_FoldPosObj;

    /// <summary>The places on its edge, in order.</summary>
    public SceneObject[] p_PushPosObj = [];

    /// <summary>The wet part of the edge.</summary>
    public Rope? Wetness;

    Animator Animator => Object.Get<Animator>()!;

    public void SetMeat() => p_OnMeatModel.Active = true;

    /// <param name="leaf">Is folded in.</param>
    public void SetBaseSkin_FoldAnim(SceneObject leaf)
    {
        p_BaseSkinModel!.Include(leaf);
        Animator.Play(Fold);
    }

    public bool Check_FoldAnimEnd() => qzModelAnim_Mecanim.IsEnd(Animator, 0);

    /// <param name="ratio">From 0 for an open edge to 1 for one that is closed all around.</param>
    public void SetPushSkin_AnimRatio(float ratio)
    {
        Animator.Speed = 0;
        Animator.Play(Push, start: MathF.Min(ratio, 0.9999f));
    }
}
