namespace Kelu.Game;

/// <summary>
/// A joint that dangles, such as a lock of hair: its tip lags behind, is drawn back to its rest direction and avoids spheres.
/// A <see cref="qzModelAnim_SpringManager"/> above it steps it. The forces are distances per frame.
/// </summary>
public sealed class qzModelAnim_SpringBone : Component
{
    /// <summary>Its position is the bone's tip.</summary>
    public SceneObject child = null!;

    /// <summary>From the bone to its tip, in its own space.</summary>
    public Vector3 boneAxis = -Vector3.UnitX;

    public float radius = 0.05f;
    public float stiffnessForce = 0.01f;
    public float dragForce = 0.4f;
    public Vector3 springForce = new(0, -0.0001f, 0);
    public qzModelAnim_SpringCollider[] colliders = [];

    /// <summary>The bone only moves while the manager's ratio is above this.</summary>
    public float threshold = 0.01f;

    float springLength;
    Quaternion localRotation;
    Vector3 currTipPos;
    Vector3 prevTipPos;
    qzModelAnim_SpringManager? managerRef;

    public void UpdateSpring()
    {
        Object.LocalRotation = localRotation;
        var rest = Object.Rotation;
        var restAxis = rest * boneAxis;
        var move = (currTipPos - prevTipPos) * (1 - dragForce) + restAxis * stiffnessForce + springForce;
        prevTipPos = currTipPos;
        currTipPos = AtBoneLength(currTipPos + move);
        foreach (var sphere in colliders) StayOutOf(sphere);

        var aimed = Rotations.Between(restAxis, currTipPos - Object.Position) * rest;
        Object.Rotation = Quaternion.Lerp(rest, aimed, Maths.Clamp01(managerRef?.dynamicRatio ?? 1));
        springLength = Vector3.Distance(Object.Position, child.Position);
    }

    protected override void OnCreated()
    {
        localRotation = Object.LocalRotation;
        managerRef = Object.GetInParents<qzModelAnim_SpringManager>();
    }

    protected override void OnStarted()
    {
        springLength = Vector3.Distance(Object.Position, child.Position);
        currTipPos = prevTipPos = child.Position;
    }

    void StayOutOf(qzModelAnim_SpringCollider sphere)
    {
        var center = sphere.Object.Position;
        float reach = radius + sphere.radius;
        if (Vector3.Distance(currTipPos, center) <= reach)
            currTipPos = AtBoneLength(center + (currTipPos - center).Normalized * reach);
    }

    Vector3 AtBoneLength(Vector3 tip) => Object.Position + (tip - Object.Position).Normalized * springLength;
}
