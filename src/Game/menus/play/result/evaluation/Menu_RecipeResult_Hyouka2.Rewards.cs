using static Kelu.Game.keluFoodon;

namespace Kelu.Game;

// What cooking pays: coins for the score, coins for the stars on the status card, and ingredient items.
public sealed partial class Menu_RecipeResult_Hyouka2
{
    internal static readonly Vector3 VEC_POS_COIN_RESULT = new(0, -70, 0), VEC_POS_STATUS_CARD = new(0, -70, -8);
    static readonly Vector3 VEC_POS_FOODN_GETANIM = Vector3.Zero;

    public SceneObject m_prefab_KeluCoin = null!, m_prefab_StatusCard = null!, m_prefab_FoodnGetAnim = null!;

    /// <summary>The parents of what is paid, which keep it clear of the dish.</summary>
    public SceneObject RewardPlace = null!, BonusPlace = null!;

    Menu_StatusCard.LoadObject? m_clsLoadObject_StatusCard;
    task_DispCoin? m_compDispCoin;
    Menu_StatusCard? m_compStatusCard;
    task_FoodonGetAnim? m_compFoodonGetAnim;

    IEnumerator<Wait> GiveRewards()
    {
        bool fromItems = keluGameInfo.CHK_MENU_MODE_FOODON();
        Sound(SE.SE_GOCHISOU_DRUM_CRASH);
        if (!fromItems && !keluGameInfo.CHK_FBRENTAL_PLAY())
        {
            if (_MenuSystem.CHK_MM_MODE_OTAMESHI()) yield return Play(Step.Coins, PayForRecipe());
            yield return Play(Step.StatusCard, PayForStatusCard());
        }
        yield return Play(
            Step.Ingredients, AwardIngredients(fromItems ? eFOODON_GET_MODE.RESULT_LITTLE : eFOODON_GET_MODE.RESULT));
    }

    IEnumerator<Wait> PayForRecipe()
    {
        bool isTrial = keluGameInfo.CHK_OTAMESHI_RECIPE() || keluGameInfo.CHK_OTAMESHI_RECIPE_TICKET();
        int payments = _MenuSystem.CHK_KOUKOKU_BONUSTYPE01() ? 2 : 1;
        _MenuSystem.CLR_KOUKOKU_BONUSTYPE01();
        for (int i = 0; i < payments; i++)
        {
            m_compDispCoin = task_DispCoin.SetInitRecipe_Auto(isTrial ? eKELUCOIN.COIN_PLAY_TRAIAL : eKELUCOIN.COIN_PLAY_RECIPE,
                m_eRankNow, m_iScore, m_prefab_KeluCoin, RewardPlace, VEC_POS_COIN_RESULT, defineApl.F_SCA_KELUCOIN, Layer);
            if (m_compDispCoin == null) yield break;
            yield return Wait.Until(m_compDispCoin.CheckAnimEnd);
            m_compDispCoin.Release();
        }
    }

    IEnumerator<Wait> PayForStatusCard()
    {
        m_compStatusCard =
            Menu_StatusCard.Entry(m_prefab_StatusCard, RewardPlace, VEC_POS_STATUS_CARD, Menu_StatusCard.MODE.COIN_GET);
        m_compStatusCard.setLoadObject(m_clsLoadObject_StatusCard);
        m_compStatusCard.SetCoinPara(task_DispCoinTbl.PACK_COIN_DEF, task_DispCoinTbl.PACK_COIN_EVENT);
        m_compStatusCard.setLayer(Layer);
        yield return Wait.Until(m_compStatusCard.IsProcEnd);
        m_compStatusCard.Release();
    }

    IEnumerator<Wait> AwardIngredients(eFOODON_GET_MODE occasion)
    {
        m_compFoodonGetAnim = task_FoodonGetAnim.SetInit(occasion, m_prefab_FoodnGetAnim, Object, VEC_POS_FOODN_GETANIM, Layer);
        yield return Wait.Until(m_compFoodonGetAnim.CheckEnd);
        m_compFoodonGetAnim.Release();
    }

    IEnumerator<Wait> PayBonus(eKELUCOIN reason, Vector3 place)
    {
        var counter = m_compDispCoin = task_DispCoin.SetInit(reason, m_prefab_KeluCoin, BonusPlace, place, Layer);
        if (counter == null) yield break;
        counter.s_BaseScale = defineApl.F_SCA_KELUCOIN;
        counter.SetInAnim();
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.SetChangeAnim();
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.SetOutAnim();
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.Release();
    }
}
