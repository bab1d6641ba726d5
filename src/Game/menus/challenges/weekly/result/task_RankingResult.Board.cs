/*
 * Builds the result board and the button that closes it. Build runs once from OnStarted and
 * creates all texts, but leaves the numbers empty and hides the ranks and the closing line, which
 * Present fills in and switches on one after another. What is laid out depends on the result: a
 * known country rank adds a second plate, and a medal moves the words on the world rank's plate
 * aside. OfferToGoOn is called at the very end, by Celebrate.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.FONTTEXT_COLOR;

namespace Kelu.Game;

// The board, with a place for each thing from the start.
sealed partial class task_RankingResult
{
    const float Width = 600, Height = 366, TopY = 142, IconSize = 120, MedalSize = 60;
    const float RankWidth = 262, RankHeight = 88, RankY = -64, RankX = 139;

    static readonly Vector3 MedalsPlace = new(-362, -4, 0), IconPlace = new(-200, 46, -2), OKPlace = new(0, -226, -3);

    SceneObject p_oWeeklyRankingBoard = null!;
    /// <summary>
    /// Kept because they change after Build: the numbers through ShowScore and ShowRanks, the
    /// closing line when Present reveals it.
    /// </summary>
    qzFontText m_txWeeklyScore = null!, m_txWeeklyRank = null!, m_txInclude = null!;

    /// <summary>Null if the rank in the player's country isn't known.</summary>
    qzFontText? m_txNationalRank;

    void Build()
    {
        int row = _result.Row;
        var colors = ResultColors.Of(keluChallenge_Tbl.GetColorKind(row));
        var board = Boards.Tinted(Ui.Group(Object, "Face", y: TopY - Height / 2), Width, Height);
        qzModel_Material.SetColor_AllRendersEx(board, Board_Common.BOARD_NAME_HEAD, Harmony.Face(colors.Head));
        qzModel_Material.SetColor_AllRendersEx(board, Board_Common.BOARD_NAME_BODY, Harmony.Wash(colors.Body));

        bool isShop = keluChallenge_Tbl.GetSelectKind(row) == CHALLENGE_SELECT_KIND.SHOP;
        AddText(Object, keluTextTable.Get(CHA_WEEKLY_CONTEST), colors.Title, new(0, TopY, -2), 1, Boards.BandShare * Width - 40);
        AddText(Object, keluChallenge_Tbl.GetMGName(row), colors.Include, new(50, 87, -4), 0.7f, 350);
        AddText(Object, keluTextTable.Get(isShop ? CHA_SALE_OF_SHOP : CHA_SCORE), PURPLE_WHITE2, new(50, 61, -4), 0.55f, 300);
        m_txWeeklyScore = AddText(Object, "", BLUE_WHITE, new(50, 24, -4), isShop ? 1.2f : 1.5f, 330);
        // Either a medal or coins are enough for the friendlier closing line.
        bool isGood = _result.Medal != CALLENGE_MEDAL_KIND.NONE || _result.Coins != eKELUCOIN.NONE;
        m_txInclude = AddText(Object, keluTextTable.Get(isGood ? CHA_GET_GOHOUBI : CHA_ZANNEN), colors.Include, new(0, -152, -1),
            0.8f, Width - 80, height: 60);
        m_txInclude.Object.Active = false;

        int variant = keluChallenge_Tbl.GetTblData(row).m_sGameParaNo;
        var icon = keluFunc_Menu.ReadKelu_MGIcon(keluChallenge_Tbl.GetEnumNo(row), variant);
        if (icon != null)
        {
            // Scales by height, so every icon becomes 120 high and keeps its proportions: one of
            // 240 is halved.
            var picture = Ui.Image(Object, icon).Object.At(IconPlace).Scaled(IconSize / icon.Size.Y);
            task_ModelEffect_Yureru.EntryRand(picture, eMODELEFFECT_MODE_DEF.ROT_Z);
        }

        p_oWeeklyRankingBoard = Ui.Group(Object, "Ranks");
        // A rank of 0 or less means that the country's rank isn't known; the world rank then
        // stands alone in the middle. Otherwise the plates, 262 wide at 139 to either side, leave
        // a gap of 16.
        bool knowsCountry = _result.CountryRank > 0;
        m_txWeeklyRank = AddRank(CHA_WORLD_RANK, knowsCountry ? RankX : 0);
        if (knowsCountry) m_txNationalRank = AddRank(CHA_NATIONAL_RANK, -RankX);
        p_oWeeklyRankingBoard.Active = false;
    }

    /// <summary>
    /// Returns only the text for the number, still empty; the caption needs no further change.
    /// </summary>
    qzFontText AddRank(eKELU_TEXT caption, float x)
    {
        var plate = Ui.Group(p_oWeeklyRankingBoard, $"{caption}", x, RankY);
        Ui.Image(plate, UiSprites.Well(RankWidth, RankHeight));
        // Beside a country rank, the medal lands 111 to the right of this plate's middle, so
        // caption and number give way by 30 to the left.
        float middle = caption == CHA_WORLD_RANK && _result.Medal != CALLENGE_MEDAL_KIND.NONE ? -MedalSize / 2 : 0;
        AddText(plate, keluTextTable.Get(caption), PURPLE_WHITE2, new(middle, 25, -1), 0.65f, 176);
        return AddText(plate, "", W_BLUE, new(middle, -12, -1), 1.15f, 130);
    }

    task_SpriteButton OfferToGoOn()
    {
        string caption = _result.Coins != eKELUCOIN.NONE
            ? keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.BONUS)
            : keluTextTable.Get(STO_TOJIRU);
        var button = Buttons.Pill(Object, "OK", caption, OKPlace.X, OKPlace.Y, width: 210, height: 58);
        // Buttons.Pill was given only x and y; this adds the depth, which brings the button before
        // the board.
        button.Object.LocalPosition = OKPlace;
        // Ties the button to the pop-up, whose CheckPushOK is what Celebrate waits for.
        task_PopUpCom.SetOKButton(Object, button);
        task_PopUpCom.SetButtonON(Object);
        button.SetEscKeyOn();
        button.SetButtonAnimIn();
        return button;
    }

    static qzFontText AddText(
        SceneObject parent, string? words, FONTTEXT_COLOR color, Vector3 place, float scale, float room, float height = 0)
    {
        // The text is scaled afterwards, so its box is divided by the scale first: a room of 350
        // at 0.7 gives a box of 500, which appears 350 wide again. A height of 0 stays 0, and
        // scale must not be 0.
        var text = FontTextTemplates.Build(parent, words, color, width: room / scale, height: height / scale);
        text.SetPosition(place);
        text.SetScale(new(scale, scale, 1));
        return text;
    }
}
