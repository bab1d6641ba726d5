/*
 * Pays out what a cooked dish earned, in routines that run strictly one after another. GiveRewards
 * takes each score payment, then the status card if one is due, then the ingredients. Each part
 * builds its display, hands it the amount, waits until the display reports its end and releases it
 * before the next begins. PayBonus stands apart: its caller chooses the place, and the counter
 * finishes through its own CountAndGo.
 */
using static Kelu.Game.keluFoodon;

namespace Kelu.Game;

// Shows what cooking has earned: coins for the score, coins for the stars on the status card, and ingredient items.
public sealed partial class Menu_RecipeResult_Hyouka2
{
    internal static readonly Vector3 VEC_POS_COIN_RESULT = new(0, -70, 0), VEC_POS_STATUS_CARD = new(0, -70, -8);
    static readonly Vector3 VEC_POS_FOODN_GETANIM = Vector3.Zero;

    public SceneObject m_prefab_KeluCoin = null!, m_prefab_StatusCard = null!, m_prefab_FoodnGetAnim = null!;

    /// <summary>The parents of what is paid, which keep it clear of the dish.</summary>
    public SceneObject RewardPlace = null!, BonusPlace = null!;

    /// <summary>Null where nothing is earned: a recorded result is viewed, or the player is back from the restaurant.</summary>
    public DishRewards? Rewards;

    Menu_StatusCard.LoadObject? m_clsLoadObject_StatusCard;
    task_DispCoin? m_compDispCoin;
    Menu_StatusCard? m_compStatusCard;
    task_FoodonGetAnim? m_compFoodonGetAnim;

    /// <summary>
    /// Rewards must not be null here; Evaluation tests GivesRewards before starting this. The inner
    /// Play calls overwrite the step, so m_iProc moves from Coins through StatusCard to
    /// Ingredients.
    /// </summary>
    IEnumerator<Wait> GiveRewards()
    {
        Sound(SE.SE_GOCHISOU_DRUM_CRASH);
        foreach (var paid in Rewards!.Score) yield return Play(Step.Coins, PayForRecipe(paid));
        if (Rewards.StatusCard is { } forCard) yield return Play(Step.StatusCard, PayForStatusCard(forCard));
        yield return Play(Step.Ingredients, AwardIngredients());
    }

    IEnumerator<Wait> PayForRecipe(PaidCoins paid)
    {
        m_compDispCoin = task_DispCoin.SetInitDirect_Auto(
            paid.Coins, m_prefab_KeluCoin, RewardPlace, VEC_POS_COIN_RESULT, defineApl.F_SCA_KELUCOIN, Layer);
        // Without a counter there is nothing to wait for, so the next payment follows at once.
        if (m_compDispCoin == null) yield break;
        m_compDispCoin.SetPaid(paid);
        yield return Wait.Until(m_compDispCoin.CheckAnimEnd);
        m_compDispCoin.Release();
    }

    IEnumerator<Wait> PayForStatusCard(PaidCoins paid)
    {
        m_compStatusCard =
            Menu_StatusCard.Entry(m_prefab_StatusCard, RewardPlace, VEC_POS_STATUS_CARD, Menu_StatusCard.MODE.COIN_GET);
        m_compStatusCard.Paid = paid;
        m_compStatusCard.setLoadObject(m_clsLoadObject_StatusCard);
        m_compStatusCard.SetCoinPara(task_DispCoinTbl.PACK_COIN_DEF, task_DispCoinTbl.PACK_COIN_EVENT);
        m_compStatusCard.setLayer(Layer);
        yield return Wait.Until(m_compStatusCard.IsProcEnd);
        m_compStatusCard.Release();
    }

    IEnumerator<Wait> AwardIngredients()
    {
        m_compFoodonGetAnim = task_FoodonGetAnim.SetInit(
            eFOODON_GET_MODE.RESULT, m_prefab_FoodnGetAnim, Object, VEC_POS_FOODN_GETANIM, Layer);
        m_compFoodonGetAnim.Given = Rewards!.Ingredients;
        yield return Wait.Until(m_compFoodonGetAnim.CheckEnd);
        m_compFoodonGetAnim.Release();
    }

    IEnumerator<Wait> PayBonus(Vector3 place)
    {
        // Unlike GiveRewards, this may be called without Rewards; it then ends at once, as it does
        // when there is no bonus.
        if (Rewards?.Bonus is not { } paid) yield break;
        // The routine goes on with its local, so a later payment that replaces the field cannot
        // switch the counter under it.
        var counter = m_compDispCoin = task_DispCoin.SetInitDirect(paid.Coins, m_prefab_KeluCoin, BonusPlace, place, Layer);
        if (counter == null) yield break;
        counter.SetPaid(paid);
        counter.s_BaseScale = defineApl.F_SCA_KELUCOIN;
        yield return Wait.For(StartRoutine(counter.CountAndGo()));
    }
}
