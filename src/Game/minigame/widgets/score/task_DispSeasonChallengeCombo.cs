namespace Kelu.Game;

/// <summary>
/// The letters of a season game's motto, which light up with the season combo and pay a bonus when all are lit.
/// </summary>
public sealed class task_DispSeasonChallengeCombo : Component
{
    const eSYS_LAYER_DEF RowLayer = eSYS_LAYER_DEF.eL_2D_COM;
    const int CNT_MAX = 14;
    const float ANIM_CNT = 60, ONE_ANIM_CNT = 20;
    const float SCALE_START = 2.5f, SCALE_BASE = 1, ClearedScale = 1.2f;
    const float DIV_X_ONE_BOARD = 30, P_Z_BOARD_OFF = -1, P_Z_BOARD_ON = -3, DIZ_Z_ANIM_START = -5;
    const FONTTEXT_COLOR COL_FONT_ON = FONTTEXT_COLOR.Y_BROWN, COL_FONT_OFF = FONTTEXT_COLOR.GRAY_WHITE;

    static readonly Vector3 POS_ONE_BOARD_LEFT = new(-195, 0, -1), SIZE_ONE_BOARD = new(0.75f, 0.75f, 1);
    static readonly Vector3 POS_FONT = new(0, 0, -1);
    static readonly Vector3 POS_PLUS_SCORE = new(320, 0, -10), POS_PLUS_SCORE_END = new(320, 60, -10);

    public Color32 COL_BOARD_ON = new(255, 60, 60), COL_BOARD_OFF = new(155, 155, 155);
    public SceneObject p_BaseBoardObj = null!, p_crFontText = null!, m_resNumber = null!;
    public Sprite p_OneBoardObj = null!;

    readonly List<(SceneObject Holder, SceneObject Board, qzFontText Text)> s_DispList = [];
    string s_DispString = "";
    SceneObject s_BaseBoard = null!;
    int s_PreComboCnt = -1;
    int s_SeasonBaseScore;

    public static task_DispSeasonChallengeCombo SetInit(SceneObject template, SceneObject? parent, Vector3 position, string name)
    {
        var display = Widget.Put(template, parent, position).Get<task_DispSeasonChallengeCombo>()!;
        display.s_DispString = name;
        display.BuildRow();
        return display;
    }

    public static void LoadSE() => SoundManager.loadSE(SE.KELU4_MGCOM_NEWREC);

    public void SetSeasonBaseScore(int score) => s_SeasonBaseScore = score;

    public bool CheckCntAll() => task_ChallengeCombo.GetNowSeasonCombo() >= CNT_MAX;

    protected override void OnUpdate()
    {
        Light(task_ChallengeCombo.GetNowSeasonCombo());
        if (!CheckCntAll())
            return;
        int bonus = s_SeasonBaseScore * keluChallenge_Tbl.SEASON_BONUS_SORE_RATIO;
        MG_NumberScore.AddScore(bonus);
        Celebrate(bonus);
        task_ChallengeCombo.ResetSeasonComboNum();
        BuildRow();
    }

    void BuildRow()
    {
        s_DispList.Clear();
        s_BaseBoard = Widget.Put(p_BaseBoardObj, Object, Vector3.Zero, Vector3.One, RowLayer);
        for (int i = 0; i < s_DispString.Length; i++)
        {
            var holder = s_BaseBoard.AddChild("OneBoardBase", POS_ONE_BOARD_LEFT + new Vector3(DIV_X_ONE_BOARD * i, 0, 0));
            var board = Widget.Put(p_OneBoardObj, holder, Vector3.Zero, SIZE_ONE_BOARD, RowLayer);
            qzModel_Material.SetColor_AllRenders(board, COL_BOARD_OFF);
            s_DispList.Add(
                (holder, board, Widget.Write(p_crFontText, holder, POS_FONT, $"{s_DispString[i]}", COL_FONT_OFF, RowLayer)));
        }
    }

    void Light(int count)
    {
        if (count == s_PreComboCnt)
            return;
        s_PreComboCnt = count;
        for (int i = 0; i < s_DispList.Count; i++)
        {
            var (holder, board, text) = s_DispList[i];
            bool isLit = i < count;
            holder.LocalPosition = holder.LocalPosition with { Z = isLit ? P_Z_BOARD_ON : P_Z_BOARD_OFF };
            qzModel_Material.SetColor_AllRenders(board, isLit ? COL_BOARD_ON : COL_BOARD_OFF);
            text.SetColor(isLit ? COL_FONT_ON : COL_FONT_OFF);
            if (i == count - 1)
                Scaling.Once(holder, eCELLFADE_MODE.OUT, ONE_ANIM_CNT, SCALE_START, SCALE_BASE);
        }
    }

    void Celebrate(int bonus)
    {
        SoundManager.playSE(SE.KELU4_MGCOM_NEWREC);
        s_BaseBoard.LocalPosition += new Vector3(0, 0, DIZ_Z_ANIM_START);
        Scaling.Once(s_BaseBoard, eCELLFADE_MODE.INOUT, ANIM_CNT / 2, ClearedScale, 1, useBase: true, destroy: true);
        if (task_Number.EntryAuto(bonus, m_resNumber, Object, POS_PLUS_SCORE, eNUMBER_LAYOUT_DEF._CENTER) is not { } points)
            return;
        points.SetLayer(RowLayer);
        task_ModelCircleJump.Entry(points.Object, POS_PLUS_SCORE_END, 0, ANIM_CNT, in_bAutoRelease: true);
        task_CellFade.EntryTask_Kill(
            points.Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, ANIM_CNT, useBase: true, killObject: true);
    }
}
