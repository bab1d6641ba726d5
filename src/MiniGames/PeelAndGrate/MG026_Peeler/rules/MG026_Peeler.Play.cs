/*
 * Runs the peeling as a chain of steps, of which each call of Play advances at most one. A side
 * goes from NewSide through Peeling, SidePeeled and Turning to the next NewSide. After the last
 * side the chain goes through the ring and the food's exit to the next food's entry, then back to
 * NewSide. Steps with a condition wait by falling to the default, which keeps the current step.
 */
namespace Kelu.MiniGames.MG026;

// From side to side and from food to food.
public sealed partial class MG026_Peeler
{
    static readonly Vector2 EFF_C_KIRA_SIZE = new(200, 200);
    static readonly float EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15), EFF_C_KIRA_WAIT = qzSysDef.qzCHG_FPS(30);
    const int EFF_C_KIRA_MAX = 15;

    /// <summary>Beside the food, whose next side is being turned to the player.</summary>
    static readonly Vector3 PraisePlace = new(230, 110, 0);

    Step m_iProcSub;
    float m_fCount;

    /// <summary>The number of the food.</summary>
    int m_iModelNo;

    enum Step { NewSide, Peeling, SidePeeled, Turning, Ring, FoodPeeled, FoodLeaving, FoodEntering }

    /// <summary>
    /// FoodPeeled lasts until the next Play, which leaves a gap that is not busy between the ring
    /// and the carrying away.
    /// </summary>
    protected override bool IsBusy => m_iProcSub is not (Step.NewSide or Step.Peeling or Step.FoodPeeled);

    /// <summary>
    /// A mistake goes before the hint to drag, which is given only while m_sPeelNum is below 3.
    /// </summary>
    public Tip? Advice => m_iProcSub != Step.Peeling ? Tip.Rest : m_scrFood!.Mistake ?? (m_sPeelNum < 3 ? Tip.Drag : Tip.Rest);

    protected override void Play() => m_iProcSub = Next();

    Step Next()
    {
        switch (m_iProcSub)
        {
            case Step.NewSide:
                m_scrFood!.Set_Peeler(m_scrPeeler, MAIN_CAMERA, SCREEN_UTIL_PLANE);
                return Step.Peeling;
            // Get_End is also what Turning and FoodEntering wait for, so it must answer for
            // whichever action was started last on the food.
            case Step.Peeling when m_scrFood!.Get_End():
                return m_scrFood.Get_EndAllFace() ? ShowRing() : Step.SidePeeled;
            case Step.SidePeeled:
                eff_PT_ox.SpreadHearts(p_Part_Maru, PraisePlace);
                m_scrFood!.Set_Roll();
                m_scrHand.Set_Move();
                return Step.Turning;
            case Step.Turning when m_scrFood!.Get_End():
                return Step.NewSide;
            case Step.Ring when FrameCounter.Reaches(ref m_fCount, EFF_C_KIRA_WAIT):
                // Cleared so that the next food's ring is waited for in full.
                m_fCount = 0;
                return Step.FoodPeeled;
            case Step.FoodPeeled:
                return CarryFoodAway();
            case Step.FoodLeaving when m_scrHand.Get_End():
                m_iModelNo++;
                BringFood().Set_MoveIn();
                return Step.FoodEntering;
            case Step.FoodEntering when m_scrFood!.Get_End():
                return Step.NewSide;
            default:
                return m_iProcSub;
        }
    }

    Step ShowRing()
    {
        eff_PT_CircleKira.Entry(
            RES_CIRCLE_KIRA, 0, 0, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        // Counts the food once, as soon as its last side is done and before it is carried away.
        MG_Count.plusMgCnt();
        return Step.Ring;
    }

    Step CarryFoodAway()
    {
        m_scrHand.RES_FOOD_CHANGE = RES_FOOD_CHANGE;
        m_scrHand.Set_Carry(m_scrFood!.Get_Model());
        return Step.FoodLeaving;
    }
}
