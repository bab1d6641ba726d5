namespace Kelu.MiniGames.MG065;

/// <summary>The fan in the left hand. It moves with the finger that swings it, and sends a breeze over the rice.</summary>
sealed class HandFan : Component
{
    const float Size = 0.82f, FollowingRate = 25;

    /// <summary>How far it goes up and down with the finger.</summary>
    const float Reach = 2.6f;

    static readonly Vector3 TowardsRice = new(-1, -0.3f, -0.1f);

    tool_uchiwa_00 _fan = null!;
    SceneObject _breeze = null!;
    float _lift;

    /// <summary>Whether it is fanning at this moment.</summary>
    public bool IsFanning { get; private set; }

    /// <summary>Where the finger wants it, above or below its place.</summary>
    public float Lift { get; set; }

    /// <param name="angles">How it is held.</param>
    public static HandFan Build(SceneObject parent, Vector3 angles)
    {
        var root = parent.AddChild("Fan").AsMover();
        var model = Tool_Common.Load(eRES_TOOL_COMMON.tool_uchiwa_00)!.Copy(root)
            .Turned(angles.X, angles.Y, angles.Z).Scaled(Size);
        var fan = model.Get<tool_uchiwa_00>()!;
        PlayerHand.Left(fan.m_cmpLinkedAnimator.Object, HandPose.Grip).Object.Turned(90, 0, 0);
        var breeze = root.AddChild("Breeze");
        breeze.Add(Breeze());
        root.WithoutShadow();
        return root.Add(new HandFan { _fan = fan, _breeze = breeze });
    }

    public void Fan()
    {
        IsFanning = true;
        _fan.StartAnimation();
        _breeze.Get<ParticleEmitter>()!.Play();
        SoundManager.playSEone(SE.SE_KYOTSU_UCHIWA_AOGU);
    }

    protected override void OnUpdate()
    {
        IsFanning &= !_fan.IsEnd();
        _lift = float.Lerp(Math.Clamp(Lift, -Reach, Reach), _lift, MathF.Exp(-FollowingRate * Time.Delta));
        _fan.Object.LocalPosition = new(0, _lift, 0);
    }

    static ParticleEmitter Breeze() => new ParticleEmitter
    {
        Sprites = [ParticleSprites.Mist], Shape = EmitterShape.Cone(14, 3.5f), Direction = TowardsRice, Lifetime = (0.4f, 0.6f),
        Speed = (28, 40), Size = (1.6f, 2.6f), Facing = ParticleFacing.Flight, Streak = 0.09f,
        AlphaOverLife = [0, (0.25f, 0.9f), 0], PlaysAtOnce = false,
    }.Once(9);
}
