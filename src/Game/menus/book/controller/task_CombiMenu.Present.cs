/*
 * Hands over the present for a quest finished earlier, as one of the opening notices.
 * PresentOfTheNextDay shows a congratulation board with a wrapped present, darkens the scene,
 * teases with a question mark and then reveals the item. HandOverPresent ends it, either by
 * starting the recipe page or by cheering the tool or seal. Recipe, tool and seal are tried in the
 * same order in the reveal and in the hand-over.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.Board_Common;

namespace Kelu.Game;

// The present that Brom promised yesterday for a finished quest.
public sealed partial class task_CombiMenu
{
    const SE SE_QUEST_PRESENT = SE.SE_WD1_KYOTSU_BOFUN, SE_QUEST_PRESENT_IN = SE.SE_GOCHISOU_DRUM_CRASH;

    static readonly float FPS_QUEST_QUESTION_IN = qzSysDef.qzCHG_FPS60(10), FPS_QUEST_QUESTION_ANIM = qzSysDef.qzCHG_FPS60(7.2f);
    static readonly Vector3 VEC_POS_PRESENT = new(0, -50, -5), VEC_POS_BROMICON = new(-130, -60, -5),
        VEC_SCA_BROMICON = new(1.4f, 1.4f, 1);
    static readonly Vector3 VEC_POS_BLACKBOARD_QUEST = new(0, 0, -10), VEC_POS_QUEST_QUESTION = new(0, 0, -15);

    public SceneObject m_prefab_Present = null!, m_prefab_GetPresent = null!;
    public Sprite m_sprite_Question = null!, m_sprite_BromIcon = null!;

    /// <summary>
    /// Made by entryQuestAfterBoard as icons of its board, and sent out by PresentOfTheNextDay
    /// before the question mark appears.
    /// </summary>
    SceneObject? m_objPresent, m_objBromIcon;

    IEnumerator<Wait> PresentOfTheNextDay()
    {
        var board = entryQuestAfterBoard();
        // The board has ended here but is not dismissed yet; it stays until the revealed present
        // begins to leave.
        yield return Wait.Until(board.IsEnd);
        board.SetBlackBoardAnimOut();
        var dark =
            keluFunc_Menu.EntryKelu_BlackBoard(m_prefab_BlackBoard, Stage, VEC_POS_BLACKBOARD_QUEST, eSYS_LAYER_DEF.eL_2D_COM);
        // The fade that entryQuestAfterBoard put on the present is released first, so that it does
        // not run against the outgoing Pop.
        task_CellFade.GetComponent(m_objPresent!)?.ReleaseTask();
        m_objPresent.Pop(OUT, FRAME_ANIM_IN);
        m_objBromIcon.Pop(OUT, FRAME_ANIM_IN);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        yield return Play(TeaseWithQuestionMark());

        var present = entryQuestItem();
        SoundManager.playSE(SE_QUEST_PRESENT_IN);
        // The board starts to close while the present is still going out. IsEnd is tested too, so
        // the wait cannot hang if the present is already past its way out.
        yield return Wait.Until(() => present.IsOutStart() || present.IsEnd());
        var closing = board.Dismiss();
        yield return Wait.Until(present.IsEnd);
        present.Release();
        // The closing began above and is only awaited here, before the darkness lifts.
        yield return closing;
        yield return keluFunc_Menu.Brighten(dark);
        yield return HandOverPresent();
    }

    /// <summary>
    /// A new recipe is shown by waking its page and waiting for the page's animation. Otherwise the
    /// tool or seal is cheered, which also clears it, so the present must have read it before.
    /// </summary>
    Wait HandOverPresent()
    {
        if (m_eNewRecipe != RECIPE_NO_DEF.NONE)
        {
            StartPage();
            return Wait.Until(Page.IsAnimEnd);
        }

        return CheerNewToolOrSeal();
    }

    task_keluDialog_2DCom entryQuestAfterBoard()
    {
        var board =
            QuestBoard(eKELU_TEXT.REQ_MIDASHI, keluTextTable.Get(eKELU_TEXT.RQEST_CONGRATULATIONS), BOARD_COL_DEF.PANEL_QUEST);
        (board.m_vec3Pos_FontMessage, board.m_vec3Sca_FontMessage) = (new(0, 45, -5), new(0.8f, 0.8f, 1));
        m_objPresent = m_prefab_Present.Copy();
        board.SetIcon(m_objPresent, VEC_POS_PRESENT);
        task_CellFade.EntryTask_DefInOut(m_objPresent, true);
        m_objBromIcon = qzSprite.EntrySprite(m_sprite_BromIcon);
        board.SetIcon(m_objBromIcon, VEC_POS_BROMICON, Vector3.Zero, VEC_SCA_BROMICON);
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(m_objBromIcon);
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        return board;
    }

    /// <summary>
    /// Lets the mark grow in, pulse and leave. Each tween is released before the next one is put on
    /// the same object.
    /// </summary>
    IEnumerator<Wait> TeaseWithQuestionMark()
    {
        var mark = m_sprite_Question.Put(Stage, VEC_POS_QUEST_QUESTION);
        var tween = task_CellFade.EntryTask(mark, eCELLFADE_TYPE.SCALE, IN, FPS_QUEST_QUESTION_IN, 1, 3, 2)!;
        yield return Wait.Until(tween.Get_End);
        tween.ReleaseTask();
        tween = task_CellFade.EntryTask(mark, eCELLFADE_TYPE.SCALE, INOUT, FPS_QUEST_QUESTION_ANIM, 2, 3, 2)!;
        SoundManager.playSE(SE_QUEST_PRESENT);
        // Plays the sound a second time a quarter of a second later, without holding up the
        // sequence.
        After(0.25f, static () => SoundManager.playSE(SE_QUEST_PRESENT));
        yield return Wait.Until(tween.Get_End);
        tween.ReleaseTask();
        // Not awaited: the reveal begins while the mark is still leaving, and killObject leaves
        // its removal to the fade.
        task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.SCALE, OUT, FPS_QUEST_QUESTION_IN, 1, 2, killObject: true);
    }

    /// <summary>
    /// Shows one item, with a recipe before a tool and a tool before a seal. The seal needs no test
    /// of its own, because m_bQuest_GetPresent is set only if at least one of the three is new.
    /// </summary>
    task_GetPresent entryQuestItem()
    {
        var (kind, item) = m_eNewRecipe != RECIPE_NO_DEF.NONE ? (task_GetPresent.MODE_TYPE.RECIPE, (int)m_eNewRecipe)
            : m_eNewTool != eTOOL_CHG_COLOR_DEF.MAX ? (task_GetPresent.MODE_TYPE.TOOL, (int)m_eNewTool)
            : (task_GetPresent.MODE_TYPE.SEAL, (int)NewSeal);
        return task_GetPresent.EntryQuest(
            kind, m_prefab_GetPresent, m_compMenuCombi.GetQuestFileData(), item, m_compMenuCombi.GetQuestFileData_Col(), Stage);
    }
}
