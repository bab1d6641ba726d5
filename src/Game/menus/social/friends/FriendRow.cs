/*
 * Draws one friend as a single button holding a box, a tick, a face and a name, and can be reused
 * for another friend. The constructor builds the pieces once and leaves the row inactive; Show
 * then fills or empties it. Mark sets tick, dimming and touch from flags that its caller works
 * out, so the row keeps no record of the choice itself.
 */
namespace Kelu.Game;

/// <summary>One line of a <see cref="FriendList"/>. All of it is one button.</summary>
sealed class FriendRow
{
    const int MostLetters = 16;
    const float BoxSize = 36, DoneAlpha = 0.2f;

    static readonly Color DoneTint = new(0.5f, 0.5f, 0.5f);

    readonly FriendFace _face;
    readonly qzFontText _name;
    readonly SceneObject _box, _tick;

    public FriendRow(SceneObject parent, int number, float width, float height, float y)
    {
        Button = Buttons.Tile(parent, $"Friend{number}", width, height, y: y, corner: 22).Shown();
        var content = Button.Content;
        _box = Ui.Image(content, UiSprites.Well(BoxSize, BoxSize, corner: 11), x: 34 - width / 2).Object;
        _tick = Ui.Image(_box, Symbols.Sticker(Symbol.Check, BoxSize + 4, Slabs.Good)).Object.Popping().Hidden();
        _face = FriendFace.Build(content, height - 12, x: 88 - width / 2);
        _name = Texts.On(content, "", Slabs.Secondary, 26, x: 128 - width / 2, width: width - 150);
        _name.SetTextAnchorEx(TextAnchor.MiddleLeft);
        _name.SetColor(FONTTEXT_COLOR.BLUE_WHITE);
        Button.Object.Active = false;
    }

    public task_SpriteButton Button { get; }

    public qzFriendData? Friend { get; private set; }

    /// <summary>Without a friend the line is gone.</summary>
    public void Show(qzFriendData? friend)
    {
        // An equal friend, or null on a row still empty, changes nothing, so name and picture are
        // not set again.
        if (friend == Friend) return;
        Friend = friend;
        Button.Object.Active = friend != null;
        _name.SetText(friend?.ShortName(MostLetters));
        _face.Show(friend?.m_PictureUrl);
    }

    /// <summary>Who is ticked can always be unticked. A friend who can't be ticked now has no box.</summary>
    public void Mark(bool isChosen, bool canChoose, bool isDone, bool hasTouch)
    {
        _name.SetAlpha(isDone ? DoneAlpha : 1);
        _face.Tint = isDone ? DoneTint : Color.White;
        _tick.Active = isChosen;
        // A ticked friend keeps the box even when canChoose is false, as at the limit, because the
        // tick hangs under the box and would vanish with it.
        _box.Active = isChosen || canChoose;
        Button.SetButtonTouchOn_Col(isChosen || canChoose);
        Button.SetButtonTouchOn(hasTouch && (isChosen || canChoose));
    }
}
