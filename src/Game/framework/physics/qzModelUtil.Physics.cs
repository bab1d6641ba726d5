namespace Kelu.Game;

public static partial class qzModelUtil
{
    /// <summary>
    /// Gives a collider to the first object of the active tree that shows a mesh, or to all. Answers the last one added.
    /// </summary>
    public static Collider? SetCollider(
        SceneObject? obj, eColliderType eType, PhysicsMaterial? clsMaterial, bool bTrigger, bool bAll) =>
        SetCollider(obj, null, eType, clsMaterial, bTrigger, bAll);

    /// <summary>The same among the objects of one name.</summary>
    public static Collider? SetCollider(
        SceneObject? obj, string? strName, eColliderType eType, PhysicsMaterial? clsMaterial, bool bTrigger, bool bAll)
    {
        if (IsMissing(obj)) return null;
        Collider? added = null;
        foreach (var part in obj.GetAllInTree<MeshRenderer>())
        {
            if (strName is not null && part.Object.Name != strName) continue;
            added = part.Object.AddCollider(eType);
            added.IsTrigger = bTrigger;
            added.Material = clsMaterial ?? added.Material;
            if (!bAll) break;
        }
        return added;
    }

    public static Collider? SetColliderOne(SceneObject? obj, eColliderType eType, PhysicsMaterial? clsMaterial, bool bTrigger) =>
        SetCollider(obj, eType, clsMaterial, bTrigger, bAll: false);

    public static Collider? SetColliderOne(SceneObject? obj, eColliderType eType, bool bTrigger) =>
        SetColliderOne(obj, eType, null, bTrigger);

    public static Collider? SetColliderOne(
        SceneObject? obj, string strName, eColliderType eType, PhysicsMaterial? clsMaterial, bool bTrigger) =>
        SetCollider(obj, strName, eType, clsMaterial, bTrigger, bAll: false);

    public static Collider? SetColliderOne(SceneObject? obj, string strName, eColliderType eType, bool bTrigger) =>
        SetColliderOne(obj, strName, eType, null, bTrigger);

    public static void SetColliderAll(SceneObject? obj, eColliderType eType, PhysicsMaterial? clsMaterial, bool bTrigger) =>
        SetCollider(obj, eType, clsMaterial, bTrigger, bAll: true);

    public static void SetColliderAll(SceneObject? obj, eColliderType eType, bool bTrigger) =>
        SetColliderAll(obj, eType, null, bTrigger);

    public static void SetColliderAll(
        SceneObject? obj, string strName, eColliderType eType, PhysicsMaterial? clsMaterial, bool bTrigger) =>
        SetCollider(obj, strName, eType, clsMaterial, bTrigger, bAll: true);

    public static void SetColliderAll(SceneObject? obj, string strName, eColliderType eType, bool bTrigger) =>
        SetColliderAll(obj, strName, eType, null, bTrigger);

    /// <summary>Without <paramref name="bAll"/>, only the object itself gets a body, and only if it shows a mesh.</summary>
    public static RigidBody? SetRigidbody(SceneObject? obj, RigidBody? compSample, bool bAll) =>
        qzModel_Rigidbody.SetRigidbody(obj, compSample, bAll, bRootOnly: true);

    public static void SetRigidbodyAll(SceneObject? obj, RigidBody? compSample) =>
        qzModel_Rigidbody.SetRigidbodyAll(obj, compSample);

    public static void SetRigidbodyMass(SceneObject? obj, float fMass, bool bAll) => qzModel_Rigidbody.SetMass(obj, fMass, bAll);

    public static void SetRigidbodyDrag(SceneObject? obj, float fDrag, bool bAll) => qzModel_Rigidbody.SetDrag(obj, fDrag, bAll);

    public static void SetRigidbodyAngularDrag(SceneObject? obj, float fDrag, bool bAll) =>
        qzModel_Rigidbody.SetAngularDrag(obj, fDrag, bAll);

    public static void SetRigidbodyUseGravity(SceneObject? obj, bool bUse, bool bAll) =>
        qzModel_Rigidbody.SetUseGravity(obj, bUse, bAll);
}
