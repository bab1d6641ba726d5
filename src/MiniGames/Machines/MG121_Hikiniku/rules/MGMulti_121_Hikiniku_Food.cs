/*
 * Runs the food from its fall into the machine to the last portion in the bowl, one step per
 * update. The parents, the effects and the maximum have to be set before the first update; after
 * that the crank raises m_fFoodPer with its commands. Grind turns this fill into the looks of the
 * food in the machine and into the growth of one portion at a time. Each portion is a component
 * that drops and lands by itself, and the last one reports back through m_bFoodSubEnd.
 */
using static Kelu.Game.qzModelAnim_Mecanim;

namespace Kelu.MiniGames.MG121;

/// <summary>The food on its way through the machine: it falls in, sinks as the fill grows, and comes out in portions.</summary>
sealed class MGMulti_121_Hikiniku_Food : Component
{
    public const string MeatModel = "MG121_00_00", IceModel = "MG121_02_00", SinkState = "MG121_00_00__a00";

    /// <summary>The frames until the falling ice clinks.</summary>
    const float m_fDelay = 40;

    /// <summary>
    /// At twice the normal speed, the clip of 1.8 s is over after 0.9 s.
    /// </summary>
    const float IceFallSpeed = 2;

    /// <summary>The parent ("oya") of the food in the machine.</summary>
    public SceneObject m_objModel_FoodMain_Oya = null!;

    /// <summary>The template of a portion that is coming out; ice has none.</summary>
    public SceneObject? m_objModel_FoodSub;

    /// <summary>The portions in the bowl, hidden, in the order in which they land.</summary>
    public SceneObject[] m_objModel_FoodBowl_Array = [];

    public SceneObject m_objBowlParent = null!;
    public SceneObject? m_objEffHeart_Prefab;
    public eff_PT_LightEx? m_compEffLightEx_Spread;
    public float m_fFoodPer;

    /// <summary>The last portion has landed.</summary>
    public bool m_bFoodSubEnd;

    Step m_sProc;
    SceneObject m_objMeetChopperParent_FoodMain = null!, m_objModel_FoodMain = null!;
    SceneObject? m_objMeetChopperParent_FoodSub;
    task_IngredIn m_compIngredIn = null!;
    MGMulti_121_Hikiniku_FoodSub m_compFoodSub = null!;
    Animator? m_compAnimator_FoodMain;
    func_SaveAnimID m_anAnim = null!;
    int m_iAnimID_FoodMain;
    float m_fFoodPerMain_Max, m_fFoodPerSub_Max;
    /// <summary>
    /// Counts the finished portions, and so is also the index of the one that is growing.
    /// </summary>
    short m_sBowlFood;
    float m_fCnt;
    bool m_bAnimEnd, m_bPlay;

    /// <summary>
    /// The order counts: IsAnimEnd_Start compares with Grind, so a step in which the food still
    /// falls needs a number below 10.
    /// </summary>
    enum Step : short { Enter = 0, MeatFalls = 1, IceFalls = 2, Grind = 10, Empty = 20 }

    static bool IsIce => keluGameInfo.MG_GET_GAMEPARANUM() == MG121_Hikiniku.MG121_INCNO_KAKIGOORI;

    /// <summary>Some of it is in the bowl.</summary>
    public bool HasServed => m_objModel_FoodBowl_Array[0].Active;

    /// <summary>
    /// Needs the portions in place, because it divides by their number: 100 percent over ten
    /// portions is 10 for each. It has to run before the first update, since StartPortion hands the
    /// value on.
    /// </summary>
    public void SetFoodPerMax(float fFoodPerMax) =>
        (m_fFoodPerMain_Max, m_fFoodPerSub_Max) = (fFoodPerMax, fFoodPerMax / m_objModel_FoodBowl_Array.Length);

    public void SetMeetChopperOya(SceneObject objMeetChopperParent)
    {
        m_objMeetChopperParent_FoodMain = objMeetChopperParent.Descendant("pos_food_00")!;
        m_objMeetChopperParent_FoodSub = objMeetChopperParent.Descendant("tool_Meet_Chopper_00");
    }

    /// <summary>Whether the food is ready to be ground.</summary>
    public bool IsAnimEnd_Start() => m_sProc >= Step.Grind;

    /// <summary>Whether the ice has fallen in.</summary>
    public bool IsAnimEnd() => m_bAnimEnd;

    protected override void OnUpdate() => m_sProc = m_sProc switch
    {
        Step.Enter => Enter(),
        Step.MeatFalls when m_compIngredIn.m_bTerminate => LandMeat(),
        Step.IceFalls => WatchIceFall(),
        Step.Grind => Grind(),
        _ => m_sProc,
    };

    Step Enter()
    {
        m_objModel_FoodMain_Oya.SetParent(m_objMeetChopperParent_FoodMain, keepWorldPose: false);
        m_objModel_FoodMain_Oya.At(0, 1, 0).Active = true;
        m_objModel_FoodMain = m_objModel_FoodMain_Oya.Child(IsIce ? IceModel : MeatModel)!;
        StartPortion();
        foreach (var portion in m_objModel_FoodBowl_Array) portion.SetParent(m_objBowlParent, keepWorldPose: false);
        MG_IngredName.SetIngredName_RecpeTbl();
        return IsIce ? DropIce() : DropMeat();
    }

    Step DropMeat()
    {
        m_compAnimator_FoodMain = m_objModel_FoodMain.Get<Animator>();
        m_iAnimID_FoodMain = GetStateHashID(m_compAnimator_FoodMain, 0, SinkState);
        // The animation is stopped at its start, and from then on Grind sets its time from the
        // fill.
        SetTime(m_compAnimator_FoodMain, m_iAnimID_FoodMain, 0, 0, 0);
        SetStop(m_compAnimator_FoodMain);
        m_compIngredIn = task_IngredIn.EntryFall(m_objModel_FoodMain_Oya);
        return Step.MeatFalls;
    }

    Step LandMeat()
    {
        m_compIngredIn.Release();
        return Step.Grind;
    }

    Step DropIce()
    {
        m_anAnim = func_SaveAnimID.GetObj(m_objModel_FoodMain_Oya)!;
        SetSpeed(m_anAnim.GetModelAnimator(), IceFallSpeed);
        return Step.IceFalls;
    }

    Step WatchIceFall()
    {
        // m_bPlay keeps the clink from repeating. If the animation ended before the delay was
        // over, the step would move on without a sound.
        if (!m_bPlay && FrameCounter.Reaches(ref m_fCnt, m_fDelay))
        {
            m_bPlay = true;
            SoundManager.playSEone(SE.SE_KONAFURUI);
            SoundManager.playSE(SE.SE_KONAFURUI, pitch: 2);
        }

        m_bAnimEnd = IsEnd(m_anAnim.GetModelAnimator(), m_anAnim.GetModelAnimLayerID(0));
        return m_bAnimEnd ? Step.Grind : Step.IceFalls;
    }

    Step Grind()
    {
        m_fFoodPer = Math.Min(m_fFoodPer, m_fFoodPerMain_Max);
        float share = m_fFoodPer / m_fFoodPerMain_Max;
        if (IsIce) IceInMachine.WearDown(m_objModel_FoodMain, share);
        else ChangeAnim_NormalizeTime(m_compAnimator_FoodMain, m_iAnimID_FoodMain, 0, 0, share);

        // What belongs to the portion now growing: at a fill of 23 with two of ten portions done,
        // 23 - 10 * 2 = 3.
        float portion = m_fFoodPer - m_fFoodPerSub_Max * m_sBowlFood;
        m_compFoodSub.m_fFoodPer = portion;
        // A full machine ends the portion too, even if rounding leaves it just short. A fill that
        // leaps ahead ends one portion per update until the count has caught up.
        if (portion < m_fFoodPerSub_Max && share < 1) return Step.Grind;

        m_compFoodSub.Finish();
        if (++m_sBowlFood == m_objModel_FoodBowl_Array.Length) return Step.Empty;
        StartPortion();
        return Step.Grind;
    }

    void StartPortion()
    {
        var inBowl = m_objModel_FoodBowl_Array[m_sBowlFood];
        m_compFoodSub = IsIce
            ? MGMulti_121_Hikiniku_FoodSub.EntryFoodSub(inBowl, Object.AddChild("BowlFood"))
            : MGMulti_121_Hikiniku_FoodSub.EntryFoodSub(m_objModel_FoodSub!, inBowl, m_objMeetChopperParent_FoodSub!);
        m_compFoodSub.m_fFoodPerSub_Max = m_fFoodPerSub_Max;
        // A portion without the spread light shows hearts as it lands, so the last one has to go
        // without it; it alone gets the callback.
        if (m_sBowlFood < m_objModel_FoodBowl_Array.Length - 1)
        {
            m_compFoodSub.m_compEffLightEx_Spread = m_compEffLightEx_Spread;
            return;
        }

        m_compFoodSub.m_objEffHeart_Prefab = m_objEffHeart_Prefab;
        m_compFoodSub.m_funcCallBack = () => m_bFoodSubEnd = true;
    }
}
