namespace Kelu.Game;

/// <summary>Stand-in for the report of achievements: no game service is connected.</summary>
public static class GCRegist
{
    public static void Regist(int recipeNum, int goldNum, int cookNum, int combiNum, int discoverNum) { }
}
