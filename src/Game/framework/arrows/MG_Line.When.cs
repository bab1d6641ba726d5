using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.Game;

// An arrow can be declared once, like a caption, instead of being switched on and off.
public sealed partial class MG_Line
{
    Func<bool>? _isWanted, _isPale;
    INST_CHANGE_COMMAND _answer = INST_OUT;
    bool _isReminder, _hasShown;

    bool MayShow => freepassF || _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE);

    /// <summary>
    /// Shows the arrow while a condition holds, and never else. Place it before, or whenever its target changes; a recogniser
    /// may still pale it.
    /// </summary>
    /// <param name="isReminder">After the first time it comes two seconds later, for who doesn't go on by himself.</param>
    public MG_Line When(Func<bool> isWanted, bool isReminder = false)
    {
        (_isWanted, _isReminder) = (isWanted, isReminder);
        return this;
    }

    /// <summary>Meanwhile it is too soon to do what it shows.</summary>
    public MG_Line PaleWhen(Func<bool> isPale)
    {
        _isPale = isPale;
        return this;
    }

    void AskGame()
    {
        if (_isWanted is null || !MayShow) return;

        var before = _answer;
        _answer = !_isWanted() ? INST_OUT : _isPale?.Invoke() == true ? INST_OUT_HALF : INST_IN;
        if (_answer != INST_OUT && before != _answer)
        {
            Change(_isReminder && _hasShown ? INST_IN_WAIT : INST_IN);
            _hasShown = true;

            // What has been pale calls at once, with the hand still at the tail.
            if (before == INST_OUT_HALF) afrm = BRIGHT_FRM / 5;
        }

        // Who takes hold meanwhile doesn't end the wait.
        if (_answer == INST_OUT || (_answer == INST_OUT_HALF && pat != Waiting)) Change(_answer);
    }
}
