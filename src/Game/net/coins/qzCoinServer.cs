using System.Globalization;

namespace Kelu.Game;

/// <summary>The coins that all players together have donated.</summary>
public sealed class THANKS_COIN_DATA
{
    ulong m_WorldCoins;

    public void SetData(ulong coins) => m_WorldCoins = coins;

    public ulong GetWorldCoins() => m_WorldCoins;
}

/// <summary>Reads the world's total of donated coins, or adds to it. The reply to both is the total in decimal digits.</summary>
public sealed class qzCoinServer : ServerRequest
{
    THANKS_COIN_DATA m_rcv = null!;

    /// <summary>With <paramref name="bTimeOut"/> the loader's time-out is skipped.</summary>
    public static qzCoinServer GetWorldCoins(SceneObject? oya, THANKS_COIN_DATA rcv, bool bTimeOut)
    {
        var request = new SceneObject(nameof(GetWorldCoins), oya).Add(new qzCoinServer { m_rcv = rcv });
        request.Post(qzServerPath_Def.GetWorldCoinPath(), new(), bTimeOut);
        return request;
    }

    /// <inheritdoc cref="GetWorldCoins"/>
    public static qzCoinServer AddWorldCoins(SceneObject? oya, THANKS_COIN_DATA rcv, int coins, bool bTimeOut)
    {
        var request = new SceneObject(nameof(AddWorldCoins), oya).Add(new qzCoinServer { m_rcv = rcv });
        var form = new WebForm().Add("add", coins.ToString(CultureInfo.InvariantCulture));
        request.Post(qzServerPath_Def.GetAddCoinPath(), form, bTimeOut);
        return request;
    }

    protected override void Take(string reply)
    {
        ServerReply.Check(ulong.TryParse(reply, CultureInfo.InvariantCulture, out ulong total), "total");
        m_rcv.SetData(total);
    }
}
