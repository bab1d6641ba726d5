/*
 * Registers scenes in which the shared effects can be watched and compared. A scene calls Stage,
 * then places exhibits, each a name with an action that spawns the effect at a given object.
 * FlatPage lays them out on the 2D layer, while the kitchen, cooking and pouring pages place them
 * in the 3D scene and let Show tie a label to them. A Replay on each exhibit clears what the last
 * round left under it and runs the action again.
 */
using Custom = Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.Game;

/// <summary>Pages that play the shared effects again and again, each above its name.</summary>
sealed class EffectGallery : IContent
{
    /// <summary>
    /// The wait that Replay passes to After between two rounds. An effect under the exhibit that
    /// lasts longer is cut off by the next round.
    /// </summary>
    const float Round = 2.5f;
    /// <summary>
    /// A page holds 7 times 4, so 28 looks, and the two registered pages hold 56. ParticleTemplates
    /// has cases for 55 looks that are not flat, which leaves room for one more before a third page
    /// is needed.
    /// </summary>
    const int KitchenColumns = 7, KitchenRows = 4;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Effects_Marks", () => FlatPage(Marks));
        catalogue.Scene("Gallery_Effects_Sparkles", () => FlatPage(Sparkles));
        catalogue.Scene("Gallery_Effects_Blows", () => FlatPage(Blows));
        catalogue.Scene("Gallery_Effects_Screen", () => FlatPage(WholeScreen));
        catalogue.Scene("Gallery_Effects_Kitchen", () => KitchenPage(page: 0));
        catalogue.Scene("Gallery_Effects_Kitchen2", () => KitchenPage(page: 1));
        catalogue.Scene("Gallery_Effects_Cooking", CookingPage);
        catalogue.Scene("Gallery_Effects_Pouring", PouringPage);
    }

    /// <summary>
    /// The array is built anew on each read, which happens when the scene is built. The effects
    /// themselves are loaded later, when Replay runs an action.
    /// </summary>
    static Exhibit[] Marks =>
    [
        new("OK, particles", at =>
            eff_PT_ox.EntryEff_Heart(Load(Custom.pPT_OK_HEART_00_00), at).SetAppMode(_EFF_PT_OX_APP_DEF._EFF_PT_OX_APP_PT)),
        new("OK", at => eff_PT_ox.EntryEff_Heart(Load(Custom.pPT_OK_HEART_00_00), at)),
        new("NG, particles", at =>
            eff_PT_ox.EntryEff_Heart(Load(Custom.pPT_NG_SMOKE_00_00), at).SetAppMode(_EFF_PT_OX_APP_DEF._EFF_PT_OX_APP_PT)),
        new("NG", at => eff_PT_ox.EntryEff_Heart(Load(Custom.pPT_NG_SMOKE_00_00), at)),
        new("O_01", at => BuiltMark(at, _EFF_PT_OX_MODE_DEF._EFF_PT_OX_MODE_O_01)),
        new("X_01", at => BuiltMark(at, _EFF_PT_OX_MODE_DEF._EFF_PT_OX_MODE_X_01)),
        new("eff_Gusha", at => eff_Gusha.Entry(Load(Custom.pPT_Gusha), at.Position - new Vector3(70, 70, 0))),
        new("eff_EF_Recovery", at => eff_EF_Recovery.SetInit(Load(Custom.pPT_EF_Recovery), at)),
    ];

    /// <summary>
    /// One exhibit for each light type but the last two values of the enum, followed by three fixed
    /// ones. All of them share the eight places of FlatPage, so a new light type uses one up.
    /// </summary>
    static Exhibit[] Sparkles =>
    [
        .. Enum.GetValues<EFF_PT_LIGHT_EX>()[..^2].Select(type => new Exhibit($"{type}", at => Burst(at, type))),
        new("Confetti", at => qzParticle.Entry(eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_Light_05_00), at.Position, true)),
        new("eff_PT_LineKira", at => eff_PT_LineKira.Entry(
            CustomEffectTemplates.SparkleTrail(), at.Position - Vector3.UnitX * 90, at.Position + Vector3.UnitX * 90, 4, 30)),
        new("eff_PT_HeartMove", at => CustomEffectTemplates.FlyingHearts(at).EntryHeartMove(at, null)),
    ];

    static Exhibit[] Blows =>
    [
        new("Shock_00", at =>
            eff_EF_Shock_00.SetInit(Load(Custom.pPT_Shock_00), at.Position, EFF_EF_SHOCH_00_TYPE.SHOCK_STAR, 90, 90, 5)),
        new("Shock_02", at => eff_EF_Shock_02.SetInit(Load(Custom.pPT_EF_shock_02_01), at, default, Vector3.One)),
        new("Shock_04", at => eff_EF_Shock_04.SetInit(Load(Custom.pPT_EF_shock_04_00), at, default, 45)),
        new("Shock_05", at => eff_EF_Shock_05.SetInit(Load(Custom.pPT_EF_shock_05), at.Position)),
        new("shock_07_00", at => EF_shock_07_00.Entry(at, Load(Custom.pPT_EF_shock_07_00), at.Position, default, true)),
        new("BuruBuru", at => eff_EF_BuruBuru.SetTask(at, Load(Custom.pPT_EF_BuruBuru), default, 70, 0)),
        new("Cut_00", at => eff_EF_Cut_00.SetInit_Kill(Load(Custom.pPT_EF_Cut_00), at, EF_CUT_PATTERN.NORMAL, default)),
        new("Move", at => eff_EF_Move.SetInit(eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_move_00_00))!
            .At(at.Position).LocalScale = new(2, 4, 2)),
    ];

    /// <summary>
    /// An action that ignores its argument starts an effect that chooses its own place and never
    /// learns of the exhibit, so the exhibit only supplies the label and the rhythm.
    /// </summary>
    static Exhibit[] WholeScreen =>
    [
        new("eff_PT_CircleKira", _ => eff_PT_CircleKira.Entry(Load(Custom.pPT_CircleKira), 0, 0, 200, 200).SetDispFace()),
        new("eff_PT_AreaKira", at => eff_PT_AreaKira.Entry(Load(Custom.pPT_PT_AreaKira), at, -at.Position).SetExecute()),
        new("eff_foodChange", _ => eff_foodChange.Entry(Load(Custom.pPT_foodChange_00))),
        new("MG_RecoveryWipe", at => MG_RecoveryWipe.SetTask(null, at, MG_RecoveryWipe.Load(BICHA_TYPE_.B01)!)),
        new("eff_EF_bubble_00", at => eff_EF_bubble_00.SetInit(at, eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_Bubble_00_00)!)
            .entryOne(new(0, -50, 0), Vector3.One, 130, 120, 3, 10, 60)),
    ];

    static SceneObject Load(Custom kind) => eff_PT_Common.LoadCustomEffect(kind)!;

    /// <summary>
    /// Loads by mode instead of by kind, so the same mode must go to both LoadEx and EntryEx.
    /// </summary>
    static void BuiltMark(SceneObject at, _EFF_PT_OX_MODE_DEF mode) =>
        eff_PT_ox.EntryEx(eff_PT_ox.LoadEx(mode), at, default, mode);

    static void Burst(SceneObject at, EFF_PT_LIGHT_EX type)
    {
        // The template for pPT_LightEx is built without a type, so each copy is given one before
        // it is entered.
        var light = eff_PT_Common.InstantiateCustomEffect<eff_PT_LightEx>(Load(Custom.pPT_LightEx), at)!;
        light.LoadLightType(type);
        light.EntryPTLightEx(at);
    }

    static SceneObject Stage()
    {
        // Services, camera and counter come first, so they are there before any exhibit starts.
        // The returned object lies on the 2D layer and is the parent for labels, and on flat pages
        // for the exhibits too.
        Launch.StartServices();
        SceneCameras.BuildMain(new(0, 2, 0), new(-35, 0, 0), 170);
        new SceneObject("Counter").Part("Top", Materials.Clay,
            () => Shape.Ground(400, 400, cells: 20).Paint(Palette.Counter)).WithoutShadow();
        return SpriteEffectTemplates.Flat("Page");
    }

    static void FlatPage(Exhibit[] exhibits)
    {
        var page = Stage();
        for (int i = 0; i < exhibits.Length; i++)
        {
            // The columns stand at x -405, -135, 135 and 405. The first four exhibits are in the
            // upper row and all later ones in the lower, so a page has eight places: a ninth would
            // land on the fifth, as 8 % 4 and 4 % 4 are both 0.
            var place = new Vector3(270 * (i % 4 - 1.5f), i < 4 ? 170 : -130, 0);
            Ui.Label(page, exhibits[i].Name, x: place.X, y: place.Y - 135, width: 250);
            page.AddChild("Exhibit", place).Add(new Replay { Play = exhibits[i].Play });
        }
    }

    static void KitchenPage(int page)
    {
        var labels = Stage();
        // Loads each look just to read its layer. ParticleTemplates.Build moves flat looks to the
        // 2D layer, so those still on layer 0 are the ones for the kitchen.
        var kinds = Enum.GetValues<eRES_EFF_PT>()[..^1].Where(kind => eff_PT_Common.LoadParticle(kind)!.Layer == 0);
        // Chunk cuts the looks into pages in enum order, and ElementAt throws if there is no such
        // page.
        foreach (var (i, kind) in kinds.Chunk(KitchenColumns * KitchenRows).ElementAt(page).Index())
        {
            // The integer division gives the row: look 9 is in column 2 of row 1, at z 13 * 1 - 12
            // = 1. The rows stand at z -12, 1, 14 and 27.
            var place = GalleryPage.InRow(i % KitchenColumns, KitchenColumns, 10, z: 13 * (i / KitchenColumns) - 12).WithY(8);
            // Cuts the "PT_" off the label, so PT_smoke_12_00 reads smoke_12_00.
            Show(labels, new($"{kind}"[3..], at =>
                eff_PT_Common.EntryParticle(eff_PT_Common.LoadParticle(kind), kind, at, default)), place);
        }
    }

    static void CookingPage()
    {
        var labels = Stage();
        (string Name, Action<eff_PT_MGNormalSmoke> Enter)[] states =
            [("SetStart", smoke => smoke.SetStart()), ("SetPreScorch", smoke => smoke.SetPreScorch()),
                ("SetScorch", smoke => smoke.SetScorch())];
        foreach (var (i, state) in states.Index())
        {
            var place = GalleryPage.InRow(i, states.Length, 24, z: 12);
            Tools.Pan.Build(new SceneObject("Pan") { LocalPosition = place });
            // The smoke is entered first, 2 units above the exhibit, and the state is then set on
            // the component that Entry returns.
            Show(labels, new(state.Name, at =>
                state.Enter(eff_PT_MGNormalSmoke.Entry(eff_PT_MGNormalSmoke.Load(), at, Vector3.UnitY * 2, default)!)), place);
        }
    }

    static void PouringPage()
    {
        var labels = Stage();
        IN_INGRED_TYPE[] kinds =
        [
            IN_INGRED_TYPE.ingred_in_26_00_Oyster, IN_INGRED_TYPE.ingred_in_00_00_FriedOnions,
                IN_INGRED_TYPE.ingred_tool_bin_001_Kosho,
        ];
        foreach (var (i, kind) in kinds.Index())
        {
            var place = GalleryPage.InRow(i, kinds.Length, 23, z: 8);
            Tools.Bowl.Build(new SceneObject("Bowl") { LocalPosition = place });
            // Pouring starts at an offset from the bowl and not at the exhibit, which is why the
            // action below ignores its argument.
            var beside = place + MG_InIngredAnim.BOWL_IN_INGRED_POS;
            Show(labels, new($"{kind}", _ => MG_InIngredAnim.Entry_Kill(MG_InIngredAnim.Load(kind), beside)), place);
        }
    }

    static void Show(SceneObject labels, Exhibit exhibit, Vector3 place)
    {
        // The exhibit is an object of its own and not a child of the pan or bowl, nor they of it,
        // so clearing it between rounds leaves the tool standing.
        var at = new SceneObject("Exhibit") { LocalPosition = place };
        var label = Ui.Label(labels, exhibit.Name, TextStyles.Body with { Size = 15 }).Object;
        // The label lives on the flat page and the exhibit in the 3D scene, so a task keeps the
        // label with it, shifted by 45 downwards.
        task_ModelParent.EntryOffSet(label, at, new(0, -45, 0));
        at.Add(new Replay { Play = exhibit.Play });
    }

    sealed record Exhibit(string Name, Action<SceneObject> Play);

    sealed class Replay : Component
    {
        public Action<SceneObject>? Play;

        protected override void OnStarted()
        {
            // Clears only what was put under the exhibit. An effect that was given just a position
            // has to end by itself.
            foreach (var leftover in Object.Children) leftover.Destroy();
            Play?.Invoke(Object);
            // Each round books the next one by calling this method again. The booking comes after
            // Play, so an action that throws ends the repeats.
            After(Round, OnStarted);
        }
    }
}
