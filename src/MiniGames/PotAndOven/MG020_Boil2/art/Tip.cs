namespace Kelu.MiniGames.MG020;

enum Tip { Keep, Cool, Warm, Pour, Burnt }
