namespace Kelu.Game;

/// <summary>Stands in for the picture that crosses the screen when one food turns into another.</summary>
public static class eff_foodChange
{
    public static SceneObject? Entry(SceneObject? in_resModel) => in_resModel?.Copy();
}
