/*
 * Registers the scene and the mould's template, and lays the table when the scene is built. Build
 * hands MG326_Main everything it works with: templates from which it makes a fresh stand and dough
 * for each round, and the ropes and horns it shows or hides as the count rises. The caption asks
 * the game for its current advice.
 */
namespace Kelu.MiniGames.MG326;

/// <summary>
/// A bakery's table: a mould on its stand, the ropes that wait at its right and a tray for the horns at its left.
/// </summary>
sealed class MG326_Scene : IContent
{
    public const string Name = "MG326_RollInStick";

    const string Rope = "Rope";
    const float Aside = 15, TrayWidth = 11, TrayDepth = 19, HornSize = 0.42f;

    /// <summary>Sets off the golden dough.</summary>
    static readonly Color Paper = Palette.Sky.Lighter(0.5f);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_cornet_type_00, HornMould.Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 9, 0), pitch: 22, distance: 104);
        PastryShop.Build(stage.Root);
        var ropes = LinedTray.Build(stage.Root, TrayWidth, TrayDepth, Paper).At(-Aside, 0, -1);
        var horns = LinedTray.Build(stage.Root, TrayWidth, TrayDepth, Paper).At(Aside, 0, -1);
        // One rope fewer waits than horns are needed, as the first dough is already on the mould:
        // of 3, two wait, then one, then none. The horns need one place per win, since the game
        // takes Wound[count - 1] after each.
        var game = stage.Add(new MG326_Main
        {
            m_resIngred = SceneObject.Template(Dough),
            m_resRollTool = SceneObject.Template(HornMould.BuildStand),
            Waiting = [.. Enumerable.Range(0, MG326_Main.c_iClearCntMax - 1).Select(i =>
                ropes.Part(Rope, Materials.Clay, WindingRope.Snail)
                    .At(0, LinedTray.Floor, 4 - 8.4f * i).Turned(0, 60 * i, 0).Scaled(0.5f))],
            Wound = [.. Enumerable.Range(0, MG326_Main.c_iClearCntMax).Select(i =>
                horns.Part("Horn", Materials.Vegetable, WindingRope.Lying)
                    .At(-0.7f, LinedTray.Floor, 6.7f - 5.6f * i).Turned(0, 285, 0).Scaled(HornSize).Hidden())],
        });
        Caption<Tip>.Build(stage.Root2D, game: 326, () => game.Advice, cues: [Tip.Ready],
            warnings: [Tip.Slipping, Tip.Fallen, Tip.Late]);
    }

    static SceneObject Dough()
    {
        var root = new SceneObject("Dough").AsMover();
        WindingRope.Build(root, Rope, MG326_Main.DoughHeight);
        // Runs the winding from 0 to 1 on the child called Rope, so both calls must use the same
        // name.
        root.Animate(Clip.Once(HornMould.Roll, 1).Set(Rope, WindingRope.Winding, 0, 1));
        return root.Add(new MG326_Ingred { m_cmpAnimator = root.Get<Animator>()! }).Object;
    }
}
