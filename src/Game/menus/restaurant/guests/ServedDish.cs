namespace Kelu.Game;

/// <summary>A dish that is served: the photo of its model, which faces the camera.</summary>
static class ServedDish
{
    const float Width = 9, Lift = 8.6f;

    public static SceneObject Build(SceneObject parent, Sprite[] icons, RECIPE_NO_DEF recipe)
    {
        var holder = parent.AddChild("IconBase", new(0, Lift, 0));
        var icon = keluFunc_Menu.EntryKelu_RecipeIcon(icons, recipe, eSYS_LAYER_DEF.eL_DEFALUT, holder);
        float size = Width / icon.Get<SpriteRenderer>()!.Sprite!.Size.X;
        icon.At(Vector3.Zero).Scaled(size);
        qzModel_Colider.SetCollider_Sprite(icon, eCOLIDER_TYPE_DEF.eBOX);
        task_Billboard.SetInit(holder, SceneCameras.Main);
        return icon;
    }
}
