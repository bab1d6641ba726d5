namespace Kelu.Engine;

/// <summary>A contact as one side sees it. The normal points from the other collider towards the own one.</summary>
/// <param name="RelativeVelocity">The other's velocity less the own, before the contact acted.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector3 Point, Vector3 Normal, Vector3 RelativeVelocity)
{
    /// <summary>The object of the other side's rigid body or, where it has none, of its collider.</summary>
    public SceneObject OtherObject => Other.Body?.Object ?? Other.Object;
}

/// <summary>
/// For components on a collider's object or on its rigid body's, disabled ones too. The calls come after each fixed step
/// in which a free body touches something solid. An exit also comes when the other side is switched off or destroyed.
/// </summary>
public interface IContactListener
{
    void OnContactEnter(in Contact contact) { }

    void OnContactStay(in Contact contact) { }

    void OnContactExit(in Contact contact) { }
}

/// <summary>
/// As <see cref="IContactListener"/>, for overlaps in which one side is a trigger and one side has a rigid body of any kind.
/// Both sides hear of it.
/// </summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider other) { }

    void OnTriggerStay(Collider other) { }

    void OnTriggerExit(Collider other) { }
}

/// <summary>As <see cref="ITriggerListener"/>, for flat colliders of which one has a <see cref="FlatBody"/>.</summary>
public interface IFlatTriggerListener
{
    void OnFlatTriggerEnter(FlatCollider other) { }

    void OnFlatTriggerStay(FlatCollider other) { }

    void OnFlatTriggerExit(FlatCollider other) { }
}
