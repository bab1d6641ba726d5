namespace Kelu.MiniGames.MG667;

/// <summary>The layers of a cupcake, each in a row of its own.</summary>
enum CupcakePart { TOP, MDL, BTM }

/// <summary>Draws what customers want: among five cupcakes in a row, no topping, cream or cup comes twice.</summary>
sealed class CupcakeOrders
{
    public const int Kinds = 5;

    readonly List<int>[] _left = [[], [], []];

    /// <summary>The kinds of its parts, from the top down.</summary>
    public int[] Draw() => Array.ConvertAll(_left, static kinds =>
    {
        if (kinds.Count == 0) kinds.AddRange(Enumerable.Range(0, Kinds));
        int drawn = qzRand.qzGetRand(kinds.Count), kind = kinds[drawn];
        kinds.RemoveAt(drawn);
        return kind;
    });
}
