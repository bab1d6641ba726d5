using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.keluChallenge_Tbl;

namespace Kelu.Game;

/// <summary>
/// Counts the points of a skill test: for playing, for a new record and for adverts, and their total, with which the level's bar
/// fills. The points, and the games that they win, are the player's before it shows them.
/// </summary>
public sealed class task_PopUp_GetPoint : Component
{
    /// <summary>Points are shown multiplied by this.</summary>
    const int I_ADD_SCORE = 100;

    const float F_TIME_MESSAGE_ON = 15, F_TIME_METER_ANIM = 20, F_TIME_WAIT_ANIM_END = 40, F_TIME_OUT = 10;
    const float F_POS_SCORE_X = 145, HalfLine = 20, MeterSoundVolume = 0.8f;
    const int Bonus = 2;
    const SE SE_TEXT_HYOUJI = SE.SE_JYOUCHU_MARU_HYOUJI, SE_METER_ADD = SE.CLOSE_MONEY_MOVE;

    static readonly Vector3 VEC_POS_BOARD = new(0, 0, -12), VEC_SCA_BOARD = new(0.6f, 0.8f, 1), VEC_POS_OUT = new(0, 0, -10);
    static readonly Vector3 VEC_POS_TITLE = new(0, 135, 0), VEC_SCA_TITLE = new(0.9f, 0.9f, 1);
    static readonly Vector3 VEC_SCA_MESS = new(0.65f, 0.65f, 1), VEC_SCA_SCORE = new(0.75f, 0.75f, 1);
    static readonly Vector3 VEC_POS_LINE = new(0, -21, 1), VEC_SCA_LINE = new(10, 0.1f, 1);
    static readonly Vector3 VEC_POS_BAR = new(0, -95, 0), VEC_SCA_BAR = new(2, 1, 1);
    static readonly Vector3 VEC_POS_BAR_TEXT = new(160, -135, 1), VEC_SCA_BAR_TEXT = new(0.75f, 0.75f, 1);

    static readonly (eKELU_TEXT Label, Vector3 Place)[] Lines =
    [
        (CHA_UDEDAMESHI_PLAY_POINT, new(-175, 90, 0)), (CHA_UDEDAMESHI_NEW_REC_POINT, new(-175, 50, 0)),
        (CHA_UDEDAMESHI_BONUS_POINT, new(-175, 10, 0)), (CHA_UDEDAMESHI_TOTAL_POINT, new(-175, -50, 0)),
    ];

    public SceneObject m_prefabDialog = null!, m_prefabFont = null!, m_prefabBar = null!;
    public Sprite m_spLine = null!;

    SceneObject? m_prefabKira;
    task_keluDialog_2DCom m_compDialog = null!;
    SceneObject _fill = null!;
    int[] _points = [];
    int m_iMaxMeterPoint, m_iNowMeterPoint;
    float m_fMeterPer;
    bool m_bIsEnd;

    /// <summary>Only adverts earn a bonus. Where there are none, its line is left out, and those above it close up.</summary>
    bool _hasBonusLine;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_GetPoint>();

    int Total => _points[^1];

    public bool HasSaved => _points.Length > 0;

    /// <summary>The rows of the games that the points have won.</summary>
    public IReadOnlyList<int> Won { get; private set; } = [];

    public static task_PopUp_GetPoint Entry(SceneObject objPrefab, SceneObject? objParent)
    {
        var popUp = Placing.Copy<task_PopUp_GetPoint>(objPrefab, objParent);
        popUp.Object.Position = VEC_POS_BOARD;
        return popUp;
    }

    /// <summary>Without the ring of sparkles the points are added at once.</summary>
    public void SetCircleKira(SceneObject? prefab) => m_prefabKira = prefab;

    public bool IsEnd() => m_bIsEnd;

    public void Release() => Object.Destroy();

    /// <summary>
    /// Gives the player the points of the play, and the games of the levels that they fill. It tells the points one by one with
    /// their total.
    /// </summary>
    internal static (int[] Points, IReadOnlyList<int> Won) Earn()
    {
        int level = keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_LV();
        int[] earned =
        [
            UDEDAMESHI_EXP_ONE, _MenuSystem.GET_UDEDAMESHI_NEW_RECORD() ? UDEDAMESHI_EXP_NEW_RECORD : 0,
            UDEDAMESHI_EXP_WATCH_AD * _MenuSystem.GET_UDEDAMESHI_AD_CNT(),
        ];
        keluSaveData.ADD_SAVE_UDEDAMESHI_REBORN_EXP(earned.Sum());
        _MenuSystem.CLR_UDEDAMESHI_UNCOUNTED();
        _MenuSystem.SET_MM_SAVE_ON();
        return ([.. earned, earned.Sum()], MENU_SelectChallenge.WinGames(keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_LV() - level));
    }

    protected override void OnCreated()
    {
        m_iMaxMeterPoint = keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_LV_EXP_LIM();
        m_iNowMeterPoint = keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_LV_EXP();
        m_fMeterPer = SkillMeter.Full * m_iNowMeterPoint / m_iMaxMeterPoint;
    }

    protected override void OnStarted()
    {
        (_points, Won) = Earn();
        _hasBonusLine = _points[Bonus] > 0 || keluGameInfo.IsAbleToShow(eAdType.PICTURE);
        BuildBoard();
        StartRoutine(Count());
    }

    void BuildBoard()
    {
        var board = m_compDialog = task_keluDialog_2DCom.EntryDialog(m_prefabDialog, Object, Vector3.Zero,
            keluTextTable.Get(CHA_UDEDAMESHI_GET_POINT), null);
        (board.m_eBoard_Type, board.m_eBoardCol) =
            (task_keluDialog_2DCom.eBOARD_TYPE.NO_TITLE, Board_Common.BOARD_COL_DEF.PANEL_UDEDAMESHI_GETPOINT);
        (board.m_vec3Sca_Board, board.m_vec3Pos_FontTitle, board.m_vec3Sca_FontTitle) =
            (VEC_SCA_BOARD, VEC_POS_TITLE, VEC_SCA_TITLE);
        board.SetStartAnim(eME_IN_MODE._001_002);
        board.SetIcon(qzSprite.EntrySprite(m_spLine), VEC_POS_LINE, Vector3.Zero, VEC_SCA_LINE);
        var meter = m_prefabBar.Copy(Object);
        _fill = meter.Child(SkillMeter.FillName)!.Scaled(m_fMeterPer, 1, 1);
        board.SetIcon(meter, VEC_POS_BAR, Vector3.Zero, VEC_SCA_BAR);
        board.SetText(Reading(m_iNowMeterPoint), VEC_POS_BAR_TEXT, Vector3.Zero, VEC_SCA_BAR_TEXT, FONTTEXT_COLOR.B_WHITE,
            TextAnchor.MiddleRight);
        board.SetIn();
    }

    IEnumerator<Wait> Count()
    {
        yield return Wait.Until(m_compDialog.IsWait);
        task_ModelEffect_In? effect = null;
        for (int line = 0; line < Lines.Length; line++)
        {
            if (line == Bonus && !_hasBonusLine) continue;
            yield return FrameCounter.Frames(F_TIME_MESSAGE_ON);
            effect = ShowLine(Lines[line], _points[line]);
        }
        yield return Wait.Until(effect!.IsAnimEnd);
        if (m_prefabKira != null)
        {
            var ring = eff_PT_CircleKira.Entry(m_prefabKira, null, 0, -20, -15, in_fHeight: 30, in_fWidth: 200, in_fMaxFrame: 20,
                in_fMaxApp: 20, in_bDisp: true);
            ring.SetScale(0.5f);
            yield return Wait.Until(() => ring == null);
        }
        yield return Wait.For(StartRoutine(FillMeter()));
        yield return Wait.For(StartRoutine(Leave()));
    }

    task_ModelEffect_In ShowLine((eKELU_TEXT Label, Vector3 Place) line, int points)
    {
        float y = line.Place.Y - (_hasBonusLine || line == Lines[^1] ? 0 : HalfLine);
        var row = Ui.Group(m_compDialog.GetMainObj(), "Text", 0, y, line.Place.Z);
        AddText(row, keluTextTable.Get(line.Label), line.Place.X, VEC_SCA_MESS, TextAnchor.MiddleLeft);
        AddText(row, $"{I_ADD_SCORE * points}", F_POS_SCORE_X, VEC_SCA_SCORE, TextAnchor.MiddleCenter);
        SoundManager.playSEone(SE_TEXT_HYOUJI);
        return task_ModelEffect_In.Entry(row, eME_IN_MODE._001_002);
    }

    void AddText(SceneObject row, string words, float x, Vector3 scale, TextAnchor anchor)
    {
        var text = qzFontText.Entry(m_prefabFont, row);
        text.SetText(words);
        text.SetTextAnchorEx(ReadingOrder.Along(anchor));
        text.SetColor(FONTTEXT_COLOR.B_WHITE);
        text.SetPosition(new(ReadingOrder.Along(x), 0, 0));
        text.SetScale(scale);
    }

    IEnumerator<Wait> FillMeter()
    {
        SoundManager.playSEOneVol(SE_METER_ADD, MeterSoundVolume);
        float gain = Math.Min(SkillMeter.Full * Total / m_iMaxMeterPoint, SkillMeter.Full - m_fMeterPer);
        float frames = 0;
        while (!FrameCounter.Reaches(ref frames, F_TIME_METER_ANIM))
        {
            _fill.Scaled(m_fMeterPer + gain * Maths.Sin(90 * frames / F_TIME_METER_ANIM), 1, 1);
            yield return Wait.Frame;
        }
        _fill.Scaled(m_fMeterPer + gain, 1, 1);
        m_compDialog.GetList_Text()[0].m_compFontText!.SetText(Reading(Math.Min(m_iNowMeterPoint + Total, m_iMaxMeterPoint)));
        yield return FrameCounter.Frames(F_TIME_WAIT_ANIM_END);
    }

    IEnumerator<Wait> Leave()
    {
        var jump = task_ModelCircleJump.Entry(Object, VEC_POS_OUT, 0, F_TIME_OUT);
        task_CellFade.EntryTask(m_compDialog.GetMainObj(), eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, F_TIME_OUT, useBase: true);
        yield return Wait.Until(jump.Finish);
        m_bIsEnd = true;
    }

    string Reading(int points) => $"{I_ADD_SCORE * points}/{I_ADD_SCORE * m_iMaxMeterPoint}";
}
