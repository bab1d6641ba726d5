namespace Kelu.MiniGames.MG027;

enum Tip { Heat, Fold, Wait, Done, TooEarly, Lid, Burnt }
