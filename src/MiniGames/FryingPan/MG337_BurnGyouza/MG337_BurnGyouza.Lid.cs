using static Kelu.Game._ePPT_SMOKE_00_STRENGTH_DEF;
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG337.MG337_MOVE;

namespace Kelu.MiniGames.MG337;

// From the starch water to the end: the dumplings steam under the lid, and only that tells how far they are.
sealed partial class MG337_BurnGyouza
{
    /// <summary>Who traces the lid's arrow a little short has still swiped.</summary>
    const float LidArrowStretch = 1.2f;

    float s_BurnCnt, s_FutaCnt, s_StartY;
    bool _isClear;
    SceneObject? _water;
    [NullIfNeverSet]
    SceneObject _lid = null!;
    func_SaveAnimID? _cooked;
    MG_InIngredAnim s_InIngredTask = null!;
    MG027_Steam_FutaAnim? s_FutaAnimTask;

    public bool IsDone => _cooked != null;

    public bool IsBurnt { get; private set; }

    /// <summary>How long the dumplings have fried, from 0 to 1 when they are done.</summary>
    public float Cooked => MathF.Min(s_BurnCnt / BURN_GYOUZA_BURN_OK_CNT, 1);

    static float BurnFrames => BURN_GYOUZA_BURN_OK_NG_CNT_DIV[(int)keluGameInfo.GET_MG_RANK()];

    MG337_MOVE BringWater()
    {
        s_ItemMove!.Release();
        s_InIngredTask = MG_InIngredAnim.Entry(
            MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_in_42_00_Katakuriko), StarchWaterPlace)!;
        s_InIngredTask.SetParent(Object);
        s_InIngredTask.Set_ParticleSortingLayer();
        s_InIngredTask.FallFrames = BURN_GYOUZA_KATAKURIKO_IN_START_CNT;
        s_InIngredTask.Set_AnimStart(false);
        s_InIngredTask.Object.Add(new SphereCollider { Center = new(0, 2, 0), Radius = 6, IsTrigger = true });
        return IN_INGRED_COMMAND;
    }

    MG337_MOVE OfferWater()
    {
        if (s_CommandTask == null && s_InIngredTask.IsEnd_MoveIn())
        {
            AskForSwipe(s_InIngredTask.Get_Object(), BURN_GYOUZA_WATER_COMMAND_R);
            s_CommandTask!.AcceptStraight();
        }

        if (!IsSwiped()) return IN_INGRED_COMMAND;

        s_Cnt = 0;
        s_InIngredTask.Set_AnimStart(true);
        MG_IngredName.SetIngredName_RecpeTbl();
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        return IN_INGRED_ANIM;
    }

    MG337_MOVE FollowPour()
    {
        if (s_InIngredTask.Get_InAnimStart() && _water == null && HasPassed(BURN_GYOUZA_KATAKURIKO_IN_START_CNT))
        {
            _water = s_InIngredTask.Spread(s_KatakuriData.Copy(_center).At(0, 0, 0));
            SoundManager.playSE(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        }

        if (!s_InIngredTask.IsEndProc()) return IN_INGRED_ANIM;
        s_InIngredTask.Release();
        var abovePan = Object.AddChild("Above pan", Object.PointFromWorld(_center.Position));
        _lid = Tool_Common.Load(eRES_TOOL_COMMON.tool_frypan_00_01)!
            .Copy(abovePan).At(0, P_Y_BURN_GYOUZA_FUTA_START, 0).AsMover();
        qzModel_Colider.SetActiveAll(_lid, true);
        qzMoveCamera.Entry_Kill(MainCamera, FUTA_CAMERA_DATA, BURN_GYOUZA_FUTA_FIRST_IN_ANIM_CNT);
        s_Cnt = 0;
        return FUTA_FIRST_IN_ANIM;
    }

    MG337_MOVE FollowClosing()
    {
        switch (s_MoveFlag)
        {
            case FUTA_FIRST_IN_ANIM
                when HasLidMoved(P_Y_BURN_GYOUZA_FUTA_START, P_Y_BURN_GYOUZA_FUTA_COMMAND, BURN_GYOUZA_FUTA_FIRST_IN_ANIM_CNT):
                AskForSwipe(_lid, CloseDirection);
                _swipeArrow.CellLineScale_Per(1, 1, LidArrowStretch);
                return FUTA_IN_COMMAND;
            case FUTA_IN_COMMAND when IsSwiped():
                SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
                qzMoveCamera.Entry_Kill(MainCamera, BURN_CAMERA_DATA, BURN_GYOUZA_FUTA_IN_ANIM_CNT);
                return FUTA_IN_ANIM;
            case FUTA_IN_ANIM when HasLidMoved(P_Y_BURN_GYOUZA_FUTA_COMMAND, P_Y_BURN_GYOUZA_ITEM, BURN_GYOUZA_FUTA_IN_ANIM_CNT):
                return LetSteam();
            default:
                return s_MoveFlag;
        }
    }

    MG337_MOVE LetSteam()
    {
        SoundManager.playSE(LidSound);
        if (s_FutaAnimTask == null)
        {
            s_FutaAnimTask = MG027_Steam_FutaAnim.AddComp(_lid);
            s_FutaAnimTask.SetSE(LidSound);
        }

        s_CommandTask = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, _lid, OpenDirection, StartJustTouchFlag: true);
        if (!HasThumbsUp) GuideOpening();
        return FUTA_OUT_COMMAND;
    }

    void GuideOpening()
    {
        _swipeArrow.Line360_MdlPos_3D(tool_frypan_00_01.GetComponentSub(_lid)!.GetTopPosObj(),
            MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, new(0, 180, 0));
        _swipeArrow.CellLineScale_Per(1, 1, LidArrowStretch);
        if (!HasThumbsUp) _swipeArrow.setIcon_3D(P_X_2D_QUES_YAJI, DIV_Y_QUES_YAJI, 0, 0);
        s_CommandTask!.qzPassLineCommandYaji(_swipeArrow);
    }

    MG337_MOVE FollowOpening() => s_MoveFlag switch
    {
        FUTA_OUT_COMMAND when IsSwiped() => TakeLidOff(),
        FUTA_OUT_COMMAND => Cook(),
        FUTA_OUT_ANIM => FollowLid(),
        FUTA_OUT_FAST_WAIT when HasPassed(BURN_GYOUZA_FUTA_OUT_FAST_WAIT_CNT) => FUTA_OUT_RETURN,
        FUTA_OUT_RETURN when HasLidMoved(s_StartY, P_Y_BURN_GYOUZA_ITEM, BURN_GYOUZA_FUTA_OUT_RETURN_CNT) => LetSteam(),
        _ => s_MoveFlag,
    };

    MG337_MOVE Cook()
    {
        if (!IsDone) Rattle();
        s_BurnCnt += qzSysDef.qzCOUNT_UP();
        float late = s_BurnCnt - BURN_GYOUZA_BURN_OK_CNT;
        if (late >= 0 && !IsDone) Finish();
        if (late >= BurnFrames) return Burn();

        float black = MathF.Min(late / (0.5f * BurnFrames), 1);
        SetSmoke(white: 1 - black, black);
        return FUTA_OUT_COMMAND;
    }

    void Rattle()
    {
        const float Cycle = FUTA_ANIM_INTERVAL_CNT + FUTA_ONE_ANIM_CNT * FUTA_HOP_NUM;
        s_FutaCnt += qzSysDef.qzCOUNT_UP();
        if (s_FutaCnt < Cycle) return;
        s_FutaCnt -= Cycle;
        s_FutaAnimTask!.SetHopAnim(FUTA_ONE_ANIM_CNT, FUTA_MOVE_VEC, FUTA_HOP_NUM, false);
    }

    void Finish()
    {
        _cooked = p_GoodIngredData.Copy(_center).At(0, 0, 0).Get<func_SaveAnimID>()!;
        qzModelAnim_Mecanim.SetStop(_cooked.GetModelAnimator());
        _water?.Destroy();
        foreach (var dumpling in _dumplings) dumpling.Release();
        SetSmoke(white: 1, black: 0, _MIDDLE);
        SoundManager.stopSE(FryingSound);
        SoundManager.playLoopSE(DoneSound);
        if (HasThumbsUp) GuideOpening();
        else _swipeArrow.ReleaseIcon();
        s_FutaAnimTask!.SetHopAnim(GOOD_FUTA_ONE_ANIM_CNT, GOOD_FUTA_MOVE_VEC, -1, false);
        s_FutaAnimTask.SetRollZMax(GOOD_FUTA_ONE_ROLL_ANIM_CNT, GOOD_FUTA_ANGLE);
        s_DekitayoTask.SetInAnim();
    }

    MG337_MOVE Burn()
    {
        IsBurnt = true;
        keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        s_Cnt = 0;
        ReleaseSwipe();
        _swipeArrow.Change(INST_OUT);
        s_DekitayoTask.SetOutAnim();
        qzModelAnim_Mecanim.ChangeAnim_NormalizeTime(_cooked!.GetModelAnimator(), _cooked.GetModelAnimID(0), 0, 0, 1);
        ReleaseRattle();
        SetSmoke(white: 0, black: 1, _MAXIMUM);
        p_KogeSmokeData.Copy(_center).At(0, 0, 0);
        SoundManager.playSE(SE.SE_HANABI_BAKUHATSU);
        return FUTA_OUT_ANIM;
    }

    MG337_MOVE TakeLidOff()
    {
        s_FutaAnimTask!.SetStop();
        SoundManager.playSE(SE.SE_WD1_KYOTSU_HALF_CUT);
        s_DekitayoTask.SetOutAnim();
        if (IsDone)
        {
            SetSmoke(white: 1, black: 0);
            // What is left of the warning would look like burnt dumplings.
            s_SmokeTask.m_ptSmoke[(int)_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_BLACK].Active = false;
            ReleaseRattle();
        }

        return FUTA_OUT_ANIM;
    }

    MG337_MOVE FollowLid()
    {
        float height = IsBurnt ? P_Y_BURN_GYOUZA_FUTA_NG_OUT : P_Y_BURN_GYOUZA_FUTA_START;
        bool isOff = HasLidMoved(P_Y_BURN_GYOUZA_ITEM, height, BURN_GYOUZA_FUTA_OUT_ANIM_CNT);
        if (!IsDone && (isOff || s_Cnt >= BURN_GYOUZA_FUTA_OUT_FAST_STOP_CNT)) return LookTooEarly();
        if (IsBurnt) _lid.LocalAngles += new Vector3(0, 0, BURN_GYOUZA_FUTA_NG_OUT_ROLL_SPD * qzSysDef.qzCOUNT_UP());
        if (!isOff) return FUTA_OUT_ANIM;

        _lid.Active = false;
        if (IsBurnt) return END_WAIT;
        _isClear = true;
        var seen = qzModel_Matrix.Get_ScreenTranse(_center);
        eff_PT_CircleKira.Entry(p_KiraParticle, seen.X, seen.Y + DIV_Y_2D_KIRA,
            DIV_2D_DROP_MODEL_EFFECT_HEIGHT, DIV_2D_DROP_MODEL_EFFECT_WIDTH);
        return END_WAIT;
    }

    MG337_MOVE LookTooEarly()
    {
        _GameMainCommon.SetBouns(eMG_BONUS_PIC_TYPE._HAYAI, eMG_BONUS_MODE._MODEL_ANIM_ONLY);
        SoundManager.playSE(SE.SE_JYOUCHU_BATSU_HYOUJI);
        (s_StartY, s_Cnt) = (_lid.LocalPosition.Y, 0);
        return FUTA_OUT_FAST_WAIT;
    }

    /// <summary>Moves the lid evenly up or down; true when it has arrived.</summary>
    bool HasLidMoved(float from, float to, float frames)
    {
        s_Cnt = MathF.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        float share = s_Cnt / frames;
        _lid.LocalPosition = _lid.LocalPosition.WithY(from + (to - from) * share);
        if (share < 1) return false;
        s_Cnt = 0;
        return true;
    }

    void AskForSwipe(SceneObject from, float direction)
    {
        s_CommandTask = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, from, direction, StartJustTouchFlag: false);
        s_CommandTask.qzSetLineCommandYaji(_swipeArrow);
    }

    void ReleaseRattle()
    {
        s_FutaAnimTask?.Release();
        s_FutaAnimTask = null;
    }
}
