using static Kelu.MiniGames.MG022.MG022_SE_TYPE;

namespace Kelu.MiniGames.MG022;

/// <summary>The pot on the stove between the bowl of raw pieces and the place where the trays come.</summary>
sealed class MG022_Scene : IContent
{
    public const string Name = "MG022_Ageru3";

    const float Level = 0.73f, TouchRadius = 3, BottomY = 2.4f, OutOfTheLiquid = 4.7f;
    const int Lowest = 5;
    const float PieceWidth = 4.6f, Floor = 0.5f;
    const float Deck = -1.2f, PadScale = 0.46f, BowlScale = 0.45f, SmallPieces = 0.43f, PlateScale = 0.54f, ServedPieces = 1.35f;

    /// <summary>So much lower lies raw food, or its first bob would break the surface, and ask for a click too soon.</summary>
    const float RawDepth = 0.6f;

    /// <summary>Sunken food must shine through.</summary>
    static readonly LiquidLook BoilingWater =
        new(Palette.Sky, Palette.Glass) { Opacity = 0.16f, StreakShare = 0.3f, Foam = Color.White };

    static Vector3 PadPlace => new(Aside(17.5f), Deck + 0.2f, 5.2f);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        float distance = float.Lerp(128, 111, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 4.6f, -0.4f), pitch: 57, distance);
        // The trays come where the one stands, and the other would be cut off.
        stage.Root.Add(new RoomWithout { Appliances = ["Kettle", "Switch place"] });
        var (looks, data) = MG022_Ageru3.ChosenFood() switch
        {
            0 => Boiled(PotFoods.Pumpkin, count: 8, places: 5),
            2 => Fried(PotFoods.SesameBall),
            4 => Boiled(PotFoods.RiceBall, count: 9, places: 6),
            _ => Fried(PotFoods.Chicken),
        };
        TeaTowel.Build(stage.Root).At(PadPlace.X + 0.6f, Deck, -3.4f).Turned(0, -2, 0);
        var pot = Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(stage.Root).Add(new RoomWith()).Object;
        Liquid.Deepen(pot, Tools.Pot, Level, data.p_AgeSEType == AGE ? Palette.Oil : Palette.Sky);
        var plate = stage.Root.AddChild("Done pieces", new(-Aside(18.4f), Deck, -5)).Scaled(PlateScale);
        Tools.Plate.Build(plate, Palette.Coral);
        var game = stage.Add(new MG022_Ageru3
        {
            p_TimeLimit = 2700,
            s_GameData = data,
            p_NabeModel = pot,
            Liquid = Liquid.In(
                pot.AddChild("Surface").AsMover(), Tools.Pot, Level, data.p_AgeSEType == AGE ? Liquids.DeepOil : BoilingWater),
            p_StartBowl = RawPieces(stage.Root, looks, data.Norma),
            Plate = Gathering.In(plate, Heap(plate, looks.Done, data.Norma, ServedPieces)),
        });
        Caption<Tip>.Build(stage.Root2D, game: 22, () => game.Advice, warnings: [Tip.Raw, Tip.Deep, Tip.Burnt, Tip.Mushy],
            opening: () => game.Advice);
    }

    /// <summary>In a narrow window all stands closer to the pot.</summary>
    static float Aside(float x) => x - float.Lerp(1.5f, 0, MiniGameStage.RoomAtSides);

    static (Looks, MG022_Ageru3_Data) Fried(Looks looks) =>
        (looks, new(8, 5, AGE, Piece(looks)) { p_SibukiColor = eEFF_SIBUKI_COLOR.OIL });

    static (Looks, MG022_Ageru3_Data) Boiled(Looks looks, int count, int places) =>
        (looks, new(count, places, YUDE, Piece(looks)) { p_SibukiColor = eEFF_SIBUKI_COLOR.BOIL_WATER });

    static SceneObject Piece(Looks looks) => SceneObject.Template(() =>
    {
        var root = new SceneObject("Piece").AsMover();
        var body = root.AddChild("Body").AsMover().Add<Jelly>().Object;
        root.Add(new SphereCollider { Radius = TouchRadius });
        return root.Add(new MG022_Ageru3_Ingred
        {
            p_BaseIngredObj = looks.Raw(body).At(0, -RawDepth, 0),
            p_OKIngredObj = looks.Done(body),
            p_NGIngredObj = looks.Lost(body),
            p_OKPosY = OutOfTheLiquid,
            p_BottomY = BottomY,
            INGRED_PAD_POS = PadPlace,
            INGRED_PAD_ON_POS = new(0, 0.3f + 0.75f * looks.Radius, 0),
            p_PadData = SceneObject.Template(Pad),
            Splashes = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._02_00)!,
            Ripples = effPT_Ripple_EX.Load(eEFF_RIPPLE_TYPE._00_00)!,
            Bubbles = effPT_Bubble_EX.Load(eEFF_BUBBLE_TYPE._06_00)!,
        }).Object;
    });

    static SceneObject Pad()
    {
        var pad = new SceneObject("Pad").AsMover();
        Tools.DrainingTray.Build(pad, Palette.Sky).Scaled(PadScale);
        return pad;
    }

    static Supply RawPieces(SceneObject root, Looks looks, int count)
    {
        var bowl = root.AddChild("Raw pieces", new(-Aside(17.6f), Deck, 8.4f)).AsMover();
        Tools.Bowl.Build(bowl, Palette.Mint).Scaled(BowlScale);
        return bowl.Add(new Supply { Pieces = [.. Heap(bowl, looks.Raw, count, SmallPieces)] });
    }

    /// <summary>A ring of pieces with the others on top.</summary>
    static IEnumerable<SceneObject> Heap(SceneObject vessel, Func<SceneObject, SceneObject> food, int count, float scale)
    {
        float width = scale * PieceWidth;
        for (int i = 0; i < count; i++)
        {
            bool isBelow = i < Lowest;
            float angle = isBelow ? 360f * i / Lowest : 360f * (i - Lowest) / (count - Lowest) + 36;
            var place = Rotations.Euler(0, angle, 0) * new Vector3(0, 0, width * (isBelow ? 0.87f : 0.56f));
            yield return food(vessel).At(place.WithY(width * (isBelow ? 0.5f : 1.1f) + Floor)).Turned(0, 137 * i, 0)
                .Scaled(scale);
        }
    }
}
