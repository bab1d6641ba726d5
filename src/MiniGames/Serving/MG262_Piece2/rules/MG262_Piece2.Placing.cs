namespace Kelu.MiniGames.MG262;

enum Step
{
    Curtain, Falling, Landed, Settled, Preview, Serving, Pick, Drag, Placing, Placed, Presenting, Topping, Topped, Camera,
    Sparkle, End,
}

// Pieces come on the tray and are dragged onto their places.
sealed partial class MG262_Piece2
{
    const float ENTRY_TIME = 0.1f, EXIT_TIME = 0.1f, PUT_TIME = 0.1f, RETURN_TIME = 0.2f, END_TIME = 2, TopTime = 0.8f;
    const float OUT_POS_X = -60, FIRST_OUT_POS_X = -300, CameraFrames = 60, DropHeight = 9;
    const int WithGravy = 4;

    /// <summary>Who has moved a piece less, in design units, has only clicked it, and is to be told again to drag it.</summary>
    const float OnlyClicked = 40;

    Step s_sProc;
    float s_Cnt;
    bool _hasMissed;
    int m_Order;
    task_Bofun? p_Bofun;
    qzMoveCamera? m_pMoveCamera;

    /// <summary>From the finger to the middle of the piece, on the screen.</summary>
    Vector2 m_Offs;

    /// <summary>Where on the screen the piece was picked up.</summary>
    Vector2 _pickedUp;

    /// <summary>How many pieces are in their places.</summary>
    public override int Done => m_Order;

    protected override bool IsBusy => s_sProc is Step.Placing or Step.Placed or (>= Step.Topping and < Step.End);

    public bool CanPick => s_sProc == Step.Pick;

    public Tip? Advice => s_sProc switch
    {
        Step.Drag when IsCarried => Tip.Drop,
        Step.Serving or Step.Pick or Step.Drag or Step.Presenting => !_hasMissed ? Tip.Drag
            : s_ObjNo == 0 ? Tip.OtherPick : Tip.Missed,
        _ => null,
    };

    public SceneObject Served => s_Model.mdl[m_Orders[m_Order]];

    /// <summary>Where the piece that is served belongs.</summary>
    public SceneObject Target => s_Locator.pos[m_Orders[m_Order]];

    bool IsCarried => Vector2.Distance(Seen(Served), _pickedUp) > OnlyClicked;

    static Vector2 Finger => qzInput.GetTpDat().m_vec3Touch.XY;

    protected override void JustStart() => PointAtTarget();

    protected override void Play() => s_sProc = s_sProc switch
    {
        Step.Pick when qzCommon.chkTPcell(Served) => PickUp(),
        Step.Drag => DragOn(),
        Step.Placed when p_Bofun!.isEnd() => ServeNext(),
        Step.Presenting when p_Bofun?.isEnd() == true => AwaitPick(),
        Step.Topped when p_Bofun!.isEnd() => SettleCamera(),
        Step.Camera when m_pMoveCamera!.Get_End() => Sparkle(),
        Step.Sparkle when (s_Cnt += Time.Delta) >= END_TIME => Step.End,
        _ => s_sProc,
    };

    static void PutAside(SceneObject model, Vector3 place) => model.LocalPosition = place with { X = FIRST_OUT_POS_X };

    Vector2 Seen(SceneObject model) => SceneCameras.Main!.WorldToScreen(model.Position).XY;

    void BatEntry() => Tween.MoveToLocal(p_Bat, _tbl.BatPos, ENTRY_TIME, Ease.OutCirc);

    void BatExit() => Tween.MoveToLocal(p_Bat, new(X: OUT_POS_X), EXIT_TIME, Ease.OutCirc);

    void PicEntry(Step next) => Tween.MoveToLocal(Served, OnTray(Served), ENTRY_TIME, Ease.OutCirc).Then(() => s_sProc = next);

    /// <summary>Upon its floor, for what leans on other food in the dish reaches further down.</summary>
    Vector3 OnTray(SceneObject piece)
    {
        float lowest = piece.GetAllInTree<MeshRenderer>().Min(static part => part.Bounds.Min.Y) - piece.Position.Y;
        return _tbl.ObjPos + MathF.Max(0, _tbl.BatPos.Y + TrayFloor - _tbl.ObjPos.Y - lowest) * Vector3.UnitY;
    }

    void Pop(SceneObject model, float wide, float flat, float seconds)
    {
        p_Bofun = task_Bofun.Entry_Relative(
            model, model, new(wide, flat, wide), new(0.8f, wide, flat), seconds, SE.KELU4_MGCOM_BOYON, 1, bKill: false);
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
    }

    void PointAtTarget() => m_LineDrag.PointAcross(Served, Target);

    Step PickUp()
    {
        var piece = Served;
        BatExit();
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        _pickedUp = Seen(piece);
        m_Offs = _pickedUp - Finger;
        ThrowShadow(piece, false);
        piece.Position += _tbl.MultiToPos * (SceneCameras.Main!.Object.Position - piece.Position).Normalized;
        return Step.Drag;
    }

    Step DragOn()
    {
        var piece = Served;
        if (qzInput.IsTpDat())
        {
            var at = Finger + m_Offs;
            var hit = qzScreenUtil.qzGetPointOfWorld(SceneCameras.Main!, at.X, at.Y, piece.Position);
            if (hit.m_bResult) piece.Position = hit.m_vec3HitPosition;
            return Step.Drag;
        }

        return Vector2.Distance(Seen(piece), Seen(Target)) <= PUT_RANGE ? Put(piece) : Miss(piece);
    }

    Step Put(SceneObject piece)
    {
        Tween.MoveTo(piece, Target.Position, PUT_TIME, Ease.InSine).Then(() => Settle(piece));
        Tween.FadeTo(s_Model.pos[m_Orders[m_Order]], 0, PUT_TIME, Ease.InSine);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_HALF_CUT);
        m_Order++;
        _hasMissed = false;
        return Step.Placing;
    }

    /// <summary>Held so high, its own would be a stray blot far below it.</summary>
    static void ThrowShadow(SceneObject piece, bool throws)
    {
        foreach (var part in piece.GetAllInTree<MeshRenderer>()) part.CastsShadow = throws;
    }

    void Settle(SceneObject piece)
    {
        ThrowShadow(piece, true);
        Pop(piece, 1.2f, 0.8f, 0.2f);
        eff_PT_ox.SpreadHearts(RES_OK_EFF, piece);
        s_sProc = Step.Placed;
    }

    /// <summary>It flies back to where the tray has gone, and comes in once more.</summary>
    Step Miss(SceneObject piece)
    {
        // Who lets go on the way, or just beside the right place, isn't told to look for another one.
        var nearest = s_Locator.pos.MinBy(place => Vector2.Distance(Seen(piece), Seen(place)))!;
        _hasMissed = IsCarried && nearest != Target && Vector2.Distance(Seen(piece), Seen(nearest)) < 1.5f * PUT_RANGE;
        ThrowShadow(piece, true);
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        Tween.MoveToLocal(piece, _tbl.BatPos with { X = OUT_POS_X }, RETURN_TIME, Ease.InSine).Then(() =>
        {
            BatEntry();
            PicEntry(Step.Pick);
        });
        return Step.Serving;
    }

    Step ServeNext()
    {
        if (Done < Goal)
        {
            BatEntry();
            p_Bofun = null;
            Tween.MoveToLocal(Served, OnTray(Served), ENTRY_TIME, Ease.OutCirc).Then(() => Pop(Served, 1.1f, 0.9f, 0.1f));
            return Step.Presenting;
        }
        if (s_Model.top is not { } top) return SettleCamera();

        top.Active = true;
        if (s_ObjNo == WithGravy)
        {
            // It falls as a drop, and spreads over the steak.
            top.At(0, DropHeight, 0).Scaled(0.1f, 1, 0.1f);
            Tween.ScaleTo(top, Vector3.One, TopTime, Ease.InQuad);
        }
        Tween.MoveToLocal(top, Vector3.Zero, TopTime, Ease.InSine).Then(() =>
        {
            Pop(top, 1.1f, 0.9f, 0.1f);
            s_sProc = Step.Topped;
        });
        return Step.Topping;
    }

    Step AwaitPick()
    {
        PointAtTarget();
        return Step.Pick;
    }

    Step SettleCamera()
    {
        var place = (m_objMainParent.Position + _tbl.FirstCamera) with { X = s_Locator.pos[0].Parent!.Position.X };
        m_pMoveCamera = qzMoveCamera.Entry(
            SceneCameras.Main, new MOVE_CAMERA_PARA(_tbl.FirstCameraLen, place, new(_tbl.FirstCameraRot, 0, 0)), CameraFrames);
        return Step.Camera;
    }

    Step Sparkle()
    {
        m_pMoveCamera!.Release();
        eff_PT_CircleKira.Entry(_kira, 0, 0, 200, 180, qzSysDef.qzCHG_FPS(15), 15);
        s_Cnt = 0;
        return Step.Sparkle;
    }
}
