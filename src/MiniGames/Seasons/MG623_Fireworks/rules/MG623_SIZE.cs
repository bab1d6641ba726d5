namespace Kelu.MiniGames.MG623;

/// <summary>The larger a ball, the higher it flies and the more it is worth.</summary>
enum MG623_SIZE { SMALL, MIDDLE, LARGE }
