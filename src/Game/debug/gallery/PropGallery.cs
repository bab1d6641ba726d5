/*
 * Builds three scenes of props on a counter. Prop loads and copies a tool, Row spreads a list of
 * them, and ToolsAtWork is added to the props that are to move. That one component serves all
 * kinds: it looks on its own object for the tool scripts it knows and drives those it finds. A new
 * moving prop therefore needs both the component and a call in Work, unless its script is already
 * handled there.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>Shows props as the games get them, at work.</summary>
sealed class PropGallery : IContent
{
    static readonly Kind[] Vessels =
        [Kind.tool_tarai_00, Kind.tool_takoyaki_00, Kind.tool_kata_04_00, Kind.tool_kata_25, Kind.tool_kata_12,
            Kind.tool_PaellaNabe_00_00, Kind.tool_wine_00_03];

    static readonly Kind[] HandTools =
        [Kind.tool_uchiwa_00, Kind.tool_scissors_00, Kind.tool_syamoji_00, Kind.tool_k_hera_01, Kind.tool_pknife_00,
            Kind.tool_tataki_00];

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Props", HandToolPage);
        catalogue.Scene("Gallery_Props2", MachinePage);
        catalogue.Scene("Gallery_Props3", AppliancePage);
    }

    static void HandToolPage()
    {
        var counter = GalleryPage.Counter("Props", pitch: 40, distance: 150);
        Row(counter, Vessels, z: -15, y: 0);
        Row(counter, HandTools, z: 17, y: 2);
        var pan = Prop(counter, Kind.tool_frypan_00_00).At(0, 0, 6).Scaled(0.4f);
        // The filling hangs on the pan's centre object, so it follows the pan's place and its
        // scale of 0.4. ToolsAtWork goes on the filling, not on the pan.
        Prop(pan.Get<tool_frypan_00_00>()!.GetCenterObj(), Kind.tool_frypan_00_01).Add<ToolsAtWork>();
    }

    static void MachinePage()
    {
        var counter = GalleryPage.Counter("Machines, and what gets in the way", pitch: 25, distance: 170);
        // Add returns the component, and its Object leads back to the blender, so that the bowl
        // can become its child and share its scale of 0.75.
        var mixer = Prop(counter, Kind.tool_blender_00).At(13, 2.3f, 0).Scaled(0.75f).Add<ToolsAtWork>().Object;
        Prop(mixer, Kind.tool_bowl);
        Prop(counter, Kind.tool_hakari_00).At(-10, 0, 20).Scaled(0.6f).Add<ToolsAtWork>();
        Prop(counter, Kind.tool_grill_01).At(-30, 0, 4).Add<ToolsAtWork>();
        MG_Enemy.Load(ENEMY_TYPE.MG_enemy_21_00)!.Copy(counter).At(-10, 14, -6).Scaled(1.6f);
        ENEMY_TYPE[] strangers =
            [ENEMY_TYPE.MG_enemy_01_00, ENEMY_TYPE.MG_enemy_00_03, ENEMY_TYPE.MG_enemy_26_00, ENEMY_TYPE.MG_enemy_27_00];
        // InRow spreads the four over the row, and WithY(0) then sets their height to that of the
        // counter's origin.
        for (int i = 0; i < strangers.Length; i++)
            MG_Enemy.Load(strangers[i])!.Copy(counter).At(GalleryPage.InRow(i, strangers.Length, 14, 34).WithY(0))
                .Turned(0, 15, 0);
    }

    static void AppliancePage()
    {
        var counter = GalleryPage.Counter("Appliances", pitch: 25, distance: 190);
        Prop(counter, Kind.tool_reizou_00).At(30, 0, -14).Scaled(0.36f).Add<ToolsAtWork>();
        Prop(counter, Kind.tool_oven_00).At(5, 0, -6).Scaled(0.6f).Add<ToolsAtWork>();
        Prop(counter, Kind.tool_handmixer_00).At(-22, 2, -10).Add<ToolsAtWork>();
        Prop(counter, Kind.tool_mushiki_00).At(33, 0, 26).Scaled(0.7f).Add<ToolsAtWork>();
        Prop(counter, Kind.tool_wagiri_00).At(14, 0, 24).Scaled(0.8f).Add<ToolsAtWork>();
        // Has no ToolsAtWork, so nothing here drives it.
        Prop(counter, Kind.tool_pastaM_00).At(-16, 0, 18);
    }

    /// <summary>
    /// InRow places the props along the row at depth z, and WithY puts in the height, which is y
    /// unless the kind has its own.
    /// </summary>
    static void Row(SceneObject counter, Kind[] kinds, float z, float y)
    {
        for (int i = 0; i < kinds.Length; i++)
        {
            // The fan stands; all else lies.
            float height = kinds[i] == Kind.tool_uchiwa_00 ? 6 : y;
            Prop(counter, kinds[i]).At(GalleryPage.InRow(i, kinds.Length, 11, z).WithY(height)).Scaled(0.4f).Add<ToolsAtWork>();
        }
    }

    /// <summary>
    /// Each call makes a separate copy under the parent, so the same kind can be placed more than
    /// once. Callers must ask only for kinds that Load can supply.
    /// </summary>
    static SceneObject Prop(SceneObject parent, Kind kind) => Tool_Common.Load(kind)!.Copy(parent);

    /// <summary>Lets a tool do its work every second.</summary>
    sealed class ToolsAtWork : Component
    {
        protected override void OnStarted() => StartRoutine(Work());

        /// <summary>
        /// Runs without end in rounds of one second. The first half starts a motion and the second
        /// half takes back those that come in pairs. The remainders of round give each tool a cycle
        /// of its own, so their lengths can be changed independently.
        /// </summary>
        IEnumerator<Wait> Work()
        {
            // The blender's animator is set up once, before the loop first touches its switch and
            // power.
            var mixer = Object.Get<tool_blender_00>();
            mixer?.InitAnimator();
            var (fridge, oven, beater) = (Object.Get<tool_reizou_00>(), Object.Get<tool_oven_00>(),
                Object.Get<tool_handmixer_00>());
            for (int round = 0; ; round++)
            {
                // In a cycle of six, rounds 0 to 3 close numbers 0 to 3 one after the other, round
                // 4 opens them all and round 5 rests.
                if (Object.Get<tool_mushiki_00>() is { } steamer)
                {
                    if (round % 6 < 4) steamer.SetCloseAnim(round % 6);
                    else if (round % 6 == 4) steamer.SetOpenAnimAll();
                }
                // The target is not wrapped and grows by 85 each round: 0, 85, 170, 255.
                Object.Get<tool_hakari_00>()?.SetTarget(round * 85);
                // Dividing by the maximum plus one keeps the highest level in the cycle: a maximum
                // of 3 would give 0, 1, 2, 3, 0.
                Object.Get<tool_grill_01>()?.SetBurnLevel(round % (tool_grill_01.c_iBurnLevelMax + 1));
                // The fridge opens in rounds 1, 5, 9 and closes in rounds 3, 7, 11, so two seconds
                // lie between one and the other.
                if (round % 4 == 1) fridge?.SetOpen();
                if (round % 4 == 3) fridge?.SetClose();
                // The oven opens in round 1, closes in round 2 and is switched on in round 3, thus
                // only once the door has been told to close. Rounds 4 and 5 leave it be.
                if (round % 5 == 1) oven?.SetOpenAnim();
                if (round % 5 == 2) oven?.SetCloseAnim();
                if (round % 5 == 3) oven?.SetSwitchON();
                beater?.SetSwitchChange((TOOL_HANDMIXER_SWITCH_)(round % 3));
                // The joint goes in once, in round 1, while the switch is still off and the mode
                // 0. Power follows from round 2 on, with modes 2, 3, 0, 1 and so on.
                if (round == 1) mixer?.SetJointIn();
                mixer?.SetSwitchOnOff(round > 1);
                mixer?.SetPowerMode((_TOOL_BLENDER_00_MODE)(round > 1 ? round % 4 : 0));
                Object.Get<tool_uchiwa_00>()?.StartAnimation();
                Object.Get<tool_scissors_00>()?.SetClose();
                Object.Get<tool_tataki_00>()?.Set_Slap();
                Object.Get<tool_wagiri_Base>()?.SetDownAnim();
                // Gives the closing, slapping and cutting motions half a second before the calls
                // below reverse them.
                yield return Wait.Seconds(0.5f);
                Object.Get<tool_scissors_00>()?.SetOpen();
                Object.Get<tool_tataki_00>()?.Set_Remove();
                Object.Get<tool_wagiri_Base>()?.SetUpAnim();
                yield return Wait.Seconds(0.5f);
            }
        }
    }
}
