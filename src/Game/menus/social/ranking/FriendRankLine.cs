/*
 * Builds one row of the ranking and fills it later. The constructor draws the row's ground and
 * medal straight on the board, where they show even for a free place, and puts the rest in a
 * hidden group that Show turns on with a friend's data. The ranking polls Invitation and reads Id
 * to learn whom to invite.
 */
using static Kelu.Game.FONTTEXT_COLOR;

namespace Kelu.Game;

/// <summary>One place in the friends' ranking: a medal, a face, a name and a score.</summary>
sealed class FriendRankLine
{
    public const float RankX = -234;

    const int MostLetters = 8;
    const float Width = 520, Height = 48, Step = 52, Top = 63, FaceX = -178, INVITEPLAY_BUTTON_DIS = 52;

    static readonly Vector3 INVITEPLAY_BUTTON_POS = new(140, 65, -12);

    readonly SceneObject _content;
    readonly FriendFace _face;
    readonly qzFontText _name, _score;

    /// <param name="place">From 0. The ranking writes the last one itself, as it is not always the fourth.</param>
    public FriendRankLine(SceneObject board, int place)
    {
        // Rows go down from the top: places 0 to 3 give y = 63, 11, -41 and -93. The ranking
        // writes its own number at -93, so that must move with these.
        float y = Top - Step * place;
        Ui.Image(board, UiSprites.Well(Width, Height, corner: 18), y: y);
        if (place < 3) Ui.Image(board, Symbols.Medal(place + 1, 40), RankX, y);
        _content = Ui.Group(board, $"Place{place + 1}").Hidden();
        _face = FriendFace.Build(_content, 42, FaceX, y);
        _name = FontTextTemplates.Build(_content, "", BLUE_WHITE, -140, y, 26, 230);
        _name.SetTextAnchorEx(TextAnchor.MiddleLeft);
        _score = FontTextTemplates.Build(_content, "", BLUE_WHITE, 250, y, 30, 160);
        _score.SetTextAnchorEx(TextAnchor.MiddleRight);
        Invitation = Buttons.Tile(_content, $"InviteToPlay{place}", 58, 34, colors: Slabs.Good, corner: 14).Ready();
        // The distance of 52 is the same as between the rows, so each button stays 2 above its
        // row's middle, as 65 against 63 for place 0. Change both together.
        Invitation.Object.At(INVITEPLAY_BUTTON_POS - new Vector3(0, INVITEPLAY_BUTTON_DIS * place, 0)).Active = false;
        Ui.Picture(Invitation.Content, "love_letter", 30);
        Invitation.SetButtonAnimAction(bRand: true);
        Invitation.SetButtonAction_Small();
    }

    public task_SpriteButton Invitation { get; }

    public string Id { get; private set; } = "";

    /// <param name="friend">Null if the network doesn't tell who that is.</param>
    public void Show(qzFBRanking row, qzFriendData? friend, bool isMe)
    {
        Id = row.m_Id;
        _content.Active = true;
        _face.Show(friend?.m_PictureUrl);
        _name.SetText(friend?.ShortName(MostLetters));
        _name.SetColor(isMe ? RED_WHITE : BLUE_WHITE);
        _score.SetNumber(row.m_Score, "#,0");
        // Only a friend with a score of 0 can be invited; the player's own row never offers it,
        // even at 0.
        Invitation.Object.Active = row.m_Score == 0 && !isMe;
    }
}
