namespace Kelu.Game;

/// <summary>Stand-in for the board of tips. Its list of tips is complete; it shows none and ends at once.</summary>
public sealed class task_DispTips : Component
{
    public enum TIPS_TYPE
    {
        NONE, TIPS_SP_CHANCE, TIPS_FB_INVITE, TIPS_REQ_RECIPE, TIPS_AD_OFF, TIPS_AD_TICKET, TIPS_COIN_GET, TIPS_AD_COIN,
        TIPS_AD_FOOD, TIPS_KOUKOKU, TIPS_RST_FUKIDASI, TIPS_RST_STOCK, TIPS_RST_FOOD, TIPS_RST_MODEL, TIPS_RST_LV,
        TIPS_RST_TABLE, TIPS_RST_FOOD2, TIPS_RST_MAKE, TIPS_RESTAURANT, MESS_RST_CHAIR, MESS_RST_CLOCHE, MESS_RST_HEART,
        MESS_RST_NO_STOCK, MESS_RST_SOLDOUT, TIPS_ITEM_GIFT, MESS_FISHING_TUTO_01, MESS_FISHING_TUTO_02,
        MESS_FISHING_FISH_LOST, MAX,
    }

    public static SceneObject? Template => null;

    public static task_DispTips SetInit_PopUp(SceneObject template, SceneObject? objOya, Vector3 vec3Pos, TIPS_TYPE eType) =>
        new SceneObject("Tips", objOya).Add<task_DispTips>();

    public bool CheckEnd() => true;

    public void Release() => Object.Destroy();
}
