namespace Kelu.MiniGames.MG001;

/// <summary>
/// The life around a frying patty: its fat sizzles, livelier with more heat or under the turner, and it splashes and wobbles
/// each time that it lands.
/// </summary>
sealed class PattyLife : Component, ITriggerListener
{
    const string Landing = "Landing";
    const float BubbleRate = 16, SpatterRate = 7, SteamRate = 1.1f;

    /// <summary>What a full squash adds to the liveliness, which the stove sets between 1 and 3.</summary>
    const float SquashBoost = 40;

    /// <summary>Shorter gaps in the contact are no flight.</summary>
    const float ShortestFlight = 0.25f;

    static readonly AnimationController Wobbles = new(
        Clip.Once("Rest"), Clip.Once(Landing, 0.5f).Squash("", 1, (0.05f, 1), (0.12f, 0.66f), (0.25f, 1.16f), (0.37f, 0.94f), 1));

    Animator _looks = null!;
    Sizzle _sizzle = null!;
    float _airborne = ShortestFlight;

    public static void Add(SceneObject patty, SceneObject looks) =>
        patty.Add(new PattyLife { _looks = looks.Animate(Wobbles), _sizzle = Sizzle.Around(patty, radius: 6.2f) });

    public void OnTriggerStay(Collider other)
    {
        if (other.Object.Get<MG001_PanCollision>() == null) return;

        if (_airborne >= ShortestFlight)
        {
            _looks.Play(Landing);
            _sizzle.Splash();
        }
        _airborne = 0;
    }

    protected override void OnFixedStep() => _airborne += Time.FixedDelta;

    protected override void OnLateUpdate()
    {
        float heat = 0.5f + 0.5f * (int)(keluKitchen.Get_SwitchComponent()?.GetNowPower() ?? 0);
        float liveliness = _airborne > 2 * Time.FixedDelta ? 0 : heat + SquashBoost * (1 - Object.LocalScale.Y);
        _sizzle.Bubbles = BubbleRate * liveliness;
        _sizzle.Spatter = SpatterRate * liveliness;
        _sizzle.Steam = SteamRate * liveliness;

        // It stays upright under the patty, whichever face is down.
        _sizzle.Object.Rotation = Quaternion.Identity;
        _sizzle.Object.Position = Object.Position - Vector3.UnitY * (PattyArt.HalfHeight - 0.5f);
    }
}
