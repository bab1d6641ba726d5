using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;
using static Kelu.Game.KELU_GAI_LABEL;

namespace Kelu.Game;

/// <summary>
/// Asks the player once to rate the game in its store. Whoever has answered is never asked again; who leaves before that is.
/// </summary>
public sealed class task_PopUpMain_StoreReview : Component
{
    static readonly Vector3 POP_UP_BASE_POS = new(0, 0, -10), BlackBoardPlace = new(0, 0, -8);

    public SceneObject p_PopUp_ItemStore_Review = null!;

    Routine? _ask;

    public static SceneObject Template => UiTemplates.Of<task_PopUpMain_StoreReview>();

    /// <summary>Whether the player has earned the question, and there is a store whose page can be opened.</summary>
    public static bool IsDue => keluJSON.IsStoreReviewDisp() && qzWebDisp.HasAppStore(qzServerPath_Def.SERVER_APL_NAME);

    public static task_PopUpMain_StoreReview Entry(SceneObject oObj, SceneObject? oParent, Vector3 v3Pos) =>
        Placing.Copy<task_PopUpMain_StoreReview>(oObj, oParent, v3Pos);

    public bool isEnd() => _ask is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _ask = StartRoutine(Ask());

    IEnumerator<Wait> Ask()
    {
        keluGAI.LogEvent(eCATEGORY_EVALUATION, eACTION_START, eLABEL_NONE);
        var popUp = PopUp_ItemStore_Review.Entry(p_PopUp_ItemStore_Review, Object, POP_UP_BASE_POS);
        var dark = keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, BlackBoardPlace,
            eSYS_LAYER_DEF.eL_2D_COM);
        yield return Wait.Until(() => task_PopUpCom.CheckPushOK(popUp) || task_PopUpCom.CheckPushCancel(popUp));

        bool accepts = task_PopUpCom.CheckPushOK(popUp);
        keluGAI.LogEvent(eCATEGORY_EVALUATION, eACTION_CHECK, accepts ? eLABEL_YES : eLABEL_NO);
        if (accepts) qzWebDisp.OpenAppStore(qzServerPath_Def.SERVER_APL_NAME);
        task_PopUpCom.SetOut(popUp);
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(popUp));

        keluSaveData.SET_SAVE_JSON_STOREREVIER_LOOK();
        _MenuSystem.SET_MM_SAVE_ON();
        task_PopUpCom.Release(popUp);
        keluFunc_Menu.ReleaseKelu_BlackBoard(dark);
    }
}
