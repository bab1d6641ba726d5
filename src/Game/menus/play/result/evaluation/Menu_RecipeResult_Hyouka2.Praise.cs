using static Kelu.Game.RECIPE_RANK_DEF;
using static Kelu.Game.SoundManagerTable;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

// What Kelu makes of each step, and of the dish.
public sealed partial class Menu_RecipeResult_Hyouka2
{
    const float FRAME_WAIT_JINGLE = 120;

    /// <summary>By rank.</summary>
    static readonly (Body Body, Eye Eye, Mouth Mouth, VOICE Voice)[] Praises =
    [
        (Body.RECOVRY_SUCCESS, Eye.HEART, Mouth.RESULT_VERYGOOD, eKELU_VOICE_RESULT_PERFECT),
        (Body.SINGLE_GOOD, Eye.RESULT_GOOD, Mouth.NORMAL, eKELU_VOICE_NEW_REC),
        (Body.GATTU_SMALL, Eye.RESULT_GOOD, Mouth.RESULT_VERYGOOD, eKELU_VOICE_SHOP_NORMAL),
        (Body.SHISHOKU_OISHII, Eye.SMISS2_FUSHIME, Mouth.NORMAL, eKELU_VOICE_RESULT_BAD2),
    ];

    /// <summary>By the grade of a step, down to one star.</summary>
    static readonly (Body Body, float? Speed, SE Sound)[] Reactions =
    [
        (Body.SHOCK, 1.5f, SE.MGCOM_SUCCESS),
        (Body.GATTU, 1.25f, SE.MG02_BLOOM),
        (Body.GATTU_SMALL, null, SE.CLOSE_GARDEN_POINT),
    ];

    VOICE m_eVoice = VOICE.VOICE_02;
    eff_PT_AreaKira? m_compAreaKira;

    /// <summary>With nothing more to announce, the jingle plays under Kelu's voice.</summary>
    bool m_bSkipVoice => m_eDiffOpen == MG_RANK_DEF.NONE;

    /// <summary>Keeps the sparkles of a golden dish off the page while it is decorated.</summary>
    public void SetSparkleOn(bool on) => m_compAreaKira?.Object.Active = on;

    /// <summary>The jingle of a rank. Mode 0 has a second set of them.</summary>
    public static SE GetResultSeNo(RECIPE_RANK_DEF resultRank, int mode) => (resultRank, mode) switch
    {
        (NOPLAY, _) => SE.SE_JIN_KELU_HYOUKA_MORE,
        (PERFECT, 0) => SE.SE_KAKUTOKU_COMPLETE,
        (NORMAL or BAD, 0) => SE.SE_JIN_EVENT_FAIL,
        (_, 0) => SE.SE_JIN_KELU_HYOUKA_MOST,
        (GOOD, _) => SE.MGCOM_PRIZE_GIVE,
        (NORMAL, _) => SE.SE_GOCHISOU_HYOUKA_NORMAL,
        (BAD, _) => SE.SE_GOCHISOU_HYOUKA_BAD,
        _ => SE.SE_GOCHISOU_HYOUKA_PERFECT,
    };

    void setResultSeNo(int mode) => SoundManager.playSE(GetResultSeNo(m_eScore, mode));

    void ReactTo(MINIGAMESCORE grade)
    {
        if (grade >= MINIGAMESCORE.BAD_ZERO)
        {
            m_compKeluControl.SetAnim_KeluControl_Restart(eCHARA_POSE_CATEGORY_DEF.BAD, eCHARA_POSE_TYPE_DEF.NO1);
            SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
            return;
        }
        var (body, speed, sound) = Reactions[(int)grade];
        m_compKeluControl.SetAnim_KeluControl_Restart(body, Eye.RECOVRY_SUCCESS, Mouth.NORMAL);
        if (speed is { } faster) m_compKeluControl.SetKeluControl_AnimSpeed(eKELU_ANIM_TYPE_DEF.BODY, faster);
        SoundManager.playSEone(sound);
    }

    void Taste()
    {
        SoundManager.playSE(SE.SE_KYOTSU_AJIMI_EAT);
        Pose(Body.SMISS1, Eye.NORMAL, Mouth.NORMAL);
    }

    void Pose(Body body, Eye eye, Mouth mouth)
    {
        m_compKeluControl.SetAnim_KeluControl(body, eye, mouth);
        m_compKeluControl.SetKeluControl_AnimSpeed(eKELU_ANIM_TYPE_DEF.BODY, 1);
    }

    IEnumerator<Wait> Praise()
    {
        if (m_eScore <= BAD)
        {
            (var body, var eye, var mouth, m_eVoice) = Praises[(int)m_eScore];
            Pose(body, eye, mouth);
        }
        if (m_eScore == PERFECT) SparkleForEver();
        if (m_bSkip_Effect) yield break;
        keluSound.KeluVoicePlay(m_eVoice);
        yield return Wait.Until(() => m_bSkipVoice || !keluSound.KeluIsVoicePlay(m_eVoice));
        setResultSeNo(1);
        yield return Pause(FRAME_WAIT_JINGLE);
    }

    void SparkleForEver()
    {
        m_compAreaKira = eff_PT_AreaKira.Entry(_sparkleTemplate, null, Vector3.Zero);
        m_compAreaKira?.SetExecute();
        m_compAreaKira?.SetMugen();
    }
}
