using static Kelu.Game.MODEL_CHANGE_ANIM_KIND;

namespace Kelu.Game;

public enum MODEL_CHANGE_ANIM_KIND { DISP, MOVE, NOT_DISP }

/// <summary>
/// Shows an ingredient at one of its stages, such as half grated, by fading between one model for each. The first stage may
/// be empty. Numbers that are no stage are ignored.
/// </summary>
public sealed class task_ModelDispChange : Component
{
    public SceneObject[] p_ModelObj = [];

    /// <summary>There is a stage before the first model in which nothing is shown.</summary>
    public bool p_BaseNotDispFlag;

    /// <summary>A model that is fully shown gets its own shader back; otherwise all stay transparent.</summary>
    public bool p_SaveDefShader;

    bool[] s_DispFlag = [];
    Shader?[] s_BaseShader = [];
    MODEL_CHANGE_ANIM_KIND[] s_ModelFlag = [];
    float[] s_NowAlpha = [];
    float s_ChangeCnt;
    float s_OutStartCnt;

    static Shader? Transparent => qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT);

    /// <summary>An object that has the task already keeps it as it is.</summary>
    public static task_ModelDispChange AddInit(
        SceneObject in_OyaObj, SceneObject[] in_ModelObj, bool in_BaseNotDispFlag, bool p_SaveDefShader)
    {
        if (GetComponet(in_OyaObj) is { } present) return present;
        var task = in_OyaObj.Add(new task_ModelDispChange
        {
            p_ModelObj = in_ModelObj,
            p_BaseNotDispFlag = in_BaseNotDispFlag,
            p_SaveDefShader = p_SaveDefShader,
        });
        task.SetUp();
        return task;
    }

    public static task_ModelDispChange? GetComponet(SceneObject in_GameObj) => in_GameObj.Get<task_ModelDispChange>();

    public int GetModelNum() => p_ModelObj.Length + (p_BaseNotDispFlag ? 1 : 0);

    public int GetLastModelNo() => GetModelNum() - 1;

    /// <summary>The stage for a progress from 0 to 1; the last one comes only with 1.</summary>
    public int GetRatioModelNo(float in_Ratio) =>
        in_Ratio >= 1 ? GetLastModelNo() : Math.Min((int)(in_Ratio * GetLastModelNo()), GetLastModelNo() - 1);

    public SceneObject? GetModelData(float in_Ratio) => ModelOf(GetRatioModelNo(in_Ratio));

    public int GetUseModelNo(int in_ModelNo) => in_ModelNo - (p_BaseNotDispFlag ? 1 : 0);

    /// <summary>The frames of a fade; 0 changes at once.</summary>
    public void SetChangeCnt(float in_ChangeCnt) => s_ChangeCnt = MathF.Max(in_ChangeCnt, 0);

    /// <summary>Fades to this stage; the old one holds for half of the time, so that nothing shines through.</summary>
    public void SetDispAnimModelNo(int in_InModelNo)
    {
        if (!IsStage(in_InModelNo)) return;
        for (int stage = 0; stage < s_DispFlag.Length; stage++) SetDispAnimModelNo_OnOff(stage, stage == in_InModelNo);
        s_OutStartCnt = s_ChangeCnt * 0.5f;
    }

    public void SetDispAnimModelNo_Ratio(float in_Ratio) => SetDispAnimModelNo(GetRatioModelNo(in_Ratio));

    public void SetDispAnimModelNo_OnOff(int in_InModelNo, bool in_DispFlag)
    {
        if (!IsStage(in_InModelNo) || s_DispFlag[in_InModelNo] == in_DispFlag) return;
        (s_DispFlag[in_InModelNo], s_ModelFlag[in_InModelNo]) = (in_DispFlag, MOVE);
    }

    public void SetDispModelNo_OnOff(int in_InModelNo, bool in_DispFlag)
    {
        if (!IsStage(in_InModelNo)) return;
        s_DispFlag[in_InModelNo] = in_DispFlag;
        Show(in_InModelNo, in_DispFlag ? 1 : 0);
    }

    public void local_SetShader(SceneObject in_Obj, Shader? in_Shader)
    {
        if (p_SaveDefShader) qzModel_Material.SetShaderAuto_Alpha(in_Obj, in_Shader);
    }

    protected override void OnCreated() => SetUp();

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        s_OutStartCnt = MathF.Max(s_OutStartCnt - frames, 0);
        float step = s_ChangeCnt == 0 ? 1 : frames / s_ChangeCnt;
        for (int stage = 0; stage < s_ModelFlag.Length; stage++)
        {
            if (s_ModelFlag[stage] != MOVE) continue;
            if (s_DispFlag[stage]) Show(stage, MathF.Min(s_NowAlpha[stage] + step, 1));
            else if (s_OutStartCnt == 0) Show(stage, MathF.Max(s_NowAlpha[stage] - step, 0));
        }
    }

    void SetUp()
    {
        if (p_ModelObj.Length == 0 || s_ModelFlag.Length > 0) return;
        int count = GetModelNum();
        (s_DispFlag, s_BaseShader) = (new bool[count], new Shader?[count]);
        (s_ModelFlag, s_NowAlpha) = (new MODEL_CHANGE_ANIM_KIND[count], new float[count]);
        for (int stage = 0; stage < count; stage++)
        {
            var model = ModelOf(stage);
            bool shown = stage == 0 && !p_BaseNotDispFlag;
            (s_DispFlag[stage], s_ModelFlag[stage], s_NowAlpha[stage]) = (shown, shown ? DISP : NOT_DISP, shown ? 1 : 0);
            if (model == null) continue;
            if (p_SaveDefShader) s_BaseShader[stage] = qzModel_Material.GetShaderAuto(model);
            if (shown && p_SaveDefShader) continue;
            qzModel_Material.SetShaderAuto_Alpha(model, Transparent);
            qzModel_Material.SetAlpha_AllRenders(model, s_NowAlpha[stage]);
        }
    }

    void Show(int stage, float alpha)
    {
        bool wasFull = s_NowAlpha[stage] == 1;
        s_NowAlpha[stage] = alpha;
        s_ModelFlag[stage] = (s_DispFlag[stage], alpha) switch { (true, 1) => DISP, (false, 0) => NOT_DISP, _ => MOVE };
        if (ModelOf(stage) is not { } model) return;
        if (wasFull && alpha < 1) local_SetShader(model, Transparent);
        qzModel_Material.SetAlpha_AllRenders(model, alpha);
        if (s_ModelFlag[stage] == DISP) local_SetShader(model, s_BaseShader[stage]);
    }

    bool IsStage(int number) => (uint)number < s_ModelFlag.Length;

    SceneObject? ModelOf(int stage) => p_ModelObj.ElementAtOrDefault(GetUseModelNo(stage));
}
