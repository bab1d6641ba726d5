namespace Kelu.MiniGames.MG631;

/// <summary>What a chick carries, by the pipe that it comes from.</summary>
enum MG631_GIFT_TYPE { BEAR, CAR, PRESENT }
