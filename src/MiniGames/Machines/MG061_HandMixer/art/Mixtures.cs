using static Kelu.Art.Palette;
using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.MiniGames.MG061;

/// <summary>What is whipped in each variant: runny at first, stiff in the end.</summary>
static class Mixtures
{
    const float Level = 0.5f;

    /// <summary>How much larger the bowl with the ice is.</summary>
    const float IceBowlSize = 1.22f;

    static readonly LiquidLook Custard = new(Color.Hex(0xFFD778), Color.Hex(0xFFE9A8)) { Body = 0.15f };
    static readonly LiquidLook CreamyCustard = Mixed(0xFFE7A6, 0xFFF6D8);
    static readonly LiquidLook LemonCustard = new(Color.Hex(0xFFE680), Color.Hex(0xFFF2B8)) { Body = 0.15f };

    public static readonly Func<(MG061_HandMixer_Ingred Set, LiquidLook[] Looks)>[] All =
        [WhippedCream, ChocolateCream, IceCream, LemonMousse];

    public static SceneObject Build(int variant)
    {
        var (set, looks) = All[variant]();
        var root = new SceneObject($"MG061_{variant:00}").AsMover();
        set.p_ModelData = Liquid.In(root, Tools.Bowl, Level, looks);
        set.p_BowlData = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!;
        return root.Add(set).Object;
    }

    static (MG061_HandMixer_Ingred, LiquidLook[]) WhippedCream() => (
        new()
        {
            p_InIngredData = [Pour(ingred_in_03_00_Dashi), Pour(ingred_in_04_00_Sugar), Pour(ingred_tool_bin_006_Vanilla)],
            p_SibukiColor = eEFF_SIBUKI_COLOR.DEF,
            p_BichaType = BICHA_TYPE_.B03,
            p_StartBowl = SceneObject.Template(IceBath),
            p_MainSetY = 2,
        },
        [Liquids.Milk, Liquids.Milk with { Color = Color.Hex(0xFFFAEE), Body = 0.6f, Foam = Color.White },
            Whipped(0xFFF6E0, 0xFFFFFA)]);

    static (MG061_HandMixer_Ingred, LiquidLook[]) ChocolateCream() => (
        new()
        {
            p_InIngredData = [Pour(ingred_in_04_00_Sugar), Pour(ingred_in_98_00_Cocoa)],
            p_SibukiColor = eEFF_SIBUKI_COLOR.CHOCO,
            p_BichaType = BICHA_TYPE_.B00,
            Powder = MG_InIngredAnim.ColorOf(eEFF_IN_INGRED_COLOR.POWDER_COCOA),
        },
        [Liquids.Milk, Mixed(0xB98265, 0xF3DFCB), Whipped(0xA86F52, 0xC08A6C)]);

    static (MG061_HandMixer_Ingred, LiquidLook[]) IceCream() => (
        new()
        {
            p_InIngredData = [Pour(ingred_in_06_00_Milk)],
            p_SibukiColor = eEFF_SIBUKI_COLOR.EGG,
            p_BichaType = BICHA_TYPE_.B01,
        },
        [Custard, CreamyCustard, Whipped(0xFFF0C4, 0xFFF9E4)]);

    static (MG061_HandMixer_Ingred, LiquidLook[]) LemonMousse() => (
        new()
        {
            p_InIngredData = [Pour(ingred_in_06_00_Milk)],
            p_SibukiColor = eEFF_SIBUKI_COLOR.EGG,
            p_BichaType = BICHA_TYPE_.B13,
        },
        [LemonCustard, Mixed(0xFFEFA4, 0xFFFBE2), Whipped(0xFFF3B0, 0xFFFBDC)]);

    static LiquidLook Mixed(uint color, uint streaks) =>
        new(Color.Hex(color), Color.Hex(streaks)) { Body = 0.6f, Foam = Color.Hex(color).Lighter(0.4f) };

    static LiquidLook Whipped(uint color, uint streaks) => Liquids.WhippedCream with
    {
        Color = Color.Hex(color), Streaks = Color.Hex(streaks),
    };

    static SceneObject Pour(IN_INGRED_TYPE kind) => MG_InIngredAnim.Load(kind)!;

    /// <summary>Ice water keeps cream cool while it is whipped.</summary>
    static SceneObject IceBath()
    {
        var bath = new SceneObject("Ice bath");
        Tools.Bowl.Build(bath, Rose).Scaled(IceBowlSize);
        // It keeps to the outside of the bowl that is put in.
        bath.Part("Water", Materials.Wet, () =>
            Shape.Lathe(48, (11.6f, 8.2f), (9.5f, 8.2f), (9.2f, 4), (5, 2.1f), (0, 1.9f)).Paint(Palette.Water));
        bath.Part("Ice", Materials.Wet, () => Shape.Many(11, i =>
            ShavedIce.CubeShape().Scale(0.44f).Turn(20 * i, 50 * i, 15 * i).Move(10.75f, 9, 0).Turn(0, 33 * i, 0)));
        return bath;
    }
}
