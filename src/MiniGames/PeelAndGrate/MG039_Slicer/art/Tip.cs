namespace Kelu.MiniGames.MG039;

enum Tip { Cheese, Lemon, Missed }
