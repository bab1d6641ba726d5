using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG061;

/// <summary>The bowl on the table, and the mixer in a hand that reaches in from the right.</summary>
sealed class MG061_Scene : IContent
{
    public const string Name = "MG061_HandMixer";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        for (int i = 0; i < Mixtures.All.Length; i++)
        {
            int variant = i;
            catalogue.Template(MG061_HandMixer.SetPath(variant), () => Mixtures.Build(variant));
        }
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 9.4f, 0), pitch: 39, distance: 102);
        var game = stage.Add(new MG061_HandMixer
        {
            p_TimeLimit = 2400,
            P_X_MIXER_CENTER = -1.8f,
            P_Z_MIXER_CENTER = -2.2f,
            DIV_TOOL_MOVE = 3.2f,
            p_TouchCheckR = 260,
            p_HandMixer = Mixer(stage.Root),
            p_RollCenter = stage.Root.AddChild("Centre"),
            p_Part_Maru = SceneObject.Template(() =>
                Particles.Effect("Sparkles", Particles.Fountain([ParticleSprites.Twinkle(Slabs.Gold)], 14, 3, 12))),
            p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            p_WindData = SceneObject.Template(() => Particles.Effect("Spray", Particles.Spatter(Palette.EggCream, 2.6f))),
            p_MeterTask = MG_Meter.LoadMgMeterBarComponent(stage.Root2D),
        });
        Caption<Tip>.Build(stage.Root2D, game: 61, () => game.Advice, warnings: [Tip.Slower, Tip.Spilt]);
    }

    static SceneObject Mixer(SceneObject root)
    {
        var mixer = Tool_Common.Load(eRES_TOOL_COMMON.tool_handmixer_00)!.Copy(root).Turned(0, -38, 0).Scaled(0.74f);
        PlayerHand.Right(mixer, HandPose.Grip).Object.At(-6, 18.2f, 0).Turned(0, -90, 0).Scaled(0.9f);
        return mixer;
    }
}
