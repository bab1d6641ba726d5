using static Kelu.Game.keluSaveData;
using static Kelu.Game.MENU_ItemStore_OneKindData;

namespace Kelu.Game;

// A purchase, from the question to the hand-over.
public sealed partial class MENU_ItemStore
{
    const float COIN_DISP_SCALE = 2, POP_UP_OUT_FAST_CNT = 2;

    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, -8);

    SceneObject? _darkness;

    /// <summary>Puts one of the goods into the player's save.</summary>
    public static void setItemGet(ITEM_STORE_ONE_KIND_TBL row, int color)
    {
        switch (row.CategoryNoTblNo)
        {
            case STORE_TBL_ENUM.EAWASE:
                SET_SAVE_EAWASE_PIECE_CLEAR(row.SubTypeNo, 0);
                break;
            case STORE_TBL_ENUM.CHALLENGE:
                keluGameInfo.SetChallengScore(row.SubTypeNo, keluGameInfo.CHALLENGE_SCORE_OPEN);
                break;
            default:
                GameSecret_Item.SetSecretBit(GetCategoryNo(row), row.SubTypeNo, color);
                break;
        }
    }

    /// <summary>
    /// Coins and goods change hands in one step, so that whatever ends the game ends it either before or after the purchase.
    /// </summary>
    static bool Sell(ITEM_STORE_ONE_KIND_TBL row, int color)
    {
        int price = GetPrice(row);
        if (GET_SAVE_PLAY_KELUCOIN() < price || CheckItemHave(row, color)) return false;
        setItemGet(row, color);
        ADD_SAVE_PLAY_KELUCOIN(-price);
        _MenuSystem.SET_MM_SAVE_ON();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_STORE, KELU_GAI_ACTION.eACTION_CHECK, GetGAI_Lavel(row));
        return true;
    }

    IEnumerator<Wait> Buy()
    {
        if (EnterDraw() is { } draw)
        {
            yield return Wait.For(StartRoutine(draw));
            yield break;
        }

        m_compMenuRoot.Set_ButtonAnimOut();
        _darkness = keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, VEC_POS_BLACKBOARD,
            eSYS_LAYER_DEF.eL_2D_COM);
        if (GET_SAVE_PLAY_KELUCOIN() < GetPrice(Selected))
        {
            yield return Wait.For(StartRoutine(Refuse()));
            keluFunc_Menu.CloseKelu_BlackBoard(_darkness);
            m_compMenuRoot.Set_ButtonAnimIn();
            yield break;
        }

        var question = Dress(PopUp_ItemStore_Check.SetInit(PopUp_ItemStore_Check.Template, Object, Picture(),
            GetPrice(Selected), GetSalePer(Selected), POP_UP_BASE_POS, Name(), 1));
        yield return Wait.Until(() => task_PopUpCom.CheckPush(question));
        task_PopUpCom.SetButtonOFF(question);
        bool agrees = task_PopUpCom.CheckPushOK(question);
        // Made before the purse is lighter, so that it doesn't look too light.
        var coins = agrees && GET_SAVE_PLAY_KELUCOIN() >= GetPrice(Selected)
            ? task_DispCoin.SetInitDirect(-GetPrice(Selected), task_DispCoin.Template, Object,
                PopUp_ItemStore_Check.TakePrice(question), eSYS_LAYER_DEF.eL_2D_COM)
            : null;
        SceneObject? owned = null;
        if (coins != null && Sell(Selected, s_NowColorNo))
        {
            _bought = (s_NowGlobalCategoryNum, s_NowTabNo, s_NowSelectNo);
            yield return Wait.For(StartRoutine(coins.ShowPaid(COIN_DISP_SCALE)));
            owned = ShowSold();
        }
        yield return task_PopUpCom.Dismiss(question);

        var useScene = GetItemUseScene(Selected);
        if (agrees && owned == null) yield return Wait.For(StartRoutine(Refuse()));
        else if (owned != null && useScene != _MenuSystem.GET_FIRST_ITEM_STORE_CALL_MENU())
            yield return Wait.For(StartRoutine(HandOver(useScene)));
        if (_isLeaving) yield break;

        keluFunc_Menu.CloseKelu_BlackBoard(_darkness);
        if (owned != null) yield return Wait.For(StartRoutine(Stamp(owned)));
        m_compMenuRoot.Set_ButtonAnimIn();
    }

    Sprite Picture() => StorePictures.Of(Selected, s_NowColorNo);

    string Name() => GetItemName(s_NowGlobalCategoryNum, s_NowTabNo, s_NowSelectNo);

    /// <summary>Gives a pop-up about the selected goods what only some of them have.</summary>
    SceneObject Dress(SceneObject popUp)
    {
        task_PopUpCom.SetInAnimPattarn(popUp, POP_UP_ANIM_PATTARN.SHOP);
        if (Selected.CheckColorExist()) PopUp_ItemStore.SetColorIcon(popUp, StorePictures.ColorOf(Selected, s_NowColorNo));
        if (CheckRankingMG(Selected)) PopUp_ItemStore.SetChallengeBoard(popUp, UiSprites.Rays(180));
        return popUp;
    }

    /// <summary>Shows on the shelf that the selected goods have been bought. The mark appears later.</summary>
    SceneObject? ShowSold()
    {
        FrontStage.CheerOfKelu();
        SceneObject mark;
        if (_view == View.Colors)
        {
            mark = ShowOwnedColor(_wares[s_NowColorNo]);
            _offer!.Active = !CheckItemHaveAll(Selected);
        }
        else
        {
            var ware = _wares[s_NowSelectNo];
            task_ModelEffect_Yureru.Release(ware.Picture, bInit: false);
            mark = ShowOwned(ware);
        }
        return mark.Hidden();
    }

    IEnumerator<Wait> Stamp(SceneObject mark)
    {
        mark.Active = true;
        yield return Wait.Until(task_ModelEffect_In.Entry(mark, eME_IN_MODE._004_001).Finish);
        SoundManager.playSEone(SE.KELU4_MGCOM_GETTIME);
    }

    IEnumerator<Wait> Refuse()
    {
        var refusal = Dress(PopUp_ItemStore_FewCoin.SetInit(PopUp_ItemStore_FewCoin.Template, Object, Picture(),
            GetPrice(Selected), GetSalePer(Selected), POP_UP_BASE_POS, Name(), 1));
        SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
        yield return Wait.Until(() => task_PopUpCom.CheckPush(refusal));
        yield return task_PopUpCom.Dismiss(refusal);
    }

    /// <summary>Presents what was bought, and offers to go where it is used.</summary>
    IEnumerator<Wait> HandOver(MENUCHOICE_MODE useScene)
    {
        var present = Dress(PopUp_ItemStore_Buy.SetInit(PopUp_ItemStore_Buy.Template, Object, Picture(), POP_UP_BASE_POS, Name(),
            1, useScene));
        var sparkle = FrontEffects.PopUpSparkle(present);
        sparkle.SetExecute();
        sparkle.SetMugen();
        yield return Wait.Until(() => task_PopUpCom.CheckPush(present));
        if (task_PopUpCom.CheckPushEx(present, 0))
        {
            task_PopUpCom.SetButtonOFF(present);
            yield return Wait.For(StartRoutine(Leave(useScene)));
            yield break;
        }
        task_PopUpCom.SetAnimFrame(present, POP_UP_OUT_FAST_CNT);
        yield return task_PopUpCom.Dismiss(present);
    }
}
