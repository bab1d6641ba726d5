namespace Kelu.Game;

public sealed partial class Menu_Restaurant_CharaFunc
{
    // A guest may bring a coin, or an advert that pays coins.
    public sealed partial class CHARA_FUNC
    {
        enum Present { None, Advert, Coin, Paying, Closing, Board }

        Present m_spMode;

        void BringPresent()
        {
            var place = qzModel_Matrix.Get_ScreenTranse_Vector(Object.Position + OverGuest);
            m_Fukidashi = m_main.setPresentEffect(place, Object, out int mode);
            m_spMode = (Present)mode;
        }

        /// <summary>Looks after the balloon; whether the meal has to wait for it.</summary>
        bool IsPresentBusy()
        {
            if (m_Fukidashi is not { } balloon) return false;
            switch (m_spMode)
            {
                case Present.Advert or Present.Coin when balloon.m_bIsEnd:
                    Forget();
                    break;
                case Present.Advert when !m_skip && balloon.IsTouch():
                    m_main.setAdBoard();
                    balloon.SetClose();
                    m_spMode = Present.Closing;
                    break;
                case Present.Coin when !m_skip && balloon.IsTouch():
                    balloon.SetPara_Coin(Menu_Restaurant_Tbl.COIN_PRESENT);
                    balloon.SetCoinGet();
                    keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE, KELU_GAI_ACTION.eACTION_COIN, KELU_GAI_LABEL.eLABEL_YES);
                    m_spMode = Present.Paying;
                    break;
                case Present.Paying when balloon.IsEndCoinGet():
                    m_main.updateCoinDisp();
                    balloon.SetClose();
                    m_spMode = Present.Closing;
                    break;
                case Present.Closing when balloon.m_bIsEnd:
                    Forget();
                    break;
            }
            return m_spMode is Present.Paying;

            void Forget()
            {
                balloon.Release();
                (m_Fukidashi, m_spMode) = (null, Present.None);
            }
        }
    }
}
