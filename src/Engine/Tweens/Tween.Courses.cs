namespace Kelu.Engine;

// What a tween changes. The usual courses have all they need from the start, so that nothing is allocated while a tween runs.
public sealed partial class Tween
{
    /// <summary>The way from start to goal, fixed when the tween begins.</summary>
    abstract class Course
    {
        /// <summary>In units or degrees.</summary>
        public float Distance { get; protected set; }

        public abstract void Begin();

        public abstract void Show(float share);
    }

    sealed class Number(float from, float to, Action<float> receiver) : Course
    {
        public override void Begin() => Distance = Math.Abs(to - from);

        public override void Show(float share) => receiver(float.Lerp(from, to, share));
    }

    /// <summary>Leaves the axes alone for which no goal is given.</summary>
    sealed class Move(
        SceneObject target, Axes goal, Func<SceneObject, Vector3> read, Action<SceneObject, Vector3> write) : Course
    {
        Vector3 _start, _end;

        public override void Begin()
        {
            _start = read(target);
            _end = goal.Over(_start);
            Distance = Vector3.Distance(_start, _end);
        }

        public override void Show(float share) =>
            write(target, goal.Taking(Vector3.Lerp(_start, _end, share)).Over(read(target)));
    }

    /// <summary>Takes the shorter way round on each axis.</summary>
    sealed class Turn(SceneObject target, Axes goal) : Course
    {
        Vector3 _start, _way;

        public override void Begin()
        {
            _start = target.LocalAngles;
            var way = goal.Over(_start);
            for (int axis = 0; axis < 3; axis++) way[axis] = Maths.DeltaAngle(_start[axis], way[axis]);
            (_way, Distance) = (way, way.Length());
        }

        public override void Show(float share) => target.LocalAngles = _start + _way * share;
    }

    sealed class Spin(SceneObject target, Vector3 angles) : Course
    {
        Quaternion _start;

        public override void Begin() => (_start, Distance) = (target.LocalRotation, angles.Length());

        public override void Show(float share) => target.LocalRotation = _start * Rotations.Euler(angles * share);
    }

    sealed class Fade(SceneObject target, float alpha) : Course
    {
        (Material Material, float Start)[] _materials = [];

        public override void Begin()
        {
            _materials = [.. target.GetAllInTree<Renderer>(includeInactive: true)
                .SelectMany(renderer => renderer.Materials.ToArray())
                .Select(material => (material, material.Color.A))];
            Distance = 1;
        }

        public override void Show(float share)
        {
            foreach (var (material, start) in _materials)
                material.Color = material.Color.WithAlpha(Maths.Lerp(start, alpha, share));
        }
    }
}
