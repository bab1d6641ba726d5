namespace Kelu.MiniGames.MG071;

/// <summary>The pot on the stove, with the basket beside it.</summary>
sealed class MG071_Scene : IContent
{
    public const string Name = "MG071_Boil_CountDown";

    const float BasketScale = 0.84f, HandleAngle = -3;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_zaru_02, Basket);
    }

    static void Build()
    {
        var middle = new Vector3(float.Lerp(-8.2f, -6, MiniGameStage.RoomAtSides), 7, 0);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: middle, pitch: 44, distance: 124);
        // The stopwatch takes their room.
        stage.Root.Add(new RoomWithout { Appliances = ["Kettle", "Switch place"] });
        var game = stage.Add(new MG071_Main { m_resPfbIngreds = BoiledFoods.All });
        // Until the stopwatch is there, "3, 2, 1, go!" would be what to count along with.
        Caption<Tip>.Build(stage.Root2D, game: 71, () => game.Advice, cues: [Tip.Good], warnings: [Tip.TooSoon, Tip.TooLate],
            opening: static () => null);
    }

    /// <summary>A wire basket with its floor at the origin, in the player's hand.</summary>
    static void Basket(SceneObject root)
    {
        var basket = Tools.BoilingBasket.Build(root)
            .At(-BasketScale * Tools.FryBasketFloor).Turned(0, HandleAngle, 0).Scaled(BasketScale);
        PlayerHand.Gripping(basket, Tools.BoilingBasket);
    }
}
