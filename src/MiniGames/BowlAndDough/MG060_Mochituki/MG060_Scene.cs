namespace Kelu.MiniGames.MG060;

/// <summary>The mortar on the table, and where there is room a bowl of water for the helping hand.</summary>
sealed class MG060_Scene : IContent
{
    public const string Name = "MG060_Mochituki";

    /// <summary>In a narrower window the bowl would be cut off.</summary>
    const float LeastRoom = 0.6f;

    static readonly MOVE_CAMERA_PARA Far = new(132, new(0, 9, 0), new(320, 0, 0));
    static readonly MOVE_CAMERA_PARA Near = new(106, new(0, 11.6f, 0), new(308, 0, 0));

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        MortarTools.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, Far);
        if (MiniGameStage.RoomAtSides > LeastRoom)
            Liquid.In(Tools.SmallBowl.Build(stage.Root).At(20, 0, -4), Tools.SmallBowl, fill: 0.7f, Liquids.Water);
        var game = stage.Add(new MG060_Mochituki
        {
            p_IngredData = SceneObject.Template(PoundedRice.Build),
            BASE_CAMERA_DATA = Near,
        });
        Caption<Tip>.Build(stage.Root2D, game: 60, () => game.Advice, warnings: [Tip.Ouch]);
    }
}
