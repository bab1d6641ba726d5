/*
 * Says that the weekend chance can't be played. An entry made all the same counts as ended from
 * the start and stays until Release destroys it.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the weekend coin chance.</summary>
public sealed class Menu_GetCoinBonusChance : Component
{
    public static SceneObject? Template => null;

    public static bool CheckCanPlay_Weekend() => false;

    public static Menu_GetCoinBonusChance Entry(SceneObject template, Vector3 vec3Pos, int iCoinMax) => new SceneObject(nameof(Menu_GetCoinBonusChance)).Add<Menu_GetCoinBonusChance>();

    public bool IsProcEnd() => true;

    public void Release() => Object.Destroy();
}
