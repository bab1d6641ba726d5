/*
 * Builds the kitchen's effect templates: smoke, bubbles, flame, powders, splashes and liquids.
 * InKitchen maps a kind to a tree, often a shared look from ParticleTemplates joined to a
 * component that is told which colour or liquid to show. Register asks it last, after Reward and
 * Blow, so it throws for a kind it has no case for where those two answer null.
 */
using static Kelu.Art.Particles;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_EFF_PT;
using static Kelu.Game.ParticleTemplates;

namespace Kelu.Game;

public sealed partial class CustomEffectTemplates
{
    /// <summary>
    /// The two smokes of pPT_MGNormalSmoke are looked up under MG_PT, not built in place: they are
    /// the templates that Register files for pPT_Smoke_00 and pPT_smoke_03_00, so they come from
    /// this same switch.
    /// </summary>
    static SceneObject InKitchen(eRES_EFF_CUSTOM_EFFECT kind) => kind switch
    {
        pPT_MGNormalSmoke => With(new SceneObject(""), new eff_PT_MGNormalSmoke
        {
            m_resMoyaSmoke = Resources.Template(_Morvane_Folder.MG_PT + pPT_Smoke_00)!,
            m_resSingleSmoke = Resources.Template(_Morvane_Folder.MG_PT + pPT_smoke_03_00)!,
        }),
        pPT_Smoke_00 => SteadySmoke(radius: 5),
        pPT_Smoke_00_Koge => SteadySmoke(radius: 3.5f),
        pPT_smoke_03_00 => RisingPuff(),
        pPT_smoke_12_00 => With(Build(PT_smoke_12_00), new eff_PT_smoke_12 { p_SmokeData = Linked(PT_smoke_12_00) }),
        pPT_smoke_13_00 => With(Build(PT_smoke_13_00), new eff_PT_smoke_13 { p_SmokeData = Linked(PT_smoke_13_00) }),
        pPT_smoke_40_00 => Effect("", Puffs(12, 5.5f, 22, angle: 40)),
        pPT_bubble_06 => With(Build(PT_bubble_06_00), new eff_PT_bubble { p_BubbleData = Linked(PT_bubble_06_00) }),
        pPT_konro_00_00_02 => Effect("", Fire(radius: 5, size: 2.2f)),
        pPT_powder_01_00 => Powder(PT_powder_01_00, eEFF_POWDER_COLOR.DEF),
        pPT_powder_17_Kosho => Powder(PT_powder_17_00, eEFF_POWDER_COLOR.KOSHO),
        pPT_powder_17_Sio => Powder(PT_powder_17_00, eEFF_POWDER_COLOR.SIO),
        pPT_powder_22_00 => Powder(PT_powder_22_00, eEFF_POWDER_COLOR.DEF),
        pPT_sibuki_01_00 => With(Build(PT_sibuki_01_00), new eff_Sibuki()),
        pPT_sibuki_42_00_Boil_Water => With(Effect("", Spatter(Color.White, 1)), new eff_Sibuki()),
        pPT_sibuki_42_00_Red_Sauce =>
            With(Effect("", Spatter(Color.White, 1)), new eff_Sibuki { eWaterPara = eEFF_SIBUKI_PARA.RED_SAUCE }),
        pPT_water_00_00_Boil_Water => Liquid(eEFF_WATER_PARA.BOIL_WATER),
        pPT_water_00_00_Red_Sauce => Liquid(eEFF_WATER_PARA.RED_SAUCE),
        pPT_water_05_00_Curry => Liquid(eEFF_WATER_PARA.CURRY),
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };

    /// <summary>
    /// Kinds may share grains and differ only in the colour value: Kosho and Sio both build
    /// PT_powder_17_00.
    /// </summary>
    static SceneObject Powder(eRES_EFF_PT grains, eEFF_POWDER_COLOR color) =>
        With(Build(grains), new eff_Powder { ePowderColor = color });

    static SceneObject Liquid(eEFF_WATER_PARA liquid) => With(Build(PT_water_00_00), new eff_Water { eWaterPara = liquid });

    // The component shrinks the puffs to 0.3 of this size.
    static SceneObject SteadySmoke(float radius)
    {
        var root = new SceneObject("") { Moving = true };
        return With(root, new eff_PT_Smoke_00
        {
            m_ptSmoke =
                [With(root.AddChild("White"), Steam(radius, size: 20)), With(root.AddChild("Black"), Smoke(radius, size: 22))],
        });
    }

    static SceneObject RisingPuff()
    {
        var root = new SceneObject("") { Moving = true };
        // Both puffs hang under this one object, so a clip can scale them together and still hide
        // one of them by its own name.
        var look = root.AddChild("Look");
        look.AddChild("White").Add(new UprightMark { Sprite = ParticleSprites.Mist, Scale = 0.065f, Opacity = 0.6f });
        look.AddChild("Black").Add(new UprightMark { Sprite = ParticleSprites.Soot, Scale = 0.055f });
        return With(root,
            new eff_PT_Smoke_03 { m_cmpLinkedAnimator = root.Animate(Without("white", "Black"), Without("black", "White")) });

        // Each clip only hides the other puff: "white" hides "Black", and "black" hides "White".
        // State names are lower case and child names capitalised. Frames divided by the update
        // rate give the length in seconds. The scale grows from 0.9 to 1.1 at 1.1 seconds, then
        // falls to 0.
        static Clip Without(string state, string hidden) => Clip.Once(state, eff_PT_Smoke_03.c_fAnimFrame / qzSysDef._FPS_UPDATE)
            .Show(hidden, false).Scale("Look", 0.9f, (1.1f, 1.1f), 0);
    }
}
