namespace Kelu.MiniGames.MG010;

/// <summary>One shape of the lump, with its body. It lies flat in either palm and turns over on the way between them.</summary>
sealed class LumpModel : Component, IContactListener, ITriggerListener
{
    public RigidBody Body = null!;
    public Collider Collider = null!;
    public Jelly Jelly = null!;
    public SceneObject LeftPalm = null!, RightPalm = null!;

    bool _isFalling;

    /// <summary>Undoes whatever a contact with a hand did to the body.</summary>
    public void HoldStill() => (Object.LocalPosition, Body.Velocity, Body.AngularVelocity) = (default, default, default);

    public void LetFall()
    {
        (_isFalling, Collider.IsTrigger, Body.UseGravity) = (true, false, true);
        Body.Frozen = Freeze.PositionZ;
    }

    public void OnContactEnter(in Contact contact) => Bump();

    public void OnTriggerEnter(Collider other) => Bump();

    protected override void OnLateUpdate()
    {
        if (_isFalling) return;

        var place = Object.Parent!.Position;
        float share = Maths.InverseLerp(RightPalm.Position.X, LeftPalm.Position.X, place.X);
        Jelly.Object.Position = place;
        Jelly.Object.Rotation = Quaternion.Slerp(RightPalm.Rotation, LeftPalm.Rotation, share);
    }

    void Bump()
    {
        if (!_isFalling) return;

        SoundManager.stopSE(MG010_MakeShape.FUTTOBI_SE);
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        Jelly.Slap(0.35f);
    }
}
