using System.Globalization;
using static Kelu.Game.ServerReply;

namespace Kelu.Game;

/// <summary>
/// Asks the rental server what it has in stock, or to lend one recipe. The reply to both is a JSON object:
/// <code>{ "result": "OK", "stocks": [3, 0, …], "time": 1482843600, "remain": -1, "access": 3600 }</code>
/// "result", "OK" or "NG", answers the wish for a recipe. "stocks" has one number for each recipe for rent. "time" is the
/// server's Unix time, "remain" the seconds until something is in stock again (negative for unknown), and "access" those until
/// it is worth asking again.
/// </summary>
public sealed class qzRentalServer : ServerRequest
{
    const int LongestWait = 366 * 24 * 3600;

    RENTAL_RECIPE_DATA m_rcv = null!;
    bool _expectsAnswer;

    /// <summary>With <paramref name="bTimeOut"/> the loader's time-out is skipped.</summary>
    public static qzRentalServer GetRecipeStocks(SceneObject? oya, RENTAL_RECIPE_DATA rcv, bool bTimeOut)
    {
        var request = new SceneObject(nameof(GetRecipeStocks), oya).Add(new qzRentalServer { m_rcv = rcv });
        request.Post(qzServerPath_Def.GetRecipeStocksPath(), new(), bTimeOut);
        return request;
    }

    /// <param name="faild">How often the server has refused the player: it may let the unlucky go first.</param>
    /// <param name="recipeIdx">The recipe's row in the rental list.</param>
    /// <inheritdoc cref="GetRecipeStocks"/>
    public static qzRentalServer RequestRentalRecipe(
        SceneObject? oya, RENTAL_RECIPE_DATA rcv, int faild, int recipeIdx, bool bTimeOut)
    {
        var request = new SceneObject(nameof(RequestRentalRecipe), oya).Add(
            new qzRentalServer { m_rcv = rcv, _expectsAnswer = true });
        var form = new WebForm().Add("faild", Digits(faild)).Add("recipe", Digits(recipeIdx));
        request.Post(qzServerPath_Def.GetReauestRentakRecipePath(), form, bTimeOut);
        return request;
    }

    protected override void Take(string reply)
    {
        var data = JsonTree.Parse(reply);
        var answer = data["result"]?.Text switch
        {
            "OK" => eRecipeGetResponse.SUCCESS,
            "NG" => eRecipeGetResponse.FAILD,
            _ => eRecipeGetResponse.NONE,
        };
        Check(answer != eRecipeGetResponse.NONE || !_expectsAnswer, "result");
        int[] stocks = [.. Part(data, "stocks").Items.Select(static count => (int)Between(count, "stocks", 0, int.MaxValue))];
        Check(stocks.Length == m_rcv.m_iStocks.Length, "stocks");
        m_rcv.SetData(answer, stocks, Time(data, "time", 1), Whole(data, "remain", most: LongestWait),
            Whole(data, "access", 0, LongestWait));
    }

    static string Digits(int number) => number.ToString(CultureInfo.InvariantCulture);
}
