namespace Kelu.Game;

/// <summary>The game's dice, over the run's one random source.</summary>
public static class qzRand
{
    public static void qzInitRand(int iSeed) => Chance.Seed(iSeed);

    /// <summary>From 0 to <paramref name="iMax"/> − 1.</summary>
    public static int qzGetRand(int iMax) => Chance.Range(0, iMax);

    /// <summary>From <paramref name="iMin"/> to <paramref name="iMax"/> − 1.</summary>
    public static int qzGetRand(int iMin, int iMax) => Chance.Range(iMin, iMax);

    public static float qzGetRandF(float fMin, float fMax) => Chance.Range(fMin, fMax);

    /// <summary>True in <paramref name="iPer"/> + 1 of 100 draws; the odds of all games are tuned to that.</summary>
    public static bool IsGetRandPer(int iPer) => iPer >= qzGetRand(100);

    /// <summary>Shuffles in place. The last element never stays last, so two elements always change places.</summary>
    public static T[] Shaffle<T>(T[] param)
    {
        for (int i = 0; i < param.Length; i++)
        {
            int other = qzGetRand(param.Length - 1);
            (param[i], param[other]) = (param[other], param[i]);
        }
        return param;
    }
}
