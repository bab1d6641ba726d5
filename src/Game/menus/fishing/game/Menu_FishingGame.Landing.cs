/*
 * Shows a landed fish and puts it into the save. Land notes the catch as today's and as not yet
 * recorded before it plays the leap, then waits for ShowCatch. There RecordInBook moves the catch
 * into the book and adds the experience, so the boards that follow show what is already saved.
 * SettleAtTheEnd calls the same RecordInBook when the program ends; whichever comes first takes
 * the catch, and the other finds none.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.Menu_Fishing_Tbl;
using static Kelu.Game.Menu_FishingGame_Rod;

namespace Kelu.Game;

// What a landed fish brings. It is in the save before the player can close the game on it.
public sealed partial class Menu_FishingGame
{
    const float HeartDepth = -40;

    static readonly Vector3 RESULT_POS = new(0, -20, BOARD_Z), RESULT_SCA = new(0.9f, 0.9f, 1);
    static readonly Vector3 RightOfTheRod = new(170, 0, FISH_GET_Z);

    static Menu_FishingGame? s_Current;

    /// <summary>The levels gained with the last catch.</summary>
    int m_LvUpCnt;

    /// <summary>The player has a new rod or reel, which is still to be seen.</summary>
    bool m_chgRodF;

    /// <summary>Keeps what the open scene has not yet recorded, when the program ends.</summary>
    internal static void SettleAtTheEnd()
    {
        // A leaving scene has stored its time in Leave. Build sets s_Current before it makes
        // m_ViewTime, so the time board can still be null here.
        if (s_Current is not { _isLeaving: false } game || game.m_ViewTime == null) return;
        game.m_ViewTime.SetSaveTime();
        RecordInBook();
    }

    IEnumerator<Wait> Land()
    {
        SoundManager.playSE(SE.SE_WINE_MUSHI_KAI_NIEKIRU);
        SoundManager.playSE(SE.SE_EVENT_HSJ_JUMP);
        m_Mode = MODE.RESULT;
        // Comes before the first yield, so the catch is noted even if the leap is cut short.
        RecordToday();
        var leap = task_FishingGetEffect.Entry(m_prefab_FishGet, Object, RightOfTheRod, m_hitFish);
        // Puts the rod (580) behind the leaping fish at FISH_GET_Z (550); it must go back to
        // OBJ_ROD_Z once the leap is over.
        m_compRod.Object.LocalPosition = new(0, 0, ROD_LANDING_Z);
        m_compRod.SetSwing(30, 1, true, SWING_MODE._HIT);
        _company.Do(Gesture.Cheer, Mood.Laughing, 3);
        Log(eACTION_COMPLETE);
        yield return Wait.Until(leap.IsEnd);
        leap.Release();
        m_compRod.Object.LocalPosition = new(0, 0, OBJ_ROD_Z);
        m_compRod.SetReelAnim(false);
        yield return Wait.For(StartRoutine(ShowCatch()));

        // ShowLevel sets this during ShowCatch. SetLvUp changes the sprites only when the rod has
        // dipped out of the picture.
        if (m_chgRodF)
        {
            m_chgRodF = false;
            m_compRod.SetLvUp();
            SoundManager.playSE(SE.SE_JIN_EVENT_SUCCESS);
        }
        m_compRod.SetSwingStop(false, SWING_MODE._NONE);
        yield return Wait.Until(() => m_compRod.IsAnimWait() && m_compRod.IsLvUp());
    }

    IEnumerator<Wait> ShowCatch()
    {
        // Must be read before RecordInBook, which turns a new kind from NONE to NEW.
        m_NoCollectBtn = keluSaveData.GET_SAVE_FISHING_COLLECTION_OPEN((int)m_hitFish.m_eType) != qzSaveData.OPEN_FLG.NONE;
        setButtonTouchOn(false);
        setButtonAnimIn();
        ShowBoards(true, withCoins: true);
        var dark = Darken(BLACK_BOARD_Z3);
        var board = task_FishingResult.Entry(Object, task_FishingResult.Template, RESULT_POS, RESULT_SCA, m_hitFish.m_eType,
            _resultEffects, CollectionButton.Object, TodayButton.Object);
        board.SetWeight(m_hitWeight);
        yield return Wait.Until(() => board.IsPushedOK() || board.IsEnd());

        // Declarators run left to right, so the old level is read before RecordInBook can raise
        // it.
        int oldLevel = keluSaveData.GET_SAVE_FISHING_LV(), experience = RecordInBook();
        m_LvUpCnt = keluSaveData.GET_SAVE_FISHING_LV() - oldLevel;
        if (experience > 0) yield return Wait.For(StartRoutine(ShowExperience(experience)));
        yield return Wait.Until(board.IsEnd);
        board.Release();
        setButtonAnimOut(all: false);
        yield return keluFunc_Menu.Brighten(dark);
    }

    /// <summary>Rubbish doesn't count as part of today's catch.</summary>
    void RecordToday()
    {
        // Comes before the category check, so a catch with a negative category, which returns
        // below, still reaches RecordInBook.
        _MenuSystem.GET_MENU_INFO().m_clsUnrecordedCatch = (m_hitFish, m_hitWeight);
        if (getFishCatchCategoryNo(m_hitFish.m_eType) is not (>= 0 and var category)) return;
        keluSaveData.SET_SAVE_FISHING_DAYLY_WEIGHT(category, m_hitWeight);
        keluSaveData.SET_SAVE_FISHING_DAYLY_FISH_NO(category);
    }

    /// <summary>
    /// Enters the last catch into the fish book and gives its experience, once. New waters open at once; the boards only tell of
    /// them.
    /// </summary>
    static int RecordInBook()
    {
        var run = _MenuSystem.GET_MENU_INFO();
        if (run.m_clsUnrecordedCatch is not var (fish, weight)) return 0;
        // Cleared before anything is written, so a second call returns 0 and the experience isn't
        // given twice.
        run.m_clsUnrecordedCatch = null;
        int type = (int)fish.m_eType;
        if (keluSaveData.GET_SAVE_FISHING_COLLECTION_OPEN(type) == qzSaveData.OPEN_FLG.NONE)
            keluSaveData.SET_SAVE_FISHING_COLLECTION_OPEN(type, qzSaveData.OPEN_FLG.NEW);
        if (weight > keluSaveData.GET_SAVE_FISHING_COLLECTION_WEIGHT(type))
            keluSaveData.SET_SAVE_FISHING_COLLECTION_WEIGHT(type, (ushort)weight);

        int level = keluSaveData.GET_SAVE_FISHING_LV();
        // Levels count from 0: if getLvMax() is 10, level 9 is the top and earns nothing. The book
        // is already written by then.
        if (level >= getLvMax() - 1) return 0;
        int experience = getExpBySize(fish.m_eSizeType, getFishRankByWeight(fish.m_eType, weight));
        // The saved level may rise by more than one. The loop opens the water of each level
        // passed: from 3 to 5 it asks for 4 and 5.
        keluSaveData.ADD_SAVE_FISHING_EXP(experience);
        while (level < keluSaveData.GET_SAVE_FISHING_LV()) OpenWater(getLv_Spot_Open(++level));
        return experience;
    }

    static void OpenWater(int water)
    {
        // With 0 or less there is no water to open. The check for NONE keeps a water that is
        // further on from falling back to BUY.
        if (water > 0 && keluSaveData.IS_SAVE_FISHING_AREA_OPEN(water, qzSaveData._FISHING.STATE.NONE))
            keluSaveData.SET_SAVE_FISHING_AREA_OPEN(water, qzSaveData._FISHING.STATE.BUY);
    }

    IEnumerator<Wait> ShowExperience(int experience)
    {
        var heart = task_OkyakuFukidashi.Entry(task_OkyakuFukidashi.Template, Object, eMODE_FUKIDASHI.HEART,
            new(0, 0, HeartDepth), kill: false);
        heart.SetPara_Heart(experience);
        heart.SetNoTouch(true);
        heart.SetKira(_light);
        heart.SetPos_ExpGauge(m_expDsp.GetLvPos() - new Vector3(0, 0, 5));
        yield return Wait.Until(heart.IsEnd);
        heart.Release();
        m_expDsp.SetExpBar();
        yield return Wait.Until(m_expDsp.IsMeterStop);
        if (m_LvUpCnt > 0) setButtonAnimOut(all: true);
        // The save already holds the final level, so the count tells which one to show: from 3 to
        // 5 it starts at 2, and the boards show 5 - 2 + 1 = 4, then 5 - 1 + 1 = 5.
        for (; m_LvUpCnt > 0; m_LvUpCnt--)
        {
            yield return Wait.For(StartRoutine(ShowLevel(keluSaveData.GET_SAVE_FISHING_LV() - m_LvUpCnt + 1)));
            m_expDsp.SetRestart();
            yield return Wait.Until(m_expDsp.IsMeterStop);
        }
    }

    IEnumerator<Wait> ShowLevel(int level)
    {
        var gain = getLvUpBonus(level);
        var board = task_FishingLevelUp.Entry(m_prefabLvUp, Object, new(0, 0, BOARD_Z), gain);
        board.SetLevel(level);
        if (gain == task_FishingLevelUp.GET_TYPE.FISHINGSPOT) board.SetSpot((FISH_SPOT_TYPE)getLv_Spot_Open(level));
        yield return Wait.Until(board.IsEnd);
        board.Release();
        m_compItemInfo.SetUpdateLv();
        // Or-ed, so a new rod at one level isn't forgotten when the next level of the same catch
        // brings something else.
        m_chgRodF |= gain is task_FishingLevelUp.GET_TYPE.FISHINGREEL or task_FishingLevelUp.GET_TYPE.FISHINGROD;
    }

    SceneObject Darken(float depth) =>
        keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, new(0, 0, depth),
            eSYS_LAYER_DEF.eL_2D_COM);
}
