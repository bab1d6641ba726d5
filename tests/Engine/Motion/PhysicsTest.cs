/*
 * Gives the physics tests their props, a clock and a listener. A test builds its scene from the
 * props, advances it with Steps, and reads what a Witness on one of the objects has recorded.
 * Steps moves time by exactly one fixed delta per call, so counts of steps translate directly into
 * simulated time.
 */
namespace Kelu.Tests;

/// <summary>A floor whose top is at height 0, and things to drop on it.</summary>
public abstract class PhysicsTest : MotionTest
{
    protected static BoxCollider Floor() =>
        new SceneObject("Floor") { Position = new(0, -0.5f, 0) }.Add(new BoxCollider { Size = new(100, 1, 100) });

    protected static RigidBody Crate(Vector3 position, string name = "Crate")
    {
        // The position is set before the collider and body are added, so the body starts there
        // instead of being moved.
        var crate = new SceneObject(name) { Position = position };
        crate.Add<BoxCollider>();
        return crate.Add<RigidBody>();
    }

    /// <summary>An open funnel, its tip at the origin, 4 high and 8 wide, seen from inside.</summary>
    protected static Mesh Funnel() =>
        new("Funnel", [new(0, 0, 0), new(4, 4, 4), new(4, 4, -4), new(-4, 4, -4), new(-4, 4, 4)],
            [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 1]);

    protected void Steps(int count)
    {
        for (int i = 0; i < count; i++) World.Step(seconds: Time.FixedDelta);
    }

    protected sealed class Witness : Component, IContactListener, ITriggerListener, IFlatTriggerListener
    {
        public List<string> Heard { get; } = [];
        public int Stays { get; private set; }
        public Contact First { get; private set; }

        public void OnContactEnter(in Contact contact)
        {
            // A contact that was not yet set has no Own, which marks the first touch; later ones
            // must not overwrite it.
            if (First.Own == null) First = contact;
            Heard.Add($"touch {contact.OtherObject.Name}");
        }

        /// <summary>
        /// Stays are counted but not listed, so that Heard keeps a short, exact order of beginnings
        /// and ends.
        /// </summary>
        public void OnContactStay(in Contact contact) => Stays++;
        public void OnContactExit(in Contact contact) => Heard.Add($"part {contact.OtherObject.Name}");
        public void OnTriggerEnter(Collider other) => Heard.Add($"enter {other.Object.Name}");
        public void OnTriggerStay(Collider other) => Stays++;
        public void OnTriggerExit(Collider other) => Heard.Add($"exit {other.Object.Name}");
        public void OnFlatTriggerEnter(FlatCollider other) => Heard.Add($"enter {other.Object.Name}");
        public void OnFlatTriggerExit(FlatCollider other) => Heard.Add($"exit {other.Object.Name}");
    }
}
