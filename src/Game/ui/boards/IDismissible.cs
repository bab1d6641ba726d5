namespace Kelu.Game;

/// <summary>A board, window or speaker that closes when it is asked to, and that its owner then releases.</summary>
interface IDismissible
{
    void SetOut();

    bool IsEnd();

    void Release();
}

static class Dismissal
{
    /// <summary>Closes it, and lasts until it is closed and released.</summary>
    public static Wait Dismiss(this IDismissible board)
    {
        board.SetOut();
        return Wait.Until(() =>
        {
            if (!board.IsEnd()) return false;
            board.Release();
            return true;
        });
    }
}
