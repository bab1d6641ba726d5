namespace Kelu.Game;

// Settings, and what the menus have already shown.
// The names, order and types of the fields are the stored format: changing one breaks players' saves.
public static partial class qzSaveData
{
    /// <summary>The master volumes, 0 to 255, and the mutes.</summary>
    public sealed class KELU_SAVE_SOUND
    {
        public byte m_ucVol_BGM;
        public byte m_ucVol_SE;
        public bool m_bMute_BGM;
        public bool m_bMute_SE;
    }

    /// <summary>The counters that the packaged configuration refers to.</summary>
    public sealed class KELU_SAVE_JSON
    {
        public byte m_ucStoreReview; // counts to 10, when the prompt is due; 99 finished
        public List<byte> m_ucInfo_Cnt_List = []; // how often each entry of the information board was shown
    }

    /// <summary>The season whose kitchen is shown.</summary>
    public sealed class KELU_SAVE_SEASON_DATA
    {
        public byte m_usbSeasonNo;
        public byte m_usbBGNo; // the player's own wall plus 1; 0 none; 99 changed during the season
        public byte m_usLastDispStickersNo;
        public List<int> m_iUsualLook = []; // of the wardrobe, under a season's set
    }

    /// <summary>The first visits of the top menu's features.</summary>
    public sealed class KELU_SAVE_MENU_DATA
    {
        public byte m_ucTutorial_TMenu_ButtonOpen;
        public byte m_ucTutorial_TMenu_GamePark;
        public uint m_uiTutorial_TMenu_Bit; // bit n - 1 for TUTORIAL_SAVE_INDEX n
        public byte m_ucRentalIn;
    }

    /// <summary>Video recording.</summary>
    public sealed class KELU_SAVE_EVERYPLAY_DATA
    {
        public byte m_usEveryplayON;
        public byte m_usEveryplayStatus;
        public byte m_ucFirstExpFlag;
        public byte m_ucFirstPushFlag;
    }

    /// <summary>The explanations of the game house.</summary>
    public sealed class KELU_SAVE_GAMEHOUSE_DATA
    {
        public byte m_ucFirstExpFlag; // 1 the house was explained, 2 its shops too
    }
}
