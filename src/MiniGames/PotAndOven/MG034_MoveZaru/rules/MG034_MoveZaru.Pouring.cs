using static Kelu.MiniGames.MG034.MG034_MOVE_FLAG;
using static Kelu.MiniGames.MG034.MG034_MoveZaru_Data;

namespace Kelu.MiniGames.MG034;

// The pot in the player's hand, its water, and the pieces that come with it.
sealed partial class MG034_MoveZaru
{
    const float NABE_MOVE_R_MIN = 360, NABE_MOVE_R_WATER_START = 340, NABE_MOVE_R_MAX = 270, NAME_MOVE_R_SPD = 3;
    const float WATER_POWER_CHANGE_SPD = 0.01f, WATER_SPD_LOW = 1, WATER_SPD_MAX = 90, WATER_SPD_MIN = 5;
    const float WATER_SPD_IN_LIMIT = 29, WATER_SPD_OUT = 35, WATER_SPD_INGRED = 22, WATER_SPD_OVER = 60;
    const float WATER_RENAIBDER_MAX = 420 * p_MaxWaterRatio;
    const float INGRED_OUT_WATER_NUM_OVER_SPD = 3 * p_UseWaterRatio, INGRED_OUT_WATER_NUM = 4.5f * p_UseWaterRatio;
    const float INGRED_OUT_WATER_NUM_LOW = 9 * p_UseWaterRatio;
    const float INGRED_FORCE_LOW = 15, INGRED_FORCE_MAX = 90;
    const float FullPot = 0.72f, SplashRate = 40;

    /// <summary>What would land so near the colander's far edge is past it before it has come down.</summary>
    const float NearMiss = 1.5f;

    /// <summary>From a steep tilt on the pot stays behind its pivot by this share, so that one still sees into it.</summary>
    const float Steep = 50, HeldBack = 0.7f;

    const SE WaterSound = SE.SE_KYOTSU_MIZU_LOOP_KOBOSU;

    /// <summary>The less water is left, the weaker it runs: shares of the pot, and of the power.</summary>
    static readonly (float Left, float Power)[] WeakerFrom = [(0.1f, 0.1f), (0.2f, 0.4f), (0.3f, 0.6f), (0.5f, 0.85f)];

    /// <summary>Where the water leaves the pot.</summary>
    static readonly Vector3 Lip = new Vector3(-2.4f, -1.6f, 0) - NABE_LOCAL_POS;

    /// <summary>From there the water is drawn, so that it is seen to run over the rim.</summary>
    static readonly Vector3 OverRim = new(-2.4f, 1.6f, 0);

    readonly List<MG034_MoveZaru_Ingred> s_IngredTask = [];

    /// <summary>The channels of the water's sound: the first swells up to half the power, the next one beyond it.</summary>
    readonly int[] _rush = new int[2];

    float s_NowWaterPower, s_RemainderWater = WATER_RENAIBDER_MAX, s_PreOutRemainderWater = WATER_RENAIBDER_MAX;
    float _angle = NABE_MOVE_R_MIN, _speed;

    /// <summary>The speed that the water will have soon, if the finger stays where it is.</summary>
    float _speedToCome;

    bool _isHeld, s_WaterInFlag;
    int s_IngredSetNum;

    /// <summary>The pieces in the colander.</summary>
    public int s_ClearNum { get; private set; }

    /// <summary>How strongly the water runs at full tilt, from 0 to 1.</summary>
    public float MostPower => GetRemainderWaterPower(1);

    bool IsAllOut => s_IngredSetNum >= p_MaxIngredNum || s_ClearNum >= p_VeryGoodNum;

    MG034_MOVE_FLAG MainFunc_MoveZaru()
    {
        if (s_IngredTask.Count == 0 && IsAllOut)
        {
            StopWater();
            return LastAnimFunc();
        }

        float frames = qzSysDef.qzCOUNT_UP();
        float target = IsAllOut || HasTimeRunOut ? NABE_MOVE_R_MIN : FollowTouch();
        IngredDataListFunc();
        TurnPot(target);
        RunWater(PourRatio(target), frames);
        p_NabeWaterModel.Fill = MathF.Min(FullPot * s_RemainderWater / WATER_RENAIBDER_MAX, p_NabeWaterModel.Holds);
        if (IsPieceDue()) WashOut();
        return s_RemainderWater > 0 || s_IngredTask.Count > 0 ? MAIN_FUNC : RunDry();
    }

    void TurnPot(float target)
    {
        _angle = Maths.MoveTowards(_angle, target, NAME_MOVE_R_SPD * qzSysDef.qzCOUNT_UP());
        Tilt(_angle, HeldBack * MathF.Max(NABE_MOVE_R_MIN - _angle - Steep, 0));
    }

    /// <summary>Turns the pot about its pivot, from which the pot itself may stay behind.</summary>
    void Tilt(float angle, float heldBack)
    {
        p_NabeRollCenterObj.LocalAngles = new(0, 0, angle);
        _lean.LocalAngles = new(0, 0, heldBack);
        _hand.Active = angle is < NABE_MOVE_R_MIN and >= NABE_MOVE_R_MAX;
        _load.Lean(NABE_MOVE_R_MIN - angle - heldBack);
    }

    /// <summary>By the tilt that the finger asks for, how strongly the water is to run.</summary>
    static float PourRatio(float target) =>
        Maths.Clamp01((NABE_MOVE_R_WATER_START - target) / (NABE_MOVE_R_WATER_START - NABE_MOVE_R_MAX));

    float FollowTouch()
    {
        if (!_isHeld)
        {
            if (!qzCommon.chkTPcell_Camera(p_NabeModelObj, p_Camera)) return NABE_MOVE_R_MIN;
            _isHeld = true;
            _turn.Begin();
            SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        }

        if (qzInput.GetTpDat().m_bTouchOn) return float.Lerp(NABE_MOVE_R_MIN, NABE_MOVE_R_MAX, _turn.Share);

        _isHeld = false;
        // It was tilted far enough, but the water takes a moment.
        if (s_IngredSetNum == 0 && _speedToCome >= WATER_SPD_INGRED) Caption.Say(Tip.Longer);
        SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_OKU);
        return NABE_MOVE_R_MIN;
    }

    float GetRemainderWaterPower(float power)
    {
        if (s_RemainderWater <= 0) return 0;
        foreach (var (left, share) in WeakerFrom)
            if (s_RemainderWater <= left * WATER_RENAIBDER_MAX) return share * power;
        return power;
    }

    void RunWater(float ratio, float frames)
    {
        float wanted = GetRemainderWaterPower(ratio);
        _speedToCome = float.Lerp(WATER_SPD_LOW, WATER_SPD_MAX, wanted);
        s_NowWaterPower = Maths.MoveTowards(s_NowWaterPower, wanted, WATER_POWER_CHANGE_SPD * frames);
        _speed = float.Lerp(WATER_SPD_LOW, WATER_SPD_MAX, s_NowWaterPower);
        if (_speed is > WATER_SPD_IN_LIMIT and < WATER_SPD_OUT) _speed = WATER_SPD_IN_LIMIT;
        if (_speed < WATER_SPD_MIN)
        {
            StopWater();
            return;
        }

        if (!s_WaterInFlag)
        {
            s_WaterInFlag = true;
            for (int i = 0; i < _rush.Length; i++) _rush[i] = SoundManager.playLoopSE(WaterSound);
        }
        for (int i = 0; i < _rush.Length; i++) SoundManager.setVolume(_rush[i], Maths.Clamp01(_rush.Length * Power - i));

        s_RemainderWater = MathF.Max(s_RemainderWater - Power * frames, 0);
        var lip = LipPlace;
        s_WaterObj.Object.Position = lip + OverRim;
        s_WaterObj.Flow = float.Lerp(0.4f, 1, Power);
        s_WaterObj.Radius = float.Lerp(1.6f, 3.4f, Power);
        var landing = lip.WithY(1) + Vector3.UnitX * MG034_MoveZaru_Ingred.Reach(Force, lip.Y);
        s_WaterObj.AimAt(landing);
        _splash.Object.Position = landing.WithY(landing.X < p_ZaruEdgeObj.Position.X ? 3 : 0.5f);
        _splash.Rate = s_WaterObj.Lands ? SplashRate : 0;
    }

    /// <summary>How strongly the water runs, from 0 to 1.</summary>
    float Power => PowerAt(_speed);

    float Force => ForceAt(_speed);

    /// <summary>If the finger stays where it is, the food will fly past the colander, or just miss it.</summary>
    bool FliesPast =>
        LipPlace.X + MG034_MoveZaru_Ingred.Reach(ForceAt(_speedToCome), LipPlace.Y) > p_ZaruEdgeObj.Position.X - NearMiss;

    static float PowerAt(float speed) => (speed - WATER_SPD_LOW) / (WATER_SPD_MAX - WATER_SPD_LOW);

    static float ForceAt(float speed) => float.Lerp(INGRED_FORCE_LOW, INGRED_FORCE_MAX, PowerAt(speed));

    Vector3 LipPlace => p_NabeModelObj.PointToWorld(Lip);

    void StopWater()
    {
        (_speed, s_WaterObj.Flow, _splash.Rate) = (0, 0, 0);
        if (!s_WaterInFlag) return;
        s_WaterInFlag = false;
        SoundManager.stopSE(WaterSound);
    }

    bool IsAlmostDry => s_RemainderWater < 0.1f * WATER_RENAIBDER_MAX;

    bool IsPieceDue()
    {
        float drained = s_PreOutRemainderWater - s_RemainderWater;
        return s_IngredSetNum < p_MaxIngredNum && s_WaterInFlag && (
            (_speed > WATER_SPD_OVER && drained >= INGRED_OUT_WATER_NUM_OVER_SPD)
            || (_speed >= WATER_SPD_INGRED && drained >= INGRED_OUT_WATER_NUM)
            || (IsAlmostDry && drained >= INGRED_OUT_WATER_NUM_LOW));
    }

    void WashOut()
    {
        s_PreOutRemainderWater = s_RemainderWater;
        if (_speed > WATER_SPD_OVER) SoundManager.playSEoneShot(SE.SE_WD1_MG088_BALLOON_TOBU);
        else if (_speed > WATER_SPD_OUT) SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        else
        {
            SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
            SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        }
        Throw(LipPlace, new(Force, 0, 0));
    }

    void Throw(Vector3 place, Vector3 push)
    {
        var piece = new SceneObject("Piece", m_objMainParent).AsMover();
        piece.Part("Model", Materials.Wet,
            Meshes.Of((Food: p_FileData, Kind: s_IngredSetNum % 3), static key => key.Food.p_FallModelData(key.Kind)));
        piece.Position = place;
        var flying = piece.Add(new MG034_MoveZaru_Ingred { s_EdgePosData = p_ZaruEdgeObj });
        flying.Push(push);
        s_IngredTask.Add(flying);
        s_IngredSetNum++;
        ShowLoad();
    }

    /// <summary>Once enough is in the colander, the pot leaves, and must be empty.</summary>
    void ShowLoad()
    {
        float landed = (float)s_ClearNum / p_VeryGoodNum, thrown = (float)s_IngredSetNum / p_MaxIngredNum;
        _load.Share = 1 - Maths.Clamp01(MathF.Max(landed, thrown));
    }

    void IngredDataListFunc()
    {
        for (int i = s_IngredTask.Count - 1; i >= 0; i--)
        {
            var piece = s_IngredTask[i];
            if (piece.HasLanded is not { } landed) continue;
            s_IngredTask.RemoveAt(i);
            piece.Object.Destroy();
            if (landed) SetIngredInAnim();
        }
    }

    void SetIngredInAnim()
    {
        SoundManager.playSE(p_FileData.p_SoundTypeNo == 0 ? SE.SE_KYOTSU_DANGO_MARUKUSURU : SE.SE_KYOTSU_OTOSU_BECHA2);
        s_ClearNum++;
        ShowLoad();
        s_ZaruIngredModel.Show((float)s_ClearNum / p_MaxIngredNum);
        p_MeterTask.SetTarget(s_ClearNum, 2);
    }
}
