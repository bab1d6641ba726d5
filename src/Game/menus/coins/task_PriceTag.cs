/*
 * Shows a price and, on sale, a mark over the coin. SetInit only stores the values on the copy;
 * the tag draws them when it starts, and SetCoinNum redraws it at once with a new price.
 */
namespace Kelu.Game;

/// <summary>A price in coins; on sale, in red and under a tilted mark.</summary>
public sealed class task_PriceTag : Component
{
    static readonly Vector3 POS_SALE = new(-10, 0, -1), ROT_SALE = new(0, 0, 12), SCALE_SALE = new(0.75f, 0.75f, 1);

    public qzFontText p_CoinNumFont = null!;
    public Sprite p_SaleObjData = null!;
    public SceneObject p_CoinObj = null!;

    int s_CoinNum;
    bool s_SaleFlag;
    SceneObject? s_SaleObj;

    public static SceneObject Template => UiTemplates.Of<task_PriceTag>();

    public static SceneObject SetInit(SceneObject template, SceneObject? objOya, int iPrice, bool bSale, Vector3 vec3Pos)
    {
        var tag = Placing.Copy<task_PriceTag>(template, objOya, vec3Pos);
        (tag.s_CoinNum, tag.s_SaleFlag) = (iPrice, bSale);
        return tag.Object;
    }

    /// <summary>
    /// Keeps the sale state given to SetInit. An object without a price tag is ignored.
    /// </summary>
    public static void SetCoinNum(SceneObject objTag, int iPrice)
    {
        if (objTag.Get<task_PriceTag>() is not { } tag) return;
        tag.s_CoinNum = iPrice;
        tag.ShowPrice();
    }

    protected override void OnStarted() => ShowPrice();

    void ShowPrice()
    {
        // A price of 0 or less leaves the text empty and returns before any colour or sale mark is
        // set.
        if (s_CoinNum < 1)
        {
            p_CoinNumFont.SetText("");
            return;
        }

        p_CoinNumFont.SetNumber(s_CoinNum);
        p_CoinNumFont.SetColor(s_SaleFlag ? FONTTEXT_COLOR.RED_WHITE : FONTTEXT_COLOR.BASE);
        // The mark is made once and kept, so repeated price changes do not stack up copies.
        if (!s_SaleFlag || s_SaleObj != null) return;
        s_SaleObj = Ui.Image(p_CoinObj, p_SaleObjData, name: "Sale").Object;
        (s_SaleObj.LocalPosition, s_SaleObj.LocalAngles, s_SaleObj.LocalScale) = (POS_SALE, ROT_SALE, SCALE_SALE);
    }
}
