using static Kelu.Art.Liquids;
using static Kelu.MiniGames.MG004._eMG004_PARA_DEF;

namespace Kelu.MiniGames.MG004;

/// <summary>What each dish simmers in: the liquid at first, and what the ingredients turn it into.</summary>
static class Broths
{
    static readonly LiquidLook Wine = new(Color.Hex(0xA3293F), Color.Hex(0xC24A58)) { Gloss = 0.9f };
    static readonly LiquidLook WineStew = new(Color.Hex(0x9C3F2C), Color.Hex(0xBE6244)) { Body = 0.2f };
    static readonly LiquidLook SweetSauce = new(Color.Hex(0xB5361F), Color.Hex(0xD95A38)) { Body = 0.25f, Gloss = 0.9f };
    static readonly LiquidLook Potato = new(Palette.PotatoFlesh, Palette.Butter) { Body = 1, Gloss = 0.2f };
    static readonly LiquidLook Mash = new(Color.Hex(0xFFEBB0), Color.Hex(0xFFF6D8)) { Body = 0.85f, Gloss = 0.4f };
    static readonly LiquidLook SoyBroth =
        Broth with { Color = Garnish.Crust, Streaks = Garnish.Golden, Opacity = 0.75f, Foam = Garnish.Golden.Lighter(0.6f) };
    static readonly LiquidLook Bolognese = new(Color.Hex(0xD2452B), Color.Hex(0xE8694A)) { Body = 0.4f };

    public static LiquidLook[] Of(_eMG004_PARA_DEF dish) => dish switch
    {
        _CURRY or _SEAFOOD_CURRY => [Broth, Soup, Curry with { Color = Curry.Color.Darker(0.1f) }],
        _CLAM_CHOWDER or _PUMPKIN_GRATIN => [Broth, CreamSoup],
        _MEAT_BALL => [Broth, Wine, TomatoSauce, SweetSauce],
        _SOBA or _EBITEN_UDON => [Water],
        _BOLOGNESE => [TomatoSauce, Bolognese],
        _MASHED_POTATO => [Potato, Mash],
        _OZOUNI or _NIKU_JAGA => [Broth, SoyBroth],
        _ => [Wine, WineStew],
    };
}
