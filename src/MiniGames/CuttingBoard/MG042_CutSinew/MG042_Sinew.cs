using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG042;

/// <summary>
/// A sinew with the knife that first shows its cut and later makes it. A stroke across it counts, either way.
/// </summary>
public sealed class MG042_Sinew : Component
{
    const float LINE_OFS = 25;

    /// <summary>Strokes are awaited at the middle and so far towards each tip, which leaves out no part of the sinew.</summary>
    const float TowardsTip = 0.6f;

    /// <summary>On the screen. Less is a click.</summary>
    const float ClearlyAcross = 25;

    /// <summary>Long enough for its hand to show a stroke that counts, and small enough to leave the sinew in sight.</summary>
    const float GuideSize = 0.75f;

    static readonly Vector3 HOTYO_POS_START = new(0, 0, -1.5f), HOTYO_POS_END = new(0, 0, 1.5f);
    static readonly float HOTYO_MOVE_FRAME = qzSysDef.qzCHG_FPS(10), HOTYO_FADE_FRAME = qzSysDef.qzCHG_FPS(10);

    /// <summary>The mark that the cut leaves, and the two ends of the sinew, which spring apart.</summary>
    public SceneObject OBJ_SINEW = null!;
    public SceneObject[] Ends = [];
    public SceneObject RES_TOOL_HOTYO = null!;

    /// <summary>What flies off when it gives way.</summary>
    public SceneObject Pop = null!;

    MG_Line m_scrMGLine = null!;
    SceneObject? m_objHotyo;
    qzTouchCheck_Line[] m_scrTouchLine = [];

    public bool IsCut { get; private set; }

    public bool IsKnifeShown => m_objHotyo != null;

    public bool IsSwiped => Array.Exists(m_scrTouchLine, static line => line.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND);

    /// <summary>A stroke is on its way across, and only has to go on.</summary>
    public bool IsBeingSwiped => Array.Exists(m_scrTouchLine, line =>
    {
        var stroke = new Vector2(line.s_PreTouchX - line.s_LineCenterX, line.s_PreTouchY - line.s_LineCenterY);
        return line.s_MoveFlag == LINE_MOVE_FLAG_TOUCH_MOVE && MathF.Abs(Vector2.Dot(stroke, Way)) > ClearlyAcross;
    });

    /// <summary>The way of the cut on the screen.</summary>
    public Vector2 Way { get; private set; }

    public static MG042_Sinew Entry(SceneObject parent, SceneObject template, float turn)
    {
        var sinew = template.Copy(parent).Get<MG042_Sinew>()!;
        sinew.Object.LocalAngles = new(0, turn, 0);
        sinew.Way = turn == 0 ? -Vector2.UnitY : Vector2.UnitX;
        return sinew;
    }

    /// <summary>Ends while the knife is still fading.</summary>
    public IEnumerator<Wait> Show()
    {
        m_scrMGLine = MG_Line.EntryWithObject(Object, MG_LINE_PAT_OBOERU);
        m_scrMGLine.Line360_MdlPos_3D(Object, MG_LINE_PAT_SLIDE, Vector3.Zero);
        m_scrMGLine.CellLineScale_Per(GuideSize, GuideSize, GuideSize);
        yield return Stroke();
        StartRoutine(PutKnifeAway());
    }

    public IEnumerator<Wait> Cut()
    {
        IsCut = true;
        StopListening();
        OBJ_SINEW.Active = true;
        OBJ_SINEW.LocalScale = Vector3.One.WithZ(0);
        Tween.ScaleTo(OBJ_SINEW, Vector3.One, HOTYO_MOVE_FRAME / qzSysDef._FPS_UPDATE);
        After(0.5f * HOTYO_MOVE_FRAME / qzSysDef._FPS_UPDATE, SpringApart);
        yield return Stroke();
        StartRoutine(PutKnifeAway());
    }

    /// <summary>Waits for a stroke from now on.</summary>
    public void Listen()
    {
        StopListening();
        if (IsCut) return;

        var middle = OnScreen(Object);
        Vector2[] places = [middle, .. Ends.Select(end => Vector2.Lerp(middle, OnScreen(end), TowardsTip))];
        m_scrTouchLine = [.. places.SelectMany(place => new[] { LineAcross(place, Way), LineAcross(place, -Way) })];
    }

    public void Hint(bool isShown) => m_scrMGLine.Change(isShown ? INST_IN : INST_OUT);

    Wait Stroke()
    {
        m_objHotyo?.Destroy();
        m_objHotyo = RES_TOOL_HOTYO.Copy(Object).At(HOTYO_POS_START);
        SoundManager.playSE(SE.SE_SLIDE_GIRI_SLIDE);
        float seconds = HOTYO_MOVE_FRAME / qzSysDef._FPS_UPDATE;
        Tween.MoveToLocal(m_objHotyo, HOTYO_POS_END, seconds);
        return Wait.Seconds(seconds);
    }

    IEnumerator<Wait> PutKnifeAway()
    {
        var knife = m_objHotyo!;
        qzModel_Material.SetShaderAuto_Alpha(knife, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        task_CellFade.EntryTask_Kill(knife, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, HOTYO_FADE_FRAME, killObject: true);
        yield return Wait.Until(() => knife == null);
        if (!IsCut) Hint(false);
    }

    void SpringApart()
    {
        qzParticle.Entry(Pop, Object.Position, in_bAutoKill: true);
        foreach (var end in Ends)
        {
            Tween.ScaleTo(end, end.LocalScale * new Vector3(0.6f, 1.6f, 1), 0.35f, Ease.OutBack);
        }
    }

    static Vector2 OnScreen(SceneObject thing) => SceneCameras.Main!.WorldToScreen(thing.Position).XY;

    qzTouchCheck_Line LineAcross(Vector2 place, Vector2 way)
    {
        var start = place - LINE_OFS * way;
        float direction = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        return qzTouchCheck_Line.qzSetCheckLineCommandTask(Object, start.X, start.Y, direction, StartJustTouchFlag: false);
    }

    void StopListening()
    {
        foreach (var line in m_scrTouchLine) line.qzReleaseLineCommandTask();
        m_scrTouchLine = [];
    }
}
