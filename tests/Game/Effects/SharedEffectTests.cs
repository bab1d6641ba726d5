/*
 * Loads, starts and times the shared effects, and checks that they clean up after themselves.
 * SelfRemoving maps a readable name to the call that starts an effect; Names feeds those keys to
 * one theory, which measures the scene before, during and after. The other tests look at
 * particular effects: particle scaling and colour, cooking smoke, and the crush mark with its
 * direction, timing and placement. Load and FramesUntil come from the base class, whose
 * constructor has already started the services and cameras.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.Tests;

public class SharedEffectTests : EffectTest
{
    /// <summary>
    /// An effect belongs here if it shows a renderer within 8 frames and has removed itself about
    /// three seconds later. The argument is an empty object to attach to; entries that need no
    /// parent ignore it. A new entry becomes a test case through Names without further changes.
    /// </summary>
    static readonly Dictionary<string, Action<SceneObject>> SelfRemoving = new()
    {
        ["OK mark"] = at => eff_PT_ox.EntryEff_Heart(Load(pPT_OK_HEART_00_00), at),
        ["NG cloud"] = at =>
            eff_PT_ox.EntryEff_Heart(Load(pPT_NG_SMOKE_00_00), at).SetAppMode(_EFF_PT_OX_APP_DEF._EFF_PT_OX_APP_PT),
        ["built mark"] = at => eff_PT_ox.EntryEx_2DLast(
            eff_PT_ox.LoadEx(_EFF_PT_OX_MODE_DEF._EFF_PT_OX_MODE_X_01), at, default, _EFF_PT_OX_MODE_DEF._EFF_PT_OX_MODE_X_01),
        ["ring"] = _ => eff_PT_CircleKira.Entry(Load(pPT_CircleKira), 0, 0, 200, 200).SetDispFace(),
        ["crush"] = _ => eff_Gusha.Entry(Load(pPT_Gusha), default),
        ["food change"] = _ => eff_foodChange.Entry(Load(pPT_foodChange_00)),
        ["trail"] = _ => eff_PT_LineKira.Entry(CustomEffectTemplates.SparkleTrail(), default, new(100, 0, 0), 4, 20),
        ["timed light"] = _ => eff_PT_Light.EntryLight_Frame(eff_PT_LightEx.LoadPrefab(default), EFF_PT_LIGHT_TYPE.BIG, default),
        ["puff"] = at => eff_PT_Smoke_03.Entry_Bomb(Load(pPT_smoke_03_00), at, default),
        ["salt"] = _ => eff_Powder.Entry(Load(pPT_powder_17_Sio), default),
        ["stars"] = _ => eff_EF_Shock_00.SetInit(Load(pPT_Shock_00), default, EFF_EF_SHOCH_00_TYPE.SHOCK_STAR, 0, 60, 3),
        ["pop"] = at => eff_EF_Shock_02.SetInit(Load(pPT_EF_shock_02_01), at, default, Vector3.One),
        ["knock"] = at => eff_EF_Shock_04.SetInit(Load(pPT_EF_shock_04_00), at, default, 0),
        ["miss"] = _ => eff_EF_Shock_06.SetInit(Load(pPT_EF_shock_06), default),
        ["blow"] = at => EF_shock_07_00.Entry(at, Load(pPT_EF_shock_07_00), default, default, true),
        ["rays"] = at => EF_shock_07_01.Entry(at, Load(pPT_EF_shock_07_01), default, default, 0.2f, true),
        ["tremble"] = at => eff_EF_BuruBuru.SetTask(at, Load(pPT_EF_BuruBuru), default, 50, 0),
        ["cut"] = at => eff_EF_Cut_00.SetInit_Kill(Load(pPT_EF_Cut_00), at, default, default),
        ["touch"] = _ => eff_EF_touch_00.SetInit(Load(pPT_EF_touch_00)),
        ["speed"] = _ => eff_EF_Move.SetInit(eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_move_00_00)),
        ["alarm"] = at => eff_EF_Recovery.SetInit(Load(pPT_EF_Recovery), at),
    };

    /// <summary>
    /// The keys are passed instead of the delegates, so the test report shows a readable name and
    /// the test looks the action up again.
    /// </summary>
    public static TheoryData<string> Names => [.. SelfRemoving.Keys];

    /// <summary>
    /// Inactive renderers count too, so an effect that hides its objects instead of removing them
    /// is still noticed.
    /// </summary>
    static int Renderers => Scenes.Roots.ToArray().Sum(root => root.GetAllInTree<Renderer>(includeInactive: true).Count);

    [Fact]
    public void Every_name_has_its_template()
    {
        AllLoad<eRES_EFF_PT>(eff_PT_Common.LoadParticle);
        AllLoad<eRES_EFF_EFS>(eff_PT_Common.LoadEfSprite);
        AllLoad<eRES_EFF_CUSTOM_EFFECT>(eff_PT_Common.LoadCustomEffect);
        AllLoad<EFF_PT_LIGHT_EX>(eff_PT_LightEx.LoadPrefab);
        AllLoad<ePARTICLE_FILE_DEF>(qzParticleTable.ResourcesLoad);
        AllLoad<BICHA_TYPE_>(MG_RecoveryWipe.Load);
        AllLoad<IN_INGRED_TYPE>(MG_InIngredAnim.Load);
        AllLoad<eEFF_BUBBLE_TYPE>(effPT_Bubble_EX.Load);
        AllLoad<eEFF_FIRE_TYPE>(effPT_Fire_EX.Load);
        AllLoad<eEFF_FOOD_TYPE>(effPT_Food_EX.Load);
        // LoadEx returns an array, and the entry at index 1 is the one that depends on the
        // texture.
        AllLoad<eEFF_FOOD_TEX_TYPE>(texture => effPT_Food_EX.LoadEx(default, texture)[1]);
        AllLoad<eEFF_POWDER_TYPE>(effPT_Powder_EX.Load);
        AllLoad<eEFF_RIPPLE_TYPE>(effPT_Ripple_EX.Load);
        AllLoad<eEFF_SIBUKI_TYPE>(effPT_Sibuki_EX.Load);
        AllLoad<eEFF_SMOKE_TYPE>(effPT_Smoke_EX.Load);
        AllLoad<eEFF_WATER_TYPE>(effPT_Water_EX.Load);
        Assert.NotNull(effPT_Powder_EX.LoadEx(eEFF_POWDER_TYPE._22_01)[1]);
        Assert.NotNull(effPT_Powder_EX.LoadEx(eEFF_POWDER_TYPE._26_00)[1]);

        // Enum.GetValues sorts by value, and the highest one is dropped without being loaded. A
        // new kind therefore needs a value below that last one, or it goes unchecked.
        static void AllLoad<T>(Func<T, object?> load) where T : struct, Enum =>
            Assert.All(Enum.GetValues<T>()[..^1], name => Assert.NotNull(load(name)));
    }

    [Fact]
    public void Every_particle_emits_and_only_the_loops_stay()
    {
        var copies = Enum.GetValues<eRES_EFF_PT>()[..^1]
            .Select(kind => eff_PT_Common.EntryParticle(eff_PT_Common.LoadParticle(kind)!, kind, null, default)).ToList();
        Hand.Frames(14);
        // One emitter with live particles is enough per copy, as a copy may hold several.
        Assert.All(copies, copy => Assert.Contains(copy.GetAllInTree<ParticleEmitter>(), emitter => !emitter.Particles.IsEmpty));

        Hand.Wait(4);

        // Copies that have ended compare equal to null and are filtered out before their names are
        // read. The names left are the effects expected to run on until someone stops them, in
        // enum order.
        Assert.Equal(["PT_Fire_01_00", "PT_bubble_06_00", "PT_bubble_com_00_00", "PT_water_00_00"],
            copies.Where(copy => copy != null).Select(copy => copy.Name));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void An_effect_shows_and_leaves_nothing_behind(string name)
    {
        var at = Flat();
        // The baseline is taken after the parent object is made, so that object is not mistaken
        // for a leftover.
        int before = Renderers, roots = Scenes.Roots.ToArray().Length;

        SelfRemoving[name](at);
        Hand.Frames(8);
        // Without this an effect that shows nothing would pass the clean-up checks below.
        Assert.True(Renderers > before);

        Hand.Wait(3);
        // Counting roots catches leftover objects without a renderer, and the children check does
        // the same beneath the parent.
        Assert.Equal((before, roots), (Renderers, Scenes.Roots.ToArray().Length));
        Assert.True(at.Children.IsEmpty);
    }

    [Fact]
    public void Scaling_counts_from_the_template()
    {
        var template = effPT_Sibuki_EX.Load(default)!;
        var original = template.Get<ParticleEmitter>()!;
        var copy = qzParticle.Entry(template, default, false);

        qzParticle.SetEmitterScale(copy, 1.5f);
        qzParticle.SetScaleAll(copy, 2);
        // The repeated call must not multiply again. Size ends at 1.5 × 2 = 3 times the
        // template's, speed and gravity at 2 times and not 4, and lifetime stays as it was.
        qzParticle.SetScaleAll(copy, 2);

        var scaled = copy.Get<ParticleEmitter>()!;
        Assert.Equal((3 * original.Size.Max, 2 * original.Speed.Max, 2 * original.Gravity, original.Lifetime),
            (scaled.Size.Max, scaled.Speed.Max, scaled.Gravity, scaled.Lifetime));
    }

    [Fact]
    public void Pepper_is_brown_though_its_start_colour_is_black()
    {
        var pepper =
            effPT_Powder_EX.Entry(effPT_Powder_EX.Load(default)!, null, default, eEFF_POWDER_COLOR.KOSHO, default, default, true);

        var shown = pepper.Get<ParticleEmitter>()!.Color;
        // Red above green above blue gives the brown tone, and the floor of 0.4 for blue rules out
        // a colour near black.
        Assert.True(shown.R > shown.G && shown.G > shown.B && shown.B > 0.4f);
    }

    [Fact]
    public void Cooking_smoke_keeps_orders_from_the_frame_of_its_entry()
    {
        var smoke = eff_PT_MGNormalSmoke.Entry(eff_PT_MGNormalSmoke.Load()!, null, default, default);
        // The order is given before a single frame has run, so the start-up of the smoke must not
        // overwrite it with its default rates.
        smoke.SetPreScorch();
        Hand.Frames(3);
        Assert.Equal([5, 5], Rates());

        smoke.SetScorch();
        // No frame passes between the order and this check: the new rates have to apply at once.
        // Rates reads the emitters afresh whenever it is enumerated.
        Assert.Equal([0, 10], Rates());
        Assert.Equal([-8, -4, 0, 4, 8], smoke.Object.GetAllInTree<eff_PT_Smoke_03>().Select(puff => puff.Object.LocalPosition.X));

        IEnumerable<float> Rates() => smoke.Object.GetAllInTree<ParticleEmitter>().Select(emitter => emitter.Rate);
    }

    /// <summary>
    /// The signs of the scale mirror the mark while its size stays 2. At x = 350 the horizontal
    /// sign turns positive, and at y = 200 the vertical one turns negative.
    /// </summary>
    [Theory]
    [InlineData(0, 0, -2, 2)]
    [InlineData(350, 200, 2, -2)]
    [InlineData(-350, 200, -2, -2)]
    public void The_crush_mark_points_into_the_screen(float x, float y, float scaleX, float scaleY)
    {
        var mark = eff_Gusha.Entry(Load(pPT_Gusha), new(x, y, 0), 60, eEF_GUSHA_DIRECT.AUTO);
        Hand.Frames(20);

        Assert.Equal(new(scaleX, scaleY, 2), mark.Object.LocalScale);
        // The 20 frames already run are added, so the range covers the mark's whole life.
        Assert.InRange(20 + FramesUntil(mark.IsEnd), 92, 95);
    }

    [Fact]
    public void The_crush_mark_makes_way_for_a_word_that_pops_up_with_it()
    {
        var mark = eff_Gusha.Entry(Load(pPT_Gusha), default);
        MG_Bonus.Entry(EffectSpawn.Load(MG_Bonus.TemplatePath)!, eMG_BONUS_PIC_TYPE._OOSUGI, eMG_BONUS_MODE._MODEL_ANIM_ONLY);
        Hand.Frames(20);

        // The mark's place is measured from the middle of the screen so that it can be compared
        // with the plates.
        var place = Hand.PlaceOf(mark.Object) - Screen.Middle;
        Assert.DoesNotContain(ToBeRead.Plates, plate => plate.Touches(place, radius: 80));
        // The check above would also pass with no plates at all, so their presence is asserted
        // separately.
        Assert.NotEmpty(ToBeRead.Plates);
    }

    [Fact]
    public void A_spill_holds_its_crush_mark_back_until_told()
    {
        var wipe = MG_RecoveryWipe.SetTask(SceneCameras.Main, null, MG_RecoveryWipe.Load(BICHA_TYPE_.B17)!);
        wipe.SetGushaEffectData(Load(pPT_Gusha));
        wipe.SetGushaJustStart_Stop();
        Hand.Wait(5);
        // Five seconds is far longer than the mark needs once released, so a mark still waiting
        // here was truly held back.
        Assert.True(wipe.CheckGushaJustStart());

        wipe.SetGushaJustStart_Restart();

        // Counting starts at the release, and the wait is about as long as a crush mark's own run.
        Assert.InRange(FramesUntil(wipe.CheckEnd), 92, 98);
    }
}
