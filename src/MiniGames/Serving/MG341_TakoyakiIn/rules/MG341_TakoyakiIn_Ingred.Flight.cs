using static Kelu.MiniGames.MG341.MOVE_TAKOYAKI_IN_INGRED;
using static Kelu.MiniGames.MG341.TAKOYAKI_IN_INGRED_SPD;

namespace Kelu.MiniGames.MG341;

// From the flick until the ball lies on the boat, or is gone. Times are frames, and places are seen from the game's object.
sealed partial class MG341_TakoyakiIn_Ingred
{
    const int NORMAL_SCORE = 300, PLUS_SCORE = 100, CHALLENGE_PLUS_TIME = 120;
    const int V_GOOD_ROLL_NUM = 2;
    const float V_END_ROT_RAND = 20, TAKOYAKI_IN_PICK_IN_CNT = 4;
    const float TAKOYAKI_IN_INGRED_NOT_REATH_ANIM_CNT = 30, TAKOYAKI_IN_INGRED_OUT_ANIM_CNT = 80;
    const float TAKOYAKI_IN_INGRED_NOT_REATH_SECOND_TOP_Y = 1, DIV_X_TAKOYAKI_IN_INGRED_OUT = 1, DIV_Y_TAKOYAKI_IN_INGRED_OUT = 2;
    const float TAKOYAKI_IN_NG_ROLL_SPD_SLOW = 5, TAKOYAKI_IN_NG_ROLL_SPD_FAST = 20;

    /// <summary>By result.</summary>
    static readonly Flight[] Flights =
    [
        new(Top: 15, ArcFrames: 30, Frames: 28, Reach: 0.25f), new(Top: 25, ArcFrames: 30, Frames: 30, Reach: 1),
        new(Top: 40, ArcFrames: 30, Frames: 30, Reach: 1), new(Top: 30, ArcFrames: 18, Frames: 16, Reach: 1.25f),
    ];

    /// <summary>The part that rolls.</summary>
    public SceneObject s_pChildModel = null!;
    public Jelly Softness = null!;
    public SceneObject Dressing = null!;

    SceneObject s_AfterPosObj = null!;
    Vector3 _start, s_AfterPos;

    /// <summary>How a ball that fell short moves on, in each frame.</summary>
    Vector3 _drift;

    float s_Cnt, s_TimeScoreRatio, s_RollSpd;
    int s_NowLinePlayNo;

    Flight Way => Flights[(int)Result];

    /// <param name="flickNo">Which flick of its line it is.</param>
    /// <param name="timeRatio">From 1 for a boat that has just come, to 0.</param>
    public void SetFlight(SceneObject landing, int flickNo, float timeRatio)
    {
        (s_AfterPosObj, s_NowLinePlayNo, s_TimeScoreRatio) = (landing, flickNo, timeRatio);
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        s_YajiData!.Change(INST_CHANGE_COMMAND.INST_OUT);
        Object.SetParent(_game.Object);
        CastShadow();
        s_MoveFlag = ITEM_IN;
    }

    /// <summary>Shows its sauce.</summary>
    public void Dress()
    {
        CastShadow();
        Gathering.Pop(Dressing);
    }

    protected override void OnUpdate() => s_MoveFlag = s_MoveFlag switch
    {
        ITEM_IN when FrameCounter.Reaches(ref s_Cnt, TAKOYAKI_IN_PICK_IN_CNT) => TakeOff(),
        MOVE_ANIM => Fly(),
        NOT_REATH_ANIM => RollAway(),
        OUT_ANIM => BounceAway(),
        _ => s_MoveFlag,
    };

    MOVE_TAKOYAKI_IN_INGRED TakeOff()
    {
        _start = Object.LocalPosition;
        s_AfterPos = s_AfterPosObj.Position - _game.Object.Position;
        var way = s_AfterPos - _start;
        Object.LocalAngles = new(0, 360 - float.RadiansToDegrees(MathF.Atan2(way.Z, way.X)), 0);
        s_RollSpd = Result switch
        {
            NOT_REATH => TAKOYAKI_IN_NG_ROLL_SPD_SLOW,
            OUT => TAKOYAKI_IN_NG_ROLL_SPD_FAST,
            _ => (360 * V_GOOD_ROLL_NUM + Chance.Range(-V_END_ROT_RAND, V_END_ROT_RAND)) / Way.ArcFrames,
        };
        if (Result == OUT) SoundManager.playSEone(SE.SE_EVENT_IKI_FUKU);
        if (Result == GOOD) SoundManager.playSEone(SE.SE_EVENT_HSJ_JUMP);
        else task_ChallengeCombo.ResetComboNum();
        return MOVE_ANIM;
    }

    MOVE_TAKOYAKI_IN_INGRED Fly()
    {
        // No further than to the end, or the ball would lie askew after a long frame.
        float frames = MathF.Min(qzSysDef.qzCOUNT_UP(), Way.Frames - s_Cnt);
        s_Cnt += frames;
        float share = s_Cnt / Way.ArcFrames;
        float ground = Result == NOT_REATH || share <= 0.5f ? _start.Y : s_AfterPos.Y;
        var place = Vector3.Lerp(_start, s_AfterPos, Way.Reach * share)
            .WithY(ground + (Way.Top - ground) * Maths.Sin(180 * share));
        Object.LocalPosition = Result == NOT_REATH ? BeforeCounter(place) : place;
        Roll(Result == GOOD ? -2 * frames : -frames);
        if (s_Cnt < Way.Frames) return MOVE_ANIM;

        s_Cnt = 0;
        return Result switch { NOT_REATH => FallShort(), OUT => BounceOff(), _ => Land() };
    }

    MOVE_TAKOYAKI_IN_INGRED Land()
    {
        Object.SetParent(s_AfterPosObj);
        Object.LocalPosition = Vector3.Zero;
        Softness.Slap(0.4f);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_HALF_CUT);
        eff_PT_ox.SpreadHearts(_game.p_MaruData, Object);
        if (Result == GOOD)
        {
            task_ChallengeCombo.AddComboNum(false);
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
            MoveClock.m_AddTime = CHALLENGE_PLUS_TIME;
        }
        else MG_NumberScore.AddScore(NORMAL_SCORE);

        MG_NumberScore.AddScore((int)(s_TimeScoreRatio * PLUS_SCORE));
        return ALL_END;
    }

    MOVE_TAKOYAKI_IN_INGRED FallShort()
    {
        Crush(Object);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        _drift = (s_AfterPos - _start) * (Way.Reach / Way.ArcFrames);
        _start = Object.LocalPosition;
        return NOT_REATH_ANIM;
    }

    /// <summary>It fades during a last hop, and some time later it is gone.</summary>
    MOVE_TAKOYAKI_IN_INGRED RollAway()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        float share = MathF.Min(s_Cnt / TAKOYAKI_IN_INGRED_NOT_REATH_ANIM_CNT, 1);
        Object.LocalPosition = BeforeCounter((_start + _drift * share * TAKOYAKI_IN_INGRED_NOT_REATH_ANIM_CNT)
            .WithY(_start.Y + TAKOYAKI_IN_INGRED_NOT_REATH_SECOND_TOP_Y * Maths.Sin(180 * share)));
        Roll(qzSysDef.qzCOUNT_UP());
        qzModel_Material.SetAlpha_AllRenders(Object, 1 - share);
        return s_Cnt < TAKOYAKI_IN_INGRED_OUT_ANIM_CNT ? NOT_REATH_ANIM : ALL_END;
    }

    static Vector3 BeforeCounter(Vector3 place) => place with { X = MathF.Min(place.X, Stall.End) };

    MOVE_TAKOYAKI_IN_INGRED BounceOff()
    {
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        return OUT_ANIM;
    }

    MOVE_TAKOYAKI_IN_INGRED BounceAway()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        Object.LocalPosition +=
            qzSysDef.qzCOUNT_UP() * new Vector3(DIV_X_TAKOYAKI_IN_INGRED_OUT, DIV_Y_TAKOYAKI_IN_INGRED_OUT, 0);
        Roll(qzSysDef.qzCOUNT_UP());
        if (!qzMath.qzMath_IsScreenOut(Object, SceneCameras.Main) && s_Cnt < TAKOYAKI_IN_INGRED_OUT_ANIM_CNT) return OUT_ANIM;

        Crush(_game.s_GushaPosObj);
        return ALL_END;
    }

    void CastShadow()
    {
        foreach (var part in Object.GetAllInTree<MeshRenderer>(includeInactive: true)) part.CastsShadow = true;
    }

    void Roll(float frames) => s_pChildModel.LocalAngles += new Vector3(0, 0, frames * s_RollSpd);

    void Crush(SceneObject place)
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(place);
        // That of a ball that flew over the boat stays beside it: the next ball's heart is shown there.
        var way = Result == OUT ? eEF_GUSHA_DIRECT.DL : seen.Y > 0 ? eEF_GUSHA_DIRECT.DR : eEF_GUSHA_DIRECT.UR;
        eff_Gusha.Entry(_game.p_GushaData, seen with { Z = defineApl.Z_EFF + 2 * s_NowLinePlayNo }, eff_Gusha.EFF_FRAME_DEF, way);
    }

    /// <param name="Top">The height of the arc.</param>
    /// <param name="ArcFrames">The length of the whole arc, of which it flies <paramref name="Frames"/>.</param>
    /// <param name="Reach">How much of the way to its place on the boat the whole arc covers.</param>
    sealed record Flight(float Top, float ArcFrames, float Frames, float Reach) : IShared;
}
