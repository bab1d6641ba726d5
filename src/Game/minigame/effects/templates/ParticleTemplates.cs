/*
 * Describes the looks of the shared particles as lists of emitters and files them as templates
 * under COM_RES_PT. Build asks OnScreen, Splashes, Powders, Pieces and Others in that order and
 * takes the first answer; the first four give null for a kind they lack, and Others throws. An
 * answer from OnScreen also puts the effect on the 2D layer, which is how EffectGallery tells flat
 * looks from kitchen ones. Register adds a fire that is filed by name and three textures.
 */
using static Kelu.Art.Particles;
using static Kelu.Art.ParticleSprites;
using static Kelu.Game.eRES_EFF_PT;

namespace Kelu.Game;

/// <summary>
/// The looks of the shared particles. Sparkles and what the fishing shows are flat; all others belong in the kitchen.
/// </summary>
sealed class ParticleTemplates : IContent
{
    /// <summary>Design units to one unit of the kitchen.</summary>
    const float ToFlat = 24;

    /// <summary>
    /// For looks that get no tint in these tables. PT_powder_17_00 is one: CustomEffectTemplates
    /// adds an eff_Powder to it that is told the colour.
    /// </summary>
    static Color Plain => Color.White;

    public void Register(Catalogue catalogue)
    {
        // Leaves out the value that sorts last in the enum. Any other new kind needs a case in one
        // of the five tables, or the factory throws when it runs.
        foreach (var kind in Enum.GetValues<eRES_EFF_PT>()[..^1])
            catalogue.Template(_Morvane_Folder.COM_RES_PT + kind, () => Build(kind));
        // No table has a case for this name, so it cannot go through Build and is filed by itself.
        // It is a larger fire that runs for just 0.6.
        catalogue.Template(_Morvane_Folder.COM_RES_PT + "PT_Fire_07_00", () =>
            Effect("PT_Fire_07_00", Fire(radius: 5.5f, size: 12).For(0.6f)));
        catalogue.Asset(ParticleFamily.TextureFolder + "tex_PT_food_120_00", () => Threads);
        // Cube and Strip are also sprites of the looks below, so a change to either drawing shows
        // in both places.
        catalogue.Asset(ParticleFamily.TextureFolder + "tex_PT_powder_22_01", () => Cube.Texture);
        catalogue.Asset(ParticleFamily.TextureFolder + "tex_PT_powder_26_00", () => Strip.Texture);
    }

    /// <summary>
    /// Makes a new effect on each call. CustomEffectTemplates calls it directly where it adds a
    /// component to the look, and fetches the registered template where it only links to it.
    /// </summary>
    public static SceneObject Build(eRES_EFF_PT kind)
    {
        // Kept in a variable because it is used twice: as the emitters, and as the sign that the
        // effect is flat.
        var flat = OnScreen(kind);
        // Each table is asked only if all before it gave null. Others must stay last, since it
        // throws where the rest give null.
        var effect = Effect(kind.ToString(), flat ?? Splashes(kind) ?? Powders(kind) ?? Pieces(kind) ?? Others(kind));
        if (flat is not null) effect.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        var label = kind switch
        {
            PT_Explosion_00_00 => _eEFF_PT_COMMON_DEF._EXPLOSION_00_00,
            PT_powder_11_00 => _eEFF_PT_COMMON_DEF._POWDER_11_00,
            PT_powder_11_01 => _eEFF_PT_COMMON_DEF._POWDER_11_01,
            _ => _eEFF_PT_COMMON_DEF._NONE,
        };
        // Only the three labelled kinds carry an eff_PT_Common; the rest have no such component at
        // all.
        if (label != _eEFF_PT_COMMON_DEF._NONE) effect.Add(new eff_PT_Common { m_eType = label });
        return effect;
    }

    /// <summary>
    /// Two arcs joined into one figure and filled once. The picture is painted again on each read,
    /// and the catalogue's factory is the one reader here.
    /// </summary>
    static Texture Threads => Painter.Sprite("Saffron", 100, 100, p => p
        .Fill(Figure.Arc(40, 60, 60, 5).At(0, -30) + Figure.Arc(36, 200, 50, 5).At(20, 0), Palette.Tomato),
            pixelsPerUnit: 1).Texture;

    /// <summary>
    /// Gives one sprite for each colour, in the order given. A colour named twice takes two places.
    /// </summary>
    static Sprite[] Twinkles(params SlabColors[] colors) => Array.ConvertAll(colors, Twinkle);

    static Sprite[] Stars(params SlabColors[] colors) => Array.ConvertAll(colors, Star);

    /// <summary>
    /// Sizes are in design units. The last three looks are written in kitchen units and enlarged by
    /// ToFlat, so the radius 9 of PT_powder_50_00 becomes 216. PT_Light_00_01 is PT_Light_00_00 in
    /// other colours, so a change of shape belongs in both. PT_Light_02_00 names gold twice, which
    /// gives it two of the three star sprites.
    /// </summary>
    static ParticleEmitter[]? OnScreen(eRES_EFF_PT kind) => kind switch
    {
        PT_Light_00_00 => [Pop(Twinkle(Slabs.Gold), 76, 0.55f, 60), Scatter(Twinkles(Slabs.Gold, Slabs.Primary), 5, 30, 56)],
        PT_Light_00_01 => [Pop(Twinkle(Slabs.Low), 76, 0.55f, 60), Scatter(Twinkles(Slabs.Low, Slabs.Violet), 5, 30, 56)],
        PT_Light_01_00 => [Pop(Twinkle(Slabs.Gold), 110, 0.7f, 60), Scatter(Stars(Rainbow), 7, 52, 130, 0.95f)],
        PT_Light_01_10 => [Pop(Twinkle(Slabs.Pink), 110, 0.7f, 60), Scatter(Twinkles(Rainbow), 9, 62, 150, 0.95f)],
        PT_Light_02_00 =>
        [
            Scatter(Stars(Slabs.Gold, Slabs.Gold, Slabs.Primary), 9, 50, 150),
            Wave(MarkSprites.Rays(Slabs.Gold), 200),
            Scatter(Twinkles(Rainbow), 8, 30, 110),
        ],
        PT_Light_04_00 => [Pop(Star(Slabs.Gold), 66, 0.85f, 50), Scatter(Twinkles(Rainbow), 3, 32, 54)],
        PT_Light_05_00 => [Confetti(), Scatter(Twinkles(Slabs.Gold), 5, 36, 110)],
        PT_sibuki_43_00 => [Splash(Palette.Glass, 9, 0.8f, 16).Scaled(ToFlat)],
        PT_sibuki_44_00 => [Splash(Palette.Glass, 22, 1.4f, 30).Scaled(ToFlat)],
        PT_powder_50_00 => [Fall(Crumb, Palette.Tangerine, 0.6f, 50, seconds: 0.7f, radius: 9).Scaled(ToFlat)],
        _ => null,
    };

    /// <summary>
    /// Sizes are in kitchen units. Some kinds differ in colour alone, such as PT_sibuki_03_00 and
    /// PT_sibuki_03_01. PT_water_00_00 is a bare stream with no colour named: CustomEffectTemplates
    /// builds three liquids from it and tells eff_Water which one each is.
    /// </summary>
    static ParticleEmitter[]? Splashes(eRES_EFF_PT kind) => kind switch
    {
        PT_sibuki_01_00 => [Splash(Palette.Water)],
        PT_sibuki_02_00 => [Splash(Palette.Water, 7, 0.8f, 15)],
        PT_sibuki_03_00 => [Splash(Palette.Butter, 6, 0.55f, 16, angle: 55)],
        PT_sibuki_03_01 => [Splash(Palette.Water, 6, 0.55f, 16, angle: 55)],
        PT_sibuki_05_00 => [Fall(Bead, Palette.Yolk, 0.7f, 5)],
        PT_sibuki_06_00 => [Splash(Palette.Water, 14, 1.1f, 18, angle: 65)],
        PT_sibuki_07_00 => [Splash(Palette.Water, 16, 1.3f, 25), Ripple(rings: 1)],
        PT_sibuki_11_00 => [Splash(Palette.Water, 8, 1, 24, angle: 20)],
        PT_sibuki_11_01 => [Splash(Palette.Water, 14, 1.3f, 28, angle: 24)],
        PT_sibuki_16_00 => [Splash(Palette.EggCream, 10, 1.2f, 17, angle: 60)],
        PT_sibuki_18_00 => [Fall(Bead, Palette.Lemon, 0.7f, 3, seconds: 0.2f)],
        PT_sibuki_20_00 => [Splash(Palette.Butter, 14, 0.8f, 22, angle: 45)],
        PT_sibuki_21_00 => [Splash(Palette.Water, 12, 1, 21), Ripple(7, rings: 1)],
        PT_sibuki_42_00 => [Splash(Palette.Water, 12, 1.1f, 19, angle: 50)],
        PT_water_00_00 => [Stream()],
        PT_ripple_00_00 => [Ripple()],
        PT_ripple_01_00 => [Ripple(14, rings: 3)],
        PT_bubble_06_00 => [Bubbles(radius: 5, size: 1.1f, rate: 26)],
        PT_bubble_com_00_00 => [Bubbles(radius: 7, size: 1.7f, rate: 18)],
        _ => null,
    };

    /// <summary>
    /// PT_powder_01_00 needs two emitters, the grains and their dust. It also has a component added
    /// in CustomEffectTemplates, as PT_powder_17_00 and PT_powder_22_00 do, so a change here
    /// reaches those custom effects too.
    /// </summary>
    static ParticleEmitter[]? Powders(eRES_EFF_PT kind) => kind switch
    {
        PT_powder_01_00 => [Sifted(), SiftedDust()],
        PT_powder_11_00 => [Chips(Crumb, Palette.EggCream, 0.5f, 5, speed: 12)],
        PT_powder_11_01 => [Chips(Crumb, Palette.EggCream, 0.9f)],
        PT_powder_11_10 => [Chips(Crumb, Plain, 0.8f, 12)],
        PT_powder_14_00 => [Fall(Puff, Plain, 1.7f, 36, seconds: 0.45f)],
        PT_powder_17_00 => [Fall(Bead, Plain, 0.42f, 26, seconds: 0.2f)],
        PT_powder_20_01 => [Chips(Cube, Plain, 0.9f, 9)],
        PT_powder_20_05 => [Chips(Crumb, Plain, 0.9f, 12)],
        PT_powder_20_06 => [Fall(Crumb, Plain, 1, 18)],
        PT_powder_20_08 => [Chips(Leaf, Palette.Pea, 1.1f)],
        PT_powder_20_09 => [Chips(Bead, Palette.Mushroom, 0.45f, 12, speed: 11)],
        PT_powder_22_00 => [Fall(Bead, Plain, 0.5f, 40, radius: 2.5f)],
        PT_powder_23_00 => [Fall(Crumb, Plain, 0.9f, 20, seconds: 0.2f, radius: 1.8f)],
        PT_powder_24_00 => [Fall(Crumb, Plain, 0.7f, 44, radius: 4)],
        PT_powder_30_01 => [Fall(Puff, Palette.PaleLeaf, 1.5f, 24)],
        _ => null,
    };

    /// <summary>
    /// A few simple sprites serve for all the foods, told apart by tint, size and number.
    /// PT_ice_02_00 stays plain because its sprite is already drawn in a colour.
    /// </summary>
    static ParticleEmitter[]? Pieces(eRES_EFF_PT kind) => kind switch
    {
        PT_food_00_00 => [Fall(Cube, Plain, 1.3f, 16)],
        PT_food_01_00 => [Fall(Crumb, Palette.Dough, 0.9f, 30)],
        PT_food_18_00 => [Fall(Strip, Palette.Cherry, 2.2f, 14)],
        PT_food_20_01 => [Fall(Cube, Palette.MeatDone, 2.4f, 4)],
        PT_food_27_01 => [Fall(Crumb, Palette.Butter, 1.1f, 14)],
        PT_food_37_00 => [Fall(Leaf, Palette.Pea, 2.2f, 8)],
        PT_food_40_00 => [Fall(Cube, Palette.Carrot, 1.4f, 14)],
        PT_food_41_00 => [Fall(Bead, Palette.Pea, 1.2f, 14)],
        PT_food_123_00 => [Fall(Bead, Palette.Sunshine, 1.1f, 12)],
        PT_ice_00_00 => [Chips(Cube, Palette.Glass, 1.3f)],
        PT_ice_02_00 => [Chips(Twinkle(Slabs.Low), Plain, 1.1f, 2, speed: 30)],
        _ => null,
    };

    /// <summary>
    /// The end of the chain, so it returns a list or throws, and never null. Fountain is given no
    /// tint among its arguments, so PT_NG_01_00 colours its puffs afterwards with Colored.
    /// </summary>
    static ParticleEmitter[] Others(eRES_EFF_PT kind) => kind switch
    {
        PT_Explosion_00_00 => [Puffs(12, 6, 30, angle: 60)],
        PT_Fire_01_00 => [Fire()],
        PT_Heart_00_00 => [Fountain([Heart(Slabs.Pink), Heart(Slabs.Over)], 10, 2.2f, 10)],
        PT_NG_01_00 => [Fountain([Puff], 8, 6, 8).Colored(Palette.Lilac)],
        PT_shock_01_00 => [Pop(MarkSprites.Bang, 5, 0.25f), Chips(Star(Slabs.Gold), Plain, 1.5f, 5, speed: 22)],
        PT_smoke_02_00 => [Puffs(6, 3.5f, 10, angle: 35)],
        PT_smoke_12_00 => [Puffs(10, 2.2f, 13)],
        PT_smoke_13_00 => [Puffs(7, 3, 11, angle: 55)],
        PT_smoke_14_00 => [Puffs(9, 3.2f, 20, angle: 14)],
        PT_smoke_16_00 => [Steam().For(1.2f)],
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };
}
