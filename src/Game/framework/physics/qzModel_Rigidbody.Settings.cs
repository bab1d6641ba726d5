/*
 * Changes the settings of rigid bodies, pushes them or wakes them throughout an object's tree.
 * Each setter ends in Apply, handing it a value and a static lambda that puts the value on one
 * body; Apply alone does the walking and the name check. Overloads without a name pass null, which
 * fits every object.
 */
namespace Kelu.Game;

// Each of these reaches the first body of the active tree or, with bAll, every one; a name limits it to the objects so called.
public static partial class qzModel_Rigidbody
{
    public static void SetMass(SceneObject? obj, float fMass, bool bAll) => SetMass(obj, null, fMass, bAll);

    public static void SetMass(SceneObject? obj, string? strName, float fMass, bool bAll) =>
        Apply(obj, strName, bAll, fMass, static (body, mass) => body.Mass = mass);

    public static void SetDrag(SceneObject? obj, float fDrag, bool bAll) => SetDrag(obj, null, fDrag, bAll);

    public static void SetDrag(SceneObject? obj, string? strName, float fDrag, bool bAll) =>
        Apply(obj, strName, bAll, fDrag, static (body, drag) => body.Drag = drag);

    public static void SetAngularDrag(SceneObject? obj, float fDrag, bool bAll) => SetAngularDrag(obj, null, fDrag, bAll);

    public static void SetAngularDrag(SceneObject? obj, string? strName, float fDrag, bool bAll) =>
        Apply(obj, strName, bAll, fDrag, static (body, drag) => body.AngularDrag = drag);

    /// <summary>
    /// Leaving out bAll reaches every body here.
    /// </summary>
    public static void SetUseGravity(SceneObject? obj, bool bUse, bool bAll = true) => SetUseGravity(obj, null, bUse, bAll);

    public static void SetUseGravity(SceneObject? obj, string? strName, bool bUse, bool bAll) =>
        Apply(obj, strName, bAll, bUse, static (body, use) => body.UseGravity = use);

    /// <summary>Reaches every body, and wakes those that it sets free.</summary>
    public static void SetIsKinematic(SceneObject? obj, bool bKinematic)
    {
        // The named bAll picks the overload with three parameters; without it the method would
        // call itself without end.
        SetIsKinematic(obj, bKinematic, bAll: true);
        // Waking comes after the switch, so that a body which was asleep starts to move under the
        // physics again. The other overloads don't wake.
        if (!bKinematic) SetWakeUp(obj);
    }

    public static void SetIsKinematic(SceneObject? obj, bool bKinematic, bool bAll) =>
        SetIsKinematic(obj, null, bKinematic, bAll);

    public static void SetIsKinematic(SceneObject? obj, string? strName, bool bKinematic, bool bAll) =>
        Apply(obj, strName, bAll, bKinematic, static (body, kinematic) => body.IsKinematic = kinematic);

    public static void SetInterpolation(SceneObject? obj, Interpolation eMode, bool bAll) =>
        SetInterpolation(obj, null, eMode, bAll);

    public static void SetInterpolation(SceneObject? obj, string? strName, Interpolation eMode, bool bAll) =>
        Apply(obj, strName, bAll, eMode, static (body, mode) => body.Interpolation = mode);

    public static void SetCollisionDetectionMode(SceneObject? obj, CollisionDetection eMode, bool bAll) =>
        SetCollisionDetectionMode(obj, null, eMode, bAll);

    public static void SetCollisionDetectionMode(SceneObject? obj, string? strName, CollisionDetection eMode, bool bAll) =>
        Apply(obj, strName, bAll, eMode, static (body, mode) => body.CollisionDetection = mode);

    /// <summary>
    /// The cast keeps the number, so Freeze must use the same bits as _DEF_FREEZE: _ROT_X with
    /// _ROT_Z is 8 + 32 = 40 in both. The value is assigned, not added to what was frozen before.
    /// </summary>
    public static void SetConstraints(SceneObject? obj, _DEF_FREEZE eFreeze, bool bAll) =>
        Apply(obj, null, bAll, (Freeze)eFreeze, static (body, frozen) => body.Frozen = frozen);

    /// <summary>
    /// Apply carries a single value, so force and mode travel as one tuple.
    /// </summary>
    public static void SetAddForce(SceneObject? obj, Vector3 vec3Force, ForceMode eMode, bool bAll) =>
        Apply(obj, null, bAll, (vec3Force, eMode), static (body, push) => body.AddForce(push.vec3Force, push.eMode));

    public static void SetAddTorque(SceneObject? obj, Vector3 vec3Torque, ForceMode eMode, bool bAll) =>
        Apply(obj, null, bAll, (vec3Torque, eMode), static (body, push) => body.AddTorque(push.vec3Torque, push.eMode));

    /// <summary>
    /// WakeUp needs no value; the 0 only fills Apply's parameter.
    /// </summary>
    public static void SetWakeUp(SceneObject? obj) => Apply(obj, null, all: true, value: 0, static (body, _) => body.WakeUp());

    /// <summary>Answers whether it met a body.</summary>
    static bool Apply<T>(SceneObject? obj, string? name, bool all, T value, Action<RigidBody, T> set)
    {
        if (qzModelUtil.IsMissing(obj)) return false;
        // An object with the right name but no body doesn't count as met, and one with another
        // name still has its children searched.
        var body = name is null || obj.Name == name ? obj.Get<RigidBody>() : null;
        bool met = body is not null;
        if (body is not null) set(body, value);
        // An inactive child is skipped with everything below it. Without all, the walk goes depth
        // first and ends at the first hit: if the first child has a body, the second isn't
        // visited.
        foreach (var child in obj.Children)
            if (child.Active && (all || !met)) met |= Apply(child, name, all, value, set);
        return met;
    }
}
