using static Kelu.Game.qzAnchor.Side;

namespace Kelu.Game;

/// <summary>
/// Builds the result screen. The picture of the dish lies under it; Kelu stands aside, so that the dish can be seen.
/// </summary>
sealed class ResultScene : IContent
{
    /// <summary>Over the picture of the dish and the dojo's doors, under the stars and the buttons.</summary>
    const float KeluDepth = 15;

    /// <summary>An advert's board may stand at the right.</summary>
    public static bool HasAdvert => SDKManager.isGetCustomerSwitch && keluGameInfo.IsAbleToShow(eAdType.PICTURE);

    public void Register(Catalogue catalogue) => catalogue.Scene(_MenuSystem.SceneOf(MENUCHOICE_MODE.MGRESULT), Build);

    static void Build()
    {
        bool isDojo = keluGameInfo.CHK_MENU_MODE_DOUJYOU();
        bool isChallenge = keluGameInfo.CHK_MENU_MODE_CHALLENGE();
        var kind = isChallenge
            ? keluChallenge_Tbl.GetSelectKind(keluGameInfo.MG_GET_GAMENUM()) : CHALLENGE_SELECT_KIND.NORMAL;
        bool isScoreGame = kind != CHALLENGE_SELECT_KIND.NORMAL;
        // An advert's board would cover her at the side.
        bool hasAdvert = HasAdvert;
        if (isDojo) Characters.KeluInFront(KeluDepth, viewHeight: 130, height: 62, screenX: 0);
        // She stands over a button; in a challenge her place is lower, and the camera goes with her.
        else Characters.KeluAtTheSide(KeluDepth, viewHeight: 205, height: isChallenge ? 40 : 72, fromEdge: 132, hasAdvert);
        if (!qzScreenShot.IsRenderScreenOBJ())
            Ui.Backdrop(FacingCamera.Group(null, "Ground", eSYS_LAYER_DEF.eL_2D_BEFORE), BackdropPattern.Gingham, Palette.Coral)
                .Object.At(Vector3.Zero);

        if (isScoreGame) ResultArt.Arch(hasAdvert);
        var root = LastLayer.Group("MG_MiniGameResult");
        var result = root.Add(new MG_MiniGameResult
        {
            m_compAnchor_TopRight = Anchor(TopRight),
            m_compAnchor_TopRight_Relative = Anchor(TopRight),
            m_compAnchor_TopLeft = Anchor(TopLeft),
            // Level with Next, in the corner that every game keeps clear of food. In the dojo the gong stands there.
            RetryPlace = isDojo ? RetryAt(BottomRight, 116) : RetryAt(BottomLeft, -116),
            m_compButtonNext = NextButton(Anchor(BottomRight).Object),
            // The ribbon of a score game stands beside the score, where the clock and the combo were, and covers nobody. Elsewhere the
            // picture of a recording needs the upper right corner, and a new record its score, which stands on top of the game.
            Podium = isScoreGame
                ? root.AddChild("Podium", kind == CHALLENGE_SELECT_KIND.SEASON ? new(240, 345, 0) : new(286, 418, 0))
                    .Scaled(0.56f, 0.56f, 1)
                : root.AddChild("Podium", new(task_Everyplay.IsEveryplayShow() ? 110 : 0, isChallenge ? 385 : 445, 0)),
            Stand = isDojo ? null : ResultArt.Stand(Anchor(hasAdvert ? BottomLeft : BottomRight).Object, hasAdvert),
            rect = AdvertArea.Reserve(root, 260, 88, new(288, -264, 0)),
            m_prefab_FontText = FontTextTemplates.Boxed(380),
            m_prefab_ResultStar = task_ResultStar.Template,
            m_prefab_PTAreaKira = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira)!,
            m_prefab_FoodnGetAnim = task_FoodonGetAnim.Template,
            m_prefab_ButtonExit =
                Buttons.Template(() => Buttons.Round(null, Symbol.Back, diameter: 48, colors: Slabs.Violet, name: "Exit")),
            m_prefab_Everyplay = task_Everyplay.Template,
            m_prefab_EveryplayRecMark = task_EveryplayRecMark.TemplateAtTheLeft,
            m_prefab_ButtonEveryplay_Show = Buttons.Template(() => Buttons.Round(null, Symbol.Play, name: "Replay")),
            m_prefabButtonYes = Buttons.Template(ResultArt.OfferButton),
            m_prefab_Dora = SceneObject.Template(ResultArt.Gong),
            m_prefab_ToolBachi = SceneObject.Template(ResultArt.GongStick),
        });
        AddSprites(result);

        SceneObject RetryAt(qzAnchor.Side corner, float x)
        {
            // An advert takes the place below it.
            float y = corner == BottomLeft && ADManager.IsAdReady(VideoData.Native) ? 222 : 139;
            return Anchor(corner).Object.AddChild("RetryPlace", new(x, y, defineApl.Z_KELU_BUTTON - 1));
        }

        qzAnchor Anchor(qzAnchor.Side side) => LastLayer.Corner(side, root).Get<qzAnchor>()!;
    }

    static void AddSprites(MG_MiniGameResult result)
    {
        result.m_spriteCoin = UiSprites.Board(220, 244);
        result.m_spriteRetry = Symbols.Sticker(Symbol.Retry, 54, Slabs.Violet);
        result.m_spriteGetCoin = Pictures.Shadowed("wrapped_gift", 84);
        result.m_spriteCoinChan = Symbols.Coin(64);
        result.m_spriteChirashi = Pictures.Shadowed("television", 76);
        result.m_spriteFoodon = Pictures.Shadowed("basket", 72);
        result.m_spriteBonusIcon = Pictures.Shadowed("sports_medal", 130);
        result.m_spriteNewRecord = ResultArt.NewRecord(WordsForRecord());
        result.m_spriteDoujyouMoji_Array =
        [
            null, ResultArt.Verdict(keluMgNameText.Shared("Passed"), Slabs.Primary),
            ResultArt.Verdict(keluMgNameText.Shared("NotPassed"), Slabs.Low),
        ];
    }

    static string WordsForRecord() =>
        keluGameInfo.getGameInfo().IsFirstChallengeScore ? keluMgNameText.Shared("FirstScore")
        : keluGameInfo.GET_CHALLENGE_HIGH_SCORE_ON() ? keluTextTable.Get(eKELU_TEXT.CHA_UDEDAMESHI_NEW_REC_POINT)
        : keluTextTable.Get(eKELU_TEXT.CHA_HIGH_SCORE);

    // The screen puts the button close to the corner; its face reaches inwards from there.
    static task_SpriteButton NextButton(SceneObject corner)
    {
        var button =
            Buttons.Pill(corner, "Next", keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.NEXT), width: 184, height: 68);
        button.m_objSprite.At(66, 12, 0);
        button.SetButtonAction_Small();
        button.SetButtonAnimAction();
        return button;
    }
}
