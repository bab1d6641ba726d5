/*
 * Sets up the baking game: Register offers the scene and a template for each batch, and Build puts
 * oven, tray, smoke and hands together and passes them to MG078_Oven. The templates go under
 * FoodPath, the same name by which the game loads its food. What must follow the door or the tray,
 * such as the touch areas and the hands, is made a child of it.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG078;

/// <summary>The oven on its place beside the fridge, and the tray with the food of the variant.</summary>
sealed class MG078_Scene : IContent
{
    public const string Name = "MG078_Oven";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        foreach (var (number, batch) in Batches.All)
            catalogue.Template(MG078_Oven.FoodPath(number), () => batch.Build($"{number:00}"));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._OVEN, lookAt: new(0, 2, 0), pitch: 15, distance: 178);
        var corner = OvenCorner.Build(stage.Root);
        var oven = Tool_Common.Load(eRES_TOOL_COMMON.tool_oven_00)!.Copy(corner)
            .At(0, OvenCorner.DrawerHeight - Kitchen.OvenPlace.Y, 0);
        var tray = stage.Root.AddChild("Tray").AsMover().Hidden();
        var smoke = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Smoke_00)!.Copy(oven).At(0, 18, 16);
        // Foods keeps the order of the variants, so both arrays go by variant. Burnt to the end is
        // twice as far as done: 2 for a plain batch done at 1, and 1 for a batch with its own
        // clip, done at 0.5.
        var doneness = MG078_Oven.Foods.Select(food => Batches.All[food].DoneAt).ToArray();
        var door = oven.Descendant("Door")!;
        var game = stage.Add(new MG078_Oven
        {
            m_pOven = oven,
            m_pTray = tray,
            Sheet = Tools.BakingTray.Build(tray).AsMover(),
            m_pMitts = Mitts(tray),
            m_HandleLocator = door.AddChild("Handle", new(0, 17.8f, 5)),
            m_TrayLocator = tray.AddChild("Front", new(0, 1, 11)),
            m_DoorArea = TouchArea(door, new(0, 9.5f, 0), new(43, 20, 13)),
            m_TrayArea = TouchArea(tray, new(0, 4, 1), new(36, 9, 28)),
            m_resEfGusha = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha)!,
            m_Smoke = smoke.Get<eff_PT_Smoke_00>()!,
            OK_ANIM_FRAME = doneness,
            NG_ANIM_FRAME = [.. doneness.Select(done => 2 * done)],
        });
        OvenLife.Build(oven, game);
        Caption<Tip>.Build(stage.Root2D, game: 78, () => game.Advice, cues: [Tip.Baking], warnings: [Tip.TooShort, Tip.Burnt]);
    }

    /// <summary>
    /// The middle counts from the thing's own origin, so the area moves and turns with it.
    /// </summary>
    static SceneObject TouchArea(SceneObject thing, Vector3 middle, Vector3 size) =>
        thing.AddChild("Touch area", middle).Add(new BoxCollider { Size = size, IsTrigger = true }).Object;

    /// <summary>Two hands in oven gloves that hold the tray at its near corners.</summary>
    static SceneObject Mitts(SceneObject tray)
    {
        var mitts = tray.AddChild("Mitts");
        // One glove is modelled on the side of positive x, at 13.4, and mirrored to give the
        // other.
        mitts.Part("Gloves", Materials.Clay, () => Mitt().Turn(-12, 14, 0).Move(13.4f, 0.2f, 13).AndMirrored());
        return mitts.Hidden();
    }

    /// <summary>Its broad back is seen, with the thumb beside it. A thumb alone would be no glove.</summary>
    static Shape Mitt() => Shape.Ball(2.6f, 1.2f, 3.4f, squareness: 2.5f)
        .Add(Shape.Ball(1, 0.9f, 1.9f).Turn(0, -36, 0).Move(-2.9f, 0, 0.3f)).Turn(-52, 0, 0).Move(0, -0.4f, -0.8f).Paint(Coral)
        .Add(Shape.Torus(2, 0.75f).Turn(48, 0, 0).Move(0, -3.2f, 1.6f).Paint(Trim))
        .Add(Shape.Sweep([new(0, -3.2f, 1.6f), new(0.6f, -6.4f, 9), new(1.4f, -12, 24)], 1.9f).Paint(Sleeve));
}
