/*
 * Builds meters and gets them ready to run. Entry and EntryScale go through Build, which copies a
 * template, fills in the state and calls StartOnce itself; a meter that is part of a scene gets
 * there through OnStarted. StartOnce calls FindParts, but the zone setters and the forced blink
 * may need the parts earlier, so each of the two has its own flag and does its work once.
 * Templates found by pattern stay in a static list until FinalizeMeter.
 */
using static Kelu.Game.MG_METER_PAT_NO;

namespace Kelu.Game;

public sealed partial class MG_Meter
{
    public const float P_Y_NORMA_METER = 300;
    public const string sLightName = "MG_meter_light_00";

    const int MAX_METER = 10;

    /// <summary>By pattern.</summary>
    internal static readonly MG_METER_DAT[] mgMeterTbl =
    [
        new(-1, -1), new(0, 1), new(16, 0), new(8, 0), new(10, 7), new(6, 0), new(10, 0),
        new(19, 0, "meter_19_00", Yellow: "meter_19_01", Blue: "meter_19_02"),
        new(20, 0, "meter_20_00", Yellow: "meter_20_01", Blue: "meter_20_02"),
        new(21, 0),
        new(22, 0, "meter_22_00", "meter_22_01", "meter_22_02", "meter_22_03"),
        new(24, 0),
        new(-1, -1, "MG_meter_25_01", "tex_meter_25_00_5_3", "tex_meter_25_00_5_4", "tex_meter_25_00_5_5"),
        new(-1, -1, "MG_meter_25_00", "tex_meter_25_00_5_5", "tex_meter_25_00_5_4", "tex_meter_25_00_5_3"),
    ];

    static readonly MG_METER_PAT_NO[] m_eVeryEasy_NotTime_Array = [MG_METER_PAT_10];
    static readonly List<MeterFile> patternFiles = [];

    [NotCopied] private bool hasStarted;
    /// <summary>
    /// Not marked NotCopied, unlike hasStarted: a copy has to start for itself, but measuring zones
    /// that were already placed would take their moved position for the designed one.
    /// </summary>
    bool hasParts;

    /// <summary>
    /// Stretches the height only, where EntryScale scales width and height alike.
    /// </summary>
    public static MG_Meter Entry(
        eSYS_LAYER_DEF eLayer, SceneObject? tg, MG_METER_PAT_NO pno, int max, int mode, float x, float y, float z, float fade,
        float scaleY, bool blinkF) =>
        Build(eLayer, tg, pno, max, mode, new Vector3(x, y, z), fade, new Vector3(1, scaleY, 1), blinkF);

    public static MG_Meter EntryScale(
        eSYS_LAYER_DEF eLayer, SceneObject? tg, MG_METER_PAT_NO pno, int max, int mode, float x, float y, float z, float fade,
        float scale, bool blinkF) =>
        Build(eLayer, tg, pno, max, mode, new Vector3(x, y, z), fade, new Vector3(scale, scale, 1), blinkF);

    public static SceneObject Load(eMeterNo eNo) => LoadFile($"{eNo}");

    /// <summary>A norma bar, at the top of the screen.</summary>
    public static SceneObject LoadMgMeterBar(SceneObject? atObj)
    {
        var bar = Load(eMeterNo.MG_Meter_Bar).Copy();
        // Put back after SetParent, so that the bar has the template's local scale under any
        // parent.
        var scale = bar.LocalScale;
        bar.SetParent(atObj);
        bar.LocalScale = scale;
        return bar;
    }

    public static MG_Meter LoadMgMeterBarComponent(SceneObject? atObj) => LoadMgMeterBar(atObj).Get<MG_Meter>()!;

    public static void FinalizeMeter()
    {
        patternFiles.Clear();
        (verdictTemplates, kokoTemplate) = (null, null);
    }

    static SceneObject LoadFile(string name) => Widget.Load(_Qv_Folder.METER + name);

    static SceneObject PatternFile(MG_METER_PAT_NO pattern)
    {
        // The pattern's value is the index, so the rows must keep the enum's order. Index 4 holds
        // (10, 7), which loads MG_Meter_10_07.
        var row = mgMeterTbl[(int)pattern];
        foreach (var file in patternFiles)
        {
            if (file.mainNo == row.mainNo && file.subNo == row.subNo)
                return file.Template;
        }
        var template = LoadFile($"MG_Meter_{row.mainNo:00}_{row.subNo:00}");
        // A full list is no error: further files just go through LoadFile at each call.
        if (patternFiles.Count < MAX_METER)
            patternFiles.Add(new MeterFile(template, row.mainNo, row.subNo));
        return template;
    }

    static MG_Meter Build(
        eSYS_LAYER_DEF layer, SceneObject? template, MG_METER_PAT_NO pattern, int max, int mode, Vector3 position, float fade,
        Vector3 scale, bool blinks)
    {
        // A given template wins over the pattern's file, but the pattern still picks the table row
        // in FindParts, so the two must match.
        var meter = Widget.CopyAt(template ?? PatternFile(pattern), position).Get<MG_Meter>()!;
        meter.Object.LocalScale = meter.m_Scale = scale;
        (meter.pno, meter.m_elayer, meter.m_Mode, meter.m_Fade) = (pattern, layer, mode, fade);
        (meter.m_Disp, meter.m_Stat, meter.m_Now) = (true, MG_METER_STAT.FADE_IN_WAIT, 0);
        meter.SetMaxAndBlink(max, max, blinks);
        // Comes last because it reads the pattern, layer, scale, state and maximum set above.
        // OnStarted then finds the work done.
        meter.StartOnce();
        return meter;
    }

    void StartOnce()
    {
        if (hasStarted)
            return;
        hasStarted = true;
        // Needed before BeginFade, which writes m_Scale to the object when fading in and would
        // leave it at size zero.
        if (m_Scale == Vector3.Zero)
            m_Scale = Object.LocalScale;
        FindParts();
        Object.SetLayerOfTree((int)m_elayer);
        if (m_elayer == eSYS_LAYER_DEF.eL_2D_LAST)
            Object.LocalPosition = Object.LocalPosition with { Z = defineApl.LAST_Z_METER };
        // Replaces the y that was passed to Entry.
        if (pno == MG_METER_PAT_1)
            Object.LocalPosition = Object.LocalPosition with { Y = P_Y_NORMA_METER };

        // Build asks for the fade. A meter in another state runs at once or, with m_Disp off,
        // hides in IDLE, the one state from which FadeIn works.
        if (m_Stat == MG_METER_STAT.FADE_IN_WAIT)
            BeginFade(eCELLFADE_MODE.IN, m_Stat);
        else
            m_Stat = m_Disp ? MG_METER_STAT.EXECUTE : MG_METER_STAT.IDLE;
        if (m_Stat == MG_METER_STAT.IDLE)
            EnableRenderers(false);
    }

    // Only once: a zone that has been placed no longer tells where it was designed.
    void FindParts()
    {
        if (hasParts)
            return;
        hasParts = true;
        if (m_BlinkMax == 0)
            m_BlinkMax = m_Max;
        // Once set, GetTarget gives 0 and IsMax false, whatever target comes in. A flag that the
        // template already has is kept.
        m_bSkipTimer |= keluGameInfo.CHK_MG_RANK_VERYEASY() && m_eVeryEasy_NotTime_Array.Contains(pno);
        var row = mgMeterTbl[(int)pno];
        FindZones(row);
        if (pno == MG_METER_PAT_11 && m_MeterPos != null)
            HideMeterPos(m_MeterPos);

        var model = row.Model is null ? FirstChild(Object) : Object.Child(row.Model);
        // Then there is neither light nor fill, and m_MaxFrame isn't measured; while it is 0,
        // Follow does nothing.
        if (model == null)
            return;
        m_LastModel = model.Child(sLightName);
        m_LastModel?.Active = false;
        fill = model.Get<Animator>();
        if (fill == null)
            return;
        // The animation mustn't run by itself, since WindFill sets its place. With 60 frames and a
        // maximum of 100, a target of 50 belongs at frame 30.
        fill.Speed = 0;
        m_MaxFrame = qzModelAnim_Mecanim.MaxFrame(fill, 0);
        WindFill(0);
    }

    static SceneObject? FirstChild(SceneObject parent) => parent.Children is [var first, ..] ? first : null;

    readonly record struct MeterFile(SceneObject Template, int mainNo, int subNo);
}
