using static Kelu.MiniGames.MG304.MG304_CherrySeed;

namespace Kelu.MiniGames.MG304;

/// <summary>
/// One cherry: it grows in the hand, flies into the pitter, and is stoned there, knocked back, or hops on with its stone.
/// </summary>
sealed class MG304_CherrySeed_Ingred : Component
{
    /// <summary>Who clicks sooner after the toss may still have meant the cherry before.</summary>
    const float ReactionFrames = 15;

    const float StartFrames = 10, CHERRY_SEED_TAKE_INGRED_AUTO_END_CNT = 180, NG_ANIM_SPD_CNT = 60;

    /// <summary>A stoned cherry slides into the pitter's middle, loses its stone, and rests.</summary>
    const float SlideFrames = 3, RestFrames = 10;

    const float P_X_CHERRY_SEED_TAKE_INGRED_OUT = -10, NG_ANIM_Y_SPD = -1, HIT_EFFECT_ROT = 180;
    const SE HopSound = SE.SE_WD1_MG088_BALLOON_BOYON, StoneSound = SE.SE_TOKOROTEN_LEVER_OSU, HitSound = SE.KELU4_MGCOM_BOYON;

    /// <summary>In an easy recipe it lies there until those have pressed who wait to see it.</summary>
    static float FramesInPitter => keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.EASY ? 24 : 0;

    static readonly Vector2 Start = new(P_X_CHERRY_SEED_TAKE_INGRED, P_Y_CHERRY_SEED_TAKE_INGRED);
    static readonly Vector2 Pitter = new(P_X_CHERRY_SEED_TAKE_ITEM, P_Y_CHERRY_SEED_TAKE_ITEM);

    /// <summary>The cherry with its stone and without.</summary>
    public SceneObject p_IngredModel = null!, p_IngredAfterModel = null!;

    MG304_CherrySeed TaskData = null!;
    CHERRY_SEED_TAKE_TBL _flight = null!;
    SceneObject? p_MaruData, p_ShockEffect;
    MOVE_CHERRY_SEED_TAKE_INGRED s_MoveFlag;
    float s_Cnt, s_MoveCntMax, s_RollSpd, s_MoveX, s_MoveY;
    Vector2 _place, s_StartPos;
    bool _isPressed, _hasSettled, _hasSeedStarted, _isInBowl;

    enum MOVE_CHERRY_SEED_TAKE_INGRED { START_SET_ANIM, START_WAIT, MOVE_FIRST, NG_ANIM, OK_ANIM, MOVE_LAST, NONE }

    /// <summary>It waits in the hand.</summary>
    public bool IsHeld { get; set; }

    /// <summary>It is out of sight and can be destroyed.</summary>
    public bool HasLeft { get; private set; }

    /// <summary>The last one, which stays in the pitter.</summary>
    public bool IsAtRest => s_MoveFlag == MOVE_CHERRY_SEED_TAKE_INGRED.NONE;

    public bool IsComing => s_MoveFlag == MOVE_CHERRY_SEED_TAKE_INGRED.MOVE_FIRST;

    public bool IsExpected => IsComing && s_Cnt > ReactionFrames;

    public bool IsInPitter => CheckIngredIn(Object.LocalPosition);

    /// <summary>Until it is in the middle of the pitter.</summary>
    public float FramesLeft => s_MoveCntMax - s_Cnt;

    /// <param name="isFirst">The first comes with the hand.</param>
    /// <param name="frames">The length of its flight.</param>
    public static MG304_CherrySeed_Ingred SetInit(
        SceneObject template, MG304_CherrySeed game, bool isFirst, CHERRY_SEED_TAKE_TBL flight, float frames)
    {
        var cherry = template.Copy(game.Object).At(Start.X, Start.Y, 0).Get<MG304_CherrySeed_Ingred>()!;
        (cherry.TaskData, cherry._flight, cherry._place, cherry.s_MoveCntMax) = (game, flight, Start, frames);
        cherry.s_RollSpd = 360 * flight.RollNum / frames;
        cherry.p_MaruData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
        cherry.p_ShockEffect = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Shock_00);
        cherry.IsHeld = isFirst;
        if (isFirst) cherry.s_MoveFlag = MOVE_CHERRY_SEED_TAKE_INGRED.START_WAIT;
        else cherry.Object.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, StartFrames);
        return cherry;
    }

    public static void LoadSe() => SoundManager.loadSE(HopSound, StoneSound, HitSound);

    /// <summary>It was pressed or knocked back.</summary>
    public bool CheckIngredCommand() => _isPressed;

    /// <summary>Whether it has not yet hopped on.</summary>
    public bool CheckNowMoveFirst() => Object.LocalPosition.X >= P_X_CHERRY_SEED_TAKE_ITEM - 0.1f;

    /// <summary>True once, when its stone has come out.</summary>
    public bool CheckSeedStart()
    {
        bool hasStarted = _hasSeedStarted;
        _hasSeedStarted = false;
        return hasStarted;
    }

    public void SetCommand()
    {
        _isPressed = true;
        s_StartPos = _place;
        p_IngredModel.LocalAngles = Vector3.Zero;
        Enter(MOVE_CHERRY_SEED_TAKE_INGRED.OK_ANIM);
    }

    public void SetNGHitFunc()
    {
        SoundManager.playSE(HitSound);
        eff_EF_Shock_00.SetInit(p_ShockEffect, qzModel_Matrix.Get_ScreenTranse(Object).WithZ(defineApl.Z_EFF),
            EFF_EF_SHOCH_00_TYPE.SHOCK, HIT_EFFECT_ROT, 0, 0);
        _isPressed = true;
        s_RollSpd = -s_RollSpd;
        s_MoveX = (P_X_CHERRY_SEED_TAKE_INGRED - _place.X) / s_MoveCntMax;
        Settle();
        Enter(MOVE_CHERRY_SEED_TAKE_INGRED.NG_ANIM);
    }

    public void Release()
    {
        Settle();
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        if (IsAtRest || (s_MoveFlag == MOVE_CHERRY_SEED_TAKE_INGRED.START_WAIT && IsHeld)) return;

        s_Cnt += qzSysDef.qzCOUNT_UP();
        switch (s_MoveFlag)
        {
            case MOVE_CHERRY_SEED_TAKE_INGRED.START_SET_ANIM when s_Cnt >= StartFrames:
                Enter(MOVE_CHERRY_SEED_TAKE_INGRED.START_WAIT);
                break;
            case MOVE_CHERRY_SEED_TAKE_INGRED.START_WAIT:
                TaskData.IngredStartFunc();
                Enter(MOVE_CHERRY_SEED_TAKE_INGRED.MOVE_FIRST);
                break;
            case MOVE_CHERRY_SEED_TAKE_INGRED.MOVE_FIRST: Fly(); break;
            case MOVE_CHERRY_SEED_TAKE_INGRED.OK_ANIM: LoseStone(); break;
            case MOVE_CHERRY_SEED_TAKE_INGRED.MOVE_LAST: HopOn(); break;
            case MOVE_CHERRY_SEED_TAKE_INGRED.NG_ANIM: FallBack(); break;
        }

        // The hand still carries the first one while it waits.
        if (s_MoveFlag > MOVE_CHERRY_SEED_TAKE_INGRED.START_WAIT) Object.LocalPosition = new(_place, Object.LocalPosition.Z);
    }

    void Enter(MOVE_CHERRY_SEED_TAKE_INGRED step) => (s_MoveFlag, s_Cnt) = (step, 0);

    void Fly()
    {
        float share = Math.Min(s_Cnt / s_MoveCntMax, 1), ground = share < 0.5f ? Start.Y : Pitter.Y;
        _place = new(float.Lerp(Start.X, Pitter.X, share), ground + (_flight.MoveTopY - ground) * Maths.Sin(180 * share));
        p_IngredModel.LocalAngles = new(0, 0, 360 * _flight.RollNum * share);
        if (s_Cnt >= s_MoveCntMax + FramesInPitter) Hop();
    }

    void Hop()
    {
        s_MoveY = _flight.MoveTopY - (_flight.MoveTopY - Pitter.Y) / 2;
        SoundManager.playSE(HopSound);
        Enter(MOVE_CHERRY_SEED_TAKE_INGRED.MOVE_LAST);
    }

    void LoseStone()
    {
        _place = Vector2.Lerp(s_StartPos, Pitter, Math.Min(s_Cnt / SlideFrames, 1));
        if (s_Cnt >= SlideFrames && !p_IngredAfterModel.Active) DropStone();
        if (s_Cnt < SlideFrames + RestFrames) return;

        if (TaskData.CheckGameEnd()) Enter(MOVE_CHERRY_SEED_TAKE_INGRED.NONE);
        else Hop();
    }

    void DropStone()
    {
        SoundManager.playSE(StoneSound);
        MG304_CherrySeed_Seed.SetInit(
            TaskData.p_SeedData, TaskData.Object, new(Pitter, 0), CherryPitter.Bucket(TaskData.Pitter));
        _hasSeedStarted = true;
        eff_PT_ox.SpreadHearts(p_MaruData, Object, size: 0.6f);

        MG_Count.plusMgCnt();
        Settle();
        (p_IngredModel.Active, p_IngredAfterModel.Active) = (false, true);
    }

    /// <summary>Over the bowl, into which only the stoned ones fall.</summary>
    void HopOn()
    {
        float share = s_Cnt / s_MoveCntMax;
        float top = s_MoveY - Pitter.Y;
        float height = share < 1 ? top * Maths.Sin(180 * share) : LastFall(top) * (s_Cnt - s_MoveCntMax);
        _place = new(float.Lerp(Pitter.X, P_X_CHERRY_SEED_TAKE_INGRED_OUT, share), Pitter.Y + height);
        Roll();
        if (!_hasSettled && !CheckIngredIn(new(_place, 0)))
        {
            Settle();
            TaskData.Miss();
        }

        if (_isPressed && !_isInBowl && share >= 1)
        {
            _isInBowl = true;
            p_IngredAfterModel.Active = false;
            TaskData.Bowl.Add();
        }
        LeaveWhenOut();
    }

    void FallBack()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        float ease = Maths.Sin(90 * Math.Min(s_Cnt / NG_ANIM_SPD_CNT, 1));
        _place += frames * new Vector2(s_MoveX, LastFall(_flight.MoveTopY - Pitter.Y) + NG_ANIM_Y_SPD * ease);
        Roll();
        LeaveWhenOut();
    }

    /// <summary>What an arc of this height loses in its last frame: so fast it falls from then on.</summary>
    float LastFall(float height) => -height * Maths.Sin(180 * (s_MoveCntMax - 1) / s_MoveCntMax);

    void Roll()
    {
        var turn = new Vector3(0, 0, s_RollSpd * qzSysDef.qzCOUNT_UP());
        p_IngredModel.LocalAngles += turn;
        p_IngredAfterModel.LocalAngles += turn;
    }

    void LeaveWhenOut()
    {
        if (!qzMath.qzMath_IsScreenOut(Object, SceneCameras.Main) && s_Cnt < CHERRY_SEED_TAKE_INGRED_AUTO_END_CNT) return;
        HasLeft = true;
        Enter(MOVE_CHERRY_SEED_TAKE_INGRED.NONE);
    }

    /// <summary>The next one may come.</summary>
    void Settle()
    {
        if (_hasSettled) return;
        _hasSettled = true;
        TaskData.SetMinusPreCommandIngredNum();
    }
}
