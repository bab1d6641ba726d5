namespace Kelu.Engine;

/// <summary>What has been asked of a rigid body since the last fixed step.</summary>
internal struct Orders
{
    public bool Wake;
    public Vector3? Position;
    public Quaternion? Rotation;

    /// <summary>About the object's origin, since the centre of mass is not known before the step.</summary>
    public Vector3 AngularImpulse;

    /// <summary>The pushes behind <see cref="AngularImpulse"/>, with which it is moved over to the centre of mass.</summary>
    public Vector3 ImpulseAtOrigin;
}
