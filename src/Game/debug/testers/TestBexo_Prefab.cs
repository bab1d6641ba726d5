/*
 * Puts up the board that m_ePopupNo selects, from the template at the same index of p_oPrefab, and
 * then reads that board's own keys in each update. Some keys act at once on the running board or
 * on the save data; others only step the public fields through a circle of values. The level-up
 * board takes its fields over when it is built, so a new choice shows after E has built it anew.
 */
using static Kelu.Engine.Key;
using static Kelu.Game.qzSaveData;
using static Kelu.Game.TesterKeys;

namespace Kelu.Game;

/// <summary>Shows one board of the fishing game and changes its state by keys, which the debug text explains.</summary>
public sealed class TestBexo_Prefab : Component
{
    public enum POPUP_NO { NONE, FISHINGVIEWTIME, POPUPFISHINGDAILY, FISHINGLEVELUP, MAX }

    const int Experience = 1000;

    public POPUP_NO m_ePopupNo = POPUP_NO.FISHINGVIEWTIME;

    /// <summary>The boards' templates, by <see cref="POPUP_NO"/>.</summary>
    public SceneObject?[] p_oPrefab = new SceneObject?[(int)POPUP_NO.MAX];

    public task_FishingLevelUp.GET_TYPE Fishing_Type;
    public Menu_Fishing_Tbl.FISH_SPOT_TYPE Fishing_SpotType;
    public OPEN_FLG m_eFishCollectionStatus;
    public Menu_Fishing_Tbl.FISH_TYPE m_eFishCollection_FishType;

    /// <summary>
    /// Set by OnStarted alone, and only for FISHINGVIEWTIME; TestTime uses it without a check, so
    /// the board has to be chosen before the start.
    /// </summary>
    task_FishingViewTime m_cmpFishingViewTime = null!;
    task_PopUp_Fishingdaily? m_cmpPopUp_Fishingdaily;
    task_FishingLevelUp? m_cmpFishingLevelUp;

    protected override void OnStarted()
    {
        if (m_ePopupNo == POPUP_NO.FISHINGVIEWTIME)
            m_cmpFishingViewTime = task_FishingViewTime.Entry(Template, Object, Vector3.Zero);
        else if (m_ePopupNo == POPUP_NO.POPUPFISHINGDAILY) ShowDailyCatch();
        else if (m_ePopupNo == POPUP_NO.FISHINGLEVELUP) ShowLevelUp();
    }

    protected override void OnUpdate()
    {
        switch (m_ePopupNo)
        {
            case POPUP_NO.FISHINGVIEWTIME: TestTime(); break;
            case POPUP_NO.POPUPFISHINGDAILY: TestDailyCatch(); break;
            case POPUP_NO.FISHINGLEVELUP: TestLevelUp(); break;
        }
    }

    /// <summary>
    /// The slot of the chosen board must be filled before the start. With NONE neither the start
    /// nor the update gets here.
    /// </summary>
    SceneObject Template => p_oPrefab[(int)m_ePopupNo]!;

    void TestTime()
    {
        qzDebug_Font.Entry($"W: save   A: stop   S: go on   Z: in   X: out");
        if (Struck(W))
        {
            m_cmpFishingViewTime.SetSaveTime();
            keluSaveData.memCardChkWrite();
        }
        if (Struck(A)) m_cmpFishingViewTime.SetTimeCountStop();
        else if (Struck(S)) m_cmpFishingViewTime.SetTimeCountRestart();
        if (Struck(Z)) m_cmpFishingViewTime.SetDispInOut(true);
        else if (Struck(X)) m_cmpFishingViewTime.SetDispInOut(false);
    }

    void TestDailyCatch()
    {
        qzDebug_Font.Entry($"E: anew   W/Q: buttons on/off   Z/X: state {m_eFishCollectionStatus}");
        qzDebug_Font.Entry($"A/S: fish {m_eFishCollection_FishType}   D: put the state into the fish book");
        if (Struck(E)) ShowDailyCatch();
        if (Struck(W)) SetButtons(on: true);
        else if (Struck(Q)) SetButtons(on: false);
        // One change ends the update: the fish is stepped only if the state was not, and D is left
        // unread after either. The fish numbers start at 0, so the last one is the count less one;
        // with 40 fish, A leads from 39 back to 0.
        if (StepState() || Step(ref m_eFishCollection_FishType, Menu_Fishing_Tbl.getFishDataMax() - 1, A, S)) return;
        if (Struck(D)) keluSaveData.SET_SAVE_FISHING_COLLECTION_OPEN((int)m_eFishCollection_FishType, m_eFishCollectionStatus);
    }

    // Not every number up to the last one is a state.
    bool StepState()
    {
        // The struck key still counts as struck for the rest of the frame, so each further Step in
        // the loop goes on in the same direction. If 2 were no state, Z would lead from 1 through
        // 2 to 3 in one update. The loop comes to an end because the circle contains ON, which is
        // defined.
        if (!Step(ref m_eFishCollectionStatus, (int)OPEN_FLG.ON, Z, X)) return false;
        while (!Enum.IsDefined(m_eFishCollectionStatus)) Step(ref m_eFishCollectionStatus, (int)OPEN_FLG.ON, Z, X);
        return true;
    }

    void TestLevelUp()
    {
        qzDebug_Font.Entry($"E: anew   Q/W: {Fishing_Type}   S/D: {Fishing_SpotType}   A: +{Experience} experience");
        qzDebug_Font.Entry($"reel {Menu_Fishing_Tbl.getLv_Reel()}   rod {Menu_Fishing_Tbl.getLv_Rod()}   "
            + $"hook {Menu_Fishing_Tbl.getLv_Hook()}");
        // E comes before the steps, so a board built in this update still has the type and spot
        // from before them.
        if (Struck(E)) ShowLevelUp();
        if (Step(ref Fishing_Type, (int)task_FishingLevelUp.GET_TYPE.FISHINGSPOT, Q, W)) return;
        // A goes before S and D, and Q or W before all three, so at most one of these acts in an
        // update.
        if (Struck(A)) keluSaveData.ADD_SAVE_FISHING_EXP(Experience);
        else Step(ref Fishing_SpotType, (int)Menu_Fishing_Tbl.FISH_SPOT_TYPE.SHIP, S, D);
    }

    void ShowDailyCatch()
    {
        // The old board goes first, or a second one would stand over it after each E.
        if (m_cmpPopUp_Fishingdaily != null) m_cmpPopUp_Fishingdaily.Object.Destroy();
        m_cmpPopUp_Fishingdaily = task_PopUp_Fishingdaily.Entry(Template, Object, Vector3.Zero, objBBoardData: null);
    }

    /// <summary>
    /// Needs a board, which OnStarted has put up when the daily catch is chosen, and reaches each
    /// button in its tree.
    /// </summary>
    void SetButtons(bool on) =>
        m_cmpPopUp_Fishingdaily!.Object.GetAllInTree<task_SpriteButton>().ForEach(button => button.SetButtonTouchOn(on));

    void ShowLevelUp()
    {
        if (m_cmpFishingLevelUp != null) m_cmpFishingLevelUp.Release();
        m_cmpFishingLevelUp = task_FishingLevelUp.Entry(Template, Object, Vector3.Zero, Fishing_Type);
        // The spot is no argument of Entry, so it has to be handed to each new board separately.
        m_cmpFishingLevelUp.SetSpot(Fishing_SpotType);
    }
}
