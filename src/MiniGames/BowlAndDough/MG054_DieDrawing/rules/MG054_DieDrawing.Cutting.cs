using static Kelu.MiniGames.MG054.MG054_MOVE;

namespace Kelu.MiniGames.MG054;

enum MG054_MOVE { PUSH, PUSH_CHECK, PUSH_NG_ANIM, PRE_SHAKE, SHAKE, UP_KATA_ANIM, END_WAIT, END }

// Stamping, shaking and lifting. Places are those on the cloth.
sealed partial class MG054_DieDrawing
{
    public const float DIE_DRAWING_UP_KATA_ANIM_CNT = 20, DIE_DRAWING_END_WAIT_CNT = 60, P_Y_DIE_DRAWING_NUKI = 1.2f;

    const int DIE_SHAKE_MAX = 5;
    const float DIE_NG_ANIM_CNT = 60, DIE_DRAWING_CAMERA_CNT = 10;
    const float P_Y_DIE_DRAWING_NAIN = 1.2f, P_Y_DIE_DRAWING_KATA = 1, P_Y_DIE_KATA_OUT = 20;
    const float DIV_X_DIE_DRAWING_SHAKE = 0.25f, DIE_DRAWING_SHAKE_ANGLE = 5, DIE_DRAWING_YAJI_ROT = 90;

    /// <summary>How far the touch must go sideways in a sixtieth of a second, in design units.</summary>
    const float ShakeSpeed = 10;

    /// <summary>As a share of its diameter, how far from its middle the cutter can be held.</summary>
    const float MouldReach = 0.75f;

    /// <summary>So long one may hold the cutter without a shake, in frames, before being told to be quicker.</summary>
    const float Patience = 75;

    SceneObject _mould = null!, _shape = null!;

    /// <summary>Out of sight, with the shapes that are won, in two rows of four.</summary>
    SceneObject _tray = null!;

    FadingModel _mouldFade = null!;
    MG054_DieDrawing_HoleCheck? _probe;
    MG054_MOVE s_MoveFlag;
    Tip _stampTip = Tip.Stamp;
    bool _isHeld;
    float s_Cnt, s_PreX, _idleFrames;
    int s_ShakeCnt, s_GoodHoleNum;

    /// <summary>Where the cutter has come down.</summary>
    Vector3 _landing;

    /// <summary>Shapes won.</summary>
    public override int Done => s_GoodHoleNum;

    protected override int Goal => DIE_DRAWING_PLAY_MAX;

    /// <summary>Also while the last shape rises, which is counted at the top.</summary>
    protected override bool IsBusy => s_MoveFlag is not (PUSH or SHAKE or END) || MG_Count.getMgCntNow() < s_GoodHoleNum;

    protected override bool IsOver => s_MoveFlag == END;

    /// <summary>The cutter while it sticks in the dough, or null.</summary>
    public SceneObject? StuckMould => s_MoveFlag == SHAKE ? _mould : null;

    float TraySpacing => 1.15f * s_GameData.p_ItemDiv;

    public bool IsAwaitingStamp => s_MoveFlag == PUSH;

    public Tip? Advice => s_MoveFlag switch
    {
        PUSH => _stampTip,
        PUSH_NG_ANIM => Tip.Torn,
        SHAKE => _idleFrames > Patience ? Tip.Faster : Tip.Shake,
        _ => null,
    };

    protected override void Play() => s_MoveFlag = s_MoveFlag switch
    {
        PUSH => AwaitStamp(),
        PUSH_CHECK when _probe!.CheckHitCheckTiming() => Check(),
        PUSH_NG_ANIM when Counted(DIE_DRAWING_CAMERA_CNT + DIE_NG_ANIM_CNT) => GoOn(),
        PRE_SHAKE => PreShake(),
        SHAKE => Shake(),
        UP_KATA_ANIM => Lift(),
        END_WAIT when Counted(DIE_DRAWING_END_WAIT_CNT + DIE_DRAWING_UP_KATA_ANIM_CNT) => END,
        _ => s_MoveFlag,
    };

    /// <summary>Counts up to a number of frames, and stays there.</summary>
    bool Counted(float frames) => (s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames)) >= frames;

    MG054_MOVE AwaitStamp()
    {
        if (_holes.Count >= DIE_DRAWING_HOLE_MAX) return END;
        if (!qzCommon.chkTPcellJust_Camera(_sheet, p_Camera)) return PUSH;

        var touch = qzInput.GetTpDatJust();
        var level = s_ClothObj.PointToWorld(P_Y_DIE_DRAWING_KATA * Vector3.UnitY);
        var hit = qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.Point.X, touch.Point.Y, level).m_vec3HitPosition;
        _landing = SparingTheRest(OntoSheet(s_ClothObj.PointFromWorld(hit))).WithY(P_Y_DIE_DRAWING_KATA);
        _probe = MG054_DieDrawing_HoleCheck.SetInit(s_GameData.p_ColliderData, s_ClothObj, _landing.WithY(0));
        return PUSH_CHECK;
    }

    MG054_MOVE Check()
    {
        bool isTorn = _probe!.CheckOtherHit();
        _probe.Object.Destroy();
        if (!HasRoom(_landing))
        {
            _stampTip = Tip.NoRoom;
            SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
            return PUSH;
        }

        _stampTip = Tip.Stamp;
        SoundManager.playSE(SE.SE_PAN_KIJI_TATAKITSUKERU);
        PutMould(_landing, tilt: 0);
        _mould.Active = _shape.Active = true;
        _mouldFade.Alpha = 1;
        task_Bofun.Entry_RelativeFrame(
            Object, _mould, new(1.12f, 0.8f, 1.12f), new(0.96f, 1.1f, 0.96f), 4, SE.SE_NONE, 1, true);
        effPT_Smoke_EX.Entry(p_FallSetSmokeParticle, s_ClothObj, eEFF_SMOKE_TYPE._12_00, eEFF_SMOKE_APP_COLOR._DEF,
            eEFF_SMOKE_APP_PAT._NORMAL, _landing.WithY(P_Y_DIE_DRAWING_NAIN));
        SetHole();
        s_Cnt = 0;
        if (!isTorn) return PRE_SHAKE;

        eff_PT_ox.EntryEff_Heart(p_XParticle, qzModel_Matrix.Get_ScreenTranse(_mould));
        return PUSH_NG_ANIM;
    }

    void SetHole()
    {
        _holes.Add(_landing);
        var hole = s_GameData.p_HoleData.Copy(s_ClothObj).At(_landing.WithY(0));
        s_GameData.p_ColliderData.Copy(hole).At(0, 0, 0).Name = MG054_DieDrawing_HoleCheck.HoleName;
    }

    /// <summary>Puts the cutter down, with the shape in it.</summary>
    void PutMould(Vector3 place, float tilt)
    {
        _mould.At(place).Turned(0, 0, tilt);
        _shape.At(place.WithY(P_Y_DIE_DRAWING_NUKI));
    }

    /// <summary>Who has left no room for another shape is done, with those that are won.</summary>
    MG054_MOVE GoOn()
    {
        s_Cnt = 0;
        _mould.Active = _shape.Active = false;
        _hand.Next = s_GoodHoleNum < DIE_DRAWING_PLAY_MAX ? FreePlace() : null;
        return _hand.Next == null ? END_WAIT : PUSH;
    }

    MG054_MOVE PreShake()
    {
        _isHeld = false;
        _idleFrames = 0;
        _shakeArrow.Line360_MdlPos_3D(_mould, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE, new(0, DIE_DRAWING_YAJI_ROT, 0));
        return SHAKE;
    }

    MG054_MOVE Shake()
    {
        float place = qzInput.GetTpDat().Point.X;
        bool wasHeld = _isHeld;
        _isHeld = qzCommon.chkTPcell_Camera(_mould, p_Camera);
        _idleFrames = Math.Clamp(_idleFrames + (_isHeld ? 1 : -1) * qzSysDef.qzCOUNT_UP(), 0, 2 * Patience);
        if (!_isHeld) return SHAKE;

        // Frames differ in length, and the same swing must count in all of them.
        float way = place - s_PreX, least = ShakeSpeed * qzSysDef.qzCOUNT_UP();
        s_PreX = place;
        float offset = _mould.LocalPosition.X - _landing.X;
        if (!wasHeld) return SHAKE;
        if (offset >= 0 && way > least) return ShakeTo(-1);
        return offset <= 0 && way < -least ? ShakeTo(1) : SHAKE;
    }

    /// <param name="side">The player sees x run to the left.</param>
    MG054_MOVE ShakeTo(int side)
    {
        _idleFrames = 0;
        PutMould(_landing + side * DIV_X_DIE_DRAWING_SHAKE * Vector3.UnitX, -side * DIE_DRAWING_SHAKE_ANGLE);
        float way = (side < 0 ? 315 : 135) + Chance.Range(0f, 90f);
        eff_EF_Shock_04.SetInit(
            p_ShockEffect, m_objMainParent2D, qzModel_Matrix.Get_ScreenTranse(_mould).WithZ(defineApl.Z_EFF), way);
        if (++s_ShakeCnt < DIE_SHAKE_MAX)
        {
            SoundManager.playSE(SE.SE_ONIGIRI_NIGIRU);
            return SHAKE;
        }

        (s_ShakeCnt, s_Cnt) = (0, 0);
        SoundManager.playSE(SE.SE_WD1_MG052_KUTTSUKERU);
        PutMould(_landing, tilt: 0);
        return UP_KATA_ANIM;
    }

    MG054_MOVE Lift()
    {
        bool isOver = Counted(DIE_DRAWING_UP_KATA_ANIM_CNT);
        float share = s_Cnt / DIE_DRAWING_UP_KATA_ANIM_CNT;
        _mouldFade.Alpha = 1 - share;
        _mould.LocalPosition = _landing.WithY(float.Lerp(P_Y_DIE_DRAWING_KATA, P_Y_DIE_KATA_OUT, share));
        if (!isOver) return UP_KATA_ANIM;

        var (row, column) = Math.DivRem(s_GoodHoleNum++, 4);
        s_GameData.p_IngredData.Copy(_tray)
            .At(new Vector3(1.5f - column, 0, row - 0.5f) * TraySpacing + LinedTray.Floor * Vector3.UnitY);
        MG054_DieDrawing_OutIngred.SetInit(s_GameData.p_IngredData, s_ClothObj, _landing, p_KiraParticle);
        return GoOn();
    }
}
