namespace Kelu.Game;

/// <summary>Lists the parts of a board or button that take its colour.</summary>
public sealed class func_ObjPartColorChange : Component
{
    public SceneObject[] p_ColorChangeObj = [];

    public static void SetColor(SceneObject? in_Obj, Color in_SetColor)
    {
        foreach (var part in PartsOf(in_Obj)) qzModel_Material.SetColor_AllRendersEx(part, in_SetColor);
    }

    public static void SetColorOne(SceneObject? in_Obj, int in_ObjNo, Color in_SetColor) =>
        qzModel_Material.SetColor_AllRendersEx(PartsOf(in_Obj).ElementAtOrDefault(in_ObjNo), in_SetColor);

    static SceneObject[] PartsOf(SceneObject? whole) => whole?.Get<func_ObjPartColorChange>()?.p_ColorChangeObj ?? [];
}
