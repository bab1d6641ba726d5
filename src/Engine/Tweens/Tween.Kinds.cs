namespace Kelu.Engine;

public sealed partial class Tween
{
    /// <summary>Reports a number on its way to a receiver. The object only lends it its life.</summary>
    public static Tween Value(SceneObject owner, float from, float to, float seconds, Ease ease, Action<float> receiver) =>
        new(owner, seconds, ease, new Number(from, to, receiver));

    /// <summary>Moves to a place in the world.</summary>
    public static Tween MoveTo(SceneObject target, Axes position, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, new Move(target, position, static it => it.Position, static (it, at) => it.Position = at));

    public static Tween MoveToLocal(SceneObject target, Axes position, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease,
            new Move(target, position, static it => it.LocalPosition, static (it, at) => it.LocalPosition = at));

    public static Tween ScaleTo(SceneObject target, Axes scale, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease,
            new Move(target, scale, static it => it.LocalScale, static (it, size) => it.LocalScale = size));

    /// <summary>Turns to angles in its parent, each the shorter way round.</summary>
    public static Tween TurnToLocal(SceneObject target, Axes angles, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, new Turn(target, angles));

    /// <summary>Turns about the object's own axes by any amount, whole turns too.</summary>
    public static Tween TurnBy(SceneObject target, Vector3 angles, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, new Spin(target, angles));

    /// <summary>Changes the alpha of every material on the object and below it.</summary>
    public static Tween FadeTo(SceneObject target, float alpha, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, new Fade(target, alpha));
}
