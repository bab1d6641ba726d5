/*
 * Runs the tasting scene from the covered dish to the verdict. OnCreated works out the result and
 * picks the recipe's asset data, OnStarted lays the table, seats the eater with that result and
 * starts the loading, and the Serve routine then leads on in a fixed order. Serve waits for the
 * eater and the load, shows the dish, lets a touch open the lid, and runs Eat until it ends or a
 * further touch cuts it short; then Judge takes over. OnDestroyed gives back the recipe table and
 * the asset data.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.eMENU_BROM_STATUS;
using static Kelu.Game.FrameCounter;

namespace Kelu.Game;

/// <summary>
/// Brom, or Kelu, eats the dish and judges it. The player lifts the cloche, and may then skip to the verdict. The recipe book
/// also opens it to show again how Brom liked a dish.
/// </summary>
public sealed partial class Menu_OrderResult : Component
{
    public const string SceneName = "Menu_OrderResult";

    /// <summary>
    /// OrderResultScene builds the camera with these values, so the move in Serve goes from
    /// distance 350 to 223.8 in 60 frames.
    /// </summary>
    internal static readonly MOVE_CAMERA_PARA m_clsMoveCameraPara_Start = new(350, new(0, -6, 0), Vector3.Zero);

    const int BROM_MOGUMOGU_CNT = 10, BROM_MOGUMOGU_CNT_HALF = 5;
    const float FRAME_CAMERA_MOVE = 60, FRAME_BROMEAT_WAIT = 66;

    static readonly MOVE_CAMERA_PARA m_clsMoveCameraPara_Base = new(223.8f, new(0, -20.5f, 0), new(348.6f, 0, 0));
    static readonly Vector3 OKYAKU_POS_OFF = new(0, -15.966f, 0), OKYAKU_SCA = new(0.5f);
    static readonly Vector3 KANNSEIZU_ROT = new(10, 0, 0), KANNSEIZU_SCA = new(1.5f);
    static readonly Vector3 VEC_SCA_TABEL = new(2, 1, 1), VEC_POS_HAND_OFF = new(0, 200, 0);

    public Camera m_compCamera3D = null!;
    public task_SpriteButton m_compButtonNext = null!;
    public SceneObject m_objOkyaku_Prefab = null!, m_objKannseizu_Prefab = null!, m_objTable = null!, m_prefab_Heart = null!;
    public SceneObject m_prefab_KeluCoin = null!;

    /// <summary>Holds what surrounds Brom at the table, and what surrounds Kelu.</summary>
    public SceneObject m_prefab_Obj = null!;

    /// <summary>Around a delighted eater.</summary>
    public eff_PT_AreaKira Sparkles = null!;

    COMBI_LOAD_DATA m_clsCombiLoad = null!;
    RECIPE_NO_DEF m_eRecipeNo_Main, m_eRecipeNo_Sub;
    RESULT_BROM m_eResult;
    SceneObject m_objLoc_Food = null!;
    MG_Line m_compMG_Line_Hand = null!;
    Menu_OrderResult_Brom m_compBrom = null!;
    Menu_OrderResult_Kannseizu m_compKansezu = null!;

    protected override void OnCreated()
    {
        (m_eRecipeNo_Main, m_eRecipeNo_Sub) = Menu_RecipeResult_Hyouka2.CookedRecipes;
        Menu_RecipeFood_Combi.Load_CombiTableFile();
        // A null table becomes an empty one here, so the rank and the load data are both taken
        // from the same list.
        var pairs = Menu_RecipeFood_Combi.Make_CombiTable() ?? new();
        m_eResult = keluGameInfo.getRecipeRankNo_Brom(m_eRecipeNo_Main, m_eRecipeNo_Sub, pairs, GET_RECIPERESULT_VIWER());
        m_clsCombiLoad = Menu_RecipeFood_Combi.Get_CombiLoadData(pairs);
    }

    protected override void OnStarted()
    {
        SoundManager.playBGM(BGM.RESULT);
        bool isKelu = CHK_ORDERRESULT_KELU();
        // The request for Kelu is read first and cleared afterwards, so it counts for one visit
        // only.
        CLR_ORDERRESULT_KELU();
        LayTable(isKelu);
        // With the table where OrderResultScene puts it, the height is -33 - 10.6 - 15.966 =
        // -59.566.
        var seat = m_objTable.Descendant("pos_chara_00")!.Position + OKYAKU_POS_OFF;
        m_compBrom = Menu_OrderResult_Brom.EntryBrom(
            m_objOkyaku_Prefab, seat, Vector3.Zero, OKYAKU_SCA, Object, m_eResult, bHakken: false);
        // Has to follow EntryBrom at once, as the eater picks its character in its own OnStarted
        // and doesn't look at the mode again.
        if (isKelu) m_compBrom.SetKeluMode();
        Menu_RecipeFood_Combi.LoadUnlessLoaded(m_clsCombiLoad);
        m_compMG_Line_Hand =
            MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_compMG_Line_Hand.UseFreePass();
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_BROMRESULT);
        Record();
        StartRoutine(Serve());
    }

    protected override void OnDestroyed()
    {
        Menu_RecipeFood_Combi.Release_CombiTableFile();
        Menu_RecipeFood_Combi.DelLoadAssetBundle_Recipe();
    }

    void LayTable(bool isKelu)
    {
        // Only the mesh grows to double width; pos_food_00 and pos_chara_00 are its siblings, so
        // dish and seat stay where they are.
        m_objTable.Descendant("msh_table_00")!.LocalScale = VEC_SCA_TABEL;
        m_objLoc_Food = m_objTable.Descendant("pos_food_00")!;
        var props = m_prefab_Obj.Copy(Object);
        var surroundings = props.Descendant(isKelu ? "Kelu" : "Brom")!;
        surroundings.Active = true;
        // The props are built with heights counted from the world's zero, while the table hangs in
        // a stage at -33. Read as local heights under the table, they would end up 33 too low.
        surroundings.SetParent(m_objTable);
    }

    IEnumerator<Wait> Serve()
    {
        // The wait ends on any load state but LOAD, not just on a successful one.
        yield return Wait.Until(
            () => m_compBrom.IsOkyakuStart() && Menu_RecipeFood_Combi.IsLoadAssetBundle_Recipe() != QZ_FILEIO_SERVER_STATE.LOAD);
        m_compKansezu = Menu_OrderResult_Kannseizu.Entry(
            m_objKannseizu_Prefab, Object, m_clsCombiLoad, m_objLoc_Food.Position, KANNSEIZU_ROT, KANNSEIZU_SCA);
        yield return Curtains.OpenAtOnce();
        qzMoveCamera.Entry_Kill(m_compCamera3D, m_clsMoveCameraPara_Base, FRAME_CAMERA_MOVE);
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_CLEAR);
        // As long as the camera move, so the drum falls when the camera arrives.
        yield return Frames(FRAME_CAMERA_MOVE);

        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        m_compMG_Line_Hand.Line_MdlPosOfs(m_objLoc_Food, VEC_POS_HAND_OFF, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        yield return Wait.Until(qzCommon.chkTP_NoColliderObj);
        m_compMG_Line_Hand.Change(INST_CHANGE_COMMAND.INST_OUT);
        m_compKansezu.Set_ClocheFuta_Open();
        m_compBrom.SetOkyakuStatus(ODOROKI);
        // The new pose gets a frame to take hold, or IsAnimEnd could still answer for the one
        // before it.
        yield return Wait.Frame;
        yield return Wait.Until(m_compBrom.IsAnimEnd);
        m_compBrom.SetOkyakuStatus(CLOCHE_BIKKURI);
        SoundManager.playSE(SE.MGCOM_PRIZE_GIVE);
        yield return Frames(FRAME_BROMEAT_WAIT);

        var meal = StartRoutine(Eat());
        yield return Wait.Until(() => meal.IsDone || qzCommon.chkTP_NoColliderObj());
        meal.Stop();
        // Stopping the routine doesn't stop the eater, who counts bites in its own OnUpdate; in
        // the step Full it takes no more.
        m_compBrom.SkipEat();
        StartRoutine(Judge());
    }
}
