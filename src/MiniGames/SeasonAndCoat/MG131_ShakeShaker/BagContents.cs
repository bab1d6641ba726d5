namespace Kelu.MiniGames.MG131;

/// <summary>
/// The fries and the starch in the bag. They lag behind its moves, tumble, and turn white as the starch spreads over them.
/// Whichever way the bag is turned, they lie at its foot.
/// </summary>
sealed class BagContents : Component
{
    const int Fries = 34;
    const float Radius = 5.6f, Room = 5.4f, Stiffness = 260, Damping = 13, Inertia = 0.32f, TumbleAUnit = 5, MostCoated = 0.72f;

    static readonly Color Coated = Color.Hex(0xFFF6E2), Raw = Color.Hex(0xFFE9B8);

    readonly SceneObject[] _fries = new SceneObject[Fries];
    readonly Vector3[] _homes = new Vector3[Fries];
    PowderHeap _starch = null!;
    Material _skin = null!;
    ParticleEmitter _dust = null!;
    Vector3 _place, _speed, _swing, _swingSpeed;
    float _tumble;
    bool _hasMoved;

    public static BagContents Build(SceneObject bag)
    {
        var root = bag.AddChild("Contents").AsMover();
        var contents = new BagContents
        {
            _skin = Materials.Mottled(Coated, 0, frequency: 0.45f).Tinted(Raw).Clone("Coated"),
            _starch = PowderHeap.Build(root, Coated, 6, amount: 0),
        };
        contents._starch.Object.At(0, -5, 0).NeverShaded();
        for (int i = 0; i < Fries; i++)
        {
            var place = Shape.Spread(i, Fries, 6);
            contents._homes[i] = place.WithY(-8 + 9 * Shape.Jitter(i, 4) * (1 - place.Length() / Radius));
            var fry = root.Part("Fry", contents._skin, Meshes.Of(i, seed => Foods.Fry(seed).Scale(1.8f)));
            contents._fries[i] = fry.NeverShaded();
        }
        var dust = Particles.Puffs(count: 3, size: 2.6f, speed: 8);
        dust.PlaysAtOnce = false;
        contents._dust = root.AddChild("Dust").AsMover().Add(dust);
        return root.Add(contents);
    }

    public void TakeStarch() => Tween.Value(Object, 0, 1, 0.8f, Ease.OutQuad, amount => _starch.Amount = amount);

    public void Coat(float share)
    {
        _skin.MottleShare = MostCoated * share;
        _starch.Amount = 1 - share;
        _dust.Play();
    }

    protected override void OnLateUpdate()
    {
        if (Time.Delta == 0) return;

        Object.Rotation = Quaternion.Identity;
        Swing(Time.Delta);
        for (int i = 0; i < Fries; i++)
        {
            float liveliness = 0.7f + 0.6f * Shape.Jitter(i, 7);
            var place = _homes[i] + liveliness * _swing;
            _fries[i].LocalPosition = place.Length() > Radius ? place.Normalized * Radius : place;
            _fries[i].LocalAngles = new Vector3(30 * Shape.Jitter(i, 1), 360 * Shape.Jitter(i, 2), 50 * Shape.Jitter(i, 3) - 25)
                + _tumble * new Vector3(liveliness, 0.6f, 0);
        }
    }

    /// <summary>A weight on a spring that the bag drags along.</summary>
    void Swing(float seconds)
    {
        var place = Object.Position;
        var speed = _hasMoved ? (place - _place) / seconds : Vector3.Zero;
        _swingSpeed -= Inertia * (speed - _speed) / Object.Scale.X;
        _swingSpeed -= Math.Min(seconds, 0.03f) * (Stiffness * _swing + Damping * _swingSpeed);
        _swing += Math.Min(seconds, 0.03f) * _swingSpeed;
        if (_swing.Length() > Room) (_swing, _swingSpeed) = (_swing.Normalized * Room, Vector3.Zero);
        _tumble += TumbleAUnit * speed.Length() * seconds;
        (_place, _speed, _hasMoved) = (place, speed, true);
    }
}
