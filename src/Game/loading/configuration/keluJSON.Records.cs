namespace Kelu.Game;

public static partial class keluJSON
{
    /// <summary>One configuration file: empty while it loads, filled when it is applied.</summary>
    public sealed class KELU_JSON_DATA
    {
        /// <summary>The loader's results: the file and the end marker.</summary>
        public readonly QZ_FILE_SERVER_DATA?[] m_clsFileDataJSON_Array = new QZ_FILE_SERVER_DATA?[2];

        public readonly List<int> m_listInt_Version = [];
        public readonly List<int> m_listInt_DispShareButton = [];
        public readonly List<string> m_listStr_StoreJX10 = [];
        public readonly List<string> m_listStr_FBShareLink_NoDisp = [];
        public readonly List<string> m_listStr_StoreReviewDisp = [];
        public readonly List<string> m_listStr_ADSDisp = [];
        public readonly List<string> m_listStr_ADSDisp_Ticket = [];
        public readonly List<string> m_listStr_SkipJson_Store = [];
        public readonly List<string> m_listStr_LatestVersion = [];

        /// <summary>The item store's discount in per cent.</summary>
        public readonly List<int> m_listStr_ItemStoreSale = [];

        /// <summary>The percentage of runs that send analytics.</summary>
        public readonly List<int> m_listInt_GAIPar = [];

        public readonly KELU_JSON_INFO_DATA m_clsInfoAll = new();
        public readonly KELU_JSON_FBRENTAL m_clsFBRental = new();
        public readonly KELU_JSON_MOVIE_INFO m_clsMovieInfo = new();

        internal JsonTree Root => m_clsFileDataJSON_Array[0]?.m_clsJSONObject ?? JsonTree.Empty;
    }

    public sealed class KELU_JSON_FBRENTAL
    {
        public FB_RENTAL_LIMIT_MODE m_eLimitMode;
        public int m_iLimitNo;
        public int m_iLimitMaxNo;
    }

    public sealed class KELU_JSON_MOVIE_INFO
    {
        /// <summary>Whether the movie theater shows the button for the partner's videos.</summary>
        public bool m_bZorvelliIcon;
    }

    /// <summary>The advert settings of the run. "Chirashi" are picture adverts; a daily cap of -1 is not set yet.</summary>
    public sealed class KELU_JSON_ADS_INFO
    {
        public readonly List<bool> m_list_Frequency = [];
        public readonly KELU_JSON_ADS_PRIORITY m_cls_Priority = new();
        public readonly KELU_JSON_ADS_PRIORITY m_cls_Priority_Chirashi = new();
        public int m_iOneDayCoin = Unset;
        public int m_iOneDayItemStore = Unset;
    }

    /// <summary>The rank of each advert network; -1 for one that is not used.</summary>
    public sealed class KELU_JSON_ADS_PRIORITY
    {
        public readonly List<int> m_list_Adult = [];
        public readonly List<int> m_list_Child = [];
    }
}
