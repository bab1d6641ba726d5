/*
 * Registers the characters' gallery scenes and builds those that show movement. A page calls Stage
 * for cameras, caption and backdrop, places its characters and gives its scripts to the Director
 * that Stage returns. The Director only collects them while the scene is being built, starts the
 * services when it is created and runs the scripts when it is started. The scripts for reactions
 * and curtain loop without end, so they last as long as their scene.
 */
using static Kelu.Game.eSYS_LAYER_DEF;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Category = Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

/// <summary>
/// The gallery pages of the characters. Kelu and Brom repeat their reactions, so that the movement can be seen too.
/// </summary>
sealed partial class CharacterGallery : IContent
{
    const float PauseSeconds = 0.8f;
    const float ReactionSeconds = 3.5f;

    static readonly Color Paper = Palette.Rgb(0xFFEFD6);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Kelu", KeluPage);
        catalogue.Scene("Gallery_Brom", BromPage);
        catalogue.Scene("Gallery_Faces", FacesPage);
        catalogue.Scene("Gallery_Costumes", CostumesPage);
        catalogue.Scene("Gallery_Curtain", CurtainPage);
    }

    static void KeluPage() => ShowReactions("Kelu", Characters.SceneKelu, columns: 6, height: 130,
        (Body.WAIT, Eye.RESULT_GOOD, Mouth.NORMAL),
        (Body.RESULT_VERYGOOD, Eye.RECOVRY_SUCCESS, Mouth.RESULT_VERYGOOD),
        (Body.SINGLE_GOOD, Eye.RECOVRY_SUCCESS, Mouth.RESULT_GOOD),
        (Body.UDEKUMI_WAIT, Eye.SMISS2_FUSHIME, Mouth.RESULT_BAD),
        (Body.SHOCK, Eye.BIKKURI, Mouth.SHOCK),
        (Body.GOCHISOU_BAD, Eye.RECOVRY_SUCCESS, Mouth.NORMAL),
        (Body.SHISHOKU_OISHII, Eye.BROM_SHISHOKU, Mouth.BROM_SHISHOKU),
        (Body.WAIT_MG, Eye.NORMAL, Mouth.RESULT_GOOD),
        (Body.RECOVRY_SUCCESS, Eye.RESULT_VERYGOOD, Mouth.RESULT_GOOD),
        (Body.SMISS1, Eye.HEART, Mouth.RESULT_VERYGOOD),
        (Body.YAREYARE, Eye.MG_FAIL, Mouth.RESULT_BAD),
        (Body.GATTU, Eye.RECOVRY_SUCCESS, Mouth.RESULT_VERYGOOD));

    static void BromPage() => ShowReactions("Brom", Characters.Brom, columns: 5, height: 158,
        (Body.BROM_SHISHOKU_WAIT, Eye.RESULT_GOOD, Mouth.BROM_SHISHOKU_WAIT),
        (Body.BROM_KAKIKOMU_LOOP, Eye.RECOVRY_SUCCESS, Mouth.BROM_KAKIKOMU_LOOP),
        (Body.BROM_KIRAKIRA_LOOP, Eye.BROM_KIRAKIRA_LOOP, Mouth.BROM_KIRAKIRA_LOOP),
        (Body.BROM_FREEZE_LOOP, Eye.BROM_FREEZE_LOOP, Mouth.BROM_FREEZE_LOOP),
        (Body.BROM_FURUFURU, Eye.TENME, Mouth.BROM_FURUFURU),
        (Body.WAIT, Eye.NORMAL, Mouth.NORMAL),
        (Body.BROM_JUMP, Eye.BROM_JUMP, Mouth.BROM_JUMP),
        (Body.BROM_R_GOOD, Eye.RESULT_GOOD, Mouth.BROM_R_GOOD),
        (Body.BROM_HIKITURI, Eye.BROM_HIKITURI, Mouth.BROM_HIKITURI),
        (Body.BROM_GOOD, Eye.HEART, Mouth.RESULT_GOOD));

    /// <summary>
    /// Kelu as large as in the menus, with her message board; the curtain closes on her with one picture set after another.
    /// </summary>
    static void CurtainPage()
    {
        // This is the lasting Kelu, who must stay a root object, so she is placed beside the stage
        // and not under it.
        var stage = Stage("The curtain", viewHeight: 130);
        Characters.Kelu().Object.At(-50, -56, 0).Turned(0, 12, 0);
        stage.Play(CloseAndOpen(stage.Object));
    }

    static IEnumerator<Wait> CloseAndOpen(SceneObject stage)
    {
        // An iterator's body first runs when the Director starts it, after StartServices. Asking
        // for the curtain in CurtainPage itself would be too early.
        var curtain = _MenuSystem.GetComp_Curtain()!;
        int seasons = Enum.GetValues<Season>().Length;
        // There is one round more than there are seasons. With four seasons, rounds 0 to 3 show
        // their pictures, and round 4 loads picture 0 again but sets the Doujou flag.
        for (int round = 0; ; round = (round + 1) % (seasons + 1))
        {
            KeluCurtain.ReloadCurtain(round % seasons);
            curtain.SetModeDoujouFlag(round == seasons);
            // No old board is passed, since each round releases its own. With the stage as parent,
            // Release removes the wrapper and leaves the stage alive. The release comes after two
            // waits of 1 s, before the board's own 3 s are over.
            var message = KeluMessageEx.SetKeluMessageEx(null, stage, eKELUCOMMENT.MESS_KELU_U010 + round, 182, -20);
            if (round % 2 == 1) message.useMenuBack();
            yield return Wait.Seconds(1);
            curtain.SetClose();
            yield return Wait.Seconds(1);
            message.Release();
            // The wait of 1 s may be shorter or longer than the curtain needs, so the script asks
            // for its state before it opens the curtain and before the next round changes the
            // picture.
            yield return Wait.Until(curtain.IsClosed);
            curtain.SetOpen();
            yield return Wait.Until(curtain.IsOpened);
        }
    }

    static void ShowReactions(
        string caption, Func<eSYS_LAYER_DEF, keluControl> build, int columns, float height,
        params (Body Body, Eye Eye, Mouth Mouth)[] reactions)
    {
        // The view holds two rows. For a height of 130 it is 270.4 units high and reaches down to
        // −135.2; the rows have their feet at −7.8 and −127.4.
        var stage = Stage(caption, viewHeight: 2.08f * height);
        for (int i = 0; i < reactions.Length; i++)
        {
            var character = build(eL_DEFALUT);
            // This relies on the order of the enum: SHISHOKU_OISHII and the bodies after it use a
            // tool, except for the jump. A body inserted there gets one too.
            character.m_bUseTool = reactions[i].Body is >= Body.SHISHOKU_OISHII and not Body.BROM_JUMP;
            // Whatever goes beyond the first row lands in the second, so more than twice as many
            // reactions as columns would stand inside one another.
            character.Object.At(GalleryPage.InRow(i % columns, columns, 3.55f * height / columns, 0)
                .WithY(-height * (i < columns ? 0.06f : 0.98f)));
            stage.Play(Repeat(character, reactions[i]));
        }
    }

    /// <summary>
    /// One cycle takes 4.3 s: 0.8 s of waiting, then 3.5 s of the reaction. Going back to the
    /// waiting pose in between lets the same reaction start afresh.
    /// </summary>
    static IEnumerator<Wait> Repeat(keluControl character, (Body Body, Eye Eye, Mouth Mouth) reaction)
    {
        while (true)
        {
            yield return Wait.Seconds(PauseSeconds);
            character.SetAnim_KeluControl(reaction.Body, reaction.Eye, reaction.Mouth);
            yield return Wait.Seconds(ReactionSeconds);
            character.SetAnim_KeluControl(Category.WAIT, eCHARA_POSE_TYPE_DEF.NO1);
        }
    }

    /// <summary>The game's own cameras, looking at the origin.</summary>
    static Director Stage(string caption, float viewHeight)
    {
        SceneCameras.BuildMain(Vector3.Zero, new(-4, 0, 0), Characters.CameraDistance(viewHeight));
        Ui.Label(null, caption, TextStyles.Caption with { Size = 26 }, y: 300);
        // The backdrop lies in a layer of its own, before the characters' layer, and its flat
        // material keeps the paper's colour free of the scene's light.
        var paper = Ui.Image(null, Sprite.White).Object.Scaled(Backdrops.Width, Backdrops.Height, 1);
        paper.Layer = (int)eL_2D_BEFORE;
        paper.Get<SpriteRenderer>()!.SharedMaterial = Material.Flat.Tinted(Paper);
        return new SceneObject("Stage").Add<Director>();
    }

    /// <summary>Runs a page's scripts once the scene has come to life.</summary>
    sealed class Director : Component
    {
        readonly List<IEnumerator<Wait>> _scripts = [];

        /// <summary>
        /// Scripts must be added before the scene starts, because OnStarted goes through the list
        /// just once; a later one would never run.
        /// </summary>
        public void Play(IEnumerator<Wait> script) => _scripts.Add(script);

        protected override void OnCreated() => Launch.StartServices();

        protected override void OnStarted() => _scripts.ForEach(script => StartRoutine(script));
    }
}
