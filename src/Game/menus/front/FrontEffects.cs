using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.Game;

/// <summary>The shared sparkles, as the front menus place them.</summary>
static class FrontEffects
{
    public static SceneObject CircleSparkle => eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;

    public static SceneObject AreaSparkleTemplate => eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!;

    /// <summary>Sparkles all over the screen, behind whatever is to be read.</summary>
    public static eff_PT_AreaKira AreaSparkle(SceneObject parent) => AreaSparkle(parent, depth: 30, order: -1);

    /// <summary>Sparkles around a pop-up, behind it and before the darkened screen.</summary>
    public static eff_PT_AreaKira PopUpSparkle(SceneObject popUp) => AreaSparkle(popUp, popUp.Position.Z + 1, order: 0);

    /// <summary>Endless sparkles between a dialog board and the darkness behind it, on whatever layer that is.</summary>
    public static eff_PT_AreaKira DialogSparkle(SceneObject template, SceneObject popUp, eSYS_LAYER_DEF layer)
    {
        var sparkle = eff_PT_AreaKira.Entry(template, popUp, Vector3.Zero);
        sparkle.SetLayer(layer);
        sparkle.SetZ(popUp.Position.Z + (qzModel_Camera.IsCameraEngixType(layer) ? 2 : -2));
        sparkle.SetSortingOrder(0);
        sparkle.SetExecute();
        sparkle.SetMugen();
        return sparkle;
    }

    static eff_PT_AreaKira AreaSparkle(SceneObject parent, float depth, int order)
    {
        var sparkle = eff_PT_AreaKira.Entry(AreaSparkleTemplate, parent, Vector3.Zero);
        sparkle.SetZ(depth);
        sparkle.SetSortingOrder(order);
        return sparkle;
    }
}
