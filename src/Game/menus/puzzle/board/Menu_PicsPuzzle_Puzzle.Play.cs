using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

// A game, from the count-down to the last tile.
public sealed partial class Menu_PicsPuzzle_Puzzle
{
    const float KnockVolume = 0.35f, LiftVolume = 0.3f, LeastPull = 8;

    static readonly float FRAME_ANIM_MOVE = qzSysDef.qzCHG_FPS60(5);

    /// <summary>In which direction the tile above, left of, below and right of the gap slides, in degrees.</summary>
    static readonly float[] Directions = [270, 0, 90, 180];

    readonly qzTouchCheck_Line?[] _swipes = new qzTouchCheck_Line?[4];
    task_ModelSplit? m_objPiece;
    SlidingTiles _order = null!;
    PuzzleTile[] _tiles = [];
    bool _isPlaying, _hasMoved;

    /// <summary>On which side of the gap a tile has just been clicked.</summary>
    int? _clicked;

    PuzzleTile Gap => _tiles[_order.Gap];

    float PIC_SIZE => PuzzlePictures.Side / Side;

    static Camera FlatCamera => qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM)!;

    /// <summary>Cuts the picture, shuffles the tiles and deals them.</summary>
    IEnumerator<Wait> Lay()
    {
        if (m_objPiece != null) m_objPiece.Release();
        m_objPiece = task_ModelSplit.EntryModelSplit(m_BasePic, new(0, 0, PICS_Z), new(0, 0, 1), Side, Side,
            PuzzlePictures.Side, m_objPzl);
        _order = new(Side);
        Shuffle();
        ShowBest(WasSolved && _isStartShown);
        yield return Wait.Frame;

        m_objPiece.Object.LocalScale = Vector3.One;
        var pieces = Enumerable.Range(0, _order.Count).Select(tile => m_objPiece.Get_ObjOPart(tile)!);
        _tiles = [.. pieces.Select(piece => PictureTemplates.MakeTile(piece, Side))];
        for (int tile = 0; tile < _tiles.Length; tile++)
        {
            _tiles[tile].PutAt(PlaceOf(tile));
            if (!HasCover) _tiles[tile].Deal(FRAME_ANIM_INOUT * _order.PlaceOf(tile) / _order.Count);
        }
        _isLaid = true;
    }

    /// <summary>A picture that nobody has put together yet always starts from the same order.</summary>
    void Shuffle()
    {
        if (WasSolved)
        {
            _order.Shuffle();
            return;
        }
        int next = qzRand.qzGetRand(int.MaxValue);
        qzRand.qzInitRand(m_select);
        _order.Shuffle();
        // Whatever else is left to chance must not repeat itself.
        qzRand.qzInitRand(next);
    }

    Vector3 PlaceOf(int tile)
    {
        int place = _order.PlaceOf(tile);
        return new(PIC_SIZE * (place % Side), PIC_SIZE * (Side - 1 - place / Side), 1);
    }

    IEnumerator<Wait> Play()
    {
        _isStartShown = false;
        if (_MenuSystem.SET_MM_EAWASE_GAI_LOG(m_select))
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_SLIDEP, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
        SoundManager.playSE(SE.SHOP_JINGLE_MANY);
        SetTouch(false);
        ShowSizes(false);
        ReleaseTimer(ref m_compTimer);
        m_compTimer = AddTimer(TIMER_POS);
        m_objSmpl.LocalScale = SMPL_SCL;
        m_objSmpl.Active = true;
        m_objSmpl.FadeOnce(SCALE, IN, FRAME_ANIM_INOUT);
        var countDown = m_prefabCoundDown.Copy(Object).At(0, 0, -20).Get<MG_CountDown>()!;
        countDown.SetNotDispShopOpen(true);
        if (HasCover) StartRoutine(LiftCover());
        yield return FrameCounter.Frames(FRAME_ANIM_W_START);
        yield return Wait.Until(static () => keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN);

        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.NONE);
        Gap.Object.FadeOnce(SCALE, OUT, FRAME_ANIM_INOUT);
        SoundManager.playSE(SE.SE_JYOUCHU_KELU_ARAWARERU);
        FindNeighbours();
        m_compTimer.SetCommand(task_Timmer.COUNT_CMD.COUNT);
        m_compButtonRetry.SetButtonAnimIn();
        SetTouch(true);
        (_isPlaying, _hasMoved, _clicked) = (true, false, null);
        while (_isPlaying && !_isClosing) yield return this.Answer(ReactInPlay);
        ReleaseSwipes();
    }

    IEnumerator<Wait>? ReactInPlay()
    {
        if (m_compButtonEnd.IsButtonTouch()) return Close();
        if (m_compButtonRetry.IsButtonTouch()) return _hasMoved ? AskToStartOver() : GiveUp();
        if (qzCommon.chkTPcellJust_Camera(m_objSmpl, FlatCamera)) return LookAtSample();
        int way = Array.FindIndex(_swipes, static swipe => swipe?.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
        if (way < 0) way = _clicked ?? way;
        _clicked = null;
        return way < 0 ? null : Slide(way);
    }

    IEnumerator<Wait> AskToStartOver()
    {
        SetTouch(false);
        ReleaseSwipes();
        m_compTimer!.SetCommand(task_Timmer.COUNT_CMD.PAUSE);
        var question = keluDialog.EntryStartOver(task_keluDialog_2DCom.Template, Object);
        yield return Wait.Until(question.IsEnd);
        bool agrees = question.m_eButtonSelect == task_keluDialog_2DCom.eBUTTON_SELECT.OK;
        yield return question.Dismiss();
        if (agrees)
        {
            yield return Wait.For(StartRoutine(GiveUp()));
            yield break;
        }
        // A clock that goes on would make up for the pause.
        m_compTimer.GetNowTime(out int hours, out int minutes, out int seconds);
        m_compTimer.SetStartTime(hours, minutes, seconds);
        m_compTimer.SetCountInit();
        m_compTimer.SetCommand(task_Timmer.COUNT_CMD.COUNT);
        FindNeighbours();
        m_compButtonRetry.SetButtonAnimIn();
        SetTouch(true);
    }

    IEnumerator<Wait> GiveUp()
    {
        _isPlaying = false;
        SetTouch(false);
        ReleaseTimer(ref m_compTimer);
        m_objSmpl.FadeOnce(SCALE, OUT, FRAME_ANIM_INOUT);
        Gap.Object.LocalScale = new(Gap.Size, Gap.Size, 1);
        if (WasSolved) ShowCover();
        ShowBest(false);
        MarkSize(false);
        ShowSizes(true);
        yield break;
    }

    IEnumerator<Wait> Slide(int way)
    {
        int number = _order.Beside(way);
        var tile = _tiles[number];
        ReleaseSwipes();
        _hasMoved = true;
        _order.Slide(number);
        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
        tile.SlideTo(PlaceOf(number), FRAME_ANIM_MOVE);
        Gap.PutAt(PlaceOf(_order.Gap));
        yield return Wait.Until(() => !tile.IsSliding);
        SoundManager.playSEOneVol(SE.SE_PAN_KIJI_TATAKITSUKERU, KnockVolume);
        if (_order.IsSolved) yield return Wait.For(StartRoutine(Celebrate()));
        else FindNeighbours();
    }

    void FindNeighbours()
    {
        for (int way = 0; way < _swipes.Length; way++)
        {
            if (_order.Beside(way) is not (>= 0 and var tile)) continue;
            _swipes[way] = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(_tiles[tile].Object, Directions[way],
                StartJustTouchFlag: false);
            _swipes[way]!.qzSetLineCommandTask_Camera(FlatCamera);
        }
    }

    void ReleaseSwipes()
    {
        foreach (var swipe in _swipes)
        {
            if (swipe == null) continue;
            swipe.Object.Get<PuzzleTile>()?.LetGo();
            swipe.qzReleaseLineCommandTask();
        }
        Array.Clear(_swipes);
    }

    /// <summary>Lets the tile under the finger follow it.</summary>
    void FollowFinger()
    {
        for (int way = 0; way < _swipes.Length; way++)
        {
            if (_swipes[way] is not { } swipe) continue;
            var tile = swipe.Object.Get<PuzzleTile>()!;
            var forward = new Vector2(Maths.Cos(Directions[way]), Maths.Sin(Directions[way]));
            switch (swipe.s_MoveFlag)
            {
                case LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_TOUCH or LINE_MOVE_FLAG_.LINE_MOVE_FLAG_TOUCH_MOVE:
                    if (qzInput.IsTpDatJust()) SoundManager.playSEOneVol(SE.SE_JYOUCHU_SELECT, LiftVolume);
                    Hold(tile, swipe, forward);
                    break;
                case LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_RELEASE when WayOf(swipe).Length() < LeastPull:
                    _clicked = way;
                    break;
                case LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_RELEASE when PullOf(swipe, forward) < LeastPull:
                    tile.Nudge(forward);
                    break;
                case LINE_MOVE_FLAG_.LINE_MOVE_FLAG_NO_TOUCH or LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_RELEASE:
                    tile.LetGo();
                    break;
            }
        }
    }

    /// <summary>Answers a finger on a tile that isn't beside the gap.</summary>
    void ShakeStuckTile()
    {
        if (!Array.Exists(_swipes, static swipe => swipe != null)) return;
        var stuck = Array.Find(_tiles, tile => tile != Gap && qzCommon.chkTPcell_Camera(tile.Object, FlatCamera));
        if (stuck == null || Array.Exists(_swipes, swipe => swipe?.Object == stuck.Object)) return;
        stuck.Shake();
        SoundManager.playSEOneVol(SE.KELU4_MGCOM_FUKU, LiftVolume);
    }

    static Vector2 StartOf(qzTouchCheck_Line swipe) => new(swipe.s_LineCenterX, swipe.s_LineCenterY);

    /// <summary>Where the finger has gone since it came down, in design units.</summary>
    static Vector2 WayOf(qzTouchCheck_Line swipe) =>
        (new Vector2(swipe.s_PreTouchX, swipe.s_PreTouchY) - StartOf(swipe)) / qzInputLength.ConvF(1);

    /// <summary>How far that is towards the gap.</summary>
    static float PullOf(qzTouchCheck_Line swipe, Vector2 forward) => Vector2.Dot(WayOf(swipe), forward);

    void Hold(PuzzleTile tile, qzTouchCheck_Line swipe, Vector2 forward)
    {
        float way = Math.Clamp(PullOf(swipe, forward), 0, PIC_SIZE);
        // Pulled at one side, it turns.
        var middle = FlatCamera.WorldToScreen(tile.Object.Position).AsVector2();
        var grip = (StartOf(swipe) - middle) / qzInputLength.ConvF(PIC_SIZE / 2);
        float turn = Math.Clamp(grip.X * forward.Y - grip.Y * forward.X, -1, 1);
        tile.Hold(way * forward, turn * (0.3f + 0.7f * way / PIC_SIZE));
    }
}
