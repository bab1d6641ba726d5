namespace Kelu.Game;

/// <summary>The ways in which a model can appear.</summary>
public enum eME_IN_MODE { NONE, _001_001, _001_002, _002_001, _003_001, _004_001, _OUT_001, MAX }

/// <summary>Stand-in for the appear effects: the model is simply there.</summary>
public sealed class task_ModelEffect_In : Component
{
    public static task_ModelEffect_In Entry(SceneObject objModel, eME_IN_MODE eMode) => objModel.Add<task_ModelEffect_In>();

    public void SetSpeedPer(float f) { }

    public bool IsAnimEnd() => true;

    public void Release() => Remove();

    public void SetSeDramCrash() { }
}
