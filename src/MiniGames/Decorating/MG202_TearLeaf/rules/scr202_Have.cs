using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG202;

enum eMG202_HAVE_STATUS { NONE, SUCCESS, MISS }

/// <summary>A tray with the pieces of one stage. It shows their order, and lets them be dragged off.</summary>
sealed partial class scr202_Have : Component
{
    const float INGRED_WIDTH = 20, INGRED_FRAME = 20;
    const float PULL_FRAME = 24;
    const SE SE_NUMBER = SE.SE_JYOUCHU_ICON_FADE_IN, SE_NUMBER_END = SE.SE_GOCHISOU_DRUM_CRASH;
    const SE SE_MOVEOUT = SE.SE_MOYACHI_CHIGIRI_UGOKASU;

    /// <summary>Each number sounds a little higher than the last.</summary>
    const float PitchStep = 0.07f;

    static readonly Vector3 LINE_ROT = new(0, 180, 0), NUMBER_OFS = new(0, 150, 0), NUMBER_SCALE = new(2);

    /// <summary>Hidden until it slides in.</summary>
    public SceneObject OBJ_GROUP = null!;

    /// <summary>The places of the pieces, from the player's left.</summary>
    public SceneObject[] OBJ_LOCATER = [];

    MG202_RESOURCES _resources = null!;
    scr202_Put m_scrPut = null!;
    scr202_Piece[] m_scrFood = [];
    int[] m_iNumber = [];
    MG_Line m_scrMGLine = null!;
    eMG202_HAVE_STATUS m_eStatus;

    /// <summary>Something is shown that a time-up must not cut short. When the tray is done for, it stays so.</summary>
    bool m_bDirection;

    public int Count => OBJ_LOCATER.Length;

    public Tip? Advice { get; private set; }

    /// <summary>How long the numbers stay when all are shown.</summary>
    static float MemorySeconds => keluGameInfo.GET_MG_RANK() switch
    {
        MG_RANK_DEF.EASY => 1.5f,
        MG_RANK_DEF.HARD => 0,
        _ => 0.75f,
    };

    public static scr202_Have Entry(SceneObject parent, SceneObject template, MG202_RESOURCES resources, scr202_Put put)
    {
        var have = template.Copy(parent).Get<scr202_Have>()!;
        (have._resources, have.m_scrPut) = (resources, put);
        have.m_scrMGLine = MG_Line.EntryWithObject(have.Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        have.OBJ_GROUP.Active = false;
        return have;
    }

    public void Fill(Func<int, SceneObject> pieceAt) =>
        m_scrFood = [.. OBJ_LOCATER.Select((place, i) => scr202_Piece.Entry(place, pieceAt(i)))];

    public eMG202_HAVE_STATUS Get_Status() => m_eStatus;

    public bool IsDirection() => m_bDirection || Array.Exists(m_scrFood, piece => piece.IsFlying);

    public Routine Set_Start()
    {
        OBJ_GROUP.Active = true;
        return StartRoutine(Move(eINGRED_MOVE_MODE.IN_Z, -INGRED_WIDTH, INGRED_FRAME));
    }

    public Routine Set_Number(int[] order)
    {
        m_iNumber = order;
        return StartRoutine(ShowNumbers());
    }

    public Routine Set_Main() => StartRoutine(Play());

    public Routine Set_MoveOut()
    {
        SoundManager.playSE(SE_MOVEOUT);
        return StartRoutine(Move(eINGRED_MOVE_MODE.OUT_Z, INGRED_WIDTH, MG_IngredMove.MOVE_FRAME));
    }

    /// <summary>Takes along what is on the dish already.</summary>
    public Routine Set_FadeOut()
    {
        foreach (var piece in m_scrFood) piece.Set_FadeOut();
        return Set_MoveOut();
    }

    /// <summary>The place with that number.</summary>
    public int Get_Number(int number) => Math.Max(Array.IndexOf(m_iNumber, number), 0);

    IEnumerator<Wait> Move(eINGRED_MOVE_MODE mode, float width, float frames)
    {
        yield return Wait.Until(MG_IngredMove.Entry(Object, mode, null, width, 0, frames)!.Finish);
    }

    IEnumerator<Wait> ShowNumbers()
    {
        Advice = Tip.Watch;
        var shown = new List<scr202_Number>();
        for (int number = 1; number <= Count; number++)
        {
            int target = Get_Number(number);
            PointAt(target);
            m_scrMGLine.IsDemonstration = true;
            var place = qzModel_Matrix.Get_ScreenTranse(OBJ_LOCATER[target]) + NUMBER_OFS;
            shown.Add(scr202_Number.Entry(_resources.Flat, _resources.Number, number, place, NUMBER_SCALE));
            SoundManager.playSE(SE_NUMBER, pitch: 1 + PitchStep * (number - 1));
            for (float frames = 0; frames < PULL_FRAME; frames += qzSysDef.qzCOUNT_UP())
            {
                m_scrFood[target].Set_Scale(Maths.Sin(180 * frames / PULL_FRAME), 0);
                yield return Wait.Frame;
            }

            m_scrFood[target].Set_Scale(0, 0);
        }

        m_scrMGLine.Change(INST_OUT);
        yield return Wait.Seconds(MemorySeconds);
        foreach (var number in shown) number.Set_FadeOut();
        SoundManager.playSE(SE_NUMBER_END);
        Advice = Tip.Pull;
    }

    /// <summary>Lays the arrow from a piece towards the dish.</summary>
    void PointAt(int place)
    {
        m_scrMGLine.Line_Mdl_3D(SceneCameras.Main, OBJ_LOCATER[place], Vector3.Zero);
        m_scrMGLine.Rot(LINE_ROT, eMATH_PLANE_DEF.eMATH_PLANE_XZ);
    }
}
