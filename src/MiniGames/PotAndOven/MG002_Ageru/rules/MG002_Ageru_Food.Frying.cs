using static Kelu.MiniGames.MG002.MG002_Ageru_Food.Step;

namespace Kelu.MiniGames.MG002;

// In the oil: down to the bottom, and up again, the higher the more it is done.
sealed partial class MG002_Ageru_Food
{
    const int FOOD_KOGE_TYPE_MAX = 6, FOOD_KOGE_TYPE_MAX_01 = 4, FOOD_KOGE_TYPE_SUCCESS = 3;
    const float FOOD_KOGE_FRAME = 180, FOOD_KOGE_FRAME_SUCCESS = 300, JUMP_FRAME_FOOD_UP = 20;
    const float FIRST_FOOD_UP_Y_OFF = -3, FIRST_FOOD_UP_Y_OFF_SUCCESS = -0.5f;
    const float FOOD_FUYOFUYO_FRAME = 60, FOOD_FUYOFUYO_LEN = 0.5f, FOOD_FUYOFUYO_LEN_01 = 0.2f;

    const float Thick = 5, Thin = 0.1f;

    /// <summary>How far from the pot's middle it can float.</summary>
    const float Reach = 5.6f;

    /// <summary>Nearer to the player, the pot's wall would hide what lies on the bottom.</summary>
    const float SeenUpTo = -1, SlideSeconds = 0.3f;

    /// <summary>From this share of a golden piece's time on, it darkens as a warning.</summary>
    const float DarkensFrom = 0.5f;

    /// <summary>How done it looks at the beginning of each stage.</summary>
    static readonly float[] Looks = [Cooking.Raw, 0.15f, 0.5f, Cooking.Done, 1.24f, Cooking.Burnt, Cooking.Burnt];

    int m_sFoodKogeType;
    float m_fFrame_Fuyofuyo;
    Vector3 m_vec3Pos_Base;
    task_ModelCircleJump m_compCircleJump_Food = null!;

    public bool IsGolden => m_sFoodKogeType == FOOD_KOGE_TYPE_SUCCESS;

    /// <summary>It has been in the oil, and must go back there.</summary>
    public bool IsHalfDone => m_sFoodKogeType is > 0 and < FOOD_KOGE_TYPE_SUCCESS;

    /// <summary>Lost, wherever it goes.</summary>
    public bool IsOverdone => m_sFoodKogeType > FOOD_KOGE_TYPE_SUCCESS;

    bool HasOverdoneStage => m_compAgeruSub.Data.m_eGameMode == eGAME_MODE_002_DEF._00;

    bool IsBurnt => m_sFoodKogeType == (HasOverdoneStage ? FOOD_KOGE_TYPE_MAX : FOOD_KOGE_TYPE_MAX_01);

    float getKogeFrame => IsGolden ? FOOD_KOGE_FRAME_SUCCESS : FOOD_KOGE_FRAME;

    Step Fry() => m_iProc switch
    {
        Step.Enter => Splash(),
        Sink when IsSettled => LieOnBottom(),
        CookBelow when m_fFrame >= FOOD_KOGE_FRAME => FinishBelow(),
        Rise => BeginRise(),
        Rising when m_compCircleJump_Food.IsEnd() => ArriveAbove(),
        Float => Cook(),
        _ => m_iProc,
    };

    Step Splash()
    {
        SoundManager.playSE(SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU);
        var place = Object.LocalPosition.WithY(MG002_Ageru.SUIMEN_Y);
        effPT_Ripple_EX.Entry(effPT_Ripple_EX.Load(eEFF_RIPPLE_TYPE._00_00), Object.Parent, eEFF_RIPPLE_TYPE._00_00, place);
        m_compAgeruSub.Oil.Plop(place.X, place.Z);
        m_rigidbody_Food.Drag = Thick;
        // The drag stops it where it can be seen.
        m_rigidbody_Food.Velocity -= Thick * Math.Max(place.Z - SeenUpTo, 0) * Vector3.UnitZ;
        return Sink;
    }

    Step LieOnBottom()
    {
        StopFalling();
        m_compAgeruSub.m_sFoodNabeCnt++;
        ShowCrowd();
        HoldStill();
        m_rigidbody_Food.Drag = Thin;
        _home = HomeAt(Object.LocalPosition);
        if (m_sFoodKogeType > 0) return Rise;
        setFood();
        var place = Object.LocalPosition;
        if (place.Z > SeenUpTo) Tween.MoveToLocal(Object, place.WithZ(SeenUpTo), SlideSeconds, Ease.OutQuad);
        _home.Z = Math.Min(_home.Z, SeenUpTo);
        return CookBelow;
    }

    Step FinishBelow()
    {
        setFood();
        return Rise;
    }

    /// <summary>What has come to lie against the wall, or on end, floats up level and clear of it.</summary>
    Step BeginRise()
    {
        var place = IsGolden ? _home : Object.LocalPosition.WithY(0);
        if (place.Length() > Reach) place = Reach * place.Normalized;
        m_vec3Pos_Base = place.WithY(MG002_Ageru.SUIMEN_Y + (IsGolden ? FIRST_FOOD_UP_Y_OFF_SUCCESS : FIRST_FOOD_UP_Y_OFF));
        m_compCircleJump_Food = task_ModelCircleJump.Entry(Object, m_vec3Pos_Base, 0, JUMP_FRAME_FOOD_UP,
            eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false, in_bCheckKinematic: true);
        Tween.TurnToLocal(Object, Vector3.Zero, JUMP_FRAME_FOOD_UP / qzSysDef._FPS_UPDATE, Ease.OutQuad);
        return Rising;
    }

    Step ArriveAbove()
    {
        m_compCircleJump_Food.Release();
        m_fFrame_Fuyofuyo = 0;
        return Float;
    }

    Step Cook()
    {
        m_fFrame_Fuyofuyo = (m_fFrame_Fuyofuyo + qzSysDef.qzCOUNT_UP()) % FOOD_FUYOFUYO_FRAME;
        float amplitude = HasOverdoneStage ? FOOD_FUYOFUYO_LEN : FOOD_FUYOFUYO_LEN_01;
        Object.LocalPosition =
            m_vec3Pos_Base + amplitude * Maths.Sin(360 * m_fFrame_Fuyofuyo / FOOD_FUYOFUYO_FRAME) * Vector3.UnitY;
        if (HasTimeRunOut) return Float;

        if (IsTouched()) return TakeOut();

        // The step's counter has gone on at full speed.
        m_fFrame -= qzSysDef.qzCOUNT_UP() * (1 - m_compAgeruSub.m_fFrameAdd_Nabe);
        return m_fFrame >= getKogeFrame ? Advance() : Float;
    }

    Step TakeOut()
    {
        m_compAgeruSub.m_objTouch_Food = this;
        LeaveOil();
        HoldStill();
        Object.LocalAngles = Vector3.Zero;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        _jelly.Slap(-0.12f);
        return Held;
    }

    Step Advance()
    {
        setFood();
        if (IsGolden)
        {
            m_compAgeruSub.Light.EntryPTLightEx(Object);
            _jelly.Slap(0.25f);
        }
        if (!IsBurnt) return Rise;

        _cooking.Doneness = Cooking.Burnt;
        LeaveOil();
        return Burn;
    }

    /// <summary>To the next stage. The last but one is left out.</summary>
    void setFood()
    {
        m_sFoodKogeType++;
        if (m_sFoodKogeType == FOOD_KOGE_TYPE_MAX - 1) m_sFoodKogeType = FOOD_KOGE_TYPE_MAX;
    }

    void LeaveOil()
    {
        m_compAgeruSub.m_sFoodNabeCnt = Math.Max(m_compAgeruSub.m_sFoodNabeCnt - 1, 0);
        ShowCrowd();
    }

    /// <summary>Cooler oil is quieter.</summary>
    void ShowCrowd() => m_compAgeruSub.SetSeLoopAburaVol(
        m_compAgeruSub.m_sFoodNabeCnt > (HasOverdoneStage ? 2 : 4) ? 0.5f : 1);

    void ShowDoneness()
    {
        if (m_iProc is not (CookBelow or Float or Rising)) return;

        float share = m_iProc == Rising ? 0 : Maths.Clamp01(m_fFrame / getKogeFrame);
        if (IsGolden) share = 0.8f * Maths.SmoothStep(DarkensFrom, 1, share);
        _cooking.Doneness = Maths.Lerp(Looks[m_sFoodKogeType], Looks[Math.Min(m_sFoodKogeType + 1, Looks.Length - 1)], share);
    }
}
