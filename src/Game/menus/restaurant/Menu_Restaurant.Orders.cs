using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant_Tbl;

namespace Kelu.Game;

// What guests ask of the restaurant: a dish, a balloon for a heart or a present.
public sealed partial class Menu_Restaurant
{
    const float SOLD_OUT_Z = 10;

    static readonly Vector3 VEC_POS_HEART = new(0, 5, 10), VEC_OFF_PRESENT = new(0, 100, 0), VEC_OFF_SPARKLE = new(0, 30, 0);
    static readonly Vector3 VEC_POS_DOOR = new(Menu_Restaurant_Parts.GRID_SIZE, 0, -Menu_Restaurant_Parts.GRID_SIZE);
    static readonly Vector3 VEC_OFF_SOLD_OUT = new(0, 22, 0), VEC_POS_ADVERT = new(0, 0, -21);

    public SceneObject m_task_OkyakuFukidashi = null!;
    public Sprite m_spSoldOut = null!;

    eff_PT_LightEx _smallSparkle = null!, _heartSparkle = null!;
    keluCoinGetBoard? _advert;

    void LoadEffects()
    {
        _smallSparkle = eff_PT_LightEx.Build(Object, EFF_PT_LIGHT_EX.ORANGE_00);
        _heartSparkle = eff_PT_LightEx.Build(Object, EFF_PT_LIGHT_EX.COLORFUL_00);
    }

    /// <summary>A dish that can be ordered, by chance; with <paramref name="StatChk"/> only while guests are served.</summary>
    public static RECIPE_NO_DEF getRecipeStockUseNo(bool StatChk)
    {
        if (StatChk && m_Stat is STAT.CLOSE or STAT.EMPTY) return RECIPE_NO_DEF.NONE;
        RECIPE_NO_DEF[] stocked = [.. Enumerable.Range(1, keluRecipeTbl.Get_RecipeMax() - 1)
            .Select(static number => (RECIPE_NO_DEF)number).Where(static recipe => GET_SAVE_RESTAURANT_RECIPE_STOCK(recipe) > 0)];
        if (stocked.Length == 0) return RECIPE_NO_DEF.NONE;
        if (m_Stat == STAT.EMPTY_NOW) m_Stat = STAT.OPEN;
        return stocked[qzRand.qzGetRand(stocked.Length)];
    }

    public void setRecipeOrderCount(RECIPE_NO_DEF eatRcpNo)
    {
        SUB_SAVE_RESTAURANT_RECIPE_STOCK(eatRcpNo, 1, false, false);
        ADD_SAVE_RESTAURANT_DAY_CUSTOMER(1);
        m_Order++;
    }

    /// <summary>The covered dish from which a recipe is served.</summary>
    public SceneObject setCloche(RECIPE_NO_DEF eatRcpNo) => m_Cloche.SetOpenCloche(eatRcpNo)!;

    public void setCloche_Serve(RECIPE_NO_DEF eatRcpNo)
    {
        m_Cloche.SetCheckStock();
        m_Deliver++;
        if (IsRecipeStock())
        {
            if (GET_SAVE_RESTAURANT_RECIPE_STOCK(eatRcpNo) == 0) setRestaurant_Toast(eKELU_TEXT.REST_TOAST_STOCK_EMPTY);
        }
        else if (m_Stat == STAT.OPEN && m_Order == m_Deliver) m_Stat = STAT.EMPTY;
    }

    /// <summary>The player has made a dish of ingredient items.</summary>
    public void setClocheMake(RECIPE_NO_DEF recipeNo)
    {
        int thirds = setStockRecipe(recipeNo);
        m_Cloche.SetGetRecipe([recipeNo, RECIPE_NO_DEF.NONE], [thirds, 0]);
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE, KELU_GAI_ACTION.eACTION_CHANGE1, KELU_GAI_LABEL.eLABEL_YES);
    }

    public bool isClocheMake() => m_Cloche.IsAnimEnd();

    public void setGoOut() => m_GoOut++;

    /// <summary>Guests who have ordered and not left.</summary>
    public int getOrderWait() => m_Order - m_GoOut;

    public int getOrderLost() => m_Order - m_Success;

    /// <summary>A heart that flies to the meter, at once or when it is taken.</summary>
    /// <param name="oya">Over whom it floats.</param>
    /// <param name="okyaku">Whether it is a guest's, who waits for the player to take it.</param>
    public task_OkyakuFukidashi setHartEffect(int exp, Vector3 position, SceneObject oya, bool okyaku)
    {
        var figure = oya.Tree().Find(static part => part.Name.Contains("RR_Guest")) ?? oya;
        var place = figure.Child("HeartOya") ?? figure.AddChild("HeartOya", VEC_POS_HEART);
        var heart = task_OkyakuFukidashi.EntryFollowOfs(
            m_task_OkyakuFukidashi, oya, eMODE_FUKIDASHI.HEART, position, false, Vector3.Zero, place);
        heart.SetPara_Heart(exp);
        heart.SetNoTimer(okyaku && !m_AutoTouch);
        heart.SetKira(_heartSparkle);
        heart.SetPos_ExpGauge(m_expDsp.GetLvPos() - _meters.LocalPosition);
        return heart;
    }

    /// <param name="mode">1 for an advert that may be watched, 2 for a coin, 0 for nothing.</param>
    public task_OkyakuFukidashi? setPresentEffect(Vector3 position, SceneObject oya, out int mode)
    {
        mode = IsAdTime() ? 1 : IsCoinTime() ? 2 : 0;
        if (mode == 0) return null;
        var kind = mode == 1 ? eMODE_FUKIDASHI.TOUCH_AD : eMODE_FUKIDASHI.TOUCH_COIN;
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE,
            mode == 1 ? KELU_GAI_ACTION.eACTION_ADINTER : KELU_GAI_ACTION.eACTION_COIN, KELU_GAI_LABEL.eLABEL_NEW);
        return task_OkyakuFukidashi.EntryFollowOfs(m_task_OkyakuFukidashi, oya, kind, position, false, VEC_OFF_PRESENT, oya);
    }

    /// <summary>Nothing is offered while there is no advert.</summary>
    public bool IsAdTime()
    {
        if (!qzAdManager.IsAbleToShow(eAdType.PICTURE) || m_TimeCount_Ad < AD_TIME) return false;
        m_TimeCount_Ad = 0;
        return true;
    }

    public bool IsCoinTime()
    {
        if (m_TimeCount_Coin < COIN_TIME) return false;
        m_TimeCount_Coin = 0;
        return true;
    }

    public void entryOutEffect(SceneObject posObj) => _smallSparkle.EntryPTLightEx(posObj, VEC_OFF_SPARKLE);

    /// <summary>Tells beside Kelu why a guest leaves unserved.</summary>
    public void ShowSoldOut()
    {
        var sign = Placing.Sprite(m_spSoldOut, Object, Vector3.Zero, Vector3.Zero, Vector3.One);
        var kelu = m_chara.getKeluObj();
        sign.Position = qzModel_Matrix.Get_ScreenTranse(SceneCameras.Main, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM),
            kelu.Position + VEC_OFF_SOLD_OUT).WithZ(SOLD_OUT_Z);
        var effect = task_ModelEffect_In.Entry(sign, eME_IN_MODE._OUT_001, Object);
        effect.SetCallBack(_ => sign.Destroy());
    }

    /// <summary>Offers ingredients for the advert that a guest has brought.</summary>
    public keluCoinGetBoard setAdBoard()
    {
        m_Mode = MODE.AD;
        return _advert = AdvertBoard(eAdType.PICTURE, KELU_GAI_ACTION.eACTION_ADINTER);
    }

    /// <summary>Offers ingredients for a video at the end of the day, if there is one.</summary>
    keluCoinGetBoard? setAdBoard2() =>
        qzAdManager.IsAbleToShow(eAdType.MOVIE) ? AdvertBoard(eAdType.MOVIE, KELU_GAI_ACTION.eACTION_ADREWD) : null;

    keluCoinGetBoard AdvertBoard(eAdType type, KELU_GAI_ACTION action)
    {
        keluEveryPlay.PauseRecording();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE, action, KELU_GAI_LABEL.eLABEL_POPUP);
        var board = keluCoinGetBoard.EntryRestaurant(m_keluCoinGetBoard, Object, type);
        board.Object.LocalPosition = VEC_POS_ADVERT;
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        return board;
    }

    IEnumerator<Wait> OfferAdvert()
    {
        LeaveRoom();
        yield return Wait.For(StartRoutine(Finish(_advert!, KELU_GAI_ACTION.eACTION_ADINTER)));
        m_TimeCount_Ad = 0;
        m_Mode = MODE.DEF;
        setEnableField(true);
    }

    IEnumerator<Wait> Finish(keluCoinGetBoard advert, KELU_GAI_ACTION action)
    {
        yield return Wait.Until(advert.IsProcEnd);
        if (advert.IsAdKoukou())
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CAFE, action, KELU_GAI_LABEL.eLABEL_YES);
        advert.Release();
        keluEveryPlay.ResumeRecording();
        updateCoinDisp();
    }

    void LetGuestsIn()
    {
        if ((m_charaInFrm -= qzSysDef.qzCOUNT_UP()) > 0) return;
        m_chara.setChara(VEC_POS_DOOR, Vector3.Zero);
        bool hasFewChairs = m_cmpParts.GetChairCount() <= ENABLE_SET_TABLE[0];
        m_charaInFrm = hasFewChairs ? Math.Min(CHARA_IN_FRM_CAL * getOrderWait() + CHARA_IN_FRM, CHARA_IN_FRM_MAX) : CHARA_IN_FRM;
        m_charaInFrm -= qzRand.qzGetRandF(0, CHARA_IN_FRM_CUT);
    }
}
