namespace Kelu.MiniGames.MG032;

/// <summary>The bowl of water beside the pot into which the foam goes. It gets fuller and fuller.</summary>
sealed class ScumBowl : Component
{
    const float HopSeconds = 0.38f, HopHeight = 9, Dwindles = 0.5f;

    public Liquid Water = null!;

    /// <summary>Takes a lump over from the pot.</summary>
    /// <param name="share">How much of all the foam is out of the pot now.</param>
    public void Take(SceneObject foam, float share)
    {
        foam.SetParent(Object);
        var (from, size) = (foam.Position, foam.LocalScale);
        Tween.Value(foam, 0, 1, HopSeconds, Ease.Linear, way =>
        {
            foam.Position = Vector3.Lerp(from, Object.Position + 2 * Vector3.UnitY, way)
                + HopHeight * Maths.Sin(180 * way) * Vector3.UnitY;
            foam.LocalScale = size * (1 - Dwindles * way);
        }).Then(() =>
        {
            Water.Plop(0, 0);
            Water.Foam = share;
            foam.Destroy();
        });
    }
}
