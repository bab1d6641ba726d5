namespace Kelu.Game;

/// <summary>What a sway moves.</summary>
public enum eMODELEFFECT_MODE_DEF { NONE, TRANS_Y, ROT_X, ROT_Y, ROT_Z, SCALE, PUNYUPUNYU, MAX }

/// <summary>Stand-in for the sway: the model keeps still.</summary>
public sealed class task_ModelEffect_Yureru : Component
{
    public static task_ModelEffect_Yureru Change_Yureru(
        SceneObject objModel, eMODELEFFECT_MODE_DEF eMode, float fSpeed, float fPara_Start, float fPara_End, bool bRand, bool bInit) =>
        objModel.GetOrAdd<task_ModelEffect_Yureru>();
}
