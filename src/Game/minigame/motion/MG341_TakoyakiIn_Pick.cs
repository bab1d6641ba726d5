namespace Kelu.Game;

/// <summary>A pick that makes its one move, is pulled out upwards and is gone.</summary>
public sealed class MG341_TakoyakiIn_Pick : Component
{
    const float FADE_CNT = 20, Rise = 0.12f;

    float s_Cnt;
    bool _fades;

    /// <param name="in_ToolData">A template whose <see cref="func_SaveAnimID"/> has the move as its first animation.</param>
    public static void SetInit(SceneObject in_ToolData, SceneObject? in_OyaObj, Vector3 in_Pos)
    {
        var pick = in_ToolData.Copy(in_OyaObj, copy => copy.LocalPosition = in_Pos);
        pick.Add<MG341_TakoyakiIn_Pick>();
        func_SaveAnimID.GetObj(pick)!.Play(0);
    }

    protected override void OnUpdate()
    {
        if (_fades) Fade();
        else if (qzModelAnim_Mecanim.IsEnd(func_SaveAnimID.GetObj(Object)!.GetModelAnimator(), 0))
        {
            _fades = true;
            qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        }
    }

    void Fade()
    {
        s_Cnt = MathF.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), FADE_CNT);
        qzModel_Material.SetAlpha_AllRenders(Object, 1 - s_Cnt / FADE_CNT);
        Object.LocalPosition += Rise * s_Cnt * qzSysDef.qzCOUNT_UP() * Vector3.UnitY;
        if (s_Cnt >= FADE_CNT) Object.Destroy();
    }
}
