/*
 * Prepares the bowl, the ingredients and the panel, and runs the intro. Load picks the recipe and
 * its resources, InitSet builds the bowl, and StartSet adds the timer, the lines, the panel and,
 * through Init_Foods, the containers; the later ones rely on fields that the earlier ones have
 * filled. PreMainFunc then steps through _intro over many calls and returns true when play may
 * begin. Its timed steps share the counter m_fCount, so just one of them may count at a time.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG006;

enum Tip { Drag, Pour, Wrong, Slow }

/// <summary>
/// Tiles open to show which ingredient is wanted. The player guesses it, drags the same one over the bowl and pours it in with a
/// stroke. This file sets the stage.
/// </summary>
sealed partial class MG006_PutInBowl : CookingGame
{
    const float c_fFrm_AppIngredName = 90, MOVE_IN_FRAME = 10, POS_FOOD_DISTANCE = 15, CAMERA_MOVE_FRAME = 20;

    /// <summary>From far enough to see all of the bowls above the caption, and the panel beside them.</summary>
    public static readonly MOVE_CAMERA_PARA CAMERA_PARA_START = new(142, new(-5, 0, 2.5f), new(300, 0, 0));

    static readonly MOVE_CAMERA_PARA CAMERA_PARA_LOOK = new(80, new(0, 10, 0), new(320, 0, 0));
    static readonly MOVE_CAMERA_PARA CAMERA_PARA_END = new(70, new(0, 10, 0), new(290, 0, 0));
    static readonly Vector3 BowlPlace = new(0, 0, -1);

    public SceneObject RES_PANEL = null!;

    MG006_MG_DATA m_clsMgData = null!;
    SceneObject EFF_MARU = null!, EFF_BATSU = null!, EFF_GUSHA = null!, RES_CIRCLE_KIRA = null!;
    /// <summary>
    /// This and the other arrays up to _places are indexed by the ingredient's number in the
    /// recipe, not by its slot or its turn.
    /// </summary>
    SceneObject[] _templates = [];
    Texture?[] _bowlPaints = [];
    MG_InIngredAnim[] m_scrInIngred = [];
    scr006_Food[] m_scrFood = [];
    Vector3[] _places = [];
    MG_Meter SCR_TIMER = null!;
    MG_Line m_scrMGLine_yaji = null!, m_scrMGLine_Drop = null!;
    scr006_panel m_scrPanel = null!;
    MixingBowl _dish = null!;
    SceneObject? _item;
    Intro _intro;
    int _arrived;

    /// <summary>The ingredients in the order in which they are wanted.</summary>
    int[] m_iInBowlNo = [];

    enum Intro { WaitForBowl, ShowName, DropIngredients, Ask }

    public SceneObject OBJ_BOWL { get; private set; } = null!;

    public int m_iModelMax => m_clsMgData.Ingredients.Length;

    public SceneObject Ingredient(int number) => m_scrInIngred[number].Object;

    protected override void Load()
    {
        m_clsMgData = MG006_IngredTbl.Of(keluGameInfo.MG_GET_GAMEPARANUM());
        _templates = [.. m_clsMgData.Ingredients.Select(ingredient => MG_InIngredAnim.Load(ingredient.m_strInFood)!)];
        // An entry may be null; Container then skips the painting.
        _bowlPaints = [.. m_clsMgData.Ingredients.Select(ingredient => Tool_Common.LoadTextureOne(ingredient.m_iBowlColor))];
        EFF_MARU = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        EFF_BATSU = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        EFF_GUSHA = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
    }

    protected override void InitSet()
    {
        OBJ_BOWL = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(Object).At(BowlPlace);
        _dish = MixingBowl.Build(OBJ_BOWL, m_clsMgData.Dish);
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), OBJ_BOWL);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit((int)m_clsMgData.TimeLimit);
        var timer = RequestPanel.TimerPlace;
        SCR_TIMER = MG_Meter.Entry(eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_Meter_24_00),
            MG_METER_PAT_NO.MG_METER_PAT_10, (int)c_fFrm_MeterMax, 2, timer.X, timer.Y, 0, 0, 1, true);
        SCR_TIMER.Object.SetParent(m_objMainParent2D);
        SCR_TIMER.setMeterIcon(MG_Meter.loadIcon(MG_METER_ICON_ENUM.CLOCK));
        SCR_TIMER.FadeOut(0);
        m_scrMGLine_yaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        // The condition is asked while the game runs, so the line shows just during Carry and only
        // while the food isn't over the bowl.
        m_scrMGLine_Drop = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG_POINT)
            .When(() => m_iProc == Step.Carry && !IsOverBowl);
        m_scrMGLine_Drop.Line360_3D(OBJ_BOWL.Position + LINE_DROP_POS, MG_LINE_PAT_DRAG_POINT, Vector3.Zero);
        m_scrPanel = RES_PANEL.Copy(Object).GetInTree<scr006_panel>()!;
        Init_Foods();
    }

    protected override bool PreMainFunc()
    {
        switch (_intro)
        {
            case Intro.WaitForBowl when HasArrived(_item):
                MG_IngredName.SetIngredName_RecpeTbl(MG_INGRED_DISP_TBL_NO_._0);
                _intro = Intro.ShowName;
                break;
            case Intro.ShowName when Counted(c_fFrm_AppIngredName):
                _intro = Intro.DropIngredients;
                break;
            case Intro.DropIngredients when Counted(MOVE_IN_FRAME):
                // One ingredient comes for each ten frames counted, so with four of them the last
                // one comes at 40. The request and the panel wait for that one.
                m_scrFood[_arrived] = scr006_Food.Entry(Ingredient(_arrived));
                if (++_arrived < m_iModelMax) break;
                ShowRequest();
                m_scrPanel.Set_MoveIn();
                _isPanelThere = true;
                _intro = Intro.Ask;
                break;
            // The array is full by now, as Ask is reached only after the last ingredient. The
            // first one's Get_End decides for them all.
            case Intro.Ask when m_scrFood[0].Get_End:
                foreach (var food in m_scrFood) food.Release_Line();
                return true;
        }

        return false;
    }

    protected override SceneObject[] Pictured => [OBJ_BOWL];

    /// <summary>A new order, of the requests as of the places.</summary>
    static int[] Shuffled(int count)
    {
        int[] order = [.. Enumerable.Range(0, count)];
        // From the back, each entry swaps with itself or one before it; the upper end of Range is
        // exclusive, hence i + 1. From 0 1 2, i = 2 with other = 0 gives 2 1 0, and i = 1 with
        // other = 1 leaves it so.
        for (int i = count - 1; i > 0; i--)
        {
            int other = Chance.Range(0, i + 1);
            (order[i], order[other]) = (order[other], order[i]);
        }

        return order;
    }

    void Init_Foods()
    {
        m_iInBowlNo = Shuffled(m_iModelMax);
        // Shuffled apart from the requests, so that a place tells nothing about the turn. Slots 2
        // 0 1 put ingredient 0 in slot 2.
        int[] slots = Shuffled(m_iModelMax);
        _places = Array.ConvertAll(slots, Get_PosSet);
        m_scrFood = new scr006_Food[m_iModelMax];
        m_scrInIngred = new MG_InIngredAnim[m_iModelMax];
        for (int i = 0; i < m_iModelMax; i++)
        {
            m_scrInIngred[i] = Container(i, Object, _places[i]);
            m_scrInIngred[i].MakeTouchable();
            // Stays out of sight until its turn in the intro.
            m_scrInIngred[i].Object.Active = false;
        }
    }

    /// <summary>On the half circle in front of the bowl.</summary>
    Vector3 Get_PosSet(int slot)
    {
        // Spreads the slots evenly from 0 to 180 degrees, which takes at least two ingredients, as
        // the divisor is one less than their number. Of five, slot 2 lies at 90 degrees, which is
        // (0, 0.5, 14) with the bowl at Z -1.
        float angle = 180f * slot / (m_iModelMax - 1);
        return BowlPlace + new Vector3(Maths.Cos(angle) * POS_FOOD_DISTANCE, 0.5f, Maths.Sin(angle) * POS_FOOD_DISTANCE);
    }

    MG_InIngredAnim Container(int number, SceneObject parent, Vector3 place)
    {
        var container = MG_InIngredAnim.Hold(_templates[number], parent, place);
        var color = m_clsMgData.Ingredients[number].m_iBowlColor;
        if (_bowlPaints[number] is { } paint) Tool_Common.SetTextureOne(container.Get_Tool()!, color, paint);
        Trims.Add(container.Get_Tool()!, m_clsMgData.Ingredients[number]);
        container.Object.Moving = false;
        return container;
    }

    /// <summary>Counts up to a number of frames, and begins anew.</summary>
    bool Counted(float frames)
    {
        if (!FrameCounter.Reaches(ref m_fCount, frames)) return false;
        m_fCount = 0;
        return true;
    }

    void LookAt(MOVE_CAMERA_PARA view)
    {
        // The earlier move is let go first, so that two don't pull at the camera. The view's
        // position counts from m_objMainParent, while its distance and angles are taken as they
        // are.
        m_scrMoveCamera?.Release();
        m_scrMoveCamera = qzMoveCamera.Entry(SceneCameras.Main,
            new(view.m_fDistance, m_objMainParent.Position + view.m_Vec3Pos, view.m_Vec3Rot), CAMERA_MOVE_FRAME);
    }
}
