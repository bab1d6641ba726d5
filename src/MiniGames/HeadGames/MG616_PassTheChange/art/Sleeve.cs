namespace Kelu.MiniGames.MG616;

/// <summary>The long arm that leads from a customer's shoulder over the counter to its paw, in place of the usual one.</summary>
sealed class Sleeve : Component
{
    const float Radius = 2.1f;

    static readonly Vector3 Shoulder = new(2.6f, 7, 1);

    SceneObject _customer = null!, _wrist = null!;

    public static void Build(SceneObject hand, SceneObject customer, Color cloth) =>
        hand.Part("Sleeve", Materials.Clay.Tinted(cloth), static () => Shape.Cylinder(Radius, 1, 0.02f).Turn(90, 0, 0))
            .WithoutShadow().AsMover().Add(new Sleeve { _customer = customer, _wrist = hand.Descendant(Paw.Wrist)! });

    protected override void OnLateUpdate()
    {
        Vector3 from = _customer.PointToWorld(Shoulder), way = _wrist.Position - from;
        Object.Position = from;
        Object.Rotation = Rotations.Looking(way);
        Object.LocalScale = new(1, 1, MathF.Max(way.Length(), 0.1f));
    }
}
