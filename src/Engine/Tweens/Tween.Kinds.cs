namespace Kelu.Engine;

public sealed partial class Tween
{
    /// <summary>Reports a number on its way to a receiver. The object only lends it its life.</summary>
    public static Tween Value(SceneObject owner, float from, float to, float seconds, Ease ease, Action<float> receiver) =>
        new(owner, seconds, ease, () => new(Math.Abs(to - from), share => receiver(float.Lerp(from, to, share))));

    /// <summary>Moves to a place in the world.</summary>
    public static Tween MoveTo(SceneObject target, Axes position, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, () => Towards(position, () => target.Position, value => target.Position = value));

    public static Tween MoveToLocal(SceneObject target, Axes position, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, () => Towards(position, () => target.LocalPosition, value => target.LocalPosition = value));

    public static Tween ScaleTo(SceneObject target, Axes scale, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, () => Towards(scale, () => target.LocalScale, value => target.LocalScale = value));

    /// <summary>Turns to angles in the world, each the shorter way round.</summary>
    public static Tween TurnTo(SceneObject target, Axes angles, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, () => Round(target.Angles, angles, value => target.Angles = value));

    public static Tween TurnToLocal(SceneObject target, Axes angles, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, () => Round(target.LocalAngles, angles, value => target.LocalAngles = value));

    /// <summary>Turns about the object's own axes by any amount, whole turns too.</summary>
    public static Tween TurnBy(SceneObject target, Vector3 angles, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, () =>
        {
            var start = target.LocalRotation;
            return new(angles.Length(), share => target.LocalRotation = start * Rotations.Euler(angles * share));
        });

    /// <summary>Changes the colour of every material on the object and below it.</summary>
    public static Tween ColorTo(SceneObject target, Color color, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease, () => Recolor(target, (start, _, share) => Color.Lerp(start, color, share)));

    /// <summary>As <see cref="ColorTo"/>, for the alpha alone.</summary>
    public static Tween FadeTo(SceneObject target, float alpha, float seconds, Ease ease = Ease.Linear) =>
        new(target, seconds, ease,
            () => Recolor(target, (start, now, share) => now.WithAlpha(Maths.Lerp(start.A, alpha, share))));

    static Course Towards(Axes goal, Func<Vector3> read, Action<Vector3> write)
    {
        Vector3 start = read(), end = goal.Over(start);
        return new(Vector3.Distance(start, end), share => write(goal.Taking(Vector3.Lerp(start, end, share)).Over(read())));
    }

    static Course Round(Vector3 start, Axes goal, Action<Vector3> write)
    {
        var way = goal.Over(start);
        for (int axis = 0; axis < 3; axis++) way[axis] = Maths.DeltaAngle(start[axis], way[axis]);
        return new(way.Length(), share => write(start + way * share));
    }

    static Course Recolor(SceneObject target, Func<Color, Color, float, Color> mix)
    {
        var starts = target.GetAllInTree<Renderer>(includeInactive: true)
            .SelectMany(renderer => renderer.Materials.ToArray())
            .Select(material => (material, material.Color))
            .ToArray();
        return new(1, share =>
        {
            foreach (var (material, start) in starts) material.Color = mix(start, material.Color, share);
        });
    }
}
