namespace Kelu.Game;

/// <summary>Builds the introduction: the two cooks in front of a laid table, and their balloon below them.</summary>
sealed class FirstPlayScene : IContent
{
    const float KeluScale = 0.6f, BromScale = 0.52f;
    const float BalloonWidth = 760, BalloonHeight = 150;

    static readonly Vector3 StagePlace = new(0, 14, 130);

    public void Register(Catalogue catalogue) => catalogue.Scene("Menu_FirstPlayAnim", Build);

    static void Build()
    {
        var stage = FrontStage.Room(StagePlace + new Vector3(0, 11, 0), distance: 305);
        FrontStage.LayTable(stage);
        var floor = stage.AddChild("Floor", StagePlace);
        AddStool(floor, MENU_FirstPlayAnim.POS_KELU, Palette.Mint);
        AddStool(floor, MENU_FirstPlayAnim.POS_BROM, Palette.Sky);

        var root = Ui.Group(null, "FirstPlay");
        var balloon =
            Ui.Image(root, UiSprites.Bubble(BalloonWidth, BalloonHeight, new(40, 100)), y: -218, name: "Balloon").Object;
        root.Add(new MENU_FirstPlayAnim
        {
            p_KeluTask = FrontStage.Kelu(floor, MENU_FirstPlayAnim.POS_KELU, KeluScale, MENU_FirstPlayAnim.KELU_ROT_RY),
            p_BromTask = FrontStage.Brom(floor, MENU_FirstPlayAnim.POS_BROM, BromScale, MENU_FirstPlayAnim.BROM_ROT_RY),
            p_FukidasiObj = balloon,
            p_FontTask = [Speech(balloon, "Kelu", Slabs.Title), Speech(balloon, "Brom", Slabs.Violet)],
            p_ButtonPosObj = Ui.Group(balloon, "ButtonPlace", BalloonWidth / 2 - 62, -4, -2),
            p_TopRight = FrontStage.Corner(root, qzAnchor.Side.TopRight),
            p_KiraObj = FrontEffects.AreaSparkle(root),
            p_ButtonData = Buttons.Template(NextButton),
            p_SkipButtonData =
                Buttons.Template(() => Buttons.Pill(null, "Skip", keluMgNameText.Shared("Skip"), width: 112, height: 48,
                    colors: Slabs.Secondary)),
        });
    }

    /// <summary>Whoever listens stands on one of these; without it they would hang in the air.</summary>
    static void AddStool(SceneObject floor, Vector3 top, Color cushion) => floor
        .Part($"Stool{top.X}", Materials.Clay, () => Shape.Lathe(32,
            (0, -50, 0, Palette.Wood), (6, -50, 0), (6, -7.2f, 0, Palette.Wood), (8, -7, 0, cushion), (20, -7, 3),
            (20, 0, 3), (0, 0)))
        .WithoutShadow().At(top);

    /// <summary>The speaker's name tag belongs to the text, and so comes and goes with it.</summary>
    static qzFontText Speech(SceneObject balloon, string speaker, SlabColors colors)
    {
        var text = Texts.Body(balloon, "", 30, x: -44, y: -4, width: BalloonWidth - 160, height: BalloonHeight - 40);
        var tag = Ui.Image(
            FacingCamera.Group(text.Object, "NameTag"), UiSprites.Band(130, 42, colors), -240, BalloonHeight / 2 + 10, 3);
        Ui.Label(tag.Object, keluMgNameText.Shared(speaker), TextStyles.On(colors, 24));
        return text;
    }

    /// <summary>A tap anywhere on the balloon counts as one on its arrow.</summary>
    static task_SpriteButton NextButton()
    {
        var next = Buttons.Round(null, Symbol.Next, diameter: 78, colors: Slabs.Primary);
        next.SetButtonAction_Small();
        next.SetButtonAnimAction();
        next.Object.Add(new FlatBoxCollider { Size = new(BalloonWidth, BalloonHeight), Offset = new(62 - BalloonWidth / 2, 0) });
        return next;
    }
}
