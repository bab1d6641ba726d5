/*
 * Covers two steps of the work on a leaf. SiftFlour has a strainer brought in and takes ten taps,
 * each of which moves a share of the flour from the strainer to the leaf. Fill lets a bowl hop in,
 * has the player drag filling from it until a drop lands near enough to the leaf, and sends the
 * bowl away. Both work on the objects of m_scrFood, and wait for the player through Command.
 */
namespace Kelu.MiniGames.MG233;

// Flour is sifted over the leaf, and filling dragged onto it.
sealed partial class MG233_Main
{
    const int TOOL_TOUCH_MAX = 10, FlourPuffs = 36;
    const float IngredNameY = 195, BOWL_JUMP_HEIGHT = 3, BOWL_JUMP_FRAME = 10, INGREDIENTS_PUT_RANGE = 100;

    static readonly Vector3 TOOL_POS = new(0, 5, 0), BOWL_POS_IN = new(-10, 5, 0), BOWL_POS_OUT = new(-30, 0, 0);
    static readonly Vector3 INGREDIENTS_POS_START = new(-10, 13, 0), INGREDIENTS_POS_SET = default;
    static readonly Vector3 LINE_POS_TOUCH = new(0, -150, 0), LINE_OFS_DRAG = new(0, 5, 0);
    static readonly MOVE_CAMERA_PARA BOTTOM_COMMAND_CAMERA_DATA = new(90, new(0, -1.1f, -1.1f), new(300, 0, 0));

    MG_Line m_scrLine_TOUCH = null!, m_scrLine_DRAG = null!, m_scrLine_DRAG_POINT = null!;
    [NullIfNeverSet] MG_IngredMove? _strainerMove;
    /// <summary>
    /// True only while Fill waits for Carry to end.
    /// </summary>
    bool _isCarrying;

    public SceneObject m_objBowl { get; private set; } = null!;

    public SceneObject m_objTool { get; private set; } = null!;

    MG_IngredMove BringStrainer()
    {
        m_objTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_chakoshi_00)!.Copy(Object).At(TOOL_POS).AsMover();
        CabbageWrap.Hold(m_objTool);
        var flour = m_scrFood.OBJ_FLOUR;
        // The flour takes its pose relative to the strainer, and so moves in with it.
        flour.SetParent(m_objTool, keepWorldPose: false);
        flour.Active = true;
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        return MG_IngredMove.Entry(m_objTool, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH)!;
    }

    IEnumerator<Wait> SiftFlour()
    {
        // The strainer may already be on its way; if not, it is called now.
        var coming = _strainerMove ?? BringStrainer();
        // Cleared so that the next call does not wait for a move that has been released.
        _strainerMove = null;
        MG_IngredName.SetIngredName_RecpeTbl(y: IngredNameY);
        yield return Wait.Until(coming.Get_End);
        coming.Release();

        var flour = m_scrFood.OBJ_FLOUR;
        for (int count = 1; count <= TOOL_TOUCH_MAX; count++)
        {
            yield return Command(Tip.Flour, () => qzCommon.chkTPcellJust_Camera(m_objTool, MAIN_CAMERA));
            task_ModelWarning.EntryPlay(m_objTool)!.Set_SE(SE.SE_MAX);
            m_objTool.GetInTree<ParticleEmitter>()!.Emit(FlourPuffs);
            SoundManager.playSEone(SE.SE_KONAFURUI);
            // Without the cast, whole-number division would give 0 until the tenth tap; with it
            // the third gives 0.3.
            float share = (float)count / TOOL_TOUCH_MAX;
            m_scrFood.SetFlour(share);
            // The heap shrinks by the same share that the leaf has just been given.
            flour.Get<PowderHeap>()!.Amount = CabbageWrap.FlourLeft(share);
        }

        m_objTool.Get<task_ModelWarning>()!.Release(in_bKill: true);
        var leaving = MG_IngredMove.Entry(m_objTool, eINGRED_MOVE_MODE.OUT, null)!;
        yield return Wait.Until(leaving.Get_End);
        // Only once it is out of the picture.
        m_objTool.Destroy();
    }

    IEnumerator<Wait> Fill()
    {
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        yield return HopBowl(BOWL_POS_IN);

        // Drawn after the hop, when the bowl is where the line has to begin.
        m_scrLine_DRAG.PointAcross(m_objBowl.Position + LINE_OFS_DRAG, m_scrFood.OBJ_CABBAGE.Position);
        while (true)
        {
            yield return Command(Tip.Fill, () => qzCommon.chkTPcellHeld(m_objBowl));
            m_scrLine_DRAG_POINT.Line360_MdlPos_3D(m_scrFood.OBJ_CABBAGE, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG_POINT, Vector3.Zero);
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            _isCarrying = true;
            // Carry moves the filling each time it is asked, and ends the command when the finger
            // lifts.
            yield return Command(Tip.Fill, Carry);
            _isCarrying = false;
            // Carry shows the filling, so if the finger lifts before Carry has seen it down, there
            // is nothing to drop and the player tries again.
            if (m_scrFood.OBJ_INGREDIENTS.Active && Get_PutIngred()) break;

            // Who has only clicked the bowl is still told to drag.
            if (m_scrFood.OBJ_INGREDIENTS.Active && !IsFillingNear(m_objBowl)) Caption.Say(Tip.Beside);
            // Hidden again, so that the next try counts only if Carry has shown it anew.
            m_scrFood.OBJ_INGREDIENTS.Active = false;
            SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        }

        Caption.ReportSuccess();
        // Anywhere within range will do, as the filling is then set to the zero position.
        m_scrFood.OBJ_INGREDIENTS.At(INGREDIENTS_POS_SET).GetInTree<Jelly>()!.Slap(0.4f);
        SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_OKU);
        // Takes as many frames as the bowl's hop, so both end together.
        qzMoveCamera.Entry_Kill(MAIN_CAMERA, BOTTOM_COMMAND_CAMERA_DATA, BOWL_JUMP_FRAME);
        yield return HopBowl(BOWL_POS_OUT);
    }

    Wait HopBowl(Vector3 place)
    {
        var hop = task_ModelCircleJump.Entry(
            m_objBowl, place, BOWL_JUMP_HEIGHT, BOWL_JUMP_FRAME, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false)!;
        return Wait.Until(hop.Finish);
    }

    /// <summary>Lets the filling follow the finger, until that lifts.</summary>
    bool Carry()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) return true;

        var filling = m_scrFood.OBJ_INGREDIENTS;
        filling.Active = true;
        // Turns the finger's place on the screen into one in the world, with the filling's start
        // position as reference.
        var hit = qzScreenUtil.qzGetPointOfWorld(
            MAIN_CAMERA, touch.Point.X, touch.Point.Y, Object.PointToWorld(INGREDIENTS_POS_START));
        // Without a hit the filling stays where it was last.
        if (hit.m_bResult) filling.Position = hit.m_vec3HitPosition;
        return false;
    }

    bool Get_PutIngred() => IsFillingNear(m_scrFood.OBJ_CABBAGE);

    bool IsFillingNear(SceneObject target)
    {
        var filling = qzModel_Matrix.Get_ScreenTranse(m_scrFood.OBJ_INGREDIENTS);
        var place = qzModel_Matrix.Get_ScreenTranse(target);
        // Compares places on the screen, with depth left out. A drop 60 across and 80 down from
        // the target is exactly 100 away, and just misses.
        return qzMath_Def.DIST(filling.WithZ(0), place.WithZ(0)) < INGREDIENTS_PUT_RANGE;
    }
}
