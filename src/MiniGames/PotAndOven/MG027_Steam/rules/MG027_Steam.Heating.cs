/*
 * Runs the stove from the first click to the food being done, burnt or looked at too early.
 * WaitForHeat lights it, ChangeSwitch swaps the icon, and Heat then counts until a click or until
 * the food burns. A click goes to TurnOff, which either moves on to the lid or, before
 * s_ChangeFlag is set, leads through LookTooEarly and HeatAgain back to WaitForHeat. Burn ends in
 * BlowLidOff, which ends the game. The lid's animation lives from one heating to the next, so
 * CalmLid and HeatAgain have to alternate.
 */
using static Kelu.Game._ePPT_SMOKE_00_STRENGTH_DEF;
using static Kelu.Game.eRES_MG_ICON_MODEL_PROP;
using static Kelu.MiniGames.MG027.MG027_MOVE_;

namespace Kelu.MiniGames.MG027;

// The switch, the lid that tells how far the food is, and what happens when it is opened too early or too late.
sealed partial class MG027_Steam
{
    const float SwitchScale = 1.75f, SwitchReach = 80, MarkDepth = -31;

    static readonly Vector3 MarkAngles = new(90, 0, -180);

    /// <summary>The hand comes from below and points at the foot of the switch, so that its sign stays in sight.</summary>
    static readonly Vector3 MarkOffset = new(12, -26, 0);

    /// <summary>
    /// The first is the heating time so far. It is not reset after a look that came too early, so
    /// the food goes on from where it was. The second is the time since the last rattle of the lid.
    /// </summary>
    float s_SteamCnt, s_FutaCnt;
    /// <summary>
    /// The first flag says that the food is done. The last one is set after an early look and makes
    /// the stove light again without a click.
    /// </summary>
    bool s_ChangeFlag, s_SwitchStartFlag, s_SwitchEndFlag, s_KogeFlag, s_AutoSwtichFlag;
    task_DekitayoIconAnim s_DekitayoTask = null!;
    readonly List<SceneObject> _jets = [];
    SceneObject _flyingLid = null!;
    Vector3 _lidStart;

    /// <summary>What the player clicks to heat, and to stop.</summary>
    public MG_Icon? Switch { get; private set; }

    /// <summary>How strongly it boils, from 0 to 1.</summary>
    public float Boil => s_MoveFlag is not (SWITCH_ON_ANIM or COMMAND_SWITCH_OFF) ? 0 : s_ChangeFlag ? 1 : 0.4f;

    public bool HasBurnt => s_KogeFlag;

    static float BurnFrames => STEAM_NG_CNT[(int)keluGameInfo.GET_MG_RANK()];

    void SetSwitch()
    {
        MakeSwitch(MG_info_02_01);
        // Drops the camera move that began when the lid had landed.
        ReleaseCamera();
        PointAtSwitch();
        s_DekitayoTask = task_DekitayoIconAnim.SetInit(task_DekitayoIconAnim.Load(), m_objMainParent2D, 0, 0, 0);
    }

    void MakeSwitch(eRES_MG_ICON_MODEL_PROP in_SwitchIcon)
    {
        var template = MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_UpperIcon_01);
        Switch = MG_Icon.GetComponentSub(MG_Icon.Entry(template, m_objMainParent2D, MG_Icon.EndSwitchPlace));
        Switch.ChangeBaseIcon(MG_Icon.LoadMGIconModel(in_SwitchIcon));
        Switch.SetIntoIconScale(SwitchScale, SwitchScale);
        Switch.SetColliderSize(SwitchReach, SwitchReach);
        Switch.SetType(_MG_ICON_TYPE_DEF._MG_ICON_TYPE_ONLY_PUSH);
        Switch.SetJustTouch();
    }

    /// <summary>The hand pales while a click would be too early.</summary>
    void PointAtSwitch()
    {
        const MG_LINE_PAT_NO Pattern = MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH;
        var place = MG_Icon.EndSwitchPlace + MarkOffset;
        // One hand serves both switch steps, since its conditions read the current step; replacing
        // the icon needs no new hand.
        var mark = MG_Line.EntryWithObject(Object, MG_Line.Load(Pattern), eSYS_LAYER_DEF.eL_2D_COM)
            .When(() => s_MoveFlag is COMMAND_SWITCH_ON or COMMAND_SWITCH_OFF)
            .PaleWhen(() => s_MoveFlag == COMMAND_SWITCH_OFF && !s_ChangeFlag);
        mark.LineZ(place.X, place.Y, MarkDepth, Pattern);
        mark.Rot(MarkAngles, eMATH_PLANE_DEF.eMATH_PLANE_XZ);
        mark.mdl.Get<TapGuide>()!.ComesFromBelow = true;
    }

    MG027_MOVE_ WaitForHeat()
    {
        if (!s_AutoSwtichFlag && !Switch!.pCheckIntoIcon()) return COMMAND_SWITCH_ON;

        // Starts the cycle as if a rattle had just ended, so the first one comes after
        // FUTA_ANIM_INTERVAL_CNT.
        s_FutaCnt = FUTA_ONE_ANIM_CNT * FUTA_HOP_NUM;
        SoundManager.playSEone(SE.SE_KYOTSU_RANGE_SWITCH);
        SoundManager.playLoopSE(SimmerSound);
        SetStove(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_HIGH);
        SetSmoke(white: 1, black: 0, _MIN);
        // HeatAgain has already put up the icon for stopping, so there is nothing to close or swap
        // and ChangeSwitch is skipped.
        if (s_AutoSwtichFlag) return Begin(COMMAND_SWITCH_OFF);

        Switch!.CloseIntoIcon();
        return Begin(SWITCH_ON_ANIM);
    }

    MG027_MOVE_ ChangeSwitch()
    {
        // The lid may rattle while the icon closes, but s_SteamCnt does not grow before Heat.
        NormalFutaAnim();
        if (!Switch!.IsCloseIntoIconEnd()) return SWITCH_ON_ANIM;
        s_SwitchStartFlag = true;
        Switch.Release();
        MakeSwitch(MG_info_02_00);
        return Begin(COMMAND_SWITCH_OFF);
    }

    MG027_MOVE_ Heat()
    {
        // The click is read before the time is counted, so one in the very frame in which the food
        // would burn still saves it.
        if (Switch!.pCheckIntoIcon()) return TurnOff();

        s_SteamCnt += qzSysDef.qzCOUNT_UP();
        if (s_SteamCnt >= STEAM_CHANGE_CNT && !s_ChangeFlag) FinishFood();
        NormalFutaAnim();
        // The time allowed after the food is done is split in two, and late counts from its
        // middle. If BurnFrames were 120, the smoke would begin to darken 60 after that moment, be
        // 0.75 white and 0.25 black at 90, and the food would burn at 120.
        float half = BurnFrames / 2, late = s_SteamCnt - STEAM_CHANGE_CNT - half;
        if (late >= half && s_ChangeFlag) return Burn();
        if (late >= 0) SetSmoke(white: 1 - 0.5f * late / half, black: 0.5f * late / half);
        return COMMAND_SWITCH_OFF;
    }

    void FinishFood()
    {
        s_ChangeFlag = true;
        foreach (var piece in _pieces)
        {
            var animator = piece.Get<func_SaveAnimID>()!.GetModelAnimator();
            // The clips show raw food for their first second, so they are taken up at
            // GOOD_ANIM_FRAME, where the change begins.
            qzModelAnim_Mecanim.ChangeAnim_Second(animator, 0, 0, GOOD_ANIM_FRAME);
            qzModelAnim_Mecanim.SetResume(animator);
        }

        SetSmoke(white: 1, black: 0, _MIDDLE);
        SoundManager.stopSE(SimmerSound);
        SoundManager.playLoopSE(BoilSound);
        s_FutaAnimTask!.SetHopAnim(GOOD_FUTA_ONE_ANIM_CNT, GOOD_FUTA_MOVE_VEC, -1, false);
        s_FutaAnimTask.SetRollZMax(GoodRollDegrees, GoodRollFrames);
        if (_data.p_EXSmokeFlag)
        {
            _jets.Add(Jet(P_X_EX_SMOKE, EX_SMOKE_L_RZ));
            _jets.Add(Jet(-P_X_EX_SMOKE, EX_SMOKE_R_RZ));
        }

        s_DekitayoTask.SetInAnim();
    }

    SceneObject Jet(float x, float angle)
    {
        const eEFF_SMOKE_TYPE Kind = eEFF_SMOKE_TYPE._14_00;
        return effPT_Smoke_EX.Entry(effPT_Smoke_EX.Load(Kind), Object, Kind, eEFF_SMOKE_APP_COLOR._DEF,
            eEFF_SMOKE_APP_PAT._NORMAL, new(x, _data.p_EXSmokeY, 0), in_bAutoKill: false)!.Turned(0, 0, angle);
    }

    /// <summary>Rattles now and then, until the food is done.</summary>
    void NormalFutaAnim()
    {
        // From then on the hop set by FinishFood applies.
        if (s_ChangeFlag) return;
        const float Cycle = FUTA_ANIM_INTERVAL_CNT + FUTA_ONE_ANIM_CNT * FUTA_HOP_NUM;
        s_FutaCnt += qzSysDef.qzCOUNT_UP();
        if (s_FutaCnt < Cycle) return;
        // Subtracting keeps the overshoot, so the rhythm does not drift: with a cycle of 60, a
        // count of 61.5 goes on from 1.5.
        s_FutaCnt -= Cycle;
        s_FutaAnimTask!.SetHopAnim(FUTA_ONE_ANIM_CNT, FUTA_MOVE_VEC, FUTA_HOP_NUM, false);
    }

    MG027_MOVE_ TurnOff()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_RANGE_SWITCH);
        CalmLid();
        // The hop may have been stopped in mid-air, so the lid is put back on its place, and only
        // after its animation has been released.
        _lid.LocalPosition = Vector3.Zero;
        SetStove(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        SoundManager.stopSE(SimmerSound);
        SoundManager.stopSE(BoilSound);
        s_DekitayoTask.SetOutAnim();
        if (s_ChangeFlag)
        {
            Switch!.CloseIntoIcon();
            // From here on ResultSet gives at least NORMAL, whether or not the lid comes off in
            // time.
            s_SwitchEndFlag = true;
            SetSmoke(white: 1, black: 0);
            SoundManager.playLoopSE(SteamSound, END_SE_VOL);
            MoveCamera(_data.UP_CAMERA_DATA, PRE_FUTA_OPEN_CAMERA_MOVEL_CNT);
            return Begin(PRE_FUTA_OPEN_CAMERA_MOVE);
        }

        // The icon stays in view but cannot be pushed until HeatAgain replaces it.
        Switch!.SetType(_MG_ICON_TYPE_DEF._MG_ICON_TYPE_NOT_PUSH);
        _GameMainCommon.SetBouns(eMG_BONUS_PIC_TYPE._HAYAI, eMG_BONUS_MODE._MODEL_ANIM_ONLY);
        SoundManager.playSE(SE.SE_JYOUCHU_BATSU_HYOUJI);
        MoveCamera(_data.NEAR_CAMERA_DATA, NG_CAMERA_CNT);
        return Begin(FAST_NG_ANIM);
    }

    MG027_MOVE_ LookTooEarly()
    {
        if (s_Cnt < FAST_NG_ANIM_CNT) return FAST_NG_ANIM;
        MoveCamera(_data.BASE_CAMERA_DATA, NG_CAMERA_CNT);
        return Begin(FAST_NG_RETURN_ANIM);
    }

    MG027_MOVE_ HeatAgain()
    {
        // This step lasts as long as the camera move that LookTooEarly began, not a count of its
        // own.
        if (!_cameraMove!.Get_End()) return FAST_NG_RETURN_ANIM;
        // CalmLid released the old animation and cleared the field, which the next rattle needs
        // again.
        s_FutaAnimTask = MG027_Steam_FutaAnim.AddComp(_lid);
        Switch!.Release();
        MakeSwitch(MG_info_02_00);
        s_AutoSwtichFlag = true;
        return Begin(COMMAND_SWITCH_ON);
    }

    MG027_MOVE_ Burn()
    {
        // ResultSet reads this for the score, and the wine in the pan scorches by it.
        s_KogeFlag = true;
        _cloths?.SetOpenAnimAll();
        Switch!.CloseIntoIcon();
        CalmLid();
        SetSmoke(white: 0, black: 1, _MAXIMUM);
        SoundManager.playSE(SE.SE_HANABI_BAKUHATSU);
        _center.AddChild("Soot", new(0, _data.SmokeHeight - 2, 0)).AsMover().Add(Particles.Cough());
        foreach (var piece in _pieces) qzModel_Material.SetColor_AllRendersEx(piece, Palette.MeatBurnt);
        // A frying pan's lid brings its own centre to roll about; any other lid turns about
        // itself.
        _flyingLid = tool_frypan_00_01.GetComponentSub(_lid)?.SetRollCenterObj() ?? _lid;
        // BlowLidOff computes each position from this start instead of adding to the last one.
        _lidStart = _flyingLid.LocalPosition;
        MoveCamera(_data.NEAR_CAMERA_DATA, NG_CAMERA_CNT);
        s_DekitayoTask.SetOutAnim();
        return Begin(NG_ANIM);
    }

    MG027_MOVE_ BlowLidOff()
    {
        float share = s_Cnt / NG_ANIM_CNT;
        _flyingLid.LocalPosition = _lidStart + share * new Vector3(DIV_X_FUTA_FUTTOBI, DIV_Y_FUTA_FUTTOBI, 0);
        // The angle grows with the count itself and not with the share, so a longer flight also
        // means more turning.
        _flyingLid.LocalAngles = _flyingLid.LocalAngles with { Z = R_Z_FUTA_FUTTOBI * s_Cnt };
        if (share < 1) return NG_ANIM;
        ReleaseCamera();
        _flyingLid.Active = false;
        _GameMainCommon.GameEndInit();
        return NG_ANIM;
    }

    /// <summary>
    /// Needs a running lid animation, so it may be called only once per heating; TurnOff and Burn
    /// exclude each other.
    /// </summary>
    void CalmLid()
    {
        foreach (var jet in _jets) jet.Destroy();
        _jets.Clear();
        s_FutaAnimTask!.Release();
        s_FutaAnimTask = null;
    }

    /// <summary>
    /// Does nothing if the kitchen has no switch component.
    /// </summary>
    static void SetStove(_EFF_CONRO_POW_DEF power) => keluKitchen.Get_SwitchComponent()?.SetNowPowerDirect(power);
}
