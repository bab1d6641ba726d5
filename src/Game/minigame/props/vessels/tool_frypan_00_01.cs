namespace Kelu.Game;

/// <summary>The glass lid of the frying pan; it belongs at the pan's centre object.</summary>
public sealed class tool_frypan_00_01 : Component
{
    const string PivotName = "tool_frypan_00_01_Roll_Parent";

    /// <summary>On top of the knob.</summary>
    public SceneObject p_TopPosObj = null!;

    public SceneObject p_RollCenterPosLocator = null!;

    SceneObject? s_RollCenterObj;

    public static tool_frypan_00_01? GetComponentSub(SceneObject obj) => obj.Get<tool_frypan_00_01>();

    public SceneObject GetTopPosObj() => p_TopPosObj;

    /// <summary>Hangs the lid on a pivot, about which it rolls over its middle, and returns that.</summary>
    public SceneObject SetRollCenterObj()
    {
        if (s_RollCenterObj != null) return s_RollCenterObj;
        var middle = p_RollCenterPosLocator.LocalPosition;
        s_RollCenterObj = new SceneObject(PivotName, Object.Parent).At(Object.LocalPosition + middle);
        Object.SetParent(s_RollCenterObj);
        Object.LocalPosition = -middle;
        return s_RollCenterObj;
    }
}
