using static Kelu.MiniGames.MG022.MG022_INGRED_MOVE;
using static Kelu.MiniGames.MG022.MG022_INGRED_STATE;

namespace Kelu.MiniGames.MG022;

/// <summary>"Koge" is burnt; "pad" is the tray.</summary>
enum MG022_INGRED_MOVE
{
    FALL, FALL_WATER, MAIN, NG_RETURN, KOGE_WAIT, KOGE_OUT, OK_PAD_IN, OK_JUNP, OK_OUT_WAIT, OK_OUT, NONE,
}

/// <summary>"Nama" is raw.</summary>
enum MG022_INGRED_STATE { NAMA, PRE_OK, OK, NG }

/// <summary>One piece in the pot. The game runs it, so that all of them rest when it ends.</summary>
sealed partial class MG022_Ageru3_Ingred : Component
{
    const float FALL_CNT = 20, P_Y_FALL_START = 50, FALL_WATER_CNT = 60, FALL_WATER_ONE_SIN_CNT = 30, DIV_X_WATER_WAVE = 0.5f;
    const float AGE_PRE_OK_CNT_MIN = 60, AGE_PRE_OK_CNT_MAX = 180, AGE_OK_CNT = 120;
    const float AGE_OK_ANIM_UP_CNT = 50, AGE_OK_ANIM_DOWN_CNT = 90, AGE_NG_CNT = 620, RETURN_SPD = -0.2f;

    /// <summary>Raw, done and burnt.</summary>
    public SceneObject p_BaseIngredObj = null!, p_OKIngredObj = null!, p_NGIngredObj = null!;

    /// <summary>The lowest height at which it can be taken, and where it lies on the bottom.</summary>
    public float p_OKPosY, p_BottomY;
    public float p_RippleScale = 1;
    public Liquid Liquid = null!;

    MG022_Ageru3_Data _data = null!;
    MG022_INGRED_MOVE s_MoveFlag;
    float s_Cnt, s_AgeCnt, s_KogeCnt, s_UpWaitCnt, s_PreAgeCntMax, s_BaseX;
    int s_PosNo;
    bool s_OKStartUpEndFlag, s_WaterInFlag, _neverBurns;

    public MG022_INGRED_STATE s_State { get; private set; }

    /// <summary>How near it is to being burnt, from 0 to 1.</summary>
    float Overdone => s_KogeCnt / AGE_NG_CNT;

    public static MG022_Ageru3_Ingred SetInit(
        MG022_Ageru3_Data in_Data, SceneObject in_WorldObj, Vector3 in_Pos, int in_PosNo, bool neverBurns)
    {
        var piece = in_Data.p_IngredData.Copy(in_WorldObj).At(in_Pos.WithY(P_Y_FALL_START)).Turned(0, Chance.Range(0f, 360f), 0)
            .Get<MG022_Ageru3_Ingred>()!;
        (piece._data, piece.s_PosNo, piece.s_BaseX, piece._neverBurns) = (in_Data, in_PosNo, in_Pos.X, neverBurns);
        piece.s_PreAgeCntMax = Chance.Range(AGE_PRE_OK_CNT_MIN, AGE_PRE_OK_CNT_MAX);
        piece.Show(piece.p_BaseIngredObj);
        return piece;
    }

    public bool CheckCommandTiming() => s_MoveFlag == MAIN;

    public bool CheckGoodTiming() => s_MoveFlag == MAIN && s_State == OK && Object.LocalPosition.Y >= p_OKPosY;

    public bool CheckTouch() => qzCommon.chkTPcellJust(Object);

    public bool CheckKoge() => s_MoveFlag == KOGE_WAIT;

    public bool CheckEnd() => s_MoveFlag == NONE;

    public bool CheckWaterIn() => s_WaterInFlag;

    public int GetPosNo() => s_PosNo;

    public void SetNGTouchFunc()
    {
        StopBubbles();
        Wobble(0.2f);
        s_MoveFlag = NG_RETURN;
    }

    public void Run()
    {
        switch (s_MoveFlag)
        {
            case FALL: Fall(); break;
            case FALL_WATER: Sink(); break;
            case MAIN: Cook(); break;
            case NG_RETURN: Return(); break;
            default: Leave(); break;
        }
    }

    void Fall()
    {
        bool isDown = FrameCounter.Reaches(ref s_Cnt, FALL_CNT);
        SetHeight(isDown ? _data.p_WaterY : Maths.Lerp(P_Y_FALL_START, _data.p_WaterY, s_Cnt / FALL_CNT));
        if (!isDown) return;

        SoundManager.playSE(SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU);
        Splash();
        s_WaterInFlag = true;
        s_MoveFlag = FALL_WATER;
    }

    void Sink()
    {
        bool isDown = FrameCounter.Reaches(ref s_Cnt, FALL_WATER_CNT);
        float sway = isDown ? 0 : DIV_X_WATER_WAVE * Maths.Sin(360 * s_Cnt / FALL_WATER_ONE_SIN_CNT);
        SetHeight(isDown ? p_BottomY : Maths.Lerp(_data.p_WaterY, p_BottomY, s_Cnt / FALL_WATER_CNT));
        Object.LocalPosition = Object.LocalPosition with { X = s_BaseX + sway };
        if (isDown) s_MoveFlag = MAIN;
    }

    void Cook()
    {
        if (s_UpWaitCnt > 0)
        {
            s_UpWaitCnt -= qzSysDef.qzCOUNT_UP();
            if (s_UpWaitCnt <= 0) s_AgeCnt = 0;
        }
        else
        {
            s_AgeCnt += qzSysDef.qzCOUNT_UP();
            if (s_State == NAMA) AwaitHeat();
            else if (s_State == PRE_OK) RiseOnce();
            else SetHeight(FloatingHeight());
        }

        if (s_State != OK) return;
        FollowWithBubbles();
        Scorch();
    }

    void AwaitHeat()
    {
        if (s_AgeCnt < s_PreAgeCntMax) return;
        (s_AgeCnt, s_State) = (0, PRE_OK);
    }

    void RiseOnce()
    {
        bool isDone = s_AgeCnt >= AGE_OK_CNT;
        SetHeight(Maths.Lerp(p_BottomY, _data.p_WaterY, isDone ? 0 : 0.5f * Maths.Sin(180 * s_AgeCnt / AGE_OK_CNT)));
        Brown(s_AgeCnt / AGE_OK_CNT);
        if (isDone) GetDone();
    }

    void GetDone()
    {
        (s_AgeCnt, s_State) = (0, OK);
        Show(p_OKIngredObj);
        Wobble(0.25f);
    }

    /// <summary>Up fast and down slowly; the first time it comes all the way from the bottom, then from there in waves.</summary>
    float FloatingHeight()
    {
        float beat = s_AgeCnt % (AGE_OK_ANIM_UP_CNT + AGE_OK_ANIM_DOWN_CNT);
        s_OKStartUpEndFlag |= s_AgeCnt >= AGE_OK_ANIM_UP_CNT;
        float share = !s_OKStartUpEndFlag ? Maths.Sin(90 * beat / AGE_OK_ANIM_UP_CNT)
            : beat <= AGE_OK_ANIM_UP_CNT ? 0.5f + 0.5f * Maths.Sin(270 + 180 * beat / AGE_OK_ANIM_UP_CNT)
            : 0.5f + 0.5f * Maths.Sin(90 + 180 * (beat - AGE_OK_ANIM_UP_CNT) / AGE_OK_ANIM_DOWN_CNT);
        return Maths.Lerp(p_BottomY, _data.p_WaterY, share);
    }

    /// <summary>Back to the bottom, where it rests for a while. What isn't done yet has to cook all over again.</summary>
    void Return()
    {
        SetHeight(Object.LocalPosition.Y + RETURN_SPD * qzSysDef.qzCOUNT_UP());
        if (Object.LocalPosition.Y <= p_BottomY)
        {
            SetHeight(p_BottomY);
            (s_AgeCnt, s_OKStartUpEndFlag, s_UpWaitCnt, s_MoveFlag) = (0, false, AGE_PRE_OK_CNT_MIN, MAIN);
        }
        if (s_State == OK) Scorch();
    }

    void Scorch()
    {
        if (_neverBurns) return;

        s_KogeCnt += qzSysDef.qzCOUNT_UP();
        Darken(Overdone);
        if (s_KogeCnt < AGE_NG_CNT) return;
        Show(p_NGIngredObj);
        (s_MoveFlag, s_State) = (KOGE_WAIT, NG);
    }

    void SetHeight(float height) => Object.LocalPosition = Object.LocalPosition.WithY(height);
}
