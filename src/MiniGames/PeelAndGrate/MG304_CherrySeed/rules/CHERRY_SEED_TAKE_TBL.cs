namespace Kelu.MiniGames.MG304;

enum CHERRY_SEED_TAKE_INGRED_MOVE_TYPE { HIGH, MID, LOW }

/// <summary>A way through the air.</summary>
/// <param name="MoveTopY">Its highest point.</param>
/// <param name="MoveCnt">The frames that it takes at first.</param>
/// <param name="RollNum">How often the cherry turns over.</param>
sealed record CHERRY_SEED_TAKE_TBL(float MoveTopY, float MoveCnt, int RollNum) : IShared;
