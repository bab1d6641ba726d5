namespace Kelu.Tests;

/// <summary>Stands between a hand and the game. Where its first drags begin, it only clicks, looks, and then drags.</summary>
sealed class FirstClicks(Action<FrameInput, float> runFrame)
{
    const int Drags = 4, LongestClick = 12;
    const float SecondsHeldOn = 0.08f, SecondsToLook = 0.5f;

    readonly Hand _hand = new(runFrame);
    Vector2 _pressed;
    int _framesDown, _drags;

    public void RunFrame(FrameInput input, float seconds)
    {
        if (input.Fingers is not [var finger, ..])
        {
            _framesDown = 0;
        }
        else if (_framesDown++ == 0)
        {
            _pressed = finger.Position;
        }
        else if (finger.Position != _pressed)
        {
            if (_framesDown < LongestClick && _drags++ < Drags) Click();
            _framesDown = LongestClick;
        }
        runFrame(input, seconds);
    }

    /// <summary>Lets go of what was pressed, and presses it again.</summary>
    void Click()
    {
        _hand.Place(_pressed);
        _hand.Wait(SecondsHeldOn);
        _hand.Release();
        _hand.Wait(SecondsToLook);
        _hand.Press(_pressed);
    }
}
