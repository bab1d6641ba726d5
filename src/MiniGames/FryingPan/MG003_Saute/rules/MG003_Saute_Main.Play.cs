/*
 * Runs the cooking frame by frame. Food ages in its own update; Play reads it through the slots,
 * moves the meters, puts in what was pressed, opens the icons whose time has come, scorches what
 * has lain still and opens the end switch. The checks hand results on through the slots,
 * m_iIntoNum and the flags, so their order matters. A round ends either in Serve, when the switch
 * is pressed, or in WaitForSmoke, when all the food in the pan is burnt. Both call StopCooking,
 * after which Play does nothing, and set _isOver.
 */
using static Kelu.Game._MG_ICON_TYPE_DEF;
using static Kelu.MiniGames.MG003._MG003_USE_INGRED_DEF;

namespace Kelu.MiniGames.MG003;

// One frame of cooking.
sealed partial class MG003_Saute_Main
{
    const float c_fFrm_AppNameInterval = 2 * qzSysDef._FPS_UPDATE;
    const int FurtherKindsOfNut = 3;
    const SE c_seButtonTouch = SE.SE_1ST_FINGER_TEST, c_seButtonTouchTiming = SE.MGCOM_KIRAKIRA;
    const SE c_seButtonSwitchEnd = SE.SE_KYOTSU_RANGE_SWITCH;

    /// <summary>The food soaks up the oil, and so stands out against the dark pan by the time that it is golden itself.</summary>
    const float SoakingSeconds = 16;

    int m_iNameApp;
    /// <summary>
    /// Frames since the first ingredient went in. It stands still at 0 until then, so the player
    /// may take his time over the first.
    /// </summary>
    float m_fIntoTimer;

    /// <summary>The dish is burnt.</summary>
    public bool m_bSmokeChanged { get; private set; }

    /// <summary>How many ingredients are in the pan.</summary>
    public int m_iIntoNum { get; private set; }

    /// <summary>The player has been told that all is done.</summary>
    public bool m_bEndIconExpand { get; private set; }

    /// <summary>The end switch works: what is in the pan would earn a star.</summary>
    public bool IsWorthServing => m_objEndIcon.GetIconType() != _MG_ICON_TYPE_NOT_PUSH;

    /// <summary>All that belongs in the pan is in, and what hasn't burnt is done.</summary>
    public bool IsAtItsBest => !HasContainersLeft
        && Array.TrueForAll(Slots, static slot => slot.m_objIngred is { IsDone: true } or { IsBurnt: true });

    /// <summary>The player is told that it gets no better. Hard play leaves him to judge that himself.</summary>
    public bool IsToldToFinish => IsAtItsBest && keluGameInfo.GET_MG_RANK() != MG_RANK_DEF.HARD;

    protected override void Play()
    {
        if (!IsCooking) return;

        CheckSautePoint();
        CheckIntoIngredIcon();
        CheckIntoIngredIconEnable();
        CheckScorchIngred();
        CheckEndIconExpand();
        // Must follow CheckScorchIngred, so that a dish whose last good food has just scorched
        // ends in the same frame.
        CheckSmokeChanger();
        CheckIntoInIngred();
        // Burning wins over a press on the switch in the same frame. The routine starts only once,
        // since it clears IsCooking.
        if (m_bSmokeChanged) StartRoutine(WaitForSmoke());
        else if (m_objEndIcon.pCheckIntoIcon()) Serve();
    }

    void Serve()
    {
        bool isAnyBurnt = Array.Exists(Slots, slot => slot.m_objIngred is { IsBurnt: true });
        // Once all has been done there is nothing to criticise. Otherwise only one reason is
        // given: burnt food comes before missing ingredients, and these before too little cooking.
        if (!m_bEndIconExpand) Caption.Say(isAnyBurnt ? Tip.Burnt : m_iIntoNum < Slots.Length ? Tip.Add : Tip.Stir);
        SoundManager.playSE(c_seButtonSwitchEnd);
        m_cmpConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        StopCooking();
        _isOver = true;
    }

    IEnumerator<Wait> WaitForSmoke()
    {
        StopCooking();
        yield return FrameCounter.Frames(c_fEndWaitFrame);
        _isOver = true;
    }

    void StopCooking()
    {
        IsCooking = false;
        m_DekitayoTask.SetOutAnim();
        m_cmpLinkedSaibashi.SetEnd();
    }

    void CheckSautePoint()
    {
        foreach (var slot in Slots)
        {
            if (slot.m_objIngred is not { } food) continue;

            // Burnt food stops at its maximum, so its meter is pushed 5% beyond: 2160 is shown as
            // 2268, which is the full length of the meter, and 1080 as 1134.
            int shown = (int)(food.IsBurnt ? food.m_fSauteMax * c_fIcomMeterParaDiff : food.m_fSautePoint);
            slot.m_cmpIconMeter.SetTarget(shown, c_iIconMeterMode);
            if (food.IsDone || food.IsBurnt) slot.m_cmpIconMeter.blinkSet(shown, food.IsDone);
            if (food.IsBurnt) m_DekitayoTask.SetOutAnim();
        }
    }

    void CheckIntoIngredIcon()
    {
        foreach (var slot in Slots)
        {
            if (slot.m_objIcon.pCheckIntoIcon()) PutIn(slot);
        }
    }

    void PutIn(Slot slot)
    {
        var kind = slot.Row.m_eKind;
        var food = slot.m_objIngred = MG003_Saute_Ingred.GetComponentSub(m_resIngredMain.Copy(m_objMainParent));
        food.SetIngred(slot.m_resIngred, kind == _MEAT_BALL ? eColliderType.SPHERE : eColliderType.BOX, kind is _EBI or _EBI_01);
        // Until this is set the maximum is 0, and food with 0 points would already count as burnt.
        food.SetSautePointMax(SauteMaxOf(slot.Row));
        food.SetSauteYellowAndBlue(c_fIconMeterYellowPosDef, BlueStart);

        // Compares the count from before the increment, so only the first ingredient starts the
        // frying.
        if (m_iIntoNum++ == 0) BeginFrying();
        ShowName(Array.IndexOf(Slots, slot));
        if (m_iMgParameter == (int)_MG003_SAUTE_PARA_DEF._CHOCOLATE) NameNextNutSoon();

        SoundManager.playSE(c_seButtonTouch);
        SoundManager.playSEone(m_seYakuInto);
    }

    /// <summary>Names what comes into the pan. By its number, since the player may add the ingredients in another order.</summary>
    static void ShowName(int number) => MG_IngredName.SetIngredName_RecpeTbl((MG_INGRED_DISP_TBL_NO_)number);

    void BeginFrying()
    {
        m_cmpPtSmoke.SetStart();
        Tween.ScaleTo(m_objOil.Children[0], Vector3.UnitY, SoakingSeconds, Ease.InQuad);
    }

    void NameNextNutSoon() => task_Func.Entry_Frame(Object, c_fFrm_AppNameInterval, CallBack_AppName, null);

    void CallBack_AppName(object? _)
    {
        // The nuts are a single ingredient with several names. PutIn shows number 0, and these
        // calls show 1, 2 and 3, one per interval; the fourth call returns without ordering
        // another, which ends the chain.
        if (++m_iNameApp > FurtherKindsOfNut) return;
        ShowName(m_iNameApp);
        NameNextNutSoon();
    }

    void CheckIntoIngredIconEnable()
    {
        if (m_iIntoNum > 0) m_fIntoTimer += qzSysDef.qzCOUNT_UP();

        foreach (var slot in Slots)
        {
            // The first slot's delay is 0, so its icon opens at once. With times of 2160 and 1584
            // and a best zone from 0.63, the second opens 0.63 * 576, or about 363, frames after
            // the first went in.
            if (slot.HasHadItsTurn || m_fIntoTimer < slot.m_fFrm_IntoEnable) continue;

            SoundManager.playSE(c_seButtonTouchTiming);
            slot.m_objIcon.SetType(_MG_ICON_TYPE_PUSH_AND_WAIT);
            entryMark(slot.m_objIcon.Object.Position + m_objAnchor.LocalScale.X * MarkOffset, () => IsCooking && slot.IsWaiting);
        }
    }

    void CheckScorchIngred()
    {
        foreach (var slot in Slots)
        {
            if (slot.m_objIngred is not { } food) continue;
            if (food.IsScorchState() || food.GetScorchPoint() < MG003_Saute_Ingred.c_fScorchLimit) continue;

            food.SetForceScorch();
            // The meters were already set in this frame. If this was the last good food, cooking
            // stops now and Play would not come back to show it as burnt.
            CheckSautePoint();
            m_cmpPtSmoke.SetPreScorch();
        }
    }

    void CheckEndIconExpand()
    {
        // Lets the animation and the hearts come only once.
        if (m_bEndIconExpand) return;

        if (Grade != MINIGAMESCORE.BAD_ZERO) m_objEndIcon.SetType(_MG_ICON_TYPE_PUSH_TO_CLOSE);
        if (Done < Goal || HasContainersLeft) return;

        m_bEndIconExpand = true;
        m_objEndIcon.SetIntoIconExpandEnable(true);
        m_DekitayoTask.SetInAnim();
        if (IsToldToFinish) eff_PT_ox.SpreadHearts(m_resPtEffectOK, m_objMainParent);
    }

    void CheckSmokeChanger()
    {
        // Empty slots don't count as good food: if the only ingredient in the pan burns, the dish
        // is lost even though others are still waiting. Without the test for 0 an empty pan would
        // count as burnt.
        if (m_iIntoNum == 0 || Array.Exists(Slots, slot => slot.m_objIngred is { IsBurnt: false })) return;

        m_bSmokeChanged = true;
        m_cmpPtSmoke.SetScorch();
        keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
    }
}
