namespace Kelu.MiniGames.MG026;

/// <summary>The hand that holds the food, swings along as it turns, and carries it away in the end.</summary>
public sealed class scr026_Hand : Component
{
    const SE SE_MOVE = SE.SE_HOTDOG_TE_UGOKASU, SE_FOOD_CHANGE = SE.SE_KUMIAWASE_AWASERU;

    static readonly Vector3 FOOD_POS = new(0, 15, 0), FOOD_ROT = new(-50, 0, 0);
    static readonly Vector3 MOVE_VEC = new(0, 15, 0), CARRY_VEC = new(30, 0, 0);
    static readonly float MOVE_FRAME = qzSysDef.qzCHG_FPS(5), CARRY_FRAME = qzSysDef.qzCHG_FPS(10);

    public SceneObject? RES_FOOD_CHANGE;

    Step m_iProc;
    float m_fCount;
    SceneObject m_objFood = null!;
    MG_IngredMove? m_scrIngredMove;
    Vector3 m_vec3Pos, m_vec3Rot;

    enum Step { Idle = 0, Swinging = 10, Carrying = 20, Returning = 21, Entering = 40 }

    public static scr026_Hand? Entry(SceneObject parent, SceneObject? template)
    {
        if (!Given.Template(template)) return null;

        var hand = template.Copy(parent).At(FOOD_POS);
        hand.LocalAngles = FOOD_ROT;
        HoldingHand.Pose(hand);
        return hand.Add<scr026_Hand>();
    }

    public static void LoadSound() => SoundManager.loadSE(SE_MOVE, SE_FOOD_CHANGE);

    public void Set_Start()
    {
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN_Z, null, -MG_IngredMove.MOVE_WIDTH);
        m_iProc = Step.Entering;
    }

    public void Set_Move()
    {
        m_vec3Rot = Object.LocalAngles;
        SoundManager.playSEoneShot(SE_MOVE);
        Begin(Step.Swinging);
    }

    public void Set_Carry(SceneObject? food)
    {
        if (!Given.Model(food)) return;

        m_vec3Pos = Object.LocalPosition;
        m_objFood = food;
        food.SetParent(Object);
        eff_foodChange.Entry(RES_FOOD_CHANGE);
        SoundManager.playSEoneShot(SE_FOOD_CHANGE);
        Begin(Step.Carrying);
    }

    public void Set_End() => Begin(Step.Idle);

    public bool Get_End() => m_iProc == Step.Idle;

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Entering when m_scrIngredMove!.Get_End():
                m_scrIngredMove.Release();
                Begin(Step.Idle);
                break;
            case Step.Swinging:
                bool isBack = FrameCounter.Reaches(ref m_fCount, MOVE_FRAME);
                Object.LocalAngles = m_vec3Rot + MOVE_VEC * Maths.Sin(180 * m_fCount / MOVE_FRAME);
                if (isBack) Begin(Step.Idle);
                break;
            case Step.Carrying when MoveAside(from: 0, to: 1):
                m_objFood.Destroy();
                Begin(Step.Returning);
                break;
            case Step.Returning when MoveAside(from: 1, to: 0):
                Begin(Step.Idle);
                break;
        }
    }

    void Begin(Step step) => (m_iProc, m_fCount) = (step, 0);

    /// <summary>Answers whether it has arrived.</summary>
    bool MoveAside(float from, float to)
    {
        bool isThere = FrameCounter.Reaches(ref m_fCount, CARRY_FRAME);
        Object.LocalPosition = m_vec3Pos + CARRY_VEC * (isThere ? to : float.Lerp(from, to, m_fCount / CARRY_FRAME));
        return isThere;
    }
}
