namespace Kelu.MiniGames.MG120;

/// <summary>The steps of play. Only WAIT hears the player, and only there the time can run out.</summary>
enum MG120_PROC
{
    WAIT = 0, STROKE = 1, LIFT = 10, RISE = 11, FALL = 20, SHAKE = 21, SLAPPED = 22, BOUNCE = 41, PAUSE = 42, RETURN = 43,
    RISE_AGAIN = 44, FINISH = 50, END = 51,
}
