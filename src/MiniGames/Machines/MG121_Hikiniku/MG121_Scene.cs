namespace Kelu.MiniGames.MG121;

/// <summary>The table, and the food of both variants. The rules fetch the machine and the bowl.</summary>
sealed class MG121_Scene : IContent
{
    public const string Name = "MG121_Hikiniku";

    /// <summary>Takes in the knob and the guide arrow around it, since those are what people reach for.</summary>
    const float CrankReach = 220;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG121_Hikiniku.CAMERA_DATA_DEF);
        var game = stage.Add(new MG121_Hikiniku
        {
            m_objMGPrefab_Array = [Mince.Build(stage.Root), IceInMachine.Build(stage.Root)],
            m_fHandleCollisLen = CrankReach,
        });
        Caption<Tip>.Build(stage.Root2D, game: 121, () => game.Advice, warnings: [Tip.Reverse, Tip.Slower, Tip.Refit],
            opening: () => game.Opening);
    }
}
