using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG105;

/// <summary>The table, seen as the variant's pastries are looked at in the end.</summary>
sealed class MG105_Scene : IContent
{
    public const string Name = "MG105_Whip";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        for (int i = 0; i < Pastries.All.Length; i++)
        {
            int variant = i;
            catalogue.Template(MG105_Whip.DataPath(variant), () => Pastries.Build(variant));
        }
    }

    static void Build()
    {
        var data = MG105_Whip.LoadData();
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG105_Whip.END_CAMERA_DATA[data.p_EndCameraTblNo]);
        MG_Count.Load(stage.Root2D);
        var game = stage.Add(new MG105_Whip
        {
            p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!,
            p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!,
            p_BackSmokeData = eff_PT_MGNormalSmoke.Load()!,
        });
        Caption<Tip>.Build(stage.Root2D, game: 105, () => game.Advice, cues: [Tip.LetGo], warnings: [Tip.TooLittle, Tip.TooMuch],
            opening: () => data.Opening);
    }
}
