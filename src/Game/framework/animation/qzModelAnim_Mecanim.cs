using static Kelu.Game.qzModelUtil;

namespace Kelu.Game;

/// <summary>
/// The game's door to animators: converts between 60-per-second frames, seconds and normalised time.
/// An animator on an inactive object reads as if nothing were playing, and ignores changes of state.
/// </summary>
public static partial class qzModelAnim_Mecanim
{
    /// <summary>The first animator of the active tree whose object's name contains the text.</summary>
    public static Animator? GetComp_Animator(SceneObject? obj, string strName) =>
        IsMissing(obj) ? null : obj.GetAllInTree<Animator>().Find(animator => animator.Object.Name.Contains(strName));

    public static bool IsInitialized(Animator? in_clsAnimator) => in_clsAnimator != null && in_clsAnimator.Object.ActiveInTree;

    public static void SetSpeed(Animator? in_clsAnimator, float fSpeed)
    {
        if (IsAbsent(in_clsAnimator)) return;
        if (fSpeed < 0) qzDebug.Warning($"{in_clsAnimator} can't play at the speed {fSpeed}.");
        else in_clsAnimator.Speed = fSpeed;
    }

    public static float GetSpeed(Animator? in_clsAnimator) => IsAbsent(in_clsAnimator) ? 0 : in_clsAnimator.Speed;

    public static void SetStop(Animator? in_clsAnimator) => SetSpeed(in_clsAnimator, 0);

    public static void SetResume(Animator? in_clsAnimator) => SetSpeed(in_clsAnimator, 1);

    public static bool IsStop(Animator? in_clsAnimator) => !IsAbsent(in_clsAnimator) && in_clsAnimator.Speed == 0;

    public static int GetLayerCount(Animator? in_clsAnimator) => IsAbsent(in_clsAnimator) ? 0 : in_clsAnimator.LayerCount;

    /// <summary>Switches every animator of the active tree.</summary>
    public static void SetEnable(SceneObject? obj, bool bEnable)
    {
        if (IsMissing(obj)) return;
        foreach (var animator in obj.GetAllInTree<Animator>()) animator.Enabled = bEnable;
    }

    public static void SetEnable(Animator? in_clsAnimator, bool bEnable)
    {
        if (!IsAbsent(in_clsAnimator)) in_clsAnimator.Enabled = bEnable;
    }

    public static void SetTrigger(Animator? in_clsAnimator, string strTrigger)
    {
        if (!IsAbsent(in_clsAnimator)) in_clsAnimator.SetTrigger(strTrigger);
    }

    public static void SetRuntimeAnimatorController(Animator? in_clsAnimator, AnimationController? clsController)
    {
        if (!IsAbsent(in_clsAnimator)) in_clsAnimator.Controller = clsController;
    }

    public static void SetRuntimeAnimatorController(SceneObject? obj, AnimationController? clsController)
    {
        if (obj?.Get<Animator>() is { } animator) animator.Controller = clsController;
        else qzDebug.Error($"SetRuntimeAnimatorController : {obj} has no animator.");
    }

    /// <summary>Whether the clips may move and turn the animator's own object.</summary>
    public static void SetApplyRootMotion(Animator? in_clsAnimator, bool bApply)
    {
        if (!IsAbsent(in_clsAnimator)) in_clsAnimator.MovesOwnObject = bApply;
    }

    static bool IsAbsent([System.Diagnostics.CodeAnalysis.NotNullWhen(false)] Animator? animator)
    {
        if (animator != null) return false;
        qzDebug.Warning("in_clsAnimator is NULL!!!");
        return true;
    }
}
