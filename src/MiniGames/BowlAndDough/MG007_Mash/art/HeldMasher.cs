namespace Kelu.MiniGames.MG007;

/// <summary>The masher in the player's hand. It strikes with each blow, waits above the food, and is soon put down.</summary>
sealed class HeldMasher : Component
{
    const float FallSeconds = 0.1f, PressSeconds = 0.06f, LiftSeconds = 0.2f;
    const float PatienceSeconds = 0.8f, ReturnSeconds = 0.35f;

    /// <summary>How far down the plate goes, on food or beside it.</summary>
    const float Depth = 1;

    const float Size = 1.16f;

    /// <summary>So high does it pass over the food and the rim of the tray on its way back.</summary>
    const float Clearance = 4;

    static readonly Vector3 Lift = new(-2.5f, 4.5f, 1.5f);

    public Vector3 Rest;

    Vector3 _from, _struck;
    float? _seconds;

    public void Strike(Vector3 place) => (_from, _struck, _seconds) = (Object.LocalPosition, place.WithY(Depth), 0);

    public void PutDown() => _seconds = Math.Max(_seconds ?? 0, PatienceSeconds);

    protected override void OnCreated()
    {
        Object.At(Rest).Turned(0, -55, 0);
        PlayerHand.Gripping(Tools.Masher.Build(Object).Scaled(Size), Tools.Masher);
    }

    protected override void OnLateUpdate()
    {
        if (_seconds is not { } seconds) return;

        seconds += Time.Delta;
        float fallen = Ease.InQuad.At(Maths.Clamp01(seconds / FallSeconds));
        float lifted = Ease.OutBack.At(Maths.Clamp01((seconds - FallSeconds - PressSeconds) / LiftSeconds));
        float back = Maths.SmoothStep(PatienceSeconds, PatienceSeconds + ReturnSeconds, seconds);
        Object.LocalPosition = Vector3.Lerp(Vector3.Lerp(_from, _struck, fallen) + lifted * Lift, Rest, back)
            + Clearance * Maths.Sin(180 * back) * Vector3.UnitY;
        _seconds = back < 1 ? seconds : null;
    }
}
