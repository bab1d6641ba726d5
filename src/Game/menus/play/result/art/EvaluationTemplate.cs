using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.Menu_RecipeResult_Hyouka2;

namespace Kelu.Game;

/// <summary>Lays out the evaluation: the board of steps under the dish, and the medal to its left.</summary>
static class EvaluationTemplate
{
    public const string CurtainCloth = "Cloth";

    const float BoardWidth = 570, BoardHeight = 150, BoardZ = -80, MedalZ = -70, StepStarSize = 38;

    /// <summary>On the last 2D layer, like all places here: +x is left.</summary>
    static readonly Vector2 BoardCenter = new(58, -226), MedalCenter = new(308, 64);

    /// <summary>News and rewards appear above the dish, never on it.</summary>
    static readonly Vector2 NewsCenter = new(-14, 229), BonusCenter = new(-290, 226);

    /// <summary>The dojo's lettering takes the room above the dish, which itself lies in the dark there.</summary>
    static readonly Vector2 DojoRewardCenter = new(74, -96);

    /// <summary>Where the strip of icons and the rank stars put their middle, from their own origin.</summary>
    static readonly Vector2 StripMiddle = new(0, -213), StarsMiddle = new(0, -30);

    public static SceneObject Build()
    {
        var root = new SceneObject("Hyouka") { Layer = (int)eL_2D_LAST };
        var evaluation = root.Add(new Menu_RecipeResult_Hyouka2
        {
            m_prefab_Curtain = SceneObject.Template(Curtain),
            m_prefab_Menu_GameSelect_Icon = Menu_GameSelect_Icon.Template,
            m_prefab_ResultStar = task_ResultStar.Template,
            m_prefab_Star = SceneObject.Template(StepStar),
            MissingStar = UiSprites.Star(0.8f * StepStarSize, won: false),
            m_prefabNumber = SceneObject.Template(Digits),
            m_prefab_DiffIcon = DifficultyTemplates.Board(),
            m_prefab_KeluCoin = task_DispCoin.Template,
            m_prefab_StatusCard = Menu_StatusCard.Template,
            m_prefab_FoodnGetAnim = task_FoodonGetAnim.Template,
            m_prefab_CircleKira = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
            m_prefab_PopUp_RecipeStock = task_PopUp_RecipeStock.Template,
            m_prefab_keluDialog_2DCom = task_keluDialog_2DCom.Template,
            m_spriteRestaurantButton = Pictures.Shadowed("fork_and_knife_with_plate", 64),
            m_spriteLetsGo = Pictures.Shadowed("backhand_index_pointing_up", 64),
        });
        AddBoard(evaluation);
        AddMedal(evaluation);
        AddDifficultyNews(evaluation);
        evaluation.RewardPlace = Place(root, "Rewards", Flat(VEC_POS_COIN_RESULT),
            keluGameInfo.CHK_MENU_MODE_DOUJYOU() ? DojoRewardCenter : NewsCenter, 0.6f);
        evaluation.BonusPlace = Place(root, "Bonus", Flat(VEC_POS_COIN), BonusCenter, 0.62f);
        AddDojo(evaluation);
        return root;
    }

    /// <summary>A parent in which what stands at <paramref name="inner"/> appears at <paramref name="outer"/>.</summary>
    static SceneObject Place(SceneObject parent, string name, Vector2 inner, Vector2 outer, float scale, float z = 0) =>
        parent.AddChild(name, (outer - inner * scale).WithZ(z)).Scaled(scale, scale, 1);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    static void AddBoard(Menu_RecipeResult_Hyouka2 evaluation)
    {
        const float PlateWidth = 380;
        var board = evaluation.m_objBoard = evaluation.Object.AddChild("Board", BoardCenter.WithZ(BoardZ)).Hidden();
        var face = FacingCamera.Group(board, "Face");
        Ui.Image(face, UiSprites.Board(BoardWidth, BoardHeight));
        var top = new Vector2(0, BoardHeight / 2 + 6);
        evaluation.m_objBoardRecipe = Ui.Image(face, UiSprites.Band(PlateWidth, 56, Slabs.Title), y: top.Y).Object;
        evaluation.PairPlate = Ui.Image(face, UiSprites.Band(PlateWidth, 72, Slabs.Title), y: top.Y + 2).Object;
        evaluation.m_compFontText_RecipeName = FontTextTemplates.Build(
            Place(face, "Name", Flat(VEC_POS_RECIPENAME_01), top, 1, z: -1), size: 34, width: PlateWidth - 44, height: 70);
        evaluation.DifficultyPlace = Place(face, "Difficulty", Flat(VEC_POS_DIFF), top + new Vector2(-238, -2), 0.5f, z: -6);
        evaluation.StepsPlace = Place(evaluation.Object, "Steps", StripMiddle, BoardCenter, 0.64f);
    }

    static void AddMedal(Menu_RecipeResult_Hyouka2 evaluation)
    {
        var root = evaluation.Object.AddChild("Medal", MedalCenter.WithZ(0));
        var rays = Ui.Image(root.AddChild("Glow", new(0, 0, MedalZ - 20)), UiSprites.Rays(400), name: "Rays");
        rays.Object.Hidden().Animate(Clip.Loop("Turn", 24).Computed((pose, share) => pose.Turn("", 0, 0, 360 * share)));
        var hanging = root.AddChild("Hanging");
        var rosette = Ui.Image(FacingCamera.Group(hanging, "Face", z: MedalZ), ResultSprites.Rosette(null));
        rosette.Object.Popping().Hidden();
        evaluation.ScorePlace = Place(hanging, "Score", Flat(VEC_POS_NUMBER), new(0, -20), 0.6f);
        evaluation.RankPlace = Place(root, "Rank", StarsMiddle, new(0, 146), 0.86f);
        evaluation.Medal = root.Add(new RecipeMedal
        {
            Rosette = rosette,
            Rays = rays,
            Confetti = root.AddChild("Confetti", new(0, 0, -40)).Hidden().Add(Particles.Confetti(count: 60, height: 260)),
            Animator = root.Animate(
                Clip.Once(RecipeMedal.Doze),
                Clip.Once(RecipeMedal.Flip, 0.7f)
                    .Stretch("Hanging", Vector3.One, (RecipeMedal.EdgeOnSeconds, new(0, 1.3f, 1)), (0.22f, new(1.45f, 1.35f, 1)),
                        (0.4f, new(0.92f, 0.92f, 1)), (0.55f, new(1.06f, 1.06f, 1)), Vector3.One)
                    .TurnZ("Hanging", 0, -14, 10, -6, 0),
                Clip.Loop(RecipeMedal.Swing, 2.6f).TurnZ("Hanging", 0, 5, 0, -5, 0)),
        });
    }

    static void AddDifficultyNews(Menu_RecipeResult_Hyouka2 evaluation)
    {
        var news = Sign(Place(evaluation.Object, "News", Vector2.Zero, NewsCenter, 0.74f),
            "HardOpen", UiSprites.Board(420, 170));
        Ui.Picture(news, "key", 120, x: -180, y: 62, turn: 12);
        Ui.Picture(news, "party_popper", 104, x: 186, y: 66);
        evaluation.m_compHardOpen_Mess =
            FontTextTemplates.Build(Ui.Group(news, "Message", z: -1), size: 50, width: 340, height: 140);
        evaluation.m_objHardOpen = news.Parent!;
        evaluation.m_objNewHardClear_BD = Sign(evaluation.Object, "HardClearSeal", ResultSprites.Seal).Parent!;
        evaluation.m_objNewHardClear = Sign(evaluation.Object, "HardClear", ResultSprites.Crown).Parent!;
    }

    /// <summary>The face of a hidden sign.</summary>
    static SceneObject Sign(SceneObject parent, string name, Sprite picture) =>
        Ui.Image(FacingCamera.Group(parent.AddChild(name).Hidden(), "Face"), picture).Object.Parent!;

    static void AddDojo(Menu_RecipeResult_Hyouka2 evaluation)
    {
        SlabColors[] colors = [Slabs.Over, Slabs.Fair, Slabs.Good, Slabs.Low, Slabs.Violet];
        string[] bravo = keluMgNameText.Shared("Bravo").Split('|', colors.Length);
        evaluation.m_prefab_TitleBoard = SceneObject.Template(() =>
        {
            // The ceremony stretches the board; this undoes it, so that its corners stay round.
            var root = Ui.Group(null, "TitleBoard");
            Ui.Image(root, UiSprites.Board(560, 124), x: 14, y: 15).Object.Scaled(1 / 0.84f, 0.5f, 1);
            return root;
        });
        evaluation.m_prefab_Doujyou_Board = SceneObject.Template(() => Ui.Image(null, UiSprites.Board(560, 76)).Object);
        evaluation.m_prefab_FontText = FontTextTemplates.Boxed(740, 90, size: 42);
        evaluation.m_prefab_Trophy = SceneObject.Template(Trophy);
        evaluation.m_spriteDoujyou_TextResult =
            ResultSprites.Lettering(keluTextTable.Get(eKELU_TEXT.RMN_KELUDOJO), Slabs.Over, 48, 360);
        evaluation.m_spriteDoujyou_TextCongratulation =
            ResultSprites.Lettering(keluTextTable.Get(eKELU_TEXT.RQEST_CONGRATULATIONS), Slabs.Fair, 48, 440);
        evaluation.m_spriteDoujyou_TextKaiden_List =
            [.. bravo.Zip(colors, (piece, color) => ResultSprites.Lettering(piece, color, 84, 550f / bravo.Length))];
    }

    static SceneObject Trophy()
    {
        const string Twirl = "Twirl";
        var root = new SceneObject("Trophy").AsMover();
        root.Part("Cup", Materials.Steel, () => Shape.Lathe(24,
                (0, 0, 0, Palette.Cocoa), (8, 0, 0.6f), (8, 4, 0.6f), (6, 4.1f, 0, Palette.Brass), (1.6f, 7, 2), (1.6f, 12, 1),
                    (10, 15, 7),
                (11, 30, 0.5f), (9.8f, 30, 0.5f), (8.5f, 18, 5, Palette.Yolk), (0, 16))
            .Add(Shape.Sweep([new(10, 27, 0), new(15.5f, 27, 0), new(15, 20, 0), new(8, 17, 0)], 1.1f).Paint(Palette.Brass)
                .AndMirrored())
            .Add(Shape.Extrude(Outline.Star(5, 4.6f, 2.3f, 0.5f), 1.6f).Turn(-90, 0, 0).Move(0, 23, 10.2f).Paint(Palette.Cherry))
            .Move(0, -15, 0));
        root.Animate(Clip.Loop(Twirl, 3).TurnY("Cup", 0, 24, 0, -24, 0));
        return func_SaveAnimID.AddComp(root, [Twirl]).Object;
    }

    static SceneObject Curtain()
    {
        var root = new SceneObject("Curtain") { Layer = (int)eL_2D_LAST };
        // Behind the quilt, which opens before it.
        Ui.Image(FacingCamera.Group(root.AddChild(CurtainCloth), "Face", z: -3), ResultSprites.Curtain);
        var face = FacingCamera.Group(root, "Face", z: -2);
        Ui.Image(face, ResultSprites.Spotlight, y: -20);
        Ui.Image(face, ResultSprites.Salver, y: -118);
        Ui.Image(face, ResultSprites.Cloche, y: -100, name: "Cloche");
        root.Animate(Clip.Loop("Rattle", 0.5f).TurnZ("Cloche", 0, 4, -4, 3, 0, 0).MoveY("Cloche", 0, 14, 12, 9, 0, 0));
        return root;
    }

    static SceneObject StepStar()
    {
        var root = new SceneObject("Star") { Layer = (int)eL_2D_LAST };
        Ui.Image(root, UiSprites.Star(StepStarSize), y: -10);
        return root;
    }

    static SceneObject Digits() => Ui.Group(null, "Score").Add(new task_Number
    {
        m_resNumbers = [.. "0123456789".Select(digit => Painter.Sprite(
            $"Score{digit}", 120, 140, p => p.Text($"{digit}", TextStyles.Shout(Slabs.Over, 88))))],
    }).Object;
}
