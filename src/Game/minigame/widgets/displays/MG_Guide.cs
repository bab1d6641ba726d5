using static Kelu.Game.eKELU_GUIDE_FILE_NO;

namespace Kelu.Game;

/// <summary>
/// The hints that games show in the scene; each belongs to its game, which registers it under <see cref="MG_Guide.Path"/>.
/// </summary>
public enum eKELU_GUIDE_FILE_NO
{
    Guide_03_00, Guide_03_01, Guide_03_02, Guide_16_00, Guide_27_00, Guide_50_05, Guide_60_00, Guide_22_00, Guide_61_00,
    Guide_44_00, Guide_31_00, Guide_62_00_2D, Guide_31_01,
}

/// <summary>A hint in the scene, such as a fill line. It shows only while the game runs.</summary>
public sealed class MG_Guide : Component
{
    const float FRAME_ANIM = 30;
    const float PulseAlpha = 0.5f;

    /// <summary>The part that blinks and that is hidden while the game rests.</summary>
    public SceneObject p_Model = null!;

    public bool m_bAnimOnOff;

    readonly List<Renderer> hidden = [];
    eKELU_GUIDE_FILE_NO m_eGuideType;
    bool m_bAnimOnOff_Disp, s_NodispFlag, m_bSkipMGProc;
    float m_fFrame;

    /// <summary>Where a hint's template stands in the catalogue.</summary>
    public static string Path(eKELU_GUIDE_FILE_NO kind) =>
        _heslip_Folder.GUIDE + (kind == Guide_62_00_2D ? "Guide_62_00" : $"{kind}");

    /// <summary>Makes a model a hint, for its template.</summary>
    public static SceneObject Build(SceneObject model, bool blinks = false)
    {
        var guide = new SceneObject(nameof(MG_Guide)) { Layer = model.Layer };
        model.SetParent(guide);
        return guide.Add(new MG_Guide { p_Model = model, m_bAnimOnOff = blinks }).Object;
    }

    public static SceneObject? Load(eKELU_GUIDE_FILE_NO kind) => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(Path(kind)));

    public static MG_Guide Entry(
        SceneObject template, eKELU_GUIDE_FILE_NO kind, SceneObject? parent, Vector3 position, Vector3 scale) =>
        Entry(template, kind, parent, position, Vector3.Zero, scale);

    public static MG_Guide Entry(
        SceneObject template, eKELU_GUIDE_FILE_NO kind, SceneObject? parent, Vector3 position, Vector3 rotation, Vector3 scale)
    {
        var guide = Widget.Put(template, parent, position).Get<MG_Guide>()!;
        (guide.Object.LocalAngles, guide.Object.LocalScale, guide.m_eGuideType) = (rotation, scale, kind);
        if (kind == Guide_60_00)
            func_SaveAnimID.GetObj(guide.Object)?.GetModelAnimator()?.Speed = 0;
        return guide;
    }

    public static MG_Guide? GetTask(SceneObject obj) => obj.Get<MG_Guide>();

    public void SetLayer(eSYS_LAYER_DEF layer) => qzModelUtil.SetLayer(Object, layer);

    /// <summary>Lets it show whatever the game does.</summary>
    public void SetSkipMGProc() => m_bSkipMGProc = true;

    /// <summary>Lets the hint breathe between nothing and half its strength. Only the flat one does.</summary>
    public void SetAnim_AlphaInOut(float frames = FRAME_ANIM)
    {
        if (m_eGuideType == Guide_62_00_2D)
            task_CellFade.EntryTask(p_Model, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, frames, -1, PulseAlpha, useBase: true);
        else
            qzDebug.Report($"MG_Guide: {m_eGuideType} does not pulse");
    }

    protected override void OnStarted()
    {
        if (m_eGuideType == Guide_62_00_2D)
            SetAnim_AlphaInOut();
    }

    protected override void OnUpdate()
    {
        bool isShown = m_bSkipMGProc || _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)
            || _GameMainCommon.CheckGameStartWait();
        if (isShown == s_NodispFlag)
            Show(isShown);
        if (m_bAnimOnOff && FrameCounter.Reaches(ref m_fFrame, FRAME_ANIM))
            p_Model.Active = m_bAnimOnOff_Disp = !m_bAnimOnOff_Disp;
    }

    // What was hidden before stays so.
    void Show(bool isShown)
    {
        s_NodispFlag = !isShown;
        if (!isShown)
            hidden.AddRange(p_Model.GetAllInTree<Renderer>(includeInactive: true).Where(static renderer => renderer.Enabled));
        hidden.ForEach(renderer => renderer.Enabled = isShown);
        if (isShown)
            hidden.Clear();
    }
}
