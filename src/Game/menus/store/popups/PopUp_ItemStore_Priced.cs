/*
 * Adds a price tag and a sale display to a store pop-up. Copy stores price and sale in the new
 * pop-up, and OnStarted of the derived class must call the one here, which builds both from these
 * fields. SetNoEntryPriceTag therefore has to come before the start.
 */
namespace Kelu.Game;

/// <summary>A pop-up about something that the player may buy: it names the price.</summary>
public abstract class PopUp_ItemStore_Priced : PopUp_ItemStore
{
    static readonly Vector3 SALE_POS = new(0.75f, 0.75f, 1);

    public SceneObject p_NGButtonData = null!;
    public SceneObject p_TagPos = null!;
    public SceneObject p_task_PriceTagData = null!, p_SaleDispData = null!;

    public Board_Common.BOARD_COL_DEF s_BoardCol;

    int s_CoinNum;
    eITEM_STORE_SALE_PER s_SaleFlag;
    bool m_bEntryPriceTag = true;

    private protected SceneObject? Price { get; private set; }

    public static void SetBoardColor(SceneObject in_Obj, Board_Common.BOARD_COL_DEF col) =>
        in_Obj.Get<PopUp_ItemStore_Priced>()!.s_BoardCol = col;

    public static void SetNoEntryPriceTag(SceneObject in_Obj) => in_Obj.Get<PopUp_ItemStore_Priced>()!.m_bEntryPriceTag = false;

    private protected static T Copy<T>(
        SceneObject template, SceneObject parent, Vector3 position, Sprite picture, string title, float iconScale, int price,
        eITEM_STORE_SALE_PER sale)
        where T : PopUp_ItemStore_Priced
    {
        var popUp = Copy<T>(template, parent, position, picture, title, iconScale);
        (popUp.s_CoinNum, popUp.s_SaleFlag) = (price, sale);
        return popUp;
    }

    protected override void OnStarted()
    {
        // Without a price beside it, the picture stands in the middle.
        if (!m_bEntryPriceTag && s_SaleFlag == eITEM_STORE_SALE_PER.NONE)
        {
            // The colour spot moves by the same distance as the picture, so this must read X
            // before the next line clears it. With the picture at -126 and the spot at -64, they
            // end at 0 and 62.
            p_ColorObj.LocalPosition -= new Vector3(p_IconPosObj.LocalPosition.X, 0, 0);
            p_IconPosObj.LocalPosition = p_IconPosObj.LocalPosition with { X = 0 };
        }
        base.OnStarted();
        // The place is only a marker: it is hidden, but its position and scale still shape the tag
        // below.
        p_TagPos.Active = false;
        if (m_bEntryPriceTag)
        {
            Price = task_PriceTag.SetInit(p_task_PriceTagData, Object, s_CoinNum, s_SaleFlag != eITEM_STORE_SALE_PER.NONE,
                p_TagPos.LocalPosition);
            Price.LocalScale = p_TagPos.LocalScale;
        }
        MENU_ItemStore_SaleDisp.SetInit(p_SaleDispData, Object, s_SaleFlag, SALE_POS);
    }
}
