using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>
/// The player's level in the restaurant or in fishing, beside a bar of the experience gained in it. It follows the save when
/// asked to. A new level fills the bar, and the meter waits until its owner has shown the level's board.
/// </summary>
public sealed class task_Restaurant_Exp : Component
{
    public enum EXP_MODE { RESTAURANT, FISHING, MAX }

    enum PP_RST_EXP_CMD { METER, OVER, WAIT }

    const float BOARD_INOUT_FRAME = 10, METER_SCA_X_MAX = 10, METER_PLUS_FRAME = 10;
    const float BarWidth = 126, BarHeight = 18, TroughWidth = 134, TroughHeight = 26;

    static readonly Color BOARD_COL = new Color32(140, 255, 175);
    static readonly Vector3 TEXT_LEVEL_POS = new(-73, 0, -4);

    public SceneObject p_oBoard = null!, p_oText = null!;

    EXP_MODE m_eMode;
    PP_RST_EXP_CMD m_eProcCmd;
    int m_nNowLv, m_nTrueExp;
    float m_fDispExp, m_fPpsExp, m_fPlusSpd;
    bool m_bPlusEnd = true, m_bOver;
    SceneObject m_oHeart = null!, m_oMeter = null!;
    qzFontText m_txLevel = null!;
    task_Bofun? m_tkImpact;
    Vector3 _scale;

    public static SceneObject Template => UiTemplates.Of<task_Restaurant_Exp>();

    int[] Table => m_eMode switch
    {
        EXP_MODE.RESTAURANT => Menu_Restaurant_Tbl.RESTAURANT_EXP_TABLE,
        EXP_MODE.FISHING => Menu_Fishing_Tbl.EXP_TABLE,
        _ => [],
    };

    /// <summary>The level as players count it.</summary>
    int m_nNextLv => Math.Min(m_nNowLv + 1, Table.Length);

    int SavedLevel => m_eMode switch
    {
        EXP_MODE.RESTAURANT => GET_SAVE_RESTAURANT_LV(),
        EXP_MODE.FISHING => GET_SAVE_FISHING_LV(),
        _ => 0,
    };

    int SavedExperience => m_eMode switch
    {
        EXP_MODE.RESTAURANT => GET_SAVE_RESTAURANT_EXP_LV(),
        EXP_MODE.FISHING => GET_SAVE_FISHING_EXP_LV(),
        _ => 0,
    };

    public static task_Restaurant_Exp Entry(
        SceneObject template, SceneObject parent, Vector3 position, Vector3 scale, EXP_MODE mode = EXP_MODE.RESTAURANT)
    {
        var meter = template.Copy(parent).At(position).Get<task_Restaurant_Exp>()!;
        meter.Object.LocalScale = meter._scale = scale;
        meter.m_eMode = mode;
        meter.Build();
        return meter;
    }

    /// <summary>Follows the save.</summary>
    public void SetExpBar()
    {
        if (m_eProcCmd == PP_RST_EXP_CMD.OVER) return;
        SoundManager.playSE(SE.CLOSE_MONEY_MOVE, 0.8f);
        CheckMeter();
    }

    /// <summary>Whether the bar is at rest.</summary>
    public bool IsMeterStop() => m_bPlusEnd;

    /// <summary>Whether it waits for the board of a new level.</summary>
    public bool IsLvUp() => m_bOver;

    /// <summary>Goes on after the board of a new level.</summary>
    public void SetRestart()
    {
        m_bOver = false;
        SetMeter();
        CheckMeter();
    }

    public void SetDispInOut(bool isIn)
    {
        Object.LocalScale = _scale;
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.SCALE, isIn ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT,
            BOARD_INOUT_FRAME, useBase: true);
    }

    /// <summary>Where hearts fly to.</summary>
    public Vector3 GetLvPos() => m_oHeart.Position;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (m_tkImpact != null && m_tkImpact.isEnd())
        {
            m_tkImpact.Release();
            m_tkImpact = null;
        }
        if (m_bPlusEnd) return;

        m_fDispExp += m_fPlusSpd * qzSysDef.qzCOUNT_UP();
        if (m_fPlusSpd > 0 ? m_fDispExp >= m_fPpsExp : m_fDispExp <= m_fPpsExp)
        {
            (m_fDispExp, m_bPlusEnd) = (m_fPpsExp, true);
            if (m_eProcCmd == PP_RST_EXP_CMD.OVER) PassLevel();
        }
        SetMeter();
    }

    void Build()
    {
        (m_nNowLv, m_nTrueExp) = (SavedLevel, SavedExperience);
        m_fDispExp = m_nTrueExp;
        m_oHeart = Object.Descendant("icon_heart_00")!;
        m_oMeter = Object.Descendant("meter_coin_01_02")!;
        m_txLevel = qzFontText.Entry(p_oText, Object);
        m_txLevel.SetPosition(TEXT_LEVEL_POS);
        m_txLevel.SetNumber(m_nNextLv);
        m_txLevel.SetColor(FONTTEXT_COLOR.W_PINK);
        func_ObjPartColorChange.SetColor(p_oBoard, Harmony.Wash(BOARD_COL));
        SetMeter();
    }

    void PassLevel()
    {
        m_nNowLv = Math.Min(m_nNowLv + 1, Table.Length);
        (m_fDispExp, m_bOver, m_eProcCmd) = (0, true, PP_RST_EXP_CMD.WAIT);
        m_txLevel.SetNumber(m_nNextLv);
    }

    void SetMeter()
    {
        float share = m_nNowLv < Table.Length - 1 ? m_fDispExp / Table[m_nNextLv] : 1;
        m_oMeter.LocalScale = m_oMeter.LocalScale.WithX(METER_SCA_X_MAX * share);
    }

    void CheckMeter()
    {
        m_nTrueExp = SavedExperience;
        bool isSameLevel = SavedLevel == m_nNowLv;
        if (isSameLevel && m_fDispExp == m_nTrueExp) return;

        m_fPpsExp = isSameLevel ? m_nTrueExp : m_nNextLv < Table.Length ? Table[m_nNextLv] : 0;
        m_fPlusSpd = (m_fPpsExp - m_fDispExp) / METER_PLUS_FRAME;
        m_eProcCmd = isSameLevel ? PP_RST_EXP_CMD.METER : PP_RST_EXP_CMD.OVER;
        if (!isSameLevel) SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH, 0.8f);
        m_tkImpact ??= task_Bofun.Entry_Relative(
            Object, m_oHeart, new(1.3f, 0.85f, 1.3f), Vector3.One, 0.05f, SE.SE_NONE, 0, bKill: false);
        m_bPlusEnd = false;
    }

    sealed class Templates : IContent
    {
        /// <summary>The trough's rim, which covers the corners of the bar: that is stretched, and so square.</summary>
        static Sprite RoundHole => Painter.Sprite("LevelRim", TroughWidth, TroughHeight, static p =>
        {
            var trough = Figure.Pill(TroughWidth, TroughHeight);
            p.Fill(trough - Figure.Pill(BarWidth, BarHeight), UiSprites.WellColor).Sunk(trough, strength: 0.2f);
        });

        public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, static root =>
        {
            var board = Ui.Group(root, "Board");
            Ui.Image(board, UiSprites.Card(214, 52, Slabs.White, corner: 52), x: 6);
            var wash = Ui.Image(board, UiSprites.Flat(202, 40), x: 6).Object;
            board.Add(new func_ObjPartColorChange { p_ColorChangeObj = [wash] });
            Ui.Image(board, UiSprites.Well(TroughWidth, TroughHeight), x: 36);
            var fill = MeterArt.Strip(BarWidth / METER_SCA_X_MAX, BarHeight, Slabs.Pink);
            Ui.Image(board, fill, 36 - BarWidth / 2, name: "meter_coin_01_02");
            Ui.Image(board, RoundHole, x: 36);
            Ui.Image(root, Painter.Sprite("LevelHeart", 84, 84, static p => p.Sticker(Figure.Heart(56), Slabs.Pink)),
                TEXT_LEVEL_POS.X, 1, name: "icon_heart_00");
            return new task_Restaurant_Exp { p_oBoard = board, p_oText = FontTextTemplates.Boxed(40, 34, size: 26) };
        });
    }
}
