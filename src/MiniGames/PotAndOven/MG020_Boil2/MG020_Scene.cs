/*
 * Builds the stage: the vessel, its food, the utensil, the touch area and the caption. Build,
 * registered under Name, picks the dish first, as the vessel, camera and tool depend on it, and
 * hands the parts to MG020_Main through its fields. Food makes the liquid, the floating pieces and
 * the leaves inside the vessel. Utensil returns the moving end of the tool together with a height,
 * at which the touch area is placed.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;
using static Kelu.MiniGames.MG020._MG020_PARA_DEF;

namespace Kelu.MiniGames.MG020;

/// <summary>The pot on the stove; for chocolate, a bowl in a bath of hot water.</summary>
sealed class MG020_Scene : IContent
{
    public const string Name = "MG020_Boil2";

    const float PotLevel = 0.68f, BowlLevel = 0.5f, Swell = 0.2f;
    const float BowlScale = 0.85f, BowlHeight = 2, BathLevel = 0.85f;

    static readonly Vector3 TOUCH_COLLIS_SIZE = new(38, 1, 38);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var dish = MG020_Main.ChosenDish();
        bool isInBowl = MG020_Tbl.Dishes[(int)dish].IsInBowl;
        var stage = new MiniGameStage(
            GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 6.6f, 0), pitch: 50, distance: isInBowl ? 103 : 112);
        var root = stage.Root;
        var pot = Tool_Common.Load(isInBowl ? Kind.tool_nabe_04 : Kind.tool_nabe_00_00)!.Copy(root);
        // With a bowl, the food goes into the bowl, but m_objPot below stays the outer pot.
        var vessel = isInBowl ? Bowl(pot) : pot;
        var food = Food(vessel, isInBowl ? Tools.Bowl : Tools.Pot, Contents.Of(dish), isInBowl);
        var (tool, touchHeight) = Utensil(root, dish);
        // Has to wait until both the food and the utensil exist.
        food.Pieces.Spoon = tool;
        var game = stage.Add(new MG020_Main
        {
            m_objPot = pot,
            m_objTool = tool,
            m_objLinkedTpCollider = root.AddChild("Touch area", new(0, touchHeight, 0))
                .Add(new BoxCollider { Size = TOUCH_COLLIS_SIZE, IsTrigger = true }).Object,
            m_cmpIngred = food,
            m_cmpMeterClear = MG_Meter.LoadMgMeterBarComponent(stage.Root2D),
            m_resPtGood = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!,
            Radius = dish == _RAMEN ? 5 : isInBowl ? 3.8f : 4.2f,
        });
        Caption<Tip>.Build(stage.Root2D, game: 20, () => game.Advice, cues: [Tip.Pour], warnings: [Tip.Cool, Tip.Burnt]);
    }

    /// <summary>A bowl that swims in the water of the pot.</summary>
    static SceneObject Bowl(SceneObject pot)
    {
        // Only painted on the pot's wall: a surface would show in the bowl.
        Liquid.Deepen(pot, Tools.Pot, BathLevel, Palette.Sky);
        return Tools.Bowl.Build(pot, Palette.EggCream).At(0, BowlHeight, 0).Scaled(BowlScale);
    }

    static MG020_Ingred Food(SceneObject vessel, Tool tool, Contents contents, bool isInBowl)
    {
        // Hidden and with the liquid at fill 0, so no food shows when the stage opens.
        var root = vessel.AddChild("Food").AsMover().Hidden();
        var surface = Liquid.In(root, tool, fill: 0, contents.Looks);
        var pieces = Floating.In(root, tool.Hollow!);
        pieces.Liquid = surface;
        // One clone serves all pieces, so a change to it reaches each of them and leaves the
        // source material alone. Without pieces, Materials.Wet is cloned instead, and Count has to
        // be 0, as the loop reads contents.Pieces.
        var look = (contents.Pieces?.Looks[0] ?? Materials.Wet).Clone();
        for (int i = 0; i < contents.Count; i++)
        {
            var piece = new SceneObject("Piece").Part("Model", look, contents.Pieces!.Pieces[i % contents.Pieces.Pieces.Length]);
            // In a bowl the pieces start one unit above each other, at 12, 13, 14 and so on; in
            // the pot all start at 1.5.
            var place = Shape.Spread(i, contents.Count, 6).WithY(isInBowl ? 12 + i : 1.5f);
            // Steps of 137 degrees turn neighbours differently: 0, 137, 274, then 411, which is
            // the same as 51.
            pieces.Add(piece.At(place).Turned(0, 137 * i, 0).Scaled(contents.Scale), contents.Radius, rise: 0.2f);
        }

        return root.Add(new MG020_Ingred
        {
            Surface = surface,
            Pieces = pieces,
            Herbs = contents.Herbs.ToDictionary(herb => herb.Key, herb => Strew(pieces, herb.Value)),
            PieceLook = look,
            Level = isInBowl ? BowlLevel : PotLevel,
            Swell = Swell,
            DropsIn = isInBowl,
            ChangesColor = contents.Looks.Length > 2,
            LastSize = contents.LastSize,
            LastTint = contents.LastTint,
        });
    }

    /// <summary>Leaves that are still out of sight.</summary>
    static SceneObject[] Strew(Floating pot, Handful herb)
    {
        // A count of 0 gives an empty array. The leaves join the floating pieces while still
        // hidden; Herbs keeps this array under the herb's key, as the way to reach them.
        var leaves = new SceneObject[herb.Count];
        for (int i = 0; i < leaves.Length; i++)
        {
            leaves[i] = pot.Object.Part("Leaf", herb.Looks[0], herb.Pieces[0]).Hidden()
                .At(Shape.Spread(i, leaves.Length, 6)).Turned(0, 137 * i, 0);
            pot.Add(leaves[i], radius: 1.2f, rise: 0.4f);
        }

        return leaves;
    }

    static (SceneObject WorkingEnd, float Height) Utensil(SceneObject root, _MG020_PARA_DEF dish)
    {
        var (prop, tool, size, height, depth) = dish switch
        {
            _RAMEN => (Kind.tool_otama_00_03, Tools.Ladle, 1.1f, 6f, 0f),
            _GANACHE => (Kind.tool_hoippa_00, Tools.Whisk, 0.95f, 7.4f, 0),
            _CHOCO => (Kind.tool_k_hera_01, Tools.WoodenSpatula, 1f, 6.8f, 0),
            // Deeper, or the corners of its blade would stick out of the surface.
            _ => (Kind.tool_k_hera_01, Tools.WoodenSpatula, 1.15f, 4.2f, 0.8f),
        };
        var end = root.AddChild("Utensil").AsMover();
        // Lowers the model but not the moving end: with the default tool, the blade hangs 0.8
        // below the end that is returned.
        var held = end.AddChild("Held", new(0, -depth, 0));
        var model = Tool_Common.Load(prop)!.Copy(held).Scaled(size);
        StirringHand.Hold(held, model, tool, root, Tools.Pot.Hollow!);
        return (end, height);
    }
}
