namespace Kelu.Game;

// What the save keeps for the servers and the social network.
// The names, order and types of the fields are the stored format: changing one breaks players' saves.
public static partial class qzSaveData
{
    /// <summary>The player's friends, and the packs lent between them.</summary>
    public sealed class KELU_SAVE_FACEBOOK
    {
        public List<string> m_strInviteFriendsID_Array = [];
        public List<string> m_strInviteAndInstallFriendsID_Array = [];
        public List<string> m_strInvitedToken_Array = []; // unused; part of the stored form
        public string? m_strUserID;
        public int m_iCnt_Request; // synchronisations with the backup server
        public bool m_bLoginExpress; // log in at start
        public byte m_ucFBPackGet;
        public byte m_ucFBLoginKokuchiCnt; // log-in notices shown
        public int m_iKokuchi_Version; // version of the game at the last of them
        public bool m_bInvitePresent;
        public List<KELU_SAVE_FACEBOOK_RENTAL> m_clsRentalInviteID_List = []; // packs 1 to 5
        public List<KELU_SAVE_FACEBOOK_RENTAL> m_clsRentalInviteIDEx_List = []; // packs 6 to 21
    }

    /// <summary>The lending of one pack between friends.</summary>
    public sealed class KELU_SAVE_FACEBOOK_RENTAL
    {
        public List<KELU_SAVE_FB_RENTAL_LEND> m_clsRentalLend_List = [];
        public DATETIME_DATA m_clsDateTime_Start = new(); // last lent out
        public DATETIME_DATA m_clsDateTime_Start_Play = new(); // began to play it borrowed
    }

    /// <summary>To whom and when a pack was lent.</summary>
    public sealed class KELU_SAVE_FB_RENTAL_LEND
    {
        public string? m_strFBID;
        public DATETIME_DATA m_clsDateTime_Start = new();
    }

    /// <summary>The backup server.</summary>
    public sealed class KELU_SAVE_QZSERVER
    {
        public int m_iServerVersionUp; // version of the game last reported to it
    }

    /// <summary>The 24-hour recipe rental.</summary>
    public sealed class KELU_SAVE_RECIPE_RENTAL24_DATA
    {
        public List<byte> m_ucOpen_Array = []; // one bit for each row of the rental list: cleared
        public int m_iRecipeNo; // rented now, 0 none
        public KELU_SAVE_DATETIME_ALL m_clsDateTimeAll_Start = new();
        public int m_iCnt_RentalMiss;
        public byte m_ucPopup_First;
    }

    /// <summary>A transfer of the save to or from another device.</summary>
    public sealed class KELU_SAVE_DATA_HIKITGI
    {
        public byte m_ucStatus;
        public string? m_strUpload_ID;
        public string? m_strUpload_Pass;
        public byte m_ucCancelFlg;
    }
}
