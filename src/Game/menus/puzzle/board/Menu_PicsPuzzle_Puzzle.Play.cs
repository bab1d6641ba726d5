using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

// A game, from the count-down to the last tile.
public sealed partial class Menu_PicsPuzzle_Puzzle
{
    const float KnockVolume = 0.35f, LiftVolume = 0.3f, LeastPull = 8;

    /// <summary>The share of its way after which a tile that is let go moves on into the gap.</summary>
    const float EnoughOfTheWay = 0.45f;

    static readonly float FRAME_ANIM_MOVE = qzSysDef.qzCHG_FPS60(5);

    /// <summary>In which direction the tile above, left of, below and right of the gap slides, in degrees.</summary>
    static readonly float[] Directions = [270, 0, 90, 180];

    task_ModelSplit? m_objPiece;
    SlidingTiles _order = null!;
    PuzzleTile[] _tiles = [];
    bool _isPlaying, _hasMoved, _canMove;

    /// <summary>On which sides of the gap a tile is in the player's hand, and one has been moved.</summary>
    int? _held, _moved;

    /// <summary>Where the finger took the tile, and where it was last, in the puzzle's measure.</summary>
    Vector2 _grip, _finger;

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
        // The whole picture's corners are rounder than theirs.
        m_objPiece.Object.Active = !HasCover;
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
        m_compTimer.SetCommand(task_Timmer.COUNT_CMD.COUNT);
        m_compButtonRetry.SetButtonAnimIn();
        SetTouch(true);
        (_isPlaying, _hasMoved) = (true, false);
        LetMove(true);
        while (_isPlaying && !_isClosing) yield return this.Answer(ReactInPlay);
        LetMove(false);
    }

    IEnumerator<Wait>? ReactInPlay()
    {
        if (m_compButtonEnd.IsButtonTouch()) return _hasMoved ? Ask(keluDialog.EntryStopPuzzle, Close) : Close();
        if (m_compButtonRetry.IsButtonTouch()) return _hasMoved ? Ask(keluDialog.EntryStartOver, GiveUp) : GiveUp();
        if (qzCommon.chkTPcellJust_Camera(m_objSmpl, FlatCamera)) return LookAtSample();
        return _moved is { } way ? Slide(way) : null;
    }

    /// <summary>What has been moved isn't thrown away unasked.</summary>
    IEnumerator<Wait> Ask(
        Func<SceneObject, SceneObject?, task_keluDialog_2DCom> entry, Func<IEnumerator<Wait>> throwAway)
    {
        SetTouch(false);
        LetMove(false);
        m_compTimer!.SetCommand(task_Timmer.COUNT_CMD.PAUSE);
        var question = entry(task_keluDialog_2DCom.Template, Object);
        yield return Wait.Until(question.IsEnd);
        bool agrees = question.m_eButtonSelect == task_keluDialog_2DCom.eBUTTON_SELECT.OK;
        yield return question.Dismiss();
        if (agrees)
        {
            yield return Wait.For(StartRoutine(throwAway()));
            yield break;
        }
        m_compTimer.SetCommand(task_Timmer.COUNT_CMD.COUNT);
        LetMove(true);
        m_compButtonRetry.SetButtonAnimIn();
        SetTouch(true);
    }

    /// <summary>The picture is cut anew, and another size can be chosen.</summary>
    IEnumerator<Wait> GiveUp()
    {
        _isPlaying = false;
        SetTouch(false);
        m_objSmpl.FadeOnce(SCALE, OUT, FRAME_ANIM_INOUT);
        ShowSizes(true);
        return Resize(m_sltTyp);
    }

    IEnumerator<Wait> Slide(int way)
    {
        int number = _order.Beside(way);
        var tile = _tiles[number];
        (_moved, _hasMoved) = (null, true);
        _order.Slide(number);
        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
        tile.SlideTo(PlaceOf(number), FRAME_ANIM_MOVE);
        Gap.PutAt(PlaceOf(_order.Gap));
        yield return Wait.Until(() => !tile.IsSliding);
        SoundManager.playSEOneVol(SE.SE_PAN_KIJI_TATAKITSUKERU, KnockVolume);
        if (_order.IsSolved) yield return Wait.For(StartRoutine(Celebrate()));
    }

    void LetMove(bool on)
    {
        if (_held is { } way) TileAt(way).LetGo();
        (_canMove, _held, _moved) = (on, null, null);
    }

    PuzzleTile TileAt(int way) => _tiles[_order.Beside(way)];

    /// <summary>A tile follows the finger towards the gap. One that is let go near there, or only clicked, slides into it.</summary>
    void FollowFinger()
    {
        if (!_canMove) return;
        var finger = qzInput.GetTpDat();
        if (finger.m_bTouchOn) _finger = FlatCamera.ScreenToWorld(finger.m_vec3Touch).XY;
        if (qzInput.IsTpDatJust()) Take();
        if (_held is not { } way) return;

        var forward = new Vector2(Maths.Cos(Directions[way]), Maths.Sin(Directions[way]));
        float pull = Vector2.Dot(_finger - _grip, forward);
        if (finger.m_bTouchOn)
        {
            Hold(TileAt(way), forward, Math.Clamp(pull, 0, PIC_SIZE));
            return;
        }
        _held = null;
        if (pull > EnoughOfTheWay * PIC_SIZE || Vector2.Distance(_finger, _grip) < LeastPull) _moved = way;
        else if (pull < LeastPull) TileAt(way).Nudge(forward);
        else TileAt(way).LetGo();
    }

    /// <summary>Takes the tile under the finger, or shows that it has no room to move.</summary>
    void Take()
    {
        int number = Array.FindIndex(_tiles, tile => tile != Gap && qzCommon.chkTPcell_Camera(tile.Object, FlatCamera));
        if (number < 0) return;
        int way = _order.SideOf(number);
        if (way < 0) _tiles[number].Shake();
        else (_held, _grip) = (way, _finger);
        SoundManager.playSEOneVol(way < 0 ? SE.KELU4_MGCOM_FUKU : SE.SE_JYOUCHU_SELECT, LiftVolume);
    }

    void Hold(PuzzleTile tile, Vector2 forward, float way)
    {
        // Pulled at one side, it turns.
        var grip = (_grip - tile.Object.Position.XY) / (PIC_SIZE / 2);
        float turn = Math.Clamp(grip.X * forward.Y - grip.Y * forward.X, -1, 1);
        tile.Hold(way * forward, turn * (0.3f + 0.7f * way / PIC_SIZE));
    }
}
