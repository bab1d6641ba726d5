using static Kelu.Game.qzModelAnim_Mecanim;

namespace Kelu.MiniGames.MG121;

/// <summary>
/// One portion on its way to the bowl: it grows with the fill, drops, and gives way to its model in the bowl. A portion of
/// ice has no looks of its own and lands at once.
/// </summary>
sealed class MGMulti_121_Hikiniku_FoodSub : Component
{
    public const string FlowState = "MG121_00_01__a00";

    /// <summary>The share of the animation in which the portion grows; in the rest it drops.</summary>
    public const float GrownAt = 0.96f;

    const float DropPerFrame = 0.001f;

    static readonly Vector3 EFF_HEART_OFF = new(0, 100, 0);

    public float m_fFoodPer, m_fFoodPerSub_Max;
    public Action? m_funcCallBack;
    public SceneObject? m_objEffHeart_Prefab;
    public eff_PT_LightEx? m_compEffLightEx_Spread;

    Step m_sProc;
    SceneObject m_objBowlFood = null!;
    Animator? m_compAnimator_FoodSub;
    int m_iAnimID_FoodSub;
    float m_fAnim_NormalizeTime;

    enum Step : short { Begin = 0, Grow = 10, Drop = 20, Land = 80, End = 99, Gone = 100 }

    bool IsMeat => m_compAnimator_FoodSub != null;

    /// <summary>A portion that is seen coming out of <paramref name="objOya"/>.</summary>
    public static MGMulti_121_Hikiniku_FoodSub EntryFoodSub(SceneObject objFoodSub, SceneObject objBowlFood, SceneObject objOya)
    {
        var portion = objFoodSub.Copy(objOya).At(Vector3.Zero).Get<MGMulti_121_Hikiniku_FoodSub>()!;
        portion.m_objBowlFood = objBowlFood;
        return portion;
    }

    /// <summary>An unseen portion, which takes <paramref name="objOya"/> with it when it goes.</summary>
    public static MGMulti_121_Hikiniku_FoodSub EntryFoodSub(SceneObject objBowlFood, SceneObject objOya) =>
        objOya.Add(new MGMulti_121_Hikiniku_FoodSub { m_objBowlFood = objBowlFood });

    /// <summary>Lets it drop.</summary>
    public void Finish()
    {
        if (m_sProc < Step.Drop) (m_sProc, m_fAnim_NormalizeTime) = (Step.Drop, GrownAt);
    }

    protected override void OnCreated()
    {
        m_compAnimator_FoodSub = Object.Get<Animator>();
        if (!IsMeat) return;
        m_iAnimID_FoodSub = GetStateHashID(m_compAnimator_FoodSub, 0, FlowState);
        SetStop(m_compAnimator_FoodSub);
        Show(0);
    }

    protected override void OnUpdate() => m_sProc = m_sProc switch
    {
        Step.Begin => Step.Grow,
        Step.Grow => Grow(),
        Step.Drop => Drop(),
        Step.Land => Land(),
        Step.End => End(),
        _ => m_sProc,
    };

    Step Grow()
    {
        Show(GrownAt * Math.Min(m_fFoodPer / m_fFoodPerSub_Max, 1));
        return m_fFoodPer >= m_fFoodPerSub_Max ? Step.Drop : Step.Grow;
    }

    Step Drop()
    {
        Show(IsMeat ? Math.Min(m_fAnim_NormalizeTime + DropPerFrame * qzSysDef.qzCOUNT_UP(), 1) : 1);
        return m_fAnim_NormalizeTime >= 1 ? Step.Land : Step.Drop;
    }

    Step Land()
    {
        m_objBowlFood.Active = true;
        if (IsMeat) SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
        if (m_compEffLightEx_Spread != null) m_compEffLightEx_Spread.EntryPTLightEx(m_objBowlFood, EFF_HEART_OFF);
        else ShowHearts();
        return Step.End;
    }

    Step End()
    {
        m_funcCallBack?.Invoke();
        Object.Destroy();
        return Step.Gone;
    }

    void ShowHearts()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(m_objBowlFood) + EFF_HEART_OFF;
        eff_PT_ox.SpreadHearts(m_objEffHeart_Prefab, place, size: 1);
    }

    void Show(float time)
    {
        m_fAnim_NormalizeTime = time;
        if (IsMeat) ChangeAnim_NormalizeTime(m_compAnimator_FoodSub, m_iAnimID_FoodSub, 0, 0, time);
    }
}
