using static Kelu.Game.qzModelUtil;

namespace Kelu.Game;

/// <summary>Gives the parts of a model rigid bodies, sets them up, pushes them and tells when they have come to rest.</summary>
public static partial class qzModel_Rigidbody
{
    /// <summary>A speed below this counts as resting.</summary>
    public const float c_fVelocity_Min = 1;

    /// <summary>The axes along and about which a body can't move.</summary>
    [Flags]
    public enum _DEF_FREEZE
    {
        _NONE = 0,
        _POS_X = 1,
        _POS_Y = 2,
        _POS_Z = 4,
        _ROT_X = 8,
        _ROT_Y = 16,
        _ROT_Z = 32,
        _ROT_XYZ = 56,
        _MAX = 57,
    }

    /// <summary>
    /// Gives a body to the first object of the active tree that shows a mesh, or to all, and answers the last one.
    /// With <paramref name="bRootOnly"/> that first one must be the object itself.
    /// </summary>
    public static RigidBody? SetRigidbody(SceneObject? obj, RigidBody? compSample, bool bAll, bool bRootOnly)
    {
        if (IsMissing(obj)) return null;
        RigidBody? added = null;
        foreach (var part in bRootOnly && !bAll ? obj.GetAll<MeshRenderer>() : obj.GetAllInTree<MeshRenderer>())
        {
            added = SetRigidbodyOne(part.Object, compSample);
            if (!bAll) break;
        }
        return added;
    }

    /// <summary>Gives the object itself a body, whatever it shows. One that it has already is used again.</summary>
    public static RigidBody? SetRigidbodyOne(SceneObject? obj, RigidBody? compSample)
    {
        if (IsMissing(obj)) return null;
        var body = obj.GetOrAdd<RigidBody>();
        if (compSample is null) return body;
        body.Mass = compSample.Mass;
        body.Drag = compSample.Drag;
        body.AngularDrag = compSample.AngularDrag;
        body.UseGravity = compSample.UseGravity;
        body.IsKinematic = compSample.IsKinematic;
        body.Interpolation = compSample.Interpolation;
        body.CollisionDetection = compSample.CollisionDetection;
        return body;
    }

    public static void SetRigidbodyAll(SceneObject? obj, RigidBody? compSample) =>
        SetRigidbody(obj, compSample, bAll: true, bRootOnly: false);

    /// <summary>Gives a body to the object if it has that name and, with <paramref name="bAll"/>, to all such below it.</summary>
    public static RigidBody? SetRigidbody(SceneObject? obj, string strName, RigidBody? compSample, bool bAll)
    {
        if (IsMissing(obj)) return null;
        var added = obj.Name == strName ? SetRigidbodyOne(obj, compSample) : null;
        foreach (var child in obj.Children)
            if (bAll && child.Active) added = SetRigidbody(child, strName, compSample, bAll) ?? added;
        return added;
    }

    public static RigidBody? SetRigidbodyOne(SceneObject? obj, string strName, RigidBody? compSample) =>
        SetRigidbody(obj, strName, compSample, bAll: false);

    public static void SetRigidbodyAll(SceneObject? obj, string strName, RigidBody? compSample) =>
        SetRigidbody(obj, strName, compSample, bAll: true);

    public static FlatBody? SetRigidbody2D(SceneObject? obj, bool bKinematic) =>
        IsMissing(obj) ? null : obj.Add(new FlatBody { IsKinematic = bKinematic });

    public static bool IsVelocityUnder(SceneObject? obj) => BodyOf(obj)?.Velocity.Length() < c_fVelocity_Min;

    public static bool IsAngularVelocityUnder(SceneObject? obj) => BodyOf(obj)?.AngularVelocity.Length() < c_fVelocity_Min;

    public static bool IsBothVelocityUnder(SceneObject? obj) => IsVelocityUnder(obj) && IsAngularVelocityUnder(obj);

    public static bool IsSleeping(SceneObject? obj) => BodyOf(obj)?.IsSleeping == true;

    static RigidBody? BodyOf(SceneObject? obj)
    {
        var body = obj?.Get<RigidBody>();
        if (body is null) qzDebug.Warning($"qzModel_Rigidbody : {obj} has no rigid body.");
        return body;
    }
}
