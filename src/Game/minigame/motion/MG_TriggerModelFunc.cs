namespace Kelu.Game;

/// <summary>Remembers that something has touched a model until the game has taken note of it.</summary>
public sealed class MG_TriggerModelFunc : Component, IContactListener, ITriggerListener
{
    bool s_HitFlag;
    Vector3 s_HitNormalVec;

    public static MG_TriggerModelFunc SetInit(SceneObject in_AddObj) => in_AddObj.Add<MG_TriggerModelFunc>();

    public bool CheckHit() => s_HitFlag;

    /// <summary>Points away from what was hit last; an overlap with a trigger has none and leaves it.</summary>
    public Vector3 GetNormalVec() => s_HitNormalVec;

    public void ResetHitData() => (s_HitFlag, s_HitNormalVec) = (false, Vector3.Zero);

    public void OnContactEnter(in Contact contact) => (s_HitFlag, s_HitNormalVec) = (true, contact.Normal);

    public void OnTriggerEnter(Collider other) => s_HitFlag = true;
}
