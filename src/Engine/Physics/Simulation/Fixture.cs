/*
 * Turns a collider's solid in the world into one relative to its actor, and that into shapes for
 * the physics library. NoteChange marks the fixture, Review recomputes the solid and tells the
 * actor of a real difference, and AddShapes puts the shapes on the actor's native body. Each shape
 * carries its Fixture, which leads filters and overlap tests back to collider and actor.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Kelu.Engine;

/// <summary>A shape of the simulation that knows where it comes from.</summary>
internal interface IPiece
{
    Fixture Fixture { get; }
}

/// <summary>A collider's place in the simulation: its solid as seen from its actor, and the shapes made of that.</summary>
internal sealed class Fixture(Collider collider, Actor actor)
{
    ConvexPiece? _convex;
    TrianglePiece[]? _triangles;
    bool _changed = true;
    int _layer;

    public Collider Collider => collider;

    public Actor Actor => actor;

    /// <summary>Around the actor's origin and along its axes, without its scale.</summary>
    public Solid Solid { get; private set; }

    public bool IsTrigger { get; private set; }

    public void NoteChange() => _changed = true;

    /// <summary>Looks whether the collider has changed in any way but by moving with its actor.</summary>
    public void Review()
    {
        ref readonly var inWorld = ref collider.Solid;
        if (!_changed && _layer == collider.Object.Layer) return;
        _changed = false;

        var owner = actor.Object;
        // Takes off the owner's position, then its rotation: with an unrotated owner at x = 5, a
        // collider at x = 7 lies at x = 2. One that merely rode along gives the same solid again
        // and stops at the next check.
        var solid = inWorld.Moved(
            Matrix4x4.CreateTranslation(-owner.Position) * Matrix4x4.CreateFromQuaternion(owner.Rotation.Inverted));
        if (solid.IsAlike(Solid) && IsTrigger == collider.IsTrigger && _layer == collider.Object.Layer) return;
        Solid = solid;
        IsTrigger = collider.IsTrigger;
        _layer = collider.Object.Layer;
        // These were cut from the old solid. The convex piece can stay, as AddShapes hands it the
        // current solid each time.
        _triangles = null;
        actor.NoteChange();
    }

    public void AddShapes(Vector3 centerOfMass)
    {
        const Jitter2.Dynamics.MassInertiaUpdateMode KeepMass = Jitter2.Dynamics.MassInertiaUpdateMode.Preserve;
        // Otherwise, as for a mesh on a free actor or a trigger mesh, the solid goes in as one
        // convex shape.
        if (Solid.Kind == SolidKind.Triangles && !actor.IsFree && !IsTrigger)
        {
            actor.Native.AddShapes(_triangles ??= CutIntoTriangles(), KeepMass);
            return;
        }
        _convex ??= new(this);
        _convex.Solid = Solid.Moved(Matrix4x4.CreateTranslation(-centerOfMass));
        actor.Native.AddShape(_convex, KeepMass);
    }

    TrianglePiece[] CutIntoTriangles()
    {
        // Degenerate triangles are left out, so the number of pieces comes from the finished mesh.
        var mesh = new TriangleMesh(Solid.Mesh!.Triangles(Solid.Frame).AsSpan(), ignoreDegenerated: true);
        var pieces = new TrianglePiece[mesh.Indices.Length];
        for (int i = 0; i < pieces.Length; i++) pieces[i] = new(this, mesh, i);
        return pieces;
    }

    sealed class TrianglePiece(Fixture fixture, TriangleMesh mesh, int index) : TriangleShape(mesh, index), IPiece
    {
        public Fixture Fixture => fixture;
    }

    sealed class ConvexPiece(Fixture fixture) : RigidBodyShape, IPiece
    {
        /// <summary>
        /// Measured from the centre of mass, unlike the fixture's own Solid, which is measured from
        /// the actor's origin.
        /// </summary>
        public Solid Solid;

        public Fixture Fixture => fixture;

        public override void SupportMap(in JVector direction, out JVector result) => Solid.SupportMap(direction, out result);

        public override void GetCenter(out JVector point) => Solid.GetCenter(out point);

        public override void CalculateBoundingBox(in JQuaternion orientation, in JVector position, out JBoundingBox box)
        {
            var bounds = Solid.Moved(Matrix4x4.CreateFromQuaternion(orientation)).Bounds;
            box = new(position + (JVector)bounds.Min, position + (JVector)bounds.Max);
        }
    }
}
