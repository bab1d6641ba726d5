namespace Kelu.MiniGames.MG610;

/// <summary>The colours of flowers and of the pots in a box. Each is that of one kind of flower.</summary>
enum MG610_COLOR { RED, BLUE, YERROW, WHITE, PINK, SKY, ORANGE, PURPLE, MAX }
