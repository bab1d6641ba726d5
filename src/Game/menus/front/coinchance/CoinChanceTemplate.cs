namespace Kelu.Game;

/// <summary>Builds the board of the weekend's coin rain, for the title and the recipe book.</summary>
static class CoinChanceTemplate
{
    const float Width = 700, Height = 440;

    static Sprite Ground => Painter.Sprite("CoinChanceGround", Width, Height, p =>
    {
        var inside = Figure.Box(Width - 18, Height - 18, 26);
        p.Fill(inside, (Palette.Sky.Lighter(0.55f), Palette.Butter.Lighter(0.6f))).Inside(inside, () =>
        {
            for (var degrees = -6; degrees < 354; degrees += 24)
            {
                p.Fill(Figure.Pie(Width, degrees, 12).At(0, -20), Color.White.WithAlpha(0.3f));
            }

            foreach (int side in (int[])[-1, 1])
            {
                p.Picture("cloud", 150, side * 270, 150).Picture("money_bag", 120, side * 272, -150, side * 8, shadow: true)
                    .Coin(58, side * 270, -164, side * 8).Coin(58, side * 204, -178);
            }
        });
    }, pixelsPerUnit: 1.5f);

    // Its art lies to the left of its middle, which leaves the coin counter free.
    static Sprite Heap => Painter.Sprite("CoinHeap", 300, 140, p =>
        p.Coin(62, -106, 8, 12).Coin(62, -72, -10, -10));

    static Sprite Mascot => Painter.Sprite("CoinMascot", 240, 160, p => p.Picture("hatching_chick", 110, 56, 0, shadow: true));

    static Sprite CatchMark => Painter.Sprite("CoinCaught", 120, 90, p => p.Text("+1", TextStyles.Shout(Slabs.Good, 52)));

    public static SceneObject Build()
    {
        var root = Ui.Group(null, "CoinChance");
        var board = Ui.Group(root, "CoinBoard", z: -1);
        Ui.Image(board, UiSprites.Board(Width, Height));
        Ui.Image(board, Ground);
        Ui.Image(board, UiSprites.Band(480), y: Height / 2, name: "title");
        var invitation = Texts.On(board, "", Slabs.Secondary, 40, y: 104, width: 400, height: 110);
        var hint = FacingCamera.Group(invitation.Object, "Hint");
        Ui.Image(hint, Symbols.Coin(96), y: -104);
        Ui.Picture(hint, "backhand_index_pointing_up", 84, 46, -150, turn: 25);
        return root.Add(new Menu_GetCoinBonusChance
        {
            m_compFont_Mess = invitation,
            m_objMain = board.Hidden(),
            m_prefabBlackBoard = keluFunc_Menu.ReadKelu_WhiteBoard(),
            m_prefabCoundDown = SceneObject.Template(BoardTemplates.CountDown),
            m_prefabAreaKiraData = FrontEffects.AreaSparkleTemplate,
            m_prefab_KeluCoin = task_DispCoin.Template,
            m_prefab_FontText = SceneObject.Template(() => Texts.On(null, "", Slabs.Title, 29, width: 420).Object),
            m_prefabButtonStart = Button("StartRain"),
            m_prefabButtonGet = Button("Collect"),
            m_spriteCoin = Symbols.Coin(72),
            m_spriteGetCoin = Heap,
            m_spriteCoinChan = Mascot,
            m_spriteGet = CatchMark,
            F_COINCHAN_YURAYURA_PARA_ROT_Z_END = -5,
        }).Object;
    }

    static SceneObject Button(string name) => Buttons.Template(() => Buttons.Pill(null, name, "", width: 250, height: 70));
}
