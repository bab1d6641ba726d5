using static Kelu.MiniGames.MG374.MG374_INGRED_MOVE;

namespace Kelu.MiniGames.MG374;

enum MG374_INGRED_MOVE { FALL, BOYON, COMMAND, OK_ANIM, NG_ANIM, END_WAIT, OUT, NONE }

/// <summary>One piece of food, or what is none: it arrives, waits for its treatment, and leaves.</summary>
sealed class MG374_TimingCooking_Ingred : Component
{
    /// <summary>The state of the food's animator that changes it, which the rules wind by hand.</summary>
    public const string Change = "Change";

    public const float FALL_START = 40;

    /// <summary>The first food, and any at the lowest speed, leaves time to read what to do.</summary>
    const float TIMING_COOKING_COMMAND_CNT_FIRST = 240;

    const float TIMING_COOKING_INGRED_NG_ANIM_CNT = 90, TIMING_COOKING_CAMERA_COMMAND_MOVE_CNT = 10;
    const float TIMING_COOKING_INGRED_END_WAIT_CNT = 30, TIMING_COOKING_INGRED_ALL_END_WAIT_CNT = 60;
    const float P_X_TIMING_COOKING_MOVE_START = 40, DIV_Y_TIMING_COOKING_BOYON = 3;
    const float DropFrames = 20;

    /// <summary>The star bounces beside the food: the next one may be a frog, whose own its puff would seem to be.</summary>
    const float StarX = -11;

    MG374_TimingCooking _game = null!;
    Animator? _change;
    qzTouchCheck_Line? s_CommandTask;
    MG_Meter? s_MeterTask;
    MG_IngredMove? s_MoveTask;
    MG374_INGRED_MOVE s_MoveFlag;
    float s_Cnt, s_TimeCnt;
    int s_CommandCntMax, s_FallCntMax, s_BoyonCntMax, s_MoveOutCntMax;
    bool _wasAsked, _hasBegun, _isMissed, _isDone, _wasTouched;

    public bool s_IngredOkFlag { get; private set; }

    public MG374_TimingCooking_Item Tool { get; private set; } = null!;

    public bool IsWaiting => s_MoveFlag is BOYON or COMMAND && !_wasAsked;

    /// <summary>It comes or waits, and nothing was done to it yet.</summary>
    public bool IsUntouched => s_MoveFlag is FALL or BOYON or COMMAND or NG_ANIM && !_hasBegun;

    /// <summary>Nothing about it moves, so that play may end.</summary>
    public bool IsAtRest => s_MoveFlag is COMMAND or NONE;

    public bool IsGone { get; private set; }

    bool Slides => _game.Tbl.p_XMoveFlag;

    bool IsPlayOver => _game.IsPlayOver;

    public static MG374_TimingCooking_Ingred SetTask(MG374_TimingCooking game, SceneObject template, bool isGood)
    {
        var model = new SceneObject("Ingredient", game.Object.Parent)
            .At(game.Tbl.p_XMoveFlag ? new(P_X_TIMING_COOKING_MOVE_START, game.s_BaseY, 0) : new(0, FALL_START, 0)).AsMover();
        template.Copy(model);
        if (model.GetInTree<Collider>() is null || !isGood)
            model.Add(new BoxCollider { Center = new(0, 4, 0), Size = new(15, 9, 13), IsTrigger = true });
        SoundManager.playSEone(game.Tbl.p_XMoveFlag ? SE.SE_HOTDOG_TE_UGOKASU : SE.SE_KYOTSU_OTOSU_HANNYOU);
        var food = model.Add(new MG374_TimingCooking_Ingred
        {
            _game = game,
            s_IngredOkFlag = isGood,
            _change = isGood ? model.GetInTree<Animator>() : null,
            s_CommandCntMax = (int)(game.s_LevelCnt == 0 ? TIMING_COOKING_COMMAND_CNT_FIRST : game.AtLevel(60, 40)),
            s_FallCntMax = (int)game.AtLevel(50, 40),
            s_BoyonCntMax = (int)game.AtLevel(20, 10),
            s_MoveOutCntMax = (int)game.AtLevel(MG_IngredMove.MOVE_FRAME, 0.3f * MG_IngredMove.MOVE_FRAME),
        });
        food._change?.Speed = 0;
        model.GetInTree<MG374_TimingCooking_IngredKakigoori>()?.SetColor(game.ColorNumber);
        return food;
    }

    /// <summary>One frame of play.</summary>
    public void Run()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        switch (s_MoveFlag)
        {
            case FALL: Arrive(); break;
            case BOYON: Bounce(); break;
            case COMMAND: Wait(); break;
            case OK_ANIM: Alter(); break;
            case NG_ANIM: Regret(); break;
            case END_WAIT: Rest(); break;
            case OUT: Leave(); break;
        }

        if (IsPlayOver) CloseMeter();
    }

    void CloseMeter()
    {
        _game.Ring.Passed = 0;
        if (s_MeterTask != null) s_MeterTask.Close();
        s_MeterTask = null;
    }

    void Go(MG374_INGRED_MOVE step) => (s_Cnt, s_MoveFlag) = (0, step);

    void Arrive()
    {
        float share = Math.Min(s_Cnt / s_FallCntMax, 1);
        Object.LocalPosition = Slides
            ? new(P_X_TIMING_COOKING_MOVE_START * (1 - share), _game.s_BaseY, 0)
            : new(0, float.Lerp(FALL_START, _game.s_BaseY, share), 0);
        if (share < 1) return;

        _game.Introduce();
        if (!IsPlayOver) AwaitTreatment();
        Tool = MG374_TimingCooking_Item.For(_game, this);
        if (Slides)
        {
            Go(COMMAND);
            return;
        }
        Object.GetInTree<Jelly>()?.Slap(0.25f);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        Go(BOYON);
    }

    /// <summary>What is no food can be treated as well, but nothing invites to it.</summary>
    void AwaitTreatment()
    {
        var start = _game.SwipeStart ?? Object;
        s_CommandTask = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, start, _game.Tbl.Direction,
            StartJustTouchFlag: false);
        // What hangs above the food is swung down to it as well as across.
        if (_game.Tbl.IsOtama) s_CommandTask.AcceptStraight();
        if (!s_IngredOkFlag) return;

        s_CommandTask.qzSetLineCommandYaji(_game.s_YajiLineData);
        s_MeterTask = _game.OpenMeter(s_CommandCntMax + s_BoyonCntMax);
    }

    void Bounce()
    {
        LookForSwipe();
        float share = Math.Min(s_Cnt / s_BoyonCntMax, 1);
        Object.LocalPosition = new(0, _game.s_BaseY + DIV_Y_TIMING_COOKING_BOYON * Maths.Sin(180 * share), 0);
        if (!_wasAsked) CountTime();
        if (share < 1) return;

        Go(COMMAND);
        if (_wasAsked) Accept();
    }

    void Wait()
    {
        if (IsPlayOver)
        {
            ReleaseSwipe();
            return;
        }

        CountTime();
        if (s_TimeCnt >= s_CommandCntMax + s_BoyonCntMax) RunOut();
        else if (LookForSwipe()) Accept();
    }

    void CountTime()
    {
        s_TimeCnt += qzSysDef.qzCOUNT_UP();
        _wasTouched |= qzInput.IsTpDat();
        if (s_MeterTask == null) return;
        s_MeterTask.Set((int)s_TimeCnt, 2);
        _game.Ring.Passed = s_TimeCnt / (s_CommandCntMax + s_BoyonCntMax);
    }

    bool LookForSwipe()
    {
        if (_wasAsked || IsPlayOver || s_CommandTask?.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND)
            return false;

        _wasAsked = true;
        ReleaseSwipe();
        return true;
    }

    void ReleaseSwipe()
    {
        s_CommandTask?.qzReleaseLineCommandTask();
        s_CommandTask = null;
    }

    void Accept()
    {
        ReleaseSwipe();
        CloseMeter();
        _game.MoveCamera(_game.Tbl.OKCamera, TIMING_COOKING_CAMERA_COMMAND_MOVE_CNT);
        Tool.Act();
        Go(s_IngredOkFlag ? OK_ANIM : NG_ANIM);
    }

    /// <summary>The full meter stays in sight until missed food has gone.</summary>
    void RunOut()
    {
        ReleaseSwipe();
        if (s_IngredOkFlag)
        {
            _isMissed = true;
            // Who did something in time, but not the right thing, has to read again what that is.
            _game.Fail(Object, _wasTouched ? _game.Opening : Tip.Late);
            _game.ShowLevel();
        }
        else
        {
            SoundManager.playSE(SE.SE_WD1_MG088_BALLOON_TOBU);
        }
        MoveOut(s_IngredOkFlag ? s_MoveOutCntMax : MG_IngredMove.MOVE_FRAME, MG_IngredMove.MOVE_WIDTH, isDone: false);
    }

    /// <summary>The food changes for as long as the tool works on it.</summary>
    void Alter()
    {
        if (!Tool.HasReached)
        {
            s_Cnt = 0;
            return;
        }

        // A filling drops in as a whole, where a sauce runs over the food.
        bool isDropped = _game.Tbl.Work == Work.Spoon;
        if (!_hasBegun && _game.Tbl.IsOtama) SoundManager.playSE(isDropped ? SE.SE_KATA_OTOSU_OTOSU : SE.SE_KYOTSU_KONERU);
        _hasBegun = true;
        float share = Math.Min(s_Cnt / (isDropped ? DropFrames : Tool.Frames), 1);
        _change?.Play(Change, start: Math.Min(share, 0.999f));
        if (share < 1) return;

        SoundManager.stopSE(_game.Tbl.p_PlaySE);
        if (!_game.Tbl.IsOtama) SoundManager.playSE(SE.SE_WD1_KYOTSU_HALF_CUT);
        Object.GetInTree<Jelly>()?.Slap(0.2f);
        _game.Succeed(Object);
        Go(END_WAIT);
    }

    /// <summary>Squashed, it looks at the player for a while.</summary>
    void Regret()
    {
        if (!Tool.HasReached)
        {
            s_Cnt = 0;
            return;
        }

        if (!_hasBegun)
        {
            _hasBegun = true;
            _game.Fail(Object, Tip.Poor);
            SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
            if (_game.Tbl.Work == Work.Spoon) FlyAside();
            else Squash();
            if (_game.Tbl.Work is Work.Ladle or Work.Bottle) _game.Spatter(Object);
        }
        if (s_Cnt >= TIMING_COOKING_INGRED_NG_ANIM_CNT) Go(END_WAIT);
    }

    void Squash() => Tween.ScaleTo(Object, new Vector3(1.25f, 0.45f, 1.25f), 0.08f)
        .Then(() => Tween.ScaleTo(Object, Vector3.One, 0.9f, Ease.OutElastic));

    /// <summary>Knocked away by the spoon.</summary>
    void FlyAside()
    {
        Tween.MoveToLocal(Object, new(X: 34, Y: 16), 0.7f, Ease.OutQuad);
        Tween.TurnBy(Object, new(0, 0, -400), 0.7f, Ease.OutQuad);
    }

    void Rest()
    {
        bool isLast = _game.Done == MG374_TimingCooking.TIMING_COOKING_PLAY_MAX;
        if (s_Cnt < (isLast ? TIMING_COOKING_INGRED_ALL_END_WAIT_CNT : TIMING_COOKING_INGRED_END_WAIT_CNT)) return;
        if (IsPlayOver)
        {
            Go(NONE);
            return;
        }

        _game.ShowLevel();
        _game.ChangeBottle();
        bool turnsBack = !s_IngredOkFlag && !Slides && !_game.Tbl.IsOtama;
        MoveOut(s_MoveOutCntMax, (turnsBack ? -1 : 1) * MG_IngredMove.MOVE_WIDTH, s_IngredOkFlag);
    }

    void MoveOut(float frames, float width, bool isDone)
    {
        _isDone = isDone;
        s_MoveTask = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, isDone ? _game.p_IngredMoveData : null, width,
            Slides ? 0 : MG_IngredMove.MOVE_HEIGHT, frames,
            Object.Parent!.PointToWorld(new(StarX, _game.s_BaseY, 0)));
        if (isDone) _game.Finished?.Await(s_MoveTask!);
        Tool.Leave();
        Go(OUT);
    }

    void Leave()
    {
        if (!s_MoveTask!.Get_End() || (_isMissed && s_Cnt < TIMING_COOKING_INGRED_NG_ANIM_CNT)) return;
        s_MoveTask.Release();
        CloseMeter();
        if (_isDone) _game.Finished?.Add();
        IsGone = true;
    }
}
