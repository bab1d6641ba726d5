namespace Kelu.Game;

/// <summary>
/// Short captions that are part of the program, not of the language files: Chinese for its readers, else English.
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
        CONTACT,
        MAX,
    }

    static readonly (string English, string Chinese)[] s_strTextArray =
    [
        ("", ""), // NONE
        ("Log in", "登陆"), // FBLOGIN
        ("Log out", "登出"), // FBLOGOUT
        ("Free rental", "免费租赁"), // FBRENTAL
        ("Oops!", "哎呀!"), // OOPS
        ("+Bonus", "+奖金"), // BONUS
        ("Next\nchallenge", "下一个\n挑战"), // NEXT_CHALLENGE_MG
        ("Time's up!", "时间到"), // TIMES_UP
        ("Facebook invitation", "脸书邀请"), // FB_INVITE_PRESENT
        ("From:", "表单:"), // FROM
        ("", ""), // TEXT_RESERVED_10
        ("Top menu", "主菜单"), // TOP_MENU
        ("OK", "好的"), // OK
        ("Open", "打开"), // OPEN
        ("Empty", "空的"), // EMPTY
        ("Open a shop", "打开商店"), // OPEN_A_SHOP
        ("Facebook login", "脸书登陆"), // FB_LOGIN_PRESENT
        ("Facebook ", "脸书 "), // FB_RECIPE_COMPLETE
        ("Kelu T-shirt", "KeluT恤"), // TSHIRT
        ("Zorvelli", "意面"), // ZORVELLI
        ("Facebook login", "脸书登陆"), // FB_LOGIN
        ("Auto", "自动"), // AUTO
        ("On", "打开"), // ON
        ("Off", "关闭"), // OFF
        ("Thanks coins!", "感谢币!"), // THANKS_COIN
        ("day(s)", "天"), // DAY
        ("Stock", "库存"), // STOCK
        ("Rental check!", "租金检查!"), // RENTAL_CHECK
        ("Next", "下一步"), // NEXT
        ("Legal notice", "法律声明"), // ADDRESS_TITLE
        ("Publisher\nThe Kelu team", "发行方\nKelu 团队"), // ADDRESS_COMPANY
        ("Address\nNot given", "地址\n未提供"), // ADDRESS_ADDRESS
        ("Contact\nNot given", "联系方式\n未提供"), // ADDRESS_MAIL
        ("Let's go!", "出发"), // LETSGO
        ("Language", "语言"), // LANGUAGE
        ("", ""), // TEXT_RESERVED_35
        ("Event", "事件"), // EVENT
        ("Pack", "背包"), // PACK
        ("Start", "开始"), // START
        ("Version", "版本"), // VERSION
        ("Retry", "重试"), // RETRY
        ("Total", "全部"), // TOTAL
        ("kg", "千克"), // GRAM
        ("Lv", "等级"), // LV
        ("Got it!", "获得!"), // GET
        ("Lost…", "失去…"), // LOST
        ("Hit!", "上钩!"), // HIT
        ("???????", "？？？？？？？"), // FISH_DUMMY_NAME
        ("-----", "-----"), // HAIHUN
        ("Easy casting!", "轻松制作!"), // EASY_CASTING
        ("Fishing power up!", "钓鱼强化!"), // FISHING_POWER_UP
        ("Easy fishing!", "轻松钓鱼!"), // EASY_FISHING
        ("Schedule", "日程"), // SCHEDULE
        ("Contact: ", "联系邮箱："), // CONTACT
        ("", ""), // MAX
    ];

    public static string GetTextName(eTEXT eText) =>
        qzLanguage.GetSysLanguage() is LANGUAGE_CODE.SIMP_CHINESE or LANGUAGE_CODE.TRAD_CHINESE
            ? s_strTextArray[(int)eText].Chinese
            : s_strTextArray[(int)eText].English;
}
