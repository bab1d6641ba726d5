/*
 * Loads the heart and splat effects once, when it is built, and places them on demand. Praise
 * spreads hearts over a treat and adds stars for the two ratings GREAT and NICE; Splat hands its
 * effect to the caller.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.Game;

/// <summary>Hearts and stars for a right order, and a splat for a wrong one.</summary>
public sealed class OrderMarks
{
    const float CONFUSE_SIZE = 1.6f;

    readonly SceneObject? _heart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
    readonly SceneObject? _splat = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
    readonly eff_PT_LightEx _stars;

    public OrderMarks(SceneObject root2D) => _stars = eff_PT_LightEx.Build(root2D, EFF_PT_LIGHT_EX.SPREAD_00);

    public void Praise(SceneObject treat, GAME_HOUSE_GOOD_DISP_KIND rating)
    {
        // Keeps the treat's X and Y but takes the depth of effects.
        eff_PT_ox.SpreadHearts(_heart, treat.Position.WithZ(defineApl.Z_EFF));
        if (rating is GREAT or NICE) _stars.EntryPTLightEx(treat);
    }

    public eff_Gusha? Splat(Vector3 place, eEF_GUSHA_DIRECT way)
    {
        var splat = eff_Gusha.Entry(_splat, place, eff_Gusha.EFF_FRAME_DEF, way);
        splat?.Set_Scale(CONFUSE_SIZE);
        // With automatic release off, the caller has to end the splat it gets; the result may be
        // null.
        splat?.Set_AutoRelease(false);
        return splat;
    }
}
