using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG114;

/// <summary>The turntable on the kitchen table, with the food of the variant.</summary>
sealed class MG114_Scene : IContent
{
    public const string Name = "MG114_AutoEggMaker";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        for (int i = 0; i < MG114_Tbl.Variants.Length; i++)
        {
            int variant = i;
            catalogue.Template(_Morvane_Folder.MG114_PROPS + MG114_Tbl.BaseName(variant), () => Servings.Build(variant));
            for (int j = 0; j < MG114_Tbl.Variants[variant].Toppings; j++)
            {
                int kind = j;
                catalogue.Template(
                    _Morvane_Folder.MG114_PROPS + MG114_Tbl.IngredName(variant, kind), () => Toppings.Build(variant, kind));
            }
        }

        catalogue.Template(_Morvane_Folder.MG114_PROPS + "MG114_Ingred_Shadow_00", () => Toppings.Shadow(isHeart: false));
        catalogue.Template(_Morvane_Folder.MG114_PROPS + "MG114_Ingred_Shadow_02", () => Toppings.Shadow(isHeart: true));
    }

    static void Build()
    {
        var stage = keluGameInfo.MG_GET_GAMEPARANUM() switch
        {
            3 => new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4.448773f, 0.5f), pitch: 40.7f, distance: 88),
            2 or 4 => new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4, 2.6f), pitch: 46, distance: 85),
            1 => new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 5.4f, 1.4f), pitch: 40, distance: 97),
            _ => new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 5, 1.6f), pitch: 40, distance: 88),
        };
        var game = stage.Add(new MG114_Main
        {
            m_resEfGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            m_resEfShock = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!,
            m_cmpLinkedAreaKira =
                eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!, stage.Root2D, Vector3.Zero),
            m_objLinkedTpCollider = stage.Root.AddChild("Touch area", new(0, 3, 2))
                .Add(new BoxCollider { Size = new(29, 6, 29), IsTrigger = true }).Object,
        });
        Caption<Tip>.Build(stage.Root2D, game: 114, () => game.Advice, warnings: [Tip.Taken, Tip.Missed, Tip.Late]);
    }
}
