namespace Kelu.MiniGames.MG054;

/// <summary>A model that fades for a while, and has its own shader otherwise. It must be shown to change.</summary>
sealed class FadingModel(SceneObject model)
{
    readonly Shader? _own = qzModel_Material.GetShaderAuto(model);

    public float Alpha
    {
        get;
        set
        {
            if (field == 1 && value < 1)
                qzModel_Material.SetShaderAuto_Alpha(model, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
            else if (field < 1 && value == 1) qzModel_Material.SetShaderAuto_Alpha(model, _own);
            qzModel_Material.SetAlpha_AllRenders(model, value);
            field = value;
        }
    } = 1;
}
