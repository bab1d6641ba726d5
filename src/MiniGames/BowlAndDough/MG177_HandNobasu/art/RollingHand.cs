namespace Kelu.MiniGames.MG177;

/// <summary>A hand that hovers over the dough until it is to press, and sinks with it as that gets thinner.</summary>
sealed class RollingHand : Component
{
    const float Size = 0.82f, Inwards = 16, Tilt = 10, Hovering = 1.4f, SinkingRate = 18;

    /// <summary>From the place of the hand's object to where the palm is over the table.</summary>
    static readonly Vector3 Palm = new(0, -4.4f, -39.6f);

    public bool Presses;

    SceneObject _model = null!;
    float _lift = Hovering;

    public static SceneObject Build(eKELU_HAND_FILE_NO kind, SceneObject parent, Vector3 place)
    {
        var hand = Hand_Common.Load(kind)!.Copy(parent).At(place).AsMover();
        var model = hand.Child(HandTemplates.ModelName)!;
        float side = kind == eKELU_HAND_FILE_NO.Hand_01 ? -1 : 1;
        model.Turned(Tilt, side * Inwards, 0).Scaled(Size);
        hand.Add(new RollingHand { _model = model });
        hand.Active = false;
        return hand;
    }

    protected override void OnLateUpdate()
    {
        _lift = float.Lerp(Presses ? 0 : Hovering, _lift, MathF.Exp(-SinkingRate * Time.Delta));
        float thickness = Object.Parent!.GetInTree<DoughRoll>()?.Thickness ?? 0;
        _model.LocalPosition = Palm + new Vector3(0, thickness + _lift, 0);
    }
}
