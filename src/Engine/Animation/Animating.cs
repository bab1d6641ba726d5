namespace Kelu.Engine;

/// <summary>The short way to bring a model to life.</summary>
public static class Animating
{
    /// <summary>Adds an animator with one state for each clip; the first plays at once.</summary>
    public static Animator Animate(this SceneObject model, params ReadOnlySpan<Clip> clips) =>
        model.Animate(new AnimationController(clips));

    public static Animator Animate(this SceneObject model, AnimationController controller) =>
        model.Add(new Animator { Controller = controller });
}
