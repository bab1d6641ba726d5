/*
 * Builds the stage for skimming foam off a pot of beans or stew, as the chosen dish decides. Build
 * works out the height of the liquid's surface, sets food, lumps and touch area by it, and hands
 * them with pot and bowl to MG032_Main, which runs the game. One Liquid is shared by MG032_Suimen,
 * which fills the pot, and MG032_Aku_00, which spreads foam on it and lets it overflow, so it must
 * exist before either.
 */
namespace Kelu.MiniGames.MG032;

/// <summary>A large pot, seen from above, with a bowl for the foam beside it.</summary>
sealed class MG032_Scene : IContent
{
    public const string Name = "MG032_Aku";

    const float PotSize = 1.2f, Level = 0.85f, BowlSize = 0.62f, BowlLevel = 0.55f, Simmering = 0.2f;

    /// <summary>Lumps ride on the foam at the rim.</summary>
    const float Afloat = 0.6f;

    static readonly Vector3 BowlPlace = new(-17.6f, -1.2f, 7.5f);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(-1.6f, 5, -1.9f), pitch: 62, distance: 109);
        var root = stage.Root;
        var dish = MG032_Main.ChosenDish();
        bool isBeans = dish == _MG032_PARA_DEF._000;
        // HeightAt knows nothing of the pot's scale, hence the factor. This is the height at the
        // final Level, although the liquid starts at 0.
        float surface = PotSize * Tools.Pot.Hollow!.HeightAt(Level);

        var pot = root.AddChild("Pot").Scaled(PotSize);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(pot);
        var liquid = Liquid.In(
            pot.AddChild("Surface").Hidden(), Tools.Pot, 0, isBeans ? PotContents.BeanWater : PotContents.StewBroth);
        var foam = isBeans ? Color.Hex(0xFFEDE6) : Color.Hex(0xFFF3DC);
        // A lump's foam hangs 7 above its origin, so a base height of surface + 0.6 - 7 brings the
        // foam to surface + 0.6.
        var game = stage.Add(new MG032_Main
        {
            m_objPot = pot,
            m_resAku01 = SceneObject.Template(() => FoamLump.Build(foam, surface + Afloat - FoamLump.Height)),
            Contents = PotContents.Build(root, dish, surface),
            Surface = liquid.Object.Parent!.Add(new MG032_Suimen { Liquid = liquid, Level = Level, Boil = Simmering }),
            RimPatch = root.AddChild("Rim").Add(new MG032_Aku_00 { Liquid = liquid }),
            Bowl = ScumBowl.Build(root.AddChild("Bowl for foam", BowlPlace), BowlSize, BowlLevel),
            m_objLinkedTpCollider = root.AddChild("Touch area", new(0, surface, 0))
                .Add(new BoxCollider { Size = new(90, 0.1f, 90), IsTrigger = true }).Object,
        });
        Caption<Tip>.Build(stage.Root2D, game: 32, () => game.Advice, warnings: [Tip.Long, Tip.Rim, Tip.Spilt]);
    }
}
