using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.Game;

/// <summary>The shared sparkles, as the front menus place them.</summary>
static class FrontEffects
{
    public static SceneObject CircleSparkle => eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;

    public static SceneObject AreaSparkleTemplate => eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!;

    public static eff_PT_AreaKira AreaSparkle(SceneObject parent) => eff_PT_AreaKira.Entry(AreaSparkleTemplate, parent, Vector3.Zero);
}
