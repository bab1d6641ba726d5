using static Kelu.Game.eMG_BONUS_PIC_TYPE;

namespace Kelu.Game;

/// <summary>
/// A tilted burst with a word, which pops in, waits and pops out. Each entry answers a holder that is destroyed at the end.
/// </summary>
public sealed class MG_Bonus : Component
{
    public const string TemplatePath = "Qv/MG/_common/MG_Bonus";

    enum Step { Show = 0, ComingIn = 1, Hold = 10, Hide = 20, GoingOut = 21, Done = 100 }

    const float FRAME_SCALE_IN_BOARD = 5, FRAME_SCALE_IN_TEXT = 13, FRAME_SCALE_WAIT = 33;
    const float FRAME_SCALE_OUT_BOARD = 5, FRAME_SCALE_OUT_TEXT = 13;
    const float BONUS_VOICE_WAIT_CNT = 48;
    const int BONUS_ROT = 40;

    static readonly Vector3 VEC_SCA_BOARD = new(2, 2, 1);
    static readonly Vector3 VEC_SCA_FONT = new(1.8f, 1.8f, 1), VEC_SCA_FONT_MAKERU = new(1.2f, 1.5f, 1);
    static readonly Vector3 VEC_SCA_FONT_GET = new(3.5f, 3.5f, 1), VEC_SCA_FONT_LOST = new(3, 3, 1);
    static readonly Vector3 VEC_POS_FONT_LOST = new(0, -7.5f, 0);

    /// <summary>One template for each <see cref="eMG_BONUS_BOARD"/>.</summary>
    public SceneObject[] m_sprBoard = [];

    public SceneObject m_prefab_TextFont = null!;

    SceneObject m_baseObj = null!;
    float m_fScale = 1;
    bool m_bVoiceOn, m_bSeOn;
    eMG_BONUS_PIC_TYPE m_UsePicType;
    GAME_NO_DEF m_eGameNo;
    eMG_BONUS_BOARD m_eUseBoardType;
    Step m_sProc;
    float m_fFrame;
    task_CellFade _boardFade = null!, _textFade = null!;

    (string? Words, FONTTEXT_COLOR Color) Saying => m_UsePicType switch
    {
        _OOSUGI => (keluTextTable.Get(eKELU_TEXT.BNS_OOSUGI), FONTTEXT_COLOR.RED),
        _HAYAI => (keluTextTable.Get(eKELU_TEXT.BNS_HAYAI), FONTTEXT_COLOR.BLUE),
        _OSOI => (keluTextTable.Get(eKELU_TEXT.BNS_OSOI), FONTTEXT_COLOR.RED),
        _TUYOSUGI => (keluTextTable.Get(eKELU_TEXT.BNS_TUYOSUGI), FONTTEXT_COLOR.RED),
        _YOWASUGI => (keluTextTable.Get(eKELU_TEXT.BNS_YOWASUGI), FONTTEXT_COLOR.BLUE),
        _MGNAME => (keluMgNameText.GetTextMgName(keluGameInfo.MG_GET_GAMENUM_TRUE(m_eGameNo), 0), FONTTEXT_COLOR.B_WHITE2),
        _GET => ("", FONTTEXT_COLOR.RED_BLACK),
        _LOST => (keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.LOST), FONTTEXT_COLOR.W_PURPLE),
        _HIT => (keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.HIT), FONTTEXT_COLOR.RED_BLACK),
        _TOO_FAST => (keluMgNameText.Shared("TooFast"), FONTTEXT_COLOR.BLUE),
        _ => (keluTextTable.Get(eKELU_TEXT.BNS_SUGOI), FONTTEXT_COLOR.ORANGE),
    };

    Vector3 TextScale => m_eUseBoardType switch
    {
        eMG_BONUS_BOARD._GET => VEC_SCA_FONT_GET,
        eMG_BONUS_BOARD._LOST => VEC_SCA_FONT_LOST,
        _ => m_UsePicType == _MGNAME ? VEC_SCA_FONT_MAKERU : VEC_SCA_FONT,
    };

    bool HaveFadesEnded => _boardFade.Get_End() && _textFade.Get_End();

    public static SceneObject Entry(SceneObject prefab, eMG_BONUS_MODE eMode) => Entry(prefab, _NORMAL, eMode);

    public static SceneObject Entry(SceneObject prefab, eMG_BONUS_PIC_TYPE eType, eMG_BONUS_MODE eMode, bool bVoiceOff = true) =>
        Make(prefab, eType, eMode, bVoiceOff).m_baseObj;

    public static SceneObject Entry(SceneObject prefab, eMG_BONUS_PIC_TYPE eType, eMG_BONUS_MODE eMode, eMG_BONUS_BOARD eBoard)
    {
        var bonus = Make(prefab, eType, eMode, voiceOff: true);
        bonus.m_eUseBoardType = eBoard;
        return bonus.m_baseObj;
    }

    public static SceneObject EntryMGNo(SceneObject prefab, eMG_BONUS_MODE eMode, GAME_NO_DEF eGameNo)
    {
        var bonus = Make(prefab, _MGNAME, eMode, voiceOff: true);
        bonus.m_eGameNo = eGameNo;
        return bonus.m_baseObj;
    }

    protected override void OnUpdate() => m_sProc = m_sProc switch
    {
        Step.Show => Show(),
        Step.ComingIn when HaveFadesEnded => Step.Hold,
        Step.Hold when FrameCounter.Reaches(ref m_fFrame, FRAME_SCALE_WAIT) => Step.Hide,
        Step.Hide => Hide(),
        Step.GoingOut when HaveFadesEnded => Finish(),
        _ => m_sProc,
    };

    static MG_Bonus Make(SceneObject prefab, eMG_BONUS_PIC_TYPE type, eMG_BONUS_MODE mode, bool voiceOff)
    {
        var holder = Ui.Group(null, "Bonus");
        var bonus = prefab.Copy(holder).GetInTree<MG_Bonus>()!;
        bool isSmall = mode == eMG_BONUS_MODE._SCALE_HALF_NO_VOICE;
        bonus.m_baseObj = holder;
        bonus.m_UsePicType = type;
        bonus.m_fScale = isSmall ? 0.5f : 1;
        bonus.m_bSeOn = mode != eMG_BONUS_MODE._MODEL_ANIM_ONLY;
        bonus.m_bVoiceOn = bonus.m_bSeOn && !isSmall && !voiceOff;
        return bonus;
    }

    static task_CellFade Scale(SceneObject piece, eCELLFADE_MODE mode, float frames, float size) =>
        task_CellFade.EntryTask(piece, eCELLFADE_TYPE.SCALE, mode, frames, 1, size, useBase: true);

    Step Show()
    {
        int tilt = qzRand.qzGetRand(100) * BONUS_ROT / 100 - BONUS_ROT / 2;
        var board = m_sprBoard[(int)m_eUseBoardType].Copy(Object).Turned(0, 0, tilt);
        board.LocalScale = VEC_SCA_BOARD;
        _boardFade = Scale(board, eCELLFADE_MODE.IN, FRAME_SCALE_IN_BOARD, m_fScale);

        var text = qzFontText.Entry(m_prefab_TextFont, Object);
        text.SetText(Saying.Words);
        text.SetColor(Saying.Color);
        text.SetScale(TextScale);
        text.Object.At((m_UsePicType == _LOST ? VEC_POS_FONT_LOST : Vector3.Zero).WithZ(-1)).Turned(0, 0, tilt);
        _textFade = Scale(text.Object, eCELLFADE_MODE.IN, FRAME_SCALE_IN_TEXT, 1);

        if (m_bSeOn) SoundManager.playSEone(SE.SE_BOUNAS_SHUTOKU);
        if (m_bVoiceOn) SoundManager.playVOICEWait(SoundManagerTable.eKELU_VOICE_YATTANE, BONUS_VOICE_WAIT_CNT);
        return Step.ComingIn;
    }

    Step Hide()
    {
        _boardFade.ReleaseTask();
        _textFade.ReleaseTask();
        _boardFade = Scale(_boardFade.Object, eCELLFADE_MODE.OUT, FRAME_SCALE_OUT_BOARD, 1);
        _textFade = Scale(_textFade.Object, eCELLFADE_MODE.OUT, FRAME_SCALE_OUT_TEXT, 1);
        return Step.GoingOut;
    }

    Step Finish()
    {
        m_baseObj.Destroy();
        return Step.Done;
    }
}
