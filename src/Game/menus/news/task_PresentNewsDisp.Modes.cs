/*
 * Holds what the present board can announce and builds the board for it. The setters choose a mode
 * and its data, Announced turns them into a News, and Build lays that out with either a button
 * that leads on or a picture alone. Announced is worked out anew at each read, so the setters have
 * to come before it. Build leaves the buttons in _action and _close and returns the board's root
 * at zero size.
 */
using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using static Kelu.Game.eKELU_TEXT;
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Game;

// What can be announced, and what it looks like.
public sealed partial class task_PresentNewsDisp
{
    /// <summary>PRESSENT is shown unless something else is chosen.</summary>
    public enum eMODE_DEF
    {
        /// <summary>
        /// Names without a number go on from the one before: FBFREIEND is 4, CHALLENGE_COTEST 9 and
        /// MAX 13.
        /// </summary>
        NONE, PRESSENT, CHALLENGE_EVENT = 3, FBFREIEND, OTAMESHI = 6, FBLOGIN = 8, CHALLENGE_COTEST, RESTAURANT = 12, MAX,
    }

    const float Width = 660, Height = 380, PictureOnButton = 126, PictureAlone = 190;

    static readonly Vector2 ActionSize = new(250, 172);
    /// <summary>
    /// ActionPlace serves the button as well as the picture that stands in its stead.
    /// </summary>
    static readonly Vector3 ActionPlace = new(0, -66, -2), IconPlace = new(-222, -66, -2), HandPlace = new(158, -116, -4);

    /// <summary>From Halloween on.</summary>
    static readonly (eKELU_TEXT Title, eKELU_TEXT Message, Board_Common.BOARD_COL_DEF Colors)[]
        m_tblPressentNewDisp_ChallengeArray =
    [
        (TTL_HALLOWEEN, PRE_HALLOWEEN_CHALLENGE, KOKUCHI_HALLOWEEN),
        (MERRY_CHRISTMAS, PRE_CHRISTMAS_CHALLENGE, KOKUCHI_CHRISTMAS),
        (TTL_HAPPY_NEW_YEAR, PRE_NEW_YEAR_CHALLENGE, KOKUCHI_NEWYEAR),
        (TTL_HAPPY_VALENTINE, PRE_VALENTINE_CHALLENGE, KOKUCHI_VALENTINE),
        (TTL_SPRING_COME, PRE_SPRING_CHALLENGE, KOKUCHI_SPRING),
        (TTL_MOTHERS_DAY, PRE_MOTHERS_DAY_CHALLENGE, KOKUCHI_MOTHERS_DAY),
        (TTL_FATHERS_DAY, PRE_FATHERS_DAY_CHALLENGE, KOKUCHI_FATHERS_DAY),
        (TTL_SUMMER_FES, PRE_SUMMER_FES_CHALLENGE, KOKUCHI_SUMMER_FESTIVAL),
    ];

    /// <summary>
    /// Starts as NONE, which falls to the last case of Announced and gives the present.
    /// </summary>
    eMODE_DEF m_eMode;
    /// <summary>
    /// Read only for CHALLENGE_EVENT. The table is indexed by the season's value less one, so 3
    /// takes row 2, the new year's. A value past the last row gives no News, while Season.NONE
    /// gives the present.
    /// </summary>
    Season m_eEventSeason;
    /// <summary>
    /// Set along with the sprite by the two challenge setters; AddCategory looks up the icon by it.
    /// </summary>
    GAME_NO_DEF m_eChalleangeContestMGNo;
    /// <summary>
    /// If null, a challenge shows the gift instead.
    /// </summary>
    Sprite? m_spriteChalleangeContest;
    /// <summary>
    /// Matters only in RESTAURANT mode, whose board otherwise has a picture and no button.
    /// </summary>
    bool m_bRestaurantJumpOn;

    /// <summary>Null for a season that has no game.</summary>
    News? Announced => m_eMode switch
    {
        eMODE_DEF.FBFREIEND => new(FB_INVITE_FRIENDS, FB_INVITE_KOKUCHI, KOKUCHI_FB_FRIEND, Friends),
        eMODE_DEF.FBLOGIN => new(English(keluText_EnglishTbl.eTEXT.FB_LOGIN), FB_GET_ITEM, KOKUCHI_FB_FRIEND,
            Gift) { Caption = English(keluText_EnglishTbl.eTEXT.FBLOGIN) },
        eMODE_DEF.OTAMESHI =>
            new(OTM_MIDASHI, OTM_KOKUCHI, PANEL_OTAMESHI, CoveredDishes.Picture(PictureAlone)) { LeadsOn = false },
        eMODE_DEF.RESTAURANT => new(REST_TIT_RESTAURANT, REST_TUTO_09, KOKUCHI_RESTAURANT, RestaurantSigns.Open)
            { LeadsOn = m_bRestaurantJumpOn },
        eMODE_DEF.CHALLENGE_COTEST => Challenge(CHA_WEEKLY_CONTEST, TMN_CHALLENGE_RANKING, PANEL_CHALLENGE_CONTEST),
        eMODE_DEF.CHALLENGE_EVENT when m_eEventSeason != Season.NONE =>
            m_tblPressentNewDisp_ChallengeArray.ElementAtOrDefault((int)m_eEventSeason - 1) is { Colors: not NONE } row
                ? Challenge(row.Title, row.Message, row.Colors) : null,
        _ => new(TTL_GIFT_FOR_YOU, PRE_SETSUMEI, PANEL_BROMPRESENT, Gift),
    };

    public void SetMode_FBFriend() => m_eMode = eMODE_DEF.FBFREIEND;

    public void SetMode_FBLogin() => m_eMode = eMODE_DEF.FBLOGIN;

    public void SetMode_Otameshi() => m_eMode = eMODE_DEF.OTAMESHI;

    /// <summary>Lets the restaurant's board lead there.</summary>
    public void SetMode_RestaurantJumpOn() => m_bRestaurantJumpOn = true;

    /// <summary>For all but the challenges, which need to know their game.</summary>
    public void SetMode(eMODE_DEF eMode)
    {
        // Both bounds are themselves refused. A refused mode is reported, and the one chosen
        // before stays.
        if (eMode is eMODE_DEF.CHALLENGE_COTEST or <= eMODE_DEF.NONE or >= eMODE_DEF.MAX)
            qzDebug.Error($"task_PresentNewsDisp : SetMode() can't choose {eMode}.");
        else m_eMode = eMode;
    }

    public void SetMode_ChallegeContest(GAME_NO_DEF eGameNo, Sprite? sprite) =>
        (m_eMode, m_eChalleangeContestMGNo, m_spriteChalleangeContest) = (eMODE_DEF.CHALLENGE_COTEST, eGameNo, sprite);

    public void SetChallengeEvent(Season eSeason, GAME_NO_DEF eGameNo, Sprite? sprite)
    {
        // Stores the game and the sprite, but also sets the contest's mode, so the event's mode
        // has to be set after it.
        SetMode_ChallegeContest(eGameNo, sprite);
        (m_eMode, m_eEventSeason) = (eMODE_DEF.CHALLENGE_EVENT, eSeason);
    }

    static string English(keluText_EnglishTbl.eTEXT text) => keluText_EnglishTbl.GetTextName(text);

    static Sprite Gift => Pictures.Shadowed("wrapped_gift", PictureOnButton);

    /// <summary>
    /// Painted at the height of a button's picture, so FitInto leaves it at scale 1 there.
    /// </summary>
    internal static Sprite Friends => Painter.Sprite("Friends", 190, PictureOnButton, static p => p
        .At(42, -4, () => Portraits.PaintBrom(p, 84, EyeLook.Bright, MouthLook.Smile), turn: -8)
        .At(-42, -4, () => Portraits.PaintKelu(p, 96, EyeLook.Bright, MouthLook.Happy), turn: 8));

    /// <summary>
    /// Scales by height alone and lets the width follow: a sprite 252 high fitted to 126 is halved.
    /// A wide picture thus stays wide.
    /// </summary>
    static void FitInto(SceneObject picture, Sprite sprite, float height) =>
        picture.LocalScale = new Vector3(height / sprite.Size.Y).WithZ(1);

    News Challenge(eKELU_TEXT title, eKELU_TEXT message, Board_Common.BOARD_COL_DEF colors) =>
        new(title, message, colors, m_spriteChalleangeContest ?? Gift) { IsChallenge = true };

    SceneObject Build(News news)
    {
        var main = Ui.Group(Object, "Main", z: -1);
        var board = Boards.Tinted(main, Width, Height);
        var title = FontTextTemplates.Build(board, news.Title.Text, y: Height / 2, size: 30,
            width: Width * Boards.BandShare - 40);
        var message = FontTextTemplates.Build(board, news.Message.Text, y: 92, size: 29, width: Width - 90, height: 90);
        // Colours the board and both texts together, so the texts have to exist by now.
        Board_Common.SetBoardColor(board, title, message, news.Colors);

        // Only a board that leads on sets _action.
        if (news.LeadsOn) _action = AddAction(board, news);
        else AddPicture(board, news.Picture);
        if (news.IsChallenge) AddCategory(board);
        // The row belongs to main and lies below the board: its plates, 110 high, reach from -230
        // to -340, and the board ends at -190.
        if (m_eMode == eMODE_DEF.FBLOGIN) LogInRewards.Show(main, y: -285);

        _close = Buttons.Close(board, Width / 2 - 12, Height / 2 - 12).Shown();
        _close.SetTouch_FreeArea(true);
        // Width and height start at zero, so the board can't be seen until its scale is raised.
        // Its children keep the places given above.
        main.LocalScale = Vector3.UnitZ;
        return main;
    }

    static task_SpriteButton AddAction(SceneObject board, News news)
    {
        var action = Buttons.Tile(board, "OK", ActionSize.X, ActionSize.Y, colors: Slabs.Primary, corner: 40)
            .Captioned(news.Caption, y: -56, size: 30, on: Slabs.Primary).Shown();
        action.Object.At(ActionPlace);
        // The picture sits above the middle and the caption below it, which keeps them apart on
        // the 172 high button.
        FitInto(Ui.Image(action.Content, news.Picture, y: 22).Object, news.Picture, PictureOnButton);
        action.SetButtonAnimAction();
        // The hand belongs to the board, not to the button, whose right edge is at 125; the hand
        // is centred at 158, beside it.
        var hand = Ui.Image(board, Pictures.Shadowed("backhand_index_pointing_up", 64), turn: 40).Object.At(HandPlace);
        task_CellFade.EntryTask_DefInOut(hand, useBase: true);
        return action;
    }

    static void AddPicture(SceneObject board, Sprite sprite)
    {
        var picture = Ui.Image(board, sprite).Object.At(ActionPlace);
        FitInto(picture, sprite, PictureAlone);
        task_ModelEffect_Yureru.EntryRand(picture, eMODELEFFECT_MODE_DEF.ROT_Z, 40, 10);
    }

    /// <summary>The attraction of the game house in which the game is played.</summary>
    void AddCategory(SceneObject board)
    {
        // The game leads to its table entry, that to a kind, and the kind to a picture. Without a
        // picture the icon is left out and the board stays complete.
        var kind = keluChallenge_Tbl.GetSelectKind(keluChallenge_Tbl.GetTblNo(m_eChalleangeContestMGNo));
        if (Data_GameHouseChallengeIcon.GetIconData(Data_GameHouseChallengeIcon.Template, kind) is not { } picture) return;
        var icon = Ui.Image(board, picture).Object.At(IconPlace);
        task_ModelEffect_Yureru.EntryRand(icon, eMODELEFFECT_MODE_DEF.ROT_Z, 30, 15);
    }

    /// <summary>What a board says, and shows on its button.</summary>
    sealed record News(Words Title, Words Message, Board_Common.BOARD_COL_DEF Colors, Sprite Picture)
    {
        /// <summary>
        /// Read only by AddAction, so it has no effect where LeadsOn is false.
        /// </summary>
        public Words Caption { get; init; } = BTN_SELECT;

        /// <summary>Without a button there is only a picture.</summary>
        public bool LeadsOn { get; init; } = true;

        /// <summary>
        /// Set by Challenge alone, and makes Build add the icon of the game's attraction.
        /// </summary>
        public bool IsChallenge { get; init; }
    }
}
