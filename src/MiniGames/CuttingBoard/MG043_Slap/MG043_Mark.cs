namespace Kelu.MiniGames.MG043;

/// <summary>A blow and the dent that it leaves.</summary>
public sealed class MG043_Mark : Component
{
    const float StrokeFrames = 6, FORK_HEIGHT = 3, EFF_BURU_WIDDTH = 80, MARK_ALPHA = 0.8f;

    static readonly float MARK_BACK_WAIT = qzSysDef.qzCHG_FPS(5), MARK_FADE_WAIT = qzSysDef.qzCHG_FPS(120);
    static readonly float EFF_WARNING_FRAME = qzSysDef.qzCHG_FPS(30);
    static readonly Vector3 EFF_WARNING_LEN = new(1, 0, 0);

    /// <summary>The dent, and what makes it: a model with a mallet's swing, or one that stabs.</summary>
    public SceneObject OBJ_MARK = null!;
    public SceneObject RES_TOOL = null!;

    /// <summary>All blows share it.</summary>
    SceneObject? m_objTool;

    public bool IsMiss { get; private set; }

    /// <summary>The meat is still flat there. Later the dent is only to be seen.</summary>
    public bool Counts { get; private set; }

    /// <summary>Whether the tool is on its way down or still there.</summary>
    public bool m_bDirection { get; private set; }

    public static MG043_Mark Entry(SceneObject parent, SceneObject template, Vector3 place) =>
        template.Copy(parent).At(place).Get<MG043_Mark>()!;

    /// <summary>Along the surface.</summary>
    public float Get_Distance(Vector3 place) => (place - Object.LocalPosition).WithY(0).Length();

    public IEnumerator<Wait> Slap(Action hit)
    {
        Counts = true;
        yield return Strike();
        OBJ_MARK.Active = true;
        Fade(OBJ_MARK);
        qzModel_Material.SetAlpha_AllRenders(OBJ_MARK, MARK_ALPHA);
        hit();
        SoundManager.playSEone(IsFork ? SE.SE_KYOTSU_AJIMI_EAT : SE.SE_PAN_KIJI_TATAKITSUKERU);
        yield return Frames(MARK_BACK_WAIT);
        PutToolAway();
        m_bDirection = false;
        yield return Frames(MARK_FADE_WAIT);
        Counts = false;
    }

    /// <summary>The tool hits something hard and trembles.</summary>
    public IEnumerator<Wait> Miss()
    {
        IsMiss = true;
        yield return Strike();
        SoundManager.playSEone(SE.SE_PAN_KIJI_TATAKITSUKERU);
        var shake = task_ModelWarning.EntryPlay(m_objTool, EFF_WARNING_LEN, EFF_WARNING_FRAME)!;
        shake.Set_EffDisp(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_EF_BuruBuru));
        shake.Set_EffWhidth(EFF_BURU_WIDDTH);
        yield return Frames(EFF_WARNING_FRAME);
        if (shake != null) shake.Release(in_bKill: true);
        PutToolAway();
        m_bDirection = false;
        Object.Destroy();
    }

    /// <summary>Ends a miss early. Its tool goes with it, or the next blow's would still tremble.</summary>
    public void BreakOff()
    {
        SoundManager.stopSE(task_ModelWarning.s_eSENo_Def);
        m_objTool?.DestroyAtOnce();
        Object.DestroyAtOnce();
    }

    /// <summary>It may be needed for the next blow already. The mark itself goes on.</summary>
    public void PutToolAway()
    {
        m_objTool?.Active = false;
        m_objTool = null;
    }

    static Wait Frames(float frames) => Wait.Seconds(frames / qzSysDef._FPS_UPDATE);

    static void Fade(SceneObject model) =>
        qzModel_Material.SetShaderAuto_Alpha(model, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));

    bool IsFork => RES_TOOL.GetInTree<tool_tataki_00>() == null;

    /// <summary>The tool doesn't take part in the meat's bounce.</summary>
    Wait Strike()
    {
        m_bDirection = true;
        var group = Object.Parent!.Parent!;
        m_objTool = group.Child(RES_TOOL.Name) ?? RES_TOOL.Copy(group);
        m_objTool.Active = true;
        m_objTool.Position = Object.Position;
        if (m_objTool.GetInTree<tool_tataki_00>() is { } mallet) mallet.Set_Slap();
        else Tween.MoveToLocal(m_objTool.Children[0].At(0, FORK_HEIGHT, 0), Vector3.Zero, StrokeFrames / qzSysDef._FPS_UPDATE);
        return Frames(StrokeFrames);
    }
}
