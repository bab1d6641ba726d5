/*
 * Finds a knife's marked points by looking for this component in a model's tree; the answer is
 * null when Given.Model refuses the model or no component is found.
 */
namespace Kelu.Game;

public enum eTOOL_HOTYO_01_LOCATER { TOUCH, MAX }

/// <summary>The small kitchen knife.</summary>
public sealed class tool_hotyo_01 : Component
{
    public SceneObject[] LOCATER = [];

    public static SceneObject[]? Get_Locater(SceneObject? model) =>
        Given.Model(model) ? model.GetInTree<tool_hotyo_01>()?.LOCATER : null;

    public static SceneObject? Get_Locater(SceneObject? model, eTOOL_HOTYO_01_LOCATER e) => Get_Locater(model)?[(int)e];
}
