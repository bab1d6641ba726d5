namespace Kelu.MiniGames.MG184;

/// <summary>The sifter over the bowl, low enough to leave room for the tap bar, among what cookies are made with.</summary>
sealed class MG184_Scene : IContent
{
    public const string Name = "MG184_shifter";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_shifter_00, Sifter.BuildProp);
        HandTemplates.RegisterAnimations(catalogue, eKELU_HAND_ANIM_NO.hand_01_MG184, Sifter.BuildHandClips, "Squeeze");
        StepItems.Register(catalogue, "MENU_GameSelect_184_00", root => Tools.FlourSifter.Build(root));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 13, 0), pitch: 40, distance: 116);
        LayTable(stage.Root);
        var game = stage.Add(new MG184_shifter
        {
            FlourCloud = SceneObject.Template(() =>
                Particles.Effect("Flour cloud", Particles.Puffs(count: 12, size: 5.5f, speed: 22))),
        });
        Caption<Tip>.Build(stage.Root2D, game: 184, () => game.Advice, cues: [Tip.Done], warnings: [Tip.Missed, Tip.Late]);
    }

    static void LayTable(SceneObject root)
    {
        TableMat.Build(root, 27, 21, Palette.Rose.Lighter(0.12f)).At(0, 0.16f, 0.5f);
        FlourBag.Wheat.Build(root).At(18, 0, -8.5f).Turned(0, -14, 0);
        root.Part("Cookies", Materials.Vegetable, static () => Tools.Plate.ToShape(Palette.Sky).Scale(0.46f).Add(Cookies()))
            .At(18.6f, 0, 3);
        root.Part("Butter", Materials.Vegetable, static () => Pantry.ButterDish()).At(-18.4f, 0, 4.6f).Turned(0, -16, 0);
    }

    /// <summary>What the flour is for.</summary>
    static Shape Cookies() => Shape.Many(3, static i =>
        Bakery.HeartCookie(i == 1 ? Garnish.Chocolate : Palette.Cherry).Scale(0.85f).Turn(i == 2 ? -14 : 0, 40 * i - 30, 0)
            .Move(1.9f * MathF.Cos(2.1f * i), 0.4f + 0.5f * i, 1.7f * MathF.Sin(2.1f * i)));
}
