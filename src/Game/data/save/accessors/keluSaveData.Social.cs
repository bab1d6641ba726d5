using static Kelu.Game.qzSaveData;
using Pack = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

// The social network: the player's friends, and the packs lent between them.
public static partial class keluSaveData
{
    static KELU_SAVE_FACEBOOK? Social => Record?.m_strFacebook;

    public static void SET_SAVE_FB_INVITE_FREIND(string id) => Social?.m_strInviteFriendsID_Array.Add(id);
    public static List<string>? GET_SAVE_FB_INVITE_FREIND() => Social?.m_strInviteFriendsID_Array;

    /// <summary>Notes a friend who was invited and installed the game, each once and four at most.</summary>
    public static void SET_SAVE_FB_IAI_FREINDID(string id)
    {
        if (Social?.m_strInviteAndInstallFriendsID_Array is { Count: < KELU_SAVE_FB_INVITE_AND_INSTALL_MAX } ids
            && !ids.Contains(id))
            ids.Add(id);
    }

    /// <summary>The empty text for a free place, null for no place.</summary>
    public static string? GET_SAVE_FB_IAI_FREINDID(int iIndex)
    {
        if (Social is not { } social || iIndex is < 0 or >= KELU_SAVE_FB_INVITE_AND_INSTALL_MAX)
            return null;
        return social.m_strInviteAndInstallFriendsID_Array.EntryAt(iIndex) ?? "";
    }

    public static void SET_SAVE_FB_USERID(string? id) => Social?.m_strUserID = id;
    public static string? GET_SAVE_FB_USERID() => Social is { } social ? social.m_strUserID ?? "" : null;

    public static void ADD_SAVE_FB_CNT_REQUEST() => Social?.m_iCnt_Request += 1;
    public static void SET_SAVE_FB_CNT_REQUEST(int count) => Social?.m_iCnt_Request = count;
    public static int GET_SAVE_FB_CNT_REQUEST() => Social?.m_iCnt_Request ?? 0;

    public static void SET_SAVE_FB_LOGIN_EXPRESS(bool flag) => Social?.m_bLoginExpress = flag;
    public static bool GET_SAVE_FB_LOGIN_EXPRESS() => Social?.m_bLoginExpress == true;

    public static void SET_SAVE_FB_PACK_GET() => Social?.m_ucFBPackGet = SAVE_ON;
    public static bool GET_SAVE_FB_PACK_GET() => Social?.m_ucFBPackGet == SAVE_ON;

    public static void ADD_SAVE_FB_LOGIN_KOKUCHI_CNT() => Social?.m_ucFBLoginKokuchiCnt += 1;
    public static int GET_SAVE_FB_LOGIN_KOKUCHI_CNT() => Social?.m_ucFBLoginKokuchiCnt ?? 0;

    public static void SET_SAVE_FB_LOGIN_KOKUCHI_VERSION() => Social?.m_iKokuchi_Version = CurrentVersion;
    public static int GET_SAVE_FB_LOGIN_KOKUCHI_VERSION() => Social?.m_iKokuchi_Version ?? 0;

    public static void SET_SAVE_FB_INVITE_PRESENT() => Social?.m_bInvitePresent = true;
    public static bool IS_SAVE_FB_INVITE_PRESENT() => Social?.m_bInvitePresent == true;

    public static KELU_SAVE_FACEBOOK_RENTAL? GetFBRentalData(Pack ePackNo)
    {
        if (Social is not { } social)
            return null;
        var index = (int)ePackNo - 1;
        var rental = index < FirstRentalPacks
            ? social.m_clsRentalInviteID_List.EntryAt(index)
            : social.m_clsRentalInviteIDEx_List.EntryAt(index - FirstRentalPacks);
        if (rental == null)
            qzDebug.Error($"keluSaveData GetFBRentalData() バッファが溢れています。{(int)ePackNo}");
        return rental;
    }

    /// <summary>Whether the pack is one of the first five, which have always had a rental record.</summary>
    public static bool IS_SAVE_FB_RENTAL_DATETIME_BUFF(Pack ePackNo) => (int)ePackNo is >= 1 and <= FirstRentalPacks;

    public static void SET_SAVE_FB_RENTAL_LEND(Pack ePackNo, string strFBID) =>
        GET_SAVE_FB_RENTAL_LEND(ePackNo)?.Add(new() { m_strFBID = strFBID, m_clsDateTime_Start = ChgDateTime(Now) });

    public static List<KELU_SAVE_FB_RENTAL_LEND>? GET_SAVE_FB_RENTAL_LEND(Pack ePackNo) =>
        GetFBRentalData(ePackNo)?.m_clsRentalLend_List;

    public static void CLR_SAVE_FB_RENTAL_LEND(Pack ePackNo) => GET_SAVE_FB_RENTAL_LEND(ePackNo)?.Clear();
    public static bool IS_SAVE_FB_RENTAL_LEND(Pack ePackNo) => GET_SAVE_FB_RENTAL_LEND(ePackNo)?.Count > 0;

    // The day on which the pack was last lent out.
    public static void SET_SAVE_FB_RENTAL_DATETIME(Pack ePackNo) =>
        GetFBRentalData(ePackNo)?.m_clsDateTime_Start = ChgDateTime(Now);
    public static DateTime GET_SAVE_FB_RENTAL_DATETIME(Pack ePackNo) =>
        ChgDateTime(GetFBRentalData(ePackNo)?.m_clsDateTime_Start);
    public static void CLR_SAVE_FB_RENTAL_DATETIME(Pack ePackNo) => GetFBRentalData(ePackNo)?.m_clsDateTime_Start.Clear();
    public static bool IS_SAVE_FB_RENTAL_DATETIME(Pack ePackNo) => GetFBRentalData(ePackNo)?.m_clsDateTime_Start.m_iYear > 0;

    // The day on which the player began to play the pack borrowed.
    public static void SET_SAVE_FB_RENTAL_DATETIME_PLAY(Pack ePackNo) =>
        GetFBRentalData(ePackNo)?.m_clsDateTime_Start_Play = ChgDateTime(Now);

    public static DateTime GET_SAVE_FB_RENTAL_DATETIME_PLAY(Pack ePackNo) =>
        ChgDateTime(GetFBRentalData(ePackNo)?.m_clsDateTime_Start_Play);

    public static void CLR_SAVE_FB_RENTAL_DATETIME_PLAY(Pack ePackNo) =>
        GetFBRentalData(ePackNo)?.m_clsDateTime_Start_Play.Clear();

    public static bool IS_SAVE_FB_RENTAL_DATETIME_PLAY(Pack ePackNo) =>
        GetFBRentalData(ePackNo)?.m_clsDateTime_Start_Play.m_iYear > 0;
}
