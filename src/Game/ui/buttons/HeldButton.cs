namespace Kelu.Game;

/// <summary>
/// Lets a button that works for as long as it is held answer a click too: it then goes on for a moment by itself. To be asked
/// once a frame.
/// </summary>
sealed class HeldButton(task_SpriteButton button, float framesOfAClick)
{
    float _left;
    bool _wasHeld;

    public bool IsWorking()
    {
        bool isHeld = button.IsButtonTouch_Select();
        _left = isHeld && !_wasHeld ? framesOfAClick : _left - qzSysDef.qzCOUNT_UP();
        _wasHeld = isHeld;
        return isHeld || _left > 0;
    }
}
