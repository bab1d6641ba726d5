namespace Kelu.Game;

public sealed partial class task_CombiMenu
{
    /// <summary>
    /// One slot of the book. Its recipe is NONE in the empty row that opens a list, and MAX while it is a secret.
    /// </summary>
    public sealed class COMBI_RECIPELIST_DATA(
        RECIPE_NO_DEF eRecipe = RECIPE_NO_DEF.NONE, bool bRecipeOpen = false, bool bHakken = false, bool bHakkenNew = false,
        bool bLoginBonus = false, bool bLoginBonusNew = false, GAME_SECRET_PACK ePackNo = GAME_SECRET_PACK.NONE,
        int iPackIndex = 0)
    {
        public RECIPE_NO_DEF m_eRecipe = eRecipe;
        public bool m_bNoDisp;
        public bool m_bRecipeOpen = bRecipeOpen;

        /// <summary>A hidden recipe: still a question mark, and just found.</summary>
        public bool m_bHakken = bHakken, m_bHakkenNew = bHakkenNew;

        public bool m_bLoginBonus = bLoginBonus, m_bLoginBonusNew = bLoginBonusNew;
        public GAME_SECRET_PACK m_ePackNo = ePackNo;
        public int m_iPackIndex = iPackIndex;

        /// <summary>Can be tried; is the next trial and affordable; is the next trial.</summary>
        public bool m_bOpen_Otameshi, m_bOtameshiNew, m_bOtameshiEnd;

        /// <summary>Its pack is lent to a friend; borrowed from one.</summary>
        public bool m_bOpen_FBRental, m_bOpen_FBRentalPlay;

        /// <summary>The ingredient items in stock are enough for it.</summary>
        public bool m_bOpen_Foodon;

        /// <summary>Is for rent; is rented now; cannot be rented because another is.</summary>
        public bool m_bDisp_Rental24, m_bPlay_Rental24, m_bNoPlay_Rental24;

        public void SetMode_Otameshi(bool bOn) => m_bOpen_Otameshi = bOn;

        public void SetMode_OtameshiNew(bool bOn) => m_bOtameshiNew = bOn;

        public void SetMode_OtameshiEnd(bool bOn) => m_bOtameshiEnd = bOn;

        public void SetMode_FBRental(bool bOpen_FBRental, bool bOpen_FBRentalPlay) =>
            (m_bOpen_FBRental, m_bOpen_FBRentalPlay) = (bOpen_FBRental, bOpen_FBRentalPlay);

        public void SetMode_Foodon() => m_bOpen_Foodon = true;

        public void SetNoDisp(bool bOn) => (m_bNoDisp, m_eRecipe) = (bOn, RECIPE_NO_DEF.MAX);
    }
}
