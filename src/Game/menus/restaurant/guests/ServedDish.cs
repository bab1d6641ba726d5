namespace Kelu.Game;

/// <summary>A dish on its way from the kitchen to a guest: the photo of its model, which faces the camera.</summary>
sealed class ServedDish : Component
{
    const float Width = 10, Lift = 8.8f, LidDepth = 7.6f;

    /// <summary>Whether the player is to touch it.</summary>
    public bool IsReady;

    /// <summary>The lid from under which it came. A touch there takes it too, so that a guide need not cover the dish.</summary>
    public SceneObject Lid = null!;

    public static ServedDish Build(SceneObject parent, Sprite[] icons, RECIPE_NO_DEF recipe)
    {
        var holder = parent.AddChild("IconBase", new(0, Lift, 0));
        var icon = keluFunc_Menu.EntryKelu_RecipeIcon(icons, recipe, eSYS_LAYER_DEF.eL_DEFALUT, holder);
        icon.At(Vector3.Zero).Scaled(Width / icon.Get<SpriteRenderer>()!.Sprite!.Size.X);
        qzModel_Colider.SetCollider_Sprite(icon, eCOLIDER_TYPE_DEF.eBOX);
        var lid = holder.AddChild("Lid", new(0, -LidDepth, 0));
        // Over the lid and the upper half of its table. The guide points to the lid's top.
        lid.Add(new BoxCollider { Center = new(0, -2.2f, 0), Size = new(7, 9.5f, 0.1f) });
        task_Billboard.SetInit(holder, SceneCameras.Main);
        return icon.Add(new ServedDish { Lid = lid });
    }

    /// <summary>It goes to the table.</summary>
    public void Leave() => IsReady = Lid.Active = false;

    public bool IsTouched() => qzCommon.chkTPcellJustEnded_Camera(Object.Parent, SceneCameras.Main);
}
