namespace Kelu.MiniGames.MG657;

/// <summary>What dishes and coins are made of, and the effects around them.</summary>
/// <param name="Places">Where coins may lie on a dish. Small numbers of coins use the first ones.</param>
/// <param name="Coin">A white coin. Its face gets a tint, and the relief stamped into it a turn.</param>
/// <param name="EatenCoin">What the mice leave of it.</param>
sealed record CoinTemplates(
    SceneObject Dish, Vector3[] Places, SceneObject Coin, SceneObject EatenCoin, SceneObject? ChangeStar)
{
    public const string Face = "tex_MG657_10_00_00", Relief = "Relief";

    public SceneObject? Heart { get; set; }

    public SceneObject? Crush { get; set; }

    public SceneObject? TouchRing { get; set; }
}
