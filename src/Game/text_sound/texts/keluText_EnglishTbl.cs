namespace Kelu.Game;

/// <summary>
/// Short captions of buttons and boards. Those in simplified Chinese are part of the program; all other languages have them in
/// their files, "_0_START" for <see cref="eTEXT.START"/>.
/// </summary>
public static class keluText_EnglishTbl
{
    public enum eTEXT
    {
        NONE,
        FBLOGIN,
        FBLOGOUT,
        FBRENTAL,
        OOPS,
        BONUS,
        NEXT_CHALLENGE_MG,
        TIMES_UP,
        FB_INVITE_PRESENT,
        FROM,
        TEXT_RESERVED_10,
        TOP_MENU,
        OK,
        OPEN,
        EMPTY,
        OPEN_A_SHOP,
        FB_LOGIN_PRESENT,
        FB_RECIPE_COMPLETE,
        TSHIRT,
        ZORVELLI,
        FB_LOGIN,
        AUTO,
        ON,
        OFF,
        THANKS_COIN,
        DAY,
        STOCK,
        RENTAL_CHECK,
        NEXT,
        ADDRESS_TITLE,
        ADDRESS_COMPANY,
        ADDRESS_ADDRESS,
        ADDRESS_MAIL,
        LETSGO,
        LANGUAGE,
        TEXT_RESERVED_35,
        EVENT,
        PACK,
        START,
        VERSION,
        RETRY,
        TOTAL,
        GRAM,
        LV,
        GET,
        LOST,
        HIT,
        FISH_DUMMY_NAME,
        HAIHUN,
        EASY_CASTING,
        FISHING_POWER_UP,
        EASY_FISHING,
        SCHEDULE,
        MAX,
    }

    static readonly string[] s_strTextArray =
    [
        "", // NONE
        "登录", // FBLOGIN
        "登出", // FBLOGOUT
        "免费租赁", // FBRENTAL
        "哎呀！", // OOPS
        "+奖励", // BONUS
        "下一个\n挑战", // NEXT_CHALLENGE_MG
        "时间到", // TIMES_UP
        "脸书邀请", // FB_INVITE_PRESENT
        "来自：", // FROM
        "", // TEXT_RESERVED_10
        "主菜单", // TOP_MENU
        "好的", // OK
        "开门营业", // OPEN
        "空的", // EMPTY
        "打开商店", // OPEN_A_SHOP
        "脸书礼物", // FB_LOGIN_PRESENT
        "脸书 ", // FB_RECIPE_COMPLETE
        "可露T恤", // TSHIRT
        "Zorvelli", // ZORVELLI
        "脸书登录", // FB_LOGIN
        "自动", // AUTO
        "打开", // ON
        "关闭", // OFF
        "感谢金币", // THANKS_COIN
        "天", // DAY
        "剩余", // STOCK
        "去看看！", // RENTAL_CHECK
        "下一步", // NEXT
        "法律声明", // ADDRESS_TITLE
        "发行方\n可露团队", // ADDRESS_COMPANY
        "地址\n未提供", // ADDRESS_ADDRESS
        "联系方式\n未提供", // ADDRESS_MAIL
        "出发", // LETSGO
        "语言", // LANGUAGE
        "", // TEXT_RESERVED_35
        "节日", // EVENT
        "菜谱包", // PACK
        "开始", // START
        "版本", // VERSION
        "重试", // RETRY
        "合计", // TOTAL
        "千克", // GRAM
        "等级", // LV
        "获得!", // GET
        "跑掉了……", // LOST
        "咬钩了！", // HIT
        "？？？？？？？", // FISH_DUMMY_NAME
        "-----", // HAIHUN
        "抛竿更轻松了！", // EASY_CASTING
        "收线更轻松了！", // FISHING_POWER_UP
        "钓鱼更轻松了！", // EASY_FISHING
        "日程", // SCHEDULE
        "", // MAX
    ];

    public static string GetTextName(eTEXT eText) => qzLanguage.GetSysLanguage() == LANGUAGE_CODE.SIMP_CHINESE
        ? s_strTextArray[(int)eText]
        : keluMgNameText.Shared($"{eText}");
}
