namespace Kelu.Game;

/// <summary>Takes speed from a body each time that it hits something or leaves a trigger.</summary>
public sealed class task_PhysicsDecForce : Component, IContactListener, ITriggerListener
{
    public float c_fDecForce = 0.5f;

    public void OnContactEnter(in Contact contact) => Damp();

    public void OnTriggerExit(Collider other) => Damp();

    void Damp()
    {
        if (Object.GetInTree<RigidBody>() is not { } body) return;
        body.Velocity *= c_fDecForce;
        body.AngularVelocity *= c_fDecForce;
    }
}
