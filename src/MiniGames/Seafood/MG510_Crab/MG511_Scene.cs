namespace Kelu.MiniGames.MG510;

/// <summary>A leg of the crab, and behind it ice with those that wait, and the rice that their meat is for.</summary>
sealed class MG511_Scene : IContent
{
    public const string Name = "MG511_Crab";

    const float Pitch = 58, Distance = 70;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 0, -0.5f), Pitch, Distance);
        var game = stage.Add(new MG510_Crab
        {
            p_Obj = CrabLegModel.Templates,
            DEBUG_LEG_PULL = true,
            LegPosZ = 4,
            s_BreakCntMax = 4,
        });
        Caption<PullTip>.Build(stage.Root2D, game: 511, () => game.PullAdvice, warnings: [PullTip.Snapped]);
    }
}
