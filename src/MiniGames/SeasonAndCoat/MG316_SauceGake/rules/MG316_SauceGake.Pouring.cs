using static Kelu.MiniGames.MG316.MG316_COMMAND_TYPE;
using static Kelu.MiniGames.MG316.MG316_MOVE_;

namespace Kelu.MiniGames.MG316;

// A bottle or both are pressed, held and let go.
sealed partial class MG316_SauceGake
{
    const float DOUBLE_TOUCH_CHECK_CNT = 6, INGRED_CHANGE_WAIT_CNT = 60, COMMAND_GOOD_CNT = 5, COMMAND_OVER_CNT = 30;
    const float LATE_PRESS_CNT = 15, LATE_PAIR_CNT = 45;
    const SE SIBORI_SE = SE.SE_KIJI_NOBASU;

    /// <summary>The left one and the right one.</summary>
    readonly MG316_Bottle[] s_pModel = [new(MG316_INGRED_TYPE.L), new(MG316_INGRED_TYPE.R)];

    MG_RecoveryWipe? s_BichaTask;
    float s_WaitCnt, s_CommandCnt, s_DoubleTouchCnt;
    bool s_NGFlag, s_BothNGFlag;

    /// <summary>Where a side is pressed.</summary>
    public Vector3 PlaceOf(MG316_INGRED_TYPE side) => s_pModel[(int)side].Middle;

    IEnumerable<MG316_Bottle> Pressed => s_pModel.Where(static bottle => bottle.IsPressed);

    void AwaitPress()
    {
        if (Front.s_CommandType == BOTH ? ArePressed() : IsPressed())
        {
            if (Pressed.Any(bottle => !Front.CheckCommandOKPoint(bottle.Side))) TipOver(Pressed.First());
            else StartPouring();
            return;
        }

        if (s_MoveFlag != START_TOUCH_COMMAND || s_ClearNum == 0) return;
        if ((s_WaitCnt += qzSysDef.qzCOUNT_UP()) < INGRED_CHANGE_WAIT_CNT) return;
        if (Front.s_CommandType != NONE) task_ChallengeCombo.ResetComboNum();
        SetIngredChange();
    }

    /// <summary>
    /// The right one may be held early, but not both to be sure. A wrong one that is still held was meant for the dish before.
    /// </summary>
    bool IsPressed()
    {
        foreach (var bottle in s_pModel)
        {
            if (!Front.CheckCommandOKPoint(bottle.Side) && MayBeLate(bottle)) continue;
            bool mayBeHeld = Front.CheckCommandOKPoint(bottle.Side) && qzInput.GetTpDatUse() < 2;
            if (!(mayBeHeld ? qzCommon.chkTPcellHeld(bottle.Model) : qzCommon.chkTPcellJust(bottle.Model))) continue;
            bottle.Press(qzInput.GetTpDat());
            return true;
        }

        return false;
    }

    /// <summary>Both may be held early, or the second finger come a little later. Without it the dish is spoilt.</summary>
    bool ArePressed()
    {
        bool hasBegun = Array.Exists(s_pModel, static bottle => bottle.IsPressed)
            || Array.TrueForAll(s_pModel, bottle => Finger(bottle, isNew: false).m_bTouchOn);
        foreach (var bottle in s_pModel)
        {
            if (bottle.IsPressed || (!hasBegun && MayBeLate(bottle))) continue;
            var touch = Finger(bottle, isNew: !hasBegun);
            if (touch.m_bTouchOn) bottle.Press(touch);
        }

        if (Array.TrueForAll(s_pModel, static bottle => bottle.IsPressed)) return true;
        if (!hasBegun || (s_DoubleTouchCnt += qzSysDef.qzCOUNT_UP()) < DOUBLE_TOUCH_CHECK_CNT) return false;
        return s_NGFlag = s_BothNGFlag = true;
    }

    /// <summary>
    /// Whoever presses it as soon as a dish is there may have meant the one that has just left without it. How to press both had to
    /// be read first.
    /// </summary>
    bool MayBeLate(MG316_Bottle bottle) =>
        _missed?.CheckCommandOKPoint(bottle.Side) == true
        && s_ScoreCnt <= (_missed.s_CommandType == BOTH ? LATE_PAIR_CNT : LATE_PRESS_CNT);

    TPData Finger(MG316_Bottle bottle, bool isNew) =>
        qzInput.GetTouchFinger_All(bottle.Model, p_Camera, bPauseUseOn: false, bJust: isNew);

    void StartPouring()
    {
        foreach (var bottle in Pressed)
        {
            Front.SetStartAnim(bottle.Side);
            bottle.Squeeze();
        }

        SoundManager.playLoopSE(SIBORI_SE);
        s_MoveFlag = MOVE_TOUCH_COMMAND;
    }

    void Pour()
    {
        // A click is enough: the sauce runs on.
        if (Pressed.All(static bottle => bottle.IsLetGo()) && s_CommandCnt >= COMMAND_GOOD_CNT)
        {
            Finish();
            return;
        }

        s_CommandCnt += qzSysDef.qzCOUNT_UP();
        float ratio = Math.Min(s_CommandCnt / COMMAND_GOOD_CNT, 1);
        foreach (var bottle in Pressed)
        {
            Front.SetAnimRatio(bottle.Side, ratio);
            Front.Swell(bottle.Side, Maths.InverseLerp(COMMAND_GOOD_CNT, COMMAND_OVER_CNT, s_CommandCnt));
            bottle.MoveAhead(ratio);
        }

        if (s_CommandCnt < COMMAND_OVER_CNT) return;
        foreach (var bottle in Pressed) Front.SetOutAnim(bottle.Side);
        SoundManager.stopSE(SIBORI_SE);
        Spoil(Tip.Much);
    }

    void Finish()
    {
        s_Cnt = 0;
        foreach (var bottle in s_pModel) bottle.Relax();
        SoundManager.stopSE(SIBORI_SE);
        if (!s_BothNGFlag)
        {
            Clear();
            return;
        }

        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(Front.p_TopPosObj), eff_Gusha.UntilTakenAway);
        s_MoveFlag = END_WAIT;
    }

    void TipOver(MG316_Bottle bottle)
    {
        bottle.Squeeze();
        bottle.TipOver();
        SoundManager.playSE(SE.SE_GOCHISOU_EAT);
        Spoil(Tip.Wrong);
    }

    void Spoil(Tip tip)
    {
        Caption.Say(tip);
        s_NGFlag = true;
        var splat = Pressed.Count() == 2 ? _kit.BICHA_TYPE_BOTH
            : Pressed.First().Side == MG316_INGRED_TYPE.L ? _kit.BICHA_TYPE_L : _kit.BICHA_TYPE_R;
        var place = qzModel_Matrix.Get_ScreenTranse(Front.Object);
        s_BichaTask = MG_RecoveryWipe.SetTask(p_Camera, Object, MG_RecoveryWipe.Load(splat)!);
        s_BichaTask.SetGushaEffectData(p_GushaData);
        s_BichaTask.SetGushaEffectPos(place);
        s_BichaTask.SetStartPos(place.X, place.Y);
        task_ChallengeCombo.ResetComboNum();
        s_MoveFlag = RECOVERY_ANIM;
    }
}
