namespace Kelu.MiniGames.MG005;

/// <summary>Remembers where the bowl has hit something from the side.</summary>
sealed class MG005_Roll_Bowl : Component, IContactListener
{
    /// <summary>What faces further up than this is no wall.</summary>
    const float SteepestFloor = 0.5f;

    bool s_HitFlag;
    Vector3 s_HitPos;

    public void ResetHitFlag() => (s_HitFlag, s_HitPos) = (false, Vector3.Zero);

    public bool CheckHit() => s_HitFlag;

    public Vector3 GetHitPos() => s_HitPos;

    public void OnContactEnter(in Contact contact)
    {
        if (contact.Normal.Y < SteepestFloor) (s_HitFlag, s_HitPos) = (true, contact.Point.WithX(Object.LocalPosition.X));
    }
}
