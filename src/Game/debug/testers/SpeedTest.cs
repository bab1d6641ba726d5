/*
 * Listens to the swipe service from start to destruction, so that each swipe rewrites one card
 * with its raw speed, rounded to a whole number, and with what GetNowGestureSpd makes of that
 * speed.
 */
namespace Kelu.Game;

/// <summary>Tells how fast each flick was, as the games judge it.</summary>
sealed class SpeedTest : Component
{
    qzFontText _speed = null!;

    protected override void OnStarted()
    {
        _speed = Texts.Body(Ui.Image(Object, UiSprites.Card(420, 120)).Object, "Flick!", 34, width: 390);
        qzGesture.EntryGesture();
        World.Current.Service<Gestures>().Swiped += Show;
    }

    protected override void OnDestroyed() => World.Current.Service<Gestures>().Swiped -= Show;

    void Show(Swipe swipe)
    {
        _speed.SetText($"{swipe.Speed:0}  {qzTouchCheck_SpdLine.GetNowGestureSpd(swipe.Speed)}");
    }
}
