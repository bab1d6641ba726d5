using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>
/// The target on which a hooked fish is fought. The fish crosses it; while the player holds the button, a mark spirals in from
/// the rim to the middle, and where it is let go decides how much line is reeled in.
/// </summary>
public sealed partial class Menu_FishingGame_TgtGauge : Component
{
    /// <summary>The frame and the rings, from the outside in.</summary>
    public enum _OBJ { _WAKU, _RED, _YELLOW, _GREEN, _BLUE, MAX }

    enum Step { Swimming = 1, Stopped = 2, Marking = 3 }

    const float TGT_IN_FRM = 10, BoardSize = 1.6f;
    const float TGT_MARK_DIST_MAX = 177, TGT_MARK_AREA_DIST_MAX = 200;
    const float TGT_MARK_MOVE_FRM = 90, TGT_MARK_MOVE_MINUS = 48, TGT_MARK_MOVE_LV = 18, TGT_MARK_ROLL_NUM = 1;
    const int Points = 4, TrailLength = 7;

    /// <summary>For so many frames the mark rests on the star: who aims at it lets go a trifle late.</summary>
    const float RestOnStar = 6;

    const float TrailStep = 0.025f;

    /// <summary>How small the ring is that shows where to let go: it just frames the star.</summary>
    const float Goal = 0.15f;

    static readonly float[] scl = [0.97f, 0.95f, 0.72f, 0.37f, 0.15f];

    /// <summary>By ring: dark, red, yellow, green and blue, as this game paints them.</summary>
    static readonly SlabColors[] Colors = [Slabs.White, Slabs.Over, Slabs.Fair, Slabs.Good, Slabs.Low];

    static readonly float[] Paleness = [0, 0.4f, 0.4f, 0, 0];

    readonly SpriteRenderer[] m_objTgt = new SpriteRenderer[(int)_OBJ.MAX];
    readonly SpriteRenderer[] _marks = new SpriteRenderer[Points * TrailLength];

    SceneObject m_objBoard = null!;
    SceneObject? m_ObjMark, m_ObjScope;
    SpriteRenderer _example = null!;
    Step m_iProc = Step.Swimming;
    float m_fFrame, m_markFmax = TGT_MARK_MOVE_FRM;

    /// <summary>How near the middle the mark is, from 0 at the rim to 1.</summary>
    public float MarkPhase => m_iProc == Step.Marking ? Math.Min(m_fFrame / m_markFmax, 1) : 0;

    public static Menu_FishingGame_TgtGauge Entry(SceneObject Oya, Vector3 Pos)
    {
        var root = Ui.Group(Oya, "TgtGauge");
        root.Position = Pos;
        var gauge = root.Add(new Menu_FishingGame_TgtGauge());
        gauge.m_objBoard = Ui.Group(root, "Board").Scaled(BoardSize, BoardSize, 1);
        for (int i = 0; i < gauge.m_objTgt.Length; i++)
        {
            float hole = i + 1 < scl.Length ? RadiusOf(i + 1) : 0;
            var ring = gauge.m_objTgt[i] = Ui.Image(gauge.m_objBoard, TargetArt.Ring(RadiusOf(i), hole, Colors[i], Paleness[i]),
                name: $"{(_OBJ)i}");
            ring.Object.LocalPosition = new(0, 0, -i);
        }
        gauge._example = Ui.Image(gauge.m_objBoard, TargetArt.Scope, name: "Example");
        gauge._example.Object.LocalPosition = new(0, 0, -5);
        gauge.ShowExample(0);
        task_CellFade.EntryTask_Kill(gauge.m_objBoard, eCELLFADE_TYPE.SCALE, IN, TGT_IN_FRM, useBase: true);
        return gauge;

        static float RadiusOf(int ring) => scl[ring] * TGT_MARK_AREA_DIST_MAX / BoardSize;
    }

    /// <summary>Shows what holding the button does: a pale ring closes in on the star, which then lights up.</summary>
    /// <param name="held">How far it is, from 0 (not shown) to 1.</param>
    public void ShowExample(float held)
    {
        _example.Enabled = held > 0;
        _example.Color = Color.White.WithAlpha(held < 1 ? 0.6f : 1);
        _example.Object.Scaled(float.Lerp(1, Goal, held));
        m_objTgt[(int)_OBJ._BLUE].Object.Scaled(held < 1 ? 1 : 1.4f);
    }

    /// <summary>
    /// Starts the mark. The farther from the middle the fish is, the faster it runs; better hooks slow it down.
    /// </summary>
    public void startTgtMark(Sprite ObjMark, Sprite ObjScope)
    {
        m_fFrame = 0;
        ShowExample(0);
        m_markFmax = PeriodAt(Math.Min(new Vector2(m_objFish.LocalPosition.X, m_objFish.LocalPosition.Y).Length(),
            TGT_MARK_DIST_MAX));
        m_ObjMark = Ui.Group(Object, "Mark", z: -10);
        m_ObjScope = Ui.Image(m_objBoard, ObjScope, name: "Scope").Object.At(0, 0, -5);
        for (int i = 0; i < _marks.Length; i++)
        {
            int trail = i / Points;
            _marks[i] = Ui.Image(m_ObjMark, ObjMark, name: "Point");
            _marks[i].Color = Color.White.WithAlpha(trail == 0 ? 1 : 0.6f * (1 - trail / (float)TrailLength));
            _marks[i].Object.Scaled(1 - 0.12f * trail);
        }
        m_iProc = Step.Marking;
        PlaceMarks(0);
    }

    /// <summary>Stops the mark and grades it: 3 in the middle, 0 at the rim.</summary>
    public int stopTgtMark()
    {
        float radius = TGT_MARK_DIST_MAX * (1 - MarkPhase);
        int ring = (int)_OBJ._BLUE;
        while (ring > (int)_OBJ._RED && radius > TGT_MARK_AREA_DIST_MAX * scl[ring]) ring--;
        releaseTgtMark();
        task_CellFade.EntryTask_Kill(m_objTgt[ring].Object, eCELLFADE_TYPE.SCALE, INOUT, 4, 3, 1.12f, 1, useBase: true);
        if (ring == (int)_OBJ._RED) setTgtBoardError();
        else task_CellFade.EntryTask_Kill(m_objFish_body.Object, eCELLFADE_TYPE.SCALE, INOUT, 4, 3, 1.5f, 1, useBase: true);
        m_iProc = Step.Stopped;
        return ring - 1;
    }

    public void releaseTgtMark()
    {
        if (m_ObjMark == null) return;
        m_ObjMark.Destroy();
        m_ObjScope!.Destroy();
        m_ObjMark = m_ObjScope = null;
    }

    public void setTgtBoardError() => task_ModelWarning.EntryPlay(m_objBoard, new(20, 0, 0), 60);

    public void Release()
    {
        task_CellFade.EntryTask_Kill(m_objFish_body.Hook.Object, eCELLFADE_TYPE.ALPHA, OUT, TGT_IN_FRM, useBase: true);
        After(TGT_IN_FRM / qzSysDef._FPS_UPDATE, () => Object.Destroy());
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Marking) RunMarks();
        else if (m_iProc == Step.Swimming) Swim();
    }

    static float PeriodAt(float distance)
    {
        int rings = 0;
        foreach (var ring in (ReadOnlySpan<_OBJ>)[_OBJ._BLUE, _OBJ._GREEN, _OBJ._YELLOW])
        {
            if (TGT_MARK_DIST_MAX * scl[(int)ring] >= distance) break;
            rings++;
        }
        float help = keluSaveData.GET_SAVE_FISHING_LV() == 0 && rings == 3 ? 0.5f : 0;
        int missing = Menu_Fishing_Tbl.getLvMax_Hook() - Menu_Fishing_Tbl.getLv_Hook();
        return TGT_MARK_MOVE_FRM - (rings - help) * TGT_MARK_MOVE_MINUS / 3
            - TGT_MARK_MOVE_LV * missing / Menu_Fishing_Tbl.getLvMax_Hook() * rings / 3;
    }

    void RunMarks()
    {
        m_fFrame += qzSysDef.qzCOUNT_UP();
        if (m_fFrame > m_markFmax + RestOnStar)
        {
            m_fFrame -= m_markFmax;
            SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        }
        PlaceMarks(MarkPhase);
    }

    void PlaceMarks(float phase)
    {
        for (int i = 0; i < _marks.Length; i++)
        {
            float then = phase - i / Points * TrailStep, radius = TGT_MARK_DIST_MAX * (1 - then);
            float turn = 360f / Points * (i % Points) + 360 * TGT_MARK_ROLL_NUM * then;
            _marks[i].Enabled = then >= 0;
            _marks[i].Object.LocalPosition = new(radius * Maths.Sin(turn), radius * Maths.Cos(turn), i < Points ? -2 : -1);
        }
        m_ObjScope!.Scaled(1 - phase, 1 - phase, 1);
    }
}
