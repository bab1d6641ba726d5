namespace Kelu.MiniGames.MG025;

/// <summary>The hand that holds the knife's tip down and sways with each chop.</summary>
public sealed class scr025_Hand : Component
{
    const SE SE_MOVE = SE.SE_HOTDOG_TE_UGOKASU;
    const float MOVE_ROT_MAX = 5, MOVE_COUNT_MAX = 16;

    static readonly Vector3 MG025_HAND_POS = new(8, 3, 0);
    static readonly float CHOP_FRAME = qzSysDef.qzCHG_FPS(3);

    MG_IngredMove? m_scrIngredMove;
    Step m_iProc;
    float m_fCount, m_fMoveCount;

    enum Step { Idle = 0, Entering = 10, Chopping = 20 }

    public static scr025_Hand? Entry(SceneObject parent, SceneObject? template)
    {
        if (!Given.Template(template)) return null;

        var hand = template.Copy(parent).At(MG025_HAND_POS);
        Grips.PressTip(hand);
        return hand.Add<scr025_Hand>();
    }

    public static void LoadSound() => SoundManager.loadSE(SE_MOVE);

    public void Set_Start()
    {
        Grips.Show(Object, true);
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN);
        SoundManager.playSE(SE_MOVE);
        m_iProc = Step.Entering;
    }

    public void Set_Chop() => (m_iProc, m_fCount) = (Step.Chopping, 0);

    public bool IsEnd() => m_iProc == Step.Idle;

    protected override void OnCreated() => Grips.Show(Object, false);

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Entering && m_scrIngredMove!.Get_End())
        {
            m_scrIngredMove.Release();
            m_iProc = Step.Idle;
        }
        else if (m_iProc == Step.Chopping)
        {
            if (FrameCounter.Reaches(ref m_fCount, CHOP_FRAME))
            {
                m_fMoveCount++;
                m_iProc = Step.Idle;
            }

            float sway = MOVE_ROT_MAX * Maths.Sin(360 * (m_fMoveCount + m_fCount / CHOP_FRAME) / MOVE_COUNT_MAX);
            Object.LocalAngles = Object.LocalAngles.WithY(sway);
        }
    }
}
