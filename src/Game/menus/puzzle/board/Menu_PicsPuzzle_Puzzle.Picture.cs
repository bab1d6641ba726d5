/*
 * Puts the whole picture over the tiles, ends a solved game and enlarges the small picture. A
 * cover exists while m_cover isn't null: Build makes one for a picture solved before, Play has
 * LiftCover take it away, and Celebrate lays a new one. Slide runs Celebrate after the move that
 * solves the puzzle; it saves through KeepTime and, for a new best time, waits for ShowRecord.
 * LookAtSample is an answer during play, so Play doesn't react to anything else until it has
 * ended.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

// The whole picture: over the tiles once they are in order, and small at the side for comparison.
public sealed partial class Menu_PicsPuzzle_Puzzle
{
    const float LargeCover = 1.5f, LargeTile = 1.5f, LargeSample = 3, SmallPuzzle = 0.5f, RingRadius = 250;

    static readonly float FRAME_ANIM_WAIT = qzSysDef.qzCHG_FPS60(30), FRAME_ANIM_COMP = qzSysDef.qzCHG_FPS60(5);
    static readonly float FRAME_ANIM_WAIT_CMP = qzSysDef.qzCHG_FPS60(60), FRAME_ANIM_W_SAMPL = qzSysDef.qzCHG_FPS60(120);

    /// <summary>
    /// A smaller Z is nearer: the cover at −10 hides the tiles at −5 but stays behind the start
    /// button at −14.
    /// </summary>
    static readonly Vector3 CoverPlace = new(0, 0, -10), BoardPlace = new(0, 0, -20), RecordPlace = new(0, -60, -2);
    static readonly Vector3 RecordScale = new(1.5f, 1.5f, 1);

    /// <summary>On the small picture, in its own measure.</summary>
    const float LoupeSize = 200, LoupePlace = 214;

    SceneObject? m_cover;

    /// <summary>Says that the small picture can be looked at more closely.</summary>
    SceneObject _loupe = null!;

    bool HasCover => m_cover != null;

    /// <summary>
    /// Call it only while there is no cover, since the reference to an earlier copy would be lost
    /// and HideCover could no longer destroy it.
    /// </summary>
    void ShowCover() => m_cover = m_BasePic.Copy(m_objPzl).At(CoverPlace);

    void HideCover()
    {
        if (m_cover != null) m_cover.Destroy();
        m_cover = null;
    }

    /// <summary>The picture flies off the tiles.</summary>
    IEnumerator<Wait> LiftCover()
    {
        // Lay leaves the tiles inactive under a cover, so they must be back before it fades.
        m_objPiece!.Object.Active = true;
        task_CellFade.EntryTask_Kill(m_cover, SCALE, IN, FRAME_ANIM_INOUT, 1, LargeCover, 1, useBase: true);
        m_cover!.FadeOnce(ALPHA, OUT, FRAME_ANIM_INOUT);
        // The wait of 30 outlasts the fade of 10, so the cover is already invisible when it is
        // destroyed.
        yield return FrameCounter.Frames(FRAME_ANIM_WAIT);
        HideCover();
    }

    /// <summary>The last tile drops in, the joints close, and the time is compared with the best.</summary>
    IEnumerator<Wait> Celebrate()
    {
        // Ends the loop in Play, and has Run cut and shuffle the picture again afterwards. The
        // cover then hides the new tiles.
        _isPlaying = _isLaid = false;
        LetMove(false);
        // The stopped clock gives KeepTime and, later, ShowRecord the same time.
        m_compTimer!.SetCommand(task_Timmer.COUNT_CMD.PAUSE);
        // At once, in case the program ends while the picture is still being admired.
        bool isRecord = KeepTime();
        SetTouch(false);
        m_objSmpl.FadeOnce(SCALE, OUT, FRAME_ANIM_INOUT);
        m_compButtonRetry.SetButtonAnimOut();
        // Frames divided by the frame rate give the delay in seconds, so the knock comes as the
        // tile starts to drop.
        SoundManager.playSE(SE.SE_PAN_KIJI_TATAKITSUKERU, delay: FRAME_ANIM_COMP / qzSysDef._FPS_UPDATE);
        // Play has shrunk this tile away, so its size is set again before it fades in. For 4 × 4
        // tiles that is 0.25.
        Gap.Object.LocalScale = new(Gap.Size, Gap.Size, 1);
        Gap.Object.FadeOnce(ALPHA, IN, FRAME_ANIM_COMP);
        yield return FrameCounter.Frames(FRAME_ANIM_COMP);
        task_CellFade.EntryTask_Kill(Gap.Object, SCALE, OUT, FRAME_ANIM_COMP, 1, LargeTile, 1, useBase: true);
        yield return FrameCounter.Frames(FRAME_ANIM_WAIT);

        ShowCover();
        // The tiles' corners are less round than the cover's and would show behind it.
        m_objPiece!.Object.Active = false;
        FrontStage.CheerOfKelu();
        eff_PT_CircleKira.Entry_Z(FrontEffects.CircleSparkle, BoardPlace.X, BoardPlace.Y, BoardPlace.Z, RingRadius, RingRadius);
        yield return FrameCounter.Frames(FRAME_ANIM_WAIT_CMP);
        if (isRecord) yield return Wait.For(StartRoutine(ShowRecord()));
        ShowSizes(true);
    }

    /// <summary>Saves that the picture was solved, and its time if that is the best; then it is true.</summary>
    bool KeepTime()
    {
        m_compTimer!.GetNowTime(out int hours, out int minutes, out int seconds);
        keluSaveData.GET_SAVE_EAWASE_TIME(m_select, m_sltTyp, out int bestHours, out int bestMinutes, out int bestSeconds);
        var (time, best) = (new TimeSpan(hours, minutes, seconds), new TimeSpan(bestHours, bestMinutes, bestSeconds));
        // A saved time of zero means that there is none yet. An equal time is no record: against
        // 1:30, only 1:29 or less counts.
        bool isRecord = best == TimeSpan.Zero || time < best;
        if (isRecord) keluSaveData.SET_SAVE_EAWASE_TIME(m_select, m_sltTyp, hours, minutes, seconds);
        // Set even without a record, because WasSolved decides about the cover and the random
        // order from now on.
        keluSaveData.SET_SAVE_EAWASE_COMPLETE(m_select);
        return isRecord;
    }

    IEnumerator<Wait> ShowRecord()
    {
        SoundManager.playSE(SE.MGCOM_JINGLE_SUCCESS);
        var board = m_prefabNewRec.Copy(Object).At(BoardPlace);
        // As a child of the board, the time appears and goes with it.
        var time = AddTimer(RecordPlace, board);
        m_compTimer!.GetNowTime(out int hours, out int minutes, out int seconds);
        time.SetStartTime(hours, minutes, seconds);
        time.SetTextColor(FONTTEXT_COLOR.YELLOW_BLUE);
        time.Object.LocalScale = RecordScale;
        var appearing = task_ModelEffect_In.Entry(board, eME_IN_MODE._003_001);
        appearing.SetSpeedPer(0.1f);
        var sparkle = eff_PT_AreaKira.Entry(m_prefabAreaKiraData, Object, Vector3.Zero)!;
        sparkle.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        sparkle.SetExecute();
        yield return Wait.Until(appearing.Finish);
        yield return FrameCounter.Frames(FRAME_ANIM_W_START);
        sparkle.Release();
        board.FadeOnce(SCALE, OUT, FRAME_ANIM_INOUT);
        yield return FrameCounter.Frames(FRAME_ANIM_INOUT);
        board.Destroy();
    }

    /// <summary>Enlarges the small picture for a while, and makes room for it. The time runs on.</summary>
    IEnumerator<Wait> LookAtSample()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_PANEL_HYOUJI);
        SetTouch(false);
        LetMove(false);
        _loupe.Active = false;
        // Half the small picture's extent as it is shown. If the collider were 400 wide, this
        // would be 50, and the pivot would lie at (−401, 242), the upper left corner.
        var half = m_objSmpl.Get<FlatBoxCollider>()!.Size.WithZ(0) / 2 * SMPL_SCL;
        var (larger, smaller) = (Pivot("scl_obj_up", SMPL_POS + half * new Vector3(-1, 1, 0), m_objSmpl),
            Pivot("scl_obj_dw", _frame.Child(PictureTemplates.LowerRight)!.Position, m_objPzl));
        // The small picture grows to the right and down, from 0.25 to 0.75 of full size, while the
        // puzzle shrinks towards its lower right corner.
        Scale(larger, IN, LargeSample, 1);
        Scale(smaller, IN, SmallPuzzle, 1);
        yield return FrameCounter.Frames(FRAME_ANIM_INOUT + FRAME_ANIM_W_SAMPL);
        Scale(larger, OUT, LargeSample, 1);
        Scale(smaller, OUT, SmallPuzzle, 1);
        yield return FrameCounter.Frames(FRAME_ANIM_INOUT);

        // Both must leave their pivots before these are destroyed. Place and scale are set
        // outright, so nothing remains of the animation.
        foreach (var (picture, place) in ((SceneObject, Vector3)[])[(m_objSmpl, SMPL_POS), (m_objPzl, Vector3.Zero)])
        {
            picture.SetParent(Object);
            picture.At(place);
        }
        m_objSmpl.LocalScale = SMPL_SCL;
        m_objPzl.LocalScale = Vector3.One;
        larger.Destroy();
        smaller.Destroy();
        _loupe.Active = true;
        SetTouch(true);
        LetMove(true);

        SceneObject Pivot(string name, Vector3 place, SceneObject picture)
        {
            var pivot = Ui.Group(Object, name).At(place);
            picture.SetParent(pivot);
            return pivot;
        }

        // The pivot has to survive the first animation, as it still carries the picture and is
        // scaled back later.
        static void Scale(SceneObject pivot, eCELLFADE_MODE mode, float large, float small) =>
            task_CellFade.EntryTask_Kill(pivot, SCALE, mode, FRAME_ANIM_INOUT, 1, large, small, useBase: false,
                killObject: false);
    }
}
