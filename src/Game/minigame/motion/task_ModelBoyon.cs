namespace Kelu.Game;

/// <summary>One quick bounce of a model's scale, from 0.8 over 1.5 to 1. It removes itself.</summary>
public sealed class task_ModelBoyon : Component
{
    public const float BOYON_FRM = 8;

    float s_Cnt;
    float s_CntMax;
    bool s_ScaleBaseFlag;
    Vector3 s_BaseScale;

    /// <param name="in_ScaleBaseFlag">Whether the bounce multiplies the model's own scale.</param>
    public static void SetInit(SceneObject in_AddModel, float in_CntMax = BOYON_FRM, bool in_ScaleBaseFlag = false) =>
        in_AddModel.Add(new task_ModelBoyon
        {
            s_CntMax = in_CntMax,
            s_ScaleBaseFlag = in_ScaleBaseFlag,
            s_BaseScale = in_AddModel.LocalScale,
        });

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        float share = s_Cnt < s_CntMax ? s_Cnt / s_CntMax : 1;
        float factor = share < 1 ? float.Lerp(share <= 0.5f ? 0.8f : 1, 1.5f, Maths.Sin(180 * share)) : 1;
        Object.LocalScale = s_ScaleBaseFlag ? s_BaseScale * factor : new(factor, factor, 1);
        if (share >= 1) Remove();
    }
}
