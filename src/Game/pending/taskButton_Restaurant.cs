namespace Kelu.Game;

/// <summary>Stand-in for the button to the restaurant: a plain one, which does not show the restaurant's state.</summary>
public sealed class taskButton_Restaurant : Component
{
    public static SceneObject Template => SceneObject.Template(() =>
        Buttons.Of(null, "Restaurant", Pictures.Shadowed("fork_and_knife_with_plate", 72))
            .Object.Add<taskButton_Restaurant>().Object);

    public static taskButton_Restaurant Entry(
        SceneObject template, SceneObject objOya, eSYS_LAYER_DEF eLayer, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca)
    {
        var copy = template.Copy(objOya).At(vec3Pos);
        copy.SetLayerOfTree((int)eLayer);
        return copy.Get<taskButton_Restaurant>()!;
    }

    public void SetButton_SkipError() { }

    public task_SpriteButton GetSpriteButton() => Object.Get<task_SpriteButton>()!;
}
