/*
 * Runs the round as a step machine: Play looks at m_iProc, and the method for the present step
 * starts the next movement and returns the step that waits for it. Each food goes from cutting to
 * FinishFood, which either sends it off and leads through NextFood to another cut, or starts the
 * finish. A food swept into the bowl has the bowl brought to the centre before the ring; any other
 * goes straight to the ring.
 */
namespace Kelu.MiniGames.MG014;

// From food to food, and the finish.
public sealed partial class MG014_DivideCut
{
    public float CAMERA_MOVE_FRAME = qzSysDef.qzCHG_FPS(20);
    public MOVE_CAMERA_PARA CAMERA_ZOOM_PARA = new(80, new(0, 8, 0), new(290, 0, 0));

    /// <summary>The ring of sparkles at the finish: centre, size, frames, frames until the end, number of sparkles.</summary>
    public Vector2 EFF_C_KIRA_POS, EFF_C_KIRA_SIZE = new(310, 290);
    public float EFF_C_KIRA_FRAME = 30, EFF_C_KIRA_WAIT = 60;
    public int EFF_C_KIRA_MAX = 15;

    const float TrayWidth = 34, TrayDepth = 17;

    Step m_iProc;
    int m_iModelNo;
    float m_fCount;
    qzMoveCamera? m_scrMoveCamera;

    /// <summary>The foods before the present one, for the result: each on a tray, before the present one's.</summary>
    readonly List<SceneObject> _served = [];

    enum Step { Begin = 0, Cutting = 10, FoodLeaving = 30, FoodEntering = 36, BowlToCentre = 40, Ring = 50, Ended = 100 }

    /// <summary>
    /// A step whose guard is not yet true falls to the last arm and keeps its value, so it is asked
    /// again at the next call. Ended has no arm and therefore stays.
    /// </summary>
    protected override void Play() => m_iProc = m_iProc switch
    {
        Step.Begin => StartCutting(),
        Step.Cutting when m_scrFood.IsEnd() => FinishFood(),
        Step.FoodLeaving when m_scrManaita.IsEnd() && m_scrFood.IsEnd_OutSimple() => NextFood(),
        Step.FoodEntering when m_scrFood.IsEnd() => StartCutting(),
        Step.BowlToCentre when m_scrMoveCamera!.Get_End() => ShowRing(),
        Step.Ring when FrameCounter.Reaches(ref m_fCount, EFF_C_KIRA_WAIT) => Step.Ended,
        _ => m_iProc,
    };

    Step StartCutting()
    {
        m_scrFood.Set_PieceData();
        m_scrFood.Set_Cut(m_scrHotyo);
        return Step.Cutting;
    }

    Step FinishFood()
    {
        MG_Count.plusMgCnt();
        // Counts before comparing: with two foods, the first gives 1 and play goes on, the second
        // gives 2 and the finish begins.
        if (++m_iModelNo >= m_iModelMax)
        {
            return m_scrFood.IsLastBowlInCommand() ? PresentBowl() : ShowRing();
        }

        eff_PT_ox.EntryEff_Heart(RES_EFF_OK, qzModel_Matrix.Get_ScreenTranse(m_scrFood.Object));
        // FoodLeaving waits for both board and food, so it serves either branch.
        if (m_scrFood.IsLastBowlInCommand())
        {
            m_scrBowl.Set_MoveOut();
            m_scrManaita.Set_MoveIn();
        }
        else
        {
            m_scrFood.Set_OutSimple();
        }

        return Step.FoodLeaving;
    }

    Step NextFood()
    {
        m_scrFood.Object.LocalPosition = m_scrFood.FOOD_POS_SET;
        var tray = _tray.Copy(Object);
        m_scrFood.Object.SetParent(tray);
        // With three foods the first tray stands at +17 and the second at -17; with two, the only
        // tray stays in the middle.
        float aside = m_iModelMax > 2 ? TrayWidth / 2 : 0;
        tray.LocalPosition += new Vector3(_served.Count == 0 ? aside : -aside, 0, TrayDepth);
        Centre(m_scrFood.Object, tray);
        _served.Add(tray);
        CreateFood();
        BringFoodIn();
        return Step.FoodEntering;
    }

    /// <summary>However far the last cut has thrown a piece, it lies on the tray.</summary>
    static void Centre(SceneObject food, SceneObject tray)
    {
        // Needs at least one mesh, as Aggregate throws on an empty list. Only X is shifted: pieces
        // centred on 19 over a tray at 17 move by -2.
        var pieces = food.GetAllInTree<MeshRenderer>().Select(part => part.Bounds).Aggregate((all, part) => all.Union(part));
        food.Position += new Vector3(tray.Position.X - pieces.Center.X, 0, 0);
    }

    Step PresentBowl()
    {
        m_scrBowl.Set_MoveCenter();
        m_scrManaita.Set_MoveOut();
        // Set before BowlToCentre is returned, because that step's guard reads it without a null
        // check.
        m_scrMoveCamera = qzMoveCamera.Entry(MAIN_CAMERA, CAMERA_ZOOM_PARA, CAMERA_MOVE_FRAME);
        return Step.BowlToCentre;
    }

    Step ShowRing()
    {
        eff_PT_CircleKira.Entry(RES_EFF_C_KIRA, EFF_C_KIRA_POS.X, EFF_C_KIRA_POS.Y, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X,
            EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX)?.SetDispFace();
        return Step.Ring;
    }
}
