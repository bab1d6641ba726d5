/*
 * Shows twelve easing curves on cards, with four lively pictures beneath them. Page makes a card
 * for each entry of Shown, and CurveCard draws the curve and sends a berry along it. The pictures
 * pulse, spin, fade and fall; Drop keeps the last one going by calling itself when its chain of
 * moves ends.
 */
namespace Kelu.Art;

/// <summary>The gallery page of tweens: easing curves side by side, and the usual ways to make a picture lively.</summary>
sealed class TweenGallery : IContent
{
    const float CurveWidth = 110, CurveHeight = 80, Seconds = 1.4f;

    static readonly Ease[] Shown =
    [
        Ease.Linear, Ease.InSine, Ease.OutSine, Ease.InOutSine, Ease.OutCubic, Ease.OutCirc,
        Ease.InBack, Ease.OutBack, Ease.OutBounce, Ease.OutElastic, Ease.Spring, Ease.Punch,
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Tweens", Page);

    static void Page()
    {
        var page = GalleryPage.Flat("Tweens", Palette.TileTop);
        Ui.Backdrop(page, BackdropPattern.Dots, Palette.Rose.Lighter(0.4f));
        // Six cards make a row: card 7 lands at x (1 - 2.5) * 180 = -270 and y 160 - 196 = -36.
        for (int i = 0; i < Shown.Length; i++)
            CurveCard(Ui.Group(page, "Card", (i % 6 - 2.5f) * 180, 160 - i / 6 * 196), Shown[i]);

        var cake = Ui.Picture(page, "shortcake", 100, -330, -225).Object;
        Tween.ScaleTo(cake, new(X: 1.25f, Y: 1.25f), 0.4f, Ease.InOutSine).Looping(TweenLoop.PingPong);
        var star = Ui.Picture(page, "star", 100, -110, -225).Object;
        Tween.TurnBy(star, new(0, 0, -360), 2, Ease.InOutBack).Looping();
        var carrot = Ui.Picture(page, "carrot", 100, 110, -225).Object;
        Tween.FadeTo(carrot, 0.2f, 0.8f).After(0.5f).Looping(TweenLoop.PingPong);
        // The start height of -190 is also where Drop's rise ends, so rounds of 0.8 + 0.3 + 0.5
        // seconds follow each other without a jump.
        Drop(Ui.Picture(page, "tomato", 90, 330, -190).Object);
    }

    // A plain number, reported to a receiver.
    static void CurveCard(SceneObject card, Ease ease)
    {
        (float X, float Y) PointAt(float time) => ((time - 0.5f) * CurveWidth, (ease.At(time) - 0.5f) * CurveHeight + 4);

        Ui.Image(card, UiSprites.Card(166, 180));
        // PointAt puts the ease's 0 at height -36 and its 1 at 44. The sprite is 170 high, which
        // leaves room for curves that overshoot.
        var line = Figure.Line(4, [.. Enumerable.Range(0, 81).Select(i => PointAt(i / 80f))]);
        Ui.Image(card, Painter.Sprite($"Curve {ease}", 130, 170, p => p.Fill(line, Palette.Mint)));
        Ui.Label(card, ease.ToString(), y: -66, width: 150);
        var berry = Ui.Picture(card, "strawberry", 32).Object;
        // The tween is linear because PointAt applies the ease itself; with a second ease here the
        // berry would no longer move evenly from left to right.
        Tween.Value(berry, 0, 1, Seconds, Ease.Linear, time => berry.At(PointAt(time).X, PointAt(time).Y, 0)).Looping();
    }

    // A chain: each tween starts the next when it arrives.
    static void Drop(SceneObject tomato) => Tween.MoveToLocal(tomato, new(Y: -250), 0.8f, Ease.OutBounce)
        .Then(() => Tween.MoveToLocal(tomato, new(Y: -190), 0.5f, Ease.OutSine).After(0.3f).Then(() => Drop(tomato)));
}
